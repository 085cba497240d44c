/*
 * Paints the jaguar, the macaw and the tree frog from stacked shapes, where later parts cover some
 * of the earlier ones. The jaguar's pieces are split so that other figures can be put together
 * from them: rosettes gives the spotted coat, while jaguarHead and chestFur draw into the figure
 * they are handed. The full jaguar works through tail, haunches, trunk, chest, standing leg and
 * raised paw, and puts the head on last. Movement comes from the arguments alone, with no state
 * kept between calls.
 */
#include "media/paint/Clay.h"
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

// The corners and the size are copied into the drawing, so it can be painted later and more than
// once. The size must be above zero, or the loops would never end.
Drawing rosettes(Point from, Point to, double size) {
    return [=](cairo_t* c) {
        // The generator is made anew on each painting, so the spots fall in the same places every
        // time; this lets one pattern run on from limb to limb in jaguar.
        SeededRandom random(6);
        int row = 0;
        // For size 5.2 the rows lie 14.04 apart and the rings in a row 15.6, with each odd row
        // shifted by 7.8 so that the spots don't line up in columns.
        for (double y = from.y; y < to.y; y += size * 2.7, row++)
            for (double x = from.x + row % 2 * size * 1.5; x < to.x; x += size * 3) {
                const Point at{x + random.between(-2, 2), y + random.between(-2, 2)};
                painted(disc(at, size), 0xc87018)(c);
                // Three arcs of 1.3 radians, begun 2.1 apart, leave gaps of about .8 all round.
                // Starting at x turns the rings along a row differently.
                for (int i = 0; i < 3; i++) drawn(arc(at, size, x + i * 2.1, x + i * 2.1 + 1.3), 0x24120c, size * .5)(c);
            }
    };
}

void jaguarHead(Figure& figure, double phase, double roar) {
    constexpr Colour ink = 0x2c140c, cream = 0xfffaec;
    const Paint pelt = around({62, 20}, 104, {0xffe880, 0xffbc38, 0xe07c14});
    figure.addPair(matter::fur, oval({35, 20 + 2 * pulse(phase, 2)}, 16, 16), 0x503014, painted(oval({38, 23}, 10, 10), 0xffc8b0));
    figure.addPair(matter::fur, blob("44,50 | 28,58 16,71 | 25,73 18,85 | 32,86 38,94 | 60,90 |"), along({16, 70}, {46, 70}, {0xffe8a8, 0xffb840}));
    // Only the left half of the face is marked here; mirrored adds the other half when the skull
    // is finished.
    const Drawing marks = [=](cairo_t* c) {
        dab({52, 29}, 13, 8, cream)(c), dab({46, 65}, 16, 13, cream)(c);
        for (const Point at : Line("66,15 56,24 43,22 34,35 28,49")) {  // markings: open rings, and a spot in each
            painted(disc(at, 4.6), 0xc86c14)(c);
            for (const double from : {.4, 2.5, 4.6}) drawn(arc(at, 4.6, from, from + 1.3), ink, 2.6)(c);
        }
        for (const Point at : Line("73,24 67,31 32,62 34,73 40,82 42,57")) painted(disc(at, 2.3), ink)(c);
    };
    Clay(figure).mass(blob("75,5 101,10 120,32 125,56 113,82 90,96 60,96 37,82 25,56 30,32 49,10"), .7).swell(oval({75, 54}, 10, 22), 6)
        .finish(matter::fur, all({filled(pelt), marks, mirrored(marks)}));
    for (const double side : {-1., 1.}) {
        const Shape opening = almond({75 + side * 9, 52}, {75 + side * 36, 46}, 14, 10);
        figure.mark(drawn(opening, ink, 5));
        eyeIn(figure, {.centre = {75 + side * 21.5, 46.5}, .radius = 10.6, .bright = 0xe0ff58, .dark = 0x108848, .lid = 0xffbc38, .pupil = .52,
                       .closed = moment(phase, .5, .3)}, opening);
    }
    // The chin ends at 99 plus 10 times the roar, the mouth at 86 plus 17 times. At a roar of 1
    // that is 109 and 103, so 6 units of chin remain; above about 1.85 the mouth would break
    // through it.
    figure.add(matter::fur, oval({75, 88 + 10 * roar}, 17, 11), cream);
    // With a roar of 0 the mouth shape would still gape by 8 units, so it is left out altogether.
    if (roar > 0) {
        figure.mark(blob({{54, 78}, {96, 78}, {91, 86 + 11 * roar}, {75, 86 + 17 * roar}, {59, 86 + 11 * roar}}), 0x600c20);
        figure.add(matter::wax, oval({75, 88 + 9 * roar}, 10, 6 * roar), 0xff6880);
        figure.addPair(matter::porcelain, facet("60,82 67,82 63.8,94"));
    }
    // The muzzle goes over the mouth, whose upper edge it hides; of the fangs, which begin at 82,
    // only the part below about 87 shows.
    figure.addPair(matter::fur, oval({61, 75}, 16.5, 12.5), cream, painted(together({disc({52, 73}, 1.4), disc({57, 78}, 1.4), disc({60, 72}, 1.4)}), ink));
    figure.add(matter::wax, blob("62,60 | 75,57 88,60 | 84,69 75,74 66,69"), around({71, 60}, 18, {0xffb0a8, 0xe05868, 0x90283c}));
    whiskers(figure, {75, 72}, 56);
}

// The fur on an animal's chest: pale, and shaggy at its edge.
void chestFur(Figure& figure, Point from, Point to, double half) {
    // Places on the chest are given as half widths sideways and a share of the way down. In the
    // jaguar's call, 1 and .66 land at about (103, 196.6).
    const auto at = [&](double x, double down) { return between(from, to, down) + Point{x * half, 0}; };
    std::vector<Shape> tufts{blob({at(-.4, 0), at(.4, 0), at(.86, .3), at(1, .66), at(.6, .94), at(0, 1), at(-.6, .94), at(-1, .66), at(-.86, .3)})}, hairs;
    for (int i = 0; i < 8; i++)
        for (const double side : {-1., 1.}) {
            const double down = .1 + .11 * i, edge = side * (.3 + .62 * std::sin(pi * (.08 + .72 * down)));
            // The edge is widest, at .92 half widths, about .58 of the way down. Tufts near there
            // end at about 1.05, past the smooth outline, and so make it shaggy.
            tufts.push_back(leaf(at(edge * .8, down), at(edge * 1.14, down) + Point{0, half * .62}, half * .16));
            hairs.push_back(curve({at(edge * (i % 2 ? .3 : .7), down), at(edge * (i % 2 ? .34 : .8), down) + Point{0, half * .5}}));
        }
    figure.add(matter::fur, together(std::move(tufts)), down(from.y, to.y, {0xfffaf0, 0xfff0d0, 0xf0cc90}), drawn(together(std::move(hairs)),
        {0xc89050, .45}, half * .06));
}

// The jaguar on his pedestal, with one paw ready to strike.
void jaguar(Figure& figure, double phase) {
    const Paint pelt = along({20, 80}, {130, 260}, {0xffdc68, 0xf0a030, 0xa85c10});
    const Drawing marks = rosettes({-20, 60}, {190, 280}, 5.2);
    const double strike = pulse(phase, 2);
    figure.add(matter::stone, together({plate(30, 268, 90, 110), plate(14, 248, 122, 24, 3), plate(18, 356, 114, 22, 3)}), down(248, 378, {0xc8d0b0, 0x68785c}),
               drawn(curve("42,344 | 42,286 | 108,286 | 108,344 | 58,344 | 58,302 | 92,302 | 92,328 | 75,328 | 75,316"), {0x283420, .7}, 4.4));
    sprig(figure, "24,366 20,320 28,274", 22, summerGreen, swing(phase));
    // Only the last two points of the tail carry this offset, so the root stays still; the dark
    // disc at the end must move with them.
    const double tip = 6 * swing(phase);
    Clay(figure).mass(strand({{106, 224}, {134, 226}, {139, 198}, {126, 176 - tip}, {135, 158 - tip}}, 17, 11), .9)
        .finish(matter::fur, all({filled(pelt), marks, painted(disc({136, 156 - tip}, 12), 0x24120c)}));
    const Beast him{.neck = {75, 128}, .size = 34, .coat = pelt, .markings = marks, .belly = 0xfff4d8, .pads = 0x5c3020};
    for (const double side : {-1., 1.}) Clay(figure).mass(oval({75 + side * 33, 218}, 27, 33), .9).finish(matter::fur, all({filled(pelt), marks}));
    Clay(figure).mass(blob("75,104 104,112 114,140 108,184 104,240 46,240 42,184 36,140 46,112"), .6).swell(oval({96, 132}, 13, 16), 4)
        .finish(matter::fur, all({filled(pelt), marks}));
    chestFur(figure, {82, 128}, {82, 232}, 21);
    Clay(figure).mass(together({disc({51, 140}, 18), strand("51,138 45,188 51,236", 36, 24), oval({50, 242}, 21, 12)}), .85)
        .crease(drawn(together({curve("43,238 42,250"), curve("51,238 51,252"), curve("59,238 60,250")}), white, 2), 3, .8)
        .finish(matter::fur, all({filled(along({30, 130}, {70, 250}, {0xffe890, 0xf8b040, 0xc07820})), marks}));
    for (const double x : {40., 47., 54., 61.}) figure.add(matter::horn, leaf({x, 250}, {x - 1, 258}, 2.4), 0xfff4dc);
    // Elbow and wrist are counted from the neck in units of the size, 34. A strike of 1 lifts the
    // wrist by 17 units and the elbow by 10.2, while the jaws open in step.
    raisedPaw(figure, him, 1, {1.4, .9 - .3 * strike}, {1.24, -.05 - .5 * strike});
    beadString(figure, "42,100 56,114 75,120 94,114 108,100", 5.4, {0x28d0a0, 0xffd040, 0x28a0e0});
    jaguarHead(figure, phase, .7 + .3 * strike);
}

// Shapes are laid out around the breast facing right, then flipped and scaled by laid. Points that
// bypass laid, such as the eye at -11, must have their x flipped by hand.
void macawsBody(Figure& figure, Point breast, double size) {
    // The parts are mirrored, since the macaw looks to the left.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, -size, size), breast); };
    figure.add(matter::feather, laid(blob("6,-62 26,-52 30,-24 34,10 26,54 0,70 -26,54 -32,10 -22,-30 -14,-54")), along(breast - Point{30, 80} * size,
                                                                                                                        breast + Point{30, 70} * size,
                                                                                                                        {0xff7858, 0xe81c18, 0x980c10}),
               plumage(breast - Point{36, 66} * size, breast + Point{36, 72} * size, 9 * size, 8 * size, [](Point) { return Colour(0xf03020); }));
    figure.add(matter::skin, laid(oval({12, -38}, 13, 15)), 0xfffaf4, drawn(laid(rungs("10,-38 12,-24", 18, 14, 3)), 0xe05040, size));
    figure.add(matter::horn, laid(blob("16,-24 | 34,-18 | 32,-4 18,-6 |")), 0x382c34);
    figure.mark(laid(blob("18,-28 | 38,-28 | 32,-16 18,-20 |")), 0x7c1420);
    figure.add(matter::horn, laid(blob("20,-50 | 38,-48 48,-32 42,-14 | 36,-26 20,-28 |")), 0xfff0d0);
    roundEye(figure, {.centre = breast + Point{-11, -42} * size, .radius = 5.4 * size, .bright = 0xfff080, .dark = 0xb89020, .lid = white});
    figure.mark(drawn(laid(curve("4,-50 12,-52 20,-48")), 0x980c10, 2.4 * size));
}

void macaw(Figure& figure, double phase) {
    const double flap = .4 * pulse(phase, 2);
    for (int i = 0; i < 3; i++) feather(figure, {{62, 92}, {8. + i * 13, 122. + i * 4}, 7, 0xe82018, i == 1 ? 0xe82018u : 0x2880f8u});
    figure.add(matter::wood, strand("50,116 96,110 144,118", 10, 7), 0x805028);
    figure.add(matter::feather, blob("92,6 114,16 116,46 112,78 92,106 60,104 56,70 68,26"), down(6, 106, {0xff5038, 0xd01010}),
               plumage({56, 50}, {120, 108}, 9, 8, [](Point) { return Colour(0xf03020); }));
    // The feather rows run from long to short, so each shorter row lies on the longer one. All
    // share the root (80, 52) and the flap angle, and so turn as one wing.
    for (const auto& [length, dark, light] : {std::tuple{74., 0x1040c0u, 0x38a0ffu}, {52., 0x30a030u, 0xffe030u}, {30., 0xc81010u, 0xff5038u}})
        for (int i = 0; i < 4; i++) feather(figure, {{80, 52}, polar({80, 52}, 1.85 + i * .24 + flap, length), 8, dark, light});
    figure.add(matter::skin, oval({102, 30}, 12, 14), 0xfffaf4, drawn(rungs("100,32 102,44", 16, 14, 3), 0xe05040, .9));
    figure.add(matter::horn, blob("108,40 | 124,42 | 120,55 108,52"), 0x282028);
    figure.add(matter::horn, blob("111,20 | 128,22 137,38 129,58 | 124,44 110,39 |"), 0xfff0d0);
    roundEye(figure, {.centre = {101, 26}, .radius = 4.6, .bright = 0xfff080, .dark = 0xb89020, .lid = white});
    figure.add(matter::hide, together({wire("84,104 85,116", 5), wire("94,102 96,115", 5)}), 0x686070);
    figure.outline({0x280808, .95});
}

void treeFrog(Figure& figure, double phase) {
    greenLeaf(figure, {4, 122}, {147, 108}, 17, {0x0c4830, 0x30a060});
    figure.view({0, 7 * pulse(phase)}, 150);
    const Paint wet = down(26, 116, {0xb8ff48, 0x38b828});
    figure.addPair(matter::wax, oval({32, 88}, 14, 26, -.5), wet, painted(oval({42, 90}, 7, 20, -.5), 0x2878f0));
    figure.add(matter::wax, oval({75, 88}, 33, 30), wet, painted(oval({75, 92}, 21, 26), 0xfff8c8));
    figure.addPair(matter::wax, strand("48,78 44,96 54,112", 12, 8), wet);
    // Toes right of x 30 spring from the end of the foreleg at (54, 112), the others from the hind
    // foot at (32, 109); so (38, 118) belongs to the foreleg and (12, 110) to the hind foot.
    for (const Point toe : Line("38,118 52,123 66,119 12,110 22,117"))
        figure.addPair(matter::wax, together({wire({toe.x > 30 ? Point{54, 112} : Point{32, 109}, toe}, 4), disc(toe, 4.6)}), 0xff8818);
    figure.add(matter::wax, together({blob("75,30 108,36 120,58 102,76 75,81 48,76 30,58 42,36"), disc({47, 32}, 19), disc({103, 32}, 19)}),
               wet, painted(blob("30,59 | 75,68 120,59 | 104,84 46,84"), 0xfff8c8));
    figure.mark(drawn(curve("35,57 52,65 75,68 98,65 115,57"), 0x185010, 2.2));
    figure.markPair(painted(disc({69, 52}, 1.6), 0x185010));
    eyePair(figure, {.centre = {75, 32}, .radius = 13.5, .bright = 0xff6030, .dark = 0xc80808, .lid = 0x88e038, .pupil = .5, .slit = .45,
                     .closed = moment(phase, .5, .3)}, 58);
    figure.outline({0x082008, .95});
}

}  // namespace art::slot_esquavar
