/*
 * Holds the texts of the inbox as templates, grouped into one list for each occasion. The occasion
 * is expressed only by which list a template is in, as the template itself has no field for it.
 * Whoever sends a letter picks the list, then one of its entries, and fills the tokens. Each list
 * starts out empty, so a pick has to allow for finding nothing.
 */
#pragma once
#include <QString>

#include <vector>

// A letter with tokens for what only the moment knows.
struct PostmanTemplate {
    // All three are plain strings and the struct has no constructor, so a braced initialiser fills
    // them in this order and the compiler would not notice two of them swapped.
    QString sender, subject, body;
    // Both stay false unless the data sets them, so an ordinary letter need not mention them.
    bool isPreferringAnotherOffer = false, isNegociating = false;   // of a free agent's refusals
};

// What the inbox can say: one of a list at a time.
struct PostmanData {
    using Letters = std::vector<PostmanTemplate>;

    // Acceptance and refusal, extension and free agent make four separate lists, so that choice is
    // made by picking a list; the template's flags only tell refusals apart within one.
    Letters listAcceptanceMessagesForContractExtension, listAcceptanceMessagesForFreeAgent, listRefusalMessagesForContractExtension,
        listRefusalMessagesForFreeAgent, ListUnpaidOfferMessages, listContractExpiringMessages, listFreeAgencyOpening, listFreeAgencyTeam,
        listFreeAgencyFromWatchlistMessages, ListBiggestFaSignedMessages, listTradeDeadlineMessages, listTradeOffersMessages;
    Letters ListYearProjectionMessages, listPowerRankingsMessages, listPlayoffsMessages, listSpringTrainingBeginningMessages,
        listSpringTrainingEndMessages, ListInjuryReportMessages, listNicknameMessages, listCoverMessages, listSoonRetiringPlayerMessages,
        listRetiringPlayersMessages, listHofMessages, ListHofNewPlayersMessages, listHappyPlayerMessages, listAngryPlayerMessages;
    Letters listHalvardAwardMessages, listCorwinAwardMessages, listCoachOfTheYearMessages, listPositionPlayersYearMessage,
        ListSoccerGoalYearMessages, listDefenderYearMessages, ListOffenseYearTeamMessages, ListBestBattersWorldRankingMessages, ListBestPlayerOfAllTimeMessages,
        ListInternationalBestMessages, listLegendsContestMessage, listLegendsContestCityMessages, ListAllStarPreviewMessages,
        ListJeuxParisMessages, ListCupChampionMessages, ListCupMvpMessages, ListWorldCupEndMessages;
    Letters listTutorialMessages, ListSuperstarGoalAchieved, listMinorTeamReportMessages, ListMinorTeamLevelUpMessages, ListMinorCoachRetiresMessages,
        ListCoachRetiresMessages, ListScoutLevelUpMessages, ListNewCoachWelcomeCareerMode, ListChangedCoachTeamInCareerMode;
    Letters listStadiumBeginningMessage, listStadiumExtensionsMessages, listStadiumAwardsMessages, listStadiumAfterEventMessages,
        ListStadiumSpecialGuestMessages, ListStadiumChefRetiringMessages, ListStadiumRenewMenuMessages, ListProdigyNudgeMessages;
    Letters ListUnlockedSecretMessages, ListZoderurivuWinMessages, ListZoderurivuLossMessages;
    Letters ListMyUniversityHiringMessages, ListMyUniversityReminderMessages, ListMyUniversityFiredMessages;
    Letters ListCollegeCoachDraftedPlayersMessages, ListCollegePreDraftMessages, ListCollegeYearMessages;
    Letters ListDraftProjectionMessages, ListDraftFirstProspectMessages, ListPostDraftScoutingReportPositiveMessages, ListPostDraftScoutingReportNegativeMessages;
    // The ranking's articles and messages have the same type, so mixing up the two lists would
    // still compile.
    Letters listDraftBeginningMessages, ListDraftHofChildMessages, listPostDraftRankingArticles, listPostDraftRankingMessages, ListScoutOfYearMessages, ListScoutRetiringMessages,
        ListUniversityNudgeMessages, listUniversitiesRankingMessages, listUniversityBestFriendFiredMessages, listUniversityBestPlayerMessages;
};
