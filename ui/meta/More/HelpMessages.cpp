/*
 * Reads sets of help pages and looks them up, in the user's language. A set is merged from the
 * folders of SportData, position by position, so a page's index is its identity and must not
 * shift. Texts are translated first and have their tokens filled afterwards.
 */
#include "HelpMessages.h"
#include "BaseProceduralTextEngine.h"
#include "SportData.h"
#include "SportsPlayer.h"

#include <QLocale>

SAVED(HelpMessage, Title, Text, Example, ReferenceId, ListTitleTranslations, ListTranslations)
SAVED(HelpMessages, ListMessages)

namespace {

// Returns a reference to one of its arguments, so both must outlive the result. French needs a
// French system and a translation; otherwise the original text serves.
const QString& InTheUsersLanguage(const QString& text, const std::vector<Translation>& translations) {
    const bool isFrench = QLocale::system().language() == QLocale::French;
    const auto french = std::ranges::find(translations, Translation::French, &Translation::Language);
    return isFrench && french != translations.end() ? french->Text : text;
}

}

QString HelpMessage::GetTitle() const { return InTheUsersLanguage(Title, ListTitleTranslations); }

QString HelpMessage::GetText() const {
    return BaseProceduralTextEngine::FillTokens(InTheUsersLanguage(Text, ListTranslations),
                                                {{"REFUSALMORALE", QString::number(SportsPlayer::MORALE_LOST_BY_REFUSAL)},
                                                 {"REPETITIONMORALE", QString::number(SportsPlayer::MORALE_LOST_BY_REPETITION)},
                                                 {"TALKSMORALE", QString::number(SportsPlayer::LOW_MORALE_NEGOTIATION_STOP)}});
}

HelpMessages HelpMessages::Read(const QString& set) {
    HelpMessages messages;
    for (auto& folder : SportData::GetFolders()) {
        const QString path = folder + "config/" + set;
        if (!JsonConverter::HasResource(path)) continue;
        const auto own = JsonConverter::FromResFile<HelpMessages>(path).ListMessages;
        // The set grows to the longest list but never shrinks: 5 common pages and 3 of a later
        // folder make 5.
        if (messages.ListMessages.size() < own.size()) messages.ListMessages.resize(own.size());
        for (std::size_t i = 0; i < own.size(); ++i)
            if (!own[i].Title.isNull()) messages.ListMessages[i] = own[i];
    }
    return messages;
}

const HelpMessage* HelpMessages::GetByReference(const QString& referenceId) const {
    const auto found = std::ranges::find(ListMessages, referenceId, &HelpMessage::ReferenceId);
    // Pages without a reference have an empty one, so an empty id would match the first of them
    // and has to be refused.
    return referenceId.isEmpty() || found == ListMessages.end() ? nullptr : &*found;
}

const HelpMessage* HelpMessages::GetByPosition(int position) const {
    return position >= 0 && position < int(ListMessages.size()) ? &ListMessages[position] : nullptr;
}
