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

constexpr double horizon = 120;

void headland(cairo_t* c, const Line& crest, Colour colour) {
    painted(blob(crest), down(80, horizon, {{0, colour}, {1, mix(colour, 0xffb890, .55)}}))(c);
}

void boat(cairo_t* c, Point at, double size) {
    const auto there = [&](const char* line) { return moved(scaled(blob(line), {}, size, size), at); };
    painted(there("-1,0 | 1.1,0 | .7,.34 -.7,.34 |"), 0x3a1a3c)(c);
    painted(there("-.06,-.1 | -.06,-2.3 | -.95,-.2 |"), along(at - Point{size, 0}, at, {0xfff0d0, 0xe89070}))(c);
    painted(there(".06,-.1 | .06,-2 | .5,-1 .8,-.2 |"), 0xb85c70)(c);
    glowSpot(c, at - Point{0, size * 2.4}, size * 1.2, {0xffe0a0, .9});
    for (int i = 0; i < 4; i++) drawn(curve({at + Point{-size * .5, size * (.6 + i * .32)}, at + Point{size * .5, size * (.6 + i * .32)}}),
        {0xffe8c0, .45 - i * .1}, 1)(c);
}

void bay(Layer& stage) {
    const Point sun{392, 106};
    sky(stage, {{0, 0x4a3a9c}, {.035, 0xb44c98}, {.065, 0xff7c5c}, {.09, 0xffd080}, {1, 0xffd080}}, {sun, 0xffb850, .9}, {0x8a3474, .4, 3.6, 112, 6});
    glowSpot(stage, sun, 150, {0xffb040, .5});
    painted(disc(sun, 17), around(sun, 17, {0xffffff, 0xfff4c0, 0xffe088}))(stage);
    headland(stage, "-10,122 | -10,96 34,92 78,100 130,106 190,114 250,122 |", 0x9a4a8c);
    headland(stage, "690,122 | 740,112 800,108 850,94 900,90 970,98 970,122 |", 0x8a4290);
    sea(stage, {horizon, 270, 0xff9a70, 0x4a2470, sun, 0xfff0b8, 1.3});
    Dice chance(4);
    glitter(stage, chance, sun.x, horizon + 1, 200, 26, 0xfff4c8, 80);
    boat(stage, {600, 122}, 10);
    boat(stage, {306, 118}, 6);
    boat(stage, {664, 117}, 5);
}

// Columns of the terrace, a beam above them, and lamps that hang from it.
void terrace(Layer& stage) {
    Figure frame(stage, Area{-20, 60, 1000, 240});
    for (const double x : {22., 176., 784., 938.}) column(frame, {{x, 290}, 214, 27, 0xfffaf0, 0xc8849c, &metal::gold});
    frame.add(matter::enamel, plate(-20, 62, 1000, 16, 2), down(62, 78, {0xfff4e0, 0xd8a8a0}));
    frame.add(matter::cast(metal::gold), plate(-20, 77, 1000, 3));
    place(stage, frame.canvas, 3);
    for (const double x : {100., 262., 698., 860.}) {
        const Point at{x, 101};
        glowSpot(stage, at, 62, {0xffb850, .6});
        Figure lamp(stage, Area{x - 20, 70, 40, 54});
        lamp.mark(plate(x - .8, 78, 1.6, 12), 0x3a1a20);
        lamp.add(matter::glass, blob({{x - 7, 92, corner}, {x + 7, 92, corner}, {x + 10, 104}, {x + 5, 113, corner}, {x - 5, 113, corner}, {x - 10, 104}}),
                 around(at, 12, {0xffffff, 0xffe890, 0xff9c30}));
        lamp.add(matter::cast(metal::gold), together({plate(x - 8, 89, 16, 4, 1.5), plate(x - 6, 111, 12, 3.4, 1.5)}));
        lamp.canvas.put(stage);
    }
}

// Near and dark, the sun on the edges of their leaves.
void palms(Layer& stage) {
    Layer near(stage, Area{0, 60, 960, 260});
    for (int i = 0; i < 6; i++)
        for (const bool right : {false, true}) {
            const Shape leaves = frond({-16, 186}, -1.5 + i * .3, 128 - i * 8);
            const Shape there = right ? mirrored(leaves, 480) : leaves;
            painted(there, down(70, 250, {0x2c5a4c, 0x143038, 0x0c1c2c}))(near);
            clipped(there, drawn(moved(there, {right ? -1.4 : 1.4, -1}), {0xffb060, .5}, .9))(near);
        }
    place(stage, near, 4);
}

void scene(Layer& stage) {
    bay(stage);
    terrace(stage);
    palms(stage);
    tableTop(stage, {coral, deepCoral, 0xf8ecd8, &metal::gold,
                     all({drawn(curve(farEdge(26)), alpha(cream, .55), 2), drawn(curve(farEdge(32)), alpha(cream, .3), 1)})});
    for (const double x : {100., 262., 698., 860.}) glowSpot(stage, {x, 236}, 90, {0xffa040, .16});
}

// In a white dinner jacket, a carnation at its lapel.
Croupier host() {
    return {.face = {.centre = {110, 35}, .size = 20, .skin = 0xe0a07c, .iris = 0x4a2c14, .smile = .65, .man = true, .skull = Skull::square,
                     .nose = Nose::straight, .eyes = EyeCut::almond, .turn = -.25, .gaze = {-.2, .2}},
            .hair = {hairHue::black, Cut::cropped}, .coat = {0xffffff, 0xf4ece4, 0xa894a8}, .rim = dealersRim,
            .dress = [](Figure& figure, const Croupier& who) {
                dinnerJacket(figure, who, 0xfff6ec, 0x241820);
                const Point flower = who.at(.95, 2.5);
                for (int i = 0; i < 6; i++) figure.add(matter::petal, disc(polar(flower, i * pi / 3, 3), 2.8), 0xe8203c);
                figure.add(matter::petal, disc(flower, 2.6), 0xff5468);
            }};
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
    for (const Shape& part : {half, mirrored(half, middle.x), suitShape(Suit::spade, middle, 50)}) painted(part, alpha(cream, .26))(c);  // woven into the cloth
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
    return {.table = tableLookOf(tile(), wooden({0x8a3c1c, 0x5c2410, 0x341006}), 0xe88a78, 0x8c2838, 0xfff0b0),
            .back = seaGreen, .ground = {0xe07a5c, 0xa83c38, 0x6a1c28},
            .sides = {{0x5a9ae8, 0x2458b0, 0x142c70}, {0xe0485a, 0xa01830, 0x5c0c20}}, .tie = {0x4cc088, 0x14805a, 0x0a4838},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", wreath}}, .onlookers = {{"dealer", dealer(host)}}};
}

}  // namespace art::casino_baccarat
