/*
 * Declares an engine that follows a coach's career and answers its events with letters. Callers
 * load it with Init, then report each season day, game, season's end and change of rival, handing
 * in the profile, the clubs and the postman afresh each time. The class holds no progress of its
 * own: its one field is the data from Init, which the private helpers, all const, cannot change.
 * Subclasses can replace the choice and rating of legends and react to an unlocked secret.
 */
#pragma once
#include "INeverendingEngine.h"

class SportsPlayer;

// A rival who writes letters; then, for a coach who wins three cups, a villain in his place, with the best player who ever lived.
class NeverendingEngine : public INeverendingEngine {
public:
    // Values count up from 1, so NoCup is 2 and End is 9. A chapter put in between shifts all that
    // follow.
    enum Chapter : int { FirstSeason = 1, NoCup, OneCup, TwoCups, ThreeCups, MorvanesFirstSeason, MorvanesReign, Challenger, End };
    static constexpr int SECRETS = 7;

    bool HasStory() const override { return true; }
    bool HasStartedMorvaneChapter(const PlayerProfile& player) const override;
    bool IsMorvaneFemale() const override { return data.IsMorvaneFemale; }
    void Init(const NeverendingData& newData) override { data = newData; }
    QString Write(const QString& text, const BaseProceduralTextEngine::Tokens& names) const override;
    bool OnSeasonDayPassed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, int day, int daysInSeason, IPostmanEngine& postman) override;
    void OnGamePlayed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWon, bool isInPlayoffs, IPostmanEngine& postman) override;
    void OnSeasonFinished(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWonCup, IPostmanEngine& postman) override;
    void CreateNewRival(PlayerProfile& player, SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) override;
    void DisableRivalry(PlayerProfile& player, SportsTeam& rival) override;

protected:
    using Letters = NeverendingData::Letters;
    // The share is a percentage. Multiplying before dividing matters in whole numbers: 33 of 162
    // days gives 5346 / 100 = 53, while 33 / 100 would already be 0.
    static int DayOf(int share, int daysInSeason) { return share * daysInSeason / 100; }
    void SendAboutRival(const QString& sender, const char* tag, const Letters& letters, const SportsTeam& team, const SportsTeam& rival,
                        IPostmanEngine& postman) const;        // the first of them

    // Who may come to the villain's club, and how great each of them was.
    virtual std::vector<std::shared_ptr<SportsPlayer>> GetLegends() const;
    virtual double GetGreatness(const SportsPlayer& legend) const;
    // Does nothing unless a subclass overrides it.
    virtual void OnSecretUnlocked(const SportsTeam&, IPostmanEngine&) {}

    NeverendingData data;

private:
    const NeverendingPlotMessage* FindLetter(const Letters& letters, int chapter, int lastId, int day, int daysInSeason) const;
    void Send(const NeverendingPlotMessage& letter, const QString& sender, const char* tag, BaseProceduralTextEngine::Tokens names, const SportsPlayer* player,
              IPostmanEngine& postman) const;
    void SendFromRival(const Letters& letters, const SportsTeam& team, const SportsTeam& rival, IPostmanEngine& postman) const;
    void StartMorvaneChapter(PlayerProfile& player, const SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) const;
    void FollowRivalry(const SportsTeam& team, SportsTeam& rival) const;
    void Strengthen(SportsTeam& rival) const;
    void SendTaunt(PlayerProfile& player, const SportsTeam& team, const SportsTeam& rival, IPostmanEngine& postman) const;
    bool UnlockSecret(PlayerProfile& player) const;
};
