// Drawings for the slot Nesting Doll Fair: the goods of a winter market.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_kolvenna {

void paintedBerries(Figure& figure, Point at, double size, double turn);
enum class DollKind { doll, mother, aunt, singer };  // each has her own face and apron
void nestingDoll(Figure& figure, Point foot, double size, Colour gown, Colour scarf, double lean, double open, DollKind kin = DollKind::doll);
void accordionBear(Figure& figure, double squeeze);  // 130 units wide, 200 high
void dollTower(Figure& figure, double phase);
void motherCheers(Figure& figure);  // shown beside the amount won
void bearCheers(Figure& figure);

void samovar(Figure& figure, double phase);
void sleigh(Figure& figure, double phase);
void firebird(Figure& figure, double phase);
void feltBoots(Figure& figure, double phase);
void honeyCake(Figure& figure, double phase);
void threeStringedLute(Figure& figure, double phase);

void scene(cairo_t* under, bool night);

WinScenery winScenery();

}  // namespace art::slot_kolvenna
