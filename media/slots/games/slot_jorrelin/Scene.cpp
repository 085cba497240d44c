// Off the palm coast: sails against a red sky and, in free games, a battle by night.
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

static void palm(cairo_t* c, Point foot, Point top, Colour dark) {
    painted(strand({foot, between(foot, top, .5) + Point{(foot.x - top.x) * .2, 0}, top}, 15, 7), dark)(c);
    const double reach = distance(foot, top) * .42;
    for (int i = 0; i < 9; i++) {
        const double angle = (i - 4) * .48;
        const Line rib{top, top + dial(angle, reach * .55), top + dial(angle * 1.15, reach) + Point{0, reach * .3}};
        const Line places = placesAlong(rib, 5);
        for (std::size_t k = 1; k < places.size(); k++)
            for (double side : {-.9, .9})
                painted(leaf(places[k], polar(places[k], angleOf(places[k - 1], places[k]) + side,
                                              reach * .24 * (1.15 - double(k) / places.size())) + Point{0, 5}, 2), dark)(c);
    }
}

static void farShip(Layer& scene, Point at, double size, Colour haze) {
    placed([&](cairo_t* c) {
        Figure ship(c, Size{150, 116});
        underSail(ship, 0);
        tint(ship.canvas, filled(haze));
        ship.canvas.put(c);
    }, at - Point{75, 116} * size, size)(scene);
}

void sternLantern(Figure& figure, Point at, double glow) {
    figure.lamp(at, glow, {0xffa838, .34});
    figure.add(matter::cast(metal::gold), wire({at - Point{0, 58}, at - Point{0, 34}}, 4));
    figure.add(matter::glass, blob({{at.x - 17, at.y - 22, corner}, {at.x + 17, at.y - 22, corner}, {at.x + 21, at.y + 4}, {at.x + 14, at.y + 26, corner},
                                    {at.x - 14, at.y + 26, corner}, {at.x - 21, at.y + 4}}), around(at, 30, {0xffffe8, 0xffd860, 0xe87818}));
    figure.add(matter::forged(metal::gold, 2), together({blob({{at.x - 22, at.y - 20, corner}, {at.x, at.y - 42}, {at.x + 22, at.y - 20, corner}}),
                                                         plate(at.x - 18, at.y + 24, 36, 8, 3), plate(at.x - 2, at.y - 20, 4, 46)}));
}

static void deck(Layer& scene, Colour shade) {
    Figure figure(scene);
    for (double side : {-1., 1.}) {
        const auto x = [&](double out) { return 480 + side * out; };
        for (double y = 60; y < 500; y += 44) rope(figure, {{x(490), y}, {x(462 - y * .11), y}}, 4);
        for (double out : {400., 444.}) rope(figure, {{x(out), 520}, {x(440 + out * .06), -10}}, 7);
    }
    for (double x = 20; x < 960; x += 64) figure.add(matter::lacquered, moved(blob("-8,0 | 8,0 | 6,14 14,36 7,60 | -7,60 | -14,36 -6,14"), {x, 516}),
        0x7a3818);
    figure.add(matter::lacquer(6), plate(-10, 496, 980, 24), down(496, 520, {0xc8703c, 0x5a2410}));
    tint(figure.canvas, filled(shade));
    // A stern lantern hangs in the rigging on either side, brighter than all of it.
    for (double side : {-1., 1.}) sternLantern(figure, {480 + side * 457, 196});
    figure.outline({0, 0}, 0);
    place(scene, figure.canvas, 3);
}

// The reels stand between decks: from both sides of them her guns fire out to sea.
static void broadside(Layer& scene) {
    int number = 0;
    for (const double side : {-1., 1.})
        for (const double y : {282., 372., 462.}) {
            const auto at = [=](double fromEdge, double down) { return Point{480 + side * (480 - fromEdge), y + down}; };
            const bool fires = number++ % 2 == 0;
            if (fires) vapour(scene, {.middle = at(2, -16), .halfWidth = 46, .halfHeight = 34, .lit = 0xfff0d8, .shaded = 0xa86878, .strength = .95, .seed = number});
            Figure gun(scene, Area{at(60, 0).x, y, 0, 0}.grown(110));
            gun.add(matter::wood, facet({at(54, -40), at(120, -40), at(120, 34), at(54, 34)}), 0x6c2c14);
            gun.add(matter::lacquer(3), facet({at(54, -34), at(36, -50), at(100, -50), at(118, -34)}), 0xd8342c);
            gun.add(matter::cast(metal::bronze), strand({at(118, 6), at(70, 2), at(30, 0)}, 42, 31));
            for (const double ring : {76., 52.}) gun.add(matter::cast(metal::gold), strand({at(ring, -20), at(ring, 24)}, 7, 7));
            gun.add(matter::cast(metal::gold), oval(at(28, 0), 7, 20));
            gun.mark(oval(at(26, 0), 4, 13), 0x140806);
            if (!fires) gun.add(matter::lacquered, disc(at(6, -6), 9), 0x3c3c50);
            gun.outline({0x200c04, .9});
            place(scene, gun.canvas, 4);
            if (!fires) continue;
            glowSpot(scene, at(12, 0), 70, {0xff8828, .8});
            painted(star(at(14, 0), 11, 44, 18, y), fading(at(14, 0), 44, 0xff6818))(scene);
            painted(star(at(16, 0), 9, 30, 12, y), around(at(16, 0), 30, {0xffffff, 0xffe070, 0xffa020}))(scene);
        }
}

// The enemy's masts burn on one side; on the other her guns answer.
static void battle(Layer& scene) {
    glowSpot(scene, {40, 250}, 420, {0xff6414, .8});
    glowSpot(scene, {930, 330}, 300, {0xff8c28, .7});
    Figure fight(scene);
    const Colour hull = 0x2c0c10;
    fight.add(matter::wood, blob("-20,372 | 60,388 210,384 | 190,430 160,470 | -20,480 |"), hull, [](cairo_t* c) {
        drawn(curve("-20,402 80,414 210,404"), 0xc8601c, 6)(c);
        for (double x = 6; x < 180; x += 32) painted(plate(x, 420, 15, 14, 2), 0xffc850)(c);
    });
    for (const double x : {16., 112.}) fight.add(matter::wood, wire({{x, 60}, {x, 390}}, 9), hull);
    for (const auto& [x, y, wide] : {std::tuple{16., 110., 92.}, {16., 220., 116.}, {112., 130., 76.}, {112., 236., 96.}}) {
        fight.add(matter::wood, wire({{x - wide * .6, y}, {x + wide * .6, y}}, 6), hull);
        fight.add(matter::cloth, blob({{x - wide * .5, y, corner}, {x + wide * .5, y, corner}, {x + wide * .56, y + 54},
                                       {x + wide * .3, y + 84, corner}, {x + wide * .12, y + 62, corner},
                                       {x - wide * .1, y + 88, corner}, {x - wide * .26, y + 58, corner}, {x - wide * .5, y + 80, corner}}),
                                           down(y, y + 84, {0x8c2c14, 0xffa03c}));
    }
    for (const auto& [at, high] : {std::pair{Point{20, 200}, 120.}, {{70, 190}, 70.}, {{14, 330}, 150.}, {{104, 330}, 110.},
                                   {{60, 396}, 90.}}) bonfire(fight, at, high * .5, high, at.x * .01);
    for (const auto& [at, size] : {std::pair{Point{922, 250}, 44.}, {{934, 372}, 56.}, {{884, 440}, 36.}}) {  // muzzles flash
        fight.mark(star(at, 11, size * 1.25, size * .5, at.y), fading(at, size * 1.25, 0xff7818));
        fight.mark(star(at, 9, size * .8, size * .3, at.x), around(at, size * .8, {0xffffff, 0xffe070, 0xffa020}));
    }
    fight.canvas.put(scene);
    plume(scene, {.foot = {50, 130}, .height = 190, .width = 210, .drift = 150, .lit = 0xff9048, .shaded = 0x301420, .strength = .8});
    vapour(scene, {.middle = {930, 316}, .halfWidth = 110, .halfHeight = 70, .lit = 0xffd0a0, .shaded = 0x4c3040, .strength = .7});
}

void scene(cairo_t* under, bool night) {
    const Lamp light = night ? Lamp{{640, 110}, 0x78c8e8, .6} : Lamp{{480, 320}, 0xffb050};
    const Colour shore = night ? 0x040c18 : 0x3c0c18;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c0824, 0x301438, 0x7c2830, 0x7c2830} : Tones{0x7830a0, 0xff5068, 0xffc058, 0xffc058}, light,
        {.colour = night ? 0x401c30u : 0xff9070u, .amount = .55, .stretch = 5, .lowest = 320});
    if (night) stars(scene, 120, 280);
    night ? fullMoon(scene, light.at, 34) : painted(disc(light.at, 52), 0xfff4c0)(scene);
    sea(scene, {.horizon = 340, .bottom = sceneHeight, .far = night ? 0x143c58u : 0xff9060u, .near = night ? 0x04141cu : 0x1898a8u,
                .lamp = light.at, .light = light.halo});
    farShip(scene, {340, 372}, .9, alpha(shore, .7));
    farShip(scene, {610, 430}, 1.5, alpha(shore, .45));
    for (double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        painted(blob({{at(250, 420), corner}, at(340, 392), at(420, 366), {at(490, 356), corner}, {at(490, 440), corner}}), shore)(scene);
        if (night) break;
        palm(scene, at(450, 380), at(400, 150), shore);
        palm(scene, at(370, 396), at(316, 250), shore);
    }
    if (night) battle(scene);
    deck(scene, alpha(shore, night ? .16 : .04));
    broadside(scene);
    grade(scene, night ? .22 : .1, 1.08, .36);
    scene.put(under);
}

}  // namespace art::slot_jorrelin
