/*
 * Declares the kitchen screen and the row for its table of grades. Single values reach QML as
 * properties that share the one signal Changed, so a refresh sets them all before it emits. The
 * three lists are constant pointers to models whose contents are replaced instead.
 */
#pragma once
#include "PersonRow.h"
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumRow.h"

class SportsTeam;

// A chef's place in a round of the show.
struct ChefGradeRow {
    // A gadget is a plain value with properties, so QML can read a row without its being a
    // QObject.
    Q_GADGET
    QML_VALUE_TYPE(chefGradeRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString meal MEMBER meal)
    Q_PROPERTY(int grade MEMBER grade)
    Q_PROPERTY(bool isOwn MEMBER isOwn)
    Q_PROPERTY(bool goesHome MEMBER goesHome)
public:
    QString name, meal;
    int grade = 0;
    bool isOwn = false, goesHome = false;
    // Two rows are equal when all their members are; a field added later joins the comparison by
    // itself.
    bool operator==(const ChefGradeRow&) const = default;
};

// Who cooks, who could, and the show in which he cooks against nine others.
class StadiumKitchenScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(PersonRow chef MEMBER chef NOTIFY Changed)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(StadiumKitchenScreen::Show show MEMBER show NOTIFY Changed)
    Q_PROPERTY(QString showName MEMBER showName NOTIFY Changed)
    Q_PROPERTY(QString round MEMBER round NOTIFY Changed)
    Q_PROPERTY(QString story MEMBER story NOTIFY Changed)
    Q_PROPERTY(QString judgement MEMBER judgement NOTIFY Changed)
    Q_PROPERTY(RowsModel* market READ GetMarket CONSTANT)
    Q_PROPERTY(RowsModel* meals READ GetMeals CONSTANT)
    Q_PROPERTY(RowsModel* grades READ GetGrades CONSTANT)
public:
    // ShowTheShow picks one of these on every refresh; Choice and Watching differ only in whether
    // the coach's team is still in the running.
    enum Show : int { NoShow, Invitation, Choice, Watching, Grades, Finale };       // what waits for an answer
    Q_ENUM(Show)

    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_KITCHEN"; }

    // The id comes by value because the body is a coroutine: its own copy must outlive the wait
    // for the popup.
    Q_INVOKABLE void OnRecruitClick(QString id);
    Q_INVOKABLE void OnStartClick();
    Q_INVOKABLE void OnMealClick(int index);
    Q_INVOKABLE void OnNextRoundClick();
    Q_INVOKABLE void OnCloseClick();

    RowsModel* GetMarket() { return &market; }
    RowsModel* GetMeals() { return &meals; }
    RowsModel* GetGrades() { return &grades; }

private:
    void UpdateUi() override;
    void ShowTheShow();
    void ListMeals(const StadiumChefChallenge& running);
    void ListGrades(const StadiumChefChallenge& running);
    PersonRow Describe(const StadiumChef& chef) const;
    QString Say(const std::vector<QString>& texts) const;

    PersonRow chef;
    int trainingPoints = 0;
    Show show = NoShow;
    // The last round whose texts were told, compared with the current one to notice a new round;
    // -1 stands for no running challenge.
    int toldRound = -1;
    QString showName, round, story, judgement;
    // The models live inside the screen, so the pointers given to QML are good for as long as the
    // screen exists.
    Rows<PersonRow> market;
    Rows<StadiumRow> meals;
    Rows<ChefGradeRow> grades;
};
