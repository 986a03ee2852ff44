#pragma once
#include <QString>

#include <vector>

class SportsTeam;

// A trade that a club proposes to another: players, or money, for players.
struct TradeOffer {
    QString id;
    QString proposingTeamId, secondTeamId;
    std::vector<QString> listProposingTeamPlayersId, listWantedPlayersId;
    bool proposingTeamOffersPick = false, secondTeamOffersPick = false;
    double TransferMoney = 0;

    TradeOffer() = default;
    TradeOffer(const QString& proposingTeamId, const QString& secondTeamId, const std::vector<QString>& listProposingTeamPlayersId,
               const std::vector<QString>& listWantedPlayersId, bool proposingTeamOffersPick, bool secondTeamOffersPick);
    TradeOffer(const QString& proposingTeamId, const QString& secondTeamId, double transferMoney,
               const std::vector<QString>& listWantedPlayersId);

    QString GetOfferHash() const;
    QString GetPrice(const SportsTeam& proposingTeam) const;        // "€4.2m", or who would come
};
