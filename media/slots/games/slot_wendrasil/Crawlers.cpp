// The ladybird, who is queen of the beds, and the gardener's snail.
#include "media/parts/Cheering.h"
#include "media/parts/Crowns.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Motion.h"
#include "media/parts/Mouths.h"
#include "media/parts/SpiralShell.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

static constexpr Colour night = 0x3a3050, scarlet = 0xf81c18;

// Measures are multiples of size, taken from the joint's own origin, so one head serves the small
// ladybird at size 28 and the queen at 50. The feelers are masses of their own; the cheeks, eyes
// and mouth are worked into the head's mass, which therefore has to exist before them.
static void ladybirdsHead(Sculpture& bug, const Joint& joint, double size, double closed, double laugh) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    for (const double side : {-1., 1.}) {
        bug.mass(finish::wet).on(joint).chain({{at(side * .3, -.8, .1), .07 * size}, {at(side * .6, -1.4, .2), .06 * size},
                                               {at(side * 1.1, -1.6, .2), .05 * size}}, night);
        bug.mass(finish::lacquer).on(joint).ball(at(side * 1.14, -1.6, .2), .16 * size, 0xffc838);
    }
    Mass& head = bug.mass(finish::wet, .2 * size).on(joint);
    head.ball({}, at(1, .9, .84), night);
    for (const double side : {-1., 1.}) head.dye(at(side * .72, .34, .6), at(.24, .18, .5), 0xff5878, .7);
    // An open eye stands at .88, and the factor 1.3 brings the opening to zero when closed is
    // about .68; a full 1 would take it to -.42.
    eyes(bug, head, joint, {.at = at(.4, -.14, .62), .radius = .36 * size, .iris = 0x38c850, .lid = 0x6c5890, .open = .88 - 1.3 * closed,
                            .lower = .74, .wide = 1.04, .size = .78, .wing = .6});
    laughingMouth(bug, head, joint, {0, .36 * size}, .36 * size, laugh);
}

void ladybird(Figure& figure, double phase) {
    const double open = .5 * pulse(phase, 2);
    greenLeaf(figure, {6, 124}, {146, 66}, 40, {0x58b838, 0xd0ff88}, 6);
    Sculpture bug;
    for (const double x : {56., 84., 112.}) bug.mass(finish::wet).chain({{{x, 96, 20}, 4.5}, {{x + 4, 106, 34}, 4}, {{x - 2, 118, 38}, 3.4}}, night);
    bug.mass(finish::wet).ball({88, 84, -6}, {42, 24, 30}, night);
    for (const double side : {-1., 1.}) {  // her wing cases lift
        // The nod takes the sign of side and the tilt does not, so the two cases part from each
        // other while they tilt together. With open at .5 the nod is .17 either way and the tilt
        // -.12; with open at 0 the joint is at rest.
        const Joint hinge({54, 82, side * 2}, {.nod = side * .34 * open, .tilt = -.24 * open});
        Mass& shell = bug.mass(finish::lacquer, 1).on(hinge);
        shell.ball({38, -10, side * 4}, {48, 38, 34}, scarlet).hollow(plate(-30, 14, 140, 60), 90, -90, night);
        for (const auto& [x, y, r] : {std::tuple{16., -14., 8.}, {38., -30., 8.}, {40., -4., 9.}, {64., -20., 9.}, {62., 4., 7.}}) shell.dye({x, y,
                side * 40}, {r, r, 34}, 0x1c1428, .12);
    }
    ladybirdsHead(bug, Joint({42, 78, 26}, {.turn = -.2 + .3 * pulse(phase), .tilt = -.05}), 28, moment(phase, .5, .24), .6);
    bug.put(figure);
    figure.outline({0x140c14, .95});
}

void ladybirdCheers(Figure& figure) {
    for (int i = 0; i < 12; i++)
        petal(figure, {206, 286}, i * pi / 6, {20, 96, 25, i % 2 ? Tones{0xe858b8, 0xffb0e0} : Tones{0xffb8e8, 0xffffff}});
    Sculpture queen;
    for (const double side : {-1., 1.}) {
        queen.mass({.gloss = .8, .focus = 30, .glow = .3}).ball({206 + side * 60, 226, -40}, {44, 22, 4}, 0xfff0b0, side * .5);
        Mass& shell = queen.mass(finish::lacquer, 1).on(Joint({206 + side * 56, 174, -24}, {.turn = side * -.3, .tilt = side * .9}));
        shell.ball({0, 0, 0}, {36, 58, 16}, scarlet);
        for (const auto& [x, y, r] : {std::tuple{-8., -30., 11.}, {12., -6., 11.}, {-10., 20., 11.}}) shell.dye({x, y, 20}, {r, r, 30}, 0x1c1428, .12);
    }
    Mass& body = queen.mass(finish::wet, 14);
    // The bands are darkened after the belly's patch is dyed, so they cross it as well. The sine
    // repeats every 18.5 units of y and is above .86 for about 3 of them, so one band runs from
    // about y 243 to 246. The test on z keeps the bands to the front.
    body.ball({206, 246, 0}, {46, 60, 38}, night).dye({206, 252, 40}, {30, 46, 34}, 0xffd898, .12)
        .pattern([](Vec at, Colour before) { return at.z > 16 && std::sin(at.y * .34) > .86 ? before * .7 : before; });
    queen.mass(finish::wet).chain({{{244, 214, 4}, 9}, {{270, 208, 14}, 8}, {{276, 166, 20}, 7}, {{274, 156, 20}, 10}}, night);
    queen.mass(finish::wet).chain({{{170, 214, 10}, 9}, {{146, 222, 24}, 8}, {{164, 230, 34}, 10}}, night);
    const Joint face({206, 148, 24}, {.turn = -.3, .tilt = -.06});
    ladybirdsHead(queen, face, 50, 0, .9);
    // The brim is placed through the face's joint, 40 units above its origin, so the crown follows
    // when the head is turned or tilted.
    crown(queen, {.brim = face.at({0, -40, 0}, {.nod = .1}), .radius = 26, .height = 30});
    queen.put(figure);
    pasted(figure, {150, 134}, {136, 238}, .7, [](Figure& can) { wateringCan(can, .5); });
}

void snail(Figure& figure, double phase) {
    constexpr Colour skin = 0xffcc70, violet = 0x8048f0;
    const double peek = 3 * swing(phase, 2);
    Sculpture snail;
    Mass& body = snail.mass(finish::wet, 8);
    body.chain({{{142, 122, -4}, 4}, {{104, 116, 0}, 12}, {{58, 114, 6}, 14}, {{34, 100, 10}, 15}, {{30, 76, 12}, 17}}, skin);
    // The stalks' tips move by peek, outwards on both sides at once. The eyes further down repeat
    // the same sum for x and must keep to it, or they come off their stalks.
    for (const double side : {-1., 1.}) body.blend(3).limb({30 + side * 8, 66, 14}, 5, {30 + side * 14 + peek * side, 32, 18}, 4, skin);
    spiralShell(snail, {.navel = {92, 66, 4}, .radius = 33, .end = 4.2, .colour = violet}).pattern([](Vec at, Colour before) {
        // The centre 92, 66 repeats the shell's navel and has to move with it. Nine is a whole
        // number, so the streaks close up where atan2 jumps from pi to -pi; the term with far
        // bends them on their way outwards. They are absent within 8 units of the centre and at
        // full strength from 26.
        const double x = at.x - 92, y = at.y - 66, far = std::hypot(x, y);
        return mix(before, 0xff80e0, smooth(.2, .6, std::sin(std::atan2(y, x) * 9 + far * .1)) * smooth(8, 26, far));
    });
    const Joint face({30, 76, 12}, {.turn = -.2});
    laughingMouth(snail, body, face, {0, 4}, 9, .6);
    for (const double side : {-1., 1.})
        eye(snail, body, Joint({30 + side * 14 + peek * side, 28, 20}, {.turn = -.1}), {.at = {0, 0, 0}, .radius = 11, .iris = 0x48c040, .lid = skin,
                                                                                        .open = .84 - 1.3 * moment(phase, .5, .2), .lower = .74,
                                                                                                .wide = 1.04, .size = .78}, side);
    snail.put(figure);
    figure.outline({0x1c1438, .95});
}

}  // namespace art::slot_wendrasil
