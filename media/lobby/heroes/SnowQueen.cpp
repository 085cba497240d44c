#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"

namespace art::greeter {

// Snow rises from her palm, to the left.
void snowQueen(Figure& p) {
    constexpr Hue gown{0xe4fbff, 0x58b0f0, 0x1c4a9a}, cape{0x8ab8ff, 0x2a50c0, 0x101c6a}, hair{0xffffff, 0xd8e4f8, 0x7a8cc0};
    Actor who{.face = {.centre = {2, -316}, .size = 31, .skin = 0xffdcc8, .blush = 0xff8aa0, .lips = 0xc82a5a, .iris = 0x28b0f0, .lidColour = 0x6a8ae0,
                       .eyeSize = .9, .smile = .75, .skull = Skull::slender, .chin = .08, .slant = .08, .mouth = .9, .turn = -.2, .nod = -.05, .wing = 1.5},
              .hair = {hair, Cut::bob, .3}, .tilt = -.12, .hips = {.5, 4.1}, .shoulders = -.2, .belly = .3};
    p.add(matter::silk, blob("-40,-250 | 0,-266 46,-250 | 84,-190 100,-100 124,0 | -66,0 | -72,-120 -58,-200"), across({-60, -240}, {110, -60}, cape),
          all({folds({0, -330}, .6, 380, 11, alpha(cape.deep, .7), alpha(cape.light, .4)), [](cairo_t* c) {
                   for (int i = 0; i < 40; ++i) painted(star({std::fmod(i * 47., 200) - 80, -240 + std::fmod(i * 83., 236)}, 6, 4.4, 1), {0xe0f4ff, .6})(c);
               }}));
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.04, {{60, -60}, {82, 0, corner},
            {-54, 0, corner}, {-46, -60}}),
          across(who.at(-1, .2), {70, -20}, gown), folds(who.at(0, .4), .6, 280, 11, alpha(gown.deep, .45), {0xffffff, .6}));
    for (const double y : {-24., -50.})
        for (int i = -4; i <= 4; ++i) p.mark(star({i * 13. + 12, y + i * i * -.6}, 6, 8, 1.6), {0xffffff, .85});
    p.add(matter::gem, facet({who.at(-.14, .62), who.at(0, .54), who.at(.14, .62), who.at(0, .76)}), 0x28b0f0);
    const Reach hip{.side = 1, .hand = {2.3, 3.9}, .turn = 1, .sleeve = .9, .flare = 1.5, .cloth = gown, .cuff = white, .thumb = 1};
    reach(p, who, hip);
    const Reach wave{.side = -1, .hand = {-2.9, -2.6}, .turn = -.1, .sleeve = .94, .flare = 1.2, .cloth = gown, .cuff = white, .thumb = 1, .bones = .9};
    reach(p, who, wave);
    // Fur lies on her shoulders.
    Dice dice(3);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 11; ++i) {
            const Point at = between(who.at(side * .3, .15), who.shoulder(side) + Point{side * 8, 6}, i / 10.) - Point{0, 12 * std::sin(i * .3)};
            p.add(matter::fur, star(at, 31, 17, 15, i), mix(white, 0xc8d8f8, dice.between(0, .6)));
        }
    bead(p, who.at(0, .17), 8, 0x28b0f0);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (const auto& [x, high] : {std::pair{-.8, .6}, {.8, .6}, {-.42, .9}, {.42, .9}, {0., 1.3}})
            p.add(matter::gem, facet({at(x - .17, -.98), at(x * 1.15, -1.1 - high), at(x + .17, -.98)}), across(at(x - .2, -2), at(x + .2, -1),
                    {white, 0x8adcff, 0x2a7ae0}));
        p.add(matter::cast(metal::seaSilver), strand({at(-1.02, -.8), at(-.4, -1.02), at(.4, -1.02), at(1.02, -.8)}, 8, 8));
        p.add(matter::gem, disc(at(0, -1.06), 7), 0x2a7ae0);
    });
    const Point palm = handOf(who, wave).wrist - Point{0, 1.6} * who.u();
    for (int i = 0; i < 26; ++i) {  // it rises in a bow, loosens and grows
        const double t = i / 26.;
        const Point at = palm + Point{-t * t * 96, -8 - t * 92} + Point{dice.between(-1, 1), dice.between(-1, 1)} * (3 + t * 20);
        p.lamp(at, 8, {0xb8f0ff, .7});
        p.mark(star(at, 6, 3 + t * 7, 1 + t, i), white);
    }
}

}  // namespace art::greeter
