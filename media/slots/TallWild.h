// A tall wild is a figure three cells high that can cover a whole reel. Its upper third is the symbol for a single
// cell.
#pragma once

#include "media/slots/SlotLook.h"

namespace art {

// `standing` and `upperThird` get the figure alone, and add a name plate and an outline. A standing figure sways about
// its feet by up to `sway`, in radians.
SymbolArt standing(const SymbolArt& figure, const Tones& metal, Colour outline, double sway = .035);
SymbolArt upperThird(const SymbolArt& figure, const Tones& metal, Colour outline);

// Adds a clip of a tall wild that covers a reel, in front of the game's own scene.
void addTallWild(Gallery& gallery, const SlotLook& look, std::string_view clip, const SymbolArt& standing);

// Adds the clip of a wind that walks over the reels.
void addWalkingWind(Gallery& gallery, std::string_view clip, int frames, const SymbolArt& wind);

// Fills a tile with the upper `height` units of a symbol or of a tall figure.
void fillTile(Figure& tile, const SymbolArt& figure, double height = symbolHeight);

}  // namespace art
