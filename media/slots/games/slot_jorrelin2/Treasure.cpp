/*
 * Paints a treasure chest, the smuggler who guards it, a dagger and a map, both as symbols and as
 * larger figures for a win. The smuggler is described once as a face and then drawn in units of
 * that face's size, so the same man fits into the small symbol and the large figure. The larger
 * chest scene reuses the dagger and a chest that can be drawn at any size. Parts are laid from
 * back to front, and the order hides the joins: gold covers the shoulders, and the boards cover
 * the gold.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// The chest, seen from a corner, with its round lid ajar.
void hoard(Figure& figure, Point foot, double size) {
    // The chest has its own coordinates with the origin at its foot. It is scaled about that
    // origin before it is moved; the other way round, the size would shift the foot as well.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Matter bands = matter::forged(metal::gold, 2 * size);
    // One drawing of the seams serves both walls and the lid. Line widths and the depth of the
    // metal do not pass through the placing function, so they are multiplied by the size
    // separately.
    const Drawing planks = drawn(placed(together({curve("-60,-34 | 22,-26 | 60,-42 |"), curve("-60,-20 | 22,-12 | 60,-28 |"),
                                                  curve("-56,-76 24,-74"), curve("-50,-88 30,-87")})), {0x1c0804, .7}, 1.4 * size);
    figure.mark(placed(facet("-56,-66 22,-62 58,-64 58,-54 22,-38 -58,-46")), 0xfff8c0);
    // The sine of x gives each coin a tilt that looks random but never changes. The second row
    // sits on the upper edge of the walls, which are added next and hide its lower half.
    for (const Point at : Line("-48,-50 -34,-53 -20,-51 -6,-52 8,-49 24,-50 38,-54 50,-57 -40,-46 -24,-45 -10,-44 16,-42 32,-46"))
        figure.add(matter::forged(metal::gold, 2 * size), placed(oval(at, 8, 5, std::sin(at.x))));
    figure.add(matter::lacquer(3), placed(facet("22,-40 58,-56 55,-14 21,3")), 0x4c200c, planks);
    figure.add(matter::lacquer(3), placed(facet("-58,-47 22,-40 21,3 -55,-6")), 0x8c481c, planks);
    figure.add(matter::lacquer(3), placed(blob("22,-62 | 26,-86 42,-97 55,-84 58,-62 |")), 0x5c2810);
    figure.add(matter::lacquer(5), placed(blob("-58,-64 | -52,-88 -36,-99 | 42,-97 | 27,-86 22,-62 |")), 0xa85c28, planks);
    figure.add(bands, placed(together({wire("-57,-64 | 22,-62 | 58,-62", 6), wire("-57,-45 | 22,-38 | 57,-54", 6),
                                       wire("-54,-7 | 21,1 | 54,-15", 6), wire("22,-38 21,1", 7), wire("-56,-45 -54,-7", 6),
                                       wire("-56,-64 -50,-87 -36,-97", 6), wire("22,-62 27,-86 42,-96 54,-84 57,-62", 6), wire("-18,-63 -13,-86 2,-97", 7)})));
    figure.add(matter::forged(metal::gold, 2 * size), placed(blob("-29,-42 | -5,-40 | -6,-22 -17,-13 | -28,-24")));
    figure.mark(placed(together({disc({-17, -31}, 3.4), wire("-17,-30 -17,-22", 3)})), 0xfff8c0);
    // A glow takes a point and a radius, so both are converted by hand. For a foot at {204, 320}
    // and size 1.5 the centre is {195, 239} and the radius 84.
    figure.shine(foot + Point{-6, -54} * size, 56 * size, {0xffd860, .5});
}

void smugglersHead(Figure& figure, const Face& him, double phase) {
    const auto at = [&](double x, double y) { return onHead(him, x, y); };
    const double u = him.size;
    // This object is not used again, but it must keep its name and stay ahead of the drawing: it
    // lives until the method returns, and a nameless one would be gone at once.
    const Leaning head(figure, him, .07 * std::cos(fullTurn * phase));
    // The ears come before the face, which then covers their inner halves.
    for (const double side : {-1., 1.}) figure.add(matter::skin, oval(him.centre + Point{side, .1} * u, u * .2, u * .3), him.skin);
    face(figure, him);
    for (int i = 0; i < 11; i++) {  // a grey beard, around his grin
        // Runs from -1 at one cheek over 0 at the chin to 1 at the other. The term 1 - out * out
        // makes the beard longest in the middle: the tip hangs 2.1 head sizes below the centre
        // there, but 1.25 at the cheeks. The bend changes sign with the side, so the locks curl in
        // mirror image.
        const double out = i / 5. - 1;
        lock(figure, {at(out * .86, .55 + .62 * (1 - out * out)), him.centre + Point{out * 1.1, 1.25 + .85 * (1 - out * out)} * u, u * .24, out * -4,
                      0x8c88a0, 0xf4f0fc});
    }
    for (const double side : {-1., 1.}) lock(figure, {at(side * .06, .56), at(side * .78, .66), u * .12, side * -4, 0xc8c4d8, 0xffffff});
    figure.add(matter::silk, blob({{at(-1.12, -.42), corner}, at(-1, -1.1), at(0, -1.56), at(1, -1.1), {at(1.12, -.42), corner}, at(0, -.66)}),
               down(at(0, -1.5).y, at(0, -.4).y, {0xff5c50, 0xa81424}), [&](cairo_t* c) {
        // The dots are listed in head units and go through the same conversion as the cloth, so
        // they follow the head when it turns.
        for (const Point dot : Line("-.7,-.8 -.25,-.95 .25,-1 .7,-.85 -.45,-1.25 .1,-1.35 .5,-1.2")) painted(disc(at(dot.x, dot.y), u * .08), 0xfff4e0)(c);
    });
    figure.mark(wire({at(-1.08, -.44), at(.4, -.1), at(1.04, .2)}, u * .09), 0x181018);
    figure.add(matter::hide, oval(at(.45, -.04), u * .33, u * .28), 0x241820);
    // The ear ends at .1 + .3 = .4 head sizes below the centre and the ring starts at .52 - .2 =
    // .32, so the ring hangs through the lobe.
    figure.add(matter::cast(metal::gold), ring(him.centre + Point{-1.08, .52} * u, u * .2, u * .12));
}

// Place, size and turn are left to the caller; the rest is fixed, so that he is the same man
// everywhere. The named fields must keep the order in which Face declares them.
Face smuggler(Point centre, double size, double turn) {
    return {.centre = centre, .size = size, .skin = 0xe09c70, .blush = 0xe85840, .iris = 0x3880d0, .lashes = 0xb8b0c8, .eyeSize = 1.1, .smile = 1, .man = true,
            .skull = Skull::round, .nose = Nose::broad, .jaw = 1.15, .mouth = 1.15, .mood = Mood::sly, .turn = turn};
}

// The smuggler who owns the chest looks out of the gold in it.
void glowingChest(Figure& figure, double phase) {
    const auto front = [](const Shape& shape) { return moved(shape, {75, 110}); };
    // Subtracted from y, this lifts the head, the shoulders and the cloth together. The lower
    // corners of the cloth do not take part, so no gap opens above the gold as he rises.
    const double rise = 3 * pulse(phase, 2);
    figure.add(matter::lacquer(4), blob("16,74 | 20,30 34,14 | 116,14 | 130,30 134,74 |"), down(14, 74, {0x7c3c18, 0x2c0c08}));
    figure.add(matter::cast(metal::gold), drawn(curve("17,74 | 21,31 35,16 | 115,16 | 129,31 133,74"), white, 6));
    figure.mark(dab({75, 66}, 54, 40, {0xffd860, .9}));
    figure.add(matter::cloth, blob({{34, 96, corner}, {42, 74 - rise}, {75, 68 - rise}, {108, 74 - rise}, {116, 96, corner}}), 0x2858a8);
    // The smuggler's shoulders, in a striped shirt, above the gold.
    figure.add(matter::cloth, blob({{24, 92, corner}, {34, 72 - rise}, {58, 64 - rise}, {92, 64 - rise}, {116, 72 - rise}, {126, 92, corner}}),
               down(64, 92, {0x4c80d8, 0x183c80}));
    smugglersHead(figure, smuggler({75, 42 - rise}, 27, glance(.3, phase)), phase);
    // The coins must follow the head. His beard hangs down to about 42 + 2.1 * 27 = 98.7, and the
    // coins, then the front board from y 84 on, make him look sunk in the gold.
    for (const Point at : Line("22,78 36,74 50,80 100,80 114,74 128,78 30,86 46,87 62,88 78,89 94,88 110,87 122,86"))
        figure.add(matter::forged(metal::gold, 2), oval(at, 9, 6, std::sin(at.x)));
    figure.add(matter::lacquer(4), front(facet("-62,-26 62,-26 56,12 -56,12")), down(84, 122, {0xc87434, 0x6c3010}));
    figure.add(matter::forged(metal::gold, 2), front(together({plate(-64, -28, 128, 8, 3), plate(-40, -26, 9, 40), plate(31, -26, 9, 40)})));
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x140828, .95});
    figure.halo({75, 56}, 78, {{0, {0xffd860, 1}}, {.5, {0xffc040, .8}}, {1, {0xffb030, 0}}});
}

// By lantern light the smuggler makes sure that the gold is real.
void smugglerCheers(Figure& figure) {
    Cheerer him{.face = smuggler({92, 128}, 36, .34), .cloth = {0x70a8f0, 0x2858a8, 0x0c2050}, .cuff = 0xffc850, .dress = [](cairo_t* c) {
                     // Each stripe is 13 high in a step of 26, so blue and white are equally wide.
                     // The last one starts at 332, just above the end of the trunk at 340.
                     for (double y = 176; y < 340; y += 26) painted(plate(54, y, 76, 13), 0xf8f4ff)(c);
                     drawn(together({curve("56,168 62,240 54,340"), curve("128,168 122,240 130,340")}), 0xffc850, 5)(c);
                 }};
    trunk(figure, him, 340, him.dress);
    smugglersHead(figure, him.face, 0);
    const Point elbow{-2.1, 2.4}, wrist{-1.9, .9};
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    // The lantern's place is worked out from the same elbow and wrist as the arm, so it stays in
    // the fist when the arm is moved.
    slot_jorrelin::sternLantern(figure, gripOf(him, elbow, wrist) + Point{0, 60}, 60);
    // This arm is drawn without a hand, because the fingers have to lie over the coin: first the
    // arm, then the coin, then the pinching hand. The wrist is repeated in the next line in head
    // sizes, here {162.2, 214.4}, and the two must agree.
    raisedArm(figure, him, 1, {2.3, 3.6}, {1.95, 2.4}, Palm::none);
    const Point hand = him.face.centre + Point{1.95, 2.4} * him.face.size;
    starCoin(figure.canvas, hand + Point{-16, -58}, 22, {.35, .6, 0});
    figure.add(matter::skin, pinch({hand, -1.75, 48, him.face.skin, -1}));
    figure.mark(star(hand + Point{-4, -74}, 4, 17, 3), white);
}

// The chest has burst open and overflows with gold.
void chestOverflows(Figure& figure) {
    // The sine and the remainders scatter the coins without chance, so the burst looks the same
    // each time. The distance cannot fall below 70 - 46 = 24, and the radii go through 13, 15.5,
    // 18 and 20.5. The chest follows and covers the coins that lie behind it.
    for (int i = 0; i < 12; i++) starCoin(figure.canvas, Point{208, 196} + dial(-1 + i * .17, 70 + 46 * std::sin(i * 2.3) + i % 3 * 18),
                                          13 + i % 4 * 2.5, {.3 + i * .31, i * 1.3, i * .7});
    hoard(figure, {204, 320}, 1.5);
    figure.lamp({208, 150}, 130, {0xffc860, .3});
    pasted(figure, {150, 134}, {145, 283}, .7, [](Figure& blade) { dagger(blade, 0); });
}

void dagger(Figure& figure, double) {
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.72), {58, 82}); };
    // Does for a single point what the function above does for a shape: so far along the blade, so
    // far across it. Both hold the same angle and centre and must change together, or the stones
    // leave their settings. The beads at (14, -32) and (-14, 32), for example, sit on the ends of
    // the guard.
    const auto at = [](double along, double aside) { return polar(polar({58, 82}, -.72, along), pi / 2 - .72, aside); };
    figure.add(matter::chased(metal::silver, 12), placed(blob("0,-12 | 34,-10 70,-12 108,-4 | 80,14 40,17 0,12 |")));
    figure.mark(drawn(placed(curve("8,0 40,2 72,0")), {0x4868b0, .7}, 2.4));
    figure.add(matter::silk, placed(plate(-42, -9, 42, 18, 7)), 0xc81840, drawn(placed(rungs("-42,0 0,0", 22, 22, 5, .4)), 0xffd060, 2));
    figure.add(matter::cast(metal::gold), placed(together({wire("14,-32 2,-24 0,0 -2,24 -14,32", 9), disc({14, -32}, 7), disc({-14, 32}, 7)})));
    cabochon(figure, at(0, 0), 11, 11, 0x18d880, metal::gold);
    cabochon(figure, at(-48, 0), 12, 12, 0xf82050, metal::gold);
    for (const double side : {-1., 1.}) bead(figure, at(-side * 14, side * 32), 4, 0x38a8ff);
    figure.outline({0x0c1028, .95});
    figure.mark(star(at(66, -11), 4, 14, 2.4), white);
}

void tornMap(Figure& figure, double) {
    const Shape sheet = facet("22,16 56,11 62,22 68,12 128,16 126,44 133,52 124,60 131,76 120,84 126,96 112,104 114,118 80,121 74,110 68,122 22,118");
    figure.add(matter::paper, sheet, around({72, 62}, 76, {0xfff4d0, 0xf0d090, 0xc08840}), [&](cairo_t* c) {
        const Shape isle = blob("46,40 70,32 92,42 112,40 112,66 100,78 104,100 80,98 60,106 44,92 54,70");
        // The wide blue line is centred on the coast, and the green laid over it hides the inner
        // half, which leaves 6.5 units of shallow water outside.
        drawn(isle, {0x48b0c8, .7}, 13)(c);
        painted(isle, 0x98c060)(c);
        drawn(isle, 0x6a4820, 1.6)(c);
        for (const Point peak : Line("66,42 78,46 57,48")) painted(facet({peak, peak + Point{8, 13}, peak + Point{-8, 13}}), 0x7a5428)(c);
        for (const Point step : placesAlong("54,94 68,88 66,74 80,72 88,64", 7)) painted(disc(step, 1.9), 0x6a1810)(c);
        drawn(together({curve("88,50 104,66"), curve("104,50 88,66")}), 0xe01820, 5.4)(c);
        painted(star({42, 28}, 4, 11, 3), 0x7a3818)(c);
        drawn(sheet, {0x6a3410, .7}, 4)(c);
    });
    figure.add(matter::cloth, plate(12, 8, 19, 118, 6), 0xf8dca0);
    figure.add(matter::silk, together({plate(10, 62, 23, 8, 2), strand("20,68 12,84 14,96", 6, 4)}), 0xd82030);
    figure.outline({0x301404, .95});
}

}  // namespace art::slot_jorrelin2
