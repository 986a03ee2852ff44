#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"

// The user's enemy: who coaches him, how strong he has become, and what people say about it.
class RivalryScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString record MEMBER record NOTIFY Changed)
    Q_PROPERTY(QString level MEMBER level NOTIFY Changed)
    Q_PROPERTY(QString reputation MEMBER reputation NOTIFY Changed)
    Q_PROPERTY(QString unlockedSecrets MEMBER unlockedSecrets NOTIFY Changed)
    Q_PROPERTY(QStringList secrets MEMBER secrets NOTIFY Changed)
    Q_PROPERTY(QString sum MEMBER sum NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_RIVALRY"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::RIVALRY; }

private:
    ClubView club;
    QString background, coach, portrait, record, level, reputation, unlockedSecrets;
    QStringList secrets;        // empty where nothing is known yet
    QString sum;                // of all of them
};
