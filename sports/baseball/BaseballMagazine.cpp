/*
 * Builds an issue of the league's magazine out of templates read from JSON.
 * CreateArticleForMagazine shuffles the kinds of piece an issue allows and hands them one by one
 * to GetSubArticleForMagazine, which picks a template and fills in its tokens. Whom a piece is
 * about comes from FindSubject, which looks through the season, the chronicles and the engines of
 * the user's club. An empty optional there becomes an empty string further up, and the issue
 * simply goes on to its next kind. The chronicles are shared with whoever records them during the
 * season, so they are cleared after the pieces are written and not before.
 */
#include "BaseballPersonaEngine.h"
#include "BaseballStatsEngine.h"
#include "BaseballTavrelEngine.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "DraftClass.h"
#include "ExpeditionEngine.h"
#include "FrontOfficeEngine.h"
#include "IPostmanEngine.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "ScoutingEngine.h"
#include "StadiumEngine.h"
#include "StringExtensions.h"
#include "UniversityEngine.h"
#include "VoskEngine.h"

SAVED(TavrelMagazineSample, Title, Type, Text)
SAVED(TavrelMagazineIssueData, IssueNumber, ListTitles, ListAllowedTypes)
SAVED(TavrelMagazineData, ListIssuesData, ListMagazineSamples, ListPostmanTexts)

namespace {

// The member has the same name as its type, so the type needs the leading :: to be told apart from
// it.
struct Magazine {
    ::TavrelMagazineData TavrelMagazineData;
};

using Tokens = BaseProceduralTextEngine::Tokens;

// Whom a piece is about, in its tokens; none: it can't be written now.
struct Subject {
    // What the template's placeholders are replaced with, by name. The title and the text are
    // written with the same list.
    Tokens tokens;
    // Left at its default where the piece is about a club and not a person.
    Pronouns about;
};

QString Full(const SportsTeam& team) { return team.getTeamCompleteName(true).toHtmlEscaped(); }

// Without a player there is no piece, but without a club there is one: the TEAM token is just left
// out. The tokens are taken by value, so a caller's own list isn't changed.
std::optional<Subject> About(const std::shared_ptr<SportsPlayer>& player, const std::shared_ptr<SportsTeam>& team, Tokens others = {}) {
    if (!player) return {};
    others.push_back({"PLAYER", BaseProceduralTextEngine::MakePlayerLink(*player, true)});
    if (team) others.push_back({"TEAM", Full(*team)});
    return Subject{others, *player};
}

std::optional<Subject> About(const std::shared_ptr<SportsTeam>& team, Tokens others = {}) {
    if (!team) return {};
    others.push_back({"TEAM", Full(*team)});
    return Subject{others, {}};
}

// A club the papers think highly of.
std::shared_ptr<SportsTeam> SampleOfBest(const BaseballSeason& season, std::size_t count) {
    // A copy, because the sort and the cut below must not touch the season's own list.
    auto teams = season.ListTeams;
    // Ascending, so the clubs with the lowest ranking numbers come first and survive the cut.
    std::ranges::stable_sort(teams, {}, &SportsTeam::PreviousPowerRanking);
    // The minimum matters in a small league: with 4 clubs and a count of 5, a plain resize would
    // add a null club to draw from.
    teams.resize(std::min(teams.size(), count));
    return ListExtensions::Sample(teams);
}

// Finds somebody or something for a piece of this kind, with the tokens its templates may use.
// Returning {} means that the piece can't be written now, which the caller treats as normal.
std::optional<Subject> FindSubject(BaseballSeason& season, TavrelMagazineSample::ArticleType type) {
    using Piece = TavrelMagazineSample;
    auto& container = DataContainer::Instance();
    const auto coachTeam = season.GetTeamById(container.getPlayerTeamId());
    // Names the club the player belongs to now. The player is tested before his id is read, and
    // About turns a null one into no subject.
    const auto ofHisClub = [&](const std::shared_ptr<SportsPlayer>& player) { return About(player, player ? season.GetPlayerTeamById(player->Id) : nullptr); };
    const auto chronicle = [](Chronicle::ChronicleType fact) { return ChroniclerEngine::GetInstance().GetRandomChronicleByType(fact); };
    const auto batters = season.AllListBatters();
    // Filters a copy of the batters, so several cases can share the list without spoiling it.
    const auto only = [&](const auto& isOne) {
        auto chosen = batters;
        std::erase_if(chosen, [&](auto& batter) { return !isOne(*batter); });
        return chosen;
    };

    switch (type) {
    case Piece::RecentGameScore:
        return ofHisClub(BaseballStatsEngine::GetBest(only([](auto& batter) { return batter.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR && batter.LastGameScore > 0; }),
                                                      [](auto& batter) { return batter.LastGameScore; }));
    case Piece::MvpRace: return ofHisClub(ListExtensions::Sample(BaseballStatsEngine::GetBatterMvpCandidates(season)));
    case Piece::MvpInterview: return ofHisClub(ListExtensions::Sample(only([](auto& batter) { return batter.IsMvp(); })));
    case Piece::RookieOfYearPrediction: {
        constexpr int GAMES = 20;
        // The 20 games are scaled by ShareOfSeason to the length of this season, and a rookie must
        // have played more than that, so a few lucky games don't make him a candidate.
        const auto rookies = only([&](auto& batter) {
            return batter.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE && batter.SeasonGames > BaseballStatsEngine::ShareOfSeason(season, GAMES);
        });
        // Drawn at random from the leading rookies by SeasonOps, so that the prediction needn't
        // name the same one each time.
        return ofHisClub(ListExtensions::Sample(BaseballStatsEngine::Best(BaseballStatsEngine::SortByBest(rookies, std::mem_fn(&BaseballBatter::SeasonOps)), 5)));
    }
    case Piece::CupPrediction: return About(SampleOfBest(season, 5));
    case Piece::TeamToWatch: return About(SampleOfBest(season, 10));
    // An engaged optional with no tokens, unlike the {} elsewhere: this piece is always possible
    // and names nobody.
    case Piece::LeagueDevelopers: return Subject();

    // What has happened since the last issue.
    case Piece::RecentPitcherGameScore: case Piece::AllStar: case Piece::Training: case Piece::VoskWedding: {
        const auto* fact = chronicle(type == Piece::RecentPitcherGameScore ? Chronicle::RecentPitcherGameScore : type == Piece::AllStar ? Chronicle::AllStar
                                     : type == Piece::Training             ? Chronicle::Training : Chronicle::VoskWedding);
        // A chronicle holds ids, not objects. If the id no longer leads to a player, the piece is
        // dropped.
        const auto player = fact ? season.GetPlayerById(fact->PlayerId) : nullptr;
        if (!player) return {};
        // The club noted in the chronicle goes first, as the player may have moved since. His
        // present club is used when none was noted.
        const auto team = fact->TeamId.isEmpty() ? season.GetPlayerTeamById(player->Id) : season.GetTeamById(fact->TeamId);
        Tokens others;
        // A pitcher's great game needs the club he beat, so it is dropped without one. For the
        // other three kinds TEAM2 is optional.
        if (const auto beaten = season.GetTeamById(fact->Team2Id)) others = {{"TEAM2", Full(*beaten)}};
        else if (type == Piece::RecentPitcherGameScore) return {};
        if (type == Piece::VoskWedding) {
            // A wedding needs both a partner and a club. The assignment below replaces the tokens
            // gathered so far, so TEAM2 is not offered to these templates.
            const auto* personnality = VoskEngine::GetInstance().GetNpcPersonnality(player->Id, false);
            const auto* love = personnality ? personnality->GetLoveRelationship() : nullptr;
            if (!love || !team) return {};
            others = {{"PARTNER", love->RelationshipNpc->GetCompleteName().toHtmlEscaped()}};
        }
        return About(player, team, others);
    }
    case Piece::Trade: case Piece::BigWin: {
        const auto* fact = chronicle(type == Piece::Trade ? Chronicle::Trade : Chronicle::BigWin);
        // Both clubs have to be found: a missing second one ends here, a missing first one in
        // About. A win by 14 to 3 gives TEAM the winner, TEAM2 the loser and SCORE "14–3".
        const auto second = fact ? season.GetTeamById(fact->Team2Id) : nullptr;
        if (second) return About(season.GetTeamById(fact->TeamId), {{"TEAM2", Full(*second)}, {"SCORE", fact->BigWinScore}});
        if (fact) Logger::Log("Big win chronicle with loserteam from id " + fact->Team2Id);
        return {};
    }

    // Who works for the league's future.
    case Piece::Draft: {
        const auto draftClass = container.GetDraftClass();
        const auto prospects = draftClass ? draftClass->GetListPlayers() : SportsTeam::PlayerList();
        // Guards prospects[0] below, both when there is no draft class and when it has no players.
        // No TEAM token is given, as the club passed is null.
        if (prospects.empty()) return {};
        return About(prospects[0], nullptr, {{"UNIVERSITY", UniversityEngine::GetInstance().GetUniversityName(prospects[0]->UniversityId).toHtmlEscaped()}});
    }
    case Piece::MinorTeam: {
        const auto minorTeam = container.GetMinorTeam();
        if (!minorTeam) return {};
        const auto players = minorTeam->GetListPlayers();
        // Pitchers are preferred, and the whole squad is the fallback when it has none. With no
        // player at all, a name from the list of last names stands in, with default pronouns.
        auto pitchers = players;
        std::erase_if(pitchers, [](auto& player) { return !dynamic_cast<const BaseballPlayer&>(*player).IsPitcher(); });
        const auto player = ListExtensions::Sample(pitchers.empty() ? players : pitchers);
        return Subject{{{"COACH", minorTeam->GetCurrentCoach().Name.toHtmlEscaped()}, {"TEAM", "the " + minorTeam->Name.toHtmlEscaped()},
                        {"RECORD", QString("%1–%2").arg(minorTeam->Wins).arg(minorTeam->Losses)},
                        {"PLAYER", player ? player->Name.toHtmlEscaped() : ListExtensions::Sample(container.GetListLastNames()).toHtmlEscaped()}},
                       player ? Pronouns(*player) : Pronouns()};
    }
    case Piece::InternationalScout: {
        auto& scouting = ScoutingEngine::GetInstance();
        // Tested before the draw below, because an empty list would make its upper bound -1.
        if (scouting.GetListScouts().empty() || !coachTeam) return {};
        const auto& scouts = scouting.GetListScouts();
        const auto& scout = scouts[RandomExtension::NextInt(int(scouts.size()) - 1)];
        const auto& continents = scouting.ScoutingMetadata.ListContinents;
        const auto continent = std::ranges::find(continents, scout.CurrentContinentId, &Continent::Id);
        // A scout whose continent id is not in the metadata gives no piece, since CONTINENT
        // couldn't be filled in.
        if (continent == continents.end()) return {};
        return Subject{{{"SCOUT", scout.Name.toHtmlEscaped()}, {"OCITY", scout.OriginCity.toHtmlEscaped()}, {"CONTINENT", continent->Name.toHtmlEscaped()}, {"TEAM", Full(*coachTeam)}}, scout};
    }
    case Piece::FrontOfficeInterview: {
        const auto& leader = FrontOfficeEngine::GetInstance().GetCoaches().LeaderCoach;
        // The interview names both the leading assistant and the head coach, so it needs the
        // assistant and the user's club.
        if (!leader || !coachTeam) return {};
        return Subject{{{"ASSISTANT", leader->Name.toHtmlEscaped()}, {"COACH", coachTeam->CoachName.toHtmlEscaped()}, {"TEAM", Full(*coachTeam)}}, *leader};
    }
    // Who comes for more than the game.
    case Piece::StadiumChef: case Piece::StadiumTouristGuest: {
        auto& engine = StadiumEngine::GetInstance();
        const auto* stadium = coachTeam ? engine.StadiumContainer.GetStadiumByTeamId(coachTeam->Id) : nullptr;
        if (!stadium) return {};
        // The tokens common to both stadium pieces; each branch adds its own person to them.
        Tokens tokens = {{"PARK", stadium->Name.toHtmlEscaped()}, {"TEAM", Full(*coachTeam)}};
        if (type == Piece::StadiumTouristGuest) {
            const auto* guest = engine.GetGuest(*stadium);
            if (!guest) return {};
            tokens.insert(tokens.end(), {{"FNAME", guest->FirstName}, {"NAME", guest->Name}});
            return Subject{tokens, *guest};
        }
        // One dish is drawn from the stadium's menu. The chef's piece needs both him and a dish
        // that the stadium data knows.
        const auto* food = engine.StadiumData.GetFoodById(ListExtensions::Sample(stadium->ListFoodItems));
        if (!stadium->Chef || !food) return {};
        tokens.insert(tokens.end(), {{"CHEF", stadium->Chef->Name.toHtmlEscaped()}, {"FOOD", food->Name.toHtmlEscaped()}});
        return Subject{tokens, *stadium->Chef};
    }
    case Piece::Expedition: {
        auto& expeditions = ExpeditionEngine::GetInstance();
        const auto* expedition = expeditions.GetCurrentExpedition();
        const auto crew = expeditions.GetListCrewArcheologists();
        // The crew must not be empty for the same reason as the scouts: the draw below uses its
        // size less one.
        if (!expedition || crew.empty() || !coachTeam) return {};
        const auto& digger = crew[RandomExtension::NextInt(int(crew.size()) - 1)];
        return Subject{{{"CITY", expedition->City}, {"TEAM", Full(*coachTeam)}, {"FNAME", digger.FirstName.toHtmlEscaped()}, {"NAME", digger.Name.toHtmlEscaped()}}, digger};
    }
    default: return {};         // nobody at the club does that
    }
}

}

SAVED(Magazine, TavrelMagazineData)

TavrelMagazineData BaseballTavrelEngine::ReadMagazine() { return JsonConverter::FromResFile<Magazine>("Data/baseball/magazine").TavrelMagazineData; }

// Nine draws for four pieces: some of the kinds an issue allows may have no subject.
QString BaseballTavrelEngine::CreateArticleForMagazine(BaseballSeason& season, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine, int issue) {
    constexpr int PIECES = 4, DRAWS = 9;
    const auto data = std::ranges::find(magazineData.ListIssuesData, issue, &TavrelMagazineIssueData::IssueNumber);
    if (data == magazineData.ListIssuesData.end()) return {};
    // A copy to shuffle, so the order in the loaded data stays as it was.
    auto types = data->ListAllowedTypes;
    ListExtensions::Shuffle(types);
    QStringList pieces;
    // Stops at four pieces, at nine draws or at the end of the list, whichever comes first. If the
    // second and fifth kinds have no subject, the pieces come from draws 1, 3, 4 and 6, and the
    // rest are not tried.
    for (std::size_t draw = 0; draw < std::min<std::size_t>(types.size(), DRAWS) && pieces.size() < PIECES; ++draw)
        if (const QString piece = GetSubArticleForMagazine(season, types[draw]); !piece.isEmpty()) pieces << piece;
    // Leaves before the chronicles are cleared, so what they hold is still there for a later
    // issue.
    if (pieces.isEmpty()) return {};

    ChroniclerEngine::GetInstance().ClearChronicles();
    const auto reporter = personaEngine.GetRandomReporter();
    const QString title = QString("League Mag #%1 - %2").arg(issue).arg(BaseProceduralTextEngine::Tell(data->ListTitles));
    const QString id = CreateTavrelArticle(reporter, title, pieces.join(PARAGRAPH_SEPARATOR), true);
    // The message carries the article's id and the same title, so it has to follow the article's
    // creation.
    postmanEngine.SendGenericArticleMessage(title, BaseProceduralTextEngine::Tell(magazineData.ListPostmanTexts), reporter.name, id);
    return id;
}

QString BaseballTavrelEngine::GetSubArticleForMagazine(BaseballSeason& season, TavrelMagazineSample::ArticleType type) const {
    std::vector<TavrelMagazineSample> samples;
    std::ranges::copy_if(magazineData.ListMagazineSamples, std::back_inserter(samples), [&](auto& sample) { return sample.Type == type; });
    if (samples.empty()) return {};
    std::vector<QString> texts;
    // Kept in the order of samples, because the index chosen from texts is used on samples.
    for (auto& sample : samples) texts.push_back(sample.Text);

    // Looked up before a text is chosen, so that no text is picked for a piece that then can't be
    // written.
    const auto subject = FindSubject(season, type);
    if (!subject) return {};
    const auto& chosen = samples[BaseProceduralTextEngine::ChooseUntold(texts)];
    const auto& writer = DataContainer::Instance().ProceduralTextEngine;
    return StringExtensions::Bold(StringExtensions::UcFirst(writer.Write(chosen.Title, subject->tokens, subject->about))) + LINE_SEPARATOR +
           StringExtensions::UcFirst(writer.Write(chosen.Text, subject->tokens, subject->about));
}
