// The figures that cheer beside the amount won: a gardener who rides on a snail, and a ladybird with a crown.
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Menswear.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void gardenerCheers(Figure& figure) {
    constexpr Hue snow{0xffffff, 0xf0f0fa, 0xa8a8c8}, shirt{0xffffff, 0xfff0e0, 0xc89c88};
    constexpr double u = 21;
    // Face, hair and pose are kept in one Actor, which the arms, clothes and head below all read,
    // so that they fit together. The hat is placed by `u`, the size of the face, and moves along
    // if that changes.
    const Actor him{.face = {.centre = {116, 82}, .size = u, .skin = 0xf0ac80, .iris = 0x58a040, .lashes = 0xb8b0b0, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .34, .frown = -.3},
                    .hair = {snow, Haircut::cropped, .4}, .tilt = -.1, .hips = {.5, 4.4}, .spineBow = -.3, .build = 1.36};
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, him, pose, {.8, shirt, 0xe04030}); };
    dungarees(figure, him, shirt, 0xe04030, {0x88b8ff, 0x2868c8, 0x0c2870});
    head(figure, him);
    beard(figure, him.face, snow, .7);
    {
        // The braces end the life of `leaning` right after the hat, so that the tilt of the head
        // doesn't reach the arms and the snail.
        const Leaning leaning(figure, him.face, him.tilt);
        gardenHat(figure, him.face.centre - Point{0, u * 1.05}, 1.1);
    }
    arm({.side = -1, .hand = {-3.4, -1.5}});
    pasted(figure, {150, 134}, {152, 222}, -1.72, [](Figure& steed) { snail(steed, .2); });
    figure.add(matter::silk, blob("70,162 124,134 178,166 | 182,196 124,164 66,192 |"), 0xf03888, drawn(curve("66,188 124,160 182,192"), 0xffd860, 6));
    const ArmPose riding{.side = 1, .hand = {3.3, 2.2}, .grasp = Grasp::closed};
    // The rein starts at the grip that is worked out from the arm's own pose, so it stays in the
    // hand if the pose is changed. The arm comes after it, and the closed hand covers the rein's
    // end.
    figure.add(matter::hide, strand({gripOf(him, riding), {212, 176}, {238, 196}}, 4, 4), 0xb03c18);
    arm(riding);
    butterfly(figure, {34, 40}, .36, .5, .8, 0xff6830);
    butterfly(figure, {26, 150}, .34, .6, .9, 0xf048a0);
}

void ladybirdCheers(Figure& figure) {
    constexpr Hue night{0x80709c, 0x40344c, 0x181020};
    // Twelve steps of pi / 6 make a full circle, and as twelve is even, the two colours also
    // alternate where it closes.
    for (int i = 0; i < 12; i++)
        petal(figure, {206, 286}, i * pi / 6, {20, 96, 25, i % 2 ? Tones{0xe858b8, 0xffb0e0} : Tones{0xffb8e8, 0xffffff}});
    for (const double side : {-1., 1.}) {
        // The shapes are written for the left side only; for the right side they are mirrored at x
        // = 206, the middle of the body.
        const auto sided = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape, 206); };
        figure.add(matter::glass, sided(blob("200,196 | 150,170 122,190 116,232 | 150,252 196,228 |")), around({200, 200}, 90, {0xffffff, 0xfff0b0, 0xffb060}));
        figure.add(matter::lacquered, sided(blob("204,190 | 184,138 146,112 112,116 | 104,156 124,198 168,220 200,214 |")),
                   around({150, 140}, 90, {0xff8868, 0xf01820, 0xa80818}),
                   painted(sided(together({disc({134, 140}, 12), disc({158, 176}, 13), disc({172, 142}, 9), disc({124, 174}, 8)})), 0x201828));
        figure.add(matter::wax, sided(together({strand("190,110 176,74 156,60", 6, 4), disc({154, 59}, 8)})), night.body);
    }
    // The body comes after the wings and hides the places where they join.
    figure.add(matter::wax, oval({206, 236}, 45, 56), across({160, 200}, {250, 280}, night),
               painted(oval({206, 244}, 30, 42), 0xffe0a0, drawn(rungs("206,204 206,288", 70, 70, 5), 0xc87830, 3)));
    figure.add(matter::wax, oval({206, 142}, 50, 45), around({190, 122}, 80, {{0, night.light}, {.5, night.body}, {1, night.deep}}));
    for (const double side : {-1., 1.}) {
        figure.smudge(oval({206 + side * 33, 160}, 9, 6), {0xff5878, .9}, 2);
        livelyEye(figure, {206 + side * 19, 136}, 17, 0x38b048, 0x6c5c84, {-.2, .1});
    }
    laughingMouth(figure, {204, 160}, 17, .8);
    pasted(figure, {150, 134}, {136, 232}, .7, [](Figure& can) { wateringCan(can, .5); });
    // This arm has to follow the can, so that the hand at (166, 224) lies over it.
    figure.add(matter::wax, together({strand("170,206 148,210 168,222", 13, 11), disc({166, 224}, 9)}), night.body);
    figure.add(matter::wax, together({strand("242,206 268,200 272,168", 13, 11), disc({272, 164}, 10)}), night.body);
    // The crown is drawn around (0, 0), then enlarged and set on the head. The inner `figure`
    // hides the outer one, so all that is drawn here moves along.
    zoomed(figure, {0, 0}, {206, 98}, 1.3, [&](Figure& figure) {
        figure.add(matter::forged(metal::gold, 2.4), blob("-24,2 | -30,-26 | -17,-12 | -13,-34 | -2,-15 | 8,-36 | 13,-14 | 29,-28 | 24,2 | 0,7"));
        // The pearls repeat the four tips of the crown's outline, so these points have to follow
        // if the outline changes.
        for (const Point tip : Line("-30,-26 -13,-34 8,-36 29,-28")) pearl(figure, tip, 4);
        for (const double x : {-12., 0., 12.}) cabochon(figure, {x, -3}, 4, 4, x == 0 ? 0xf01848 : 0x20c878, metal::gold);
    });
}

}  // namespace art::slot_wendrasil
