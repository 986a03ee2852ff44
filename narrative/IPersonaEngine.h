#pragma once
#include "BaseProceduralTextEngine.h"
#include "PersonaMessage.h"

#include <memory>
#include <optional>

class GameScore;
class IPostmanEngine;
class IStringProvider;
class SportsTeam;

// The league's feed: reporters, fans and clubs post what happens.
class IPersonaEngine : public BaseProceduralTextEngine {
public:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

    virtual void Init() {}
    virtual std::vector<PersonaMessage> GetListMessages() { return {}; }                            // the oldest first
    virtual PersonaCommentator GetRandomReporter() { return {"0", "", ""}; }
    virtual std::optional<NicknameAndCategory> GetNicknameForPlayer(const SportsPlayer&) { return {}; }

    // What is finished text already.
    virtual PersonaMessage AddGenericMessage(const PersonaCommentator& author, const QString& content, int priority = 0, const QString& articleId = {}) {
        return {author.id, author.name, content, articleId, priority};
    }
    virtual PersonaMessage AddPollMessage(const PersonaCommentator& author, const QString& content, const QString& /*choice1*/, const QString& /*choice2*/) {
        return {author.id, author.name, content, {}, 0};
    }

    // After the user's match, with which the feed begins anew. players: who played for him.
    virtual void GenerateMessagesForGame(const IStringProvider&, const GameScore&, const SportsTeam& /*home*/, const SportsTeam& /*visitor*/,
                                         bool /*isInPlayoffs*/, const QString& /*coachTeamId*/, const PlayerList& /*players*/) {}
    virtual void ClearMessages() {}
    virtual void CreateOffseasonMessage() {}                                                        // with which it begins anew, too
    virtual void AddEndOffseasonMessages() {}
    virtual void CreateNewSeasonMessage() {}
    virtual void AddShopMessage(const QString& /*stadium*/, const QString& /*shop*/, bool /*isDecoration*/) {}
    virtual void AddEventMessage(const QString& /*stadium*/, const QString& /*event*/) {}
    virtual void AddTrainingMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void AddTradeRumorMessage(const SportsPlayer&, const SportsTeam&, const SportsTeam& /*secondTeam*/) {}
    virtual void AddSoccerTradeMessage(const SportsTeam& /*sending*/, const SportsTeam& /*receiving*/, const SportsPlayer&, double /*money*/) {}
    virtual void AddTradeMessage(const SportsTeam& /*coachTeam*/, const SportsTeam& /*secondTeam*/, const PlayerList& /*sent*/, const PlayerList& /*received*/) {}
    virtual void AddMinorCoachHiredMessage(const SportsTeam&, const QString& /*coach*/, const QString& /*minorTeam*/) {}
    virtual void AddSentToMinorsMessage(const SportsPlayer&, const SportsTeam&, const QString& /*minorTeam*/) {}
    virtual void AddScoutingRumorMessage(const SportsPlayer& /*prospect*/, const SportsTeam&, const QString& /*scout*/) {}
    virtual void AddWorldCupChampionMessage(const SportsTeam&) {}
    virtual void AddRetiringPlayerMessages(const SportsTeam&, const SportsPlayer&) {}
    virtual void AddHofMessages(const SportsTeam&, const SportsPlayer&) {}
    virtual void AddInternationalScoutingRumorMessage(const SportsPlayer& /*prospect*/, const SportsTeam&, const QString& /*scout*/) {}
    virtual void AddMyUniversityJoinMessage(const SportsTeam&, const QString& /*university*/) {}
    virtual void AddMyUniversityCoachFiredMessage(const SportsTeam&, const QString& /*university*/, const QString& /*coach*/) {}

    // Awards, which are letters too.
    virtual void AddPlayerOfTheWeekMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddPlayerOfTheMonthMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddRotyMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddMvpMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddDpoyMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
};
