/*
 * Lists for SAVED the fields of a letter template and of the collection that holds all the inbox's
 * templates. The two belong together: each list in PostmanData is a vector of PostmanTemplate, so
 * the template's five fields describe every entry of every list. Nothing is chosen or filled in
 * here; that is left to whoever reads the lists.
 */
#include "PostmanData.h"
#include "Saved.h"

// The names have to match the members letter for letter, and the members mix a small and a capital
// first letter: listHofMessages stands next to ListHofNewPlayersMessages. The order is not that of
// the header, where listHappyPlayerMessages comes after ListInjuryReportMessages and here before
// it, so compare the two by name and not by position. A new list needs its entry both there and
// here.
SAVED(PostmanTemplate, sender, subject, body, isPreferringAnotherOffer, isNegociating)
SAVED(PostmanData, listAcceptanceMessagesForContractExtension, listAcceptanceMessagesForFreeAgent, listRefusalMessagesForContractExtension,
      listRefusalMessagesForFreeAgent, ListUnpaidOfferMessages, listContractExpiringMessages, listFreeAgencyOpening, listFreeAgencyTeam,
      listFreeAgencyFromWatchlistMessages, ListBiggestFaSignedMessages, listTradeDeadlineMessages, listTradeOffersMessages, ListYearProjectionMessages,
      listPowerRankingsMessages, listPlayoffsMessages, listSpringTrainingBeginningMessages, listSpringTrainingEndMessages,
      listHappyPlayerMessages, listAngryPlayerMessages, ListInjuryReportMessages, listNicknameMessages, listCoverMessages, listSoonRetiringPlayerMessages, listRetiringPlayersMessages,
      listHofMessages, ListHofNewPlayersMessages, listHalvardAwardMessages, listCorwinAwardMessages, listCoachOfTheYearMessages,
      listPositionPlayersYearMessage, ListSoccerGoalYearMessages, listDefenderYearMessages, ListOffenseYearTeamMessages, ListBestBattersWorldRankingMessages,
      ListBestPlayerOfAllTimeMessages, ListInternationalBestMessages, listLegendsContestMessage, listLegendsContestCityMessages,
      ListAllStarPreviewMessages, ListJeuxParisMessages, ListCupChampionMessages, ListCupMvpMessages, ListWorldCupEndMessages,
      listTutorialMessages, ListSuperstarGoalAchieved, listMinorTeamReportMessages, ListMinorTeamLevelUpMessages, ListMinorCoachRetiresMessages, ListCoachRetiresMessages,
      ListScoutLevelUpMessages, ListNewCoachWelcomeCareerMode, ListChangedCoachTeamInCareerMode, listStadiumBeginningMessage, listStadiumExtensionsMessages,
      listStadiumAwardsMessages, listStadiumAfterEventMessages, ListStadiumSpecialGuestMessages, ListStadiumChefRetiringMessages, ListStadiumRenewMenuMessages, ListProdigyNudgeMessages,
      ListUnlockedSecretMessages, ListZoderurivuWinMessages, ListZoderurivuLossMessages,
      ListMyUniversityHiringMessages, ListMyUniversityReminderMessages, ListMyUniversityFiredMessages,
      ListCollegeCoachDraftedPlayersMessages, ListCollegePreDraftMessages, ListCollegeYearMessages,
      ListDraftProjectionMessages, ListDraftFirstProspectMessages, ListPostDraftScoutingReportPositiveMessages, ListPostDraftScoutingReportNegativeMessages,
      listDraftBeginningMessages, ListDraftHofChildMessages, listPostDraftRankingArticles, listPostDraftRankingMessages, ListScoutOfYearMessages, ListScoutRetiringMessages,
      ListUniversityNudgeMessages, listUniversitiesRankingMessages, listUniversityBestFriendFiredMessages, listUniversityBestPlayerMessages)
