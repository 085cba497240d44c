/*
 * Draws pictures for the game on a field about 150 wide with its middle at x = 75, along with the
 * bamboo that the tile and the win scenery use too. A picture adds its parts to the given Figure
 * from back to front, so the order of the calls decides what covers what. The outline follows once
 * the solid parts are there; the gong's halo and the tea's steam come after it. Gong and swords
 * move with phase, while the other pictures ignore it and stand still. The functions share no
 * state but the Figure they are given.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

// The joints sit width * 3.4 apart, one every 34 units for a width of 10, so a thick cane gets
// fewer of them. They cross the cane at a right angle, half the width to either side. They keep
// that size while the cane narrows to .85, and so stand out more near the top.
void bambooCane(Figure& figure, Point foot, Point top, double width) {
    const Line knots = placesAlong({foot, top}, width * 3.4);
    figure.add(matter::leaf, strand({foot, top}, width, width * .85), along(foot, top, {0x58a028, 0xb8e050}));
    const Point across = polar({0, 0}, angleOf(foot, top) + pi / 2, width * .5);
    std::vector<Shape> joints;
    for (const Point at : knots) joints.push_back(wire({at - across, at + across}, width * .26));
    figure.add(matter::leaf, together(joints), 0xe0e890);
}

// The straight leaf comes last and lies over the two at its sides. For length 36 it is 36 long and
// the others 28.8, with the same thickness of 4.32.
void bambooLeaves(Figure& figure, Point twig, double angle, double length) {
    for (const double spread : {-.55, .5, 0.})
        greenLeaf(figure, twig, polar(twig, angle + spread, length * (spread == 0 ? 1 : .8)), length * .12, {0x1c6820, 0xa8e850});
}

void bronzeGong(Figure& figure, double phase) {
    const Point middle{75 + 3 * swing(phase, 3), 65};
    figure.addPair(matter::lacquer(2), plate(13, 10, 10, 108, 2), 0xc82820);
    figure.markPair(drawn(curve("56,12 62,28"), 0xf0d8a0, 2.4));
    figure.add(matter::lacquer(3), blob("3,3 | 30,7 120,7 147,3 | 141,16 | 75,18 9,16 |"), 0xd83028);
    figure.add(matter::forged(metal::bronze, 7), disc(middle, 44));
    figure.mark(drawn(together({disc(middle, 35), star(middle, 12, 32, 22)}), {0x502408, .65}, 1.5));
    figure.add(matter::cast(metal::gold), disc(middle, 16));
    figure.shine(middle, 46, {0xffe090, .2 + .5 * pulse(phase, 2)});
    // The mallet's head goes from {112, 84} at pulse 0 to {94, 72} at pulse 1, close to the gong's
    // boss. The shine above uses the same pulse and peaks at .7 then, so keep both in step. The
    // handle's far end stays put, which makes the mallet tilt.
    const Point head = Point{112, 84} + Point{-18, -12} * pulse(phase, 2);
    figure.add(matter::wood, wire({head, {140, 112}}, 5), 0xe8c080);
    figure.add(matter::cloth, disc(head, 10), 0xe83028);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x280c04, .95});
    figure.halo({75, 64}, 70, {{0, {0xfff0a0, .9}}, {1, {0xfff0a0, 0}}});
}

void strawDummy(Figure& figure, double) {
    // One drawing of straw serves both arms and trunk. It is laid out for the whole figure, so the
    // stalks spread from {75, 60} without a break between the parts.
    const Drawing straw = hairs(260, {4, 4}, {146, 124},
                                {.colours = {0xfff4b0, 0x986018}, .length = 14, .thickness = .7, .strength = .6, .direction = awayFrom({75, 60})});
    figure.add(matter::wood, together({plate(69, 90, 12, 38), plate(48, 122, 54, 9, 3)}), 0x8a5028);
    figure.addPair(matter::fur, facet("75,48 26,50 6,42 12,53 3,58 12,63 7,74 26,66 75,70"), 0xf0c050, straw);
    figure.add(matter::fur, facet("52,48 98,48 97,94 108,116 94,110 88,119 75,111 62,119 56,110 42,116 53,94"), 0xf0c050, straw);
    figure.add(matter::cloth, together({wire("28,50 28,66", 5), wire("122,50 122,66", 5), wire("53,96 75,99 97,96", 6)}), 0x804020);
    figure.add(matter::paper, disc({75, 73}, 18), 0xfffaf0, all({drawn(disc({75, 73}, 12.5), 0xe02820, 4.4), painted(disc({75, 73}, 5), 0xe02820)}));
    figure.add(matter::cloth, oval({75, 28}, 24, 24), 0xe8d0a0,
               all({painted(plate(48, 11, 54, 8), 0xe02820),
                    drawn(together({curve("60,25 68,33"), curve("68,25 60,33"), curve("82,25 90,33"), curve("90,25 82,33"),
                                    curve("64,40 75,44 86,40")}), 0x40200c, 2.2)}));
    figure.add(matter::silk, together({leaf({96, 16}, {120, 6}, 4), leaf({96, 16}, {118, 28}, 4)}), 0xe02820);
    figure.outline({0x281404, .95});
}

// Two crossed wooden swords, as they hang on the school's wall.
void woodenSword(Figure& figure, double phase) {
    for (const bool front : {false, true}) {
        const double beat = .07 * swing(phase, 2) * (front ? 1 : -1);
        // The mirroring comes before the turn, and the two beats have opposite signs, so the
        // swords stay mirror images of each other while they move.
        const auto laid = [&](const Shape& shape) { return turned(front ? shape : mirrored(shape), {75, 66}, beat); };
        const double shade = front ? 1 : .8;
        // The paint doesn't pass through `laid`, so its ends are mirrored by hand: 40 becomes 150
        // - 40 = 110, and 140 becomes 10.
        figure.add(matter::lacquer(4), laid(blob("42,82 | 84,42 118,14 145,2 | 141,22 102,58 56,98 |")),
                   along({front ? 40. : 110., 100}, {front ? 140. : 10., 4}, {{0, Colour(0xe08838) * shade}, {1, Colour(0xffe4a8) * shade}}),
                   drawn(laid(curve("54,88 98,48 136,14")), {0x803c10, .5}, 1.6));
        figure.add(matter::cloth, laid(wire("46,92 14,122", 19)), front ? 0xfff4e0 : 0xe0d4c4,
                   drawn(laid(rungs("46,92 14,122", 22, 22, 5, .5)), 0xd82830, 4.4));
        figure.add(matter::cast(metal::gold), laid(oval({50, 90}, 7, 22, -.78)));
    }
    bow(figure, {75, 74}, 27, 0xe83028, swing(phase, 3));
    figure.outline({0x201008, .95});
}

void bambooHat(Figure& figure, double) {
    // The cord goes first, so that the hat hides its upper ends.
    figure.add(matter::silk, drawn(curve("44,84 58,112 75,118 92,112 106,84"), 0xe83028, 5));
    bow(figure, {75, 117}, 17, 0xe83028);
    figure.add(matter::wood, oval({75, 82}, 70, 17), 0x784818);
    figure.add(matter::wood, blob("75,10 | 108,44 146,78 | 116,88 75,92 34,88 4,78 | 42,44"),
               along({20, 20}, {130, 90}, {0xfff0b0, 0xe8b858, 0xb87828}), [](cairo_t* c) {
        for (double x = -10; x < 165; x += 14) drawn(curve({{75, 10}, {x, 94}}), {0x784010, .55}, 1.1)(c);
        drawn(rungs("75,20 75,84", 30, 170, 6, .08), {0x784010, .5}, 1.4)(c);
        drawn(curve("36,48 75,57 114,48"), 0x38882c, 6)(c);
    });
    figure.add(matter::wood, wire("5,78 34,88 75,92 116,88 145,78", 4.4), 0xa86828);
    figure.add(matter::cast(metal::bronze), facet("75,4 85,21 65,21"));
    bambooLeaves(figure, {104, 52}, -.7, 44);
    figure.outline({0x281404, .95});
}

void teaBowl(Figure& figure, double) {
    figure.add(matter::lacquer(3), oval({75, 116}, 62, 13), 0xb82020);
    figure.add(matter::porcelain, plate(54, 106, 42, 14, 4), 0xc8a070);
    figure.add(matter::porcelain, blob("20,54 | 130,54 | 126,86 104,110 75,114 46,110 24,86"), down(54, 114, {0x303860, 0x181428}),
               painted(blob("16,50 | 134,50 | 128,78 116,76 108,94 98,80 84,84 72,100 62,82 46,90 36,76 20,80"), down(54, 100, {0xe8fff8, 0x68c0d8})));
    figure.add(matter::porcelain, oval({75, 54}, 55, 16), 0xf0fff8);
    // The tea is smaller than the rim and lies 2 lower. That leaves a lip of 6 at the back and 2
    // at the front, as if seen from above.
    figure.mark(painted(oval({75, 56}, 48, 12), around({68, 54}, 50, {0xc8f060, 0x509820}), spots(26, {34, 48}, {116, 64}, .8, 1.8, {0xf0ffc0, .8})));
    figure.outline({0x0c1820, .95});
    // The exact comparison with 76 works because x comes unchanged from the list. x / 70 gives the
    // three plumes different last arguments.
    for (const double x : {54., 76., 98.}) steam(figure, {x, 46}, x == 76 ? 43 : 34, x / 70);
}

}  // namespace art::slot_rasventh
