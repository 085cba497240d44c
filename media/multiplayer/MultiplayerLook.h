// What differs between the looks of the tables on the game server. A game's folder in games/ defines `GameLook tile()`
// and `void dress(MultiplayerLook&)`, in the namespace `art::<id of the game>`.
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
    Hue glass;      // the hue of plates, panels and card backs; empty: derived from the tile's colour
    Drawing scene;  // the whole table with its surroundings

    std::function<void(Figure&, tables::Onlooker::Mood)> companion = {};  // draws an onlooker, in stage coordinates

    // The game's own words by their keys. "rules" must be among them. Words of the same key replace the usual ones.
    std::map<std::string_view, Texts> words = {};
    // Adds the game's own pictures; pictures of the same name replace the usual ones.
    std::function<void(Gallery&)> more = {};
};

Gallery multiplayerGallery(const multiplayer::MultiplayerSpec&);

void guestFace(cairo_t* c, int number, const Tones& rim);  // on 64 x 64 units

}  // namespace art
