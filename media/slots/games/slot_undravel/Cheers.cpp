// The figures that cheer beside the amount won: the singer and the matchmaker. They also stand beside the reels.
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

void singerCheers(Figure& figure) {
    constexpr Hue rose{0xffc0d8, 0xf04c88, 0x98144c};
    constexpr Colour jade = 0x28b898;
    constexpr double u = 21.5;
    const Hair hair{hairHue::black, Haircut::waves, -.2};
    const Actor her{.face = {.centre = {94, 114}, .size = u, .skin = 0xffe8d8, .blush = 0xf03868, .lips = 0xd81838, .iris = 0x503020, .lidColour = 0xe02858,
                             .eyeSize = .88, .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .slant = .1, .mood = Mood::laughing, .turn = .34,
                             .frown = -.2, .wing = 1.6, .rouge = .5},
                    .hair = hair, .tilt = .06, .hips = {-.3, 4.4}, .spineBow = .15, .build = 1.1};
    const auto on = [&](double x, double y) { return LinePoint(her.face.centre + Point{x, y} * u); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.92, rose, jade, 1.4}); };
    hairBun(figure, on(0, -1.65), u * .78, u * .62, hair.hue);
    hairBehind(figure, her.face, hair);
    const Point thrown = arm({.side = -1, .hand = {-2.5, -1.7}});
    flyingSilk(figure, {thrown, thrown + Point{-12, -38}, thrown + Point{20, -60}, thrown + Point{56, -50}, thrown + Point{92, -70},
                        thrown + Point{124, -48}}, 26, rose.body);
    gown(figure, her, rose, jade, 3.1);
    figure.add(matter::silk, wire({her.at(-.98, .72), her.at(0, .78), her.at(.98, .72)}, u * .8), jade);
    ribbon(figure, {her.at(0, .82), her.at(-.2, 1.6), her.at(.1, 2.4)}, u * .5, jade);
    cabochon(figure, her.at(0, .78), u * .34, u * .3, 0xfff0b0, metal::gold);
    head(figure, her);
    beadString(figure, {on(-.96, -.62), on(-.5, -1), on(0, -1.12), on(.5, -1), on(.96, -.62)}, 2.8, {white});
    crown(figure, on(0, -1.14), u);
    blossom(figure, on(-.9, -1), 12, 0xf83870);
    const Point heart = arm({.side = 1, .hand = {1.9, 2.2}});
    flyingSilk(figure, {heart, heart + Point{26, 16}, heart + Point{16, 46}, heart + Point{34, 74}, heart + Point{22, 104}}, 26, rose.body, 2);
}

// Unlike the singer, she needs the place of a hand before that arm is drawn, because the fan she
// holds must lie beneath her fingers.
void matchmakerCheers(Figure& figure) {
    constexpr Hue green{0xb8f070, 0x38a840, 0x0c5028};
    constexpr Colour red = 0xe82848;
    constexpr double u = 22;
    const Hair hair{hairHue::grey, Haircut::bun, .1};
    const Actor her{.face = {.centre = {208, 122}, .size = u, .skin = 0xf8c49c, .blush = 0xff4860, .iris = 0x583820, .lidColour = 0x28a070, .eyeSize = .84,
                             .smile = 1, .skull = Skull::square, .nose = Nose::broad, .jaw = 1.14, .mouth = 1.15, .mood = Mood::laughing, .turn = -.32,
                             .frown = -.4},
                    .hair = hair, .tilt = -.06, .hips = {.1, 4.3}, .build = 1.42};
    // One unit is u = 22, so the earrings at 1.04 hang 22.88 to either side of the face's middle
    // and .7 * 22 = 15.4 below it.
    const auto on = [&](double x, double y) { return LinePoint(her.face.centre + Point{x, y} * u); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.9, green, red, 1.3}); };
    hairBehind(figure, her.face, hair);
    gown(figure, her, green, red, 3.1);
    figure.add(matter::silk, wire({her.at(-.98, .72), her.at(0, .78), her.at(.98, .72)}, u * .7), 0xffc838);
    // The head has to be in place before the band, pearl and rose, which lie on the hair.
    head(figure, her);
    figure.add(matter::silk, wire({on(-1, -.66), on(0, -1.1), on(1, -.66)}, u * .24), green.body);
    pearl(figure, on(0, -1.08), 4.6);
    rose(figure, on(1, -1), 11, red);
    for (const double side : {-1., 1.}) bead(figure, on(side * 1.04, .7), 3.6, 0x40e0a0);
    // The pose is kept in a variable because it is used twice: gripOf finds the grip from it, and
    // arm draws the hand there later. Two differing poses would part the hand from the stick.
    const ArmPose fanning{.side = -1, .hand = {-2.5, .9}, .grasp = Grasp::closed};
    // The disc is centred 50 above the grip and 4 to its left, while the stick also reaches 16
    // below the grip so that it shows under the fist.
    const Point grip = gripOf(her, fanning), fan = grip - Point{4, 50};
    figure.add(matter::wood, wire({grip + Point{1, 16}, fan}, 5), 0x803018);
    figure.add(matter::silk, disc(fan, 26), 0xfff4e0, all({drawn(disc(fan, 24), 0xd89828, 4), painted(heart(fan, 14), red)}));
    arm(fanning);
    arm({.side = 1, .hand = {1.9, -.2}, .thumb = -1});  // she holds a hand to her cheek
}

}  // namespace art::slot_undravel
