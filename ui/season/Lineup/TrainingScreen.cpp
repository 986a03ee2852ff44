/*
 * Shows the youth team's three generators with level and price and builds the next level on a tap.
 * The table KINDS drives both: UpdateUi turns each entry into a row, and OnBuildClick uses the
 * tapped row's index to find the entry again, whose member pointers tell which list to read and
 * which method to call. A build is saved before the screen is refreshed.
 */
#include "TrainingScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "NumberExtensions.h"
#include "MinorTeam.h"
#include "StringExtensions.h"

namespace {

struct Kind {
    const char *name, *icon, *hint, *price, *error, *event;
    int revenueType;
    // Pointers to members, so that one piece of code serves all three kinds; they need a MinorTeam
    // to be applied to.
    std::vector<int> MinorTeam::*owned;
    bool (MinorTeam::*add)(const IdleGeneratorsData&);
};

const Kind KINDS[] = {
    {"training_fans", "groups", "training_fans_hint", "training_upgrade_with_popularity", "training_error_fans", "EVENT_TRAINING_FANS",
     MinorTeam::REVENUE_TYPE_FANS, &MinorTeam::ListFansGenerators, &MinorTeam::addFanGenerator},
    {"training_money", "storefront", "training_money_hint", "training_upgrade_with_popularity", "training_error_fans", "EVENT_TRAINING_MONEY",
     MinorTeam::REVENUE_TYPE_MONEY, &MinorTeam::ListMoneyGenerators, &MinorTeam::addMoneyGenerator},
    {"training_training_points", "fitness_center", "training_training_points_hint", "training_upgrade_with_money", "training_error_money",
     "EVENT_TRAINING_TRAINING", MinorTeam::REVENUE_TYPE_TRAINING, &MinorTeam::ListTrainingPointsGenerators, &MinorTeam::addTrainingGenerator},
};

IdleGenerator Owned(const MinorTeam& team, const Kind& kind) {
    return team.getGeneratorForRevenueType(DataContainer::Instance().GetIdleGeneratorsData(), team.*kind.owned, kind.revenueType);
}

// Compared with >=, so a count above maxLevel also ends the building.
bool IsComplete(const IdleGenerator& generator) { return generator.Count >= generator.maxLevel; }

}

void TrainingScreen::UpdateUi() {
    // Below 1000 one decimal is kept, 12.34 becoming 123 and then 12.3; from 1000 on the fraction
    // is cut off, so 1234.9 is shown as 1234, in groups.
    const auto show = [](double owned) { return owned < 1000 ? NumberExtensions::ToText(std::round(10 * owned) / 10) : NumberExtensions::ToGrouped(int(owned)); };
    fans = show(minorTeam->Fans);
    money = show(minorTeam->Money);
    const QString team = StringExtensions::LcFirst(GetMinorTeamName());
    std::vector<GeneratorRow> rows;
    for (auto& kind : KINDS) {
        const IdleGenerator generator = Owned(*minorTeam, kind);
        const bool isComplete = IsComplete(generator);
        rows.push_back({GetString(kind.name), kind.icon, isComplete ? GetString("training_level_max") : GetString("training_level_formatter", generator.Count),
                        GetString(kind.hint, team), isComplete ? QString() : GetString(kind.price, generator.getNextLevelPrice())});
    }
    generators.Set(std::move(rows));
}

void TrainingScreen::OnBuildClick(int index) {
    const Kind& kind = KINDS[index];
    if (IsComplete(Owned(*minorTeam, kind))) return;
    // The outer brackets are needed, as a call binds tighter than .* does. On false nothing is
    // saved and the kind's own error text is shown.
    const bool isBuilt = (*minorTeam.*kind.add)(DataContainer::Instance().GetIdleGeneratorsData());
    if (!isBuilt) return ToastWithTranslation(kind.error);
    DataContainer::Instance().SaveMinorTeam();
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    SendEvent(kind.event);
    Refresh();
}
