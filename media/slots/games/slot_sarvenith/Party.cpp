// Who celebrates what is won: the dragon who guards the gold, and the lady whose falcon has come back to her glove.
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/DragonHead.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

// Looks left, and breathes fire.
void dragonRises(Figure& figure) {
    const Colour hide = 0xff7c18;
    // The parts are gathered in the sculpture, and nothing reaches the figure until put. These
    // calls for wing and head take a Sculpture and are not the flat versions that draw into a
    // Figure.
    Sculpture sculpture;
    dragonWing(sculpture, {.shoulder = Joint({252, 214, -50}, {.turn = -.2, .tilt = -.3}), .length = 170, .side = 1, .skin = 0xffb428, .bones = 0xd84c10});
    dragonNeck(sculpture, {{{236, 136, -10}, 36}, {{262, 178, -14}, 44}, {{246, 226, -4}, 56}, {{222, 290, 0}, 66}, {{214, 360, 0}, 70}});
    paw(sculpture, {}, {.from = {206, 244, 30}, .elbow = {160, 268, 46}, .to = {148, 222, 66}, .width = 38, .coat = hide, .foot = hide, .way = {-.2, -1, .1}, .claws = true}, finish::scales);
    dragonHead(sculpture, {220, 130, 30}, 1.84, .5);
    sculpture.put(figure);
}

void ladyCheers(Figure& figure) {
    constexpr Hue green{0x68f0a8, 0x109858, 0x064830};
    constexpr Colour gold = 0xffd860;
    // One unit of the head, by which crown, laces and glove are measured. To resize her, change
    // this and they follow; the falcon's zoom is a number of its own.
    constexpr double u = 22;
    const Hair hair{{0xffb868, 0xd8501c, 0x802010}, Cut::waves, .3};
    const Actor her{.face = {.centre = {214, 112}, .size = u, .skin = 0xffc89c, .lips = 0xd02838, .iris = 0x38a0e0, .lidColour = 0x50a878,
                             .eyeSize = .88, .smile = 1,
                             .skull = Skull::slender, .nose = Nose::straight, .slant = .07, .brows = 1.25, .mood = Mood::laughing, .turn = -.34, .frown = -.2,
                             .wing = 1.3, .rouge = .2},
                    .hair = hair, .tilt = -.04, .hips = {.1, 4.4}, .build = 1.12};
    // Turns head units into places in the figure, counted from the middle of the face: on(0,
    // -1.8), the crown's tip, is {214, 112 - 39.6}.
    const auto on = [&](double x, double y, bool sharp = false) { return Node(her.face.centre + Point{x, y} * u, sharp); };
    const auto arm = [&](Reach reach) {
        // The reach is a copy, so closing the hand here does not change the caller's. This arm is
        // drawn before the gown, the other after the head.
        reach.grasp = Grasp::closed;
        return sleevedArm(figure, her, reach, {.9, green, gold});
    };
    veil(figure, her, {0xff9878, 0xc02830, 0x600c18}, 10);
    hairBehind(figure, her.face, hair);
    arm({.side = 1, .hand = {2, 3.4}});
    gown(figure, her, green, gold, 3);
    clothe(figure, her.torso(), matter::silk, her.covering({{-.5, .3, corner}, {0, .36}, {.5, .3, corner}, {.56, .4}}, .74, .6), 0xd83040, [&](cairo_t* c) {
        // Each pair of laces crosses while falling .07, and the pairs are .08 apart, so a cross
        // ends just above the next one.
        for (const double y : {.42, .5, .58, .66})
            drawn(together({curve({her.at(-.3, y), her.at(.3, y + .07)}), curve({her.at(.3, y), her.at(-.3, y + .07)})}), gold, u * .09)(c);
    });
    head(figure, her);
    figure.add(matter::cast(metal::gold), together({wire({on(-1.02, -.8), on(-.5, -1.12), on(0, -1.1, true), on(.5, -1.12), on(1.02, -.8)}, u * .16),
                                                    leaf(on(0, -1.1), on(0, -1.8), u * .26)}));
    bead(figure, on(0, -1.22), u * .16, 0x20d080);
    // Her falcon has come back to the glove.
    const Reach perch{.side = -1, .hand = {-2.7, .9}, .grasp = Grasp::closed, .thumb = 1};
    // The perch sets its closed grasp itself, since bones and gripOf below read it without going
    // through arm. They need the same reach that was drawn, or glove and bird would miss the hand.
    arm(perch);
    const auto& [shoulder, elbow, wrist] = bones(her, perch);
    const Point fist = gripOf(her, perch);
    // The glove begins .4 of the way from elbow to wrist and narrows towards the fist. Added after
    // the arm, it covers the sleeve.
    figure.add(matter::hide, together({strand({between(elbow, wrist, .4), fist}, u * 1.2, u * .8), disc(fist, u * .56)}), 0xb87030,
               drawn(rungs({between(elbow, wrist, .46), between(elbow, wrist, .56)}, u * 1.4, u * 1.4, 2), gold, u * .14));
    zoomed(figure, {118, 94}, fist - Point{0, 8}, .84, [](Figure& bird) {
        // The raised wings are made here and lie behind the body. Feather 4 has the angle 1.26 and
        // the length 34, feather 0 the angle .3 and the length 58. The falcon then gets spread 0,
        // which keeps its own wing folded.
        for (const double side : {-1., 1.})
            for (int i = 4; i >= 0; i--)
                bird.add(matter::feather, leaf({120 + side * 6, 66}, Point{120, 66} + dial(side * (.3 + i * .24), 58. - i * 6), 8),
                         down(6, 80, {0xc8d4f8, 0x485080}));
        falcon(bird, 0);
    });
}

}  // namespace art::slot_sarvenith
