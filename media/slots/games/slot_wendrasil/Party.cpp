// The gardener and his snail.
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

// Drawn from back to front: the clothes and head first, then one arm, the snail, and the other arm
// over the snail's shell, so the order of these steps matters. The butterflies come on top.
void gardenerCheers(Figure& figure) {
    constexpr Hue snow{0xffffff, 0xf0f0fa, 0xa8a8c8}, shirt{0xff8c60, 0xe84028, 0x8c1820};
    constexpr double u = 23;
    const Actor him{.face = {.centre = {98, 92}, .size = u, .skin = 0xf0ac80, .iris = 0x58a040, .lashes = 0xb8b0b0, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .34, .frown = -.3},
                    .hair = {snow, Cut::cropped, .4}, .tilt = -.1, .hips = {.5, 4.4}, .belly = -.3, .build = 1.36};
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, him, reach, {.8, shirt, 0xe04030}); };
    dungarees(figure, him, shirt, shirt.deep, {0x88b8ff, 0x2868c8, 0x0c2870});
    head(figure, him);
    beard(figure, him.face, snow, .7);
    {
        // The hat is given the same tilt as the head, and for this block only.
        const Leaning leaning(figure, him.face, him.tilt);
        gardenHat(figure, him.face.centre - Point{0, u * 1.05}, 1.1);
    }
    arm({.side = -1, .hand = {-2.3, -1.9}});
    // The negative scale mirrors the snail, whose head is at the left of its own drawing, so here
    // it looks to the right.
    pasted(figure, {150, 134}, {212, 260}, -1.16, [](Figure& steed) { snail(steed, .2); });
    arm({.side = 1, .hand = {3, 3.3}});  // he pats its shell
    butterfly(figure, {200, 60}, .36, .5, .8, 0xff6830);
    butterfly(figure, {216, 130}, .34, .6, .9, 0xf048a0);
}

}  // namespace art::slot_wendrasil
