// The charioteer behind his horse.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Horses.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void wreath(Figure& figure, Point middle, double radius) {
    for (const double side : {-1., 1.})
        laurel(figure, {middle + Point{0, radius}, middle + Point{side * radius * .9, radius * .5}, middle + Point{side * radius * .9, -radius * .5},
                        middle + Point{side * radius * .25, -radius}}, radius * .7);
}

// Half-length, one arm around his best horse.
void victor(Figure& figure) {
    constexpr double u = 36;
    const Cheerer him{.face = {.centre = {114, 138}, .size = u, .skin = 0xe8a070, .iris = 0x584018, .lashes = 0x40200c, .eyeSize = .86, .smile = 1, .man = true,
                               .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1, .mood = Mood::laughing, .turn = .32, .frown = -.1},
                      .cloth = {0xff8058, 0xd82028, 0x780c18}, .sleeve = .34, .cuff = 0xffc838, .palm = Palm::clenched};
    figure.add(matter::silk, blob("56,200 | 170,200 | 206,270 214,340 | 6,340 | 18,260"), down(200, 340, {0xb868ff, 0x6820b8, 0x340a6c}),
               folds({112, 120}, 1, 260, 11, {0x200440, .4}, {0xe0b0ff, .35}));
    const Point elbow{-2.4, 2.6}, wrist{-2.1, .7};
    wreath(figure, gripOf(him, elbow, wrist) - Point{0, 32}, 27);
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    trunk(figure, him);
    figure.add(matter::cast(metal::gold), blob("66,222 | 112,250 158,222 | 168,280 162,340 | 62,340 | 56,280"), white,
               drawn(together({curve("112,250 112,340"), curve("62,286 112,304 162,286")}), 0xa06008, 3.4));
    sunDisc(figure, {112, 276}, 17, metal::gold, 0xffa018);
    const auto on = [&](double x, double y, bool sharp = false) { return Node(him.face.centre + Point{x, y} * u, sharp); };
    face(figure, him.face);
    trimmedBeard(figure, him.face, hairHue::brown);
    for (int i = 0; i < 9; i++)
        figure.add(matter::feather, leaf(on(0, -1.1), on(0, -1.1) + dial(-1.9 + i * .36, u * (1.3 - std::abs(i - 4) * .05)), u * .28), i % 2 ? 0xff7a50 : 0xd81c28);
    figure.add(matter::cast(metal::gold), blob({on(-1.12, .5, true), on(-1.16, -.6), on(-.7, -1.3), on(0, -1.5), on(.7, -1.3), on(1.16, -.6), on(1.12, .5, true),
                                                on(.84, -.3), on(0, -.62), on(-.84, -.3)}));
    const Posture poll{{218, 212}, 1.08, -.04};
    horseHead(figure, {.coat = {0xffffff, 0xf0ecf0, 0xa8a0c0}, .mane = {0xfff0c0, 0xe8b850, 0x8c5c18}, .muzzle = 0x9a7880, .gape = .8, .wind = .4}, poll);
    bridle(figure, poll, 0xd81c2c, metal::gold);
}

}  // namespace art::slot_amberquist
