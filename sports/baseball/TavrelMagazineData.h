/*
 * Plain data for a magazine: numbered issues with their titles and the article types they allow,
 * the samples, and the postman's texts. ArticleType links an issue to its samples.
 */
#pragma once
#include <QString>

#include <vector>

// A short piece of the magazine, with tokens for whom it is about.
struct TavrelMagazineSample {
    // Numbered from 0 in this order, so BigWin is 9; a type put in between moves those after it.
    enum ArticleType : int {
        RecentGameScore, RecentPitcherGameScore, MvpRace, Draft, MinorTeam, AllStar, InternationalScout, Training, Trade, BigWin, MvpInterview,
        FrontOfficeInterview, CupPrediction, TeamToWatch, StadiumChef, RookieOfYearPrediction, VoskWedding, Expedition, TouristSpecialty,
        LeagueDevelopers, StadiumTouristGuest
    };

    QString Title;
    ArticleType Type = RecentGameScore;
    QString Text;
};

struct TavrelMagazineIssueData {
    int IssueNumber = 0;
    std::vector<QString> ListTitles;
    std::vector<TavrelMagazineSample::ArticleType> ListAllowedTypes;
};

struct TavrelMagazineData {
    std::vector<TavrelMagazineIssueData> ListIssuesData;
    std::vector<TavrelMagazineSample> ListMagazineSamples;
    std::vector<QString> ListPostmanTexts;      // that announce an issue
};
