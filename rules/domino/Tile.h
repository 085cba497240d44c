// A domino of the double-six set, as rules see it.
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

// The name of a tile on the wire, and of its picture: "3_5".
std::string nameOf(Tile);
std::optional<Tile> tileNamed(std::string_view name);
std::optional<Tiles> tilesNamed(std::string_view names);  // "3_5 0_0"; nothing when one of them is no tile

int pipsOf(std::span<const Tile>);

}  // namespace rules::domino
