#pragma once
#include "AbstractPlayerScreen.h"
#include "SessionLevelDetailsDialog.h"
#include "SessionMap.h"

#include <QColor>
#include <QVariantList>

#include <optional>

// The map on which the user spends the evening: from stop to stop, until he has beaten the last one or has no lives left.
class SessionMainScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SessionMainScreen::Stage stage MEMBER stage NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(int lives MEMBER lives NOTIFY Changed)
    Q_PROPERTY(int startingLives MEMBER startingLives NOTIFY Changed)
    Q_PROPERTY(int rows MEMBER rows NOTIFY Changed)
    Q_PROPERTY(QString progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(QString reward MEMBER reward NOTIFY Changed)
    Q_PROPERTY(QVariantList levels MEMBER levels NOTIFY Changed)
    Q_PROPERTY(SessionLevelDetailsDialog* details READ GetDetails CONSTANT)
public:
    enum Stage : int { Playing, Won, Lost };
    Q_ENUM(Stage)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SESSION_MAIN"; }

    Q_INVOKABLE void OnNodeClick(int index);
    Q_INVOKABLE void OnPlaySelectedNodeClick();
    Q_INVOKABLE void OnEndClick();                      // of a map that is won or lost

    SessionLevelDetailsDialog* GetDetails() { return &details; }

private:
    void UpdateUi();

    std::optional<SessionMap> selectedMap;
    int selectedLevel = -1;

    Stage stage = Playing;
    QString name, background, progress, reward;
    QColor color;
    int lives = 0, startingLives = 0, rows = 0;
    QVariantList levels;                                // of SessionLevelRow
    SessionLevelDetailsDialog details{this};
};
