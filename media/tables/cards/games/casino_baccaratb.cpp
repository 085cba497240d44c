// Plum silk embroidered in gold, before folding screens and paper lamps.
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_baccaratb {

namespace {

constexpr Colour plum = 0x8c266c, deepPlum = 0x300a2c, thread = 0xffd880, pink = 0xffa0c4;
constexpr Hue plumSilk{0xc84a9c, 0x7c2060, 0x3c0c34};

// A ring of petals with ruffled edges, seen a little from above.
void petals(Figure& figure, Point heart, double radius, int count, double from, double to) {
    for (int i = 0; i < count; i++) {
        const double angle = lerp(from, to, (i + .5) / count);
        Line edge{{heart, corner}};
        for (int k = -3; k <= 3; k++) edge.push_back(polar(heart, angle + k * .17, radius * (1 - k * k * .022 - (k & 1) * .06)));
        const auto veins = [=](cairo_t* c) {
            for (int k = -3; k <= 3; k++) drawn(curve({heart, polar(heart, angle + k * .13, radius * .85)}), {0xa01858, .25}, .7)(c);
        };
        figure.add(matter::petal, scaled(blob(edge), heart, 1, .8), around(heart, radius, {0x8a0c48, 0xe8488c, 0xffa0c4, 0xffe8f0}), veins);
    }
}

void peony(Figure& figure, Point heart, double radius, const std::function<void()>& amongPetals = [] {}) {
    for (const double angle : {.35, .95, 2.2, 2.8, 3.5, -.35})
        greenLeaf(figure, heart, heart + Point{std::cos(angle) * 1.32, std::sin(angle) * 1.02} * radius, radius * .24);
    petals(figure, heart, radius, 9, 0, 2 * pi);
    amongPetals();
    petals(figure, heart, radius * .76, 7, .3, 2 * pi + .3);
    petals(figure, heart, radius * .52, 6, 0, 2 * pi);
    petals(figure, heart, radius * .32, 5, .5, 2 * pi + .5);
    for (int i = 0; i < 14; i++)
        figure.add(matter::wax, disc(polar(heart, i * 2.4, radius * .035 * std::sqrt(i)), radius * .04), 0xffd23c);
}

Shape plumBlossom(Point at, double radius) {
    std::vector<Shape> round;
    for (int i = 0; i < 5; i++) round.push_back(disc(polar(at, i * 2 * pi / 5 + at.x, radius * .58), radius * .44));
    return together(round);
}

void paintedBranch(cairo_t* c) {
    Dice dice(3);
    for (const Line& bough : {Line{"-10,200 90,150 | 170,160 | 260,116 | 350,124 | 440,96"}, {"90,150 120,110 | 190,92"},
                              {"260,116 280,92 | 330,82"}, {"170,160 250,170 | 330,152 | 400,160"}}) {
        painted(strand(bough, bough.size() > 4 ? 13 : 6, 1.5), 0x3c1418)(c);
        for (const Point along : placesAlong(bough, 17)) {
            const Point at = along + Point{dice.between(-7, 7), dice.between(-12, 12)};
            painted(plumBlossom(at, dice.between(4, 8)), mix(0xd02c6c, 0xfff0f4, dice.between(0, 1)))(c);
            painted(disc(at, 1.4), 0xa01848)(c);
        }
    }
}

void foldingScreens(Layer& stage) {
    filled(down(70, 260, {0xf0c468, 0xc88a38, 0x7a4420}))(stage);
    all({paintedBranch, mirrored(paintedBranch, 480)})(stage);
    Figure frames(stage, Area{0, 60, 960, 220});
    for (int i = 0; i < 10; i++) {
        const double x = i * 96, top = i % 2 ? 82 : 72, next = i % 2 ? 72 : 82;
        painted(plate(x, 70, 96, 200), along({x, 0}, {x + 96, 0}, {{0, {0x401020, i % 2 ? .42 : 0}}, {1, {0x401020, i % 2 ? .16 : .14}}}))(stage);
        painted(facet({{x, 60}, {x + 96, 60}, {x + 96, next}, {x, top}}), deepPlum)(stage);
        frames.add(matter::lacquered, together({wire({{x, top}, {x + 96, next}}, 6), plate(x - 3, top, 6, 200)}), 0x4a1024);
    }
    place(stage, frames.canvas, 2);
}

void paperLamp(Layer& stage, Point at, double radius) {
    glowSpot(stage, at, radius * 4, {0xff9860, .4});
    Figure lamp(stage, Area{at.x - radius * 2, 60, radius * 4, 200});
    lamp.mark(plate(at.x - 1, 60, 2, at.y - 60), deepPlum);
    lamp.add(matter::silk, strand({{at.x, at.y + radius * .8}, {at.x, at.y + radius * 1.7}}, radius * .1, radius * .3), 0xd02c4c);
    lamp.mark(painted(oval(at, radius, radius * .86), around(at, radius, {0xfffbe0, 0xffc8a0, 0xf0608c}), [&](cairo_t* c) {
        for (const double wide : {.25, .55, .82}) drawn(oval(at, radius * wide, radius * .86), {0xb03058, .4}, 1)(c);
    }));
    for (const double side : {-.86, .86})
        lamp.add(matter::cast(metal::gold), plate(at.x - radius * .36, at.y + side * radius - 3, radius * .72, 6, 2));
    place(stage, lamp.canvas, 2);
}

void stitches(cairo_t* c, const Shape& line, Colour colour, double width) {
    const double dashes[] = {width * 2.4, width * 2};
    cairo_save(c);
    cairo_set_dash(c, dashes, 2, 0);
    drawn(line, colour, width)(c);
    cairo_restore(c);
}

void embroidery(cairo_t* c) {
    for (const double inwards : {22., 44.}) stitches(c, curve(farEdge(inwards)), alpha(thread, .8), 1.5);
    for (const Point at : placesAlong(farEdge(33), 30)) painted(plumBlossom(at, 6.5), alpha(pink, .7))(c);
    for (int row = 0; row < 7; row++)
        for (double x = row % 2 * 36; x < 980; x += 72) painted(plumBlossom({x, 300. + row * 44}, 11), alpha(pink, .08))(c);
}

void scene(Layer& stage) {
    foldingScreens(stage);
    for (const double x : {48., 912.}) paperLamp(stage, {x, 128}, 36);
    for (const double x : {410., 550.}) paperLamp(stage, {x, 112}, 22);
    tableTop(stage, {plum, deepPlum, 0x40101c, &metal::roseGold, embroidery});
}

// A patch of silk, sewn on with gold cord.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double cord = std::min(4.5, area.h * .08);
    const Shape edge = plate(area.grown(-cord / 2), corner);
    const Tones sheen{{0, hue.body}, {.3, mix(hue.body, hue.light, .6)}, {.55, hue.body}, {1, hue.deep}};
    Figure patch(c, area.grown(2));
    patch.mark(edge, along({area.x, area.y}, {area.x + area.w * .6, area.y + area.h}, sheen));
    if (area.h >= 50) patch.mark([&](cairo_t* c) { stitches(c, plate(area.grown(-10), std::max(2., corner - 8)), thread, 1.4); });
    if (area.h >= 110 && corner * 2 < area.h) {  // words fill a smaller one
        const Point at{area.x + 29, area.y + 29};
        const Shape spray = together({plumBlossom(at, 11), plumBlossom(at + Point{21, -6}, 7), plumBlossom(at + Point{-5, 20}, 6)});
        for (const Shape& side : {spray, mirrored(spray, area.middle().x)}) patch.add(matter::silk, side, alpha(pink, .85));
    }
    patch.add(matter::cast(metal::gold), drawn(edge, white, cord));
    patch.canvas.put(c);
}

// Three rings of petals in gold thread, each petal apart from the next.
void goldPeony(cairo_t* c) {
    constexpr Point heart{85, 66};
    const auto petal = [&](double angle, double reach, double half) {
        const auto at = [&](double along, double aside) { return polar(polar(heart, angle, reach * along), angle + pi / 2, half * aside); };
        const Shape shape = blob({{heart, corner}, at(.45, -.8), at(.84, -1), at(1, -.42), at(.91, 0), at(1, .42), at(.84, 1), at(.45, .8)});
        painted(shape, around(heart, reach, {{0, 0x7a2c10}, {.5, 0xd88c24}, {.85, 0xffd25c}, {1, 0xfff2b8}}))(c);
        drawn(shape, deepPlum, 2)(c);
    };
    for (int i = 0; i < 6; i++) painted(leaf(polar(heart, i * pi / 3 + .5, 36), polar(heart, i * pi / 3 + .5, 66), 11), 0x1c7a68)(c);
    for (const auto& [reach, count, half] : {std::tuple{58., 8, 22.}, {41., 7, 16.}, {25., 5, 12.}})
        for (int i = 0; i < count; i++) petal(i * 2 * pi / count + reach, reach, half);
    painted(disc(heart, 8), around(heart - Point{2, 3}, 10, {0xfffbe0, 0xffa0c4, 0xd02c6c}))(c);
}

// Two cards among the petals of a peony.
void hero(Figure& figure) {
    peony(figure, {90, 78}, 62, [&] {
        figure.stamp([](cairo_t* c) { card(c, {66, 38}, 44, {8, Suit::spade}, -.36); });
        figure.stamp([](cairo_t* c) { card(c, {114, 38}, 44, {ace, Suit::heart}, .36); });
    });
}

}  // namespace

GameLook tile() { return {"casino_baccaratb", "Plum Silk Baccarat", 0x7c2060, 0xffa0c4, metal::roseGold, hero, typeface::romance, "梅锦百家乐",
                          "Baccarat Lụa Mận", {}, "บาคาร่า ไหมม่วง"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), 0xc84a9c, 0x741a64, 0xffe0a0, &typeface::history),
            .back = plumSilk, .ground = plumSilk,
            .sides = {{0x7a78e8, 0x3c34a0, 0x1c1458}, {0xf05a78, 0xa81c44, 0x540a28}}, .tie = {0x48b8a0, 0x16706c, 0x0a3440},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", goldPeony}}};
}

}  // namespace art::casino_baccaratb
