#include "media/slots/tiles.h"

#include <algorithm>

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/slots/games.list"
#undef EACH

// Slots that lobbies announce before they are drawn. A game's own folder takes the place of its row.
static std::vector<GameLook> announcedSlots() {
    return {
        {"slot_harrowel", "Candlebat Manor", 0x3c1458, 0xff9a2e, metal::seaSilver, emblem::slotMachine},
        {"slot_fennoric", "Bullfrog Ballroom", 0x5e1f54, 0xc8f04a, metal::brass, emblem::slotMachine},
        {"slot_delvarosk", "Squall and Squid", 0x24363e, 0xff8a1e, metal::steel, emblem::slotMachine},
        {"slot_sarvenith", "Cinderscale Keep", 0x7c1408, 0xffb428, metal::iron, emblem::slotMachine},
        {"slot_balvessor", "Ricegold Banner", 0xa43012, 0xf6e4b4, metal::gold, emblem::slotMachine},
        {"slot_palvorin", "Toyshop Snapshot", 0xa82a62, 0x7ff0d0, metal::seaSilver, emblem::slotMachine},
        {"slot_brennark", "Torchlight Banners", 0x3c4a1c, 0xf04a30, metal::oldBronze, emblem::slotMachine},
        {"slot_yennavor", "The Fourcoat Hare", 0x2a5cb8, 0xffa03a, metal::gold, emblem::slotMachine},
        {"slot_ovanthe", "Porcelain Aviary", 0x3a48a8, 0xffd2ea, metal::roseGold, emblem::slotMachine},
        {"slot_wystravel", "Three Sign Creek", 0x4c4438, 0xffca3a, metal::copper, emblem::slotMachine},
        {"slot_fravoskel", "Telegraph Gulch", 0x8a4416, 0xffe8b0, metal::iron, emblem::slotMachine},
        {"slot_jorrelin2", "Jorrelin's Night Cove", 0x1c2656, 0xffc25a, metal::seaSilver, emblem::slotMachine},
        {"slot_helvarine", "Marmot Horn Meadow", 0x347a34, 0xff5a4c, metal::seaSilver, emblem::slotMachine},
        {"slot_mornavelle", "Eclipse Court Masks", 0x221a6a, 0xffd254, metal::gold, emblem::slotMachine},
        {"slot_gorsaline", "Neon Gearshift", 0x161f33, 0xff2ecb, metal::chrome, emblem::slotMachine},
        {"slot_galdrift", "Four Against Fog", 0x0d5a6a, 0xffe9b8, metal::copper, emblem::slotMachine},
        {"slot_marrovex", "Winged Lamplighters", 0xa83c34, 0x7cdcff, metal::brass, emblem::slotMachine},
        {"slot_lamberosk", "Thunderjaw Nursery", 0x40660e, 0xff6c20, metal::oldBronze, emblem::slotMachine},
        {"slot_nistrell", "Praline Clocktower", 0x4e2412, 0xff9ab8, metal::gold, emblem::slotMachine},
        {"slot_emberlund", "Emberroof Shadows", 0x221c26, 0xff5c20, metal::iron, emblem::slotMachine},
        {"slot_ivrendal", "Woolly Colossus", 0x5c40bc, 0xff6e5c, metal::brass, emblem::slotMachine},
        {"slot_tavrenic", "Stormdrum Valley", 0x34424e, 0xfff04c, metal::oldBronze, emblem::slotMachine},
        {"slot_quillomar2", "Manta Pearl Fever", 0x0a68b0, 0xffd0e0, metal::seaSilver, emblem::slotMachine},
        {"slot_zelminor", "Midnight Gate Drums", 0x7c0e4c, 0xffd02c, metal::gold, emblem::slotMachine},
        {"slot_undravelplus", "Opera of Sleeves", 0x9c0e20, 0xffe8a6, metal::gold, emblem::slotMachine},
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
