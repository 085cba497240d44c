#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace palace {

const Matter gilt = matter::cast(metal::gold);

// What stands left of the middle is seen again on the right.
Point side(double way, double fromMiddle, double y) { return {480 + way * fromMiddle, y}; }

void beams(Layer& picture) {
    Figure p(picture, Area{0, 0, 960, 640});
    p.add(matter::lacquer(3), plate(-10, 62, 980, 56), down(62, 118, {0x14101c, 0x2a1a24}));
    for (double x = 0; x < 960; x += 160) {
        p.add(matter::forged(metal::gold, 2), facet({{x + 8, 90}, {x + 28, 68}, {x + 132, 68}, {x + 152, 90}, {x + 132, 112}, {x + 28, 112}}));
        p.mark(facet({{x + 13, 90}, {x + 30, 72}, {x + 130, 72}, {x + 147, 90}, {x + 130, 108}, {x + 30, 108}}),
               down(72, 108, {0x0c0c20, 0x1a1c3c}));
        p.add(gilt, motif::cloudScroll({x + 78, 91}, 26), white, motif::cloudCurls({x + 78, 91}, 26, 0x6a3404));
    }
    p.add(matter::lacquer(2), plate(-10, 34, 980, 30), 0x5a080c);
    for (double x = 0; x <= 960; x += 32) {
        p.add(matter::porcelain, plate(x - 13, -20, 26, 58, 12), down(0, 38, {0x8a4a08, 0xf0b030}));
        p.add(matter::forged(metal::gold, 3), disc({x, 34}, 13));
        p.mark(ring({x, 34}, 7.5, 5), {0x6a3404, .7});
    }
    p.canvas.put(picture);
}

// The wings of the gate stand open: gold over the roofs of a blue night.
void newYearsNight(Layer& picture, Dice& dice) {
    painted(plate(0, 100, 960, 540), down(100, 600, {0x060a34, 0x0e1c68, 0x2c3a9a, 0x6a4a9a}))(picture);
    stars(picture, 130, 330);
    for (const auto& [heart, reach] : {std::pair{Point{118, 236}, 128.}, {{850, 216}, 142.}}) {
        glowSpot(picture, heart, reach * 1.8, {0xff9a30, .5});
        for (int ray = 0; ray < 54; ++ray) {
            const double way = ray * 2.39996, out = reach * (ray % 3 ? dice.between(.84, 1) : dice.between(.4, .6));
            const Point tip = heart + dial(way, out) + Point{0, reach * .16};
            added(painted(strand({heart + dial(way, out * .2), heart + dial(way, out * .7), tip}, .8, 5), along(heart, tip, {{0, {0xffb030, .1}}, {1,
                    0xffe890}})))
                (picture);
            glowSpot(picture, tip, 12, {0xffb840, .9});
        }
    }
    for (double x = -10; x < 960; x += 78) {  // roofs, and a lamp under each
        const double top = 500 + 26 * noise(x / 60, 3);
        painted(blob({{x - 14, top + 16, corner}, {x + 8, top + 6}, {x + 39, top - 14, corner}, {x + 70, top + 6}, {x + 92, top + 16, corner}, {x + 74, 620,
                corner},
                      {x + 4, 620, corner}}), 0x0c0c34)(picture);
        glowSpot(picture, {x + 39, top + 34}, 26, {0xffa040, .9});
        painted(plate(x + 33, top + 26, 12, 16, 2), 0xffd080)(picture);
    }
    Figure p(picture, Area{-20, 90, 1000, 520});
    for (const double way : {-1., 1.}) {  // seen from their edges
        const auto at = [way](double off, double y) { return Point{480 + way * (480 - off), y}; };
        p.add(matter::lacquer(3), facet({at(-10, 100), at(26, 118), at(26, 572), at(-10, 600)}), 0x6a0c14);
        for (double y = 160; y < 560; y += 56) p.add(gilt, disc(at(15, y), 7));
    }
    p.canvas.put(picture);
}

}  // namespace palace

void palaceGate(Layer& picture, Scene scene) {
    painted(plate(0, 0, 960, 640), down(0, 640, {0x2a0406, 0x7a0e12, 0x4a080a}))(picture);
    Dice dice(8);
    palace::newYearsNight(picture, dice);
    for (int step = 0; step < 3; ++step)
        painted(plate(0, 586 + step * 18., 960, 18), down(586 + step * 18., 604 + step * 18., {0xc89a78, 0x7a4a3a, 0x3a1a14}))(picture);
    painted(plate(0, 112, 960, 90), down(112, 200, {{0, {0x1a0204, .7}}, {1, {0x1a0204, 0}}}))(picture);
    palace::beams(picture);
    for (const double way : {-1., 1.}) {
        constexpr double size = 36;
        const Point at = palace::side(way, 288, 176);
        drawn(curve({{at.x, 112}, at}), 0xe8b040, 2)(picture);
        glowSpot(picture, at, size * 3.4, {0xff8a30, .5});
        Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 2.4));
        motif::silkLantern(p, at, size, 0xff2a1c);
        p.canvas.put(picture);
    }
    motes(picture, 70, {0, 130}, {960, 620}, {0xffd060, 0xfff1ae}, 4);
    settle(picture, scene, 0x3a0608);
    const auto lion = [&](greeter::Hero& who, Point foot, double zoom) { enter(picture, who, foot, zoom, 0x3a0410, {0xffc84a, .8}); };
    if (scene == Scene::loading) {  // upon the board that waits
        lion(greeter::goldenLion, {150, 506}, .78);
        lion(greeter::greenLion, {806, 506}, .82);
    } else {
        lion(greeter::goldenLion, {106, 616}, 1.02);
        lion(greeter::greenLion, {842, 616}, 1.08);
    }
}

}  // namespace art
