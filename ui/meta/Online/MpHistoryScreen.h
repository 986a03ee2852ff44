/*
 * Pairs the row type of the winners' list with the screen that owns it. The rows hold only text
 * ready to show, so the view formats nothing.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "Rows.h"

// A title, and who won it when.
struct WonTitleRow {
    // This macro ends in a private section, so the public: further down is needed even in a
    // struct.
    Q_GADGET
    QML_VALUE_TYPE(wonTitleRow)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString winner MEMBER winner)
    Q_PROPERTY(QString tag MEMBER tag)
    Q_PROPERTY(QString date MEMBER date)
    Q_PROPERTY(QString crest MEMBER crest)
public:
    QString title, winner, tag, date, crest;
    bool operator==(const WonTitleRow&) const = default;
};

// All who ever won something among the coaches.
class MpHistoryScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* entries READ GetEntries CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_HISTORY"; }

    Q_INVOKABLE void OnEntryClick(const QString& gamerTag);

    RowsModel* GetEntries() { return &entries; }

private:
    Background Load();

    // Set as a whole by Load.
    Rows<WonTitleRow> entries;
};
