// The figures that cheer beside the amount won: a jester who juggles with a sun and a moon, and a laughing king.
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

constexpr Hue sunSide{0xff8070, 0xe01c34, 0x780c28}, moonSide{0x98b0ff, 0x3038d0, 0x141468}, golden{0xfff4a0, 0xffc028, 0x9c5408};

// Negative sides belong to the Moon, zero and above to the Sun. The reference stays valid, as both
// hues are constants of the namespace.
static const Hue& houseOf(double side) { return side < 0 ? moonSide : sunSide; }

// A jester's cap, one half in the Sun's colours, the other in the Moon's.
static void foolsCap(Figure& figure, const Face& him) {
    // Every measure of the cap is a multiple of the head's size, so it fits a head of another size
    // without change.
    const double u = him.size;
    for (const double side : {-1., 1.}) {
        // Mirrors x by side about the middle of the face. Points with x = 0 fall together for both
        // sides and close the seam of the hood.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.centre + Point{side * x, y} * u, sharp); };
        const Hue& cloth = houseOf(side);
        // Horn before hood: the hood covers the horn's root at {.3, -1.1}. The bell hangs just
        // below the horn's tip.
        figure.add(matter::silk, strand({at(.3, -1.1), at(1, -2), at(1.9, -1.9), at(2.2, -1)}, u * 1.1, u * .2),
                   along(at(0, -2), at(2, -1), {{0, cloth.light}, {.5, cloth.body}, {1, cloth.deep}}));
        figure.add(matter::cast(metal::gold), disc(at(2.2, -.9), u * .24));
        figure.add(matter::silk, blob({at(0, -1.5, true), at(.78, -1.36), at(1.22, -.7), at(1.24, .3), at(.9, 1, true), at(.98, .3), at(.92, -.34),
                                       at(.6, -.74), at(0, -.6, true)}),
                   along(at(0, -1.4), at(1, .8), {{0, cloth.light}, {.4, cloth.body}, {1, cloth.deep}}),
                   drawn(curve({at(.9, 1), at(.98, .3), at(.92, -.34), at(.6, -.74), at(0, -.6)}), 0xffd050, u * .16));
    }
    // The jewel waits until both halves are there, as it lies across their seam.
    cabochon(figure, onHead(him, -.12, -.84), u * .17, u * .21, 0x28d8a0, metal::gold);
}

// Everything hangs on the pose in him: legs, neck, tunic, belt, ruff, head and arms ask it for
// their places, so a change of pose moves them together. The three things he throws have fixed
// places and do not follow.
void courtJester(Figure& figure) {
    const Actor him{.face = {.centre = {88, 124}, .size = 24, .skin = 0xffc89c, .iris = 0x28a878, .eyeSize = .84, .smile = 1, .man = true, .skull = Skull::slender,
                             .nose = Nose::hooked, .chin = .14, .mood = Mood::laughing, .turn = .3, .nod = .14, .frown = -.4, .wry = .4},
                    .tilt = -.1, .hips = {.8, 4.2}, .shoulderDrop = -.5, .spineBow = -.5, .build = 1.2};
    const double u = him.u();
    // Counts from the neck in units of u, unlike him.at, which is used for places on the trunk
    // such as the belt at .9. The two scales must not be mixed up.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };
    // The legs come before the tunic, whose hem falls over them. Their toes point nearly opposite
    // ways, at .1 and at pi - .3.
    stride(figure, him, {.side = 1, .ankle = {.9, 12.2}, .toes = .1, .width = 1.4}, moonSide, golden);
    stride(figure, him, {.side = -1, .ankle = {-1.2, 12.3}, .toes = pi - .3, .width = 1.4}, sunSide, golden);
    neck(figure, him.face, him.at(0, .1).y, u);
    // The hem runs from right to left, with sharp points hanging between 5.5 and 6.2 and soft
    // hollows at 5.2 between them.
    figure.add(matter::silk, him.covering(toTheThroat, 1, 1.02, {at(1.9, 5.6, true), at(.9, 5.2), at(.5, 6.2, true), at(-.2, 5.2), at(-1, 6.1, true), at(-1.2, 5.2),
                                                                 at(-2, 5.5, true)}),
               across(him.at(-1, 0), him.at(1.2, 1), sunSide), [&](cairo_t* c) {
        // The tunic is in the Sun's cloth, and this lays the Moon's over the half from the middle
        // line to the right. The patch reaches well past the trunk, to 2.4 and 1.6, so that it
        // also takes in the hem.
        painted(blob({{him.at(0, -.2), corner}, {him.at(2.4, -.2), corner}, {him.at(2.4, 1.6), corner}, {him.at(0, 1.6), corner}}),
                across(him.at(0, 0), him.at(1.2, 1), moonSide))(c);
        // The diamonds are .2 high and .22 apart, which leaves a narrow gap between them on the
        // seam.
        for (const double y : {.32, .54, .76}) painted(facet({him.at(0, y - .1), him.at(.3, y), him.at(0, y + .1), him.at(-.3, y)}), 0xffd050)(c);
    });
    figure.add(matter::hide, wire({him.at(-1, .9), him.at(0, .95), him.at(1, .9)}, u * .26), 0xffc838);
    for (int i = 0; i < 9; i++) {
        const double angle = (i - 4) * .36;
        figure.add(matter::silk, leaf(at(0, -.1), at(std::sin(angle) * 1.7, .25 + .62 * std::cos(angle)), u * .3), i % 2 ? 0xffffff : 0xffe490);
    }
    {
        // The lean lasts as long as this object, so the braces limit it to face, beard and cap;
        // the arms after them stay upright.
        const Leaning leaning(figure, him.face, him.tilt);
        face(figure, him.face);
        beard(figure, him.face, hairHue::auburn, .2);
        foolsCap(figure, him.face);
    }
    // The sleeves take the colours of the coat, opposite to houseOf, which serves the cap.
    for (const double side : {-1., 1.})
        drawArm(figure, him, {.side = side, .hand = side < 0 ? Point{-2.5, 1} : Point{2.5, -.1}, .sleeve = .86, .flare = 1.2, .cloth = side < 0 ? sunSide : moonSide,
                              .cuff = 0xffd050});
    const SymbolArt thrown[] = {moonFace, rubyHeart, sunFace};
    constexpr Point places[] = {{28, 92}, {80, 27}, {152, 54}};
    // The two lists are read by the same index: moon left, heart at the top, sun right, turned by
    // -.3, 0 and .3. The phase of 0 keeps them still while he juggles.
    for (int i = 0; i < 3; i++) pasted(figure, {150, 134}, places[i], .4, [&](Figure& ball) { thrown[i](ball, 0); }, i * .3 - .3);
}

// Paints the king from the rays behind him to the raised cup. He has no legs, since the mantle
// reaches down to 12.6 units below the neck.
void laughingKing(Figure& figure) {
    constexpr Hue mantle{0xff8070, 0xd01c38, 0x6c0820}, amber{0xffc858, 0xe07c20, 0x8c3808};
    const Actor him{.face = {.centre = {210, 108}, .size = 25, .skin = 0xf4ac78, .blush = 0xf05038, .iris = 0xb06818, .lashes = 0x8c3c10, .eyeSize = .84,
                             .man = true, .skull = Skull::square, .nose = Nose::broad, .brows = 1.6, .mood = Mood::laughing, .turn = -.34, .nod = -.08},
                    .hips = {.1, 4.5}, .build = 1.4};
    const double u = him.u();
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };
    // Counts from the middle of the face, where at counts from the neck; rays, hair and crown use
    // this one and so stay with the head.
    const auto on = [&](double x, double y) { return him.face.centre + Point{x, y} * u; };
    sunRays(figure, on(0, -.4), u * 2.1, 16, 0);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            // Four locks on either side climb by .4 of a unit. Their tips drop by .6, .34 and .08,
            // and the topmost one rises by .18. The face comes later and covers the roots.
            const Point root = on(side * (.84 + i * .03), .5 - i * .4);
            lock(figure, {root, root + Point{side * (.5 + i * .05), .6 - i * .26} * u, u * .27, side * u * .14, amber.deep, amber.light});
        }
    figure.add(matter::silk, him.covering(toTheThroat, 1, 1.06, {at(2.1, 7), at(2.5, 12.6, true), at(-2.5, 12.6, true), at(-2.1, 7)}),
               across(him.at(-1, 0), at(1.6, 8), mantle), drawn(curve({him.at(0, 0), him.at(0, 1), at(.1, 12.6)}), 0xffd050, u * .36));
    // The fur trim lies over the lower edge of the mantle and has to follow it if the hem at 12.6
    // is moved.
    figure.add(matter::fur, wire({at(-2.46, 12.4), at(0, 12.7), at(2.46, 12.4)}, u * .7), 0xfffaf0);
    figure.add(matter::hide, wire({him.at(-1, .84), him.at(0, .9), him.at(1, .84)}, u * .32), 0xffc838);
    figure.add(matter::fur, blob({at(-1.9, .7, true), at(-1, -.1), at(0, .1), at(1, -.1), at(1.9, .7, true), at(1.3, 1.7), at(0, 2), at(-1.3, 1.7)}), 0xfffaf0,
               [&](cairo_t* c) {
        // The spots are placed in units of u, but their size of 2.2 by 4.4 is fixed and does not
        // grow with the figure.
        for (const auto& [x, y] : {std::pair{-1.3, .9}, {-.6, 1.4}, {.6, 1.4}, {1.3, .9}, {-1., 1.5}, {1., 1.5}, {0., 1.7}}) painted(oval(at(x, y), 2.2, 4.4), 0x201020)(c);
    });
    // The king's hand lies on his belly, since he laughs so much.
    drawArm(figure, him, {.side = 1, .hand = {.9, 3.5}, .sleeve = .9, .flare = 1.3, .cloth = mantle, .cuff = 0xfffaf0, .thumb = 1});
    // Face and beard follow the mantle, the fur and the arm on the belly, so that the beard falls
    // over them.
    face(figure, him.face);
    beard(figure, him.face, amber, 1.1);
    // The crown is drawn about the middle of its own base, in units of u. It is scaled and tilted
    // there and moved to the brow last; turned after the move, it would swing away from the head.
    // The gems take the same way and keep their places on it.
    const auto worn = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, u, u), {0, 0}, .06), on(-.04, -.62)); };
    figure.add(matter::forged(metal::gold, 3), worn(facet("-1.1,0 -1.36,-1.2 -.76,-.66 -.6,-1.5 -.24,-.8 0,-1.74 .24,-.8 .6,-1.5 .76,-.66 1.36,-1.2 1.1,0 0,.2")));
    for (const double x : {-.62, 0., .62}) figure.add(matter::gem, worn(disc({x, -.24}, x == 0 ? .2 : .15)), 0xe01c38);
    // The pose is kept because it is used twice: it tells where the hand will be, and at the end
    // it draws the arm over the stem, so that the fingers close round the cup.
    const ArmPose toasts{.side = -1, .hand = {-2.4, -.2}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.3, .cloth = mantle, .cuff = 0xfffaf0};
    const Point hand = gripOf(him, toasts);
    // The cup is measured from the hand. Its stem runs from 28 above the grip to 12 below it, so
    // it passes through the fist wherever the arm is put.
    const auto cup = [&](const Shape& shape) { return moved(shape, hand - Point{0, 12}); };
    figure.add(matter::cast(metal::gold), cup(together({blob("-16,-46 | 16,-46 | 13,-24 0,-14 -13,-24 |"), wire("0,-16 0,24", 6), oval({0, 26}, 12, 4)})));
    figure.mark(cup(oval({0, -45}, 13.6, 3.6)), 0x8c1030);
    drawArm(figure, him, toasts);
}

// Neither figure is moved or mirrored here, as their own poses do that work: the jester's face is
// at x 88 with a turn of .3, the king's at 210 with -.34, so they turn towards opposite sides.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(courtJester, 0x1c0c30);
    look.companion = cheering(laughingKing, 0x3c0c04);
}

}  // namespace art::slot_mornavelle
