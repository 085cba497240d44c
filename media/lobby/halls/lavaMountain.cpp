#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::hall {

namespace lava {

constexpr Point crater{480, 208};

void fountain(Layer& picture) {
    Dice dice(7);
    Layer sparks = picture.blank();
    for (int i = 0; i < 60; ++i) {  // embers, each with a short tail
        const Point at = crater + Point{dice.between(-300, 300), dice.between(-130, -24)};
        const Colour ember = i % 3 ? 0xff8a2c : 0xffd860;
        painted(strand({between(crater, at, .88), at}, .5, dice.between(2, 6)), alpha(ember, dice.between(.4, 1)))(sparks);
    }
    Layer glow = sparks;
    blur(glow, 7);
    glow.put(picture, 1, CAIRO_OPERATOR_ADD);
    sparks.put(picture, 1, CAIRO_OPERATOR_ADD);
}

void river(Layer& picture, const Line& bed, double from, double to) {
    Layer melt = picture.blank();
    painted(strand(bed, from * 1.7, to * 1.7), 0xd82c08)(melt);
    blur(melt, 9);
    melt.put(picture, 1, CAIRO_OPERATOR_ADD);
    Layer core = picture.blank();
    painted(strand(bed, from, to), 0xf04a0c)(core);
    Dice dice(int(bed.back().x));
    for (const Point at : placesAlong(bed, 4)) {  // crusts and bright eddies
        const double t = smooth(bed.front().y, bed.back().y, at.y), half = lerp(from, to, t) * .5;
        const Point place = at + Point{dice.between(-.8, .8) * half, dice.between(-3, 3)};
        painted(oval(place, half * dice.between(.12, .5), half * dice.between(.1, .22), dice.between(-1, 1)), dice.between(0, 1) < .3 ? Colour(0x5a1008,
                .7) : Colour(0xffc840, .8))(core);
    }
    blur(core, .8);
    core.put(picture);
}

void temple(Layer& picture) {
    const Colour night = 0x0c0406;
    painted(plate(-10, 548, 980, 100), night)(picture);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; ++i) {
            const double x = 480 + side * (462 - i * 56), high = 150 - i * 46, wide = 42 - i * 5;
            for (int tier = 0; tier < 5; ++tier) {
                const double y = 552 - high * tier / 5, half = wide * (1 - tier * .17);
                painted(blob({{x - half, y, corner}, {x - half * .8, y - high / 6}, {x - half * .7, y - high / 5 - 2, corner}, {x + half * .7,
                        y - high / 5 - 2, corner},
                              {x + half * .8, y - high / 6}, {x + half, y, corner}}), night)(picture);
            }
            painted(strand({{x, 552 - high}, {x, 530 - high}}, 7, 1), night)(picture);
        }
}

}  // namespace lava

void lavaMountain(Layer& picture, Scene scene) {
    using namespace lava;
    if (beforeLobby(scene)) return batikVolcano(picture, scene);
    sky(picture, {{0, 0x1c0410}, {.3, 0x5a0c1c}, {.6, 0xb0301c}, {1, 0x2a0608}}, {crater, 0xff7a28, .8}, {.colour = 0x4a1020, .amount = .6, .stretch = 2.6,
            .lowest = 330, .seed = 12});
    for (const double x : {430., 540.})
        plume(picture, {.foot = {x, 204}, .height = 230, .width = 330, .drift = (x - 480) * 2, .lit = 0xd85a28, .shaded = 0x2a0a14, .strength = .8,
                .seed = int(x)});
    Layer cone = picture.blank();
    painted(blob("-60,640 | 60,500 170,380 270,270 | 336,206 | 400,220 480,214 560,222 | 626,204 | 692,272 790,384 900,500 | 1020,640 |"), down(200, 600,
            {0x4a1c18, 0x1c0a0c, 0x080306}))(cone);
    carve(cone, {.width = 70, .ledge = 90, .light = 0xa04428, .shade = 0x050203, .strength = .55, .seed = 14});
    cone.put(picture);
    limelight(picture, 0x0c0204, .8);
    glowSpot(picture, crater, 260, {0xff8a30, .8});
    fountain(picture);
    Layer lake = picture.blank();
    painted(oval(crater + Point{0, 2}, 138, 11), around(crater, 142, {0xffffe0, 0xffd050, 0xff5a10}))(lake);
    blur(lake, 5);
    lake.put(picture);
    river(picture, {{352, 212}, {300, 250}, {286, 300}, {196, 336}, {170, 388}, {92, 420}, {64, 470}, {20, 560}}, 14, 46);
    river(picture, {{608, 212}, {662, 250}, {676, 300}, {764, 336}, {792, 384}, {872, 408}, {900, 470}, {950, 560}}, 14, 46);
    temple(picture);
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall
