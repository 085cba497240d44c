/*
 * Draws two animated fishes by adding parts from back to front, with the phase moving only chosen
 * points. Fins that belong behind the body are added before it, and those on the near side after
 * it. The outline follows once the body is complete, so it encloses all parts added until then.
 * Both functions compute everything from the phase and keep no state between calls.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void shark(Figure& figure, double phase) {
    const Paint blue = down(14, 112, {0x8ccdff, 0x3884e0, 0x1c48a0});
    const double beat = swing(phase, 2), bite = 5 * pulse(phase, 2);
    // The tail turns about its root at {118, 66}. The near fin further down uses the same beat
    // with the opposite sign, so the two swing against each other.
    figure.add(matter::wax, turned(blob("116,62 | 120,38 132,12 | 134,34 133,52 | 140,62 146,78 | 132,74 120,74 |"), {118, 66}, .16 * beat), blue);
    figure.add(matter::wax, blob("54,42 | 66,20 90,7 | 85,26 92,48 |"), blue, painted(disc({90, 7}, 13), 0x142450));
    figure.add(matter::wax, leaf({44, 92}, {34, 122}, 8, 3), 0x2458b0);
    figure.add(matter::wax, blob("4,62 16,46 46,35 82,40 108,54 128,56 | 128,70 | 106,88 74,104 42,102 18,86"), blue,
               all({painted(blob("0,66 | 28,68 60,72 96,76 130,66 | 110,120 20,120"), down(66, 104, {0xffffff, 0xc8dcf0})),
                    drawn(together({curve("68,56 71,66 69,76"), curve("75,57 78,66 76,75"), curve("82,59 84,66 83,73")}), 0x143478, 1.7)}));
    // Only the lower lip follows the bite; the upper edge of the mouth stays still. The teeth are
    // painted as the inside of the mouth.
    figure.mark(painted(blob({{13, 73, corner}, {36, 78}, {59, 70, corner}, {48, 88 + bite}, {28, 88 + bite}}), 0x6a0c28, [&](cairo_t* c) {
        for (double x = 14; x < 58; x += 7) {
            // The upper gum is an arch that hangs lowest at x = 32: 77 there, about 74.3 at x =
            // 14. The lower teeth sit 3 units further right, so their tips fall between the upper
            // ones, and they move with the bite.
            const double gum = 77 - std::pow((x - 32) / 11, 2);
            painted(facet({{x, gum - 3}, {x + 7, gum - 3}, {x + 3.5, gum + 7}}), white)(c);
            painted(facet({{x + 3, 93 + bite}, {x + 10, 93 + bite}, {x + 6.5, 84 + bite}}), white)(c);
        }
    }));
    figure.add(matter::wax, turned(blob("68,86 | 86,84 | 94,102 104,122 | 82,110"), {76, 86}, -.12 * beat), blue, painted(disc({104, 122}, 11), 0x142450));
    eyeIn(figure, {.centre = {39, 57}, .radius = 5.4, .bright = 0x6a8ab8, .dark = 0x0c1430, .lid = 0x4c98e8}, oval({41, 56}, 8.4, 8));
    figure.mark(strand("30,51 41,46 53,46", 4.4, 2), 0x142c68);
    figure.outline({0x061438, .95});
}

void angelfish(Figure& figure, double phase) {
    const double beat = swing(phase, 3);
    // All rays start at {66, 67}, the middle of the body. The three fins share them, so the rays
    // seem to run on from one fin to the next.
    const Drawing rays = [](cairo_t* c) {
        for (double a = -1.9; a < 2; a += .09) drawn(curve({{66, 67}, polar({66, 67}, a, 90)}), {0xb86404, .4}, .9)(c);
    };
    const auto fin = [&](const Shape& shape) {
        figure.add(matter::silk, shape, around({66, 67}, 80, {0xffe030, 0xffc818, 0xff9a14}), all({rays, drawn(shape, 0x28a8ff, 4.4)}));
    };
    // Narrows the tail fin towards its root at x = 104, which looks like a turn to the side and
    // keeps it joined to the body.
    fin(scaled(blob("104,62 | 122,50 143,42 | 140,67 143,92 | 122,84 104,72 |"), {104, 67}, 1 - .14 * pulse(phase, 3), 1));
    const Shape sail = blob({{44, 40, corner}, {66, 14}, {94, 5}, {124, 8 + 2 * beat, corner}, {106, 26}, {102, 60, corner}});
    fin(sail);
    // The lower sail is the upper one flipped at y = 67, so a tip at 8 lands at 126. The beat is
    // flipped too: both tips move outwards together and inwards together.
    fin(scaled(sail, {0, 67}, 1, -1));
    figure.add(matter::wax, blob("12,68 26,50 50,32 78,32 100,52 112,62 | 112,72 | 100,82 78,101 50,100 26,82"),
               around({54, 54}, 66, {0xfff890, 0xffdc20, 0xf0a410}), [](cairo_t* c) {
        scales({50, 30}, {114, 104}, 6, 0, [](Point) { return Colour{0xffd820}; })(c);
        // The pale stroke is 8 wide and the blue one over it 4.6, which leaves a rim of 1.7 on
        // either side.
        for (double x : {52., 72., 90.}) {
            const Shape bar = curve({{x, 28}, {x + 7, 67}, {x, 106}});
            drawn(bar, 0xe8fcff, 8)(c);
            drawn(bar, 0x1c64e8, 4.6)(c);
        }
    });
    figure.add(matter::silk, leaf({54, 76}, {76, 88 + 5 * beat}, 7), 0xff9a1c);
    figure.add(matter::wax, together({oval({13, 66}, 6, 3.4, .4), oval({14, 71.5}, 5.4, 3.2, -.4)}), 0xff6a5c);
    eyeIn(figure, {.centre = {35, 59}, .radius = 6, .bright = 0x48c8ff, .dark = 0x0c2c8c, .lid = 0xffd020}, disc({36.5, 58.5}, 8.6));
    figure.outline({0x1c1c40, .95});
    // Added after the outline, so the bubbles get no dark edge. The upper one is larger, with a
    // radius of 5 against 3.4.
    for (int i = 0; i < 2; i++) bubble(figure, {14. + i * 6, 46 - i * 16 - 8 * pulse(phase)}, 3.4 + i * 1.6);
}

}  // namespace art::slot_dormelin
