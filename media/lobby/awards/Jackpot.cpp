#include "media/lobby/awards/Jackpot.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Panels.h"

namespace art {

// Broad and narrow rays in turn; `turn` 1 moves each to the place of the next.
static void sunburst(cairo_t* c, Size size, int rays, double turn, const Colour& colour) {
    const Point middle{size.w / 2, size.h / 2};
    const double reach = size.w / 2;
    for (int i = 0; i < rays; ++i)
        for (const auto& [offset, half] : {std::pair{0., .22}, {.5, .09}}) {
            const double at = (i + offset + turn) * 2 * pi / rays, wide = half * 2 * pi / rays;
            added(painted(facet({middle, middle + dial(at - wide, reach), middle + dial(at + wide, reach)}),
                          fading(middle, reach, colour)))(c);
        }
    added(painted(disc(middle, reach * .8), fading(middle, reach * .8, alpha(colour, .8))))(c);
}

void jackpotRays(cairo_t* c, Size size) { sunburst(c, size, 14, 0, {0xffc84a, .75}); }

void light(cairo_t* c, int frame, Size size) { sunburst(c, size, 12, double(frame) / lightFrames, {0xffe08a, .7}); }

void jackpotBoard(cairo_t* c, Size size) {
    const Size made{640, 300};
    fit(c, made, size, [&](cairo_t* c) {
        panel(c, {24, 62, 592, 222}, 40, {0xffb0a0, 0xe0203a, 0x7a0a24}, {.width = 10});
        field(c, {56, 146, 528, 114}, 24);
        Figure p(c, made);
        p.add(matter::forged(metal::gold, 6), plate(92, 12, 456, 112, 50));
        p.mark(plate(102, 22, 436, 92, 41), glazed(20, 116, hue::violet));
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
        castLabel(c, "JACKPOT", fitted("JACKPOT", typeface::history.at(76, 6), 380), {320, 70},
                  {.line = 0x2a0a4a, .lineWidth = 5, .edge = 5});
    });
}

void congratulation(cairo_t* c, const Words& words, Size size) {
    const Font font = fitted(words.text, words.in(typeface::history, size.h * .66, 3), {size.w - 40, size.h - 26});
    castLabel(c, words.text, font, words.place(font, {size.w / 2, size.h / 2}),
              {.line = 0x5a0a2c, .lineWidth = 5, .edge = 4.4});
}

// ---------------------------------------------------------------- fireworks

namespace {

struct Rocket {
    Point at;
    double reach;
    int start;  // the frame in which it bursts
    std::uint32_t colour;
};

const Rocket rockets[] = {
    {{96, 96}, 84, 0, 0xff5a8a},  {{386, 78}, 92, 3, 0x5ad8ff},  {{240, 54}, 70, 6, 0xffd84a},
    {{70, 216}, 60, 5, 0x8aff7a}, {{414, 208}, 64, 8, 0xd08aff},
};

void burst(cairo_t* c, const Rocket& rocket, double age) {
    Dice dice(int(rocket.at.x));
    const double grown = 1 - std::pow(1 - age, 3), strength = age < .55 ? 1 : (1 - age) / .45;
    const double fall = 16 * age * age;
    for (int i = 0; i < 46; ++i) {
        const double way = dice.between(0, 2 * pi), far = rocket.reach * dice.between(.35, 1);
        const Point head = rocket.at + dial(way, far * grown) + Point{0, fall};
        const Point tail = rocket.at + dial(way, far * std::max(0., grown - .28)) + Point{0, fall * .6};
        const Colour colour = rocket.colour, bright = mix(colour, white, .6);
        added(drawn(curve({tail, head}), along(tail, head, {{0, alpha(colour, 0)}, {1, alpha(colour, .9 * strength)}}),
                    1.8))(c);
        added(painted(disc(head, 4.5), fading(head, 4.5, alpha(bright, strength))))(c);
    }
    if (age < .3) added(painted(disc(rocket.at, 40), fading(rocket.at, 40, {0xffffff, 1 - age / .3})))(c);
}

}  // namespace

void fireworks(cairo_t* c, int frame, Size size) {
    fit(c, {480, 320}, size, [&](cairo_t* c) {
        for (const Rocket& rocket : rockets)
            burst(c, rocket, double((frame - rocket.start + fireworkFrames) % fireworkFrames) / fireworkFrames);
    });
}

}  // namespace art
