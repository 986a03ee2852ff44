#pragma once
#include <QString>

#include <vector>

// A word from the news that is worth training points.
struct PromoCode {
    QString Code;
    int TrainingPoints = 0;
};

struct PromoCodes {
    std::vector<PromoCode> ListPromoCodes;

    static const PromoCodes& Instance();
    const PromoCode* GetCodeByCode(const QString& code) const;      // as it is written, capitals included
};
