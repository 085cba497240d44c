// What the shared tables have in common: the notices, the slots of the totals, the rules of a round, players' hands.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"

namespace art {

class RulesPage;

namespace tableWords {
extern const Texts noMoreBets, waiting, roundTitle, roundSteps[4];
}
void roundSteps(const RulesPage&);

void addNotices(Gallery&, const tables::ClockSpec&, const TableLook&);

// Panels for bets that are printed on the cloth: they only darken or light it.
void addPlainPanels(Gallery&, const TableGame&, double corner);

void totalSlots(cairo_t* c, const tables::Totals&, const TableLook&);  // the client writes into them

// An open hand in its sleeve, from the wrist towards the fingertips. Players differ by their number.
void playersHand(Figure&, Point wrist, Point tips, int player);

}  // namespace art
