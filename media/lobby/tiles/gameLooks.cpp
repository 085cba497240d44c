// Title, colours, metal and motif of every game, as its tile shows them. Slots and tables keep theirs with their art.
#include "media/banker/tiles.h"
#include "media/boards/tiles.h"
#include "media/fourd/Tile.h"
#include "media/lobby/heroes/Heroes.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/multiplayer/HostLook.h"
#include "media/poker/tiles.h"
#include "media/slots/tiles.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/dice/tiles.h"
#include "media/tables/roulette/tiles.h"

namespace art {

static std::vector<GameLook> otherGames() {
    return {
        {"roulette_36", "Roulette", 0x24a566, 0xf4e6a0, metal::gold, salonWheel, typeface::history},
        {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, sailWheel, typeface::sport},
        {"roulette_36b", "Rosewood Roulette", 0xc4617a, 0xffd0c0, metal::roseGold, roseWheel, typeface::romance},
        {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, sunMoonWheel, typeface::myth},
        {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, clockWheel, typeface::saloon},
        roulette_36_syncres::tile(),
        lotteryTile(),
    };
}

const std::vector<GameLook>& gameLooks() {
    static const auto all = [] {
        std::vector<GameLook> looks = otherGames();
        for (const GameLook& slot : slotTiles()) looks.push_back(slot);
        for (const GameLook& table : cardTiles()) looks.push_back(table);
        for (const GameLook& table : diceTiles()) looks.push_back(table);
        for (const GameLook& table : bankerTiles()) looks.push_back(table);
        for (const GameLook& game : pokerTiles()) looks.push_back(game);
        for (const GameLook& board : boardTiles()) looks.push_back(board);
        for (const GameLook& table : hostTiles()) looks.push_back(table);
        return looks;
    }();
    return all;
}

}  // namespace art
