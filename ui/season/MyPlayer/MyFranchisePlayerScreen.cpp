/*
 * Fills the player's home page and handles what can be started from it: training, a request for a
 * trade and buying a legend. UpdateUi rebuilds what the page shows, with UpdateFigures and
 * UpdateDoors doing the numbers and the links to other screens. Training goes through a dialog
 * that keeps the chosen skill and quantity in selectedUpgradeIndex and upgradeChoice. Trade and
 * legend wait for an answer in a popup before anything happens. A game in progress blocks these
 * three and the sponsor.
 */
#include "MyFranchisePlayerScreen.h"
#include "BaseProceduralTextEngine.h"
#include "EpicEngine.h"
#include "FxManager.h"
#include "ItemRow.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToGrouped;

namespace {

// Quantities to choose from; upgradeChoice is an index into this, not a number of lessons.
constexpr int LESSONS[] = {1, 5, 10};
constexpr int BEST = 99, LEGS_FROM = 31; // the age at which they begin to fail

MyPlayerEngine& Engine() { return MyPlayerEngine::GetInstance(); }

}

void MyFranchisePlayerScreen::UpdateUi() {
    name = selectedPlayer->Name;
    nickname = selectedPlayer->Nickname;
    portrait = TeamUiUtils::GetPortrait(*selectedPlayer, coachTeam->Color);
    position = PlayerUiHelper::GetLevelAndPositionLabel(*selectedPlayer) + ", " + GetString("draft_player_subtitle_formatter", selectedPlayer->Age);
    careerScore = GetString(franchisePlayer->IsChallengeMode ? "my_player_end_score_formatter_challenge" : "my_player_end_score_formatter",
                            ToGrouped(Engine().GetCareerScore(*season)));
    rating = selectedPlayer->GetPlayerRating();
    ageNotice = selectedPlayer->Age >= LEGS_FROM ? GetString("my_player_age_notice", selectedPlayer->Age) : QString();
    injury = selectedPlayer->IsInjured() ? GetString("status_injured_help", name, selectedPlayer->InjuryDays, Sport::Current().Tables().InjuryMalus(*selectedPlayer)) : QString();

    std::vector<LessonRow> rows;
    const QStringList names = GetStringArray(WordsOf("my_player_skills"));
    for (int skill = 0; skill < names.size(); ++skill) {
        // The price is for one lesson. The bonus is what the total has above his own rating: 75
        // against 72 gives 3.
        const int price = franchisePlayer->GetUpgradePrice(skill, 1, GetMetadata()), bonus = franchisePlayer->GetTotalRating(skill) - franchisePlayer->GetRatingByIndex(skill);
        LessonRow row;
        row.name = names[skill];
        row.rating = franchisePlayer->GetRatingByIndex(skill);
        row.bonus = bonus > 0 ? NumberExtensions::ToSigned(bonus) : QString();
        row.price = row.rating < BEST ? ToGrouped(price) : QString();
        row.isAffordable = price <= franchisePlayer->FranchisePoints;
        rows.push_back(row);
    }
    skills.Set(std::move(rows));
    UpdateFigures();
    UpdateDoors();
}

void MyFranchisePlayerScreen::UpdateFigures() {
    const SportsPlayer& player = *selectedPlayer;
    const IMyPlayerSportsEngine& rules = MyPlayerEngine::Rules();
    figureNames = GetStringArray(WordsOf("my_player_season_figures"));
    figures = rules.GetSeasonFigures(player);
    const MyFranchisePlayer& star = *franchisePlayer;
    const QString game = GetString(WordsOf("my_player_stats_game"), star.LastGameStats1, star.LastGameStats2, star.LastGameStats3, star.LastGameStats4, star.LastGameStats5);
    // As long as no game is counted for him the line stays empty instead of showing the figures of
    // no game.
    lastGame = player.PlayedGames() == 0 ? QString() : GetString("my_player_stats_last_game", game);
    approvals.Set({{GetString("my_player_approval_coach"), GetStringArray("my_player_approval_coach_hints").value(rules.GetPosition(player)), Engine().GetApprovalCoachScore(player)},
                   {GetString("my_player_approval_fans"), GetString("my_player_approval_fans_hint"), Engine().GetApprovalFansScore(player)},
                   {GetString("my_player_approval_teammates"), GetString(WordsOf("my_player_approval_teammates_hint")), Engine().GetApprovalTeammatesScore(player)}});
}

// Item, sponsor and badge each have a fallback for an id that finds nothing, so no text is left
// over from an earlier update.
void MyFranchisePlayerScreen::UpdateDoors() {
    const auto* item = GetMetadata().GetItemById(franchisePlayer->CurrentItemId);
    itemName = item ? item->Name : GetString("my_player_items_my");
    itemHint = item ? ItemRow(*item, GetStringArray(WordsOf("my_player_skills"))).effects : GetString("my_player_items_my_subtitle");
    itemPicture = item ? ItemRow::GetPicture(*item) : QString();

    const auto* sponsor = GetMetadata().GetSponsorById(franchisePlayer->SponsorId);
    sponsorName = sponsor ? sponsor->Name : GetString("my_player_sponsors_none");
    sponsorHint = GetString(sponsor ? "my_player_sponsors_my" : "my_player_sponsors_none_subtitle");
    sponsorIcon = sponsor ? sponsor->Icon : "work";

    const auto* last = GetMetadata().GetBadgeById(franchisePlayer->LastUnlockedBadge);
    badge = last ? BadgeRow(*last, *franchisePlayer) : BadgeRow();
    // An empty row stands in: it gets a heading and a hint, and stays locked and without an icon.
    if (!last) badge.name = GetString("my_player_badges"), badge.description = GetString(WordsOf("my_player_badges_none"));

    hasNewMessages = franchisePlayer->HasNewMessages;
    friends = franchisePlayer->GetFriendsCount() == 0 ? QString() : GetString(hasNewMessages ? "my_player_friends_new" : "my_player_friends_hint");
    legendHint = GetString("my_player_legend_hint", ToGrouped(GetMetadata().LegendaryPlayerPrice));
    detailsHint = EpicEngine::GetInstance().CanTeach(*season, *selectedPlayer) ? GetString("my_player_details_skills", ToGrouped(coachTeam->SkillPoints)) : QString();
}

// A skill at 99 is turned down silently, so the dialog opens only with at least one lesson left to
// buy.
void MyFranchisePlayerScreen::OnUpgradeStatClick(int index) {
    if (HasGameInProgress()) return ToastWithTranslation("my_player_game_in_progress");
    if (franchisePlayer->GetRatingByIndex(index) >= BEST) return;
    selectedUpgradeIndex = index;
    // Starts from a single lesson every time; the index must be set before, as the price is worked
    // out from it.
    OnUpgradeChangeQuantityClick(0);
    upgradeDialog.Show();
}

void MyFranchisePlayerScreen::OnUpgradeChangeQuantityClick(int choice) {
    upgradeChoice = choice;
    UpdateUpgradePriceUi();
    emit Changed();
}

// The rest up to 99 caps the choice: at 94 ten lessons become five.
int MyFranchisePlayerScreen::GetUpgradeQuantity() const {
    return std::min(LESSONS[upgradeChoice], BEST - franchisePlayer->GetRatingByIndex(selectedUpgradeIndex));
}

// missing is negative when points are left over: a price of 300 with 500 points gives -200, so he
// can pay and the hint names 200 left; with 100 points it gives 200 and the hint names what is
// lacking.
void MyFranchisePlayerScreen::UpdateUpgradePriceUi() {
    const int now = franchisePlayer->GetRatingByIndex(selectedUpgradeIndex), quantity = GetUpgradeQuantity();
    const int price = franchisePlayer->GetUpgradePrice(selectedUpgradeIndex, quantity, GetMetadata()), missing = price - franchisePlayer->FranchisePoints;
    canUpgrade = missing <= 0;
    upgradeTitle = GetString("my_player_upgrade_title", GetStringArray(WordsOf("my_player_skills")).value(selectedUpgradeIndex), now, now + quantity);
    upgradeHint = canUpgrade ? GetString("my_player_upgrade_hint", ToGrouped(price), ToGrouped(-missing)) : GetString("my_player_upgrade_missing", ToGrouped(price), ToGrouped(missing));
}

void MyFranchisePlayerScreen::OnUpgradeValidateClick() {
    upgradeDialog.Hide();
    // Read before training, since the ratings are compared by tens: from 68 to 73 the tens go from
    // 6 to 7 and the event ends in 7, from 71 to 76 there is none.
    const int before = franchisePlayer->GetRatingByIndex(selectedUpgradeIndex);
    // Training can be refused; then nothing is reported, played or refreshed, only the dialog is
    // gone.
    if (!Engine().TrainPlayer(*season, selectedUpgradeIndex, GetUpgradeQuantity())) return;
    const int tens = franchisePlayer->GetRatingByIndex(selectedUpgradeIndex) / 10;
    SendEvent("EVENT_MY_PLAYER_TRAIN");
    if (tens != before / 10) SendEvent("EVENT_MY_PLAYER_TRAIN_DIX_" + QString::number(tens));
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    Refresh();
}

void MyFranchisePlayerScreen::OnItemsClick() {
    NavigateToScreen(franchisePlayer->ListOwnedItems.empty() ? "MyPlayer/MyPlayerItemsStore" : "MyPlayer/MyPlayerMyShoes");
}

void MyFranchisePlayerScreen::OnSponsorClick() {
    // The metadata is asked, not just the id, so an id that finds no sponsor leads to the list
    // instead of to the details.
    if (HasGameInProgress()) ToastWithTranslation("my_player_game_in_progress");
    else NavigateToScreen(GetMetadata().GetSponsorById(franchisePlayer->SponsorId) ? "MyPlayer/MyPlayerSponsorDetails" : "MyPlayer/MyPlayerSponsors");
}

void MyFranchisePlayerScreen::OnSeePlayerDetailsClick() { SeePlayerDetails(coachTeam.get(), selectedPlayer.get(), false); }

void MyFranchisePlayerScreen::OnHelpClick() { NavigateToScreen("More/Help", HelpArgs{.ReferenceId = "my_player"}); }

// The first thing in the way wins: a rookie in the offseason is told that trades are closed. Empty
// means he may ask.
QString MyFranchisePlayerScreen::FindTradeProblem() const {
    if (!season->AreTradesOpen() || season->IsOffseason) return "my_player_ask_trade_closed";
    if (selectedPlayer->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) return "my_player_ask_trade_rookie";
    if (franchisePlayer->HasAskedForTrade) return "my_player_ask_trade_already";
    return HasGameInProgress() ? "my_player_game_in_progress" : "";
}

QString MyFranchisePlayerScreen::GetCoachsAnswer() const {
    constexpr int LOW = 33, HIGH = 69;
    const int approval = Engine().GetApprovalCoachScore(*selectedPlayer);
    // From 70 the answer is that of a high approval, from 1 to 32 that of a low one; 0 means there
    // is no verdict yet and gets the average answer, like 33 to 69.
    const auto& answers = approval > HIGH                   ? GetMetadata().ListAskForTradeHighApproval
                          : approval > 0 && approval < LOW ? GetMetadata().ListAskForTradeLowApproval
                                                            : GetMetadata().ListAskForTradeAverageApproval;
    const QString answer = BaseProceduralTextEngine::FillTokens(BaseProceduralTextEngine::Tell(answers), {{"PLAYER", selectedPlayer->Name}});
    return GetString("my_player_ask_trade_answer", coachTeam->CoachName, answer);
}

// A coroutine: it gives control back at the question and goes on once that is answered, so nothing
// changes before a yes.
void MyFranchisePlayerScreen::OnAskForTradeClick() {
    if (const QString problem = FindTradeProblem(); !problem.isEmpty()) {
        ToastWithTranslation(problem);
        co_return;
    }
    const bool isSure = co_await confirm.Show(GetString("my_player_ask_trade_question"), GetString("my_player_ask_trade_verb"), GetCoachsAnswer());
    if (!isSure) co_return;
    const auto newTeam = Engine().AskForTrade(*season, *coachTeam);
    // Even after a yes no team may be found; then he is told so and the screen stays open.
    if (!newTeam) {
        ToastWithTranslation("my_player_ask_trade_none");
        co_return;
    }
    Toast(GetString("my_player_ask_trade_success", newTeam->City));
    Finish();
}

void MyFranchisePlayerScreen::OnBuyLegendFranchisePointsClick() {
    // left is below zero by what he lacks: 300 points at a price of 500 make -200, and the toast
    // names 200.
    const int price = GetMetadata().LegendaryPlayerPrice, left = franchisePlayer->FranchisePoints - price;
    if (HasGameInProgress() || left < 0) {
        Toast(left < 0 ? GetString("my_player_iap_legendary_buy_tp_error", ToGrouped(-left)) : GetString("my_player_game_in_progress"));
        co_return;
    }
    const bool isSure = co_await confirm.Show(GetString("my_player_legend_question", ToGrouped(price)), GetString("my_player_legend_verb"), GetString("my_player_items_left", ToGrouped(left)));
    // A no and a failed purchase both end as nullptr, so one check covers them.
    const auto legend = isSure ? Engine().BuyLegend(*season, *coachTeam) : nullptr;
    if (!legend) co_return;
    // Done before saving, so that the saved season holds the new order of the team.
    coachTeam->OrganizePositions();
    SaveSeason(false);
    SendEvent("EVENT_MY_PLAYER_LEGEND_TP");
    NavigateToScreen("PlayerArrival", PlayerDetailsArgs{.TeamId = coachTeam->Id, .PlayerId = legend->Id});
}
