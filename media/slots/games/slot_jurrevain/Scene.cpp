// Clouds over the islands; in free games the runway's lights by night.
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

static void cloudBank(Layer& scene, Point middle, double size, Colour light, Colour shade) {
    Dice random(int(middle.x + middle.y));
    Figure cloud(scene, Area{middle.x, middle.y, 0, 0}.grown(size * 1.6));
    cloud.contact.strength = .12;
    for (int i = 0; i < 13; i++) {
        const double off = random.between(-1, 1), radius = size * (.42 - .2 * std::abs(off));
        const Point at = middle + Point{off * size, i * size * .026 - radius * .6};
        cloud.mark(disc(at, radius), around(at - Point{radius, radius} * .35, radius * 1.5, {{0, light}, {.55, light}, {1, shade}}));
    }
    blur(cloud.canvas, .7);
    cloud.canvas.put(scene);
}

static void island(Layer& scene, Point middle, double size, bool night) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const double light = night ? .25 : 1;
    painted(laid(oval({0, .04}, 1.3, .3)), alpha(Colour(0x78ffe8) * light, .6))(scene);
    painted(laid(oval({0, 0}, 1.05, .2)), Colour(0xfff0b8) * light)(scene);
    painted(laid(blob("-.9,0 | -.5,-.3 -.2,-.62 .1,-.36 .4,-.42 .9,0 | 0,.12")),
            along(middle - Point{size, size} * .5, middle + Point{size * .5, 0}, {{0, Colour(0x98e050) * light}, {1, Colour(0x187040) * light}}))(scene);
}

static void runway(Layer& scene, double horizon) {
    const Point far{480, horizon};
    painted(facet({far, {1500, 570}, {-540, 570}}), down(horizon, 570, {0x383858, 0x1c1c38}),
            cobbles({.horizon = horizon, .bottom = 570, .light = {0x8088c0, .3}, .shade = {0x080818, .5}, .size = 2}))(scene);
    for (const double spread : {1020., 2000., 4400.})
        for (double near = .05; near < 1; near *= 1.13)
            for (const double side : {-1., 1.}) {
                const Point at = between(far, {480 + side * spread, 570}, near);
                const Colour lamp = spread < 1100 ? 0xffc048 : spread < 2100 ? 0x48a8ff : 0x58ff98;
                glowSpot(scene, at, 10 + 50 * near, alpha(lamp, .8));
                painted(disc(at, 1.4 + 7 * near), mix(lamp, white, .7))(scene);
            }
    for (const double side : {-1., 1.}) {
        const Point foot{480 + side * 440, horizon + 6};
        added(painted(facet({foot, {480 + side * 250, -10}, {480 + side * 120, -10}}), fading(foot, 380, {0xd8ecff, .6})))(scene);
    }
}

// The tower watches over the field on one side, and the hangar stands open on the other.
static void airfield(Layer& scene) {
    Figure field(scene);
    field.add(matter::stone, facet("14,440 26,190 66,190 78,440"), along({14, 0}, {78, 0}, {0x5060a8, 0x1c2458}));
    for (double y = 226; y < 430; y += 46) field.mark(plate(38, y, 16, 22, 3), 0xffd878);
    field.add(matter::glass, facet("2,142 90,142 80,188 12,188"), down(142, 188, {0xfff4c0, 0xffb848}),
              drawn(together({curve("30,140 33,190"), curve("62,140 59,190")}), 0x202850, 4));
    field.add(matter::lacquer(3), together({plate(-6, 132, 104, 12, 4), plate(4, 186, 84, 10, 3)}), 0xd82838);
    field.add(matter::cast(metal::silver), wire("46,132 46,98", 4));
    field.lamp({46, 96}, 26, 0xff3028);
    field.lamp({46, 166}, 110, {0xffc860, .5});

    const Shape hangar = blob("846,440 | 846,330 | 866,268 920,236 980,240 | 980,440 |");
    field.add(matter::stone, hangar, down(236, 440, {0x6878b8, 0x202860}));
    const Shape mouth = blob("864,440 | 864,336 | 882,286 924,260 980,264 | 980,440 |");
    field.mark(mouth, around({930, 360}, 150, {0xfff0b0, 0xf0a040, 0x803c28}));
    field.lamp({920, 350}, 150, {0xffb850, .45});
    biplane(field, {918, 372}, .8, 0, .2);
    field.outline({0x080c28, .95});
    place(scene, field.canvas, 4);
}

void scene(cairo_t* under, bool freeGames) {
    const double horizon = 170;
    const Lamp sun{{210, 34}, freeGames ? 0x88a8f0u : 0xfff8d0u, .7};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x080c30, 0x38306c, 0x38306c, 0x38306c} : Tones{0x2080e8, 0xc8ecff, 0xc8ecff, 0xc8ecff}, sun,
        {.colour = freeGames ? 0x303868u : 0xffffffu, .amount = .25, .lowest = horizon});
    if (freeGames) stars(scene, 130, 150), fullMoon(scene, sun.at, 22);
    sea(scene, {.horizon = horizon, .bottom = sceneHeight, .far = freeGames ? 0x101840u : 0x2070d0u,
                .near = freeGames ? 0x080c24u : 0x18b8d0u, .lamp = sun.at, .light = sun.halo});
    for (const Point at : Line("30,206 944,216 10,310 930,340")) if (!freeGames || at.y < 220) island(scene, at, at.y / 6, freeGames);
    if (freeGames) runway(scene, horizon), airfield(scene);
    else for (const Point at : Line("30,110 270,84 700,88 930,116")) cloudBank(scene, at, 70 + at.y / 10, white, 0xa8c4f0);
    Figure air(scene);
    biplane(air, {820, 42}, .56, .3, 0);
    if (!freeGames) for (int i = 0; const Point at : Line("60,36 118,52 166,24")) envelope(air, at, 17 - i * 2, i * .7 - .4), i++;
    air.outline({0x141830, .7}, .8);
    if (freeGames) tint(air.canvas, filled({0x101840, .4}));
    air.canvas.put(scene);
    grade(scene, .16, 1.06, .22);
    scene.put(under);
}

}  // namespace art::slot_jurrevain
