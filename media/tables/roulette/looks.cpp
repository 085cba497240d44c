#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

// ---------------------------------------------------------------- patterns of the cloth

void laurel(cairo_t* c) {
    for (double side : {1., -1.})
        for (int i = 0; i < 5; i++) {
            const Point stalk{60 + side * (6 + i * 4.2), 92 - i * 15.}, tip = stalk + Point{side * (15 - i), -13};
            painted(leaf(stalk, tip, 5), woven)(c);
        }
    painted(star({60, 30}, 4, 9, 3.4), woven)(c);
}

void waves(cairo_t* c) {
    for (int row = 0; row < 4; row++) {
        const double y = 16 + row * 30;
        drawn(curve({{-4, y}, {26, y - 9}, {56, y}, {60, y}, {90, y + 9}, {124, y}}), woven, 4)(c);
    }
}

void rose(cairo_t* c) {
    for (int ring = 0; ring < 3; ring++)
        for (int i = 0; i < 5; i++) {
            const double angle = i * 2 * pi / 5 + ring * .6, far = 30 - ring * 10.;
            painted(oval(polar({60, 60}, angle, far * .62), far * .52, far * .40, angle), woven)(c);
        }
    for (double angle : {.4, 2.5, 4.6})
        painted(leaf(polar({60, 60}, angle, 28), polar({60, 60}, angle, 50), 7), woven)(c);
}

void heavens(cairo_t* c) {
    painted(crescent({34, 40}, 17, .6, .4), woven)(c);
    painted(disc({92, 88}, 11), woven)(c);
    for (int i = 0; i < 12; i++)
        painted(facet({polar({92, 88}, i * pi / 6 - .1, 14), polar({92, 88}, i * pi / 6, 24),
                       polar({92, 88}, i * pi / 6 + .1, 14)}),
                woven)(c);
    for (const Point at : {Point{88, 26}, {62, 62}, {26, 96}}) painted(star(at, 4, 7, 2), woven)(c);
}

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

// ---------------------------------------------------------------- markers, 55 x 55

constexpr const char* pawnBody = "17,47 | 20,38 24,28 23,22 | 32,22 31,28 35,38 38,47 |";

void foot(Figure& figure, const Tones& metal) { figure.add(matter::forged(metal, 2), oval({27.5, 48.5}, 17, 5.4)); }

void crystalPawn(Figure& figure) {
    const Tones ice{0xffffff, 0x9fdcff, 0x3f86cc};
    foot(figure, metal::gold);
    figure.add(matter::glass, blob(pawnBody), along({16, 20}, {40, 46}, ice));
    figure.add(matter::forged(metal::gold, 1), oval({27.5, 22}, 9, 2.8));
    figure.add(matter::glass, disc({27.5, 11.5}, 10), around({24, 8}, 15, ice));
    figure.outline({0x0c2440, .95}, 1.4);
}

void silverKnight(Figure& figure) {
    foot(figure, metal::silver);
    figure.add(matter::cast(metal::silver),
               blob("16,46 | 18,36 27,30 27,24 21,27 14,28 | 11,23 | 18,13 25,6 | 27,2 | 30,7 39,14 41,28 39,46 |"));
    figure.mark(disc({23.5, 15.5}, 1.8), 0x101828);
    figure.mark(drawn(curve("31,10 36,18 37,30"), {0x30405c, .8}, 1.6));
    figure.outline({0x121c30, .95}, 1.4);
}

void carvedQueen(Figure& figure) {
    const Tones rosewood{0xffb4a0, 0xc04a48, 0x6a1820};
    foot(figure, metal::roseGold);
    figure.add(matter::lacquered, blob("16,47 | 20,38 24,30 22,20 | 33,20 31,30 35,38 39,47 |"),
               along({16, 20}, {40, 46}, rosewood));
    figure.add(matter::forged(metal::roseGold, 1), oval({27.5, 20.5}, 8.5, 2.6));
    figure.add(matter::cast(metal::roseGold), facet("20,19 16,6 22.5,12 27.5,3 32.5,12 39,6 35,19"));
    for (const Point jewel : {Point{16, 6}, {27.5, 3.4}, {39, 6}})
        figure.add(matter::pearl, disc(jewel, 2.2), 0xffe4ec);
    figure.outline({0x2c080c, .95}, 1.4);
}

void telescope(Figure& figure) {
    const Matter brass = matter::cast(metal::gold);
    for (const char* leg : {"28,30 17,50", "28,30 28,51", "28,30 39,50"}) figure.add(brass, wire(leg, 3));
    figure.add(matter::lacquered, turned(plate(8, 18, 26, 11, 3), {27, 24}, -.5),
               down(14, 34, {0xb49aff, 0x5a3fb4, 0x241458}));
    figure.add(brass, turned(plate(30, 15.5, 17, 16, 3), {27, 24}, -.5));
    figure.add(brass, turned(plate(4, 19.5, 6, 8, 2), {27, 24}, -.5));
    figure.outline({0x180c34, .95}, 1.4);
}

void windingKey(Figure& figure) {
    const Matter brass = matter::cast(metal::brass);
    foot(figure, metal::brass);
    figure.add(brass, plate(24.5, 22, 6, 26, 2));
    figure.add(brass, together({ring({17, 14}, 11, 5.4), ring({38, 14}, 11, 5.4)}));
    figure.add(matter::gem, disc({27.5, 16}, 4.4), 0xd23a2a);
    figure.outline({0x2c1604, .95}, 1.4);
}

// ---------------------------------------------------------------- hubs; they turn, so they are lit the same from all sides

Drawing rod(const Shape& line, const Tones& metal, double width) {
    return all({drawn(line, toneAt(metal, .1), width), drawn(line, toneAt(metal, .5), width * .72), drawn(line, toneAt(metal, .92), width * .28)});
}

// Rings of the heavens around an axis, seen from their side.
void armillary(cairo_t* c) {
    const Shape band = ring({}, 49, 41);
    painted(band, around({}, 41, 49, {{0, toneAt(metal::gold, .2)}, {.5, toneAt(metal::gold, .8)}, {1, toneAt(metal::gold, .3)}}))(c);
    for (int hour = 0; hour < 24; hour++) drawn(curve({polar({}, hour * pi / 12, 42.5), polar({}, hour * pi / 12, hour % 2 ? 45 : 47.5)}), 0x3a1c04, 1.3)(c);
    cairo_save(c);
    cairo_rotate(c, -.4);
    for (const double tropic : {-19., 19.}) rod(oval({0, tropic}, 37, 9), metal::silver, 3)(c);
    rod(oval({}, 13, 41), metal::silver, 3.4)(c);
    rod(oval({}, 41, 13), metal::gold, 5)(c);
    rod(oval({}, 41, 13, .42), metal::roseGold, 3.4)(c);
    rod(curve("0,-41 0,41"), metal::gold, 3.6)(c);
    cairo_restore(c);
}

void cog(cairo_t* c, Point at, double radius, int teeth, double turn) {
    Line edge;
    for (int i = 0; i < teeth; i++)
        for (const auto& [along, out] : {Point{-.3, .82}, {-.17, 1}, {.17, 1}, {.3, .82}}) edge.push_back(polar(at, turn + (i + along) * 2 * pi / teeth, radius * out));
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
        const Shape hand = turned(facet({{0, -1.6}, {length * .62, -2.4}, {length * .74, -5}, {length, 0}, {length * .74, 5}, {length * .62, 2.4}, {0, 1.6}}), {}, turn);
        drawn(hand, 0xffe9a8, 2.6)(c);
        painted(hand, 0x1c2440)(c);
    }
}

// ----------------------------------------------------------------

const Tones walnut{0xb4602c, 0x74300f, 0x3a1206}, rosewood{0xb0503c, 0x6a2018, 0x34090a},
    midnight{0x7a5ad0, 0x3a2484, 0x170a40}, oak{0xd09a50, 0x8a5a20, 0x4a2a0a}, silver{0xf0f4fc, 0x98a4b8, 0x3c4658};

}  // namespace

const Look* lookOf(std::string_view id) {
    static const std::vector<Look> all{
        {{"roulette_36", 0x24a566, 0x0a4a30, 0xffd75e, &metal::gold, wooden(walnut), laurel}, walnut, crystalPawn},
        {{"roulette_36a", 0x2f7ad8, 0x0c2c66, 0x9fe4ff, &metal::silver, marble(0xf0f4f8, 0x8a9cb4), waves, typeface::sport},
         silver, silverKnight},
        {{"roulette_36b", 0xc4617a, 0x5a1830, 0xffe48a, &metal::roseGold, wooden(rosewood), rose, typeface::romance},
         rosewood, carvedQueen},
        {{"roulette_24", 0x6a4cc8, 0x22104e, 0xffb84a, &metal::gold, wooden(midnight), heavens, typeface::myth},
         midnight, telescope, {}, armillary},
        {{"roulette_12", 0xb07a2c, 0x4a2a0c, 0xfff0b0, &metal::brass, wooden(oak), cogs, typeface::saloon},
         oak, windingKey, {}, clockwork},
        roulette_36_syncres::look()};
    const auto found = std::ranges::find(all, id, &Look::id);
    return found == all.end() ? nullptr : &*found;
}

}  // namespace art::roulette
