#pragma once
#include "PersonaMessage.h"

#include <vector>

// Who posts in all leagues.
struct PersonaAuthors {
    std::vector<PersonaCommentator> listCommentators, listJournalists;
    std::vector<QString> listFans;
};

// What a sport's feed can say: one of a list at a time. After a match a text can ask for how it went, "[if:home,close] …": home or
// away, close or clear, shutout, overtime, league or playoffs; there series or decided, and further if it isn't the final. A farewell can ask
// whether he leaves his club or has been free for a year, because nobody wanted him.
struct PersonaData {
    using Texts = std::vector<QString>;

    int CloseMargin = 1, ClearMargin = 3;               // at most, and at least

    Texts listMessagesFanWin, listMessagesFanLoss, listTeamMessagesWin, listTeamMessagesLoss, listMessagesEndSummary,
        listMessagesPlayoffsEndSummary, ListMessagesTiedGameEndSummary;
    Texts listPlayersWeekMessages, listPlayersMonthMessages, listMvpMessages, listDpoyMessages, listRookiePlayerYearMessages;
    Texts listTradeMessages, ListMinorCoachHiredMessages, ListPlayerSentToMinorsMessages, ListTradeRumorMessages, ListTrainingMessages, ListInternationalScoutingRumors, ListScoutingRumors,
        listEndSeasonMessages, listOffseasonMessages, listEndOffseasonMessages, ListWorldCupEndMessages;
    Texts ListShopMessages, ListEventMessages;          // in a sport whose supporters talk about their stadium
    Texts ListRetiringPlayerMessages, ListHofMessages;  // … and its papers about who leaves
    Texts ListMyUniversityJoinMessages, ListMyUniversityCoachFiredMessages;
    std::vector<PersonaNicknameCategory> listNicknameCategories;
};
