/*
 * Keeps at most one waiting prize and derives all its properties from it, so a change to
 * itemToConsume has to be followed by Changed.
 */
#pragma once
#include "PlayfabService.h"
#include "QuindrelComponent.h"

class AbstractPlayerScreen;

// Prizes from the other coaches that wait for the user: training points, or a legend.
class MpRewards : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool hasReward READ HasReward NOTIFY Changed)
    Q_PROPERTY(bool isLegend READ IsLegend NOTIFY Changed)
    Q_PROPERTY(QString reason READ GetReason NOTIFY Changed)
public:
    explicit MpRewards(AbstractPlayerScreen* screen);

    Background Look();
    Q_INVOKABLE void OnConsumeItemClick();

private:
    bool HasReward() const { return itemToConsume.has_value(); }
    bool IsLegend() const { return itemToConsume && itemToConsume->ItemClass == PlayfabService::ITEM_CLASS_PLAYER; }
    QString GetReason() const { return itemToConsume ? itemToConsume->Reason : QString(); }
    void GivePoints(int points);
    void AddLegendaryPlayer(const QString& legendId);

    // The screen is the parent too, and must outlive this component; its team and season receive
    // the prizes.
    AbstractPlayerScreen& screen;
    // Empty means that no prize is on offer.
    std::optional<ItemInstance> itemToConsume;
};
