// The squid lifts the trawler out of the sea, to the captain's delight.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fur.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

void squidWithItsCatch(Figure& figure) {
    for (const char* arm : {"70,250 20,262 -4,220 10,176", "116,250 166,264 180,222 168,190"}) tentacle(figure, arm, 34);
    boat(figure, {88, 72}, .8, -.14);
    for (const Point at : Line("40,84 70,90 108,84 132,76")) drop(figure, at, 15, 0x9feaff);
    tentacle(figure, "62,262 12,236 6,170 16,110 44,76 62,66", 36);
    tentacle(figure, "122,262 172,240 166,176 160,120 140,84 116,66", 36);
    squidHead(figure, {92, 206}, 1.7, 0);
    figure.add(matter::wax, oval({92, 240}, 40, 30), down(206, 272, {0xb058f8, 0x7028c8}));
    figure.mark(painted(blob("64,230 | 92,236 120,230 | 112,256 92,266 72,256"), 0x5c0828, painted(oval({92, 264}, 20, 13), 0xff78a0)));
    figure.mark(plate(80, 231, 24, 8, 3), white);
    for (const double side : {-1., 1.}) figure.smudge(disc({92 + side * 44, 230}, 9), {0xff4880, .6}, 3);
    for (const char* arm : {"64,264 40,296 50,330", "92,268 88,300 96,336", "120,264 146,296 136,330"}) tentacle(figure, arm, 32);
}

void laughingCaptain(Figure& figure) {
    constexpr Hue oilskin{0xfff880, 0xffc010, 0xb06c00};
    const Cheerer him{.face = {.centre = {212, 154}, .size = 31, .skin = 0xf4b08c, .blush = 0xff5848, .iris = 0x38a8e8, .lashes = 0x8c8c98, .smile = 1,
                               .man = true, .skull = Skull::round, .nose = Nose::broad, .jaw = 1.1,
                               .chin = .12, .mood = Mood::laughing, .turn = -.3, .frown = -.5},
                      .cloth = oilskin, .broad = 1.06, .sleeve = .9, .cuff = 0xffe880, .weave = matter::lacquered};
    const Point left[]{{-2.2, 1.5}, {-2.1, -.1}}, right[]{{2.9, .95}, {2.05, -.35}};
    const Point grip = gripOf(him, left[0], left[1]);
    figure.add(matter::wood, together({strand({grip + Point{8, 4}, grip + Point{-10, 2}, grip + Point{-22, -6}}, 6, 8), plate(grip.x - 36, grip.y - 28, 20,
                                                                                                              26, 6)}), 0x904820);
    for (int i = 0; i < 3; i++) figure.add(matter::petal, disc(grip + Point{-26. - i * 6, -42. - i * 17}, 8 + i * 3.), 0xe8f0ff);
    raisedArm(figure, him, -1, left[0], left[1], Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        drawn(curve("212,216 212,344"), 0xb06c00, 3)(c);
        for (const double y : {236., 262., 288.}) painted(disc({220, y}, 4.4), 0x38404c)(c);
    });
    {
        const LargeHead head(figure, him.face, 1.15);
        ears(figure, him.face);
        face(figure, him.face);
        const Face& look = him.face;
        const auto at = [&](double x, double y, bool sharp = false) { return Node(onHead(look, x, y), sharp); };
        // His beard frames the laugh.
        figure.add(matter::fur, blob({at(-1, .1, true), at(-.86, .62), at(-.56, .74), at(-.44, 1.12), at(0, 1.34), at(.44, 1.12), at(.56, .74), at(.86, .62),
                                      at(1, .1, true), at(1.16, .9),
                                      at(.8, 1.7), at(.3, 2.1), at(0, 2.24, true), at(-.3, 2.1), at(-.8, 1.7), at(-1.16, .9)}),
                   down(150, 226, {0xffffff, 0xc0c8dc}), hairs(420, {170, 150}, {254, 226}, {.colours = {0xffffff, 0x8890b0}, .length = 12,
                                                                                             .direction = awayFrom({212, 130})}));
        for (const double side : {-1., 1.}) figure.add(matter::fur, strand({at(side * .04, .56), at(side * .44, .56), at(side * .8, .82)}, 11, 2), white);
        const Paint shine = down(76, 140, {0xfff880, 0xffc010, 0xc88000});
        figure.add(matter::lacquered, blob("176,124 | 182,92 212,78 242,92 248,124 |"), shine, drawn(together({curve("212,78 196,96 192,124"),
                                                                                                               curve("212,78 228,96 232,124")}), {0xa86000, .6},
                                                                                                                  2));
        figure.add(matter::lacquered, blob("150,144 | 170,116 212,106 254,116 276,146 | 246,132 212,126 178,132"), shine);
    }
    raisedArm(figure, him, 1, right[0], right[1]);  // he salutes
}

}  // namespace art::slot_delvarosk
