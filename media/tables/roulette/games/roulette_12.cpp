// A clock tower. The wheel's rim is a cog, and its numbers are the hours.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_12 {

namespace {

const Tones oak{0xd09a50, 0x8a5a20, 0x4a2a0a};

// A flat cog. It isn't lit from one side, since the client turns it.
void cog(cairo_t* c, Point at, double radius, int teeth, double turn, const Tones& metal = metal::brass) {
    Line edge;
    // Each tooth takes four corners, given as a share of the tooth's step and of the radius. With
    // 12 teeth the step is 30 degrees: the foot spans .6 of it, 18 degrees, and the tip .34, about
    // 10. The rest is the gap.
    for (int i = 0; i < teeth; i++)
        for (const auto& [along, out] : {Point{-.3, .82}, {-.17, 1}, {.17, 1}, {.3, .82}})
            edge.push_back(polar(at, turn + (i + along) * 2 * pi / teeth, radius * out));
    const auto tone = [&](double place) { return toneAt(metal, place); };
    const Shape outline = facet(edge);
    painted(moved(outline, {radius * .06, radius * .1}), {0x140600, .6})(c);
    // Half of this line's width lies inside the edge and is covered by the fill that follows, so
    // only the outer half remains as a contour.
    drawn(outline, 0x2c1604, radius * .12)(c);
    painted(outline, around(at, radius, {{0, tone(.75)}, {.4, tone(.45)}, {.7, tone(.6)}, {1, tone(.9)}}))(c);
    drawn(disc(at, radius * .7), alpha(tone(1), .7), radius * .05)(c);
    // Five openings, each .84 radians wide in a step of 1.26, leave the spokes between them.
    for (int i = 0; i < 5; i++) {
        const Shape window = blob({polar(at, turn + i * 2 * pi / 5 - .42, radius * .56), polar(at, turn + i * 2 * pi / 5, radius * .62),
            polar(at, turn + i * 2 * pi / 5 + .42, radius * .56),
                                   polar(at, turn + i * 2 * pi / 5, radius * .26)});
        painted(window, 0x241004)(c);
        drawn(window, alpha(tone(1), .5), radius * .03)(c);
    }
    painted(disc(at, radius * .16), around(at - Point{radius * .05, radius * .05}, radius * .18, {{0, tone(1)}, {.5, tone(.6)}, {1, tone(.2)}}))(c);
}

// Cogs around a dial.
void clockwork(cairo_t* c) {
    // Drawn around the origin, so the caller has to move it to its place.
    painted(disc({}, 50), around({}, 50, {0x3c2410, 0x241408, 0x120802}))(c);
    // Small brass and larger copper cogs take turns. The largest reach 35 + 13.5 = 48.5, which
    // stays within the disc of 50. The cog in the middle is drawn after them and covers their
    // inner teeth.
    for (int i = 0; i < 6; i++) cog(c, polar({}, i * pi / 3 + .2, 35), i % 2 ? 13.5 : 11, i % 2 ? 14 : 11, i * .7, i % 2 ? metal::copper : metal::brass);
    cog(c, {}, 24, 18, .1);
    painted(disc({}, 14), around({-4, -5}, 20, {0xffffff, 0xfff4dc, 0xc8a878}))(c);
    // The marks at each quarter are twice as thick as the others.
    for (int hour = 0; hour < 12; hour++) drawn(curve({polar({}, hour * pi / 6, 10.5), polar({}, hour * pi / 6, 12.8)}), 0x2c1604, hour % 3 ? .8 : 1.6)(c);
}

// An enamelled clock that shows the field's hour.
void clockFace(cairo_t* c, const Area& field, int hour) {
    // The zero is no hour, so its field stays without a clock.
    if (hour == 0) return;
    const Point at = field.middle() + Point{30, 0};
    // Follows the field's height, with 3 left free above and below.
    const double radius = field.h / 2 - 3;
    painted(disc(at + Point{2, 3}, radius), {0x080200, .6})(c);
    painted(disc(at, radius), around(at - Point{radius * .5, radius * .6}, radius * 1.7, {0xfff4c0, 0xe0a840, 0x7a4408, 0x3c1c04}))(c);
    painted(disc(at, radius - 4), around(at - Point{9, 12}, radius * 1.3, {0xffffff, 0xfbf2dc, 0xd0b484}))(c);
    // The field's own hour is marked in red and thickest, which is checked before the rule for
    // quarters. The marks at 3, 6, 9 and 12 are 6 long instead of 3.
    for (int i = 1; i <= 12; i++)
        drawn(curve({at + dial(i * pi / 6, radius - 7), at + dial(i * pi / 6, radius - (i % 3 ? 10 : 13))}), i == hour ? 0xd01828 : 0x2c1810,
            i == hour ? 4. : i % 3 ? 1.6 : 2.8)(c);
    painted(strand({at, at + dial(0, radius - 9)}, 3.4, 1.4), 0x1c1430)(c);
    // The long hand stays at the top and the short one points to the full hour: for 3 it turns by
    // 3 * pi / 6, a quarter, to the right.
    painted(strand({at, at + dial(hour * pi / 6, radius * .56)}, 5.4, 2.4), 0x1c1430)(c);
    painted(disc(at, 3.6), 0xe0a840)(c);
}

// A clock's works, half hidden behind the rail.
void works(Layer& cloth) {
    // A fixed seed, so the row of cogs looks the same each time it is drawn.
    SeededRandom chance(4);
    for (double x = 172, turn = 0; x < 860; turn += .4) {
        const double radius = chance.between(17, 27);
        // The count of teeth grows with the radius, from 10 at 17 to 16 near 27, which keeps the
        // teeth of all cogs about equally large.
        cog(cloth, {x, 564}, radius, int(radius * .62), turn, int(x) % 3 ? metal::brass : metal::copper);
        // A step just under the cog's own width lets neighbours of like size touch. It is also
        // what ends the loop, as the loop's head advances only the turn.
        x += radius * 1.9;
    }
}

// A white rabbit that runs with a watch in his paw. The chips won by EVEN lie at his other side.
void whiteRabbit(cairo_t* c) {
    // The shift stays in force on c after the return, so a caller that goes on drawing must save
    // and restore the state itself.
    cairo_translate(c, -9, 0);
    Figure rabbit(c, Area{-64, -120, 128, 180});
    constexpr Hue waistcoat{0xff7a70, 0xc81c34, 0x5c0818};
    const Tones coat{0xffffff, 0xf8f2ee, 0xc8b4b8};
    const Colour fur = coat.front().colour, rose = 0xff9cb0;
    // The ears come before the head, which covers their lower ends.
    rabbit.add(matter::fur, leaf({0, -56}, {-16, -108}, 9.5, 7), fur, painted(leaf({-2, -62}, {-14, -102}, 4.6, 5), rose));
    rabbit.add(matter::fur, blob("8,-56 | 12,-84 20,-98 30,-100 40,-92 44,-78 | 34,-82 28,-80 24,-72 20,-54 |"), fur,
        painted(blob("13,-60 | 17,-84 24,-92 33,-90 | 26,-86 21,-76 18,-58 |"), rose));

    rabbit.add(matter::fur, disc({28, 18}, 8), fur);
    // The legs are added before the body and the waistcoat, so that they seem to come out from
    // underneath.
    rabbit.add(matter::fur, strand("12,20 28,32 42,26", 19, 11), around({12, 20}, 36, coat));
    rabbit.add(matter::fur, oval({44, 29}, 6.5, 11, -.5), fur);
    rabbit.add(matter::fur, strand("-4,20 -14,32 -10,42", 20, 13), around({-14, 20}, 30, coat));
    rabbit.add(matter::fur, oval({-17, 45}, 15, 6, -.08), fur);
    rabbit.add(matter::silk, blob("10,12 | 26,20 36,10 | 30,28 18,30 8,24 |"), glazed(8, 30, waistcoat));
    rabbit.add(matter::fur, blob("2,-14 18,-8 24,10 16,28 0,31 -16,27 -20,8 -12,-8"), around({-8, -2}, 44, coat));
    rabbit.add(matter::silk, blob("-13,-8 | 0,8 19,-8 | 25,12 17,29 | 3,33 | -1,28 -6,32 | -18,26 -21,8"), glazed(-8, 34, waistcoat), drawn(curve("0,8 -1,30"), {0, .35}, 1.2));
    for (const double y : {14., 22.}) rabbit.add(matter::cast(metal::gold), disc({4, y}, 2.2));
    rabbit.add(matter::fur, strand("16,-4 36,-2 46,-16", 12, 9), around({20, -8}, 30, coat));
    rabbit.add(matter::fur, oval({47, -18}, 6.5, 7), fur);

    rabbit.add(matter::fur, oval({4, -36}, 29, 24), around({-6, -46}, 42, coat));
    // The side mirrors the cheek, the eye, the brow and one half of the bow tie. The middle line
    // is at 3 or 4, not at 0, because the head is set slightly to the right.
    for (const double side : {-1., 1.}) {
        rabbit.smudge(oval({4 + side * 20, -27}, 6, 4), {0xff6a80, .5}, 1.4);
        livelyEye(rabbit, {3 + side * 12, -40}, 9, 0x8a4a20, 0xe0c8c8, {-.4, .45}, 0);
        rabbit.mark(drawn(curve({{3 + side * 7, -54}, {3 + side * 12, -56.5}, {3 + side * 18, -53}}), 0x8a6870, 2));
        rabbit.add(matter::silk, blob({{3, -8}, {3 + side * 14, -14, corner}, {3 + side * 14, -2, corner}}), 0x2c4ab0);
    }
    rabbit.mark(blob("-4,-25 | 2,-26.5 8,-25 | 6,-17 2,-15 -2,-17"), 0x7a1c28);
    rabbit.mark(plate(-1, -25.6, 6, 5, 1.4), white);
    rabbit.add(matter::wax, blob("-2,-31 | 2,-32.6 6,-31 | 2,-26"), 0xf87090);

    // The case, the marks and the hands follow this point. The chain and the paw have coordinates
    // of their own, and must be moved by hand along with it.
    const Point watch{-31, -2};
    rabbit.mark(drawn(curve("3,16 -8,26 -24,22 -31,14"), 0xf0b030, 2));
    // Covers the end of the chain, which was drawn first.
    rabbit.add(matter::forged(metal::gold, 2.4), together({disc(watch, 18.5), disc(watch - Point{0, 20}, 4)}));
    rabbit.mark(disc(watch, 14), 0xfffaf0);
    for (int hour = 0; hour < 12; hour++) rabbit.mark(disc(watch + dial(hour * pi / 6, 11.4), hour % 3 ? .9 : 1.7), 0x3a2010);
    rabbit.mark(drawn(curve({{watch - Point{0, 10}, corner}, {watch, corner}, {watch + Point{-5, -5}, corner}}), 0x1c1430, 2.4));
    // The arm and the paw come after the watch and lie over its edge, so the rabbit seems to hold
    // it.
    rabbit.add(matter::fur, strand("-12,0 -20,14 -26,15", 12, 10), around({-18, 6}, 24, coat));
    rabbit.add(matter::fur, oval({-28, 14}, 9, 6, .2), fur);
    // The outline goes around what has been added so far, so it has to follow the last part.
    rabbit.outline({0x2c1008, .9}, 1.5);
    rabbit.canvas.put(c);
}

// The common middle of the tile's wheel, its pockets and its dial. The noon in hero() and the
// small cogs in dialFace() have fixed places and don't follow it.
const Point axle{90, 65};

void cog(Figure& p, Point at, double radius, int teeth, const Tones& metal) {
    const double foot = radius * 2.1 / teeth, tip = radius * 1.4 / teeth;
    const double low = -.8 * radius, high = -radius;
    const Shape tooth = moved(facet({{-foot, low}, {-tip, high}, {tip, high}, {foot, low}}), at);
    std::vector<Shape> shapes{disc(at, radius * .86)};
    for (int i = 0; i < teeth; i++) shapes.push_back(turned(tooth, at, i * 2 * pi / teeth));
    p.add(matter::forged(metal, std::max(1.6, radius * .07)), together(shapes));
}

void hours(Figure& p) {
    // Half a pocket, 15 degrees, so each hour lies in the middle of its pocket and the 12 stands
    // at the top.
    const double half = pi / 12;
    p.mark(disc(axle, 50), 0x3a1c08);
    for (int hour = 1; hour <= 12; hour++) {
        double a = hour * pi / 6;
        auto at = [&](double angle, double distance) { return axle + dial(angle, distance); };
        // The edges needn't be exact: the brass ring from 48.6 to 52 covers the outer one, and the
        // dial's disc of 30 the inner one.
        Shape pocket =
            facet({at(a - half, 49), at(a, 50.5), at(a + half, 49), at(a + half, 29), at(a, 28), at(a - half, 29)});
        // Even hours are red and odd ones dark, so the colours alternate all the way round, also
        // from 12 to 1.
        p.mark(pocket, hour % 2 ? Paint(0x2a1c1a) : Paint(0xd8282c));
        p.mark(lettering(std::to_string(hour), {typeface::heavy, 12.5}, at(a, 39)), 0xfffaf0);
        p.add(matter::cast(metal::brass), strand({at(a + half, 50), at(a + half, 28)}, 1.6, 1.6));
    }
    p.add(matter::cast(metal::brass), ring(axle, 52, 48.6));
}

void dialFace(Figure& p) {
    p.add(matter::forged(metal::brass, 1.6), disc(axle, 30));
    p.add(matter::paper, disc(axle, 26.5), around({84, 58}, 34, {0xfffaf0, 0xf6ead0, 0xd8bc8c}));
    cog(p, {80, 75}, 11, 9, metal::copper);
    cog(p, {98, 77}, 9, 8, metal::brass);
    // In radians, about 55 degrees. Used with both signs, it sets two equal hands to the left and
    // right of the top.
    const double tenPastTen = .96;
    for (double angle : {-tenPastTen, tenPastTen})
        p.add(matter::enamel, leaf(axle, axle + dial(angle, 27), 4), 0x1c2a5a);
    p.add(matter::cast(metal::brass), disc(axle, 5));
}

// Painted from the back to the front: the cog, the pockets on it, the dial over their inner ends,
// and the ball last. The ball lies 53 above the axle, on the outer ring over the 12.
void hero(Figure& p) {
    const Point noon{90, 12};
    cog(p, axle, 64, 20, metal::brass);
    hours(p);
    dialFace(p);
    p.add(matter::porcelain, disc(noon, 6.4), around({88, 10}, 8, {0xffffff, 0xf0f0f8, 0xa0a0b8}));
    p.lamp(noon, 13, {0xffffff, .5});
}

}  // namespace

TileLook tile() { return {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, hero, typeface::saloon, "时钟轮盘",
                          "Roulette Đồng Hồ", {}, "รูเล็ต นาฬิกา"}; }

// Hands this table's own drawings to the shared roulette code, which calls them through the look:
// the clockwork, the rabbit, the clock in a field and the works behind the rail.
roulette::Look look() {
    return {{"roulette_12", 0x2c7a78, 0x0c3438, 0xfff0b0, &metal::gold, wooden({0x9a6030, 0x643818, 0x361a08}), {}, typeface::saloon},
            oak, clockwork, whiteRabbit, {.engraving = clockFace, .aside = -48, .outside = {0xf0b458, 0xa8681c, 0x5c3008}}, works};
}

}  // namespace art::roulette_12
