// A domino of the double-six set, for the rules of games.
#pragma once

#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace rules::domino {

struct Tile {
    int low = 0, high = 0;  // the pips of its two halves

    int pips() const { return low + high; }
    bool operator==(const Tile&) const = default;
};

using Tiles = std::vector<Tile>;

Tiles allTiles();  // all 28 of the set

// A tile's name in requests, replies and names of pictures, such as "3_5".
std::string nameOf(Tile);
std::optional<Tile> tileNamed(std::string_view name);
std::optional<Tiles> tilesNamed(std::string_view names);  // such as "3_5 0_0"; nothing if one of them is no tile

int pipsOf(std::span<const Tile>);

}  // namespace rules::domino
