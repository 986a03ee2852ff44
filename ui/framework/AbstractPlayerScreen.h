#pragma once
#include "AbstractScreen.h"
#include "Achievement.h"

#include <QHash>

class Season;
class SportsPlayer;
class SportsTeam;

// A screen about the league that is open and the user's club in it. Both are there before its own code runs.
class AbstractPlayerScreen : public AbstractScreen {
    Q_OBJECT
    QML_ANONYMOUS
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    std::shared_ptr<Season> season;
    std::shared_ptr<SportsTeam> coachTeam;

    static bool HasGameInProgress();
    static void SaveSeason(bool fullSave);
    static QCoro::Task<> SaveSeasonAsync(bool fullSave);
    static void SaveSeasonAndMinorTeam();           // after a change of both: no crash comes between them
    bool UnlockAchievement(Achievement::Number number, bool save); // whether it is new
    void SetDefaultAvatarToPlayer(const QString& playerId, bool isFemale, bool shouldSave);

    bool HasTable() const;                              // before the first match nobody has a place
    QString DescribePlaceInTable() const;               // the user's: "1st in the East"

    QHash<QString, QString> GetForms() const;           // of each club the last five results, the newest last: "WLDWW"

    // The knockout, as it stands: its round, and who has won how often in a series ("2–1"; none where one match decides).
    QString GetPlayoffsRound() const;
    static QString GetStringOfRound(Season& season, const QString& texts, int round);
    QString GetSeriesScore(const QString& homeTeamId, const QString& visitorTeamId) const;

    bool IsInMyPlayerMode() const;
    bool IsInArcadeMode() const;
    bool IsTutorialInProgress() const;

    // A text about a player: "{0}" is the name, and "HEA" and its like are the words for him or her.
    static QString GetStringAbout(const SportsPlayer& player, const QString& key);

    void OpenDraftScreen();
    Q_INVOKABLE void OnMainMenuClick();
    bool SeePlayerOfLetter(const QString& playerId); // false, and a word about it, when he has left the league
};
