/*
 * Draws a girl who holds an oil lamp and sets the two figures that cheer in this slot. The girl is
 * built from back to front: veil, hair, trunk, head, arms, and the lamp last. The setter writes
 * the winner and the companion into the look it is given and leaves its other fields alone.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

static void lampGirl(Figure& figure) {
    const Face look{.centre = {84, 126}, .size = 39, .skin = 0xd89464, .blush = 0xe05848, .lips = 0xd8586c, .iris = 0x583018, .lidColour = 0x189880,
                    .eyeSize = .9,
                    .jaw = 1.05, .slant = -.03, .mouth = 1.1, .mood = Mood::laughing, .turn = .24, .nod = -.06, .wing = 1.5};
    const Hue silk{0xffc070, 0xf08018, 0x8c3008}, veil{0xff90c0, 0xe82878, 0x780838};
    const Shape cloth = blob("84,54 122,70 138,130 150,210 176,300 | 132,330 | 36,330 | 2,290 | 22,200 32,130 48,70");
    figure.add(matter::silk, cloth, along({10, 60}, {160, 300}, {{0, veil.light}, {.5, veil.body}, {1, veil.deep}}),
               all({spots(110, {0, 50}, {180, 330}, 1.4, 2.4, 0xffe070), drawn(cloth, 0xffd050, 9)}));
    figure.add(matter::silk, oval({84, 130}, 47, 62), 0x1c1018);
    // The arms mirror each other about x 84, the middle of the face: 42 and 126, 6 and 162, 58 and
    // 110. Move their points in pairs.
    const RaisedArm left{{{42, 222}, {6, 252}, {58, 246}}, 25, silk, look.skin, 0xffd050},
                    right{{{126, 222}, {162, 252}, {110, 246}}, 25, silk, look.skin, 0xffd050};
    trunk(figure, {.face = look, .cloth = silk}, 340, spots(40, {30, 190}, {140, 340}, 2, 3.4, 0xffe070));
    beadString(figure, "62,188 84,206 106,188", 5, {0xffd040, 0x20c890});
    {
        // This object is never used by name; it matters only while it lives. The braces end its
        // life before the arms, so they and the lamp are drawn without it.
        const LargeHead head(figure, look, 1.06);
        face(figure, look);
        partedHair(figure, look, {0x584050, 0x241420, 0x0c040c});
        cabochon(figure, onHead(look, 0, -.92), 7, 9, 0xe81838, metal::gold);
        figure.mark(disc(onHead(look, 0, -.44), 3.4), 0xd01028);
        for (const double x : {-1., 1.}) figure.add(matter::cast(metal::gold),
                                                    facet({onHead(look, x, .36), onHead(look, x, .98) + Point{8, 0}, onHead(look, x, .98) - Point{8, 0}}));
    }
    raisedArm(figure, left);
    raisedArm(figure, right);
    // The lamp is last so that it lies over both hands.
    oilLamp(figure, {84, 227}, 24);  // which she has carried here in both hands
    figure.lamp({84, 206}, 50, {0xffc050, .3});
}

void cheer(SlotLook& look) {
    look.winner = cheering(dancingPeacock, 0x081428);
    look.companion = mirrored(cheering(lampGirl, 0x280818), 150);
}

}  // namespace art::slot_pavrenole
