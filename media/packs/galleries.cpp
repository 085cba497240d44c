#include "media/packs/galleries.h"

#include "media/lobby/brandGallery.h"
#include "media/slots/Machine.h"
#include "media/tables/TableArt.h"

#include <map>
#include <mutex>

namespace {

art::Gallery newGallery(const Edition& edition) {
    if (edition.game.empty()) return brandGallery(art::brandLook(edition.brand));
    const slots::SlotSpec* slot = slots::find(edition.game);
    const art::SlotLook*   machine = art::slotLook(edition.game);
    if (slot && machine) return slotGallery(*slot, *machine);
    const tables::TableSpec* table = tables::find(edition.game);
    const art::TableLook*    cloth = art::tableLook(edition.game);
    if (table && cloth) return tableGallery(*table, *cloth);
    return {};
}

}  // namespace

// Built when it is first asked for, and kept.
const art::Gallery& galleryOf(const Edition& edition) {
    static std::mutex                          mutex;
    static std::map<std::string, art::Gallery> galleries;
    const std::string                          owner = edition.game.empty() ? edition.brand : edition.game;
    const std::lock_guard                      lock(mutex);
    const auto                                 known = galleries.find(owner);
    return known != galleries.end() ? known->second : galleries.emplace(owner, newGallery(edition)).first->second;
}
