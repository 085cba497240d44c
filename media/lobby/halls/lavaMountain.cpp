/*
 * Paints a volcano at dusk, with sparks over its crater and two rivers of lava down its sides. The
 * order does much of the work: the cone covers the feet of the plumes, the lake of lava covers the
 * springs of the rivers, and the meadow lies over their lower ends. Light is mostly added to the
 * picture, while rock and crusts are laid over it. Scenes before the lobby are handed to
 * batikVolcano.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::hall {

namespace lava {

// The light in the sky, the glow, the sparks and the lake follow this point. The feet of the
// plumes, the outline of the cone and the beds of the rivers have numbers of their own and must be
// moved along with it.
constexpr Point crater{480, 208};

void fountain(Layer& picture) {
    SeededRandom random(7);
    Layer sparks = picture.blank();
    for (int i = 0; i < 60; ++i) {  // embers, each with a short tail
        const Point at = crater + Point{random.between(-300, 300), random.between(-130, -24)};
        const Colour ember = i % 3 ? 0xff8a2c : 0xffd860;
        // The tail covers the last 12 hundredths of the way from the crater, so it points back
        // there: an ember 300 to the right and 100 up has a tail that spans 36 by 12.
        painted(strand({between(crater, at, .88), at}, .5, random.between(2, 6)), alpha(ember, random.between(.4, 1)))(sparks);
    }
    // The blurred copy makes a halo and the sharp sparks go on top. Both are added, so sparks that
    // cross grow brighter instead of hiding each other.
    Layer glow = sparks;
    blur(glow, 7);
    glow.put(picture, 1, CAIRO_OPERATOR_ADD);
    sparks.put(picture, 1, CAIRO_OPERATOR_ADD);
}

// The bed has to run downhill, from its spring to its foot; `from` and `to` are the widths at
// these two ends. A blurred red strand, 1.7 times as wide, is added first and shines out on both
// sides of the sharp core.
void river(Layer& picture, const Line& bed, double from, double to) {
    Layer melt = picture.blank();
    painted(strand(bed, from * 1.7, to * 1.7), 0xd82c08)(melt);
    blur(melt, 9);
    melt.put(picture, 1, CAIRO_OPERATOR_ADD);
    Layer core = picture.blank();
    painted(strand(bed, from, to), 0xf04a0c)(core);
    // Seeding from the end of the bed gives the two rivers different crusts, 150 for one and 810
    // for the other, yet the same ones at each painting.
    SeededRandom random(int(bed.back().x));
    for (const Point at : placesAlong(bed, 4)) {  // crusts and bright eddies in the lava
        // Half the river's width at this height, from 1 at the spring to 20 at the foot for widths
        // 2 and 40. Crusts are shifted sideways by at most .8 of it, which keeps their middles in
        // the lava.
        const double t = smooth(bed.front().y, bed.back().y, at.y), half = lerp(from, to, t) * .5;
        const Point place = at + Point{random.between(-.8, .8) * half, random.between(-3, 3)};
        painted(oval(place, half * random.between(.12, .5), half * random.between(.1, .22), random.between(-1, 1)), random.between(0, 1) < .3 ? Colour(0x5a1008,
                .7) : Colour(0xffc840, .8))(core);
    }
    blur(core, .8);
    core.put(picture);
}

void meadow(Layer& picture) {
    ridge(picture, {.y = 500, .height = 16, .width = 240, .crest = 0x2c5c30, .foot = 0x06281c, .fade = 90, .roughness = .05, .seed = 4});
    grass(picture, {.blades = 900, .y = 570, .rise = 14, .shortest = 12, .longest = 40, .tip = 0x3a7a3c, .foot = 0x062c20});
    Figure p(picture, {0, 480, 960, 110});
    SeededRandom random(5);
    constexpr std::uint32_t colours[] = {0xff5a9a, 0xffffff, 0xffd83a};
    for (int i = 0; i < 44; ++i) blossom(p, {random.between(0, 960), random.between(520, 556)}, random.between(6, 10), colours[i % 3], 5, i);
    place(picture, p.canvas, 2);
}

}  // namespace lava

void lavaMountain(Layer& picture, Scene scene) {
    using namespace lava;
    if (beforeLobby(scene)) return batikVolcano(picture, scene);
    sky(picture, {{0, 0x2a1860}, {.2, 0x8a2c70}, {.4, 0xe8603c}, {.6, 0xffb050}, {1, 0xffd080}}, {crater, 0xffb050, .8},
        {.colour = 0xffb0a0, .amount = .4, .stretch = 2.6, .lowest = 330, .seed = 12});
    // The drift is twice the distance from the middle, -100 and 120, so the two plumes part to the
    // left and right.
    for (const double x : {430., 540.})
        plume(picture, {.foot = {x, 204}, .height = 230, .width = 330, .drift = (x - 480) * 2, .lit = 0xffc890, .shaded = 0xa85a98, .strength = .6,
                        .seed = int(x)});
    Layer cone = picture.blank();
    painted(blob("-60,640 | 60,500 170,380 270,270 | 336,206 | 400,220 480,214 560,222 | 626,204 | 692,272 790,384 900,500 | 1020,640 |"), down(200, 600,
            {0x8a3c5c, 0x4c2260, 0x1e1238}))(cone);
    // The cone is carved on its own layer, before it meets the sky, so that ledges appear on the
    // rock alone.
    carve(cone, {.width = 70, .ledge = 90, .light = 0xff8a60, .shade = 0x160a30, .strength = .75, .seed = 14});
    cone.put(picture);
    jackpotLight(picture, 0x1c0830, .25);
    glowSpot(picture, crater, 260, {0xff8a30, .8});
    fountain(picture);
    river(picture, {{392, 214}, {352, 252}, {326, 300}, {268, 346}, {256, 400}, {196, 440}, {176, 500}, {150, 570}}, 2, 40);
    river(picture, {{568, 214}, {608, 252}, {634, 300}, {692, 346}, {704, 396}, {764, 436}, {784, 500}, {810, 570}}, 2, 40);
    Layer lake = picture.blank();  // a lake of lava, over the springs of its rivers
    painted(oval(crater + Point{0, 2}, 138, 11), around(crater, 142, {0xffffe0, 0xffd050, 0xff5a10}))(lake);
    blur(lake, 5);
    lake.put(picture);
    meadow(picture);
    putHero(picture, greeter::courtDancer, {62, 552}, .41, 0x2a0c1c, {0xffe0a0, .8});
    greeter::putCritter(picture, greeter::monkey, {904, 556}, -.72, 0x2a0c1c, {0xffe0a0, .8});
    // Grading comes last here, so it takes in the two figures as well.
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall
