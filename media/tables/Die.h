// A die lying on the table or thrown.
#pragma once

#include "media/paint/Light.h"

#include <vector>

namespace art {

struct DieLook {
    Hue hue;
    Colour pip = 0xfffcf2, luckyPip = pip;  // `luckyPip` is for the one and the four
    double lookDown = .92;                  // how steeply the viewer looks down, in radians
    double glow = 0;                        // how far a flame inside takes the lamp's place
    std::vector<Layer> pictures = {};       // six squares, instead of pips
};

// `top` is the number that looks up; `turn` is how the die lies, in radians.
void die(cairo_t* c, Point centre, double radius, int top, const DieLook& look, double turn = .6);
void dieInTheAir(cairo_t* c, Point centre, double radius, int top, const DieLook& look, double turn);

const std::vector<Point>& pipsOf(int face);  // from -1 to 1

}  // namespace art
