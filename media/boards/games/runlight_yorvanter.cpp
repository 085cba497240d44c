// A steel hall round a turning furnace.
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"

namespace art::runlight_yorvanter {

constexpr Colour ember = 0xff6a1a;
const Tones heat{0xfffbe0, 0xffd040, 0xff6a1a, 0x8a1404};

static Shape cog(Point centre, double radius, int teeth, double depth = .2) {
    Line edge;
    for (int i = 0; i < teeth; ++i)
        for (const auto& [share, reach] : {std::pair{0., 1 - depth}, {.16, 1.}, {.46, 1.}, {.62, 1 - depth}})
            edge.push_back(polar(centre, 2 * pi * (i + share - .31) / teeth, radius * reach));
    return facet(edge);
}

// ---------------------------------------------------------------- the lamps

static void fire(Figure& figure) {
    const Shape tongue = blob("52,1 | 60,22 74,38 | 80,24 | 90,52 86,78 68,96 36,97 14,80 12,54 24,32 | 30,46 | 38,22");
    figure.add(matter::wax, tongue, down(0, 98, {0xffe060, 0xff9a1c, 0xf05a0c}));
    figure.mark(scaled(tongue, {50, 96}, .66, .68), down(30, 96, {0xfff6b0, 0xffd040}));
    figure.mark(scaled(tongue, {50, 95}, .34, .38), 0xfffff4);
}

static void bolt(Figure& figure) {
    figure.add(matter::lacquer(5), facet("46,1 82,1 60,36 86,36 26,99 42,56 16,56"), down(0, 100, {0xffffff, 0x9ff0ff, 0x2f9cf0}));
}

static void gear(Figure& figure) {
    figure.add(matter::forged(metal::chrome, 4), cog({50, 50}, 49, 8, .24));
    figure.add(matter::forged(metal::brass, 3), disc({50, 50}, 25));
    figure.mark(disc({50, 50}, 11), 0x1a1e2c);
}

static void gem(Figure& figure) { cutGem(figure, "26,12 74,12 97,40 50,96 3,40", 0xa860ff); }

static void housing(Figure& figure) {
    figure.add(matter::forged(metal::steel, 4), plate(1, 1, 98, 98, 22));
    for (const Point at : Line{"14,14 86,14 14,86 86,86"}) rivet(figure, at, 3.6, metal::brass);
    figure.add(matter::cast(metal::brass), ring({50, 50}, 43, 38));
}

// ---------------------------------------------------------------- the hall

// A cog with a deep rim, whose far side lies in the dark and whose near one takes the fire's light.
static void spokedWheel(Figure& works, Point at, double radius, int teeth, const Tones& metal) {
    const double towards = angleOf(at, {480, 320});
    works.add(matter::forged(metal, 6), cog(at, radius, teeth, .15));
    works.mark(disc(at, radius * .7), around(polar(at, towards, radius * .5), radius * 1.1, {0x7a2408, 0x1c1018, 0x080a12}));
    std::vector<Shape> spokes;
    for (int i = 0; i < 5; ++i) spokes.push_back(strand({at, polar(at, i * 2 * pi / 5 + .3, radius * .76)}, radius * .26, radius * .16));
    works.add(matter::cast(metal), together(spokes));
    works.add(matter::cast(metal::brass), ring(at, radius * .78, radius * .7));
    works.mark(cog(at, radius, teeth, .15), along(polar(at, towards, radius), polar(at, towards, -radius), {{0, {0xff7a20, .34}}, {.45, {0x0a0c18, .25}}, {1, {0x0a0c18, .72}}}));
    rivet(works, at, radius * .2, metal::copper);
}

static void hall(Layer& scene) {
    perPixel(scene, [](double x, double y) {
        const Colour steel = mix(0x141a2a, 0x36425e, fractalNoise(x / 200, y / 6, 3, 4) * .8);
        return mix(steel, 0xa8380c, .9 * std::exp(-distance({480, 320}, {x, y}) / 150));
    });
    Figure works(scene, Size{960, 640});
    for (const Point at : Line{"262,196 698,444"}) spokedWheel(works, at, 116, 14, metal::steel);
    for (const Point at : Line{"246,420 714,220"}) spokedWheel(works, at, 88, 11, metal::brass);
    for (const double y : {292., 348.}) {
        works.add(matter::cast(metal::copper), plate(90, y - 9, 780, 18, 4));
        for (const double x : {214., 296., 656., 738.}) works.add(matter::forged(metal::steel, 2), plate(x, y - 13, 10, 26, 2));
    }
    works.mark(plate(100, 314, 760, 12), down(314, 326, {0x8a1404, 0xffd040, 0x8a1404}));
    place(scene, works.canvas, 4);
    Layer walls(scene);
    drawn(plate(36, 67, 888, 506), down(0, 640, {0x2c3650, 0x161c2c}), 134)(walls);
    // Plates of blued steel between copper straps, and brass bolts that catch the fire.
    for (int number = 0; number < 16; ++number)
        for (const double y : {0., 509.}) {
            const double x = 60. * number;
            painted(plate(x, y, 60, 131), number % 2 ? Colour{0x5a7cc0, .24} : Colour{0xff9a50, .08})(walls);
            painted(plate(x - 1, y, 2, 131), {0x060a14, .8})(walls);
            painted(plate(x + 1, y, 1.4, 131), {0xa8c4f0, .35})(walls);
        }
    const Paint copper = along({0, 0}, {960, 640}, {0xffc890, 0xb05a28, 0xffb070, 0x8a3c14});
    drawn(plate(8, 8, 944, 624, 8), copper, 7)(walls);
    for (double x = 30; x < 960; x += 60)
        for (const double y : {24., 616.})
            painted(disc({x, y}, 5), around({x - 1.6, y - 1.8}, 7, {0xfff8d0, 0xe8a840, 0x6a3410}))(walls);
    place(scene, walls, 6);
    glowSpot(scene, {480, 320}, 300, alpha(ember, .3));
}

static void furnace(Figure& figure, Point centre, double radius) {
    figure.add(matter::forged(metal::steel, radius * .04), cog(centre, radius, 20, .09));
    figure.add(matter::cast(metal::brass), ring(centre, radius * .84, radius * .76));
    figure.mark(disc(centre, radius * .77), around(centre, radius * .8, heat));
    for (int i = 0; i < 9; ++i) {
        const double angle = 2 * pi * i / 9;
        figure.add(matter::forged(metal::iron, radius * .03),
                   strand({polar(centre, angle, radius * .3), polar(centre, angle + .3, radius * .55), polar(centre, angle + .42, radius * .78)},
                          radius * .07, radius * .15));
    }
    figure.add(matter::cast(metal::brass), ring(centre, radius * .35, radius * .27));
    for (int i = 0; i < 10; ++i) rivet(figure, polar(centre, 2 * pi * i / 10, radius * .885), radius * .03, metal::copper);
}

static void addFurnace(Gallery& gallery) {
    namespace named = boards::furnace;
    addSketch(gallery, named::disc.key, [](Figure& figure) { furnace(figure, {150, 150}, 143); });
    addSketch(gallery, named::side.key, [](Figure& figure) { furnace(figure, {0, 80}, 74); });
    gallery.add(named::frame.key, [](cairo_t* c, const Wanted&) {
        Figure frame(c);
        frame.add(matter::cast(metal::brass), drawn(plate(4, 4, 42, 42, 8), white, 7));
        frame.canvas.put(c);
    });
    gallery.add(named::light.key, [](cairo_t* c, const Wanted& wanted) {
        Layer light(c);
        painted(plate(0, 0, wanted.size.w, wanted.size.h, 4), alpha(ember, .1))(light);
        light.put(c);
        clipped(plate(0, 0, wanted.size.w, wanted.size.h, 4), filled(down(0, wanted.size.h, {{.3, alpha(ember, 0)}, {1, alpha(ember, .5)}})))(c);
    });
    gallery.add(named::discGlow.key, [](cairo_t* c, const Wanted&) {
        filled(around({110, 110}, 110, {{.55, 0xffc040}, {.7, alpha(ember, .65)}, {1, alpha(ember, 0)}}))(c);
    });
    gallery.add(named::zoom.key, [](cairo_t* c, const Wanted&) { starburst(c, {100, 100}, 98, 18, 0xffd870, 2); });
    addSpray(gallery, named::sparks, "rate='70' life='1.3' speed='260' gravity='60' size='26' endSize='8' colour='ffe9a0' endColour='ff4a0a' additive='1'", particle::streak);
    addSpray(gallery, named::sideSparks,
             "rate='26' life='1' speed='90' gravity='-70' size='26' endSize='4' colour='ffd060' endColour='ff3a0a' additive='1'", particle::spark);
}

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    static const LightLook look{{"runlight_yorvanter", 0x4a5878, 0x222c42, ember, &metal::steel, {}, {}, typeface::speed},
                                {fire, bolt, gear, gem}, housing, hall};
    Gallery all = lightGallery(spec, look);
    addFurnace(all);
    return all;
}

static void sparkingDisc(Figure& figure) {
    furnace(figure, {90, 67}, 57);
    Dice dice(4);
    for (int i = 0; i < 22; ++i) {
        const double angle = 2 * pi * i / 22, from = dice.between(58, 66);
        const Point root = polar({90, 67}, angle, from), tip = polar(root, angle + 1, dice.between(12, 26));
        if (tip.y > 4) figure.mark(leaf(root, tip, 1.9), along(root, tip, {0xffffff, 0xffb030}));
    }
    figure.lamp({90, 67}, 34, 0xffb040);
}

GameLook tile() { return {"runlight_yorvanter", "The Ember Engine", 0x222c42, 0xff6a1a, metal::steel, sparkingDisc, typeface::speed, "余烬引擎"}; }

}  // namespace art::runlight_yorvanter
