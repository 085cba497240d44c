// A white room and a white cloth, and everything painted in cobalt; only bets are also glazed in copper red and celadon.
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_baccarata {

namespace {

constexpr Colour cobalt = 0x2450b0, wash = 0x8aa8e4, glaze = 0xf8fbff;
constexpr Hue cobaltGlaze{0x5a88e0, 0x2450b0, 0x10246c};

Shape paintedFlower(Point at, double radius) {
    std::vector<Shape> petals{disc(at, radius * .16)};
    for (int i = 0; i < 8; i++) petals.push_back(leaf(polar(at, i * pi / 4, radius * .26), polar(at, i * pi / 4, radius), radius * .22));
    return together(petals);
}

Shape scroll(Point at, double radius, double way) {
    Line coil;
    for (int i = 0; i <= 10; i++) coil.push_back(polar(at, way * i * .9, radius * (1 - i / 12.)));
    return strand(coil, radius * .3, radius * .12);
}

// 60 wide and 90 high, its mouth at 0, 0.
void vase(Figure& figure, Point mouth, double zoom) {
    const Line side{"0,0 | 17,0 | 11,10 13,20 28,34 30,52 21,76 16,85 | 20,90 | 0,90"};
    Line back = mirrored(side, 0);
    std::ranges::reverse(back);
    const Drawing pattern = all({
        painted(together({plate(-30, 1, 60, 3), plate(-30, 20, 60, 2), plate(-30, 78, 60, 12), paintedFlower({0, 50}, 16)}), cobalt),
        [](cairo_t* c) {
            for (int i = -3; i <= 3; i++) painted(leaf({i * 5., 22}, {i * 8.5, 34}, 3), cobalt)(c);
            for (const double way : {-1., 1.})
                for (const Point at : Line{"23,46 17,67"}) painted(scroll({at.x * way, at.y}, 7, way), mix(cobalt, wash, .3))(c);
        }});
    figure.add(matter::porcelain, placed(painted(blob(joined({side, back})), glaze, pattern), mouth, zoom));
}

void tiledWall(Layer& stage) {
    filled(down(70, 260, {0xb8ccf2, 0xdfe9fa}))(stage);
    painted(disc({560, 112}, 19), alpha(wash, .55))(stage);
    ridge(stage, {.y = 128, .height = 44, .width = 90, .crest = wash, .foot = 0xeaf0fb, .fade = 50, .roughness = .4, .seed = 4});
    ridge(stage, {.y = 168, .height = 48, .width = 120, .crest = cobalt, .foot = 0xdce6f6, .fade = 60, .roughness = .45, .seed = 9});
    for (const Point bird : Line{"420,104 446,94 462,110"})
        drawn(curve({bird + Point{-8, -3}, bird + Point{-3, -3}, {bird, corner}, bird + Point{3, -4}, bird + Point{8, -5}}), cobalt, 1.6)(stage);
    for (double x = 0; x < 960; x += 48) drawn(curve({{x, 70}, {x, 270}}), {0x8a9cc0, .3}, 1)(stage);
    for (double y = 88; y < 270; y += 48) drawn(curve({{0, y}, {960, y}}), {0x8a9cc0, .3}, 1)(stage);
    painted(plate(0, 70, 960, 18), cobalt)(stage);
    for (double x = 12; x < 960; x += 24) painted(scroll({x, 79}, 7, 1), glaze)(stage);
}

void clothBorder(cairo_t* c) {
    for (const double inwards : {22., 46.}) drawn(curve(farEdge(inwards)), alpha(glaze, .8), 1.8)(c);
    for (int i = 0; const Point at : placesAlong(farEdge(34), 24))
        painted(i++ % 2 ? scroll(at, 8, 1) : paintedFlower(at, 10), alpha(glaze, .75))(c);
}

void scene(Layer& stage) {
    tiledWall(stage);
    Figure vases(stage, Area{0, 70, 960, 220});
    for (const double x : {48., 912.}) vase(vases, {x, 112}, 1.4);
    vases.outline(alpha(cobalt, .8));
    place(stage, vases.canvas, 4);
    tableTop(stage, {0x3a68c4, 0x0c1f5c, glaze, &metal::silver, clothBorder});
}

// A glazed plate with a white rim.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double rim = std::min(9., area.h * .07);
    Figure dish(c, area.grown(2));
    dish.add(matter::lacquer(rim * .6), plate(area, corner), glaze, [&](cairo_t* c) {
        drawn(plate(area, corner), hue.body, rim * .45)(c);
        painted(plate(area.grown(-rim), std::max(2., corner - rim)), glazed(area.y - area.h * .6, area.y + area.h * 1.4, hue))(c);
        if (area.h < 50 || corner * 2 >= area.h) return;
        drawn(plate(area.grown(-rim - 4), corner - rim), alpha(glaze, .7), 1.2)(c);
        if (area.h < 110) return;  // words fill it
        const Point at{area.x + rim + 22, area.y + rim + 22};
        const Shape sprig = together({paintedFlower(at, 14), scroll(at + Point{25, -5}, 8, -1), scroll(at + Point{-4, 25}, 8, 1)});
        for (const Shape& side : {sprig, mirrored(sprig, area.middle().x)}) painted(side, alpha(glaze, .4))(c);
    });
    dish.canvas.put(c);
}

// It flies to the left, its wings raised.
void crane(cairo_t* c) {
    const auto inked = [&](const Shape& shape, Colour fill) {
        painted(shape, fill)(c);
        drawn(shape, cobalt, 1.3)(c);
    };
    painted(disc({85, 68}, 54), glaze)(c);
    drawn(disc({85, 68}, 55), cobalt, 3)(c);
    drawn(together({curve("104,86 130,98 156,102"), curve("102,90 126,106 150,114")}), cobalt, 1.8)(c);
    for (int i = 0; i < 7; i++) inked(leaf({78, 76}, polar({78, 76}, -2.05 + i * .13, 60 - i * 3), 5), i < 3 ? cobalt : glaze);
    for (int i = 0; i < 4; i++) inked(leaf({98, 82}, polar({98, 82}, -.15 + i * .2, 32), 5), cobalt);
    inked(oval({84, 82}, 25, 11, .15), glaze);
    for (int i = 0; i < 9; i++) inked(leaf({82, 80}, polar({82, 80}, -1.25 + i * .125, 72 - i * 3.6), 5.5), i % 2 ? cobalt : wash);
    for (int i = 0; i < 6; i++) inked(leaf({80, 82}, polar({80, 82}, -1.25 + i * .2, 40 - i * 2), 5), glaze);
    painted(together({strand("66,80 52,78 44,66 32,62", 10, 5), oval({30, 62}, 6.5, 4.6), strand("26,62 6,66", 3.6, .6)}), cobalt)(c);
    painted(oval({30, 58.5}, 3.6, 2), 0xd8303c)(c);
}

// A painted vase holds a fan of cards.
void hero(Figure& figure) {
    const Card hand[] = {{ace, Suit::spade}, {8, Suit::heart}, {king, Suit::club}, {9, Suit::diamond}};
    for (int i = 0; i < 4; i++) {
        const double turn = (i - 1.5) * .42;
        figure.stamp([&](cairo_t* c) { card(c, Point{90, 104} + dial(turn, 66), 46, hand[i], turn); });
    }
    vase(figure, {90, 50}, .84);
}

}  // namespace

GameLook tile() { return {"casino_baccarata", "Porcelain Baccarat", 0x9ab4e8, 0x2450b0, metal::silver, hero, typeface::myth, "青花百家乐",
                          "Baccarat Sứ Lam", {}, "บาคาร่า ลายคราม"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), 0x5a88e0, 0x2448c0, 0xffe060, &typeface::history),
            .back = cobaltGlaze, .ground = cobaltGlaze,
            .sides = {{0x5a98f0, 0x2460c8, 0x12308c}, {0xf08070, 0xb42c38, 0x600e1c}}, .tie = {0x70d4a8, 0x1c8a68, 0x0a4a3a},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", crane}}};
}

}  // namespace art::casino_baccarata
