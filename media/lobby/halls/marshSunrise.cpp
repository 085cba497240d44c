/*
 * Paints a marsh at sunrise, with a heron that rises across the sun. Sky, ridge and water come
 * first, then the light on the water and the disc of the sun, then the heron and the plants of the
 * shore. Scenes before the lobby are handed to morningMarsh. The flying heron is drawn in
 * coordinates of its own and shrunk into place, while the shore is drawn directly in those of the
 * picture.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::hall {

namespace sunrise {

constexpr Point sun{112, 166};

// A heron that takes off: its wings beat up, its neck is drawn in, its legs trail behind.
void risingHeron(cairo_t* picture) {
    constexpr Hue plume{0xffffff, 0xa8b8dc, 0x3c4c78}, horn{0xffe890, 0xff9a20, 0xa85008};
    Figure p(picture, {-20, 20, 300, 260});
    // Lays three rows of feathers, the long ones first and the shorter coverts over them: for
    // length 118 the rows reach 118, 82.6 and 47.2 at the shoulder. Their angles fan out from
    // `from` to `to`, and t * t shortens the feathers slowly at first, down to .6 at t = 1. The
    // roots slide up to 26 to the left with t, so that the wing sits along the back and not on one
    // point.
    const auto wing = [&](Point shoulder, double from, double to, double length, Colour tip, Colour covert) {
        for (int row = 0; row < 3; ++row)
            for (int i = 10 - row; i >= 0; --i) {
                const double t = i / 10., angle = lerp(from, to, t), reach = length * (1 - .3 * row) * (1 - .4 * t * t);
                feather(p, {shoulder + dial(angle, 6) - Point{26 * t, 0}, shoulder + dial(angle, reach) - Point{26 * t, 0}, length * .075, row == 0 ? tip * .6 : covert * .75,
                            row == 0 ? mix(tip, covert, i % 2 * .2) : mix(covert, white, row * .16 + i % 2 * .16), -length * .05});
            }
    };
    // The far wing, in paler colours, goes down before legs, tail and body, and the near wing
    // follows after the body. Swapping the two calls would turn the bird's depth around.
    wing({160, 186}, .5, -.5, 118, 0x4a5c90, 0x8aa0d0);
    for (const double y : {0., 5.}) p.add(matter::horn, strand({{72, 204 + y}, {40, 212 + y}, {4, 213 + y}}, 5, 3.4), lit({40, 206}, 40, horn));
    for (int i = 0; i < 5; ++i) feather(p, {{84, 200. + i}, {42. + i * 3, 196. + i * 5}, 6, 0x34446c, i % 2 ? 0x8aa0d0 : 0x5a6ea4});
    // Body, neck and head are pressed into one mass before the feathers are painted, so no seam
    // shows between them. The neck's strand doubles back, from x 182 to 192 and then to 176, which
    // gives the drawn-in curve.
    Clay(p).mass(blob("60,204 92,186 132,178 166,184 172,204 140,214 98,214"), .9).mass(strand({{150, 196}, {182, 212}, {192, 190}, {176, 174}, {190, 158}}, 32, 15), .9)
        .mass(oval({196, 154}, 16, 10, .1), .9).finish(matter::feather, all({filled(across({100, 170}, {180, 222}, plume)), dab({186, 200}, 14, 22, alpha(white, .8)),
                dab({200, 158}, 16, 6, alpha(white, .9))}));
    wing({148, 188}, -.05, -1.36, 134, 0x1c2848, 0x6a84bc);
    for (const double fall : {0., 7.}) p.add(matter::silk, strand({{194, 150}, {170, 146 + fall}, {146, 152 + fall * 1.4}}, 6, 1.2), 0x1c2444);
    p.add(matter::feather, blob("183,150 | 194,142 211,149 | 196,151 |"), 0x1c2444);
    p.add(matter::horn, blob("209,148 | 232,152 258,162 | 232,163 209,160 |"), along({209, 148}, {256, 164}, {0xffe890, 0xff9a20, 0xc85a10}));
    merryEye(p, {.at = {202, 152}, .size = 5, .iris = 0xffc81c, .lid = white, .gaze = {.3, .1}, .hooded = .15});
    p.outline({0x1c2444, .9}, 1.1);
    // Without an offset and in a pale colour, the shadow becomes a halo around the bird. It has to
    // be put down before the bird itself.
    shadow(picture, p.canvas, {0xfff0b0, .9}, {0, 0}, 6);
    p.canvas.put(picture);
}

// Reeds and lilies at the water's edge on both sides, and between and below the tiles.
void shore(Layer& picture) {
    SeededRandom random(5);
    Figure p(picture, {-60, 200, 1080, 440});
    for (const auto& [x, y, size, blooms] : {std::tuple{365., 520., 25., true}, {595., 512., 21., true}, {250., 547., 30., false}, {452., 548., 36., false}, {520., 541., 17., false},
                                             {712., 547., 32., false}})
        motif::waterLily(p, {x, y}, size, blooms);
    for (int i = 0; i < 15; ++i) {
        // Odd numbers stand at the left and even ones at the right, 7 and 8 of them.
        const bool left = i % 2;
        // `off` is the way in from the edge. At .5 a reed stands at x 38 on the left or 922 on the
        // right and is 210 high before the random factor; at the edge it would be 300, at the
        // inner end 120. So the reeds sink towards the middle and leave the view open.
        const double off = random.between(0, 1), x = 104 * off;
        motif::bulrush(p, {left ? x - 14 : 974 - x, 580}, lerp(300, 120, off) * random.between(.8, 1.1), (left ? 1 : -1) * random.between(-6, 22), 0);
    }
    p.outline({0x14280c, .8}, .9);
    place(picture, p.canvas, 5);
}

}  // namespace sunrise

void marshSunrise(Layer& picture, Scene scene) {
    using namespace sunrise;
    if (beforeLobby(scene)) return morningMarsh(picture, scene);
    sky(picture, {{0, 0x3aa0d0}, {.22, 0xa0dcc0}, {.42, 0xffdc80}, {.6, 0xfff4b8}, {1, 0x3a4a2c}}, {sun, 0xffd070, .8},
        {.colour = 0xfff0d0, .amount = .3, .stretch = 5, .lowest = 380, .seed = 14});
    ridge(picture, {.y = 356, .height = 26, .width = 130, .crest = 0x8cc070, .foot = 0x5a9850, .fade = 50, .seed = 5});
    sea(picture, {.horizon = 380, .bottom = 640, .far = 0xd8e890, .near = 0x1c7a68, .lamp = {270, 350}, .light = 0xffe0a0, .strength = .9, .seed = 12});
    jackpotLight(picture, 0x0a1c18, .2);
    SeededRandom random(3);
    glitter(picture, random, 400, 508, 566, 230, {0xffe8a8, .85}, 46);
    // Glow and disc come after jackpotLight, which therefore does not change them.
    glowSpot(picture, sun, 330, {0xffb048, .5});
    painted(disc(sun, 104), around(sun, 104, {{0, 0xfffbe0}, {.7, 0xffec9c}, {.94, 0xffd060}, {1, {0xffc040, 0}}}))(picture);
    // Scaled by .58 and moved by {6, 66}, the heron's head at {200, 158} lands near {122, 158},
    // well inside the sun's disc of radius 104 around {112, 166}. The disc must already be there.
    placed([](cairo_t* c) { risingHeron(c); }, {6, 66}, .58)(picture);
    shore(picture);
    // Graded before the two figures are put in, so their colours stay as they were given.
    grade(picture, .1, 1.12, .1);
    constexpr Colour ink = 0x141c38, light{0xfff0b0, .9};
    putHero(picture, greeter::fishingHeron, {914, 548}, -.38, ink, light);
    greeter::putCritter(picture, greeter::frogKing, {60, 546}, -.5, ink, light);
}

}  // namespace art::hall
