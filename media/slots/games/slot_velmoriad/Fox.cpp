#include "media/parts/BeastBody.h"
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr Colour orange = 0xff6c0c, snow = 0xfff6ea, stocking = 0x4a2030;

// `u` is its half width without the ruff.
static void head(Sculpture& fox, const Joint& joint, double u, double closed, double glow) {
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& fur = fox.mass(finish::fur, .24 * u).on(joint);
    fur.ball({}, at(.9, .76, .76), orange);
    for (const double side : {-1., 1.}) {
        fur.blend(.2 * u).ball(at(side * .52, .34, .2), at(.46, .34, .42), snow, side * .3);
        fur.blend(.14 * u).limb(at(side * .7, .26, .1), .26 * u, at(side * 1.5, .34, -.1), .03 * u, snow);
        fur.limb(at(side * .6, .42, .14), .24 * u, at(side * 1.28, .78, 0), .03 * u, snow)
            .limb(at(side * .4, .5, .2), .2 * u, at(side * .86, 1.04, .08), .03 * u, snow);
        fur.blend(.12 * u).limb(at(side * .5, -.44, 0), .34 * u, at(side * .86, -1.5, -.1), .03 * u, orange);
        fur.blend(.05 * u).hollow(at(side * .62, -.78, .3), at(.17, .44, .22), 0x8c3448, side * .3);
        fur.blend(.03 * u).limb(at(side * .42, -.5, .36), .1 * u, at(side * .66, -.98, .12), .02 * u, snow);  // the down in his ears
        fur.dye(at(side * .86, -1.5, -.1), at(.5, .5, .6), stocking, .4);
    }
    fur.blend(.24 * u).limb(at(0, .06, .5), .32 * u, at(0, .24, 1.2), .15 * u, orange);
    for (const double side : {-1., 1.}) fur.blend(.1 * u).ball(at(side * .17, .38, 1.02), at(.22, .18, .3), snow);
    fur.blend(.14 * u).ball(at(0, .62, .82), at(.26, .18, .32), snow);
    fur.blend(.03 * u).hollow(blob({{-.38 * u, .44 * u, corner}, {-.18 * u, .54 * u}, {0, .49 * u}, {.18 * u, .54 * u}, {.38 * u, .44 * u, corner},
                                    {.2 * u, .66 * u}, {0, .7 * u}, {-.2 * u, .66 * u}}), 2 * u, .7 * u, 0x6a1020);
    fox.mass(finish::wet, 0).on(joint).ball(at(0, .66, .86), at(.17, .07, .24), 0xf46e80);
    fox.mass(finish::wet, .04 * u).on(joint).ball(at(0, .2, 1.32), at(.17, .13, .12), 0x201018);
    eyes(fox, fur, joint, {.at = at(.37, -.06, .56), .radius = .28 * u, .iris = 0x30d050, .lid = 0xd85a10, .gaze = {0, .05},
                           .open = .76 * (1 - closed) - .4 * closed, .lower = .6, .stern = .22,
                           .wide = 1.1, .size = .8, .wing = .6});
    // The mark of the grove on his brow.
    fur.on(joint);
    for (const double lean : {-.62, 0., .62}) {
        const double high = lean == 0 ? .2 : .14;
        fox.mass({.gloss = .4, .glow = .6 + glow}, 0).on(joint).ball(fur.front({lean * u * .24, -u * (.3 + high)}), Vec{.065, high, .05} * u,
                                                                     0x30f8d8, lean);
    }
}

void fox(Figure& figure, double phase) {
    Sculpture fox;
    Mass& ruff = fox.mass(finish::fur, 6).on(Joint({75, 112, -6}));
    ruff.ball({0, 4, 0}, {30, 20, 16}, orange);
    for (const double lean : {-.8, -.4, .4, .8, 0.}) ruff.limb({lean * 24, 0, 12}, 9, {lean * 34, 19 - std::abs(lean) * 8, 14}, 2, snow);
    const double turn = .3 - .6 * pulse(phase);
    head(fox, Joint({75, 76, 10}, {.turn = turn, .nod = .06, .tilt = .06 - .12 * pulse(phase)}), 44, moment(phase, .5, .2), pulse(phase, 2));
    fox.put(figure);
    figure.outline({0x1c0a1c, .95});
}

// On his hind legs, with a coin.
void foxCheers(Figure& figure) {
    Sculpture fox;
    Mass& tail = fox.mass(finish::fur, 10);
    tail.chain({{{222, 316, -30}, 14}, {{270, 300, -34}, 24}, {{282, 240, -34}, 29}, {{268, 190, -34}, 20}, {{256, 164, -34}, 4}}, orange)
        .dye({266, 178, -34}, {44, 34, 60}, snow, .2);
    Mass& trunk = beastBody(fox, {.coat = orange, .belly = snow, .foot = stocking});
    // his winter ruff
    for (const double lean : {-.9, -.45, .45, .9, 0.}) trunk.blend(5).limb({lean * 24, -62, 16}, 13, {lean * 36, -20 + std::abs(lean) * -10, 30}, 3,
                                                                           snow);
    head(fox, Joint({204, 126, 30}, {.turn = -.3, .nod = .04, .tilt = -.08}), 56, 0, .3);
    fox.put(figure);
    figure.stamp([](cairo_t* c) { starCoin(c, {132, 130}, 24, {.3, .4, .2}); });
}

}  // namespace art::slot_velmoriad
