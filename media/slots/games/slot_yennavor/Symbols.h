// Drawings for the slot The Fourcoat Hare, which is set on a meadow in all four seasons.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_yennavor {

enum class Season { spring, summer, autumn, winter };

void sundial(Figure& figure, double phase);
SymbolArt wildHare(Season season);
void kingfisher(Figure& figure, double phase);
void pumpkin(Figure& figure, double phase);
void sledge(Figure& figure, double phase);
void cherries(Figure& figure, double phase);
void kite(Figure& figure, double phase);

void hare(Figure& figure, Season season, double phase);                                 // head and shoulders
void haresHead(Figure& figure, Season season, double phase);
// The emblem of a season: a blossom, an ear of corn, a leaf or a snowflake.
void emblemOf(Figure& figure, Season season, Point centre, double radius, double turn);
Hue hueOf(Season season);

void summerHare(Figure& figure);  // at the left of the amount won
void winterHare(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

WinScenery winScenery();

}  // namespace art::slot_yennavor
