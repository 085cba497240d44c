/*
 * Paints a woman crowned with roses, from the veil at the back to the hearts in front. The hair is
 * split in two, so that one part lies behind the trunk and the other over the face. Hand, hearts
 * and the size of the roses follow the same pulse and so move in time with each other.
 */
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

// Marisel throws a kiss to the winner.
void marisel(Figure& figure, double phase) {
    const double away = pulse(phase, 2), sway = 2 * swing(phase, 2);
    const Cheerer her{.face = {.centre = {68, 62}, .size = 21, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = .8,
                               .closed = .9 * moment(phase, .25, .3), .smile = .7, .skull = Skull::slender, .nose = Nose::straight, .chin = .16,
                               .turn = glance(.34, phase), .nod = .04, .frown = -.7, .rouge = .4},
                      .cloth = {0xffb0cc, 0xe83878, 0x880c44}, .sleeve = .4, .cuff = 0xffe080, .weave = matter::silk};
    // Only the lower points take `sway`; the three at the top stay fixed, so the veil swings from
    // the head.
    figure.add(matter::silk, blob({{68, 18}, {100, 30}, {112 + sway, 74}, {122 + sway, 134, corner}, {6 + sway, 134, corner}, {20 + sway, 74}, {36, 30}}),
               down(12, 126, {0xffffff, 0xc8d8ff}), folds({68, 6}, 1.1, 130, 12, {0x6070c0, .35}, {0xffffff, .5}));
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Haircut::waves, 0};
    hairBehind(figure, her.face, golden);
    trunk(figure, her, 138, drawn(curve("48,96 68,114 88,96"), 0xffd860, 5));
    beadString(figure, "54,96 61,103 68,105 75,103 82,96", 2.4, {0xfff4ec});
    face(figure, her.face);
    hairBefore(figure, her.face, golden);
    const Line wreath = placesAlong("39,48 49,34 68,27 87,34 97,48", 13);
    // The leaves have a loop of their own before the roses, so that no leaf covers a neighbouring
    // rose.
    for (const Point at : wreath)
        for (const double turn : {-.8, .8}) greenLeaf(figure, at, polar(at, angleOf({68, 60}, at) + turn, 14), 4);
    int number = 0;
    for (const Point at : wreath) rose(figure, at, 7 + pulse(phase, 2), number % 2 ? 0xfff0f0 : 0xf02850, number), number++;
    const Point wrist{109, 101};
    figure.add(matter::skin, all({arm({{98, 112}, {118, 128}, wrist}, 13, her.face.skin), openHand({wrist, -1.9 + .3 * away, 25, her.face.skin, -1, .1})}));
    endBelow(figure);
    figure.outline({0x30102c, .95});
    for (const auto& [at, size] : {std::pair{Point{116, 56}, 10.}, {{132, 34}, 7.}}) {
        // With `away` at 1 the first heart has moved from 116, 56 to 121, 49, up and to the right.
        const Point place = at + Point{5, -7} * away;
        figure.add(matter::gem, heart(place, size), around(place - Point{2, 3}, size * 1.6, {0xffb0c8, 0xff2860, 0xb00838}));
    }
}

}  // namespace art::slot_dervanth
