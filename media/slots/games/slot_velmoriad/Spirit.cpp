/*
 * Draws a green-haired forest spirit as a symbol and lends her head and leafy bust to other
 * drawings. Control runs from spirit() through spiritInLeaves() to spiritHead(), and the helpers
 * paint onto the Figure they are given from back to front, so the order of calls decides what
 * covers what. The middle of the drawing is x = 75, and paired parts are described by their left
 * half. No state is kept between calls: the sway, the blink, the glance and the lights follow from
 * phase alone.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr LeafColours crownLeaves{0x0b5a44, 0x9cf77a};

static void antlers(Figure& figure) {
    const Matter bone{.ambient = .7, .gloss = .2, .rim = 1, .bump = 1};
    // One gradient runs from the root to the tips and serves the beam and both tines, so the
    // colours match where they join.
    const Paint ivory = along({60, 32}, {20, 5}, {0x8a5a3c, 0xffe6b0});
    figure.addPair(bone, strand("60,32 48,24 36,20 24,5", 8, 1.8), ivory);
    figure.addPair(bone, strand("47,23 44,12 47,3", 5, 1.8), ivory);
    figure.addPair(bone, strand("35,19 22,22 11,18", 5, 1.8), ivory);
}

static void locks(Figure& figure, double sway) {
    struct Lock {
        Line spine;
        double width;
    };
    const Lock all[] = {{"70,24 34,34 18,66 6,88", 15},   {"70,24 38,38 26,74 12,104", 15},
                        {"72,24 42,40 33,78 26,106", 15}, {"72,24 46,38 42,78 42,108", 14},
                        {"74,23 48,30 43,60 34,92", 13},  {"74,23 40,30 26,56 22,84", 13},
                        {"74,24 50,34 47,70 50,104", 11}};
    int number = 0;
    // spine is a copy, so the sway does not build up in the table. The root stays fixed and later
    // points move further: a sway of 1 shifts them by .8, 1.6 and 2.4.
    for (auto [spine, width] : all) {
        for (std::size_t i = 1; i < spine.size(); i++) spine[i].x += sway * double(i) * .8;
        const Paint green =
            along({75, 24}, {20, 104}, {{0, 0x0c6a5a}, {.45, number++ & 1 ? 0x1fb088 : 0x17987c}, {1, 0xa4ffc0}});
        figure.addPair(matter::silk, strand(spine, width, 1.2), green, [&](cairo_t* c) {
            for (int i = -4; i <= 4; i++) {
                Line hair = spine;
                // The hairs share the root, spread out and close again towards the tip. For i = 4
                // the offsets are 8.8, 5.6 and 2.4.
                for (std::size_t k = 1; k < hair.size(); k++) hair[k].x += i * (3 - double(k) * .8);
                drawn(curve(hair), i & 1 ? Colour(0xc8ffe0, .45) : Colour(0x043c34, .5), .7)(c);
            }
        });
    }
}

static void ears(Figure& figure) {
    figure.addPair(matter::skin, leaf({55, 68}, {33, 46}, 6.5, -1), along({55, 68}, {33, 46}, {0xe8b8a0, 0xfff0dc}));
    figure.markPair(painted(leaf({52, 64}, {38, 50}, 2.6, -1), {0xb86a68, .6}));
}

static void fringe(Figure& figure) {
    // The shape reaches x 76, one past the middle, so the two halves overlap and leave no gap at
    // the parting.
    figure.addPair(matter::silk, blob("76,27 | 61.7,29.9 51.3,42.5 47,66 | 53.6,53.9 62.8,44.4 76,37 |"),
                   along({75, 26}, {48, 64}, {0x129074, 0x2cc898, 0xa0ffc4}), [](cairo_t* c) {
                     for (int i = 0; i < 8; i++)
                         drawn(curve({{76, 27 + i * 1.4}, {60 + i * .5, 33 + i * 1.8}, {47 + i * .6, 66}}),
                               i & 1 ? Colour(0xd0ffe4, .5) : Colour(0x043c34, .5), .6)(c);
                   });
}

static void crown(Figure& figure) {
    // The outer leaves come first, so the middle ones lie over them. The blossom then hides the
    // feet of the innermost pair.
    for (int i = 4; i >= 0; i--)
        for (double side : {-1., 1.}) {
            const Point foot{75 + side * i * 7.2, 34 + i * i * .75};
            greenLeaf(figure, foot, foot + Point{side * (4 + i * 2.8), i * 2.2 - 20}, 6, crownLeaves);
        }
    blossom(figure, {75, 31}, 10, 0xff8ab0);
}

// Glow-worms on the spirit's antlers, lit in turn.
static void lights(Figure& figure, double phase) {
    int number = 0;
    for (Point at : {Point{24, 6}, {47, 5}, {11, 19}})
        for (double x : {at.x, 150 - at.x}) {
            // The six lamps are a sixth of a turn apart. Brightness runs from .5 to 1, twice in
            // one phase from 0 to 1, so the loop closes without a jump.
            const double bright = .75 + .25 * std::cos(2 * pi * (2 * phase - number++ / 6.));
            figure.lamp({x, at.y}, 7 * bright + 2, {0xffe878, std::min(1., bright)});
            figure.mark(disc({x, at.y}, 2.2), white);
        }
}

void spiritHead(Figure& figure, double phase, double smile, double turn, bool antlered) {
    const Face look{.centre = {75, 62},
                    .size = 24,
                    .skin = 0xffe4cc,
                    .lips = 0xe84a60,
                    .iris = 0x1fc890,
                    .lashes = 0x06302e,
                    .lidColour = 0x2a9a80,
                    .eyeSize = .9,
                    .closed = moment(phase, .5, .2),
                    .smile = smile,
                    .turn = turn,
                    .wing = 1.4};
    figure.contact.strength = .5;
    if (antlered) antlers(figure);
    locks(figure, 1.6 * swing(phase, 2));
    ears(figure);
    face(figure, look);
    for (double side : {-1., 1.})
        for (int i = 0; i < 3; i++) figure.mark(disc({75 + side * (12.5 + i * 3.4), 75.5 - i * 1.4}, .95), 0x30d8b8);
    fringe(figure);
    crown(figure);
}

void spiritInLeaves(Figure& figure, double phase) {
    // The antlers are drawn here, outside the zoom, and spiritHead() is told to leave them out.
    // lights() uses their unscaled coordinates, so antlers enlarged with the head would no longer
    // meet the lamps.
    antlers(figure);
    dollTrunk(figure, {.centre = {75, 66}, .size = 25, .skin = 0xffe4cc}, 118, {0x9cf07a, 0x28a868, 0x0b5a44});
    for (int i = -4; i <= 4; i++) greenLeaf(figure, {75. + i * 5, 98. + std::abs(i) * 1.4}, {75. + i * 8, 116. + std::abs(i)}, 6, crownLeaves);
    zoomed(figure, {75, 62}, {75, 62}, 1.1, [phase](Figure& it) { spiritHead(it, phase, .8, glance(.32, phase), false); });
    lights(figure, phase);
}

void spirit(Figure& figure, double phase) {
    spiritInLeaves(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x03201f, .85}, .9);
    figure.halo({75, 58}, 70, {{0, {0xa8ffd8, .95}}, {.5, {0x2fe0a8, .45}}, {1, {0x10b090, 0}}});
}

}  // namespace art::slot_velmoriad
