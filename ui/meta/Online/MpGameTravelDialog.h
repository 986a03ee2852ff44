/*
 * A bottom sheet that tells where the next match takes the user, with the opponent's crest. The
 * owning screen calls Show with the match, and the texts are set before the sheet opens.
 */
#pragma once
#include "GameBottomSheet.h"
#include "MpRecords.h"

// On the way to a match away from home.
class MpGameTravelDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString travelMessage MEMBER travelMessage NOTIFY Changed)
    Q_PROPERTY(QString crest MEMBER crest NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    void Show(const QString& heading, const MpGameScore& game, const QString& opponentCrest) {
        title = heading;
        travelMessage = GetString("mp_travel_message", game.visitorTeamCity, game.visitorTeamName, GetStringArray("mp_ballparks").value(0));
        crest = opponentCrest;
        // Named with its class because the Show above hides the inherited one.
        GamePopup::Show();
    }

private:
    QString title, travelMessage, crest;
};
