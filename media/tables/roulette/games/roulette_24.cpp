// Day and night: an observatory.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Fowl.h"
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette_24 {

namespace {

using namespace roulette;

const Tones midnight{0x3c58b8, 0x16245c, 0x070c2c};

void heavens(cairo_t* c) {
    painted(crescent({34, 40}, 17, .6, .4), woven)(c);
    painted(disc({92, 88}, 11), woven)(c);
    for (int i = 0; i < 12; i++)
        painted(facet({polar({92, 88}, i * pi / 6 - .1, 14), polar({92, 88}, i * pi / 6, 24),
                       polar({92, 88}, i * pi / 6 + .1, 14)}),
                woven)(c);
    for (const Point at : {Point{88, 26}, {62, 62}, {26, 96}}) painted(star(at, 4, 7, 2), woven)(c);
}

Drawing rod(const Shape& line, const Tones& metal, double width) {
    return all({drawn(line, toneAt(metal, .1), width), drawn(line, toneAt(metal, .5), width * .72), drawn(line, toneAt(metal, .92), width * .28)});
}

// Rings of the heavens, turning around a small sun.
void armillary(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x2a2c80, 0x10144c, 0x060824}))(c);
    Dice chance(3);
    for (int i = 0; i < 40; i++) painted(disc(polar({}, chance.between(0, 7), chance.between(8, 48)), chance.between(.3, .9)), {0xffffff, .8})(c);
    const Shape band = ring({}, 49, 42);
    painted(band, around({}, 41, 49, {{0, toneAt(metal::gold, .2)}, {.5, toneAt(metal::gold, .8)}, {1, toneAt(metal::gold, .3)}}))(c);
    for (int hour = 0; hour < 24; hour++) drawn(curve({polar({}, hour * pi / 12, 43), polar({}, hour * pi / 12, hour % 2 ? 45 : 48)}), 0x3a1c04, 1.3)(c);
    const auto hoop = [&](double wide, double high, double turn, const Tones& metal, double width) {
        drawn(oval({1.2, 1.8}, wide, high, turn), {0, .6}, width * 1.2)(c);
        rod(oval({}, wide, high, turn), metal, width)(c);
    };
    hoop(13, 40, -.4, metal::silver, 4.4);
    hoop(40, 14, -.1, metal::gold, 5.6);
    painted(disc({}, 19), fading({}, 19, 0xffb030))(c);
    painted(star({}, 16, 14, 9), 0xffc83c)(c);
    painted(disc({}, 9.5), around({-2, -3}, 12, {0xffffff, 0xffe880, 0xf08a18}))(c);
    hoop(40, 14, .9, metal::roseGold, 4.4);
}

// An astronomer in the lap of the moon.
void snowyOwl(cairo_t* c) {
    Sculpture owl;
    owl.mass(finish::metal, 3).on(Joint({2, -2, -18}, {.turn = .1})).plate(crescent({}, 48, 2.5, .3), 0, 18, 9, 0xffc840).picture([](cairo_t* c) {
        for (const char* smile : {"-39,-4 -35,0 -30,-3", "-32,17 -25,20 -20,15"}) drawn(curve(smile), 0x6a3004, 2.6)(c);
        painted(disc({-36, 10}, 5), {0xff5030, .5})(c);
    }, {-50, -50, 100, 100});
    owl.mass(finish::metal, 1).plate(star({-34, -78}, 5, 10, 4.6), -10, 7, 3, 0xffd040).plate(star({-14, -100}, 5, 7, 3.2), -10, 6, 2.4, 0xffd040);

    const Colour snow = 0xf8faff;
    plumage(owl.mass(finish::feather, 8).on(Joint({10, -4, 0}, {.turn = .16})).ball({0, 2, 0}, {24, 27, 20}, snow), 10, 0x28388c);
    Mass& feet = owl.mass(finish::horn, 1);
    for (const double x : {0., 18.})
        for (const double toe : {-5., 0., 5.}) feet.ball({x + toe, 25, 15}, {2.8, 5, 5}, 0xffa828);
    owl.mass(finish::cloth, 1).on(Joint({10, -21, 2}, {.nod = pi / 2 - .2})).ring({}, 20, 5.6, 0xe82c4c);
    owl.mass(finish::cloth, 2).limb({-6, -16, 22}, 5, {-10, 4, 25}, 5.6, 0xe82c4c).dye({-10, 6, 25}, {12, 4, 20}, 0xffd060, .1);

    const double size = 26;
    const Joint head({8, -44, 6}, {.turn = .12, .nod = -.08, .tilt = .1});
    Mass& plumes = fowlHead(owl, {.joint = head, .size = size, .plumage = snow, .beak = 0xffb030, .length = .42, .deep = .2, .hook = .8, .open = 0, .iris = 0xffb810, .eye = 1.32, .gaze = {.2, -.25}});
    for (const double side : {-1., 1.})
        plumes.dye(Vec{side * .46, -.1, .8} * size, Vec{.52, .52, .4} * size, 0xc0d0ff, .2).blend(5).limb(Vec{side * .5, -.72, 0} * size, 6, Vec{side * .84, -1.12, 0} * size, 1, snow);

    // The tube grows from link to link, as it is drawn out.
    const Joint tube({23, -48, 32}, {.nod = -.1, .tilt = .34});
    owl.mass(finish::metal, .6).on(tube).turnery(facet({{0, 4}, {6, 4}, {5, -18}, {0, -18}}), {}, 0xf0884c).turnery(facet({{0, -16}, {7, -16}, {7, -36}, {0, -36}}), {}, 0xf0884c).turnery(facet({{0, -34}, {9, -34}, {10.5, -56}, {0, -56}}), {}, 0xf0884c);
    Mass& brass = owl.mass(finish::metal, .6).on(tube);
    for (const auto& [y, radius] : {std::pair{4., 7.}, {-17., 8.}, {-35., 10.}, {-56., 12.}}) brass.turnery(plate(-radius, y - 2.4, 2 * radius, 4.8, 2), {}, 0xffc83c);
    owl.mass({.gloss = 1, .focus = 60, .glow = .9}, 0).on(tube).ball({0, -57, 0}, {9, 4, 9}, 0xbfe8ff);
    owl.mass(finish::feather, 5).chain({{{31, -16, 8}, 9}, {{42, -34, 24}, 9}, {{36, -62, 36}, 7}}, snow).limb({36, -62, 38}, 5, {27, -66, 42}, 3, snow).dye({35, -66, 40}, {14, 8, 30}, 0xc0d0ff, .4);
    standing(c, owl, {0x0c0824, .9});
}

// The sky goes on in the numbers: a constellation in each, and the milky way over the zero.
void constellation(cairo_t* c, const Area& field, int number) {
    Dice chance(number + 3);
    const auto anywhere = [&] { return Point{chance.between(field.x + 5, field.x + field.w - 5), chance.between(field.y + 5, field.y + field.h - 5)}; };
    if (number == 0)
        painted(strand({{field.x + 6, field.y + field.h}, {field.x + field.w * .7, field.y + field.h * .6}, {field.x + field.w * .35, field.y + field.h * .3},
                       {field.x + field.w, field.y}}, 26, 34), {0xd8ffe8, .16})(c);
    for (int i = 0; i < int(field.h / 5); i++) painted(disc(anywhere(), chance.between(.5, 1.4)), {0xfff4d0, chance.between(.3, .85)})(c);
    if (number == 0) return;
    Line figure;  // around the number, never beneath it
    const double from = chance.between(0, 2 * pi);
    for (int i = 0; i < 5; i++) {
        const Point out = polar({}, from + i * .95, chance.between(.84, 1.04));
        figure.push_back({field.middle() + Point{out.x * field.w * .42, out.y * field.h * .42}, corner});
    }
    drawn(curve(figure), {0xffe8b0, .42}, 1.2)(c);
    for (const Node& at : figure) painted(star(at, 4, chance.between(4, 7), 1.5), {0xffe8b0, .95})(c);
}

// A chart of the sky in gold thread.
void chart(Layer& cloth) {
    Dice chance(12);
    for (int i = 0; i < 260; i++) painted(disc({chance.between(0, 960), chance.between(140, 560)}, chance.between(.5, 1.7)),
        {0xfff0c0, chance.between(.15, .6)})(cloth);
    for (const double radius : {120., 210., 300., 390.}) drawn(disc({480, 470}, radius), {0xffd890, .16}, 1.4)(cloth);
    for (int group = 0; group < 9; group++) {
        Line figure;
        Point at{60 + group * 105., chance.between(430, 520)};
        for (int i = 0; i < 4; i++, at = at + Point{chance.between(12, 34), chance.between(-30, 30)}) {
            figure.push_back({at, corner});
            painted(star(at, 4, chance.between(4, 7), 1.6), {0xffe8b0, .6})(cloth);
        }
        drawn(curve(figure), {0xffe8b0, .24}, 1.2)(cloth);
    }
}

// The moon's phases along a frame of brass.
void phases(Layer& plank) {
    const Area area = extentOf(plank);
    filled(down(area.y, area.y + area.h, {0xd8a850, 0x9a6a24, 0x5c380c}))(plank);
    for (int i = 0; i < 40; i++) {
        const Point at{14 + i * 25., area.y + area.h - 12};
        painted(disc(at, 7), 0x14184c)(plank);
        painted(crescent(at, 6, i % 2 ? 0 : pi, .2 + i % 5 * .18), 0xfff0c0)(plank);
    }
}

}  // namespace

roulette::Look look() {
    constexpr roulette::Numbers stones{.red = {0xff5070, 0xa8062c, 0x4c0218}, .black = {0x4a5494, 0x10143c, 0x040614},
                                             .engraving = constellation, .outside = {0x7a90ff, 0x3450c8, 0x141f70}};
    return {{"roulette_24", 0x2a3c9c, 0x080c38, 0xffc85a, &metal::gold, phases, heavens, typeface::myth},
            midnight, armillary, snowyOwl, stones, chart};
}

static void hero(Figure& tile) { roulette::onTile(tile, look(), snowyOwl, {12, -42}); }

GameLook tile() { return {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, hero, typeface::myth, "日月轮盘",
                          "Roulette Ngày Đêm", {}, "รูเล็ต วันและคืน"}; }

}  // namespace art::roulette_24
