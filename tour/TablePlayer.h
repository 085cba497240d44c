// A player at a betting table: what his fingers do there, and what he sees.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "tour/World.h"

class TablePlayer {
public:
    TablePlayer(World& world, std::string table) : world(world), table(std::move(table)) {}

    bool enter();  // from the lobby; the rules lie over the table then
    bool startPlaying();
    bool press(std::string_view key);  // the button that carries this text
    void place(std::string_view area, int chips = 1);
    void hold(std::string_view area);

    bool betting() const;
    Money shown() const;    // as his balance
    Money balance() const;  // by the operator's books

private:
    tables::BetAreas* areas() const { return world.find<tables::BetAreas>(); }
    void touch(std::string_view area, double seconds);

    World& world;
    const std::string table;
};
