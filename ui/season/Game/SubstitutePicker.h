#pragma once
#include "GamePopup.h"
#include "Question.h"

#include <QColor>
#include <QVariantList>

class SportsPlayer;
class SportsTeam;

// Who may come off or on, with what speaks for and against him.
struct SubstituteRow {
    Q_GADGET
    QML_VALUE_TYPE(substituteRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
public:
    SubstituteRow() = default;
    SubstituteRow(const SportsPlayer& player, const SportsTeam& team, const QString& detail);

    QString name, detail, portrait;
    QColor shirt;
    int rating = 0, energy = 0;
};

// co_await picker.Show(question, choice) gives the picked one's index, or -1. Above them stands what has been said about it, if anything.
class SubstitutePicker : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString said MEMBER said NOTIFY Changed)
    Q_PROPERTY(QVariantList players MEMBER players NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    Question<int>::Awaiter Show(const QString& question, const std::vector<SubstituteRow>& choice, const QString& words = {});
    Q_INVOKABLE void OnPlayerClick(int index);
    void Hide() override;

private:
    QString title, said;
    QVariantList players;       // of SubstituteRow
    Question<int> selection{this, -1};
};
