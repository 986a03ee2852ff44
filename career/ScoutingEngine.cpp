#include "ScoutingEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "MinorCoach.h"
#include "StringExtensions.h"

ScoutingEngine& ScoutingEngine::GetInstance() {
    static ScoutingEngine engine;
    return engine;
}

QString ScoutingEngine::GenerateCoachBio(const MinorCoach& coach, const QString& bio) const {
    using ListExtensions::Sample;
    const auto& pools = ScoutingMetadata;
    QString text = bio;
    const auto replace = [&](const char* token, const auto& word) {
        if (text.contains(QLatin1String(token))) text.replace(QLatin1String(token), word());
    };
    replace("JOB", [&] { return Sample(pools.ListJobs); });
    replace("TEAMSIZE", [&] { return Sample(pools.ListTeamSizes); });
    replace("COMPANY", [&] { return Sample(pools.ListCompanies); });
    replace("NEWSPAPER", [&] { return "The " + Sample(pools.ListFirstNewspapers) + " " + Sample(pools.ListSecondNewspapers); });
    replace("BOOK", [&] { return StringExtensions::UcFirst(Sample(pools.ListFirstBooks)) + " " + Sample(pools.ListSecondBooks); });
    replace("FAKETEAM", [&] { return "the " + Sample(pools.ListFirstFakeTeams) + " " + Sample(pools.ListSecondFakeTeams); });
    replace("EPITHET", [&] {
        const QString epithet = Sample(pools.ListEpithets).toLower();
        return BaseProceduralTextEngine::GetArticleForEpithet(epithet) + epithet;
    });

    const auto& generator = DataContainer::Instance().ProceduralTextEngine;
    return generator.ReplaceAllProceduralText(generator.ReplaceGenderTexts(text, coach))
        .replace("NICKNAME", Sample(pools.ListNicknames)).replace("FNAME", coach.GetFirstName()).replace("NAME", coach.Name);
}
