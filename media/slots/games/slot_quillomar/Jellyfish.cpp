#include "media/paint/Clay.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Colour pink = 0xff6ab8, rose = 0xffb8e0, magenta = 0xb8207a;

static void threads(Figure& figure, double wave) {
    for (int i = 0; i < 11; i++) {
        double x = 27 + i * 9.6, drift = 5 * std::sin(i * 1.7) + 3 * wave * std::sin(i * 1.1);
        Line line{
            {x, 66}, {x + drift, 86}, {x - drift * .8, 106}, {x + drift * .6, 128 - 6 * std::abs(std::sin(i * 2.1))}};
        figure.add(matter::glass, strand(line, 2.6, .8), down(64, 130, {{0, magenta}, {.4, pink}, {1, 0xffe8f8}}));
    }
}

// Frilled arms hang from the middle.
static void arms(Figure& figure, double wave) {
    for (int i = 0; i < 5; i++) {
        double x = 51 + i * 12., sway = 4 * wave * std::sin(i * 1.9) + (i - 2) * 2;
        Line nodes;
        for (int k = 0; k <= 7; k++)
            nodes.push_back({x - 6.5 + k * .7 + sway * k / 7. - (k & 1 ? 3.2 : 0), 58 + k * (i & 1 ? 7.4 : 8.8)});
        for (int k = 7; k >= 0; k--)
            nodes.push_back({x + 6.5 - k * .7 + sway * k / 7. + (k & 1 ? 0 : 3.2), 58 + k * (i & 1 ? 7.4 : 8.8)});
        figure.add(matter::petal, blob(nodes), down(56, 122, {{0, magenta}, {.35, pink}, {.8, rose}, {1, 0xffffff}}));
    }
}

static void bell(Figure& figure, double squeeze) {
    const double w = 1 - .1 * squeeze, h = 1 + .07 * squeeze;
    auto place = [&](Shape s) { return scaled(s, {75, 66}, w, h); };
    Shape skirt{[](cairo_t* c) {
        cairo_move_to(c, 14, 62);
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
    // The four-leaved heart that shines through.
    for (int i = 0; i < 4; i++) {
        Point at = polar({75, 38}, i * pi / 2 + pi / 4, 10);
        figure.mark(drawn(place(oval(at, 8.4, 6.4, i * pi / 2 + pi / 4)), {0xfff4c8, .95}, 2.4));
        figure.mark(place(oval(at, 7, 5, i * pi / 2 + pi / 4)), {0xffd0f0, .5});
    }
    figure.shine({75, 38}, 30, {0xffc080, .28});
    figure.smudge(place(oval({50, 22}, 13, 5.5, -.65)), {0xffffff, .8}, .6);
    for (int i = 0; i < 9; i++) figure.mark(place(disc({20.8 + i * 13.56, 68}, 2.2)), 0xfff6c0);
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
