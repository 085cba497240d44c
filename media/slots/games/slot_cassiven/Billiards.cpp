/*
 * Paints the balls, cues and chalk dust that other drawings of this game share. Sizes follow from
 * the radius or width passed in, so the same code serves a small symbol and a large figure.
 * Nothing is stored between calls; even the dust gets its scatter from a seed.
 */
#include "media/slots/games/slot_cassiven/Billiards.h"

#include "media/paint/Noise.h"
#include "media/paint/Typeface.h"

namespace art::slot_cassiven {

void poolBall(Figure& figure, Point centre, double radius, int number, double roll) {
    constexpr Colour ivory = 0xfff8e4, colours[] = {0x24222c, 0xffc814, 0x1c58e0, 0xf01c24, 0x7a2cc0, 0xff7414, 0x14a048, 0x9a1c2c};
    // Balls 9 to 15 repeat the colours of 1 to 7 through the remainder, and 8 gives entry 0, the
    // black. The white ball is tested first, as it would otherwise turn black too.
    const Colour own = number == 0 ? ivory : colours[number % 8];
    const Point spot = centre + Point{roll * radius, .04 * radius};
    // The cap of .9 keeps the root real when `roll` passes 1; `narrow` does not fall below about
    // .32.
    const double narrow = std::sqrt(1 - std::min(.9, roll * roll));
    figure.add(matter::lacquered, disc(centre, radius), number > 8 ? ivory : own, [&](cairo_t* c) {
        if (number > 8) painted(turned(plate(centre.x - radius * 1.2, centre.y - radius * .6, radius * 2.4, radius * 1.2), centre, -.15), own)(c);
        if (number == 0 || std::abs(roll) >= 1) return;
        painted(oval(spot, radius * .5 * narrow, radius * .5), ivory)(c);
        painted(scaled(lettering(std::to_string(number), typeface::saloon.at(radius * .72), spot), spot, narrow, 1), 0x14101c)(c);
    });
    // Light that the green cloth throws back from below.
    figure.mark(crescent(centre, radius * .9, .9, .12), {0x9fffc8, .3});
}

void cue(Figure& figure, Point butt, Point tip, double width) {
    const auto at = [&](double t) { return between(butt, tip, t); };
    // `from` and `to` are fractions of the way from butt to tip. The half width shrinks from .5 to
    // .22 of `width`: for 13 that is 6.5 down to 2.86. `more` widens a piece on both sides, so
    // that bands and rings reach past the wood's edge.
    const auto piece = [&](double from, double to, double more = 0) {
        const double across = angleOf(butt, tip) + pi / 2, a = lerp(.5, .22, from) * width + more, b = lerp(.5, .22, to) * width + more;
        return facet({polar(at(from), across, a), polar(at(to), across, b), polar(at(to), across, -b), polar(at(from), across, -a)});
    };
    figure.add(matter::lacquered, piece(0, .95), 0xf4cc88,
               all({painted(together({piece(0, .36, 1), strand({at(.35), at(.47), at(.6)}, width * .7, .2)}), 0x7a1c14),
                    painted(piece(.08, .25, 1), 0x1c1824), painted(leaf(at(.28), at(.42), width * .17), 0xd8fff4)}));
    for (double t : {0., .07, .25}) figure.add(matter::cast(metal::brass), piece(t, t + .018, .5));
    figure.add(matter::porcelain, piece(.94, .98), white);
    figure.add(matter::cloth, piece(.98, 1), 0x38a8ff);
}

void dust(Figure& figure, Point centre, double radius, Colour colour, int seed) {
    // The same seed gives the same dust, so a moving puff keeps its pattern from frame to frame.
    SeededRandom random(seed);
    std::vector<Shape> cloud, grains;
    for (int i = 0; i < 7; i++) cloud.push_back(disc(polar(centre, random.between(0, 2 * pi), random.between(0, .6) * radius), radius * .34));
    for (int i = 0; i < 18; i++) grains.push_back(disc(polar(centre, random.between(0, 2 * pi), random.between(.2, 1) * radius), random.between(.5, 1.3)));
    figure.smudge(together(cloud), alpha(colour, colour.a * .6), radius * .14);
    figure.mark(together(grains), alpha(mix(colour, white, .5), colour.a));
}

}  // namespace art::slot_cassiven
