// The tiger lands his best blow, and the champion lifts her belt.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void punchingTiger(Figure& figure) {
    figure.view({-24, -70}, 410);  // small enough to stand clear of the double-up's words
    const Paint coat = along({20, 150}, {180, 330}, {0xffc050, 0xf48018, 0xa84408});
    const auto striped = [](const Line& limb, double width) { return drawn(rungs(limb, width, width, 7, .3), 0x20100c, 5); };
    const Line raised{{46, 214}, {18, 168}, {38, 108}};
    figure.add(matter::fur, together({strand(raised, 50, 34), disc({46, 214}, 25)}), coat, striped(raised, 40));
    boxingGlove(figure, {40, 72}, .74, -.1, 0xf02428);
    figure.add(matter::fur, blob("38,196 92,176 150,196 166,240 152,290 156,340 | 30,340 | 34,290 22,240"), coat, [](cairo_t* c) {
        painted(oval({94, 262}, 40, 76), 0xfff8ec)(c);
        for (double y = 214; y < 330; y += 20)
            for (const double side : {-1., 1.}) painted(leaf({94 + side * 76, y}, {94 + side * 34, y + 12}, 5, side * 3), 0x20100c)(c);
    });
    figure.add(matter::silk, blob("28,296 | 94,306 160,296 | 164,340 | 24,340 |"), down(296, 340, {0x40d0e0, 0x0c6078}));
    figure.add(matter::forged(metal::gold, 4), oval({94, 300}, 28, 19));
    pasted(figure, {150, 134}, {94, 150}, 1.02, [](Figure& head) { tigerHead(head, .5); });
    const Line struck{{138, 214}, {146, 264}, {124, 290}};
    figure.add(matter::fur, together({strand(struck, 52, 44), disc({142, 214}, 26)}), coat, striped(struck, 44));
    boxingGlove(figure, {123, 270}, .95, .08, 0xf02428);
    figure.add(matter::chased(metal::gold, 4), star({120, 257}, 5, 17, 7.6, .2));
    figure.view();
}

void championCheers(Figure& figure) {
    const Cheerer her{.face = {.centre = {212, 152}, .size = 31, .skin = 0xc88050, .blush = 0xd85840, .lips = 0xb02838, .iris = 0x784018,
                               .lidColour = 0xd84070, .eyeSize = .9,
                               .smile = 1, .chin = .16, .mood = Mood::shouting, .turn = -.34, .frown = .2},
                      .cloth = {0x78fff0, 0x10a8b8, 0x085868}, .broad = 1.16, .sleeve = .4, .weave = matter::silk};
    constexpr Hue hair{0x785060, 0x38202c, 0x140810};
    tail(figure, {{226, 112}, {262, 100}, {288, 132}, {282, 190}}, 26, 5, hair);
    trunk(figure, her, 340, all({painted(plate(150, 262, 130, 9), white), drawn(curve("172,196 190,222 212,230 234,222 252,196"), white, 6),
                                 painted(star({212, 246}, 5, 12, 5), 0xffd030)}));
    pasted(figure, {150, 134}, {214, 62}, .84, [](Figure& belt) { championsBelt(belt, 0); });
    for (const double side : {-1., 1.}) {
        const Point elbow{side * 2.5, .3}, wrist{side * 1.84, -2.1};
        raisedArm(figure, her, side, elbow, wrist, Palm::clenched);
        const auto bone = [&](double far) { return her.face.centre + between(elbow, wrist, far) * her.face.size; };
        figure.add(matter::cloth, strand({bone(.74), bone(1)}, 17, 16), 0xfff8ec, drawn(rungs({bone(.74), bone(1)}, 18, 18, 4), {0x8090a8, .6}, 1.4));
    }
    {
        const LargeHead head(figure, her.face, 1.05);
        ears(figure, her.face);
        face(figure, her.face);
        partedHair(figure, her.face, hair, -.4);
        figure.add(matter::cloth, wire("180,130 212,116 244,130", 10), 0xffb222, drawn(rungs("180,130 212,116 244,130", 13, 13, 8), 0x20100c, 2.6));
    }
    for (const Point at : Line("168,112 256,176 176,196")) drop(figure, at, 11, 0xc8f4ff);
}

}  // namespace art::slot_farvessa
