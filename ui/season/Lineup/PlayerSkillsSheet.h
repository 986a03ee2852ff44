/*
 * Holds the row type for one skill and the sheet that shows a list of them, with the texts ready
 * formatted for QML. Open has to run before any click, because the three shared pointers are null
 * until then and UpdateUi dereferences them.
 */
#pragma once
#include "ConfirmPopup.h"
#include "EpicTiers.h"
#include "GameBottomSheet.h"
#include "Rows.h"

class Season;
class SportsPlayer;
class SportsTeam;

struct EpicSkillRow {
    Q_GADGET
    QML_VALUE_TYPE(epicSkillRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(bool isKnown MEMBER isKnown)
    Q_PROPERTY(bool canBeLearnt MEMBER canBeLearnt)
public:
    QString id, name, description, icon;
    // canBeLearnt leaves the price out: a skill can be learnable while the sheet's isAffordable is
    // false, since one price applies to the whole sheet.
    bool isKnown = false, canBeLearnt = false;
    bool operator==(const EpicSkillRow&) const = default;
};

// What a player can be taught for skill points, tree by tree; in the tiers the season's goals stand beside it.
class PlayerSkillsSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString points MEMBER points NOTIFY Changed)
    Q_PROPERTY(QString price MEMBER price NOTIFY Changed)
    Q_PROPERTY(bool isAffordable MEMBER isAffordable NOTIFY Changed)
    Q_PROPERTY(QString tier MEMBER tier NOTIFY Changed)
    Q_PROPERTY(QStringList tabs MEMBER tabs NOTIFY Changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(RowsModel* skills READ GetSkills CONSTANT)
    Q_PROPERTY(QVariantList goals MEMBER goals NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    using GameBottomSheet::GameBottomSheet;

    void Open(const std::shared_ptr<Season>& season, const std::shared_ptr<SportsTeam>& coachTeam, const std::shared_ptr<SportsPlayer>& player);
    Q_INVOKABLE void OnTabClick(int index);
    Q_INVOKABLE void OnSkillClick(QString id);

    RowsModel* GetSkills() { return &skills; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    // Depends on tab, so its answer changes with OnTabClick.
    const EpicSkillsTree& GetTree() const;
    bool IsBatter() const;
    void UpdateUi();

    std::shared_ptr<Season> season;
    std::shared_ptr<SportsTeam> coachTeam;
    std::shared_ptr<SportsPlayer> player;
    // Grouped for display; the comparison behind isAffordable uses the numbers themselves.
    QString points, price, tier;
    bool isAffordable = false;
    // One shorter outside the epic mode, where the goals tab is dropped.
    QStringList tabs;
    int tab = 0;
    Rows<EpicSkillRow> skills;
    QVariantList goals;                 // of EpicGoalRow
    ConfirmPopup confirm{this};
};
