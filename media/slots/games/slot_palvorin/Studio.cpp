// Symbols: the camera, and the bear that likes to be photographed.
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// The parts are drawn around the lens at the origin, then scaled and moved, so the caller
// positions the camera by its lens. Gradients and bevels do not pass through the helper; they use
// the size and the lens point themselves.
void camera(Figure& figure, Point lens, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), lens); };
    const Matter silver = matter::forged(metal::silver, 3 * size);
    figure.add(matter::lacquered, placed(plate(-42, -42, 14, 12, 3)), 0xf83040);
    figure.add(silver, placed(together({plate(-50, -34, 100, 66, 9), facet("-20,-32 -14,-46 14,-46 20,-32")})));
    // The gradient is in the coordinates of the figure: at size .7 it starts 14 above the lens.
    // Without the factor the shading would not fit a smaller camera.
    figure.add(matter::lacquer(2), placed(plate(-50, -18, 100, 40, 2)), down(lens.y - 20 * size, lens.y + 22 * size, {0x48e0c0, 0x108878}));
    figure.add(matter::glass, placed(plate(-9, -42, 18, 10, 2)), 0x68b8ff);
    // Three discs, each smaller than the one before, with radii 29, 23 and 17, make the rim, the
    // dark barrel and the glass.
    figure.add(matter::cast(metal::silver), placed(disc({0, 1}, 29)));
    figure.add(matter::lacquer(2), placed(disc({0, 1}, 23)), 0x201c30);
    figure.add(matter::gem, placed(disc({0, 1}, 17)), around(lens, 18 * size, {0x080820, 0x3838c8, 0x78c8ff}));
    figure.mark(placed(together({oval({-6, -6}, 5, 3.4, -.7), disc({7, 8}, 2)})), {0xffffff, .9});
}

// The flash follows the outline, so its rays have no dark edge. The star's longer radius is 20
// plus 10 times the pulse; a full pulse makes it 30, which is where the gradient ends. The shine
// uses the same pulse, so the two brighten together.
void flashingCamera(Figure& figure, double phase) {
    const Point bulb{114, 29};
    figure.add(matter::cast(metal::silver), together({wire("112,60 114,40", 7), disc(bulb, 23)}));
    figure.add(matter::pearl, disc(bulb, 18), around(bulb, 18, {0xffffff, 0xffe890, 0xe0a838}));
    camera(figure, {69, 74}, 1.02);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x140c28, .95});
    figure.mark(star(bulb, 8, 20 + 10 * pulse(phase, 3), 7, .2), around(bulb, 30, {0xffffff, 0xffffff, 0xfff060}));
    figure.shine(bulb, 110, {0xffffff, .6 * pulse(phase, 3)});
}

void bearsHead(Figure& figure, Point middle, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const Paint fur = down(middle.y - 40 * size, middle.y + 30 * size, {0xf8b860, 0xd88434});
    // The ears come before the head, which then covers their lower parts.
    for (const double x : {-28., 28.}) figure.add(matter::fur, placed(disc({x, -23}, 14)), fur, painted(placed(disc({x, -22}, 7.5)), 0xffe4c0));
    // The number and the length of the hairs follow the size: at .72 there are 172 hairs with a
    // length of 2.16. They are spread over the box around the head and point away from its middle.
    figure.add(matter::fur, placed(oval({0, 0}, 35, 30)), fur,
               hairs(int(240 * size), middle - Point{35, 30} * size, middle + Point{35, 30} * size,
                     {.colours = {0xffd898, 0xb86828}, .length = 3 * size, .direction = awayFrom(middle)}));
    figure.add(matter::fur, placed(oval({0, 11}, 16, 13)), 0xffecd0);
    figure.add(matter::gem, placed(together({disc({-14, -5}, 4.8), disc({14, -5}, 4.8), oval({0, 5}, 6.4, 4.6)})), 0x301410);
    // Both highlights are shifted up and to the left by the same amount, so the light seems to
    // come from one side.
    figure.mark(placed(together({disc({-15.4, -6.6}, 1.6), disc({12.6, -6.6}, 1.6)})), white);
    // The line width is multiplied by the size here, because the helper scales only the shape.
    figure.mark(drawn(placed(together({curve("0,8 0,14 | -4,18 -9,14"), curve("0,14 4,18 9,14")})), 0x4a2010, 1.6 * size));
}

// The phase is unused, so this symbol looks the same throughout. The head comes after arms, body
// and feet, and the bow last, over the place where head and body meet.
void teddy(Figure& figure, double) {
    const Paint fur = down(60, 130, {0xf0a850, 0xc87028});
    figure.add(matter::fur, together({wire("56,80 30,94", 20), wire("94,80 124,66", 20)}), fur, painted(disc({126, 65}, 6), 0xffe4c0));
    figure.add(matter::fur, oval({75, 97}, 29, 30), fur, painted(oval({75, 102}, 17, 19), 0xffe4c0));
    figure.addPair(matter::fur, oval({44, 114}, 17, 16, .4), fur,
                   painted(together({oval({43, 118}, 8, 7), disc({35, 108}, 3), disc({43, 105}, 3), disc({51, 108}, 3)}), 0xffe4c0));
    bearsHead(figure, {75, 42}, 1.02);
    bow(figure, {75, 76}, 16, 0x28b8f0);
    figure.outline({0x301408, .95});
}

void snapshot(Figure& figure, double) {
    // Turns a part with the front print. The sheet behind is turned the other way, by .16, so its
    // corners show.
    const auto placed = [](const Shape& shape) { return turned(shape, {75, 67}, -.12); };
    figure.add(matter::paper, turned(plate(28, 14, 96, 108, 3), {75, 67}, .16), 0xd8e0f0);
    figure.add(matter::paper, placed(plate(26, 11, 98, 112, 3)), white);
    // The picture leaves 8 units of paper at the left, right and top but 24 below, where the
    // handwriting and the heart go.
    figure.mark(painted(placed(plate(34, 19, 82, 80)), down(16, 100, {0x38a0f8, 0xb8f0ff}),
                        all({painted(disc({104, 26}, 12), 0xffe858), painted(oval({80, 110}, 66, 24), 0x58c858), painted(oval({78, 98}, 22, 22), 0xd88434)})));
    // The head is upright and is not turned with the print. At .72 it is about 60 units wide and
    // fits within the picture's 82.
    bearsHead(figure, {75, 60}, .72);
    figure.add(matter::lacquered, facet("60,42 82,39 67,18"), 0xf83868, drawn(together({curve("58,36 80,31"), curve("60,27 76,24")}), 0xffe858, 2.4));
    figure.mark(placed(heart({104, 110}, 7)), 0xf02858);
    figure.mark(drawn(placed(curve("40,112 46,106 50,114 58,107 64,113 74,108 88,111")), 0x3858b8, 1.8));
    figure.outline({0x201030, .95});
}

}  // namespace art::slot_palvorin
