/*
 * Holds what the prodigy's page in QML shows and receives what is clicked there. The values are
 * plain members exposed as properties, and they share one signal, Changed, so C++ code that
 * assigns them has to emit it afterwards or the page keeps its old values. One emission after a
 * group of assignments is enough for all of them. Lists travel as QVariantList, with a small value
 * type for each row, and step says which stage the page is at.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "EquipmentRow.h"
#include "ProdigyEngine.h"

#include <QVariantList>

// Something to choose or to learn on the prodigy's page.
struct ProdigyRow {
    // A gadget has properties but no signals, so QML is not told when a field of a row changes. To
    // refresh a row, the list that holds it has to be assigned again and Changed emitted.
    Q_GADGET
    QML_VALUE_TYPE(prodigyRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString action MEMBER action)
    Q_PROPERTY(int value MEMBER value)
    Q_PROPERTY(bool canAct MEMBER canAct)
public:
    QString id, icon, name, detail, action;
    int value = 0;
    // True unless told otherwise, so code that builds a row only has to set this when the row must
    // not be acted on.
    bool canAct = true;
};

// A pupil from high school, and the four years until the user's club has a new player.
class ProdigyScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ProdigyScreen::Step step MEMBER step NOTIFY Changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(int position MEMBER position NOTIFY Changed)
    Q_PROPERTY(int quantity MEMBER quantity NOTIFY Changed)
    Q_PROPERTY(QStringList positions MEMBER positions NOTIFY Changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString subtitle MEMBER subtitle NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString games MEMBER games NOTIFY Changed)
    Q_PROPERTY(QString figureName MEMBER figureName NOTIFY Changed)
    Q_PROPERTY(QString figure MEMBER figure NOTIFY Changed)
    Q_PROPERTY(int fame MEMBER fame NOTIFY Changed)
    Q_PROPERTY(int points MEMBER points NOTIFY Changed)
    Q_PROPERTY(int skillPoints MEMBER skillPoints NOTIFY Changed)
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString story MEMBER story NOTIFY Changed)
    Q_PROPERTY(QString result MEMBER result NOTIFY Changed)
    Q_PROPERTY(QString ground MEMBER ground NOTIFY Changed)              // behind his school
    Q_PROPERTY(QStringList figures MEMBER figures NOTIFY Changed)         // of his last game: "3AB"
    Q_PROPERTY(QString line MEMBER line NOTIFY Changed)
    Q_PROPERTY(QString refreshText MEMBER refreshText NOTIFY Changed)
    Q_PROPERTY(QString lessons MEMBER lessons NOTIFY Changed)
    Q_PROPERTY(QVariantList choices MEMBER choices NOTIFY Changed)
    Q_PROPERTY(QVariantList skills MEMBER skills NOTIFY Changed)
    Q_PROPERTY(QVariantList trainings MEMBER trainings NOTIFY Changed)
    Q_PROPERTY(QVariantList worn MEMBER worn NOTIFY Changed)
    Q_PROPERTY(QVariantList owned MEMBER owned NOTIFY Changed)
    Q_PROPERTY(QVariantList shop MEMBER shop NOTIFY Changed)
public:
    // The values run from 0 for Creation to 5 for End. A new step in the middle shifts the numbers
    // after it, which matters wherever a step is kept or compared as a number.
    enum Step : int { Creation, Play, Event, Summer, University, End };
    Q_ENUM(Step)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PRODIGY"; }

    Q_INVOKABLE void OnPositionClick(int index);
    Q_INVOKABLE void OnCreateClick(const QString& firstName, const QString& lastName);
    Q_INVOKABLE void OnTabClick(int index);
    Q_INVOKABLE void OnPlayClick(bool isPlayingOn);
    Q_INVOKABLE void OnChoiceClick(int index);
    Q_INVOKABLE void OnJoinClick();
    Q_INVOKABLE void OnQuantityClick(int index);
    Q_INVOKABLE void OnLearnClick(int skill);
    Q_INVOKABLE void OnTrainClick(int index);
    // Takes an id, as does OnEquipClick, so the call does not depend on the order in which the
    // rows are listed.
    Q_INVOKABLE void OnBuyClick(const QString& id);
    Q_INVOKABLE void OnEquipClick(const QString& id);
    Q_INVOKABLE void OnRefreshClick();

private:
    void UpdateUi();
    void ShowEvent(const ProdigyRandomEvent& event);
    void ShowYearsEnd();
    void ListSkills(const ProdigyCharacter& character);
    void ListEquipment(const ProdigyCharacter& character);
    // Const and returned by value: describing an item changes neither the screen nor its lists.
    EquipmentRow Describe(const ProdigyEquipment& item) const;

    Step step = Creation;
    // summer is the one member here without a property, so QML can't read it and changing it needs
    // no signal.
    int tab = 0, position = 0, quantity = 0, fame = 0, points = 0, skillPoints = 0, summer = 0;
    QStringList positions;
    QStringList figures;
    QString problem, ground, name, subtitle, portrait, games, figureName, figure, title, story, result, line, refreshText, lessons;
    // Each row has to be wrapped with QVariant::fromValue and is read back with
    // value<ProdigyRow>(), which gives a default row if the variant holds another type.
    QVariantList choices, skills, trainings;                    // of ProdigyRow
    QVariantList worn, owned, shop;                             // of EquipmentRow
};
