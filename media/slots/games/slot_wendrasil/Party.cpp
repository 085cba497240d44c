// Who celebrates what is won: the gardener, who takes his hat off and finds butterflies in it, and the snail as queen of the beds.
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
    constexpr double u = 22;
    const Actor him{.face = {.centre = {96, 118}, .size = u, .skin = 0xf0ac80, .iris = 0x58a040, .lashes = 0xb8b0b0, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .3, .frown = -.3},
                    .hair = {snow, Cut::cropped, .4}, .tilt = .06, .hips = {-.1, 4.5}, .build = 1.36};
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, him, reach, {.8, shirt, 0xe04030}); };
    dungarees(figure, him, shirt, 0xe04030, {0x88b8ff, 0x2868c8, 0x0c2870});
    head(figure, him);
    beard(figure, him.face, snow, .7);
    const Reach greeting{.side = -1, .hand = {-2.5, -1.5}, .grasp = Grasp::closed};
    zoomed(figure, {0, 0}, gripOf(him, greeting) + Point{12, -22}, .66, [](Figure& it) {
        it.add(matter::cloth, blob("-56,16 -40,-14 0,-28 44,-20 58,8 40,24 0,30 -36,28"), down(-28, 30, {0xfff0b0, 0xd89838}));
        it.mark(oval({0, 4}, 34, 16, -.1), around({0, 0}, 36, {0x70401c, 0xa87030}));
    });
    arm(greeting);
    arm({.side = 1, .hand = {.6, 2}, .thumb = -1});  // a gentleman's bow
    butterfly(figure, {106, 46}, .42, .5, .8, 0xff6830);
    butterfly(figure, {152, 84}, .3, -.4, .6, 0xf048a0);
    butterfly(figure, {172, 176}, .32, .6, .9, 0xff9820);
}

void snailCheers(Figure& figure) {
    for (int i = 0; i < 12; i++)
        petal(figure, {206, 262}, i * pi / 6, {20, 100, 25, i % 2 ? Tones{0xe858b8, 0xffb0e0} : Tones{0xffb8e8, 0xffffff}});
    figure.add(matter::wax, disc({206, 262}, 30), 0xf8d838);
    zoomed(figure, {75, 75}, {212, 172}, 1.16, [&](Figure& figure) { snail(figure, .2); });
    zoomed(figure, {0, 0}, {238, 116}, 1.5, [&](Figure& figure) {
        figure.add(matter::forged(metal::gold, 2.4), blob("-24,2 | -30,-26 | -17,-12 | -13,-34 | -2,-15 | 8,-36 | 13,-14 | 29,-28 | 24,2 | 0,7"));
        for (const Point tip : Line("-30,-26 -13,-34 8,-36 29,-28")) pearl(figure, tip, 4);
        for (const double x : {-12., 0., 12.}) cabochon(figure, {x, -3}, 4, 4, x == 0 ? 0xf01848 : 0x20c878, metal::gold);
    });
}

}  // namespace art::slot_wendrasil
