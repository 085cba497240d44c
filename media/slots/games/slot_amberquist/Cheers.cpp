// The charioteer behind his horse, and the eagle that brings him laurel.
#include "media/paint/Clay.h"
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Horses.h"
#include "media/parts/Wings.h"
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

// White, and its neck ends in points.
void eaglesHead(Figure& figure) {
    for (int i = 0; i < 9; i++)
        figure.add(matter::feather, leaf({196, 138}, Point{196, 138} + dial(pi - 1.1 + i * .27, 62 + i % 2 * 12), 14), i % 2 ? 0xffffff : 0xfff0dc);
    figure.add(matter::feather, blob("176,82 208,74 234,92 240,128 228,158 196,166 170,150 160,120 162,96"), around({184, 92}, 80, {0xffffff, 0xfff4e4, 0xd8b8a0}));
}

void eaglesFace(Figure& figure) {
    figure.add(matter::horn, blob("166,122 | 150,124 138,132 | 146,142 166,140 |"), 0xe08810);
    figure.add(matter::horn, blob("172,96 | 146,94 126,108 120,128 124,142 | 134,128 152,126 172,126 |"), down(94, 142, {0xfff0a0, 0xffb820, 0xd07808}));
    figure.mark(oval({150, 106}, 4, 2.4, -.3), 0x703808);
    eyeIn(figure, {.centre = {188, 108}, .radius = 8.4, .bright = 0xffc828, .dark = 0x8c3c04, .lid = 0xfff0dc, .rim = 0x301408, .pupil = .5, .rimWidth = 2},
          almond({174, 112}, {204, 106}, 9, 7));
    figure.add(matter::feather, strand("172,100 188,92 210,98", 4, 9), 0xffffff);
}

void eagleWithLaurel(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0xd89850, 0x8c4c1c, 0x3c1a08}, {0xffd880, 0xe0982c, 0x80440c}, {0xc07c3c, 0x74401c, 0x381808}}};
    for (const double way : {-.5, .5, -.25, .25, 0.})
        feather(figure, {{214, 262}, Point{214, 262} + dial(pi - .2 + way, 84), 15, 0x3c1a08, way == 0 ? 0xffe0a0 : 0xc07c3c});
    zoomed(figure, {172, 202}, {178, 212}, 1, [&](Figure& far) { raisedWing(far, {172, 202}, -1, 120, wing, 1.1); }, -1.2);
    Clay(figure).mass(blob("176,146 214,142 244,176 258,222 240,274 208,290 176,268 160,222 162,176"), .7)
        .finish(matter::feather, plumage({140, 120}, {280, 300}, 13, 10, [](Point at) { return mix(0xc88444, 0x6c3814, (at.y - 150) / 130); }));
    raisedWing(figure, {240, 206}, 1, 172, wing, 1.3);
    eaglesHead(figure);
    wreath(figure, {140, 168}, 27);
    eaglesFace(figure);
}

}  // namespace art::slot_amberquist
