// In the hold of the wreck. The lamps of the submarine shine on what lies there.
#include "media/parts/Fittings.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Revels.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"
#include "media/slots/TriumphParts.h"

namespace art::slot_abrentil {

// One of the frames that carry the planks, seen from the stern.
static Line shipsRib(double half) {
    // Maps rib units to the stage: the lamp point is the origin and `half` the scale, so one
    // outline serves frames of each size. With half = 400 the keel node (0, .9) lies 360 below the
    // lamps.
    const auto at = [&](double x, double y, bool sharp = false) { return Node(triumphLight + Point{x, y} * half, sharp); };
    // The first corner comes again at the end, since without it the beam across the top would stop
    // in the middle at (0, -.74).
    return {at(-.8, -.66, true), at(-.98, -.2), at(-.9, .34), at(-.5, .72), at(0, .9), at(.5, .72), at(.9, .34), at(.98, -.2), at(.8, -.66, true), at(0, -.74),
            at(-.8, -.66, true)};
}

static void floodedHold(cairo_t* under) {
    Layer scene(under, triumphStage);
    filled(around(triumphLight, 640, {{0, 0xfffbd8}, {.16, 0xb0f8d0}, {.38, 0x2cb0a8}, {.66, 0x147088}, {1, 0x0c3c60}}))(scene);
    for (int plank = 0; plank < 46; plank++) {
        // 46 steps of pi / 23 make one full turn. Each seam is a wedge .01 radians wide, so it
        // grows from nothing at the lamps to about 8 units at a distance of 800.
        const double at = plank * pi / 23 + .05;
        painted(facet({triumphLight, triumphLight + dial(at - .005, 800), triumphLight + dial(at + .005, 800)}), {0x02181c, .6})(scene);
    }
    // From the farthest frame to the nearest, so that larger ones overlap smaller ones. The share
    // of dark wood rises with them, from about .3 at 170 to 1 at 560.
    for (const double half : {170., 270., 400., 560.}) {
        const Colour wood = mix(0xc87c48, 0x5c3040, half / 560);
        // The rib gets a layer of its own because its shadow is taken from that layer and has to
        // lie on the scene before the rib covers it.
        Layer rib = scene.blank();
        drawn(curve(shipsRib(half)), wood, half * .17)(rib);
        shadow(scene, rib, {0x02141c, .7}, {0, 8}, 12);
        rib.put(scene);
        // The beam is .17 of `half` wide, so this thinner curve falls just within its inner edge.
        // With half = 400 the beam begins 326 below the lamps and the line runs at 333.
        drawn(curve(shipsRib(half * .925)), {0xd8ffc8, .55}, half * .012)(scene);  // its edge towards the lamps
    }
    glowSpot(scene, triumphLight, 360, {0xd8ffc0, .25});
    Figure life(scene);
    Dice dice(5);
    // Even bubbles go left and odd ones right, 300 to 470 from the middle at x = 480, which leaves
    // the centre of the picture free.
    for (int i = 0; i < 22; i++) bubble(life, {480 + (i % 2 ? 1 : -1) * dice.between(300, 470), dice.between(40, 420)}, dice.between(4, 13));
    life.canvas.put(scene);
    motes(scene, 80, {0, 40}, {960, 600}, {0xe8ffc8, 0xffe8a0}, 4);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

// One spoke with its handle and its piece of rim. The arc spans pi / 4, an eighth of a turn, to
// match the 8 given to wheelOf; with another count the rim would show gaps or overlaps.
static void helm(cairo_t* c, int) {
    const Paint light = around({0, 0}, 68, {{0, {0xfff4c0, .5}}, {.7, {0xffe8a0, .5}}, {1, {0xffb060, .2}}});
    painted(together({plate(10, -1.8, 30, 3.6), leaf({46, 0}, {66, 0}, 4)}), light)(c);
    drawn(arc({0, 0}, 43, -pi / 8, pi / 8), light, 6)(c);
}

static void risingBubble(Figure& figure, double phase) {
    bubble(figure, {21 + 2 * swing(phase), 27}, 16 + swing(phase, 2));
    bubble(figure, {38, 11 + 2 * swing(phase)}, 7);
}

// The steel reaches 20 beyond the field and the lacquer 2, so a band 18 wide stays bare. The
// rivets run at 11, the middle of that band.
static void steelHatch(Figure& board, const Area& field) {
    board.add(matter::forged(metal::steel, 7), plate(field.grown(20), 36), 0xb8d8d0);
    board.add(matter::lacquer(4), plate(field.grown(2), 22), calm(field, 0x14585c));
    for (const Point at : placesAlong(edgeOf(field.grown(11)), 36)) rivet(board, at, 4.8, metal::copper);
}

// The cannon and the coral come first so that the sand can cover their feet. The shells' tilt
// comes from the sine of their x, which varies it by at most .3 radians without a random source.
static void seaFloor(cairo_t* c) {
    Figure floor(c, Area{-20, -40, 460, 140});
    floor.stamp(standing(coralCannon, {286, 82}, .74));
    coral(floor, {20, 40}, 60, 0xff7058, 3);
    floor.add(matter::hide, slope(58), down(20, 90, {0xf8e8b0, 0xb89468}), art::sand({.horizon = -30, .bottom = 120, .light = 0xfffce0, .shade = 0x7c5c3c}));
    for (const auto& [at, size, colour] : {std::tuple{Point{60, 66}, 22., 0xff9070u}, {{132, 74}, 16., 0xffd0e0u}, {{206, 80}, 20., 0xf8b850u},
                                           {{376, 86}, 13., 0xff90b0u}})
        scallop(floor, at, size, -pi / 2 + .3 * std::sin(at.x), colour);
    // Pressed to .62 of its height about its own centre, so that the starfish seems to lie on the
    // sand.
    floor.add(matter::hide, scaled(star({166, 68}, 5, 19, 8, .4), {166, 68}, 1, .62), 0xff6038);
    place(c, floor.canvas, 3);
}

Triumph triumph() { return {.place = floodedHold, .halo = wheelOf(8, helm), .shower = risingBubble, .board = boardOf(steelHatch, 0x04181c),
                            .ground = seaFloor}; }

}  // namespace art::slot_abrentil
