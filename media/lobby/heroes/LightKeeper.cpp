#include "media/lobby/heroes/Boots.h"
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

// He strides into the storm behind his lantern, a pup that he has saved under his arm.
void lightKeeper(Figure& p) {
    constexpr Hue oilskin{0xffec8a, 0xf0a814, 0x8a4408}, boots{0x7a9ac0, 0x24405c, 0x0a1828}, serge{0x4a6a90, 0x1c3048, 0x08121f}, white{0xffffff, 0xd8dce8, 0x7a84a0};
    constexpr Colour wool = 0xd8283c;
    const Actor who{.face = {.centre = {-6, -362}, .size = 27, .skin = 0xe8a078, .blush = 0xd84c34, .iris = 0x2a7ac0, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .mood = Mood::laughing, .turn = -.3, .nod = .06},
                    .hair = {white, Cut::cropped, .2}, .tilt = -.14, .hips = {1, 4.1}, .shoulders = .3, .belly = .2, .build = 1.26};
    for (const double y : {0., 16.})  // his scarf
        ribbon(p, {who.at(.4, -.02), who.at(.9, -.06) + Point{14, y}, who.at(1.3, -.1) + Point{30, y - 12}, who.at(1.3, -.08) + Point{66, y + 4}}, 17, wool);
    bootedLeg(p, who, {1, {3.9, 11}, .25, 1, 1.8}, serge, boots);
    bootedLeg(p, who, {-1, {-2.5, 11.5}, pi - .1, -1, 1.8}, serge, boots);
    body(p, who);
    const Line hem{{84, -168}, {122, -170}, {148, -146, corner}, {120, -126}, {92, -134}, {62, -108}, {30, -114}, {-6, -100}, {-36, -108, corner}, {-24, -170}};
    p.add(matter::wax, who.covering({{-.5, -.06, corner}, {0, 0}, {.5, -.06, corner}, {.9, .05}}, 1.2, 1.08, hem), across(who.at(-1, 0), {100, -110}, oilskin), [&](cairo_t* c) {
        drawn(curve({who.at(0, 0), who.at(.04, .6), who.at(0, 1), {14, -106}}), alpha(oilskin.deep, .8), 4)(c);
        for (const auto& [x, to] : {std::pair{.3, Point{62, -112}}, {.5, {92, -136}}, {.8, {124, -134}}, {-.5, {-14, -104}}, {-.2, {4, -104}}}) {
            drawn(curve({who.at(x, .92), between(who.at(x, 1.1), to, .5), to}), alpha(oilskin.deep, .6), 5)(c);
            drawn(curve({who.at(x, .92) + Point{4, 0}, between(who.at(x, 1.1), to, .5) + Point{5, 0}, to + Point{6, 0}}), {0xffffff, .4}, 3)(c);
        }
    });
    for (const double y : {.2, .44, .68}) p.add(matter::wood, wire({who.at(-.08, y), who.at(.16, y)}, 6), 0x8a4a1c);
    p.add(matter::wood, strand({who.at(-1.06, .84), who.at(0, .92), who.at(1.06, .84)}, 12, 12), 0x8a4a1c);
    p.stamp(starring(sealPup, who.at(.5, .84) + Point{4, 24}, .96));
    reach(p, who, {.side = 1, .hand = {.5, 3.6}, .turn = .2, .sleeve = .9, .flare = 1.2, .cloth = oilskin, .cuff = oilskin.light, .bones = 1});
    const Reach lights{.side = -1, .hand = {-3.9, -1.5}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.2, .cloth = oilskin, .cuff = oilskin.light};
    const Point lamp = gripOf(who, lights) + Point{0, 38};  // its ring goes through the fist
    const Matter iron = matter::cast(metal::iron);
    p.lamp(lamp + Point{0, 24}, 104, {0xffb040, .6});
    p.add(iron, ring(lamp + Point{0, -19}, 20, 15));
    reach(p, who, lights);
    p.add(iron, blob({{lamp + Point{-26, 2}, corner}, lamp + Point{-12, -13}, lamp + Point{0, -20}, lamp + Point{12, -13}, {lamp + Point{26, 2}, corner}}));
    p.mark(plate(lamp.x - 21, lamp.y, 42, 50, 5), around(lamp + Point{0, 30}, 36, {{0, 0xffffff}, {.4, 0xffe46a}, {1, 0xf07a10}}));
    p.mark(leaf(lamp + Point{0, 44}, lamp + Point{0, 6}, 9), 0xffffff);
    p.add(iron, together({plate(lamp.x - 27, lamp.y + 48, 54, 11, 3), plate(lamp.x - 24, lamp.y, 5, 50), plate(lamp.x + 19, lamp.y, 5, 50)}));
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        beard(p, who.face, white, .5);
        for (const double side : {-1., 1.})  // the years, and the salt
            for (const double y : {-.12, .02}) p.mark(drawn(curve({at(side * .74, y), at(side * .86, y * 1.6 - .02)}), {0x9a4428, .6}, 1.3));
        p.add(matter::wax, blob({{at(-1.7, -.2), corner}, at(-1, -.66), at(0, -.8), at(1, -.66), {at(1.8, -.3), corner}, at(1.06, -1), at(.8, -1.6),
                                 at(0, -1.8), at(-.8, -1.6), at(-1.1, -1)}), across(at(-1, -1.7), at(1.2, -.5), oilskin),
              drawn(curve({at(-1.1, -.9), at(0, -1.1), at(1.1, -.9)}), alpha(oilskin.deep, .8), 4));
    });
    ribbon(p, {who.at(-.5, -.05), who.at(0, .06), who.at(.5, -.03)}, 17, wool);
    p.shine(lamp + Point{84, 10}, 76, {0xffc060, .24});  // on his coat and face
}

}  // namespace art::greeter
