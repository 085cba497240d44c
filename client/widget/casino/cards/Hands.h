// The server's data about a round of cards. The client applies no rules to them.
#pragma once

#include <array>
#include <string>
#include <vector>

namespace tables {

// News about the shoe, shown before the next deal.
struct ShoeNews {
    std::vector<std::string> cutoffcard = {};  // for a new shoe: the card turned up, then the burnt cards; else empty
    bool blackCard = false;                    // the next round is the shoe's last
};

struct Hands {
    std::array<std::vector<std::string>, 2> cards = {};  // the codes of each side's cards; sides in the record's order
    std::array<int, 2> points = {};
    std::string winner = {};
    ShoeNews shoe = {};
};

}  // namespace tables
