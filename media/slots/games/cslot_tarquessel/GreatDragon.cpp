// The grown dragon, and Tarquessel, the host of the yard.
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/parts/Fur.h"
#include "media/parts/Folk.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

// Borrows the board game's own drawing of the fighter in the pose "rest", so a change to that
// drawing or costume shows here too.
void host(Figure& figure) { runlight_tarquessel::fighter(figure, runlight_tarquessel::costumeOf("WK"), "rest", 1); }

// The face is written in its own units about {0, 0}. Shapes go through laid or both; gradients,
// eyes and cheeks do not, so they add middle and multiply by size themselves. A new part has to do
// one or the other to stay on the head.
static void dragonHead(Figure& figure, Point middle, double size, double closed, double gape) {
    // Scaling comes before moving, since the other order would scale the head's position too. At
    // size 2.1, a horn tip at -66 ends 138.6 above middle.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    figure.add(matter::hide, both(together({leaf({-26, -2}, {-58, -18}, 8), leaf({-26, 8}, {-56, 6}, 7), leaf({-24, 16}, {-48, 26}, 6)})), 0xffa838);
    figure.add(matter::horn, both(strand("-15,-26 -24,-42 -20,-58 -27,-66", 10, 2.4)), down(middle.y - 66 * size, middle.y - 24 * size, {0xfffbe0, 0xe8a038}));
    figure.add(matter::hide, laid(blob("0,-34 22,-30 34,-10 33,12 22,26 0,32 -22,26 -33,12 -34,-10 -22,-30")),
               around(middle + Point{-10, -16} * size, 54 * size, {0xc0ffd0, 0x2cd890, 0x0c8c70}));
    figure.mark(laid(together({disc({0, -25}, 4), disc({-9, -22}, 2.6), disc({9, -22}, 2.6)})), {0x0c7858, .55});
    // The gape lowers the jaw while the mouth's corners stay at y 18: the lower lip is at 30 for a
    // gape of 0 and at 38 for 1. The tongue sinks by 6 over the same range.
    const Shape mouth = blob({{-19, 18, corner}, {0, 22}, {19, 18, corner}, {12, 27 + 6 * gape}, {0, 30 + 8 * gape}, {-12, 27 + 6 * gape}});
    figure.add(matter::hide, laid(oval({0, 14}, 26, 14)), 0xa8ffc0);
    figure.mark(painted(laid(mouth), 0x8c1828, painted(laid(oval({0, 33 + 6 * gape}, 9, 7)), 0xff7888)));
    figure.mark(both(facet("-13,19 -8,20 -10,25")), white);
    figure.mark(both(oval({-7, 8}, 2.4, 1.8, -.4)), 0x0c5c48);
    eyePair(figure, {.centre = middle + Point{0, -7} * size, .radius = 9.4 * size, .bright = 0xffd838, .dark = 0xd86808, .lid = 0x2cc888,
                     .rim = 0x08302c, .pupil = .62, .closed = closed}, 35 * size);
    for (const double side : {-1., 1.}) figure.smudge(disc(middle + Point{side * 25, 9} * size, 4.6 * size), {0xff6878, .7}, 1.5);
}

// The dragon's body is drawn from the tail on, so that the coils nearer to the head lie over the others.
static void dragonBody(Figure& figure, const Line& body, const std::function<double(int)>& thick) {
    constexpr int piece = 9;
    // Pieces start 9 points apart but run 12 points, as 0 to 12 and 9 to 21, so neighbours overlap
    // and no gap opens at a bend. The condition leaves at least two points for each piece; a
    // shorter body draws nothing.
    for (int from = 0; from + 1 < int(body.size()); from += piece) {
        const int to = std::min(from + piece + 3, int(body.size()) - 1);
        const Line part(body.begin() + from, body.begin() + to + 1);
        for (int i = from; i < to; i += 4) {
            // Gives the unit normal of the path: a body running to the right has its spines
            // pointing up. The lower bound of .1 prevents a division by zero where two points
            // coincide.
            const Point along = body[std::size_t(i + 1)] - body[std::size_t(i)],
                out = Point{along.y, -along.x} * (1 / std::max(.1, std::hypot(along.x, along.y)));
            // Taking one step off the tip makes the spine lean back towards the tail. The hide
            // added afterwards covers its root.
            figure.add(matter::hide, leaf(body[std::size_t(i)], body[std::size_t(i)] + out * (thick(i) * .95) - along, thick(i) * .2), 0xffb030);
        }
        figure.add(matter::hide, strand(part, thick(from), thick(to)), along(part.front(), part.back(), {0x18c088, 0x30e0a0}),
                   drawn(rungs(part, thick(from), thick(to), 4, .3), {0x087058, .6}, 2));
    }
}

// The mane goes on first so that the face covers its inner ends. Both take the same size and grow
// together.
static void dragonHeadWithMane(Figure& figure, Point face, double size, double gape) {
    mane(figure, {.centre = face, .width = 62 * size, .top = 58 * size, .bottom = 56 * size, .count = 22, .halfWidth = 9 * size,
                  .rootColour = 0xe87818, .tipColour = 0xffe070});
    dragonHead(figure, face, size, 0, gape);
}

void grownDragon(Figure& figure, double progress) {
    const Line path = placesAlong("-240,420 -120,340 20,180 150,90 290,110 360,210 300,300 190,290 170,190 260,130 330,150", 7);
    constexpr int length = 105;
    // The head starts at point 30, so some body exists at progress 0, and the tail stays at the
    // path's start until the head is more than 105 points along. Progress must lie within 0 to 1,
    // because head is used as an index into path.
    const int head = int(lerp(30, double(path.size()) - 1, progress)), tail = std::max(0, head - length);
    const Line body(path.begin() + tail, path.begin() + head + 1);
    // The taper is fitted to the current body, long or short: 12 at the tail, 29 a quarter of the
    // way along, nearly 46 at the head.
    dragonBody(figure, body, [&](int i) { return 12 + 34 * std::sqrt(double(i) / double(body.size())); });
    dragonHeadWithMane(figure, path[std::size_t(head)], lerp(1.1, 2.1, smooth(.3, 1, progress)), progress);
    figure.outline({0x042c28, .95}, 1.6);
}

}  // namespace art::cslot_tarquessel
