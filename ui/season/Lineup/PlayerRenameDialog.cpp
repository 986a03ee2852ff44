/*
 * Edits one player's name, jersey number, nickname and picture in a bottom sheet. Edit copies the
 * player's values into the fields and returns an awaiter; OnValidateClick checks and applies them,
 * then SetAvatar deals with the picture, and Hide saves the season and gives the waiting caller
 * its answer. hasChanged links these steps: it is set once something has been applied, and Hide
 * resets it for the next edit.
 */
#include "PlayerRenameDialog.h"
#include "DataContainer.h"
#include "RegexUtilities.h"
#include "Sport.h"
#include "SportsPlayer.h"
#include "TeamUiUtils.h"

namespace {

// Trimming comes last because a removed sign can lay bare a space: "/ Ann" becomes " Ann" and then
// "Ann".
QString Clean(QString text) { return text.removeIf([](QChar sign) { return QStringView(u"\"\\/").contains(sign); }).trimmed(); }

}

Question<bool>::Awaiter PlayerRenameDialog::Edit(const std::shared_ptr<SportsPlayer>& player, bool fromCoachTeam) {
    selectedPlayer = player;
    title = name = player->Name;
    jersey = QString::number(player->JerseyNumber);
    nickname = player->Nickname;
    avatarUrl = DataContainer::Instance().GetPlayerAvatar(player->Id);
    nameProblem.clear(), avatarProblem.clear();
    isFromCoachTeam = fromCoachTeam;
    canHaveNickname = !nickname.isEmpty() || player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    GameBottomSheet::Show();
    return editing.Ask();
}

void PlayerRenameDialog::OnValidateClick() {
    constexpr int SHORTEST = 2, LONGEST = 16;
    // Lengths are measured after cleaning, so "A/" counts as one letter and is refused, while an
    // empty nickname passes.
    name = Clean(name), nickname = Clean(nickname);
    const bool isValid = name.size() >= SHORTEST && name.size() <= LONGEST && nickname.size() <= LONGEST;
    nameProblem = isValid ? "" : GetString("player_rename_invalid");
    emit Changed();
    if (!isValid) co_return;

    bool isNumber;
    const int number = jersey.toInt(&isNumber);
    selectedPlayer->Name = name;
    selectedPlayer->Nickname = nickname;
    // A number outside 1 to 99 or longer than two characters, such as "0" or "100", leaves the old
    // one in place without a message.
    if (isNumber && number > 0 && jersey.size() <= 2) selectedPlayer->JerseyNumber = number;
    hasChanged = true;
    // Has to follow the assignment of the nickname above, as it may replace an empty one.
    GreetSpecialNames();
    SendEvent("EVENT_RENAME");
    co_await SetAvatar();
    emit Changed();
    if (avatarProblem.isEmpty()) Hide();
}

// A face made in the game stays; an address of a picture replaces it, and none gives him back his own.
QCoro::Task<> PlayerRenameDialog::SetAvatar() {
    auto& container = DataContainer::Instance();
    avatarProblem.clear();
    // An unchanged address ends here, so a mere change of name neither clears the cache nor loads
    // the picture again.
    if (avatarUrl == container.GetPlayerAvatar(selectedPlayer->Id)) co_return;
    if (!avatarUrl.isEmpty() && !RegexUtilities::ValidateImageUrl(avatarUrl)) {
        avatarProblem = GetString("player_avatar_error");
        co_return;
    }
    TeamUiUtils::ClearAvatarCache(selectedPlayer->Id);
    if (avatarUrl.isEmpty()) {
        container.RemoveAvatar(selectedPlayer->Id);
        co_return;
    }
    if (!avatarUrl.startsWith("default/")) {
        const QString picture = co_await TeamUiUtils::GetCustomAvatar(avatarUrl, selectedPlayer->Id);
        if (picture.isEmpty()) {
            avatarProblem = GetString("player_avatar_error_network");
            co_return;
        }
    }
    container.AddNewAvatar(selectedPlayer->Id, avatarUrl, true);
}

void PlayerRenameDialog::GreetSpecialNames() {
    if (name == "Ysolde") ToastWithTranslation("neverending_ysolde_rename");
    else if (name == "Quindrel") ToastWithTranslation("neverending_quindrel_rename");
    else if (name.contains("Regis Morvane")) {
        ToastWithTranslation("neverending_morvane_rename");
        if (nickname.isEmpty()) selectedPlayer->Nickname = "The Dark Lord";
    }
}

// What was applied stays, also when the sheet is left because the picture's address was wrong.
void PlayerRenameDialog::Hide() {
    GameBottomSheet::Hide();
    if (hasChanged) DataContainer::Instance().SaveSeason(false);
    editing.Give(std::exchange(hasChanged, false));
}
