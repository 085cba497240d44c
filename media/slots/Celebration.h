// How wins are celebrated: the light behind totals, jackpots and prizes, and the figures that cheer beside them.
#pragma once

#include "media/slots/Machine.h"

#include <memory>

namespace art {

Typeface signFace(const SlotLook& look);  // typeface of signs, which are read at a glance: its letters are never joined
Colour brightestHue(const SlotLook& look);  // the game's own hue at its brightest

void lightBurst(cairo_t* c, const SlotLook& look, Point middle, Size reach);  // light that breaks out behind an amount

// Light that breaks out behind an amount, between flying coins.
void totalInLight(cairo_t* c, const SlotLook& look, const ::Area& at);

// The place where the game celebrates, for a picture that begins below the header.
void festivePlace(cairo_t* c, const SlotLook& look);

// A board with a scene on it and a small title before the scene, within the rim. Above the board, the game's name stays
// in sight.
void awardBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted, const Drawing& scenery);

void addCelebration(Gallery& gallery, const SlotGame& game);
void addCelebration(Gallery& gallery, std::shared_ptr<const SlotLook> look);  // serves games without reels, too

}  // namespace art
