#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

void nileQueen(Figure& p) {
    constexpr Hue linen{0xffffff, 0xf8ecd8, 0xb08c70}, gold{0xfff0a0, 0xf8b828, 0x8a4a0c};
    constexpr Colour turquoise = 0x14c0b8, lapis = 0x2448c0;
    Actor who{.face = {.centre = {-4, -300}, .size = 31, .skin = 0xc88a58, .blush = 0xd86048, .lips = 0xb82838, .iris = 0x2aa87a, .lashes = 0x140a10,
                       .lidColour = 0x1c9aa8, .eyeSize = .9,
                       .skull = Skull::slender, .nose = Nose::straight, .slant = .2, .mood = Mood::sly, .turn = -.2, .wing = 2.2},
              .hair = {hairHue::black, Cut::bob, 0}, .tilt = -.14, .hips = {.7, 3.9}, .shoulders = -.3, .belly = -.3};
    for (const double side : {-1., 1.}) shoe(p, {side * 20 + 10, -6}, side < 0 ? 2.7 : .4, 32, gold);
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.04, {{50, -70}, {56, -8, corner},
            {-32, -8, corner}, {-34, -70}}),
          across(who.at(-1, .2), {60, -20}, linen), folds(who.at(0, .3), .4, 290, 13, alpha(linen.deep, .5), {0xffffff, .7}));
    const auto ribbonDown = [&](double x, Colour colour) { p.add(matter::enamel, strand({who.at(x, .84), {12 + x * 26, -60}, {13 + x * 28, -22}}, 13, 17),
                                                                 colour); };
    ribbonDown(-.34, turquoise), ribbonDown(.34, turquoise), ribbonDown(0, 0xe83a2a);
    p.add(matter::cast(metal::gold), strand({who.at(-1.04, .8), who.at(0, .9), who.at(1.04, .8)}, 13, 13));
    p.add(matter::gem, oval(who.at(0, .89), 9, 8), lapis);
    // A broad collar in rows of beads.
    for (int row = 4; row >= 0; --row) {
        constexpr std::uint32_t beads[] = {0xf8b828, 0x14c0b8, 0x2448c0, 0xf8b828, 0xe83a2a};
        const double r = .1 + row * .055;
        p.add(matter::enamel, strand({who.at(-.66 - row * .08, .01 + row * .014), who.at(-.5, r * .8), who.at(0, r + .05), who.at(.5, r * .8),
                                      who.at(.66 + row * .08, .01 + row * .014)}, 9, 9), beads[row]);
    }
    reach(p, who, {.side = 1, .hand = {2.2, 3.9}, .turn = 1, .sleeve = .8, .cloth = linen, .cuff = gold.body, .thumb = 1});
    const Reach staff{.side = -1, .hand = {-2.9, .6}, .grasp = Grasp::closed, .sleeve = .8, .cloth = linen, .cuff = gold.body};
    const Point grip = handOf(who, staff).wrist + Point{-4, -14};
    p.add(matter::cast(metal::gold), wire({grip + Point{-7, -120}, {grip.x + 8, -4}}, 8));
    for (double y : {-90., -60., 30., 70.}) p.add(matter::enamel, wire({grip + Point{-9 - y * -.03, y}, grip + Point{5 - y * -.03, y}}, 5), lapis);
    p.add(matter::cast(metal::gold), moved(blob("-22,-6 | -34,-40 -10,-34 | 0,-22 | 10,-34 34,-40 | 22,-6 0,8 |"), grip + Point{-7, -128}));
    p.lamp(grip + Point{-7, -162}, 62, {0x4affe0, .8});
    p.add(matter::gem, facet({grip + Point{-7, -196}, grip + Point{12, -164}, grip + Point{-7, -140}, grip + Point{-26, -164}}),
          across(grip + Point{-20, -190}, grip + Point{10, -140}, {white, 0x2af0d8, 0x0a7a8a}));
    reach(p, who, staff);
    for (const double side : {-1., 1.}) {
        const Bend arms = bones(who, side < 0 ? staff : Reach{.side = 1, .hand = {2.2, 3.9}});
        for (const Point at : {between(arms.shoulder, arms.elbow, .5), between(arms.elbow, arms.wrist, .84)}) {
            const double way = (at.x == between(arms.shoulder, arms.elbow, .5).x ? angleOf(arms.shoulder, arms.elbow) : angleOf(arms.elbow,
                    arms.wrist)) + pi / 2;
            p.add(matter::cast(metal::gold), wire({polar(at, way, 10), polar(at, way, -10)}, 8));
        }
    }
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (const double side : {-1., 1.})
            for (int i = 0; i < 5; ++i) p.add(matter::cast(metal::gold), wire({at(side * 1.2, -.3 + i * .34), at(side * 1, -.26 + i * .34)}, 4));
        p.add(matter::cast(metal::gold), strand({at(-1.16, -.66), at(-.5, -.92), at(.5, -.92), at(1.16, -.66)}, 13, 13));
        for (int i = -3; i <= 3; ++i) p.add(matter::gem, disc(at(i * .3, -.94 + i * i * .024), 4), i % 2 ? 0xe83a2au : 0x14c0b8u);
        p.add(matter::cast(metal::gold), strand({at(0, -.9), at(-.2, -1.3), at(.1, -1.6), at(0, -1.96)}, 10, 14));
        p.add(matter::gem, disc(at(0, -1.98), 6), 0xe83a2a);
    });
}

}  // namespace art::greeter
