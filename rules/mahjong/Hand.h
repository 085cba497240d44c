// A player's tiles, how far they are from winning, and their score.
#pragma once

#include "rules/mahjong/Tile.h"

#include <array>

namespace rules::mahjong {

struct Meld {
    enum Kind { chow, pung, kong } kind;
    Tile tile;  // the tile of the set; for a chow, the lowest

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
    Tiles tiles = {};  // the concealed tiles, in any order
    Melds melds = {};  // the sets that are laid down
    Tiles bonus = {};
    int wind = 0;  // the player's own wind, counted from the east

    // The shortest way to four sets and a pair that score at least `fan`. If several are equally short, the one with
    // the highest score.
    struct Way {
        int missing;  // the number of missing tiles; 0: the hand is complete
        Fans fans;
        Tiles spare;  // tiles that aren't needed
    };
    std::optional<Way> wayTo(int fan, int mostMissing = 14) const;
    std::optional<Fans> win() const;  // the hand's score, or nothing if it can't win yet
};

}  // namespace rules::mahjong
