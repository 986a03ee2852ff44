/*
 * Lists the fields of the story's letters, taunts and texts for the SAVED macro; a field added to
 * one of these structs has to be named here too.
 */
#include "NeverendingData.h"
#include "Saved.h"

SAVED(NeverendingPlotMessage, id, sender, subject, message, chapter, day, offersReward)
SAVED(NeverendingTauntMessage, id, subject, message, level, reputation)
SAVED(NeverendingData, listHiddenPlotMessages, listRivalMessages, listMorvaneArrivalMessages, listMorvaneFirstYearMessages, listMorvaneTauntMessages,
      ZoderurivuChallengeProbability, ZoderurivuTrainingPointsReward, ListZoderurivuStartMessages, ZoderurivuFirstDialog, ZoderurivuRandomEvents,
      MorvaneName, StarName, IsMorvaneFemale, HasSpecialPlayers, GamesPerMeeting, Words)
