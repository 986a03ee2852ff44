/*
 * Gives the pages about the youth team their common club, background and training points, while
 * each subclass fills in its own part.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"

class MinorTeam;

// A screen about the youth team.
class AbstractMinorTeamScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

protected:
    // Refresh emits Changed right after this, so an override need not do so.
    virtual void UpdateUi() = 0;
    void Refresh(); // on each arrival, and after each change
    QString GetMinorTeamName() const;

    // Null until the first arrival has found it.
    std::shared_ptr<MinorTeam> minorTeam;

private:
    ClubView club;
    QString background;
    int trainingPoints = 0;
};
