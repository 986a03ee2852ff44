#pragma once
#include "BasePersonaEngine.h"
#include "LeagueRules.h"

// What only baseball's feed speaks of: honours that a batter and a pitcher share, contests, and a club's great days.
struct BaseballPosts {
    using Texts = PersonaData::Texts;

    Texts listPlayersWeekMessages, listPlayersMonthMessages, listRookiePlayerYearMessages, listMvpMessages, listCloserPitcherMessages;
    Texts ListPowerContestMessages, ListPitchingContestMessages, ListMipMessages, ListInternationalBestMessages;
    Texts ListAlumniCupMessages, ListMilestoneWinsMessages, ListCollegeFreshmanYearMessages;
    Texts listMoundVisitMessages;           // by his arm, fresh, tired or empty, and his mood, fine or low
};

class BaseballPersonaEngine : public BasePersonaEngine {
public:
    using TeamAndPlayer = std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>;

    void Init() override;

    // These are letters, too.
    void AddPlayersMessage(LeagueDay::Event award, const TeamAndPlayer& batter, const TeamAndPlayer& pitcher, const IStringProvider& strings, IPostmanEngine& postmanEngine);
    void AddCloserMessage(const SportsPlayer& closer, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine);
    void AddMipMessage(const SportsPlayer& player, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine);
    void AddFreshmanYearMessage(const SportsPlayer& player, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine);

    void AddContestMessage(const PlayerList& candidates, const TeamAndPlayer& winner, bool isPitching);
    void AddInternationalBestMessage(const SportsPlayer& player, const SportsTeam& team);
    void AddAlumniCupOpeningMessage();
    void OnCareerWinsMilestoneReached(const SportsTeam& team);
    void AddTavrelInterviewMessage(const QString& interview);       // its first sentence

    QString GetMoundVisitMessage(const SportsPlayer& pitcher, int energy) const;        // what he says when his coach comes out

private:
    BaseballPosts posts;
};
