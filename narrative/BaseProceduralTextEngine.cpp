#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Npc.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

#include <QRegularExpression>

namespace {

QString WordForSport(GameType type) {
    if (type == GameType::Soccer || type == GameType::Football) return "football";
    if (type == GameType::Basketball) return "basketball";
    return type == GameType::Hockey ? "hockey" : "baseball";
}

using Tokens = BaseProceduralTextEngine::Tokens;

QChar PlaceOf(int value) { return QChar(0xe000 + value); }         // stands for a value until it is filled in: no text has it

QString MarkPlaces(QString text, const Tokens& tokens) {
    for (int i = 0; auto& [token, value] : tokens) text.replace(token, PlaceOf(i++));
    return text;
}

QString FillPlaces(QString text, const Tokens& tokens) {
    for (int i = 0; auto& [token, value] : tokens) text.replace(PlaceOf(i++), value);
    return text;
}

}

// Values go in last, so that a club called "BANDITS" or a player called "HERMAN" keeps his name.
QString BaseProceduralTextEngine::Write(QString text, const Tokens& tokens, const Pronouns& about) const {
    text = ReplaceGenderTexts(MarkPlaces(text, tokens), about.article, about.owning, about.qualifier);
    text = ReplaceAllProceduralText(text);
    for (int i = 0; auto& [token, value] : tokens) {                // a sentence begins with a capital letter
        const QChar place = PlaceOf(i++);
        for (const QString end : {". ", "! ", "? ", "<br/>"}) text.replace(end + place, end + StringExtensions::UcFirst(value));
    }
    return FillPlaces(text, tokens);
}

QString BaseProceduralTextEngine::Tell(const std::vector<QString>& texts) {
    auto& told = DataContainer::Instance().ToldTexts;
    auto fresh = texts;
    std::erase_if(fresh, [&](auto& text) { return told.contains(text); });
    if (fresh.empty()) {
        fresh = texts;
        for (auto& text : texts) told.remove(text);
    }
    const QString text = ListExtensions::Sample(fresh);
    told.insert(text);
    return text;
}

QString BaseProceduralTextEngine::ReplaceAllProceduralText(const QString& text) const {
    return ReplaceSynonyms(ReplaceAlternativeTexts(ReplaceProceduralNames(text), '|')).replace("SPORTS", WordForSport(DataContainer::Instance().Type));
}

QString BaseProceduralTextEngine::ReplaceProceduralNames(const QString& original) const {
    using Metadata = ::ProceduralTextMetadata;
    struct Pool {
        const char* token;
        ProceduralTextSample Metadata::*words;
        bool isTitle = false;
    };
    static constexpr Pool POOLS[] = {
        {"UNIVERSITY", &Metadata::ListUniversities}, {"MOVIEC", &Metadata::ListComplexMovies, true},
        {"MOVIE", &Metadata::ListSimpleMovies, true}, {"BOOK", &Metadata::ListBooks, true},
        {"EPITHET", &Metadata::ListItemEpithets}, {"RNAME", &Metadata::ListLastNames},
        {"RFNAME", &Metadata::ListFirstNames}, {"RFFNAME", &Metadata::ListFirstNamesFemale},
        {"RFMNAME", &Metadata::ListFirstNamesMale}, {"RTEAM", &Metadata::ListSportsTeamNames},
        {"ISUFFIX", &Metadata::ListItemSuffixes}, {"BAND", &Metadata::ListBands},
        {"RESTAURANT", &Metadata::ListRestaurants}, {"RCITY", &Metadata::ListCities},
        {"GREETINGS", &Metadata::ListGreetings}, {"NEWSPAPER", &Metadata::ListNewspapers},
        {"COMPANY", &Metadata::ListCompanies}, {"HOTEL", &Metadata::ListHotels},
        {"COUNTRY", &Metadata::ListCountries}, {"JOB", &Metadata::ListJobs}, {"FASHION", &Metadata::ListFashionBrands}};

    QString text = original;
    if (text.contains("ACTIVITY")) text.replace("ACTIVITY", ListExtensions::Sample(ProceduralTextMetadata.ListPlotActivities));
    for (auto& [token, words, isTitle] : POOLS) {
        if (!text.contains(QLatin1String(token))) continue;
        const QString word = (ProceduralTextMetadata.*words).GenerateText();
        text.replace(QLatin1String(token), isTitle ? StringExtensions::UcFirst(word) : word);
    }
    if (text.contains("RN100")) text.replace("RN100", QString::number(RandomExtension::RollGaussianD100() + 1));
    if (text.contains("RN10")) text.replace("RN10", QString::number(RandomExtension::RollGaussianD100() / 10 + 1));
    if (text.contains("RN50")) text.replace("RN50", QString::number(RandomExtension::RollGaussianD100() / 2 + 1));
    if (text.contains("VISITPLACE")) {
        const QString place = ProceduralTextMetadata.ListPlacesToVisit.GenerateText();
        text.replace("VISITPLACE", GetArticleForEpithet(place) + place);
    }
    return text;
}

QString BaseProceduralTextEngine::ReplaceAlternativeTexts(const QString& original, QChar separator) const {
    static const QRegularExpression GROUP("{[0-9a-zA-Z,&|'\\- ]*}");
    if (!original.contains('{')) return original;
    QString text = original;
    for (auto match = GROUP.globalMatch(original); match.hasNext();) {
        const QString group = match.next().captured();
        const QStringList choices = group.sliced(1).chopped(1).split(separator);
        if (text.contains(group)) text.replace(group, ListExtensions::Sample(choices));     // two like groups get one choice
    }
    return text;
}

QString BaseProceduralTextEngine::ReplaceSynonyms(const QString& original) const {
    static const QRegularExpression REFERENCE("\\[syn:([0-9a-zA-Z]*)\\]");
    if (!original.contains('[')) return original;
    QString text = original;
    for (auto match = REFERENCE.globalMatch(original); match.hasNext();) {
        const auto found = match.next();
        const QString reference = found.captured(), key = found.captured(1);
        const auto* synonym = ProceduralTextMetadata.GetSynonymForToken(key);
        const QString word = synonym ? synonym->GetTokenOrSynonym() : key;
        text.replace(reference, !key.isEmpty() && key[0].isUpper() ? StringExtensions::UcFirst(word) : word);
    }
    return text;
}

QString BaseProceduralTextEngine::ReplaceGenderTexts(QString text, const QString& article, const QString& owning, const QString& qualifier) {
    return text.replace("UHEA", StringExtensions::UcFirst(article)).replace("HEA", article).replace("OWN", owning).replace("HER", qualifier);
}

QString BaseProceduralTextEngine::FillTokens(QString text, const Tokens& tokens) { return FillPlaces(MarkPlaces(text, tokens), tokens); }

QString BaseProceduralTextEngine::MakePlayerLink(const SportsPlayer& player, bool isBold) {
    const QString link = "<link=player/" + player.Id + ">" + player.Name.toHtmlEscaped() + "</link>";
    return isBold ? StringExtensions::Bold(link) : link;
}

QString BaseProceduralTextEngine::GetArticleForEpithet(const QString& epithet) {
    return !epithet.isEmpty() && QStringView(u"AEIOU").contains(epithet[0].toUpper()) ? "an " : "a ";
}

QString BaseProceduralTextEngine::GeneratePlot(const QString& npcName, const QString& npcFirstName) const {
    GenericNpc nemesis;
    nemesis.GenerateNames(ProceduralTextMetadata);
    const auto pick = [](const std::vector<QString>& list) { return ListExtensions::Sample(list); };
    const auto& pools = ProceduralTextMetadata;
    const QString relationship = pick(pools.ListPlotNpcRelationship), goal = pick(pools.ListPlotNpcGoals),
                  nemesisGoal = pick(pools.ListPlotNemesisGoals), place = pick(pools.ListPlotPlaces), period = pick(pools.ListPlotTimePeriods),
                  transition = pick(pools.ListPlotGoalTransitions);
    QString plot = period + ", " + goal + " " + transition + " " + nemesisGoal;
    plot.replace("FNEMESIS", nemesis.FirstName).replace("NEMESIS_REL", relationship).replace("NEMESIS", nemesis.Name).replace("PLACE", place);
    plot.replace("FNAME", npcFirstName.isEmpty() ? npcName : npcFirstName).replace("NAME", npcName);
    return ReplaceGenderTexts(ReplaceAllProceduralText(plot), nemesis);
}
