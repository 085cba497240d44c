#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/Shades.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/paint/Text.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace market {

constexpr double street = 470;
constexpr Colour mint = 0x4dffc3, coral = 0xff6f61;

void neon(Layer& picture, const Area& within, Colour colour, const std::function<Drawing(Colour)>& tubes) {
    Layer light(picture, within.grown(40));
    tubes(mix(colour, white, .6))(light);
    shadow(picture, light, alpha(colour, .8), {0, 0}, 12, 2, CAIRO_OPERATOR_ADD);
    shadow(picture, light, colour, {0, 0}, 2.4, 2.2);
    light.put(picture);
}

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
            const bool lit = lamp < .42;
            if (flats || lit)
                painted(plate(x, y, flats ? 6.4 : 12, flats ? 9 : 5.4), lit ? mix(warm, cool, flats ? std::pow(lamp / .42, 4) : .75) : dark)(picture);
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

void wares(Figure& p, double left, double wide, double counter) {
    const double size = wide * .075;
    for (int pile = 0; pile < 3; ++pile) {
        const double x = left + wide * (.17 + pile * .17);
        for (int i = 0; i <= (pile + int(wide)) % 3; ++i) {  // steamers of woven bamboo
            const Area basket{x - size, counter - (i + 1) * size * .66, 2 * size, size * .62};
            p.add(matter::wood, plate(basket, size * .12), 0xe8b068, [&](cairo_t* c) {
                for (double slat = basket.x; slat < basket.x + basket.w; slat += size * .2)
                    painted(plate(slat, basket.y + basket.h * .3, size * .07, basket.h * .5), {0x7a3c10, .5})(c);
            });
        }
    }
}

// On the towers' fronts: a steaming bowl and a fish.
void signs(Layer& picture) {
    const auto sign = [&](Point at, double size, Colour colour, const Shape& lines) {
        const Area board{at.x - size, at.y - size, 2 * size, 2 * size};
        painted(plate(board.grown(size * .3), size * .4), {0x0c0a1c, .75})(picture);
        neon(picture, board.grown(size * .3), colour, [&](Colour tube) {
            return all({drawn(plate(board.grown(size * .2), size * .3), tube, 2), drawn(moved(scaled(lines, {0, 0}, size, size), at), tube, 3)});
        });
    };
    sign({812, 184}, 26, coral, together({curve("-.9,.1 | .9,.1 | .7,.7 .3,.9 -.3,.9 -.7,.7 -.9,.1 |"), curve("-.4,-.1 -.6,-.4 -.3,-.6 -.5,-.9"),
                                          curve("0,-.1 -.2,-.4 .1,-.6 -.1,-.9"), curve("1,-.8 .3,.1"), curve(".7,-.95 .1,.1")}));
    sign({926, 226}, 25, 0xffc83a, together({curve("-.9,0 -.3,-.6 .3,-.4 .6,0 | 1,-.5 | 1,.5 | .6,0 .3,.4 -.3,.6 -.9,0"), disc({-.45, -.12}, .08),
                                             curve("-.1,-.4 .1,0 -.1,.4")}));
}

// Close to us: its cook tosses noodles over the fire.
void nearStall(Layer& picture, Scene scene) {
    painted(plate(-10, 226, 286, 330), around({170, 400}, 260, {0xffd890, 0xd87030, 0x5a1c24}))(picture);
    Figure back(picture, Area{-20, 90, 320, 560});
    for (int i = 0; i < 5; ++i) {
        motif::silkLantern(back, {22. + i * 56, 262. + i % 2 * 8}, 13, i % 2 ? 0xffa928u : 0xff3a2au);
        back.mark(plate(8. + i * 54, 330, 44, 4), 0x6a2c18);
        for (int jar = 0; jar < 3; ++jar)
            back.add(matter::porcelain, plate(10. + i * 54 + jar * 14, 312, 12, 18, 4), std::initializer_list<Colour>{0xc8402c, 0xe0a040,
                    0x3c8a5a}.begin()[(i + jar) % 3]);
    }
    back.canvas.put(picture);
    const bool waits = scene == Scene::loading;  // clear of the board
    enter(picture, greeter::wokCook, {waits ? 84. : 122., 548}, waits ? .62 : .94, 0x1c0c10, {0xffb060, .7});
    Figure p(picture, Area{-20, 90, 340, 560});
    p.add(matter::wood, plate(-14, 522, 292, 24, 5), 0xe0a060);
    p.add(matter::lacquer(3), plate(-14, 544, 288, 110), down(544, 650, {0xb83a30, 0x4a0c1c}), [](cairo_t* c) {
        for (double x = -10; x < 280; x += 36) painted(plate(x, 544, 2, 110), {0x2a0810, .6})(c);
    });
    for (const double x : {40., 84., 240.}) {
        p.add(matter::porcelain, blob({{x - 21, 500, corner}, {x + 21, 500, corner}, {x + 12, 522}, {x - 12, 522}}), across({x - 20, 500}, {x + 20, 520},
                {white, 0x8ac8e8, 0x2a5a90}));
        p.add(matter::wax, oval({x, 500}, 19, 6), 0xffd070);
    }
    p.add(matter::wood, plate(262, 170, 14, 356), along({262, 0}, {276, 0}, {0xc87838, 0x6a3418}));
    for (int i = 0; i < 7; ++i)
        p.add(matter::cloth, blob({{-6. + i * 39, 168, corner}, {33. + i * 39, 168, corner}, {-14. + (i + 1) * 42, 224, corner}, {7. + i * 42, 242},
                                   {-14. + i * 42, 224, corner}}),
              down(168, 242, i % 2 ? Tones{0xffffff, 0xd8c8d8} : Tones{0xff7a6a, 0xc02434}));
    p.add(matter::wood, plate(-14, 156, 298, 17, 4), down(156, 173, {0xd8843c, 0x6a3418}));
    place(picture, p.canvas, 6);
}

void stall(Layer& picture, double left, double wide, Colour colour, const char* dish) {
    const double eaves = street - wide * .8, counter = street - wide * .3, roof = eaves - wide * .18;
    painted(plate(left + 4, eaves, wide - 8, counter - eaves), around({left + wide / 2, eaves + 10}, wide * .7, {0xfff0b8, 0xe8903c, 0x5a2c1c}))(picture);
    Figure p(picture, Area{left - 20, roof - 10, wide + 40, street - roof + 14});
    for (double shelf : {.3, .46}) {
        p.mark(plate(left + 5, eaves + wide * shelf - wide * .13, wide - 10, 2), 0x6a3418);
        for (int jar = 0; jar < 11; ++jar)
            p.mark(plate(left + wide * (.06 + jar * .083), eaves + wide * (shelf - .13) - wide * .06, wide * .05, wide * .058, wide * .012),
                   mix(std::initializer_list<Colour>{0xc8402c, 0xe0a040, 0x3c8a5a, 0xf0e0c0}.begin()[(jar + int(wide)) % 4], 0xf0a050, .45));
    }
    wares(p, left, wide, counter);
    for (const double x : {left, left + wide - 6}) p.add(matter::wood, plate(x, eaves, 6, street - eaves), 0x3a2c2c);
    p.add(matter::lacquer(2), plate(left - 3, counter, wide + 6, street - counter), down(counter, street, {0x6a4a4c, 0x2c2028}), [&](cairo_t* c) {
        for (double x = left; x < left + wide; x += wide / 12) painted(plate(x, counter, 1.4, street - counter), {0x0c0810, .7})(c);
    });
    constexpr int stripes = 7;
    for (int i = 0; i < stripes; ++i) {
        const double step = (wide + 20) / stripes, x = left - 10 + i * step, up = left + 8 + i * (wide - 16) / stripes;
        p.add(matter::cloth,
              blob({{up, roof, corner}, {up + (wide - 16) / stripes, roof, corner}, {x + step, eaves, corner},
                    {x + step / 2, eaves + step * .42}, {x, eaves, corner}}),
              i % 2 ? Colour(0xf8f4f0) : colour * .92);
    }
    p.canvas.put(picture);

    const Area sign{left + wide * .14, roof - wide * .36, wide * .72, wide * .32};
    painted(plate(sign.grown(3), 8), 0x0c0e14)(picture);
    const Font font{"Noto Sans CJK SC", sign.h * .64, 4};
    neon(picture, sign, colour, [&](Colour tube) {
        return all({drawn(plate(sign, 7), tube, 1.8), painted(lettering(dish, font, centred(dish, font, sign.middle())), tube)});
    });
    const Area strip{left + 10, counter + 14, wide - 20, 2.4};
    neon(picture, strip, colour, [&](Colour tube) { return painted(plate(strip, 1.2), tube); });
}

}  // namespace market

void nightMarket(Layer& picture, Scene scene) {
    using market::coral, market::mint, market::street;
    sky(picture, {0x140c3c, 0x3c2078, 0xa0408a, 0x14161d}, {{480, 400}, 0x4dffc3, .3}, {.colour = 0x7a58a8, .amount = .3});
    market::towers(picture);
    market::signs(picture);
    Dice dice(8);
    market::stall(picture, 742, 170, mint, "拉面");
    painted(plate(0, street, 960, 170), down(street, 640, {0x4a4c80, 0x1c1a3c}))(picture);
    reflect(picture, street, .95, 6);
    clipped(plate(0, street, 960, 170), cobbles({.horizon = street, .bottom = 640, .light = {0xa8a0e0, .3}, .shade = {0x06060c, .4}, .size = 1.3}))(picture);
    for (int i = 0; i < 26; ++i) {  // neon lies in long strips on the wet stones
        const Point at{dice.between(0, 960), dice.between(street + 8, 590)};
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(i % 3 ? coral : mint, .34))), at, dice.between(5, 13), dice.between(40, 90))(picture);
    }
    for (const double r : {16., 30., 46.}) drawn(scaled(disc({640, 606}, r), {640, 606}, 1, .24), {0xe8e0ff, .6 - r / 100}, 1.6)(picture);
    motif::bulbString(picture, motif::sagging({-10, 30}, {970, 30}, 46), 44, 5);
    for (const double left : {-10., 560.}) motif::bulbString(picture, motif::sagging({left, 110}, {left + 410, 110}, 30), 36, 3.6);
    market::nearStall(picture, scene);
    settle(picture, scene, 0x14161d);
    if (scene == Scene::login) {
        treasure(picture, {{822, 600}, 136, 60, 3});
        enter(picture, greeter::luckyCat, {822, 620}, 1.2, 0x1c0c10, {0xffb060, .7});
    }
}

}  // namespace art
