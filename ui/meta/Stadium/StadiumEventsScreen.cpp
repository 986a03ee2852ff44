/*
 * Lists the events that can be booked and books the one clicked. Some let the user type a name
 * first, and if he leaves it blank FindAttraction makes one up. The booking is put into the
 * stadium, then saved, and the screen closes.
 */
#include "StadiumEventsScreen.h"
#include "ChallengesEngine.h"
#include "FxManager.h"
#include "ListExtensions.h"
#include "SportsTeam.h"

void StadiumEventsScreen::UpdateUi() {
    // By event type, so the order must follow that of the types.
    static constexpr const char* ICONS[] = {"music_note", "movie", "emoji_people", "celebration", "checkroom"};
    std::vector<StadiumRow> rows;
    for (auto& event : Engine().StadiumData.ListEvents)
        rows.push_back({.id = event.Id,
                        .icon = ICONS[event.type],
                        .name = event.Name,
                        .description = event.Description,
                        .gain = GetString("stadium_event_bonus_formatter", event.Bonus),
                        .price = ToMoney(event.Price),
                        .canPay = event.Price <= stadium->Money});
    events.Set(std::move(rows));
    emit Changed();
}

// When nobody was asked for by name.
QString StadiumEventsScreen::FindAttraction(const StadiumEvent& event) const {
    if (event.type == StadiumEvent::TYPE_MOVIE) return ListExtensions::Sample(GetStringArray("stadium_event_movies"));
    if (event.type == StadiumEvent::TYPE_CONCERT) return ListExtensions::Sample(GetStringArray("stadium_event_concert_bands"));
    const auto player = ListExtensions::Sample(coachTeam->GetListAllPlayers());
    // A random player and the first word of the event: Ann Lee and "Autograph session" give "Ann
    // Lee Autograph". Without players the first word stands alone.
    return (player ? player->Name + " " : "") + event.Name.section(' ', 0, 0);
}

void StadiumEventsScreen::OnEventClick(int id) {
    const auto& all = Engine().StadiumData.ListEvents;
    const auto found = std::ranges::find(all, id, &StadiumEvent::Id);
    // One event at a time: while one is upcoming, clicks do nothing.
    if (found == all.end() || stadium->UpcomingEvent) co_return;
    if (stadium->Money < found->Price) co_return ToastWithTranslation("stadium_new_event_error_money");

    // A copy, so that the attraction's name doesn't end up in the shared list of events.
    StadiumEvent event = *found;
    event.EventAttractionName = event.Name;
    if (event.IsCustomizable()) {
        constexpr int LONGEST = 48;
        const QString typed = co_await nameSheet.Show(event.Name, event.Help, event.fieldHint, "", 0, LONGEST);
        // Null means that the sheet was closed, empty that nothing was typed. A null string is
        // empty too, so this test must come first.
        if (typed.isNull()) co_return;
        event.EventAttractionName = typed.isEmpty() ? FindAttraction(event) : typed;
    }
    constexpr int OLD_SHIRTS_DAY = 4;
    stadium->OrganizeEvent(event);
    // After OrganizeEvent, so that the save contains the booking.
    SavePurchase(event.Price, "EVENT_STADIUM_EVENT_CREATION");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::BOOK_EVENT);
    if (event.Id == OLD_SHIRTS_DAY) UnlockAchievement(Achievement::OLD_SHIRTS, true);
    FxManager::Instance().PlaySound(FxManager::PURCHASE);
    Toast(GetString("stadium_new_event_success", event.EventAttractionName));
    Finish();
}
