/*
 * Defines the inbox interface through which game code sends letters and news without knowing which
 * sport is played. Each method has a default that does nothing or returns something empty, so a
 * sport overrides just the letters it has. The one exception is GetListAllMessages, which hands
 * out the list stored here. Arguments given as pointers may be null, while references must have an
 * object behind them.
 */
#pragma once
#include "PersonaMessage.h"
#include "PostmanMessage.h"

#include <memory>
#include <vector>

// Forward declarations are enough because these types appear here only behind references, pointers
// and shared pointers. PostmanMessage is stored by value and needs its full header.
class DraftClass;
class INpc;
// The feed and the press take an IPostmanEngine in their own methods, so including their headers
// here would make a circle.
class IPersonaEngine;
class ITavrelEngine;
class MinorTeam;
// Npc and INpc are unrelated types despite the names: neither derives from the other, so one can't
// be passed where the other is asked for.
class Npc;
class Season;
class SportsPlayer;
class SportsTeam;
class Stadium;
struct MinorCoach;
struct MyUniversityYear;
struct SportsContract;
struct TradeOffer;
struct UniversityData;
struct UniversityMetadata;

// The user's inbox. What the league has to say passes through here; each sport writes its own letters.
class IPostmanEngine {
public:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;
    using PlayersOfClubs = std::vector<std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>>;
    using ClubsAndMarks = std::vector<std::pair<std::shared_ptr<SportsTeam>, int>>;
    using Universities = std::vector<const UniversityData*>;

    // Lets a sport's engine be destroyed correctly through a pointer to this interface.
    virtual ~IPostmanEngine() = default;
    // An override must repeat the signature exactly. With a different one it would only hide this
    // method, and calls through the interface would still end in the empty body; the word override
    // makes the compiler check it.
    virtual void Init() {}
    // Returns the list itself and not a copy, so a caller can change letters in place. Adding
    // letters may move the list in memory, so references to single letters shouldn't be kept over
    // that.
    virtual std::vector<PostmanMessage>& GetListAllMessages() { return messages; }                  // the oldest first
    // Returns a new list by value, in the opposite order to GetListAllMessages: changing these
    // copies leaves the stored letters as they were. The default is empty whatever the stored list
    // holds.
    virtual std::vector<PostmanMessage> GetListMessagesForInbox(bool /*isNews*/) { return {}; }     // the newest first
    // The default says no without looking at the list, so an engine that stores letters has to
    // override this along with the inbox list.
    virtual bool HasUnreadMessages(bool /*isNews*/) { return false; }
    virtual void MarkAsRead(const QString& /*messageId*/) {}
    virtual void MarkNewsAsRead() {}
    virtual void DeleteMessage(const QString& /*messageId*/) {}
    virtual void DeleteAllMessages() {}                                                             // but the news
    virtual void CleanInboxForMyPlayerMode(bool /*doesNotWantToManageStadium*/) {}
    // What is finished text already.
    virtual void SendGenericMessage(const QString& /*sender*/, const QString& /*subject*/, const QString& /*body*/, const QString& /*tag*/,
                                    bool /*isNews*/) {}
    // The article has to be written before the letter, since its id is an argument. The same holds
    // for the other letters that take an articleId.
    virtual void SendGenericArticleMessage(const QString& /*title*/, const QString& /*text*/, const QString& /*sender*/, const QString& /*articleId*/) {}

    // Contracts, free agency and trades.
    virtual void SendContractOfferRefusal(const SportsPlayer&, const QString& /*ownerId*/, const SportsTeam& /*coachTeam*/,
                                          const SportsContract& /*refused*/, const SportsContract* /*best*/, const SportsTeam* /*bestTeam*/,
                                          bool /*isNegotiating*/) {}
    virtual void SendContractOfferAcceptation(const SportsPlayer&, const QString& /*ownerId*/, const SportsTeam& /*signingTeam*/,
                                              const SportsContract&) {}
    virtual void SendUnpaidOfferMessage(const SportsPlayer&, const SportsTeam& /*coachTeam*/, const SportsContract&) {}    // he would have signed
    virtual void SendContractExpiringMessage(const SportsTeam&, const SportsPlayer&) {}
    virtual void SendNewFreeAgentsMessage(const SportsTeam&, const PlayerList&) {}
    virtual void SendFreeAgentsFromWatchlistMessage(const SportsTeam&, const PlayerList&) {}
    virtual void SendFreeAgencyOpeningMessage(const PlayerList&, bool /*isNews*/) {}
    // Passed by value: an override gets its own copy and may sort or shorten it without touching
    // the caller's list.
    virtual void SendBiggestFaSignedMessage(PlayersOfClubs, bool /*isCollegeMode*/) {}
    virtual void SendTradeDeadlineMessages(const SportsTeam&) {}
    // TradeOffer is only declared here, so an override that looks into the offers must include its
    // full definition.
    virtual void SendTradeOffersMessage(const Season&, const SportsTeam&, const std::vector<TradeOffer>&) {}

    // The season and its awards.
    virtual void SendYearProjectionsMessage(const TeamList& /*theBestFirst*/, const QString& /*coachTeamId*/) {}
    // The id is what CreateArticleAboutPowerRankings returns. It is empty when no article was
    // written, so an override should expect that case.
    virtual void SendPowerRankingsMessage(const TeamList&, const QString& /*articleId*/) {}
    virtual void SendPlayoffsMessage() {}
    virtual void SendHappyPlayerMessage(const SportsTeam&) {}
    virtual void SendAngryPlayerMessage(const SportsTeam&) {}
    virtual void SendSpringTrainingBeginningMessage() {}
    virtual void SendSpringTrainingEndMessage() {}
    virtual void SendInjuryReport(const SportsTeam&, const SportsPlayer&) {}
    virtual void SendNicknameMessage(const SportsPlayer&, const NicknameAndCategory&) {}
    virtual void SendCoverMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void SendSoonRetiringPlayerMessage(const SportsTeam&, const SportsPlayer&) {}
    virtual void SendRetiringPlayersMessage(const SportsTeam&, const PlayerList&) {}
    virtual void SendHofMessage(const SportsTeam&, const SportsPlayer&) {}
    virtual void SendHalvardAwardMessage(const SportsTeam&) {}
    virtual void SendCorwinAwardMessage(const SportsTeam&) {}
    virtual void SendCoachOfTheYearAwardMessage(const SportsTeam&) {}
    virtual void SendPositionPlayersOfYearMessage(const QString& /*articleId*/) {}
    // Carries the same flag as CreateArticleAboutTeamOfYear; both calls need the same value, or
    // the letter announces the other team.
    virtual void SendTeamYearMessage(const QString& /*articleId*/, bool /*isOffense*/) {}
    virtual void SendLegendsContestMessage(const QString& /*articleId*/) {}
    virtual void SendLegendsContestCityMessage(const QString& /*city*/) {}
    // Two lists of the same type side by side, batters first: swapped arguments would compile.
    virtual void SendAllStarPreview(PlayersOfClubs /*batters*/, PlayersOfClubs /*pitchers*/) {}
    virtual void SendJeuxDeParisMessage(const SportsPlayer& /*firstBatter*/, const SportsPlayer& /*secondBatter*/,
                                        const SportsPlayer& /*firstPitcher*/, const SportsPlayer& /*secondPitcher*/) {}
    virtual void SendCupChampionMessage(const SportsTeam&) {}
    virtual void AddCupMvpMessage(const SportsTeam&, const SportsPlayer&) {}
    // IPersonaEngine has a method of the same name and parameters. The two are separate, so a call
    // here puts nothing in the feed.
    virtual void AddWorldCupChampionMessage(const SportsTeam&) {}
    virtual void SendNewHofNewPlayersMessage(const PlayersOfClubs&) {}
    virtual void SendBestPlayerOfAllTimeMessage(const SportsPlayer&) {}
    virtual void SendInternationalBestMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void SendGoalOfYearMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void SendBestDefenderMessage(const SportsPlayer&, const SportsTeam&) {}
    virtual void SendBestPlayersWorldRankingMessage(const Season&, const PlayerList&) {}

    // Club, minor team, universities.
    virtual void SendTutorialMessage(const SportsTeam&, const std::vector<QString>& /*lastNames*/) {}
    virtual void SendRateTheAppMessage() {}
    virtual void SendStadiumBeginningMessage(const SportsTeam&, const Stadium&) {}
    virtual void SendStadiumExtensionsMessage(const Stadium&) {}
    virtual void SendStadiumAwardsMessage(const QString& /*articleId*/) {}
    virtual void SendStadiumAfterEventMessage(const Stadium&, const QString& /*event*/, const QString& /*attraction*/, int /*attendance*/) {}
    // The guest is an Npc record, unlike the scouts below, who come as INpc.
    virtual void SendSpecialGuestMessage(const Stadium&, const Npc& /*guest*/) {}
    virtual void SendProdigyNudgeMessage(const SportsTeam&) {}
    virtual void SendRenewStadiumMenuMessage(const SportsTeam&, const Stadium&, const Npc& /*chef*/) {}
    virtual void SendChefRetiringMessage(const Npc& /*chef*/, const QString& /*restaurant*/) {}
    virtual void SendSuperstarGoalAchieved(const SportsTeam&, const SportsPlayer&) {}
    virtual void SendMinorTeamReportMessage(const SportsTeam&, const MinorTeam&) {}
    virtual void SendScoutLevelUpMessage(const INpc& /*scout*/) {}
    virtual void SendMinorCoachLevelUpMessage(const SportsTeam&, const MinorTeam&) {}
    virtual void SendMinorCoachRetireMessage(const MinorTeam&, const MinorCoach&) {}
    virtual void SendCoachRetireMessage(const MinorCoach&) {}
    virtual void SendUnlockedSecretMessage(const SportsTeam&) {}
    virtual void SendZoderurivuWinMessage(const SportsTeam&) {}
    virtual void SendZoderurivuLossMessage(const SportsTeam&) {}
    // Former club first, next club second; both have the same type, so the compiler won't notice a
    // swap.
    virtual void SendNewCoachTeamWelcomeCareerModeMessage(const SportsTeam& /*former*/, const SportsTeam& /*next*/) {}
    virtual void SendCoachChangedTeamCareerModeMessage(const SportsTeam& /*former*/, const SportsTeam& /*next*/) {}
    virtual void SendMyPlayerWelcomeMessage(const SportsTeam&, const SportsPlayer&, const QString& /*text*/) {}

    // The draft, its scouts, and the universities.
    virtual void SendDraftBeginningMessage(const SportsTeam&, const INpc* /*leaderScout*/) {}
    // The father comes before the child, and both are plain players to the compiler.
    virtual void SendDraftHofChildMessage(const SportsPlayer& /*father*/, const SportsPlayer& /*child*/) {}
    // The leader is a reference here, so there has to be one, while SendDraftBeginningMessage
    // takes a pointer that may be null. The real and the reported rating are two ints in a row, so
    // their order needs care.
    virtual void SendPostDraftScoutingReport(const SportsTeam&, const INpc& /*leader*/, bool /*isPositive*/, int /*rating*/, int /*reportedRating*/) {}
    // Gets the feed and the press as arguments because this interface holds neither; an override
    // can post and write an article from the same ranking.
    virtual void SendPostDraftRankingMessage(IPersonaEngine&, ITavrelEngine&, const DraftClass&, const ClubsAndMarks& /*theBestFirst*/,
                                             const QString& /*coachTeamId*/) {}
    virtual void SendDraftProjectionsMessage(const QString& /*articleId*/) {}
    virtual void SendDraftFirstProspectMessage(const QString& /*articleId*/) {}
    virtual void SendScoutOfYearMessage(const SportsTeam&, const INpc& /*scout*/) {}
    // Takes name and age as plain values, so the scout's own record needn't exist any more.
    virtual void SendScoutRetiringMessage(const QString& /*name*/, int /*age*/) {}
    virtual void SendUniversitiesNudgeMessage() {}
    virtual void SendDraftSummaryMessage(const QString& /*author*/, const QString& /*title*/, const QString& /*text*/, const QString& /*articleId*/) {}
    // Both lists hold raw pointers that the inbox doesn't own; the universities must stay alive
    // for the whole call.
    virtual void SendUniversityRankingMessages(const Universities& /*firstLeague*/, const Universities& /*secondLeague*/) {}
    virtual void SendUniversityBestFriendFiredMessage(const SportsTeam&, const UniversityData&, const UniversityMetadata&) {}
    virtual void SendUniversityBestPlayerMessage(const UniversityData&, const UniversityMetadata&, const SportsPlayer&) {}
    virtual void SendMyUniversityHiringMessage(const SportsTeam&, const UniversityMetadata&) {}
    virtual void SendMyUniversityReminderMessage(const SportsTeam&, const UniversityMetadata&) {}
    virtual void SendMyUniversityFiredMessage(const SportsTeam&, const UniversityMetadata&) {}
    virtual void SendCollegeYearMessage(const SportsTeam&, const UniversityMetadata&, const MyUniversityYear&) {}
    // Both lists have the same type: first those who were drafted, then those of the coach.
    virtual void SendCollegeCoachTeamDraftedPlayersMessage(const SportsTeam&, const PlayerList& /*drafted*/, const PlayerList& /*ofCoach*/) {}
    virtual void SendCollegePreDraftMessage(const SportsTeam&, const PlayersOfClubs& /*theBestFirst*/) {}

private:
    // Backs the default GetListAllMessages. It is private, so a sport's engine reaches it through
    // that method, and none of the default Send methods adds to it.
    std::vector<PostmanMessage> messages;
};
