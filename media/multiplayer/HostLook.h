// What makes one table on the game server look different from the next. A game's folder in games/ defines, in the
// namespace `art::<its id>`, `GameLook tile()` and `void dress(HostLook&)`.
#pragma once

#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Gallery.h"
#include "media/paint/Texts.h"
#include "records/tables/Onlooker.h"

namespace multiplayer {
struct HostSpec;
}

namespace art {

struct HostLook {
    Hue glass;      // of plates, panels and card backs; at first from the tile's colour
    Drawing scene;  // the whole table

    std::function<void(Figure&, tables::Onlooker::Mood)> companion = {};  // sits at the table, drawn in its units

    // Its words by their keys, "rules" among them. They may replace the usual ones.
    std::map<std::string_view, Texts> words = {};
    std::function<void(Gallery&)> more = {};  // its own pictures; they replace any usual one of their name
};

Gallery hostGallery(const multiplayer::HostSpec&);

void guestFace(cairo_t* c, int number, const Tones& rim);  // 64 x 64

}  // namespace art
