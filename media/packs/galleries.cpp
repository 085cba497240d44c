#include "media/packs/galleries.h"

#include "media/boards/BoardArt.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/promotions/bonusGallery.h"
#include "media/slots/sketches.h"
#include "media/tables/TableArt.h"
#include "records/Brand.h"
#include "records/catalogue.h"

#include <map>
#include <mutex>

namespace {

art::Gallery gameGallery(const boards::BoardSpec& spec) { return art::boardGallery(spec); }

art::Gallery gameGallery(const slots::SlotSpec& spec) { return slotGallery(spec, art::lookFor(spec)); }

art::Gallery gameGallery(const tables::TableSpec& spec) { return art::tableGallery(spec); }

art::Gallery newGallery(const Edition& edition) {
    if (edition.bonus) return art::bonusGallery(*edition.bonus);
    if (edition.game.empty()) return brandGallery(art::brandLook(edition.brand));
    const GameRecord* game = gameOfPack(edition.game);
    return game ? game->visit([](const auto& spec) { return gameGallery(spec); }) : art::Gallery{};
}

}  // namespace

Edition tileEdition(std::string language) { return {std::move(language), std::string(brandOf("").id)}; }

// Built when it is first asked for, and kept.
const art::Gallery& galleryOf(const Edition& edition) {
    static std::mutex mutex;
    static std::map<std::string, art::Gallery> galleries;
    const std::string owner(edition.bonus ? edition.bonus->title : edition.game.empty() ? edition.brand : edition.game);
    const std::lock_guard lock(mutex);
    const auto known = galleries.find(owner);
    return known != galleries.end() ? known->second : galleries.emplace(owner, newGallery(edition)).first->second;
}
