#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

namespace railway {

constexpr Hue serge{0x4a5aa0, 0x1c2860, 0x080e2c}, leather{0x7a7a98, 0x1c1c30, 0x08080f};
constexpr Colour braid = 0xffc82a;

struct Step {
    Point knee, ankle;
    double way;
};

void trousers(Figure& p, const Actor& who, const Step& right, const Step& left) {
    trouserLeg(p, who.at(.5, 1), right.knee, right.ankle, right.way, serge, leather);
    trouserLeg(p, who.at(-.46, 1), left.knee, left.ankle, left.way, serge, leather);
}

void jacket(Figure& p, const Actor& who, const Hue& coat) {
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, .5, .9), white);
    p.add(matter::silk, blob({{who.at(-.1, .05), corner}, {who.at(.1, .05), corner}, {who.at(.14, .36), corner}, {who.at(0, .44), corner}, {who.at(-.14, .36), corner}}),
          braid);
    p.add(matter::cloth, who.covering({{-.5, -.03, corner}, {0, .36, corner}, {.5, -.03, corner}, {.9, .05}}, 1.2, 1.07),
          along(who.at(-1, 0), who.at(1.1, .9), {{0, coat.light}, {.34, coat.body}, {1, coat.deep}}), all({folds(who.at(.3, .5), 1, 120, 7, alpha(coat.deep, .5),
                  alpha(coat.light, .35)), drawn(curve({who.at(.04, .4), who.at(.06, 1.2)}), alpha(coat.deep, .8), 2)}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{who.at(side * .4, -.04), corner}, {who.at(side * .74, .1), corner}, {who.at(side * .6, .24), corner}, {who.at(side * .04, .42), corner}}),
              mix(coat.body, coat.deep, .5));
        for (const double y : {.52, .7, .88}) p.add(matter::cast(metal::gold), disc(who.at(side * .3, y), 4));
    }
    p.add(matter::wax, strand({who.at(-1.06, .98), who.at(0, 1.02), who.at(1.06, .98)}, 9, 9), leather.body);
    p.add(matter::cast(metal::gold), plate(who.at(0, 1.02).x - 8, who.at(0, 1.02).y - 7, 16, 14, 3));
}

void cap(Figure& p, const Actor& who, const Hue& coat) {
    const double size = who.u() / 40;
    const Point at = onHead(who.face, 0, -1);
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    p.add(matter::cloth, laid(blob("-38,4 | -52,-26 -30,-44 30,-44 52,-26 | 38,4 | 0,10")), across(at - Point{30, 30}, at + Point{30, 0}, coat));
    p.add(matter::silk, laid(blob("-39,6 | -40,-9 0,-3 40,-9 | 39,6 | 0,12")), braid);
    p.add(matter::wax, laid(blob("-41,4 | 0,10 41,4 | 34,20 0,27 -34,20")), leather.body);
    p.add(matter::cast(metal::gold), laid(star({0, -22}, 5, 13, 6)));
}

void epaulettes(Figure& p, const Actor& who) {
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), oval(who.at(side * .74, .04), 13, 5, side * .3));
}

}  // namespace railway

// He gives the signal to leave.
void blueDriver(Figure& p) {
    using namespace railway;
    constexpr Hue coat{0x8ac8ff, 0x1c5ad8, 0x0c1c6a};
    const Actor who{.face = {.centre = {6, -338}, .size = 24, .skin = 0xf0b890, .iris = 0x3a6a2a, .man = true, .skull = Skull::square, .nose = Nose::hooked,
                             .mood = Mood::laughing, .turn = .25, .nod = -.1},
                    .hair = {hairHue::brown, Cut::cropped, .3}, .tilt = .08, .hips = {-.5, 4.7}, .shoulders = .24, .belly = -.14, .build = 1.3};
    trousers(p, who, {{30, -98}, {38, -20}, .7}, {{-22, -98}, {-20, -16}, 2.5});
    jacket(p, who, coat);
    reach(p, who, {.side = 1, .hand = {1.9, 4.2}, .turn = .5, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14});
    const Reach up{.side = -1, .hand = {-2.3, -2.1}, .grasp = Grasp::closed, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14};
    const Hand hand = handOf(who, up);
    const Point grip = polar(hand.wrist, hand.angle, hand.length * .44), disk = grip + Point{-12, -58};
    p.add(matter::wood, wire({grip + Point{7, 34}, disk}, 7), 0xf0d8a8);
    p.add(matter::enamel, disc(disk, 34), white);
    p.add(matter::enamel, disc(disk, 26), lit(disk, 30, {0xa8ff8a, 0x1cb43c, 0x0a5c24}));
    p.add(matter::enamel, star(disk, 5, 15, 7), white);
    p.lamp(disk, 42, {0x5aff7a, .5});
    reach(p, who, up);
    epaulettes(p, who);
    head(p, who, [&](cairo_t*) {
        trimmedMoustache(p, who.face, hairHue::brown);
        cap(p, who, coat);
    });
}

// She shows a ticket and waves to whom it brings.
void redDriver(Figure& p) {
    using namespace railway;
    constexpr Hue coat{0xff9a8a, 0xd8202c, 0x6a0820};
    const Actor who{.face = {.centre = {-4, -334}, .size = 23, .skin = 0xb87848, .lips = 0xd82440, .iris = 0x4a2410, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = -.25},
                    .hair = {hairHue::black, Cut::bob, -.3}, .tilt = -.08, .hips = {.2, 4.8}, .shoulders = -.2, .belly = .1, .build = 1.28};
    trousers(p, who, {{20, -98}, {14, -16}, .5}, {{-34, -106}, {-52, -30}, 2.7});  // she steps forward
    jacket(p, who, coat);
    const Reach shows{.side = -1, .hand = {-1.1, 2.5}, .grasp = Grasp::closed, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.1};
    const Hand hand = handOf(who, shows);
    const Point ticket = polar(hand.wrist, hand.angle, hand.length * .5) + Point{4, -20};
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.2), ticket); };
    p.add(matter::paper, laid(plate(-15, -24, 30, 48, 4)), along(ticket - Point{15, 24}, ticket + Point{15, 24}, {0xfff8d0, 0xffc83a}));
    p.mark(drawn(laid(plate(-11, -20, 22, 40, 3)), 0xa85410, 1.4));
    p.mark(laid(star({0, -8}, 5, 9, 4)), 0xd8202c);
    reach(p, who, shows);
    reach(p, who, {.side = 1, .hand = {2.5, -1.5}, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14});
    epaulettes(p, who);
    head(p, who, [&](cairo_t*) { cap(p, who, coat); });
}

}  // namespace art::greeter
