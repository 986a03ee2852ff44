/*
 * Declares the screen that shows both leagues as separate lists. OnNavigateTo refills them on each
 * visit, and the view passes a university's id back to open it.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"
#include "UniversityRow.h"

// The twenty universities, in their two leagues.
class UniversitiesListScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* firstLeague READ GetFirstLeague CONSTANT)
    Q_PROPERTY(RowsModel* secondLeague READ GetSecondLeague CONSTANT)
public:
    // The lists are empty until this has run, since nothing else fills them.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_UNIVERSITIES_LIST"; }
    Q_INVOKABLE void OnUniversityClick(int id);

    RowsModel* GetFirstLeague() { return &firstLeague; }
    RowsModel* GetSecondLeague() { return &secondLeague; }

private:
    Rows<UniversityRow> firstLeague, secondLeague;
};
