// The sheriff has won and rears up on his mustang, and the man from the telegraph office brings the news.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

void cheeringSheriff(Figure& figure) {
    constexpr Hue shirt{0xffffff, 0xe8dcc8, 0x9a7c68}, denim{0x78a0e0, 0x2c58a8, 0x102858}, boots{0xd08848, 0x8a4418, 0x401808};
    constexpr double u = 20;
    const Actor him{.face = {.centre = {102, 82}, .size = u, .skin = 0xe8a474, .iris = 0x2878c0, .lashes = 0x5a2c10, .eyeSize = .84, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .jaw = 1.1, .chin = .14, .mood = Mood::shouting, .turn = .34, .frown = -.3},
                    .hair = {hairHue::brown, Cut::cropped, -.3}, .tilt = -.08, .hips = {.3, 4.2}, .belly = -.4, .build = 1.22};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(him.at(x, y), sharp); };
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, him, reach, {.86, shirt, 0xb82c20}); };
    const Posture horse{{24, 92}, 1.86, -.02}, poll{horse(85, 16), 1.86 * .44, -.14};
    const Reach greeting{.side = -1, .hand = {-2.5, -2}, .grasp = Grasp::closed}, riding{.side = 1, .hand = {3.1, 2.5}, .grasp = Grasp::closed};
    pinto(figure, horse, 1, 1);
    bridle(figure, poll, 0x8c3814, metal::silver);
    figure.add(matter::hide, strand({gripOf(him, riding), between(gripOf(him, riding), poll(46, 76), .5) + Point{0, 10}, poll(46, 76)}, 3.6, 3.6), 0x6a2c10);
    sheriffsHat(figure, gripOf(him, greeting) + Point{14, -8}, .56);
    arm(greeting);
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::hide, blob({at(-1.5, .9), at(0, 1.02), at(1.5, .92), at(1.5, 1.1), at(0, 1.2), at(-1.6, 1.08)}), 0x70300c);  // the saddle
    figure.add(matter::cloth, him.covering(toTheThroat), across(him.at(-1.2, 0), him.at(1.3, 1), shirt));
    for (const double side : {-1., 1.})  // the waistcoat stands open
        figure.add(matter::hide, blob({at(side * .3, .06, true), at(side * .74, 0, true), at(side * 1.04, .2), at(side * 1.06, 1, true), at(side * .2, 1, true),
                                       at(side * .44, .5)}), across(him.at(-1.2, 0), him.at(1.3, 1), boots));
    stride(figure, him, {1, {2.4, 8.3}, .3, 1}, denim, boots);
    figure.add(matter::hide, wire({him.at(-1.02, .96), him.at(0, 1), him.at(1.02, .96)}, u * .42), 0x50240c);
    figure.add(matter::cast(metal::gold), plate(him.at(0, 1).x - 8, him.at(0, 1).y - 6, 16, 12, 3));
    sheriffsStar(figure, him.at(-.7, .42), 13);
    figure.add(matter::silk, blob({at(-.62, -.03, true), at(0, .08), at(.62, -.03, true), at(.5, .14), at(.06, .4), at(-.5, .14)}), 0xe02c24);
    head(figure, him, [&](cairo_t* c) {
        Figure beard(c);
        for (const double side : {-1., 1.})
            tail(beard, {onHead(him.face, side * .02, .56), onHead(him.face, side * .34, .56), onHead(him.face, side * .68, .72), onHead(him.face, side * .86, .5)},
                 8, 1.4, hairHue::brown);
        beard.canvas.put(c);
    });
    arm(riding);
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
        const LargeHead head(figure, him.face, .9);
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
