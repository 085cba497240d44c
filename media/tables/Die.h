// A die that lies on the table or flies.
#pragma once

#include "media/paint/Light.h"

#include <vector>

namespace art {

struct DieLook {
    Hue hue;
    Colour pip = 0xfffcf2, luckyPip = pip;  // `luckyPip` is the colour of pips on the faces 1 and 4
    double lookDown = .92;                  // how steeply the viewer looks down, in radians
    double glow = 0;                        // how much the die glows from inside, instead of being lit by the lamp
    std::vector<Layer> pictures = {};       // six square pictures that replace the pips
};

// `top` is the number on top; `turn` is how far the die is turned, in radians.
void die(cairo_t* c, Point centre, double radius, int top, const DieLook& look, double turn = .6);
void dieInTheAir(cairo_t* c, Point centre, double radius, int top, const DieLook& look, double turn);

const std::vector<Point>& pipsOf(int face);  // places from -1 to 1

}  // namespace art
