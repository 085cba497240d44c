#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace king {

constexpr Colour coat = 0xff8a14, pale = 0xfff0da, black = 0x2a100c, pad = 0xf08a90;

void face(Sculpture& s, const Joint& head, double u) {
    Mass& fur = beastHead(s, {.joint = head, .size = u, .coat = coat, .mask = pale, .nose = 0xe8607a, .iris = 0xf0b010, .muzzle = .3, .broad = 1.2, .high = 1.1, .cheeks = .3,
                              .ears = Ears::round, .ear = .95, .eye = 1.22, .gaze = {.16, -.04}, .closed = -.08, .stern = .14, .laugh = .9, .jaw = .12, .fangs = .8});
    const auto mark = [&](double x, double y, double half, double high, Colour colour, double tilt = 0) {
        for (const double side : {-1., 1.}) fur.on(head).dye(Vec{side * x, y, .5} * u, Vec{half, high, .8} * u, colour, .12, side * tilt);
    };
    mark(.38, -.46, .19, .11, pale, -.3);
    mark(0, -.72, .05, .22, black);
    mark(.22, -.74, .05, .2, black, .35);
    mark(.46, -.78, .05, .17, black, .6);
    mark(.94, -.22, .24, .055, black, .35);
    mark(1, .02, .26, .06, black, .1);
    mark(1.02, .26, .22, .055, black, -.2);
}

}  // namespace king

// King of the hoard: he sits on it and juggles his gold.
void coinTiger(Figure& p) {
    using namespace king;
    Sculpture s;
    Mass& tail = s.mass(finish::fur, 4).chain({{{50, -30, -40}, 15}, {{104, -20, -30}, 15}, {{118, -66, -20}, 14}, {{106, -108, -20}, 13}, {{118, -140, -20}, 12}}, coat);
    for (const auto& [x, y] : {std::pair{112., -34.}, {116., -66.}, {106., -98.}}) tail.dye({x, y, -20}, {30, 6, 40}, black, .2, .3);
    tail.dye({118, -142, -20}, {24, 20, 30}, black, .2);
    Mass& body = sitting(s, {.coat = coat, .belly = pale, .foot = pale, .pad = pad});
    for (const double side : {-1., 1.}) {
        for (int i = 0; i < 4; i++) body.dye({side * (76 - i * 2), -78 - i * 25., 20}, {32, 5.5, 60}, black, .2, side * -.2);
        const Vec shoulder{side * 48, -176, 10}, elbow{side * 104, -160, 30}, wrist{side * 112, -226, 44};
        const Paw raised{.from = shoulder, .elbow = elbow, .to = wrist, .width = 42, .coat = coat, .foot = pale, .way = {side * .1, -1, .1}};
        Mass& arm = paw(s, {}, raised);
        pads(s, {}, raised, pad);
        stripe(arm, {elbow, wrist, 44, 3, black});
        stripe(arm, {shoulder, elbow, 46, 3, black});
    }
    const Joint head({-2, -248, 30}, {.turn = -.22, .nod = .04, .tilt = -.07});
    face(s, head, 76);
    crown(s, head.at({4, -62, -4}, {.tilt = .08}), 40, 46);
    Mass& gold = s.mass(gilded, 1);
    for (int i = 0; i < 7; i++) {
        const double way = lerp(-1.32, 1.32, i / 6.);
        goldCoin(gold, Joint({std::sin(way) * 118, -286 - std::cos(way) * 126, 30}, {.turn = i % 3 * .4, .nod = i % 2 * .5, .tilt = i * .7}), 24);
    }
    s.put(p);
}

}  // namespace art::greeter
