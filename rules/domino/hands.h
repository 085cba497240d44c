// Three or four tiles in two sets: the first two tiles, and the rest.
#pragma once

#include "rules/domino/Tile.h"

#include <array>

namespace rules::domino {

// A set is worth the last figure of its pips.
std::array<int, 2> setsOf(const Tiles&);

// Every way to choose the first set. Within a set the tiles keep their order.
std::vector<Tiles> arrangements(const Tiles&);

// The first of these whose first set holds the hand's first two tiles, either way round.
std::optional<std::size_t> findArrangement(const std::vector<Tiles>& among, const Tiles& hand);

// Whether the hand may be played as it lies: the higher set first. Some three tiles have no pair that reaches the
// third; they may lie as they like.
bool inOrder(const Tiles&);

// ---- Of four tiles

enum class Bonus { normal, small, big, doubles, sixes };  // by rising rank
inline constexpr Bonus bonuses[] = {Bonus::sixes, Bonus::doubles, Bonus::big, Bonus::small};
inline constexpr int mostOfSmall = 9, leastOfBig = 39;  // pips

Bonus bonusOf(const Tiles&);
std::string_view nameOf(Bonus);
Bonus bonusNamed(std::string_view);  // `normal` for any other

// The greater wins: any bonus hand, else the higher set, then the lower.
int strengthOf(const Tiles&);
Tiles bestOf(const Tiles&);  // its higher set first

}  // namespace rules::domino
