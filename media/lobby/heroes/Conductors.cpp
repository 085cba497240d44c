#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Strides.h"

namespace art::greeter {

namespace railway {

constexpr Hue serge{0x4a5aa0, 0x1c2860, 0x080e2c}, leather{0x7a7a98, 0x1c1c30, 0x08080f};
constexpr Colour braid = 0xffc82a;

// The skirts of a coat that fly behind somebody who runs: -1 is to the left.
void tails(Figure& p, const Actor& who, const Hue& coat, double side) {
    const auto at = [&](double x, double y) { return who.at(side, 1) + Point{side * x, y}; };
    for (const auto& [drop, light] : {std::pair{0., .25}, {26., 0.}})
        p.add(matter::cloth, blob({{at(-34, -22), corner}, at(14, -20 + drop * .4), at(44, -2 + drop * .7), {at(82 - drop * .5, -12 + drop), corner}, {at(72 - drop * .5, 18 + drop), corner},
                                   at(34, 26 + drop * .5), {at(-34, 20), corner}}), across(at(70, -20), at(-20, 30 + drop), {coat.light, mix(coat.body, coat.light, light), coat.deep}),
              drawn(curve({at(-20, 4), at(20, 6 + drop * .5), at(70 - drop * .5, 8 + drop)}), alpha(coat.deep, .5), 3));
}

void scarf(Figure& p, const Actor& who, Colour silk, double side) {
    const Point knot = who.at(side * .3, 0);
    ribbon(p, {knot, knot + Point{side * 30, -6}, knot + Point{side * 58, 10}, knot + Point{side * 96, -8}}, 15, silk);
    ribbon(p, {knot, knot + Point{side * 26, 8}, knot + Point{side * 50, 26}, knot + Point{side * 80, 18}}, 14, silk * .88);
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

// He runs ahead of his train, the signal to leave in his hand.
void blueDriver(Figure& p) {
    using namespace railway;
    constexpr Hue coat{0x8ac8ff, 0x1c5ad8, 0x0c1c6a};
    const Actor who{.face = {.centre = {30, -326}, .size = 25, .skin = 0xf0b890, .iris = 0x3a6a2a, .man = true, .skull = Skull::square, .nose = Nose::hooked,
                             .mood = Mood::laughing, .turn = .3, .nod = -.1},
                    .hair = {hairHue::brown, Cut::cropped, .3}, .tilt = .1, .hips = {-1.5, 4.5}, .shoulders = .3, .belly = .2, .build = 1.3};
    scarf(p, who, 0xffc83a, -1);
    stride(p, who, {-1, {-4.5, 8.5}, 2.1, 1, 1.8}, serge, leather);
    tails(p, who, coat, -1);
    stride(p, who, {1, {2.7, 10.5}, -.3, 1, 1.8}, serge, leather);
    jacket(p, who, coat);
    reach(p, who, {.side = 1, .hand = {3.4, .5}, .turn = -.2, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14});
    const Reach up{.side = -1, .hand = {-3.1, -1.7}, .grasp = Grasp::closed, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14};
    const Point grip = gripOf(who, up), disk = grip + Point{-22, -58};
    p.add(matter::wood, wire({grip + Point{12, 32}, disk}, 7), 0xf0d8a8);
    p.add(matter::enamel, disc(disk, 36), white);
    p.add(matter::enamel, disc(disk, 28), lit(disk, 32, {0xa8ff8a, 0x1cb43c, 0x0a5c24}));
    p.add(matter::enamel, star(disk, 5, 16, 7.4), white);
    p.lamp(disk, 44, {0x5aff7a, .5});
    reach(p, who, up);
    epaulettes(p, who);
    head(p, who, [&](cairo_t*) {
        trimmedMoustache(p, who.face, hairHue::brown);
        cap(p, who, coat);
    });
}

// She runs to catch it, a hand on her cap and the ticket held high.
void redDriver(Figure& p) {
    using namespace railway;
    constexpr Hue coat{0xff9a8a, 0xd8202c, 0x6a0820};
    const Actor who{.face = {.centre = {-28, -328}, .size = 24, .skin = 0xb87848, .lips = 0xd82440, .iris = 0x4a2410, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = -.3, .nod = -.1},
                    .hair = {hairHue::black, Cut::bob, -.3}, .tilt = -.1, .hips = {1.4, 4.6}, .shoulders = -.3, .belly = -.3, .build = 1.28};
    for (const auto& [y, far] : {std::pair{-14., 62.}, {2., 70.}, {18., 62.}, {32., 48.}})  // her hair flies
        tail(p, {who.face.centre + Point{12, y - 8}, who.face.centre + Point{34, y}, who.face.centre + Point{far, y - 6}}, 22, 3, hairHue::black);
    scarf(p, who, 0xffc83a, 1);
    stride(p, who, {1, {4.4, 8.5}, pi - 2.1, -1, 1.75}, serge, leather);
    tails(p, who, coat, 1);
    stride(p, who, {-1, {-2.6, 10.8}, pi + .3, -1, 1.75}, serge, leather);
    jacket(p, who, coat);
    const Reach shows{.side = -1, .hand = {-2.9, -1.6}, .grasp = Grasp::closed, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14};
    const Point ticket = gripOf(who, shows) + Point{-6, -30};
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.2), ticket); };
    p.add(matter::paper, laid(plate(-19, -30, 38, 60, 4)), along(ticket - Point{15, 24}, ticket + Point{15, 24}, {0xfff8d0, 0xffc83a}));
    p.mark(drawn(laid(plate(-15, -26, 30, 52, 3)), 0xa85410, 1.6));
    p.mark(laid(star({0, -8}, 5, 12, 5.4)), 0xd8202c);
    p.lamp(ticket, 40, {0xffe080, .5});
    reach(p, who, shows);
    epaulettes(p, who);
    head(p, who, [&](cairo_t*) { cap(p, who, coat); });
    reach(p, who, {.side = 1, .hand = {1.5, -3.6}, .turn = -.5, .sleeve = .94, .cloth = coat, .cuff = braid, .bones = 1.14});
}

}  // namespace art::greeter
