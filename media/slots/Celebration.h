// What shines behind totals, jackpots and prizes, and who stands before them.
#pragma once

#include "media/slots/Machine.h"

#include <memory>

namespace art {

Typeface signFace(const SlotLook& look);  // of words that are read at a glance: no joined letters
Colour blaze(const SlotLook& look);  // the game's own hue, as bright as it gets

void splendour(cairo_t* c, const SlotLook& look, Point middle, Size reach);  // light that breaks out behind an amount

void totalInLight(cairo_t* c, const SlotLook& look, const ::Area& at);  // the same, between flying coins

void festivePlace(cairo_t* c, const SlotLook& look);  // where the game celebrates, for a picture that begins below the header

// Its title stands within the rim, before the scenery: above it the game's own name stays in sight.
void awardBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted, const Drawing& scenery);

void addCelebration(Gallery& gallery, const SlotGame& game);
void addCelebration(Gallery& gallery, std::shared_ptr<const SlotLook> look);  // what other games have of it, too

}  // namespace art
