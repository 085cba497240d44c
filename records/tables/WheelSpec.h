// The parts of a record that only roulettes have: the wheel, and the strip of the latest numbers.
#pragma once

#include <string>
#include <vector>

#include "records/Assets.h"

namespace tables {

// `pockets` lists the numbers clockwise from the top. The first pocket is green, then red and black take turns.
struct WheelSpec {
    std::vector<int> pockets;
    double           ballScale = 0.35;
    Art              marker = {"chess", 55, 55};  // falls on the winning number
    // `rest` is the ball's distance from the wheel's middle at the end. If the ball drops far before its pocket, its
    // landing takes only `farShare` of the usual time.
    double           rest = 150, farShare = 1;
    Art              ring = {"number", 440, 440};  // the only part of the wheel that turns
    Art              bowl = {"inside_wood", 600, 600}, ball = {"ball2", 60, 60}, rim = {"outside_wood", 640, 640};
    bool             halfBackOnZero = false;            // if zero wins, even-money bets get half of their amount back
    Art              shield = {"winner_", 280, 280};    // lies under the winning number, in the pocket's colour
    Art              ray = {"winner_ray", 350, 90};     // reaches from the wheel's middle to the ball
    Art              glow = {"winner_glow", 120, 120};  // lies behind the wheel, in the pocket's colour
};

enum class Colour { green, red, black };

Colour colourOf(const WheelSpec& wheel, int number);
std::string shieldOf(const WheelSpec& wheel, Colour colour);

struct StripSpec {
    int    slots = 0;
    Art    background = {"history", 892, 65}, newest = {"history_new", 100, 65};
    Spot   at = {50, 72};
    Area   first = {15, 5, 70, 55};   // the place of the newest number
    double second = 115, pitch = 78;  // the place of the second number, and the distance to each further one
    int    fontSize = 45;
};

// A row of numbers on panels in the colours of their pockets.
struct PocketRowSpec {
    int    slots = 15;
    Spot   at = {50, 72};
    Art    background = {"history", 812, 64};  // lies behind the older numbers
    double backgroundX = 80;
    Art    panels[3] = {{"green", 60, 60}, {"red", 60, 60}, {"black", 60, 60}};  // in the order of `Colour`
    int    fontSize = 45;
};

Area boxOf(const PocketRowSpec&, int slot);  // slot 0 is that of the newest number

struct TableSpec;
void addAssets(AssetList&, const WheelSpec&, const TableSpec&);
void addAssets(AssetList&, const StripSpec&, const TableSpec&);
void addAssets(AssetList&, const PocketRowSpec&, const TableSpec&);

}  // namespace tables
