// A palm house at sunset: white columns, coral cloth.
#include "media/paint/Text.h"
#include "media/parts/Architecture.h"
#include "media/parts/Limbs.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_baccarat {

namespace {

constexpr Colour cream = 0xfff0d2, coral = 0xc8683c, deepCoral = 0x642410;
constexpr Hue seaGreen{0x2fb8a0, 0x0e6e66, 0x06343c};

// A rib that arches from its root, and leaflets hanging from both sides.
Shape frond(Point root, double angle, double length) {
    const Point tip = polar(root, angle, length) + Point{0, length * .3};
    const Line rib = placesAlong({root, polar(root, angle, length * .55), tip}, length / 15);
    std::vector<Shape> parts{strand(rib, length * .025, .5)};
    for (std::size_t i = 2; i + 1 < rib.size(); i++)
        for (const double side : {-.85, .85}) {
            const double reach = length * .3 * std::sin(pi * (double(i) + 2) / double(rib.size() + 3));
            const Point end = polar(rib[i], angleOf(rib[i], rib[i + 1]) + side, reach) + Point{0, reach * .3};
            parts.push_back(leaf(rib[i], end, length * .022));
        }
    return together(parts);
}

void farPalm(cairo_t* c, Point crown, double size, Colour colour) {
    painted(strand({crown + Point{size * .3, size * 3}, crown + Point{size * .2, size}, crown}, size * .16, size * .08), colour)(c);
    for (int i = 0; i < 8; i++) painted(frond(crown, -pi - .3 + i * .53, size), colour)(c);
}

void glassArches(Layer& stage) {
    Figure frame(stage, Area{0, 60, 960, 220});
    for (double x = 0; x <= 960; x += 240) {
        const Point centre{x, 186};
        std::vector<Shape> bars{arc(centre, 62, pi, 2 * pi)};
        for (int i = 1; i < 6; i++) bars.push_back(curve({polar(centre, pi + i * pi / 6, 62), polar(centre, pi + i * pi / 6, 110)}));
        for (const double side : {-62., 62.}) bars.push_back(curve({{x + side, 186}, {x + side, 280}}));
        frame.add(matter::enamel, drawn(together(bars), cream, 2.2));
        frame.add(matter::enamel, drawn(arc(centre, 111, pi, 2 * pi), 0xfff8ec, 9));
    }
    for (double x = 120; x < 960; x += 240) column(frame, {{x, 290}, 205, 30, 0xfffaf0, 0xd8a08c, &metal::gold});
    place(stage, frame.canvas, 2);
}

void scene(Layer& stage) {
    const Point sun{480, 158};
    filled(down(70, 230, {0x6a4a9c, 0xe8688a, 0xffa860, 0xffe0a0}))(stage);
    glowSpot(stage, sun, 300, {0xffb050, .55});
    painted(disc(sun, 30), 0xfff8d8)(stage);
    for (const Point crown : Line{"30,150 205,128 282,152 392,136 580,140 690,124 764,156 925,146"})
        farPalm(stage, crown, 26 + (160 - crown.y) * .5, 0x7a3060);
    glassArches(stage);
    Figure palms(stage, Area{0, 60, 960, 260});
    for (int i = 0; i < 5; i++)
        for (const bool right : {false, true}) {
            const Shape leaves = frond({-14, 230}, -1.45 + i * .27, 165 - i * 9);
            palms.add(matter::leaf, right ? mirrored(leaves, 480) : leaves, down(70, 260, {0x8ad860, 0x1c8a54, 0x0a4434}));
        }
    place(stage, palms.canvas, 3);
    tableTop(stage, {coral, deepCoral, 0xf8ecd8, &metal::gold,
                     all({drawn(curve(farEdge(26)), alpha(cream, .55), 2), drawn(curve(farEdge(32)), alpha(cream, .3), 1)})});
}

// Printed on the cloth, in two lines of cream.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double line = std::min(3., area.h * .06);
    painted(plate(area.grown(-line / 2), corner), glazed(area.y - area.h, area.y + area.h * 1.5, hue))(c);
    drawn(plate(area.grown(-line / 2), corner), cream, line)(c);
    if (area.h < 50) return;
    drawn(plate(area.grown(-8), std::max(2., corner - 7)), alpha(cream, .6), 1.2)(c);
    if (corner * 2 >= area.h) return;
    const Shape leaves = together({frond({area.x + 12, area.y + area.h - 12}, -1.25, area.h * .42),
                                   frond({area.x + 12, area.y + area.h - 12}, -.55, area.h * .4)});
    for (const Shape& side : {leaves, mirrored(leaves, area.middle().x)}) painted(side, alpha(cream, .16))(c);
}

void wreath(cairo_t* c) {
    const Point middle{85, 62};
    std::vector<Shape> branch{strand(placesAlong("96,118 62,112 38,86 36,50 56,18", 6), 2.6, 1)};
    for (int i = 0; i < 9; i++) {
        const double angle = 1.85 + i * .275;
        const Point stalk = polar(middle, angle, 51);
        for (const double side : {-.55, .5}) branch.push_back(leaf(stalk, polar(stalk, angle + pi / 2 + side, 21 - i * .6), 4.4));
    }
    const Shape half = together(branch);
    for (const Shape& part : {half, mirrored(half, middle.x), suitShape(Suit::spade, middle, 50)}) painted(part, alpha(cream, .85))(c);
}

// Thumb and forefinger, from the lower right.
void hand(Figure& figure) {
    constexpr Colour skin = 0xf0b88c;
    const Point wrist{164, 106};
    figure.add(matter::skin, all({arm({{206, 150}, {190, 130}, wrist}, 34, skin), pinch({wrist, pi + .42, 74, skin, -1})}));
    figure.add(matter::cast(metal::gold), strand({{155, 116}, {172, 98}}, 7, 7));
}

// Two fingers peel up the corner of a nine.
void hero(Figure& figure) {
    const auto lying = [](Drawing drawing) {
        return [=](cairo_t* c) {
            cairo_save(c);
            cairo_translate(c, 26, 22);
            cairo_rotate(c, -.2);
            cairo_scale(c, .87, .87);
            drawing(c);
            cairo_restore(c);
        };
    };
    const Shape rest = facet("0,0 88,0 88,50 16,122 0,122"), flap = blob("88,50 | 56,47 23,48 17,54 15,88 16,122 | 56,92");
    figure.stamp([](cairo_t* c) { cardBack(c, {112, 58}, 66, seaGreen, .28); });
    figure.add(matter::paper, lying(clipped(rest, [](cairo_t* c) { dealtBack(c, 86, seaGreen); })));
    figure.add(matter::paper,
               lying(painted(flap, along({20, 52}, {58, 90}, {0xffffff, 0xfff8ee, 0xc8b8b0}),
                             all({painted(lettering("9", {typeface::card, 38}, {32, 69}), 0xd81838),
                                  painted(suitShape(Suit::diamond, {54, 64}, 21), 0xd81838),
                                  painted(suitShape(Suit::diamond, {30, 97}, 17), 0xd81838)}))));
    hand(figure);
}

}  // namespace

GameLook tile() { return {"casino_baccarat", "Baccarat", 0xdc6a58, 0xfff0d2, metal::gold, hero, typeface::history, "百家乐", {}, {}, "บาคาร่า"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), 0xe88a78, 0x8c2838, 0xfff0b0),
            .back = seaGreen, .ground = {0xe07a5c, 0xa83c38, 0x6a1c28},
            .sides = {{0x5a9ae8, 0x2458b0, 0x142c70}, {0xe0485a, 0xa01830, 0x5c0c20}}, .tie = {0x4cc088, 0x14805a, 0x0a4838},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", wreath}}};
}

}  // namespace art::casino_baccarat
