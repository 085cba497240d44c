/*
 * Joins the records of the different kinds of games into one list, built on the first call, and
 * finds a game by its id or by one of its packs. The list doesn't change afterwards, so the
 * pointers that the searches return stay valid.
 */
#include "records/catalogue.h"

#include "records/banker/BankerSpec.h"
#include "records/fourd/FourDSkin.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "records/Packs.h"
#include "records/boards/BoardSpec.h"
#include "records/poker/PokerSpec.h"
#include "records/slots/SlotSpec.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

static std::vector<std::string> packsOf(std::string_view game) {
    // A shared game such as runlight_wessomar_syncres has two packs; any other has one, named like
    // its id.
    if (game.ends_with("_syncres")) return {sharedTablePack(game, 0), sharedTablePack(game, 1)};
    return {std::string(game)};
}

const std::vector<GameRecord>& catalogue() {
    static const auto games = [] {
        std::vector<GameRecord> list;
        const auto add = [&](const auto& specs) {
            // The record isn't copied: the variant holds a pointer, and its type selects the
            // alternative.
            for (const auto* spec : specs) list.push_back({spec->id, packsOf(spec->id), spec});
        };
        add(slots::all());
        add(tables::all());
        add(banker::all());
        add(boards::all());
        add(poker::all());
        add(fourd::all());
        add(multiplayer::all());
        return list;
    }();
    return games;
}

const GameRecord* findGame(std::string_view id) {
    const auto found = std::ranges::find(catalogue(), id, &GameRecord::id);
    return found == catalogue().end() ? nullptr : &*found;
}

const GameRecord* gameOfPack(std::string_view pack) {
    for (const GameRecord& game : catalogue())
        if (std::ranges::find(game.packs, pack) != game.packs.end()) return &game;
    return nullptr;
}
