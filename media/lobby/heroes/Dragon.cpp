#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Scales.h"

namespace art::greeter {

namespace drake {

constexpr Hue hide{0xffc0f8, 0xd048d8, 0x54188a}, belly{0xfff8d8, 0xffd880, 0xb8702a}, skin{0xfff0a0, 0xff8a3c, 0xa82c5a},
      horn{0xfff4c8, 0xffc850, 0xa86018};

void plated(cairo_t* c) {
    scales({-140, -420}, {140, 10}, 11, pi / 2, [](Point at) { return mix(mix(hide.light, hide.body, .6), hide.deep,
          smooth(-60, 130, at.x + at.y * .2 + 40)); })(c);
}

// Light shines through it.
void wing(Figure& p, Point shoulder, const Line& outline, std::initializer_list<Point> tips) {
    p.add({.depth = .3, .ambient = 1, .diffuse = .25, .gloss = .3, .rim = .6}, blob(outline),
          around(shoulder, 180, {{0, skin.deep}, {.4, skin.body}, {1, skin.light}}));
    for (const Point tip : tips) p.add(matter::hide, strand({shoulder, between(shoulder, tip, .5) + Point{0, -10}, tip}, 12, 3), hide.body);
}

void arm(Figure& p, Point shoulder, Point elbow, Point wrist) {
    p.add(matter::hide, together({disc(shoulder, 21), strand({shoulder, between(shoulder, elbow, .5), elbow}, 42, 27), disc(elbow, 13.5),
                                  strand({elbow, between(elbow, wrist, .4), wrist}, 30, 18), disc(wrist, 9)}),
                                        across(shoulder - Point{30, 20}, wrist + Point{20, 20}, hide));
    p.add(matter::horn, leaf(elbow, elbow + (elbow - between(shoulder, wrist, .5)) * .8, 8), lit(elbow, 20, skin));
}

// Around something; its claws point that way.
void fist(Figure& p, Point palm, double way) {
    p.add(matter::hide, disc(palm, 15), lit(palm, 18, hide));
    for (const double off : {1., 0., -1.}) {
        const Point root = palm + dial(way - pi / 2, off * 9) - dial(way, 6), knuckle = root + dial(way, 17);
        p.add(matter::horn, leaf(knuckle - dial(way, 3), knuckle + dial(way, 14), 4.4), lit(knuckle, 10, horn));
        p.add(matter::hide, wire({root, knuckle}, 11), lit(root, 14, hide));
    }
}

// A long snout to the left, under heavy lids.
void dragonsHead(Figure& p, Point at, double zoom) {
    const auto on = [&](double x, double y) { return at + Point{x, y} * zoom; };
    for (const double x : {-20., 24.})
        p.add(matter::horn, strand({on(x, -34), on(x * 1.1 + 26, -72), on(x * 1.2 + 66, -84)}, 19 * zoom, 2), lit(on(x + 20, -70), 30, horn));
    for (const double y : {-10., 12.}) p.add(matter::petal, blob({{on(34, y - 8), corner}, on(60, y - 22), {on(92, y - 16), corner}, on(74, y + 2),
          {on(44, y + 14), corner}}), lit(on(66, y), 30, skin));
    Clay(p).mass(oval(on(8, -4), 50 * zoom, 44 * zoom), .8).mass(blob({on(-20, -26), on(-66, -16), on(-92, 0), on(-94, 20), on(-60, 30), on(-10, 32)}), .8)
        .mass(oval(on(10, 26),
            36 * zoom, 24 * zoom), .8).swell(oval(on(-84, -2), 10 * zoom, 8 * zoom), 6).swell(oval(on(-64, -10), 10 * zoom, 8 * zoom), 6)
        .finish(matter::hide, all({filled(lit(on(-10, 0), 74 * zoom, hide)), clipped(oval(on(30, -16), 40 * zoom, 36 * zoom), plated)}));
    laugh(p, {.lip = {on(-90, 20), on(-60, 28), on(-20, 28), on(14, 20), on(32, 2)}, .depth = 25 * zoom, .teeth = .24, .fangs = true});
    for (const Point nostril : {on(-86, 0), on(-66, -8)}) p.mark(oval(nostril, 4.4 * zoom, 3 * zoom, .3), 0x3a0c4a);
    for (const auto& [x, size] : {std::pair{-28., 12.5}, {10., 14.5}}) {
        merryEye(p, {.at = on(x, -24), .size = size * zoom, .iris = 0x14c8a0, .lid = hide.body * .9, .gaze = {-.24, 0}, .hooded = .28,
              .lean = x < 0 ? .3 : -.2});
        p.add(matter::hide, strand({on(x - 18, -36), on(x, -44), on(x + 20, -36)}, 9 * zoom, 5 * zoom), hide.deep);
    }
    for (const double x : {-6., 12., 30.}) p.add(matter::horn, leaf(on(x, -38), on(x + 10, -66), 8 * zoom), lit(on(x, -50), 16, skin));
}

}  // namespace drake

// He stands on his gold, one fist on his hip, and lights the cave with a crystal.
void dragon(Figure& p) {
    using namespace drake;
    wing(p, {-18, -224}, {{-18, -224, corner}, {-56, -306}, {-100, -404, corner}, {-102, -352}, {-126, -326, corner}, {-92, -290}, {-86, -254, corner},
          {-56, -214}},
         {{-100, -404}, {-126, -326}, {-86, -254}});
    wing(p, {28, -224}, {{28, -224, corner}, {48, -320}, {82, -412, corner}, {80, -360}, {100, -330, corner}, {88, -290}, {100, -246, corner}, {78, -226},
          {88, -176, corner}, {50, -190}},
         {{82, -412}, {100, -330}, {100, -246}, {88, -176}});
    const Line tail{{30, -44}, {-30, -20}, {-84, -14}, {-118, -34}, {-122, -70}};
    p.add(matter::hide, strand(tail, 46, 9), lit({-90, -40}, 90, hide), plated);
    p.add(matter::horn, blob({{-128, -64, corner}, {-144, -88}, {-124, -114, corner}, {-106, -90}, {-116, -62, corner}}), lit({-126, -90}, 22, skin));
    for (const Point at : placesAlong(tail, 26))
        if (at.x < -30 && at.x > -112) p.add(matter::horn, leaf(at + Point{8, -6}, at + Point{-4, -32}, 8), lit(at, 20, skin));
    for (const auto& [x, y, way] : {std::tuple{34., -268., 1.1}, {46., -226., 1.2}, {56., -180., 1.4}, {58., -134., 1.5}})
        p.add(matter::horn, leaf({x - 16, y}, Point{x, y} + dial(way, 18), 11), lit({x, y}, 20, skin));
    Clay(p).mass(strand({{4, -190}, {8, -250}, {-4, -310}}, 76, 50), .8).mass(blob({{-40, -222}, {40, -226}, {58, -180}, {48, -128}, {60, -70}, {44, -18},
          {-40, -18}, {-54, -70},
            {-44, -128}, {-56, -180}}), .7).mass(oval({46, -48}, 36, 42), .85).mass(oval({-46, -46}, 34, 40), .85)
        .finish(matter::hide, all({filled(lit({0, -130}, 130, hide)), plated}));
    p.add(matter::wax, blob({{-26, -302, corner}, {4, -300, corner}, {10, -250}, {20, -196}, {12, -130}, {20, -70}, {8, -16}, {-28, -16}, {-38, -70},
          {-38, -130}, {-42, -190}, {-26, -250}}),
          lit({-14, -160}, 110, belly), [](cairo_t* c) {
        for (double y = -286; y < -10; y += 17) drawn(curve({{-56, y - 5}, {-12, y + 6}, {34, y - 6}}), {0xa8581c, .65}, 2.6)(c);
    });
    for (const double x : {-50., 50.}) {
        p.add(matter::hide, oval({x, -10}, 32, 16), lit({x, -14}, 30, hide));
        for (const int i : {-1, 0, 1}) p.add(matter::horn, leaf({x + i * 18., -10}, {x + i * 22. - 3, 8}, 6), lit({x + i * 18., -8}, 11, horn));
    }
    arm(p, {40, -200}, {80, -156}, {56, -112});
    fist(p, {50, -106}, -2.2);
    const Point torch{-68, -186};
    arm(p, {-38, -198}, {-70, -146}, torch + Point{-2, 8});
    p.lamp(torch - Point{0, 50}, 100, {0x8afff8, .6});
    motif::crystal(p, torch + Point{4, 34}, -.12, 116, 16, 0x4ff2ff);
    fist(p, torch, 1.3);
    dragonsHead(p, {0, -334}, .86);
}

}  // namespace art::greeter
