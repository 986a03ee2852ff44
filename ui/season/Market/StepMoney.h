#pragma once
#include <algorithm>
#include <cmath>

// Money that is chosen by pressing "more" and "less", without the dust that adding tenths leaves.
inline double StepMoney(double money, double step, double least, double most) {
    return std::min(most, std::max(least, std::round((money + step) * 10) / 10));
}
