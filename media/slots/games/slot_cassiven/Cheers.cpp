// The figures that cheer beside the amount won: a billiard player who tips his hat, and his partner, who shows a ball.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

static void bowler(Figure& figure, const Face& head) {
    // Hat points are given in head sizes from the centre of the face, so the hat follows the head
    // when that is moved or resized. The brim is drawn last, over the crown and its ribbon.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(head.centre + Point{x, y} * head.size, sharp); };
    figure.add(matter::cloth, blob({on(-.96, -1, true), on(-.94, -1.7), on(-.5, -2.15), on(.1, -2.25), on(.7, -2.1), on(1.04, -1.6), on(1.04, -.9, true)}),
               along(on(-1, -2), on(1.1, -.9), {0x706888, 0x34304c, 0x141020}));
    figure.add(matter::silk, strand({on(-.96, -1.1), on(0, -1), on(1.04, -1.02)}, head.size * .32, head.size * .32), 0xc01830);
    figure.add(matter::cloth, blob({on(-1.5, -1.16, true), on(-.8, -.94), on(0, -.86), on(.8, -.9), on(1.56, -1.04, true), on(1.3, -.72), on(0, -.58), on(-1.2, -.8)}),
               along(on(-1.4, -1), on(1.5, -.6), {0x807898, 0x2c2844}));
}

void billiardPlayer(Figure& figure) {
    figure.view({-14, 24}, 266);
    constexpr Hue shirt{0xffffff, 0xe4e4f4, 0x8c88b0}, waistcoat{0xf04858, 0xa41430, 0x480414}, trousers{0x605878, 0x2c2840, 0x100c1c},
        leather{0x8c5c40, 0x402018, 0x180808};
    // This must equal the face's size, which is set from it: the neck, the trimmings and the
    // buttons are measured in the same unit.
    constexpr double u = 22;
    const Actor him{.face = {.centre = {90, 96}, .size = u, .skin = 0xc88858, .blush = 0xc85840, .iris = 0x5c3818, .lashes = 0x1c100c, .eyeSize = .9, .smile = 1,
                             .man = true, .skull = Skull::slender, .nose = Nose::hooked, .mood = Mood::sly, .turn = .32, .frown = -.2, .wry = .8},
                    .hair = {hairHue::black, Haircut::cropped, .3}, .hips = {.15, 4.3}, .spineBow = -.1, .build = 1.12};
    const ArmPose leaning{.side = -1, .hand = {-2.3, 1.2}, .grasp = Grasp::closed, .sleeve = .86, .cloth = shirt, .cuff = 0xffc838},
        tipping{.side = 1, .hand = {2.2, -2}, .turn = -.5, .grasp = Grasp::closed, .sleeve = .86, .cloth = shirt, .cuff = 0xffc838};
    // The legs come first, so that the shirt and the waistcoat cover the top of the trousers.
    stride(figure, him, {-1, {-1, 12.3}, 2.7, 0, 1.7}, trousers, leather);
    stride(figure, him, {1, {1.6, 12.2}, .3, 0, 1.7}, trousers, leather);
    neck(figure, him.face, him.at(0, .1).y, u * .9);
    figure.add(matter::cloth, him.covering(toTheThroat, 1), across(him.at(-1.2, 0), him.at(1.2, 1), shirt));
    figure.add(matter::silk, him.covering({{-.62, .03, corner}, {0, .42, corner}, {.62, .03, corner}, {.72, .2}}, 1.06, .98),
               across(him.at(-1, 0), him.at(1.2, 1), waistcoat), [&](cairo_t* c) {
                   // The gold edge follows the waistcoat's neckline from both shoulders to a point
                   // near (0, .43), and one curve goes on down as the front seam. The coordinates
                   // repeat those of the covering above and need to change with them.
                   drawn(together({curve({him.at(-.62, .03), him.at(0, .43), him.at(0, 1.1)}), curve({him.at(.62, .03), him.at(0, .43)})}), 0xffc050, u * .12)(c);
                   for (const double y : {.56, .7, .84}) painted(disc(him.at(.14, y), u * .12), 0xffd050)(c);
               });
    bow(figure, him.at(0, .0), u * .66, 0x181428);
    // gripOf() tells where the hand will be before the arm is drawn. The cue is laid through that
    // point, from 190 units below it to 116 above, and the arm follows so that the fingers close
    // over the wood.
    const Point grip = gripOf(him, leaning);
    cue(figure, grip + Point{-14, 190}, grip + Point{8, -116}, 10);
    drawArm(figure, him, leaning);
    // From here the head is built up in layers: ears, face, hair, moustache, hat. The tipping arm
    // waits until the end, because its hand has to lie in front of the brim.
    ears(figure, him.face);
    face(figure, him.face);
    hairBefore(figure, him.face, him.hair);
    trimmedMoustache(figure, him.face, hairHue::black);
    bowler(figure, him.face);
    drawArm(figure, him, tipping);
}

void billiardPartner(Figure& figure) {
    figure.view({52, 36}, 266);
    constexpr Hue emerald{0x90f8cc, 0x108c60, 0x043c30};
    const Hair hair{hairHue::auburn, Haircut::bob, -.4};
    const Actor her{.face = {.centre = {216, 112}, .size = 22, .iris = 0x2898c0, .lidColour = 0x30a888, .eyeSize = .9, .smile = .8, .skull = Skull::slender,
                             .nose = Nose::straight, .mouth = .9, .turn = -.32, .frown = -.4, .wing = 1.4},
                    .hair = hair, .tilt = .1, .hips = {1, 4.2}, .shoulderDrop = -.6, .spineBow = -.7, .build = 1.1};
    {
        // The braces end this object's life before the gown is drawn, so the lean applies to the
        // hair behind the head and not to the body. The hair also has to come this early to lie
        // behind the shoulders.
        const Leaning leaning(figure, her.face, her.tilt);
        hairBehind(figure, her.face, hair);
    }
    // Both arms share this helper, so that sleeves and cuffs match and the poses differ alone.
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.4, emerald, 0xffc838}); };
    gown(figure, her, emerald, 0xffc838);
    const ArmPose rested{.side = -1, .hand = {-2.9, 1.6}, .grasp = Grasp::closed};
    // As with her partner, the grip is worked out first and the cue drawn before the arm that
    // holds it.
    const Point grip = gripOf(her, rested);
    cue(figure, grip + Point{16, 170}, grip + Point{-12, -128}, 9);
    arm(rested);
    const ArmPose offering{.side = 1, .hand = {2.25, -.2}, .turn = 1.2};
    // The ball's centre is 19 units above the grip and its radius is 17, so it rests just over the
    // palm. Drawn before the arm, it lies behind the fingers.
    poolBall(figure, gripOf(her, offering) + Point{-1, -19}, 17, 8, .2);
    arm(offering);
    beadString(figure, {her.at(-.56, .04), her.at(-.3, .15), her.at(0, .19), her.at(.3, .15), her.at(.56, .04)}, 3, {0xfff4ec});
    // This second lean uses the same face and tilt as the one for the hair behind, or the two
    // parts of the hair would come apart. It lasts to the end of the function and so takes in the
    // face, the ribbon and the bow.
    const Leaning leaning(figure, her.face, her.tilt);
    face(figure, her.face);
    hairBefore(figure, her.face, hair);
    // Like the hat's points, these are measured from the centre of the face in the figure's own
    // unit, which keeps ribbon and bow on the hair if she is resized.
    const auto on = [&](double x, double y) { return LinePoint(her.face.centre + Point{x, y} * her.u()); };
    figure.add(matter::silk, strand({on(-1.1, -.6), on(0, -1.2), on(1.1, -.6)}, 6, 6), 0xffc838);
    bow(figure, on(.9, -1), 12, 0xffc838);
}

}  // namespace art::slot_cassiven
