// The camel has heard the sum, and its master has opened the chest.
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
    const Paint coat = around({50, 100}, 230, {0xffecb0, 0xf0b060, 0xa86428});
    figure.add(matter::fur, blob("14,340 | 20,250 14,190 30,130 64,90 104,104 110,150 104,210 130,260 164,300 176,340 |"), coat,
               folds({30, 160}, .8, 220, 8, {0x8c4c18, .25}, {0xfff0c0, .3}));
    for (int i = 0; i < 7; i++) figure.add(matter::fur, leaf({56 + i * 6., 64. + i % 2 * 4}, {40 + i * 9., 30. - i % 3 * 5}, 8, 3),
                                           i % 2 ? 0xc87830 : 0xe09848);
    figure.add(matter::fur, leaf({38, 92}, {10, 58}, 13, 5), 0xe0a050, painted(leaf({34, 86}, {16, 62}, 6, 3), 0xffb8a0));
    // Nose in the air, jaw dropped: it laughs with all its teeth.
    figure.mark(blob("62,118 | 108,124 152,104 | 158,140 136,170 96,174 66,152"), 0x7c1020);
    figure.add(matter::wax, oval({108, 160}, 30, 15, -.2), 0xff7888);
    figure.add(matter::fur, blob("44,128 | 62,154 92,170 126,164 150,146 | 158,160 138,190 96,198 54,170"), coat);
    for (int i = 0; i < 4; i++) figure.add(matter::porcelain, plate(108 + i * 11.5, 112 - i * 3.6, 11, 16, 5), 0xfffcf0);
    figure.add(matter::fur, blob("34,100 44,66 80,54 108,64 136,60 162,66 170,86 160,106 | 132,118 98,124 66,130 44,126"), coat);
    figure.mark(drawn(curve("164,88 152,94 148,106"), {0x8c4c18, .7}, 3));
    figure.mark(together({oval({154, 74}, 5, 3, .5), oval({142, 72}, 4, 2.4, .3)}), 0x5c2c10);
    livelyEye(figure, {88, 82}, 16, 0x7c4418, 0xd89c54, {.25, -.2}, .06);
    figure.mark(drawn(curve("68,60 84,48 106,56"), 0xa8642c, 6));
    for (int i = 0; i < 4; i++) figure.mark(drawn(curve({{74. + i * 9, 67. - i % 2}, {71. + i * 10.5, 59.}}), 0x50280c, 2.6));
    figure.smudge(oval({72, 110}, 12, 8), {0xff6840, .5}, 4);
    figure.add(matter::cloth, wire("116,72 112,124", 9), 0xe02038);
    figure.add(matter::cloth, together({wire("42,104 78,120 112,122", 9), wire("48,74 42,104", 9)}), 0xe02038,
               drawn(curve("42,104 78,120 112,122"), 0xffd050, 2));
    beadString(figure, "20,216 60,246 112,226", 8, {0x18b898, 0xffc838, 0xe83048});
    for (const Point at : Line("36,236 62,250 92,242")) silkTassel(figure, at, 46, at.x == 62 ? 0x18b898 : 0xe83048, 5);
    figure.add(matter::cloth, blob("10,300 | 80,284 172,300 | 180,340 | 6,340 |"), 0xd82838, [](cairo_t* c) {
        for (double x = 16; x < 180; x += 24) painted(star({x, 318}, 4, 12, 6), 0xffd850)(c);
    });
}

static void rejoicingGuide(Figure& figure) {
    const Face he{.centre = {84, 122}, .size = 39, .skin = 0xd89860, .blush = 0xe06838, .iris = 0x6c3c14, .eyeSize = 1.02, .man = true, .brows = 1.7,
                  .mood = Mood::laughing, .turn = .22, .nod = -.08};
    const Hue coat{0x70f0d0, 0x10a088, 0x04483c};
    const RaisedArm left{{{38, 218}, {6, 250}, {66, 226}}, 30, coat, he.skin, 0xffc838}, right{{{130, 218}, {162, 186}, {156, 138}}, 30, coat, he.skin,
            0xffc838};
    trunk(figure, {.face = he, .cloth = coat}, 340, all({painted(facet("62,180 106,180 98,340 70,340"), 0xfff4dc),
                                                         drawn(together({curve("62,180 70,340"), curve("106,180 98,340")}), 0xffc838, 6)}));
    raisedArm(figure, right);
    figure.add(matter::cloth, strand("46,78 26,120 32,176", 24, 18), 0xf0e4cc);
    face(figure, he);
    figure.add(matter::fur, blob("45,124 | 56,154 84,168 116,154 126,122 | 126,160 92,196 | 52,166"), 0x3c2820);
    for (const double side : {-1., 1.}) figure.add(matter::fur, strand({{92, 142}, {92 + side * 16, 142}, {92 + side * 30, 130}}, 9, 2), 0x3c2820);
    figure.add(matter::cloth, oval({84, 68}, 47, 28), 0xe8dcc0);
    for (int i = 2; i >= 0; i--)
        for (const double side : {-1., 1.})
            figure.add(matter::cloth, strand({{84 + side * (50 - i * 3), 92. - i * 15}, {84 + side * 30, 76. - i * 12}, {84 - side * 5, 70. - i * 10}}, 22,
                                             15), 0xfff8e8);
    raisedArm(figure, left);  // a hand on his heart
    for (const auto& [at, lean] : {std::pair{Point{160, 84}, .4}, {{138, 60}, .9}, {{170, 52}, 1.3}, {{148, 28}, .6}})  // the other throws coins up
        figure.stamp([=](cairo_t* c) { starCoin(c, at, 13, {lean, lean * 2, lean}); });
    cabochon(figure, {86, 66}, 10, 12, 0xe82848, metal::gold);
    feather(figure, {{86, 56}, {116, 14}, 10, 0x18a888, 0xc0fff0, 8});
    figure.add(matter::wood, plate(20, 286, 132, 60, 6), 0x9c5424, drawn(curve("20,306 152,306"), {0x40180c, .6}, 3));
    for (int i = 0; i < 11; i++) figure.stamp([=](cairo_t* c) { starCoin(c, {28. + i * 11.6, 280. - i % 3 * 8}, 15, {.3 + i % 4 * .25, i * 1., i * .7}); });
    figure.add(matter::cast(metal::gold), together({plate(36, 290, 12, 56), plate(124, 290, 12, 56)}));
}

void cheer(SlotLook& look) {
    look.winner = cheering(laughingCamel, 0x34180c);
    look.companion = mirrored(cheering(rejoicingGuide, 0x28140c), 150);
}

}  // namespace art::slot_pastrevo
