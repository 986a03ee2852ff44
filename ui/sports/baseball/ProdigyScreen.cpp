/*
 * Runs the page on which a young player is created, plays his seasons and at last joins the
 * coach's team. The engine holds the career, and the screen holds the current step, the texts and
 * the rows shown. Most clicks let the engine act and then call UpdateUi, which reads everything
 * back and works out the step: creation, play, event, summer or end. The choice of a university is
 * the exception, a step known only to the screen. OnChoiceClick relies on the choices standing in
 * the same order as the engine's lists they were made from.
 */
#include "ProdigyScreen.h"
#include "BaseProceduralTextEngine.h"
#include "BaseballBatter.h"
#include "DataContainer.h"
#include "Face.h"
#include "FxManager.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

namespace {

constexpr int QUANTITIES[] = {1, 5, 10};                    // points of a skill that are learnt at once

ProdigyEngine& Engine() { return ProdigyEngine::GetInstance(); }

}

void ProdigyScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    positions = GetStringArray("player_positions").mid(0, BaseballBatter::POSITIONS_COUNT + 1);        // the last one pitches
    // The shop is stocked before UpdateUi lists it. Without a character there is nobody to stock
    // it for.
    if (Engine().GetCharacter()) Engine().GenerateShopItemsIfNeeded();
    UpdateUi();
}

// Rebuilds all that is shown from the engine. With no character it stops at the creation step,
// since everything further down reads from him.
void ProdigyScreen::UpdateUi() {
    const auto* character = Engine().GetCharacter();
    if (!character) {
        step = Creation;
        ground = TeamUiUtils::GetStadium(1, coachTeam->Color);
        emit Changed();
        return;
    }
    const auto& metadata = Engine().ProdigyMetadata;
    name = character->FirstName + " " + character->Name;
    subtitle = GetString("prodigy_subtitle", GetStringArray("prodigy_years").value(character->Level), character->University);
    portrait = TeamUiUtils::GetPlayerFace(Face::Invent(character->Id, season->GetPlayersGender() == SportsPlayer::GENDER_FEMALE, 15 + character->Level), coachTeam->Color);
    games = GetString("prodigy_games_of", character->GamesPlayedThisSeason, metadata.DaysInSeason);
    figureName = GetString(character->IsPitcher() ? "prodigy_era" : "prodigy_average");
    // Below 1 the comparison is true and mid(1) cuts the leading zero, so 0.312 is shown as
    // ".312". A perfect 1 keeps its digit as "1.000".
    figure = character->IsPitcher() ? QString::number(character->GetEra(), 'f', 2) : QString::number(character->GetBattingAverage(), 'f', 3).mid(character->GetBattingAverage() < 1);
    fame = character->Popularity, points = character->ProdigyPoints, skillPoints = character->SkillPoints;
    // Defaults come first, so a character without a last game does not show the lines of an
    // earlier one.
    result = GetString("prodigy_no_game"), line.clear(), figures.clear();
    if (const auto& last = character->LastGameResult) {
        // The result stores home and visitor scores. They are turned round here so that the
        // prodigy's own side comes first.
        const int own = last->WasProdigyHome ? last->HomeScore : last->VisitorScore, other = last->WasProdigyHome ? last->VisitorScore : last->HomeScore;
        result = GetString(last->HasPlayerWon() ? "prodigy_won" : "prodigy_lost", own, other, last->OpponentTeamName);
        figures = last->ProdigyScoringLine.split(' ');
        line = GetString("prodigy_line", last->ProdigyPointsReward, last->ProdigySkillsReward);
    }
    // A waiting event goes before any other step. Its texts are made only on entering the step, so
    // a redraw, after buying something for example, leaves story and choices as they are.
    if (const auto* event = Engine().GetWaitingEvent()) {
        if (std::exchange(step, Event) != Event) ShowEvent(*event);
    } else if (step != University) {
        const Step before = std::exchange(step, !Engine().IsYearOver() ? Play : Engine().IsProdigyCareerOver() ? End : Summer);
        if (step != Play && step != before) ShowYearsEnd();
    }
    ListSkills(*character);
    ListEquipment(*character);
    emit Changed();
}

void ProdigyScreen::ShowEvent(const ProdigyRandomEvent& event) {
    // Stays alive to the end of the function, so it covers every text made here.
    const RandomExtension::Undisturbed dice;
    title = Engine().GetText(event.Title), story = Engine().GetText(event.Text);
    choices.clear();
    for (auto& choice : event.ListChoices) choices << QVariant::fromValue(ProdigyRow{.icon = "chevron_right", .name = Engine().GetText(choice.Text)});
}

// Expects step to be set already to End or Summer, as UpdateUi does. The message depends on it:
// the end of the career, the end of high school at level 0, or the end of a university year.
void ProdigyScreen::ShowYearsEnd() {
    const auto& metadata = Engine().ProdigyMetadata;
    const RandomExtension::Undisturbed dice;
    const auto& texts = step == End ? metadata.ListEndProdigyMessages : Engine().GetCharacter()->Level == 0 ? metadata.ListEndHighSchoolMessages : metadata.ListEndUniversityYearMessages;
    story = Engine().GetText(BaseProceduralTextEngine::Tell(texts));
    title = step == End ? "" : GetString("prodigy_summer");
    choices.clear();
    // The end offers no choices. With the list empty, OnChoiceClick turns down every index.
    if (step == End) return;
    for (auto& choice : metadata.ListSummerChoices)
        choices << QVariant::fromValue(ProdigyRow{.icon = "wb_sunny", .name = Engine().GetText(choice.Text)});
}

// Builds the rows for skills and trainings. A skill at the top for his level gets an empty action,
// and canAct tells whether his skill points cover the chosen quantity.
void ProdigyScreen::ListSkills(const ProdigyCharacter& character) {
    const auto& metadata = Engine().ProdigyMetadata;
    const QStringList names = GetStringArray(character.IsPitcher() ? "prodigy_pitcher_skills" : "prodigy_batter_skills"), courses = GetStringArray("prodigy_trainings");
    skills.clear(), trainings.clear(), lessons.clear();
    for (int i = 0; i < ProdigyCharacter::SKILLS; ++i) {
        const int price = Engine().GetUpgradePrice(i, QUANTITIES[quantity]), most = ProdigyEngine::GetMaxSkillLevel(character.Level);
        const bool canGrow = character.GetSkill(i) < most;
        // The hint on lessons asks for the price of a single point, whatever quantity is chosen.
        // It stays empty if no skill can both grow and be paid for.
        if (canGrow && Engine().GetUpgradePrice(i, 1) <= character.SkillPoints) lessons = GetString("prodigy_lessons", character.SkillPoints);
        skills << QVariant::fromValue(ProdigyRow{.id = QString::number(i), .name = names.value(i),
                                                 .detail = GetString("prodigy_skill_detail", character.GetSkill(i), most, Engine().GetItemsBonus(character, i)),
                                                 .action = canGrow ? GetString("prodigy_learn", price) : "", .value = character.GetSkill(i), .canAct = price <= character.SkillPoints});
    }
    // Prices and skill points are two lists read with the same index, so they must be of equal
    // length.
    for (int i = 0; i < int(metadata.ListTrainingPrices.size()); ++i)
        trainings << QVariant::fromValue(ProdigyRow{.icon = "fitness_center", .name = courses.value(i),
                                                    .detail = GetString("prodigy_training_detail", metadata.ListTrainingSkillsPoints[i], metadata.ListTrainingPrices[i]),
                                                    .canAct = metadata.ListTrainingPrices[i] <= character.ProdigyPoints});
}

// Turns an item into a row without action or price, which the caller adds. It needs a character,
// because his role decides the names of the skills.
EquipmentRow ProdigyScreen::Describe(const ProdigyEquipment& item) const {
    static constexpr const char* PICTURES[] = {"glove", "bat", "cap"};
    const QStringList names = GetStringArray(Engine().GetCharacter()->IsPitcher() ? "prodigy_pitcher_skills" : "prodigy_batter_skills");
    QStringList bonuses;
    for (int i = 0; i < ProdigyCharacter::SKILLS; ++i)
        if (const int bonus = item.GetBonus(i)) bonuses << GetString("prodigy_bonus", bonus, names.value(i).toLower());
    constexpr int PALE = 200;
    // Marks are pale unless the decoration itself is pale, in which case they take the item's main
    // colour. A white decoration has lightness 255, above 200, and so gets coloured marks.
    const QColor color(item.ItemColor), decoration(item.DecorationColor), marks = decoration.lightness() > PALE ? color : QColor("#f4f4f0");
    QStringList picture{PICTURES[std::clamp(int(item.Type), 0, 2)]};
    // The picture's address carries the shape and four colours, joined by dashes. name() gives a
    // form like "#ff0000", and mid(1) drops the sign, which would begin a fragment in an address.
    for (const QColor& part : {color, decoration, marks, color.darker(160)}) picture << part.name().mid(1);
    return {.id = item.Id, .name = item.Name, .effects = bonuses.join(", "), .picture = "image://art/gfx/items/" + picture.join("-"),
            .rarity = std::clamp(int(item.Rarity), 0, int(ProdigyEquipment::LEGENDARY))};
}

// A place for each kind of thing that helps him, filled or not; then what else he has, and the shop.
void ProdigyScreen::ListEquipment(const ProdigyCharacter& character) {
    worn.clear(), owned.clear(), shop.clear();
    const auto& metadata = Engine().ProdigyMetadata;
    const auto isWorn = [&](const QString& id) { return std::ranges::count(character.ListEquipedItems, id) > 0; };
    for (const auto type : {ProdigyEquipment::GLOVE, ProdigyEquipment::BAT, ProdigyEquipment::HAT}) {
        const auto isOfType = [&](auto& item) { return item.Type == type && (character.IsPitcher() ? item.IsForPitchers : item.IsForBatters); };
        // A kind of which nothing exists for his role gets no place at all, rather than one that
        // could never be filled.
        if (std::ranges::none_of(metadata.ListEquipments, isOfType)) continue;
        const auto item = std::ranges::find_if(metadata.ListEquipments, [&](auto& one) { return isOfType(one) && isWorn(one.Id); });
        // An empty place keeps the default rarity of -1, which tells it from a real item, whose
        // rarity starts at 0.
        worn << QVariant::fromValue(item == metadata.ListEquipments.end() ? EquipmentRow{.name = GetString("prodigy_item_equip")} : Describe(*item));
    }
    for (auto& id : character.ListOwnedItemsId)
        if (const auto* item = metadata.GetEquipmentById(id); item && !isWorn(id)) {
            EquipmentRow row = Describe(*item);
            row.action = GetString("prodigy_wear");
            owned << QVariant::fromValue(row);
        }
    for (auto* item : Engine().GetItemsAvailableInShop()) {
        EquipmentRow row = Describe(*item);
        row.action = GetString("prodigy_buy", Engine().GetItemPrice(*item));
        if (Engine().IsItemDiscounted(*item)) row.fullPrice = GetString("prodigy_full_price", Engine().GetFullPrice(*item));
        row.canAct = Engine().GetItemPrice(*item) < character.ProdigyPoints;
        shop << QVariant::fromValue(row);
    }
    refreshText = GetString("prodigy_shop_refresh", metadata.PriceToRefreshShop);
}

void ProdigyScreen::OnPositionClick(int index) {
    position = index;
    emit Changed();
}

void ProdigyScreen::OnCreateClick(const QString& firstName, const QString& lastName) {
    constexpr int LONGEST = 24;
    // simplified() trims the ends and shrinks inner blanks, so "  Anna   Maria " becomes "Anna
    // Maria". A name of blanks alone ends up empty and is refused.
    const QString first = firstName.simplified().left(LONGEST), last = lastName.simplified().left(LONGEST);
    problem = first.isEmpty() || last.isEmpty() ? GetString("prodigy_name_missing") : "";
    if (problem.isEmpty()) {
        // The index just past the fielding positions stands for the pitcher, who is not in
        // POSITIONS_LIST.
        Engine().CreateCharacter(position < BaseballBatter::POSITIONS_COUNT ? BaseballBatter::POSITIONS_LIST[position] : "P", first, last);
        SendEvent("EVENT_PRODIGY_CREATION");
    }
    UpdateUi();
}

void ProdigyScreen::OnTabClick(int index) {
    tab = index;
    emit Changed();
}

// Plays one game, or goes on until an event comes up or the year is over. The progress is saved
// once, after the last game.
void ProdigyScreen::OnPlayClick(bool isPlayingOn) {
    if (step != Play) return;
    do Engine().SimulateGame();
    while (!Engine().GenerateEventIfNeeded() && isPlayingOn && !Engine().IsYearOver());
    Engine().SaveProdigy();
    // Clears the old story before UpdateUi, which may write a new one for an event or the year's
    // end.
    story.clear();
    UpdateUi();
}

// Nothing of a summer is kept before it is settled where he goes.
void ProdigyScreen::OnChoiceClick(int index) {
    const auto& summers = Engine().ProdigyMetadata.ListSummerChoices;
    if (index < 0 || index >= choices.size()) return;
    if (step == Event) {
        const auto& choice = Engine().GetWaitingEvent()->ListChoices[index];
        const QString consequence = Engine().GetText(choice.Consequence);
        Engine().ApplyChoice(choice);
        // Leaving the event step lets UpdateUi notice a further event: it makes new texts only if
        // the step was not Event before.
        step = Play;
        story = consequence, title.clear();
    } else if (step == Summer && Engine().GetCharacter()->Level == 0) {
        // In the summer after high school the choice is only remembered, and nothing is applied
        // yet. If index 2 was pressed, summers[2] is applied once a university is picked.
        summer = index;
        step = University;
        title = GetString("prodigy_university"), story = Engine().GetText(summers[index].Consequence);
        choices.clear();
        for (auto& university : UniversityEngine::GetInstance().GetListUniversities()) {
            // Offers the first four universities at most. The id and the coach's name travel in
            // the row and are read back from it on the next press.
            if (choices.size() == 4) break;
            choices << QVariant::fromValue(ProdigyRow{.id = QString::number(university.Id), .icon = "school", .name = UniversityEngine::GetInstance().GetUniversityName(university.Id), .detail = university.CoachName});
        }
    } else if (step == Summer || step == University) {
        // Reached from a later summer, or from picking a university after the first one. In the
        // second case the summer kept earlier is applied, and the story stays empty because its
        // consequence was already told.
        const bool isPicking = step == University;
        const auto id = choices[index].value<ProdigyRow>().id.toInt();
        const auto* metadata = isPicking ? UniversityEngine::GetInstance().UniversityMetadatas.GetMetadataById(id) : nullptr;
        const auto& spent = summers[isPicking ? summer : index];
        story = isPicking ? QString() : Engine().GetText(spent.Consequence);
        // The summer's effects are applied before the new year starts. Without a pick, the year
        // starts with a null university and an empty coach name.
        Engine().ApplyChoice(spent);
        Engine().StartNextYear(metadata, isPicking ? choices[index].value<ProdigyRow>().detail : QString());
        // Must leave University here, or UpdateUi would keep that step.
        step = Play, title.clear();
    }
    UpdateUi();
}

void ProdigyScreen::OnJoinClick() {
    if (step != End) return;
    // The message is put together while the career still exists, then shown after EndProdigy has
    // closed it.
    const QString joined = GetString("prodigy_joined", name);
    Engine().EndProdigy(*coachTeam, *DataContainer::Instance().GetPlayer());
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Toast(joined);
    Finish();
}

// index picks from QUANTITIES, so 1 means five points, and it must lie between 0 and 2. All skill
// prices depend on it, hence the full update.
void ProdigyScreen::OnQuantityClick(int index) {
    quantity = index;
    UpdateUi();
}

void ProdigyScreen::OnLearnClick(int skill) {
    // A refused lesson changes nothing and gives no message; the row's canAct has already shown
    // that the points fall short.
    if (Engine().TrainPlayer(skill, QUANTITIES[quantity])) UpdateUi();
}

void ProdigyScreen::OnTrainClick(int index) {
    if (Engine().DoTraining(index)) UpdateUi();
    else ToastWithTranslation("prodigy_too_dear");
}

// What is bought is put on at once. A refusal ends the method before anything is equipped or any
// sound is played.
void ProdigyScreen::OnBuyClick(const QString& id) {
    if (!Engine().BuyItem(id)) return ToastWithTranslation("prodigy_too_dear");
    Engine().EquipItem(id);
    FxManager::Instance().PlaySound(FxManager::PURCHASE);
    UpdateUi();
}

void ProdigyScreen::OnEquipClick(const QString& id) {
    Engine().EquipItem(id);
    UpdateUi();
}

void ProdigyScreen::OnRefreshClick() {
    if (Engine().RefreshShop()) UpdateUi();
    else ToastWithTranslation("prodigy_too_dear");
}
