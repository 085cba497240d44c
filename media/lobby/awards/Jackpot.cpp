#include "media/lobby/awards/Jackpot.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/parts/SilkRibbon.h"

namespace art {

// Broad and narrow rays in turn. `turn` 1 moves each ray to the place of the next.
static void sunburst(cairo_t* c, Point middle, double reach, double turn) {
    constexpr int rays = 12;
    const Colour colour{0xffc85a, .62};
    for (int i = 0; i < rays; ++i)
        for (const auto& [offset, half] : {std::pair{0., .22}, {.5, .09}}) {
            const double at = (i + offset + turn) * 2 * pi / rays, wide = half * 2 * pi / rays;
            added(painted(facet({middle, middle + dial(at - wide, reach), middle + dial(at + wide, reach)}),
                          fading(middle, reach, colour)))(c);
        }
    added(painted(disc(middle, reach * .8), fading(middle, reach * .8, alpha(colour, .8))))(c);
}

// Broad beams of gold on the promotion's dark colour, dense enough to hide the wheel that has drawn the prize.
void prizeRays(cairo_t* c, const Hue& rayHue, Size size) {
    constexpr int beams = 14;
    const Point middle{size.w / 2, size.h / 2};
    const double reach = size.w / 2;
    const Colour dark = saturated(rayHue.deep * .8, 1.3);
    Layer ground(c), rays = ground.blank();
    filled(around(middle, reach, {{0, mix(rayHue.body, rayHue.deep, .3)}, {.68, alpha(dark, .97)}, {.8, alpha(dark, .8)}, {1, alpha(dark, 0)}}))(ground);
    const Paint gold = around(middle, reach, {{.3, 0xfffbe0}, {.55, 0xffe468}, {.78, {0xffaa1c, .85}}, {1, {0xff7a10, 0}}});
    for (int i = 0; i < beams; ++i) {
        const double at = i * 2 * pi / beams, half = .24 * 2 * pi / beams;
        painted(facet({middle, middle + dial(at - half, reach), middle + dial(at + half, reach)}), gold)(rays);
    }
    blur(rays, .8);
    painted(disc(middle, reach * .8), fading(middle, reach * .8, {0xffd24a, .75}))(rays);
    ground.merge(rays);
    ground.put(c);
}

void chestRays(cairo_t* c, Size size) {
    Layer rays(c);
    sunburst(rays, {size.w / 2, size.h / 2}, size.w * .42, 0);
    blur(rays, 1);
    rays.put(c);
}

// Turning rays behind a prize. They leave out the strip at the top, where the congratulation stands, and are
// transparent enough for the dark stage to be visible.
void prizeLight(cairo_t* c, int frame, Size size) {
    fit(c, {960, 640}, size, [&](cairo_t* c) {
        const Point middle{480, 330};
        Layer rays(c);
        sunburst(rays, middle, 440, double(frame) / lightFrames);
        painted(disc(middle, 210), fading(middle, 210, {0xfff4c0, .7}))(rays);
        blur(rays, 2);
        fade(rays, filled(down(60, 200, {{0, {0, 0}}, {1, {0, .75}}})));
        rays.put(c);
    });
}

// A point on a dial that is pressed flat, to fit the upper part of the jackpot's board.
static Point scaledDial(double angle, double reach) { return {reach * 1.05 * std::sin(angle), -reach * .25 * std::cos(angle)}; }

void jackpotBoard(cairo_t* c, Size size) {
    const Size made{640, 300};
    fit(c, made, size, [&](cairo_t* c) {
        const Point sun{320, 74};
        Figure crest(c, made);  // a fan of gold behind the title
        for (int i = -7; i <= 7; ++i) {
            const double angle = i * .19, reach = i % 2 ? 232 : 262;
            const Point tip = sun + scaledDial(angle, reach);
            crest.add(matter::chased(metal::gold, 5), leaf(sun, tip, i % 2 ? 7 : 12));
            if (i % 2 == 0) crest.add(matter::gem, disc(tip, 5), i % 4 ? 0x40c8ff : 0xff4a6a);
        }
        crest.outline({0x2a0410, .9}, 1.4);
        place(c, crest.canvas, 3);
        panel(c, {24, 62, 592, 222}, 40, {0xffb0a0, 0xe0203a, 0x7a0a24}, {.width = 10});
        clipped(plate(36, 74, 568, 198, 30), [&](cairo_t* c) { sunburst(c, sun, 330, 0); })(c);
        field(c, {56, 146, 528, 114}, 24);
        Figure p(c, made);
        p.add(matter::forged(metal::gold, 6), plate(112, 36, 416, 94, 44));
        p.mark(plate(121, 45, 398, 76, 36), glazed(42, 124, hue::violet));
        for (double x : {60., 580.}) {
            p.add(matter::chased(metal::gold, 10), star({x, 100}, 5, 36, 15.5));
            p.lamp({x, 100}, 44, {0xffe08a, .5});
        }
        for (int i = 0; i < 27; ++i) {
            const Point at{66 + i * 508. / 26, 272};
            p.add(matter::gem, disc(at, 4.6), i % 2 ? 0xfffbe0 : 0xffb84a);
            p.lamp(at, 12, {0xffd060, i % 2 ? .9 : .5});
        }
        p.outline({0x2a0410, .9}, 1.4);
        place(c, p.canvas, 4);
        metalLabel(c, "JACKPOT", fitted("JACKPOT", typeface::history.at(66, 5), 350), {320, 84},
                   {.line = 0x2a0a4a, .lineWidth = 4.4, .edge = 4.4});
        coinHeaps(c, {10, 0, made.w - 20, made.h - 12});
    });
}

// The words stand on a ribbon, which leaves room for the button beside it. The stage is darkened behind the words.
void congratulation(cairo_t* c, const Words& words, Size size) {
    const Area band{size.w / 2 - 246, size.h / 2 - 43, 492, 82};
    filled(down(0, size.h, {{0, {0x0a0420, .92}}, {.45, {0x12062c, .85}}, {1, {0x220a48, 0}}}))(c);
    placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffc85a, .85})), band.middle(), 400, size.h * .48)(c);
    Figure figure(c, size);
    silkRibbon(figure, band, {0xff6a4a, 0xb80a26, 0x52020e});
    figure.outline({0x22020c, .9}, 1.4);
    place(c, figure.canvas, 5);
    const Font font = fitted(words.text, words.in(typeface::history, 62, 2), {band.w - 34, band.h - 22});
    metalLabel(c, words.text, font, words.place(font, band.middle()), {.line = 0x3c0416, .lineWidth = 3.4, .edge = 3.4});
}

// ---------------------------------------------------------------- fireworks

namespace {

struct Rocket {
    Point at;
    double reach;
    int start;  // the frame in which it bursts
    Colour colour;
};

// All burst at the sides of the sky, so that they frame the prize, and don't cover the cheering people below.
const Rocket rockets[] = {
    {{62, 92}, 62, 0, 0xff4a7a},   {{416, 98}, 66, 3, 0x4ac8ff},  {{40, 44}, 34, 6, 0xffc83a},
    {{444, 46}, 30, 8, 0x7aff6a},  {{28, 126}, 30, 4, 0xb47aff},  {{454, 128}, 28, 1, 0xff8a3a},
};

// A rocket's sparks fly out, slow down, and glitter as they sink.
void burst(cairo_t* c, const Rocket& rocket, double age) {
    SeededRandom random(int(rocket.at.x));
    const double grown = 1 - std::pow(1 - age, 3), strength = 1 - smooth(.5, 1, age), fall = 20 * age * age;
    added(painted(disc(rocket.at, rocket.reach), fading(rocket.at, rocket.reach, alpha(rocket.colour, .5 * (1 - age)))))(c);
    for (int i = 0; i < 72; ++i) {
        const double angle = random.between(0, 2 * pi), far = rocket.reach * std::sqrt(random.between(.1, 1));
        const double shine = strength * (age > .4 ? random.between(.35, 1) : 1);
        const Point head = rocket.at + dial(angle, far * grown) + Point{0, fall};
        const Point tail = rocket.at + dial(angle, far * std::max(0., grown - .34)) + Point{0, fall * .5};
        added(drawn(curve({tail, head}), along(tail, head, {{0, alpha(rocket.colour, 0)}, {1, alpha(rocket.colour, .8 * shine)}}), 1.3))(c);
        const double size = 1 + 1.7 * grown;  // sparks begin small, since all of them together would hide the burst
        added(painted(disc(head, size), fading(head, size, alpha(mix(rocket.colour, white, .75), shine))))(c);
    }
}

}  // namespace

void fireworks(cairo_t* c, int frame, Size size) {
    fit(c, {480, 320}, size, [&](cairo_t* c) {
        for (const Rocket& rocket : rockets)
            burst(c, rocket, ((frame - rocket.start + fireworkFrames) % fireworkFrames + .6) / fireworkFrames);
    });
}

}  // namespace art
