// Everything that makes one card table look different from the next: each file in games/ has a `tile` and a `look`.
#pragma once

#include "media/lobby/tiles/GameTile.h"
#include "media/tables/Croupier.h"
#include "media/tables/TableLook.h"

#include <map>

namespace art {

struct CardLook {
    TableLook table;
    Hue back;        // of its cards
    Hue ground;      // of what belongs to no side
    Hue sides[2];    // left and right
    Hue tie;
    std::function<void(Layer& stage)> scene;  // room and cloth, in the stage's coordinates

    // What areas, banners, badges and beads are made of. With a large `corner` it may be a disc.
    void (*surface)(cairo_t* c, const Area& area, double corner, const Hue& hue);

    std::map<std::string_view, Drawing> emblems = {};  // by their keys; each in the size that the record gives it
    std::map<std::string_view, std::function<void(cairo_t* c, Luck luck)>> onlookers = {};  // by their keys; each in the size that the record gives it
    // What falls from a winner's lamp on its field: it begins at the middle of the upper edge, and has its full width at the foot.
    void (*beam)(cairo_t* c, Size size) = nullptr;
    void (*blazon)(cairo_t* c, std::string_view bet, Size size) = nullptr;  // on a field, behind its name and the chips
    std::vector<CardLook> otherTables = {};       // of a shared game
};

// In the tile's metal. `cloth` and `shade` give the glass of its panels, `accent` the light of what wins. `face`
// replaces the tile's typeface where that is hard to read in small words.
inline TableLook tableLookOf(const GameLook& tile, Rail rail, Colour cloth, Colour shade, Colour accent, const Typeface* face = nullptr) {
    return {tile.id, cloth, shade, accent, &tile.metal, std::move(rail), {}, face ? *face : tile.face};
}

const CardLook* cardLook(std::string_view id);  // null: it isn't a card table

}  // namespace art
