// Who celebrates what is won: the gardener, who takes his hat off and finds butterflies in it, and the snail as queen of the beds.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void gardenerCheers(Figure& figure) {
    const Face him{.centre = {92, 130}, .size = 33, .skin = 0xf4b488, .iris = 0x58a040, .lashes = 0xb8b0b0, .eyeSize = .96, .smile = 1, .man = true,
                   .jaw = 1.1, .turn = .3, .nod = -.08, .frown = -.3, .wry = .3};
    const Hue snow{0xffffff, 0xf0f0fa, 0xa8a8c8};
    const Cheerer gardener{.face = him, .hair = {snow, Cut::cropped, .4}, .cloth = {0xffffff, 0xfff0e0, 0xc89c88}, .cuff = 0xe04030,
                           .dress = [](cairo_t* c) {
                               for (double way = 0; way < 200; way += 17)
                                   all({painted(plate(way, 160, 7, 200), {0xe04030, .5}), painted(plate(0, 160 + way, 200, 7), {0xe04030, .5})})(c);
                               painted(blob("60,222 | 60,160 74,160 | 76,214 108,214 | 110,160 124,160 | 126,222 | 150,346 | 34,346 |"), 0x2868c8)(c);
                               drawn(plate(72, 244, 42, 30, 5), 0x9cc8ff, 2.4)(c);
                           }};
    raisedArm(figure, gardener, -1, {-2.35, 1.5}, {-1.7, -.35}, Palm::clenched);
    trunk(figure, gardener, 340, gardener.dress);
    raisedArm(figure, gardener, 1, {2.5, 3.35}, {1.2, 3.1});  // a gentleman's bow
    {
        const LargeHead head(figure, him, 1.2);
        ears(figure, him);
        face(figure, him);
        hairBefore(figure, him, gardener.hair);
        const auto on = [&](double x, double y, bool sharp = false) { return Node(onHead(him, x, y), sharp); };
        figure.add(matter::fur, blob({on(-1, .1, true), on(-.66, .5), on(0, .62), on(.66, .5), on(1, .1, true), on(1.04, 1), on(.5, 1.7), on(-.1, 1.9),
                                      on(-.7, 1.6), on(-1.06, 1)}),
                   down(130, 196, {0xffffff, 0xc8c8e0}));
        figure.mark(painted(blob({on(-.38, .74, true), on(0, .8), on(.42, .7, true), on(.24, 1.12), on(-.2, 1.14)}), 0x701820,
                            all({painted(oval(on(0, .72), 13, 5), white), painted(oval(on(.02, 1.12), 8, 5), 0xf07080)})));
        for (const double side : {-1., 1.}) figure.add(matter::fur, leaf(on(0, .5), on(side * .86, .56 - .06 * side), 8, side * 5), white);
    }
    zoomed(figure, {0, 0}, {62, 66}, .84, [&](Figure& figure) {
        figure.add(matter::cloth, blob("-56,16 -40,-14 0,-28 44,-20 58,8 40,24 0,30 -36,28"), down(-28, 30, {0xfff0b0, 0xd89838}));
        figure.mark(oval({0, 4}, 34, 16, -.1), around({0, 0}, 36, {0x70401c, 0xa87030}));
    });
    figure.add(matter::skin, fist({{36, 104}, -1.2, 32, him.skin, -1}));
    butterfly(figure, {90, 42}, .44, .5, .8, 0xff6830);
    butterfly(figure, {146, 92}, .3, -.4, .6, 0xf048a0);
    butterfly(figure, {158, 190}, .32, .6, .9, 0xff9820);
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
