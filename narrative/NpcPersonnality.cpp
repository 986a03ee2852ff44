/*
 * Simulates a person's inner life: five traits decide how hard news hits, three moods (Pleasure,
 * Arousal and Dominance) hold the result, and memories and relationships come and go.
 * UpdateRelationships drives it: OnDayPassed reads the temperament behind the moods and may report
 * a deed, which ApplyDeed turns into new moods and memories. Moods and relationships thus push
 * each other. A new season halves the moods and clears memories other than cups.
 */
#include "NpcPersonnality.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Saved.h"
#include "SeasonConfig.h"
#include "SportsTeam.h"
#include "VoskEngine.h"

SAVED(NpcMemory, Id, Type, Duration, DecayRate, OtherEntityTeamId, OtherEntityPlayerId, OtherEntityNpcName, OtherEntityNpcGender)
SAVED(NpcRelationship, Id, Type, RelationshipNpc, DurationYears, HealthPoints)
SAVED(NpcPersonnality, PersonalityArchetype, ListMemories, ListRelationships, Openness, Conscience, Extraversion, Friendly, Sensitivity, Pleasure, Arousal, Dominance)

namespace {

int NextInt(int least, int most) { return RandomExtension::NextInt(least, most); }
int RollD100() { return RandomExtension::RollD100(); }

}

NpcMemory::NpcMemory(MemoryType type, int duration, int decayRate) : Id(RandomExtension::GenerateShortId()), Type(type), Duration(duration), DecayRate(decayRate) {}

// Starts between 30 and 80, below the 100 that must be passed before friendship turns to love.
NpcRelationship::NpcRelationship(RelationshipType type, const std::shared_ptr<Npc>& npc)
    : Id(RandomExtension::GenerateShortId()), Type(type), RelationshipNpc(npc), HealthPoints(NextInt(30, 80)) {}

// The mood of the day counts, and whether the two are of one kind. Who is in love has less time for others.
std::optional<NpcDeed::DeedType> NpcRelationship::OnDayPassed(const NpcPersonnality& personnality, const VoskMetadata& metadata) {
    // A roll at or above the probability means that nothing happens to this relationship today.
    if (RollD100() >= metadata.RelationshipUpdateProbability) return {};
    int change = 0;
    // Bad moods mostly cost health, neutral ones balance out, and the default, the four
    // temperaments with Pleasure at zero or above, costs none.
    switch (personnality.GetCurrentTemperament()) {
    case NpcPersonnality::Bored: case NpcPersonnality::Anxious: change = NextInt(-2, 1); break;
    case NpcPersonnality::Disdainful: case NpcPersonnality::Hostile: change = NextInt(-3, 0); break;
    case NpcPersonnality::Neutral: change = NextInt(-1, 1); break;
    default: change = NextInt(0, 2);
    }
    if (RelationshipNpc && personnality.PersonalityArchetype == RelationshipNpc->Personality) ++change;
    // Slows a strong friendship while there is a love: at 85, a change of 1 leaves it at 85.
    if (Type == Friend && personnality.IsInLove() && HealthPoints > 80) --change;
    HealthPoints += change;

    // Health is drawn anew with each new type, so the relationship starts its next stage away from
    // the limit that brought it there.
    const auto becomes = [this](RelationshipType type, NpcDeed::DeedType deed, int least, int most) {
        Type = type;
        HealthPoints = NextInt(least, most);
        return deed;
    };
    // A failed marriage or love turns into something weaker instead of ending. A dead relationship
    // of another type passes through unchanged, and UpdateRelationships then removes it.
    if (IsDead() && Type == Married) return becomes(Divorced, NpcDeed::Divorce, 10, 30);
    if (IsDead() && Type == Dating) return becomes(Friend, NpcDeed::BreakUp, 10, 30);
    // Exactly 100 isn't enough. A friend who passes it stays a friend as long as there is another
    // love.
    if (HealthPoints > 100 && Type == Friend && !personnality.IsInLove()) return becomes(Dating, NpcDeed::Dating, 20, 60);
    if (HealthPoints > 100 && Type == Dating) return becomes(Married, NpcDeed::Wedding, 50, 100);
    return {};
}

NpcPersonnality::NpcPersonnality() : PersonalityArchetype(INpc::PersonalityArchetype(NextInt(INpc::Innocent, INpc::Creator))) {
    for (int* trait : {&Openness, &Conscience, &Extraversion, &Friendly, &Sensitivity}) *trait = NextInt(-100, 100);
}

NpcPersonnality::Temperament NpcPersonnality::GetCurrentTemperament() const {
    // Indexed by the signs of Pleasure, Arousal and Dominance, with zero counted as positive.
    // Moods of 30, -20 and 5 give [1][0][1], which is Relaxed.
    constexpr Temperament BY_SIGNS[2][2][2] = {{{Bored, Disdainful}, {Anxious, Hostile}}, {{Docile, Relaxed}, {Dependent, Exuberant}}};
    const auto isCalm = [](int mood) { return std::abs(mood) < 10; };
    // All three must lie within 9 of zero. Moods of 9, -9 and 9 are Neutral, but 10, 0 and 0
    // already give Exuberant.
    if (isCalm(Pleasure) && isCalm(Arousal) && isCalm(Dominance)) return Neutral;
    return BY_SIGNS[Pleasure >= 0][Arousal >= 0][Dominance >= 0];
}

void NpcPersonnality::AddMemory(NpcMemory::MemoryType type, int duration, int decayRate, const NpcDeed& deed) {
    NpcMemory& memory = ListMemories.emplace_back(type, duration, decayRate);
    memory.OtherEntityTeamId = deed.DeedSourceTeamId;
    // Many deeds, such as a win, have no person behind them; the memory then keeps just the team's
    // id. Name and gender are copied, so the memory doesn't depend on how long that person exists.
    if (!deed.DeedNpcSource) return;
    memory.OtherEntityNpcName = deed.DeedNpcSource->FirstName;
    memory.OtherEntityNpcGender = deed.DeedNpcSource->Gender;
}

// What moves whom how much. Conscience turns the same news into pride for one and shame for another.
void NpcPersonnality::ApplyDeed(const NpcDeed& deed, const VoskMetadata& metadata, const QString& playerId) {
    // Moves the traits from -100..100 to 0..200, so that the divisions below give amounts without
    // a sign. A Sensitivity of 20 becomes 120.
    const int s = Sensitivity + 100, o = Openness + 100, c = Conscience + 100, e = Extraversion + 100, f = Friendly + 100;
    // In terms of the trait itself, careless means a Conscience below -40 and conscientious one
    // above 41.
    const bool isCareless = c < 60, isConscientious = c > 141;
    // The careless move against the sign and the conscientious with it, while those in between
    // stay put. After a loss, where the sign is -1, the careless thus gain 1 to 3 and the
    // conscientious lose as much.
    const auto stirs = [&](int& mood, int sign, int most) { mood += isCareless ? -sign * NextInt(1, most) : isConscientious ? sign * NextInt(1, most) : 0; };
    const auto remembers = [](int chance) { return RollD100() <= chance; };

    switch (deed.Type) {
    case NpcDeed::Win:
        // With s at 120, a win adds 6 to Pleasure and 2 to Arousal, and its memory lasts 120 / 40
        // + 2 = 5 updates. Division drops the remainder.
        Pleasure += s / 20;
        stirs(Pleasure, 1, 3);
        Arousal += s / 50 - isCareless;
        if (remembers(metadata.MemoryWinProbability)) AddMemory(NpcMemory::Win, s / 40 + 2, 1, deed);
        break;
    case NpcDeed::Loss:
        Pleasure -= s / 20;
        stirs(Pleasure, -1, 3);
        Arousal -= s / 50;
        if (remembers(metadata.MemoryWinProbability)) AddMemory(NpcMemory::Loss, s / 40 + 2, 1, deed);
        break;
    case NpcDeed::Humiliation:
        // Costs twice the Pleasure of a plain loss, yet raises Arousal where a loss lowers it.
        Pleasure -= s / 10;
        stirs(Pleasure, -1, 3);
        Arousal += 5;
        if (remembers(metadata.MemoryWinProbability)) AddMemory(NpcMemory::Humiliation, NextInt(5, 12), 1, deed);
        break;
    case NpcDeed::Scoring:
        Dominance += s / 20;
        stirs(Dominance, 1, 5);
        // isConscientious counts as 1 when true.
        Arousal += isConscientious + s / 60;
        if (e > 121) ++Arousal, Dominance += NextInt(1, 5);
        break;
    case NpcDeed::ScoringAgainst: break;
    case NpcDeed::ContractSuccess:
        // For example, o 150, c 100, f 120, e 100 and s 160 give 15 - 10 + 12 - 0 + 10 = 27.
        Dominance += o / 10 - c / 10 + f / 10 - (e < 100 ? 5 : 0) + (s >= 152 ? 10 : 0);
        Pleasure += 25;
        Arousal += 25;
        // Kept without a roll. With s at 100 it starts at 13 and loses 2 per update, so the
        // seventh update removes it.
        AddMemory(NpcMemory::ContractSuccess, s / 10 + 3, 2, deed);
        break;
    case NpcDeed::ContractFailure:
        Pleasure -= 5;
        Arousal += o > 141 ? 5 : 10;
        // The least open harden after a refusal, the most open lose confidence.
        Dominance += o < 60 ? 5 : o > 141 ? -10 : 0;
        if (f < 60) Dominance += 5;
        if (e > 141) Arousal += 5, Dominance += 5;
        // For the least sensitive this takes back the 10 points of Arousal from above.
        if (s < 60) Arousal -= 10, Dominance -= 5;
        if (remembers(metadata.MemoryContractFailureProbability)) AddMemory(NpcMemory::ContractFailure, s / 20 + 3, 3, deed);
        break;
    case NpcDeed::Awards:
        Pleasure += s / 20;
        stirs(Pleasure, 1, 5);
        Arousal += s / 30 + (isCareless ? -3 : isConscientious);
        AddMemory(NpcMemory::Awards, s / 10 + 1, 2, deed);
        break;
    case NpcDeed::AwardsToSomeoneElse:
        // Envy needs both little openness and little friendliness, each below -40; others don't
        // react.
        if (o < 60 && f < 60) Dominance -= 10, Pleasure -= 3, Arousal -= 5;
        break;
    case NpcDeed::CupWon:
        Pleasure += 25;
        Arousal += 10;
        Dominance += 10;
        // With s below 20 the duration is 0: GetBestMemory passes over it and the next update
        // removes it.
        AddMemory(NpcMemory::CupWon, s / 20, 2, deed);
        break;
    case NpcDeed::BreakUp: case NpcDeed::Divorce: {
        const bool isDivorce = deed.Type == NpcDeed::Divorce;
        // With s at 100 the loss is 50, but 47 to 49 for the careless and 51 to 60 for the
        // conscientious.
        Pleasure -= s / 2 - (isCareless ? NextInt(1, 3) : isConscientious ? -NextInt(1, 10) : 0);
        Dominance -= s / 2;
        Arousal -= NextInt(5, 50);
        // A divorce hurts more than a breakup: each mood loses another 5 to 10, drawn separately.
        if (isDivorce)
            for (int* mood : {&Pleasure, &Dominance, &Arousal}) *mood -= NextInt(5, 10);
        if (isDivorce) AddMemory(NpcMemory::Divorce, NextInt(10, 25), 1, deed);
        else AddMemory(NpcMemory::Breakup, NextInt(5, 15), 1, deed);
        break;
    }
    case NpcDeed::Wedding: case NpcDeed::Dating: {
        const bool isWedding = deed.Type == NpcDeed::Wedding;
        Pleasure += s / 2;
        Dominance += s / 2;
        stirs(Pleasure, 1, 3);
        Arousal += NextInt(5, 50) - (isCareless ? 3 : 0);
        if (isWedding)
            for (int* mood : {&Pleasure, &Dominance, &Arousal}) *mood += NextInt(5, 10);
        if (isWedding) AddMemory(NpcMemory::Wedding, NextInt(10, 25), 1, deed);
        else AddMemory(NpcMemory::Dating, NextInt(5, 15), 2, deed);
        break;
    }
    case NpcDeed::Congratulate:
        Arousal += s / 40;
        // Compares the raw traits, not the shifted ones. An Openness of 20 gives 120 / 40 = 3 more
        // Dominance; if all three traits are below 2, the same kind of amount is taken away.
        Dominance += std::max({Openness, Friendly, Sensitivity}) >= 2 ? o / 40 : -(o / 40);
        break;
    case NpcDeed::Criticize:
        Arousal += s / 40;
        Dominance += Openness >= 52 ? o / 50 : -(o / 50);
        break;
    }
    // The steps above may overshoot, so the limit comes last: 90 + 25 ends at 100.
    for (int* mood : {&Pleasure, &Arousal, &Dominance}) *mood = std::clamp(*mood, -100, 100);
    // Weddings become news for the magazine, but only if the caller says whose wedding it is.
    if (deed.Type == NpcDeed::Wedding && !playerId.isEmpty()) ChroniclerEngine::GetInstance().AddChronicle({.Type = Chronicle::VoskWedding, .PlayerId = playerId});
}

void NpcPersonnality::UpdateMemories() {
    for (auto& memory : ListMemories) memory.Duration -= memory.DecayRate;
    // Removal comes after the decay, so a memory that reaches 0 in this pass is gone at once.
    std::erase_if(ListMemories, [](auto& memory) { return memory.Duration <= 0; });
}

void NpcPersonnality::OnContractSuccess() {
    std::erase_if(ListMemories, [](auto& memory) { return memory.Type == NpcMemory::ContractFailure; });
}

const NpcMemory* NpcPersonnality::GetBestMemory() const {
    // The best is the one with the longest time left, the first of them if several are equal. An
    // empty list gives null, and the pointer is good only until the list changes.
    const auto best = std::ranges::max_element(ListMemories, {}, &NpcMemory::Duration);
    return best == ListMemories.end() || best->Duration <= 0 ? nullptr : &*best;
}

const NpcRelationship* NpcPersonnality::GetLoveRelationship() const {
    const auto love = std::ranges::find_if(ListRelationships, &NpcRelationship::IsLoveInterest);
    return love == ListRelationships.end() ? nullptr : &*love;
}

// Somebody from outside the game.
void NpcPersonnality::MakeFriend(const SeasonConfig& config) {
    constexpr int SAME_GENDER = 4;
    auto& container = DataContainer::Instance();
    const auto& words = container.ProceduralTextEngine.ProceduralTextMetadata;
    const auto npc = std::make_shared<GenericNpc>();
    // A roll of 4 or less gives a friend of the league's own gender, otherwise the other one: in a
    // women's league 50 gives a man and 3 a woman. The first name depends on this, so it comes
    // next.
    npc->Gender = config.IsWomenLeague != (RollD100() <= SAME_GENDER) ? Npc::GENDER_MALE : Npc::GENDER_FEMALE;
    npc->GenerateFirstNameFromGender(words);
    npc->Name = ListExtensions::Sample(container.GetListLastNames());
    npc->OriginCity = words.ListCities.GenerateText();
    npc->Age = NextInt(21, 45);
    ListRelationships.emplace_back(NpcRelationship::Friend, npc);
}

void NpcPersonnality::UpdateRelationships(const SportsPlayer& player, const SeasonConfig& config, const VoskMetadata& metadata, IPersonaEngine& personaEngine) {
    // The size counts relationships of all types, teammates included. Friends are made before the
    // loop below, since adding to the list inside it would break the iteration.
    if (!IsInLove() && int(ListRelationships.size()) < metadata.MaxFriends && RollD100() <= metadata.ProbabilityToCreateNewRelationships) {
        MakeFriend(config);
        Logger::Log(player.Name + " has a new friend: " + ListRelationships.back().RelationshipNpc->GetCompleteName());
    }
    // ApplyDeed changes the moods at once, so a breakup here already weighs on the relationships
    // after it. It adds memories but no relationships, which keeps this loop valid.
    for (auto& relationship : ListRelationships)
        if (const auto deed = relationship.OnDayPassed(*this, metadata)) ApplyDeed({.Type = *deed, .DeedNpcSource = relationship.RelationshipNpc.get()}, metadata, player.Id);
    // Has to follow the loop, which gives a dying marriage or love the chance to become something
    // else first.
    std::erase_if(ListRelationships, [](auto& relationship) { return relationship.IsDead(); });
    if (RollD100() < metadata.ProbabilityToBalanceHumors) BalancePadIfPossible();
    ManageTeammateRelationship(player, metadata, personaEngine);
}

// What is too low takes from what is too high.
void NpcPersonnality::BalancePadIfPossible() {
    constexpr int EXTREME = 50, STEP = 20;
    const auto balance = [](int& low, int& first, int& second) {
        // Needs one mood below -50 and another above 50, and asks the first before the second.
        // Pleasure -60 and Arousal 70 become -40 and 50.
        if (low >= -EXTREME) return;
        int* high = first > EXTREME ? &first : second > EXTREME ? &second : nullptr;
        if (high) low += STEP, *high -= STEP;
    };
    // Each call sees what the ones before have changed: once Arousal has given 20 to Pleasure, it
    // may have too little left for Dominance.
    balance(Pleasure, Arousal, Dominance);
    balance(Arousal, Pleasure, Dominance);
    balance(Dominance, Pleasure, Arousal);
}

void NpcPersonnality::MayBecomeFriendWithTeammate(const SportsPlayer& player, const SportsTeam& team, const VoskMetadata& metadata) {
    // One teammate at a time: a new one can come only after the old relationship is gone.
    if (std::ranges::count(ListRelationships, NpcRelationship::Teammates, &NpcRelationship::Type) > 0 || RollD100() > metadata.ProbabilityToCreateNewRelationships) return;
    auto others = team.GetListAllPlayers();
    // Works on a copy, so the player is taken out of this list and not out of the team.
    std::erase_if(others, [&](auto& other) { return other->Id == player.Id; });
    const auto teammate = ListExtensions::Sample(others);
    if (!teammate) return;
    // Copies age, gender and name as they are today and keeps the teammate's id. The personality
    // isn't taken over but drawn by the constructor.
    const auto npc = std::make_shared<GenericNpc>(teammate->Id);
    npc->Age = teammate->Age;
    npc->Gender = teammate->Gender;
    npc->Name = teammate->Name;
    ListRelationships.emplace_back(NpcRelationship::Teammates, npc);
    Logger::Log(player.Name + " is becoming friend with teammate: " + npc->Name);
}

// The papers notice only those who can't do without each other, or can't stand it.
void NpcPersonnality::ManageTeammateRelationship(const SportsPlayer& player, const VoskMetadata& metadata, IPersonaEngine& personaEngine) const {
    constexpr int HATE = 10, LOVE = 90;
    const auto teammate = std::ranges::find(ListRelationships, NpcRelationship::Teammates, &NpcRelationship::Type);
    if (teammate == ListRelationships.end() || RollD100() >= metadata.ProbabilityToPostAboutTeammatesRelationship) return;
    // The limits themselves stay quiet: 10 and 90 give no post, 9 and 91 may.
    if (teammate->HealthPoints >= HATE && teammate->HealthPoints <= LOVE) return;
    const QString text = BaseProceduralTextEngine::Tell(teammate->HealthPoints < HATE ? metadata.ListTeammatesHateMessages : metadata.ListTeammatesLoveMessages);
    if (text.isEmpty()) return;
    Logger::Log("Posting about my love/hate for a teammate");
    // Names are escaped because the post may hold markup; an ampersand in a name would otherwise
    // be read as part of it.
    personaEngine.AddGenericMessage(personaEngine.GetRandomReporter(),
                                    personaEngine.Write(text, {{"PLAYER2", teammate->RelationshipNpc->Name.toHtmlEscaped()}, {"PLAYER", player.Name.toHtmlEscaped()}}, player));
}

void NpcPersonnality::OnNewSeasonStarted() {
    // The bonus can lift a relationship over 100: from 95 it goes to 105, and a later OnDayPassed
    // may turn it into dating or a wedding.
    for (auto& relationship : ListRelationships) ++relationship.DurationYears, relationship.HealthPoints += 10;
    std::erase_if(ListMemories, [](auto& memory) { return memory.Type != NpcMemory::CupWon; });
    // Halves towards zero, so -75 becomes -37 and 1 becomes 0.
    for (int* mood : {&Pleasure, &Arousal, &Dominance}) *mood /= 2;
}
