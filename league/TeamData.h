#pragma once
#include <QString>

#include <vector>

struct City {
    QString name, logo, color;
    int conference = 0;

    bool IsCustom() const { return name == "Custom"; }      // the user's own
};

struct TeamName {
    QString name, logo;
    bool isLocked = false;      // until its price is paid
    int LogoPrice = 0;
};

struct TeamColor {
    QString name, code;
};

// What a city's club is called in the university league.
struct UniversityTeamData {
    QString City, OverrideCity, OverrideName;
};

// A colour of the user's own.
struct CustomColor {
    QString Id, Name, ColorCode;

    CustomColor();
};

// What new leagues are made of, and what the user can choose from.
struct TeamData {
    std::vector<City> listCities, ListAlternateCities;
    std::vector<TeamName> listTeamNames;
    std::vector<TeamColor> listColors;
    std::vector<UniversityTeamData> ListUniversityTeamData;
    std::vector<QString> ListUniversityNames;

    virtual ~TeamData() = default;
    std::vector<QString> getListTeamNames() const;                          // those that aren't locked
    QString getLogoFromTeamName(const QString& teamName) const;             // whatever the case
    std::vector<TeamColor> GetSortedListColors() const;                     // with the user's own
    const UniversityTeamData* GetUniversityOverrideByCity(const QString& city) const;
};
