#pragma once
#include "MpRecords.h"
#include "World.h"

// A coach in a competition, and what he has left there.
struct Competitor {
    QString Tag;
    int PerDay = 0;                             // matches of somebody whom the world itself plays; none: a player
    int Points = 0, Wins = 0, Matches = 0;
    qint64 Since = 0;                           // ms: when he had his points. Of equals the first is ahead
    int Energy = 0;
    qint64 EnergyPeriod = -1;                   // in which it last came back
    QString Opponent;                           // drawn, and not played yet
    int Money = 0, DoubleBelow = 0;             // in the tower: up to that level a win counts double
    bool HasChoiceToMake = false;
};

// Who is in the competition that runs now.
struct Standing {
    int Number = -1;                            // none yet
    std::vector<Competitor> Competitors;
};

// What all coaches compete in for some days. It ends when the next one asks, and only then the matches are played that the rivals
// would have played meanwhile. A player's part in it is his as long as it lasts.
class Competition {
public:
    virtual ~Competition() = default;

    void GoOn();                                // to the one that is due now
    std::vector<PondleUser> GetRanking();       // of who has points
    const Competitor* Find(const CoachAccount& account) const;
    int GetEnergy(const CoachAccount& account) const;
    qint64 GetEnd() const { return GetStart(standing.Number + 1); }     // ms

protected:
    using Club = std::shared_ptr<SoccerTeam>;
    struct Rules {
        const char* Record;
        int Energy;
        qint64 EnergyPeriod;                    // ms, in which it comes back
        int MatchesOfRivals;                    // a day, at the most
        MpHistoryEntry::EntryType Title;
        int PondleUser::*LastPosition = nullptr;
        bool PondleUser::*HasNotified = nullptr;
    };
    Competition(World& world, const Rules& rules);

    virtual int GetNumber(qint64 time) const = 0;       // of the competition at that time
    virtual qint64 GetStart(int number) const = 0;
    virtual QString GetTitle(int) const { return {}; }  // that its winner has from then on
    virtual QString GetName() const { return GetTitle(standing.Number); }       // of the one that runs now
    virtual void PlayRival(Competitor& rival, qint64 time) = 0;
    virtual void GivePrize(CoachAccount& player, int place);

    Competitor& Enter(const CoachAccount& account);     // unless he has
    void UseEnergy(Competitor& competitor) const;
    void GiveEnergy(Competitor& competitor, int energy) const;      // for the present alone
    PondleUser DrawOpponent(const CoachAccount& account);
    QString SampleOther(const Competitor& competitor);          // his tag; none: nobody else has a club
    Competitor* TakeResult(const CoachAccount& account, const QString& opponentTag);    // none: it isn't, or no longer, awaited
    static void AddPoints(Competitor& competitor, int points, qint64 time);
    void PlayRivals(qint64 until);              // and saves what they have won
    void Save() const;

    World& world;
    Standing standing;

private:
    void End();
    Competitor& Add(const Competitor& competitor);
    void AddRivals();                           // who aren't in it yet
    std::vector<const Competitor*> Rank(std::size_t count) const;
    qint64 GetPeriod() const;

    const Rules rules;
    QHash<QString, std::size_t> byTag;          // where each competitor stands
};
