#pragma once

// Reminders on the desktop, while the game runs.
namespace NotificationHelper {

void ScheduleDailyBonusNotification();  // for the moment the open game's next bonus can be taken
void Remind();                          // once that moment has come

}
