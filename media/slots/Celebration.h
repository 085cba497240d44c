// What shines behind totals, jackpots and prizes, and who stands before them.
#pragma once

#include "media/slots/Machine.h"

#include <memory>

namespace art {

Typeface signFace(const SlotLook& look);  // of words that are read at a glance: no joined letters
Colour blaze(const SlotLook& look);  // the game's own hue, as bright as it gets

void splendour(cairo_t* c, const SlotLook& look, Point middle, Size reach);  // light that breaks out behind an amount

void totalInLight(cairo_t* c, const SlotLook& look, const ::Area& at);  // light that breaks out behind an amount, between flying coins

void festivePlace(cairo_t* c, const SlotLook& look);  // where the game celebrates, for a picture that begins below the header

// The board's title stands within its rim, before the scenery: so the game's own name stays in sight above.
void awardBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted, const Drawing& scenery);

void addCelebration(Gallery& gallery, const SlotGame& game);
void addCelebration(Gallery& gallery, std::shared_ptr<const SlotLook> look);  // for games without reels, too

}  // namespace art
