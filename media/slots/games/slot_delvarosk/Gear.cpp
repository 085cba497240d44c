/*
 * Draws the objects among the symbols: compass, coil of rope, boots, life ring, boat hook and bait
 * tin. Depth comes from drawing order, with hidden parts first and the dark outline last, and
 * phase alone drives the movement. Two helpers, rope and buoyRing, add their parts without an
 * outline, so callers can combine them with other parts and outline the whole; the net, the
 * harbour scene and the reel frame use them as well.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// The twist is a row of slanted strokes painted on a plain wire. Places lie .62 widths apart, and
// the loop starts at 1 because the direction is taken from the place before.
void rope(Figure& figure, const Line& line, double width, Colour colour) {
    std::vector<Shape> twists;
    const Line places = placesAlong(line, width * .62);
    for (std::size_t i = 1; i < places.size(); i++) {
        // One radian off the rope's direction gives the slant. The stroke reaches .7 * sin(1) =
        // .59 widths to either side, more than the half width of .5, so it crosses the rope from
        // edge to edge.
        const double across = angleOf(places[i - 1], places[i]) + 1;
        twists.push_back(curve({polar(places[i], across, width * .7), polar(places[i], across, -width * .7)}));
    }
    figure.add(matter::cloth, wire(line, width), colour, drawn(together(twists), colour * .45, width * .14));
}

void compass(Figure& figure, double phase) {
    const Point middle{75, 75};
    figure.add(matter::cast(metal::gold), together({ring({75, 14}, 11, 6.4), plate(68, 18, 14, 10, 3)}));
    figure.add(matter::forged(metal::gold, 7), disc(middle, 53));
    figure.add(matter::paper, disc(middle, 42), around(middle, 42, {0xfffcf0, 0xf0dcb0}), [&](cairo_t* c) {
        // Steps of pi / 12 make 24 ticks close the circle, and their outer end at 42 is the edge
        // of the paper.
        for (int i = 0; i < 24; i++) drawn(curve({middle + dial(i * pi / 12, 36), middle + dial(i * pi / 12, 42)}), 0x384058, 1.4)(c);
        // The smaller star is turned by pi / 4 so that its points show between those of the larger
        // star painted over it.
        painted(star(middle, 4, 27, 7, pi / 4), 0x60a8c0)(c);
        painted(star(middle, 4, 36, 8), 0x284078)(c);
    });
    const double turn = .6 + .9 * swing(phase, 2);
    // Both halves of the needle share the base from (68, 75) to (82, 75) and take the same turn,
    // so they stay one piece. The rivet added afterwards covers the join.
    figure.add(matter::lacquer(2), turned(facet("68,75 75,38 82,75"), middle, turn), 0xf02028);
    figure.add(matter::chased(metal::silver, 3), turned(facet("68,75 75,112 82,75"), middle, turn));
    rivet(figure, middle, 5.4, metal::gold);
    figure.mark(crescent(middle, 40, -2.2, .16), {0xffffff, .55});
    figure.outline({0x281804, .95});
}

void coiledRope(Figure& figure, double phase) {
    figure.mark(oval({72, 54}, 40, 18), 0x382410);
    // Loops are laid from the bottom up, so a higher one overlaps the one below. With no pulse y
    // runs 94, 83.5, 73, 62.5, 52 while the half width shrinks from 54 to 44.4; the pulse spreads
    // the coil, lifting the top loop by 6.4 at 1.
    for (int turn = 0; turn < 5; turn++) {
        const double y = 94 - turn * (10.5 + 1.6 * pulse(phase, 2)), wide = 54. - turn * 2.4;
        Line loop;
        // Lower loops need just the front arc, as the rest is hidden. The top one goes right
        // round: sixteen steps of pi / 8 from -pi / 2 end at 1.5 * pi, and the limit of 1.52 * pi
        // keeps rounding from dropping that closing point.
        for (double angle = turn == 4 ? -pi / 2 : -.3; angle < (turn == 4 ? 1.52 * pi : pi + .4); angle += pi / 8)
            loop.emplace_back(72 + wide * std::cos(angle), y + 21 * std::sin(angle));
        rope(figure, loop, 12);
    }
    // The rope and its red binding both take their position from end, so the binding follows when
    // the tip lifts.
    const Point end{132, 118 - 8 * pulse(phase, 2)};
    rope(figure, {{70, 44}, {92, 52}, {108, 80}, {112, 108}, end}, 12, 0xf8d898);
    figure.add(matter::cloth, turned(plate(end.x - 6, end.y - 7, 9, 14, 2), end, .2), 0xe82828);
    figure.outline({0x281404, .95});
}

void boots(Figure& figure, double phase) {
    // Boot 1 comes first because it stands behind: it is darker and shifted by (30, -9), against
    // (-6, 0) for boot 0. The two rock in opposite directions, by .12 at full swing.
    for (const int boot : {1, 0}) {
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {90, 120}, (boot ? .2 : -.2) * swing(phase, 2) * .6),
            {boot * 36. - 6, boot * -9.}); };
        const Colour rubber = boot ? 0x20983c : 0x38c850;
        figure.add(matter::lacquered, laid(blob("52,22 | 100,22 | 96,70 100,116 | 18,116 | 20,100 44,90 55,74")), rubber,
                   drawn(laid(together({curve("26,97 38,104 40,116"), curve("98,94 82,100 78,116")})), rubber * .5, 1.6));
        figure.add(matter::lacquer(2), laid(facet("16,114 102,114 102,127 78,127 76,122 64,122 60,127 18,127")), 0xf0b828);
        figure.add(matter::lacquered, laid(plate(49, 18, 54, 13, 5)), 0xffd838);
    }
    figure.outline({0x06240c, .95});
}

void buoyRing(Figure& figure, Point centre, double radius, double turn) {
    figure.add(matter::lacquered, ring(centre, radius, radius * .52), 0xf83028, [&](cairo_t* c) {
        for (int i = 0; i < 4; i++)
            painted(facet({centre, centre + dial(turn + i * pi / 2 - .34, radius * 1.2), centre + dial(turn + i * pi / 2 + .34, radius * 1.2)}), white)(c);
    });
}

void lifeRing(Figure& figure, double phase) {
    const Point middle{75, 67};
    const double turn = pi / 4 + .5 * swing(phase);
    // The slack loops start and end at 50, inside the ring's radius of 52, and are drawn first so
    // that the ring hides their ends.
    for (int i = 0; i < 4; i++)
        rope(figure, {middle + dial(turn + i * pi / 2, 50), middle + dial(turn + (i + .5) * pi / 2, 60), middle + dial(turn + (i + 1) * pi / 2, 50)}, 5.4);
    buoyRing(figure, middle, 52, turn);
    // These bindings use the same angles as the white wedges. They run from 28 to 53, across the
    // band from its inner radius of about 27 to just past its rim.
    for (int i = 0; i < 4; i++) rope(figure, {middle + dial(turn + i * pi / 2, 28), middle + dial(turn + i * pi / 2, 53)}, 5.4);
    figure.outline({0x300808, .95});
}

void boatHook(Figure& figure, double phase) {
    // The move follows the turn, so the hook shifts along the picture's diagonal and the shift
    // itself is not rotated.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {75, 67}, .74), Point{4, -4} * swing(phase, 2)); };
    figure.add(matter::wood, laid(wire("75,50 75,142", 14)), 0x3898e0, drawn(laid(rungs("75,104 75,136", 14, 14, 5)), white, 3.4));
    figure.add(matter::cast(metal::silver),
               laid(together({strand("75,60 75,20 75,-14", 17, 2), strand("75,34 92,14 112,20 116,42 102,58", 15, 2), facet("68,14 54,26 70,28")})));
    figure.add(matter::cast(metal::gold), laid(together({plate(64, 52, 22, 8, 3), plate(65, 63, 20, 6, 3)})));
    figure.add(matter::silk, laid(strand({{68, 74}, {50, 72}, {38, 62 + 6 * swing(phase, 3)}, {22, 66}}, 10, 3)), 0xff8a1e);
    figure.outline({0x0c1428, .95});
}

void baitTin(Figure& figure, double phase) {
    figure.add(matter::forged(metal::silver, 2), oval({110, 40}, 18, 30, .5), white, drawn(oval({110, 40}, 11, 21, .5), {0x203040, .5}, 1.4));
    figure.add(matter::forged(metal::silver, 2), oval({70, 66}, 41, 13));
    figure.mark(oval({70, 66}, 36, 10), 0x40240c);
    // The worms bend in opposite directions from this one value. The second has a further fixed
    // point at (54, 20), because the face drawn there does not move.
    const double wriggle = 5 * swing(phase, 2);
    for (const Line& worm : {Line{{86, 70}, {92, 52}, {82 - wriggle, 42}}, Line{{62, 70}, {68, 48}, {54 + wriggle, 36}, {54, 20}}})
        figure.add(matter::wax, wire(worm, 14), 0xff88a0, drawn(rungs(worm, 14, 14, 7), {0xb03058, .6}, 1.1));
    figure.add(matter::wax, disc({54, 19}, 11), 0xff98b0);
    for (const double x : {49.5, 58.5})
        eyeIn(figure, {.centre = {x, 16}, .radius = 2.4, .bright = 0x303050, .dark = 0x080818, .lid = 0xff98b0, .rimWidth = .7}, disc({x, 16}, 4.2));
    figure.mark(drawn(curve("50,23 54,25.4 59,23"), 0x701030, 1.3));
    // The front wall must come after the worms, whose lower ends it hides. Its upper edge follows
    // the front of the rim oval, from (29, 67) down to (70, 79) and up to (111, 67).
    figure.add(matter::cast(metal::silver), blob("29,67 | 46,76 70,79 94,76 111,67 | 111,116 | 94,125 70,128 46,125 29,116 |"));
    figure.add(matter::enamel, blob("29,77 | 70,88 111,77 | 111,109 | 70,120 29,109 |"), 0x18b0b8,
               painted(together({oval({66, 103}, 17, 9), facet("80,103 94,94 94,112")}), 0xfff4d0));
    figure.mark(disc({57, 101}, 1.8), 0x103040);
    figure.outline({0x101820, .95});
}

}  // namespace art::slot_delvarosk
