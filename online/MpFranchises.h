#pragma once
#include <QString>

#include <vector>

// Coaches stand together in one of five franchises.
struct MpFranchise {
    int Id = 0;
    QString Name, Description, Logo, AltLogo, Color;
};

struct MpFranchises {
    std::vector<MpFranchise> ListFranchises;

    static const MpFranchises& All();                       // of the game
    const MpFranchise* GetFranchiseById(int id) const;      // none for -1
};
