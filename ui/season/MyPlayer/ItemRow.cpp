/*
 * Builds the row of an item from its data and from what the current player owns and wears, and
 * works out the address of its picture.
 */
#include "ItemRow.h"
#include "MyPlayerEngine.h"
#include "QuindrelComponent.h"

namespace {

QString GetEffects(const MyPlayerItem& item, const QStringList& skills) {
    QStringList effects;
    // The index is also the skill's number for GetBonus, so the names must come in the order of
    // the skills.
    for (int skill = 0; skill < skills.size(); ++skill)
        if (const int bonus = item.GetBonus(skill); bonus > 0)
            effects << QuindrelComponent::GetString("my_player_items_effect", bonus, skills[skill].toLower());
    return effects.join(", ");
}

}

ItemRow::ItemRow(const MyPlayerItem& item, const QStringList& skills)
    : id(item.Id), name(item.Name),
      rarity(QuindrelComponent::GetString("my_player_items_maker", item.Maker, QuindrelComponent::GetStringArray("my_player_items_rarities").value(item.Rarity))),
      description(item.Description), effects(GetEffects(item, skills)), picture(GetPicture(item)) {
    // Without a player the item counts as neither owned nor worn.
    const auto player = MyPlayerEngine::GetInstance().GetPlayer();
    isOwned = player && player->IsOwningItem(id);
    isWorn = player && player->CurrentItemId == id;
}

QString ItemRow::GetPicture(const MyPlayerItem& item) {
    constexpr const char* PICTURES[] = {"", "bat", "cap", "glove"};
    const QString kind = item.Type == MyPlayerItem::Shoes ? MyPlayerEngine::GetInstance().MyPlayerMetadata.ItemsPicture : PICTURES[item.Type];
    QString colors;
    // The first character of each color is cut: #112233 adds -112233.
    for (auto& color : {item.BaseColor, item.PrimaryColor, item.AccentColor, item.BaseBottomColor}) colors += "-" + color.mid(1);
    return "image://art/gfx/items/" + kind + colors;
}
