#include "StrategyPicker.h"
#include "SoccerTeam.h"

namespace {

// In the order in which they are shown: their texts, their choices, and where the choice goes.
struct Strategy {
    const char *texts, *choices;
    int (*get)(const SoccerGameStrategies&);
    void (*set)(SoccerGameStrategies&, int);
};

template <auto Member> constexpr Strategy Of(const char* texts, const char* choices) {
    return {texts, choices, [](const SoccerGameStrategies& strategies) { return int(strategies.*Member); },
            [](SoccerGameStrategies& strategies, int choice) {
                using Choice = std::remove_reference_t<decltype(strategies.*Member)>;
                strategies.*Member = Choice(choice);
            }};
}

using Strategies = SoccerGameStrategies;
constexpr Strategy STRATEGIES[] = {
    Of<&Strategies::OffenseStrategy>("strategy_offense", "strategy_offense"),
    Of<&Strategies::OffensePacingStrategy>("strategy_offense_pacing", "strategy_offense_pacing"),
    Of<&Strategies::LongRangShootingStrategy>("strategy_offense_long_range", "strategy_offense_long_range"),
    Of<&Strategies::PassingStrategy>("strategy_passing", "strategy_passing"),
    Of<&Strategies::TackleStrategy>("strategy_tackles", "strategy_tackles"),
    Of<&Strategies::GoaliePassingStrategy>("strategy_goalie_passing", "strategy_goalie_passing"),
    Of<&Strategies::PressingStrategy>("strategy_pressing", "strategy_pressing"),
    Of<&Strategies::MidFieldMovingFrequency>("strategy_move_midfielder", "strategy_midfielders_moving"),
};

}

Question<bool>::Awaiter StrategyPicker::Show(const std::shared_ptr<SoccerTeam>& team) {
    coachTeam = team;
    rows.clear();
    for (auto& strategy : STRATEGIES)
        rows.push_back({GetString(QString(strategy.texts) + "_title"), GetString(QString(strategy.texts) + "_description"), GetStringArray(strategy.choices),
                        strategy.get(team->GetStrategies())});
    strategies.Set(rows);
    GamePopup::Show();
    return confirmation.Ask();
}

void StrategyPicker::OnChoiceClick(int strategy, int choice) {
    rows[strategy].selection = choice;
    strategies.Set(rows);
}

void StrategyPicker::OnConfirmClick() {
    for (std::size_t i = 0; i < rows.size(); ++i) STRATEGIES[i].set(coachTeam->GetStrategies(), rows[i].selection);
    GamePopup::Hide();
    confirmation.Give(true);
}

void StrategyPicker::Hide() {
    GamePopup::Hide();
    confirmation.Dismiss();
}
