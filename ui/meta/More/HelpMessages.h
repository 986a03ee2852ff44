#pragma once
#include "Translation.h"

#include <vector>

// A page to read. One without a text keeps its place in its set, but isn't offered.
struct HelpMessage {
    QString Title, Text;            // paragraphs, with an empty line between them; "# " begins a heading
    QString Example;                // to copy, as it stands
    QString ReferenceId;            // what screens may open it by; others use its position
    std::vector<Translation> ListTitleTranslations, ListTranslations;

    QString GetTitle() const;
    QString GetText() const;        // with the figures of the game in place of their names
};

struct HelpMessages {
    std::vector<HelpMessage> ListMessages;

    static HelpMessages Read(const QString& set);                       // a page of the sport's or the league's own takes the common one's place, {} leaves it
    const HelpMessage* GetByReference(const QString& referenceId) const;
    const HelpMessage* GetByPosition(int position) const;               // from 0
};
