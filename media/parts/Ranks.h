// The letters A K Q J 10 9. The enamel is the same in every game; typeface, metal and ornament belong to the game.
#pragma once

#include "media/paint/Typeface.h"
#include "media/slots/Symbol.h"

namespace art {

// Where the ornament lies: across the feet of the letter.
struct Foot {
    double left, right, y;
    int rank;  // 0 is the ace; lets neighbours differ a little
    double phase;
    Colour light, deep;  // of the letter's enamel
};

using RankOrnament = std::function<void(Figure& figure, const Foot& foot)>;

void rankLetter(Figure& figure, int rank, const Typeface& face, const Tones& metal, const RankOrnament& ornament,
                double phase);

}  // namespace art
