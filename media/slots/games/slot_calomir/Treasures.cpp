#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static const Tones jade = metalCurve(0x044830, 0x48d898, 0xf0fff8);
const Finish inJade{{0xf0fff4, 0x68e8b0, 0x149468}, jade, 0xfff4c8}, inGold{{0xfffac0, 0xffc428, 0xd06c08}, metal::gold, 0xe82020};

void phoenix(Figure& figure, double phase, const Finish& finish) {
    const auto [light, body, deep] = finish.hue;
    const double beat = .14 * pulse(phase, 2);
    for (const double side : {-1., 1., -.45, .45, 0.}) {
        const Point eye{75 + side * 50 + 3 * swing(phase, 2), 120 - std::abs(side) * 10};
        figure.add(matter::enamel, together({strand({{75, 78}, {75 + side * 14, 102}, eye}, 8, 7), oval(eye, 11, 9)}),
                   glazed(84, 134, finish.hue), painted(oval(eye, 5.6, 4.6), finish.inlay));
    }
    for (int i = 6; i >= 0; i--) {
        const Point quill{68, 68};
        for (const double share : {1., .6})
            figure.twins(matter::enamel, leaf(quill, quill + dial(-.62 - i * .2 - beat, (76 - i * 3.4) * share), 7.4 * std::sqrt(share), 4),
                         around(quill, 76 * share, {{0, deep}, {.6, body}, {1, light}}));
    }
    for (const double angle : {-.1, .45, 1.})
        figure.add(matter::enamel, together({strand({{76, 22}, Point{76, 22} + dial(angle, 15)}, 2, 4),
                                             disc(Point{76, 22} + dial(angle, 16), 3.6)}), finish.inlay);
    figure.add(matter::lacquered, together({oval({75, 70}, 14, 21), strand("76,60 81,42 76,27", 17, 10), oval({73, 25}, 10, 8)}), glazed(14, 110, finish.hue),
               drawn(together({curve("66,62 75,68 84,62"), curve("64,71 75,77 86,71"), curve("67,80 75,86 83,80")}), deep, 1.4));
    figure.add(matter::horn, facet("65,21 51,28 65,30"), finish.inlay);
    figure.mark(disc({71, 24}, 2.2), 0x201010);
}

static void treasureJunk(Figure& figure, double phase, const Finish& finish) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 104}, .07 * swing(phase, 2)); };
    for (const auto& [foot, size] : {std::pair{Point{116, 84}, .6}, {{34, 88}, .7}, {{72, 90}, 1.06}}) {
        const auto set = [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, size, size), foot)); };
        figure.add(matter::cast(finish.metal), set(wire("0,6 0,-80", 4)));
        figure.add(matter::enamel, set(blob("-18,-8 | -16,-40 -8,-68 | 18,-78 | 30,-46 32,-10 |")),
                   glazed(foot.y - 80 * size, foot.y + 20, finish.hue), [&](cairo_t* c) {
            for (double y = -20; y > -70; y -= 13) drawn(set(curve({{-20, y}, {34, y * 1.16}})), finish.hue.deep * .7, 1.9)(c);
        });
        figure.add(matter::enamel, set(facet("0,-82 -18,-76 0,-72")), finish.inlay);
    }
    figure.add(matter::lacquered, laid(blob("6,78 | 34,91 84,93 112,84 | 114,72 | 144,68 | 136,98 112,118 | 40,118 | 18,102")), glazed(70, 130, finish.hue),
               drawn(laid(curve("10,87 36,100 84,102 140,84")), finish.inlay, 5));
    for (double x = 30; x < 130; x += 22) figure.add(matter::pearl, cloudScroll({x, 120 + 2 * swing(phase, 2)}, 17), 0xa8e4ff);
}

static void tortoise(Figure& figure, double phase, const Finish& finish) {
    const double nod = 4 * pulse(phase, 2);
    const Paint hide = glazed(40, 140, finish.hue);
    figure.add(matter::lacquered, together({strand("130,92 146,86", 12, 2), wire("66,96 70,114", 17), wire("104,96 98,114", 17)}), finish.hue.deep);
    figure.add(matter::lacquered, together({strand({{56, 88}, {34, 78}, {28, 56 - nod}}, 26, 17), oval({23, 50 - nod}, 18, 14)}), hide);
    for (const double x : {50., 120.}) figure.add(matter::lacquered, together({wire({{x, 96}, {x - 2, 114}}, 22), oval({x - 6, 120}, 15, 7)}), hide);
    figure.add(matter::lacquered, blob("40,92 | 48,54 86,32 124,54 134,92 | 86,100"), finish.hue.deep);
    for (const char* scute : {"73,38 99,38 106,58 86,68 66,58", "69,39 62,59 48,63 55,49", "103,39 118,49 125,63 110,59",
                              "47,67 64,63 84,72 84,94 43,88", "88,72 108,63 127,67 131,88 88,94"})
        figure.add(matter::lacquer(5), facet(scute), glazed(30, 120, finish.hue));
    figure.add(matter::enamel, wire("38,91 86,99 136,91", 8), finish.inlay);
    holedCoin(figure, {86, 22 - nod}, 16, finish.metal);
    figure.mark(all({painted(disc({20, 46 - nod}, 4), 0x201010), painted(disc({19, 45 - nod}, 1.4), white),
                     drawn(curve({{7, 54 - nod}, {17, 58 - nod}, {27, 55 - nod}}), 0x201010, 1.6)}));
}

static void greatIngot(Figure& figure, double phase, const Finish& finish) {
    for (const double x : {42., 108., 75.}) figure.add(matter::pearl, cloudScroll({x, 112}, 30), 0xffd8d0);
    ingot(figure, {75, 66 - 4 * pulse(phase, 2)}, 68, finish.metal);
    figure.add(matter::enamel, batShape({75, 87 - 4 * pulse(phase, 2)}, 24), finish.inlay);
}

SymbolArt treasure(std::string_view code, const Finish& finish) {
    const auto draw = code == "A" ? phoenix : code == "B" ? treasureJunk : code == "C" ? tortoise : greatIngot;
    return [draw, &finish](Figure& figure, double phase) {
        draw(figure, phase, finish);
        figure.outline(alpha(finish.hue.deep * .2, .95));
    };
}

}  // namespace art::slot_calomir
