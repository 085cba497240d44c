// Plays the client in a window: as fast as it goes, but at the pace of a display while something loads.
#pragma once

#include "engine/Application.h"
#include "tour/World.h"

#include <functional>
#include <string_view>
#include <vector>

struct Player {
    static constexpr const char* brand = "tolvane_my_kiosk";

    Player();  // stands in the lobby

    void picture();
    void pictures(double seconds);
    void until(const std::function<bool()>& reached);  // throws if it never comes to that
    void enter(std::string_view game);
    void leave();

    Application window;
    World world;
    std::vector<double> times;  // milliseconds of this thread that each picture took to draw
};

void drawPacksFor(std::string_view game);  // what the player needs, the lobby's included
