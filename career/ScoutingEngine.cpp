/*
 * Gives scouts their identity, writes life stories and estimates ratings, for scouts abroad and at
 * the draft alike. Scout and coach bios both end in TellStory, which fills the placeholders of a
 * template from the word pools in ScoutingMetadata.
 */
#include "ScoutingEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "MinorCoach.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

using ListExtensions::Sample;

ScoutingEngine& ScoutingEngine::GetInstance() {
    static ScoutingEngine engine;
    return engine;
}

// With both caches empty, Abroad and GetDraftScouts load again on their next call. References
// taken from Abroad before this are invalid afterwards.
void ScoutingEngine::RestartGame() {
    abroad.reset();
    draftScouts.reset();
}

// Gender must be set before this call, since it decides the list of first names. The bio comes
// after both names because it quotes them.
void ScoutingEngine::CompleteScout(Scout& scout) const {
    scout.Nickname = BaseProceduralTextEngine::Tell(ScoutingMetadata.ListNicknames);
    scout.GenerateFirstNameFromGender(DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata);
    scout.Bio = GenerateScoutBio(scout, BaseProceduralTextEngine::Tell(ScoutingMetadata.ListScoutBios), scout.Nickname);
    scout.Avatar = scout.DrawPortrait();
}

QString ScoutingEngine::GenerateScoutBio(const Scout& scout, const QString& bio, const QString& nickname) const {
    return TellStory(bio, scout, nickname, scout.Age, scout.OriginCity);
}

QString ScoutingEngine::GenerateCoachBio(const MinorCoach& coach, const QString& bio) const {
    return TellStory(bio, coach, Sample(ScoutingMetadata.ListNicknames), coach.Age, "");
}

QString ScoutingEngine::TellStory(const QString& bio, const INpc& person, const QString& nickname, int age, const QString& city) const {
    const auto& pools = ScoutingMetadata;
    // Drawn once and kept, so that the article fits the very word that follows it.
    const QString epithet = Sample(pools.ListEpithets).toLower();
    const QString firstName = person.GetFirstName().isEmpty() ? person.GetName() : person.GetFirstName();
    return DataContainer::Instance().ProceduralTextEngine.Write(
        bio,
        {{"NICKNAME", nickname}, {"FNAME", firstName}, {"NAME", person.GetName()}, {"AGE", QString::number(age)}, {"OCITY", city},
         {"JOB", Sample(pools.ListJobs)}, {"TEAMSIZE", Sample(pools.ListTeamSizes)}, {"COMPANY", Sample(pools.ListCompanies)},
         {"NEWSPAPER", "The " + Sample(pools.ListFirstNewspapers) + " " + Sample(pools.ListSecondNewspapers)},
         {"BOOK", StringExtensions::UcFirst(Sample(pools.ListFirstBooks)) + " " + Sample(pools.ListSecondBooks)},
         {"FAKETEAM", "the " + Sample(pools.ListFirstFakeTeams) + " " + Sample(pools.ListSecondFakeTeams)},
         {"EPITHET", BaseProceduralTextEngine::GetArticleForEpithet(epithet) + epithet}},
        person);
}

// The more experienced he is and the longer he stays, the closer he comes. A second quick look sees nothing new.
int ScoutingEngine::GetProspectRating(const Scout& scout, const SportsPlayer& prospect, Accuracy accuracy) const {
    // A base rating of 0 means he hasn't had a first look yet, so a fresh estimate is drawn below.
    if (accuracy == ScoutingReport::LOW && scout.ScoutedPlayerBaseRating > 0) return scout.ScoutedPlayerBaseRating;
    const int spreads[] = {ScoutingMetadata.ScoutRatingLowAccuracy, ScoutingMetadata.ScoutRatingMediumAccuracy, ScoutingMetadata.ScoutRatingHighAccuracy};
    // The array follows the order of the accuracy enum. With the default 25 for MEDIUM, a scout of
    // level 3 has a spread of 25 - 10 = 15 and draws between 84 and 115 percent; a true 60 can
    // thus become 69.
    const int spread = std::max(spreads[accuracy] - 5 * (scout.Level - 1), 0);
    return std::max(prospect.GetDraftRating(), 0) * RandomExtension::NextInt(99 - spread, 100 + spread) / 100;
}
