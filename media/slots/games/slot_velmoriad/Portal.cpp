/*
 * Draws a round stone portal with turning light inside, runes that flare in turn, moss and a
 * nameplate. The parts share one centre and the two radii of the ring, so these constants move or
 * resize nearly everything together. The light is computed pixel by pixel on a layer of its own
 * and reaches slightly under the stones, which are drawn next and hide its edge. Motion depends on
 * `phase` alone, and one cycle is a whole turn, so the last frame leads back into the first.
 */
#include "media/paint/Noise.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr Point heart{75, 57};
static constexpr double outer = 52, inner = 37;  // radii of the ring of stones
static constexpr int stones = 12;

static void whirl(Figure& figure, double phase) {
    const Tones light{{0, 0x12043c}, {.25, 0x3a0f9c}, {.45, 0x7a2cf0}, {.62, 0x2f9cff}, {.8, 0x7ff4ff}, {1, white}};
    // An empty area at the centre, grown by 41 to each side, is just large enough: the light ends
    // at 1.02 * 40 = 40.8.
    Layer layer(figure.canvas, Area{heart.x, heart.y, 0, 0}.grown(inner + 4));
    perPixel(layer, [&](double x, double y) {
        const double away = distance(heart, {x, y}) / (inner + 3);
        // Beyond the rim the pixel is clear, and the costly noise is skipped.
        if (away > 1.03) return Colour(0, 0);
        // The portal's light is a spiral with three arms.
        const double angle = angleOf(heart, {x, y}) - 2 * pi * phase + 5.8 * std::pow(1 - std::min(1., away), 1.1);
        // The noise is read along a circle, through cosine and sine, so it has no seam where the
        // angle jumps from one end of its range to the other.
        const double mist =
            fractalNoise(std::cos(angle) * 2.2 + 5 + away * 1.5, std::sin(angle) * 2.2 + 5 - away * 1.5, 5, 3);
        const double arms = .5 + .5 * std::sin(angle * 3 + mist * 5);
        // Base light, arms, a bright core and a bright rim are added, and a darker band is taken
        // off. At the centre this gives .93 to 1.43, hence the clamp before the tone is looked up.
        const double bright = .18 + .5 * arms * (1 - .35 * away) + .75 * std::exp(-away * away * 9) +
                              .35 * smooth(.78, 1, away) - .18 * smooth(.25, .6, away);
        // The light is opaque up to .97 and fades to nothing at 1.02, which softens its edge.
        return alpha(toneAt(light, std::clamp(bright, 0., 1.)), std::clamp((1.02 - away) * 20, 0., 1.));
    });
    layer.put(figure.canvas);
    // The fixed seed repeats the same stars in each frame, so they circle with the light instead
    // of flickering. The square root spreads them evenly over the disc; without it they would
    // crowd at the centre.
    SeededRandom random(4);
    for (int i = 0; i < 26; i++) {
        const double size = random.between(.4, 1.4);
        figure.mark(
            star(polar(heart, random.between(0, 2 * pi) + 2 * pi * phase, inner * .95 * std::sqrt(random.between(0, 1))), 4,
                 size * 2.2, size * .5),
            {0xffffff, .9});
    }
}

static void ringOfStones(Figure& figure) {
    for (int i = 0; i < stones; i++) {
        // Stones 0, 3, 6 and 9, at the top, right, bottom and left, stand out by 3.5. Taking .022
        // off each half leaves a joint about 2.3 wide at radius 52; the factor .97 on the inner
        // arc keeps it at about 2.2 there, where it would shrink to 1.6.
        const double middle = i * 2 * pi / stones - pi / 2, half = pi / stones - .022, top = outer + (i % 3 ? 0 : 3.5);
        const Shape stone{[=](cairo_t* c) {
            cairo_arc(c, heart.x, heart.y, top, middle - half, middle + half);
            cairo_arc_negative(c, heart.x, heart.y, inner, middle + half * .97, middle - half * .97);
            cairo_close_path(c);
        }};
        const Colour grey = mix(0x6e74ac, 0x4c4e86, noise(i * 3.1, 2));
        figure.add(
            matter::stone, stone,
            around(heart, inner, outer, {{0, mix(grey, 0x9a6cff, .5)}, {.35, grey * .9}, {1, mix(grey, 0xdfe6ff, .2)}}),
            [&](cairo_t* c) {
                // Seeding by index gives every stone its own specks and keeps them in place from
                // frame to frame.
                SeededRandom random(i + 3);
                for (int speck = 0; speck < 130; speck++)
                    painted(oval(polar(heart, middle + random.between(-.25, .25), random.between(inner, outer)),
                                 random.between(.3, 1.3), random.between(.3, .9)),
                            speck & 1 ? Colour(0x3a3a68, .28) : Colour(0xc8d0f4, .28))(c);
            });
    }
}

static void runes(Figure& figure, double phase) {
    static const std::vector<Line> signs{
        "-2,4 | -2,-4 | 2.4,-1 | -2,1 |",      "0,4 | 0,-4 |",         "-3,4 | 0,-4 | 3,4 |",
        "-2.4,-4 | 2.4,4 | 2.4,-4 | -2.4,4 |", "0,4 | 0,-1 | -3,-4 |", "-2.5,0 | 0,-4 | 2.5,0 | 0,4 | -2.5,0 |"};
    // Steps of 5 through six signs run 0, 5, 4, 3, 2, 1 and start again, so stones that face each
    // other bear the same rune.
    for (int i = 0; i < stones; i++) {
        const double angle = i * 2 * pi / stones - pi / 2;
        // The signs are drawn around {0, 0}, so they must be turned before they are moved. The
        // added pi / 2 keeps the top rune upright and turns the others' heads outwards.
        const Shape rune = moved(turned(curve(signs[std::size_t(i * 5) % signs.size()]), {0, 0}, angle + pi / 2),
                                 polar(heart, angle, (inner + outer) / 2));
        // The runes light up one after another.
        const double lit = phase == 0 ? 0
                                      : std::pow(.5 + .5 * std::cos(2 * pi * (phase - double(i) / stones)), 6) *
                                            std::min(1., 8 * std::min(phase, 1 - phase));
        // Rune i is brightest near phase i / 12, and the sixth power keeps the flare short: rune 6
        // reaches 1 at phase .5, and its glow widens from 3 to 6. The second factor fades all
        // runes in and out over an eighth of the cycle, so they start and end dark.
        figure.shine(drawn(rune, {0x2fa8ff, .8}, 3 + 3 * lit), 1.3);
        figure.mark(drawn(rune, 0xe8ffff, 1.5));
    }
    figure.shine(drawn(disc(heart, inner + .5), {0x9a6cff, .9}, 3), 2.4);
}

static void moss(Figure& figure) {
    for (double side : {-1., 1.})
        for (int i = 0; i < 6; i++) {
            // Six tufts per side climb from .5 beside the lowest point to 1.8, a little above the
            // middle of the ring.
            const double angle = pi / 2 + side * (.5 + i * .26);
            const Point foot = polar(heart, angle, outer - 1);
            // A turn of 1.1 leans a leaf outwards, while 2.3 is more than a right angle and lays
            // it back over the stones.
            greenLeaf(figure, foot, polar(foot, angle + side * (i & 1 ? 1.1 : 2.3), 14), 5, {0x0c4a44, 0x5fe0a0});
        }
}

void portal(Figure& figure, double phase) {
    whirl(figure, phase);
    ringOfStones(figure);
    runes(figure, phase);
    moss(figure);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold);
    figure.outline({0x0c0630, .9}, 1);
    // At phase 0 the still picture gets no lamp; in motion its light lies over the finished
    // portal.
    if (phase > 0) figure.lamp(heart, 66, {0x7a5cff, .5 * pulse(phase, 2)});
}

}  // namespace art::slot_velmoriad
