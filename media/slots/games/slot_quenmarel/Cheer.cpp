// Full steam: the engine comes out of the gold, and the stationmistress gives it the signal.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

void roaringEngine(Figure& figure) {
    const Matter brass = matter::cast(metal::brass);
    for (const auto& [at, size] : {std::pair{Point{30, 64}, 34.}, {{58, 36}, 30.}, {{96, 26}, 25.}, {{22, 26}, 22.}, {{128, 50}, 20.}}) steam(figure, at, size);
    figure.add(brass, wire("40,150 36,104 86,84 136,104 132,150", 10));
    figure.add(matter::wood, wire("64,90 86,84 108,90", 16), 0x6a3014);
    figure.add(brass, strand("136,214 164,186 164,138", 32, 17));
    figure.add(matter::lacquered, blob("86,122 138,136 164,190 156,262 | 16,262 | 8,190 34,136"), along({10, 130}, {160, 260}, {0x80ffd8, 0x10a080, 0x044c3c}),
               drawn(curve("6,176 86,160 166,176"), 0xffe090, 6));
    figure.add(brass, together({blob("52,130 | 64,112 86,108 108,112 120,130 |"), disc({86, 102}, 9)}));
    figure.add(brass, ring({86, 206}, 50, 39));
    figure.add(matter::glass, disc({86, 206}, 40), around({86, 206}, 44, {0xfff8d0, 0xffdc60, 0xff9018}));
    jollyFace(figure, {.middle = {88, 206}, .size = 32, .laughs = 1});
    for (const double x : {22., 150.}) figure.add(matter::gem, disc({x, 232}, 9), 0xff4030);
    figure.add(matter::lacquer(5), facet("18,262 154,262 190,330 86,346 0,330"), along({0, 0}, {180, 0}, {0xff7858, 0xe02820, 0x780c14}),
               drawn(together({curve("46,264 28,336"), curve("70,264 60,340"), curve("94,264 96,340"), curve("118,264 130,336"), curve("138,264 162,330")}),
                     0x500c0c, 6));
    figure.add(brass, plate(8, 254, 156, 13, 6));
}

void gladMistress(Figure& figure) {
    const Face her{.centre = {78, 124}, .size = 38, .blush = 0xff7050, .iris = 0x38a058, .lidColour = 0x3890c8, .eyeSize = 1.08, .brows = 1.5,
                   .mood = Mood::laughing, .turn = .26, .nod = -.08, .wry = .3};
    const Hue coat{0x88b0ff, 0x2c50c0, 0x101c60};
    for (const double side : {-1., 1.})
        for (int i = 3; i >= 0; i--) lock(figure, {{78 + side * 24, 90}, {78 + side * (42 + i * 11), 190. - i * 26}, 16, side * -12, 0x9c2c08, 0xff9038});
    const RaisedArm left{{{36, 218}, {-2, 244}, {40, 262}}, 27, coat, her.skin, 0xffd050}, right{{{120, 218}, {154, 190}, {152, 150}}, 27, coat, her.skin,
            0xffd050, Palm::clenched};
    trunk(figure, {.face = her, .cloth = coat}, 340, all({painted(facet("56,180 100,180 78,226"), white),
                                                          painted(facet("74,196 84,196 88,236 79,248 70,236"), 0xe82830)}));
    for (const double x : {58., 100.})
        for (const double y : {236., 262.}) figure.add(matter::cast(metal::brass), disc({x, y}, 5));
    raisedArm(figure, left);
    const Point hand = gripOf(right), paddle = hand + dial(-.1, 54);
    figure.add(matter::wood, wire({hand - dial(-.1, 32), paddle}, 13), white);
    figure.add(matter::enamel, disc(paddle, 25), white, painted(disc(paddle, 17), 0x20c058));
    raisedArm(figure, right);
    face(figure, her);
    for (const double side : {-1., 1.}) {
        lock(figure, {onHead(her, -.2, -1.1), onHead(her, side * 1.1, -.1), 15, side * -9, 0xb84010, 0xffa048});
        lock(figure, {onHead(her, -.2, -1.2), onHead(her, side * .8, -.6), 13, side * -10, 0xc84c14, 0xffb058});
    }
    for (int i = 0; i < 9; i++) {
        const double x = lerp(-.9, .9, i / 8.);
        figure.smudge(disc(onHead(her, x * .7, .3 + .1 * (i % 3)), 1.1), {0xb85828, .5}, .4);
    }
    const auto cap = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.12), {78, 84}); };
    figure.add(matter::cloth, cap(blob("-40,4 | -52,-18 -30,-34 0,-38 30,-34 52,-18 40,4 |")), along({10, 10}, {100, 60}, {0xff8878, 0xe02028, 0x80101c}));
    figure.add(matter::lacquered, cap(blob("-40,2 | 40,2 | 28,15 0,19 -28,15")), 0x282438);
    figure.add(matter::cast(metal::brass), cap(together({wire("-38,0 0,-4 38,0", 6), disc({0, -17}, 8), leaf({0, -17}, {-24, -21}, 5),
                                                         leaf({0, -17}, {24, -21}, 5)})));
    // Behind the trolley
    figure.add(matter::lacquer(4), plate(6, 268, 160, 13, 5), 0xc87838);
    figure.add(matter::wax, blob("20,268 | 24,242 40,230 66,230 80,242 84,268 |"), 0xffb0d0, drawn(curve("22,256 84,256"), 0xfff4e0, 7));
    figure.add(matter::gem, together({disc({38, 228}, 6), disc({54, 225}, 6), disc({70, 229}, 6)}), 0xe81830);
    figure.add(matter::porcelain, together({blob("104,232 | 152,232 | 146,256 128,267 110,256"), ring({156, 244}, 11, 6), oval({128, 267}, 30, 4)}), 0xf4f8ff,
               painted(star({128, 246}, 6, 9, 5), 0x2868e0));
    figure.add(matter::cloth, plate(10, 281, 152, 70, 3), 0xfff4dc, painted(plate(10, 296, 152, 8), 0xe83860));
}

void cheer(SlotLook& look) {
    look.winner = cheering(roaringEngine, 0x0c1c14);
    look.companion = mirrored(cheering(gladMistress, 0x1c0c14), 150);
}

}  // namespace art::slot_quenmarel
