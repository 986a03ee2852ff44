#pragma once
#include "AbstractScreen.h"

#include <QColor>
#include <QHash>
#include <QPointer>
#include <QQuickItem>
#include <QUrl>
#include <QVariantAnimation>

#include <functional>
#include <vector>

class QQmlComponent;

// The stack of open screens. A screen is shared by the stack and its running handlers, and goes with the last of them.
// In sight is the top one; in a wide window also the list that it was chosen from.
class ScreenManager : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int fadeDuration MEMBER fadeDuration)
    Q_PROPERTY(QColor clubColor MEMBER clubColor NOTIFY clubColorChanged)
    Q_PROPERTY(double listWidth MEMBER listWidth) // of a list beside which another screen stands; 0 where there is no room for two
public:
    ScreenManager();
    ~ScreenManager() override;

    // A scene starts with no screen open: "GameScene" plays a game save, "MainMenuScene" chooses one.
    std::map<QString, std::function<void()>> Scenes;
    void DisplayScene(const QString& name);

    void PrepareTemplates(); // in the background, so that a screen opens quickly the first time too
    static bool HasScreen(const QString& name);     // in the sport that is played
    void LoadScreen(const QString& name, const INavigationArgs& args, bool animate, bool isOfRow = false);
    void OpenFrom(const AbstractScreen& opener, const QString& name, const INavigationArgs& args);
    void GoBack(bool shouldEnablePreviousScreen, const INavigationArgs& result);
    void Close(const AbstractScreen& screen, bool shouldEnablePreviousScreen, const INavigationArgs& result);

    AbstractScreen* GetCurrentScreen() const; // the top one, unless it only fills the place beside a list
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
    using ScreenList = std::vector<std::shared_ptr<AbstractScreen>>;

    QQmlComponent* FindTemplate(const QString& name);
    void Arrive(AbstractScreen& screen, const INavigationArgs& args, bool fromBack);
    ScreenList FindInSight() const;
    void Arrange(const ScreenList& inSight) const;
    void Show(bool animate);
    void TakeOut(const std::shared_ptr<AbstractScreen>& screen, bool isSeenThrough);
    void EndFade();
    bool HasPlaceToFill() const;
    void FillPlace();
    void Offer(const QString& row);
    void OnChanged(const AbstractScreen& screen);
    void Follow();
    AbstractScreen* FindShown(const QQuickItem* item) const;
    bool IsWhereItWas(const QPointerEvent& event) const;
    bool IsMeant(const QMouseEvent& event, QQuickItem* item);
    void CloseAll();
    void PlayMusic() const;

    ScreenList screens;
    ScreenList shown;                       // in sight: a list, then what stands beside it
    ScreenList arriving, behind;            // those that fade in, and what they cover or replace
    QVariantAnimation fade;
    int fadeDuration = 0;
    double listWidth = 0;
    bool isFilling = false, isFollowing = false;
    const AbstractScreen* changed = nullptr;    // of two side by side
    struct Press {
        quint64 Time = 0;                       // 0: none yet
        QPointF Place;
        QPointer<QQuickItem> Item;
        QStringList Meaning;
    } lastPress;
    QColor clubColor;
    QHash<QUrl, QQmlComponent*> templates;
};
