// The look of a table on the game server. A game's folder in games/ defines `TileLook tile()` (the game's tile in the
// lobby) and `void dress(MultiplayerLook&)`, in the namespace `art::<id of the game>`.
#pragma once

#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Gallery.h"
#include "media/paint/Texts.h"
#include "records/tables/Onlooker.h"

namespace multiplayer {
struct MultiplayerSpec;
}

namespace art {

struct MultiplayerLook {
    // The hue of plates, panels and card backs; `dress` may replace the usual one, which comes from the tile's colour.
    Hue panelHue;
    Drawing scene;  // the whole table with its surroundings

    // Draws a figure that watches the game, in stage coordinates.
    std::function<void(Figure&, tables::Onlooker::Mood)> companion = {};

    // The game's own words by their keys. The text "rules" is required. A word replaces the usual word with the same
    // key.
    std::map<std::string_view, Texts> words = {};
    // Adds the game's own pictures. A picture replaces the usual picture with the same name.
    std::function<void(Gallery&)> more = {};
};

Gallery multiplayerGallery(const multiplayer::MultiplayerSpec&);

void guestFace(cairo_t* c, int number, const Tones& rim);  // drawn on a field of 64 x 64 units

}  // namespace art
