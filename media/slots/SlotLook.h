// Everything that makes one slot game look different from the next.
#pragma once

#include "media/parts/Panels.h"
#include "media/parts/ReelFrame.h"
#include "media/slots/Symbol.h"

namespace art {

struct SlotLook {
    std::string id, title;
    Colour base, accent;  // glass and panels; light, glow, particles
    Colour cloth;         // of the table where wins are doubled
    const Tones* metal;
    Light light;
    std::vector<Symbol> symbols;  // scatter, wild, pictures, ranks; named as in the game's record
    SymbolArt standingWild;       // three cells high, where the wild also fills a reel
    SymbolArt cover;              // one cell of what covers a reel in free games

    std::function<void(cairo_t* c, bool freeGames)> scene;  // 960 x 570
    FrameLook frame;
    std::function<Shape(Point centre, double size)> pattern;         // quiet motif on the reel glass
    std::function<Shape(Point centre, double w, double h)> lineBox;  // outline of a line box

    Hue glass() const;       // of panels and bars
    Hue fieldGlass() const;  // of the boxes sunk into them
    Rim rim(double width) const { return {metal, width}; }
};

constexpr double sceneWidth = 960, sceneHeight = 570;

// The games that have their art; null for any other.
const SlotLook* slotLook(std::string_view id);

}  // namespace art
