#pragma once
#include "AbstractSoccerScreen.h"
#include "MpMatch.h"
#include "PondleUser.h"

class SoccerGameScore;

// A screen of the other coaches' world. It shows what was last known of the user there while it asks for more.
class AbstractMpScreen : public AbstractSoccerScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens derive from it")
    Q_PROPERTY(QString loadingText MEMBER loadingText NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    Q_INVOKABLE void OnSaveTeamClick();

protected:
    struct MpResult {
        std::shared_ptr<SoccerTeam> Opponent;
        std::shared_ptr<SoccerGameScore> Score;
    };

    static QCoro::Task<QString> GetSessionId();                 // anew when the last session has ended
    QCoro::Task<> LoadUserInfo();
    QCoro::Task<> SaveTeam();                                   // as the others will meet it
    MpResult PlayAgainst(const PondleUser& opponent, const SoccerGameConfig& rules = MpMatch::Rules()) const;   // at once; throws when his club can't be played
    void ShowResult(const MpResult& result);

    static QString GetTimeLeft(qint64 end);                     // "2d 03:04:05", or nothing when it is over

    // One request at a time is waited for, and one message tells that it has failed.
    void StartLoading(const QString& message);
    void HideLoading() { StartLoading({}); }
    bool IsLoading() const { return !loadingText.isEmpty(); }
    void OnError(const std::exception& error, const QString& messageKey);

    PondleUser currentMpProfile;

private:
    QString loadingText;
};
