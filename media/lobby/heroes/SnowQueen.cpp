#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"

namespace art::greeter {

namespace {

// Ermine along a seam, its hairs standing off on both sides.
void ermine(Figure& p, const Line& seam, double width, int seed) {
    Dice dice(seed);
    const Line way = placesAlong(seam, 3.4);
    Line left, right;
    for (std::size_t i = 0; i < way.size(); ++i) {
        const double across = angleOf(way[i ? i - 1 : 0], way[std::min(i + 1, way.size() - 1)]) + pi / 2, half = width * (i % 2 ? .5 : .4) + dice.between(-1, 1);
        left.push_back({polar(way[i], across, half), i % 2 == 1});
        right.push_back({polar(way[i], across, -half), i % 2 == 1});
    }
    left.insert(left.end(), right.rbegin(), right.rend());
    p.add(matter::fur, blob(left), 0xf4f8ff, [&](cairo_t* c) {
        for (std::size_t i = 4; i < way.size(); i += 7) painted(leaf(way[i], way[i] + Point{dice.between(-2, 2), 7}, 1.5), {0x3c4c7a, .7})(c);
    });
}

}  // namespace

// One hand is raised to throw snow, to the left.
void snowQueen(Figure& p) {
    constexpr Hue gown{0xe4fbff, 0x58b0f0, 0x1c4a9a}, cape{0x7aa8ff, 0x2444b0, 0x0e1658}, hair{0xffffff, 0xd8e4f8, 0x7a8cc0};
    const Actor who{.face = {.centre = {-2, -346}, .size = 24, .skin = 0xffdcc8, .blush = 0xff8aa0, .lips = 0xc82a5a, .iris = 0x28b0f0, .lidColour = 0x6a8ae0,
                             .eyeSize = .88, .smile = .62, .skull = Skull::slender, .nose = Nose::straight, .chin = .08, .slant = .12, .mouth = .9, .turn = -.22,
                             .nod = -.05, .wing = 1.6},
                    .hair = {hair, Cut::bob, .3}, .tilt = -.1, .hips = {.6, 4.7}, .shoulders = .3, .belly = .3, .build = 1.24};
    // Her cloak hangs from the shoulders and opens over the gown.
    p.add(matter::silk, blob("-34,-296 | 0,-306 34,-296 | 56,-220 62,-110 70,0 | -40,0 | -38,-120 -42,-220"), across({-50, -240}, {74, -60}, cape),
          folds({0, -330}, .4, 380, 9, alpha(cape.deep, .7), alpha(cape.light, .45)));
    ermine(p, {{-39, -5}, {10, -3}, {70, -5}}, 15, 4);
    body(p, who);
    const Point knee{-12, -112};
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.04, {{40, -150}, {40, -76}, {50, -8, corner}, {-38, -8, corner}, {-28, -70}, {-25, -120}, {-22, -160}}),
          across(who.at(-1, .2), {56, -50}, gown), all({folds(who.at(0, .9), .4, 230, 9, alpha(gown.deep, .35), {0xffffff, .35}), dab(knee, 10, 40, {0xffffff, .8}, -.05)}));
    for (const double y : {-20., -40.})
        for (int i = -3; i <= 3; ++i) p.mark(star({i * 12. + 6, y + i * i * -.6}, 6, 6.5, 1.4), {0xffffff, .85});
    p.add(matter::cast(metal::seaSilver), strand({who.at(-1.04, .74), who.at(0, .84), who.at(1.04, .74)}, 8, 8));
    p.add(matter::gem, facet({who.at(-.2, .82), who.at(0, .76), who.at(.2, .82), who.at(0, .92)}), 0x28b0f0);
    // One hand gathers the cloak, the other throws the snow.
    const Reach low{.side = 1, .hand = {2.2, 4.5}, .grasp = Grasp::closed, .sleeve = .94, .flare = 1.2, .cloth = gown, .cuff = white, .bones = 1.02};
    const Point gathered = handOf(who, low).wrist;
    p.add(matter::silk, blob({{gathered + Point{-7, 4}, corner}, {gathered + Point{8, 2}, corner}, gathered + Point{10, 60}, gathered + Point{14, 120},
                              {gathered + Point{-4, 190}, corner}, gathered + Point{-14, 110}, gathered + Point{-10, 50}}), across(gathered - Point{14, 0}, gathered + Point{24, 60}, cape),
          folds(gathered - Point{0, 20}, .3, 170, 4, alpha(cape.deep, .7), alpha(cape.light, .6)));
    reach(p, who, low);
    const Reach wave{.side = -1, .hand = {-2.75, -2.7}, .turn = -.35, .sleeve = .94, .flare = 1.2, .cloth = gown, .cuff = white, .thumb = 1, .bones = 1.12};
    reach(p, who, wave);
    ermine(p, {who.at(-1, .08), who.at(-.62, .16), who.at(0, .24), who.at(.62, .16), who.at(1, .08)}, 40, 6);  // fur lies on her shoulders
    bead(p, who.at(0, .17), 7, 0x28b0f0);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (const auto& [x, high] : {std::pair{-.8, .6}, {.8, .6}, {-.42, .9}, {.42, .9}, {0., 1.3}})
            p.add(matter::gem, facet({at(x - .17, -.98), at(x * 1.15, -1.1 - high), at(x + .17, -.98)}), across(at(x - .2, -2), at(x + .2, -1),
                    {white, 0x8adcff, 0x2a7ae0}));
        p.add(matter::cast(metal::seaSilver), strand({at(-1.02, -.8), at(-.4, -1.02), at(.4, -1.02), at(1.02, -.8)}, 7, 7));
        p.add(matter::gem, disc(at(0, -1.06), 5.5), 0x2a7ae0);
    });
    const Hand throwing = handOf(who, wave);
    p.lamp(polar(throwing.wrist, throwing.angle, throwing.length), 30, {0xb8f0ff, .8});
}

}  // namespace art::greeter
