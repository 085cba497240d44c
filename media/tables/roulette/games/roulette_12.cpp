// The wheel of a clock tower: a cog for its rim, the hours for its pockets, the ball at noon.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_12 {

namespace {

using namespace roulette;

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

// The clock's works, half sunken behind the rail.
void works(Layer& cloth) {
    Dice chance(4);
    for (double x = 172, turn = 0; x < 860; turn += .4) {
        const double radius = chance.between(17, 27);
        cog(cloth, {x, 564}, radius, int(radius * .62), turn, int(x) % 3 ? metal::brass : metal::copper);
        x += radius * 1.9;
    }
}

// He runs, his watch in his paw: there is time for one more round. What EVEN wins comes to lie at his other side.
void whiteRabbit(cairo_t* c) {
    cairo_translate(c, -9, 0);
    const Colour coat = 0xfdf6f4;
    Sculpture rabbit;
    attendant(rabbit, {.coat = coat, .waistcoat = 0xe0203c, .tie = 0x2c5ce0, .left = {-31, 12, 36}, .right = {47, -16, 14}, .leftFoot = {-16, 43, 12}, .rightFoot = {42, 33, -14}});
    rabbit.mass(finish::wool, 2).ball({29, 22, -16}, 8, white);
    const double size = 26;
    const Joint head(companionsHead + Vec{-2, 0, 0}, {.turn = -.24, .tilt = .1});
    beastHead(rabbit, {.joint = head, .size = size, .coat = coat, .mask = 0xffffff, .nose = 0xff7898, .iris = 0x9a4a1c, .muzzle = .2, .broad = .85, .cheeks = .2, .ears = Ears::tall, .ear = .95,
                       .within = 0xff9cb4, .eye = 1.34, .gaze = {-.1, .05}, .stern = -.12, .laugh = .8});
    rabbit.mass(finish::lacquer, .6).on(head).plate(plate(-4.4, 12, 4.2, 7, 1.2), 26, 3, 1, white).plate(plate(.2, 12, 4.2, 7, 1.2), 26, 3, 1, white);

    const Joint watch({-31, 0, 40}, {.turn = -.16, .tilt = -.1});
    rabbit.mass(finish::metal, 1).on(watch).ring({}, 16, 3.4, 0xffb828).plate(disc({}, 16), -2, 5, 1, 0xffb828).ring({0, -23, 0}, 4, 1.5, 0xffb828).limb({0, -21, 0}, 2.6, {0, -17, 0}, 2.6, 0xffb828);
    rabbit.mass({.gloss = .3, .focus = 40, .glow = .2}, 0).on(watch).plate(disc({}, 14), 1, 4, 1, 0xfffaf0).picture([](cairo_t* c) {
        for (int hour = 0; hour < 12; hour++) painted(disc(dial(hour * pi / 6, 11), hour % 3 ? .9 : 1.8), 0x3a2010)(c);
        drawn(curve({{{0, -9}, corner}, {{0, 0}, corner}, {{-5, -5}, corner}}), 0x1c1430, 2.4)(c);
    }, {-16, -16, 32, 32});
    standing(c, rabbit);
}

}  // namespace

roulette::Look look() {
    return {{"roulette_12", 0x2c7a78, 0x0c3438, 0xfff0b0, &metal::gold, wooden({0x9a6030, 0x643818, 0x361a08}), {}, typeface::saloon},
            oak, clockwork, whiteRabbit, {.engraving = clockFace, .aside = -48, .outside = {0xf0b458, 0xa8681c, 0x5c3008}}, works};
}

static void hero(Figure& tile) { roulette::onTile(tile, look(), whiteRabbit, {-5, -32}, {12, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}); }

GameLook tile() { return {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, hero, typeface::saloon, "时钟轮盘",
                          "Roulette Đồng Hồ", {}, "รูเล็ต นาฬิกา"}; }

}  // namespace art::roulette_12
