/*
 * Chooses the code that builds a gallery and keeps each result for as long as the program runs.
 * galleryOf looks in its map first and calls newGallery on a miss; that tries the promotion, then
 * the brand, and then the game whose pack is named. For a game, the type of its spec selects one
 * of the gameGallery overloads.
 */
#include "media/packs/galleries.h"

#include "media/banker/BankerArt.h"
#include "media/boards/BoardArt.h"
#include "media/fourd/FourDLook.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/promotions/bonusGallery.h"
#include "media/multiplayer/MultiplayerLook.h"
#include "media/poker/PokerArt.h"
#include "media/slots/sketches.h"
#include "media/tables/TableArt.h"
#include "records/Brand.h"
#include "records/catalogue.h"

#include <algorithm>
#include <map>
#include <mutex>

namespace {

art::Gallery gameGallery(const banker::BankerSpec& spec) { return art::bankerGallery(spec); }

art::Gallery gameGallery(const poker::PokerSpec& spec) { return art::pokerGallery(spec); }

art::Gallery gameGallery(const slots::SlotSpec& spec) { return slotGallery(spec, art::lookFor(spec)); }

art::Gallery gameGallery(const fourd::FourDSkin& skin) { return art::fourDGallery(skin); }

art::Gallery gameGallery(const multiplayer::MultiplayerSpec& spec) { return art::multiplayerGallery(spec); }

// A shared game may have several tables, each with its own pictures and its own pack.
art::Gallery gameGallery(const tables::TableSpec& spec, std::size_t table) { return art::tableGallery(spec, table); }
art::Gallery gameGallery(const boards::BoardSpec& spec, std::size_t table) { return art::boardGallery(spec, table); }
// Catches the specs that have no use for a table number and passes them to the overloads above.
// For tables and boards the two overloads before this one win, since they aren't templates.
art::Gallery gameGallery(const auto& spec, std::size_t) { return gameGallery(spec); }

art::Gallery newGallery(const Edition& edition) {
    if (edition.bonus) return art::bonusGallery(*edition.bonus);
    if (edition.game.empty()) return brandGallery(art::brandLook(edition.brand));
    const GameRecord* game = gameOfPack(edition.game);
    if (!game) return {};
    // The position of the pack in the game's list is the number of the table: the first pack gives
    // 0, the second 1.
    const auto table = std::size_t(std::ranges::find(game->packs, edition.game) - game->packs.begin());
    return game->visit([table](const auto& spec) { return gameGallery(spec, table); });
}

}  // namespace

// The game stays empty, so galleryOf looks for tiles in the gallery of a brand.
Edition tileEdition(std::string language) { return {std::move(language), std::string(brandOf("").id)}; }

// Creates a gallery when it is first needed, and keeps it.
const art::Gallery& galleryOf(const Edition& edition) {
    static std::mutex mutex;
    static std::map<std::string, art::Gallery> galleries;
    // The order of these choices must match newGallery. The language isn't part of the key, so
    // editions that differ only in language share a gallery. Titles, brands and packs share one
    // map, so their names must differ.
    const std::string owner(edition.bonus ? edition.bonus->title : edition.game.empty() ? edition.brand : edition.game);
    const std::lock_guard lock(mutex);
    const auto known = galleries.find(owner);
    return known != galleries.end() ? known->second : galleries.emplace(owner, newGallery(edition)).first->second;
}
