#include "ConfigureGameSheet.h"
#include "SoccerSeasonConfig.h"

namespace {

// What can be played. The numbers of the others are kept for them.
constexpr ConfigureGameSheet::ConfigurationDifficulty DIFFICULTIES[] = {ConfigureGameSheet::REGULAR_DIFFICULTY, ConfigureGameSheet::HARD,
                                                                        ConfigureGameSheet::EXTREME, ConfigureGameSheet::DYNAMIC};
constexpr ConfigureGameSheet::GameMode GAME_MODES[] = {ConfigureGameSheet::REGULAR, ConfigureGameSheet::CHALLENGE, ConfigureGameSheet::CAREER,
                                                       ConfigureGameSheet::MY_PLAYER, ConfigureGameSheet::ARCADE};

template <class Choices> QStringList Labels(const Choices& choices, const QString& texts) {
    QStringList labels;
    for (const int choice : choices) labels << QuindrelComponent::GetStringArray(texts).value(choice);
    return labels;
}

template <class Choices> int IndexOf(const Choices& choices, int choice) { return int(std::ranges::find(choices, choice) - std::begin(choices)); }

}

QString ConfigureGameSheet::GetDifficultyLabel() const { return GetStringArray("create_team_difficulties").value(SelectedDifficulty); }
QString ConfigureGameSheet::GetGameModeLabel() const { return GetStringArray("create_team_modes").value(SelectedGameMode); }

void ConfigureGameSheet::OnSelectDifficultyClick() {
    const int index = co_await picker.Show(GetString("create_team_difficulty"), Labels(DIFFICULTIES, "create_team_difficulties"),
                                           IndexOf(DIFFICULTIES, SelectedDifficulty));
    if (index >= 0) SelectedDifficulty = DIFFICULTIES[index];
    emit Changed();
}

void ConfigureGameSheet::OnSelectGameModeClick() { co_await PickGameMode(); }

QCoro::Task<bool> ConfigureGameSheet::PickGameMode() {
    const int index = co_await picker.Show(GetString("create_team_mode"), Labels(GAME_MODES, "create_team_modes"), IndexOf(GAME_MODES, SelectedGameMode));
    if (index >= 0) SelectedGameMode = GAME_MODES[index];
    emit Changed();
    co_return index >= 0;
}

void ConfigureGameSheet::FillConfig(SoccerSeasonConfig& config) const {
    config.IsHardMode = SelectedDifficulty == HARD;
    config.IsExtremeMode = SelectedDifficulty == EXTREME;
    config.IsDynamicDifficultyOn = SelectedDifficulty == DYNAMIC;
    config.IsChallengeMode = SelectedGameMode == CHALLENGE;
    config.IsCoachCareerMode = SelectedGameMode == CAREER;
    config.IsMyFranchisePlayerMode = SelectedGameMode == MY_PLAYER;
    if (SelectedGameMode == ARCADE) config.SpecialSelectedGameMode = SeasonConfig::Arcade;
    config.IsWomenLeague = isWomenLeague;
    config.IsUsingRandomRosters = isUsingRandomRosters;
    config.AreInjuriesEnabled = areInjuriesEnabled;
    config.AreHardInjuriesEnabled = areHardInjuriesEnabled;
    config.AreAutoPortraitsEnabled = arePortraitsEnabled;
    config.IsGodMode = isGodMode;
}
