/*
 * Lets the user choose the options of a new league and writes them into a SeasonConfig. Difficulty
 * and mode are picked from lists that depend on the current sport, so a picked position is
 * translated back into an enum value before it is stored. FillConfig carries the result over when
 * the league is made.
 */
#include "ConfigureGameSheet.h"
#include "SoccerSeasonConfig.h"
#include "Sport.h"

namespace {

using Choices = std::vector<int>;

Choices ListDifficulties() {
    Choices difficulties{ConfigureGameSheet::REGULAR_DIFFICULTY, ConfigureGameSheet::HARD, ConfigureGameSheet::EXTREME};
    if (Sport::Current().HasDynamicDifficulty()) difficulties.push_back(ConfigureGameSheet::DYNAMIC);
    return difficulties;
}

Choices ListGameModes() {
    Choices modes{ConfigureGameSheet::REGULAR, ConfigureGameSheet::CHALLENGE, ConfigureGameSheet::CAREER};
    if (Sport::Current().GetMyPlayerRules()) modes.push_back(ConfigureGameSheet::MY_PLAYER);
    if (Sport::Current().HasArcadeMode()) modes.push_back(ConfigureGameSheet::ARCADE);
    return modes;
}

// Texts are found by enum value, not by position. For the modes {0, 1, 2, 4}, in a sport with
// arcade but no player mode, the fourth label is text 4, not text 3.
QStringList Labels(const Choices& choices, const QString& texts) {
    QStringList labels;
    for (const int choice : choices) labels << QuindrelComponent::GetStringArray(texts).value(choice);
    return labels;
}

// Gives the size of the list when the choice isn't in it.
int IndexOf(const Choices& choices, int choice) { return int(std::ranges::find(choices, choice) - choices.begin()); }

}

QString ConfigureGameSheet::GetDifficultyLabel() const { return GetStringArray("create_team_difficulties").value(SelectedDifficulty); }
QString ConfigureGameSheet::GetGameModeLabel() const { return GetStringArray("create_team_modes").value(SelectedGameMode); }

void ConfigureGameSheet::OnSelectDifficultyClick() {
    const auto difficulties = ListDifficulties();
    const int index = co_await picker.Show(GetString("create_team_difficulty"), Labels(difficulties, "create_team_difficulties"),
                                           IndexOf(difficulties, SelectedDifficulty));
    // A negative index means nothing was picked, and the earlier choice stays.
    if (index >= 0) SelectedDifficulty = ConfigurationDifficulty(difficulties[index]);
    emit Changed();
}

void ConfigureGameSheet::OnSelectGameModeClick() { co_await PickGameMode(); }

QCoro::Task<bool> ConfigureGameSheet::PickGameMode() {
    const auto modes = ListGameModes();
    const int index = co_await picker.Show(GetString("create_team_mode"), Labels(modes, "create_team_modes"), IndexOf(modes, SelectedGameMode));
    // The way back from position to value: in {0, 1, 2, 4} position 3 is ARCADE, so casting the
    // index itself would give MY_PLAYER.
    if (index >= 0) SelectedGameMode = GameMode(modes[index]);
    emit Changed();
    co_return index >= 0;
}

void ConfigureGameSheet::FillConfig(SeasonConfig& config) const {
    config.IsHardMode = SelectedDifficulty == HARD;
    config.IsExtremeMode = SelectedDifficulty == EXTREME;
    config.IsDynamicDifficultyOn = SelectedDifficulty == DYNAMIC;
    config.IsChallengeMode = SelectedGameMode == CHALLENGE;
    config.IsCoachCareerMode = SelectedGameMode == CAREER;
    config.IsMyFranchisePlayerMode = SelectedGameMode == MY_PLAYER;
    // Written for arcade alone; in the other modes the config keeps what it came with.
    if (SelectedGameMode == ARCADE) config.SpecialSelectedGameMode = SeasonConfig::Arcade;
    config.IsWomenLeague = isWomenLeague;
    config.IsUsingRandomRosters = isUsingRandomRosters;
    // This switch exists in the soccer config, so for other configs the cast gives null and the
    // line is skipped.
    if (auto* options = dynamic_cast<SoccerSeasonConfig*>(&config)) options->AreInjuriesEnabled = areInjuriesEnabled;
    config.AreHardInjuriesEnabled = areHardInjuriesEnabled;
    config.AreAutoPortraitsEnabled = arePortraitsEnabled;
    config.IsGodMode = isGodMode;
}
