/*
 * Draws the palace symbol around the axis x = 75, from the outer towers inwards to the great dome
 * and gate, and supplies the dome shape that other drawings of the slot reuse. One pulse of the
 * phase sets the colour of the lit openings, and the same pulse swells the star on top, so they
 * glow together.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

// In units of radius the dome is 1.44 wide at its foot, 2 at its widest and 1.9 high: radius 10 on
// a foot at y 43 puts the tip at y 24.
Shape onionDome(Point foot, double radius) {
    return moved(scaled(blob("-.72,0 | -1,-.55 -.66,-1.16 -.16,-1.56 0,-1.9 | .16,-1.56 .66,-1.16 1,-.55 .72,0 |"), {0, 0}, radius, radius), foot);
}

void palace(Figure& figure, double phase) {
    const Paint marble = down(40, 126, {0xfffaf0, 0xf0d0a8}), tiles = down(10, 66, {0x70f8f0, 0x0888c0});
    const Colour lit = mix(0x282070, 0xffd040, pulse(phase, 2));
    const auto arch = [](Point foot, double half, double height) {
        return blob({{foot + Point{-half, 0}, corner}, foot + Point{-half, -height * .6}, {foot + Point{0, -height}, corner},
                     foot + Point{half, -height * .6}, {foot + Point{half, 0}, corner}});
    };
    figure.addPair(matter::porcelain, plate(14, 44, 13, 80), marble, painted(arch({20.5, 66}, 2.6, 12), lit));
    figure.addPair(matter::cast(metal::gold), together({onionDome({20.5, 43}, 10), plate(11, 70, 19, 4, 2)}));
    figure.addPair(matter::porcelain, onionDome({42, 80}, 13), tiles);
    figure.addPair(matter::paper, plate(27, 79, 30, 45), marble, painted(together({arch({35, 116}, 4, 22), arch({46, 116}, 4, 22)}), lit));
    figure.add(matter::cast(metal::gold), wire("75,16 75,8", 2.4));
    figure.add(matter::porcelain, onionDome({75, 64}, 28), tiles, [](cairo_t* c) {
        // Squeezing the dome about its own axis leaves the height alone, so the ribs meet at its
        // tip and foot.
        for (const double width : {.3, .66}) drawn(scaled(onionDome({75, 64}, 28), {75, 0}, width, 1), 0xffe080, 1.2)(c);
    });
    figure.add(matter::cast(metal::gold), together({plate(52, 62, 46, 6, 2), star({75, 8}, 5, 6 + 1.5 * pulse(phase, 2), 2.6)}));
    figure.add(matter::paper, plate(53, 68, 44, 56), marble, all({painted(arch({75, 124}, 16, 49), 0x18a8c8), painted(arch({75, 124}, 11, 41), lit)}));
    // Comes last to cover the lower ends of the walls, which stop at y 124.
    figure.add(matter::stone, plate(8, 121, 134, 8, 2), 0xe8a858);
    figure.outline({0x201438, .95});
}

}  // namespace art::slot_elmaquin
