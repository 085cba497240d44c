/*
 * Draws the river symbols of the slot and the parts they share: a flower, moving water, a boat in
 * two halves and a sandstone pillar. Shapes are added from back to front, so the order of the
 * calls decides what hides what, and the complete symbols ask for their outline last. The phase
 * moves a symbol through swing, pulse and moment. The shared parts add no outline of their own,
 * which leaves that step to the caller. lotus and pillar take a foot and a size, so that whole
 * scenes can use them as well.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

// The outer petals come first and the upright one last, so the flower closes towards its middle.
// The gradient is centred on the foot, which keeps the petals pale there and coloured at the tips,
// and the green oval hides the place where they meet.
void lotus(Figure& figure, Point foot, double size, Colour colour) {
    for (double angle : {-1., 1., -.5, .5, 0.})
        figure.add(matter::petal, leaf(foot, foot + dial(angle, size), size * .2), around(foot, size, {{0, 0xfff8e0}, {1, colour}}));
    figure.add(matter::leaf, oval(foot, size * .24, size * .14), 0x28a858);
}

static void ripples(Figure& figure, double y, double phase) {
    for (int row = 0; row < 2; row++) {
        Line wave;
        // Neighbouring points swing in opposite directions, so crests turn into troughs on the
        // spot. At phase 0 the first point is 2.4 above its row, at .25 it is 2.4 below, and phase
        // 1 looks like phase 0, which lets the loop repeat without a jump.
        for (int i = 0; i < 9; i++) wave.push_back({17. + i * 14.5, y + row * 8 + (i % 2 ? 2.4 : -2.4) * std::cos(fullTurn * 2 * phase)});
        figure.add(matter::glass, wire(wave, 10), row ? 0x1878d8 : 0x58d8f0);
    }
}

void boatsSail(Figure& figure, double rock) {
    const auto placed = [rock](const Shape& shape) { return turned(shape, {75, 108}, rock); };
    figure.add(matter::wood, placed(together({wire("74,5 74,100", 4), wire("112,66 130,112", 3.4)})), 0x8a5020);
    figure.add(matter::cloth, placed(blob("40,15 | 108,15 | 114,44 108,74 | 74,70 40,74 | 46,44")), down(14, 74, {0xfffcf0, 0xf0d8a8}),
               all({drawn(placed(together({curve("52,12 58,44 52,76"), curve("96,12 102,44 96,76")})), 0x18b0b0, 11),
                    drawn(placed(curve("74,12 80,44 74,76")), 0xf0a020, 11)}));
    figure.add(matter::wood, placed(together({wire("36,14 112,14", 3.4), wire("36,75 74,72 112,75", 3)})), 0x8a5020);
}

// Takes the same rock as boatsSail and turns about the same point, {75, 108}. Callers that draw
// both must pass one value, or the mast parts from the hull. The ripples are not turned, so the
// water stays level.
void boatsHull(Figure& figure, double rock, double phase) {
    const auto placed = [rock](const Shape& shape) { return turned(shape, {75, 108}, rock); };
    const Line keel = "16,58 14,80 36,98 75,103 114,98 136,80 134,56";
    figure.add(matter::cloth, placed(blob("13,56 | 20,58 | 22,76 44,87 75,89 106,87 128,76 130,56 | 138,54 | 142,84 116,110 75,116 34,110 8,84")),
               down(56, 116, {0xffe890, 0xd09828}),
               all({drawn(placed(together({curve(keel), moved(curve(keel), {0, 6}), moved(curve(keel), {0, -6})})), {0x7a4c10, .6}, 1.2),
                    drawn(placed(rungs(keel, 34, 34, 8)), 0xc03020, 3)}));
    lotus(figure, {17, 58}, 15, 0x30c078);
    lotus(figure, {134, 56}, 15, 0x30c078);
    ripples(figure, 115, phase);
}

void reedBoat(Figure& figure, double phase) {
    const double rock = .05 * swing(phase, 2);
    boatsSail(figure, rock);
    boatsHull(figure, rock, phase);
    figure.outline({0x241404, .95});
}

void crocodile(Figure& figure, double phase) {
    // The upper teeth, the head and the nostrils all go through this turn about the hinge at {96,
    // 78}. The lower jaw does not, so the mouth opens between them.
    const auto jaw = [gape = .2 * pulse(phase, 2)](const Shape& shape) { return turned(shape, {96, 78}, gape); };
    const Paint green = down(20, 120, {0x98e048, 0x2c9030});
    for (int i = 0; i < 4; i++) figure.add(matter::horn, star({116. + i * 6, 56. + i * 14}, 3, 11, 6, .5), 0x1c6c28);
    figure.add(matter::hide, blob("70,116 | 84,70 108,52 130,70 138,116 |"), green, spots(14, {100, 60}, {136, 112}, 2, 4, {0x145c20, .6}));
    figure.add(matter::skin, facet("104,76 26,56 30,90 100,96"), 0xb82040);
    for (int i = 0; i < 6; i++) figure.add(matter::porcelain, facet({{20. + i * 11, 92}, {24. + i * 11, 80}, {29. + i * 11, 93}}));
    figure.add(matter::hide, blob("12,92 20,88 | 70,92 104,82 112,98 92,112 40,106 16,101"), down(84, 112, {0x88d040, 0xf0f0a0}));
    // These teeth are added before the head, which covers their roots. They step down by 2.8 from
    // one to the next to follow the slope of its lower edge.
    for (int i = 0; i < 6; i++)
        figure.add(matter::porcelain, jaw(facet({{18. + i * 11, 56 + i * 2.8}, {23. + i * 11, 70 + i * 2.6}, {28. + i * 11, 58 + i * 2.8}})));
    figure.add(matter::hide, jaw(blob("8,48 16,34 30,37 38,42 66,44 76,26 92,28 104,26 116,44 116,68 104,82 | 64,70 16,59")), green,
               all({painted(jaw(together({oval({19, 43}, 2.4, 3.4), oval({28, 44}, 2.4, 3.4)})), 0x0c3814),
                    spots(9, {40, 46}, {76, 62}, 1.4, 2.6, {0x145c20, .5})}));
    // The eyes are given by a centre and cannot go through jaw, so they are shifted instead. At a
    // pulse of 1 the shift is {7, -2}, close to what the turn of .2 does to the point {80, 38}.
    for (Point at : Line("80,38 101,39"))
        roundEye(figure, {.centre = at + Point{7, -2} * pulse(phase, 2), .radius = 8.4, .bright = 0xfff078, .dark = 0xf09818,
                          .lid = 0x68b838, .slit = .45, .closed = .15 + .8 * moment(phase, .5, .2)});
    ripples(figure, 115, phase);
    lotus(figure, {124, 118}, 20, 0xff78b0);
    figure.outline({0x08200c, .95});
}

// Height and width must be above zero. The measures below the top are shares of the width, so a
// pillar keeps its proportions at different sizes.
void pillar(Figure& figure, Point foot, double height, double width) {
    const double x = foot.x, top = foot.y - height, neckY = top + width * 1.1;
    const Paint sandstone = along({x - width, 0}, {x + width, 0}, {0xfff0c0, 0xf0c070, 0xb87830});
    figure.add(matter::hide, blob({{x - width * .42, neckY, corner}, {x + width * .42, neckY, corner}, {x + width * .5, foot.y, corner},
                                   {x - width * .5, foot.y, corner}}), sandstone, [=](cairo_t* c) {
        int number = 0;
        // The steps grow with the width, and a width of 0 would never end this loop. With foot
        // 400, height 310 and width 70 the signs stand at 217.4, 260.8, 304.2 and 347.6, and the
        // fourth repeats the first. A pillar lower than about 2.2 widths gets none.
        for (double y = neckY + width * .72; y < foot.y - width * .4; y += width * .62) {
            const Shape signs[] = {together({ring({x, y - width * .1}, width * .12, width * .06),
                plate(x - width * .03, y, width * .06, width * .24), plate(x - width * .16, y + width * .02, width * .32, width * .06)}),
                                   together({leaf({x - width * .26, y}, {x + width * .26, y}, width * .12)}), star({x, y}, 5, width * .22, width * .07)};
            painted(signs[number % 3], {0xa86830, .8})(c);
            number++;
        }
    });
    for (int i = 0; i < 3; i++)
        figure.add(matter::enamel, plate(x - width * .48, neckY + i * width * .13, width * .96, width * .13, 2), i == 1 ? 0xe83828 : 0x20b8c8);
    // Leaning petals are longer, so that the tips end at nearly one height: at .78 the length is
    // 1.37 widths. The test against .4 below is exact and relies on the same literal standing in
    // this list.
    for (double angle : {-.78, .78, -.4, .4, 0.})
        figure.add(matter::enamel, leaf({x + angle * width * .3, neckY + 2}, Point{x, neckY} + dial(angle, width * (1 + angle * angle * .6)), width * .26),
                   down(top, neckY, std::abs(angle) == .4 ? Tones{0x88e8ff, 0x2060d8} : Tones{0xa8f078, 0x149058}));
    // Added after the petals, so that the slab covers their tips.
    figure.add(matter::stone, plate(x - width * .8, top - width * .06, width * 1.6, width * .24, 2), sandstone);
    figure.add(matter::stone, plate(x - width * .76, foot.y - width * .22, width * 1.52, width * .26, 4), sandstone);
}

void lotusColumn(Figure& figure, double phase) {
    pillar(figure, {75, 127}, 119, 44);
    for (double side : {-1., 1.}) {
        const Point bloom{75 + side * 47 + 3 * swing(phase, 2), 94};
        // The stem ends in the bloom itself and its foot is fixed, so it bends as the flower
        // sways.
        figure.add(matter::leaf, wire({{75 + side * 36, 126}, {75 + side * 45, 112}, bloom}, 3.4), 0x30a850);
        lotus(figure, bloom, 24, 0xff68a8);
    }
    figure.outline({0x281404, .95});
}

void oilLamp(Figure& figure, double phase) {
    const Paint clay = down(56, 122, {0xff9858, 0xa83814});
    figure.add(matter::cast(metal::gold), together({ring({123, 70}, 21, 13), blob("62,110 | 94,110 | 106,127 | 50,127 |")}));
    figure.add(matter::wax, blob("12,66 | 34,64 | 50,70 80,62 114,72 124,90 108,110 78,116 44,106 24,86"), clay, [](cairo_t* c) {
        drawn(curve("26,84 76,98 126,86"), 0x18b8b8, 13)(c);
        for (Point at : placesAlong("38,89 76,98 118,89", 12)) painted(star(at, 4, 5.4, 3), 0xffe080)(c);
    });
    figure.add(matter::cast(metal::gold), together({oval({82, 68}, 27, 9), oval({23, 66}, 14, 5.4), blob("66,66 | 72,54 82,51 92,54 98,66 |")}));
    cabochon(figure, {82, 47}, 6, 6, 0x2450d8, metal::gold);
    // The flame comes after the gold of the spout and stands in front of it. Its height runs from
    // 54 to 58 as the pulse goes from 0 to 1.
    flame(figure, {24, 65}, 54 + 4 * pulse(phase, 2), swing(phase, 3));
    figure.outline({0x2c0c04, .95});
}

}  // namespace art::slot_istrevan
