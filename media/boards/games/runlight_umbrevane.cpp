// Slate roofs under racing clouds, and a golden weathercock.
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::runlight_umbrevane {

static Shape cloudAt(Point at, double size) {
    return moved(scaled(together({disc({-28, 8}, 19), disc({-6, -10}, 25), disc({22, 0}, 19), disc({34, 12}, 14),
                                  plate(-30, 8, 64, 19, 8)}), {}, size, size), at);
}

static void sleepyFace(Figure& figure, Point at, Colour line) {
    for (const double side : {-9., 9.}) figure.mark(drawn(arc(at + Point{side, -4}, 4.4, .3, pi - .3), line, 2.2));
    figure.mark(drawn(arc(at + Point{0, 4}, 8, .5, pi - .5), line, 2.2));
}

static void sun(Figure& figure) {
    figure.add(matter::lacquer(3), star({50, 50}, 12, 50, 30), around({50, 50}, 50, {0xffd040, 0xff7a14, 0xe8400c}));
    figure.add(matter::wax, disc({50, 50}, 28), around({42, 40}, 42, {0xfffff0, 0xffe060, 0xffa020}));
    sleepyFace(figure, {50, 51}, 0x9a3c06);
}

static void moon(Figure& figure) {
    figure.add(matter::pearl, blob("60,3 | 24,14 6,50 26,88 62,97 92,76 | 62,76 42,56 42,26"), down(0, 100, {0xffffff, 0xc8dcff, 0x7a94e0}));
    figure.mark(drawn(arc({27, 46}, 5, .3, pi - .3), 0x2a3478, 2.2));
    figure.add(matter::lacquer(2), star({76, 38}, 5, 17, 7.5), 0xffffff);
}

static void cloud(Figure& figure) {
    for (const double x : {30., 52., 74.}) figure.add(matter::glass, leaf({x + 3, 68}, {x - 5, 96}, 4.6), 0x3aa0ff);
    figure.add(matter::wax, cloudAt({50, 42}, 1.02), down(8, 70, {0xffffff, 0xe0e8ff, 0x98a8d8}));
    sleepyFace(figure, {50, 47}, 0x3a4478);
}

static void thunderbolt(Figure& figure) {
    figure.add(matter::wax, cloudAt({50, 30}, .88), down(0, 56, {0x8a90d0, 0x44488c, 0x242654}));
    figure.add(matter::lacquer(3), facet("46,30 70,30 58,54 76,54 34,100 45,67 29,67"), down(30, 100, {0xffffff, 0xc8f4ff, 0x6ad0ff}));
}

static void housing(Figure& figure) {
    figure.add(matter::chased(metal::silver, 5), star({50, 50}, 8, 52, 42));
    figure.add(matter::cast(metal::brass), ring({50, 50}, 43, 38));
}

// ---------------------------------------------------------------- the town

// The roofs of a town that has grown for centuries: gables, hips, mansards and now and then a spire.
static Shape roofOf(int kind, double x, double top, double eaves, double half) {
    const auto at = [=](double across, double down) { return Node(x + across * half, top + down * (eaves - top)); };
    if (kind == 1) return facet({at(-.4, .12), at(.4, .12), at(1, 1), at(-1, 1)});
    if (kind == 2) return facet({at(-.5, .1), at(.5, .1), at(.82, .45), at(1, 1), at(-1, 1), at(-.82, .45)});
    if (kind == 3) return facet({at(0, -.7), at(.16, .1), at(.52, .62), at(1, 1), at(-1, 1), at(-.52, .62), at(-.16, .1)});
    return facet({at(0, 0), at(1, 1), at(-1, 1)});
}

static void house(Layer& scene, double x, double top, double width, double haze) {
    const Colour air = 0x44558c;
    const int kind = haze > 0 ? int(noise(x * .37, width, 5) * 7.9) % 4 : 0;
    const double eaves = top + width * .62, half = width / 2 + 4;
    // Plaster between dark timbers, which lean where the house has settled.
    const Colour plasters[] = {0x6a6a90, 0x7c6478, 0x567488};
    const Colour wall = plasters[std::size_t(std::abs(x) / 13) % std::size(plasters)];
    painted(plate(x - width / 2 + 5, eaves - 2, width - 10, 640),
            down(eaves, eaves + width * 1.1, {{0, mix(wall * .45, air, haze)}, {.3, mix(wall, air, haze)}, {1, mix(wall * .4, air, haze)}}), [=](cairo_t* c) {
        const Colour timber = mix(0x241820, air, haze);
        const double bay = width * .2, storey = width * .36;
        for (double beam = x - width * .4; beam < x + width * .5; beam += bay) painted(plate(beam - 2.5, eaves, 5, 200), timber)(c);
        for (double y = eaves + width * .34; y < 640; y += storey) {
            painted(plate(x - width, y, 2 * width, 5), timber)(c);
            for (const double side : {-1., 1.}) drawn(curve({{x + side * width * .4, y}, {x + side * width * .2, y + storey}}), timber, 4)(c);
        }
    })(scene);
    if (kind != 3) {
        painted(plate(x + width * .2, top + 8, width * .1, width * .4), mix(0x4a3440, air, haze))(scene);
        painted(plate(x + width * .18, top + 4, width * .14, 6, 1), mix(0x6a5060, air, haze))(scene);
    }
    const Colour slate = kind == 1 ? 0x8a6c8cu : kind == 2 ? 0x5a8c94u : 0x6a7cacu;
    painted(roofOf(kind, x, top, eaves, half),
            along({x - width / 2, 0}, {x + width / 2, 0}, {{0, mix(slate, air, haze)}, {1, mix(slate * .3, air, haze)}}), [=](cairo_t* c) {
                for (int row = -6; row * 9 < eaves - top; ++row)
                    for (double at = x - width / 2 + (row & 1) * 6; at < x + width / 2 + 6; at += 12)
                        drawn(arc({at, top + row * 9.}, 6, 0, pi), {0x0a0e20, .45 * (1 - haze)}, 1.2)(c);
            })(scene);
    if (kind == 2)
        for (const double side : {-.22, .22}) {
            const Point at{x + side * width, lerp(top, eaves, .68)};
            painted(facet({at + Point{0, -width * .12}, at + Point{width * .09, -width * .03}, at - Point{width * .09, width * .03}}),
                    mix(slate * 1.2, air, haze))(scene);
            painted(plate(at.x - width * .06, at.y - width * .04, width * .12, width * .12, 1), mix(0xffd060, air, haze))(scene);
        }
    if (kind == 3) painted(star({x, top - (eaves - top) * .76}, 4, width * .06, width * .03), mix(0xffd880, air, haze))(scene);
    for (const double side : {-.2, .2}) {
        const Point at{x + side * width, eaves + width * .2};
        if (noise(at.x, top) < .35) continue;
        const Area pane{at.x - width * .07, at.y - width * .1, width * .14, width * .2};
        painted(plate(pane.grown(2), 2), mix(0x241820, air, haze))(scene);
        painted(plate(pane, 2), down(pane.y, pane.y + pane.h, {{0, mix(0xfff0a0, air, haze)}, {1, mix(0xff9a30, air, haze)}}))(scene);
        drawn(together({curve({{at.x, pane.y}, {at.x, pane.y + pane.h}}), curve({{pane.x, at.y}, {pane.x + pane.w, at.y}})}), mix(0x4a2818, air, haze), 1.6)(scene);
        glowSpot(scene, at, width * .4, {0xffa030, .4});
    }
}

// A ragged way that thins out, with branches of its kind.
static void lightning(Layer& flash, Point from, Point to, double width, Dice& dice) {
    constexpr int steps = 14;
    const double reach = distance(from, to), way = angleOf(from, to);
    Point last = from;
    for (int i = 1; i <= steps; ++i) {
        const Point next = polar(between(from, to, double(i) / steps), way + pi / 2, reach * dice.between(-.05, .05));
        drawn(curve({last, next}), white, lerp(width, width * .25, double(i) / steps))(flash);
        if (width > 2 && i % 4 == 2) lightning(flash, next, polar(next, way + (i % 8 == 2 ? .6 : -.7), reach * dice.between(.2, .36)), width * .5, dice);
        last = next;
    }
}

static void storm(Layer& scene) {
    sky(scene, {0x10142c, 0x34407c, 0x7a84b8}, {{700, 210}, 0xdde4ff, .7}, {0x161a38, .7, 3.4, 520});
    Layer flash(scene);
    Dice dice(8);
    lightning(flash, {730, 84}, {676, 392}, 5, dice);
    lightning(flash, {244, 112}, {272, 376}, 3.6, dice);
    shadow(scene, flash, 0x7f9cff, {0, 0}, 16, 4);
    shadow(scene, flash, 0xcfdcff, {0, 0}, 3, 2);
    flash.put(scene);
    for (int row = 0; row < 3; ++row)
        for (double x = dice.between(0, 40); x < 1000; x += 74 + 36 * row)
            house(scene, x, 380 + row * 56 + dice.between(-24, 24), 70 + 34 * row, .6 - .3 * row);
    house(scene, 480, 392, 210, 0);
    for (int i = 0; i < 260; ++i) {
        const Point at{dice.between(0, 1000), dice.between(-20, 640)};
        drawn(curve({at, at + Point{-9, 26}}), {0xc8d8ff, dice.between(.06, .24)}, 1.1)(scene);
    }
    Figure rose(scene, Area{320, 210, 320, 320});
    rose.add(matter::cast(metal::iron), together({ring({480, 370}, 118, 113), plate(476, 370, 8, 50)}));
    for (int i = 0; i < 8; ++i)
        rose.add(matter::chased(metal::silver, 4), leaf(polar({480, 370}, i * pi / 4, 104), polar({480, 370}, i * pi / 4, i % 2 ? 130 : 144), 7));
    place(scene, rose.canvas, 4);
}

// On 190 x 190, its foot in the middle of the lower edge.
static void cock(Figure& figure) {
    const Matter sheet = matter::forged(metal::gold, 3);
    for (const char* plume : {"76,112 44,104 24,120 22,146", "76,106 40,80 12,88 6,116", "78,102 52,56 20,46 6,68", "82,100 72,46 48,22 24,28"})
        figure.add(sheet, strand(plume, 24, 4));
    figure.add(matter::cast(metal::gold), together({wire("95,136 95,186", 7), strand("108,134 112,156 96,166", 7, 4), disc({95, 176}, 10)}));
    figure.add(matter::enamel, together({disc({122, 22}, 9), disc({135, 14}, 10), disc({149, 18}, 9), oval({153, 64}, 7, 12)}), 0xe8282c);
    figure.add(sheet, facet("154,34 180,46 154,54"));
    figure.add(matter::cast(metal::gold), blob("62,100 | 96,92 114,70 120,38 138,25 156,36 154,62 156,96 138,130 102,146 74,130"));
    for (const Point tip : Line{"84,132 76,118 78,104"}) figure.add(sheet, leaf({134, 104}, tip, 9));
    figure.mark(disc({143, 42}, 3.8), 0x3a1804);
}

static void vane(Figure& figure) {
    figure.add(matter::chased(metal::gold, 5), together({facet("150,5 174,56 150,45 126,56"), plate(145.5, 40, 9, 200)}));
    for (const double y : {214., 232., 250.})
        figure.add(matter::forged(metal::copper, 2), facet({{150, y}, {172, y + 20}, {172, y + 33}, {150, y + 14}, {128, y + 33}, {128, y + 20}}));
    figure.add(matter::cast(metal::gold), disc({150, 150}, 15));
}

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    static const LightLook look{{"runlight_umbrevane", 0x44558c, 0x222a50, 0xffe14a, &metal::silver, {}, {}, typeface::saloon},
                                {sun, moon, cloud, thunderbolt}, housing, storm};
    Gallery all = lightGallery(spec, look);
    addSketch(all, "weathercock", cock);
    addSketch(all, "vane", vane);
    return all;
}

static void cockAndShadow(Figure& figure) {
    figure.add(matter::wax, cloudAt({92, 76}, 1.75), down(14, 124, {0xe8ecff, 0xa0acdc, 0x5a64a0}));
    figure.mark([](cairo_t* c) {
        Layer giant(c);
        putSketch(giant, cock, {104, 96}, 130, 0, {190, 190});
        tint(giant, filled(0x1c2050));
        fade(giant, painted(cloudAt({92, 76}, 1.75), white));
        giant.put(c, .7);
    });
    figure.stamp([](cairo_t* c) { putSketch(c, cock, {52, 66}, 100, 0, {190, 190}); });
}

GameLook tile() { return {"runlight_umbrevane", "Storm over Umbrevane", 0xa8482c, 0xffe14a, metal::silver, cockAndShadow, typeface::saloon, "风暴之城"}; }

}  // namespace art::runlight_umbrevane
