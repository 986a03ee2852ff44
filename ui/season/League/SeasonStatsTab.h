/*
 * Declares the statistics part of the league page: SetSeason takes a season, fills the lists and
 * tells QML, and the clicks open other pages through the owning screen.
 */
#pragma once
#include "QuindrelComponent.h"
#include "Rows.h"

class AbstractScreen;
class Season;
class SportsTeam;

struct SeasonStatsRow {
    Q_GADGET
    QML_VALUE_TYPE(seasonStatsRow)
    Q_PROPERTY(QString playerId MEMBER playerId)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString stats MEMBER stats)
public:
    // playerId comes back through OnPlayerClick; label is the player's name and stats his value as
    // text.
    QString playerId, crest, title, label, stats;
    bool operator==(const SeasonStatsRow&) const = default;
};

// The user's club among the others, and the season's best players.
class SeasonStatsTab : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QStringList teamRankings MEMBER teamRankings NOTIFY Changed)
    Q_PROPERTY(QStringList rankingNames MEMBER rankingNames NOTIFY Changed)
    Q_PROPERTY(RowsModel* leaders READ GetLeaders CONSTANT)
public:
    explicit SeasonStatsTab(AbstractScreen* screen);

    void SetSeason(const std::shared_ptr<Season>& league, const SportsTeam& coachTeam);
    Q_INVOKABLE void OnPlayersRankingsClick();
    Q_INVOKABLE void OnTeamRankingsClick();
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);

    RowsModel* GetLeaders() { return &leaders; }

private:
    AbstractScreen& seasonScreen;
    // Empty until the first SetSeason, and shared, so the season stays alive while the tab refers
    // to it.
    std::shared_ptr<Season> season;
    // Matched by position: entry 2 of one belongs to entry 2 of the other, so they must be cleared
    // and filled together.
    QStringList teamRankings, rankingNames;             // its place, and in what
    Rows<SeasonStatsRow> leaders;
};
