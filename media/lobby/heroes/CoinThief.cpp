/*
 * Paints a monkey hanging by one arm and its tail, with a coin in the other hand. Three local
 * helpers make the fur, the limbs and the paws, and the rest is a matter of order: tail, legs,
 * body, gripping arm, head, and last the arm with the coin. Later parts cover the joints of
 * earlier ones, so moving a call changes what lies in front.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"

namespace art::greeter {

// A monkey that hangs from a branch at 0,-232 and has just got hold of a coin.
void coinThief(Figure& p) {
    constexpr Hue coat{0xffc878, 0xb8682c, 0x4a200c}, skin{0xfff0d8, 0xffd4a8, 0xc88858};
    // Gives a Drawing for use in a finish: a lit ground with hairs over it. Body and head share it
    // with their own centre and radius.
    const auto furry = [&](Point heart, double radius) {
        return all({filled(lit(heart, radius, coat)),
                    hairs(900, heart - Point{radius, radius}, heart + Point{radius, radius},
                          {.colours = {0xffe0a0, 0x8a4418}, .length = 9, .thickness = .9, .strength = .5, .direction = awayFrom(heart - Point{0, radius * .6})})});
    };
    // A path needs at least two points, since light and hairs centre on path[1]. The discs round
    // off both ends with half the strand's width there: thickness 27 tapers to about 20, so the
    // radii are 13.5 and 10.
    const auto limb = [&](const Line& path, double thick) {
        p.add(matter::fur, together({disc(path.front(), thick / 2), strand(path, thick, thick * .74), disc(path.back(), thick * .37)}), lit(path[1], 54, coat), hairs(200, path[1] - Point{50, 60}, path[1] + Point{50, 60},
              {.colours = {0xffe0a0, 0x8a4418}, .length = 8, .thickness = .9, .strength = .5, .direction = awayFrom(path.front())}));
    };
    const auto paw = [&](Point at, double angle, double size) {
        p.add(matter::skin, oval(at, size * .95, size * .8, angle), lit(at, size, skin));
        for (const double off : {-.55, 0., .55}) {
            // Outer fingers leave the palm .55 to the side but end at .385, so they curl back
            // inwards. The tip's disc is half the strand's final width.
            const Point tip = polar(at, angle + off * .7, size * 1.7);
            p.add(matter::skin, together({strand({polar(at, angle + off, size * .4), polar(at, angle + off, size), tip}, size * .66, size * .52), disc(tip, size * .26)}), skin.body);
        }
    };
    p.add(matter::fur, strand({{14, -50}, {52, -34}, {74, -70}, {62, -122}, {72, -176}, {56, -222}, {36, -240}, {30, -224}}, 13, 7), lit({64, -120}, 100, coat));
    limb({{26, -60}, {58, -44}, {50, -8}}, 27);
    paw({50, -2}, 1.2, 11);
    limb({{-10, -52}, {-42, -40}, {-34, -2}}, 28);
    paw({-34, 4}, 1.8, 11);
    Clay(p).mass(blob("-24,-122 10,-132 38,-116 42,-70 28,-40 -6,-36 -28,-54 -32,-92"), .85).finish(matter::fur, all({furry({6, -84}, 56),
                dab({6, -78}, 22, 32, skin.body)}));
    // No branch is drawn here, so this hand and the tail's curl must stay near 0,-232 to seem to
    // hold one.
    limb({{-16, -116}, {-40, -166}, {-4, -226}}, 23);
    paw({-2, -228}, -.3, 10);
    // Ears, head and a heart-shaped face.
    const Point head{14, -150};
    const auto at = [&](double x, double y) { return head + Point{x, y}; };
    for (const double side : {-1., 1.}) p.add(matter::fur, disc(at(side * 41, -2), 15), lit(at(side * 40, -6), 20, coat), painted(disc(at(side * 42, -1), 9), 0xffb898));
    // The tuft starts behind the skull, which is added next and hides its roots.
    for (const double aside : {-.4, 0., .4}) p.add(matter::fur, leaf(at(aside * 10, -30), at(aside * 30 + 4, -56), 7), coat.body);
    Clay(p).mass(oval(at(0, -4), 39, 35), .85).mass(oval(at(0, 16), 32, 21), .85).finish(matter::fur, furry(at(0, -2), 46));
    p.add(matter::skin, blob({at(0, -17), at(14, -26), at(30, -14), at(25, 4), at(33, 18), at(20, 34), at(0, 38), at(-20, 34), at(-33, 18), at(-25, 4), at(-30, -14), at(-14, -26)}),
          lit(at(-4, 0), 44, skin));
    for (const double side : {-1., 1.}) {
        p.smudge(oval(at(side * 25, 14), 7, 4.6), {0xff6a60, .5}, 2.4);
        merryEye(p, {.at = at(side * 13, -5), .size = 11.5, .iris = 0x8a4a14, .lid = skin.body, .gaze = {.2, .08}, .hooded = side < 0 ? .04 : .18, .lean = side * .1});
        p.mark(drawn(curve({at(side * 5, side < 0 ? -21 : -19), at(side * 14, side < 0 ? -26 : -22), at(side * 23, side < 0 ? -20 : -17)}), coat.deep, 3.4));
        p.mark(oval(at(side * 3.6, 9), 2, 1.5), coat.deep);
    }
    laugh(p, {.lip = {at(-22, 15), at(-10, 20), at(2, 20), at(14, 18), at(25, 11)}, .depth = 16, .teeth = .34});
    // The coin, held up for everybody to see.
    const Point coin{84, -150};
    p.lamp(coin, 60, {0xffe070, .7});
    // Arm, coin, paw: the coin covers the wrist, and the fingers then close over its rim. The paw
    // sits about 24 from the coin's centre, just within the coin's size of 25.
    limb({{32, -110}, {66, -96}, {80, -124}}, 22);
    p.stamp([&](cairo_t* c) { starCoin(c, coin, 25, {.3, 1}); });
    paw({80, -126}, -1.4, 8);
}

}  // namespace art::greeter
