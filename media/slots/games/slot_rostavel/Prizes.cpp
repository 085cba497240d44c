/*
 * Paints three of the reel symbols: a ticket, a balloon dog and a tin duck. Each function derives
 * its movement from phase, applies it to the parts that should move, adds the parts from back to
 * front and ends with the outline. Later parts cover the joints and ends of earlier ones, so the
 * order of the calls is part of the drawing.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

void ticket(Figure& figure, double phase) {
    // The ticket rests at -.2 and swings by .12 times the swing about its middle. Whatever is
    // printed on it has to pass through this as well, including what the callbacks paint, or the
    // print would stay behind when the paper turns.
    const auto tilt = [&](const Shape& shape) { return turned(shape, {75, 58}, -.2 + .12 * swing(phase, 2)); };
    const Shape paper = blob("12,24 | 138,24 | 138,46 | 129,51 127,58 129,65 138,70 | 138,92 | 12,92 | 12,70 | 21,65 23,58 21,51 12,46 |");
    // A second ticket behind the first, smaller and turned the other way. It does not use tilt, so
    // it keeps still while the front one swings.
    figure.add(matter::paper, turned(scaled(paper, {75, 58}, .9, .9), {75, 58}, .22), 0xf0307c);
    figure.add(matter::lacquer(3), tilt(paper), along({20, 20}, {130, 100}, {0xfff4a0, 0xffc828, 0xffe878, 0xe08c10}), [&](cairo_t* c) {
        drawn(tilt(plate(33, 31, 84, 54, 7)), 0x9c4408, 2)(c);
        for (double y = 28; y < 92; y += 6.6)
            for (const double x : {28., 122.}) painted(tilt(disc({x, y}, 1.2)), 0x7c3004)(c);
    });
    figure.add(matter::gem, tilt(star({75, 60}, 5, 25 + 3 * pulse(phase, 2), 11)), around({70, 52}, 28, {0xff7cb0, 0xd00c50}));
    for (const double x : {44., 106.}) figure.add(matter::enamel, tilt(star({x, 59}, 5, 8, 3.6)), 0x7c2ce0);
    // The light moves from x 20 at phase 0 to x 130 at phase 1 and is over the middle, 75, at
    // phase .5.
    figure.shine({20 + 110 * phase, 56}, 34, {0xffffff, .7 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::chrome, {75, 118});
    figure.outline({0x3c1404, .95});
}

void balloonDog(Figure& figure, double phase) {
    const double wag = swing(phase, 3), nod = 3 * pulse(phase, 2);
    const auto twist = [&](Point from, Point to, double width, bool far = false) {
        const Point middle = between(from, to, .5);
        // The long radius is half the distance plus 2, so a balloon reaches 2 past both of its
        // joints and overlaps its neighbours there. From chest to hip the distance is 48 and the
        // radius 26.
        figure.add(matter::gem, oval(middle, distance(from, to) / 2 + 2, width, angleOf(from, to)),
                   around(middle - Point{3, 5}, 30, far ? Tones{0x1890e0, 0x0c3ca0} : Tones{0x70ecff, 0x14a8f8, 0x0c5cd0}));
    };
    // Only the head takes the nod. The neck runs between head and chest, so it changes its length
    // and angle to follow.
    const Point head{50, 47 + nod}, chest{58, 80}, hip{106, 80};
    // The far ear and legs come first, in darker tones, so that the body and the near limbs cover
    // their upper ends.
    twist(head, {66, 7 + nod}, 10, true);
    twist(chest, {64, 126}, 10.5, true);
    twist(hip, {100, 126}, 10.5, true);
    const Point tip = polar(hip, -1.05 + .3 * wag, 38);
    // The knot swings by .36 where the tail's tip swings by .3, both about the hip, so it bends a
    // little further out than the tail.
    figure.add(matter::gem, wire({tip, polar(hip, -1.05 + .36 * wag, 50)}, 4), 0x0c78e0);
    twist(hip, tip, 9.5);
    twist(chest, hip, 13);
    twist(head, chest, 11);
    twist(chest, {40, 124}, 11.5);
    twist(hip, {124, 124}, 11.5);
    // The inner corner of this knot, at x 14, goes under the muzzle, whose end reaches to about x
    // 10. It therefore has to be added before the muzzle.
    figure.add(matter::gem, facet({{4, 47 + nod}, {14, 52 + nod}, {4, 58 + nod}}), 0x0c5cd0);
    twist(head, {12, 52 + nod}, 12);
    twist(head, {46, 6 + nod}, 11);
    bow(figure, {54, 68}, 13, 0xff3c88, .2 * wag);
    figure.outline({0x04184c, .95});
}

void tinDuck(Figure& figure, double phase) {
    const auto rock = [&](const Shape& shape) { return turned(shape, {75, 116}, .12 * swing(phase, 2)); };
    // The key makes two whole turns in one phase, so phase 0 and phase 1 show it alike.
    const double wind = std::cos(phase * fullTurn * 2);
    figure.add(matter::cast(metal::chrome), rock(wire("92,70 100,42", 4.4)));
    for (const double side : {-1., 1.})
        figure.add(matter::cast(metal::chrome), rock(scaled(ring({101 + side * 10, 36 + side * 2.4}, 10, 4.4), {101, 36}, .25 + .75 * std::abs(wind), 1)));
    figure.add(matter::lacquer(3), rock(blob("30,34 | 16,36 6,35 | 10,45 30,52 |")), 0xff6414, drawn(rock(curve("9,40 20,44 30,43")), 0x8c2404, 1.3));
    figure.add(matter::lacquer(8), rock(blob("50,11 70,21 72,44 65,60 | 92,66 118,62 138,46 | 136,80 116,108 74,116 36,108 22,84 36,60 | 27,42 31,20")),
               down(10, 116, {0xfff470, 0xffd018, 0xf09408}));
    // The rings of the target are full discs laid on top of each other, so they must go from the
    // largest to the smallest.
    for (const auto& [radius, colour] : {std::pair{22., 0xe81c38u}, {16., 0xffffffu}, {10.5, 0xe81c38u}, {4.6, 0xffffffu}})
        figure.add(matter::lacquer(1.4), rock(disc({78, 89}, radius)), colour);
    for (const Point at : Line("36,88 116,84 126,68 48,68")) figure.add(matter::cast(metal::chrome), rock(disc(at, 2.4)));
    figure.mark(rock(disc({45, 31}, 7)), white);
    figure.mark(rock(disc({43.6, 31}, 4.2)), 0x1c1030);
    figure.mark(rock(disc({42.2, 29.4}, 1.4)), white);
    // The waves are not rocked and come after the duck, so the duck tips behind still water that
    // hides its lower edge.
    figure.add(matter::lacquer(3), blob("14,128 | 14,112 | 26,116 38,106 | 50,116 62,108 | 75,117 88,108 | 100,116 112,106 | 124,116 136,112 | 136,128 |"),
               down(104, 130, {0x68e8ff, 0x1468d8}));
    figure.outline({0x341404, .95});
}

}  // namespace art::slot_rostavel
