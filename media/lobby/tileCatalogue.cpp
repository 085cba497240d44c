/*
 * Fills a catalogue with the pictures of categories and games and of what lies on a game's tile. A
 * name leads to a function that draws when an order comes, taking words and size from that order.
 */
#include "media/lobby/Badges.h"
#include "media/lobby/Catalogue.h"
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/GameTile.h"

namespace art {

void addTiles(Catalogue& all) {
    for (const Category& category : categories()) {
        const std::string key = category.key, title = "title_" + key;
        // `title` is captured by value because it ends with this turn of the loop; `category`
        // refers to an entry of the table.
        all.pictures["gameType_" + key] = [&category, title](cairo_t* c, const Order& o) {
            categoryTile(c, category, o.words(title), o.size);
        };
        all.pictures[title] = [&category, title](cairo_t* c, const Order& o) {
            categoryTitle(c, category, o.words(title), o.size);
        };
    }
    // Storing under an existing name replaces the picture that was there.
    for (const GameLook& game : gameLooks())
        all.pictures[game.id] = [&game](cairo_t* c, const Order& o) { gameTile(c, game, o.size); };

    // What lies on a game's tile.
    all.pictures["icon_jackpotBg"] = [](cairo_t* c, const Order& o) { jackpotPlate(c, o.size); };
    all.pictures["comingsoon"] = [](cairo_t* c, const Order& o) { comingSoonRibbon(c, o.words("comingsoon"), o.size); };
    all.pictures["maintenance"] = [](cairo_t* c, const Order& o) {
        maintenancePlate(c, o.words("maintenance"), o.size);
    };
}

}  // namespace art
