/*
 * Creates invented people and manages the tags of those around the game. The constructor draws id,
 * gender and personality, and names come later in a separate step that depends on the gender.
 */
#include "Npc.h"
#include "ProceduralTextMetadata.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(Npc, Id, FirstName, Name, Nickname, Gender, Bio, OriginCity, Age, Personality)
SAVED(GenericNpc)
SAVED(RetiredEmployee, Job, Titles)

bool INpc::HasTag(NpcTag tag) { return std::ranges::count(Tags(), tag) > 0; }

bool INpc::HasTag(const QString& tag) {
    // The position in this table is the tag's number, so it must keep the order of NpcTag:
    // NAMES[4] is Writer, which is 4 in the enum.
    static constexpr const char* NAMES[] = {"None", "Cook", "Painter", "Musician", "Writer", "HasHadCoachToDinner", "CoachHasRefusedDinner",
                                            "LearningToCook", "FailedCook", "FailedToPaint", "LearningToPaint", "LearningToAct", "FailedActor",
                                            "Actor"};
    // Starts at Cook, so the text None matches no tag and gives false, as unknown names do.
    for (int i = Cook; i <= Actor; ++i)
        if (tag.compare(QLatin1String(NAMES[i]), Qt::CaseInsensitive) == 0) return HasTag(NpcTag(i));
    return false;
}

void INpc::AddTag(NpcTag tag) {
    // Keeps each tag single, however often it is added.
    if (!HasTag(tag)) Tags().push_back(tag);
}

void INpc::RemoveTag(NpcTag tag) { std::erase(Tags(), tag); }

// Draws anew on each call, so a caller who wants a lasting face has to keep the result.
QString INpc::DrawPortrait() const {
    return IsFemale() ? QString("npc_portrait_female_%1").arg(RandomExtension::NextInt(1, 12))
                      : QString("npc_portrait_male_%1").arg(RandomExtension::NextInt(1, 10));
}

// The range starts at Innocent, which leaves out NoPersonality.
Npc::Npc()
    : Id(RandomExtension::GenerateShortId()), Gender(RandomExtension::NextInt(GENDER_FEMALE, GENDER_MALE)),
      Personality(PersonalityArchetype(RandomExtension::NextInt(INpc::Innocent, INpc::Creator))) {}

// Gender must be set before this, because the first name is taken from the list for it.
void Npc::GenerateNames(const ProceduralTextMetadata& metadata) {
    Name = metadata.ListLastNames.GenerateText();
    GenerateFirstNameFromGender(metadata);
}

void Npc::GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata) {
    FirstName = (IsFemale() ? metadata.ListFirstNamesFemale : metadata.ListFirstNamesMale).GenerateText();
}
