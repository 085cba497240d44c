#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace beacon {

constexpr Hue hide{0xf0c0a4, 0xb0705c, 0x582c38}, muzzle{0xffe8d0, 0xe0ac90, 0x8a5050}, oilskin{0xfff08a, 0xf8b818, 0x9a5008},
      ivory{0xffffff, 0xfff0d0, 0xb89a78};

void coat(Figure& p) {
    for (const double side : {-1., 1.})  // what he sits on
        p.add(matter::hide, blob({{side * 20, -34}, {side * 74, -34}, {side * 112, -20}, {side * 118, -6}, {side * 96, 2}, {side * 80, -3}, {side * 60, 4},
              {side * 40, -2}, {side * 16, 2}}),
              lit({side * 70, -20}, 60, hide), all({drawn(curve({{side * 60, -16}, {side * 96, -2}}), alpha(hide.deep, .6), 3),
                    drawn(curve({{side * 44, -14}, {side * 62, 0}}), alpha(hide.deep, .6), 3)}));
    Clay(p).mass(blob("-56,-246 0,-258 56,-246 | 84,-190 104,-110 96,-34 | 50,-18 0,-14 -50,-18 -96,-34 | -104,-110 -84,-190"), .72)
        .finish(matter::wax, all({filled(lit({-24, -150}, 150, oilskin)), drawn(curve("6,-240 10,-130 6,-10"), alpha(oilskin.deep, .8), 4),
              drawn(curve("-98,-50 -50,-34 0,-30 50,-34 98,-50"), alpha(oilskin.deep, .7), 3.4)}));
    for (const double side : {-1., 1.})
        p.add(matter::wax, blob({{side * 40, -84, corner}, {side * 84, -90, corner}, {side * 86, -62}, {side * 64, -54}, {side * 42, -60}}), oilskin.body,
              drawn(curve({{side * 38, -74}, {side * 88, -80}}), alpha(oilskin.deep, .8), 3));
}

// Its handle is in his flippers.
void lantern(Figure& p, Point handle) {
    constexpr Hue enamel{0x7a9ac8, 0x1c3050, 0x08101f};
    const Matter iron = matter::lacquer(3);
    const Paint dark = across(handle - Point{40, 0}, handle + Point{40, 110}, enamel);
    const auto at = [&](double x, double y) { return handle + Point{x, y}; };
    p.lamp(at(0, 62), 84, {0xffb040, .4});
    p.add(iron, wire({at(-26, 28), at(-22, 4), at(0, -4), at(22, 4), at(26, 28)}, 7), dark);
    p.add(iron, blob({{at(-36, 36), corner}, at(-16, 18), at(0, 12), at(16, 18), {at(36, 36), corner}}), dark);
    p.mark(plate(handle.x - 28, handle.y + 36, 56, 60, 6), around(at(0, 72), 46, {{0, 0xffffc8}, {.5, 0xffc030}, {1, 0xf06a08}}));
    p.mark(leaf(at(0, 92), at(0, 44), 12), 0xffffff);
    p.add(iron, together({plate(handle.x - 36, handle.y + 94, 72, 14, 4), plate(handle.x - 31, handle.y + 36, 6, 60),
          plate(handle.x + 25, handle.y + 36, 6, 60)}), dark);
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x - 6, y - 292}; };
    ribbon(p, {at(-64, 40), at(0, 62), at(64, 40)}, 30, 0xe0283c);  // his scarf
    for (const double side : {-1., 1.})
        p.add(matter::horn, strand({at(side * 25 - 3, 26), at(side * 31 - 3, 72), at(side * 22 - 3, 116)}, 23, 5),
              across(at(side * 25 - 12, 30), at(side * 25 + 12, 90), ivory));
    Clay(p).mass(blob({at(-64, -14), at(-52, -54), at(0, -70), at(52, -54), at(64, -14), at(74, 26), at(40, 52), at(-44, 52), at(-76, 26)}), .75)
        .finish(matter::hide, all({filled(lit(at(-10, -10), 76, hide)), dab(at(-44, 8), 14, 9, {0xff7a6a, .4}), dab(at(46, 8), 14, 9, {0xff7a6a, .4})}));
    laugh(p, {.lip = {at(-24, 42), at(-3, 50), at(18, 42)}, .depth = 24, .teeth = 0});
    Clay(p).mass(oval(at(-34, 24), 39, 29, .16), .85).mass(oval(at(28, 24), 39, 29, -.16), .85).finish(matter::hide, filled(lit(at(-8, 12), 60, muzzle)));
    for (const double side : {-1., 1.}) {
        for (const auto& [x, y] : {std::pair{22., 13.}, {38., 14.}, {18., 29.}, {34., 31.}, {50., 26.}}) {
            const Point root = at(side * x - 3, y);
            p.mark(drawn(curve({root, root + Point{side * 17, 6}, root + Point{side * 29, 19}}), {0xfffaf0, .95}, 2.2));
            p.mark(disc(root, 2.2), muzzle.deep);
        }
        merryEye(p, {.at = at(side * 27 - 4, -18), .size = 14, .iris = 0x2a8ad0, .lid = hide.body, .gaze = {-.18, .1}, .hooded = .16, .lean = side * -.1});
        p.add(matter::fur, strand({at(side * 12 - 4, -39), at(side * 28 - 4, -46), at(side * 46 - 4, -37)}, 10, 6), 0xfff8f0);
    }
    p.add(matter::wax, blob({at(-17, 2), at(-3, -4), at(11, 2), at(-3, 14)}), lit(at(-6, 0), 14, {0xb07a80, 0x4a2030, 0x1c0810}));
    p.add(matter::wax, blob({{at(-92, -26), corner}, at(-56, -50), at(0, -60), at(56, -50), {at(92, -20), corner}, at(74, -60), at(52, -70), at(46, -104),
          at(0, -126), at(-46, -104),
                             at(-52, -70), at(-74, -62)}), lit(at(-20, -90), 90, oilskin), all({drawn(curve({at(-54, -68), at(0, -82), at(54, -68)}),
                                   alpha(oilskin.deep, .8), 4),
          drawn(curve({at(0, -122), at(4, -82)}), alpha(oilskin.deep, .5), 3)}));
}

void flipper(Figure& p, double side, Point grip) {
    const Point shoulder{side * 62, -206}, elbow{side * 92, -134};
    const Line way{shoulder, {side * 88, -170}, elbow, between(elbow, grip, .5) + Point{0, 8}, between(elbow, grip, .8)};
    Clay(p).mass(strand({between(elbow, grip, .5), grip, grip - Point{side * 4, 2}}, 38, 36), .85).mass(disc(grip, 20), .9).finish(matter::hide,
          filled(lit(grip, 34, hide)));
    for (const double x : {-5., 4.}) p.mark(drawn(curve({grip + Point{x, -7}, grip + Point{x - side * 2, 10}}), alpha(hide.deep, .7), 2));
    p.add(matter::wax, together({disc(shoulder, 25), strand(way, 50, 42)}), lit(shoulder - Point{10, 10}, 90, oilskin));
    p.add(matter::wax, strand({way[4] + Point{side * 2, -21}, way[4] + Point{side * 5, 0}, way[4] + Point{side * 3, 21}}, 11, 11),
          mix(oilskin.body, oilskin.deep, .3));
}

}  // namespace beacon

// He keeps the light, and holds some of it on his belly.
void lightKeeper(Figure& p) {
    using namespace beacon;
    coat(p);
    const Point handle{0, -142};
    lantern(p, handle);
    for (const double side : {-1., 1.}) flipper(p, side, handle + Point{side * 15, 0});
    head(p);
    p.shine({0, -210}, 100, {0xffc060, .24});
}

}  // namespace art::greeter
