#pragma once
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"
#include "Rows.h"

#include <QColor>

class BasketballGame;
class SportsTeam;
struct BasketballGameSide;

// Somebody on the floor, or who could come in for him: what he has done so far, and what is left of him.
struct TimeoutRow {
    Q_GADGET
    QML_VALUE_TYPE(timeoutRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
public:
    QString id, name, detail, portrait;
    int rating = 0, energy = 0;
    bool operator==(const TimeoutRow&) const = default;
};

// A timeout: 24 seconds with the five on the floor. One is pressed, then who comes in for him.
class TimeoutSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(int remainingDuration MEMBER remainingDuration NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(QString replaceTitle MEMBER replaceTitle NOTIFY Changed)
    Q_PROPERTY(QColor shirt MEMBER shirt NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* replaceDropdown READ GetReplaceDropdown CONSTANT)
public:
    // 100 while he is as good as he can be; below 40 the assistant would take him out.
    static int GetEnergyShown(int gameEnergy) { return std::min(100, 2 * gameEnergy); }

    explicit TimeoutSheet(QuindrelComponent* owner) : GameBottomSheet(owner), replaceDropdown(owner) {}

    void Show(const SportsTeam& coachTeam, const std::shared_ptr<BasketballGame>& game);
    void Hide() override;

    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnOtherPlayersClick();
    Q_INVOKABLE void HidePlayerSelection();

    RowsModel* GetPlayers() { return &players; }
    GenericStringPickerPopup* GetReplaceDropdown() { return &replaceDropdown; }

signals:
    void PlayerReplaced();
    void Closed();

private:
    static constexpr int SUGGESTIONS = 2;

    Background CountDown();
    void SelectPlayer(int player);
    void ReplacePlayerByAnother(int player, int replacement);
    BasketballGameSide& Side() const;
    std::vector<int> GetBench() const;                  // in the squad's order
    TimeoutRow RowOf(int player) const;

    std::shared_ptr<BasketballGame> currentGame;
    bool isHome = false;
    int selected = -1;                                  // who comes out; none: the five are shown
    int remainingDuration = 0, timeouts = 0;
    QString hint, replaceTitle;
    QColor shirt;
    Rows<TimeoutRow> players;
    GenericStringPickerPopup replaceDropdown;
};
