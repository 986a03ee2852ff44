/*
 * Keeps one page of texts that serves first as an introduction and then for each franchise in
 * turn. currentFranchiseIndex tells the two apart, and Present is the one place that changes it.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "MpFranchises.h"

#include <QColor>

// The franchises, one after the other in any order, until he has found his.
class MpJoinFranchiseScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString pageTitle MEMBER pageTitle NOTIFY Changed)
    Q_PROPERTY(QString pageText MEMBER pageText NOTIFY Changed)
    Q_PROPERTY(QString logo MEMBER logo NOTIFY Changed)
    Q_PROPERTY(QString validateText MEMBER validateText NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(bool hasStarted READ HasStarted NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "EVENT_TOURNAMENT_JOIN_FRANCHISE"; }

    Q_INVOKABLE void OnStartSelectionClick();
    Q_INVOKABLE void OnPreviousFranchiseClick() { Present(currentFranchiseIndex - 1); }
    Q_INVOKABLE void OnNextFranchiseClick() { Present(currentFranchiseIndex + 1); }

private:
    // Present never sets a negative index, so once a franchise is shown this stays true.
    bool HasStarted() const { return currentFranchiseIndex >= 0; }
    void Present(int index);

    std::vector<MpFranchise> listRandomizedFranchises;
    // Points into the shuffled list; -1 while the introduction is shown.
    int currentFranchiseIndex = -1;
    QString pageTitle, pageText, logo, validateText;
    QColor color;
};
