#pragma once
#include <QString>

// The one player the user is, in the my-player career.
class MyFranchisePlayer {
public:
    QString PlayerId;
    bool DoesNotWantToManageStadium = false;

    int GetTotalStat1Rating() const { return 0; }
    int GetTotalStat2Rating() const { return 0; }
    int GetTotalStat3Rating() const { return 0; }
    int GetTotalStat4Rating() const { return 0; }
    int GetTotalStat5Rating() const { return 0; }
    int GetAverageRating() const { return 0; }
};
