/*
 * Ties the general lineup screen to hockey: CanShow accepts hockey teams alone, and ShowTeam then
 * fills verdict and lines for QML.
 */
#pragma once
#include "AbstractLineupScreen.h"
#include "HockeyLines.h"

// The coach's four lines, three pairs and goalkeepers, or another club's.
class HockeyLineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString verdict MEMBER verdict NOTIFY Changed)
    Q_PROPERTY(HockeyLines* lines READ GetLines CONSTANT)
public:
    Q_INVOKABLE void OnSortLinesClick();
    Q_INVOKABLE void OnPlayerDetailsClick();

    HockeyLines* GetLines() { return &lines; }

private:
    // Throws std::bad_cast for a team of another sport, where CanShow, casting a pointer, just
    // answers false.
    HockeyTeam& Team() const { return dynamic_cast<HockeyTeam&>(*team); }
    bool CanShow(const SportsTeam& club) const override { return dynamic_cast<const HockeyTeam*>(&club); }
    void ShowTeam() override;
    QString FindWeakestUnit() const;

    QString verdict;
    HockeyLines lines{this};
};
