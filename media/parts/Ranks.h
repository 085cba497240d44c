// Draws the letters A K Q J 10 9 on reels. Their colours are the same in every game, so that players recognise them.
// Their material differs between games (`parts/Letters.h`).
#pragma once

#include "media/paint/Typeface.h"
#include "media/slots/Symbol.h"

namespace art {

struct RankLetter {
    int rank;  // 0 is the A, 5 the 9
    Hue hue;
    Area ink;
    std::vector<Line> strokes;  // the strokes of a letter that is made of sticks
};

// Where an ornament lies: across the letter's feet.
struct Foot {
    double left, right, y;
    int rank;  // the letter's rank, by which ornaments can differ a little
    double phase;
    Colour light, deep;  // colours of the letter
};

using RankOrnament = std::function<void(Figure& figure, const Foot& foot)>;

struct Surface {
    Matter matter;
    // Colours and grain, which are drawn before the letter is lit; empty: bare metal.
    std::function<Drawing(const RankLetter&)> paint = {};
};

// The look of a game's letters.
struct RankLook {
    Surface face;
    struct {
        double width = 0;
        Surface surface = {};
    } rim = {};
    // For letters that are made of sticks. If `cut` is empty, letters are cut out in the game's typeface.
    struct {
        double width = 0;
        std::function<Shape(const Line& stroke)> cut = {};
        bool apart = false;  // whether each stroke is a piece of its own
    } stick = {};
    // Adds things that lie on the letter, such as nails or snow.
    std::function<void(Figure&, const RankLetter&)> finish = {};
    RankOrnament foot = {};
};

void rankLetter(Figure& figure, int rank, const Typeface& face, const RankLook& look, double phase);

}  // namespace art
