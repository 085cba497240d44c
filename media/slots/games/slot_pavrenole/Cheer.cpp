#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

static void dancingPeacock(Figure& figure) {
    const Point root{74, 262};
    // Barbs fill the fan; its eyes are small near the body and large at the rim.
    for (int i = 0; i < 46; i++) {
        const double way = lerp(-1.25, .84, i / 45.), far = 228 * (way > .2 ? 1 - .42 * (way - .2) : 1);
        figure.add(matter::feather, leaf(root, root + dial(way, far), 9),
                   along(root, root + dial(way, far), i % 2 ? Tones{0x0c4c40, 0x18a068, 0x98e048} : Tones{0x0c4c40, 0x107858, 0x48c050}));
    }
    for (int row = 3; row >= 0; row--)
        for (int i = 0, count = 9 - row; i < count; i++) {
            const double way = lerp(-1.12, .72, (i + .5) / count), far = (row == 0 ? 206. : row == 1 ? 168. : row == 2 ? 134. : 104.) * (way > .2 ? 1 - .42 * (way - .2) : 1);
            const Point eye = root + dial(way, far);
            const double r = 15.5 - row * 2.4;
            figure.add(matter::feather, oval(eye, r * 1.24, r * 1.1, way - pi / 2), 0xa0e050,
                       all({painted(oval(eye, r * .98, r * .84, way - pi / 2), 0xffb838), painted(disc(eye, r * .66), 0x20e0e0),
                            painted(disc(eye - dial(way, r * .14), r * .4), 0x1818a0)}));
        }
    for (const double side : {-1., 1.})
        for (int i = 5; i >= 0; i--) feather(figure, {{84 + side * 18, 230}, Point{84 + side * 18, 230} + dial(side * (.75 + i * .22), 74. - i * 4), 12,
                                                      0xb06820, 0xffd890, side * -4});
    figure.add(matter::feather, blob("66,110 98,108 104,150 104,190 128,236 122,290 84,316 46,290 40,236 62,190 70,150"),
               along({44, 0}, {126, 0}, {0x80e0ff, 0x2068f8, 0x1020a0}),
               plumage({36, 100}, {132, 320}, 13, 11, [](Point at) { return mix(mix(0x50c0ff, 0x1848e0, smooth(120, 210, at.y)), 0x10b890,
                       smooth(220, 310, at.y)); }));
    for (int i = -2; i <= 2; i++) {
        const Point tip = Point{82, 78} + dial(i * .36 - .1, 44);
        figure.add(matter::gem, together({wire({{82, 78}, tip}, 3), leaf(tip - dial(i * .36, 5), tip + dial(i * .36, 13), 7)}), i % 2 ? 0x38e8f8 : 0xffc830);
    }
    figure.add(matter::horn, blob("108,84 | 134,74 150,80 | 136,96 112,100 |"), along({108, 84}, {150, 84}, {0xf09820, 0xffe888}));
    figure.mark(facet("112,100 138,94 138,108 116,112"), 0x8c1020);
    figure.add(matter::horn, blob("108,106 | 126,112 142,106 | 130,120 110,118 |"), 0xf0a030);
    figure.add(matter::feather, oval({84, 96}, 33, 29), around({74, 84}, 50, {0xa0f0ff, 0x2880ff, 0x1438c0}), painted(oval({98, 94}, 20, 20), white));
    livelyEye(figure, {98, 92}, 13, 0xc07028, 0x50a8f8, {.3, -.1}, .1);
    beadString(figure, "60,190 84,214 108,190", 7, {0xffd040, 0xff3050});
    cabochon(figure, {84, 222}, 9, 12, 0xf82050, metal::gold);
}

static void lampGirl(Figure& figure) {
    const Face look{.centre = {84, 126}, .size = 39, .skin = 0xd89464, .blush = 0xe05848, .lips = 0xd8586c, .iris = 0x583018, .lidColour = 0x189880,
                    .eyeSize = 1.14,
                    .jaw = 1.05, .slant = -.03, .mouth = 1.1, .mood = Mood::laughing, .turn = .24, .nod = -.06, .wing = 1.5};
    const Hue silk{0xffc070, 0xf08018, 0x8c3008}, veil{0xff90c0, 0xe82878, 0x780838};
    const Shape cloth = blob("84,54 122,70 138,130 150,210 176,300 | 132,330 | 36,330 | 2,290 | 22,200 32,130 48,70");
    figure.add(matter::silk, cloth, along({10, 60}, {160, 300}, {{0, veil.light}, {.5, veil.body}, {1, veil.deep}}),
               all({spots(110, {0, 50}, {180, 330}, 1.4, 2.4, 0xffe070), drawn(cloth, 0xffd050, 9)}));
    figure.add(matter::silk, oval({84, 130}, 47, 62), 0x1c1018);
    const RaisedArm left{{{42, 222}, {6, 252}, {58, 246}}, 25, silk, look.skin, 0xffd050},
                    right{{{126, 222}, {162, 252}, {110, 246}}, 25, silk, look.skin, 0xffd050};
    trunk(figure, {.face = look, .cloth = silk}, 340, spots(40, {30, 190}, {140, 340}, 2, 3.4, 0xffe070));
    beadString(figure, "62,188 84,206 106,188", 5, {0xffd040, 0x20c890});
    face(figure, look);
    partedHair(figure, look, {0x584050, 0x241420, 0x0c040c});
    cabochon(figure, onHead(look, 0, -.92), 7, 9, 0xe81838, metal::gold);
    figure.mark(disc(onHead(look, 0, -.44), 3.4), 0xd01028);
    for (const double x : {-1., 1.}) figure.add(matter::cast(metal::gold),
                                                facet({onHead(look, x, .36), onHead(look, x, .98) + Point{8, 0}, onHead(look, x, .98) - Point{8, 0}}));
    raisedArm(figure, left);
    raisedArm(figure, right);
    oilLamp(figure, {84, 227}, 24);  // which she has carried here in both hands
    figure.lamp({84, 206}, 50, {0xffc050, .3});
}

void cheer(SlotLook& look) {
    look.winner = cheering(dancingPeacock, 0x081428);
    look.companion = mirrored(cheering(lampGirl, 0x280818), 150);
}

}  // namespace art::slot_pavrenole
