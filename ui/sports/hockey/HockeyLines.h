#pragma once
#include "GenericStringPickerPopup.h"
#include "HockeyTeam.h"
#include "LineToken.h"
#include "Rows.h"

#include <QColor>
#include <QVariantList>

// A line, a pair or the goalkeeper, with the minutes it plays and what it is told to do.
struct LineUnit {
    Q_GADGET
    QML_VALUE_TYPE(lineUnit)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString minutes MEMBER minutes)
    Q_PROPERTY(QString tactic MEMBER tactic)
    Q_PROPERTY(QVariantList players MEMBER players)
public:
    QString title, minutes, tactic;     // no tactic: the goalkeeper
    QVariantList players;               // of LineToken
    bool operator==(const LineUnit&) const = default;
};

// The lines of a club, or of its side in a match: who plays where, and what each unit is told to do. One is pressed, then the one
// who shall take his place.
class HockeyLines : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* units READ GetUnits CONSTANT)
    Q_PROPERTY(RowsModel* others READ GetOthers CONSTANT)
    Q_PROPERTY(QString othersTitle MEMBER othersTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(QColor shirt MEMBER shirt NOTIFY Changed)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    struct Lineup {
        HockeyTeam::PlayerList Places, Bench;           // by place; the bench with the best first
        std::vector<HockeyOffense>* Offense = nullptr;
        std::vector<HockeyDefense>* Defense = nullptr;
        std::function<void(const QString& playerId, const QString& replacementId)> Swap;        // none: a player who is pressed is shown
        std::function<void(const QString& playerId)> OnLook;
        std::function<void()> OnTacticsOpened;
        std::function<void()> OnChanged;                // none: only to be looked at
    };

    explicit HockeyLines(QuindrelComponent* owner) : QuindrelComponent(owner), picker(owner) {}
    void Show(const Lineup& newLineup, const QString& color);
    static Lineup Of(HockeyTeam& team);

    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnTacticClick(int unit);

    RowsModel* GetUnits() { return &units; }
    RowsModel* GetOthers() { return &others; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    void UpdateUi();
    LineToken TokenOf(const HockeyPlayer& player, int place) const;
    int PlaceOf(const QString& playerId) const;
    bool CanSwap(const HockeyPlayer& one, const HockeyPlayer& other) const;

    Lineup lineup;
    Rows<LineUnit> units;
    Rows<LineToken> others;
    QString othersTitle, selectedPlayerId;
    bool isEditable = false;
    QColor shirt;
    GenericStringPickerPopup picker;
};
