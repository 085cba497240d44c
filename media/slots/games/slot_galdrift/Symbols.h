// Drawings for the slot Four Against Fog: heroes of other games who guard a harbour.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_galdrift {

enum class Hero { solmere, marrovex, brandeval, ivrendal };

void gateKey(Figure& figure, double phase);
void fourFlames(Figure& figure, double phase);
void orbel(Figure& figure, double phase);
void ketrisse(Figure& figure, double phase);
void saldrane(Figure& figure, double phase);

// The thief, on 150 x 224 units.
void gessomir(Figure& figure, double phase);

SymbolArt portraitOf(Hero hero);
Colour lightOf(Hero hero);  // colour of the hero's flame and emblem

// ---- the bonus's tiles, on 150 x 150 units: portholes from which people appear as the fog clears

void closedPorthole(Figure& figure);
void heroInPorthole(Figure& figure, Hero hero, double clear, double phase = 0);
void thiefInPorthole(Figure& figure, double out, double phase = 0);  // on 150 x 224 units

void fogSwirls(Figure& figure, Point middle, double size, double turn, Colour fog);

// Two pairs of heroes, who cheer.
void captainAndDrummer(Figure& figure);
void giantAndPilot(Figure& figure);

void harbourLantern(Figure& figure, double phase);  // the wild without its name plate

void townSquare(cairo_t* c, bool freeGames);
void homeOf(cairo_t* c, Hero hero);
void bonusScene(cairo_t* c);

// ---- the gate, laid out on 960 x 570 units

void roundGate(Figure& gate, double light);             // with its ring around 480,285, which reaches 206 units to each side
void gateDoor(cairo_t* c, bool left);                   // in coordinates that begin at its own corner
void sealBreaking(cairo_t* c, double t, Point corner);  // draws the part of the gate that begins at `corner`

WinScenery winScenery();

}  // namespace art::slot_galdrift
