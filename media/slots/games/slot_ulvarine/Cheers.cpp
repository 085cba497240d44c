// The figures that cheer beside the amount won: a striker with a ball, and a goalkeeper with a cup. They also stand
// beside the reels.
#include "media/paint/Text.h"
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

struct Kit {
    Hue shirt, shorts;
    Colour socks, trim;
};

// A footballer in his kit, with `print` on the shirt. The caller draws his arms.
static void footballer(Figure& figure, const Actor& him, const Kit& kit, const Drawing& print) {
    const double u = him.u();
    const Colour skin = him.face.skin;
    // Counts in units of `u` from the neck, while him.at has a scale of its own, with the collar
    // near 0 and the waist at .84.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };
    for (const double side : {-1., 1.}) {
        const Stride leg{.side = side, .ankle = {side * 1.2, 12.5}, .toes = side > 0 ? .3 : 2.8, .width = 1.8};
        stride(figure, him, leg, {mix(skin, white, .3), skin, skin * .6}, {0xff9878, 0xf04820, 0x801808});
        // The sock takes its joints from the same Stride that drew the leg, so it follows a change
        // of pose. The trim is 1.6 u wide against at most 1.34 u for the sock, and thus crosses it
        // entirely.
        const auto& [hip, knee, ankle] = jointsOf(him, leg);
        figure.add(matter::cloth, strand({between(knee, ankle, .16), between(knee, ankle, .45), ankle}, u * 1.34, u * .9), kit.socks,
                   drawn(curve({between(knee, ankle, .22), between(knee, ankle, .3)}), kit.trim, u * 1.6));
    }
    neck(figure, him.face, him.at(0, .1).y, u);
    // The order of the parts matters: the shorts cover the tops of the legs, the shirt covers the
    // waistband, and the head comes last, over neck and collar.
    figure.add(matter::cloth, blob({LinePoint(him.at(-1.02, .84), true), LinePoint(him.at(1.02, .84), true), at(2, 5.8), at(2.2, 8.2, true), at(.5, 8.4, true),
                                    at(0, 6.4, true),
                                    at(-.5, 8.4, true), at(-2.2, 8.2, true), at(-2, 5.8)}),
               across(him.at(-1, .8), at(2, 8), kit.shorts), drawn(together({curve({at(1.9, 5), at(2.1, 8.2)}), curve({at(-1.9, 5), at(-2.1, 8.2)})}),
                                                                   kit.trim, u * .3));
    figure.add(matter::silk, him.covering({{-.5, -.02, corner}, {0, .1}, {.5, -.02, corner}, {1, .1}}, 1.06, 1.06),
               across(him.at(-1.2, 0), him.at(1.2, 1), kit.shirt),
               all({print, drawn(curve({him.at(-.5, -.02), him.at(0, .1), him.at(.5, -.02)}), kit.trim, u * .26)}));
    head(figure, him);
}

void strikerCheers(Figure& figure) {
    constexpr Hue red{0xff7868, 0xe81c30, 0x780818};
    constexpr double u = 24.5;
    const Actor him{.face = {.centre = {96, 116}, .size = u, .skin = 0xc88050, .iris = 0x6a3c18, .eyeSize = .84, .man = true, .skull = Skull::square, .chin = .06,
                             .mood = Mood::shouting, .turn = .32, .frown = -.1},
                    .hair = {hairHue::black, Haircut::cropped, .4}, .tilt = .12, .hips = {-.5, 4.4}, .shoulderDrop = .35, .spineBow = .3, .build = 1.3};
    const auto arm = [&](ArmPose pose) {
        // The pose is a copy, so the grasp can be filled in here: a fist for the raised arm, an
        // open hand for the one at the ball.
        pose.grasp = pose.side < 0 ? Grasp::closed : Grasp::open;
        return sleevedArm(figure, him, pose, {.42, red, white, 1.15});
    };
    // The raised arm goes before the body and so lies behind it. The other arm waits for the ball,
    // so that its hand lies over the leather.
    arm({.side = -1, .hand = {-2, -2.9}});
    footballer(figure, him, {red, {0xffffff, 0xf0f0fa, 0x9898c0}, red.body, white}, painted(lettering("10", {typeface::heavy, u * 2.2}, him.at(0, .52)),
        0xffe048));
    trimmedBeard(figure, him.face, hairHue::black);
    football(figure, him.neck() + Point{2.4, 4} * u, 27, 0xffd838, 0xb05c08, .3);
    arm({.side = 1, .hand = {2.9, 3.3}});
}

static void silverCup(Figure& figure, Point foot) {
    const auto at = [&](const char* line) { return moved(blob(line), foot); };
    const Matter silver = matter::cast(metal::silver);
    // The cup is drawn about the middle of its base, with negative y upwards, and then moved to
    // `foot`. One handle serves both sides by mirroring. It goes before the bowl, which hides its
    // ends.
    for (const double side : {-1., 1.}) figure.add(silver, moved(scaled(wire("26,-74 50,-80 50,-52 20,-36", 6), {0, 0}, side, 1), foot));
    figure.add(silver, at("-6,-26 | 6,-26 | 8,-12 24,-4 | 24,2 | -24,2 | -24,-4 -8,-12"));
    figure.add(silver, at("-34,-88 | 34,-88 | 30,-54 16,-30 0,-24 -16,-30 -30,-54"));
    figure.add(matter::forged(metal::gold, 2), moved(plate(-38, -94, 76, 9, 4), foot));
    figure.add(matter::chased(metal::gold, 4), moved(star({0, -60}, 5, 15, 6.4), foot));
}

void keeperCheers(Figure& figure) {
    constexpr Hue lime{0xf0ff80, 0xb4e010, 0x4c7808}, navy{0x5870b0, 0x1c2448, 0x0c1024};
    constexpr double u = 24;
    const Actor him{.face = {.centre = {206, 158}, .size = u, .skin = 0xf0b084, .iris = 0x3c88c8, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::square, .chin = .1,
                             .mood = Mood::laughing, .turn = -.32, .frown = -.3},
                    .hair = {hairHue::auburn, Haircut::cropped, -.4}, .tilt = -.06, .hips = {.4, 4.4}, .spineBow = -.25, .build = 1.3};
    // The one source of the arm's pose: drawArm uses it for the sleeve, and gripOf for the place
    // of the glove. With two separate poses, glove and wrist could part. The grasp is none, as the
    // glove takes the place of the hand.
    const auto lifting = [&](double side) {
        return ArmPose{.side = side, .hand = {side * 1.9, -3.2}, .grasp = Grasp::none, .sleeve = .9, .cloth = lime, .cuff = navy.body};
    };
    for (const double side : {-1., 1.}) drawArm(figure, him, lifting(side));
    footballer(figure, him, {lime, navy, lime.body, navy.body},
        drawn(curve({him.at(-1.2, .34), him.at(0, .5), him.at(1.2, .34)}), navy.body, u * .9));
    trimmedBeard(figure, him.face, hairHue::auburn);
    // The base of the cup sits 1.9 u = 45.6 above the middle of the face, at y = 112.4. The gloves
    // come afterwards and so hold it from the front.
    silverCup(figure, him.face.centre - Point{0, 1.9 * u});
    for (const double side : {-1., 1.}) {
        const Point hand = gripOf(him, lifting(side));
        std::vector<Shape> glove{disc(hand, 12)};
        // Five fingers, .4 radians apart, fan out around a direction that leans .4 inwards, to the
        // cup. At the right they run from 1.2 left of upright to .4 right of it.
        for (int finger = -2; finger <= 2; finger++) glove.push_back(wire({hand, polar(hand, -pi / 2 - side * .4 + finger * .4, 21)}, 8));
        figure.add(matter::wax, together(glove), white, painted(disc(hand, 7.6), 0xff6414));
    }
}

}  // namespace art::slot_ulvarine
