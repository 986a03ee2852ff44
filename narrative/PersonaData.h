#pragma once
#include "PersonaMessage.h"

#include <vector>

// Who posts in all leagues.
struct PersonaAuthors {
    std::vector<PersonaCommentator> listCommentators, listJournalists;
    std::vector<QString> listFans;
};

// What a sport's feed can say: one of a list at a time.
struct PersonaData {
    using Texts = std::vector<QString>;

    Texts listMessagesFanWin, listMessagesFanLoss, listTeamMessagesWin, listTeamMessagesLoss, listMessagesEndSummary,
        listMessagesPlayoffsEndSummary, ListMessagesTiedGameEndSummary;
    Texts listPlayersWeekMessages, listPlayersMonthMessages, listMvpMessages, listDpoyMessages, listRookiePlayerYearMessages;
    Texts listTradeMessages, ListTradeRumorMessages, ListTrainingMessages, ListInternationalScoutingRumors, ListScoutingRumors,
        listEndSeasonMessages, listOffseasonMessages, listEndOffseasonMessages, ListWorldCupEndMessages;
    std::vector<PersonaNicknameCategory> listNicknameCategories;
};
