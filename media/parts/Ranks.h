// The letters A K Q J 10 9. Their colours are the same in every game, so that players find them again; what they are made of
// belongs to the game (`parts/Letters.h`).
#pragma once

#include "media/paint/Typeface.h"
#include "media/slots/Symbol.h"

namespace art {

struct RankLetter {
    int rank;  // 0 is the ace
    Hue hue;
    Area ink;
    std::vector<Line> strokes;  // as a stick would write it, from its first stroke to its last
};

// Where an ornament lies: across the feet of the letter.
struct Foot {
    double left, right, y;
    int rank;  // lets neighbours differ a little
    double phase;
    Colour light, deep;  // of the letter
};

using RankOrnament = std::function<void(Figure& figure, const Foot& foot)>;

struct Surface {
    Matter matter;
    std::function<Drawing(const RankLetter&)> paint = {};  // colours and grain, before the light falls; without it bare metal
};

// What letters are made of.
struct RankLook {
    Surface face;
    struct {
        double width = 0;
        Surface surface = {};
    } rim = {};
    // For letters that are made of sticks. Without `cut` they are cut out in the game's typeface.
    struct {
        double width = 0;
        std::function<Shape(const Line& stroke)> cut = {};
        bool apart = false;  // each stroke is a piece of its own
    } stick = {};
    std::function<void(Figure&, const RankLetter&)> finish = {};  // what lies on them: nails, snow
    RankOrnament foot = {};
};

void rankLetter(Figure& figure, int rank, const Typeface& face, const RankLook& look, double phase);

}  // namespace art
