/*
 * Finds a game's features by its id. The list is expanded twice, first to declare each game's
 * `describe`, then to compare the id with each name.
 */
#include "media/slots/SlotFeatures.h"

namespace art {

#define EACH(game) namespace features::game { SlotFeatures describe(); }
#include "media/slots/features.list"
#undef EACH

// An id that isn't in the list gets empty features, not an error.
SlotFeatures featuresOf([[maybe_unused]] std::string_view id) {
#define EACH(game) if (id == #game) return features::game::describe();
#include "media/slots/features.list"
#undef EACH
    return {};
}

void addCellClip(Gallery& gallery, const slots::CellClip& clip, const SymbolArt& art, int frames) {
    // With 10 frames, a loop shows phases 0 to .9, a clip that is played once .1 to 1.
    gallery.addClip(clip.clip, frames, [=, first = clip.end == slots::CellClip::loops ? 0. : 1.](cairo_t* c, const Wanted& wanted) {
        symbolAt(c, art, (first + wanted.frame) / frames, wanted.size);
    });
}

}  // namespace art
