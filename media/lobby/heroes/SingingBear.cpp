#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

// From the waist up: one paw on his heart, the other thrown out to the gallery.
void singingBear(Figure& p) {
    constexpr Colour coat = 0xd88a3c, pale = 0xffe8c4, tails = 0x2830a0, lapel = 0x3c5cf0, red = 0xe82048, shirt = 0xfcfaff;
    Sculpture bear;
    bear.mass(finish::cloth, 14).ball({0, -116, 0}, {90, 104, 64}, tails).limb({0, -80, 0}, 82, {0, 20, 0}, 82, tails);
    Mass& front = bear.mass(finish::silk, 8).ball({0, -112, 34}, {48, 92, 54}, shirt);
    Mass& waistcoat = bear.mass(finish::silk, 6).ball({0, -50, 26}, {62, 56, 66}, red).limb({0, -26, 28}, 62, {0, 20, 28}, 62, red).blend(3).hollow(blob("-60,-120 60,-120 | 0,-66 |"), 200, -20, red * .7);
    for (const double y : {-126., -98.}) bear.mass(finish::wet, 0).ball(front.front({0, y}), 6, 0x18a8ff);
    for (const double y : {-42., -14.}) bear.mass(gilded, 0).ball(waistcoat.front({0, y}), {7, 7, 4}, 0xffac14);
    for (const double side : {-1., 1.})
        bear.mass(finish::silk, 3).on(Joint({side * 50, -142, 50}, {.turn = side * .46, .nod = -.2})).plate(blob({{side * -10, -58, corner}, {side * 14, -40}, {side * 22, -6, corner}, {side * 8, 0, corner}, {side * 14, 14}, {side * -12, 74, corner}, {side * -16, 0}}), 3, 9, 4, lapel);
    const Joint skull({-6, -264, 30}, {.turn = -.22, .nod = -.12, .tilt = -.1});
    beastHead(bear, {.joint = skull, .size = 82, .coat = coat, .mask = pale, .iris = 0x8a4a1c, .muzzle = .34, .broad = 1.15, .cheeks = 0, .ears = Ears::round, .within = 0xf0a088, .eye = 1.3, .closed = -.15, .laugh = .7,
                     .jaw = .12});
    bowTie(bear, Joint({-2, -182, 74}, {.nod = -.2}), 40, shirt);
    const Paw out{.from = {-70, -158, 8}, .elbow = {-112, -96, 34}, .to = {-134, -146, 66}, .width = 46, .coat = coat, .foot = coat, .way = {-.3, -1, .1}};
    sleeve(bear, out, finish::cloth, tails, shirt);
    pads(bear, {}, out, 0xf0988c);
    sleeve(bear, {.from = {70, -158, 8}, .elbow = {108, -82, 40}, .to = {40, -104, 92}, .width = 46, .coat = coat, .foot = coat, .way = {-1, -.3, .1}}, finish::cloth, tails, shirt);
    for (const auto& [x, y, lean, size] : {std::tuple{-112., -330., -.2, 1.2}, {-84., -376., .14, 1.4}, {-132., -396., -.1, 1.2}}) {  // what he sings
        Mass& note = bear.mass(gilded, 2).on(Joint({x, y, 60}, {.turn = .3, .tilt = lean}));
        note.ball(Vec{-6, 12, 0} * size, Vec{9.5, 7, 6} * size, 0xffac14, -.3).limb(Vec{2, 11, 0} * size, 2.4 * size, Vec{2, -20, 0} * size, 2.4 * size, 0xffac14);
        note.chain({{Vec{2, -20, 0} * size, 3.6 * size}, {Vec{14, -11, 0} * size, 3.6 * size}, {Vec{14, 3, 0} * size, 1.2 * size}}, 0xffac14);
    }
    bear.put(p);
}

}  // namespace art::greeter
