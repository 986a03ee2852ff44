/*
 * Holds the choices for a new league as public state that QML binds to and the owning screen reads
 * and sets. The pickers run as coroutines, and FillConfig copies the choices out without changing
 * them.
 */
#pragma once
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"

struct SeasonConfig;

// The options of a new league.
class ConfigureGameSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool isWomenLeague MEMBER isWomenLeague NOTIFY Changed)
    Q_PROPERTY(bool isUsingRandomRosters MEMBER isUsingRandomRosters NOTIFY Changed)
    Q_PROPERTY(bool areInjuriesEnabled MEMBER areInjuriesEnabled NOTIFY Changed)
    Q_PROPERTY(bool areHardInjuriesEnabled MEMBER areHardInjuriesEnabled NOTIFY Changed)
    Q_PROPERTY(bool arePortraitsEnabled MEMBER arePortraitsEnabled NOTIFY Changed)
    Q_PROPERTY(bool isGodMode MEMBER isGodMode NOTIFY Changed)
    Q_PROPERTY(QString difficultyLabel READ GetDifficultyLabel NOTIFY Changed)
    Q_PROPERTY(QString gameModeLabel READ GetGameModeLabel NOTIFY Changed)
    Q_PROPERTY(bool isMyPlayer READ IsMyPlayer NOTIFY Changed)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    using GameBottomSheet::GameBottomSheet;
    // The values are also positions in the create_team_difficulties texts, so a new one belongs at
    // the end, with its text.
    enum ConfigurationDifficulty : int { REGULAR_DIFFICULTY, HARD, EXTREME, DYNAMIC };
    // Tied in the same way to the create_team_modes texts.
    enum GameMode : int { REGULAR, CHALLENGE, CAREER, MY_PLAYER, ARCADE };

    ConfigurationDifficulty SelectedDifficulty = REGULAR_DIFFICULTY;
    // Whoever sets this from outside must emit Changed as well, or the label and isMyPlayer stay
    // as they were on the page.
    GameMode SelectedGameMode = REGULAR;
    bool isWomenLeague = false, isUsingRandomRosters = false, areInjuriesEnabled = false, areHardInjuriesEnabled = false,
         arePortraitsEnabled = true, isGodMode = false;

    GenericStringPickerPopup* GetPicker() { return &picker; }
    QString GetDifficultyLabel() const;
    QString GetGameModeLabel() const;
    bool IsMyPlayer() const { return SelectedGameMode == MY_PLAYER; }

    Q_INVOKABLE void OnSelectDifficultyClick();
    Q_INVOKABLE void OnSelectGameModeClick();
    // The answer comes when the picker closes, so a caller who needs it has to co_await the task.
    QCoro::Task<bool> PickGameMode();                   // whether one was picked
    void FillConfig(SeasonConfig& config) const;

private:
    GenericStringPickerPopup picker{this};
};
