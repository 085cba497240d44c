// What the server says of a round of cards. The client applies no rule of the game to it.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace tables {

// What is shown before the next deal.
struct ShoeNews {
    std::vector<std::string> cutoffcard = {};  // of a new shoe: the card turned up, then those burnt; else empty
    bool blackCard = false;                    // the next hand is the shoe's last
};

struct Hands {
    std::array<std::vector<std::string>, 2> cards = {};  // each side's card codes; sides in the record's order
    std::array<int, 2> points = {};
    std::string winner = {};
    ShoeNews shoe = {};
};

}  // namespace tables
