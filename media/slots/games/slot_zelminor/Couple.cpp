// Symbols: an old man with cymbals, and an old woman who dances with a ribbon.
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/parts/Strides.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// Light, middle and dark tone. ribbonDancer and dancerCheers share it, so that the woman keeps the
// same hair in both drawings.
constexpr Hue blackHair{0x585878, 0x202034, 0x0a0a14};

static void cymbal(Figure& figure, Point middle, double turn) {
    // The shape is drawn around the origin, turned there and moved afterwards. Moved first, it
    // would swing around the corner of the picture instead of tilting in place.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), middle); };
    figure.add(matter::forged(metal::gold, 2), laid(oval({0, 0}, 15, 29)), 0xffe898);
    figure.mark(drawn(laid(together({oval({0, 0}, 11.4, 23), oval({0, 0}, 8, 17)})), {0x8a4c08, .55}, 1.4));
    figure.add(matter::cast(metal::gold), laid(oval({0, 0}, 5.4, 10)));
}

static void cymbalistsHead(Figure& figure, const Face& he) {
    const double u = he.size;
    // Places on the head are given in units of the face's size, from its centre, with y downwards.
    // At size 26 and centre {75, 55}, at(0, -1.66) is {75, 11.84}. The hat therefore follows the
    // face when that is moved or resized.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(he.centre + Point{x, y} * u, sharp); };
    ears(figure, he);
    face(figure, he);
    trimmedBeard(figure, he, hairHue::grey);
    // The cap comes after face and beard and covers the top of the head. Its gold band runs .1
    // above the lower edge and is .2 wide, so half its width reaches just down to that edge.
    figure.add(matter::silk, blob({at(-1.1, -.3, true), at(-1.02, -1.16), at(0, -1.66), at(1.02, -1.16), at(1.1, -.3, true), at(0, -.66)}),
               down(at(0, -1.7).y, at(0, -.3).y, {0xff6850, 0xb01020}), drawn(curve({at(-1.1, -.4), at(0, -.76), at(1.1, -.4)}), 0xffd040, u * .2));
    bead(figure, at(0, -1.66), u * .2, 0xffc830);
    cabochon(figure, at(.04, -.84), u * .23, u * .27, 0x30d890, metal::gold);
}

void cymbalPlayer(Figure& figure, double phase) {
    // How far both hands move inwards. Where the pulse is 1, they stand 42 from the middle line
    // instead of 55.
    const double clash = 13 * pulse(phase, 2);
    const Face he{.centre = {75, 55}, .size = 26, .skin = 0xf4c090, .iris = 0x5c3418, .eyeSize = .86, .closed = moment(phase, .5, .3), .smile = 1,
                  .man = true, .skull = Skull::square, .nose = Nose::broad, .turn = .12};
    figure.add(matter::silk, blob("14,134 | 22,106 50,90 100,90 128,106 136,134 |"), down(92, 134, {0xfff070, 0xf0a010}),
               drawn(together({curve("75,90 75,134"), curve("62,110 88,110"), curve("62,123 88,123")}), 0xd82018, 3.4));
    cymbalistsHead(figure, he);
    // The arms come after the head and robe, and so lie in front of them. Within an arm the order
    // is sleeve, cuff, cymbal, fist, which lets the fist close over the cymbal.
    for (const double side : {-1., 1.}) {
        // Sleeve end, cuff, cymbal and fist are all placed from these two points, so they move as
        // one. With no clash the right hand is at {130, 100} and its wrist at {147, 111}; the
        // shoulder and elbow in `sleeve` stay still.
        const Point hand{75 + side * (55 - clash), 100}, wrist = hand + Point{side * 17, 11};
        const Line sleeve{{75 + side * 34, 104}, {75 + side * 56, 128}, wrist};
        figure.add(matter::silk, strand(sleeve, 25, 19), down(96, 134, {0xffe860, 0xe89010}));
        figure.add(matter::silk, disc(wrist, 10), 0xd82018);
        cymbal(figure, hand, side * .22);
        // The two angles mirror each other and aim the fist inwards and up, roughly along the line
        // from wrist to hand.
        figure.add(matter::skin, fist({wrist, side > 0 ? pi + .5 : -.5, 23, he.skin, side}));
    }
    figure.outline({0x281004, .95});
}

void ribbonDancer(Figure& figure, double phase) {
    const double wave = 6 * swing(phase);
    // The eyes close with the same moment(phase, .5, .3) as the cymbal player's, so at equal
    // phases the couple blink together.
    const Face she{.centre = {66, 62}, .size = 25, .skin = 0xffd8b4, .lips = 0xd01838, .iris = 0x5c3418, .lidColour = 0xd05088, .eyeSize = .88,
                   .closed = moment(phase, .5, .3), .smile = .8, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .08,
                   .turn = .16};
    const Hair hair{blackHair, Haircut::bun, .2};
    // The ribbon ripples because its two outer bends move against each other: with a wave of 6
    // they lie at y 106 and 32. The first point is fixed, since the fist that holds it does not
    // move either.
    const Line silk{{106, 116}, {140, 100 + wave}, {122, 66}, {143, 38 - wave}, {118, 13}, {98, 14 + wave * .5}};
    figure.add(matter::silk, strand(silk, 16, 10), along({112, 118}, {100, 10}, {0x18d8c8, 0x90fff0}), drawn(curve(silk), {0x0c7878, .5}, 1.8));
    // The hair is drawn in two halves around the head: this one before neck, gown and face,
    // hairBefore after them.
    hairBehind(figure, she, hair);
    for (const double side : {-1., 1.}) {  // pins of gold
        const Point tip = she.centre + Point{side * 32, -50};
        figure.add(matter::cast(metal::gold), wire({she.centre + Point{side * 8, -36}, tip}, 3));
        bead(figure, tip, 4, 0xff3048);
    }
    neck(figure, she, 104, 17);
    // The second line of the collar runs on past the meeting point at {66, 114} down to {50, 134},
    // so that one side of the gown appears to fold over the other.
    figure.add(matter::silk, blob("10,134 | 20,112 48,98 | 66,112 | 84,98 112,112 122,134 |"), down(98, 134, {0xff90c8, 0xe02880}),
               drawn(together({curve("49,98 66,114"), curve("83,98 66,114 50,134")}), white, 5));
    face(figure, she);
    hairBefore(figure, she, hair);
    blossom(figure, she.centre + Point{20, -30}, 10, 0xffd040);
    for (const double side : {-1., 1.}) bead(figure, she.centre + Point{side * 25, 17}, 4, 0x30e0a0);
    // Drawn late, so that the fist covers the beginning of the ribbon at {106, 116}.
    figure.add(matter::skin, fist({{97, 124}, -.75, 23, she.skin, -1}));
    figure.outline({0x280818, .95});
}

// A still pose without a phase. The parts go from back to front: ribbon arm, ribbon, back hair and
// pins, gown, sash, head, lamp, and last the arm that holds the lamp.
void dancerCheers(Figure& figure) {
    constexpr Hue rose{0xffa8d4, 0xf03890, 0x900c50};
    constexpr Colour gold = 0xffd040;
    constexpr double u = 21.5;
    const Hair hair{blackHair, Haircut::bun, -.2};
    const Actor her{.face = {.centre = {206, 118}, .size = u, .skin = 0xffd8b4, .lips = 0xd01838, .iris = 0x5c3418, .lidColour = 0xd05088,
                             .eyeSize = .86, .smile = 1,
                             .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .08, .mood = Mood::laughing, .turn = -.32},
                    .hair = hair, .tilt = -.05, .hips = {.1, 4.4}, .build = 1.12};
    // Takes a copy of the pose, closes its hand, draws the arm in the gown's colours and returns
    // the place of the hand, from which the ribbon starts.
    const auto arm = [&](ArmPose pose) {
        pose.grasp = Grasp::closed;
        return sleevedArm(figure, her, pose, {.9, rose, gold, 1.4});
    };
    const Point ribbonHand = arm({.side = 1, .hand = {2.5, -1.7}});
    // All points are offsets from the hand, so the ribbon stays in her grasp if the pose is
    // changed.
    const Line silk{ribbonHand, ribbonHand + Point{10, -34}, ribbonHand + Point{-22, -54}, ribbonHand + Point{-56, -40}, ribbonHand + Point{-92, -60},
                    ribbonHand + Point{-126, -40}};
    flyingSilk(figure, silk, 22, 0x0c9890, 2.5);
    // The same units as in cymbalistsHead: multiples of the face's size from its centre. The tilt
    // of `her` is not applied here.
    const auto on = [&](double x, double y) { return LinePoint(her.face.centre + Point{x, y} * u); };
    hairBehind(figure, her.face, hair);
    for (const double side : {-1., 1.}) {  // pins of gold
        figure.add(matter::cast(metal::gold), wire({on(side * .3, -1.5), on(side * 1.3, -2)}, 3));
        bead(figure, on(side * 1.3, -2), 4, 0xff3048);
    }
    gown(figure, her, rose, gold, 3);
    figure.add(matter::silk, wire({her.at(-.98, .72), her.at(0, .78), her.at(.98, .72)}, u * .7), 0x18b8a8);
    head(figure, her);
    blossom(figure, on(-.8, -1.2), 9, 0xffd040);
    for (const double side : {-1., 1.}) bead(figure, on(side, .7), 3.6, 0x30e0a0);
    // The grasp is set here as well as in `arm`, because gripOf reads this pose before `arm` gets
    // it.
    const ArmPose lighting{.side = -1, .hand = {-2.2, .9}, .grasp = Grasp::closed};
    // gripOf finds the hand before the arm is drawn, so stick and lamp can be painted first and
    // the fist over them. The grip is at lamp + {6, -36}, and the stick below passes that x at
    // about y -35.8, right through the hand.
    const Point lamp = gripOf(her, lighting) + Point{-6, 36};
    figure.add(matter::wood, wire({lamp + Point{22, -30}, lamp + Point{0, -38}}, 4), 0xa85c28);
    paperLamp(figure, lamp, 17, 0xff4028, false);
    figure.shine(lamp, 22, {0xffe060, .8});
    silkTassel(figure, lamp + Point{0, 21}, 22, 0xffc030);
    arm(lighting);
}

}  // namespace art::slot_zelminor
