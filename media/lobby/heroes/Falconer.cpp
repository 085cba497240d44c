#include "media/lobby/heroes/Boots.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace falconry {

constexpr Hue coat{0x7ad8c0, 0x1c7a78, 0x083440}, breeches{0x8a90b0, 0x3c4468, 0x141a34}, boots{0xc88050, 0x6a341c, 0x280f08};
constexpr Colour trim = 0xffc83a;

void hat(Figure& p, const Actor& who) {
    const Point at = onHead(who.face, 0, -.92);
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, who.u() / 40, who.u() / 40), {0, 0}, -.1), at); };
    p.add(matter::cloth, laid(blob("-66,6 | -40,-10 0,-14 40,-10 66,2 | 44,14 0,18 -44,16")), across(at - Point{40, 10}, at + Point{40, 10}, coat));
    p.add(matter::cloth, laid(blob("-40,0 | -36,-34 -10,-48 8,-40 34,-42 | 40,0 | 0,8")), across(at - Point{24, 30}, at + Point{24, 0}, coat));
    p.add(matter::silk, laid(strand("-41,-2 0,6 41,-2", 11, 11)), trim);
    for (const double lean : {-.9, -.55}) feather(p, {at + Point{-16, -4}, at + Point{-16, -4} + dial(lean, 44), 5, 0xa83a1c, 0xffd0a0, -4});
}

}  // namespace falconry

// She lunges and holds out her glove, on which her kestrel lands.
void falconer(Figure& p) {
    using namespace falconry;
    const Actor who{.face = {.centre = {-34, -284}, .size = 25, .skin = 0xf4c09a, .lips = 0xc83848, .iris = 0x3a7a4a, .eyeSize = .95, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = .35, .nod = -.16},
                    .hair = {hairHue::auburn, Cut::waves, -.3}, .tilt = .1, .hips = {.2, 4.5}, .shoulders = -.36, .belly = -.4, .build = 1.26};
    for (const auto& [y, far] : {std::pair{-2., 70.}, {16., 84.}, {34., 72.}})  // her hair flies
        art::tail(p, {who.face.centre + Point{6, y - 14}, who.face.centre + Point{-30, y - 4}, who.face.centre + Point{-far * .7, y + 12}, who.face.centre + Point{-far, y}}, 38, 5, hairHue::auburn);
    bootedLeg(p, who, {-1, {-2.5, 9}, pi - .3, 1, 1.8}, breeches, boots);
    const auto skirt = [&](const Line& outline, const Line& hem) {
        p.add(matter::cloth, blob(outline), across(who.at(-1, .7), hem.back(), coat), all({folds(who.at(0, .7), .9, 140, 8, alpha(coat.deep, .7), alpha(coat.light, .4)), drawn(curve(hem), trim, 5)}));
    };
    skirt({{who.at(-1, .8), corner}, {-76, -124}, {-104, -120}, {-122, -100, corner}, {-98, -86}, {-74, -90}, {-50, -74}, {-20, -78, corner}, {who.at(.4, .8), corner}},
          {{-122, -104}, {-98, -90}, {-74, -94}, {-50, -78}, {-20, -82}});
    bootedLeg(p, who, {1, {4, 9}, .1, 1, 1.8}, breeches, boots);
    skirt({{who.at(-.5, .8), corner}, {-36, -120}, {-30, -84, corner}, {0, -82}, {34, -92}, {62, -104, corner}, {50, -130}, {who.at(1.06, .8), corner}}, {{-30, -88}, {0, -86}, {34, -96}, {62, -108}});
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.04, 1.06), along(who.at(-1, 0), who.at(1.1, .8), {{0, coat.light}, {.4, coat.body}, {1, coat.deep}}),
          all({folds(who.at(.3, -.3), 1, 170, 7, alpha(coat.deep, .5), alpha(coat.light, .3)), drawn(curve({who.at(.02, 0), who.at(.04, .5), who.at(0, 1)}), trim, 3)}));
    for (const double y : {.2, .38, .56, .74}) p.add(matter::cast(metal::gold), disc(who.at(.1, y), 3.6));
    p.add(matter::wax, strand({who.at(-1.05, .86), who.at(0, .9), who.at(1.05, .86)}, 11, 11), boots.body);
    p.add(matter::cast(metal::gold), plate(who.at(0, .9).x - 8, who.at(0, .9).y - 7, 16, 14, 3));
    ribbon(p, {who.at(-.5, -.02), who.at(0, .1), who.at(.5, -.02)}, 14, 0xff7a4a);
    reach(p, who, {.side = -1, .hand = {-3, 2.8}, .turn = -.3, .sleeve = .92, .cloth = coat, .cuff = trim, .bones = 1.14});
    const Reach perch{.side = 1, .hand = {3.1, -.5}, .grasp = Grasp::closed, .sleeve = .74, .cloth = coat, .cuff = boots.light, .bones = 1.1};
    const Bend bent = bones(who, perch);
    const Point fist = gripOf(who, perch);
    reach(p, who, perch);
    p.add(matter::wax, strand({between(bent.elbow, bent.wrist, .3), bent.wrist}, 33, 25), across(bent.elbow, bent.wrist + Point{10, 20}, boots));
    p.add(matter::wax, oval(fist, 17, 15, -.5), lit(fist, 18, boots));
    p.stamp(starring(divingKestrel, fist + Point{23, 46}, .46));
    head(p, who, [&](cairo_t*) { hat(p, who); });
}

}  // namespace art::greeter
