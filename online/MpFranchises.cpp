/*
 * Reads the franchises once from the game's resources and finds one by its id.
 */
#include "MpFranchises.h"
#include "JsonConverter.h"

SAVED(MpFranchise, Id, Name, Description, Logo, AltLogo, Color)
SAVED(MpFranchises, ListFranchises)

const MpFranchises& MpFranchises::All() {
    static const auto all = JsonConverter::FromResFile<MpFranchises>("Data/online/franchises");
    return all;
}

const MpFranchise* MpFranchises::GetFranchiseById(int id) const {
    const auto franchise = std::ranges::find(ListFranchises, id, &MpFranchise::Id);
    // Points into the list, so it holds only while that is unchanged.
    return franchise == ListFranchises.end() ? nullptr : &*franchise;
}
