// The figures that cheer beside the amount won: a sheriff on a rearing mustang, and the prairie dog from the telegraph
// office.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/Garments.h"
#include "media/parts/Horses.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// Parts are added from back to front, so the order of the calls decides what hides what: the horse
// with its bridle and rein, the raised hat and arm, the trunk, the head, and last the arm that
// holds the rein.
void cheeringSheriff(Figure& figure) {
    constexpr Hue shirt{0xffffff, 0xe8dcc8, 0x9a7c68}, denim{0x78a0e0, 0x2c58a8, 0x102858}, boots{0xd08848, 0x8a4418, 0x401808};
    constexpr double u = 20;
    const Actor him{.face = {.centre = {102, 82}, .size = u, .skin = 0xe8a474, .iris = 0x2878c0, .lashes = 0x5a2c10, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .jaw = 1.1, .chin = .14, .mood = Mood::shouting, .turn = .34, .frown = -.3},
                    .hair = {hairHue::brown, Haircut::cropped, -.3}, .tilt = -.08, .hips = {.3, 4.2}, .spineBow = -.4, .build = 1.22};
    // Positions on the body go through the actor, so they follow his size and tilt. In these units
    // y is about 0 at the throat and 1 at the belt, and x runs from about -1 to 1 across the
    // trunk.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.at(x, y), sharp); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, him, pose, {.86, shirt, 0xb82c20}); };
    // The bridle has a frame of its own, pinned to point 85,16 of the horse, so it follows when
    // the horse is moved. Its scale, 1.86 * .44 or about .82, repeats the horse's scale as a
    // number, so a new size has to be entered in both.
    const Placement horse{{24, 92}, 1.86, -.02}, poll{horse(85, 16), 1.86 * .44, -.14};
    const ArmPose greeting{.side = -1, .hand = {-2.5, -2}, .grasp = Grasp::closed}, riding{.side = 1, .hand = {3.1, 2.5}, .grasp = Grasp::closed};
    pinto(figure, horse, 1, 1);
    bridle(figure, poll, 0x8c3814, metal::silver);
    // The rein runs from the fist to the bridle. Its middle point lies 10 units below the halfway
    // point, since y grows downwards, and that gives it its slack. Both ends are computed, so it
    // stays attached when the pose or the horse changes.
    figure.add(matter::hide, strand({gripOf(him, riding), between(gripOf(him, riding), poll(46, 76), .5) + Point{0, 10}, poll(46, 76)}, 3.6, 3.6), 0x6a2c10);
    // The hat is placed from the grip of the greeting arm and drawn before that arm, so the fist
    // closes over the brim.
    sheriffsHat(figure, gripOf(him, greeting) + Point{14, -8}, .56);
    arm(greeting);
    neck(figure, him.face, him.at(0, .1).y, u);
    // The saddle.
    figure.add(matter::hide, blob({at(-1.5, .9), at(0, 1.02), at(1.5, .92), at(1.5, 1.1), at(0, 1.2), at(-1.6, 1.08)}), 0x70300c);
    figure.add(matter::cloth, him.covering(toTheThroat), across(him.at(-1.2, 0), him.at(1.3, 1), shirt));
    // Each half is mirrored by the sign of side. The inner edge lies .3, .44 and .2 from the
    // middle on its way down, which leaves a strip of shirt in view. Both halves take one gradient
    // across the whole trunk, so the light isn't mirrored with them.
    for (const double side : {-1., 1.})  // the waistcoat stands open
        figure.add(matter::hide, blob({at(side * .3, .06, true), at(side * .74, 0, true), at(side * 1.04, .2), at(side * 1.06, 1, true), at(side * .2, 1, true),
                                       at(side * .44, .5)}), across(him.at(-1.2, 0), him.at(1.3, 1), boots));
    stride(figure, him, {1, {2.4, 8.3}, .3, 1}, denim, boots);
    figure.add(matter::hide, wire({him.at(-1.02, .96), him.at(0, 1), him.at(1.02, .96)}, u * .42), 0x50240c);
    // The buckle is 16 by 12 and shifted by half of each, which centres it on the middle of the
    // belt.
    figure.add(matter::cast(metal::gold), plate(him.at(0, 1).x - 8, him.at(0, 1).y - 6, 16, 12, 3));
    sheriffsStar(figure, him.at(-.7, .42), 13);
    figure.add(matter::silk, blob({at(-.62, -.03, true), at(0, .08), at(.62, -.03, true), at(.5, .14), at(.06, .4), at(-.5, .14)}), 0xe02c24);
    head(figure, him, [&](cairo_t* c) {
        // The beard is collected on a layer of its own over the head's canvas, and put() below
        // lays it on the head.
        Figure beard(c);
        for (const double side : {-1., 1.})
            hairTail(beard, {onHead(him.face, side * .02, .56), onHead(him.face, side * .34, .56), onHead(him.face, side * .68, .72), onHead(him.face, side * .86, .5)},
                     8, 1.4, hairHue::brown);
        beard.canvas.put(c);
    });
    // This arm comes last so that the sleeve lies over the waistcoat and the fist hides the end of
    // the rein.
    arm(riding);
}

void telegraphist(Figure& figure) {
    figure.view({-8, 0}, 340);
    const Paint coat = around({180, 110}, 220, {0xffe0a0, 0xe09850, 0x8c4c20});
    const Beast him{.neck = {212, 204}, .size = 44, .coat = coat, .belly = 0xfff0d0};
    // The features are offsets from this point, while the trunk and paws hang from him.neck, 66
    // units lower at the same x. Whoever moves the animal must change both.
    constexpr Point face{212, 138};
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(face + Point{x, y}, sharp); };
    constexpr Point news{262, 56};
    // Shapes are given around 0,0, moved to the telegram's centre and then turned about that same
    // centre by .2 radians, some 11 degrees. Sheet and lettering therefore tilt as one.
    const auto tilted = [&](const Shape& shape) { return turned(moved(shape, news), news, .2); };
    figure.add(matter::paper, tilted(plate(-27, -36, 54, 72, 2)), 0xfff8e0,
               all({painted(tilted(plate(-21, -30, 42, 9)), 0xb84820), drawn(tilted(together({curve("-20,-12 20,-12"), curve("-20,-3 14,-3"),
                                                                                              curve("-20,6 20,6")})), 0x40302c, 3)}));
    raisedPaw(figure, him, 1, {1.76, -.3}, {1.24, -2.1});
    beastTrunk(figure, him, 345);
    for (const double side : {-1., 1.})
        figure.add(matter::cloth, blob({at(side * 14, 62, true), at(side * 44, 62, true), at(side * 62, 110), at(side * 60, 206, true), at(side * 20, 206, true),
                                        at(side * 30, 120)}), across({150, 200}, {274, 330}, {0x90c8ff, 0x3070d0, 0x143070}));
    // The ears precede the head, which covers their inner edges.
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc(at(side * 44, -26), 13), coat, painted(disc(at(side * 44, -24), 7), 0xd88060));
    figure.add(matter::fur, blob({at(0, -48), at(38, -38), at(52, 2), at(56, 30), at(30, 56), at(0, 62), at(-30, 56), at(-56, 30), at(-52, 2), at(-38, -38)}), coat,
               all({painted(oval(at(-4, 40), 34, 26), 0xfff0d4), dab(at(-40, 26), 11, 8, {0xff7058, .6}), dab(at(36, 26), 11, 8, {0xff7058, .6})}));
    // The eyes centre on x = -3, and the muzzle, mouth, teeth and nose on x = -4, so the face is
    // turned slightly to one side. The gaze of -.38 goes the same way.
    for (const double side : {-1., 1.}) livelyEye(figure, at(side * 22 - 3, 2), 13, 0x7c4018, 0xe8a860, {-.38, 0}, .15);
    laughingMouth(figure, at(-4, 37), 19, .9);
    figure.add(matter::porcelain, together({plate(face.x - 12, face.y + 36, 8, 13, 2), plate(face.x - 4, face.y + 36, 8, 13, 2)}), white);
    figure.add(matter::lacquered, blob({at(-15, 20), at(-4, 17), at(7, 20), at(2, 29), at(-4, 32), at(-10, 29)}), 0x40201c);
    figure.add(matter::cloth, blob({at(-44, -20, true), at(-42, -48), at(0, -66), at(42, -48), at(44, -20, true), at(0, -30)}), 0x2858b0);
    figure.add(matter::lacquered, blob({at(-52, -14, true), at(-34, -32), at(2, -34), at(40, -26), at(18, -22), at(-18, -20)}), 0x202840);
    sheriffsStar(figure, at(-6, -46), 10);
    raisedPaw(figure, him, -1, {-2, .9}, {-1.7, -.5});  // the prairie dog shouts behind this paw
}

}  // namespace art::slot_fravoskel
