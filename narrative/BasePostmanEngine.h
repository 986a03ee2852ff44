/*
 * Declares an inbox and the methods that send letters to it. A typical one gathers tokens, sender,
 * tag and facts into a Letter and passes it with a list of templates to Send, which adds the
 * finished message to the list; the inbox methods then show, mark, delete and save what is in it.
 * A Value carries a token in two forms, since subjects are plain text and bodies are markup. Init
 * has to come before the first letter, because the templates are in postmanData.
 */
#pragma once
#include "BaseProceduralTextEngine.h"
#include "IPostmanEngine.h"
#include "PostmanData.h"

#include <functional>

// The inbox of the game that is open, and the letters that all sports send.
class BasePostmanEngine : public IPostmanEngine {
public:
    // Append checks this after adding, so the list holds one more for a moment: at 201 the oldest
    // message goes, whether or not it has been read.
    static constexpr int MAX_MESSAGES = 200;        // letters and news together

    // What a message is about: screens choose its icon and its button by it.
    static constexpr const char *FREE_AGENCY_TAG = "Free agency", *CONTRACT_EXTENSION_TAG = "Contract extension", *TRADES_TAG = "Trades",
                                *TEAM_YEAR_TAG = "Team of the Year", *DRAFT_TAG = "Draft", *DRAFT_RANKINGS_TAG = "Draft Rankings", *UNIVERSITY_TAG = "University",
                                *POWER_RANKINGS_TAG = "Power Rankings", *LEGENDS_CONTEST_TAG = "Legends Contest",
                                *POSITION_PLAYERS_YEAR_TAG = "Position players of the year",
                                *DEFENSIVE_PLAYERS_YEAR_TAG = "Defensive players of the year", *MAG_TAG = "League mag",
                                *MVP_BATTERS_RACE_TAG = "MVP Batters Race", *MVP_PITCHERS_RACE_TAG = "MVP Pitchers Race",
                                *MINOR_TEAM_TAG = "Minor Team", *FRONT_OFFICE_TAG = "Front Office", *BALLPARK_TAG = "Ballpark",
                                *BALLPARK_AWARDS_TAG = "Ballpark Awards", *TUTORIAL_TAG = "Welcome", *SUPERSTAR_TAG = "Superstar",
                                *PLOT_TAG = "The Long Game", *RIVALRY_TAG = "The Rivalry", *SCOUTS_TAG = "Scouts", *INT_SCOUTS_TAG = "Int. Scouts",
                                *ZODERURIVU_TAG = "Visit Zoderurivu", *PRODIGY_TAG = "Prodigy";

    void Init() override;
    // Gives the list itself, oldest first. References and iterators into it don't outlast a new or
    // deleted message, and a change made through it is stored only with the next save.
    std::vector<PostmanMessage>& GetListAllMessages() override;
    // These are copies, so marking one of them changes nothing in the inbox; MarkAsRead does that
    // by id.
    std::vector<PostmanMessage> GetListMessagesForInbox(bool isNews) override;
    bool HasUnreadMessages(bool isNews) override;
    void MarkAsRead(const QString& messageId) override;
    void MarkNewsAsRead() override;
    // An article the message leads to is deleted with it; an unknown id changes nothing.
    void DeleteMessage(const QString& messageId) override;
    // Letters only: news stay until they are deleted by id or pushed out by newer messages.
    void DeleteAllMessages() override;
    // Ballpark letters go only if the flag is set; news stay, whatever their tag.
    void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium) override;
    // Takes the texts as they are, with no templates, tokens or escaping, so the body has to be
    // markup already.
    void SendGenericMessage(const QString& sender, const QString& subject, const QString& body, const QString& tag, bool isNews) override;
    // Procedural text is resolved in the text, not in the title. The message is filed as news
    // under MAG_TAG.
    void SendGenericArticleMessage(const QString& title, const QString& text, const QString& sender, const QString& articleId) override;

    // bestOffer may be null and decides which free agent templates apply; its club is named only
    // if bestOfferTeam is given too.
    void SendContractOfferRefusal(const SportsPlayer& player, const QString& ownerId, const SportsTeam& playerTeam, const SportsContract& offer,
                                  const SportsContract* bestOffer, const SportsTeam* bestOfferTeam, bool isNegotiating) override;
    void SendContractOfferAcceptation(const SportsPlayer& player, const QString& ownerId, const SportsTeam& playerTeam, const SportsContract& contract) override;
    void SendUnpaidOfferMessage(const SportsPlayer& player, const SportsTeam& playerTeam, const SportsContract& offer) override;
    void SendContractExpiringMessage(const SportsTeam& playerTeam, const SportsPlayer& player) override;
    void SendNewFreeAgentsMessage(const SportsTeam& team, const PlayerList& players) override;
    void SendFreeAgentsFromWatchlistMessage(const SportsTeam& team, const PlayerList& players) override;
    void SendFreeAgencyOpeningMessage(const PlayerList& players, bool isNews) override;
    void SendBiggestFaSignedMessage(PlayersOfClubs signings, bool isCollegeMode) override;
    void SendTradeDeadlineMessages(const SportsTeam& team) override;
    // Bids whose club or player can't be found are left out, and with none left no letter goes
    // out.
    void SendTradeOffersMessage(const Season& season, const SportsTeam& team, const std::vector<TradeOffer>& offers) override;

    void SendYearProjectionsMessage(const TeamList& teams, const QString& coachTeamId) override;
    void SendPowerRankingsMessage(const TeamList& teams, const QString& articleId) override;
    void SendPlayoffsMessage() override;
    void SendHappyPlayerMessage(const SportsTeam& team) override;
    // The first player found below the angry limit writes, not the angriest.
    void SendAngryPlayerMessage(const SportsTeam& team) override;
    void SendSpringTrainingBeginningMessage() override;
    void SendSpringTrainingEndMessage() override;
    void SendInjuryReport(const SportsTeam& team, const SportsPlayer& player) override;
    void SendNicknameMessage(const SportsPlayer& player, const NicknameAndCategory& nickname) override;
    void SendCoverMessage(const SportsPlayer& player, const SportsTeam& team) override;
    void SendSoonRetiringPlayerMessage(const SportsTeam& team, const SportsPlayer& player) override;
    void SendRetiringPlayersMessage(const SportsTeam& team, const PlayerList& players) override;
    void SendHofMessage(const SportsTeam& team, const SportsPlayer& player) override;
    void SendNewHofNewPlayersMessage(const PlayersOfClubs& players) override;
    void SendHalvardAwardMessage(const SportsTeam& team) override;
    void SendCorwinAwardMessage(const SportsTeam& team) override;
    void SendCoachOfTheYearAwardMessage(const SportsTeam& team) override;
    void SendBestDefenderMessage(const SportsPlayer& player, const SportsTeam& team) override;
    // Does nothing with five players or fewer.
    void SendBestPlayersWorldRankingMessage(const Season& season, const PlayerList& players) override;
    // An empty id means that there is no article to point to, and nothing is sent; the same goes
    // for the next two.
    void SendPositionPlayersOfYearMessage(const QString& articleId) override;
    void SendTeamYearMessage(const QString& articleId, bool isOffense) override;
    void SendLegendsContestMessage(const QString& articleId) override;
    void SendLegendsContestCityMessage(const QString& city) override;
    void SendAllStarPreview(PlayersOfClubs batters, PlayersOfClubs pitchers) override;
    void SendJeuxDeParisMessage(const SportsPlayer& firstBatter, const SportsPlayer& secondBatter, const SportsPlayer& firstPitcher,
                                const SportsPlayer& secondPitcher) override;
    void SendCupChampionMessage(const SportsTeam& team) override;
    void AddCupMvpMessage(const SportsTeam& team, const SportsPlayer& player) override;
    void AddWorldCupChampionMessage(const SportsTeam& team) override;
    void SendBestPlayerOfAllTimeMessage(const SportsPlayer& player) override;
    void SendInternationalBestMessage(const SportsPlayer& player, const SportsTeam& team) override;

    void SendTutorialMessage(const SportsTeam& team, const std::vector<QString>& lastNames) override;
    void SendSuperstarGoalAchieved(const SportsTeam& team, const SportsPlayer& player) override;
    void SendMinorTeamReportMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) override;
    void SendScoutLevelUpMessage(const INpc& scout) override;
    void SendMinorCoachLevelUpMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) override;
    void SendMinorCoachRetireMessage(const MinorTeam& minorTeam, const MinorCoach& coach) override;
    void SendCoachRetireMessage(const MinorCoach& coach) override;
    void SendUnlockedSecretMessage(const SportsTeam& team) override;
    void SendZoderurivuWinMessage(const SportsTeam& team) override;
    void SendZoderurivuLossMessage(const SportsTeam& team) override;
    void SendStadiumBeginningMessage(const SportsTeam& team, const Stadium& stadium) override;
    void SendStadiumExtensionsMessage(const Stadium& stadium) override;
    void SendStadiumAwardsMessage(const QString& articleId) override;
    void SendStadiumAfterEventMessage(const Stadium& stadium, const QString& event, const QString& attraction, int attendance) override;
    void SendSpecialGuestMessage(const Stadium& stadium, const Npc& guest) override;
    void SendProdigyNudgeMessage(const SportsTeam& team) override;
    void SendRenewStadiumMenuMessage(const SportsTeam& team, const Stadium& stadium, const Npc& chef) override;
    void SendChefRetiringMessage(const Npc& chef, const QString& restaurant) override;
    void SendNewCoachTeamWelcomeCareerModeMessage(const SportsTeam& former, const SportsTeam& next) override;
    void SendCoachChangedTeamCareerModeMessage(const SportsTeam& former, const SportsTeam& next) override;
    void SendMyPlayerWelcomeMessage(const SportsTeam& team, const SportsPlayer& player, const QString& text) override;

    void SendDraftProjectionsMessage(const QString& articleId) override;
    void SendDraftFirstProspectMessage(const QString& articleId) override;
    void SendDraftBeginningMessage(const SportsTeam& team, const INpc* leaderScout) override;
    void SendDraftHofChildMessage(const SportsPlayer& father, const SportsPlayer& child) override;
    void SendPostDraftScoutingReport(const SportsTeam& team, const INpc& leader, bool isPositive, int rating, int reportedRating) override;
    void SendPostDraftRankingMessage(IPersonaEngine& personaEngine, ITavrelEngine& tavrelEngine, const DraftClass& draftClass,
                                     const ClubsAndMarks& ranking, const QString& coachTeamId) override;
    void SendDraftSummaryMessage(const QString& author, const QString& title, const QString& text, const QString& articleId) override;
    void SendScoutOfYearMessage(const SportsTeam& team, const INpc& scout) override;
    void SendScoutRetiringMessage(const QString& name, int age) override;
    void SendUniversitiesNudgeMessage() override;
    void SendUniversityRankingMessages(const Universities& firstLeague, const Universities& secondLeague) override;
    void SendUniversityBestFriendFiredMessage(const SportsTeam& team, const UniversityData& university, const UniversityMetadata& metadata) override;
    void SendUniversityBestPlayerMessage(const UniversityData& university, const UniversityMetadata& metadata, const SportsPlayer& player) override;
    void SendMyUniversityHiringMessage(const SportsTeam& team, const UniversityMetadata& metadata) override;
    void SendMyUniversityReminderMessage(const SportsTeam& team, const UniversityMetadata& metadata) override;
    void SendMyUniversityFiredMessage(const SportsTeam& team, const UniversityMetadata& metadata) override;
    void SendCollegeYearMessage(const SportsTeam& team, const UniversityMetadata& metadata, const MyUniversityYear& year) override;
    void SendCollegeCoachTeamDraftedPlayersMessage(const SportsTeam& team, const PlayerList& drafted, const PlayerList& leaving) override;
    void SendCollegePreDraftMessage(const SportsTeam& team, const PlayersOfClubs& prospects) override;

protected:
    // What stands for a token: as typed in a sender or subject, as markup in a letter.
    struct Value {
        // An empty text with filled markup suits a list meant for the body: in a subject the token
        // leaves nothing.
        QString text, markup;
        // Not explicit, so a plain string can stand in a token list. It is escaped for the body:
        // an ampersand stays as typed in text and becomes an entity in markup.
        Value(const QString& text) : text(text), markup(text.toHtmlEscaped()) {}
        // Takes the markup as it is, so the caller has to escape names in it.
        Value(const QString& text, const QString& markup) : text(text), markup(markup) {}
    };
    using Tokens = std::vector<std::pair<QString, Value>>;      // a token before those it contains
    static Value Link(const SportsPlayer& player);
    static Value Bold(const QString& text);

    // Filled with designated initializers, which must follow the order of the fields, so moving a
    // field breaks the calls that name it, and a constructor would rule them out.
    struct Letter {
        Tokens tokens;
        // A given subject is used as it stands, without filling tokens or raising its first
        // letter.
        QString sender, subject;                                // none: the template's
        // The tag sorts the message, as in CleanInboxForMyPlayerMode; tagId is what it leads to: a
        // player, an article or, for trades, bid ids joined by spaces.
        QString tag, tagId, senderTeamId;
        // Whom the pronouns in subject and body refer to; a default one is used if nobody is
        // given.
        Pronouns about;
        bool isNews = false;
        // Not run through the tokens, so names in it have to be escaped or linked already.
        QString end;                                            // markup below the text
        QStringList facts = {};                                 // that a template may ask for: "[if:one] …"
    };
    // The result is a reference into templates, which therefore has to outlive it.
    static const PostmanTemplate& Choose(const PostmanData::Letters& templates);
    // details supplies fields that Letter lacks; sender, subject, body, tag, ids and IsNews in it
    // are overwritten. If no template fits the facts, it only logs.
    void Send(const PostmanData::Letters& templates, const Letter& letter, const PostmanMessage& details = {});
    void SendAboutFreeAgents(const PostmanData::Letters& templates, const SportsTeam& team, const PlayerList& players);
    void SendWorldRanking(const PostmanData::Letters& templates, const Season& season, const PlayerList& players);
    void SendFromPlayer(const PostmanData::Letters& templates, const SportsTeam& team, const SportsPlayer& player);
    void SendStory(const PostmanData::Letters& templates, const SportsTeam& team, const char* tag);
    void SendFromUniversity(const PostmanData::Letters& templates, const SportsTeam& team, const UniversityMetadata& metadata);
    void SendFromMinorTeam(const PostmanData::Letters& templates, const SportsTeam& playerTeam, const MinorTeam& minorTeam);

    PostmanData postmanData;

private:
    // Writes the whole list, so it has to be loaded before; otherwise an empty one would replace
    // the saved messages.
    void SaveMessages();
    bool Forget(const std::function<bool(const PostmanMessage&)>& isForgotten);         // whether there was any
    void Append(PostmanMessage message);

    // Oldest first, which the inbox order and the choice of the message to drop both rely on.
    std::vector<PostmanMessage> listMessages;
    // Nothing resets it, so an engine keeps the inbox it loaded first.
    bool isLoaded = false;
};
