/*
 * Turns the rates of two sides into the odds of their meeting, by arithmetic without state or
 * range checks.
 */
#include "WondriskStatsHelper.h"

// 0.6 against 0.4 gives 0.36 / 0.52, about 0.69.
double WondriskStatsHelper::getLog5Probability(double pa, double pb) { return (pa - pa * pb) / (pa + pb - 2 * pa * pb); }

// avg must lie strictly between 0 and 1, as both it and its complement divide.
double WondriskStatsHelper::getAdvancedLog5Probability(double pa, double pb, double avg) {
    const double for_ = pa * pb / avg, against = (1 - pa) * (1 - pb) / (1 - avg);
    return for_ / (for_ + against);
}

double WondriskStatsHelper::getBasicProbability(double max, double min) { return max / (1 - min + max); }
double WondriskStatsHelper::getAverage(double pa, double pb) { return (pa + pb) * 0.5; }
