/*
 * Draws the travellers of the caravan as layered shapes: the guide, the thief, a walking camel and
 * a resting one that carries a chest. Each shape covers the earlier ones, so the order of the
 * calls decides what is in front, and the outline is drawn when the figure is complete. Movement
 * comes from the phase, which is turned into small offsets that are added to the coordinates. The
 * thief's head is a separate function that draws no outline, so its caller has to. The resting
 * camel also takes a degree of opening, which drives lid, coins, head and eyes together.
 */
#include "media/paint/Clay.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static void turban(Figure& figure, Point middle, Colour cloth) {
    figure.add(matter::cloth, oval(middle - Point{0, 6}, 27, 17), cloth * .85);
    // The bands run from the top one down, so the lowest and widest lies over the others. Each
    // starts at one side and ends 3 units beyond the middle, where it crosses its partner: for
    // side 1 and i = 0 the points are (29, 14), (18, 5) and (-3, 2) from the middle.
    for (int i = 2; i >= 0; i--)
        for (const double side : {-1., 1.})
            figure.add(matter::cloth, strand({middle + Point{side * (29 - i * 2), 14. - i * 9}, middle + Point{side * 18, 5. - i * 7},
                                              middle + Point{-side * 3, 2. - i * 6}}, 13, 9), cloth);
}

void guide(Figure& figure, double phase) {
    figure.add(matter::wood, wire("128,112 130,20 122,10", 4.4), 0x9c5c28);
    lantern(figure, {133 + 3 * swing(phase, 2), 22}, 11);
    figure.add(matter::cloth, blob("20,114 | 28,90 54,78 90,78 116,90 124,114 |"), down(78, 114, {0x28d0b0, 0x087868}),
               all({painted(facet("58,78 86,78 80,114 64,114"), 0xfff4dc), drawn(curve("56,78 62,114"), 0xffc838, 3),
                    drawn(curve("88,78 82,114"), 0xffc838, 3)}));
    holdingArm(figure, {104, 90}, {116, 112}, {128, 92}, 15, 0xe0a070, 0x14a08c);
    figure.add(matter::cloth, strand("46,36 36,62 38,92", 14, 12), 0xf0e4cc);
    face(figure, {.centre = {72, 55}, .size = 24, .skin = 0xe0a070, .iris = 0x6c3c14, .closed = moment(phase, .5, .25),
                  .smile = .7 + .3 * pulse(phase), .man = true});
    figure.add(matter::fur, blob("48,60 | 56,74 72,79 88,74 96,60 | 94,80 72,100 | 50,80"), 0x3c2820);
    // The two halves of the moustache mirror each other about x 72, and only their tips rise with
    // the pulse, so the roots stay under the nose.
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({{72, 66}, {72 + side * 9, 67}, {72 + side * 17, 66 - 3 * pulse(phase, 2)}}, 5, 1.5), 0x3c2820);
    // The turban follows the face so that it covers the top of the head, and the jewel then hides
    // the place where the bands cross.
    turban(figure, {72, 27}, 0xfff8e8);
    cabochon(figure, {72, 26}, 6, 7.4, 0x14c8a8, metal::gold);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 118});
    figure.outline({0x28140c, .95});
}

// The thief is a desert fox with large ears.
void thiefsHead(Figure& figure, double glance) {
    for (const double side : {-1., 1.}) {
        // Measures x outwards from the middle line at 74, so one set of numbers makes both ears: x
        // 46 becomes 28 on the left and 120 on the right. The ears come before the head, which
        // covers their roots.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(74 + side * x, y, sharp); };
        figure.add(matter::fur, blob({at(10, 46, corner), at(21, 20), at(46, 3, corner), at(50, 30), at(36, 54, corner)}), down(-5, 54, {0xffe0a0, 0xd89040}),
                   painted(blob({at(18, 44, corner), at(26, 24), at(42, 11, corner), at(43, 31), at(32, 48, corner)}), 0xf8a898));
        figure.add(matter::fur, leaf(at(20, 46), at(33, 14), 5, side * 3), 0xfff4dc);
    }
    Clay(figure).mass(blob("74,32 96,38 107,56 | 124,70 | 110,74 116,84 | 98,86 86,98 74,102 62,98 50,86 | 32,84 38,74 | 24,70 | 41,56 52,38"), .7)
        .swell(oval({74, 84}, 15, 12), 7)
        .finish(matter::fur, all({filled(down(32, 102, {0xffe4a8, 0xf0b060})), painted(blob("24,70 | 48,66 64,78 74,70 84,78 100,66 124,70 | 100,110 48,110"), 0xfffaf0),
                                  hairs(260, {24, 32}, {124, 102}, {.colours = {0xffffff, 0xc07830}, .length = 5, .direction = awayFrom({74, 84})})}));
    for (const double side : {-1., 1.}) {
        const Point eye{74 + side * 18, 63};
        figure.add(matter::gem, oval(eye, 9, 10), 0x2c1410);
        // The dark eyes stay where they are. Only the two highlights move with the glance, and
        // that makes the fox seem to look aside.
        figure.mark(together({disc(eye + Point{glance - 2.6, -3.8}, 3.2), disc(eye + Point{glance + 2.8, 3.6}, 1.5)}), white);
    }
    laughingMouth(figure, {75, 90}, 11, .5);
    figure.add(matter::lacquered, oval({74, 82}, 6.6, 4.8), 0x281418);
}

void thief(Figure& figure, double phase) {
    const double toss = pulse(phase, 2);
    const Beast him{.neck = {74, 98}, .size = 25, .coat = down(80, 134, {0xffdc98, 0xe0a050}), .belly = 0xfffaf0, .pads = 0xf0a090};
    figure.add(matter::cloth, blob("98,66 116,54 136,66 146,96 138,124 104,128 90,100"), along({90, 60}, {146, 124}, {0xb880ff, 0x6030a8}),
               drawn(together({curve("108,70 114,96 106,122"), curve("126,66 130,96 124,122")}), {0x281058, .5}, 2));
    // The coins follow the sack but precede the trunk, so they lie on the sack and behind the
    // thief. The last in the list is in front of the other two.
    for (const Point at : Line("106,56 122,54 114,48")) figure.add(matter::forged(metal::gold, 2), disc(at, 8));
    beastTrunk(figure, him, 150);
    figure.add(matter::silk, blob("44,96 74,108 104,96 | 98,112 76,124 | 50,112"), 0xe03050, drawn(curve("48,103 74,115 100,103"), 0xffd060, 2.4));
    // One paw is drawn before the head and the other after it, so the head lies between them.
    raisedPaw(figure, him, 1, {1.8, 1.1}, {1.5, -.1});
    thiefsHead(figure, 2.6 * swing(phase, 2));
    raisedPaw(figure, him, -1, {-1.9, .5}, {-2.1, -.4});
    // Coin and star use the same expression for their height, which rises by 12 units for a toss
    // of 1. Change both together, or the star leaves the coin.
    figure.add(matter::forged(metal::gold, 3), disc({18, 62 - 12 * toss}, 13), white, painted(star({18, 62 - 12 * toss}, 5, 8, 3.6), 0xb06808));
    endBelow(figure);
    figure.outline({0x34180c, .95});
}

void camel(Figure& figure, double phase) {
    const double stride = .16 * swing(phase, 2), nod = 2.4 * pulse(phase, 2);
    const Paint coat = down(10, 130, {0xffdc98, 0xe8a858, 0xb87030});
    // Turns a whole leg about (x, 80). That point lies within the body's outline, so the hip stays
    // covered when a near leg is swung by a small angle.
    const auto leg = [&](double x, double by, const Paint& paint) {
        figure.add(matter::fur, turned(together({strand({{x, 76}, {x - 2, 102}, {x, 126}}, 16, 6), disc({x - 2, 104}, 5.4),
                                                 oval({x - 2, 127}, 7.4, 3.6)}), {x, 80}, by), paint);
    };
    // The far legs are darker and come before the body. The signs pair the legs diagonally: 72
    // moves with 123, and 112 with 61.
    leg(72, -stride, 0xa86830);
    leg(112, stride, 0xa86830);
    figure.add(matter::fur, strand("128,62 139,76 138,96", 5, 4), 0x8c5020);
    // Only the last point of the neck carries the nod, so the neck bends while its root stays in
    // the body. Ears, head, eye, mouth and the front of the rein add the same nod, and a new part
    // of the head must do so too.
    figure.add(matter::fur, together({blob("52,66 70,48 92,28 114,44 132,66 124,86 90,92 60,86"),
                                      strand({{66, 76}, {42, 70}, {34, 48}, {32, 26 + nod}}, 26, 15)}), coat);
    leg(61, stride, coat);
    leg(123, -stride, coat);
    figure.add(matter::fur, leaf({37, 19 + nod}, {45, 7 + nod}, 4), 0xd89848);
    figure.add(matter::fur, moved(blob("41,22 32,13 18,17 5,22 5,32 18,35 34,36"), {0, nod}), coat);
    figure.mark(moved(together({oval({26, 22}, 2.6, 3), oval({9, 24}, 1.8, 1)}), {0, nod}), 0x28140c);
    figure.mark(drawn(moved(curve("6,30 13,31 18,29"), {0, nod}), 0x6c3414, 1.3));
    figure.mark(drawn(curve({{18, 17 + nod}, {21, 35 + nod}, {46, 56}, {74, 50}}), 0xd82030, 2));
    figure.add(matter::cloth, blob("72,44 | 92,26 114,42 | 116,78 | 70,78 |"), 0xd82838, [](cairo_t* c) {
        painted(plate(60, 66, 60, 7), 0x18b898)(c);
        for (double x = 76; x < 116; x += 11) painted(star({x, 57}, 4, 6, 3.4), 0xffd850)(c);
    });
    for (double x = 73; x < 118; x += 13.5) silkTassel(figure, {x, 77}, 13, 0xffc838, stride);
    figure.add(matter::cloth, plate(72, 20, 42, 15, 7), 0x18b898, drawn(together({curve("82,20 82,36"), curve("104,20 104,36")}), 0x5c3010, 2.4));
    figure.add(matter::wood, plate(81, 6, 25, 15, 3), 0x8c48c0);
    figure.outline({0x34180c, .95});
}

void restingCamel(Figure& figure, const Load& load, double phase, double open) {
    const auto& [cloth, hide, rest] = load;
    // Since y grows downwards, opening lifts the head by up to 7 units, on top of the slow
    // movement of the pulse.
    const Point nod{1.5 * open, 2.5 * pulse(phase) - 7 * open};
    const Paint coat = down(10, 130, {{0, hide.light}, {.5, hide.body}, {1, hide.deep}});
    // Places shapes drawn in the walking camel's head coordinates. They grow by 1.16 about (34,
    // 30) and then shift: without a nod, the nostril at (9, 24) goes to (5, 23.04) and then to (8,
    // 41.04).
    const auto head = [&](const Shape& shape) { return moved(scaled(shape, {34, 30}, 1.16, 1.16), nod + Point{3, 18}); };
    figure.add(matter::fur, strand("122,102 106,121 139,124", 16, 8), hide.deep);
    figure.add(matter::fur, together({blob("46,96 62,78 90,62 118,72 139,94 140,114 122,124 62,124 46,114"),
                                      strand({{62, 106}, {40, 104}, {30, 82}, Point{34, 48} + nod}, 32, 15)}), coat);
    figure.add(matter::fur, strand("66,110 33,117 64,124", 15, 8), coat);

    figure.add(matter::cloth, blob("60,76 | 92,60 126,76 | 131,110 | 57,110 |"), mix(cloth, white, .1), [&](cairo_t* c) {
        painted(plate(50, 99, 90, 6), 0xffc838)(c);
        for (double x = 68; x < 128; x += 13) painted(star({x, 88}, 4, 7, 4), 0xfff4dc)(c);
    });
    for (double x = 61; x < 130; x += 13.4) silkTassel(figure, {x, 109}, 12, 0xffc838, .2 * swing(phase, 2));

    // The value for the eyes also chooses the extra load. Only an exact 0 gives carpets, only more
    // than .6 gives water, and anything between gives neither, so a small change to the eyes can
    // change the luggage.
    if (rest == 0) {  // this camel also carries carpets, and a bell
        for (const auto& [x, colour] : {std::pair{56., 0xe04828u}, {130., 0x28a060u}}) {
            figure.add(matter::cloth, plate(x - 11, 62, 22, 34, 9), colour,
                       drawn(together({curve({{x - 12, 70}, {x + 12, 70}}), curve({{x - 12, 88}, {x + 12, 88}})}), 0xffe090, 2.4));
            // Here the colour is still a plain unsigned number, so it must become a Colour before
            // it is halved.
            figure.mark(drawn(together({disc({x, 66}, 6), disc({x, 66}, 3)}), Colour(colour) * .5, 1.2));
        }
        figure.add(matter::cast(metal::gold), blob("34,96 | 37,86 43,86 46,96 |"));
    } else if (rest > .6) {  // this camel also carries water
        for (const double x : {56., 131.}) {
            figure.add(matter::stone, blob({{x - 4, 58, corner}, {x + 4, 58, corner}, {x + 5, 66}, {x + 12, 78}, {x + 9, 96}, {x - 9, 96}, {x - 12, 78},
                                            {x - 5, 66}}), 0xd07038,
                       drawn(curve({{x - 12, 80}, {x, 83}, {x + 12, 80}}), 0xffe0a0, 2));
        }
    }
    // The lid turns about (121, 46), the upper right corner of the chest. Its metal bands go
    // through the same function, so wood and metal stay together.
    const auto lid = [&](const Shape& shape) { return turned(shape, {121, 46}, .6 * open); };
    if (open > 0) {
        figure.mark(plate(67, 38, 52, 12, 3), 0x30100c);
        // The coins start 10 units low and reach their listed places when the chest is fully open;
        // at .5 they are 5 units low. The chest's front is drawn after them and hides their lower
        // part.
        for (const Point at : Line("76,46 110,46 85,43 101,43 93,39 80,40 106,39"))
            figure.add(matter::forged(metal::gold, 2), disc(at + Point{0, 10 * (1 - open)}, 7));
    }
    figure.add(matter::wood, plate(65, 46, 56, 27, 3), down(46, 73, {0xb8642c, 0x743814}), drawn(curve("65,60 121,60"), {0x40180c, .6}, 1.4));
    figure.add(matter::wood, lid(blob("65,47 | 68,34 80,29 106,29 118,34 121,47 |")), 0xc87434);
    figure.add(matter::cast(metal::gold), together({plate(73, 46, 6, 27), plate(107, 46, 6, 27), plate(65, 45, 56, 4)}));
    figure.add(matter::cast(metal::gold), lid(together({wire("76,46 78,31", 5), wire("110,46 108,31", 5)})));
    figure.add(matter::cast(metal::gold), disc({93, 54}, 6));
    figure.mark(together({disc({93, 53}, 1.8), plate(92.2, 53, 1.6, 5)}), 0x40180c);

    figure.add(matter::fur, head(leaf({38, 19}, {47, 8 - 3 * pulse(phase, 3)}, 4)), hide.body);
    figure.add(matter::fur, head(blob("42,22 32,13 18,17 5,22 5,32 18,35 34,36")), coat);
    // Opening wakes the camel early: the eyes are fully open from .625 on, as .625 * 1.6 = 1. The
    // larger value wins, so a camel that rests with its eyes at .3 keeps them there when open is
    // only .1.
    const double awake = std::max(rest, std::min(1., open * 1.6));
    if (awake > 0) {
        figure.mark(head(oval({26, 22}, 3.2, 3.8 * awake)), 0x28140c);
        figure.mark(head(disc({25, 22 - 1.6 * awake}, awake)), white);
    }
    // One curve serves as closed and as open eyelid. At 0 its points are at y 21, 23 and 21, a
    // line that sags; at 1 they are at 16, 14 and 16, an arch above the eye.
    figure.mark(drawn(head(curve({{21.4, 21 - 5 * awake}, {26, 23 - 9 * awake}, {30.6, 21 - 5 * awake}})), 0x50280c, 1.6));
    figure.mark(head(oval({9, 24}, 1.8, 1)), 0x28140c);
    figure.mark(drawn(head(curve({{6, 30}, {13, 31.5 + 1.5 * open}, {20, 28}})), 0x6c3414, 1.5));
    figure.mark(drawn(head(curve("18,17 21,26 20,35")), cloth * .9, 2.6));
    figure.outline({0x34180c, .95});
}

}  // namespace art::slot_pastrevo
