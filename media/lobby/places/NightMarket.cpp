#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace market {

constexpr double street = 470;
constexpr Colour mint = 0x4dffc3, coral = 0xff6f61;

// Brick flats with a tank on the roof, offices with long panes that step back, and glass with its stairs alight.
enum class Build { flats, offices, glass };

void windows(Layer& picture, const Area& front, Build build, const std::function<Colour(Colour)>& hazed, Dice& dice) {
    const Colour dark = hazed(0x12172a), warm = hazed(0xe8a050), cool = hazed(0x78b0d8);
    const double first = front.x + 6, room = front.w - 12, top = front.y + 12, foot = 404;
    if (build == Build::glass) {
        for (double x = first; x < first + room - 4; x += 8.5)
            painted(plate(x, top, 5.4, foot - top), down(top, foot, {{0, mix(dark, cool, .5)}, {1, dark}}))(picture);
        painted(plate(first + room * dice.between(.3, .6), top, 4.4, foot - top), down(top, foot, {{0, hazed(0xb8f0e8)}, {1, hazed(0x2c6a78)}}))(picture);
        return;
    }
    const bool flats = build == Build::flats;
    for (double y = top; y < foot - 8; y += flats ? 15 : 12) {
        if (!flats) painted(plate(first, y, room, 5.4), dark)(picture);
        for (double x = first; x < first + room - 5; x += 12) {
            const double lamp = dice.between(0, 1);
            const bool lit = lamp < .2;
            if (flats || lit)
                painted(plate(x, y, flats ? 6.4 : 12, flats ? 9 : 5.4), lit ? mix(warm, cool, flats ? std::pow(lamp * 5, 4) : .75) : dark)(picture);
            if (lit) glowSpot(picture, {x + 3, y + 4}, 12, {0xffa050, flats ? .12 : .05});
        }
    }
}

void tower(Layer& picture, const Area& front, Build build, const std::function<Colour(Colour)>& hazed, Dice& dice) {
    const Colour walls[] = {0x4a3438, 0x3c4458, 0x24425a};
    const Colour wall = walls[int(build)], ledge = hazed(mix(wall, 0x8a98b8, .3));
    const auto block = [&](const Area& a) {
        const double side = a.w * .24, right = a.x + a.w, foot = a.y + a.h;
        painted(plate(a), down(a.y, street, {{0, hazed(wall * .5)}, {1, hazed(wall)}}), plaster(a, 16, int(a.x)))(picture);
        painted(facet({{right, a.y}, {right + side, a.y + side * .5}, {right + side, foot}, {right, foot}}), hazed(wall * .25))(picture);
        painted(plate(a.x - 2, a.y - 3, a.w + 4, 5), ledge)(picture);
    };
    const double middle = front.x + front.w / 2;
    if (build == Build::offices)
        for (const double share : {.4, .7}) block({middle - front.w * share / 2, front.y - 74 * (1 - share), front.w * share, 74 * (1 - share)});
    if (build == Build::flats) painted(plate(front.x + front.w * .2, front.y - 18, front.w * .32, 16, 3), hazed(0x2a2026))(picture);
    if (build == Build::glass)
        painted(facet({{front.x, front.y}, {front.x + front.w, front.y - 34}, {front.x + front.w, front.y}}),
                down(front.y - 34, front.y, {{0, ledge}, {1, hazed(wall * .5)}}))(picture);
    block(front);
    windows(picture, front, build, hazed, dice);
    const Point mast = build == Build::glass ? Point{front.x + front.w - 2, front.y - 34} : Point{middle, front.y - 44};
    if (build != Build::flats) {
        drawn(curve({mast, mast - Point{0, 30}}), hazed(0x141828), 1.8)(picture);
        glowSpot(picture, mast - Point{0, 30}, 8, {0xff4a3a, .9});
    }
}

// Two rows in the haze of the street's own light.
void towers(Layer& picture) {
    Dice dice(3);
    int next = 0;
    for (const double haze : {.5, 0.}) {
        const auto hazed = [haze](Colour colour) { return mix(colour, 0x5a4888, haze); };
        for (double left = -20; left < 960; left += dice.between(62, 104)) {
            const double top = dice.between(60, 190) + 110 * (1 - std::abs(left - 450) / 480) - haze * 90;
            tower(picture, {left, top, dice.between(56, 84), street - top}, Build(next++ * 2 % 3), hazed, dice);
        }
        mist(picture, 130, street, 0x7a5098, .6);
    }
}

// Under one umbrella each, seen against the light.
void pair(Layer& picture, Point foot) {
    Layer both = picture.blank();
    for (const double side : {-1., 1.}) {
        const double size = side < 0 ? 1 : .88;
        const auto at = [&](double x, double y) { return Node(foot + Point{side * 34 + x * size, y * size}); };
        const auto sharp = [&](double x, double y) { return Node(foot + Point{side * 34 + x * size, y * size}, corner); };
        for (const double leg : {-1., 1.})  // they walk
            painted(together({strand({at(leg * 6, -46), at(leg * 8 + 1, -22), at(leg * 10, -3)}, 11 * size, 6 * size),
                              oval(at(leg * 10 + 3, -2), 7 * size, 3.4 * size)}), 0x120c24)(both);
        painted(blob({sharp(-23, -40), at(-14, -76), at(-15, -98), at(0, -108), at(15, -98), at(14, -76), sharp(23, -40), at(0, -36)}), 0x120c24)(both);
        painted(disc(at(0, -118), 12 * size), 0x120c24)(both);
        painted(blob({sharp(-52, -124), at(-34, -156), at(0, -170), at(34, -156), sharp(52, -124), at(26, -132), at(0, -126), at(-26, -132)}), 0x1c1034)(both);
    }
    innerShadow(both, {0x4dffc3, .9}, {0, 3}, 1.4);
    blur(both, .8);
    both.put(picture);
}

// Close to us: its cook tosses noodles over the fire.
void nearStall(Layer& picture, Scene scene) {
    painted(plate(-10, 226, 286, 330), around({170, 400}, 260, {0x8a341c, 0x4a1420, 0x1c0814}))(picture);
    const bool waits = scene == Scene::loading;  // clear of the board
    enter(picture, greeter::wokCook, {waits ? 84. : 122., 548}, waits ? .62 : .94, 0x1c0c10, {0xffb060, .7});
    Figure p(picture, Area{-20, 90, 340, 560});
    p.add(matter::wood, plate(274, 190, 15, 460, 3), along({274, 0}, {289, 0}, {0xffb060, 0x8a4424, 0x3a1818}));  // its corner post
    p.add(matter::wood, blob("-14,522 | 296,522 | 304,536 296,548 | -14,548 |"), 0xe0a060);
    p.add(matter::lacquer(3), plate(-14, 544, 288, 110), down(544, 650, {0xb83a30, 0x4a0c1c}), [](cairo_t* c) {
        for (double x = -10; x < 280; x += 36) painted(plate(x, 544, 2, 110), {0x2a0810, .6})(c);
    });
    for (int i = 0; i < 7; ++i)
        p.add(matter::cloth, blob({{-6. + i * 39, 168, corner}, {33. + i * 39, 168, corner}, {-14. + (i + 1) * 42, 224, corner}, {7. + i * 42, 242},
                                   {-14. + i * 42, 224, corner}}),
              down(168, 242, i % 2 ? Tones{0xffffff, 0xd8c8d8} : Tones{0xff7a6a, 0xc02434}));
    place(picture, p.canvas, 6);
    glowSpot(picture, {222, 262}, 170, {0xff8a2a, .5});  // the flame lights the awning from below, and the wet street
    for (const double wide : {40., 80.}) placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xff8a30, .7})), {352, 560}, wide, 110)(picture);
}

}  // namespace market

void nightMarket(Layer& picture, Scene scene) {
    using market::coral, market::mint, market::street;
    sky(picture, {0x140c3c, 0x3c2078, 0xa0408a, 0x14161d}, {{480, 400}, 0x4dffc3, .3}, {.colour = 0x7a58a8, .amount = .3});
    market::towers(picture);
    glowSpot(picture, {838, 400}, 230, alpha(mint, .5));  // two come home, before the glow of the far side
    market::pair(picture, {838, 470});
    painted(plate(0, street, 960, 170), down(street, 640, {0x4a4c80, 0x1c1a3c}))(picture);
    reflect(picture, street, .95, 6);
    clipped(plate(0, street, 960, 170), cobbles({.horizon = street, .bottom = 640, .light = {0xa8a0e0, .3}, .shade = {0x06060c, .4}, .size = 1.3}))(picture);
    Dice dice(8);
    for (int i = 0; i < 26; ++i) {  // neon lies in long strips on the wet stones
        const Point at{dice.between(0, 960), dice.between(street + 8, 590)};
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(i % 3 ? coral : mint, .34))), at, dice.between(5, 13), dice.between(40, 90))(picture);
    }
    for (const double r : {16., 30., 46.}) drawn(scaled(disc({640, 606}, r), {640, 606}, 1, .24), {0xe8e0ff, .6 - r / 100}, 1.6)(picture);
    motif::bulbString(picture, motif::sagging({-10, 30}, {970, 30}, 46), 44, 5);
    for (const double left : {-10., 560.}) motif::bulbString(picture, motif::sagging({left, 110}, {left + 410, 110}, 30), 36, 3.6);
    market::nearStall(picture, scene);
    settle(picture, scene, 0x14161d);
}

}  // namespace art
