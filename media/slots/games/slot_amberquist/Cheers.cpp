// The charioteer behind his horses, and the empress who holds out laurel and drinks to him.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

static void wreath(Figure& figure, Point middle, double radius) {
    for (const double side : {-1., 1.})
        laurel(figure, {middle + Point{0, radius}, middle + Point{side * radius * .9, radius * .5}, middle + Point{side * radius * .9, -radius * .5},
                        middle + Point{side * radius * .25, -radius}}, radius * .7);
}

void victor(Figure& figure) {
    figure.view({0, -50}, 340);
    constexpr Hue tunic{0xff8058, 0xd82028, 0x780c18}, cape{0xb868ff, 0x6820b8, 0x340a6c};
    constexpr double u = 20;
    const Actor him{.face = {.centre = {74, 88}, .size = u, .skin = 0xe8a070, .iris = 0x584018, .lashes = 0x40200c, .eyeSize = .86, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1, .mood = Mood::shouting, .turn = .32, .frown = -.1},
                    .hips = {-.2, 4.3}, .build = 1.28};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(him.neck() + Point{x, y} * u, sharp); };
    figure.add(matter::silk, blob({at(-1.5, -.1, true), at(1.2, -.1, true), at(1.6, 3), at(.6, 6.4, true), at(-1.6, 5.6), at(-3.6, 6.8, true), at(-3.3, 3)}),
               along(at(-3, 0), at(1, 6), {{0, cape.light}, {.5, cape.body}, {1, cape.deep}}), folds(at(-.4, -2), .9, u * 9, 9, {0x200440, .4}, {0xe0b0ff, .35}));
    const Reach raised{.side = -1, .hand = {-2, -2.5}, .grasp = Grasp::closed, .sleeve = .34, .cloth = tunic, .cuff = 0xffc838},
        driving{.side = 1, .hand = {3.1, 2.5}, .grasp = Grasp::closed, .sleeve = .34, .cloth = tunic, .cuff = 0xffc838};
    wreath(figure, gripOf(him, raised) - Point{4, 16}, 21);
    reach(figure, him, raised);
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::cloth, him.covering(toTheThroat, 1, 1.04, {at(1.7, 5.6), at(1.9, 7.2, true), at(-2.1, 7.2, true), at(-1.9, 5.6)}),
               across(him.at(-1.2, 0), at(1.6, 6), tunic), folds(him.at(0, .6), 1, u * 6, 11, {0x400408, .4}, {0xffb090, .35}));
    figure.add(matter::cast(metal::gold), him.covering({{-.72, .08, corner}, {0, .2}, {.72, .08, corner}, {.84, .2}}, .8, .98), white,
               drawn(together({curve({him.at(0, .2), him.at(0, .8)}), curve({him.at(-.9, .36), him.at(0, .46), him.at(.9, .36)})}), 0xa06008, u * .1));
    sunDisc(figure, him.at(0, .34), u * .42, metal::gold, 0xffa018);
    {
        const Leaning leaning(figure, him.face, 0);
        const auto on = [&](double x, double y, bool sharp = false) { return Node(him.face.centre + Point{x, y} * u, sharp); };
        face(figure, him.face);
        trimmedBeard(figure, him.face, hairHue::brown);
        for (int i = 0; i < 9; i++)
            figure.add(matter::feather, leaf(on(0, -1.1), on(0, -1.1) + dial(-1.9 + i * .36, u * (1.3 - std::abs(i - 4) * .05)), u * .28), i % 2 ? 0xff7a50 : 0xd81c28);
        figure.add(matter::cast(metal::gold), blob({on(-1.12, .5, true), on(-1.16, -.6), on(-.7, -1.3), on(0, -1.5), on(.7, -1.3), on(1.16, -.6), on(1.12, .5, true),
                                                    on(.84, -.3), on(0, -.62), on(-.84, -.3)}));
    }
    const Point grip = gripOf(him, driving);
    const Posture horse{{66, 62}, 1.76, -.04}, poll{horse(85, 16), 1.76 * .44, -.16};
    figure.add(matter::wood, strand({{90, 282}, {150, 276}, {196, 226}}, 9, 6), 0x8c4c20);
    rearingHorse(figure, {.coat = {0xffffff, 0xf0ecf0, 0xa8a0c0}, .mane = {0xfff0c0, 0xe8b850, 0x8c5c18}, .muzzle = 0x9a7880, .gape = 1, .wind = 1}, horse,
                 all({drawn(horse(curve("56,46 74,62 94,64 104,58")), 0xd81c2c, 8), drawn(horse(curve("60,48 66,72 62,94")), 0xd81c2c, 8)}));
    bridle(figure, poll, 0xd81c2c, metal::gold);
    figure.add(matter::hide, strand({grip, between(grip, poll(46, 76), .5) + Point{0, 12}, poll(46, 76)}, 3.6, 3.6), 0x6a2c10);
    reach(figure, him, driving);
    zoomed(figure, {34, 98}, {64, 246}, 1.8, [](Figure& front) { car(front, {0, 0}, .2); });
}

void throwingLaurel(Figure& figure) {
    constexpr Hue gown{0xf0d0ff, 0xa458f0, 0x4c1498}, veil{0xc890ff, 0x7828d0, 0x380c70};
    constexpr double u = 22;
    const Hair hair{{0x8a5868, 0x3c2038, 0x140810}, Cut::waves, 0};
    const Actor her{.face = {.centre = {216, 112}, .size = u, .iris = 0x7a48d8, .lidColour = 0x7838c0, .eyeSize = .94, .smile = 1, .jaw = .9, .slant = .06,
                             .brows = 1.4, .mood = Mood::laughing, .turn = -.34, .frown = -.3, .wing = 1.6, .rouge = .2},
                    .hair = hair, .tilt = -.1, .hips = {.9, 4.3}, .shoulders = .16, .belly = .35, .build = 1.1};
    art::veil(figure, her, veil, 9);
    hairBehind(figure, her.face, hair);
    const Reach held{.side = -1, .hand = {-2.9, -1.1}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.3, .cloth = gown, .cuff = 0xffc838},
        drinking{.side = 1, .hand = {2, .6}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.3, .cloth = gown, .cuff = 0xffc838};
    wreath(figure, gripOf(her, held) - Point{8, 20}, 23);
    reach(figure, her, held);
    art::gown(figure, her, gown, 0xffc838);
    cabochon(figure, her.at(0, .72), u * .3, u * .26, 0xffa018, metal::gold);
    beadString(figure, {her.at(-.56, .04), her.at(-.3, .17), her.at(0, .21), her.at(.3, .17), her.at(.56, .04)}, u * .13, {0xffa018});
    const auto on = [&](double x, double y, bool sharp = false) { return Node(her.face.centre + Point{x, y} * u, sharp); };
    const Leaning leaning(figure, her.face, her.tilt);
    face(figure, her.face);
    hairBefore(figure, her.face, hair);
    figure.add(matter::forged(metal::gold, 2), blob({on(-1.1, -.7, true), on(-.9, -1.4), on(-.45, -1.6), on(0, -2.2, true), on(.45, -1.6), on(.9, -1.4),
                                                     on(1.1, -.7, true), on(0, -1.1)}));
    cabochon(figure, on(0, -1.5), u * .17, u * .24, 0xffa018, metal::gold);
    for (const double side : {-1., 1.}) cabochon(figure, on(side * 1.06, .8), u * .13, u * .2, 0xffa018, metal::gold);
    pasted(figure, {150, 134}, gripOf(her, drinking) + Point{2, -14}, .38, [](Figure& wine) { goblet(wine, 0); }, .1);
    reach(figure, her, drinking);
}

}  // namespace art::slot_amberquist
