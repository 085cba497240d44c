// Guests of a masked ball.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// A half mask whose middle is `at`.
static void halfMask(Figure& p, Point at, double size, double lean, const Hue& enamel) {
    // Scaling and turning happen about the origin, before the move; that keeps the middle of the
    // mask on `at` whatever its size and lean.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    // Gives single points in the same leaning frame as laid, so the enamel's shading tilts with
    // the mask. With a size of 53 and no lean, on(1, .5) is `at` plus 53,26.5.
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    p.add(matter::enamel, laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")),
          across(on(-1, -.5), on(1, .5), enamel));
    p.add(matter::cast(metal::gold), drawn(laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")), white,
                                           size * .12));
    // The eye holes are dark ovals painted on the enamel, not openings. Whoever wears the mask
    // needs eyes drawn after it, or they stay hidden beneath it.
    for (const double side : {-1., 1.}) p.mark(laid(oval({side * .56, -.02}, .28, .15, side * .2)), 0x180a28);
    p.add(matter::gem, laid(facet("0,-.5 .12,-.3 0,-.08 -.12,-.3")), 0xff3a6a);
}

// A ball gown from the throat to the floor: a narrow waist with a sash, and a skirt whose hem is `skirt`.
static void ballGown(Figure& p, const Actor& her, const Hue& silk, const Line& skirt, Point swing) {
    // The middle entry of the hem, moved 30 to the right, is where the shading of the silk ends,
    // so `skirt` must not be empty. Of twelve points it takes the seventh.
    p.add(matter::silk, her.covering(toTheThroat, 1.1, 1.04, skirt), across(her.at(-1, .2), skirt[skirt.size() / 2] + Point{30, 0}, silk), [&](cairo_t* c) {
        for (const LinePoint& hem : skirt) {  // folds fan out from the waist
            // Squeezes the hem into the waist: a hem point 90 to the right of her middle starts
            // its fold at 1 in body widths, one 45 away at .5. `swing` pushes the middle of the
            // fold aside, which bends it as she turns.
            const Point waist = her.at((hem.x - her.at(0, .7).x) / 90, .72), middle = between(waist, hem, .5) + swing;
            drawn(curve({waist, middle, hem}), alpha(silk.deep, .6), 7)(c);
            // Runs beside the dark stroke, 4 away at the waist and 10 at the hem, so each fold has
            // a lit edge that widens downwards.
            drawn(curve({waist + Point{4, 0}, middle + Point{8, 0}, hem + Point{10, 0}}), alpha(silk.light, .6), 4)(c);
        }
    });
    ruffle(p, {her.at(-1.1, .2), her.at(-.4, .2), her.at(0, .27), her.at(.4, .2), her.at(1.1, .2)}, 8, silk.light);
    p.add(matter::cast(metal::gold), strand({her.at(-1.04, .66), her.at(0, .72), her.at(1.04, .66)}, 6, 6));
}

// A lady who whirls, with her mask held aside.
void maskedLady(Figure& p) {
    constexpr Hue gown{0xffc8e0, 0xf0458c, 0x7a0c48}, enamel{0x8ad0ff, 0x1c5ad8, 0x0c1c6a};
    constexpr Colour glove = 0x3a58e0;
    const Actor who{.face = {.centre = {8, -344}, .size = 28, .skin = 0xffcfae, .lips = 0xe01c48, .iris = 0x2a8ae0, .lidColour = 0x4a5ad0, .eyeSize = .9,
                             .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::sly, .turn = .25, .wing = 1.7},
                    .hair = {hairHue::blonde, Haircut::bun, .3}, .tilt = .2, .hips = {-1.1, 4.1}, .shoulderDrop = .4, .spineBow = -.4, .build = 1.08};
    // Runs from the right end of the waist along the hem to the left end. The petticoat below
    // copies these points by hand and has to follow when they change.
    const Line skirt{{46, -150}, {92, -104}, {126, -78, corner}, {104, -44}, {70, -52}, {36, -30}, {2, -42}, {-36, -26}, {-70, -46}, {-110, -60, corner}, {-92, -112}, {-76, -150}};
    shoe(p, {34, -16}, .2, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    shoe(p, {-44, -14}, pi - .5, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    // Between its ends the ruffle starts 6 above the hem, for example at -58 where the skirt has
    // -52. The gown comes later and covers that upper edge, so only the frill peeps out.
    ruffle(p, {{118, -76}, {100, -50}, {68, -58}, {36, -36}, {2, -48}, {-36, -32}, {-70, -52}, {-102, -60}}, 26, white);  // the lady's petticoat
    // Both ends start at one point and drift apart, by 18, 24 and then 28. They are drawn before
    // the body and gown, which hide the knot.
    for (const double side : {-1., 1.})  // the sash flies from her waist
        ribbon(p, {who.at(-.8, .7), who.at(-1, .7) + Point{-24, 8 + side * 9}, who.at(-1, .7) + Point{-44, -4 + side * 12}, who.at(-1, .7) + Point{-62, 12 + side * 14}}, 14, 0x3a58e0);
    body(p, who);
    ballGown(p, who, gown, skirt, {-14, 8});
    ribbon(p, {who.at(-1.03, .66), who.at(0, .74), who.at(1.03, .66)}, 14, 0x3a58e0);
    for (const Point at : placesAlong({who.at(-.44, -.04), who.at(0, .13), who.at(.44, -.04)}, 8)) pearl(p, at, 3.6);
    drawArm(p, who, {.side = 1, .hand = {3.1, .6}, .turn = -.4, .sleeve = .4, .cloth = gown, .thumb = -1, .glove = glove, .length = 1.1});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .7), 5, 0x2a8aff);
        // The middle rose sits .16 higher than its neighbours, at -1.36 against -1.2, so the three
        // follow the curve of the head.
        for (int i = -1; i <= 1; ++i) rose(p, at(-.7 + i * .3, -1.2 - (1 - i * i) * .16), 8, 0xff5a8a, i);
    });
    // The lady holds the mask beside her face.
    const ArmPose hold{.side = -1, .hand = {-2.4, -1}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove};
    const Point grip = gripOf(who, hold), mask = grip + Point{8, -50};
    // Starts 20 below the grip, so the stick shows on both sides of the fist.
    p.add(matter::cast(metal::gold), wire({grip + Point{0, 20}, mask + Point{-16, 6}}, 5));
    // The plumes fan out from 26 left and 58 up to 66 left and 14 up. They share a root that lies
    // under the mask, so they must be added before it.
    for (int i = 0; i < 5; ++i)
        feather(p, {mask + Point{-22, 0}, mask + Point{-26 - i * 10., -58 + i * 11.}, 6.4, enamel.deep, i % 2 ? white : enamel.light, -4});
    halfMask(p, mask, 27, -.3, enamel);
    // Drawn after the stick, so that the fingers close over it.
    drawArm(p, who, hold);
}

namespace courtier {

constexpr Hue coat{0xffc070, 0xf07a1c, 0x8a2c08}, sock{0x8a5a4a, 0x4a2420, 0x1c0a0c}, cloak{0x8af0d8, 0x0c9a88, 0x033a44}, snow{white, 0xfff4e8, 0xc8a8a0};

void face(Figure& p) {
    const Point brow{0, -296};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(brow + Point{x, y}, sharp); };
    for (const double side : {-1., 1.}) {
        // `in` shrinks the ear towards its middle. With 10 the tip drops from -118 to -96 and the
        // inner corner goes from 14,-34 to 24,-24, which leaves a rim of coat around the pale
        // inside.
        const auto ear = [&](double in) {
            return blob({at(side * (14 + in), -34 + in, corner), at(side * (32 + in * .3), -84 + in * 1.4), at(side * 56, -118 + in * 2.2, corner), at(side * (72 - in * .6), -70 + in), at(side * (66 - in), -16 + in * .4, corner)});
        };
        p.add(matter::fur, ear(0), lit(at(side * 44, -70), 54, coat), all({painted(blob({at(side * 40, -96, corner), at(side * 56, -122, corner), at(side * 68, -90, corner), at(side * 54, -84)}), sock.deep)}));
        p.add(matter::fur, ear(10), lit(at(side * 44, -60), 50, {0xffe0c8, 0xf0a080, 0xa04a40}));
    }
    // The fox's cheeks end in tufts.
    Clay(p).mass(blob({at(0, -60), at(40, -52), at(62, -18), at(70, 18), at(96, 34, corner), at(72, 42), at(78, 56, corner), at(50, 56), at(22, 68), at(0, 72),
                       at(-22, 68), at(-50, 56), at(-78, 56, corner), at(-72, 42), at(-96, 34, corner), at(-70, 18), at(-62, -18), at(-40, -52)}), .7)
        .mass(blob({at(-22, -6), at(22, -6), at(30, 34), at(16, 56), at(-16, 56), at(-30, 34)}), .8)
        .finish(matter::fur, all({filled(lit(at(-6, -6), 84, coat)),
                                  painted(blob({at(0, 24), at(26, 26), at(50, 30), at(74, 36), at(104, 36), at(80, 74), at(0, 84), at(-80, 74), at(-104, 36), at(-74, 36), at(-50, 30), at(-26, 26)}), snow.body),
                                  painted(blob({at(-15, -10), at(15, -10), at(19, 20), at(0, 30), at(-19, 20)}), coat.body)}));
    // The eyes come after the mask and must sit on its painted holes: these lie .56 * 53 = 29.7
    // from the middle, the eyes 29. Change the size and both need moving.
    halfMask(p, at(0, -8), 53, 0, {0xa8b8ff, 0x3a48d0, 0x10145c});
    for (const double side : {-1., 1.})
        merryEye(p, {.at = at(side * 29, -9), .size = 14.5, .iris = 0x2a9a3a, .lid = coat.body, .gaze = {-.14, .04}, .hooded = .08, .lean = side * .16});
    laugh(p, {.lip = {at(-26, 38), at(-13, 45), at(0, 38), at(13, 45), at(26, 38)}, .depth = 20, .teeth = .1});
    p.add(matter::wax, blob({at(-14, 19, corner), at(0, 14), at(14, 19, corner), at(6, 32), at(-6, 32)}), lit(at(0, 20), 15, {0x9a7a8a, 0x2a1420, 0x0c060a}));
}

void brush(Figure& p) {
    const Shape tail = blob("30,-40 | 56,-2 98,-4 126,-44 134,-110 124,-168 98,-216 | 90,-176 70,-130 54,-90 30,-70 |");
    // The snow patch has a jagged lower edge and reaches beyond the tail, up to -240 where the
    // tail ends at -216, so no coat colour is left at the tip.
    Clay(p).mass(tail, .85).finish(matter::fur, all({filled(lit({92, -90}, 100, coat)), painted(blob("60,-152 | 84,-150 92,-132 | 104,-150 112,-130 | 124,-146 150,-130 | 150,-240 60,-240 |"), snow.body)}));
}

}  // namespace courtier

namespace courtier {

constexpr Hue velvet{0xb088ff, 0x5a34c8, 0x1c0c5a}, lining{0xff9ac0, 0xd83a78, 0x6a0c3c}, breeches{0xfff8e0, 0xf0d8a0, 0xa07838};

// A cape that hangs from the shoulders and is open at the front.
void cape(Figure& p) {
    // The lining spans the whole back and comes first; the two halves of the cape then cover its
    // sides and leave it visible in the middle.
    p.add(matter::silk, blob("-40,-236 40,-236 | 78,-150 88,-26 | 40,-16 0,-22 -40,-16 | -88,-26 -78,-150"), across({-80, -100}, {80, -60}, lining),
          folds({0, -320}, .5, 330, 9, alpha(lining.deep, .7), {0, 0}));
    for (const double side : {-1., 1.}) {
        const Shape half = blob({{side * 30, -238, corner}, {side * 66, -226}, {side * 88, -150}, {side * 102, -22, corner}, {side * 82, -10}, {side * 58, -20, corner},
                                 {side * 62, -130}});
        p.add(matter::silk, half, across({side * 76 - 30, -150}, {side * 76 + 30, -120}, cloak),
              folds({side * 40, -330}, .3, 330, 7, alpha(cloak.deep, .7), alpha(cloak.light, .5)));
        // The trim follows the same lower corners as `half` and then climbs its inner edge, so
        // both lists change together.
        p.add(matter::cast(metal::gold), strand({{side * 102, -22}, {side * 82, -10}, {side * 58, -20}, {side * 63, -130}}, 6, 5));
    }
}

void legs(Figure& p) {
    for (const double side : {-1., 1.}) {
        const auto at = [side](double x, double y, bool sharp = false) { return LinePoint({side * x, y}, sharp); };
        // Boots come before breeches, whose lower edge at -62 laps over the boot tops at -66; the
        // gold band then hides the seam. Outlines are mirrored by `side`, but the light is moved 8
        // to the left on both legs, so it falls from one direction.
        p.add(matter::wax, blob({at(16, -66, corner), at(42, -68, corner), at(42, -26), at(64, -10), at(60, 0), at(16, 0), at(14, -20)}),
              lit({side * 30 - 8, -50}, 50, {0xa87a60, 0x5a2c24, 0x240c10}));
        p.add(matter::cloth, blob({at(0, -126, corner), at(50, -126), at(54, -92), at(42, -62, corner), at(16, -62, corner), at(10, -88), at(0, -104, corner)}),
              lit({side * 28 - 10, -104}, 46, breeches));
        p.add(matter::cast(metal::gold), strand({at(14, -64), at(29, -59), at(44, -65)}, 6, 6));
    }
}

void doublet(Figure& p) {
    p.add(matter::cloth, blob("-48,-240 48,-240 | 62,-196 50,-150 | 62,-104 | 30,-94 0,-104 -30,-94 | -62,-104 | -50,-150 -62,-196"), lit({-16, -190}, 110, velvet),
          all({drawn(curve("-30,-142 -36,-98"), alpha(velvet.deep, .8), 3), drawn(curve("30,-142 36,-98"), alpha(velvet.deep, .8), 3)}));
    p.add(matter::cast(metal::gold), strand({{-60, -104}, {-30, -95}, {0, -105}, {30, -95}, {60, -104}}, 5, 5));
    // The jump from -168 to -132 leaves room for the sash and its stone at -146.
    for (const double y : {-200., -184., -168., -132., -117.}) {
        p.mark(drawn(curve({{-22, y - 3}, {0, y}, {22, y - 3}}), 0xffd050, 4));
        pearl(p, {0, y}, 4);
    }
    p.add(matter::silk, strand({{-51, -152}, {0, -144}, {51, -152}}, 13, 13), lining.body);
    cabochon(p, {0, -146}, 9, 9, 0x2ad8c0, metal::gold);
}

}  // namespace courtier

// A fox at a masked ball, who greets the other guests.
void maskedFox(Figure& p) {
    using namespace courtier;
    // The order runs from back to front: tail, cape, legs, doublet, arms, collar, head. Moving the
    // cape after the doublet, for instance, would lay its lining over the chest.
    brush(p);
    cape(p);
    legs(p);
    doublet(p);
    holdingArm(p, {.shoulder = {50, -214}, .elbow = {88, -176}, .paw = {56, -146}, .width = 36, .coat = sock, .sleeve = velvet, .cuff = white, .upright = .9});
    openArm(p, {.shoulder = {-50, -212}, .elbow = {-94, -170}, .paw = {-102, -234}, .width = 36, .coat = sock, .sleeve = velvet, .cuff = white});
    // The lower frill goes first, 12 down and 58.8 to each side; the upper one, 4 down and 55.6 to
    // each side, then laps over it.
    for (const double fall : {12., 4.}) ruffle(p, {{-54 - fall * .4, -240 + fall}, {-28, -226 + fall}, {0, -221 + fall}, {28, -226 + fall}, {54 + fall * .4, -240 + fall}}, 18, white);
    posed(p, face, {0, -236}, {0, -240}, .06);
}

}  // namespace art::greeter
