/*
 * Fills a sheet with the skills one player can learn and sells them for the team's skill points.
 * Open stores season, team and player and selects the first tab; OnTabClick and a successful
 * purchase both end in UpdateUi, which rebuilds the rows from the tree GetTree picks for the
 * current tab. OnSkillClick looks the skill up in the same tree, explains a refusal or asks for
 * confirmation, and only then unlocks it and saves.
 */
#include "PlayerSkillsSheet.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "EpicGoalRow.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportTables.h"

using NumberExtensions::ToGrouped;

namespace {

// The values index the strings of skills_tabs, so both need the same order, and Goals has to stay
// last because Open drops the last tab outside the epic mode.
enum Tab : int { Position, Mastery, Superhero, Goals };

EpicEngine& Engine() { return EpicEngine::GetInstance(); }

}

void PlayerSkillsSheet::Open(const std::shared_ptr<Season>& ofSeason, const std::shared_ptr<SportsTeam>& ofTeam, const std::shared_ptr<SportsPlayer>& ofPlayer) {
    season = ofSeason, coachTeam = ofTeam, player = ofPlayer;
    tabs = GetStringArray("skills_tabs");
    if (!season->IsEpicMode()) tabs.removeLast();
    OnTabClick(Position);
    Show();
}

void PlayerSkillsSheet::OnTabClick(int index) {
    tab = index;
    UpdateUi();
}

bool PlayerSkillsSheet::IsBatter() const { return Sport::Current().Tables().KindOf(*player) == 0; }

const EpicSkillsTree& PlayerSkillsSheet::GetTree() const {
    const auto& metadata = Engine().EpicTiersMetadata;
    // Goals has no tree of its own and falls through to the position tree, so the rows stay filled
    // there too.
    return tab == Mastery ? metadata.GetPositionMasteryTree(*player) : tab == Superhero ? metadata.SuperheroSkillsTree : metadata.GetPositionSkillsTree(*player);
}

void PlayerSkillsSheet::UpdateUi() {
    const auto& metadata = Engine().EpicTiersMetadata;
    const int cost = Engine().GetLevelUpPrice(*player);
    points = ToGrouped(coachTeam->SkillPoints), price = ToGrouped(cost);
    isAffordable = coachTeam->SkillPoints >= cost;
    tier = GetString("epic_tier", season->DdaLevel, metadata.MaxLevel);
    goals = tab == Goals ? EpicGoalRow::Of(*season, *coachTeam) : QVariantList();

    const QStringList icons = GetStringArray(IsBatter() ? "epic_tiers_skills_batters_icons" : "epic_tiers_skills_pitchers_icons");
    const EpicSkillsTree& tree = GetTree();
    std::vector<EpicSkillRow> rows;
    for (auto& skill : tree) {
        const QString description = skill.GetDescription(TranslationService::Instance(), IsBatter());
        // ExcludesAnotherBadge is matched against the Ids of the same tree; without a match find
        // gives end, and the plain description is used.
        const auto other = std::ranges::find(tree, skill.ExcludesAnotherBadge, &EpicSportsSkill::Id);
        rows.push_back({.id = skill.Id, .name = skill.Name, .description = other == tree.end() ? description : GetString("skills_pair", description, other->Name),
                        .icon = skill.OverrideImage.isEmpty() ? icons.value(skill.Type) : skill.OverrideImage, .isKnown = EpicEngine::HasPlayerUnlockedSkill(*player, skill),
                        .canBeLearnt = EpicEngine::IsSkillUnlockable(*player, tree, skill)});
    }
    skills.Set(std::move(rows));
    emit Changed();
}

// Why a skill can't be learnt now is said when somebody asks for it.
void PlayerSkillsSheet::OnSkillClick(QString id) {
    const EpicSkillsTree& tree = GetTree();
    const auto skill = std::ranges::find(tree, id, &EpicSportsSkill::Id);
    if (skill == tree.end() || EpicEngine::HasPlayerUnlockedSkill(*player, *skill)) co_return;
    const auto other = std::ranges::find(tree, skill->ExcludesAnotherBadge, &EpicSportsSkill::Id);
    // The order of the checks decides which reason is told: an excluded skill says so before it
    // can count as locked, and the price is spoken of last.
    if (other != tree.end() && EpicEngine::HasPlayerUnlockedSkill(*player, *other)) co_return Toast(GetString("skills_excluded", player->Name, other->Name));
    if (!EpicEngine::IsSkillUnlockable(*player, tree, *skill)) co_return ToastWithTranslation("skills_locked");
    if (!isAffordable) co_return Toast(GetString("skills_too_expensive", price, points));

    const QString effect = skill->GetDescription(TranslationService::Instance(), IsBatter());
    const QString question = GetString("skills_question", player->Name, skill->Name), consequence = GetString("skills_price", effect, price, points);
    const bool isSure = co_await confirm.Show(question, GetString("skills_verb"), consequence);
    if (!isSure) co_return;
    {
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        // The question suspends this method, so UnlockSkill has the final word: on false nothing
        // is saved, played or told.
        if (!Engine().UnlockSkill(*coachTeam, *player, *skill)) co_return;
        DataContainer::Instance().SaveSeason(false);
    }
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    Toast(GetString("skills_learnt", player->Name, skill->Name));
    UpdateUi();
}
