#pragma once
#include <algorithm>
#include <utility>
#include <vector>

// What a calendar holds: an event of one day, or of every so many days from the first to the last.
struct LeagueDay {
    enum Event : int {
        BestOfCup,                                                                          // not on a day, but when it is won
        Trades, PlayersForSale,                                                             // clubs make each other offers, and say whom they would sell
        WinterIsForgotten,                                                                  // who has signed in it is no news any more
        PowerRankings, TradeDeadline, SoonRetiring, SeasonEnds,                             // news for everybody
        ExpiringContracts, HappyPlayer, AngryPlayer, Nicknames,                             // letters from a squad, and about it
        PlayerOfWeek, PlayerOfMonth, AllStars, PlayersOfPositions, RookieOfYear, KeeperOfYear, DefenderOfYear, MostValuable, WorldRanking,
        TeamsOfYear, PitchersWorldRanking, Contests, AwardRace, MostImproved, BestFromAbroad, FreshmanOfYear
    };

    int First, Last, Every;
    Event What;

    constexpr LeagueDay(int day, Event what) : LeagueDay(day, day, 1, what) {}
    constexpr LeagueDay(int first, int last, int every, Event what) : First(first), Last(last), Every(every), What(what) {}
    constexpr bool IsOn(int day) const { return day >= First && day <= Last && (day - First) % Every == 0; }
};

// The numbers of a league, as they are in most sports; each sport changes what is its own.
struct LeagueRules {
    static constexpr int NEVER = 1000;

    int Clubs = 32, Conferences = 2;
    int PreseasonDays = 8, SeasonDays = 82;
    int ForecastDay = 1, CoverDay = 4;                      // of the preseason
    int LegendsContestDay = 22;
    int StadiumAwardsDay = 72;
    bool DoClubsRunStadiums = true;                         // or somebody else builds there, and keeps the money
    std::vector<const char*> StadiumNames = {"{0} Stadium"};               // after the club's name
    bool DoStadiumAwardsPay = false;
    bool HasDifficultySteps = false;                        // a difficulty that follows the user does so a step a day
    bool HasTourists = false;                               // they come to its grounds, and so do well-known guests
    bool AreShirtsCounted = false;                          // that its supporters buy
    double HomeMatchMoney = 0.5;                            // a season of 82 days fills the till twice as often
    bool DoGroundsRefresh = true;                           // who has played there is fresher and happier, the larger it is
    int ProspectsDay = 20;                                  // the draft's prospects can be seen from then on
    int DraftDay = 60, DraftRounds = 2;
    int MostPicks = NEVER;                                  // that a trade may leave a club with
    int DraftForecastDay = NEVER, ProspectInterviewDay = NEVER;             // in the papers
    int UniversitiesDay = 68, UniversitiesReminderDay = 72; // they are ranked
    int UniversitySpecialties = 4;
    bool DoSpecialtiesGoWithCoach = true;                   // or the university keeps them
    bool HasDraftReports = false;                           // scouts write down what they think of a prospect
    bool DoDraftScoutsAge = false;
    bool HasFrontOffice = false;                            // coaches beside the coach
    int ScoutingDay = NEVER;                                // from then on scouts are abroad
    bool HasScoutsAbroad() const { return ScoutingDay < NEVER; }

    // In the order of the day: before it ends …
    std::vector<LeagueDay> Calendar = {{10, 40, 10, LeagueDay::PlayersForSale}, {7, 42, 7, LeagueDay::Trades}, {7, 77, 7, LeagueDay::PowerRankings}, {43, LeagueDay::TradeDeadline},
                                       {27, LeagueDay::SoonRetiring}, {81, LeagueDay::SeasonEnds}, {42, 77, 7, LeagueDay::ExpiringContracts},
                                       {45, 81, 9, LeagueDay::HappyPlayer}, {8, 32, 8, LeagueDay::AngryPlayer}, {62, LeagueDay::Nicknames}};
    // Who lives a single player's career hears nothing of these.
    std::vector<LeagueDay::Event> OnlyForCoaches = {LeagueDay::TradeDeadline, LeagueDay::ExpiringContracts, LeagueDay::HappyPlayer, LeagueDay::AngryPlayer};
    bool AreUniversitiesOnlyForCoaches = true;              // or they are ranked then, too
    bool DoClubsMakeOffers() const { return std::ranges::count(Calendar, LeagueDay::Trades, &LeagueDay::What) > 0; }
    std::vector<LeagueDay> Votes;                           // … and once the next has begun
    std::vector<std::pair<int, int>> TradeWindows = {{0, 44}};

    int PlayoffsClubs = 16, Wildcards = 0;                  // as many of each table, and the best of all others, who play a round before
    std::vector<int> PlayoffsWins = {3, 4, 4, 4};           // that end a series, round by round
    bool IsFirstRoundDrawn = false;                         // among the best of a table; or its first meets the last who is in
    bool ArePlayoffsLikeDerbies = false;                    // as many people come as against a rival
    int FirstCupThatPays = 2, LastCupThatPays = NEVER;      // of a club's: the board adds to the wages for it
    int RoundForReputation = 1;                             // who gets there makes his coach a name

    int AllStarGames = 32;                                  // who has played more by the day of the vote can be one
    int GamesForHall = 410;                                 // more of them, and still great: his club's hall of fame
    int GamesForTitles = 50;                                // who has played more in the year competes for what is counted then
    int WinsOfGreatYear = 70, LeadOfGreatYear = 10;         // such a year, or lead, makes a coach the best without another look
    int RivalMargin = 5, DaysPerRivalMargin = 10;           // who beats the user by so much is his rival; later in the year less does

    int InjuryChance = 19, DaysWithoutInjuries = 8;         // percent a day; at both ends of the season
    int FullSquad = 20;                                     // clubs run by the computer look for free agents up to then
    int ExtensionRating = 85;                               // who is as good is kept …
    double ExtensionShare = 0.15;                           // … for no more than this share of what is free
    bool DoExtensionsFollowEconomy = false;                 // clubs are as careful, or as shrewd, with their own men as with free agents
    bool MustExtensionsFit = false;                         // … and sign them only if they can pay them next year
    double BigPlayerPrice = 18, BigClubMoney = 8;           // no such player stays free while there is such a club
    double BigSigningMoney = 0;                             // whoever earns more is named when the market has closed; 0: nobody
    int BestFreeAgents = 5;                                 // are named when it opens …
    bool AreKindsNamedApart = false;                        // … of each kind of player …
    bool IsMarketNews = true;                               // … to everybody, or in a letter to the coach
    struct Bidding {
        double From, Raise;
    };
    Bidding RegularBidding = {10, 1}, HardBidding = {10, 1};        // a free agent whom several clubs offer more waits for so much on top …
    int LastBiddingDay = 30;                                // … until that day of the off-season
    int MostDoubt = 0, LastDayOfDoubt = 30;                 // percent: with an offer one may think about it for a day then, and likelier with several
    int GamesToAskForContract = 11;                         // who has played so many may ask for a new one …
    bool CanManyAskForContracts = false;                    // … on the same day
    double GodModeMoney = 250;
    int PointsToKeepCoach = 0;
    bool DoRebuildersKeepCoach = false;                     // until they are good again
    int ScoreOfWin = 10;                                    // in what a coach's year is worth
    int TeamBuildingMorale = 0;                             // that a coach who builds a team adds after each match
    bool DoWinnersTrain = true;                             // clubs run by the computer, each time they win …
    int MostPointsOfWin = 22;                               // … which earns them 15 to so many points
    bool DoReservesPlayInPlayoffs = false;                  // or their season ends with the league
    bool DoesPreseasonTeachSkills = false;                  // winning before the season does, too
    double RealNeed = 1;                                    // a position that weighs more is worth a swap
    bool DoReservesHaveContracts = true;                    // they end like all others
    bool HasNewTacticsEachYear = true;                      // or only with a new coach

    double InsultingShare = 0.6;                            // an offer below this share of a player's price …
    int InsultPenalty = 50;                                 // … is likelier refused by so many percent
    bool HasTransferMoney = false;                          // clubs buy players, they don't only swap them
    int MaxRatingForTrade = NEVER;                          // whoever is better isn't for sale
    int HaggledRating = 85;                                 // whoever is worse is given for a clearly better one at once
    bool AreNewcomersOffered = true;                        // for others, in the season after the winter in which they signed
    bool AreLegendsSwappedForLegends = false;
    int FewestFansTraded = 5, MostFansTraded = NEVER;       // they follow a player to his new club
    int FirstPickRating = 85, RatingsPerRound = 15, LowestPickRating = 0, PickPotential = 2;       // what a draft pick counts for the user
};
