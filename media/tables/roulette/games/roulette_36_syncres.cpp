// A grand café, many players round one wheel: cups woven into the cloth, and a marble edge.
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"

namespace art::roulette_36_syncres {

namespace {

using namespace roulette;

const Tones mahogany{0xc0683c, 0x7c2c18, 0x380e08};

void steamingCup(cairo_t* c) {
    painted(together({blob("38,60 | 80,60 | 76,80 66,88 | 52,88 | 42,80"), ring({84, 70}, 9, 5), oval({59, 93}, 30, 3.6)}), woven)(c);
    for (const double x : {48., 59., 70.}) drawn(curve({{x, 53}, {x - 4, 44}, {x + 3, 35}, {x - 1, 25}}), woven, 3.4)(c);
}

// A cup from above, a leaf of milk poured into it.
void coffee(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 54, {0xffffff, 0xf4ecdc, 0xb8a48c}))(c);
    drawn(disc({}, 46), 0xd8a040, 1.8)(c);
    drawn(disc({}, 39), {0x6a4a30, .5}, 3)(c);
    painted(disc({}, 37), around({}, 37, {{0, 0xc88044}, {.7, 0x9a5a28}, {1, 0x542a0c}}))(c);
    Dice chance(2);
    for (int i = 0; i < 90; i++) drawn(disc(polar({}, chance.between(0, 7), chance.between(27, 36)), chance.between(.4, 1.3)), {0xffe0b0, .4}, .5)(c);
    const Colour milk = 0xfff4e0;
    for (int i = 0; i < 8; i++) {  // layers that bend around the stem, the outermost first
        const double y = 20 - i * 5.4, wide = (i < 3 ? 16 + i * 4 : 27 - (i - 3) * 4.4);
        drawn(curve({{-wide, y - 8}, {-wide * .5, y}, {0, y + 3}, {wide * .5, y}, {wide, y - 8}}), milk, 3.4)(c);
    }
    painted(heart({0, -25}, 5.4), milk)(c);
    drawn(curve("0,28 0,-20"), 0x9a5a28, 1.8)(c);
    drawn(arc({}, 42, 3.6, 5.2), {0xffffff, .9}, 2.4)(c);
}

// A bear in an apron, who serves whoever waits for the wheel.
void waiter(cairo_t* c) {
    Sculpture bear;
    const Colour coat = 0xd08038;
    attendant(bear, {.coat = coat, .waistcoat = 0x18908c, .tie = 0xf02c3c, .left = {-27, 12, 24}, .right = {32, 19, 32}, .apron = 0xfffaf4});
    beastHead(bear, {.joint = Joint(companionsHead, {.turn = .2, .tilt = .06}), .size = 29, .coat = coat, .mask = 0xf8d8a8, .iris = 0x8a4818, .muzzle = .3, .broad = 1.1, .cheeks = 0, .ears = Ears::round,
                     .ear = .9, .eye = 1.26, .laugh = .7});
    const Joint cup({21, 9, 42}, {.nod = .3});
    bear.mass(finish::lacquer, .6).on(cup).turnery(blob("0,-9 | 12,-9 | 11,2 6,8 | 0,8 |"), {}, white).ring({14, -2, 0}, 4.4, 1.6, white);
    bear.mass(finish::wet, 0).on(cup).ball({0, -9, 0}, {10, 1.4, 10}, 0x7a401c);
    cairo_scale(c, .92, .92);
    standing(c, bear);
    for (const double x : {16., 24.}) drawn(curve({{x, -3}, {x - 2, -7}, {x + 2, -11}, {x, -15}}), {0xffffff, .8}, 2)(c);
}

void waiterOnZero(cairo_t* c, const Area& field, int number) {
    if (number == 0) placed(waiter, {field.middle().x, field.y + field.h - 54}, 1)(c);
}

// What the café serves, in a row between the bets and the rail: macaroons, croissants and coffee.
void pastries(Layer& cloth) {
    constexpr Hue shells[] = {{0xffc0dc, 0xf070a8, 0xa83870}, {0xd0ffb0, 0x80cc68, 0x3c7c34}, {0xfff0a0, 0xf0bc40, 0xa87418}};
    for (int i = 0; i < 13; i++) {
        const Point at{132 + i * 58., 545};
        Figure treat(cloth, Area{at.x - 26, at.y - 20, 52, 40});
        if (i % 3 == 0) {
            const Hue& shell = shells[i / 3 % 3];
            treat.add(matter::wax, oval(at, 14, 6), 0xfff8e8);
            for (const double side : {-1., 1.}) treat.add(matter::wax, oval(at + Point{0, side * 5.4}, 15.5, 6.2), glazed(at.y - 14, at.y + 12, shell));
        } else if (i % 3 == 1) {
            const Line roll{at + Point{-17, 8}, at + Point{-10, 0}, at + Point{0, -2}, at + Point{10, 0}, at + Point{17, 8}};
            for (std::size_t part : {0, 4, 1, 3, 2}) treat.add(matter::wax, oval(roll[part], part == 2 ? 7.4 : 6.4, part % 4 ? 8 : 4.6, (double(part) - 2) * .4),
                around(roll[part] - Point{3, 4}, 14, {0xffe0a0, 0xe89838, 0x9c5010}));
        } else {
            treat.add(matter::porcelain, oval(at + Point{0, 9}, 20, 4.6), white);
            treat.add(matter::porcelain, together({ring(at + Point{13, -1}, 6, 3.4), moved(blob("-13,-9 | 13,-9 | 11,3 5,9 -5,9 -11,3"), at)}), white);
            treat.mark(oval(at + Point{0, -8.4}, 11.4, 2.4), 0x6a3818);
        }
        treat.outline({0x2c1008, .85}, 1);
        place(cloth, treat.canvas, 3);
    }
}

}  // namespace

roulette::Look look() {
    roulette::Look first{{"roulette_36_syncres", 0xa05a30, 0x48200e, 0xffd24a, &metal::brass, wooden({0x6a3a1c, 0x3c1c0c, 0x1c0c06}), steamingCup,
        typeface::romance},
                         mahogany, coffee, {}, {.engraving = waiterOnZero, .outside = {0x58d0c8, 0x12827e, 0x064446}}, pastries};
    first.otherTables = {like(first, [](roulette::Look& second) { second.cloth = 0x2a8668, second.shade = 0x0c3c30; })};
    return first;
}

static void hero(Figure& tile) { roulette::onTile(tile, look(), waiter); }

GameLook tile() { return {"roulette_36_syncres", "Roulette Together", 0x0f7f86, 0xffd24a, metal::gold, hero, typeface::romance, "多人轮盘",
                          "Roulette Chung Bàn", "Roulette Bersama", "รูเล็ต ร่วมโต๊ะ"}; }

}  // namespace art::roulette_36_syncres
