// Hands of three or four tiles, which lie in two sets: the first two tiles, and the rest.
#pragma once

#include "rules/domino/Tile.h"

#include <array>

namespace rules::domino {

// What the two sets are worth: the last figure of each one's pips.
std::array<int, 2> setsOf(const Tiles&);

// The hand in every way to choose its first set. Within a set the tiles keep their order.
std::vector<Tiles> arrangements(const Tiles&);

// The first arrangement in `among` whose first set holds the hand's first two tiles, either way round.
std::optional<std::size_t> findArrangement(const std::vector<Tiles>& among, const Tiles& hand);

// Whether the hand may be played as it lies: with the higher set first. Of some three tiles no two reach the value of
// the third; they may lie in any way.
bool inOrder(const Tiles&);

// ---- Hands of four tiles

enum class Bonus { normal, small, big, doubles, sixes };  // the higher ranks stand later
inline constexpr Bonus bonuses[] = {Bonus::sixes, Bonus::doubles, Bonus::big, Bonus::small};
inline constexpr int mostOfSmall = 9, leastOfBig = 39;  // the most pips of a small hand, and the least of a big one

Bonus bonusOf(const Tiles&);
std::string_view nameOf(Bonus);
Bonus bonusNamed(std::string_view);  // `normal` for an unknown name

// Of two hands the one with the greater strength wins: any bonus hand, else the higher set, then the lower one.
int strengthOf(const Tiles&);
Tiles bestOf(const Tiles&);  // the tiles laid as well as they can lie, the higher set first

}  // namespace rules::domino
