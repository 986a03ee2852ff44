#pragma once
#include <QString>

#include <vector>

// A letter with tokens for what only the moment knows.
struct PostmanTemplate {
    QString sender, subject, body;
    bool isPreferringAnotherOffer = false, isNegociating = false;   // of a free agent's refusals
};

// What the inbox can say: one of a list at a time.
struct PostmanData {
    using Letters = std::vector<PostmanTemplate>;

    Letters listAcceptanceMessagesForContractExtension, listAcceptanceMessagesForFreeAgent, listRefusalMessagesForContractExtension,
        listRefusalMessagesForFreeAgent, listContractExpiringMessages, listFreeAgencyTeam, listFreeAgencyOpening, listTradeDeadlineMessages;
    Letters listPowerRankingsMessages, listPlayoffsMessages, listSpringTrainingBeginningMessages, listSpringTrainingEndMessages,
        ListInjuryReportMessages, listCoverMessages, listSoonRetiringPlayerMessages, listRetiringPlayersMessages,
        listHofMessages, listHalvardAwardMessages, listCorwinAwardMessages, listCoachOfTheYearMessages, listPositionPlayersYearMessage,
        listLegendsContestMessage, listLegendsContestCityMessages, ListSoccerGoalYearMessages, listDefenderYearMessages,
        ListBestBattersWorldRankingMessages;
    Letters listTutorialMessages, listMinorTeamReportMessages, ListMinorTeamLevelUpMessages, ListMinorCoachRetiresMessages,
        ListNewCoachWelcomeCareerMode, ListChangedCoachTeamInCareerMode;
};
