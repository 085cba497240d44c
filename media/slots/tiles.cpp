#include "media/slots/tiles.h"

#include <algorithm>

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/slots/games.list"
#undef EACH

// Slots that lobbies announce before they are drawn. A game's own folder takes the place of its row.
static std::vector<GameLook> announcedSlots() {
    return {
        {"slot_marrovex", "Winged Lamplighters", 0xa83c34, 0x7cdcff, metal::brass, emblem::slotMachine},
        {"slot_ivrendal", "Woolly Colossus", 0x5c40bc, 0xff6e5c, metal::brass, emblem::slotMachine},
    };
}

const std::vector<GameLook>& slotTiles() {
    static const auto all = [] {
        std::vector<GameLook> tiles{
#define EACH(game) game::tile(),
#include "media/slots/games.list"
#undef EACH
        };
        for (const GameLook& announced : announcedSlots())
            if (std::ranges::count(tiles, announced.id, &GameLook::id) == 0) tiles.push_back(announced);
        return tiles;
    }();
    return all;
}

}  // namespace art
