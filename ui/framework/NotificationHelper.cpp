/*
 * Tells the user through the desktop's notification service that a new daily bonus is ready.
 * Scheduling starts no timer: it only notes that a bonus is being waited for, and Remind has to be
 * called again until the player has one. The note is kept in memory and ends with the process.
 */
#include "NotificationHelper.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "QuindrelComponent.h"
#include "Season.h"

#include <QCoreApplication>
#include <QtDBus/QDBusConnection>
#include <QtDBus/QDBusMessage>

namespace {

bool isWaiting = false;

void Notify(const QString& title, const QString& text) {
    constexpr const char* SERVICE = "org.freedesktop.Notifications";
    auto message = QDBusMessage::createMethodCall(SERVICE, "/org/freedesktop/Notifications", SERVICE, "Notify");
    const uint replaced = 0;
    const int usualTime = -1;
    // The service expects these arguments in this order and with these types. An id of 0 replaces
    // no earlier notification, and -1 leaves the display time to the service.
    message << QCoreApplication::applicationName() << replaced << QString() << title << text << QStringList() << QVariantMap() << usualTime;
    QDBusConnection::sessionBus().send(message);
}

}

void NotificationHelper::ScheduleDailyBonusNotification() {
    const auto player = DataContainer::Instance().GetPlayer();
    const auto season = DataContainer::Instance().GetSeason();
    const bool hasBonuses = season && !season->SeasonConfig->IsMyFranchisePlayerMode && season->SeasonConfig->SpecialSelectedGameMode != SeasonConfig::Arcade;
    // A bonus that is ready already needs no reminder. Without a player or a season an earlier
    // wait is cancelled too.
    isWaiting = hasBonuses && player && !player->HasNewDailyBonus();
}

void NotificationHelper::Remind() {
    const auto player = DataContainer::Instance().GetPlayer();
    if (!isWaiting || !player || !player->HasNewDailyBonus()) return;
    // Used up before the setting is read: turning notifications on later brings no reminder until
    // the next scheduling.
    isWaiting = false;
    if (!QuindrelComponent::GetGameSettings().HasEnabledDailyBonusNotifications) return;
    Notify(QuindrelComponent::GetString("daily_bonus_notification_title"), QuindrelComponent::GetString("daily_bonus_notification_message"));
}
