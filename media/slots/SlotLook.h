// The colours, typefaces and drawings that make one slot game look different from the next. Each game's folder has a
// function `void dress(SlotLook&)`. The look that it gets already has the id, title, colours, metal and typeface of the
// game's tile, and `dress` adds the rest. Everything that `dress` doesn't set stays plain.
#pragma once

#include <optional>

#include "media/paint/Gallery.h"
#include "media/parts/Letters.h"
#include "media/parts/Panels.h"
#include "media/parts/ReelFrame.h"
#include "media/slots/ReelMaterials.h"
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art {

struct SlotGame;

// A cover that hides a prize in a bonus stage, drawn like a symbol.
struct CoverArt {
    SymbolArt closed;        // moves a little, again and again
    SymbolArt opening = {};  // from phase 0 to 1; its end stays beneath the prize. If empty, `closed` fades
};

struct SlotLook {
    std::string id, title;
    Colour base, accent;                   // `base`: glass and panels; `accent`: light, glow, particles
    Colour cloth;                          // of the table where wins are doubled
    std::optional<Colour> reels;           // the reels' background, if symbols would be hard to see on `base`
    ReelMaterial* reelMaterial = nullptr;  // what the reels are made of; null for glass
    const Tones* metal;
    Typeface face = typeface::history;  // of title, headings and ranks
    Light light;
    std::vector<Symbol> symbols;  // scatter, wild, pictures; by their picture's name or their code in the record
    RankLook ranks;               // letters and digits from A to 9, for the record's other symbols
    SymbolArt standingWild;       // three cells high, for a wild that also fills a whole reel
    SymbolArt reelCover;          // one cell of the cover that hides a reel in free games

    std::function<void(cairo_t* c, bool freeGames)> scene;  // 960 x 570
    Drawing bonusScene;                                     // 960 x 570; without one, the scene of free games
    std::vector<CoverArt> covers;                           // hide the bonus's prizes; if empty, the scatter does
    // The two figures that cheer to the left and right of the amount won. Each is drawn on 300 x 340 units and stands
    // at the lower edge, where the win scenery's ground covers its feet. Amounts cover what is farther from the
    // picture's outer edge than 145 units (above y 100) or 180 units (from y 100 to 220).
    Drawing winner, companion;
    WinScenery winScenery;
    FrameLook frame;
    std::function<Shape(Point centre, double size)> pattern;  // faint motif on reels and panels
    std::function<Shape(Point centre, double w, double h)> lineBox;  // outline of the box with a pay line's number

    // Adds pictures by the names that the record gives them. They are added last, and replace any usual picture of the
    // same name.
    std::function<void(Gallery&, const SlotGame&)> more;

    std::vector<Symbol> letters() const;

    Hue panelHue() const;       // of panels and bars
    Colour ground() const { return reels.value_or(base); }
    Hue fieldHue() const;  // of the boxes sunk into panels and bars
    Rim rim(double width) const { return {metal, width}; }
};

constexpr double sceneWidth = 960, sceneHeight = 570;

// The looks of all games that have one, with or without a record.
const std::vector<SlotLook>& slotLooks();
const SlotLook* slotLook(std::string_view id);  // null for a game without a look

struct TileLook;
SlotLook plainLook(const TileLook& tile);  // in the tile's colours, without symbols

}  // namespace art
