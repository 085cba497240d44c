// Draws how a game celebrates wins: the light behind totals, jackpots and prizes, and the figures that cheer beside
// them.
#pragma once

#include "media/slots/Machine.h"

#include <memory>

namespace art {

Typeface signFace(const SlotLook& look);  // for signs: the game's own typeface, unless its letters are joined
Colour brightestHue(const SlotLook& look);  // the game's own colour at its brightest

void lightBurst(cairo_t* c, const SlotLook& look, Point middle, Size reach);  // rays of light behind an amount

// Rays of light behind an amount, between flying coins.
void totalInLight(cairo_t* c, const SlotLook& look, const ::Area& at);

// Draws `WinScenery::scene` into a picture that begins below the screen's header.
void festiveScene(cairo_t* c, const SlotLook& look);

// Draws a board that shows a scene, with a small title over the scene.
void awardBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted, const Drawing& scenery);

void addCelebration(Gallery& gallery, const SlotGame& game);
void addCelebration(Gallery& gallery, std::shared_ptr<const SlotLook> look);  // also for games without reels

}  // namespace art
