// The princess: as a symbol, and as she cheers beside a win.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

// Shared by hairBehind and hairBefore in both pictures of her, since the two layers must show the
// same hair.
constexpr Hair princessHair{{0x8c80d8, 0x2c2460, 0x0c0820}, Haircut::waves, 0};

// The princess's face with her jewels, and the hair in front of it.
static void princessFace(Figure& figure, const Face& look) {
    const double u = look.size;
    // Offsets count in head sizes from the centre of the face, so the jewels fit any size: at 24,
    // the star at -1.72 sits about 41 units above the centre.
    const auto at = [&](double x, double y) { return LinePoint(look.centre + Point{x, y} * u); };
    // Face first, then the front hair, then the jewels, which lie on both.
    face(figure, look);
    hairBefore(figure, look, princessHair);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), crescent(at(side * 1.1, .94), .267 * u, pi / 2, .5));
    beadString(figure, {at(-1.07, -.67), at(-.6, -1.06), at(0, -1.2), at(.6, -1.06), at(1.07, -.67)}, .108 * u, {0xffd050});
    figure.add(matter::chased(metal::gold, .14 * u), star(at(0, -1.72), 8, .58 * u, .32 * u));
    cabochon(figure, at(0, -.92), .157 * u, .216 * u, 0x18c8d8, metal::gold);
}

// What the two pictures have in common. Each caller changes the returned copy afterwards, for
// instance the eyelids or the mood.
static Face princessLook(Point centre, double size, double turn) {
    return {.centre = centre, .size = size, .skin = 0xf4bc90, .iris = 0x7c48e0, .lidColour = 0x3058e0, .eyeSize = .9, .smile = .9, .jaw = .9, .chin = .08,
            .turn = turn, .frown = -.4, .wing = 1.5};
}

// Builds the figure from back to front: veil, back hair, wand, arm, gown, veil end, face. The pose
// is measured in head sizes, so changing the size of the look scales the body and the wand with
// it.
void princess(Figure& figure, double phase) {
    Face look = princessLook({60, 60}, 24, glance(.34, phase));
    look.closed = moment(phase, .5, .25);
    constexpr Hue gown{0x90fff0, 0x18b0c0, 0x086078}, veil{0xffa0dc, 0xd030a0, 0x701878};
    constexpr Colour gold = 0xffd050;
    // The whole pose takes its side from the sign of turn, and is worked out anew for each frame.
    // Were the glance to cross zero, hips, shoulders and wand would flip from one frame to the
    // next.
    const double u = look.size, mirror = look.turn > 0 ? -1 : 1, wind = .2 * swing(phase);
    const Actor her{.face = look, .hair = princessHair, .tilt = -.08 * mirror, .hips = {-.45 * mirror, 4.3}, .shoulderDrop = .2 * mirror, .spineBow = .3 * mirror, .build = 1.1};
    // From the neck in head sizes, with x mirrored: when mirror is -1 and the size 24, at(1, .1)
    // is 24 to the left and 2.4 down.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(her.neck() + Point{x * mirror, y} * u, sharp); };
    // The local colour named veil hides the function, hence the art:: in front; gown below needs
    // it for the same reason.
    art::veil(figure, her, veil, 5.6, wind);
    hairBehind(figure, look, princessHair);
    const ArmPose arm{.side = 1, .hand = {2.45, -.8}, .grasp = Grasp::closed, .sleeve = .8, .flare = 1.15, .cloth = gown, .cuff = gold, .length = .6};
    // With the swing at 0 and a head of 24, the star hovers 55.2 above the grip and 7.2 to one
    // side.
    const Point grip = gripOf(her, arm), tip = grip + Point{-.3 * mirror, -2.3 + .1 * swing(phase, 2)} * u;
    figure.add(matter::cast(metal::gold), strand({grip + Point{.1 * mirror, .7} * u, tip}, u * .24, u * .14));
    figure.add(matter::chased(metal::gold, u * .2), star(tip, 5, u * (.72 + .1 * pulse(phase, 3)), u * .32, .2));
    cabochon(figure, tip, u * .17, u * .17, 0x28e0f0, metal::gold);
    drawArm(figure, her, arm);
    art::gown(figure, her, gown, gold);
    cabochon(figure, her.at(0, .76), u * .32, u * .26, 0xff3878, metal::gold);
    // One end of the veil lies over the princess's shoulder.
    figure.add(matter::silk, strand({at(1, .1), at(.75, .9), at(.95, 2.2), at(.7 + wind, 3.4)}, u * .5, u * .9), veil.body);
    {
        // Takes the tilt already given to the Actor, so that the head agrees with the body. It
        // works for as long as it lives, and the block limits it to the face.
        const Leaning leaning(figure, look, her.tilt);
        princessFace(figure, look);
    }
    endBelow(figure);
    figure.outline({0x1c0830, .95});
}

// The princess, half-length, with her wand held high.
void delightedPrincess(Figure& figure) {
    Face look = princessLook({182, 152}, 33, -.32);
    // Must precede the Cheerer below, which is initialised from this look.
    look.mood = Mood::laughing, look.eyeSize = .8, look.chin = .16, look.skull = Skull::slender;
    const Cheerer her{.face = look, .cloth = {0x90fff0, 0x18b0c0, 0x086078}, .broad = 1.1, .sleeve = .8, .cuff = 0xffd050, .weave = matter::silk, .palm = Palm::clenched};
    // The veil lies behind everything else, and its lower edge at y 340 is the one the trunk is
    // given too.
    figure.add(matter::silk, blob("182,92 | 222,104 240,160 256,250 266,340 | 100,340 | 112,250 126,160 142,104"), down(90, 340, {0xffa0dc, 0xd030a0, 0x701878}),
               folds({182, 40}, 1, 300, 13, {0x500850, .3}, {0xffd0f0, .35}));
    hairBehind(figure, look, princessHair);
    const Point elbow{-2.9, 2.8}, wrist{-2.7, .8}, grip = gripOf(her, elbow, wrist), tip = grip + Point{8, -72};
    // The wand runs from 24 below the grip to 72 above it and passes within half a unit of the
    // grip itself, so it seems to go through the fist. Both ends are in plain units, not head
    // sizes, and would need new values if the size of the look changed.
    figure.add(matter::cast(metal::gold), strand({grip + Point{-3, 24}, tip}, 8, 5));
    figure.add(matter::chased(metal::gold, 5), star(tip, 5, 25, 11, .2));
    cabochon(figure, tip, 6, 6, 0x28e0f0, metal::gold);
    raisedArm(figure, her, -1, elbow, wrist, Palm::clenched);
    trunk(figure, her, 340, drawn(curve("150,206 182,234 214,206"), 0xffd050, 8));
    // This arm follows the trunk and lies over it, while the arm with the wand went before and is
    // overlapped by it.
    raisedArm(figure, her, 1, {2.8, 3.1}, {2.9, 1.2}, Palm::open);
    figure.add(matter::silk, wire("150,318 182,326 214,318", 22), 0xffd050);
    cabochon(figure, {182, 324}, 11, 9, 0xff3878, metal::gold);
    princessFace(figure, look);
}

}  // namespace art::slot_elmaquin
