/*
 * Describes people in two separate ways: INpc is an interface for those whose data live in other
 * classes, and Npc is a plain record that holds its own. They share the personality and gender
 * values but no base class. A new Npc has a random id, gender and personality, while names, age
 * and origin are filled in afterwards.
 */
#pragma once
#include <QString>

#include <vector>

struct ProceduralTextMetadata;

// The people around the game: those the world invents, and coaches and scouts.
class INpc {
public:
    enum NpcType : int { Generic, Coach, Scout, Chef };
    // HasTag looks up names by these numbers, so a tag added or moved here needs the same change
    // in its table of names.
    enum NpcTag : int {
        NoTag, Cook, Painter, Musician, Writer, HasHadCoachToDinner, CoachHasRefusedDinner, LearningToCook, FailedCook, FailedToPaint,
        LearningToPaint, LearningToAct, FailedActor, Actor
    };
    // People draw their personality between Innocent and Creator; a new kind has to stand between
    // these two to be drawn.
    enum PersonalityArchetype : int {
        NoPersonality, Innocent, Sage, Explorer, Outlaw, Magician, Hero, Lover, Jester, Everyman, Caregiver, Ruler, Creator
    };
    static constexpr int GENDER_FEMALE = 0, GENDER_MALE = 1;

    virtual ~INpc() = default;
    virtual QString GetId() const = 0;
    virtual QString GetFirstName() const = 0;
    virtual QString GetName() const = 0;
    virtual QString GetCompleteName() const = 0;
    virtual QString GetAvatar() const = 0;
    virtual NpcType GetNpcType() const = 0;
    virtual bool IsFemale() const = 0;
    virtual PersonalityArchetype GetPersonality() const = 0;
    // The subclass owns the list and must return a reference to it, or AddTag and RemoveTag would
    // change a copy. As this isn't const, HasTag can't be const either.
    virtual std::vector<NpcTag>& Tags() = 0;

    QString GetGenderQualifier() const { return IsFemale() ? "her" : "him"; }
    QString GetGenderArticle() const { return IsFemale() ? "she" : "he"; }
    QString GetGenderOwning() const { return IsFemale() ? "her" : "his"; }
    bool HasTag(NpcTag tag);
    bool HasTag(const QString& tag);            // by its name, whatever the case
    void AddTag(NpcTag tag);
    void RemoveTag(NpcTag tag);
    QString DrawPortrait() const;               // one of those for women, or for men
};

// A person of whom only the record matters.
class Npc {
public:
    using PersonalityArchetype = INpc::PersonalityArchetype;
    static constexpr int GENDER_FEMALE = INpc::GENDER_FEMALE, GENDER_MALE = INpc::GENDER_MALE;

    QString Id, FirstName, Name, Nickname;
    // Has no default here; the constructor sets it.
    int Gender;
    QString Bio, OriginCity;
    int Age = 0;
    PersonalityArchetype Personality;

    Npc();
    // Runs the default constructor first and then replaces the id, so gender and personality are
    // still random.
    explicit Npc(const QString& id) : Npc() { Id = id; }
    virtual ~Npc() = default;

    virtual QString GetCompleteName() const { return FirstName + " " + Name; }
    virtual void OnSeasonEnded() { ++Age; }
    bool IsFemale() const { return Gender == GENDER_FEMALE; }
    QString GetGenderQualifier() const { return IsFemale() ? "her" : "him"; }
    QString GetGenderArticle() const { return IsFemale() ? "she" : "he"; }
    QString GetGenderOwning() const { return IsFemale() ? "her" : "his"; }
    void GenerateNames(const ProceduralTextMetadata& metadata);
    void GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata);
};

// Adds nothing of its own but takes over both constructors, including the one with a given id that
// is used for teammates.
class GenericNpc : public Npc {
public:
    using Npc::Npc;
};

class RetiredEmployee : public Npc {
public:
    enum JobType : int { MinorTeamCoach, FrontOfficeCoach, Scout, Chef };
    JobType Job = MinorTeamCoach;
    int Titles = 0;

    RetiredEmployee() = default;
    // The base part is still drawn at random, so id, gender and personality must be copied over if
    // they should match a former employee.
    RetiredEmployee(JobType job, int titles) : Job(job), Titles(titles) {}
};
