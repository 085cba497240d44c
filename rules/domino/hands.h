// Domino hands of three or four tiles. The first two tiles are one set, and the rest is the other.
#pragma once

#include "rules/domino/Tile.h"

#include <array>

namespace rules::domino {

// The values of both sets: the last digit of the sum of their pips.
std::array<int, 2> setsOf(const Tiles&);

// All arrangements of the hand, one for each choice of the first set. Within a set, the tiles keep their order.
std::vector<Tiles> arrangements(const Tiles&);

// The index of the first arrangement in `among` whose first set consists of the hand's first two tiles, in any order.
std::optional<std::size_t> findArrangement(const std::vector<Tiles>& among, const Tiles& hand);

// Whether the hand may be played in this arrangement: the higher set must come first. With some hands of three tiles
// this is impossible; then any arrangement is allowed.
bool inOrder(const Tiles&);

// ---- Hands of four tiles

enum class Bonus { normal, small, big, doubles, sixes };  // from the lowest to the highest
inline constexpr Bonus bonuses[] = {Bonus::sixes, Bonus::doubles, Bonus::big, Bonus::small};
inline constexpr int mostOfSmall = 9, leastOfBig = 39;  // the most pips of a small hand, and the fewest of a big one

Bonus bonusOf(const Tiles&);
std::string_view nameOf(Bonus);
Bonus bonusNamed(std::string_view);  // `normal` for an unknown name

// The hand with the greater strength wins. Bonus hands beat all others; otherwise the higher set decides, and then the
// lower set.
int strengthOf(const Tiles&);
Tiles bestOf(const Tiles&);  // the best arrangement of the tiles, with the higher set first

}  // namespace rules::domino
