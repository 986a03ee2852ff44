/*
 * Turns days to remember into monuments that take time to build. BuildSouvenir checks that the
 * club can afford one and has room, takes the name from GetSouvenirName and the text from
 * DescribeSouvenir, then pays and saves at once. A new one has to wait until the last is built,
 * which BuildSouvenir and HasDayToRemember both learn from GetCurrentlyBuildingSouvenir. The
 * returned pointers lead into the container's list and hold only until that list changes.
 */
#include "AchievementsEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IStringProvider.h"
#include "PlayerUiHelper.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"

// For a club's souvenir the Label is a team id, otherwise it is looked up as a player id. A club's
// souvenir uses its PlayerName if it has one, then the team of that id, and the user's present
// team if that isn't found.
QString StadiumEngine::GetSouvenirName(Season& season, const Souvenir& souvenir) {
    const auto team = season.GetTeamById(DataContainer::Instance().getPlayerTeamId());
    if (souvenir.IsOfClub()) {
        const auto winner = season.GetTeamById(souvenir.Label);         // its coach may have left it
        return !souvenir.PlayerName.isEmpty() ? souvenir.PlayerName : (winner ? winner : team)->ToString();
    }
    if (souvenir.Type == Souvenir::COTY) return team->CoachName;
    const auto player = season.GetPlayerById(souvenir.Label);
    return player ? player->Name : souvenir.PlayerName;
}

// Paid and begun in one step, or a restart would give the money back.
const StadiumSouvenir* StadiumEngine::BuildSouvenir(Season& season, Stadium& stadium, const Souvenir& souvenir, StadiumSouvenir::SouvenirSection section,
                                                    StadiumSouvenir::SouvenirMonumentType type) {
    constexpr int MANY = 24;
    const auto* metadata = StadiumData.GetSouvenirMetadataByType(souvenir.Type);
    // Refusals come before anything is spent. Money equal to the price is enough.
    if (!metadata || !std::ranges::count(metadata->ListCompatibleTypes, type) || stadium.Money < metadata->Price) return nullptr;
    if (GetListSouvenirsBySection(section).size() >= StadiumSouvenir::MAX_PER_SECTION || GetCurrentlyBuildingSouvenir()) return nullptr;

    StadiumSouvenir monument{.Id = RandomExtension::GenerateShortId(), .Section = section, .SouvenirType = souvenir.Type, .MonumentType = type,
                             .EntityId = souvenir.Label, .EntityName = GetSouvenirName(season, souvenir), .Year = souvenir.Year};
    // The end is a clock time counted from now, not a day of the season.
    monument.EndBuilding = TimeUtils::TimestampToDateTime(TimeUtils::GetCurrentTimestamp()).addSecs(StadiumSouvenir::HOURS_TO_BUILD * 3600);
    // Comes last, since the text reads the monument's type, section and EntityName.
    monument.Description = DescribeSouvenir(souvenir, monument, season.GetPlayerById(souvenir.Label).get());

    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    stadium.AddMoney(-double(metadata->Price), false);
    auto& monuments = StadiumContainer.GetListSouvenirs();
    monuments.push_back(std::move(monument));
    StadiumContainer.SaveListSouvenirs();
    StadiumContainer.SaveListStadiums();
    // First true with the 25th monument, and again with each one built after it.
    if (monuments.size() > MANY) AchievementsEngine::GetInstance().UnlockAchievement(season, Achievement::MONUMENTS, true);
    // The local monument was moved from above, so the one in the list is handed out.
    return &monuments.back();
}

// A description's second sentence, behind "<p>", speaks of a player's position and feats.
QString StadiumEngine::DescribeSouvenir(const Souvenir& souvenir, const StadiumSouvenir& monument, const SportsPlayer* player) const {
    const auto text = std::ranges::find(StadiumData.ListSouvenirTextMetadatas, monument.MonumentType, &SouvenirTextMetadata::Type);
    if (text == StadiumData.ListSouvenirTextMetadatas.end()) return "";
    QString description = BaseProceduralTextEngine::Tell(text->Descriptions);
    BaseProceduralTextEngine::Tokens tokens = {
        {"SECTION", DataContainer::Instance().StringProvider->GetStringArray("souvenir_places").value(monument.Section)}};
    // A club reads as “the Foxes”; a player's nickname follows his name between commas, the
    // closing one included, so that the sentence can run on.
    QString name = souvenir.IsOfClub() ? "the " + monument.EntityName : monument.EntityName;
    if (player && !player->Nickname.isEmpty()) name += ", “" + player->Nickname + "”,";
    tokens.emplace_back("NAME", name);

    // A ROY souvenir is left out here, so its text loses the second sentence and lists no feats.
    const bool isAboutPlayer = player && !souvenir.IsOfClub() && souvenir.Type != Souvenir::ROY;
    if (souvenir.Type == Souvenir::COTY) tokens.emplace_back("POSITION", "coach");
    else if (isAboutPlayer) tokens.emplace_back("POSITION", PlayerUiHelper::GetPlayerPositionLabel(*player).toLower());
    else description = description.section("<p>", 0, 0).trimmed();
    description.remove("<p>");
    if (isAboutPlayer) {
        const auto honours = Sport::Current().GetHonours(*player);
        // Adds one sentence drawn from the list, or none if the feat is missing or the list is
        // empty.
        const auto add = [&](bool isTrue, const std::vector<QString>& sentences) {
            if (isTrue && !sentences.empty()) description += " " + BaseProceduralTextEngine::Tell(sentences);
        };
        add(honours.AllStar > 0, text->ListAllStarSections);
        add(honours.IsMvp, text->ListMvpSections);
        add(honours.PositionYear > 0 && honours.DefenderYear > 0, text->ListPlayerAndDefenderYearSections);
        tokens.emplace_back("POSITIONYEAR", QString::number(honours.PositionYear));
        tokens.emplace_back("DEFENDER", QString::number(honours.DefenderYear));
        tokens.emplace_back("ALLSTAR", QString::number(honours.AllStar));
        // Longer tokens go first, since POSITION is also the start of POSITIONYEAR: replaced
        // first, it would turn that into something like “guardYEAR”.
        std::ranges::stable_sort(tokens, std::greater(), [](auto& token) { return token.first.size(); });
        return DataContainer::Instance().ProceduralTextEngine.Write(description, tokens, *player);
    }
    return DataContainer::Instance().ProceduralTextEngine.Write(description, tokens);
}

// Asks whether some souvenir could still become a monument: its type has metadata, the stadium can
// pay the price, and no monument stands for it yet.
bool StadiumEngine::HasDayToRemember(const Stadium& stadium) {
    const auto& monuments = StadiumContainer.GetListSouvenirs();
    if (GetCurrentlyBuildingSouvenir() || monuments.size() >= StadiumSouvenir::SECTIONS * StadiumSouvenir::MAX_PER_SECTION) return false;
    return std::ranges::any_of(SouvenirEngine::GetInstance().GetListSouvenirs(), [&](auto& day) {
        const auto* metadata = StadiumData.GetSouvenirMetadataByType(day.Type);
        // Type, label and year must all agree, so a monument to the same player for another year
        // doesn't count.
        const auto isOfThatDay = [&](auto& monument) { return monument.SouvenirType == day.Type && monument.EntityId == day.Label && monument.Year == day.Year; };
        return metadata && metadata->Price <= stadium.Money && std::ranges::none_of(monuments, isOfThatDay);
    });
}

// Returns copies, so changing them leaves the stored monuments as they are.
std::vector<StadiumSouvenir> StadiumEngine::GetListSouvenirsBySection(StadiumSouvenir::SouvenirSection section) {
    std::vector<StadiumSouvenir> monuments;
    std::ranges::copy_if(StadiumContainer.GetListSouvenirs(), std::back_inserter(monuments), [&](auto& monument) { return monument.Section == section; });
    return monuments;
}

const StadiumSouvenir* StadiumEngine::GetCurrentlyBuildingSouvenir() {
    const auto& monuments = StadiumContainer.GetListSouvenirs();
    const auto found = std::ranges::find_if(monuments, &StadiumSouvenir::IsBuilding);
    return found == monuments.end() ? nullptr : &*found;
}

const StadiumSouvenir* StadiumEngine::GetSouvenirById(const QString& id) {
    const auto& monuments = StadiumContainer.GetListSouvenirs();
    const auto found = std::ranges::find(monuments, id, &StadiumSouvenir::Id);
    return found == monuments.end() ? nullptr : &*found;
}
