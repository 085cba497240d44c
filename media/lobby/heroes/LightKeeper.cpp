/*
 * Paints a walrus in an oilskin coat who lifts a lantern. lightKeeper() sets the layers: coat,
 * lowered flipper, head, raised flipper, lantern, and the paw that closes over the lantern's
 * handle. The lowered flipper has to come before the head and the raised one after it, so that
 * they pass behind and in front. The raised wrist, the lantern and the paw are placed from
 * `handle`; the final shine has a point of its own and must be moved separately.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Sleeves.h"

namespace art::greeter {

namespace beacon {

// The coat, the sleeves in flipper() and the hat in head() share `oilskin`, so one change
// recolours the whole outfit.
constexpr Hue hide{0xf0c0a4, 0xb0705c, 0x582c38}, muzzle{0xffe8d0, 0xe0ac90, 0x8a5050}, oilskin{0xfff08a, 0xf8b818, 0x9a5008},
      ivory{0xffffff, 0xfff0d0, 0xb89a78};

void coat(Figure& p) {
    for (const double side : {-1., 1.})  // hind flippers, on which the walrus sits
        p.add(matter::hide, blob({{side * 20, -34}, {side * 74, -34}, {side * 112, -20}, {side * 118, -6}, {side * 96, 2}, {side * 80, -3}, {side * 60, 4},
              {side * 40, -2}, {side * 16, 2}}),
              lit({side * 70, -20}, 60, hide), all({drawn(curve({{side * 60, -16}, {side * 96, -2}}), alpha(hide.deep, .6), 3),
                    drawn(curve({{side * 44, -14}, {side * 62, 0}}), alpha(hide.deep, .6), 3)}));
    Clay(p).mass(blob("-56,-246 0,-258 56,-246 | 84,-190 104,-110 96,-34 | 50,-18 0,-14 -50,-18 -96,-34 | -104,-110 -84,-190"), .72)
        .finish(matter::wax, all({filled(lit({-24, -150}, 150, oilskin)), drawn(curve("6,-240 10,-130 6,-10"), alpha(oilskin.deep, .8), 4),
              drawn(curve("-98,-50 -50,-34 0,-30 50,-34 98,-50"), alpha(oilskin.deep, .7), 3.4),
              dab({0, -22}, 110, 16, alpha(oilskin.deep, .6))}));
    // Each fold is a dark line with a pale one about 7 below it, which makes the cloth look
    // raised. The tuple's type is written out because it can't be deduced from bare braces.
    for (const auto& [from, sag, to] : {std::tuple<Point, Point, Point>{{-92, -150}, {-60, -132}, {-26, -136}}, {{-98, -112}, {-66, -98}, {-34, -104}},
                                        {{88, -168}, {60, -148}, {30, -150}}, {{-52, -52}, {-46, -72}, {-34, -94}}, {{30, -50}, {34, -76}, {28, -96}}}) {
        p.smudge(drawn(curve({from, sag, to}), alpha(oilskin.deep, .6), 6), 2.6);
        p.smudge(drawn(curve({from + Point{1, 7}, sag + Point{1, 7}, to + Point{1, 6}}), alpha(white, .25), 5), 3);
    }
    // The cord goes first and the wooden peg over it, reaching 7 above and 7 below the cord.
    for (const double y : {-196., -158., -120., -82., -46.}) {  // the coat's toggles
        p.mark(drawn(curve({{-12, y}, {24, y}}), 0x5a2c14, 3.4));
        p.add(matter::wood, strand({{2, y - 7}, {3, y + 7}}, 8, 8), 0x8a4a20);
    }
    // Pocket flaps come after the folds, so a crease that runs under a flap is covered.
    for (const double side : {-1., 1.})
        p.add(matter::wax, blob({{side * 40, -84, corner}, {side * 84, -90, corner}, {side * 86, -62}, {side * 64, -54}, {side * 42, -60}}), oilskin.body,
              drawn(curve({{side * 38, -74}, {side * 88, -80}}), alpha(oilskin.deep, .8), 3));
}

// The walrus's lantern. Its handle lies at `handle`.
void lantern(Figure& p, Point handle) {
    constexpr Hue enamel{0x7a9ac8, 0x1c3050, 0x08101f};
    const Matter iron = matter::lacquer(3);
    const Paint dark = across(handle - Point{40, 0}, handle + Point{40, 110}, enamel);
    // Offsets count from the handle, with the lantern hanging below it. plate() takes plain
    // numbers instead of a Point, so those calls add handle.x and handle.y themselves.
    const auto at = [&](double x, double y) { return handle + Point{x, y}; };
    p.lamp(at(0, 62), 84, {0xffb040, .4});
    p.add(iron, wire({at(-26, 28), at(-22, 4), at(0, -4), at(22, 4), at(26, 28)}, 7), dark);
    p.add(iron, blob({{at(-36, 36), corner}, at(-16, 18), at(0, 12), at(16, 18), {at(36, 36), corner}}), dark);
    p.mark(plate(handle.x - 28, handle.y + 36, 56, 60, 6), around(at(0, 72), 46, {{0, 0xffffc8}, {.5, 0xffc030}, {1, 0xf06a08}}));
    p.mark(leaf(at(0, 92), at(0, 44), 12), 0xffffff);
    // The frame is painted last to cover the edges of the glass. The glass ends at x ±28, in the
    // middle of posts that span 25 to 31, and at y 96, which is 2 below the top of the base.
    p.add(iron, together({plate(handle.x - 36, handle.y + 94, 72, 14, 4), plate(handle.x - 31, handle.y + 36, 6, 60),
          plate(handle.x + 25, handle.y + 36, 6, 60)}), dark);
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x - 6, y - 292}; };
    ribbon(p, {at(-64, 40), at(0, 62), at(64, 40)}, 30, 0xe0283c);  // a scarf
    // Tusks come before the skull and the muzzle, which hide their roots, so they seem to grow
    // from under the lip.
    for (const double side : {-1., 1.})
        p.add(matter::horn, strand({at(side * 25 - 3, 26), at(side * 31 - 3, 72), at(side * 22 - 3, 116)}, 23, 5),
              across(at(side * 25 - 12, 30), at(side * 25 + 12, 90), ivory));
    Clay(p).mass(blob({at(-64, -14), at(-52, -54), at(0, -70), at(52, -54), at(64, -14), at(74, 26), at(40, 52), at(-44, 52), at(-76, 26)}), .75)
        .finish(matter::hide, all({filled(lit(at(-10, -10), 76, hide)), dab(at(-44, 8), 14, 9, {0xff7a6a, .4}), dab(at(46, 8), 14, 9, {0xff7a6a, .4})}));
    // Moves the parts of the face, since the walrus looks at his lantern.
    const auto on = [&](double x, double y) { return at(x - 9, y); };
    laugh(p, {.lip = {on(-36, 40), on(-3, 52), on(30, 40)}, .depth = 34, .teeth = 0});
    // The two pads cover the upper part of the mouth: they reach down to about y 53, close to the
    // middle of the lip at 52, and what shows is the open mouth below them.
    Clay(p).mass(oval(on(-34, 24), 39, 29, .16), .85).mass(oval(on(28, 24), 39, 29, -.16), .85).finish(matter::hide, filled(lit(on(-8, 12), 60, muzzle)));
    for (const double side : {-1., 1.}) {
        for (const auto& [x, y] : {std::pair{22., 13.}, {38., 14.}, {18., 29.}, {34., 31.}, {50., 26.}}) {
            // Roots are mirrored by `side`, and so are the bends, which makes the whiskers sweep
            // outward on both cheeks. For side = 1 the first root is on(19, 13), which is the
            // point (4, -279).
            const Point root = on(side * x - 3, y);
            p.mark(drawn(curve({root, root + Point{side * 17, 6}, root + Point{side * 29, 19}}), {0xfffaf0, .95}, 2.2));
            p.mark(disc(root, 2.2), muzzle.deep);
        }
        // The eye on side 1 is hooded fully and the other hardly at all, so the walrus winks.
        merryEye(p, {.at = on(side * 27 - 4, -18), .size = 14, .iris = 0x2a8ad0, .lid = hide.body, .gaze = {-.18, .1}, .hooded = side > 0 ? 1. : .04});
        p.add(matter::fur, strand({on(side * 14 - 4, -42), on(side * 22 - 4, -46), on(side * 34 - 4, -46), on(side * 44 - 4, -40)}, 10, 6), 0xfff8f0);
    }
    p.add(matter::wax, blob({on(-17, 2), on(-3, -4), on(11, 2), on(-3, 14)}), lit(on(-6, 0), 14, {0xb07a80, 0x4a2030, 0x1c0810}));
    p.add(matter::wax, blob({{at(-92, -26), corner}, at(-56, -50), at(0, -60), at(56, -50), {at(92, -20), corner}, at(74, -60), at(52, -70), at(46, -104),
          at(0, -126), at(-46, -104),
                             at(-52, -70), at(-74, -62)}), lit(at(-20, -90), 90, oilskin), all({drawn(curve({at(-54, -68), at(0, -82), at(54, -68)}),
                                   alpha(oilskin.deep, .8), 4),
          drawn(curve({at(0, -122), at(4, -82)}), alpha(oilskin.deep, .5), 3)}));
}

void flipper(Figure& p, const Joints& joints) {
    const auto& [shoulder, elbow, grip] = joints;
    const double angle = angleOf(elbow, grip);
    // The sleeve stops at .66 of the forearm, while the bare flipper starts at .4 and runs on
    // beneath it, so no gap opens at the cuff. For the raised arm, with its elbow at (-88, -180)
    // and grip at (-110, -242), the cuff lies near (-102.5, -221).
    const Point cuff = between(elbow, grip, .66);
    Clay(p).mass(strand({between(elbow, grip, .4), grip}, 34, 36), .85).mass(oval(polar(grip, angle, 5), 25, 19, angle), .9).finish(matter::hide, filled(lit(grip, 38, hide)));
    for (const double aside : {-7., 0., 7.})
        p.mark(drawn(curve({polar(polar(grip, angle, 8), angle + pi / 2, aside), polar(polar(grip, angle, 24), angle + pi / 2, aside * 1.2)}), alpha(hide.deep, .7), 2.4));
    // Both the arm and its sleeve get joints that end at the cuff, not at the grip; the hand
    // painter is empty because the flipper is already there.
    dressedArm(p, {.joints = {shoulder, elbow, cuff}, .width = 42, .skin = hide.body, .hand = [](cairo_t*) {}, .cloth = sleeveOf({shoulder, elbow, cuff}, oilskin),
                   .covered = 1, .cuff = mix(oilskin.body, oilskin.deep, .3), .flare = 1.1, .weave = matter::wax});
}

}  // namespace beacon

// A walrus who keeps a beacon, and lifts his lantern to see who comes.
void lightKeeper(Figure& p) {
    using namespace beacon;
    coat(p);
    const Point handle{-120, -262};
    flipper(p, {{66, -200}, {112, -136}, {58, -112}});
    head(p);
    flipper(p, {{-66, -198}, {-88, -180}, handle + Point{10, 20}});
    // The lantern is drawn with its handle at the origin, then moved to `handle`, tilted a little
    // and scaled to .84. Lengths inside lantern() shrink with it: the 108 from handle to base
    // becomes about 91.
    posed(p, [](Figure& of) { lantern(of, {0, 0}); }, {0, 0}, handle, .04, .84);
    closedPaw(p, handle, 21, pi / 2, hide);
    p.shine({-110, -210}, 130, {0xffc060, .2});
}

}  // namespace art::greeter
