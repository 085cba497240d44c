// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_12 {

namespace {

const Tones oak{0xd09a50, 0x8a5a20, 0x4a2a0a};

void cogs(cairo_t* c) {
    const auto cog = [&](Point at, double radius, int teeth) {
        drawn(disc(at, radius * .72), woven, radius * .22)(c);
        for (int i = 0; i < teeth; i++) {
            const double angle = i * 2 * pi / teeth;
            drawn(curve({polar(at, angle, radius * .82), polar(at, angle, radius)}), woven, radius * .18)(c);
        }
    };
    cog({42, 44}, 36, 12);
    cog({94, 92}, 22, 9);
}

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

// An open pocket watch on its chain.
void pocketWatch(cairo_t* c) {
    Figure watch(c, Area{-52, -56, 106, 108});
    watch.add(matter::cast(metal::gold), together({ring({0, -44}, 8, 4.5), plate(-4, -40, 8, 9, 2)}));
    watch.add(matter::cast(metal::gold), drawn(curve("8,-46 30,-52 42,-34 48,-8"), white, 3.4));
    watch.add(matter::forged(metal::gold, 5), disc({0, 4}, 38));
    watch.add(matter::enamel, disc({0, 4}, 31), around({-9, -8}, 42, {0xffffff, 0xfff6e4, 0xd8bc90}));
    for (int hour = 0; hour < 12; hour++) watch.mark(drawn(curve({Point{0, 4} + dial(hour * pi / 6, 23), Point{0, 4} + dial(hour * pi / 6, 28)}), 0x241430,
        hour % 3 ? 2 : 4.2));
    for (const auto& [turn, length] : {std::pair{-.95, 16.}, {.9, 23.}}) watch.add(matter::enamel, leaf({0, 4}, Point{0, 4} + dial(turn, length), 3.2),
        0x1c2a5a);
    watch.add(matter::cast(metal::gold), disc({0, 4}, 3.6));
    watch.mark(strand("-22,-8 -12,-20 4,-24", 5, 2), {0xffffff, .8});
    watch.outline({0x1c0c04, .9}, 1.4);
    watch.canvas.put(c);
}

// Guilloche, and a screw in each corner.
void guilloche(cairo_t* c, const Area& field) {
    for (int i = 0; i < 18; i++) drawn(oval(field.middle(), field.w * .32, field.h * .36, i * pi / 18), {0xffffff, .07}, 1)(c);
    for (const double x : {field.x + 9, field.x + field.w - 9})
        for (const double y : {field.y + 9, field.y + field.h - 9}) {
            painted(disc({x, y}, 4.2), around({x - 1, y - 1}, 5, {0xfff4c0, 0xd89c34, 0x6a3c08}))(c);
            drawn(curve({{x - 2.6, y - 1.6}, {x + 2.6, y + 1.6}}), 0x4a2404, 1.2)(c);
        }
}

// Engraved between the rows of bets; the lamp stands at the upper left.
void engine(Layer& cloth) {
    Dice chance(4);
    for (const auto& [x, y, radius, teeth] : {std::tuple{170., 470., 64., 22}, {290., 500., 46., 16}, {410., 452., 70., 24}, {540., 500., 52., 18},
        {660., 458., 64., 22}, {780., 498., 50., 17}}) {
        drawn(disc({x, y}, radius * .78), {0xffd890, .16}, radius * .12)(cloth);
        drawn(disc({x, y}, radius * .3), {0xffd890, .16}, 4)(cloth);
        for (int i = 0; i < teeth; i++) drawn(curve({polar({x, y}, i * 2 * pi / teeth, radius * .84), polar({x, y}, i * 2 * pi / teeth, radius)}),
            {0xffd890, .16}, radius * .13)(cloth);
        for (int i = 0; i < 6; i++) drawn(curve({polar({x, y}, i * pi / 3, radius * .32), polar({x, y}, i * pi / 3, radius * .74)}), {0xffd890, .12}, 5)(cloth);
    }
    filled(around({150, 120}, 900, {{0, {0xffe0a0, .26}}, {.4, {0xffe0a0, .04}}, {.6, {0x000000, 0}}, {1, {0x000408, .55}}}))(cloth);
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
    return {{"roulette_12", 0x1c626c, 0x052028, 0xfff0b0, &metal::gold, wooden(oak), cogs, typeface::saloon},
            oak, clockwork, pocketWatch, {.engraving = guilloche}, engine};
}

}  // namespace art::roulette_12
