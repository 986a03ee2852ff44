#pragma once
#include "AbstractScreen.h"

#include <QColor>
#include <QHash>
#include <QPropertyAnimation>
#include <QQuickItem>
#include <QUrl>

#include <functional>
#include <vector>

class QQmlComponent;

// The stack of open screens. A screen is shared by the stack and its running handlers, and goes with the last of them.
class ScreenManager : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int fadeDuration MEMBER fadeDuration)
    Q_PROPERTY(QColor clubColor MEMBER clubColor NOTIFY clubColorChanged)
public:
    ScreenManager();
    ~ScreenManager() override;

    // A scene starts with no screen open: "GameScene" plays a game save, "MainMenuScene" chooses one.
    std::map<QString, std::function<void()>> Scenes;
    void DisplayScene(const QString& name);

    void PrepareTemplates(); // in the background, so that a screen opens quickly the first time too
    static bool HasScreen(const QString& name);     // in the sport that is played
    void LoadScreen(const QString& name, const INavigationArgs& args, bool animate);
    void GoBack(bool shouldEnablePreviousScreen, const INavigationArgs& result);
    void Close(const AbstractScreen& screen, bool shouldEnablePreviousScreen, const INavigationArgs& result);

    AbstractScreen* GetCurrentScreen() const { return screens.empty() ? nullptr : screens.back().get(); }
    void SetClubColor(const QColor& color); // of the user's club: the whole game wears it
    bool CanGoBack() const;
    Q_INVOKABLE void OnBackKey();
    bool eventFilter(QObject* window, QEvent* event) override;

signals:
    void clubColorChanged();

protected:
    void geometryChange(const QRectF& now, const QRectF& before) override;
    void keyPressEvent(QKeyEvent* event) override;
    bool childMouseEventFilter(QQuickItem* item, QEvent* event) override;

private:
    QQmlComponent* FindTemplate(const QString& name);
    void Arrive(AbstractScreen& screen, const INavigationArgs& args, bool fromBack);
    void FadeIn(const AbstractScreen& screen, const std::shared_ptr<AbstractScreen>& over);
    void FinishFade();
    void HideBehind();
    void CloseAll();

    std::vector<std::shared_ptr<AbstractScreen>> screens;
    std::shared_ptr<AbstractScreen> behind; // seen through the one that fades in: the screen it covers or replaces
    QPropertyAnimation fade;
    int fadeDuration = 0;
    QColor clubColor;
    QHash<QUrl, QQmlComponent*> templates;
};
