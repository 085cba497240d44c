/*
 * Draws a dancer who lifts an oil lamp in one hand, and sets her as the companion beside the
 * dancing peacock. Her pose is described once, in an Actor, and the helpers for hair, gown, head
 * and arms read it from there. Most ornaments are placed relative to her neck, trunk or head, so
 * they follow when that pose changes.
 */
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

// A dancer who carries an oil lamp.
void lampBearer(Figure& figure) {
    constexpr Hue silk{0x8cf0e0, 0x18a898, 0x0a4c48}, veil{0xff90c0, 0xe82878, 0x780838}, black{0x584050, 0x241420, 0x0c040c};
    const Actor her{.face = {.centre = {206, 118}, .size = 24, .skin = 0xd89464, .blush = 0xe05848, .lips = 0xc82848, .iris = 0x583018, .lidColour = 0x189880,
                             .eyeSize = .84, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .08, .mood = Mood::laughing,
                             .turn = -.34, .nod = -.06, .wing = 1.6},
                    .hair = {black, Haircut::bun, 0}, .tilt = -.14, .hips = {1, 4.2}, .shoulderDrop = .2, .spineBow = .45, .build = 1.12};
    const double u = her.u();
    // Counts from the neck in the dancer's own unit, so veil, hem and stars keep their proportions
    // when her size changes. It is not the same as her.at, which places the sari and the beads
    // with much smaller numbers.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(her.neck() + Point{x, y} * u, sharp); };
    const Shape cloth = blob({at(0, -3.6), at(1.3, -3), at(1.66, -1.2), at(2, 1.2), at(2.5, 5), at(2.3, 8.6, true), at(-1, 8, true), at(-1.5, 2), at(-1.6, -1.2),
                              at(-1.3, -3)});
    // The veil is the first shape, so hair, gown and arms lie in front of it.
    figure.add(matter::silk, cloth, along(at(-1.6, -3), at(2, 7), {{0, veil.light}, {.5, veil.body}, {1, veil.deep}}),
               all({folds(at(0, -4), .8, u * 12, 9, alpha(veil.deep, .5), alpha(veil.light, .4)), drawn(cloth, 0xffd050, u * .22)}));
    hairBehind(figure, her.face, her.hair);
    gown(figure, her, silk, 0xffd050, 2.2);
    const Point hem = at(0, 12.2);
    figure.add(matter::cast(metal::gold), wire({hem + Point{-2.1 * u, 0}, hem + Point{0, 5}, hem + Point{2.1 * u, 0}}, u * .3));
    // The places of the stars are listed by hand, in units from the neck, and end above the hem at
    // 12.2.
    for (const auto& [x, y] : {std::pair{-.9, 6.}, {.4, 6.8}, {1.2, 8.2}, {-.5, 8.8}, {-1.5, 10.2}, {.3, 10.6}, {1.7, 10.8}})
        figure.add(matter::cast(metal::gold), star(at(x, y), 6, u * .24, u * .1));
    // One end of the dancer's sari lies over her shoulder.
    const Line sari{her.at(.74, .04), her.at(.3, .34), her.at(-.72, .72)};
    figure.add(matter::silk, strand(sari, u * .8, u * .5), across(her.at(-.4, .2), her.at(.4, .7), veil), drawn(curve(sari), {0xffd050, .9}, u * .12));
    beadString(figure, {her.at(-.52, .02), her.at(0, .2), her.at(.52, .02)}, u * .13, {0xffd040, 0x20c890});
    head(figure, her);
    const Face& look = her.face;
    cabochon(figure, onHead(look, 0, -.98), u * .15, u * .2, 0xe81838, metal::gold);
    figure.mark(disc(onHead(look, 0, -.5), u * .09), 0xd01028);
    for (const double x : {-1., 1.})
        figure.add(matter::cast(metal::gold), facet({onHead(look, x, .4), onHead(look, x, 1) + Point{5, 0}, onHead(look, x, 1) - Point{5, 0}}));
    const Sleeves sleeves{.5, silk, 0xffd050};
    sleevedArm(figure, her, {.side = 1, .hand = {3.3, .5}, .turn = -.7, .thumb = -1}, sleeves);
    // The pose has a name because it is needed twice: once to draw the arm and once to find the
    // grip. A new hand position therefore takes the lamp along.
    const ArmPose lifted{.side = -1, .hand = {-2.7, -1.6}, .turn = -.5};
    sleevedArm(figure, her, lifted, sleeves);
    // The lamp's own point lies 8 units left of the grip and 12 above it. The light is centred
    // another 20 units higher.
    const Point lamp = gripOf(her, lifted) - Point{8, 12};
    oilLamp(figure, lamp, u * .92);
    figure.lamp(lamp - Point{0, 20}, u * 1.9, {0xffc050, .3});
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(dancingPeacock, 0x081428);
    look.companion = cheering(lampBearer, 0x280818);
}

}  // namespace art::slot_pavrenole
