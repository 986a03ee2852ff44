#pragma once

// Odds of one against the other from what each does against everybody.
namespace WondriskStatsHelper {
double getLog5Probability(double pa, double pb);
double getAdvancedLog5Probability(double pa, double pb, double avg);
double getBasicProbability(double max, double min);
double getAverage(double pa, double pb);
}
