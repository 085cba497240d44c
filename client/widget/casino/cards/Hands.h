// The server's data about a round at a card table. The client shows it and applies no rules.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace tables {

// News about the shoe, the box from which the cards are dealt. The news is shown before the next deal.
struct ShoeNews {
    // Only for a new shoe: the card that is turned up, and then the cards that are taken out of play.
    std::vector<std::string> cutoffcard = {};
    bool blackCard = false;  // true: the next round is the last one with this shoe
};

struct Hands {
    // The codes of the cards of both sides, in the record's order of sides.
    std::array<std::vector<std::string>, 2> cards = {};
    std::array<int, 2> points = {};
    std::string winner = {};
    ShoeNews shoe = {};
};

}  // namespace tables
