// What the wind turns.
#include "media/paint/Noise.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

void copperCock(Figure& figure, double phase) {
    const double turn = .75 + .25 * std::cos(fullTurn * 2 * phase);
    const auto put = [&](const Shape& shape) { return scaled(shape, {75, 0}, turn, 1); };
    figure.add(matter::cast(metal::steel), wire("75,70 75,112", 6));
    figure.add(matter::chased(metal::gold, 2.4),
               put(together({wire("20,90 126,90", 5), facet("144,90 120,79 120,101"), facet("6,80 26,80 36,90 26,100 6,100 15,90")})));
    figure.add(matter::cast(metal::gold), disc({75, 90}, 8));
    for (const auto& [tip, colour] : {std::pair{Point{16, 64}, 0x8858f0}, {{10, 42}, 0x2890e8}, {{18, 20}, 0x20b888}, {{38, 8}, 0xffb828}})
        figure.add(matter::lacquer(2), put(strand({{62, 58}, between({62, 50}, tip, .55) - Point{-4, 12}, tip}, 16, 4)), colour);
    figure.add(matter::lacquered, put(together({disc({95, 10}, 6), disc({103, 8}, 6), disc({110, 12}, 5), oval({112, 35}, 4.6, 8)})), 0xf02828);
    figure.add(matter::forged(metal::gold, 1.4), put(facet("112,19 127,25 112,30")));
    figure.add(matter::cast(metal::copper), put(blob("102,12 114,22 110,38 114,56 98,74 78,82 58,72 50,46 | 70,48 86,40 90,20")));
    figure.add(matter::forged(metal::gold, 2), put(blob("96,54 88,68 72,68 58,54 | 78,52")), white,
               drawn(put(together({curve("88,58 66,58"), curve("86,63 70,64")})), 0x804010, 1.2));
    figure.mark(all({painted(put(disc({104, 22}, 3.6)), white), painted(put(disc({105, 22}, 2.1)), 0x180808)}));
}

void weathercock(Figure& figure, double phase) {
    copperCock(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x240c08, .95});
    figure.halo({75, 58}, 72, {{0, {0xf0e0ff, .9}}, {1, {0xb090ff, 0}}});
}

void windmill(Figure& figure, double phase) {
    const Point hub{75, 64};
    figure.add(matter::stone, facet("50,78 100,78 126,372 24,372"), along({24, 0}, {126, 0}, {0xfffaf0, 0xf0e0c8, 0xb8a088}), [](cairo_t* c) {
        painted(plate(0, 262, 150, 112), along({24, 0}, {126, 0}, {0xe06040, 0x903020}))(c);
        for (int row = 0; row < 10; row++)
            for (int i = 0; i < 7; i++) drawn(plate(12. + i * 20 - row % 2 * 10, 262. + row * 11, 20, 11), {0xffe0c0, .4}, 1)(c);
    });
    for (const double y : {134., 188.})
        figure.add(matter::lacquer(2), plate(64, y, 22, 30, 9), 0xffd860,
                   drawn(together({plate(64, y, 22, 30, 9), curve({{75, y}, {75, y + 30}}), curve({{64, y + 15}, {86, y + 15}})}), 0x2858a8, 3));
    figure.add(matter::lacquer(2), blob("56,372 | 56,324 75,304 94,324 94,372 |"), 0x2868c0, drawn(rungs("56,340 94,340", 70, 70, 3, 0), 0x143468, 1.4));
    figure.add(matter::wood, all({painted(plate(14, 256, 122, 8, 2), 0x8a5028),
                                  drawn(together({curve("16,238 134,238"), rungs("10,247 140,247", 18, 18, 10, 0)}), 0xa86830, 3.4)}));
    for (const double x : {14., 26., 38., 112., 124., 136.}) wheatEar(figure, {x, 378}, -pi / 2 + (x - 75) * .001 + .1 * swing(phase), 50);
    figure.add(matter::lacquered, blob("40,92 | 44,52 75,26 106,52 110,92 |"), 0x3878e0);
    for (int i = 0; i < 4; i++) {  // sails of striped canvas, broadest at their ends
        const auto put = [&](const Shape& shape) { return turned(shape, hub, (i + 2 * phase + .5) * pi / 2); };
        const Shape sail = put(facet("86,63 138,63 138,89 92,82"));
        figure.add(matter::cloth, sail, i % 2 ? 0xff5038 : 0xfff8ec, [&](cairo_t* c) {
            for (const double x : {97., 120.}) painted(put(plate(x, 50, 11.5, 60)), i % 2 ? 0xfff8ec : 0xff5038)(c);
            drawn(sail, 0x7c3c18, 4)(c);
        });
        figure.add(matter::wood, put(wire("75,64 139,64", 6.4)), 0xa86430);
    }
    figure.add(matter::cast(metal::gold), disc(hub, 12));
}

// A dark funnel, and the dust that whips around it; half the farm flies with them.
void hayTwister(Figure& figure, double phase) {
    constexpr Hue dust{0xfffcec, 0xf0d8b0, 0x9490b8};
    const auto middle = [&](double share) {  // 0 is its foot, 1 its mouth
        return Point{75 + 15 * std::sin(share * 5.6 + fullTurn * phase) * (1.1 - share), 376 - 340 * share};
    };
    const auto half = [](double share) { return 7 + 38 * std::pow(share, 1.2); };
    const auto puffs = [&](bool front) {  // it tears up the ground on which it stands
        Layer cloud = figure.canvas.blank();
        for (int i = 0; i < 9; i++) {
            const double way = pi * (i + .5) / 9 + (front ? 0 : pi);
            const Point at{middle(0).x - std::cos(way) * 38, 370 + std::sin(way) * 10};
            painted(disc(at, 14 + 5 * std::sin(way) + 3 * swing(phase + i * .31)), alpha(i % 2 ? dust.light : dust.body, .7))(cloud);
        }
        blur(cloud, 4);
        figure.lay(cloud);
    };
    puffs(false);
    // Air that one can see through: thin in the middle, thicker where it turns away, and frayed at the mouth.
    Layer wind = figure.canvas.blank(), streams = wind.blank();
    Line left, right;
    for (int i = 0; i <= 16; i++) {
        const double share = i / 16.;
        left.push_back(middle(share) - Point{half(share), 0});
        right.insert(right.begin(), Node(middle(share) + Point{half(share), 0}));
    }
    left.insert(left.end(), right.begin(), right.end());
    painted(blob(left), along({28, 0}, {122, 0}, {{0, {0x7880c8, .92}}, {.4, {0x98a4e8, .62}}, {1, {0x30386c, .96}}}))(wind);
    blur(wind, 5);
    constexpr int rings = 21;
    for (int ring = 0; ring < rings; ring++) {
        const double share = (ring + std::fmod(phase * 2, 1.)) / rings, r = half(share) * 1.2, thick = 2 + r * (.07 + .05 * (ring % 3));
        const Point at = middle(share);
        const double shown = std::min({1., 9 * share, 9 * (1 - share)}), tilt = .12 * std::sin(ring * 2.4);
        const auto on = [&](double x, double y) { return at + Point{x * r, y * r}; };
        const Shape sweep = turned(curve({on(-1.02, -.16), on(-.55, .16), on(.1, .24), on(.7, .12), on(1.05, -.14)}), at, tilt);
        drawn(sweep, along(at - Point{r, 0}, at + Point{r, 0},
                             {{0, alpha(dust.light, 0)}, {.3, alpha(dust.light, .95 * shown)}, {.7, alpha(dust.body, .6 * shown)}, {1, alpha(dust.deep, 0)}}), thick)(streams);
    }
    blur(streams, 1);
    streams.put(wind);
    figure.lay(wind);
    puffs(true);
    const auto carried = [&](double share, double offset, const std::function<void(Point, double)>& draw) {
        const double way = fullTurn * (phase + offset), front = std::sin(way);
        if (front > -.35) draw(middle(share) + Point{std::cos(way) * half(share) * .86, 8 * front}, way);
    };
    carried(.78, .1, [&](Point at, double way) {  // a hen that minds
        const auto put = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, way * .5), at); };
        figure.add(matter::feather, put(blob("-18,-2 -8,-12 8,-10 18,-20 24,-12 18,4 2,12 -14,10")), 0xfffaf0);
        figure.add(matter::feather, put(together({leaf({-4, -4}, {-20, -24}, 7), leaf({2, -4}, {-4, -28}, 7)})), 0xf0d8c0);
        figure.add(matter::wax, put(together({disc({18, -22}, 4), disc({23, -20}, 3.4)})), 0xf02828);
        figure.add(matter::horn, put(facet("24,-14 34,-12 24,-8")), 0xffa818);
        figure.mark(put(disc({19, -13}, 2.4)), 0x181010);
    });
    carried(.52, .55, [&](Point at, double way) {  // a fence board
        const auto put = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, way), at); };
        figure.add(matter::wood, put(facet("-30,-5 24,-6 32,0 24,6 -30,5")), 0xd89858, drawn(put(curve("-26,1 22,0")), 0x7c4418, 1.4));
        figure.mark(put(together({disc({-22, 0}, 1.6), disc({16, 0}, 1.6)})), 0x40200c);
    });
    carried(.66, .8, [&](Point at, double way) {  // somebody's hat
        const auto put = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, way * .7), at); };
        figure.add(matter::wood, put(oval({0, 4}, 24, 7)), 0xf0c860);
        figure.add(matter::wood, put(blob("-13,3 | -11,-12 0,-15 11,-12 13,3 |")), 0xffe090, drawn(put(curve("-13,0 0,3 13,0")), 0xe02828, 4));
    });
    for (int i = 0; i < 12; i++)
        carried(.1 + i * .075, i * .37, [&](Point at, double way) { figure.add(matter::leaf, leaf(at, polar(at, way, 15), 4), i % 2 ? 0xffc838 : 0x78b030); });
}

}  // namespace art::slot_nellovar
