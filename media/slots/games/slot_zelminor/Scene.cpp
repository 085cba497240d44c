// The background of the reels: the square before a closed city gate at midnight. In free games the gate is open, and
// there are fireworks over the city behind it.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

static void firework(Layer& scene, Point middle, double radius, Colour colour) {
    glowSpot(scene, middle, radius * 1.6, alpha(colour, .55));
    for (int i = 0; i < 26; i++) {
        // 26 steps of pi / 13 make a full circle. Adding the radius turns fireworks of different
        // sizes differently, so they don't look like copies. The sine varies the rays between .56
        // and 1 of the radius.
        const double angle = i * pi / 13 + radius, reach = radius * (.78 + .22 * std::sin(i * 2.4));
        // A longer ray sinks further: one of 58 ends 29 lower. The strand below first runs
        // straight to .7 of its reach and then bends down to this tip.
        const Point tip = polar(middle, angle, reach) + Point{0, reach * .5};  // the firework's sparks sink
        // The rays are added as light and start fully transparent, which keeps the centre from
        // becoming a solid blot.
        added(painted(strand({middle, polar(middle, angle, reach * .7), tip}, .2, 4.4),
                      around(middle, radius * 1.3, {{0, alpha(colour, 0)}, {.8, colour}, {1, mix(colour, white, .6)}})))(scene);
        painted(star(tip, 4, 4.6, 1.4), mix(colour, white, .8))(scene);
    }
}

static void city(Layer& scene) {
    sky(scene, {0x14083c, 0x5c1478, 0xf05880, 0xffb070}, {{480, 330}, 0xffa0a0, .7}, {.colour = 0x602070, .amount = .25, .lowest = 260});
    const Colour colours[] = {0xffd040, 0xff5898, 0x58e8ff, 0x98ff70, 0xffa040};
    // The order of the points matters: the first six get a radius of 58, the last four 44, and the
    // five colours are used in turn.
    for (int i = 0; const Point at : Line("52,66 196,22 348,30 612,26 770,20 908,70 24,214 936,218 70,330 892,336"))
        firework(scene, at, i > 5 ? 44 : 58, colours[i % 5]), i++;
    Figure roofs(scene);
    // The two houses further back come first, so the nearer ones at y 446 overlap them.
    for (const Point at : Line("70,404 890,400 -10,446 970,446")) {
        roofs.add(matter::paper, plate(at.x - 50, at.y, 100, 170), 0x6c1848, [&](cairo_t* c) {
            for (double x = at.x - 38; x < at.x + 40; x += 20) painted(plate(x, at.y + 14, 12, 20, 2), 0xffd070)(c);
        });
        // The roof follows the wall and covers its upper edge.
        tiledRoof(roofs, at, 76, 34, 0x3c2868);
    }
    // The houses are gathered in a figure of their own and reach the scene here, in front of sky
    // and fireworks.
    place(scene, roofs.canvas, 2);
}

void door(Figure& figure, const Line& corners, int columns, Colour lacquer) {
    // Maps x and y from 0 to 1 onto the wing, however it slants. For the open left wing, from {0,
    // 40} and {56, 84} down to {56, 530} and {0, 570}, at(.5, 0) is {28, 62} and at(.5, 1) is {28,
    // 550}. Scratches, seams and studs all go through it and so share the perspective.
    const auto at = [&](double x, double y) { return between(between(corners[0], corners[1], x), between(corners[3], corners[2], x), y); };
    figure.add(matter::lacquer(3), facet(corners), down(60, 570, {{0, lacquer * .5}, {.4, lacquer}, {1, lacquer * .42}}), [&](cairo_t* c) {
        // A fixed seed gives the same scratches each time the scene is drawn. Both wings have
        // equal columns, so their scratches mirror each other.
        SeededRandom random(columns);
        for (int i = 0; i < columns * 60; i++) {  // scratches in the lacquer, along the grain
            const double x = random.between(0, 1), y = random.between(0, 1);
            // The lower end is held at 1, so a scratch can't run past the bottom of the wing. Two
            // of three are dark, the third is light.
            drawn(curve({at(x, y), at(x + .002, std::min(1., y + random.between(.02, .12)))}), i % 3 ? Colour(0x38040c, .35) : Colour(0xff8068, .28),
                  random.between(.6, 2.4))(c);
        }
        for (int seam = 1; seam < columns; seam++) {
            const double x = double(seam) / columns;
            drawn(curve({at(x, 0), at(x, 1)}), {0x28000c, .7}, 3)(c);
            drawn(curve({at(x, 0) + Point{2.6, 0}, at(x, 1) + Point{2.6, 0}}), {0xff9090, .3}, 1.4)(c);
        }
        drawn(facet(corners), 0xe0a030, 5)(c);
    });
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < 6; row++) {  // no studs in the lower third, so that the figures there stand out
            const Point stud = at((column + .5) / columns, (row + .5) / 9);
            // The studs shrink with the wing. The closed one, 452 wide with 9 columns, reaches the
            // limit of 12; the open one, 56 wide with 2, gets about 9, which makes it look seen
            // from the side.
            const double wide = std::min(12., distance(at(0, .5), at(1, .5)) / columns * .32), high = std::min(12., distance(at(0, 0), at(0, 1)) / 9 * .2);
            figure.smudge(oval(stud + Point{4, 6}, wide * 1.1, high * 1.1), {0x280008, .7}, 3);
            figure.add(matter::cast(metal::gold), oval(stud, wide, high));
        }
}

static void lionsHead(Figure& figure, Point middle, double size) {
    // The head is drawn in units of `size` around the origin, then scaled and moved.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    // The mirror line is x 0, so shapes must be mirrored before they are moved to their place.
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    const Matter gold = matter::cast(metal::gold);
    figure.smudge(laid(disc({.1, .16}, 1.1)), {0x200008, .75}, size * .12);
    // `laid` scales the shape but not the thickness of the metal, so that is multiplied by the
    // size here.
    figure.add(matter::forged(metal::gold, size * .08), laid(star({0, 0}, 22, 1.12, .96)));
    for (int i = 0; i < 16; i++) {
        const double angle = i * pi / 8 + .1;
        // Each lock is turned around the origin first and then pushed out to .82, so it points
        // away from the face. The face comes later and covers the inner ends.
        figure.add(gold, laid(moved(turned(crescent({0, 0}, .19, 0, .5), {0, 0}, angle), polar({0, 0}, angle, .82))));
        figure.add(gold, laid(disc(polar({0, 0}, angle, .76), .12)));
    }
    figure.add(gold, laid(blob("0,-.62 .42,-.54 .62,-.12 .5,.36 .3,.6 0,.66 -.3,.6 -.5,.36 -.62,-.12 -.42,-.54")));
    figure.add(gold, both(oval({.5, -.5}, .16, .18)));
    figure.add(gold, both(strand("0.08,-.22 .26,-.38 .5,-.28", .15, .07)));
    figure.add(matter::porcelain, both(disc({.26, -.1}, .13)), 0xfff4d0);
    // The pupils sit slightly nearer the nose and lower than the eyeballs, which gives the lion
    // its stare.
    figure.mark(both(disc({.24, -.08}, .07)), 0x500810);
    figure.add(gold, laid(together({strand("0,-.3 0,.02", .15, .22), oval({0, .08}, .2, .13), oval({-.17, .26}, .2, .15), oval({.17, .26}, .2, .15)})));
    figure.mark(laid(blob("-.36,.34 | 0,.4 .36,.34 | .24,.62 0,.68 -.24,.62")), 0x400408);
    for (const double side : {-1., 1.}) figure.add(matter::porcelain, laid(facet({{side * .26, .36}, {side * .14, .38}, {side * .2, .56}})), white);
}

// A door knocker: a lion's head with a ring in its teeth.
void doorLion(Figure& figure, Point middle, double size) {
    lionsHead(figure, middle, size);
    // The ring's top lies at .5 below the middle, inside the open mouth. The oval that follows
    // covers it between .52 and .68, so the ring seems to hang from the jaw.
    figure.add(matter::cast(metal::gold), ring(middle + Point{0, 1.02 * size}, .52 * size, .39 * size));
    figure.add(matter::cast(metal::gold), oval(middle + Point{0, .6 * size}, .26 * size, .08 * size));
}

// A golden lion that guards the gate, with one paw on a ball.
static void guardianLion(Figure& figure, Point foot) {
    const Matter gold = matter::cast(metal::gold);
    // Shapes are given from the foot, with negative y upwards. The plinth reaches 6 below that
    // point.
    const auto laid = [&](const Shape& shape) { return moved(shape, foot); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    figure.smudge(laid(plate(-46, -200, 92, 200, 40)), {0x200008, .6}, 9);
    // The colour run is not moved by `laid`, so foot.y has to be added by hand.
    figure.add(matter::lacquer(3), laid(plate(-43, -36, 86, 42, 4)), down(foot.y - 36, foot.y + 6, {0x28c0a0, 0x086858}),
               all({drawn(laid(plate(-37, -27, 74, 24, 3)), 0xffd040, 2.6), painted(laid(star({0, -15}, 4, 9, 5)), 0xffd040)}));
    figure.add(matter::forged(metal::gold, 3), laid(plate(-45, -42, 90, 10, 4)));
    figure.add(gold, both(oval({26, -66}, 16, 27)));
    figure.add(gold, both(oval({29, -46}, 14, 7)));
    figure.add(gold, laid(blob("0,-140 28,-126 28,-92 18,-50 0,-44 -18,-50 -28,-92 -28,-126")));
    figure.add(gold, both(strand("17,-118 18,-86 13,-50", 19, 15)));
    figure.add(gold, laid(oval({-13, -47}, 13, 8)));
    figure.add(matter::lacquered, laid(disc({14, -53}, 14)), 0xe01838, drawn(laid(together({star({14, -53}, 6, 10, 4), disc({14, -53}, 11.4)})), 0xffd860, 1.8));
    // This paw comes after the ball, whose top is at y -67, and therefore rests on it.
    figure.add(gold, laid(oval({13, -66}, 12, 7)));
    figure.add(matter::silk, laid(wire("-30,-122 0,-104 30,-122", 11)), 0xe01838);
    figure.add(matter::forged(metal::gold, 2), laid(disc({0, -99}, 9)));
    figure.mark(laid(together({disc({0, -97}, 2), plate(-1, -97, 2, 7)})), 0x502008);
    lionsHead(figure, foot + Point{0, -158}, 37);
}


void scene(cairo_t* under, bool open) {
    // Everything is painted on a layer of its own. Nothing reaches `under` until the last line
    // puts it there.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    if (open) {
        city(scene);
    } else {
        sky(scene, {0x1c1464, 0x7c28a0, 0xf05890}, {{480, 20}, 0xff80c0, .4}, {.colour = 0x401850, .amount = .3, .lowest = 80});
        // The closed gate begins at y 66, so stars and small fireworks are kept in the strip above
        // it.
        stars(scene, 90, 60);
        firework(scene, {52, 26}, 30, 0xffd040);
        firework(scene, {134, 14}, 22, 0x58e8ff);
        firework(scene, {800, 16}, 22, 0xff5898);
    }
    if (!open) {  // the moon above the gate's roof
        // Drawn before the gate: the beam starts at y 44 and hides the foot of the moon, which
        // reaches down to 58.
        fullMoon(scene, {884, 24}, 34, 0xfffbe8, 0xd8c8e0);
        glowSpot(scene, {884, 24}, 130, {0xfff0c0, .6});
    }
    Figure gate(scene);
    for (const double side : {-1., 1.}) {
        // Distances count from the middle at 480, so the same numbers serve both wings: x(480) is
        // 0 on the left and 960 on the right.
        const auto x = [&](double fromMiddle) { return 480 + side * fromMiddle; };
        if (open)
            door(gate, {{x(480), 40}, {x(424), 84}, {x(424), 530}, {x(480), 570}}, 2, 0xd01838);
        else
            door(gate, {{x(452), 66}, {x(0), 66}, {x(0), 570}, {x(452), 570}}, 9, 0xc81434);
        // The posts follow the wings and cover their outer edges: the left one spans -3 to 31,
        // while the closed wing begins at 28.
        gate.add(matter::lacquered, plate(x(466) - 17, 50, 34, 520), 0x18907c, drawn(rungs({{x(466), 60}, {x(466), 560}}, 34, 34, 5, .1), 0xffc840, 7));
    }
    if (!open) {
        gate.add(matter::lacquer(3), plate(-10, 44, 980, 30), 0x183c98, [](cairo_t* c) {
            for (double x = 20; x < 960; x += 40) all({painted(star({x, 59}, 4, 13, 7, 0), 0x28c0a0), painted(disc({x + 20, 59}, 5), 0xffc840)})(c);
        });
        tiledRoof(gate, {480, 50}, 372, 40, 0x1c7c88);
    }
    for (const double x : {44., 916.}) {  // a bracket for each lamp
        // Turns the bracket towards the nearer side of the picture. For the left lamp it starts at
        // x -2, just outside the edge.
        const double out = x < 480 ? -1 : 1;
        gate.add(matter::cast(metal::gold), together({wire({{x + out * 46, 88}, {x + out * 20, 82}, {x, 94}}, 6), ring({x + out * 24, 98}, 10, 5),
                disc({x, 95}, 5)}));
        paperLamp(gate, {x, 132}, 24, 0xff3020, true);
        silkTassel(gate, {x, 164}, 30, 0xffc030);
    }
    guardianLion(gate, {47, 484});
    // The same drawing as the companion for a win, so a change of pose there shows here too.
    pasted(gate, {300, 440}, {870, 344}, .68, dancerCheers);
    place(scene, gate.canvas, 3);
    // The motes come after the gate is placed, so they float in front of it. The grading follows
    // them because it must act on the finished picture.
    motes(scene, 70, {0, 0}, {960, 520}, {0xffd060, 0xff70a0}, 3.4);
    grade(scene, .15, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_zelminor
