/*
 * Declares the player search and the two value types its QML view shows, one for a result and one
 * for a filter chip. The view reads the filter and the labels as properties that share the signal
 * Changed, while chips and results are models whose address stays the same and whose rows are
 * replaced.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "GenericStringPickerPopup.h"
#include "MarketPlayerRow.h"
#include "Rows.h"
#include "SportTables.h"

#include <set>

struct SearchRow : MarketPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(searchRow)
    Q_PROPERTY(QList<int> skills MEMBER skills)
public:
    // The player's ratings, filled by MakeRow. The headers of the screen name the columns for the
    // searched kind.
    QList<int> skills;
    bool operator==(const SearchRow&) const = default;
};

struct SearchChip {
    Q_GADGET
    QML_VALUE_TYPE(searchChip)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(bool isOn MEMBER isOn)
    Q_PROPERTY(bool opensMenu MEMBER opensMenu)
public:
    QString text;
    // isOn marks an active toggle. opensMenu marks a chip that asks for a choice through the
    // picker instead.
    bool isOn = false, opensMenu = false;
    bool operator==(const SearchChip&) const = default;
};

// Finds players of the league, or free agents, while one types.
class SearchScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString searchQuery MEMBER searchQuery NOTIFY Changed)
    Q_PROPERTY(QStringList kinds MEMBER kinds NOTIFY Changed)
    Q_PROPERTY(int kind MEMBER kind NOTIFY Changed)
    Q_PROPERTY(RowsModel* chips READ GetChips CONSTANT)
    Q_PROPERTY(QString resultsCount MEMBER resultsCount NOTIFY Changed)
    Q_PROPERTY(QStringList headers MEMBER headers NOTIFY Changed)
    Q_PROPERTY(int sortedSkill MEMBER sortedSkill NOTIFY Changed)
    Q_PROPERTY(RowsModel* results READ GetResults CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    // Hands out the same model that the view shows, so the choice follows the latest search.
    Choice GetChoice() const override { return {&results, "Lineup/PlayerDetails"}; }
    void OnRowClick(const QString& playerId) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SEARCH"; }

    Q_INVOKABLE void OnQueryEdited(const QString& query);
    Q_INVOKABLE void OnKindClick(int newKind);
    Q_INVOKABLE void OnChipClick(int index);

    RowsModel* GetChips() { return &chips; }
    RowsModel* GetResults() { return &results; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    void OnSearchClick();
    void UpdateChips();
    SearchRow MakeRow(const SportsPlayer& player) const;

    // Lies one below the first level, which lets the picker put it in row 0 by adding 1.
    static constexpr int ANY_LEVEL = -1;

    QString searchQuery, resultsCount;
    QStringList headers, kinds;
    // sort is an index into orders and has to be reset whenever kind changes. sortedSkill is
    // copied from the chosen order by each search.
    int playerLevel = ANY_LEVEL, sort = 0, sortedSkill = -1, kind = 0;
    bool isFreeAgents = false;
    std::vector<SportTables::Order> orders;
    std::vector<SportTables::Tag> tags;
    // Positions in tags, not labels, so they hold only while tags keeps its order.
    std::set<int> activeTags;
    Rows<SearchChip> chips;
    Rows<SearchRow> results;
    GenericStringPickerPopup picker{this};
};
