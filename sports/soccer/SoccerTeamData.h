#pragma once
#include "TeamData.h"

// A country with a league, and its cities.
struct SoccerCountry {
    int Id = 0;
    QString Name;
    std::vector<City> ListCities;
};

struct SoccerTeamData : TeamData {
    std::vector<SoccerCountry> ListCountries;
};
