#pragma once
#include "OrderedMap.h"
#include "RandomEvents.h"

// A letter of the story, and when it comes.
struct NeverendingPlotMessage {
    int id = -1;                                // they grow along the story
    QString sender, subject, message;
    int chapter = -1, day = -1;                 // the day in percent of the season
    bool offersReward = false;                  // somebody comes with it, in a sport that has such people
};

// What the villain writes when he has won.
struct NeverendingTauntMessage {
    int id = -1;
    QString subject, message;
    int level = -1, reputation = -1;            // his level and his name have to be that good; his name even better
};

// The texts of the story that runs beside the seasons, and who plays in it.
struct NeverendingData {
    using Letters = std::vector<NeverendingPlotMessage>;

    Letters listHiddenPlotMessages, listRivalMessages, listMorvaneArrivalMessages, listMorvaneFirstYearMessages;
    std::vector<NeverendingTauntMessage> listMorvaneTauntMessages;

    int ZoderurivuChallengeProbability = 2, ZoderurivuTrainingPointsReward = 0;
    Letters ListZoderurivuStartMessages;
    QString ZoderurivuFirstDialog;
    RandomEvents ZoderurivuRandomEvents;

    // What differs from sport to sport. Without a villain there is no story.
    QString MorvaneName, StarName;
    bool IsMorvaneFemale = false, HasSpecialPlayers = false;
    int GamesPerMeeting = 5;                    // rivals meet too seldom for a story: each time counts for so many games
    OrderedMap<QString, QString> Words;         // that the texts leave open, such as what a game is played on
};
