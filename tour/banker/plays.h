// Scripted rounds against the banker, and what the table must show when they are over.
#pragma once

#include "tour/banker/BankerPlayer.h"

struct HandSeen {
    std::string box, pieces, values;
    std::string banners = {};
};

struct BankerPlay {
    std::string name, pieces;        // in dealing order
    std::vector<std::string> boxes;  // the boxes with a bet, each a chip of 500
    std::vector<BankerTurn> turns;
    std::vector<HandSeen> hands;
    Money staked, back;
    bool pictured = false;
};

// The first of these rounds is won on box 2 alone.
const std::vector<BankerPlay>& playsOf(const banker::BlackjackSpec&);
const std::vector<BankerPlay>& playsOf(const banker::DominoSpec&);
const std::vector<BankerPlay>& playsOf(const banker::BankerSpec&);
