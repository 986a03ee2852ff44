#pragma once
#include <QDateTime>
#include <QString>

#include <vector>

// A great day of the user's club, from which a monument can be made.
struct Souvenir {
    enum SouvenirType : int { HOF, MVP, ROY, CUP, CONFERENCE_TITLE, COTY, DPOY, POSITION_YEAR, RANDOM_EVENT };

    QString Id;
    SouvenirType Type = CUP;
    QString Label;                          // a player's or a club's id, or what else it is about
    QString PlayerName;                     // as he, or the club, was called then
    int Year = 0;                           // the coach's

    bool IsOfClub() const { return Type == CUP || Type == CONFERENCE_TITLE; }
};

// A monument in the user's stadium.
struct StadiumSouvenir {
    enum SouvenirSection : int { Outdoor, MainEntrance, LeftField, CenterField, RightField };
    enum SouvenirMonumentType : int { Statue, Plaque, Memorabilia, Exposition, Banner };
    enum SouvenirRarity : int { Common, Uncommon, Rare, Epic };
    static constexpr int SECTIONS = 5, MAX_PER_SECTION = 5, HOURS_TO_BUILD = 24;

    QString Id;
    SouvenirSection Section = Outdoor;
    Souvenir::SouvenirType SouvenirType = Souvenir::CUP;
    SouvenirMonumentType MonumentType = Statue;
    SouvenirRarity Rarity = Common;
    QString EntityId, EntityName, Description;
    QDateTime EndBuilding;
    int Year = 0;

    bool IsBuilding() const;
};

// What a kind of great day costs to remember, in stadium money, and how that can be done.
struct SouvenirMetadata {
    Souvenir::SouvenirType Type = Souvenir::CUP;
    QString Label, Color, Image;
    float Price = 0;
    std::vector<StadiumSouvenir::SouvenirMonumentType> ListCompatibleTypes;
};

// What stands written on a kind of monument.
struct SouvenirTextMetadata {
    StadiumSouvenir::SouvenirMonumentType Type = StadiumSouvenir::Statue;
    std::vector<QString> Descriptions, ListAllStarSections, ListMvpSections, ListPlayerAndDefenderYearSections;
};
