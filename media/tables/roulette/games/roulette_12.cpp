// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/tiles/GameTile.h"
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

void windingKey(Figure& figure) {
    const Matter brass = matter::cast(metal::brass);
    roulette::foot(figure, metal::brass);
    figure.add(brass, plate(24.5, 22, 6, 26, 2));
    figure.add(brass, together({ring({17, 14}, 11, 5.4), ring({38, 14}, 11, 5.4)}));
    figure.add(matter::gem, disc({27.5, 16}, 4.4), 0xd23a2a);
    figure.outline({0x2c1604, .95}, 1.4);
}

void cog(cairo_t* c, Point at, double radius, int teeth, double turn) {
    Line edge;
    for (int i = 0; i < teeth; i++)
        for (const auto& [along, out] : {Point{-.3, .82}, {-.17, 1}, {.17, 1}, {.3, .82}})
            edge.push_back(polar(at, turn + (i + along) * 2 * pi / teeth, radius * out));
    const auto tone = [](double place) { return toneAt(metal::brass, place); };
    painted(facet(edge), around(at, radius, {{0, tone(.75)}, {.4, tone(.45)}, {.7, tone(.6)}, {1, tone(.85)}}))(c);
    drawn(facet(edge), 0x2c1604, 1.4)(c);
    drawn(disc(at, radius * .62), 0x4a2408, radius * .1)(c);
    for (int i = 0; i < 5; i++) painted(disc(polar(at, turn + i * 2 * pi / 5, radius * .38), radius * .13), 0x3a1c08)(c);
}

// One cog between three, and a clock's hands.
void clockwork(cairo_t* c) {
    for (int i = 0; i < 3; i++) cog(c, polar({}, i * 2 * pi / 3 + .3, 32), 16.5, 12, .3);
    cog(c, {}, 19, 14, .1);
    for (const auto& [turn, length] : {Point{-pi / 2, 48}, {.5, 36}}) {
        const Shape hand = turned(facet({{0, -1.6}, {length * .62, -2.4}, {length * .74, -5}, {length, 0}, {length * .74, 5},
                                         {length * .62, 2.4}, {0, 1.6}}), {}, turn);
        drawn(hand, 0xffe9a8, 2.6)(c);
        painted(hand, 0x1c2440)(c);
    }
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
            oak, windingKey, {}, clockwork};
}

}  // namespace art::roulette_12
