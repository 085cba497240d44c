// The tiles of Malaysian mahjong for three players. The set has 84 tiles, and most kinds come four times.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::mahjong {

// The number of a kind of tile. The first sixteen kinds are those for pungs and chows, each four times in the set; then
// comes the joker, also four times, and then sixteen bonus tiles, each once.
using Tile = int;
inline constexpr Tile firstWind = 9, firstDragon = 13, joker = 16, firstBonus = 17, tileKinds = 33;

constexpr bool isDot(Tile tile) { return tile < firstWind; }
constexpr bool isDragon(Tile tile) { return tile >= firstDragon && tile < joker; }
constexpr bool isBonus(Tile tile) { return tile >= firstBonus; }

using Tiles = std::vector<Tile>;
Tiles fullSet();

// A tile's name in requests and replies: "dot1", "east", "red", "joker", "flower1", "season1", "animal1", "face1".
std::string nameOf(Tile);
std::optional<Tile> tileNamed(std::string_view);

}  // namespace rules::mahjong
