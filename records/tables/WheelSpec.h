// What only the roulettes have: the wheel, and the strip of its latest numbers.
#pragma once

#include <string>
#include <vector>

#include "records/Assets.h"

namespace tables {

// The pockets in their order, clockwise from the top. The first is green; from there on red and black take turns.
struct WheelSpec {
    std::vector<int> pockets;
    double           ballScale = 0.35;
    Art              marker = {"chess", 55, 55};     // falls on the winning number
    double           rest = 150, farShare = 1;       // where the ball comes to rest; how long it takes from far away
    Art              ring = {"number", 440, 440};    // the only part that turns
    Art              bowl = {"inside_wood", 600, 600}, ball = {"ball2", 60, 60}, rim = {"outside_wood", 640, 640};
    bool             halfBackOnZero = false;         // a zero returns half of even-money bets
    Art              shield = {"winner_", 280, 280}; // by its pocket's colour, under the number that has won
    Art              ray = {"winner_ray", 350, 90};  // from the wheel's middle to the ball
    Art              glow = {"winner_glow", 120, 120};  // behind the wheel, in the pocket's colour
};

enum class Colour { green, red, black };

Colour colourOf(const WheelSpec& wheel, int number);
std::string shieldOf(const WheelSpec& wheel, Colour colour);

struct StripSpec {
    int  slots = 0;
    Art  background = {"history", 892, 65}, newest = {"history_new", 100, 65};
    Spot at = {50, 72};
    Area first = {15, 5, 70, 55};        // the newest number
    double second = 115, pitch = 78;     // where the older ones begin, and how far apart they stand
    int  fontSize = 45;
};

// Numbers on panels in their pockets' colours.
struct PocketRowSpec {
    int    slots = 15;
    Spot   at = {50, 72};
    Art    background = {"history", 812, 64};  // behind the older ones
    double backgroundX = 80;
    Art    panels[3] = {{"green", 60, 60}, {"red", 60, 60}, {"black", 60, 60}};  // by `Colour`
    int    fontSize = 45;
};

Area boxOf(const PocketRowSpec&, int slot);  // the newest is the first

struct TableSpec;
void addAssets(AssetList&, const WheelSpec&, const TableSpec&);
void addAssets(AssetList&, const StripSpec&, const TableSpec&);
void addAssets(AssetList&, const PocketRowSpec&, const TableSpec&);

}  // namespace tables
