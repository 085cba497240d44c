// The sheriff has won, and the boy from the telegraph office brings the news.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

void cheeringSheriff(Figure& figure) {
    const Cheerer him{.face = {.centre = {90, 142}, .size = 33, .skin = 0xe8a474, .iris = 0x2878c0, .lashes = 0x5a2c10, .smile = 1, .man = true,
                               .skull = Skull::square, .nose = Nose::broad, .jaw = 1.14, .chin = .16, .mood = Mood::shouting, .turn = .32, .frown = -.6},
                      .cloth = {0xffffff, 0xe8dcc8, 0x9a7c68}, .sleeve = .9, .cuff = 0xb82c20};
    const Point elbow{-2.2, .6}, wrist{-1.75, -1.35};
    sheriffsHat(figure, gripOf(him, elbow, wrist) + Point{18, -10}, .74);
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        for (const double side : {-1., 1.})  // the waistcoat stands open
            painted(blob({{90 + side * 12, 192, corner}, {90 + side * 30, 184, corner}, {90 + side * 70, 200}, {90 + side * 66, 344, corner},
                          {90 + side * 12, 344, corner}, {90 + side * 22, 260}}), along({30, 190}, {150, 330}, {0xd08848, 0x8a4418, 0x502008}))(c);
        for (const double y : {242., 268., 294.}) painted(disc({90, y}, 3.4), 0x70482c)(c);
    });
    raisedArm(figure, him, 1, {2.85, 3}, {1.9, 3.75}, Palm::clenched);  // his thumb is in his belt
    sheriffsStar(figure, {118, 236}, 21);
    figure.add(matter::silk, blob("58,190 | 90,206 122,190 | 118,210 94,238 | 64,210"), down(188, 238, {0xff6048, 0xd01c20, 0x800c14}));
    const Hair hair{hairHue::brown, Cut::cropped, -.3};
    {
        const LargeHead head(figure, him.face, 1.25);
        ears(figure, him.face);
        face(figure, him.face);
        hairBefore(figure, him.face, hair);
        for (const double side : {-1., 1.})
            tail(figure, {onHead(him.face, side * .02, .56), onHead(him.face, side * .34, .56), onHead(him.face, side * .68, .72), onHead(him.face, side * .86,
                                                                                                                  .5)}, 13, 2,
                 hair.hue);
    }
}

void telegraphist(Figure& figure) {
    const Cheerer him{.face = {.centre = {212, 156}, .size = 31, .skin = 0xffc89c, .blush = 0xff6850, .iris = 0x38a048, .lashes = 0x7a3010, .eyeSize = .86,
                               .smile = 1, .man = true, .skull = Skull::square, .nose = Nose::broad, .chin = .1,
                                   .mood = Mood::shouting, .turn = -.32, .frown = -.8},
                      .cloth = {0x90c8ff, 0x3878d0, 0x1c3878}, .broad = 1.1, .sleeve = .9, .cuff = white};
    const Point left[]{{-2.5, 3.2}, {-1.75, 1.75}}, right[]{{2.05, .6}, {1.7, -1.2}};
    const Point news = gripOf(him, right[0], right[1]) + Point{2, -30};
    const auto tilted = [&](const Shape& shape) { return turned(moved(shape, news), news, .16); };
    figure.add(matter::paper, tilted(plate(-27, -36, 54, 72, 2)), 0xfff8e0,
               all({painted(tilted(plate(-21, -30, 42, 9)), 0xb84820), drawn(tilted(together({curve("-20,-12 20,-12"), curve("-20,-3 14,-3"),
                                                                                          curve("-20,6 20,6")})), 0x40302c, 3)}));
    raisedArm(figure, him, 1, right[0], right[1], Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        for (const double side : {-1., 1.}) drawn(curve({{212 + side * 26, 190}, {212 + side * 20, 344}}), 0x7a3c18, 9)(c);
    });
    const Hair hair{hairHue::auburn, Cut::cropped, .3};
    {
        const LargeHead head(figure, him.face, 1.05);
        ears(figure, him.face);
        face(figure, him.face);
        trimmedBeard(figure, him.face, hairHue::auburn);
        hairBefore(figure, him.face, hair);
        figure.add(matter::cloth, blob("176,128 | 177,102 204,92 234,96 250,112 250,130 |"), down(92, 130, {0xd8a070, 0x8a5028}));
        figure.add(matter::hide, blob("166,134 | 176,120 212,118 246,126 | 230,132 200,130 174,142 |"), 0x4a2410);
    }
    raisedArm(figure, him, -1, left[0], left[1]);  // he calls it out behind his hand
}

}  // namespace art::slot_fravoskel
