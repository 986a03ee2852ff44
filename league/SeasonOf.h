/*
 * Stores the clubs and records of one sport in their own types and hands them out typed, while
 * Season works with the general ones. Many getters call the Season method of the same name and
 * cast its result; the overrides go the other way and open the lists kept here to Season.
 * ListTeams and ListTeamsStats run in parallel, so a new club has to come in through AddNewTeam.
 */
#pragma once
#include "Season.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

// A season with the clubs, records and days of its sport: what it gives is of their kinds, so that nobody has to cast.
template <class TeamType, class StatsType, class GameDayType> class SeasonOf : public Season {
public:
    using Team = TeamType;
    using Player = typename Team::Player;
    using Score = typename GameDayType::Score;
    using TeamList = std::vector<std::shared_ptr<Team>>;

    TeamList ListTeams;                         // the user's club first
    std::vector<StatsType> ListTeamsStats;      // in the same order

    std::shared_ptr<Team> GetTeamById(const QString& teamId) const { return FindById(ListTeams, teamId); }
    // Null for an unknown id. The pointer leads into the vector, so don't keep it across
    // AddNewTeam, which may move the records.
    StatsType* GetTeamStatsById(const QString& teamId) {
        const auto stats = std::ranges::find(ListTeamsStats, teamId, &StatsType::TeamId);
        return stats == ListTeamsStats.end() ? nullptr : &*stats;
    }
    // Season:: must be written out here and in the getters like it, or the method would call
    // itself.
    std::shared_ptr<Player> GetPlayerById(const QString& playerId) { return Cast<Player>(Season::GetPlayerById(playerId)); }
    std::shared_ptr<Team> GetPlayerTeamById(const QString& playerId) const { return Cast<Team>(Season::GetPlayerTeamById(playerId)); }
    typename Team::PlayerList GetAllListPlayers() const { return CastList<Player>(Season::GetAllListPlayers()); }
    TeamList GetStandings() const { return CastList<Team>(Season::GetStandings()); }
    std::shared_ptr<Team> GetFreeAgentsTeam() {
        // A reference to the sport's field, so that the club made on the first call is stored
        // there and later calls get the same one.
        auto& freeAgents = FreeAgents();
        if (!freeAgents) freeAgents = Cast<Team>(MakeFreeAgentsTeam());
        return freeAgents;
    }

    std::shared_ptr<GameDayType> GetGameDay(int day) { return Cast<GameDayType>(Season::GetGameDay(day)); }
    std::shared_ptr<GameDayType> GetGameDayById(const QString& gameDayId) { return Cast<GameDayType>(Season::GetGameDayById(gameDayId)); }
    std::shared_ptr<GameDayType> CurrentGameDay() { return GetGameDay(CurrentDay); }
    std::shared_ptr<GameDayType> GetLastGameDay() { return GetGameDay(CurrentDay - 1); }
    std::shared_ptr<Score> GetTodayTeamGameScore(const QString& teamId) { return Cast<Score>(Season::GetTodayTeamGameScore(teamId)); }
    std::shared_ptr<Score> GetGameScoreForTeamAndDay(const GameScore& gameScore) {
        // The game is looked up by its home club and then both sides are compared, so one with
        // home and visitor swapped gives null.
        const auto stored = GetTodayTeamGameScore(gameScore.homeTeamId);
        return stored && stored->homeTeamId == gameScore.homeTeamId && stored->visitorTeamId == gameScore.visitorTeamId ? stored : nullptr;
    }
    void UpdateGameScoreForTeamAndDay(const GameScore& gameScore) override {
        const auto stored = GetGameScoreForTeamAndDay(gameScore);
        if (!stored) return;
        // Copied into the stored object, so whoever shares it sees the new result. A score of
        // another sport's type makes the cast throw std::bad_cast.
        stored->Copy(dynamic_cast<const Score&>(gameScore));
        changedGamedays.insert(ListGamedaysIds[CurrentDay]);
    }

    void AddNewTeam(const std::shared_ptr<SportsTeam>& newTeam) override {
        // Club and record are appended together, which keeps the two lists in step.
        ListTeams.push_back(Cast<Team>(newTeam));
        ListTeamsStats.emplace_back(newTeam->Id);
    }
    // Plain TeamList would mean the typed list declared above, which doesn't match the method
    // overridden here.
    Season::TeamList GetListTeams() const override { return CastList<SportsTeam>(ListTeams); }
    std::vector<const SportsTeamStats*> GetListTeamsStats() const override {
        std::vector<const SportsTeamStats*> stats;
        for (auto& record : ListTeamsStats) stats.push_back(&record);
        return stats;
    }

protected:
    virtual std::shared_ptr<Team>& FreeAgents() = 0;        // the sport's own field

    std::shared_ptr<SportsTeam> FindTeam(const QString& teamId) const override { return GetTeamById(teamId); }
    SportsTeamStats* FindTeamStats(const QString& teamId) override { return GetTeamStatsById(teamId); }
    std::shared_ptr<SportsTeam> FindFreeAgentsTeam() override { return GetFreeAgentsTeam(); }
    std::shared_ptr<GameDay> MakeGameDay() const override { return std::make_shared<GameDayType>(); }

private:
    // Null stays null, and an object of another kind becomes null as well.
    template <class To, class From> static std::shared_ptr<To> Cast(const std::shared_ptr<From>& object) {
        return std::dynamic_pointer_cast<To>(object);
    }
};
