/*
 * Paints a genie whose body rises out of smoke from a golden lamp. The smoke goes down first, the
 * lamp covers its thin end and the body its broad top; clothes, arms, coins and head follow. One
 * Actor, `who`, ties the upper body together: clothes, jewels, arms and headgear take their places
 * from it. The lamp and the smoke use fixed coordinates instead, so moving the actor means moving
 * them as well.
 */
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Actor.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace genie {

constexpr Hue silk{0xa8fff0, 0x10b0a8, 0x064a58}, rose{0xffb0d0, 0xf0387c, 0x6a0a4c}, smoke{0xffc8f0, 0xd84ac8, 0x4a1480};

void lamp(Figure& p) {
    const Matter gold = matter::cast(metal::gold);
    // The handle comes before the lamp's body, which then covers the place where they join.
    p.add(gold, ring({92, -40}, 25, 15));
    p.add(gold, blob("-16,-2 | 0,-16 40,-16 56,-2 | 20,4"));
    p.add(gold, blob("-92,-82 | -66,-74 -40,-58 -10,-66 20,-68 52,-66 84,-46 | 76,-22 50,-8 20,-6 -12,-10 -46,-30 -72,-56 | -98,-70 |"));
    // The square of i lifts the outer stones along the lamp's curve: y is -34 for i = 0, -35.6 for
    // ±1 and -40.4 for ±2. For i = -1 the remainder is -1, which still counts as true, so the
    // colours alternate on both sides.
    for (int i = -2; i <= 2; ++i) cabochon(p, {18. + i * 20, -34. - i * i * 1.6}, 6.5, 6.5, i % 2 ? 0x14d0e0 : 0xff3a7a, metal::gold);
}

// The smoke that the genie has instead of legs.
void wisp(Figure& p) {
    // Both edges run from the waist down to the lamp and need the same number of points, since the
    // streaks below pair them by index.
    const Line front{{43, -196}, {64, -162}, {58, -126}, {20, -102}, {-36, -93}, {-72, -85}, {-87, -72}},
        back{{-34, -196}, {-24, -172}, {-14, -150}, {-32, -132}, {-64, -122}, {-92, -106}, {-99, -79}};
    Line edge{{front.front(), corner}};
    // The outline goes down the front and returns up the back. The end points are left out of the
    // two ranges because they are added by hand as corners.
    edge.insert(edge.end(), front.begin() + 1, front.end() - 1);
    edge.insert(edge.end(), {{front.back(), corner}, {back.back(), corner}});
    edge.insert(edge.end(), back.rbegin() + 1, back.rend() - 1);
    edge.push_back({back.front(), corner});
    p.lamp({-10, -130}, 120, {0xff8af0, .5});
    p.add(matter::silk, blob(edge), across({-40, -210}, {60, -90}, smoke), [&](cairo_t* c) {
        for (const double share : {.16, .36, .58, .8}) {
            Line streak;
            for (std::size_t i = 0; i < front.size(); ++i) streak.push_back(between(back[i], front[i], share));
            drawn(curve(streak), share > .5 ? alpha(smoke.deep, .4) : Colour{0xffffff, .5}, share > .5 ? 7 : 4)(c);
        }
    });
}

}  // namespace genie

// A genie who rises from her lamp and throws gold out of it.
void lampGenie(Figure& p) {
    using namespace genie;
    const Actor who{.face = {.centre = {2, -352}, .size = 29, .skin = 0xd89a68, .lips = 0xc81c3c, .iris = 0x5a3014, .lidColour = 0x2a8a8a, .eyeSize = .84,
                             .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .16, .mood = Mood::laughing, .turn = .25, .wing = 1.5},
                    .hair = {hairHue::black, Haircut::waves, .2}, .tilt = .12, .hips = {.3, 3.9}, .shoulderDrop = .2, .spineBow = -.3, .build = 1.14};
    wisp(p);
    lamp(p);
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.06), across(who.at(-1, 0), who.at(1, 1), silk),
          folds(who.at(0, -.3), 1.1, 220, 10, alpha(silk.deep, .6), alpha(silk.light, .5)));
    // Strings lower on the chest start further in and sag deeper: y = .06 gives ends at ±.584 and
    // a middle at .14, y = .28 gives ±.452 and .36.
    for (const double y : {.06, .17, .28})
        beadString(p, {who.at(-.62 + y * .6, -.02 + y * .3), who.at(0, y + .08), who.at(.62 - y * .6, -.02 + y * .3)}, 4, {0xffc83a, 0xffe890});
    ribbon(p, {who.at(-1.08, .92), who.at(0, 1.02), who.at(1.08, .92)}, 24, 0xffc030);
    cabochon(p, who.at(0, 1.0), 12, 12, 0xff2a6a, metal::gold);
    drawArm(p, who, {.side = -1, .hand = {-1.5, 3.5}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.3, .cloth = silk, .cuff = 0xffc83a});
    // The pose has a name because it is used twice: to draw the arm, and to find the wrist from
    // which the coins fly.
    const ArmPose throws{.side = 1, .hand = {3.2, -1.2}, .turn = -.2, .sleeve = .86, .flare = 1.4, .cloth = silk, .cuff = 0xffc83a, .thumb = -1};
    drawArm(p, who, throws);
    const Point tossed = handOf(who, throws).wrist;
    // The captures x = x and so on give the painter its own copies; before C++20 a lambda can't
    // capture structured bindings directly.
    for (const auto& [x, y, r] : {std::tuple{14., -52., 14.}, {-12., -78., 13.}, {22., -92., 15.}, {-4., -116., 13.}, {-40., -104., 12.}})
        p.stamp([=, x = x, y = y, r = r](cairo_t* c) { starCoin(c, tossed + Point{x, y}, r, {.5, x, y}); });
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
        // The feather goes first so that the silk covers its lower end.
        feather(p, {at(0, -1), at(-.7, -2.8), 13, 0x0c6a9a, 0x4af0ff, -6});
        p.add(matter::silk, blob({{at(-1.1, -.46), corner}, at(-.5, -.78), at(.5, -.78), {at(1.1, -.46), corner}, at(1.1, -1.1), at(.5, -1.7), at(-.5, -1.7),
                                  at(-1.1, -1.1)}), across(at(-1, -1.6), at(1, -.6), rose),
              all({drawn(curve({at(-1.1, -.9), at(0, -1.2), at(1.1, -1.5)}), alpha(rose.deep, .6), 4), drawn(curve({at(-1, -1.3), at(0, -1.4), at(.9, -1.8)}),
                      {0xffd0e4, .6}, 3)}));
        p.add(matter::gem, oval(at(0, -.9), 8, 10), 0x14e0c8);
        for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), ring(at(side * 1.08, .66), 9, 6));
    });
}

}  // namespace art::greeter
