// Plays the client in a window: as fast as it goes, but at the pace of a display while something loads.
#pragma once

#include "engine/Application.h"
#include "tour/World.h"

#include <functional>
#include <string_view>
#include <vector>

class Player {
public:
    Player();  // stands in the lobby

    void picture();
    void pictures(double seconds);
    void until(const std::function<bool()>& reached);  // thrown if that doesn't come
    void enter(std::string_view game);
    void leave();

    std::vector<double> times;  // milliseconds of this thread that each picture took

private:
    Application window;

public:
    World world;
};

void drawPacksFor(std::string_view game);  // what the player needs, the lobby's included
