/*
 * Paints a jellyfish from back to front: the threads, then the arms, then the bell, which covers
 * the roots of both. Threads and arms waver with one swing, while the bell squeezes to a beat of
 * its own. The outline is drawn before the halo, so that it follows the animal and not its glow.
 */
#include "media/paint/Clay.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Colour pink = 0xff6ab8, rose = 0xffb8e0, magenta = 0xb8207a;

// Threads that hang from the bell's edge and waver, thinner and paler towards their ends.
static void threads(Figure& figure, double wave) {
    for (int i = 0; i < 8; i++) {
        const double x = 26 + i * 14, out = (x - 75) * .16, drift = 5 + 2 * wave;
        Line line;
        // Slant and waver both grow with k / 6, so a thread stays fixed at the bell and swings
        // most at its tip. Odd threads end at y 126.4 and even ones at 115.6, which makes the
        // fringe uneven.
        for (int k = 0; k <= 6; k++) line.push_back({x + out * k / 6 + drift * std::sin(k * 1.5 + i * 1.1) * k / 6, 52 + k * (i % 2 ? 12.4 : 10.6)});
        figure.add(matter::glass, strand(line, 4.4, 1.4), down(52, 140, {{0, {0xff8cd0, .9}}, {1, {0xffe8fc, .75}}}));
    }
}

// Frilled arms that hang from the middle. The sea can be seen through them.
static void arms(Figure& figure, double wave) {
    // The middle arm is drawn last and lies in front. It also hangs lower and bends the opposite
    // way.
    for (const int i : {0, 2, 1}) {
        const double x = 54 + i * 21, bend = (i == 1 ? -1 : 1) * (8 + 3 * wave), low = i == 1 ? 126 : 113;
        std::vector<LinePoint> left, right;
        constexpr int frills = 12;
        for (int k = 0; k <= frills; k++) {
            // The half width shrinks from 10 to 2, and by turns it is cut to .8 or widened to
            // 1.25, which makes the frills: 8 at the root, then about 11.7.
            const double share = double(k) / frills, half = (10 - 8 * share) * (k % 2 ? 1.25 : .8);
            const Point at{x + bend * std::sin(share * 5) * (.3 + .7 * share), lerp(44, low, share)};
            left.push_back(at - Point{half, 0});
            right.push_back(at + Point{half, 0});
        }
        Line frilled(left.begin(), left.end());
        // The right side is added backwards, so the outline goes down one side and up the other
        // without crossing itself.
        frilled.insert(frilled.end(), right.rbegin(), right.rend());
        figure.add(matter::petal, blob(frilled), down(44, 140, {{0, alpha(pink, .95)}, {.4, alpha(rose, .8)}, {1, {0xffffff, .7}}}), drawn(blob(frilled), {0xffffff, .7}, 1.6));
    }
}

static void bell(Figure& figure, double squeeze) {
    const double w = 1 - .1 * squeeze, h = 1 + .07 * squeeze;
    // The squeeze makes the bell narrower and taller about a point near its lower edge, so the
    // edge hardly leaves the threads. Skirt, ribs and organs all pass through here; a part that
    // doesn't would stay behind.
    auto place = [&](Shape s) { return scaled(scaled(s, {75, 4}, .96, .84), {75, 56}, w, h); };
    Shape skirt{[](cairo_t* c) {
        cairo_move_to(c, 14, 62);
        // Nine scallops of 13.56 span the hem from x 14 to 136, and the two curves after them
        // close the dome back to the start.
        for (int i = 0; i < 9; i++) {
            double x = 14 + i * 13.56;
            cairo_curve_to(c, x + 1, 76, x + 12.5, 76, x + 13.56, 62);
        }
        cairo_curve_to(c, 134, 20, 104, 4, 75, 4);
        cairo_curve_to(c, 46, 4, 16, 20, 14, 62);
        cairo_close_path(c);
    }};
    Clay clay(figure);
    clay.mass(place(skirt), .85);
    Shape ribs{[](cairo_t* c) {
        for (int i = -4; i <= 4; i++) {
            cairo_move_to(c, 75 + i * 3, 10);
            cairo_curve_to(c, 75 + i * 11, 24, 75 + i * 14.4, 44, 75 + i * 13.6, 68);
        }
    }};
    clay.crease(drawn(place(ribs), 0xffffff, 1.4), 1.6, .8);
    clay.finish({.depth = .6, .ambient = .86, .diffuse = .42, .gloss = .9, .focus = 22, .rim = 1.3},
                all({filled(down(4, 74, {{0, 0xffc0e4}, {.35, pink}, {.75, magenta}, {1, 0xff8ad0}})),
                     painted(oval({75, 44}, 40, 30),
                             around({75, 44}, 38, {{0, {0xffe8a0, .6}}, {.5, {0xff9ad8, .35}}, {1, {0xff9ad8, 0}}}))}));
    // Four leaf-shaped organs, which shine through the jellyfish's bell.
    for (int i = 0; i < 4; i++) {
        Point at = polar({75, 38}, i * pi / 2 + pi / 4, 10);
        figure.mark(drawn(place(oval(at, 8.4, 6.4, i * pi / 2 + pi / 4)), {0xfff4c8, .95}, 2.4));
        figure.mark(place(oval(at, 7, 5, i * pi / 2 + pi / 4)), {0xffd0f0, .5});
    }
    figure.shine({75, 38}, 30, {0xffc080, .28});
    figure.smudge(place(oval({50, 22}, 13, 5.5, -.65)), {0xffffff, .8}, .6);
}

void jellyfish(Figure& figure, double phase) {
    figure.view({-1, -4}, 152);
    figure.light = moonLight();
    threads(figure, swing(phase, 2));
    arms(figure, swing(phase, 2));
    bell(figure, pulse(phase, 3));
    figure.outline({0x30082a, .95}, 1.1);
    figure.halo({75, 48}, 70, {{0, {0xff8ad8, .7}}, {.6, {0xff6ac8, .25}}, {1, {0xff6ac8, 0}}});
}

}  // namespace art::slot_quillomar
