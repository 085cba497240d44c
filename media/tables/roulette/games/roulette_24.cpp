// An observatory, by day and by night.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/TiltedWheel.h"

namespace art::roulette_24 {

namespace {

// Paints an observatory theme for a roulette with 25 pockets. tile() and look() at the end are the
// way in: they return names and colours together with the painting functions, passed on by name,
// so a painter's signature has to fit the place it fills. The painters share no changing state;
// the random ones start their own generator from a set seed, so a repeated drawing comes out the
// same. Within a painter, order is depth: later shapes cover earlier ones.
const Tones midnight{0x3c58b8, 0x16245c, 0x070c2c};

void heavens(cairo_t* c) {
    painted(crescent({34, 40}, 17, .6, .4), woven)(c);
    painted(disc({92, 88}, 11), woven)(c);
    // Twelve rays, 30 degrees apart. Their bases lie at radius 14, about 3 outside the sun's disc
    // of 11, so a gap stays open between disc and rays.
    for (int i = 0; i < 12; i++)
        painted(facet({polar({92, 88}, i * pi / 6 - .1, 14), polar({92, 88}, i * pi / 6, 24),
                       polar({92, 88}, i * pi / 6 + .1, 14)}),
                woven)(c);
    for (const Point at : {Point{88, 26}, {62, 62}, {26, 96}}) painted(star(at, 4, 7, 2), woven)(c);
}

// Rounds a line by stacking three strokes of it, widest first, so that each narrower one leaves
// the edges of the last in sight. A width of 5.6 gives strokes of 5.6, about 4.0 and about 1.6.
Drawing rod(const Shape& line, const Tones& metal, double width) {
    return all({drawn(line, toneAt(metal, .1), width), drawn(line, toneAt(metal, .5), width * .72), drawn(line, toneAt(metal, .92), width * .28)});
}

// A model of the heavens: rings around a small sun.
void armillary(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x2a2c80, 0x10144c, 0x060824}))(c);
    SeededRandom chance(3);
    // Angles run from 0 to 7 radians, a little more than the full turn of 6.28, so no sector stays
    // empty.
    for (int i = 0; i < 40; i++) painted(disc(polar({}, chance.between(0, 7), chance.between(8, 48)), chance.between(.3, .9)), {0xffffff, .8})(c);
    const Shape band = ring({}, 49, 42);
    painted(band, around({}, 41, 49, {{0, toneAt(metal::gold, .2)}, {.5, toneAt(metal::gold, .8)}, {1, toneAt(metal::gold, .3)}}))(c);
    // One tick every 15 degrees, all from radius 43. Even hours reach 48 and odd ones 45, which
    // keeps both inside the band between 42 and 49.
    for (int hour = 0; hour < 24; hour++) drawn(curve({polar({}, hour * pi / 12, 43), polar({}, hour * pi / 12, hour % 2 ? 45 : 48)}), 0x3a1c04, 1.3)(c);
    // The shadow goes down first, shifted and a fifth wider than the hoop, so it still shows
    // beside the metal.
    const auto hoop = [&](double wide, double high, double turn, const Tones& metal, double width) {
        drawn(oval({1.2, 1.8}, wide, high, turn), {0, .6}, width * 1.2)(c);
        rod(oval({}, wide, high, turn), metal, width)(c);
    };
    // Two hoops come before the sun and the last one after it. That order makes the sun hang
    // inside the rings, so moving a call changes what is in front.
    hoop(13, 40, -.4, metal::silver, 4.4);
    hoop(40, 14, -.1, metal::gold, 5.6);
    painted(disc({}, 19), fading({}, 19, 0xffb030))(c);
    painted(star({}, 16, 14, 9), 0xffc83c)(c);
    painted(disc({}, 9.5), around({-2, -3}, 12, {0xffffff, 0xffe880, 0xf08a18}))(c);
    hoop(40, 14, .9, metal::roseGold, 4.4);
}

// An owl as an astronomer, who sits on the moon.
void snowyOwl(cairo_t* c) {
    Figure owl(c, Area{-64, -120, 128, 180});
    owl.add(matter::forged(metal::gold, 9), crescent({2, -2}, 48, 2.5, .3));
    owl.mark(drawn(curve("-37,-6 -33,-2 -28,-5"), 0x4a2004, 2.4));
    owl.mark(drawn(curve("-30,15 -23,18 -18,13"), 0x4a2004, 2.4));
    owl.smudge(disc({-34, 8}, 5.5), {0xff7040, .5}, 2);
    owl.add(matter::chased(metal::gold, 3), star({-34, -78}, 5, 9, 4));
    owl.add(matter::chased(metal::gold, 2), star({-16, -100}, 5, 6, 2.7));

    // From here on this name hides the gradient function down() that phases() uses, so the rest of
    // the owl cannot call it.
    const Tones down{0xffffff, 0xf2f4ff, 0xa8b0d8};
    for (const double x : {2., 18.}) owl.add(matter::horn, oval({x, 27}, 6.5, 4), 0xffb030);
    owl.add(matter::feather, blob("10,-34 31,-22 34,4 24,23 10,27 -6,22 -14,2 -10,-22"), around({0, -16}, 52, down), [](cairo_t* c) {
        // Odd rows shift by half a step of 8, like roof tiles: row 0 starts at x = -6, row 1 at x
        // = -2. The lambda draws on the context it is handed, which hides the outer c.
        for (int row = 0; row < 4; row++)
            for (int i = -2; i < 3; i++) {
                const Point at{10 + (i + row % 2 * .5) * 8, -2 + row * 7.};
                drawn(curve({at - Point{3, 1}, at + Point{0, 2}, at + Point{3, -1}}), {0x4c5890, .6}, 1.6)(c);
            }
    });
    owl.add(matter::cloth, blob("-14,-22 | 10,-12 34,-22 | 36,-12 | 10,-2 -16,-12 |"), 0xd82c4c, drawn(curve("-15,-17 10,-7 35,-17"), 0xffd060, 2));
    owl.add(matter::feather, blob("10,-72 | 24,-68 36,-72 | 37,-56 39,-42 28,-22 10,-17 -8,-22 -19,-42 -17,-56 | -16,-72 | -4,-68"), around({0, -56}, 48, down));
    for (const double side : {-1., 1.}) owl.mark(painted(oval({10 + side * 12.5, -42}, 14, 15), {0xc8cff0, .7}));
    livelyEye(owl, {-2.5, -42}, 10.5, 0xf0a020, 0xb0b8dc, {.35, -.35}, .04);
    owl.mark(drawn(curve("17,-40 24,-45 31,-40"), 0x30366c, 2.6));
    owl.add(matter::horn, blob("6,-39 | 10,-42 14,-39 | 10,-27 |"), 0xffb030);

    const Point eye{24, -44}, lens{42, -98};
    // The narrow tube ends at .5 of the way and the wide one begins at .42, so they overlap and no
    // gap opens at the joint.
    owl.add(matter::forged(metal::gold, 3), strand({eye, between(eye, lens, .5)}, 9, 11));
    owl.add(matter::forged(metal::copper, 4), strand({between(eye, lens, .42), lens}, 14, 19));
    for (const double place : {.44, .72, .97}) {
        const Point at = between(eye, lens, place);
        // The bands widen with the tube and stand out a little on both sides. At .72 the half
        // width is 5 + 3.96 = 8.96, laid at a right angle to the tube.
        const double half = 5 + place * 5.5, across = angleOf(eye, lens) + pi / 2;
        owl.add(matter::cast(metal::gold), wire({polar(at, across, half), polar(at, across, -half)}, 4.4));
    }
    owl.lamp(lens + Point{3, -8}, 15, {0xfff0b0, .8});
    // The wing comes after the telescope and its tip ends near the tube, so the owl seems to hold
    // it up.
    owl.add(matter::feather, leaf({33, -10}, {33, -66}, 10, -7), along({33, -10}, {33, -66}, {0xffffff, 0xb4bce4}));
    owl.outline({0x0c0824, .9}, 1.5);
    owl.canvas.put(c);
}

// The background of a number's field: a constellation, and the milky way for the zero.
void constellation(cairo_t* c, const Area& field, int number) {
    // The number is part of the seed, so fields differ from one another while each keeps its own
    // sky at every repaint.
    SeededRandom chance(number + 3);
    const auto anywhere = [&] { return Point{chance.between(field.x + 5, field.x + field.w - 5), chance.between(field.y + 5, field.y + field.h - 5)}; };
    if (number == 0)
        painted(strand({{field.x + 6, field.y + field.h}, {field.x + field.w * .7, field.y + field.h * .6}, {field.x + field.w * .35, field.y + field.h * .3},
                        {field.x + field.w, field.y}}, 26, 34), {0xd8ffe8, .16})(c);
    for (int i = 0; i < int(field.h / 5); i++) painted(disc(anywhere(), chance.between(.5, 1.4)), {0xfff4d0, chance.between(.3, .85)})(c);
    if (number == 0) return;
    Line figure;  // the stars lie around the number, never beneath it
    const double from = chance.between(0, 2 * pi);
    // Five stars, .95 radians apart, span 3.8 radians and leave the figure open. Scaled by .42,
    // they lie between about .35 and .44 of the field's size from its middle, so their centres
    // stay inside the edge at .5.
    for (int i = 0; i < 5; i++) {
        const Point out = polar({}, from + i * .95, chance.between(.84, 1.04));
        figure.push_back({field.middle() + Point{out.x * field.w * .42, out.y * field.h * .42}, corner});
    }
    drawn(curve(figure), {0xffe8b0, .42}, 1.2)(c);
    for (const LinePoint& at : figure) painted(star(at, 4, chance.between(4, 7), 1.5), {0xffe8b0, .95})(c);
}

// A map of the stars in gold thread.
void chart(Layer& cloth) {
    SeededRandom chance(12);
    for (int i = 0; i < 260; i++) painted(disc({chance.between(0, 960), chance.between(140, 560)}, chance.between(.5, 1.7)),
        {0xfff0c0, chance.between(.15, .6)})(cloth);
    for (const double radius : {120., 210., 300., 390.}) drawn(disc({480, 470}, radius), {0xffd890, .16}, 1.4)(cloth);
    for (int group = 0; group < 9; group++) {
        Line figure;
        Point at{60 + group * 105., chance.between(430, 520)};
        // Three steps of at most 34 part the first star from the last, 102 in all. Groups start
        // 105 apart, so the star centres of one group end before the next begins.
        for (int i = 0; i < 4; i++, at = at + Point{chance.between(12, 34), chance.between(-30, 30)}) {
            figure.push_back({at, corner});
            painted(star(at, 4, chance.between(4, 7), 1.6), {0xffe8b0, .6})(cloth);
        }
        drawn(curve(figure), {0xffe8b0, .24}, 1.2)(cloth);
    }
}

// The phases of the moon along a brass frame.
void phases(Layer& plank) {
    const Area area = extentOf(plank);
    filled(down(area.y, area.y + area.h, {0xd8a850, 0x9a6a24, 0x5c380c}))(plank);
    for (int i = 0; i < 40; i++) {
        const Point at{14 + i * 25., area.y + area.h - 12};
        painted(disc(at, 7), 0x14184c)(plank);
        // The lit side flips with every moon, and the last value cycles through .2, .38, .56, .74
        // and .92, so the row repeats after ten moons.
        painted(crescent(at, 6, i % 2 ? 0 : pi, .2 + i % 5 * .18), 0xfff0c0)(plank);
    }
}

void goldenSun(Figure& p, Point at) {
    p.add(matter::chased(metal::gold, 4), star(at, 16, 34, 20));
    p.add(matter::gem, disc(at, 19), around(at + Point{-5, -6}, 26, {0xfffbc8, 0xffc83a, 0xf0801a}));
    p.lamp(at, 44, {0xffb84a, .45});
}

void silverMoon(Figure& p, Point at) {
    // Captures the point by value, so the shape stays valid after this function returns. The name
    // hides the crescent() function here.
    Shape crescent{[=](cairo_t* c) {
        // Without a new sub-path, cairo would join any current point to the start of the arc with
        // a straight line.
        cairo_new_sub_path(c);
        cairo_arc(c, at.x, at.y, 28, pi * 1.22, pi * 2.48);
        // Runs backwards along a smaller, shifted circle, so the path returns inside the outer arc
        // and closes as a sickle.
        cairo_arc_negative(c, at.x - 4, at.y + 10, 22, pi * 2.38, pi * 1.36);
        cairo_close_path(c);
    }};
    p.add(matter::forged(metal::seaSilver, 7), crescent);
    p.add(matter::chased(metal::seaSilver, 3), star(at + Point{5, -3}, 5, 8, 3.4));
    p.lamp(at, 38, {0xa8b8ff, .4});
}

// The tile's picture: a wheel with a sun on its left rim and a moon on its right.
void hero(Figure& p) {
    // Sun and moon stand 48 to either side of the wheel's centre at x = 90 and go in first, so the
    // wheel covers their inner parts.
    goldenSun(p, {42, 40});
    silverMoon(p, {138, 36});
    const TiltedWheelLook dusk{.pockets = 25,
                               .metal = metal::gold,
                               .rim = {0xb088ff, 0x5a3fb4, 0x241258},
                               .cone = {0xffe0a0, 0xc07ad0, 0x3a2488},
                               .red = 0xf0902a,
                               .black = 0x2a2070,
                               .zero = 0xf4ecff};
    tiltedWheel(p, dusk, {90, 76}, 66, 13);
}

}  // namespace

// Fields are filled by position, so the empty braces hold the place of a name that is left out.
TileLook tile() { return {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, hero, typeface::myth, "日月轮盘",
                          "Roulette Ngày Đêm", {}, "รูเล็ต วันและคืน"}; }

roulette::Look look() {
    constexpr roulette::Numbers stones{.red = {0xff5070, 0xa8062c, 0x4c0218}, .black = {0x4a5494, 0x10143c, 0x040614},
                                       .engraving = constellation, .outside = {0x7a90ff, 0x3450c8, 0x141f70}};
    return {{"roulette_24", 0x2a3c9c, 0x080c38, 0xffc85a, &metal::gold, phases, heavens, typeface::myth},
            midnight, armillary, snowyOwl, stones, chart};
}

}  // namespace art::roulette_24
