// A test fixture with a player at a table whose bets have just opened.
#pragma once

#include "tour/tables/Play.h"

#include <gtest/gtest.h>

struct AtTable : testing::Test {
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    TablePlayer player;
    const TablePlay play = playOf(player.spec);
    const std::string draw{player.spec.draw}, anyArea = play.rounds.front().bets.front().area;

    explicit AtTable(std::string_view table = "roulette_36") : player(world, table) {
        world.enterLobby();
        player.spec.clock ? player.enterAt(0) : player.enter();
        player.startPlaying(play.meanwhile);
    }
    bool opensAgain() {
        return world.runUntil([&] { return player.betting(); }, 60);
    }
};
