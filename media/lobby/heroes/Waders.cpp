// Birds of the marsh and of the mountains.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// It fishes to the right: 400 high, its beak 190 from its foot.
void fishingHeron(Figure& p) {
    constexpr Hue plume{0xffffff, 0xb8c8e8, 0x4a5a90}, horn{0xfff0a0, 0xf0a020, 0x8a4808}, throat{0xffffff, 0xf8f8ff, 0xa8b4d8};
    // The standing leg goes in first, as the body has to cover its upper end at -140.
    p.add(matter::horn, strand({{-2, 0}, {2, -70}, {-8, -140}}, 8, 10), lit({0, -70}, 60, horn));
    for (const double toe : {-22., 4., 26.}) p.add(matter::horn, strand({{-2, -2}, {toe, 6}}, 7, 3), horn.body);
    p.add(matter::horn, strand({{-20, -140}, {38, -112}, {16, -62}}, 10, 7), lit({20, -100}, 50, horn));  // the other leg is lifted
    for (const double toe : {-12., 2., 16.}) p.add(matter::horn, strand({{16, -62}, {18 + toe, -38}}, 6, 3), horn.body);
    // Tail feathers start inside the body, which is painted over their roots. The remainder by 3
    // sets the tips at -108, -116 or -124, so the end looks ragged.
    for (int i = 0; i < 7; ++i) feather(p, {{-52, -176. + i * 6}, {-108 - i % 3 * 8., -118. + i * 9}, 11, 0x2c3a64, i % 2 ? 0x8aa0d0 : 0x5a6ea4});
    Clay(p).mass(blob("-72,-170 -50,-214 0,-234 44,-222 56,-188 30,-152 -20,-136 -58,-144"), .9).finish(matter::feather, filled(lit({-10, -186}, 70, plume)));
    // Both loops count down: the lowest row comes first and is overlapped by the ones above, and
    // within a row the feather nearest the breast ends on top. Lower rows are mixed lighter, by .2
    // and .24 a row. The last feather of the lowest row, i of 7, runs from {-43, -163} to {-93,
    // -153}.
    for (int row = 2; row >= 0; --row)
        for (int i = 7; i >= 0; --i)
            feather(p, {{34. - i * 11, -210. + row * 13 + i * 3}, {-14. - i * 13 + row * 6, -164. + row * 9 - i * 1.}, 12, mix(0x3a4c80, 0x8aa0d0, row * .2),
                        i % 2 ? 0xc8d8f4 : mix(0x7a90c4, 0xe8f0ff, row * .24)});
    // An S that narrows from 50 at the breast to 24 at the head. It comes after the wing, so its
    // base covers the foremost feathers.
    const Line neck{{32, -206}, {76, -226}, {70, -278}, {26, -304}, {34, -350}, {72, -368}};
    p.add(matter::feather, strand(neck, 50, 24), along({20, 0}, {84, 0}, {0xffffff, 0xe8eefc, 0x8a9cc8}), [&](cairo_t* c) {
        // The streaks follow a second line, some 10 to 14 to the right of the neck's own middle,
        // which keeps them on the front of the throat. If the neck is bent differently, this line
        // has to be bent with it. Streaks are 13 long and 11 apart, so they nearly join where the
        // neck is steep.
        for (const Point at : placesAlong({{52, -216}, {88, -236}, {80, -286}, {40, -308}, {46, -344}}, 11))
            painted(leaf(at, at + Point{-3, 13}, 3.4), 0x2a3458)(c);
    });
    for (int i = 0; i < 6; ++i) feather(p, {{38. + i * 5, -206}, {52. + i * 7, -154 - i * 4.}, 5, 0xa8b8e0, white, 4});  // plumes on its breast
    // Three crest plumes share one root that the head, drawn next, hides. All dx are negative, so
    // they trail behind, and the middle of each stays close to the root's height.
    for (const auto& [dx, dy] : {std::pair{-84., -22.}, {-96., 0.}, {-78., 16.}})
        p.add(matter::feather, strand({{80, -382}, {80 + dx * .5, -386 + dy * .2}, {80 + dx, -376 + dy}}, 9, 1.6), 0x1c2444);
    Clay(p).mass(oval({82, -370}, 29, 20, .16), .9).finish(matter::feather, filled(lit({80, -372}, 30, throat)));
    p.add(matter::feather, blob("58,-380 | 80,-394 108,-380 | 84,-378 |"), 0x1c2444);
    // A silver fish in the tip of its beak.
    const auto laid = [](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, .8, .8), {0, 0}, -1.2), {172, -340}); };
    // The fish is built lying flat, then shrunk to .8 and turned by -1.2 so that its head points
    // up; its mouth lands near {182, -362} and its tail near {160, -309}. Both halves of the beak
    // are added afterwards and close over it.
    p.add(matter::gem, laid(blob("-20,0 | -42,-15 | -34,0 | -42,15 |")), 0x6ab0d8);
    // The colour run is in figure coordinates and not turned with the fish, so it must be changed
    // by hand if the fish is moved.
    p.add(matter::gem, laid(blob("-26,0 -4,-13 20,-8 30,2 16,10 -8,11")), across({158, -360}, {186, -320}, {0xffffff, 0xa8d8f0, 0x3a70a8}));
    p.mark(laid(disc({17, -1}, 4)), white);
    p.mark(laid(disc({18, -1}, 2.4)), 0x0c1428);
    p.add(matter::horn, blob("100,-380 | 136,-374 192,-346 | 140,-356 102,-360 |"), along({100, -380}, {190, -346}, {0xffe890, 0xff9a20, 0xc85a10}));
    p.add(matter::horn, blob("102,-362 | 134,-354 172,-330 | 130,-342 100,-354 |"), 0xd87814);
    merryEye(p, {.at = {92, -373}, .size = 8.5, .iris = 0xffc81c, .lid = throat.body, .gaze = {.3, .2}, .hooded = .12, .lean = .2});
}

// It dives to the left, talons first; 0,-200 is its breast, and its wings span 380.
void divingKestrel(Figure& p) {
    constexpr Hue rust{0xffd8a0, 0xe08038, 0x5a2414}, breast{0xffffff, 0xffe4b8, 0xb87840}, cap{0xb8ccf4, 0x6a80b8, 0x28345c},
        horn{0xfff4a0, 0xffb818, 0x9a5408};
    // Builds a wing as a fan around the shoulder. Feathers start at angle from and sweep through
    // spread, whose sign picks the side: positive opens clockwise, negative the other way.
    // Lengths, feather widths and the bend all follow from length.
    const auto wing = [&](Point shoulder, double from, double spread, double length) {
        const Point wrist = shoulder + dial(from + spread * .16, length * .46);
        // Three rows of ten, nine and eight feathers, the longest first, so that the shorter ones
        // lie on it. Counting down leaves the leading feather on top.
        for (int row = 0; row < 3; ++row)
            for (int i = 9 - row; i >= 0; --i) {
                // Each row is 29% of the length shorter, and each step away from the leading edge
                // takes off another 4.5%. In the first row of a wing of 196 that is 196 for i of 0
                // and about 117 for i of 9.
                const double way = from + spread * i / 9, reach = length * (1 - row * .29) * (1 - .045 * i);
                // Roots slide from the wrist at i of 0 to the shoulder at i of 9, but tips are
                // measured from the shoulder. The last value changes sign with spread, so the
                // feathers of both wings bend in mirrored ways.
                feather(p, {between(wrist, shoulder, i / 9.), shoulder + dial(way, reach), length * .09, row == 0 ? Colour(0x2a1c24) : rust.deep,
                            row == 0 ? mix(0x6a4438, rust.body, i % 2 * .4) : i % 2 ? rust.body : rust.light,
                            (spread > 0 ? 1 : -1) * length * .07});
            }
        // Covers the roots of the feathers along the arm, so it has to come after the loops.
        p.add(matter::feather, strand({shoulder, between(shoulder, wrist, .5), wrist}, 44, 4), lit(shoulder, length * .5, rust),
              plumage(shoulder - Point{length, length}, shoulder + Point{length, length}, 11, 10, [&](Point) { return rust.body; }));
    };
    // The far wing precedes the body and the near one follows it, which puts the bird between its
    // wings.
    wing({18, -214}, .45, 1.5, 196);
    for (int i = -3; i <= 3; ++i) {  // its tail, spread to brake
        // Seven feathers span 1.72 to 2.68, which is down and to the right, and the outer ones are
        // 12 shorter than the middle one, 92 to 104. The stops are shares of each feather's
        // length, so the dark band and white tip form an arc across the tail.
        const Point tip = Point{44, -160} + dial(2.2 + i * .16, 104 - std::abs(i) * 4);
        p.add(matter::feather, leaf({30, -176}, tip, 13), along({30, -176}, tip, {{0, 0x6a80b8}, {.72, 0xc8d4f0}, {.78, 0x1c2030}, {.92, 0x1c2030},
                                                                                  {.95, white}}));
    }
    Clay(p).mass(blob("-44,-244 4,-256 44,-226 52,-180 30,-146 -10,-150 -42,-190"), .9).finish(matter::feather,
                                                                                               all({filled(lit({0, -200}, 62, breast)), [&](cairo_t* c) {
        for (int row = 0; row < 8; ++row)
            for (int i = 0; i < 7; ++i) {
                // Odd rows are shifted by 7, half the distance between spots, so that the spots
                // don't line up in columns.
                const Point at{-38. + i * 14 + row % 2 * 7, -242. + row * 12};
                painted(leaf(at, at + Point{3, 10}, 2.8), {0x5a2c18, .85})(c);
            }
    }}));
    wing({-10, -214}, -.3, -1.34, 186);
    // The horn begins at half the way to the foot and the feathered thigh ends at .6, so the two
    // overlap and no gap opens at the joint.
    for (const auto& [hip, foot] : {std::pair{Point{-10, -164}, Point{-66, -122}}, {{16, -158}, {-32, -100}}}) {
        p.add(matter::feather, strand({hip, between(hip, foot, .6)}, 34, 17), lit(hip, 34, breast));
        p.add(matter::horn, strand({between(hip, foot, .5), foot}, 11, 9), horn.body);
        // Negative angles point left, in the direction of the dive. Each claw starts at the end of
        // its toe and turns .7 further clockwise, so a toe at -2.4 has its claw at -1.7 and curls
        // forwards.
        for (const double way : {-1.9, -2.4, -2.9, -1.3}) {
            const Point toe = foot + dial(way, 21);
            p.add(matter::horn, strand({foot, toe}, 10, 8), lit(foot, 16, horn));
            p.add(matter::horn, strand({toe, toe + dial(way + .7, 15)}, 8, 1.4), 0x1c1820);
        }
    }
    const Point head{-52, -262};
    Clay(p).mass(oval(head, 36, 31, .3), .9).mass(oval(head + Point{20, 12}, 27, 24), .8).finish(matter::feather,
                                                                                                 all({filled(lit(head, 38, cap)),
                                                                                                         dab(head + Point{-6, 20}, 27, 16, breast.light),
                                                                                                                 dab(head + Point{-4, 22}, 24, 13,
                                                                                                                         breast.light)}));
    p.mark(leaf(head + Point{-14, 2}, head + Point{-18, 30}, 6), 0x28304c);
    // The sharp point at {-52, 28} from the head's centre is the hook, well below the root of the
    // beak. The colours run from yellow at the root to dark at that tip.
    p.add(matter::horn, blob({{head + Point{-26, -8}, corner}, head + Point{-44, -6}, head + Point{-56, 10}, {head + Point{-52, 28}, corner},
                              head + Point{-42, 14}, {head + Point{-24, 12}, corner}}),
          along(head + Point{-26, 0}, head + Point{-54, 20}, {0xffd030, 0x9aa8c8, 0x1c2438}));
    p.add(matter::horn, blob({{head + Point{-26, 14}, corner}, {head + Point{-42, 24}, corner}, {head + Point{-22, 24}, corner}}), 0x5a6484);
    merryEye(p, {.at = head + Point{-11, -5}, .size = 12, .iris = 0x8a4a10, .lid = cap.body, .gaze = {-.24, .1}, .hooded = .22, .lean = -.3});
    // A heavy brow over the eye, drawn last so that it lies across the top of the lid.
    p.mark(drawn(curve({head + Point{-28, -10}, head + Point{-10, -20}, head + Point{8, -17}}), 0x1c2440, 5));
}

}  // namespace art::greeter
