#pragma once
#include "FxManager.h"
#include "GamePopup.h"
#include "RandomEvent.h"
#include "Rows.h"

class Season;

// What a choice has brought or cost.
struct ConsequenceRow {
    Q_GADGET
    QML_VALUE_TYPE(consequenceRow)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(bool isLoss MEMBER isLoss)
public:
    QString text;
    bool isLoss = false;
    bool operator==(const ConsequenceRow&) const = default;
};

// The card of a random event: what has happened, what the coach can do about it, then what came of it.
class RandomEventView : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString text MEMBER text NOTIFY Changed)
    Q_PROPERTY(QString player MEMBER player NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QStringList choices MEMBER choices NOTIFY Changed)
    Q_PROPERTY(QString closeText MEMBER closeText NOTIFY Changed)
    Q_PROPERTY(RowsModel* rewards READ GetRewards CONSTANT)
public:
    using GamePopup::GamePopup;

    void Show(const std::shared_ptr<Season>& leagueSeason, const std::shared_ptr<SportsTeam>& team, const PreparedRandomEvent& newEvent,
              bool isChallenge = false);                        // of somebody who has his own music
    Q_INVOKABLE void OnChoiceClick(int index);
    Q_INVOKABLE void OnCloseClick();
    void Hide() override;                       // a question waits for its answer

    RowsModel* GetRewards() { return &rewards; }
    FxManager::AvailableMusics GetMusic() const { return music; }

private:
    static ConsequenceRow GetRewardLabel(const RandomEventReward& reward);

    std::shared_ptr<Season> season;
    std::shared_ptr<SportsTeam> coachTeam;
    PreparedRandomEvent event;
    QString nextRandomEventId;
    QString title, text, player, portrait, closeText;       // closeText: once a choice is made
    QStringList choices;
    FxManager::AvailableMusics music = FxManager::RANDOM_EVENT;
    Rows<ConsequenceRow> rewards;
};
