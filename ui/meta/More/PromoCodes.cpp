/*
 * Reads the list of promo codes from the resources at the first call and keeps it while the
 * program runs. A pointer from GetCodeByCode points into that list, so nobody has to free it; it
 * is null for an unknown code.
 */
#include "PromoCodes.h"
#include "JsonConverter.h"

SAVED(PromoCode, Code, TrainingPoints)
SAVED(PromoCodes, ListPromoCodes)

const PromoCodes& PromoCodes::Instance() {
    static const auto codes = JsonConverter::FromResFile<PromoCodes>("Data/config/PromoCodes");
    return codes;
}

const PromoCode* PromoCodes::GetCodeByCode(const QString& code) const {
    const auto found = std::ranges::find(ListPromoCodes, code, &PromoCode::Code);
    return found == ListPromoCodes.end() ? nullptr : &*found;
}
