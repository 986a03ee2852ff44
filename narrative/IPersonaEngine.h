#pragma once
#include "BaseProceduralTextEngine.h"
#include "PersonaMessage.h"

#include <optional>

class IPostmanEngine;
class IStringProvider;
class SportsTeam;

// Turns of phrase of a sport's feed.
struct PersonaFlavorData {};

// The league's feed: reporters, fans and clubs post what happens.
class IPersonaEngine : public BaseProceduralTextEngine {
public:
    virtual void Init() {}
    virtual void InitFlavorData(const PersonaFlavorData&) {}
    virtual std::vector<PersonaMessage> GetListMessages() { return {}; }
    virtual void ClearMessages() {}
    virtual PersonaCommentator GetRandomReporter() { return {"0", "", ""}; }
    virtual std::optional<NicknameAndCategory> GetNicknameForPlayer(const SportsPlayer&) { return {}; }

    virtual PersonaMessage AddGenericMessage(const PersonaCommentator& author, const QString& content, bool /*shouldSave*/, int priority,
                                             const QString& gameScoreId) {
        return {author.id, author.name, content, gameScoreId, priority};
    }
    virtual void CreateNewSeasonMessage() {}
    virtual void CreateOffseasonMessage() {}
    virtual void AddTrainingMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void AddTradeRumorMessage(const SportsPlayer&, const SportsTeam&, const SportsTeam& /*secondTeam*/) {}
    virtual void AddSoccerTradeMessage(const SportsTeam& /*sending*/, const SportsTeam& /*receiving*/, const QStringList& /*players*/, double /*money*/) {}
    virtual void AddWorldCupChampionMessage(const SportsTeam&) {}
    virtual void AddPlayerOfTheWeekMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddPlayerOfTheMonthMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddRotyMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
    virtual void AddMvpMessage(const IStringProvider&, const SportsPlayer&, const SportsTeam&, IPostmanEngine&) {}
};
