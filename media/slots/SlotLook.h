// Everything that makes one slot game look different from the next. Each game's folder has a
// `void dress(SlotLook&)`, which is given id, title, colours, metal and typeface of the game's tile and adds the rest. What it
// leaves alone stays plain.
#pragma once

#include <optional>

#include "media/paint/Gallery.h"
#include "media/parts/Letters.h"
#include "media/parts/Panels.h"
#include "media/parts/ReelFrame.h"
#include "media/slots/Drums.h"
#include "media/slots/Symbol.h"
#include "media/slots/Triumph.h"

namespace art {

struct SlotGame;

// What hides a prize in a bonus stage, drawn like a symbol.
struct CoverArt {
    SymbolArt closed;        // moves a little, again and again
    SymbolArt opening = {};  // from 0 to 1, where it stays beneath its prize; without one it fades
};

struct SlotLook {
    std::string id, title;
    Colour base, accent;  // glass and panels; light, glow, particles
    Colour cloth;         // of the table where wins are doubled
    std::optional<Colour> reels;  // the reels' ground, where the symbols would drown in the base
    Drum* drum = nullptr;         // what the reels are made of; null for glass
    const Tones* metal;
    Typeface face = typeface::history;  // of title, headings and ranks
    Light light;
    std::vector<Symbol> symbols;  // scatter, wild, pictures; by their picture's name or their code in the record
    RankLook ranks;               // the letters A to 9, which the record's other symbols get in turn
    SymbolArt standingWild;       // three cells high, where the wild also fills a reel
    SymbolArt cover;              // one cell of what covers a reel in free games

    std::function<void(cairo_t* c, bool freeGames)> scene;  // 960 x 570
    Drawing bonusScene;                                     // 960 x 570; without one, the scene of free games
    std::vector<CoverArt> covers;                           // on the scene of the bonus; without any, the scatter
    // Who cheer to the left and right of what is won. Each is drawn on 300 x 340 units and stands at the lower edge, where the
    // triumph's ground covers its feet. Amounts begin 145 units from the outer edge down to 100, and 180 from there to 220.
    Drawing winner, companion;
    Triumph triumph;
    FrameLook frame;
    std::function<Shape(Point centre, double size)> pattern;         // quiet motif on reels and panels
    std::function<Shape(Point centre, double w, double h)> lineBox;  // outline of a line box

    // Pictures by the names that the record gives them. They come last, and replace any usual one of that name.
    std::function<void(Gallery&, const SlotGame&)> more;

    std::vector<Symbol> letters() const;

    Hue glass() const;       // of panels and bars
    Colour ground() const { return reels.value_or(base); }
    Hue fieldGlass() const;  // of the boxes sunk into them
    Rim rim(double width) const { return {metal, width}; }
};

constexpr double sceneWidth = 960, sceneHeight = 570;

// The games that have their art, whether they have a record or not.
const std::vector<SlotLook>& slotLooks();
const SlotLook* slotLook(std::string_view id);  // null for any other

struct GameLook;
SlotLook plainLook(const GameLook& tile);  // in its colours, without symbols

}  // namespace art
