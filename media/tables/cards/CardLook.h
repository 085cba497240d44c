// The look of a card table. Each file in games/ defines a `tile` and a `look`.
#pragma once

#include "media/lobby/tiles/GameTile.h"
#include "media/tables/TablePerson.h"
#include "media/tables/TableLook.h"

#include <map>

namespace art {

struct CardLook {
    TableLook table;
    Hue back;        // colours of the cards' backs
    Hue ground;      // colours of what both sides share: the three fields of dragon tiger, the disc with the points, the rules
    Hue sides[2];    // colours of the left side and the right side
    Hue tie;
    std::function<void(Layer& stage)> scene;  // room and cloth, in stage coordinates

    // Draws the surface of fields, banners, badges and beads. `corner` is the radius of the area's corners. For badges and
    // beads it is half their height, so they are discs.
    void (*surface)(cairo_t* c, const Area& area, double corner, const Hue& hue);

    // Drawings by the keys of their pictures, each in the size that the record gives.
    std::map<std::string_view, Drawing> emblems = {};
    // Drawings of onlookers by the keys of their pictures, each in the size that the record gives.
    std::map<std::string_view, std::function<void(cairo_t* c, Luck luck)>> onlookers = {};
    // Draws the light that falls on a winner's field. The light begins in the middle of the upper edge, and fills the
    // whole width at the lower edge.
    void (*beam)(cairo_t* c, Size size) = nullptr;
    // Drawn on a bet's field, behind the bet's name and the chips.
    void (*blazon)(cairo_t* c, std::string_view bet, Size size) = nullptr;
    std::vector<CardLook> otherTables = {};       // the looks of a shared game's further tables
};

// Makes a look from the game's tile, with the tile's metal. `cloth` and `shade` also colour the panels, and `accent`
// colours the light of wins. `face` replaces the tile's typeface if small words are hard to read in it.
inline TableLook tableLookOf(const TileLook& tile, Rail rail, Colour cloth, Colour shade, Colour accent, const Typeface* face = nullptr) {
    return {tile.id, cloth, shade, accent, &tile.metal, std::move(rail), {}, face ? *face : tile.face};
}

const CardLook* cardLook(std::string_view id);  // null: the game isn't a card table

}  // namespace art
