/*
 * Looks up who draws a picture, a clip or a font, and wraps the answer in functions that need only
 * a cairo context. An edition with a game is served from that game's gallery, which is built on
 * demand and kept; an edition without one is served from the lobby catalogue. The functions refer
 * to the drawing code inside the gallery or the catalogue, so these must outlive them.
 */
#include "media/packs/drawings.h"

#include "media/lobby/Catalogue.h"
#include "media/slots/Machine.h"
#include "media/tables/TableArt.h"

#include <mutex>

namespace {

art::Gallery newGallery(const std::string& game) {
    const slots::SlotSpec* slot = slots::find(game);
    const art::SlotLook*   machine = art::slotLook(game);
    // A gallery needs both the rules of the game and its look. A game that has only one of the two
    // goes on to the next kind, and in the end gets an empty gallery.
    if (slot && machine) return slotGallery(*slot, *machine);
    const tables::TableSpec* table = tables::find(game);
    const art::TableLook*    cloth = art::tableLook(game);
    if (table && cloth) return tableGallery(*table, *cloth);
    return {};
}

// Built when it is first asked for, and kept. Empty for a game without art.
const art::Gallery& galleryOf(const std::string& game) {
    static std::mutex                          mutex;
    static std::map<std::string, art::Gallery> galleries;
    // The lock is held while a gallery is built, so no game is built twice, but requests for other
    // games wait too. The returned reference stays valid after the lock is released, since a
    // std::map doesn't move its elements when others are added.
    const std::lock_guard                      lock(mutex);
    const auto                                 known = galleries.find(game);
    return known != galleries.end() ? known->second : galleries.emplace(game, newGallery(game)).first->second;
}

art::Drawing inGame(const art::Gallery::Work& work, Extent size, const std::string& language, int frame) {
    // Only the drawing function is held by reference. Size, language and frame are copied, so the
    // caller's edition may be gone when this runs.
    return [&draw = work.draw, size, language, frame](cairo_t* c) {
        draw(c, {{size.width, size.height}, language, frame});
    };
}

art::Order orderOf(const Edition& edition, Extent size) {
    return {art::brandLook(edition.brand), edition.language, {size.width, size.height}};
}

}  // namespace

art::Drawing drawingOf(std::string_view key, Extent size, const Edition& edition) {
    if (!edition.game.empty()) {
        const auto* work = galleryOf(edition.game).find(key);
        return work ? inGame(*work, size, edition.language, 0) : art::Drawing();
    }
    const auto& pictures = art::lobbyCatalogue().pictures;
    const auto  found = pictures.find(key);
    if (found == pictures.end()) return {};
    return [&draw = found->second, order = orderOf(edition, size)](cairo_t* c) { draw(c, order); };
}

std::vector<art::Drawing> framesOf(std::string_view prefix, Extent size, const Edition& edition) {
    std::vector<art::Drawing> frames;
    if (!edition.game.empty()) {
        const auto* work = galleryOf(edition.game).find(prefix);
        // An unknown prefix gives null, which ends the loop before it starts, so the result is
        // empty.
        for (int frame = 0; work && frame < work->frames; ++frame)
            frames.push_back(inGame(*work, size, edition.language, frame));
        return frames;
    }
    const auto& clips = art::lobbyCatalogue().clips;
    const auto  found = clips.find(prefix);
    // The comparison with end() comes first, so an unknown prefix is never dereferenced and gives
    // no frames.
    for (int frame = 0; found != clips.end() && frame < found->second.frames; ++frame)
        frames.push_back([&clip = found->second, order = orderOf(edition, size), frame](cairo_t* c) {
            clip.draw(c, order, frame);
        });
    return frames;
}

const art::PaintedFont* paintedFont(std::string_view name, const Edition& edition) {
    return edition.game.empty() ? nullptr : galleryOf(edition.game).findFont(name);
}
