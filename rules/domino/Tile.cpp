/*
 * Builds the set of tiles and converts tiles to and from their names, rejecting whatever isn't a
 * tile of the set.
 */
#include "rules/domino/Tile.h"

#include <sstream>

namespace rules::domino {

Tiles allTiles() {
    Tiles tiles;
    for (int low = 0; low <= 6; ++low)
        for (int high = low; high <= 6; ++high) tiles.push_back({low, high});
    return tiles;
}

std::string nameOf(Tile tile) { return {char('0' + tile.low), '_', char('0' + tile.high)}; }

std::optional<Tile> tileNamed(std::string_view name) {
    if (name.size() != 3 || name[1] != '_') return std::nullopt;
    const Tile tile{name[0] - '0', name[2] - '0'};
    // With low at least 0, low <= high and high <= 6, both halves are in range. This also rejects
    // letters and reversed names such as "5_3".
    if (tile.low < 0 || tile.low > tile.high || tile.high > 6) return std::nullopt;
    return tile;
}

std::optional<Tiles> tilesNamed(std::string_view names) {
    Tiles tiles;
    std::istringstream words{std::string(names)};
    // Any white space separates names, and a text without names gives an empty list, not a
    // failure.
    for (std::string name; words >> name;) {
        const auto tile = tileNamed(name);
        if (!tile) return std::nullopt;
        tiles.push_back(*tile);
    }
    return tiles;
}

int pipsOf(std::span<const Tile> tiles) {
    int sum = 0;
    for (const Tile tile : tiles) sum += tile.pips();
    return sum;
}

}  // namespace rules::domino
