// The small pictures of a lobby of wallets: its buttons, its coins, and the signs on a game's tile.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

namespace art {

constexpr int glintFrames = 7;  // in the first frame a sign is at rest

void purse(cairo_t* c, int frame, bool pressed, Size size);
void topUpArrow(cairo_t* c, int frame, bool pressed, Size size);
void liveLens(cairo_t* c, const Words&, bool pressed, Size size);

// Shows a star for a wallet without an emblem of its own.
void categoryCoin(cairo_t* c, std::string_view wallet, Size size);
void coinGleam(cairo_t* c, int frame, Size size);

void scallopedSeal(cairo_t* c, const Words&, const Hue&, bool flame, Size size);
void playersPill(cairo_t* c, Size size);

}  // namespace art
