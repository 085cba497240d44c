// Symbols that the wind turns, such as the weathercock, the windmill and a whirlwind.
#include "media/paint/Noise.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

// The cock seems to turn on its post because its shapes are squeezed sideways about x = 75. The
// factor runs from 1 down to .5 and back twice while phase goes from 0 to 1: at phase .25 it is
// .5, so the arrow's tip moves from x = 144 to 109.5. It stays above 0, so the cock is not
// mirrored. The post and the ball are on the axis and skip the squeeze.
void copperCock(Figure& figure, double phase) {
    const double turn = .75 + .25 * std::cos(fullTurn * 2 * phase);
    const auto placed = [&](const Shape& shape) { return scaled(shape, {75, 0}, turn, 1); };
    figure.add(matter::cast(metal::steel), wire("75,70 75,112", 6));
    figure.add(matter::chased(metal::gold, 2.4),
               placed(together({wire("20,90 126,90", 5), facet("144,90 120,79 120,101"), facet("6,80 26,80 36,90 26,100 6,100 15,90")})));
    figure.add(matter::cast(metal::gold), disc({75, 90}, 8));
    // Taking away {-4, 12} moves the middle point of a tail feather 4 to the right and 12 up,
    // which gives it an arch. The feathers are added before the body, which covers their shared
    // root at {62, 58}.
    for (const auto& [tip, colour] : {std::pair{Point{16, 64}, 0x8858f0}, {{10, 42}, 0x2890e8}, {{18, 20}, 0x20b888}, {{38, 8}, 0xffb828}})
        figure.add(matter::lacquer(2), placed(strand({{62, 58}, between({62, 50}, tip, .55) - Point{-4, 12}, tip}, 16, 4)), colour);
    figure.add(matter::lacquered, placed(together({disc({95, 10}, 6), disc({103, 8}, 6), disc({110, 12}, 5), oval({112, 35}, 4.6, 8)})), 0xf02828);
    figure.add(matter::forged(metal::gold, 1.4), placed(facet("112,19 127,25 112,30")));
    figure.add(matter::cast(metal::copper), placed(blob("102,12 114,22 110,38 114,56 98,74 78,82 58,72 50,46 | 70,48 86,40 90,20")));
    figure.add(matter::forged(metal::gold, 2), placed(blob("96,54 88,68 72,68 58,54 | 78,52")), white,
               drawn(placed(together({curve("88,58 66,58"), curve("86,63 70,64")})), 0x804010, 1.2));
    figure.mark(all({painted(placed(disc({104, 22}, 3.6)), white), painted(placed(disc({105, 22}, 2.1)), 0x180808)}));
}

void weathercock(Figure& figure, double phase) {
    copperCock(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x240c08, .95});
    figure.halo({75, 58}, 72, {{0, {0xf0e0ff, .9}}, {1, {0xb090ff, 0}}});
}

void windmill(Figure& figure, double phase) {
    const Point hub{75, 64};
    // The bricks are 20 wide and odd rows start 10 further left, at x = 2 instead of 12, so the
    // joints are staggered. Ten rows of 11 fill y from 262 to 372, the foot of the tower.
    figure.add(matter::stone, facet("50,78 100,78 126,372 24,372"), along({24, 0}, {126, 0}, {0xfffaf0, 0xf0e0c8, 0xb8a088}), [](cairo_t* c) {
        painted(plate(0, 262, 150, 112), along({24, 0}, {126, 0}, {0xe06040, 0x903020}))(c);
        for (int row = 0; row < 10; row++)
            for (int i = 0; i < 7; i++) drawn(plate(12. + i * 20 - row % 2 * 10, 262. + row * 11, 20, 11), {0xffe0c0, .4}, 1)(c);
    });
    for (const double y : {134., 188.})
        figure.add(matter::lacquer(2), plate(64, y, 22, 30, 9), 0xffd860,
                   drawn(together({plate(64, y, 22, 30, 9), curve({{75, y}, {75, y + 30}}), curve({{64, y + 15}, {86, y + 15}})}), 0x2858a8, 3));
    figure.add(matter::lacquer(2), blob("56,372 | 56,324 75,304 94,324 94,372 |"), 0x2868c0, drawn(rungs("56,340 94,340", 70, 70, 3, 0), 0x143468, 1.4));
    // The boards span y from 256 to 264 and so hide the seam at 262 where the brickwork begins.
    figure.add(matter::wood, all({painted(plate(14, 256, 122, 8, 2), 0x8a5028),
                                  drawn(together({curve("16,238 134,238"), rungs("10,247 140,247", 18, 18, 10, 0)}), 0xa86830, 3.4)}));
    // The ears lean slightly outwards: at x = 14 the angle is .061 less than straight up, at x =
    // 136 it is .061 more. The sway comes on top and is the same for the whole row.
    for (const double x : {14., 26., 38., 112., 124., 136.}) wheatEar(figure, {x, 378}, -pi / 2 + (x - 75) * .001 + .1 * swing(phase), 50);
    figure.add(matter::lacquered, blob("40,92 | 44,52 75,26 106,52 110,92 |"), 0x3878e0);
    for (int i = 0; i < 4; i++) {  // sails of striped canvas, broadest at their ends
        // Sails stand a quarter turn apart, and a phase of 1 turns them by half a circle. Sail 0
        // then stands where sail 2 began, in the same colour, so the motion repeats without a
        // jump. A quarter turn would swap red and white.
        const auto placed = [&](const Shape& shape) { return turned(shape, hub, (i + 2 * phase + .5) * pi / 2); };
        const Shape sail = placed(facet("86,63 138,63 138,89 92,82"));
        figure.add(matter::cloth, sail, i % 2 ? 0xff5038 : 0xfff8ec, [&](cairo_t* c) {
            for (const double x : {97., 120.}) painted(placed(plate(x, 50, 11.5, 60)), i % 2 ? 0xfff8ec : 0xff5038)(c);
            drawn(sail, 0x7c3c18, 4)(c);
        });
        figure.add(matter::wood, placed(wire("75,64 139,64", 6.4)), 0xa86430);
    }
    // Added last, to cover the inner ends of the four spars.
    figure.add(matter::cast(metal::gold), disc(hub, 12));
}

// A whirlwind full of straw. A hen and a hat from the farm fly around it.
void hayTwister(Figure& figure, double phase) {
    const Funnel funnel{{75, 46}, 326, 46, {0xfffce8, 0xf4c468, 0x944c1c}, phase};
    const auto puffs = [&](bool front) {  // clouds of dust where the whirlwind touches the ground
        for (int i = 0; i < 7; i++) {
            // The front puffs have angles between 0 and pi, where the sine is positive, so they
            // are lower and bigger; the back puffs are higher and smaller. Before the swelling,
            // the middle one in front has y = 378 and size 14, its counterpart behind y = 362 and
            // size 6. Calling puffs before and after whirlwind closes the ring around its foot.
            const double angle = pi * (i + .5) / 7 + (front ? 0 : pi), size = 10 + 4 * std::sin(angle) + 2 * swing(phase + i * .31);
            const Point at{funnel.middleAt(1).x - std::cos(angle) * 32, 370 + std::sin(angle) * 8};
            figure.smudge(disc(at, size), around(at - Point{size * .3, size * .4}, size * 1.5, {0xfffae0, 0xf0cc88, 0xa86c38}), .8);
        }
    };
    puffs(false);
    whirlwind(figure, funnel);
    puffs(true);
    figure.outline({0x2c1020, .9}, 1.8);
    // Moves something on an ellipse around the funnel, share being its height above the ground.
    // Where the sine is -.35 or less, it counts as hidden behind the funnel and draw isn't called,
    // which is about 39 percent of the round. The callback runs at once, so it may capture locals
    // by reference.
    const auto carried = [&](double share, double offset, const std::function<void(Point, double)>& draw) {
        const double angle = fullTurn * (phase + offset), front = std::sin(angle);
        if (front > -.35) draw(funnel.middleAt(1 - share) + Point{std::cos(angle) * funnel.halfWidthAt(1 - share) * .86, 8 * front}, angle);
    };
    carried(.78, .1, [&](Point at, double angle) {  // a hen
        // The hen is designed around {0, 0}, so it has to be turned there first and moved
        // afterwards. The other order would swing it around the corner of the picture.
        const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, angle * .5), at); };
        figure.add(matter::feather, placed(blob("-18,-2 -8,-12 8,-10 18,-20 24,-12 18,4 2,12 -14,10")), 0xfffaf0);
        figure.add(matter::feather, placed(together({leaf({-4, -4}, {-20, -24}, 7), leaf({2, -4}, {-4, -28}, 7)})), 0xf0d8c0);
        figure.add(matter::wax, placed(together({disc({18, -22}, 4), disc({23, -20}, 3.4)})), 0xf02828);
        figure.add(matter::horn, placed(facet("24,-14 34,-12 24,-8")), 0xffa818);
        figure.mark(placed(disc({19, -13}, 2.4)), 0x181010);
    });
    carried(.66, .8, [&](Point at, double angle) {  // somebody's hat
        const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, angle * .7), at); };
        figure.add(matter::wood, placed(oval({0, 4}, 24, 7)), 0xf0c860);
        figure.add(matter::wood, placed(blob("-13,3 | -11,-12 0,-15 11,-12 13,3 |")), 0xffe090, drawn(placed(curve("-13,0 0,3 13,0")), 0xe02828, 4));
    });
    // Shares run from .1 to .925, so the straw is spread over nearly the whole height. Steps of
    // .37 of a round keep neighbours on different sides of the funnel.
    for (int i = 0; i < 12; i++)
        carried(.1 + i * .075, i * .37, [&](Point at, double angle) { figure.add(matter::leaf, leaf(at, polar(at, angle, 15), 4), i % 2 ? 0xffc838 : 0x78b030); });
}

}  // namespace art::slot_nellovar
