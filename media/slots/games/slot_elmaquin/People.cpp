#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Monkeys.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

void lampMaker(Figure& figure, double phase) {
    const Cheerer her{.face = {.centre = {70, 58}, .size = 22, .skin = 0xe8a878, .iris = 0xc07818, .lidColour = 0xe08020, .eyeSize = .9,
                               .closed = moment(phase, .5, .2),
                               .smile = 1, .skull = Skull::round, .nose = Nose::straight, .chin = .06, .turn = glance(.28, phase), .frown = -.4, .wry = .5},
                      .cloth = {0x78f0e8, 0x18b8b8, 0x086878}, .sleeve = .74, .cuff = 0xffa818};
    figure.view({15, 13}, 122);
    const double bounce = 2 * swing(phase, 2);
    for (const Point at : Line("70,22 55,22 86,22 42,31 98,31 33,45 107,45 31,61 109,61 36,76 104,76")) {
        const Point curl = at + Point{0, bounce * (at.y - 20) / 50};
        figure.add(matter::fur, disc(curl, 12.5), around(curl - Point{4, 5}, 20, {0xc07048, 0x6c3020, 0x28100c}),
                   drawn(together({arc(curl, 8.4, 2.6, 6), arc(curl, 4.4, 2, 6.4)}), {0xf0a070, .6}, 1.3));
    }
    const Point elbow{2.7, 2.2}, wrist{2.1, .5 - .4 * pulse(phase, 3)}, grip = gripOf(her, elbow, wrist);
    const auto held = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .16), grip); };
    figure.add(matter::wood, held(wire("0,16 0,-26", 5.4)), 0xc88038);
    figure.add(matter::cast(metal::silver), held(blob("-15,-38 | 10,-37 20,-29 | 10,-24 -15,-24 |")));
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
    trunk(figure, her, 134, drawn(curve("54,92 70,106 86,92"), 0xffa818, 6));
    {
        const LargeHead head(figure, her.face, 1.06, .15);
        face(figure, her.face);
        hairBefore(figure, her.face, {{0xc88058, 0x6c3020, 0x28100c}, Cut::bun, .2});
        figure.add(matter::hide, strand("42,42 70,34 98,42", 7.4, 7.4), 0x9c5824);
        for (const double x : {57.5, 83.5}) {
            figure.add(matter::cast(metal::gold), disc({x, 33}, 12.5));
            figure.add(matter::glass, disc({x, 33}, 9), along({x - 8, 25}, {x + 8, 41}, {0xd8ffff, 0x38c8f0, 0x1860b8}));
            figure.mark(together({leaf({x - 5, 34}, {x + 2, 26}, 1.8), disc({x + 4, 37}, 1.4)}), {0xffffff, .9});
        }
    }
    figure.view();
    fade(figure.canvas, painted(plate(-10, -10, 170, 126), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240c08, .95});
}

void monkey(Figure& figure, double phase) {
    const Colour fur = 0xb86c30, bare = 0xffd8a0;
    const double jingle = .25 * swing(phase, 3), u = 31;
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 7).ball({64, 106, -4}, {27, 27, 23}, fur).chain({{{46, 122, -12}, 5}, {{20, 118, -10}, 5}, {{10, 96, -8}, 4.4}, {{18, 80, -6}, 4}, {{28, 88, -4}, 3}}, fur);
    body.dye({66, 108, 20}, {12, 20, 14}, bare, .2);
    Mass& waistcoat = sculpture.mass(finish::silk, 4);
    for (const double side : {-1., 1.}) waistcoat.ball({64 + side * 20, 100, 4}, {11, 21, 22}, 0x9038e8, side * .14);
    const Joint head({62, 56, 10}, {.turn = .24, .tilt = -.05 + .05 * swing(phase)});
    monkeyHead(sculpture, {.joint = head, .size = u, .fur = fur, .bare = bare, .closed = moment(phase, .5, .25)});
    const Joint fez = head.at(Vec{-.1, -.8, .1} * u, {.tilt = -.16});
    sculpture.mass(finish::cloth, 2).on(fez).turnery(blob("0,-24 | 13,-24 18,4 | 0,4 |"), {}, 0xf02830);
    sculpture.mass(finish::silk, 0).on(fez).chain({{{0, -25, 0}, 1.4}, {{-14, -24, 6}, 1.4}, {{-20 + jingle * 12, -10, 8}, 3.6}}, 0xffd048);
    paw(sculpture, {}, {.from = {84, 94, 8}, .elbow = {104, 106, 18}, .to = {114, 86, 30}, .width = 13, .coat = fur, .foot = bare, .way = {.1, -1, .1}});
    const Joint key({118, 76, 36}, {.tilt = .12 + jingle});
    Mass& gold = sculpture.mass(finish::metal, 1).on(key).limb({0, -28, 0}, 3.4, {0, 40, 0}, 3.2, 0xffc838);
    for (const Vec at : {Vec{0, -46, 0}, {-9, -34, 0}, {9, -34, 0}}) gold.ring(at, 7, 2.6, 0xffc838);
    for (const double y : {27., 37.}) gold.limb({0, y, 0}, 2.8, {13, y, 0}, 2.8, 0xffc838);
    sculpture.put(figure);
    figure.outline({0x280e04, .95});
}

}  // namespace art::slot_elmaquin
