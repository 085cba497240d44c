// Plays the client in a window, as fast as possible, and measures each frame. Only while a pack loads, it draws no more
// than 60 frames a second, as on a display.
#pragma once

#include "engine/Application.h"
#include "tour/World.h"

#include <functional>
#include <string_view>
#include <vector>

struct Player {
    static constexpr const char* brand = "tolvane_my_kiosk";

    Player();  // logs in and waits for the lobby

    void drawFrame();
    void drawFor(double seconds);
    void until(const std::function<bool()>& reached);  // throws if this takes more than a minute
    void enter(std::string_view game);
    void leave();

    Application window;
    World world;
    std::vector<double> times;  // for each frame, the milliseconds that this thread took to draw it
};

void drawPacksFor(std::string_view game);  // draws all packs that the client loads on its way to this game
