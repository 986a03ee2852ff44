/*
 * Tells SAVED which fields make up the feed's data, from the authors through nicknames and their
 * categories to PersonaData with its margins and message lists. There is no logic here; the
 * structs themselves are plain holders.
 */
#include "PersonaData.h"
#include "Saved.h"

// A field added to one of these structs has to be named here too, spelled exactly as in the
// header, or SAVED does not know of it.
SAVED(PersonaAuthors, listCommentators, listJournalists, listFans)
SAVED(PersonaNickname, name, text)
SAVED(PersonaNicknameCategory, text, listNicknames)
SAVED(PersonaData, CloseMargin, ClearMargin, listMessagesFanWin, listMessagesFanLoss, listTeamMessagesWin, listTeamMessagesLoss, listMessagesEndSummary,
      listMessagesPlayoffsEndSummary, ListMessagesTiedGameEndSummary, listPlayersWeekMessages, listPlayersMonthMessages, listMvpMessages,
      listRookiePlayerYearMessages, listTradeMessages, ListMinorCoachHiredMessages, ListPlayerSentToMinorsMessages, ListTradeRumorMessages, ListTrainingMessages, ListInternationalScoutingRumors,
      ListScoutingRumors, listEndSeasonMessages, ListWorldCupEndMessages, listNicknameCategories,
      listDpoyMessages, listOffseasonMessages, listEndOffseasonMessages, ListShopMessages, ListEventMessages, ListRetiringPlayerMessages, ListHofMessages,
      ListMyUniversityJoinMessages, ListMyUniversityCoachFiredMessages)
