/*
 * Fills a player's page and carries out what the user does there. OnPlayerFound settles whose
 * player he is and whether he may be changed; UpdateUi relies on those flags and on detailsArgs to
 * rebuild header, contract, menu, skills and figures. Click handlers open another screen, or
 * change the season, the watch list or the minor team, save it and call Refresh so that the page
 * matches the new state. Handlers that ask the user something are coroutines: they wait for the
 * answer and go no further if he declines.
 */
#include "PlayerDetailsScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "LeagueRules.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "PlayerUiHelper.h"
#include "ScreenManager.h"
#include "SeasonConfig.h"
#include "Sport.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportTables.h"
#include "Strings.h"
#include "StyledText.h"
#include "WillEngine.h"

using NumberExtensions::ToGrouped, NumberExtensions::ToMoney, NumberExtensions::ToSimplePercentageString, PlayerUiHelper::GetYearsLabel;

namespace {

// Wrapped in a QVariant because the rows travel to QML in a QVariantList. The single text makes a
// figure of one column.
QVariant Figure(const char* name, const QString& text) { return QVariant::fromValue(FigureRow{QuindrelComponent::GetString(name), {text}}); }

}

// One line of the menu, with its rule for being shown, its label and its action in one place. The
// functions get the screen as an argument, since the entries themselves belong to no screen.
struct PlayerDetailsScreen::MenuEntry {
    using Screen = PlayerDetailsScreen;
    QString (*text)(const Screen&); // empty: not shown
    const char* opens;              // the screen behind it, if one is
    void (Screen::*onClick)();
};

// Built once and shared by all screens of this class, so nothing in it may depend on one player.
// The position of an entry is the id that SetGameMenuOptions gives to its row and OnMenuEntryClick
// looks up again.
const std::vector<PlayerDetailsScreen::MenuEntry>& PlayerDetailsScreen::GetMenuEntries() {
    using Screen = PlayerDetailsScreen;
    // Its arguments are worked out even when the entry stays hidden, so IsOnTradeBlock and
    // IsFavorite are asked in either case.
    static const auto when = [](bool isShown, const char* text) { return isShown ? GetString(text) : QString(); };
    static const std::vector<MenuEntry> entries = {
        {[](const Screen& s) { return when(!s.isGameInProgress && !s.detailsArgs.IsMinorTeam && !s.detailsArgs.IsFreeAgents, "player_rename"); }, "",
         &Screen::OnRenameClick},
        {[](const Screen&) { return GetString("player_edit_avatar"); }, "Lineup/AvatarCreator", &Screen::OnEditAvatarClick},
        {[](const Screen& s) { return when(s.isEditable && !s.detailsArgs.IsMinorTeam && s.DoClubsMakeOffers(), s.IsOnTradeBlock() ? "remove_trade_block" : "add_trade_block"); },
         "", &Screen::OnAddOrRemoveToTradeBlock},
        {[](const Screen& s) { return when(s.CanBeFavorite(), s.IsFavorite() ? "favorite_player_title" : "favorite_player_make"); }, "Lineup/FavoritePlayer",
         &Screen::OnFavoritePlayerClick},
        {[](const Screen& s) { return when(s.CanBeSentDown(), "send_minor_team"); }, "", &Screen::OnSendDownClick},
        {[](const Screen& s) { return when(s.CanBeReleased(), "release_player"); }, "", &Screen::OnRetirePlayerClick},
    };
    return entries;
}

bool PlayerDetailsScreen::HasPast() { return Sport::Current().HasPlayersPast(); }

// The tutorial starts only here, after the base class has looked for the player, because the
// constructor has switched off its own start. Without a player it is not started.
void PlayerDetailsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractDetailsScreen::OnNavigateTo(args, fromBack);
    if (selectedPlayer) tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
}

// The first two flags must be set before isEditable, which is made from them. In a single player's
// career isEditable is false even for the user's own club, and CanBeTaught makes up for that.
void PlayerDetailsScreen::OnPlayerFound() {
    isPlayerTeam = selectedTeam == coachTeam;
    isGameInProgress = HasGameInProgress();
    isEditable = isPlayerTeam && !isGameInProgress && !detailsArgs.IsHof && !IsInMyPlayerMode();
    tutorial.SetContextPlayer(selectedPlayer);
}

// The header has to come first: it sets canBeTrained, which the menu needs for sending a player
// down and for making him the favourite.
void PlayerDetailsScreen::UpdateUi() {
    UpdateHeaderUi();
    UpdateContractUi();
    SetGameMenuOptions();

    skills.Set(DescribeSkills());
    const auto told = Sport::Current().Tables().Figures(*selectedPlayer);
    // One figure with a career text is enough to open the career column for them all.
    const bool hasSeason = !detailsArgs.IsFreeAgents, hasCareer = std::ranges::any_of(told, [](auto& figure) { return !figure.Career.isEmpty(); });
    figures = GetFigures(told, hasSeason, hasCareer);
    // Columns are headed under the same two conditions that were given to GetFigures, season
    // before career, so headings and values stay in line. A free agent with a career gets the
    // career heading alone.
    figureColumns.clear();
    if (hasSeason) figureColumns << GetString("this_season_games", selectedPlayer->SeasonGames);
    if (hasCareer) figureColumns << GetString("career_games", NumberExtensions::ToText(selectedPlayer->PlayedGames()));
    worth = GetFigures(Sport::Current().Tables().Worth(*season, *selectedPlayer), true, false);
    contract = DescribeContract();
    const bool isInLeague = !detailsArgs.IsFreeAgents && !detailsArgs.IsHof && !detailsArgs.IsMinorTeam;
    slices.clear();
    // Nothing is sliced for a player outside the league or before his first game of the season.
    if (isInLeague && selectedPlayer->SeasonGames > 0)
        for (auto& slice : SliceRow::Of(*season, *selectedPlayer)) slices << QVariant::fromValue(slice);

    // The list is fetched afresh at each update, so the removal below never takes away a second
    // tab.
    tabs = GetStringArray("player_details_tabs");
    // A free agent at rookie level counts as one who has not played, and the last tab is dropped
    // for him as it is during the tutorial.
    const bool hasPlayed = !detailsArgs.IsFreeAgents || selectedPlayer->PlayerLevel > SportsPlayer::PLAYER_LEVEL_ROOKIE;
    if (!hasPlayed || IsTutorialInProgress()) tabs.removeLast();
}

// Of himself the user sees what his lessons have brought: beside the league's best a beginner would look finished.
std::vector<SkillRow> PlayerDetailsScreen::DescribeSkills() const {
    // Stays null unless the career mode is on and the page shows the user's own player; everybody
    // else gets the usual rows with training prices.
    const auto self = IsInMyPlayerMode() && selectedPlayer->IsMyFranchisePlayer ? MyPlayerEngine::GetInstance().GetPlayer() : nullptr;
    if (!self) return SkillRow::Of(*selectedPlayer, coachTeam->TrainingPoints);
    std::vector<SkillRow> rows;
    for (auto& name : GetStringArray(MyPlayerEngine::Rules().WordsOf("my_player_skills", *selectedPlayer))) {
        // The number of rows so far is the index of the skill: 0 for the first name, 1 for the
        // second. It has to be read before the new row is added.
        const int rating = self->GetTotalRating(int(rows.size()));
        SkillRow& row = rows.emplace_back();
        // Potential equals rating, so no room for growth is shown. Price and canBeTrained keep
        // their defaults, and such a row offers no training.
        row.name = name, row.rating = row.potential = rating;
    }
    return rows;
}

// Works out the texts above the tabs and the flags for training and watching. canBeTrained must be
// set before the strategy and the taught skills, which both read it.
void PlayerDetailsScreen::UpdateHeaderUi() {
    // The team is not asked for its name when the player is a free agent.
    team = detailsArgs.IsFreeAgents ? GetString("player_without_club") : selectedTeam->teamCompleteName();
    awards = GetListTitlesToDisplay();
    traits.clear();
    for (auto& trait : WillEngine::GetInstance().GetTraitsForPlayer(*selectedPlayer)) traits << trait.Label;
    // Merely opening the page of such a player fulfils the challenge; each later update reports it
    // again.
    if (selectedPlayer->IsBestPlayerOfAllTime) ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_BEST_EVER);
    const auto talent = Sport::Current().Tables().TalentOf(*selectedPlayer);
    badge = talent.Name, badgeDescription = talent.Description, badgeIcon = talent.Icon;
    const auto others = Sport::Current().Tables().PlaysLike(*season, *selectedPlayer);
    // Links 0 to 2 are read whenever the list is not empty, so the tables must give either no
    // players or at least three.
    const auto link = [&](int index) { return BaseProceduralTextEngine::MakePlayerLink(*others[index], true); };
    playsLike = others.empty() ? "" : ToStyledText(GetString("player_plays_like", link(0), link(1), link(2)));
    // Stricter than isEditable: a player in the minor team cannot be trained from here.
    canBeTrained = isEditable && !detailsArgs.IsMinorTeam;
    canBeWatched = !detailsArgs.IsHof && !IsInArcadeMode();
    isWatched = std::ranges::count(DataContainer::Instance().GetWatchList(), selectedPlayer->Id) > 0;
    const auto told = Sport::Current().Tables().Instructions(*selectedPlayer);
    const bool canBeTold = canBeTrained && !told.empty() && !IsTutorialInProgress();
    // Only the first instruction is shown and can be changed. An empty strategy stands for none to
    // give, be it for lack of instructions, of the right to train him, or because of the tutorial.
    strategy = canBeTold ? told[0].Choices.value(told[0].Get()) : "";
    // The level is one ahead of the skills taught: level 4 is told as 3 skills, level 1 as none.
    taughtSkills = CanBeTaught() ? GetString("skills_taught", EpicEngine::GetPlayerLevel(*selectedPlayer) - 1, ToGrouped(coachTeam->SkillPoints)) : "";
}

// In a single player's career only he himself.
bool PlayerDetailsScreen::CanBeTaught() const {
    // In a single player's career canBeTrained is false, since isEditable is, and the second half
    // lets the user's own player through.
    const bool isOwn = canBeTrained || (isPlayerTeam && !isGameInProgress && selectedPlayer->IsMyFranchisePlayer);
    return isOwn && !IsTutorialInProgress() && EpicEngine::GetInstance().CanTeach(*season, *selectedPlayer);
}

// One way to a contract at a time: a place in the first team for a youngster, an offer to somebody without a club, a bid for
// another club's player, or a longer stay.
void PlayerDetailsScreen::UpdateContractUi() {
    // An empty contractButton means there is nothing to offer. It is cleared before the early
    // return, or the text of the last update would remain.
    contractButton.clear();
    isForSale = true;
    if (isGameInProgress || detailsArgs.IsHof || IsInMyPlayerMode()) return;
    // Sets the label and the screen behind it together. The screen stays empty for a recall from
    // the minor team, which is done on this page.
    const auto offer = [&](const char* text, const char* screen) { contractButton = GetString(text), contractScreen = screen; };
    if (detailsArgs.IsMinorTeam) offer("remove_minor_team", "");
    else if (detailsArgs.IsFreeAgents) offer("player_offer_contract", "Lineup/ContractOffer");
    else if (!isPlayerTeam && season->AreTradesOpen()) {
        offer("player_make_bid", "Clubhouse/Trades");
        // The bid is offered first and its label then replaced if the club will not sell, so a
        // player who is not for sale still has a button that says so.
        isForSale = selectedTeam->IsForSale(*selectedPlayer, season->Rules());
        if (!isForSale) contractButton = GetString("player_not_for_sale", selectedTeam->City, selectedPlayer->Name);
    }
    else if (isPlayerTeam && selectedPlayer->isEligibleForExtension() && !IsInArcadeMode() && !season->IsCollegeMode()) offer("player_extend_contract", "Lineup/ContractNegotiation");
}

// Collects the rows on money, time and worth, leaving out those that do not apply.
QVariantList PlayerDetailsScreen::DescribeContract() const {
    QVariantList rows;
    const auto add = [&](const char* name, const QString& text) { rows << Figure(name, text); };
    // A running contract comes before the asking price. That price is told only for a free agent,
    // when there is no contract to show or in arcade mode, where contracts are left out.
    if (const auto& current = selectedPlayer->CurrentContract; current && !IsInArcadeMode()) {
        add("contract_money", ToMoney(current->money));
        add("contract_duration", PlayerUiHelper::GetTimeLeftLabel(*current));
    } else if (detailsArgs.IsFreeAgents) add("contract_price", ToMoney(selectedPlayer->GetAskedSalary()));
    // A contract already agreed for later stands beside the current one, but not in a single
    // player's career.
    if (const auto& next = selectedPlayer->NextContract; next && !IsInMyPlayerMode()) add("contract_next", GetString("contract_next_formatter", ToMoney(next->money), GetYearsLabel(next->duration)));
    if (!detailsArgs.IsFreeAgents && season->Rules().HasTransferMoney) add("player_transfer_price", ToMoney(selectedPlayer->GetTransferPrice()));
    add("player_popularity", ToGrouped(selectedPlayer->Popularity));
    add("player_potential", ToGrouped(selectedPlayer->Potential));
    // No row at all is better than one without a city.
    if (!selectedPlayer->OriginCity.isEmpty()) add("player_origin", selectedPlayer->OriginCity);
    return rows;
}

// Gathers the badges in a fixed order, from legend to favourite. Titles won several times become
// one badge with a number.
QStringList PlayerDetailsScreen::GetListTitlesToDisplay() const {
    QStringList titles;
    if (selectedPlayer->IsLegendary()) titles << GetString("legendary_player_title");
    if (selectedPlayer->IsBestPlayerOfAllTime) titles << GetString("best_player_all_time");
    if (detailsArgs.IsHof) titles << GetString("hof_title");
    if (selectedPlayer->DraftRound > 0) titles << GetString("player_draft_pick_badge", Strings::getOrdinalFor(selectedPlayer->DraftRound));
    // The map adds up equal titles and sorts them by their number: 2, 1, 2 gives title 1 once and
    // title 2 twice.
    std::map<int, int> counts;
    for (const int title : selectedPlayer->ListTitles) ++counts[title];
    for (auto [title, count] : counts) {
        const QString position = GetStringArray("player_positions").value(Sport::Current().Tables().PositionOf(*selectedPlayer));
        // Titles count from 1 and the texts from 0, hence the step back. A number without a text
        // gives an empty string instead of a crash. POSITION in the text is replaced by the
        // player's own position in lower case.
        const QString text = GetStringArray("player_titles").value(title - 1).replace("POSITION", position.toLower());
        titles << (count > 1 ? GetString("player_titles_repeated", text, count) : text);
    }
    if (selectedPlayer->IsCoverAthlete) titles << GetString("cover_athlete");
    if (PlayerGoalsEngine::GetInstance().GetPlayerCurrentLevel(*selectedPlayer) > 0) titles << GetString("favorite_player_award");
    return titles;
}

bool PlayerDetailsScreen::DoClubsMakeOffers() const {
    return !IsInArcadeMode() && season->Rules().DoClubsMakeOffers();
}

bool PlayerDetailsScreen::IsOnTradeBlock() const {
    return std::ranges::count(season->GetTradeBlock(coachTeam->Id), selectedPlayer->Id) > 0;
}

// In arcade or god mode a player of another club can be released too; otherwise only one's own,
// and only when he is ready for retirement. The first line holds in each mode.
bool PlayerDetailsScreen::CanBeReleased() const {
    if (isGameInProgress || detailsArgs.IsMinorTeam || detailsArgs.IsFreeAgents || detailsArgs.IsHof) return false;
    return IsInArcadeMode() || season->SeasonConfig->IsGodMode || (isEditable && selectedPlayer->IsReadyForRetirement());
}

// Where the second team is made of grown men, not of youngsters.
bool PlayerDetailsScreen::CanBeSentDown() const {
    // The last condition also makes sure that a minor team exists, on which OnSendDownClick relies
    // without asking again.
    return canBeTrained && season->Rules().DoReservesHaveContracts && DataContainer::Instance().GetMinorTeam();
}

bool PlayerDetailsScreen::IsFavorite() const { return PlayerGoalsEngine::GetInstance().GetFavoritePlayerId() == selectedPlayer->Id; }

// An all-star who has learned all that training can teach. One in a club.
bool PlayerDetailsScreen::CanBeFavorite() const {
    // All four must hold: full training, not yet a legend, allowed by the sport, and at the level
    // of an all-star.
    const bool isReady = selectedPlayer->GetGeneralTrainingLevel() >= GameConsts::TRAINING_MAX_LEVEL && !selectedPlayer->IsLegendary() &&
                         Sport::Current().Tables().CanBeFavorite(*selectedPlayer) && selectedPlayer->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    // The present favourite keeps his entry so that his page can be opened. Others get one only
    // while nobody in the coach's team is the favourite.
    return canBeTrained && isReady && (IsFavorite() || !PlayerGoalsEngine::GetInstance().HasFavoritePlayer(coachTeam->GetListAllPlayers()));
}

void PlayerDetailsScreen::SetGameMenuOptions() {
    std::vector<PlayerMenuRow> rows;
    auto& entries = GetMenuEntries();
    // Rows carry the index of the entry, not their own place: if entry 0 is hidden, the first row
    // shown has id 1. A member of the hall of fame gets no rows, as the loop then ends at once.
    for (int i = 0; i < int(entries.size()) && !detailsArgs.IsHof; ++i)
        if (const QString text = entries[i].text(*this); !text.isEmpty()) rows.push_back({i, text, entries[i].opens});
    menuRows.Set(std::move(rows));
}

// The id must come from a row of menuRows, as it is used as an index without a check.
void PlayerDetailsScreen::OnMenuEntryClick(int id) {
    menu.Hide();
    (this->*GetMenuEntries()[id].onClick)();
}

void PlayerDetailsScreen::OnTabClick(int index) {
    tab = index;
    emit Changed();
}

// Asks in the same order as UpdateContractUi, so that a click does what the button says. A change
// to one needs the same change in the other.
void PlayerDetailsScreen::OnContractClick() {
    if (detailsArgs.IsMinorTeam) OnRemoveMinorTeamClick();
    else if (!detailsArgs.IsFreeAgents && !isPlayerTeam) OnTradeClick();
    else OnContractOfferClick();
}

// The talks with one's own player tell by themselves why they cannot begin.
void PlayerDetailsScreen::OnContractOfferClick() {
    if (!detailsArgs.IsFreeAgents) NavigateToScreen("Lineup/ContractNegotiation", detailsArgs);
    else if (selectedPlayer->hasAlreadyReceivedOfferFromTeam(coachTeam->Id)) Toast(GetString("contract_offer_already_sent", selectedPlayer->Name));
    else NavigateToScreen("Lineup/ContractOffer", ContractOfferArgs{selectedTeam->Id, selectedPlayer->Id, true});
}

void PlayerDetailsScreen::OnTradeClick() {
    auto& screens = *ScreenManager;
    // The ids and the screen manager are taken before Finish, so nothing of this page is needed
    // once it has been closed.
    const LineupResultArgs wanted{selectedTeam->Id, selectedPlayer->Id};
    Finish(false);
    screens.LoadScreen("Clubhouse/Trades", wanted, true);
}

void PlayerDetailsScreen::OnTrainingClick() { NavigateToScreen("Lineup/PlayerTraining", detailsArgs); }
void PlayerDetailsScreen::OnStatsHistoryClick() { NavigateToScreen("Lineup/PlayerHistory", detailsArgs); }
void PlayerDetailsScreen::OnRankingsClick() { NavigateToScreen("Lineup/Rankings", RankingsArgs{true}); }
// The index is a place in slices, whose row knows which ranking belongs to it.
void PlayerDetailsScreen::OnSliceClick(int index) { NavigateToScreen("Lineup/Rankings", RankingsArgs{.IndexToNavigateTo = slices[index].value<SliceRow>().ranking}); }
void PlayerDetailsScreen::OnEditAvatarClick() { NavigateToScreen("Lineup/AvatarCreator", AvatarEditorArgs{selectedPlayer->Id, selectedPlayer->IsFemale()}); }

void PlayerDetailsScreen::OnStrategyClick() {
    // Asked for again at the click and kept across the wait for the picker, so that the choice is
    // set on the very instruction that was shown.
    const auto told = Sport::Current().Tables().Instructions(*selectedPlayer);
    if (told.empty()) co_return;
    const int choice = co_await picker.Show(told[0].Title, told[0].Choices, told[0].Get());
    // A negative choice means that nothing was picked; the season is then neither changed nor
    // saved.
    if (choice < 0) co_return;
    told[0].Set(choice);
    SaveSeason(false);
    Refresh();
}

void PlayerDetailsScreen::OnAddOrRemoveToWatchList() {
    auto& watched = DataContainer::Instance().GetWatchList();
    const QString id = selectedPlayer->Id;
    // Erasing and adding in one step: if nothing was erased he was not on the list, so he goes on
    // it.
    if (std::erase(watched, id) == 0) watched.push_back(id);
    DataContainer::Instance().SaveWatchList();
    // isWatched still tells how things stood before the click, since only an update sets it anew.
    // Event and message depend on that, so Refresh has to come last.
    SendEvent(isWatched ? "EVENT_WATCH_LIST_REMOVE" : "EVENT_WATCH_LIST_ADD");
    Toast(GetString(isWatched ? "watch_list_remove_success" : "watch_list_add_success", selectedPlayer->Name));
    Refresh();
}

void PlayerDetailsScreen::OnAddOrRemoveToTradeBlock() {
    // Must be read before the list is changed, because the event and the message below speak of
    // what was done.
    const bool isRemoved = IsOnTradeBlock();
    auto& block = season->TradeBlock[coachTeam->Id];
    const QString id = selectedPlayer->Id;
    if (isRemoved) std::erase(block, id);
    else block.push_back(id);
    SendEvent(isRemoved ? "EVENT_TRADE_BLOCK_REMOVE" : "EVENT_TRADE_BLOCK_ADD");
    Toast(GetStringAbout(*selectedPlayer, isRemoved ? "trade_block_remove_success" : "trade_block_success"));
    SaveSeason(false);
    Refresh();
}

void PlayerDetailsScreen::OnRenameClick() {
    constexpr const char* KEEPS_HIS_NAME = "Jack Talbrook";
    // Either match is enough, so the player is still recognised by his UniqueId if his Name
    // differs.
    if (selectedPlayer->Name == KEEPS_HIS_NAME || selectedPlayer->UniqueId == KEEPS_HIS_NAME) {
        ToastWithTranslation("neverending_talbrook_rename_error");
        co_return;
    }
    const bool isChanged = co_await renameDialog.Edit(selectedPlayer, isPlayerTeam);
    if (isChanged) Refresh();
}

void PlayerDetailsScreen::OnFavoritePlayerClick() {
    if (!IsFavorite()) {
        // With one season he is turned away, from the second on he may go ahead. This is asked
        // only when a favourite is being named, not when his page is opened.
        if (DataContainer::Instance().GetPlayer()->SeasonsCount <= 1) {
            ToastWithTranslation("favorite_player_min_seasons_count");
            co_return;
        }
        const QString question = GetString("favorite_player_question", selectedPlayer->Name), verb = GetStringAbout(*selectedPlayer, "favorite_player_verb");
        const bool isSure = co_await favoritePopup.Show(question, verb, GetStringAbout(*selectedPlayer, "favorite_player_hint"));
        if (!isSure) co_return;
        // He has to be the favourite before the screen opens, as the call that opens it names no
        // player.
        PlayerGoalsEngine::GetInstance().DesignateAsFavoritePlayer(*selectedPlayer);
    }
    NavigateToScreen("Lineup/FavoritePlayer");
}

void PlayerDetailsScreen::OnRetirePlayerClick() {
    // Asked before the popup, so the user is not made to confirm a release that the team cannot
    // bear.
    if (!selectedTeam->IsPlayable({selectedPlayer}, {})) {
        Toast(GetString("release_player_needed", selectedPlayer->Name));
        co_return;
    }
    const QString consequence = GetStringAbout(*selectedPlayer, "release_player_message");
    const bool isSure = co_await confirm.Show(GetString("release_player_title", selectedPlayer->Name), GetString("release_player_verb"), consequence);
    if (!isSure) co_return;
    // The player's own team is used, not the coach's, because arcade and god mode allow releases
    // elsewhere. Saving follows at once, and the page closes last since he is gone from the team.
    season->RetirePlayer(*selectedTeam, selectedTeam.get(), *selectedPlayer, DataContainer::Instance().GetPostmanEngine(), true);
    SaveSeason(false);
    Toast(GetString("release_player_success", selectedPlayer->Name, selectedTeam->teamCompleteName()));
    Finish();
}

void PlayerDetailsScreen::OnSendDownClick() {
    // If the minor team refuses, nothing is changed or saved.
    if (!DataContainer::Instance().GetMinorTeam()->SendDown(*selectedTeam, selectedPlayer))
        return Toast(GetString("release_player_needed", selectedPlayer->Name));
    // Has to change before Refresh, so that the page treats him as a minor team player: no
    // training, and a button to call him back.
    detailsArgs.IsMinorTeam = true;
    // He has moved from one team to the other, so both are saved together; one alone would leave
    // him in two places or in none.
    SaveSeasonAndMinorTeam();
    DataContainer::Instance().GetPersonaEngine().AddSentToMinorsMessage(*selectedPlayer, *selectedTeam, DataContainer::Instance().GetMinorTeam()->Name);
    UnlockAchievement(Achievement::SENT_DOWN, true);
    Toast(GetStringAbout(*selectedPlayer, "minor_team_send_success"));
    Refresh();
}

void PlayerDetailsScreen::OnRemoveMinorTeamClick() {
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    minorTeam->RecallPlayerFromMinorTeam(*selectedTeam, selectedPlayer);
    // The reverse of OnSendDownClick: without this the page would go on offering to call him back.
    detailsArgs.IsMinorTeam = false;
    SaveSeasonAndMinorTeam();
    Toast(GetString("minor_team_remove_success", selectedPlayer->Name));
    SendEvent("EVENT_PLAYER_RELEASE_MINOR_TEAM");
    Refresh();
}
