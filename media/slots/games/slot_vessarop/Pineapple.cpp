/*
 * Draws a crowned, laughing pineapple whose leaves, crown and shine all follow one phase. The
 * picture is built from back to front: the leaves first, so that the body covers their feet, then
 * the body with its scales, the face, the crown and the shine. Name plate and outline are added by
 * a second function, so the bare fruit can also stand in a larger picture.
 */
#include "media/parts/JollyFace.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static constexpr Point belly{75, 86};

static void tuft(Figure& figure, double sway) {
    struct Blade { double angle, length; };
    // The widest pair comes first, so the inner leaves lie over it. The sway has the same sign on
    // both sides, so the tuft leans as a whole.
    for (Blade blade : {Blade{1.42, 58}, {1.08, 62}, {.74, 60}, {.44, 56}, {.16, 53}})
        for (double side : {-1., 1.})
            greenLeaf(figure, {75 + side * 4, 55}, Point{75, 55} + dial(side * blade.angle + .08 * sway, blade.length), 7.5,
                      {0x064a34, 0x7cf060}, side * -5 * blade.angle);
}

// The scales of the pineapple lie in two spirals around it, so they look narrower towards its edges.
static Drawing rhombs() {
    return [](cairo_t* c) {
        // The floor of .05 keeps the root real and the width above zero: it takes effect at y =
        // 37, the upper corner of the first row.
        const auto on = [](double across, double y) {
            return Point{belly.x + 43 * std::sin(across) * std::sqrt(std::max(.05, 1 - std::pow((y - belly.y) / 50, 2))), y + 4 * std::cos(across)};
        };
        for (int row = 0; row < 10; row++)
            for (int column = -4; column <= 4; column++) {
                const double a = (column + row % 2 * .5) * .42, y = 44 + row * 8.;
                // Beyond about 1.57 the sine would turn back inwards. Even rows keep 7 scales, up
                // to 1.26, and odd rows 8, up to 1.47.
                if (std::abs(a) > 1.6) continue;
                const Point middle = on(a, y);
                painted(facet({on(a, y - 7), on(a + .185, y), on(a, y + 7), on(a - .185, y)}),
                        around(middle + Point{-1, -2}, 9, {0xfff8a0, 0xffc828, 0xe88a10}))(c);
                painted(leaf(middle + Point{0, 2.5}, middle + Point{0, -2.5}, 1.3), 0x7a4a0c)(c);
            }
    };
}

void pineappleAlone(Figure& figure, double phase) {
    const double hop = pulse(phase, 2);
    tuft(figure, swing(phase, 2));
    Matter knobbly = rind;
    knobbly.bump = 2.2;
    figure.add(knobbly, blob("75,48 102,54 115,80 110,108 75,122 40,108 35,80 48,54"), 0x8a4a08, rhombs());
    jollyFace(figure, {.middle = {75, 81}, .size = 25, .blush = 0xff5030, .closed = moment(phase, .25, .2), .laughs = hop});
    crown(figure, {75, 57 - 7 * hop}, 50, .16 * swing(phase));
    figure.shine({62, 74}, 34, {0xfff0a0, .15 + .3 * hop});
}

void pineapple(Figure& figure, double phase) {
    pineappleAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver);
    figure.outline({0x241802, .95});
}

}  // namespace art::slot_vessarop
