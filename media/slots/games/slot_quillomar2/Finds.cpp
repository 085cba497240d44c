// Symbols: things that lie on the sea floor, such as an urchin, a sponge, a net full of shells and an old coin.
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Shades.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

void urchin(Figure& figure, double phase) {
    constexpr Point middle{75, 70};
    // The seed is fixed and the generator starts afresh at each call, so the spines get the same
    // uneven places in every frame and do not flicker. Two numbers are drawn for each spine
    // whatever the phase, and that must stay so.
    SeededRandom random(4);
    // The value of layer merely tells the two rounds apart: 26 long spines first, then 18 shorter
    // ones over them.
    for (const double layer : {1., .8}) {
        const int spines = layer == 1 ? 26 : 18;
        for (int i = 0; i < spines; ++i) {
            // Neighbouring spines swing in opposite directions, by .09 at most, so the urchin
            // bristles and does not spin.
            const double angle = i * fullTurn / spines + random.between(-.06, .06) + .09 * swing(phase, 2) * (i % 2 ? 1 : -1);
            const double reach = (layer == 1 ? 62 : 50) * random.between(.9, 1.06);
            figure.add(matter::horn, strand({polar(middle, angle, 22), polar(middle, angle, reach)}, 7.5, 1.2),
                       along(polar(middle, angle, 20), polar(middle, angle, reach), {0x6a1cb0, 0xb04cf0, 0xf4b8ff}));
        }
    }
    // The body, with a radius of 30, hides the inner ends of the spines, which start at 22.
    figure.add(matter::lacquered, disc(middle, 30), around(middle - Point{8, 10}, 44, {0xc070ff, 0x7c24c8, 0x38086c}));
    for (int ray = 0; ray < 5; ++ray)
        for (int dot = 1; dot < 4; ++dot) figure.add(matter::pearl, disc(middle + dial(ray * fullTurn / 5 + .3, dot * 8), 2.8 - .4 * dot), 0xffc8f0);
    figure.add(matter::pearl, disc(middle, 4.4), 0xfff0fa);
    figure.outline({0x1c0434, .95});
}

// A sponge of three chimneys that have grown together, each open at its top.
void sponge(Figure& figure, double phase) {
    // Foot is the middle of the lower end and mouth that of the opening. Width is half the
    // chimney's breadth, as the wall is measured from the middle to either side.
    struct Chimney {
        Point foot, mouth;
        double width;
        Hue hue;
    };
    constexpr Hue coral{0xffb088, 0xf8502c, 0x8c1420}, orange{0xffe088, 0xff9020, 0xb8340c};
    // One generator serves the three chimneys in turn, so adding one or changing the number of
    // pores also moves the pores of those that follow.
    SeededRandom random(9);
    for (const auto& [foot, mouth, width, hue] : {Chimney{{84, 122}, {90, 24}, 23, coral}, {{56, 122}, {38, 46}, 22, orange}, {{92, 122}, {112, 68}, 21, orange}}) {
        // Just the rim swells and shrinks, by 7 in a hundred: a width of 23 reaches 24.6. The foot
        // keeps its size on the rock.
        const double wide = width * (1 + .07 * swing(phase, 2));
        const Shape wall = blob({{foot.x - width * .8, foot.y, corner}, {between(foot, mouth, .5).x - width * .86, between(foot, mouth, .5).y},
                                 {mouth.x - wide, mouth.y, corner}, {mouth.x, mouth.y + 5}, {mouth.x + wide, mouth.y, corner},
                                 {between(foot, mouth, .5).x + width * .86, between(foot, mouth, .5).y}, {foot.x + width * .8, foot.y, corner}, {foot.x, foot.y + 7}});
        figure.add(matter::wax, wall, across({mouth.x - wide, 0}, {mouth.x + wide, 0}, hue), [&](cairo_t* c) {
            for (int i = 0; i < 34; ++i) {
                // Starting at .14 of the way down keeps the pores clear of the rim.
                const Point at = between(mouth, foot, random.between(.14, 1)) + Point{random.between(-1, 1) * width, 0};
                painted(oval(at, random.between(1.6, 3.2), random.between(2, 4.4)), alpha(hue.deep, .6))(c);
            }
        });
        figure.add(matter::wax, oval(mouth, wide + 2, wide * .44), hue.light);
        figure.mark(oval(mouth + Point{0, 1}, wide * .74, wide * .27), down(mouth.y - 6, mouth.y + 7, {0x4c0c1c, 0xb84014}));
        // No bubble is drawn at phase 0. Otherwise it climbs 34 and starts again, twice in a
        // cycle, and mouth.x / 90 staggers the chimneys: at x 38 the climb is .42 ahead, at 112
        // about .24.
        if (phase > 0) bubble(figure, mouth - Point{0, 34 * std::fmod(phase * 2 + mouth.x / 90, 1)}, width * .3 * pulse(phase));
    }
    figure.add(matter::stone, blob("26,130 | 30,116 46,110 60,117 76,110 94,117 108,111 122,118 126,130 |"), down(110, 130, {0xc0b8f0, 0x5c4c9c}));
    figure.outline({0x40180a, .95});
}

void netBag(Figure& figure, double phase) {
    const double swung = .07 * swing(phase, 2);
    // Turns a shape about the point (75, 6), near the top of the cord, so the bag swings as if
    // hung from there.
    const auto hung = [&](const Shape& shape) { return turned(shape, {75, 6}, swung); };
    const Shape sack = hung(blob("60,34 90,34 120,58 133,92 116,124 75,131 34,124 17,92 30,58"));
    figure.mark(sack, down(34, 130, {{0, {0x48d8f0, .9}}, {1, {0x0c6ca8, .95}}}));
    struct Find {
        Point at;
        double size;
        std::uint32_t colour;
    };
    for (const auto& [at, size, colour] : {Find{{46, 110}, 21, 0xff7a48}, {{104, 110}, 21, 0x38e0c0}, {{75, 84}, 23, 0xff70b8},
                                           {{40, 78}, 16, 0xffd848}, {{110, 78}, 16, 0x9878ff}})
        scallop(figure, at + Point{0, size * .5}, size * 1.25, -pi / 2 + swung, colour);
    for (const Point at : {Point{75, 54}, {58, 52}, {92, 52}}) pearl(figure, at, 10);
    figure.add(matter::cloth, [&](cairo_t* c) {
        for (int i = -3; i <= 3; ++i)
            for (const double side : {-1., 1.})
                clipped(sack, drawn(hung(curve({{75. + 24 * i, 28}, {75. + 24 * i + side * 26, 80}, {75. + 24 * i + side * 44, 134}})), 0xfff0c0, 2.2))(c);
        drawn(sack, 0xf0e0b4, 4.4)(c);
    });
    figure.add(matter::cloth, hung(wire("64,34 72,20 75,4", 6)), 0xd8b878);
    figure.add(matter::cloth, hung(wire("86,34 78,20 75,4", 6)), 0xe8cc90);
    figure.add(matter::forged(metal::seaSilver, 2), hung(plate(58, 29, 34, 9, 4.5)));
    figure.outline({0x0a1c30, .95});
}

void sunkenCoin(Figure& figure, double phase) {
    constexpr Point middle{75, 67};
    const double width = 1 - .28 * pulse(phase);
    // Narrows a shape about the coin's middle and leaves its height alone, which looks like a coin
    // turning. What is stamped on the coin has to go through it: at a pulse of 1 the radius of 57
    // becomes about 41 across.
    const auto face = [&](const Shape& shape) { return scaled(shape, middle, width, 1); };
    figure.add(matter::forged(metal::gold, 6), face(disc(middle, 57)));
    figure.add(matter::cast(metal::gold), face(ring(middle, 47, 43)));
    // The beads reach from 48.9 to 54.1, between the raised ring, which ends at 47, and the edge
    // at 57.
    for (int i = 0; i < 20; ++i) figure.add(matter::cast(metal::gold), face(disc(middle + dial(i * fullTurn / 20, 51.5), 2.6)));
    // The head of a queen in profile, crowned and half worn away.
    figure.add(matter::chased(metal::gold, 4),
               face(blob("66,38 | 88,36 98,50 | 96,58 106,70 | 97,73 98,80 92,88 82,86 | 84,100 | 96,108 52,108 | 62,92 52,72 54,52 |")));
    figure.add(matter::chased(metal::gold, 3), face(facet("60,42 56,22 68,31 76,17 84,30 96,21 94,40")));
    figure.mark(face(disc({86, 58}, 2.8)), 0x5c2c04);
    figure.add(matter::leaf, face(blob("22,92 30,84 42,96 40,112 50,120 34,112")), {0x48c0a0, .8});
    // The gleam runs from x 31 at phase 0 to x 119 at phase 1 and crosses the middle at .5, its
    // strength following the pulse. It is not narrowed with the coin.
    figure.shine(middle + Point{-44 + 88 * phase, -20}, 30, {0xffffff, .9 * pulse(phase)});
    figure.outline({0x38200a, .95});
}

}  // namespace art::slot_quillomar2
