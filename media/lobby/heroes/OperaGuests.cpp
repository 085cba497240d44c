// They sit in their boxes: seen from the hips up.
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"

namespace art::greeter {

// One hand on the rail, she takes her glasses from her eyes.
void operaLady(Figure& p) {
    constexpr Hue gown{0x6af0d0, 0x0ca890, 0x064a50};
    constexpr Colour glove = 0xf4f0ff;
    const Actor who{.face = {.centre = {0, -246}, .size = 43, .skin = 0xffccaa, .lips = 0xd81c3c, .iris = 0x3a7a3a, .lidColour = 0x2a8a80, .eyeSize = .9, .smile = .75,
                             .skull = Skull::round, .nose = Nose::straight, .turn = .26, .wing = 1.6},
                    .hair = {hairHue::auburn, Cut::bun, .4}, .tilt = .12, .hips = {0, 4.2}, .build = 1.12};
    body(p, who);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, 1.1, 1.05), gown.body);
    ruffle(p, {who.at(-1.1, .2), who.at(-.4, .22), who.at(0, .29), who.at(.4, .22), who.at(1.1, .2)}, 14, gown.light);
    for (int row = 0; row < 2; ++row)
        for (const Point at : placesAlong({who.at(-.4, -.03 + row * .03), who.at(0, .1 + row * .06), who.at(.4, -.03 + row * .03)}, 11)) pearl(p, at, 5.4);
    p.add(matter::cast(metal::gold), strand({who.at(-1.05, .64), who.at(0, .7), who.at(1.05, .64)}, 11, 11));
    greenLeaf(p, who.at(-.5, .3), who.at(-.2, .46), 7);
    rose(p, who.at(-.56, .27), 17, 0xff1c3a);
    reach(p, who, {.side = -1, .hand = {-1.3, 3.3}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .bones = .76});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::cast(metal::gold), strand({at(-.9, -1.05), at(0, -1.5), at(.9, -1.05)}, 8, 8));
        for (int i = -3; i <= 3; ++i) bead(p, at(i * .27, -1.62 + i * i * .045), 9 - std::abs(i), 0x14d0b0);
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .72), 9, 0x14d0b0);
    });
    const Reach glasses{.side = 1, .hand = {2.2, .8}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .bones = .94};
    const Point held = gripOf(who, glasses);
    Sculpture s;
    Mass& brass = s.mass(gilded, 1).on(Joint({held.x + 6, held.y - 62, 20}, {.turn = -.3, .nod = .1, .tilt = .12}));
    brass.limb({-22, 6, 0}, 5, {-6, 84, -6}, 5, 0xffac14).limb({-16, 0, 0}, 7, {16, 0, 0}, 7, 0xffac14);
    Mass& lens = s.mass(finish::wet, 0).on(Joint({held.x + 6, held.y - 62, 20}, {.turn = -.3, .nod = .1, .tilt = .12}));
    for (const double side : {-1., 1.}) {
        brass.blend(0).limb({side * 24, 0, -34}, 14, {side * 24, 0, 6}, 20, 0xfff0d8).ring({side * 24, 0, 22}, 20, 5, 0xffac14);
        lens.ball({side * 24, 0, 20}, {18, 18, 8}, 0x2444b0);
    }
    s.put(p);
    reach(p, who, glasses);
}

}  // namespace art::greeter
