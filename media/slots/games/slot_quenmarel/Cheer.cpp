// Full steam: the engine comes out of the gold, and the stationmistress gives it the signal.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fur.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

// Order is depth here, as later parts paint over earlier ones. Steam lies at the back, then come
// the arched handle and the spout, whose lower ends are hidden by the body that follows. The lid,
// the round window with its face and the red front go on top. With the body added first, those
// ends would show.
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
    // The bar spans y 254 to 267 and so covers the seam at 262, where the body ends and the red
    // front begins. It has to come after both.
    figure.add(brass, plate(8, 254, 156, 13, 6));
}

// Trunk and left arm are handed to mistress as a callback, which reads her, coat and left by
// reference. The right arm waits until the paddle is in place, and the trolley is added last, in
// front of her.
void gladMistress(Figure& figure) {
    const Face her{.centre = {82, 146}, .size = 38, .lips = 0xc82038, .iris = 0x38a058, .eyeSize = .9, .skull = Skull::slender, .nose = Nose::straight,
                   .mood = Mood::laughing, .turn = .22};
    const Hue coat{0x88b0ff, 0x3060d8, 0x142878};
    const RaisedArm left{{{42, 212}, {10, 238}, {38, 262}}, 25, coat, her.skin, 0xffd050},
            right{{{120, 212}, {158, 204}, {160, 166}}, 25, coat, her.skin, 0xffd050, Palm::clenched};
    mistress(figure, her, [&] {
        dollTrunk(figure, her, 340, coat, all({painted(facet("62,186 102,186 82,228"), white),
            painted(facet("77,196 87,196 91,234 82,246 73,234"), 0xe82830)}));
        raisedArm(figure, left);
    });
    // The handle runs through the grip along one angle, .06: 30 units back and 56 forward, 86 in
    // all. The arm is added after it, so the fist closes over the wood.
    const Point hand = gripOf(right), paddle = hand + dial(.06, 56);
    figure.add(matter::wood, wire({hand - dial(.06, 30), paddle}, 12), white);
    figure.add(matter::enamel, disc(paddle, 26), white, painted(disc(paddle, 18), 0x20c058));
    raisedArm(figure, right);
    // Behind the trolley
    figure.add(matter::lacquer(4), plate(6, 268, 160, 13, 5), 0xc87838);
    figure.add(matter::wax, blob("20,268 | 24,242 40,230 66,230 80,242 84,268 |"), 0xffb0d0, drawn(curve("22,256 84,256"), 0xfff4e0, 7));
    figure.add(matter::gem, together({disc({38, 228}, 6), disc({54, 225}, 6), disc({70, 229}, 6)}), 0xe81830);
    figure.add(matter::porcelain, together({blob("104,232 | 152,232 | 146,256 128,267 110,256"), ring({156, 244}, 11, 6), oval({128, 267}, 30, 4)}), 0xf4f8ff,
               painted(star({128, 246}, 6, 9, 5), 0x2868e0));
    // The cloth starts at 281, where the board above it ends (268 + 13), so the two must move
    // together.
    figure.add(matter::cloth, plate(10, 281, 152, 70, 3), 0xfff4dc, painted(plate(10, 296, 152, 8), 0xe83860));
}

// Wraps both figure functions for display, each with its own dark colour. The 150 given to
// mirrored is half the 300 units on which these figures are laid out.
void cheer(SlotLook& look) {
    look.winner = cheering(roaringEngine, 0x0c1c14);
    look.companion = mirrored(cheering(gladMistress, 0x1c0c14), 150);
}

}  // namespace art::slot_quenmarel
