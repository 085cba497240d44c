// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_12 {

namespace {

const Tones oak{0xd09a50, 0x8a5a20, 0x4a2a0a};

// Flat, since it turns under the lamp.
void cog(cairo_t* c, Point at, double radius, int teeth, double turn, const Tones& metal = metal::brass) {
    Line edge;
    for (int i = 0; i < teeth; i++)
        for (const auto& [along, out] : {Point{-.3, .82}, {-.17, 1}, {.17, 1}, {.3, .82}})
            edge.push_back(polar(at, turn + (i + along) * 2 * pi / teeth, radius * out));
    const auto tone = [&](double place) { return toneAt(metal, place); };
    const Shape outline = facet(edge);
    painted(moved(outline, {radius * .06, radius * .1}), {0x140600, .6})(c);
    drawn(outline, 0x2c1604, radius * .12)(c);
    painted(outline, around(at, radius, {{0, tone(.75)}, {.4, tone(.45)}, {.7, tone(.6)}, {1, tone(.9)}}))(c);
    drawn(disc(at, radius * .7), alpha(tone(1), .7), radius * .05)(c);
    for (int i = 0; i < 5; i++) {
        const Shape window = blob({polar(at, turn + i * 2 * pi / 5 - .42, radius * .56), polar(at, turn + i * 2 * pi / 5, radius * .62),
            polar(at, turn + i * 2 * pi / 5 + .42, radius * .56),
                                   polar(at, turn + i * 2 * pi / 5, radius * .26)});
        painted(window, 0x241004)(c);
        drawn(window, alpha(tone(1), .5), radius * .03)(c);
    }
    painted(disc(at, radius * .16), around(at - Point{radius * .05, radius * .05}, radius * .18, {{0, tone(1)}, {.5, tone(.6)}, {1, tone(.2)}}))(c);
}

// Cogs that turn into each other around a dial.
void clockwork(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x3c2410, 0x241408, 0x120802}))(c);
    for (int i = 0; i < 6; i++) cog(c, polar({}, i * pi / 3 + .2, 35), i % 2 ? 13.5 : 11, i % 2 ? 14 : 11, i * .7, i % 2 ? metal::copper : metal::brass);
    cog(c, {}, 24, 18, .1);
    painted(disc({}, 14), around({-4, -5}, 20, {0xffffff, 0xfff4dc, 0xc8a878}))(c);
    for (int hour = 0; hour < 12; hour++) drawn(curve({polar({}, hour * pi / 6, 10.5), polar({}, hour * pi / 6, 12.8)}), 0x2c1604, hour % 3 ? .8 : 1.6)(c);
}

// An enamelled clock that shows this very hour.
void clockFace(cairo_t* c, const Area& field, int hour) {
    if (hour == 0) return;
    const Point at = field.middle() + Point{30, 0};
    const double radius = field.h / 2 - 3;
    painted(disc(at + Point{2, 3}, radius), {0x080200, .6})(c);
    painted(disc(at, radius), around(at - Point{radius * .5, radius * .6}, radius * 1.7, {0xfff4c0, 0xe0a840, 0x7a4408, 0x3c1c04}))(c);
    painted(disc(at, radius - 4), around(at - Point{9, 12}, radius * 1.3, {0xffffff, 0xfbf2dc, 0xd0b484}))(c);
    for (int i = 1; i <= 12; i++)
        drawn(curve({at + dial(i * pi / 6, radius - 7), at + dial(i * pi / 6, radius - (i % 3 ? 10 : 13))}), i == hour ? 0xd01828 : 0x2c1810,
            i == hour ? 4. : i % 3 ? 1.6 : 2.8)(c);
    painted(strand({at, at + dial(0, radius - 9)}, 3.4, 1.4), 0x1c1430)(c);
    painted(strand({at, at + dial(hour * pi / 6, radius * .56)}, 5.4, 2.4), 0x1c1430)(c);
    painted(disc(at, 3.6), 0xe0a840)(c);
}

// He has looked at his watch: there is time for one more round. What EVEN wins comes to lie at his other side.
void whiteRabbit(cairo_t* c) {
    cairo_translate(c, -13, 0);
    Figure rabbit(c, Area{-60, -60, 120, 120});
    constexpr Hue waistcoat{0xff7a70, 0xc81c34, 0x5c0818};
    const Tones coat{0xffffff, 0xf8f2ee, 0xc8b4b8};
    for (const double side : {-1., 1.})
        rabbit.add(matter::fur, leaf({side * 8, -18}, {side * 18, -51}, 8.4, side * 3), coat.front().colour, 
            painted(leaf({side * 9, -22}, {side * 17, -46}, 4.2, side * 2), 0xff9cb0));
    rabbit.add(matter::fur, blob("0,4 22,10 29,32 25,49 | 0,50 -25,49 | -29,32 -22,10"), around({-10, 16}, 46, coat));
    for (const double side : {-1., 1.})
        rabbit.add(matter::silk, blob({{side * 6, 8, corner}, {side * 21, 9}, {side * 28.6, 32}, {side * 25, 49, corner}, {side * 2, 50, corner},
                                        {side * 2, 24, corner}}), glazed(8, 50, waistcoat));
    for (const double y : {30., 39.}) rabbit.add(matter::cast(metal::gold), disc({6, y}, 2.4));
    rabbit.add(matter::fur, oval({0, -9}, 25, 20), around({-8, -16}, 36, coat));
    for (const double side : {-1., 1.}) {
        rabbit.smudge(oval({side * 17, -1}, 5, 3.6), {0xff6a80, .5}, 1.4);
        livelyEye(rabbit, {side * 10.5, -12}, 7.8, 0x8a4a20, 0xe0c8c8, {.25, .1}, .06);
        rabbit.add(matter::silk, blob({{0, 14}, {side * 13, 8, corner}, {side * 13, 20, corner}}), 0x2c4ab0);
    }
    rabbit.mark(plate(-3.6, 2, 7.2, 6, 1.4), white);
    rabbit.mark(drawn(together({curve("0,2 0,8"), curve("-8,1 -4,3.4 0,1 4,3.4 8,1")}), 0x6a3840, 1.3));
    rabbit.add(matter::wax, blob("-3.6,-4 | 0,-5.4 3.6,-4 | 0,0"), 0xf87090);
    rabbit.mark(drawn(curve("6,39 -8,46 -20,38"), 0xf0b030, 1.8));
    rabbit.add(matter::forged(metal::gold, 2), disc({-26, 30}, 13.5));
    rabbit.mark(disc({-26, 30}, 10), 0xfffaf0);
    for (int hour = 0; hour < 12; hour += 3) rabbit.mark(disc(Point{-26, 30} + dial(hour * pi / 6, 8), 1), 0x3a2010);
    rabbit.mark(drawn(curve({{-26, 23, corner}, {-26, 30, corner}, {-21, 32, corner}}), 0x1c1430, 1.8));
    rabbit.add(matter::fur, oval({-22, 43}, 8, 6, .3), coat.front().colour);
    rabbit.outline({0x2c1008, .9}, 1.5);
    rabbit.canvas.put(c);
}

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
    const double half = pi / 12;
    p.mark(disc(axle, 50), 0x3a1c08);
    for (int hour = 1; hour <= 12; hour++) {
        double a = hour * pi / 6;
        auto at = [&](double angle, double distance) { return axle + dial(angle, distance); };
        Shape pocket =
            facet({at(a - half, 49), at(a, 50.5), at(a + half, 49), at(a + half, 29), at(a, 28), at(a - half, 29)});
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
    const double tenPastTen = .96;
    for (double angle : {-tenPastTen, tenPastTen})
        p.add(matter::enamel, leaf(axle, axle + dial(angle, 27), 4), 0x1c2a5a);
    p.add(matter::cast(metal::brass), disc(axle, 5));
}

void hero(Figure& p) {
    const Point noon{90, 12};
    cog(p, axle, 64, 20, metal::brass);
    hours(p);
    dialFace(p);
    p.add(matter::porcelain, disc(noon, 6.4), around({88, 10}, 8, {0xffffff, 0xf0f0f8, 0xa0a0b8}));
    p.lamp(noon, 13, {0xffffff, .5});
}

}  // namespace

GameLook tile() { return {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, hero, typeface::saloon, "时钟轮盘",
                          "Roulette Đồng Hồ", {}, "รูเล็ต นาฬิกา"}; }

roulette::Look look() {
    return {{"roulette_12", 0x2c7a78, 0x0c3438, 0xfff0b0, &metal::gold, wooden({0x9a6030, 0x643818, 0x361a08}), {}, typeface::saloon},
            oak, clockwork, whiteRabbit, {.engraving = clockFace, .aside = -48, .outside = {0xf0b458, 0xa8681c, 0x5c3008}}};
}

}  // namespace art::roulette_12
