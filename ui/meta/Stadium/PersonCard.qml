import Quindrel
import Quindrel.Stadium

CandidateCard {
    required property personRow row

    portrait: row.portrait
    name: row.name
    subtitle: row.subtitle
    bio: row.bio
    skills: row.skills
    action: row.action
    canAct: row.canAct
}
