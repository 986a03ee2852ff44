#pragma once
#include "GameBottomSheet.h"
#include "Question.h"
#include "Rows.h"

class SportsTeam;

struct TeamPickerRow {
    Q_GADGET
    QML_VALUE_TYPE(teamPickerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString city MEMBER city)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString money MEMBER money)
    Q_PROPERTY(bool isPale MEMBER isPale)
public:
    bool operator==(const TeamPickerRow&) const = default;

    QString id, city, crest, money;
    bool isPale = false;
};

// Clubs to pick from, by their city: co_await teamPicker.Show(teams, false) gives the club, or none.
// For a trade those that rebuild stand out, because they sell.
class TeamPickerPopup : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* teams READ GetTeams CONSTANT)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
public:
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;
    using GameBottomSheet::GameBottomSheet;

    RowsModel* GetTeams() { return &rows; }

    Question<std::shared_ptr<SportsTeam>>::Awaiter Show(TeamList teams, bool shouldFilterForTrade);
    Q_INVOKABLE void OnTeamClick(const QString& teamId);
    void Hide() override;

private:
    TeamList listTeams;
    QString hint;               // why some are pale
    Rows<TeamPickerRow> rows;
    Question<std::shared_ptr<SportsTeam>> selection{this, nullptr};
};
