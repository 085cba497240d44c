// The letters A K Q J 10 9. The enamel is the same in every game; metal and ornament belong to the game.
#pragma once
#include "media/slots/Symbol.h"
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

// Where the ornament lies: across the feet of the letter.
struct Foot {
    double left, right, y;
    int    rank;           // 0 is the ace; lets neighbours differ a little
    double phase;
    C      light, deep;    // of the letter's enamel
};

using Ornament = std::function<void(Figure& figure, const Foot& foot)>;

constexpr int rankCount = 6;

Layer rankLetter(int rank, const Stops& metal, const Ornament& ornament, double scale, double phase);

// Appends the six letters to a game's symbols.
void addRanks(std::vector<Symbol>& symbols, const std::vector<const char*>& textures, const Stops& metal, const Ornament& ornament);

}  // namespace art
