#include "PostmanData.h"
#include "Saved.h"

SAVED(PostmanTemplate, sender, subject, body, isPreferringAnotherOffer, isNegociating)
SAVED(PostmanData, listAcceptanceMessagesForContractExtension, listAcceptanceMessagesForFreeAgent, listRefusalMessagesForContractExtension,
      listRefusalMessagesForFreeAgent, listContractExpiringMessages, listFreeAgencyTeam, listFreeAgencyOpening, listTradeDeadlineMessages,
      listPowerRankingsMessages, listPlayoffsMessages, listSpringTrainingBeginningMessages, listSpringTrainingEndMessages,
      ListInjuryReportMessages, listCoverMessages, listSoonRetiringPlayerMessages, listRetiringPlayersMessages,
      listHofMessages, listHalvardAwardMessages, listCorwinAwardMessages, listCoachOfTheYearMessages, listPositionPlayersYearMessage,
      listLegendsContestMessage, listLegendsContestCityMessages, ListSoccerGoalYearMessages, listDefenderYearMessages,
      ListBestBattersWorldRankingMessages, listTutorialMessages, listMinorTeamReportMessages, ListMinorTeamLevelUpMessages,
      ListMinorCoachRetiresMessages, ListNewCoachWelcomeCareerMode, ListChangedCoachTeamInCareerMode)
