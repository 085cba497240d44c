// The charioteer behind his horses, and the empress who throws him laurel and drinks to him.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void victor(Figure& figure) {
    const Cheerer him{.face = {.centre = {84, 106}, .size = 29, .skin = 0xe8a070, .iris = 0x584018, .lashes = 0x40200c, .smile = 1, .man = true,
                               .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1,
                               .chin = .16,
                               .mood = Mood::shouting, .turn = .32, .frown = -.4},
                      .cloth = {0xff8058, 0xd82028, 0x780c18}, .sleeve = .3, .cuff = 0xffc838, .weave = matter::silk};
    figure.add(matter::silk, blob("60,150 | 34,160 8,196 -6,250 | 30,240 54,252 | 100,250 | 110,156 |"), along({0, 160}, {100, 240}, {0xb060ff, 0x6820b8,
                                                                                                              0x380c70}));
    raisedArm(figure, him, -1, {-2.1, .9}, {-1.7, -1}, Palm::clenched);
    raisedArm(figure, him, 1, {2.2, 3}, {3.1, 3.6}, Palm::clenched);
    trunk(figure, him, 300);
    figure.add(matter::cast(metal::gold), blob("50,152 | 84,170 118,152 | 124,190 112,232 | 56,232 | 44,190"), white,
               drawn(together({curve("84,172 84,232"), curve("54,196 84,206 114,196")}), 0xa06008, 2.4));
    {
        const LargeHead head(figure, him.face, 1.3);
        face(figure, him.face);
        trimmedBeard(figure, him.face, hairHue::brown);
        for (int i = 0; i < 9; i++)
            figure.add(matter::feather, leaf({84, 76}, Point{84, 76} + dial(-1.9 + i * .36, 34 - std::abs(i - 4) * 1.4), 8), i % 2 ? 0xff7a50 : 0xd81c28);
        figure.add(matter::cast(metal::gold), blob("51,112 | 50,84 62,68 84,62 106,68 118,84 118,108 | 108,90 84,84 62,92 | 58,124 |"));
    }
    // Two of his horses; the reins run to his fist.
    const Point grip = gripOf(him, {2.2, 3}, {3.1, 3.6});
    const Horse bay{.coat = {0xf8a860, 0xb85c24, 0x5a200c}, .mane = {0xa05828, 0x58240c, 0x200804}, .gape = .5, .wind = .4},
        grey{.coat = {0xffffff, 0xf0e8e4, 0xa090a8}, .mane = {0xffffff, 0xe0d4d8, 0x90809c}, .muzzle = 0x9a7880, .gape = 1, .wind = 1};
    const Posture rear{{44, 226}, .8, .1}, front{{150, 206}, 1, -.22};
    horseHead(figure, bay, rear);
    bridle(figure, rear, 0x7a2cd0, metal::gold);
    horseHead(figure, grey, front);
    bridle(figure, front, 0xd81c2c, metal::gold);
    figure.add(matter::hide, strand({grip, between(grip, front(46, 76), .5) + Point{0, 16}, front(46, 76)}, 4, 4), 0x6a2c10);
}

void throwingLaurel(Figure& figure) {
    const Cheerer her{.face = {.centre = {212, 150}, .size = 30, .iris = 0x7a48d8, .lidColour = 0x7838c0, .eyeSize = 1.1, .smile = 1, .jaw = .9,
                               .chin = .08, .slant = .1,
                               .brows = 1.4, .mood = Mood::laughing, .turn = -.34, .frown = -.5, .wing = 1.6, .rouge = .5},
                      .cloth = {0xe0b0ff, 0x9040e8, 0x4c1498}, .sleeve = 0, .weave = matter::silk};
    figure.add(matter::silk, blob("212,94 | 252,104 270,150 286,240 | 290,340 | 150,340 | 146,240 160,150 176,104"), down(94, 330, {0xc080ff, 0x7828d0,
                                                                                                              0x40107c}));
    const Hair hair{{0x8a5868, 0x3c2038, 0x140810}, Cut::waves, 0};
    {
        const LargeHead head(figure, her.face, 1.3);
        hairBehind(figure, her.face, hair);
    }
    const Point left[]{{-2, 1.2}, {-2.2, -.5}}, right[]{{2.3, 3.4}, {1.95, 1.75}};
    const Point wreath = gripOf(her, left[0], left[1]) + Point{2, -20};
    raisedArm(figure, her, -1, left[0], left[1]);
    for (const double side : {-1., 1.})
        laurel(figure, {wreath + Point{0, 24}, wreath + Point{side * 22, 12}, wreath + Point{side * 22, -12}, wreath + Point{side * 6, -26}}, 17);
    trunk(figure, her, 340);
    pasted(figure, {150, 134}, gripOf(her, right[0], right[1]) + Point{2, -16}, .46, [](Figure& wine) { goblet(wine, 0); }, .14);
    raisedArm(figure, her, 1, right[0], right[1], Palm::clenched);
    beadString(figure, "190,196 200,208 212,212 224,208 234,196", 4, {0xffa018});
    {
        const LargeHead head(figure, her.face, 1.3);
        face(figure, her.face);
        hairBefore(figure, her.face, hair);
        figure.add(matter::forged(metal::gold, 3), blob("178,128 | 184,106 198,100 212,82 | 226,100 240,106 246,128 | 212,114"));
        cabochon(figure, {212, 102}, 5, 7, 0xffa018, metal::gold);
        for (const double side : {-1., 1.}) cabochon(figure, {212 + side * 32, 176}, 4, 6, 0xffa018, metal::gold);
    }
}

}  // namespace art::slot_amberquist
