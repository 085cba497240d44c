// The bear, the wolf and the owl.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

// The coat stays close to white past the middle and turns blue towards the second point, so the
// first must be the lit end.
static Paint pelt(Point from, Point to) { return along(from, to, {{0, 0xffffff}, {.55, 0xeef6fc}, {1, 0x9cc0e4}}); }

// A paw with its pads towards the player.
static void paw(Figure& figure, Point at, double angle, double size) {
    figure.add(matter::fur, oval(at, size, size * 1.06), pelt(at - Point{size, size}, at + Point{size, size}));
    // Four toes at -.75, -.25, .25 and .75 from the paw's direction. Each claw goes in before its
    // toe, which covers the root.
    for (int i = -1; i <= 2; i++) {
        const Point toe = polar(at, angle + (i - .5) * .5, size * .98);
        figure.add(matter::horn, leaf(toe, polar(toe, angle + (i - .5) * .4, size * .55), size * .15), 0x384058);
        figure.add(matter::fur, disc(toe, size * .34), 0xf8fcff);
        figure.mark(disc(polar(at, angle + (i - .5) * .5, size * .76), size * .15), 0x586080);
    }
    figure.mark(oval(polar(at, angle, -size * .1), size * .42, size * .34, angle + pi / 2), 0x586080);
}

static void bearArm(Figure& figure, Point shoulder, Point elbow, Point hand) {
    // What minmax returns are references to its arguments, so these must be named values and not
    // temporaries. Sorting them lets the shading run downwards for a raised arm as for a hanging
    // one.
    const auto [top, foot] = std::minmax(shoulder.y, hand.y);
    const Shape arm = together({disc(shoulder, 24), strand({shoulder, between(shoulder, elbow, .5), elbow}, 46, 36), disc(elbow, 18),
                                strand({elbow, hand}, 36, 27)});
    figure.mark(drawn(arm, {0x6488b8, .6}, 4));  // a line that sets the arm off from the belly
    figure.add(matter::fur, arm, pelt({shoulder.x - 30, top}, {shoulder.x + 30, foot + 40}),
               hairs(160, {0, 10}, {150, 260}, {.colours = {0xffffff, 0x88a8c8}, .length = 8, .direction = awayFrom(shoulder)}));
    paw(figure, hand, angleOf(elbow, hand), 18);
}

static void salmon(Figure& figure, Point tail, double turn, double size) {
    // The fish is written with its tail near 0,0 and its nose at x = 88. Scaling and turning work
    // about that origin, so they must come before the move, and the tail stays in place at any
    // turn.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), tail); };
    figure.add(matter::hide, placed(together({blob("6,0 | 26,-15 52,-17 76,-9 88,0 | 76,10 52,16 26,13 |"), facet("12,0 -10,-16 -3,0 -10,16"),
                                              facet("36,-15 50,-27 60,-15")})),
               along(tail, polar(tail, turn, 90 * size), {0xff6858, 0xffa088, 0xff7868}),
               all({painted(placed(blob("8,4 40,8 84,3 | 70,20 20,20")), 0xfff0e8),
                    painted(placed(together({disc({32, -7}, 2.4), disc({44, -9}, 2), disc({56, -7}, 2.4), disc({48, -2}, 1.8)})), 0x903040),
                    painted(placed(disc({76, -2}, 3.4)), 0x281018), drawn(placed(curve("68,-8 64,0 68,8")), {0x903040, .7}, 1.8 * size)}));
}

static void bearHead(Figure& figure, double phase, double laughs) {
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc({75 + side * 31, 24}, 13), 0xf0f8ff, painted(disc({75 + side * 29, 27}, 7.4), 0xa8b8d8));
    const Paint coat = pelt({40, 16}, {112, 108});
    Clay(figure).mass(blob("75,14 104,22 116,52 110,84 75,102 40,84 34,52 46,22"), .75).swell(oval({75, 70}, 22, 20), 7)
        .finish(matter::fur, all({filled(coat), dab({75, 108}, 50, 16, {0x5088d0, .5}),
                                  hairs(300, {34, 10}, {116, 104}, {.colours = {0xffffff, 0x98b4d0}, .length = 7, .direction = awayFrom({75, 50})})}));
    for (const double side : {-1., 1.}) {
        const Point eye{75 + side * 20, 47};
        // Above .5 the eyes become laughing arcs, and the test further down draws the open pair
        // just when these are missing.
        if (laughs > .5) figure.mark(drawn(curve({eye + Point{-8, 4}, eye - Point{0, 5}, eye + Point{8, 4}}), 0x181420, 4));
        figure.mark(drawn(curve({eye + Point{-8, -12 - side}, eye + Point{0, -16}, eye + Point{8, -12 + side}}), {0x98a8c0, .9}, 3));
        figure.mark(dab({75 + side * 33, 66}, 10, 7, {0xff8098, .7}));
    }
    if (laughs <= .5) eyePair(figure, {.centre = {75, 47}, .radius = 7, .bright = 0x684830, .dark = 0x100c10, .lid = 0xf0f4f8,
                                       .closed = moment(phase, .75, .3)}, 40);
    // The lower lip drops from 6 at rest to 22 in full laughter and takes the tongue along; the
    // corners and the teeth stay.
    const double open = 6 + 16 * laughs;
    figure.mark(painted(blob({{56, 78, corner}, {75, 82}, {94, 78, corner}, {88, 80 + open}, {75, 84 + open}, {62, 80 + open}}), 0x701428,
                        all({painted(oval({75, 88 + open}, 13, 10), 0xff7088), painted(facet("61,78 67,80 64,86"), white),
                             painted(facet("89,78 83,80 86,86"), white)})));
    // Muzzle and nose come after the mouth and hide its upper edge.
    figure.add(matter::fur, blob("75,54 91,60 98,75 87,84 75,80 | 63,84 52,75 59,60"), 0xfffef8);
    figure.add(matter::gem, blob("62,61 75,57 88,61 84,70 75,74 66,70"), 0x202430);
}

static void bearBody(Figure& figure, double step) {
    const Drawing coat = hairs(700, {6, 100}, {144, 360}, {.colours = {0xffffff, 0x88a8c8}, .length = 8, .direction = awayFrom({75, 60})});
    for (const double side : {-1., 1.}) {
        // Just the foot on the side of step's sign rises: at step .5 the right sole goes from 342
        // to 327. The hip stays at 262, so the leg shortens.
        const Point sole{75 + side * 32, 342 - 30 * std::max(0., side * step)};
        figure.add(matter::fur, together({strand({{75 + side * 28, 262}, {75 + side * 34, 300}, sole - Point{0, 8}}, 56, 40), oval(sole, 31, 15)}),
                   pelt(sole - Point{36, 80}, sole + Point{36, 10}), coat);
        for (const double toe : {-16., 0., 16.}) figure.add(matter::horn, leaf(sole + Point{toe, 4}, sole + Point{toe * 1.16, 16}, 3.6), 0x384058);
    }
    figure.add(matter::fur, blob("75,96 112,104 134,130 133,176 141,236 128,284 75,300 22,284 9,236 17,176 16,130 38,104"), pelt({10, 100}, {140, 300}),
               all({dab({75, 228}, 52, 66, {0xffe8c8, .8}), dab({75, 112}, 60, 26, {0x4c84d0, .6}), coat}));
    // Seven tufts fan out over the chest, the middle one longest: its tip is at 176, the outermost
    // ones at 158.
    for (int i = -3; i <= 3; i++) lock(figure, {{75. + i * 10, 138}, {75. + i * 13, 176. - std::abs(i) * 6}, 8, i * 1.4, 0xe0ecf8, 0xffffff});
}

static void scarf(Figure& figure, double flies) {
    // The free end rises with flies: its tip is at y = 90 for 1 and at 126 for -1. It goes in
    // before the loop, which covers its start.
    const Line end{{96, 112}, {124, 122 - 6 * flies}, {146, 108 - 18 * flies}};
    figure.add(matter::cloth, strand(end, 21, 27), 0xe02840, drawn(rungs(end, 26, 32, 5, 0), white, 4));
    figure.add(matter::cloth, wire("40,100 75,116 110,100", 21), 0xf03850, drawn(rungs("42,101 75,116 108,101", 26, 26, 6, .3), white, 4));
}

// The white bear dances on his floe with his salmon, and roars with laughter.
void whiteBear(Figure& figure, double phase) {
    const double step = std::cos(2 * fullTurn * phase), laughs = pulse(phase);
    for (const auto& [corners, colour] : {std::pair{"-6,402 2,346 34,334 60,402", 0x58b8f0}, {"156,402 150,344 118,332 90,402", 0x3898e0},
                                          {"18,402 10,346 50,336 104,338 142,348 132,402", 0xa8e8ff}, {"56,402 50,352 88,342 104,402", 0xd8f8ff}})
        figure.add(matter::gem, facet(corners), colour);
    // The lean works through the lifetime of this object, so it needs a name and lasts until the
    // method ends; the floe, drawn before it, stays level.
    const Leaning body(figure, {.centre = {75, 330}, .size = 0}, .055 * step);
    bearBody(figure, step);
    scarf(figure, step);
    {
        // The head leans against the body's lean. The block ends this lean before the arms are
        // drawn.
        const Leaning head(figure, {.centre = {75, 84}, .size = 0}, -.1 * step);
        zoomed(figure, {75, 100}, {75, 112}, 1.14, [&](Figure& figure) { bearHead(figure, phase, laughs); });
    }
    // The bear has the salmon by the tail; his other paw carries its head.
    const Point left{34, 232 + 6 * step}, right{106, 243 - 8 * step};
    // The salmon is drawn between the two arms: the right paw lies under it, and the left one
    // comes last, over the tail, so that it seems to grip.
    bearArm(figure, {122, 158}, {140, 204}, right);
    salmon(figure, left + Point{-6, 4}, -.34 - .14 * step, 1.3);
    bearArm(figure, {28, 158}, {8, 200}, left);
}

void bearRoars(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        // The area must leave room for the raised arms, whose paws lie at x = -4 and 154. The arms
        // come after the head here, so they pass in front of it.
        Figure bear(c, Area{-40, -60, 230, 440});
        bearBody(bear, 0);
        scarf(bear, 1);
        bearHead(bear, 0, 1);
        bearArm(bear, {32, 142}, {0, 116}, {-4, 54});
        bearArm(bear, {118, 142}, {152, 122}, {154, 64});
        bear.canvas.put(c);
    }, {22, 34}, 1.04));
}

void silverWolf(Figure& figure, double phase) {
    const Drawing coat = hairs(420, {14, 4}, {136, 130}, {.colours = {0xffffff, 0x384058}, .length = 7, .direction = awayFrom({75, 76})});
    figure.addPair(matter::fur, turned(blob("34,52 | 30,24 36,3 | 54,16 66,36 |"), {50, 44}, -.2 * pulse(phase, 2)), 0x586480,
                   painted(turned(blob("40,46 | 39,15 | 57,36 |"), {50, 44}, -.2 * pulse(phase, 2)), 0xe8c8d0));
    // Half a ruff is given, and it starts at x = 76, one past the middle at 75, so the mirrored
    // halves overlap without a gap.
    figure.addPair(matter::fur, facet("76,34 40,38 22,56 28,60 10,78 24,80 16,98 34,98 34,114 52,112 60,126 76,131"),
                   down(34, 130, {0x7884a0, 0xc8d0e0, 0xffffff}), coat);
    figure.add(matter::fur, blob("75,24 104,34 116,64 102,92 75,108 48,92 34,64 46,34"), down(24, 90, {0x505c78, 0xa8b4c8}),
               all({painted(together({blob("34,70 56,70 68,62 70,104 46,94"), blob("116,70 94,70 82,62 80,104 104,94"),
                                      oval({59, 48}, 8, 4, .4), oval({91, 48}, 8, 4, -.4)}), 0xf8faff), coat}));
    slantedEyes(figure, {.centre = {75, 61}, .radius = 5.4, .bright = 0xffd840, .dark = 0xc87808, .lid = 0x8894b0, .rimWidth = 2,
                         .closed = pulse(phase)}, 36, .8);
    // The mouth opens with the same pulse that shuts the eyes, which makes the howl. The muzzle,
    // added next, covers its upper part.
    figure.mark(oval({75, 106}, 9, 5 + 7 * pulse(phase)), 0x481828);
    figure.add(matter::fur, blob("68,62 | 82,62 | 92,94 86,106 75,104 | 64,106 58,94"), down(62, 100, {0x8894b0, 0xffffff}));
    figure.add(matter::gem, blob("65,88 75,85 85,88 81,97 75,100 69,97"), 0x181c28);
    figure.outline({0x101428, .95});
}

void snowyOwl(Figure& figure, double phase) {
    const auto bars = [](Point from, Point to) -> Drawing {
        // The drawing runs after this call has returned, so it captures both points by value;
        // references would dangle.
        return [=](cairo_t* c) {
            for (double y = from.y; y < to.y; y += 10)
                for (double x = from.x + std::fmod(y, 7); x < to.x; x += 13) painted(leaf({x, y}, {x + 7, y}, 1.2, 2), 0x485068)(c);
        };
    };
    figure.addPair(matter::feather, turned(blob("44,54 22,66 14,96 26,122 | 46,104"), {44, 58}, .5 * pulse(phase, 2)), 0xe8f0f8, bars({4, 62}, {50, 120}));
    figure.add(matter::feather, blob("75,6 108,16 118,52 116,92 98,120 52,120 34,92 32,52 42,16"), down(6, 120, {0xffffff, 0xd0dcf0}),
               all({bars({42, 80}, {106, 116}), bars({52, 14}, {96, 20})}));
    figure.addPair(matter::feather, oval({57, 46}, 20, 21), white);
    // The .1 keeps the lids a little lowered at all times, and the remaining .9 follows the blink.
    eyePair(figure, {.centre = {75, 46}, .radius = 11, .bright = 0xffe838, .dark = 0xe89808, .lid = 0xf0f4ff, .pupil = .55, .rimWidth = 2,
                     .closed = .1 + .9 * moment(phase, .5, .35)}, 35);
    figure.add(matter::horn, blob("69,56 75,52 81,56 75,71 |"), 0x303040);
    // The branch goes in after the body and before the toes, so the owl sits behind it and grips
    // it from the front.
    figure.add(matter::wood, strand("14,126 75,122 136,126", 9, 7), 0x785038);
    figure.addPair(matter::fur, oval({61, 120}, 10, 6), white, drawn(rungs("53,124 69,124", 7, 7, 3, 0), 0x303040, 1.8));
    figure.outline({0x141c38, .95});
}

}  // namespace art::slot_jastrevin
