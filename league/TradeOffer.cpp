/*
 * Builds a trade offer, either players for players or money for players, and describes what is
 * offered. Players are kept as ids, so a name is looked up in the proposing club only when the
 * price is shown.
 */
#include "TradeOffer.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SportsTeam.h"

SAVED(TradeOffer, id, proposingTeamId, secondTeamId, listProposingTeamPlayersId, listWantedPlayersId, proposingTeamOffersPick,
      secondTeamOffersPick, TransferMoney)

TradeOffer::TradeOffer(const QString& proposingTeamId, const QString& secondTeamId, const std::vector<QString>& listProposingTeamPlayersId,
                       const std::vector<QString>& listWantedPlayersId, bool proposingTeamOffersPick, bool secondTeamOffersPick)
    : id(RandomExtension::GenerateId()), proposingTeamId(proposingTeamId), secondTeamId(secondTeamId),
      listProposingTeamPlayersId(listProposingTeamPlayersId), listWantedPlayersId(listWantedPlayersId),
      proposingTeamOffersPick(proposingTeamOffersPick), secondTeamOffersPick(secondTeamOffersPick) {}

TradeOffer::TradeOffer(const QString& proposingTeamId, const QString& secondTeamId, double transferMoney,
                       const std::vector<QString>& listWantedPlayersId)
    : TradeOffer(proposingTeamId, secondTeamId, {}, listWantedPlayersId, false, false) {
    // Set in the body because a constructor that delegates can't initialise members itself. The
    // offered list stays empty, which is how GetPrice knows a money offer.
    TransferMoney = transferMoney;
}

// Built from player ids alone, in list order: clubs, picks and money don't change it.
QString TradeOffer::GetOfferHash() const {
    const auto joined = [](const std::vector<QString>& ids) { return QStringList(ids.begin(), ids.end()).join('-'); };
    return joined(listProposingTeamPlayersId) + joined(listWantedPlayersId);
}

QString TradeOffer::GetPrice(const SportsTeam& proposingTeam) const {
    if (listProposingTeamPlayersId.empty()) return NumberExtensions::ToMoney(TransferMoney);
    QStringList names;
    for (auto& id : listProposingTeamPlayersId)
        if (const auto player = proposingTeam.GetPlayerById(id)) names << player->Name;
    return names.join(", ");
}
