// What the server says of a round of cards. The client applies no rule of the game to it.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace tables {

// What is shown before the next deal.
struct ShoeNews {
    std::vector<std::string> cutoffcard = {};  // of a new shoe: the card turned up, then those burnt; else empty
    bool blackCard = false;                    // the shoe's last hand comes
};

struct Hands {
    std::array<std::vector<std::string>, 2> cards = {};  // codes, side by side as in the table's record
    std::array<int, 2> points = {};
    std::string winner = {};
    ShoeNews shoe = {};
};

}  // namespace tables
