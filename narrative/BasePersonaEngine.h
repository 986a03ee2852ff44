/*
 * Holds the feed's posts in one private list and fills it through a row of event methods, roughly
 * one for each kind of happening in the game. Derived classes can reach the texts and authors, but
 * the list and its loaded flag stay private, so they add posts through Compose, which makes a text
 * from templates and tokens, and Post, which takes such a text with its author.
 */
#pragma once
#include "IPersonaEngine.h"
#include "PersonaData.h"

// The feed of the game that is open. Its texts are resources of the name "persona".
class BasePersonaEngine : public IPersonaEngine {
public:
    static constexpr int MAX_PERSONA_MESSAGES = 24;

    void Init() override;
    // The messages come back by value: what a caller changes in the vector doesn't reach the feed,
    // so additions go through the methods below.
    std::vector<PersonaMessage> GetListMessages() override;
    PersonaCommentator GetRandomReporter() override;
    // A player may have no nickname, and then the optional is empty; test it before reading the
    // value.
    std::optional<NicknameAndCategory> GetNicknameForPlayer(const SportsPlayer& player) override;

    // Default arguments come from the static type of the caller's expression, not from the
    // override that runs. Keep these equal to the interface's, or the same call means something
    // else through a base reference.
    PersonaMessage AddGenericMessage(const PersonaCommentator& author, const QString& content, int priority = 0, const QString& articleId = {}) override;
    PersonaMessage AddPollMessage(const PersonaCommentator& author, const QString& content, const QString& choice1, const QString& choice2) override;
    void GenerateMessagesForGame(const IStringProvider& strings, const GameScore& score, const SportsTeam& home, const SportsTeam& visitor,
                                 bool isInPlayoffs, const QString& coachTeamId, const PlayerList& players) override;
    void ClearMessages() override;
    void CreateOffseasonMessage() override;
    void AddEndOffseasonMessages() override;
    void CreateNewSeasonMessage() override;
    void AddShopMessage(const QString& stadium, const QString& shop, bool isDecoration) override;
    void AddEventMessage(const QString& stadium, const QString& event) override;
    void AddTrainingMessage(const SportsPlayer& player, const SportsTeam& team) override;
    void AddTradeRumorMessage(const SportsPlayer& player, const SportsTeam& team, const SportsTeam& secondTeam) override;
    void AddSoccerTradeMessage(const SportsTeam& sending, const SportsTeam& receiving, const SportsPlayer& player, double money) override;
    void AddTradeMessage(const SportsTeam& coachTeam, const SportsTeam& secondTeam, const PlayerList& sent, const PlayerList& received) override;
    void AddMinorCoachHiredMessage(const SportsTeam& team, const QString& coach, const QString& minorTeam) override;
    void AddSentToMinorsMessage(const SportsPlayer& player, const SportsTeam& team, const QString& minorTeam) override;
    void AddScoutingRumorMessage(const SportsPlayer& prospect, const SportsTeam& team, const QString& scout) override;
    void AddWorldCupChampionMessage(const SportsTeam& team) override;
    void AddRetiringPlayerMessages(const SportsTeam& team, const SportsPlayer& player) override;
    void AddHofMessages(const SportsTeam& team, const SportsPlayer& player) override;
    void AddInternationalScoutingRumorMessage(const SportsPlayer& prospect, const SportsTeam& team, const QString& scout) override;
    void AddMyUniversityJoinMessage(const SportsTeam& team, const QString& university) override;
    void AddMyUniversityCoachFiredMessage(const SportsTeam& team, const QString& university, const QString& coach) override;
    // The postman comes with each award call because this class keeps no reference to one; it is
    // not const, so an award can send a letter too.
    void AddPlayerOfTheWeekMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) override;
    void AddPlayerOfTheMonthMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) override;
    void AddRotyMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) override;
    void AddMvpMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) override;
    void AddDpoyMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) override;

protected:
    // The result can be empty, and a caller must allow for that before posting it.
    QString Compose(const PersonaData::Texts& list, const Tokens& tokens, const Pronouns& about = {}) const;     // none: there is no text
    void Post(const PersonaCommentator& author, const QString& content, int priority = 0);
    void AddAward(const QString& text, const IStringProvider& strings, const char* title, IPostmanEngine& postmanEngine, bool isNews);
    static QString Full(const SportsTeam& team);
    static QString Bold(const QString& name);
    static QString Link(const SportsPlayer& player) { return MakePlayerLink(player, true); }

    PersonaData personaData;
    PersonaAuthors authors;

private:
    QStringList DescribeGame(const GameScore& score, const SportsTeam& team, bool isInPlayoffs) const;
    // The players come by value, so the method can shuffle or shorten its own list while the
    // caller's list keeps its order.
    void AddFanMessages(const PersonaData::Texts& list, const SportsTeam& team, const SportsTeam& otherTeam, PlayerList players);
    // The team is passed besides home and visitor, so one method serves either side of the same
    // game.
    void AddTeamMessage(const PersonaData::Texts& list, const GameScore& score, const SportsTeam& home, const SportsTeam& visitor, const SportsTeam& team);
    void PostNews(const PersonaData::Texts& list);          // that concern everybody, if there are any
    void AddAwardOf(const PersonaData::Texts& list, const IStringProvider& strings, const char* title, const SportsPlayer& player,
                    const SportsTeam& team, IPostmanEngine& postmanEngine, bool isNews);
    void AddFarewell(const PersonaData::Texts& list, const SportsTeam& team, const SportsPlayer& player);
    void SaveMessages();

    std::vector<PersonaMessage> listMessages;
    // Kept apart from the list, because an empty list alone can't tell a feed that was not loaded
    // from one without posts.
    bool isLoaded = false;
};
