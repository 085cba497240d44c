#include "media/parts/Actor.h"
#include "media/lobby/heroes/Kestrel.h"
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

// Her kestrel sits on her glove, up to -440.
void falconer(Figure& p) {
    using namespace falconry;
    const Actor who{.face = {.centre = {-16, -334}, .size = 24, .skin = 0xf4c09a, .lips = 0xc83848, .iris = 0x3a7a4a, .eyeSize = .95, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = .35, .nod = -.12},
                    .hair = {hairHue::auburn, Cut::waves, -.3}, .tilt = .06, .hips = {-.2, 4.7}, .shoulders = -.24, .belly = -.16, .build = 1.26};
    const auto stands = [&](double side, Point knee, Point ankle, double way) {
        p.add(matter::cloth, leg(who.at(side * .46, 1), knee, ankle, 46), across(knee - Point{24, 60}, knee + Point{22, 40}, breeches));
        shoe(p, ankle + Point{0, 5}, way, 38, boots);
        p.add(matter::wax, together({strand({knee + Point{0, 12}, between(knee, ankle, .5), ankle + Point{0, 10}}, 37, 25)}), across(knee - Point{18, 0}, ankle + Point{16, 0}, boots));
        p.add(matter::wax, strand({knee + Point{-19, 12}, knee + Point{0, 17}, knee + Point{19, 12}}, 11, 11), boots.light);
    };
    stands(1, {26, -100}, {44, -20}, .6);
    stands(-1, {-38, -100}, {-38, -16}, 2.5);
    p.add(matter::cloth, blob({{who.at(-1, .86), corner}, who.at(-1.16, 1.1), {-68, -112, corner}, {-40, -104}, {-8, -120, corner}, {22, -104}, {46, -112, corner},
                               who.at(1.18, 1.1), {who.at(1, .86), corner}}), across({-70, -190}, {50, -110}, coat),
          all({folds(who.at(0, .8), .8, 130, 8, alpha(coat.deep, .7), alpha(coat.light, .4)), drawn(curve("-70,-117 -40,-109 -8,-125 22,-109 48,-117"), trim, 4)}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.04, 1.06), along(who.at(-1, 0), who.at(1.1, .8), {{0, coat.light}, {.4, coat.body}, {1, coat.deep}}),
          all({folds(who.at(.3, -.3), 1, 170, 7, alpha(coat.deep, .5), alpha(coat.light, .3)), drawn(curve({who.at(.02, 0), who.at(.04, .5), who.at(0, 1)}), trim, 3)}));
    for (const double y : {.2, .38, .56, .74}) p.add(matter::cast(metal::gold), disc(who.at(.1, y), 3.6));
    p.add(matter::wax, strand({who.at(-1.05, .86), who.at(0, .9), who.at(1.05, .86)}, 11, 11), boots.body);
    p.add(matter::cast(metal::gold), plate(who.at(0, .9).x - 8, who.at(0, .9).y - 7, 16, 14, 3));
    ribbon(p, {who.at(-.5, -.02), who.at(0, .1), who.at(.5, -.02)}, 14, 0xff7a4a);
    reach(p, who, {.side = -1, .hand = {-1.8, 4.1}, .turn = -.4, .sleeve = .92, .cloth = coat, .cuff = trim, .bones = 1.14});
    const Reach perch{.side = 1, .hand = {3.9, 1.2}, .grasp = Grasp::closed, .sleeve = .74, .cloth = coat, .cuff = boots.light, .bones = 1.1};
    const Bend bent = bones(who, perch);
    const Point fist = handOf(who, perch).wrist + Point{12, -12};
    perchedKestrel(p, fist + Point{0, -6}, .92);
    reach(p, who, perch);
    p.add(matter::wax, strand({between(bent.elbow, bent.wrist, .3), bent.wrist}, 33, 25), across(bent.elbow, bent.wrist + Point{10, 20}, boots));
    p.add(matter::wax, oval(fist + Point{-2, 2}, 17, 14, -.5), lit(fist, 18, boots));
    kestrelClaws(p, fist + Point{0, -8}, .92);
    head(p, who, [&](cairo_t*) { hat(p, who); });
}

}  // namespace art::greeter
