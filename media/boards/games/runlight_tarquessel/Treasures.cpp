/*
 * Draws the four treasures that the game puts on its lamps, each on a space of about 100 by 100
 * units around {50, 50}. Every function adds its parts to the Figure it is given from back to
 * front, so the order of the calls decides what covers what. The wheel and the lotus share one
 * helper that sets leaves at equal angles around the middle. Nothing is kept between calls.
 */
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/parts/Gems.h"

namespace art::runlight_tarquessel {

namespace {

constexpr Point middle{50, 50};

// Petals or flames around the middle, from one radius to another.
void wreath(Figure& figure, const Matter& of, int count, double from, double to, double halfWidth, double bend, const Tones& tones, double turn = 0) {
    // Each leaf covers part of the one before it. bend swings the tip onward from the root's angle
    // as well as curving the leaf, which makes flames seem to whirl; 0 gives straight petals.
    for (int i = 0; i < count; ++i) {
        const double angle = turn + 2 * pi * i / count;
        figure.add(of, leaf(polar(middle, angle, from), polar(middle, angle + bend, to), halfWidth, bend), around(middle, from, to, tones));
    }
}

}  // namespace

void peach(Figure& figure) {
    figure.add(matter::wax, blob("56,0 | 60,14 84,22 94,46 84,72 50,86 16,72 6,46 16,22 42,16"),
               around({40, 66}, 84, {{0, 0xffe89a}, {.35, 0xff9a78}, {.85, 0xf0285c}}), drawn(curve("56,2 62,24 74,44 72,70"), {0xa00c3c, .7}, 4));
    figure.add(matter::leaf, together({leaf({50, 80}, {2, 72}, 13, .3), leaf({50, 80}, {98, 72}, 13, -.3)}), down(64, 98, {0x9af850, 0x14782c}),
               drawn(together({curve("50,82 26,84 8,74"), curve("50,82 74,84 92,74")}), {0x0a5220, .6}, 2));
}

void fireWheel(Figure& figure) {
    wreath(figure, matter::wax, 9, 24, 54, 12, .42, {0xffd030, 0xff5a14, 0xc80c10});
    figure.add(matter::enamel, disc(middle, 30), 0x7a0c20);
    figure.add(matter::cast(metal::gold), ring(middle, 33, 21));
    // Each wire crosses the whole wheel, so three of them, 60 degrees apart, make six spokes.
    // Their ends at 22 lie on the ring, which starts at 21.
    for (int i = 0; i < 3; ++i) figure.add(matter::cast(metal::gold), wire({polar(middle, i * pi / 3, 22), polar(middle, i * pi / 3 + pi, 22)}, 5));
    cabochon(figure, middle, 9, 9, 0xe0202c, metal::gold);
}

void lotus(Figure& figure) {
    wreath(figure, matter::petal, 8, 8, 52, 15, 0, {0xffffff, 0xf4f0ff, 0xff8ac8});
    // The turn of pi / 8 is half the space between eight petals, so the inner petals fall into the
    // gaps of the outer ones.
    wreath(figure, matter::petal, 8, 4, 37, 12, 0, {0xffffff, 0xffffff, 0xffb0dc}, pi / 8);
    figure.add(matter::wax, disc(middle, 13), around(middle, 14, {0xfff080, 0xe8a010}));
    for (int i = 0; i < 6; ++i) figure.mark(disc(polar(middle, i * pi / 3, 7), 2), 0x8a5008);
}

void gourd(Figure& figure) {
    figure.add(matter::lacquered, blob("50,4 66,12 68,30 60,42 78,54 82,74 70,92 50,97 30,92 18,74 22,54 40,42 32,30 34,12"),
               along({20, 0}, {82, 0}, {0xd8a0ff, 0x8a34d8, 0x3c0c7c}));
    figure.add(matter::silk, together({wire("37,42 50,46 63,42", 9), strand("62,44 78,40 92,48", 9, 5), strand("62,44 76,52 84,64", 8, 4)}), 0xffc820);
    figure.add(matter::cast(metal::gold), together({oval({50, 5}, 9, 5), disc({50, 0}, 4)}));
}

}  // namespace art::runlight_tarquessel
