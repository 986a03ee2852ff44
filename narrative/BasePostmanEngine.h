#pragma once
#include "IPostmanEngine.h"
#include "PostmanData.h"

// The inbox of the game that is open, and the letters that all sports send.
class BasePostmanEngine : public IPostmanEngine {
public:
    static constexpr int MAX_MESSAGES = 200;
    static constexpr const char *FREE_AGENCY_TAG = "Free agency", *CONTRACT_EXTENSION_TAG = "Contract extension", *TRADES_TAG = "Trades",
                                *POWER_RANKINGS_TAG = "Power Rankings", *LEGENDS_CONTEST_TAG = "Legends Contest",
                                *POSITION_PLAYERS_YEAR_TAG = "Position players of the year", *MINOR_TEAM_TAG = "Minor Team",
                                *BALLPARK_TAG = "Ballpark", *DRAFT_TAG = "Draft", *TUTORIAL_TAG = "Welcome";

    void Init() override;
    std::vector<PostmanMessage>& GetListAllMessages() override;
    std::vector<PostmanMessage> GetListMessagesForInbox(bool isNews) override;
    bool HasUnreadMessages(bool isNews) override;
    void MarkAsRead(const QString& messageId) override;
    void MarkNewsAsRead() override;
    void DeleteMessage(const QString& messageId) override;
    void DeleteAllMessages() override;
    void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium) override;
    void SendGenericMessage(const QString& sender, const QString& subject, const QString& body, const QString& tag, bool isNews) override;

    void SendContractOfferRefusal(const SportsPlayer& player, const QString& ownerId, const SportsTeam& playerTeam, const SportsContract& offer,
                                  const SportsContract* bestOffer, const SportsTeam* bestOfferTeam, bool isNegotiating) override;
    void SendContractOfferAcceptation(const SportsPlayer& player, const QString& ownerId, const SportsTeam& playerTeam, const SportsContract& contract) override;
    void SendContractExpiringMessage(const SportsTeam& playerTeam, const SportsPlayer& player) override;
    void SendNewFreeAgentsMessage(const SportsTeam& team, const PlayerList& players) override;
    void SendTradeDeadlineMessages(const SportsTeam& team) override;

    void SendPowerRankingsMessage(const TeamList& teams, const QString& articleId) override;
    void SendPlayoffsMessage() override;
    void SendSpringTrainingBeginningMessage() override;
    void SendSpringTrainingEndMessage() override;
    void SendInjuryReport(const SportsTeam& team, const SportsPlayer& player) override;
    void SendCoverMessage(const SportsPlayer& player, const SportsTeam& team) override;
    void SendSoonRetiringPlayerMessage(const SportsTeam& team, const SportsPlayer& player) override;
    void SendRetiringPlayersMessage(const SportsTeam& team, const PlayerList& players) override;
    void SendHofMessage(const SportsTeam& team, const SportsPlayer& player) override;
    void SendHalvardAwardMessage(const SportsTeam& team) override;
    void SendCorwinAwardMessage(const SportsTeam& team) override;
    void SendCoachOfTheYearAwardMessage(const SportsTeam& team) override;
    void SendPositionPlayersOfYearMessage(const QString& articleId) override;
    void SendLegendsContestMessage(const QString& articleId) override;
    void SendLegendsContestCityMessage(const QString& city) override;

    void SendTutorialMessage(const SportsTeam& team, const std::vector<QString>& lastNames) override;
    void SendMinorTeamReportMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) override;
    void SendMinorCoachLevelUpMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) override;
    void SendMinorCoachRetireMessage(const MinorTeam& minorTeam, const MinorCoach& coach) override;
    void SendNewCoachTeamWelcomeCareerModeMessage(const SportsTeam& former, const SportsTeam& next) override;
    void SendCoachChangedTeamCareerModeMessage(const SportsTeam& former, const SportsTeam& next) override;

protected:
    // What stands for a token: as it is typed in a sender or subject, and as markup in a letter. Later passes leave it alone.
    struct Value {
        QString text, markup;
        Value(const QString& text) : text(text), markup(text.toHtmlEscaped()) {}
        Value(const QString& text, const QString& markup) : text(text), markup(markup) {}
    };
    using Tokens = std::vector<std::pair<const char*, Value>>; // a token before those it contains
    static Value Link(const SportsPlayer& player);
    static Value Bold(const QString& text);

    struct Letter {
        Tokens tokens;
        QString sender;                         // none: the template's
        QString tag, tagId, senderTeamId;
        const SportsPlayer* about = nullptr;    // whose "he", "his" and "him" it is
        bool isNews = false;
        QString end;                            // markup below the text
    };
    PostmanMessage* Send(const PostmanData::Letters& templates, const Letter& letter, const PostmanMessage& details = {});

    PostmanData postmanData;

private:
    PostmanTemplate Choose(const PostmanData::Letters& templates);
    void SaveMessages();
    PostmanMessage* Append(PostmanMessage message);

    std::vector<PostmanMessage> listMessages;
    bool isLoaded = false;
};
