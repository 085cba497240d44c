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
    Hue glass;      // of plates, panels and card backs; from the tile's colour unless the game sets it
    Drawing scene;  // the whole table

    std::function<void(Figure&, tables::Onlooker::Mood)> companion = {};  // an onlooker, in stage coordinates

    // Its words by their keys, "rules" among them. They may replace the usual ones.
    std::map<std::string_view, Texts> words = {};
    std::function<void(Gallery&)> more = {};  // adds its own pictures; each replaces the usual one of the same name
};

Gallery hostGallery(const multiplayer::HostSpec&);

void guestFace(cairo_t* c, int number, const Tones& rim);  // on 64 x 64 units

}  // namespace art
