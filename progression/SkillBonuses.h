#pragma once

// What a player was taught adds to the four things he does in a match. It asks for everybody's when it begins: it has no time to do so
// at each play.
struct SkillBonuses {
    int Skill1 = 0, Skill2 = 0, Skill3 = 0, Skill4 = 0;
};
