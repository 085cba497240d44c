#include "media/lobby/heroes/Poise.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

// A coat over shirt and tie, closed at the throat: many signs show no more of him than that.
static void dressCoat(Figure& p, const Actor& who, const Hue& coat) {
    const auto at = [&](double x, double y) { return Node(who.at(x, y)); };
    clothe(p, who.torso(), matter::cloth, who.covering(toTheThroat, 1, 1.02), 0xf4f2fc);
    p.add(matter::silk, facet({at(-.13, -.01), at(.13, -.01), at(.09, .07), at(.17, .3), at(0, .42), at(-.17, .3), at(-.09, .07)}), 0xd8203a);
    clothe(p, who.torso(), matter::cloth, who.covering({{-.66, -.03, corner}, {0, .38, corner}, {.66, -.03, corner}, {1, .1}}, 1.06, 1.06), coat.body);
    for (const double side : {-1., 1.}) {
        const auto to = [&](double x, double y) { return at(side * x, y); };
        p.add(matter::silk, facet({to(.66, -.03), to(.72, .1), to(.5, .13), to(.56, .18), to(0, .4)}), across(to(0, 0), to(.8, .2), {0x8a7ae0, 0x5a4ab0, 0x3a2c8a}));
        p.add(matter::cloth, facet({to(.66, -.08), to(.02, -.02), to(.3, .075), to(.7, -.005)}), 0xffffff);
        p.add(matter::cast(metal::gold), disc(to(.13, .52), who.u() * .1));
    }
}

void challenger(Figure& p) {
    constexpr Hue coat{0x8a86d8, 0x2e2a6c, 0x120e34};
    const Actor who{.face = {.centre = {4, -272}, .size = 44, .skin = 0xb87848, .iris = 0x5a3014, .eyeSize = .9, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .turn = .34, .nod = .04, .frown = .5, .wry = .5},
                    .hair = {hairHue::black, Cut::cropped, .2}, .tilt = -.1, .hips = {0, 4.2}, .build = 1.12};
    body(p, who);
    dressCoat(p, who, coat);
    foldArms(p, who, {.covered = .9, .cloth = coat, .cuff = white});
    head(p, who, [&](cairo_t*) { trimmedBeard(p, who.face, who.hair.hue); });
}

}  // namespace art::greeter
