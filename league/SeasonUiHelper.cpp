/*
 * Fills the sport's entry of a string array with the day, counted from 1.
 */
#include "SeasonUiHelper.h"
#include "DataContainer.h"
#include "IStringProvider.h"

QString SeasonUiHelper::GetDayLabel(GameType sport, int day) {
    return StringExtensions::Format(DataContainer::Instance().StringProvider->GetStringArray("days").value(int(sport)), day + 1);
}
