/*
 * Draws the galleon, the cannon and the strongbox as symbols, and also the bare wreck, which the
 * background uses again. The parts of a picture are painted from back to front, and the symbols
 * put their outline on last so that it encloses everything. Movement is worked out from the phase
 * passed in, and nothing is remembered between calls, so any moment can be drawn by itself.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static void sand(Figure& figure) {
    figure.add(matter::hide, blob("8,124 | 28,112 70,116 116,110 143,124 | 75,131"), down(108, 131, {0xffe8a8, 0xc89850}));
}

// Draws the ship without sea floor or outline, so that it can also stand in another scene. The
// second argument is a distance by which the cloth shifts, not a phase: galleon passes 3 times its
// swing.
void wreck(Figure& figure, double sway) {
    // The ship is laid out upright and its parts are all turned about the same point, {75, 100}. A
    // part added without this would stand straight beside the leaning hull.
    const auto placed = [](const Shape& shape) { return turned(shape, {75, 100}, -.2); };
    figure.add(matter::wood, placed(together({wire("80,12 80,90", 5), wire("56,24 106,24", 3.4), strand("44,80 44,52", 5, 5),
                                              strand("44,53 26,36", 4, 3), wire("122,82 146,68", 3.4)})), 0x8a5428);
    // The two upper corners stay at the yard while the points of the torn lower edge take the
    // sway, so the sail swings from its fastening.
    figure.add(matter::cloth, placed(blob({{58, 26, corner}, {104, 26, corner}, {110 + sway, 46}, {106 + sway, 68, corner}, {98, 54, corner},
                                           {90 + sway, 66, corner},
                                           {82, 50, corner}, {72 + sway, 70, corner}, {66, 56, corner}, {56 + sway, 64, corner}})),
               down(20, 70, {0xfffae8, 0xd8c898}), painted(placed(together({oval({92, 38}, 4, 6, .4), oval({70, 42}, 3, 4)})), 0x1c4840));
    figure.add(matter::silk, placed(blob({{80, 10, corner}, {92, 10 + sway}, {102, 14, corner}, {80, 20, corner}})), 0xe82830);
    // Comes after the masts because the hull has to cover their feet: the main mast runs down to y
    // 90, below the deck line. The hole, the ports and the planks are painted on the surface and
    // do not change the outline.
    figure.add(matter::lacquer(4), placed(blob("12,64 | 42,68 | 44,82 | 78,86 108,82 | 110,76 | 134,74 | 124,100 106,118 | 36,118 | 20,96")),
               down(64, 122, {0xd08040, 0x8a4018, 0x40200c}),
               all({drawn(placed(together({curve("10,88 76,97 132,88"), curve("10,99 76,107 132,99")})), {0x301004, .6}, 1.4),
                    drawn(placed(curve("10,82 46,88 78,91 132,82")), 0xffc850, 3),
                    painted(placed(star({84, 104}, 7, 14, 8, .3)), 0x0c1410),
                    painted(placed(together({plate(19, 71, 6, 8, 2), plate(29, 72, 6, 8, 2), disc({50, 100}, 3.4), disc({112, 96}, 3.4)})), 0x8cffd8)}));
}

// The sand follows the wreck so that the keel seems sunk in it, and the coral follows the sand so
// that it grows in front.
void galleon(Figure& figure, double phase) {
    kelp(figure, {134, 120}, 56, 0x0c6c30, 0x7ce050, 3, swing(phase));
    wreck(figure, 3 * swing(phase, 2));
    sand(figure);
    coral(figure, {22, 124}, 28, 0xff6888, 4);
    figure.outline({0x1c1008, .95});
}

void coralCannon(Figure& figure, double phase) {
    const double shot = moment(phase, .35, .6);
    // The barrel is laid out along the x axis with its muzzle at about -62, then turned and moved
    // into place. The shot adds up to 4 to x, away from the muzzle, as the recoil. Turning after
    // moving would swing the barrel round the picture's corner.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .38), {86 + 4 * shot, 72}); };
    coral(figure, {104, 66}, 54, 0xff5878, 7, .2);
    tubeSponge(figure, {72, 56}, 30, 0xb060f0);
    figure.add(matter::lacquered, placed(together({disc({50, 0}, 8), blob("46,0 38,-21 20,-23 | -58,-15 | -58,15 | 20,23 | 38,21")})),
               down(30, 110, {0x7c94a8, 0x2c3c50}));
    // The bands taper with the barrel and stay centred on its axis. At x -36 the band runs from
    // -18.4 to 18.4, and at x 18 from -23.8 to 23.8.
    for (double x : {-36., 18.}) figure.add(matter::cast(metal::brass), placed(plate(x, -22 - x * .1, 8, 44 + x * .2, 3)));
    figure.add(matter::cast(metal::brass), placed(oval({-60, 0}, 11, 22)));
    figure.mark(placed(oval({-62, 0}, 6.4, 15)), 0x0c1014);
    figure.add(matter::wood, ring({84, 100}, 27, 19), 0xb87038);
    figure.add(matter::wood, star({84, 100}, 6, 24, 5), 0xd89050);
    rivet(figure, {84, 100}, 7, metal::brass);
    sand(figure);
    anemone(figure, {40, 122}, 22, 0xff9030, swing(phase, 2));
    scallop(figure, {122, 126}, 17, -pi / 2, 0xffd8e0);
    // The same value that drives the recoil swells the bubbles, so they burst out with the shot:
    // at its peak this one has grown from 7 to 12 and risen by 8.
    bubble(figure, {16, 28 - 8 * shot}, 7 + 5 * shot);
    bubble(figure, {36, 14}, 4 + 3 * shot);
    figure.outline({0x0c141c, .95});
}

void strongbox(Figure& figure, double phase) {
    const Point wheel{66, 70};
    figure.add(matter::cast(metal::brass), together({plate(26, 112, 18, 15, 5), plate(92, 112, 18, 15, 5), plate(116, 102, 14, 14, 5)}));
    // The side and the top are slanted faces that give the box its depth. The front plate is
    // painted over them and covers the seam.
    figure.add(matter::lacquer(3), facet("114,24 132,12 132,104 114,118"), 0x1c2c78);
    figure.add(matter::lacquer(3), facet("18,24 40,12 132,12 114,24"), 0x6c94f0);
    figure.add(matter::lacquer(5), plate(18, 22, 98, 96, 6), down(22, 118, {0x4470e0, 0x1c3490}));
    figure.add(matter::lacquer(3), plate(29, 33, 76, 74, 6), down(33, 107, {0x3058c8, 0x142468}), drawn(plate(33, 37, 68, 66, 4), 0xffd060, 1.6));
    for (double y : {42., 84.}) figure.add(matter::cast(metal::brass), plate(100, y, 10, 16, 4));
    for (Point at : Line("24,28 110,28 24,112 110,112 67,27 67,113")) rivet(figure, at, 2.6, metal::brass);
    std::vector<Shape> spokes{ring(wheel, 21, 15.5)};
    // Six spokes stand a sixth of a turn apart, and the wheel moves on by two such steps while
    // phase runs from 0 to 1. It therefore ends looking just as it began, and the loop shows no
    // jump. A factor that is not whole would break this.
    for (int i = 0; i < 6; i++) spokes.push_back(wire({wheel, polar(wheel, (i + 2 * phase) * pi / 3, 26)}, 5));
    figure.add(matter::cast(metal::gold), together(spokes));
    cabochon(figure, wheel, 7, 7, 0xf02848, metal::gold);
    for (Point at : Line("16,124 34,127 24,118")) figure.add(matter::forged(metal::gold, 2), oval(at, 11, 5));
    figure.add(matter::hide, star({122, 30}, 5, 18, 7, .3 + .15 * swing(phase, 2)), 0xff7838);
    figure.outline({0x080c28, .95});
}

}  // namespace art::slot_abrentil
