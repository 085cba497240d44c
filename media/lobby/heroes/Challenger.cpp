/*
 * Draws a standing man in jeans, coat, shirt and tie, with both fists raised. One Actor holds his
 * pose and proportions, and body, clothes, arms and head are all placed through it, so a change
 * there carries through the figure. Parts are painted from back to front: legs and shoes, body,
 * coat, arms, and the head last.
 */
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

// A coat over shirt and tie, closed at the throat: many signs show no more of him than that.
static void dressCoat(Figure& p, const Actor& who, const Hue& coat) {
    // Coordinates here are the Actor's own, so the clothes follow his tilt and build.
    const auto at = [&](double x, double y) { return Node(who.at(x, y)); };
    p.add(matter::cloth, who.covering(toTheThroat, 1, 1.02), across(who.at(-1, 0), who.at(1, 1), {0xffffff, 0xf4f2fc, 0xa8a4c4}));
    p.add(matter::silk, facet({at(-.13, -.01), at(.13, -.01), at(.09, .07), at(.17, .3), at(0, .42), at(-.17, .3), at(-.09, .07)}), 0xd8203a);
    // The coat's neckline falls to .38 in the middle while the tie's point reaches .42, so the
    // coat, added later, tucks the tip in. The lapels then run to .4 and cover the edge of the
    // opening.
    p.add(matter::cloth, who.covering({{-.66, -.03, corner}, {0, .38, corner}, {.66, -.03, corner}, {1, .1}}, 1.06, 1.06),
          across(who.at(-1, 0), who.at(1, 1), coat), folds(who.at(0, -.3), 1, 200, 8, alpha(coat.deep, .5), alpha(coat.light, .4)));
    for (const double side : {-1., 1.}) {
        // One half is described and `side` flips its x, so lapel, collar and button stay
        // symmetrical.
        const auto to = [&](double x, double y) { return at(side * x, y); };
        p.add(matter::silk, facet({to(.66, -.03), to(.72, .1), to(.5, .13), to(.56, .18), to(0, .4)}), across(to(0, 0), to(.8, .2), {0x8a7ae0, 0x5a4ab0, 0x3a2c8a}));
        p.add(matter::cloth, facet({to(.66, -.08), to(.02, -.02), to(.3, .075), to(.7, -.005)}), 0xffffff);
        p.add(matter::cast(metal::gold), disc(to(.13, .52), who.u() * .1));
    }
}

void challenger(Figure& p) {
    constexpr Hue coat{0x8a86d8, 0x2e2a6c, 0x120e34}, jeans{0x9ac0ff, 0x2c5cc0, 0x10245c};
    Actor who{.face = {.centre = {4, -318}, .size = 31, .skin = 0xb87848, .iris = 0x5a3014, .eyeSize = .7, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .turn = .45, .gaze = {.45, 0}, .frown = .75, .wry = .5},
              .hair = {hairHue::black, Cut::cropped, .2}, .tilt = -.1, .hips = {.3, 4.1}, .shoulders = .3, .belly = -.2, .build = 1.12};
    for (const auto& [x, knee, ankle] : {std::tuple{-18., Point{-32, -88}, Point{-34, -18}}, {18., {40, -90}, {52, -18}}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 58), across(knee - Point{40, 30}, knee + Point{40, 20}, jeans));
        shoe(p, ankle, x < 0 ? pi : 0, 40, {0xffffff, 0xf0f0f8, 0x8a8aa8});
    }
    body(p, who);
    dressCoat(p, who, coat);
    for (const double side : {-1., 1.})
        reach(p, who, {.side = side, .hand = {side * (side < 0 ? 2.7 : 3.2), side < 0 ? -2.6 : -1.9}, .grasp = Grasp::closed, .sleeve = .9, .cloth = coat,
                       .cuff = white});
    // The beard is passed as a callback, which leaves it to `head` to fit it in among the parts of
    // the face.
    head(p, who, [&](cairo_t*) { beard(p, who.face, who.hair.hue, .05); });
}

}  // namespace art::greeter
