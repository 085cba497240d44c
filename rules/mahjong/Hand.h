// What a player holds, how far it is from winning, and what it scores.
#pragma once

#include "rules/mahjong/Tile.h"

#include <array>

namespace rules::mahjong {

struct Meld {
    enum Kind { chow, pung, kong } kind;
    Tile tile;  // of a chow the lowest

    bool operator==(const Meld&) const = default;
    Tiles tiles() const;
};
using Melds = std::vector<Meld>;

inline constexpr int leastFan = 5, mostFan = 10;

struct Fans {
    enum Part { animals, faces, flowers, kongs, dragons, ownWind, allPungs, dotsOnly, parts };
    std::array<int, parts> of{};

    int total() const;  // at most `mostFan`
};

struct Hand {
    Tiles tiles = {};  // concealed, in any order
    Melds melds = {};  // laid down
    Tiles bonus = {};
    int wind = 0;  // his own, from the east

    // The shortest way to four sets and a pair of at least so many fan; of equal ones that which scores most.
    struct Way {
        int missing;  // tiles; 0 is a complete hand
        Fans fans;
        Tiles spare;  // what it has no use for
    };
    std::optional<Way> wayTo(int fan, int mostMissing = 14) const;
    std::optional<Fans> win() const;  // of a hand that may be declared
};

}  // namespace rules::mahjong
