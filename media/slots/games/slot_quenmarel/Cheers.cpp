// The figures that cheer beside the amount won: a steam engine on a heap of gold, and the stationmistress who signals
// to it.
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/JollyFace.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

void roaringEngine(Figure& figure) {
    const Matter brass = matter::cast(metal::brass);
    // The first entry spells out the pair and so fixes the element type, a Point and a double; the
    // bare braces after it convert to that.
    for (const auto& [at, size] : {std::pair{Point{30, 64}, 34.}, {{58, 36}, 30.}, {{96, 26}, 25.}, {{22, 26}, 22.}, {{128, 50}, 20.}}) steam(figure, at, size);
    figure.add(brass, wire("40,150 36,104 86,84 136,104 132,150", 10));
    figure.add(matter::wood, wire("64,90 86,84 108,90", 16), 0x6a3014);
    figure.add(brass, strand("136,214 164,186 164,138", 32, 17));
    figure.add(matter::lacquered, blob("86,122 138,136 164,190 156,262 | 16,262 | 8,190 34,136"), along({10, 130}, {160, 260}, {0x80ffd8, 0x10a080, 0x044c3c}),
               drawn(curve("6,176 86,160 166,176"), 0xffe090, 6));
    figure.add(brass, together({blob("52,130 | 64,112 86,108 108,112 120,130 |"), disc({86, 102}, 9)}));
    figure.add(brass, ring({86, 206}, 50, 39));
    // The glass has radius 40 and the opening of the ring 39, so it laps 1 unit over the brass and
    // leaves no gap.
    figure.add(matter::glass, disc({86, 206}, 40), around({86, 206}, 44, {0xfff8d0, 0xffdc60, 0xff9018}));
    jollyFace(figure, {.middle = {88, 206}, .size = 32, .laughs = 1});
    for (const double x : {22., 150.}) figure.add(matter::gem, disc({x, 232}, 9), 0xff4030);
    figure.add(matter::lacquer(5), facet("18,262 154,262 190,330 86,346 0,330"), along({0, 0}, {180, 0}, {0xff7858, 0xe02820, 0x780c14}),
               drawn(together({curve("46,264 28,336"), curve("70,264 60,340"), curve("94,264 96,340"), curve("118,264 130,336"), curve("138,264 162,330")}),
                     0x500c0c, 6));
    figure.add(brass, plate(8, 254, 156, 13, 6));
}

// The stationmistress lifts her signalling paddle.
void gladStationmistress(Figure& figure) {
    // Her body goes to stationmistressHead as a callback and lands between the back hair and the
    // face. Inside it the order is legs, skirt, neck, jacket, belt and one arm, with later parts
    // covering earlier ones. The signalling arm is added after head and hat, so they can't hide
    // it.
    constexpr Hue coat{0x88b0ff, 0x3060d8, 0x142878}, skirt{0x7080c0, 0x283878, 0x101838}, leather{0x9c6040, 0x50240c, 0x200c04};
    const Actor her{.face = {.centre = {214, 116}, .size = 25, .lips = 0xc82038, .iris = 0x38a058, .eyeSize = .84, .skull = Skull::slender, .nose = Nose::straight,
                             .chin = .06, .mood = Mood::laughing, .turn = -.34},
                    .hips = {.1, 4.4}, .build = 1.14};
    const double u = her.u();
    // Turns body measures into figure coordinates, with the neck as origin and u as the unit:
    // at(0, 10), the middle of the hem, lies 10u below the neck. Passing true for sharp gives the
    // outline a corner there, as at both ends of the hem.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(her.neck() + Point{x, y} * u, sharp); };
    const ArmPose signals{.side = -1, .hand = {-2.3, -.4}, .grasp = Grasp::closed, .sleeve = .9, .cloth = coat, .cuff = 0xffd050};
    stationmistressHead(figure, her.face, [&] {
        // The leg of side 1 is painted first and the other over it. Ankles mirror each other at
        // .66 and -.66, and so do the toes, since pi - .2 is the angle .2 flipped left to right.
        for (const double side : {1., -1.}) stride(figure, her, {.side = side, .ankle = {side * .66, 12.3}, .toes = side > 0 ? .2 : pi - .2, .width = 1}, leather, leather);
        figure.add(matter::cloth, her.covering({{-1, .7}, {0, .76}, {1, .7}}, 1, 1.03, {at(1.6, 7), at(1.7, 9.8, true), at(0, 10), at(-1.7, 9.8, true), at(-1.6, 7)}),
                   across(her.at(-1, .8), at(1.4, 8), skirt), drawn(together({curve({at(-.4, 5), at(-.6, 10)}), curve({at(.5, 5), at(.7, 10)})}), alpha(skirt.deep, .7), 2.4));
        neck(figure, her.face, her.at(0, .1).y, u * .8);
        figure.add(matter::cloth, her.covering({{-.6, -.02, corner}, {0, .1}, {.6, -.02, corner}, {.9, .05}}, 1.16, 1.06), across(her.at(-1, 0), her.at(1.3, 1), coat),
                   [&](cairo_t* c) {
            // These calls paint straight onto c in turn: the tie covers the shirt front, the seam
            // starts at the tie's tip (0, .44), and the loops set three rows of two buttons.
            painted(facet({her.at(-.5, -.1), her.at(.5, -.1), her.at(0, .42)}), white)(c);
            painted(facet({her.at(-.12, .06), her.at(.12, .06), her.at(.16, .36), her.at(0, .44), her.at(-.16, .36)}), 0xe82830)(c);
            drawn(curve({her.at(0, .44), her.at(0, 1.2)}), alpha(coat.deep, .7), 2)(c);
            for (const double y : {.54, .72, .92}) for (const double x : {-.3, .3}) painted(disc(her.at(x, y), u * .12), 0xffd050)(c);
        });
        figure.add(matter::hide, wire({her.at(-1, .66), her.at(0, .71), her.at(1, .66)}, u * .26), 0x80401c);
        drawArm(figure, her, {.side = 1, .hand = {1.6, 3.8}, .sleeve = .9, .cloth = coat, .cuff = 0xffd050, .thumb = 1});
    });
    // gripOf takes the same pose that drawArm gets below, which keeps the paddle in her fist when
    // the pose changes. The handle reaches 24 units behind the grip and 54 beyond it.
    const Point hand = gripOf(her, signals), paddle = hand + dial(-.06, 54);
    figure.add(matter::wood, wire({hand - dial(-.06, 24), paddle}, 8), white);
    figure.add(matter::enamel, disc(paddle, 23), white, painted(disc(paddle, 16), 0x20c058));
    drawArm(figure, her, signals);
}

// dress calls this for the figures beside the win. The daytime scene draws the same two functions,
// so a change to either figure shows in the background as well.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(roaringEngine, 0x0c1c14);
    look.companion = cheering(gladStationmistress, 0x1c0c14);
}

}  // namespace art::slot_quenmarel
