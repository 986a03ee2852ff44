/*
 * Holds what QML shows of a university as properties that share one signal, Changed. The code
 * therefore sets a batch of fields first and emits once; a field set without a later emit would
 * stay stale on the screen. The desk and the two sheets are members, handed out by pointer. Clicks
 * come in pairs: the one that opens a sheet fills what it shows, so it has to precede the one that
 * validates it.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "GameBottomSheet.h"
#include "MyUniversityDesk.h"

#include <QColor>

struct UniversityData;

// A university and its coach. Whoever is his friend learns what he teaches, and one day whom he would choose. One of them the user
// may run himself.
class UniversityScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString motto MEMBER motto NOTIFY Changed)
    Q_PROPERTY(QString description MEMBER description NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString crest MEMBER crest NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)   // its town
    Q_PROPERTY(QString ranking MEMBER ranking NOTIFY Changed)
    Q_PROPERTY(int titles MEMBER titles NOTIFY Changed)
    Q_PROPERTY(int drafted MEMBER drafted NOTIFY Changed)
    Q_PROPERTY(bool hasCoach MEMBER hasCoach NOTIFY Changed)          // besides the user himself
    Q_PROPERTY(QString coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)       // the coach's
    Q_PROPERTY(QString coachStatus MEMBER coachStatus NOTIFY Changed)
    Q_PROPERTY(QString coachYears MEMBER coachYears NOTIFY Changed)
    Q_PROPERTY(int friendship MEMBER friendship NOTIFY Changed)
    Q_PROPERTY(QStringList specialties MEMBER specialties NOTIFY Changed)
    Q_PROPERTY(QString friendshipHint MEMBER friendshipHint NOTIFY Changed)
    Q_PROPERTY(bool canPay MEMBER canPay NOTIFY Changed)
    Q_PROPERTY(bool canEdit MEMBER canEdit NOTIFY Changed)
    Q_PROPERTY(QString editedName MEMBER editedName NOTIFY Changed)
    Q_PROPERTY(QString editedMotto MEMBER editedMotto NOTIFY Changed)
    Q_PROPERTY(QString editedDescription MEMBER editedDescription NOTIFY Changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(MyUniversityDesk* desk READ GetDesk CONSTANT)
    Q_PROPERTY(GameBottomSheet* friendshipDialog READ GetFriendshipDialog CONSTANT)
    Q_PROPERTY(GameBottomSheet* editDialog READ GetEditDialog CONSTANT)
public:
    UniversityScreen();
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_DRAFT_UNIVERSITY"; }
    Q_INVOKABLE void OnImproveFriendshipClick();
    Q_INVOKABLE void OnValidateFriendshipClick();
    Q_INVOKABLE void OnEditClick();
    Q_INVOKABLE void OnValidateEditionClick();

    // Constant for QML, since the address of a member can't change while the screen lives. The
    // same goes for both sheets.
    MyUniversityDesk* GetDesk() { return &desk; }
    GameBottomSheet* GetFriendshipDialog() { return &friendshipDialog; }
    GameBottomSheet* GetEditDialog() { return &editDialog; }

private:
    void UpdateUi();
    // Dereferences the lookup without a check: universityId must be one that the engine knows.
    UniversityData& GetUniversity() const;

    // Outlives a visit to another screen, which is how coming back finds the same university.
    int universityId = 0;
    QString name, motto, description, crest, background, ranking, coach, portrait, coachStatus, coachYears, friendshipHint;
    // Kept apart from the shown texts, so that typing changes nothing until the edit is validated.
    QString editedName, editedMotto, editedDescription;
    QColor color;
    int titles = 0, drafted = 0, friendship = 0;
    QStringList specialties;    // an empty one stands for those that are still a secret
    // canPay is worked out when the friendship sheet opens; UpdateUi sets the other two.
    bool hasCoach = true, canPay = false, canEdit = false;
    // UpdateUi leaves it alone, so a refresh doesn't throw the user back to another tab.
    int tab = 0;
    // Members are initialized in the order they are declared: the fields above are ready when the
    // desk receives the screen, the sheets below are not yet.
    MyUniversityDesk desk{*this};
    GameBottomSheet friendshipDialog{this}, editDialog{this};
};
