// The pictures that all shared tables need: notices, fields for sums, the rules of a round, players' hands.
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

// Panels for areas that are printed on the cloth. The panels only darken or light the areas.
void addPlainPanels(Gallery&, const TableGame&, double corner);

void totalFields(cairo_t* c, const tables::Totals&, const TableLook&);  // the client writes the sums

// An open hand in its sleeve, from the wrist to the fingertips. `player` is the number that makes players' hands
// different.
void playersHand(Figure&, Point wrist, Point tips, int player);

}  // namespace art
