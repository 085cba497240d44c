// The stall at night. In free games its juice splashes everywhere.
#include "media/parts/Bulbs.h"
#include "media/parts/Citrus.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_vessarop {

// The other stalls of the market, out of focus.
static void farStalls(Layer& scene, Colour haze) {
    Layer far = scene.blank();
    Dice random(3);
    for (double x = -40; x < 1000; x += 150) {
        const double y = random.between(270, 300);
        painted(plate(x, y, 130, 300), down(y, 460, {{0, mix(haze, 0xffb050, .6)}, {1, haze * .5}}))(far);
        for (int i = 0; i < 6; i++)
            painted(facet({{x + 65, y - 56}, {x - 10 + i * 25, y + 8}, {x + 15 + i * 25, y + 8}}), mix(haze, i % 2 ? 0xffd8b0 : 0xa00c30, .45))(far);
        for (int i = 0; i < 26; i++)
            painted(disc({x + random.between(8, 122), y + random.between(84, 120)}, 9), mix(haze, i % 3 ? 0xffa020 : 0x78c830, .6))(far);
    }
    blur(far, 5);
    far.put(scene, .8);
    for (int i = 0; i < 46; i++) {
        const Point at{random.between(0, 960), random.between(150, 330)};
        added(painted(disc(at, random.between(5, 15)), {i % 3 ? 0xffb84au : 0xff5a7au, .16}))(scene);
    }
}

static void awning(Figure& figure) {
    for (int i = 0; i < 16; i++) {
        const double x = i * 60., top = 480 + (x - 480) * .82;
        const Tones canvas = i % 2 ? Tones{0x8a6a5c, 0xffe8c8, 0xffd8a0} : Tones{0x40040e, 0xd8143c, 0xf83a4a};
        figure.add(matter::cloth, blob({{top, -10, corner}, {top + 50, -10, corner}, {x + 60, 92, corner}, {x + 54, 116}, {x + 30, 128},
                                        {x + 6, 116}, {x, 92, corner}}), down(-10, 128, canvas));
    }
    figure.add(matter::cast(metal::chrome), plate(-10, 88, 980, 7));
}

static void garland(Figure& figure, Point from, Point to, double sag) {
    const Line flex{from, between(from, to, .5) + Point{0, sag}, to};
    figure.mark(drawn(curve(flex), 0x1c0810, 2));
    const Colour colours[] = {0xffd84a, 0xff6a4a, 0xffd84a, 0x8aff6a};
    int number = 0;
    for (Point at : placesAlong(flex, 42)) {
        const Colour colour = colours[number++ % 4];
        bulb(figure, at + Point{0, 6}, 5.5, colour);
        figure.lamp(at + Point{0, 6}, 30, alpha(colour, .55));
    }
}

static void crate(Figure& figure, Area box, Colour fruit, double radius) {
    Dice random(int(box.x + box.y));
    for (int row = 2; row >= 0; row--)
        for (double x = box.x + radius * (1 + row); x < box.x + box.w - radius * (.6 + row); x += radius * 1.9) {
            const Point at{x + random.between(-1.5, 1.5), box.y - radius * (.2 + row * 1.25)};
            figure.add(rind, disc(at, radius), around(at - Point{.3, .4} * radius, radius * 1.6,
                                                      {{0, mix(fruit, 0xfff0a0, .5)}, {.5, fruit}, {1, fruit * .5}}));
        }
    for (int slat = 0; slat < 2; slat++) {
        const double y = box.y + slat * box.h / 2;
        figure.add(matter::lacquer(2), plate(box.x, y, box.w, box.h / 2 - 1, 2), down(y, y + box.h / 2, {0xc8803c, 0x7a3c18}));
    }
    for (double x : {box.x, box.x + box.w - 9}) figure.add(matter::lacquer(2), plate(x, box.y - 2, 9, box.h + 2, 1), 0x8a4a20);
}

static void stall(Layer& scene) {
    Figure figure(scene);
    for (double x : {14., 934.}) figure.add(matter::cast(metal::chrome), plate(x, 80, 12, 500));
    const Colour fruit[] = {0xff8a14, 0xe81c38, 0x8ad028, 0xffd828, 0x9a2cd0};
    for (int tier = 0; tier < 3; tier++)
        for (double x : {-24., 850.}) crate(figure, {x, 262. + tier * 108, 134, 44}, fruit[(tier + (x > 0) * 2) % 5], 15);
    for (int i = 0; i < 7; i++) crate(figure, {-30 + i * 146., 540, 142, 44}, fruit[(i + 3) % 5], 17);
    awning(figure);
    for (int i = 0; i < 4; i++) garland(figure, {i * 240., 130}, {i * 240. + 240, 130}, 30);
    figure.outline({0x1c0208, .8}, 1.2);
    place(scene, figure.canvas, 4);
}

// What bursts there: drops in an arc, large and near or small and far, and slices between them.
static void splash(Layer& scene, Point from, double towards, Colour juice, int seed) {
    Figure figure(scene);
    Dice random(seed);
    const auto flown = [&](double angle, double reach, double t) { return polar(from, angle, reach * t) + Point{0, reach * .42 * t * t}; };
    for (int i = 0; i < 60; i++) {
        const double angle = towards + random.between(-.8, .8), reach = random.between(60, 330), t = random.between(.5, 1);
        const Point at = flown(angle, reach, t);
        flyingDrop(figure, at, angleOf(flown(angle, reach, t - .02), at), i % 5 ? random.between(2, 6) : random.between(7, 13), juice);
    }
    for (int i = 0; i < 3; i++) {
        const Point at = flown(towards + (i - 1) * .5, 130 + 50. * i, 1);
        citrusSlice(figure, at, 22 + 5 * (i % 2), juice, mix(juice, white, .35), random.between(0, 3));
    }
    figure.outline(alpha(juice * .25, .8), 1);
    place(scene, figure.canvas, 3);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Tones night{0x1c020c, 0x5c0622, 0xa01430, 0x40041a}, feast{0x8a0c4a, 0xf0503c, 0xffb83c, 0xc8283c};
    sky(scene, freeGames ? feast : night, {{480, 300}, freeGames ? 0xffe890u : 0xff8a4au, .7}, {.colour = black});
    farStalls(scene, freeGames ? 0xf06a3c : 0x6a0a26);
    if (freeGames) rays(scene, {480, 300}, 0xffe04a, .7, 480);
    stall(scene);
    if (freeGames) {
        splash(scene, {-10, 540}, -1.25, 0xff9a14, 1);
        splash(scene, {970, 540}, -1.89, 0xf02858, 2);
        splash(scene, {-30, 250}, -.9, 0x8ae028, 3);
        splash(scene, {990, 250}, -2.24, 0xffd428, 4);
    }
    motes(scene, 50, {0, 130}, {960, 520}, {0xffe04a, 0xffa070}, 3.4);
    grade(scene, .2, 1.08, freeGames ? .2 : .42);
    scene.put(under);
}

void cuttingShelves(cairo_t* under) {
    Layer stand(under, {0, 0, sceneWidth, sceneHeight});
    scene(stand, false);
    Figure figure(stand);
    for (double x : {126., 822.}) figure.add(matter::cast(metal::chrome), plate(x, 300, 12, 280));
    for (double y : {296., 502.}) {
        figure.add(matter::lacquer(2), facet({{140, y}, {820, y}, {860, y + 22}, {100, y + 22}}), down(y, y + 22, {0xd89850, 0xffd898}));
        figure.add(matter::lacquer(3), plate(100, y + 22, 760, 22, 3), down(y + 22, y + 44, {0xe8284a, 0x8a0624}));
        for (double x = 120; x < 850; x += 36) bulb(figure, {x, y + 33}, 5, 0xffd84a);
    }
    place(stand, figure.canvas, 6);
    stand.put(under);
}

}  // namespace art::slot_vessarop
