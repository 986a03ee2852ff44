/*
 * Downloads a list of names, checks it and applies it to the open game. OnValidateClick frames the
 * work with the loading state, and Import returns the text of the problem, an empty one meaning
 * success. Pictures are fetched after the sheet has closed, without being waited for.
 */
#include "ImportNamesDialog.h"
#include "DataContainer.h"
#include "HttpFileHelper.h"
#include "ImportData.h"
#include "ImportedPictures.h"
#include "Saved.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

namespace {

constexpr const char* SECURE = "https://";
// Measured with the 8 characters of the scheme, so an empty field is refused.
constexpr int SHORTEST = 10;
// 4 << 20 is 4,194,304 bytes, or 4 MiB.
constexpr qint64 LARGEST = 4 << 20;

// Nothing but an encrypted page: who reads or changes it on its way would name the players.
QString SecureAddress(QString typed) {
    typed = typed.trimmed();
    if (typed.startsWith("http://")) typed.remove(0, 7);
    return typed.startsWith(SECURE) ? typed : SECURE + typed;
}

// Who gets another face loses the picture that was fetched for the last one.
void Apply(const ImportData& names) {
    auto& container = DataContainer::Instance();
    // A copy, taken before the import changes the avatars: with a reference there would be nothing
    // left to compare.
    const auto before = container.GetPlayerAvatars();
    VoEngine::ImportNames(names);
    for (auto& [playerId, avatar] : container.GetPlayerAvatars())
        if (const auto old = before.find(playerId); old == before.end() || old->second != avatar) TeamUiUtils::ClearAvatarCache(playerId);
}

}

void ImportNamesDialog::OnValidateClick() {
    isLoading = true;
    problem = "";
    emit Changed();
    const QString address = SecureAddress(url);
    const QString trouble = co_await Import(address);
    isLoading = false;
    problem = trouble;
    emit Changed();
    if (!trouble.isEmpty()) co_return;
    ToastWithTranslation("settings_names_import_success");
    Hide();
    FetchPictures();
}

Background ImportNamesDialog::FetchPictures() { co_await ImportedPictures::Fetch(); }

QCoro::Task<QString> ImportNamesDialog::Import(QString address) {
    if (address.size() < SHORTEST || !address.contains(".json")) co_return GetString("settings_names_import_error_url");
    const auto season = DataContainer::Instance().GetSeason();
    // A bare plus in a query can be read as a space, hence the escape. It alters the coroutine's
    // own copy of the address.
    const QByteArray document = co_await HttpFileHelper::Download(address.replace('+', "%2B"), LARGEST);
    // Compared after the wait, during which the user may have switched games.
    const bool isTooLate = DataContainer::Instance().GetSeason() != season;        // another game is open, with players of its own
    if (document.isNull() || isTooLate) co_return GetString("settings_names_import_error_network");
    ImportData names;
    // Being readable isn't enough: a list needs a Version above 0 before anything is applied.
    if (!SavedJson::Read(document, names) || names.Version <= 0) co_return GetString("settings_names_import_error_document");
    Apply(names);
    co_return QString();
}
