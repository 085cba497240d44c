// The Malaysian set for three players: 84 tiles, most of them four times.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::mahjong {

// A kind of tile by its number. First come the sixteen kinds of which sets are made, each four times in the set; then
// the joker, also four times; then sixteen bonus tiles, each once.
using Tile = int;
inline constexpr Tile firstWind = 9, firstDragon = 13, joker = 16, firstBonus = 17, tileKinds = 33;

constexpr bool isDot(Tile tile) { return tile < firstWind; }
constexpr bool isDragon(Tile tile) { return tile >= firstDragon && tile < joker; }
constexpr bool isBonus(Tile tile) { return tile >= firstBonus; }

using Tiles = std::vector<Tile>;
Tiles fullSet();

// The name of a tile on the wire: "dot1", "east", "red", "joker", "flower1", "season1", "animal1", "face1".
std::string nameOf(Tile);
std::optional<Tile> tileNamed(std::string_view);

}  // namespace rules::mahjong
