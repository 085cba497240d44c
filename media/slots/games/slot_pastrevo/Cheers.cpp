// The figures that cheer beside the amount won: a laughing camel, and a caravan's guide who throws coins into the air.
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

void laughingCamel(Figure& figure) {
    // Neck, jaw and upper head share this paint. Its centre is fixed on the canvas and not on each
    // shape, so the shading runs on across their seams.
    const Paint coat = around({50, 100}, 230, {0xffecb0, 0xf0b060, 0xa86428});
    // The neck goes in first; ears, jaws, bridle and blanket are laid over it.
    figure.add(matter::fur, blob("14,340 | 20,250 14,190 30,130 64,90 104,104 110,150 104,210 130,260 164,300 176,340 |"), coat,
               folds({30, 160}, .8, 220, 8, {0x8c4c18, .25}, {0xfff0c0, .3}));
    // The roots stand 6 apart and the tips 9, so the tuft fans out: the first strand leans 16 to
    // the left, the last 2 to the right. The remainders vary the heights and colours to keep it
    // ragged.
    for (int i = 0; i < 7; i++) figure.add(matter::fur, leaf({56 + i * 6., 64. + i % 2 * 4}, {40 + i * 9., 30. - i % 3 * 5}, 8, 3),
                                           i % 2 ? 0xc87830 : 0xe09848);
    figure.add(matter::fur, leaf({38, 92}, {10, 58}, 13, 5), 0xe0a050, painted(leaf({34, 86}, {16, 62}, 6, 3), 0xffb8a0));
    // The camel laughs with all its teeth, its nose in the air.
    figure.mark(blob("62,118 | 108,124 152,104 | 158,140 136,170 96,174 66,152"), 0x7c1020);
    // The mouth is built from the inside out: the dark hollow, the tongue, the lower jaw over
    // both, then the teeth, and last the upper head.
    figure.add(matter::wax, oval({108, 160}, 30, 15, -.2), 0xff7888);
    figure.add(matter::fur, blob("44,128 | 62,154 92,170 126,164 150,146 | 158,160 138,190 96,198 54,170"), coat);
    // Each tooth stands 11.5 further right and 3.6 higher than the one before, following the
    // raised muzzle. The upper head is added next and hides the roots, so the teeth must stay
    // ahead of it.
    for (int i = 0; i < 4; i++) figure.add(matter::porcelain, plate(108 + i * 11.5, 112 - i * 3.6, 11, 16, 5), 0xfffcf0);
    figure.add(matter::fur, blob("34,100 44,66 80,54 108,64 136,60 162,66 170,86 160,106 | 132,118 98,124 66,130 44,126"), coat);
    figure.mark(drawn(curve("164,88 152,94 148,106"), {0x8c4c18, .7}, 3));
    figure.mark(together({oval({154, 74}, 5, 3, .5), oval({142, 72}, 4, 2.4, .3)}), 0x5c2c10);
    livelyEye(figure, {88, 82}, 16, 0x7c4418, 0xd89c54, {.25, -.2}, .06);
    figure.mark(drawn(curve("68,60 84,48 106,56"), 0xa8642c, 6));
    // The lashes start 9 apart and end 10.5 apart, which spreads them: the first leans 3 to the
    // left, the last 1.5 to the right.
    for (int i = 0; i < 4; i++) figure.mark(drawn(curve({{74. + i * 9, 67. - i % 2}, {71. + i * 10.5, 59.}}), 0x50280c, 2.6));
    figure.smudge(oval({72, 110}, 12, 8), {0xff6840, .5}, 4);
    figure.add(matter::cloth, wire("116,72 112,124", 9), 0xe02038);
    // The noseband and the cheek strap meet near {112, 123} and share the point {42, 104} with the
    // third strap. The golden line repeats the noseband's points, so change both together.
    figure.add(matter::cloth, together({wire("42,104 78,120 112,122", 9), wire("48,74 42,104", 9)}), 0xe02038,
               drawn(curve("42,104 78,120 112,122"), 0xffd050, 2));
    beadString(figure, "20,216 60,246 112,226", 8, {0x18b898, 0xffc838, 0xe83048});
    // The middle tassel is known by its x of 62 and gets the other colour.
    for (const Point at : Line("36,236 62,250 92,242")) silkTassel(figure, at, 46, at.x == 62 ? 0x18b898 : 0xe83048, 5);
    // The blanket comes last and closes off the picture below, over the neck's lower edge. Its
    // stars stand 24 apart from x 16 to 160, seven in all.
    figure.add(matter::cloth, blob("10,300 | 80,284 172,300 | 180,340 | 6,340 |"), 0xd82838, [](cairo_t* c) {
        for (double x = 16; x < 180; x += 24) painted(star({x, 318}, 4, 12, 6), 0xffd850)(c);
    });
}

void rejoicingGuide(Figure& figure) {
    constexpr Hue coat{0x70f0d0, 0x10a088, 0x04483c}, linen{0xffffff, 0xf0e0c0, 0xa88858}, leather{0xe0a060, 0x8c4820, 0x40180c}, dark{0x8c6050, 0x3c2820, 0x180c08};
    const Actor him{.face = {.centre = {214, 108}, .size = 25, .skin = 0xd09058, .blush = 0xe06838, .iris = 0x6c3c14, .eyeSize = .84, .man = true,
                             .skull = Skull::slender, .nose = Nose::hooked, .brows = 1.4, .mood = Mood::laughing, .turn = -.34, .nod = -.08},
                    .hips = {.1, 4.4}, .build = 1.28};
    // Clothes, beard and turban are sized in this unit, so the figure grows as a whole; the coins
    // alone are placed in plain canvas units.
    const double u = him.u();
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };
    const auto on = [&](double x, double y) { return him.face.centre + Point{x, y} * u; };
    for (const double side : {1., -1.}) stride(figure, him, {.side = side, .ankle = {side * .9, 12.4}, .toes = side > 0 ? .2 : pi - .2, .width = 1.7}, linen, leather);
    // Kept by name, since the coins must start from the very hand that this pose draws.
    const ArmPose throws{.side = -1, .hand = {-2.7, -2.3}, .sleeve = .9, .flare = 1.4, .cloth = coat, .cuff = 0xffc838};
    drawArm(figure, him, throws);
    neck(figure, him.face, him.at(0, .1).y, u);
    // The coat goes over the thighs and over the shoulder of the throwing arm, so both have to be
    // drawn before it. The lambda then paints the linen front on the coat itself.
    figure.add(matter::cloth, him.covering(toTheThroat, 1, 1.04, {at(1.9, 6.4), at(2.2, 9.6, true), at(0, 9.8), at(-2.2, 9.6, true), at(-1.9, 6.4)}),
               across(him.at(-1, 0), at(1.5, 7), coat), [&](cairo_t* c) {
        painted(blob({{him.at(-.36, -.1), corner}, {him.at(.36, -.1), corner}, him.at(.3, 1), {at(.7, 10), corner}, {at(-.7, 10), corner}, him.at(-.3, 1)}), linen.body)(c);
        for (const double side : {-1., 1.}) drawn(curve({him.at(side * .36, -.1), him.at(side * .3, 1), at(side * .7, 10)}), 0xffc838, u * .2)(c);
    });
    // The dark line follows the same three points, .02 lower, and gives the silk a fold along its
    // middle.
    figure.add(matter::silk, wire({him.at(-1, .84), him.at(0, .9), him.at(1, .84)}, u * .56), 0xe03048,
               drawn(curve({him.at(-1, .86), him.at(0, .92), him.at(1, .86)}), {0x780c20, .5}, u * .1));
    // The loose end of the turban is added before the face, which then covers its inner edge.
    figure.add(matter::cloth, strand({on(.9, -1.2), on(1.5, 0), on(1.3, 1.7)}, u * .6, u * .44), 0xf0e4cc);
    // The face must be there before the beard and the turban, as both lie over it.
    face(figure, him.face);
    trimmedBeard(figure, him.face, dark);
    figure.add(matter::cloth, oval(on(0, -1.3), u * 1.2, u * .72), 0xe8dcc0);
    // The folds run from i = 2, the highest, down to 0, so each overlaps the one above. At i = 2 a
    // fold starts at 1.12 units from the middle, at i = 0 at 1.28, which narrows the turban
    // upwards.
    for (int i = 2; i >= 0; i--)
        for (const double side : {-1., 1.})
            figure.add(matter::cloth, strand({on(side * (1.28 - i * .08), -.74 - i * .38), on(side * .76, -1.14 - i * .3), on(-side * .13, -1.3 - i * .26)}, u * .56, u * .38),
                       0xfff8e8);
    // The jewel sits where the folds cross and hides the crossing. The feather starts at its upper
    // rim, .26 units above its centre.
    cabochon(figure, on(-.05, -1.4), u * .25, u * .3, 0xe82848, metal::gold);
    feather(figure, {on(-.05, -1.66), on(.7, -2.9), u * .26, 0x18a888, 0xc0fff0, 6});
    // One of the guide's hands lies on his heart.
    drawArm(figure, him, {.side = 1, .hand = {.4, 2}, .sleeve = .9, .flare = 1.4, .cloth = coat, .cuff = 0xffc838, .thumb = 1});
    // Asking for the grip keeps the coins above the hand even when the pose is changed.
    const Point hand = gripOf(him, throws);
    for (const auto& [offset, lean] : {std::pair{Point{-6, -24}, .4}, {{14, -40}, .9}, {{-22, -46}, 1.3}, {{2, -66}, .6}})
        figure.stamp([=](cairo_t* c) { starCoin(c, hand + offset, 11, {lean, lean * 2, lean}); });
}

// The figures are handed over as functions, each with a dark colour for `cheering`; nothing is
// painted at this point.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(laughingCamel, 0x34180c);
    look.companion = cheering(rejoicingGuide, 0x28140c);
}

}  // namespace art::slot_pastrevo
