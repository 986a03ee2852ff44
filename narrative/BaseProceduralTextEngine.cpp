/*
 * Turns templates into finished texts and remembers which ones have been told. Write swaps a
 * caller's tokens for placeholder characters, runs gender words, pools, alternatives and synonyms
 * over the rest, and only then puts the values in. ReplaceAllProceduralText is the middle of that
 * path, and GeneratePlot uses it too, for plots pieced together from the same metadata. Tell and
 * ChooseUntold share one list in DataContainer, saved after each choice. InitMetadata has to come
 * before anything that draws on the pools.
 */
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "Npc.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

#include <QCryptographicHash>
#include <QRegularExpression>

namespace {

using Tokens = BaseProceduralTextEngine::Tokens;

QChar PlaceOf(int value) { return QChar(0xe000 + value); }         // stands for a value until it is filled in: no text has it

// Tokens are replaced in the order given: with NAME ahead of FNAME, "FNAME" would turn into an F
// and the place of NAME. A token's index is its place, so FillPlaces needs the same list in the
// same order.
QString MarkPlaces(QString text, const Tokens& tokens) {
    for (int i = 0; auto& [token, value] : tokens) text.replace(token, PlaceOf(i++));
    return text;
}

// A text may have said "the" itself, for those who are always called so.
QString FillPlaces(QString text, const Tokens& tokens) {
    for (int i = 0; auto& [token, value] : tokens) {
        const QChar place = PlaceOf(i++);
        // Comes before the plain replacement, which leaves no place behind. Without it "the " in
        // front of University of Pellam would end as "the the University of Pellam".
        for (const QString article : {"the ", "The "}) text.replace(article + place, article + value);
        text.replace(place, BaseProceduralTextEngine::WithArticle(value));
    }
    return text;
}

// What a sentence begins with, behind its markup.
QString Capitalized(const QString& markup) {
    // Matches without any tag as well, with length 0, and then the very first letter is raised.
    static const QRegularExpression TAGS("^(<[^>]*>)*");
    const auto length = TAGS.match(markup).capturedLength();
    return markup.left(length) + StringExtensions::UcFirst(markup.sliced(length));
}

// A text's own for as long as nobody rewrites it.
QString MarkOf(const QString& text) { return QCryptographicHash::hash(text.toUtf8(), QCryptographicHash::Md5).toHex().left(8); }

}

// Values go in last, so that a club called "BANDITS" or a player called "HERMAN" keeps his name.
QString BaseProceduralTextEngine::Write(QString text, const Tokens& tokens, const Pronouns& about) const {
    // Places go in first, or the pools would fill a token such as UNIVERSITY that the caller has a
    // value for.
    text = ReplaceGenderTexts(MarkPlaces(text, tokens), about.article, about.owning, about.qualifier);
    text = ReplaceAllProceduralText(text);
    for (int i = 0; auto& [token, value] : tokens) {                // a sentence begins with a capital letter
        const QChar place = PlaceOf(i++);
        // The article is added before the capital, so a sentence starts with "The University of
        // Pellam". Places replaced here are gone from the text, and FillPlaces deals with those
        // that are left.
        const QString first = Capitalized(WithArticle(value));
        if (text.startsWith(place)) text.replace(0, 1, first);
        for (const QString end : {". ", "! ", "? ", "<br/>"}) text.replace(end + place, end + first);
    }
    return FillPlaces(text, tokens);
}

QString BaseProceduralTextEngine::Tell(const std::vector<QString>& texts) { return texts.empty() ? QString() : texts[ChooseUntold(texts)]; }

// When everything has been told, one of the half that people have forgotten by now.
int BaseProceduralTextEngine::ChooseUntold(const std::vector<QString>& texts) {
    constexpr std::size_t MAX_KEPT = 4000;
    auto& container = DataContainer::Instance();
    auto& told = container.GetToldTexts();              // the last one told stands last
    std::vector<std::pair<std::ptrdiff_t, int>> candidates;
    for (int i = 0; auto& text : texts) {
        // An untold text gets -1, which sorts ahead of any position in the list. Like texts share
        // a mark, so telling one counts for both.
        const auto place = std::ranges::find(told, MarkOf(text));
        candidates.emplace_back(place == told.end() ? -1 : place - told.begin(), i++);
    }
    std::ranges::sort(candidates);
    auto choices = std::ranges::count(candidates, -1, [](auto& candidate) { return candidate.first; });
    // Rounded up, so that a single text can still be chosen. With five texts told in the order A,
    // B, C, D, E, the choice is among A, B and C.
    if (choices == 0) choices = (std::ssize(candidates) + 1) / 2;
    const int chosen = candidates[RandomExtension::NextInt(int(choices) - 1)].second;

    // The old mark goes before the new one is added: each text stands in the list once, at the
    // place of its last telling.
    std::erase(told, MarkOf(texts[chosen]));
    told.push_back(MarkOf(texts[chosen]));
    // A call adds at most one mark, so dropping one is enough. The text that loses its mark counts
    // as untold again.
    if (told.size() > MAX_KEPT) told.erase(told.begin());
    container.SaveToldTexts();
    return chosen;
}

std::vector<QString> BaseProceduralTextEngine::WhatFits(const std::vector<QString>& texts, const QStringList& facts) {
    static const QRegularExpression CONDITION("^\\[if:([a-z,]+)\\] ");
    std::vector<QString> fitting;
    for (auto& text : texts) {
        const auto condition = CONDITION.match(text);
        // A text without a condition needs nothing and passes; its captured length is 0, so it is
        // kept whole. Otherwise the condition and the space behind it are cut off.
        const QStringList needed = condition.hasMatch() ? condition.captured(1).split(',') : QStringList();
        if (std::ranges::all_of(needed, [&](auto& fact) { return facts.contains(fact); })) fitting.push_back(text.sliced(condition.capturedLength()));
    }
    return fitting;
}

QString BaseProceduralTextEngine::ReplaceAllProceduralText(const QString& text) const {
    // The order matters: words from the pools may bring alternatives, synonyms or SPORTS with
    // them, and these are resolved in the later steps.
    return ReplaceSynonyms(ReplaceAlternativeTexts(ReplaceProceduralNames(text), '|')).replace("SPORTS", DataContainer::Instance().StringProvider->GetString("sport_in_texts"));
}

QString BaseProceduralTextEngine::ReplaceProceduralNames(const QString& original) const {
    using Metadata = ::ProceduralTextMetadata;
    struct Pool {
        const char* token;
        ProceduralTextSample Metadata::*words;
        bool isTitle = false;
    };
    // Tokens are filled from first to last, so MOVIEC has to stand before MOVIE, which it
    // contains. A word may itself hold a token that comes later in this table.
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
    // Ahead of the pools, so that tokens inside an activity are filled as well.
    if (text.contains("ACTIVITY")) text.replace("ACTIVITY", ListExtensions::Sample(ProceduralTextMetadata.ListPlotActivities));
    for (auto& [token, words, isTitle] : POOLS) {
        if (!text.contains(QLatin1String(token))) continue;
        // Generated once per token: a text that says BAND twice means the same band both times.
        const QString word = (ProceduralTextMetadata.*words).GenerateText();
        text.replace(QLatin1String(token), isTitle ? StringExtensions::UcFirst(word) : word);
    }
    // RN100 has to go before RN10, or its first four letters would be taken for it and a 0 left
    // over. Each has a roll of its own: 60 gives 61 here, 7 for RN10 and 31 for RN50.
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
    // A group with any other character in it, such as a full stop or a square bracket, isn't
    // matched and stays as written.
    static const QRegularExpression GROUP("{[0-9a-zA-Z,&|'\\- ]*}");
    if (!original.contains('{')) return original;
    QString text = original;
    for (auto match = GROUP.globalMatch(original); match.hasNext();) {
        const QString group = match.next().captured();
        // Empty parts are kept, so "{|very }" can also come to nothing.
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
        // An unknown key stands for itself. The key's capital decides the word's: [syn:Great]
        // gives a capitalized synonym.
        const QString word = synonym ? synonym->GetTokenOrSynonym() : key;
        text.replace(reference, !key.isEmpty() && key[0].isUpper() ? StringExtensions::UcFirst(word) : word);
    }
    return text;
}

QString BaseProceduralTextEngine::ReplaceGenderTexts(QString text, const QString& article, const QString& owning, const QString& qualifier) {
    // UHEA contains HEA and has to go first. "UHEA lost OWN way" becomes "They lost their way".
    // Capitals are found inside longer words too, so names should go in afterwards.
    return text.replace("UHEA", StringExtensions::UcFirst(article)).replace("HEA", article).replace("OWN", owning).replace("HER", qualifier);
}

QString BaseProceduralTextEngine::FillTokens(QString text, const Tokens& tokens) { return FillPlaces(MarkPlaces(text, tokens), tokens); }

QString BaseProceduralTextEngine::WithArticle(const QString& name) {
    // The article goes in front of the markup too: a bold name becomes "the " and then its tag.
    static const QRegularExpression UNIVERSITY("^(<[^>]*>)*University of ");
    return UNIVERSITY.match(name).hasMatch() ? "the " + name : name;
}

QString BaseProceduralTextEngine::MakePlayerLink(const SportsPlayer& player, bool isBold) {
    const QString link = "<link=player/" + player.Id + ">" + player.Name.toHtmlEscaped() + "</link>";
    return isBold ? StringExtensions::Bold(link) : link;
}

QString BaseProceduralTextEngine::GetArticleForEpithet(const QString& epithet) {
    // Decided by the first letter alone; the space is part of the result, and an empty epithet
    // gets "a ".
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
    // The longer tokens go first, as NEMESIS is part of both FNEMESIS and NEMESIS_REL. The same
    // holds for FNAME and NAME below.
    plot.replace("FNEMESIS", nemesis.FirstName).replace("NEMESIS_REL", relationship).replace("NEMESIS", nemesis.Name).replace("PLACE", place);
    plot.replace("FNAME", npcFirstName.isEmpty() ? npcName : npcFirstName).replace("NAME", npcName);
    // HEA, OWN and HER in a plot mean the nemesis, not the npc whose names were passed in.
    return ReplaceGenderTexts(ReplaceAllProceduralText(plot), nemesis);
}
