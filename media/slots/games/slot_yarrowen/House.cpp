/*
 * Draws the household things of the slot, each by adding shapes from back to front to the Figure
 * it is given. The symbols take their movement from `phase` alone and keep nothing between calls,
 * so the same phase gives the same picture, and they end with an outline around all that was
 * added. The two umbrella helpers take no phase and set no outline, because other drawings build
 * them in at their own size, lean and opening and finish the figure themselves.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Treasure.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

// Head and ears shift by `turn` and the tip of the tail moves up by the same amount, while the
// body stays put. `paperDoor` calls this twice with one `turn`, for the cat and for its shadow, so
// that both have the same outline.
static Shape sittingCat(double turn) {
    return together({blob("58,102 54,80 64,62 86,62 97,82 92,102"), oval({75 + turn, 50}, 18, 15),
                     facet({{58 + turn, 46}, {60 + turn, 25}, {72 + turn, 37}}), facet({{92 + turn, 46}, {90 + turn, 25}, {78 + turn, 37}}),
                     strand({{90, 98}, {110, 94}, {108, 74 - turn}}, 8, 5)});
}

// A lit paper door with the shadow of a cat behind it. While the door opens, the cat becomes visible.
void paperDoor(Figure& figure, double phase) {
    // With a pulse of 0 the gap is .6, so the panels are 54.4 wide and leave a slit of 1.2 at x =
    // 75. With a pulse of 1 the gap is 26.6 and each panel is 28.4 wide.
    const double gap = .6 + 26 * pulse(phase), turn = 6 * swing(phase, 2);
    figure.mark(plate(20, 18, 110, 104), down(18, 122, {0x58c8f0, 0xc8f4e0, 0x38a050}));
    figure.add(matter::fur, sittingCat(turn), down(24, 104, {0xffd080, 0xf08c30}), painted(oval({75, 90}, 11, 14), 0xfff4e0));
    for (const double side : {-1., 1.}) figure.mark(oval({75 + turn + side * 7, 49}, 2.8, 3.6), 0x281008);
    figure.mark(facet({{72 + turn, 54}, {78 + turn, 54}, {75 + turn, 57}}), 0xe85870);
    for (const double side : {-1., 1.}) {
        // The outer edges stay at 20 and 130 whatever the gap is, since 75 + gap + wide is 130.
        // The panels get narrower instead of leaving the frame.
        const double wide = 55 - gap, left = side < 0 ? 20 : 75 + gap;
        figure.add(matter::paper, plate(left, 18, wide, 104), around({75, 66}, 76, {0xfffff0, 0xffd860, 0xff9420}), [=](cairo_t* c) {
            // The lattice is 52 wide and tied to the inner edge of its panel, so it slides as the
            // door opens. The shadow keeps fixed coordinates and so stays over the real cat.
            const double from = side < 0 ? left + wide - 52 : left;
            painted(sittingCat(turn), {0x40180c, .88})(c);
            for (int i = 1; i < 3; i++) painted(plate(from + i * 17, 18, 2, 84), 0x8c5428)(c);
            for (int i = 1; i < 4; i++) painted(plate(from, 18 + i * 21, 52, 2), 0x8c5428)(c);
            painted(plate(from, 100, 52, 22), 0xb87038)(c);
            drawn(plate(from, 18, 52, 104), 0x6c3818, 7)(c);
        });
    }
    figure.add(matter::wood, together({plate(13, 14, 9, 112), plate(128, 14, 9, 112), plate(8, 120, 134, 9, 2)}), 0xa85828);
    figure.add(matter::lacquer(3), blob("4,6 | 75,10 146,6 | 140,21 | 10,21 |"), down(6, 21, {0xf05838, 0xa01c18}));
    figure.outline({0x2c1008, .95});
}

void foldingFan(Figure& figure, double phase) {
    const Point pin{75, 102};
    // `spread` is half the angle of the fan. It is shared out over six steps on each side of the
    // upright, which gives 13 ribs, .17 apart at a spread of 1.02 and .11 apart at .66.
    const double spread = 1.02 - .36 * pulse(phase), each = spread / 6;
    for (int i = -6; i <= 6; i++) figure.add(matter::wood, wire({polar(pin, -pi / 2 + i * each, -8), polar(pin, -pi / 2 + i * each, 44)}, 3.6), 0x7c3818);
    // Twelve folds lie between the 13 ribs. The outer radius changes between 84 and 80, and an
    // even fold ends at 80 just where the next, odd one begins, so the zigzag edge has no steps.
    // For i = -5, i % 2 is -1, which still counts as odd here.
    for (int i = -6; i < 6; i++) {
        const double from = -pi / 2 + i * each, to = from + each;
        figure.add(matter::paper, facet({polar(pin, from, 36), polar(pin, from, i % 2 ? 80 : 84), polar(pin, to, i % 2 ? 84 : 80), polar(pin, to, 36)}),
                   around(pin, 36, 84, i % 2 ? Tones{0xfff0b8, 0xf0b830} : Tones{0xfffce8, 0xffdc60}), [&](cairo_t* c) {
                       // Sun and rings keep the same place for all twelve folds, so their pieces
                       // meet across the creases. The sun sits at a share of `spread` and travels
                       // with the closing fan.
                       painted(disc(polar(pin, -pi / 2 + spread * .35, 64), 12), 0xe83028)(c);
                       for (const double radius : {39., 46.}) drawn(disc(pin, radius), 0x2468d8, 4.6)(c);
                   });
    }
    figure.add(matter::cast(metal::seaSilver), disc(pin, 4));
    silkTassel(figure, {75, 108}, 23, 0xe83028, .3 * swing(phase));
    figure.outline({0x341808, .95});
}

void sandals(Figure& figure, double phase) {
    for (const double side : {-1., 1.}) {
        // The sign of `side` makes one sandal rise while the other sinks: a swing of 1 puts them
        // at y = 75 and 53, a swing of -1 at 61 and 67.
        const Point middle{75 + side * 31, 64 + side * (4 + 7 * swing(phase))};
        // Parts are written around (0, 0), turned there and only then moved. The other order would
        // swing them around the corner of the picture.
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, side * .14), middle); };
        for (const double y : {-18., 30.}) figure.add(matter::wood, laid(plate(-20, y, 50, 15, 3)), 0x6c3c1c);
        figure.add(matter::lacquer(3), laid(plate(-24, -52, 48, 106, 19)), down(10, 120, {0xffe0a0, 0xe0a050}), [&](cairo_t* c) {
            for (double x = -18; x < 22; x += 8) drawn(laid(curve({{x, -52}, {x + 2, 0}, {x - 1, 54}})), {0x9c5c20, .4}, 1)(c);
        });
        for (const double strap : {-1., 1.})
            figure.add(matter::silk, laid(strand({{0, -34}, {strap * 16, -14}, {strap * 20, 14}}, 8, 11)), 0x2848c8,
                       spots(60, {10, 10}, {140, 110}, 1, 1.7, white));
        figure.add(matter::silk, laid(disc({0, -35}, 5.4)), 0xf03838);
    }
    figure.outline({0x2c1408, .95});
}

void teaCup(Figure& figure, double phase) {
    figure.add(matter::lacquered, oval({75, 116}, 60, 13), down(102, 130, {0xe04028, 0x7c1410}));
    figure.add(matter::porcelain, plate(56, 106, 38, 13, 4), 0x98b8c8);
    figure.add(matter::porcelain, blob("26,54 | 124,54 | 119,86 100,108 75,113 50,108 31,86"), down(54, 112, {0xffffff, 0xc8e8f0}), [](cairo_t* c) {
        // The step equals the length of a wave, 20, so the six pieces join into one band.
        for (double x = 22; x < 130; x += 20) painted(moved(waveScroll(20, 14), {x, 92}), 0x2058c8)(c);
        painted(plate(20, 92, 110, 22), 0x2058c8)(c);
    });
    // The tea is smaller than the rim and lies 2 lower. This leaves 6 of the rim at the back but 2
    // at the front, as seen from above.
    figure.add(matter::porcelain, oval({75, 54}, 49, 13), white);
    figure.add(matter::glass, oval({75, 56}, 42, 9), down(47, 65, {0x489020, 0xb0e048}));
    for (int i = -1; i <= 1; i++) {
        const double x = 75 + i * 22, curl = 6 * std::cos(fullTurn * phase + i);
        figure.mark(strand({{x, 46}, {x + curl, 34}, {x - curl, 20}, {x + curl / 2, 6. + 7 * std::abs(i)}}, 6, 1.4), 0xf0faff);
    }
    figure.outline({0x0c1c3c, .95});
}

// Every part passes through `held`, so the umbrella leans as one piece around (75, 70). Opening
// widens the canopy and lifts its hem: half width and hem are 12 and 92 when shut, 39 and 77 half
// open, 66 and 62 when fully open.
void sideUmbrella(Figure& figure, Colour paper, double open, double lean) {
    const auto held = [&](const Shape& shape) { return turned(shape, {75, 70}, lean); };
    const double half = lerp(12, 66, open), hem = lerp(92, 62, open);
    const Point top{75, 16};
    figure.add(matter::wood, held(wire("75,12 75,126", 5.4)), 0xe0b868);
    figure.add(matter::lacquered, held(wire("75,104 75,126", 8)), 0x30202c);
    for (int i = -2; i <= 2; i++) figure.mark(drawn(held(curve({{75, 92}, {75 + i * half * .3, hem}})), 0xf0d090, 1.6));
    const auto onHem = [&](double angle) { return Point{75 + half * std::cos(angle), hem + 13 * open * std::sin(angle)}; };
    // The edge runs from the top down the right side, along the hem from right to left, and up
    // again. The shoulders lie .42 of the way down but .6 of the way out, which makes the silk
    // bulge.
    Line edge{{top, corner}, {75 + half * .6, lerp(top.y, hem, .42)}};
    for (int i = 0; i <= 10; i++) edge.push_back({onHem(i * pi / 10), corner});
    edge.push_back({75 - half * .6, lerp(top.y, hem, .42)});
    figure.add(matter::silk, held(blob(edge)), down(10, 84, {{0, mix(paper, white, .3)}, {.5, paper}, {1, paper * .7}}), [&](cairo_t* c) {
        drawn(held(curve({{75 - half * .8, lerp(top.y, hem, .5)}, {75, lerp(top.y, hem, .62) + 6 * open},
                          {75 + half * .8, lerp(top.y, hem, .5)}})), 0xfff8ec, 8)(c);
        for (int i = 1; i < 10; i++) drawn(held(curve({top, onHem(i * pi / 10)})), alpha(paper * .35, .7), 1.1)(c);
    });
    figure.add(matter::lacquered, held(facet("70,8 80,8 84,21 66,21")), 0x30202c);
}

void umbrella(Figure& figure, double phase) {
    sideUmbrella(figure, 0xe82c28, 1, .3 + .2 * swing(phase));
    for (const Point at : Line("20,86 128,104 34,108")) drop(figure, at + Point{0, 8 * pulse(phase, 2)}, 13, 0x78d8ff);
    figure.outline({0x34080c, .95});
}

void umbrellaTop(Figure& figure, Point middle, double radius, Colour paper) {
    // Each of the 24 points of the edge gets one rib, pi / 12 apart. Band, ribs and cap are shares
    // of `radius`, so the same drawing serves a radius of 21 as well as 64.
    figure.add(matter::silk, star(middle, 24, radius, radius * .96), around(middle, radius, {{0, mix(paper, white, .2)}, {1, paper * .8}}), [=](cairo_t* c) {
        drawn(disc(middle, radius * .56), 0xfff8ec, radius * .17)(c);
        for (int i = 0; i < 24; i++) drawn(curve({middle, polar(middle, i * pi / 12, radius)}), alpha(paper * .35, .6), radius / 55)(c);
    });
    figure.add(matter::lacquered, disc(middle, radius * .14), 0x30202c);
}

}  // namespace art::slot_yarrowen
