// Drawings for the slot Torchlight Banners: the people of two armies, and their gear.
#pragma once

#include "media/parts/Tessalin.h"
#include "media/slots/SlotLook.h"

namespace art::slot_brennark {

void strategist(Figure& figure, double phase);
void swordsman(Figure& figure, double phase);
void general(Figure& figure, double phase);
void captain(Figure& figure, double phase);
void drummer(Figure& figure, double phase);

void crescentBlade(Figure& figure, double phase);
void warFlag(Figure& figure, double phase);
void charger(Figure& figure, double phase);
void featherFan(Figure& figure, double phase);
void hornBow(Figure& figure, double phase);

// A group of spearmen, on 200 x 118 units.
void spearmen(Figure& march, double phase, bool run, bool night);
void captainsGuard(Figure& march, double phase, bool run, bool night);

void scene(cairo_t* under, bool night);

void tent(Figure& camp, Point foot, double size, Colour cloth);

// ---- the running light
void bonusScene(cairo_t* under);
void shield(Figure& ring, Point middle, double radius, int factor);
void shieldAflame(Figure& lamp, Point middle, double radius, double phase);
void remainingTorch(Figure& figure, double phase);

// ---- the duel
enum class Deed { standsBy, isReady, fights, wins, laughs, loses, draws };
void corbaxe(Figure& figure, const Stance& stance);  // facing right, like Tessalin
void duelist(cairo_t* c, Size size, bool axeman, Deed, double t);  // `t` from 0 to 1
void portrait(cairo_t* c, Size size, bool axeman);  // head and shoulders
void weaponOf(cairo_t* c, Size size, bool axeman);
void arena(cairo_t* under);

void cheeringTessalin(Figure& figure);
void cheeringCorbaxe(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_brennark
