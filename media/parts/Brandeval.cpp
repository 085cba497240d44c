/*
 * Draws a masked figure with drumsticks, once as a small picture and once, larger, at a drum. Both
 * drawings add their parts from back to front and finish with the outline, so the order of the
 * calls decides what covers what. In the larger one, two strikes worked out from the phase move
 * the arms, and the stronger of them also lights the mask's eyes and widens a ring on the drum.
 * The mask and the sticks are shared by both drawings; the cape and the drum are private helpers.
 */
#include "media/parts/Brandeval.h"

#include "media/paint/Clay.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"

namespace art {

namespace {

constexpr Hue stormBlue{0x8cd4ff, 0x2470dc, 0x0c2470};

// Hangs two rows of 13 locks from the neck, the shorter and brighter row over the other. `far`
// runs from -1 to 1, and the outermost locks lose 14% of their length. With a length of 120, the
// first row drops 120 in the middle and 103.2 at the sides, and the second drops 74.4 in the
// middle. `sway` moves the lower ends alone, so the roots stay at the neck.
void strawCape(Figure& figure, Point neckAt, double halfWidth, double length, double sway) {
    for (int row = 0; row < 2; row++)
        for (int i = -6; i <= 6; i++) {
            const double far = i / 6., drop = length * (1 - row * .38) * (1 - .14 * far * far);
            lock(figure, {neckAt + Point{far * halfWidth * .5, 0}, neckAt + Point{far * halfWidth * (1.05 - row * .12) + sway, drop},
                          halfWidth * .13, 0, 0x8a6420, row ? 0xf4d070 : 0xc89438});
        }
}

// `middle` is the middle of the upper face, not of the whole drum: the barrel reaches `depth`
// below it. The face is an oval 0.34 times as high as it is wide, as if seen at a slant.
void greatDrum(Figure& figure, Point middle, double halfWidth, double depth, double struck) {
    const double high = halfWidth * .34;
    figure.add(matter::lacquered, blob({{middle.x - halfWidth, middle.y, true}, {middle.x + halfWidth, middle.y, true},
                                        {middle.x + halfWidth * .96, middle.y + depth * .6}, {middle.x + halfWidth * .7, middle.y + depth, true},
                                        {middle.x - halfWidth * .7, middle.y + depth, true}, {middle.x - halfWidth * .96, middle.y + depth * .6}}),
               along({middle.x - halfWidth, 0}, {middle.x + halfWidth, 0}, {0x7a1418, 0xe04434, 0x7a1418}));
    // The hide lies over this oval and is 7 units smaller each way, which leaves a bronze hoop
    // around it.
    figure.add(matter::cast(metal::bronze), oval(middle, halfWidth + 4, high + 4));
    figure.add(matter::hide, oval(middle, halfWidth - 3, high - 3), around(middle, halfWidth, {0xfff6e0, 0xf0dcb0, 0xb89058}));
    for (int i = 0; i < 3; i++)  // spirals, a sign for storm
        figure.mark(drawn(arc(polar(middle, i * pi * 2 / 3 - pi / 2, high * .36), high * .34, i * 2.1, i * 2.1 + 4), {0x2470dc, .85}, high * .16));
    // The ring of a blow grows from the middle towards the edge and fades to an opacity of .4 at
    // 1. Without a blow it is left out.
    if (struck > 0) figure.mark(drawn(oval(middle, (halfWidth - 8) * struck, (high - 6) * struck), {0xfff04c, 1 - struck * .6}, 3));
    // The angles run from 10 to 170 degrees. As y grows downwards, the rivets follow the near half
    // of the hoop.
    for (int i = 0; i < 9; i++) {
        const double angle = pi * (i + .5) / 9;
        rivet(figure, middle + Point{std::cos(angle) * (halfWidth + 1), std::sin(angle) * (high + 1) + 6}, 3, metal::bronze);
    }
}

}  // namespace

void drumstick(Figure& figure, Point hand, Point head, double width) {
    figure.add(matter::wood, strand({hand, head}, width, width * .7), 0xe0a858);
    figure.add(matter::lacquered, disc(head, width * .95), 0xd83830);
}

// Places are given in units of `size` from the middle. The relief is built up in clay first and
// painted by `finish`; the eyes and the mouth are separate parts that go on top afterwards.
void woodenMask(Figure& figure, Point middle, double size, const Hue& wood, double glow) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    // Mirrors a shape at the mask's middle line, so that details are described for one half of the
    // face.
    const auto twice = [&](const Shape& shape) { return together({shape, mirrored(shape, middle.x)}); };
    const Shape outline = blob({at(0, -1.22), at(.62, -1.12), at(1.02, -.6), at(1, .2), at(.74, .86), at(.3, 1.24), at(0, 1.3),
                                at(-.3, 1.24), at(-.74, .86), at(-1, .2), at(-1.02, -.6), at(-.62, -1.12)});
    Clay clay(figure);
    clay.mass(outline, .55);
    clay.swell(twice(strand({at(.1, -.34), at(.5, -.66), at(.96, -.5)}, size * .34, size * .14)), size * .24);  // brows
    clay.swell(blob({at(-.12, -.4), at(.12, -.4), at(.3, .22), at(0, .4), at(-.3, .22)}), size * .34);
    clay.swell(twice(oval(at(.64, .24), size * .26, size * .2)), size * .16);
    clay.crease(drawn(twice(curve({at(.36, .26), at(.62, .56), at(.56, .9)})), white, size * .05), size * .06);
    clay.finish(matter::lacquered, [&](cairo_t* c) {
        down(middle.y - size * 1.2, middle.y + size * 1.3, {{0, wood.light}, {.4, wood.body}, {1, wood.deep}})(c);
        cairo_paint(c);
        for (double x = -1; x < 1; x += .16) drawn(curve({at(x, -1.2), at(x * 1.1 + .05, 0), at(x * .8, 1.3)}), alpha(wood.deep, .3), size * .025)(c);
        painted(twice(strand({at(.12, -.36), at(.5, -.68), at(.98, -.54)}, size * .24, size * .06)), {0xffe048, .95})(c);
        painted(twice(facet({at(.98, .06), at(.6, .2), at(.74, .3), at(.42, .56), at(.9, .34), at(.76, .24)})), {0xfff04c, 1})(c);
        painted(star(at(0, -.84), 4, size * .22, size * .08), 0xff5038)(c);
    });
    for (const double side : {-1., 1.}) {
        const Shape hole = blob({at(side * .2, -.1, true), at(side * .46, -.28), at(side * .74, -.22, true), at(side * .48, .02)});
        figure.mark(hole, 0x081028);
        const Point eye = at(side * .47, -.13);
        // `glow` runs from 0 to 1. It turns the eye from yellow to white and, for a size of 38,
        // widens its light from 7.6 to 19 units.
        figure.mark(disc(eye, size * .1), mix(0xfff04c, white, glow));
        figure.lamp(eye, size * (.2 + .3 * glow), {0xfff04c, .5 + .5 * glow});
    }
    const Shape mouth = blob({at(-.56, .56, true), at(0, .64), at(.56, .56, true), at(.36, .98), at(0, 1.08), at(-.36, .98)});
    figure.add(matter::lacquered, mouth, 0x380c1c, [&](cairo_t* c) {
        // Six teeth, .13 wide and .17 apart. The .02 centres the row: it begins at -.49 and ends
        // at .49.
        for (int i = -3; i <= 2; i++) painted(plate(at(i * .17 + .02, .5).x, at(0, .56).y, size * .13, size * .17, size * .04), 0xfff8e4)(c);
        painted(together({leaf(at(-.4, .98), at(-.34, .66), size * .06), leaf(at(.4, .98), at(.34, .66), size * .06)}), 0xfff8e4)(c);
    });
}

void brandeval(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    // The sticks cross behind the hair and the mask, which are drawn later. Both heads move
    // outwards together while one rises and the other sinks.
    drumstick(figure, {26, 124}, {118 + 3 * beat, 14 - 2 * beat});
    drumstick(figure, {124, 124}, {32 - 3 * beat, 14 + 2 * beat});
    mane(figure, {.centre = {75, 60}, .width = 60, .top = 52, .bottom = 66, .count = 24, .halfWidth = 9, .rootColour = 0x0c1438,
                  .tipColour = 0x3c5cb0, .sway = 3 * beat});
    mane(figure, {.centre = {75, 60}, .width = 48, .top = 44, .bottom = 54, .count = 18, .halfWidth = 8, .offset = .5,
                  .rootColour = 0x141c48, .tipColour = 0x5c88e0, .sway = 2 * beat});
    woodenMask(figure, {75, 66}, 38, stormBlue, pulse(phase, 2));
    figure.outline({0x060c28, .95});
}

void brandevalDrumming(Figure& figure, double phase) {
    const double strikes[] = {moment(phase, .25, .4), moment(phase, .75, .4)};
    strawCape(figure, {150, 120}, 86, 120, 3 * swing(phase));
    const Hue cloth{0x6c88e0, 0x2c3c90, 0x101840};
    for (int i = 0; i < 2; i++) {
        // `down` is 0 with the arm raised and 1 at the blow. The right fist then goes from (242,
        // 78) to (216, 144), and the head of its stick from (228, 26) to (178, 196). Inside this
        // loop the name hides the function `down` that makes gradients.
        const double side = i ? 1 : -1, down = strikes[i];
        const Point elbow{150 + side * 86, 120 + 14 * down}, fist{150 + side * (92 - 26 * down), 78 + 66 * down};
        drumstick(figure, fist, fist + Point{-side * (14 + 24 * down), -52 + 104 * down}, 10);
        figure.add(matter::cloth, strand({{150 + side * 40, 138}, elbow, fist + Point{0, 10}}, 32, 22),
                   along({150, 100}, fist, {{0, cloth.body}, {1, cloth.light}}));
        // The fist comes after the stick and the sleeve, to cover the grip and the sleeve's end.
        figure.add(matter::skin, disc(fist, 14), 0xe8a878);
    }
    mane(figure, {.centre = {150, 84}, .width = 74, .top = 66, .bottom = 76, .count = 26, .halfWidth = 11, .rootColour = 0x0c1438,
                  .tipColour = 0x4468c4, .sway = 4 * swing(phase, 2)});
    woodenMask(figure, {150, 92}, 47, stormBlue, std::max(strikes[0], strikes[1]));
    greatDrum(figure, {150, 204}, 104, 74, std::max(strikes[0], strikes[1]));
    figure.outline({0x060c28, .95});
}

}  // namespace art
