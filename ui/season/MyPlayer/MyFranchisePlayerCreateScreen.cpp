/*
 * Leads through the questions that make a new player and starts his career with the answers.
 * ShowStep fills the question, hint and choices of a step; a click stores the answer in beginning
 * and shows the next one. The name is the fork: without a random team the career starts there,
 * with one it goes on to college, role and hobby first. After the start the screen either hands
 * over to the college cup or shows the summary.
 */
#include "MyFranchisePlayerCreateScreen.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "ScreenManager.h"
#include "SportsTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

namespace {

constexpr int UNIVERSITIES_OFFERED = 4, SHORTEST_NAME = 2;

}

// He is made only once: where a player exists already, or in another mode, the screen closes at
// once. Coming back to it keeps the step and the answers.
void MyFranchisePlayerCreateScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    if (!IsInMyPlayerMode() || MyPlayerEngine::GetInstance().GetPlayer()) return AbstractPlayerScreen::Finish(true);
    club = TeamUiUtils::GetClub(*coachTeam);
    const auto positions = MyPlayerEngine::Rules().GetPositions();
    // Stands as the answer when there is only one position, since that step is then skipped.
    beginning.Position = positions[0];
    firstStep = positions.size() > 1 ? Position : Name;         // where there is only one he isn't asked
    ShowStep(firstStep);
}

// One step back; from the first to the main menu, since there is nobody to play yet. What is created stays.
void MyFranchisePlayerCreateScreen::Finish(bool) {
    if (step == Summary) AbstractPlayerScreen::Finish(true);
    else if (step > firstStep) ShowStep(step - 1);
    else ScreenManager->DisplayScene("MainMenuScene");
}

// QUESTIONS is read by the step's number and must keep the order of Step. The choices are replaced
// each time, so Name and Summary end up with none.
void MyFranchisePlayerCreateScreen::ShowStep(int next) {
    constexpr const char* QUESTIONS[] = {"my_player_create_position", "my_player_create_name", "my_player_college_intro", "my_player_college_level",
                                         "my_player_college_hobby", "my_player_summary_title"};
    step = next;
    const auto* university = UniversityEngine::GetInstance().UniversityMetadatas.GetMetadataById(beginning.UniversityId);
    question = GetString(QUESTIONS[step], step == Role && university ? university->Name : name);
    hint = step == firstStep ? GetString("my_player_create_hint", coachTeam->getTeamCompleteName(true)) : step == Summary ? Welcome() : QString();

    std::vector<ChoiceRow> rows;
    const auto offer = [&](const QString& texts, const QString& details, std::initializer_list<const char*> icons) {
        // The icons decide how many choices there are; a text missing from the list comes out
        // empty.
        for (int i = 0; auto* icon : icons) rows.push_back({GetStringArray(texts).value(i), GetStringArray(details).value(i), icon, {}}), ++i;
    };
    if (step == Position)
        for (const int position : MyPlayerEngine::Rules().GetPositions())
            rows.push_back({GetStringArray("player_positions").value(position), GetStringArray("my_player_position_hints").value(position),
                            MyPlayerEngine::Rules().GetPositionIcon(position), {}});
    // OnChoiceClick takes the row's index straight into this list, so the rows must keep its
    // order.
    if (step == College)
        for (const int id : universities)
            if (const auto* offered = UniversityEngine::GetInstance().UniversityMetadatas.GetMetadataById(id))
                rows.push_back({offered->Name, offered->Motto, {}, TeamUiUtils::GetCrest(*offered)});
    const auto wordsOf = [&](const char* text) { return MyPlayerEngine::Rules().WordsOf(text, beginning.Position); };
    if (step == Role) offer(wordsOf("my_player_college_intro_roles"), wordsOf("my_player_college_intro_roles_hints"), {"whatshot", "shield", "star"});
    if (step == Hobby) offer("my_player_college_intro_hobbies", "my_player_college_intro_hobbies_hints", {"work", "directions_run"});
    choices.Set(std::move(rows));
    emit Changed();
}

// Who pays double for lessons can't begin with one.
QString MyFranchisePlayerCreateScreen::Welcome() const {
    // Needs the player to exist, so it may be called only after StartCareer.
    const auto& player = *MyPlayerEngine::GetInstance().GetPlayer();
    const int skills = int(GetStringArray(MyPlayerEngine::Rules().WordsOf("my_player_skills", beginning.Position)).size());
    const bool hasEnough = std::ranges::any_of(std::views::iota(0, skills), [&](int skill) {
        return player.GetUpgradePrice(skill, 1, MyPlayerEngine::GetInstance().MyPlayerMetadata) <= player.FranchisePoints;
    });
    return GetString("my_player_summary_hint") + (hasEnough ? " " + GetString("my_player_summary_lesson") : "");
}

void MyFranchisePlayerCreateScreen::OnChoiceClick(int index) {
    if (step == Position) beginning.Position = MyPlayerEngine::Rules().GetPositions()[index];
    if (step == College) beginning.UniversityId = universities[index];
    if (step == Role) beginning.Role = index;
    if (step == Hobby) beginning.Hobby = index;
    // The step changes only here, after all the comparisons; earlier, one click could answer two
    // questions.
    if (step == Hobby) CreateFranchisePlayer();
    else ShowStep(step + 1);
}

void MyFranchisePlayerCreateScreen::OnValidateNameClick() {
    // The cleaned name goes back into the field, so he sees what is judged and kept.
    name = Strings::CleanInput(name);
    nameProblem = name.size() < SHORTEST_NAME ? GetString("my_player_create_name_short") : QString();
    if (!nameProblem.isEmpty()) {
        emit Changed();
        return;
    }
    if (!hasRandomTeam) return CreateFranchisePlayer();
    // Drawn once, so that stepping back to the name and on again doesn't offer others. With three
    // universities all three are offered, with ten only four.
    if (universities.empty()) {
        for (auto& university : UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas) universities.push_back(university.Id);
        ListExtensions::Shuffle(universities);
        universities.resize(std::min<std::size_t>(universities.size(), UNIVERSITIES_OFFERED));
    }
    ShowStep(College);
}

void MyFranchisePlayerCreateScreen::CreateFranchisePlayer() {
    beginning.Name = name;
    beginning.Nickname = Strings::CleanInput(nickname);
    beginning.IsChallengeMode = isChallengeMode;
    beginning.HasRandomTeam = hasRandomTeam;
    beginning.DoesNotWantToManageStadium = leavesStadium;
    MyPlayerEngine::GetInstance().StartCareer(*season, *coachTeam, beginning);
    SendEvent("EVENT_MY_PLAYER_CREATED");
    if (isChallengeMode) SendEvent("EVENT_MY_PLAYER_CREATED_CHALLENGE");
    if (hasRandomTeam) SendEvent("EVENT_MY_PLAYER_CREATED_COLLEGE");
    if (MyPlayerEngine::GetInstance().HasCollegeCupToPlay()) {
        // Taken before Finish, so that the call after it doesn't go through a closed screen.
        const auto manager = ScreenManager;
        AbstractPlayerScreen::Finish(false);
        return manager->LoadScreen("MyPlayer/MyPlayerCollegeCup", {}, true);
    }
    // The base's version is called, as this class's own would find the player and close the
    // screen.
    AbstractPlayerScreen::OnNavigateTo({}, false); // he may have been sent elsewhere
    club = TeamUiUtils::GetClub(*coachTeam);
    portrait = TeamUiUtils::GetPortrait(*MyPlayerEngine::GetInstance().GetPlayerFromTeam(*coachTeam), coachTeam->Color);
    ShowStep(Summary);
}
