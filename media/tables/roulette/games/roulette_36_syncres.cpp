// A grand café, many players round one wheel: cups woven into the cloth, and a marble edge.
#include "media/tables/Chips.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/RouletteWheel.h"
#include "media/tables/Together.h"

namespace art::roulette_36_syncres {

namespace {

const Tones mahogany{0xc0683c, 0x7c2c18, 0x380e08};

void steamingCup(cairo_t* c) {
    painted(together({blob("38,60 | 80,60 | 76,80 66,88 | 52,88 | 42,80"), ring({84, 70}, 9, 5), oval({59, 93}, 30, 3.6)}), woven)(c);
    for (const double x : {48., 59., 70.}) drawn(curve({{x, 53}, {x - 4, 44}, {x + 3, 35}, {x - 1, 25}}), woven, 3.4)(c);
    for (const Point bean : {Point{10, 14}, {108, 108}}) painted(oval(bean, 7, 4.6, .7), woven)(c);
}

// The waiter's bell.
void counterBell(Figure& figure) {
    figure.add(matter::lacquered, oval({27.5, 46}, 23, 7), 0x241814);
    figure.add(matter::cast(metal::gold), together({plate(25.5, 8, 4, 14, 1), oval({27.5, 7.5}, 7, 3.6)}));
    figure.add(matter::cast(metal::gold), blob("7,42 | 11,26 27.5,17 44,26 48,42 | 27.5,47"));
    figure.outline({0x2c1604, .95}, 1.4);
}

// A cup from above, a leaf of milk in it.
void coffee(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 54, {0xffffff, 0xf4ecdc, 0xb8a48c}))(c);
    drawn(disc({}, 46), 0xd8a040, 1.8)(c);
    painted(disc({}, 41), around({}, 41, {0xb8743c, 0x8a4c20, 0x4a2008}))(c);
    for (int i = 0; i < 5; i++) {
        const double y = 22 - i * 12., wide = 25 - i * 3.4;
        for (const double side : {-wide, wide})
            painted(blob({{0, y + 10, corner}, {side * .7, y + 2}, {side, y - 9}, {side * .6, y - 6}, {0, y + 4, corner}}), 0xfff0d8)(c);
    }
    painted(heart({0, -33}, 6), 0xfff0d8)(c);
}

// The wheel from above; six hands reach in with six colours of chips.
void hero(Figure& figure) {
    constexpr Point hub{90, 64};
    constexpr ChipColour colours[] = {ChipColour::red,   ChipColour::blue, ChipColour::green,
                                      ChipColour::amber, ChipColour::pink, ChipColour::violet};
    figure.stamp([=](cairo_t* c) { rouletteWheel(c, hub, 54, salonRoulette(), .4, 7); });
    for (int player = 0; const double angle : {-.62, 0., .62, pi - .62, pi, pi + .62}) {
        const auto at = [&](double far) { return Point{hub.x + std::cos(angle) * far, hub.y + std::sin(angle) * far * .96}; };
        playersHand(figure, at(76), at(50), player);
        figure.stamp([middle = at(48), colour = colours[player++]](cairo_t* c) { chip(c, middle, 10, "", colour); });
    }
}

}  // namespace

GameLook tile() { return {"roulette_36_syncres", "Roulette Together", 0x0f7f86, 0xffd24a, metal::gold, hero, typeface::romance, "多人轮盘",
                          "Roulette Chung Bàn", "Roulette Bersama", "รูเล็ต ร่วมโต๊ะ"}; }

roulette::Look look() {
    roulette::Look first{{"roulette_36_syncres", 0x14969c, 0x063c48, 0xffd24a, &metal::gold, marble(0x3a2c28, 0xc8a878), steamingCup,
                          typeface::romance},
                         mahogany, counterBell, {}, coffee};
    first.otherTables = {like(first, [](roulette::Look& second) { second.cloth = 0x8c3a76, second.shade = 0x38102e; })};
    return first;
}

}  // namespace art::roulette_36_syncres
