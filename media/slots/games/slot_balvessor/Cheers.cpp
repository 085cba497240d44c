// The lord of the castle raises his fan, and his horse rears under the banner.
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

void victoriousLord(Figure& figure) {
    const Cheerer him{.face = {.centre = {90, 142}, .size = 30, .skin = 0xf4b888, .iris = 0x583018, .lashes = 0x181020, .smile = 1, .man = true,
                               .skull = Skull::round, .nose = Nose::broad, .eyes = EyeCut::narrow, .jaw = 1.1,
                               .chin = .2,
                               .mood = Mood::laughing, .turn = .3, .wry = .5},
                      .cloth = {0xff9060, 0xd02018, 0x680810}, .sleeve = .75, .cuff = 0xffd050, .weave = matter::silk};
    const Point elbow{-2.1, .7}, wrist{-1.9, -1.2}, grip = gripOf(him, elbow, wrist);
    // His war fan, with the crest of the house.
    figure.add(matter::wood, wire({grip + Point{-4, 26}, grip + Point{6, -30}}, 7), 0x28181c);
    const auto fan = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .12), grip + Point{12, -48}); };
    figure.add(matter::forged(metal::gold, 3), fan(blob("0,30 | -14,24 -34,26 -38,6 | -28,0 -38,-10 -30,-32 -6,-34 | 0,-28 6,-34 30,-32 38,-10 28,0 | 38,6 34,26 14,24 |")));
    figure.add(matter::enamel, fan(disc({0, -4}, 20)), 0xd01c18);
    figure.add(matter::cast(metal::gold), fan(crest({0, -4}, 15)));
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        for (double y = 206; y < 340; y += 17) {
            painted(plate(30, y, 130, 3), 0x480408)(c);
            for (double x = 36; x < 150; x += 8) drawn(curve({{x, y + 4}, {x, y + 13}}), 0xffd860, 2.4)(c);
        }
    });
    for (const double side : {-1., 1.})
        for (int lame = 3; lame >= 0; lame--)
            figure.add(matter::lacquer(2), moved(turned(plate(-24, -7, 48, 14, 4), {0, 0}, side * .32), {90 + side * (54 + lame * 2), 200. + lame * 12}),
                       0xe02c18,
                       drawn(moved(turned(curve("-22,5 22,5"), {0, 0}, side * .32), {90 + side * (54 + lame * 2), 200. + lame * 12}), 0xffd860, 3));
    raisedArm(figure, him, 1, {2.95, 3}, {2, 3.75}, Palm::clenched);  // on his hip
    crescentHelmet(figure, {90, 116}, 1.34, {0xff6840, 0xc81414, 0x700810}, 0xffd860, [&] {
        face(figure, him.face);
        const Face& look = him.face;
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(look, side * .04, .56), onHead(look, side * .42, .56), onHead(look, side * .82, .9)}, 8, 1.6), 0x181020);
        figure.add(matter::fur, strand({onHead(look, 0, 1.28), onHead(look, .02, 1.6), onHead(look, .1, 1.9)}, 12, 2), 0x181020);
    });
}

void rearingUnderTheBanner(Figure& figure) {
    pasted(figure, {150, 134}, {229, 74}, 1.05, [](Figure& banner) { backBanner(banner, 0); });
    const Posture put{{302, 128}, 1.42, .06, true};
    const Horse grey{.coat = {0xc8d0f0, 0x7880a8, 0x343858}, .mane = {0xffffff, 0xd8dcf0, 0x7078a0}, .muzzle = 0x403c50, .gape = 1, .wind = 1};
    rearingHorse(figure, grey, put, all({painted(put(blob("44,60 62,50 74,58 76,78 58,88 44,80")), down(200, 250, {0xff5838, 0xb01010})),
                                         drawn(put(curve("44,60 62,50 74,58 76,78 58,88 44,80 44,60")), 0xffd860, 5)}));
    figure.add(matter::cast(metal::gold), put(crest({60, 69}, 10)));
    bridle(figure, {put(85, 16), 1.42 * .44, -.06, true}, 0xf03820, metal::gold);
}

}  // namespace art::slot_balvessor
