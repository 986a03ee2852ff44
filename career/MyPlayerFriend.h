#pragma once
#include <QString>

// Somebody who writes to him: a player of the league, or one of the friends that sponsors bring.
struct MyPlayerFriend {
    QString Id;
    QString PlayerId;                                   // of a player
    QString Name, Subtitle, Avatar;                     // a friend's face
    int Position = 0;
    int Stat1 = 0, Stat2 = 0, Stat3 = 0, Stat4 = 0, Stat5 = 0;
    int Wins = 0, Loses = 0;
    QString BecomeFriendMessage;
};
