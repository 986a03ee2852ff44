/*
 * Puts short names on the text lookups and number formats that tables use. The provider is fetched
 * from DataContainer at every lookup, so it has to be set before the first one.
 */
#pragma once
#include "DataContainer.h"
#include "IStringProvider.h"
#include "NumberExtensions.h"

// How the sports' tables say things.
namespace TableTexts {

inline const IStringProvider& Strings() { return *DataContainer::Instance().StringProvider; }
inline QString Text(const char* key) { return Strings().GetString(key); }
inline QStringList Texts(const char* key) { return Strings().GetStringArray(key); }

inline QString Whole(int number) { return NumberExtensions::ToGrouped(number); }
inline QString Percent(double ratio) { return QString::number(NumberExtensions::WholePercent(ratio)) + "%"; }
inline QString OneDecimal(double value) { return NumberExtensions::ToSimplePercentageString(value); }
}
