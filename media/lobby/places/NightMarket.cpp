#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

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

void towers(Layer& picture) {
    Dice dice(3);
    for (double left = -20; left < 960; left += dice.between(54, 84)) {
        const double top = dice.between(40, 170) + 110 * (1 - std::abs(left - 450) / 480), wide = dice.between(56, 86);
        painted(plate(left, top, wide, street - top), down(top, street, {0x1c2030, 0x343946}))(picture);
        for (double y = top + 10; y < 360; y += 16)
            for (double x = left + 7; x < left + wide - 10; x += 13)
                if (dice.between(0, 1) < .28) painted(plate(x, y, 6, 8), {0xffd8a0, dice.between(.15, .6)})(picture);
    }
}

void wares(Figure& p, double left, double wide, double counter) {
    const double size = wide * .085;
    for (int pile = 0; pile < 3; ++pile) {
        const double x = left + wide * (.22 + pile * .28);
        for (int i = 0; i <= (pile + int(wide)) % 3; ++i)
            p.add(matter::wood, plate(x - size, counter - (i + 1) * size * .66, 2 * size, size * .62, size * .16), 0xe0a860);
    }
}

void stall(Layer& picture, double left, double wide, Colour colour, const char* dish) {
    const double eaves = street - wide * .8, counter = street - wide * .3, roof = eaves - wide * .18;
    painted(plate(left + 4, eaves, wide - 8, counter - eaves), around({left + wide / 2, eaves + 10}, wide * .7, {0xfff0b8, 0xe8903c, 0x5a2c1c}))(picture);
    Figure p(picture, Area{left - 20, roof - 10, wide + 40, street - roof + 14});
    const Point cook{left + wide * .64, counter - wide * .27};
    p.mark(together({disc(cook, wide * .055), plate(cook.x - wide * .1, cook.y + wide * .06, wide * .2, wide * .3, wide * .06)}), {0x3a1c18, .85});
    wares(p, left, wide, counter);
    for (const double x : {left, left + wide - 6}) p.add(matter::wood, plate(x, eaves, 6, street - eaves), 0x3a2c2c);
    p.add(matter::lacquer(2), plate(left - 3, counter, wide + 6, street - counter), down(counter, street, {0x4a4050, 0x1c1c26}));
    constexpr int stripes = 7;
    for (int i = 0; i < stripes; ++i) {
        const double step = (wide + 20) / stripes, x = left - 10 + i * step, up = left + 8 + i * (wide - 16) / stripes;
        p.add(matter::cloth,
              blob({{up, roof, corner}, {up + (wide - 16) / stripes, roof, corner}, {x + step, eaves, corner}, {x + step / 2, eaves + step * .42}, {x, eaves, corner}}),
              i % 2 ? Colour(0xd8d4d0) : colour * .72);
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
    sky(picture, {0x0c0e16, 0x232838, 0x4a4460, 0x14161d}, {{480, 400}, 0x4dffc3, .22}, {.colour = 0x4a5068, .amount = .25});
    market::towers(picture);
    const std::tuple<double, double, Colour, const char*> stalls[] = {
        {424, 112, coral, "凉茶"}, {266, 140, mint, "汤包"}, {554, 140, mint, "糖水"}, {30, 212, coral, "烧烤"}, {718, 212, coral, "拉面"}};
    for (const auto& [left, wide, colour, dish] : stalls) market::stall(picture, left, wide, colour, dish);
    painted(plate(0, street, 960, 170), down(street, 640, {0x262a36, 0x0c0e14}))(picture);
    motif::mirror(picture, street, .6, 6);
    for (const auto& [left, wide, colour, dish] : stalls)
        plume(picture, {.foot = {left + wide * .24, street - wide * .44}, .height = wide * .75, .width = wide * .4, .drift = wide * .1, .lit = 0xfff4e8, .shaded = 0x8a88a8, .strength = .55, .seed = int(left)});
    motif::bulbString(picture, motif::sagging({-10, 30}, {970, 30}, 46), 44, 5);
    for (const double left : {-10., 560.}) motif::bulbString(picture, motif::sagging({left, 110}, {left + 410, 110}, 30), 36, 3.6);
    settle(picture, scene, 0x14161d);
}

}  // namespace art
