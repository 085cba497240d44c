/*
 * Adds the tiles of categories and games to a brand's gallery, along with the pictures that lie on
 * them. The drawings run later and look up their words then, so one entry serves all languages.
 * They hold references to the brand and to the tables of categories and games, which must outlive
 * them.
 */
#include "media/lobby/Badges.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/GameTile.h"
#include "records/skins/WalletLobbySkin.h"
#include "records/slots/jackpots.h"

namespace art {

void addTiles(Gallery& gallery, const BrandLook& brand) {
    for (const Category& category : categories()) {
        const std::string title = std::string("title_") + category.key;
        gallery.add(std::string("gameType_") + category.key, [&category, &brand, title](cairo_t* c, const Wanted& wanted) {
            categoryTile(c, category, wordsOf(title, wanted.language), trimOf(brand), wanted.size);
        });
        gallery.add(title, [&category, &brand, title](cairo_t* c, const Wanted& wanted) {
            categoryTitle(c, category, wordsOf(title, wanted.language), brand.face, wanted.size);
        });
    }
    for (const TileLook& game : tileLooks()) {
        const slots::SlotSpec* slot = slots::find(game.id);
        // A game that isn't in the table of slots gives null and counts as one without a jackpot.
        // This is settled once here and kept by value in the drawing.
        const bool paysJackpot = slot && slots::paysJackpot(*slot, slots::Role::grand);
        gallery.add(game.id, [&game, paysJackpot](cairo_t* c, const Wanted& wanted) {
            gameTile(c, titledIn(wanted.language, game), paysJackpot, wanted.size);
        });
        // The same game has a second, larger picture, whose name is its id behind the folder's
        // name.
        gallery.add(std::string(bigTileFolder) + game.id, [&game](cairo_t* c, const Wanted& wanted) {
            bigGameTile(c, titledIn(wanted.language, game), wanted.size);
        });
    }

    // Pictures that lie on a game's tile.
    gallery.add("icon_jackpotBg", [](cairo_t* c, const Wanted& wanted) { jackpotPlate(c, wanted.size); });
    gallery.add("comingsoon", [](cairo_t* c, const Wanted& wanted) {
        comingSoonRibbon(c, wordsOf("comingsoon", wanted.language), wanted.size);
    });
    gallery.add("maintenance", [](cairo_t* c, const Wanted& wanted) {
        maintenancePlate(c, wordsOf("maintenance", wanted.language), wanted.size);
    });
}

}  // namespace art
