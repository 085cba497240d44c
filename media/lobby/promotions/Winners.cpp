/*
 * Draws the winners, half figures with raised arms and gold in their hands. Each public function
 * describes one person as a Cheerer and passes a function that adds what is worn on the head;
 * rejoicing() does the rest. It sets the shared pose, paints from back to front, and calls the
 * headwear function while the head is leaning, handing it a way to turn places on the head into
 * points of the picture.
 */
#include "media/parts/Actor.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"

namespace art::promo {

namespace {

constexpr Point faceCentre{276, 43};
constexpr double half = 22;
// Returns the point of the picture that belongs to a place on the head. `x` and `y` are counted in half widths of the
// face.
using At = std::function<LinePoint(double x, double y)>;

// A person who has won. Shoulders and bent arms are visible above the board, the head is thrown back, and the hands are
// full of gold.
void rejoicing(Figure& p, Cheerer who, const std::function<void(const At&)>& wears) {
    // These settings overwrite whatever the caller gave for mood, nod, chin and breadth, so that
    // the winners share one pose. They must precede the copy of the face below, which would
    // otherwise keep the old values.
    who.face.mood = Mood::laughing;
    who.face.nod = -.2;
    who.face.chin = .16;
    who.broad = 1.2;
    const Face face = who.face;
    const Hair hair = who.hair;
    hairBehind(p, face, hair);
    // The arm on the side away from the turn goes behind the trunk and the other in front. With a
    // turn of .3 the far side is -1; a turn of 0 is treated like a negative one.
    const double far = face.turn > 0 ? -1 : 1;
    const auto arm = [&](double side) { raisedArm(p, who, side, {side * 3.4, 2.04}, {side * 3.95, .62}); };
    arm(far);
    trunk(p, who, 340, who.dress);
    arm(-far);
    {
        // The lean lasts as long as this object, that is, to the end of the block. Face, hair,
        // earrings and headwear must all be drawn inside it, or they would no longer line up with
        // the head.
        const Leaning lean(p, face, face.turn > 0 ? .1 : -.1);
        if (hair.cut == Haircut::cropped) ears(p, face);
        art::face(p, face);
        hairBefore(p, face, hair);
        if (face.man) moustache(p, face, hair.hue);
        else
            for (const double side : {-1., 1.}) pearl(p, onHead(face, side * 1.06, .7), 3);
        // On the head, x runs to about -1 and 1 at the sides of the face and y is negative above
        // its centre, so at(0, -1.1) is a place just over the middle of the hair.
        wears([&](double x, double y) { return LinePoint(onHead(face, x, y)); });
    }
    for (const double side : {-1., 1.})
        for (const auto& [x, y, radius] : {std::tuple{-11., 4., 10.}, {13., 3., 10.}, {1., -5., 12.}})
            p.stamp([=](cairo_t* c) { starCoin(c, {276 + side * (91 + x), 25 + y}, radius, {.3 + std::fmod(radius * .37, .8), x, y}); });
}

}  // namespace

void starlet(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0xffcfa6, .lips = 0xe0204c, .iris = 0x2a9a7a, .lidColour = 0x8a4ad0, .eyeSize = .8,
            .turn = .3, .wing = 1.4},
                  .hair = {hairHue::auburn, Haircut::waves, .3}, .cloth = {0xe8b8ff, 0x9a30e0, 0x3c0c7a}, .sleeve = .9, .cuff = 0xffd040, .weave = matter::silk},
              [&](const At& at) {
        // The band ends just outside the face at 1.04, so it seems to run on around the head. The
        // star follows it and covers its middle.
        p.add(matter::cast(metal::gold), strand({at(-1.04, -.66), at(-.5, -1), at(.5, -1), at(1.04, -.66)}, 6, 6));
        p.add(matter::chased(metal::gold, 4), star(at(0, -1.1), 5, 14, 6.4));
    });
}

void banker(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0x9a6238, .iris = 0x3a1c0c, .eyeSize = .8, .man = true, .skull = Skull::square,
            .nose = Nose::broad, .turn = -.3},
                  .hair = {hairHue::black, Haircut::cropped, .2}, .cloth = {0xffffff, 0xf0f4ff, 0x98a4c8}, .sleeve = .9, .cuff = 0xffd040,
                  .dress = painted(blob("262,70 | 276,100 | 290,70 | 310,84 306,340 | 246,340 | 242,84"), {0x0c8a4a, 1})},
              [&](const At& at) {
        // The outer ends are corners, which gives the visor its pointed sides while the rest stays
        // curved. The cloth band comes afterwards and hides the upper edge.
        p.add(matter::glass, blob({{at(-1.14, -.5), corner}, at(0, -.82), {at(1.14, -.5), corner}, at(.7, -.34), at(0, -.42), at(-.7, -.34)}), 0x14c86a);
        p.add(matter::cloth, strand({at(-1.1, -.6), at(0, -.94), at(1.1, -.6)}, 8, 8), 0x0a6a3a);
    });
}

void princess(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0xffd8bc, .lips = 0xd82a5c, .iris = 0x2a7ae0, .lidColour = 0x5a6ad8, .eyeSize = .8,
            .turn = .3, .wing = 1.4},
                  .hair = {hairHue::blonde, Haircut::waves, -.2}, .cloth = {0xa8c0ff, 0x2c4ad8, 0x10187a}, .sleeve = .9, .cuff = white, .weave = matter::silk},
              [&](const At& at) {
        p.add(matter::forged(metal::gold, 2.4), facet({at(-.8, -.86), at(-.94, -1.5), at(-.4, -1.2), at(0, -1.66), at(.4, -1.2), at(.94, -1.5), at(.8, -.86)}));
        // Comparing x with 0 exactly is sound here, as the value comes straight from the list and
        // is not calculated.
        for (const double x : {-.5, 0., .5}) p.add(matter::gem, disc(at(x, -1.04), 3.6), x == 0 ? 0xff2a5au : 0x14d0f0u);
    });
}

void digger(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0xe8a878, .iris = 0x3a7ac0, .eyeSize = .7, .man = true, .skull = Skull::square,
            .nose = Nose::broad, .turn = -.3},
                  .hair = {hairHue::brown, Haircut::cropped, -.3}, .cloth = {0xa8e8ff, 0x2a88b8, 0x0c3c5c}, .sleeve = .9, .cuff = 0xd8ecf8,
                  .dress = all({painted(plate(251, 70, 8, 90), 0x7a3c14), painted(plate(293, 70, 8, 90), 0x7a3c14)})},
              [&](const At& at) {
        p.add(matter::lacquer(4), blob({{at(-1.12, -.5), corner}, at(0, -.74), {at(1.12, -.5), corner}, at(1, -1.14), at(0, -1.6), at(-1, -1.14)}), 0xffc020);
        // The brim is wider than the dome, 1.3 against 1.12, and follows it so as to cover its
        // lower edge.
        p.add(matter::lacquer(2), strand({at(-1.3, -.44), at(0, -.76), at(1.3, -.44)}, 5, 5), 0xf09a10);
        // The rim of the lamp, its bright disc and its glow share one centre; move all three
        // together.
        p.add(matter::cast(metal::steel), disc(at(0, -1.1), 7.4));
        p.mark(disc(at(0, -1.1), 5), 0xfffbd8);
        p.lamp(at(0, -1.1), 20, {0xfff0a0, .7});
    });
}

void ladyInRed(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0xffd0a4, .lips = 0xe01c34, .iris = 0x4a2814, .lidColour = 0xd05a4a, .eyeSize = .8,
            .skull = Skull::slender, .turn = .3, .wing = 1.3},
                  .hair = {hairHue::black, Haircut::bob, .1}, .cloth = {0xff9a8a, 0xd81c2c, 0x6a0616}, .sleeve = .9, .cuff = 0xffd040, .weave = matter::silk},
              [&](const At& at) {
        blossom(p, at(.9, -.8), 8, 0xff5a6a);
    });
}

void singer(Figure& p) {
    rejoicing(p, {.face = {.centre = faceCentre, .size = half, .skin = 0xb87848, .lips = 0xe82a6a, .iris = 0x5a3014, .lidColour = 0xe05a9a, .eyeSize = .8,
            .turn = -.3, .wing = 1.4},
                  .hair = {hairHue::brown, Haircut::bob, .2}, .cloth = {0xffc0e4, 0xf0409a, 0x7a0c50}, .sleeve = .9, .cuff = white, .weave = matter::silk},
              [&](const At& at) { p.add(matter::cast(metal::gold), strand({at(-1.06, -.62), at(0, -1.06), at(1.06, -.62)}, 5, 5)); });
}

}  // namespace art::promo
