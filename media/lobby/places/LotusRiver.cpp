/*
 * Paints a river at dusk with golden temples on its bank, lanterns in the sky and candles among
 * lotus flowers on the water. Small local functions draw one spire, lantern, flower or boat at a
 * given place and size, and the scene calls them from tables that also carry the perspective. The
 * order of the calls matters: the bank must be complete before it is reflected, and what is drawn
 * after that has no mirror image. The elephant comes last, in front of everything.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace {

// A temple's spire: a bell on steps, with a long thin point on top.
void spire(Figure& p, Point foot, double height, double haze) {
    // `w` is half the width of the base. The two functions below measure x in `w` and y as a share
    // of the height, counted upwards from the foot, so a height of 390 gives a `w` of about 101
    // and puts the tip 390 above the foot.
    const double w = height * .26;
    const Colour far = 0x2a7a66;
    const auto at = [&](double x, double y) { return LinePoint{foot.x + x * w, foot.y - y * height}; };
    const auto sharp = [&](double x, double y) { return LinePoint{foot.x + x * w, foot.y - y * height, true}; };
    // Haze 0 keeps the tint, and a higher haze moves it towards the distant green. Every part must
    // go through this mix, or it would stand out on a far spire.
    const auto gilt = [&](std::uint32_t tint) { return Paint(mix(tint, far, haze)); };
    const Matter gold = matter::forged(metal::gold, height * .01);
    // A step is .06 high but the next starts .055 further up, so they overlap by .005 and show no
    // gap. The last one ends at .225, just above the bell's lower edge at .22.
    for (int step = 0; step < 4; ++step)
        p.add(gold,
              plate(foot.x - w * (1 - step * .12), foot.y - height * (.06 + step * .055), w * 2 * (1 - step * .12),
                    height * .06, 1),
              gilt(0xffe0b0));
    Matter bell = matter::cast(metal::gold);
    bell.depth = .7;
    p.add(bell,
          blob({sharp(-.6, .22), at(-.52, .34), at(-.3, .44), sharp(-.16, .5), sharp(.16, .5), at(.3, .44),
                at(.52, .34), sharp(.6, .22)}),
          along(at(-.6, 0), at(.6, 0), {{0, mix(0xd8a050, far, haze)}, {.35, mix(0xffffff, far, haze)}, {1, mix(0x9a5420, far, haze)}}));
    for (const auto& [y, wide] : {std::pair{.235, .62}, {.27, .6}, {.475, .2}})
        p.add(gold, oval(at(0, y), wide * w, height * .011), gilt(0xfff0c0));
    // `x` runs from -.5 to .5 in five places; the limit of .6 lets the last one in. A niche rises
    // from .065 to .11 and so fits into the second step, which spans .055 to .115.
    for (double x = -.5; x < .6; x += .25) {  // niches between the steps
        const Point sill = at(x * 1.3, .065);
        p.mark(blob({LinePoint(sill + Point{-w * .06, 0}, true), LinePoint(sill + Point{-w * .05, -height * .03}),
                     LinePoint(sill + Point{0, -height * .045}), LinePoint(sill + Point{w * .05, -height * .03}), LinePoint(sill + Point{w * .06, 0}, true)}),
               mix(0x6a2c08, far, haze));
    }
    p.add(gold, facet({at(-.15, .5), at(-.02, 1), at(.02, 1), at(.15, .5)}), gilt(0xfff0c0));
    // The rings narrow together with the point but stay a little wider than it: at .53 a ring
    // reaches .187 where the point reaches about .142.
    for (double y = .53; y < .8; y += .045) {
        const double wide = lerp(.2, .07, (y - .5) / .3) * w;
        p.add(gold, oval({foot.x, foot.y - y * height}, wide, height * .012), gilt(0xffffff));
    }
}

void skyLantern(Layer& picture, Point at, double size) {
    // The glow goes straight onto the picture before the lantern is put there, so it lies behind
    // the paper.
    glowSpot(picture, at + Point{0, size * .3}, size * 3.4, {0xff8a2a, .38});
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 2));
    const auto node = [&](double x, double y) { return LinePoint{at.x + x * size, at.y + y * size}; };
    // With full ambient and little diffuse light, the paint itself sets the brightness. Its centre
    // is .7 below the middle, so the paper is palest near the flame and darkens towards the top.
    p.add({.depth = .3, .ambient = 1, .diffuse = .2, .gloss = .1, .rim = 0},
          blob({node(-.56, .9), node(-.8, -.2), node(-.56, -.9), node(0, -1.08), node(.56, -.9), node(.8, -.2),
                node(.56, .9), node(0, 1)}),
          around(at + Point{0, size * .7}, size * 1.9, {0xfffbe0, 0xffd06a, 0xf07a2a, 0xa83a1c}));
    p.canvas.put(picture, .96);
}

void lotus(Figure& p, Point heart, double size) {
    greenLeaf(p, heart + Point{0, size * .2}, heart + Point{-size * 1.7, size * .34}, size * .3, {0x06402c, 0x3cae70});
    greenLeaf(p, heart + Point{0, size * .2}, heart + Point{size * 1.7, size * .34}, size * .3, {0x06402c, 0x3cae70});
    // The petals come in pairs from the outside in, and the middle one is drawn last, on top. The
    // outer ones are shorter: .9 of the size at 1.25, against 1.05 at 0.
    for (double angle : {-1.25, 1.25, -.86, .86, -.44, .44, 0.})
        p.add(matter::petal,
              leaf(heart + Point{0, size * .2}, heart + dial(angle, size * (1.05 - .12 * std::abs(angle))), size * .23),
              along(heart, heart + dial(angle, size), {0xffc0dc, 0xff7ab4, 0xffe8f4}));
}

// A candle in folded banana leaves, which carries a wish down the river.
void candleBoat(Figure& p, Point at, double size) {
    // The candle's light in the river.
    p.smudge(oval(at + Point{0, size * 1.1}, size * .5, size * 1.2), {0xffc860, .6}, size * .2);
    // The leaves also go from the outside in; the yellow petals cover their roots, and the candle
    // stands in front of both.
    for (const double angle : {-1.4, 1.4, -1., 1., -.6, .6, -.2, .2})
        p.add(matter::leaf, leaf(at + Point{0, size * .3}, at + Point{0, size * .3} + dial(angle, size * 1.1), size * .26),
              along(at + Point{0, size * .3}, at + dial(angle, size), {0x1c8a3c, 0xb8f06a}));
    for (const double angle : {-.9, -.3, .3, .9}) p.add(matter::petal, leaf(at, at + dial(angle, size * .7), size * .2), 0xffc82a);
    candle(p, at, size * .8, size * .26);
}

}  // namespace

void lotusRiver(Layer& picture, Scene scene) {
    constexpr double bank = 392;
    sky(picture, {{0, 0x1c1460}, {bank / 1300, 0x6a3ca8}, {bank / 800, 0xf0688a}, {bank / 640, 0xffd88a}, {1, 0x0a4a3c}},
        {{480, bank - 50}, 0xffe0a0, .7}, {.colour = 0xc8689a, .amount = .35, .stretch = 4, .lowest = 340, .seed = 12});
    stars(picture, 300, 260);
    ridge(picture, {.y = bank - 14, .height = 40, .width = 150, .crest = 0x4a4c8a, .foot = 0x3a8a80, .seed = 4});
    sea(picture, {.horizon = bank,
                  .bottom = 640,
                  .far = 0x6ad8a0,
                  .near = 0x06503c,
                  .lamp = {480, bank - 62},
                  .light = 0xffc880,
                  .strength = .8});

    Figure town(picture, {0, 0, 960, 640});
    // The entries run from the haziest to the clearest, so nearer spires cover farther ones. The
    // first entry fixes the tuple's type, which is why its numbers need their decimal points.
    for (const auto& [x, height, haze] : {std::tuple{330., 96., .62},
                                          {640., 90., .62},
                                          {258., 150., .42},
                                          {716., 142., .42},
                                          {60., 170., .3},
                                          {742., 206., .12},
                                          {916., 196., .12},
                                          {832., 390., 0.}})  // the great spire
        spire(town, {x, bank + 4}, height, haze);
    shadow(picture, town.canvas, {0xffc860, .5}, {0, 0}, 9);
    Layer banks = picture;
    town.canvas.put(banks);
    SeededRandom random(6);
    // The gardens start 130 from the middle on both sides and leave the view between them open.
    for (const double side : {-1., 1.})  // gardens at the spires' feet
        for (double off = 130; off < 500; off += 22)
            foliage(banks, random, {480 + side * off, bank - 4}, 22, 8 + off * .02, 70, 3.4, 0x03302a, 0x2ca070, {480, 300});
    // Spires and gardens must be on `banks` by now to appear in the water. The mist and the sky
    // lanterns follow later and are not mirrored.
    reflect(banks, bank, .5, 7);
    banks.put(picture);
    mist(picture, bank - 42, bank + 28, 0xc0f0b8, .4);
    for (const auto& [x, y, size] : {std::tuple{84., 104., 34.},
                                     {212., 50., 20.},
                                     {300., 176., 9.},
                                     {190., 236., 13.},
                                     {936., 120., 30.},
                                     {716., 230., 38.},
                                     {668., 190., 9.},
                                     {784., 232., 12.},
                                     {390., 44., 7.},
                                     {596., 60., 8.},
                                     {30., 250., 14.},
                                     {934., 262., 15.}})
        skyLantern(picture, {x, y}, size);

    Figure flowers(picture, {0, 0, 960, 640});
    for (const auto& [x, y, size] : {std::tuple{230., 500., 30.},
                                     {742., 494., 32.},
                                     {52., 548., 62.},
                                     {796., 598., 56.},
                                     {916., 540., 66.}})
        lotus(flowers, {x, y}, size);
    // The sizes grow from 12 at y 440 to 30 at y 612, which makes the lower boats look nearer. The
    // table is used twice: for the boats and, after they are placed, for their light.
    constexpr std::tuple<Point, double> wishes[] = {{{386, 440}, 12}, {{566, 448}, 12}, {{690, 474}, 17}, {{286, 482}, 17}, {{470, 496}, 17}, {{620, 544}, 22},
                                                    {{340, 564}, 22}, {{704, 562}, 26}, {{476, 604}, 30}, {{268, 612}, 30}};
    for (const auto& [at, size] : wishes) candleBoat(flowers, at, size);
    place(picture, flowers.canvas, 5);
    // These glows must follow `place`, since they are meant to shine over the boats and flowers
    // and not behind them. A boat of size 30 lights a radius of 90.
    for (const auto& [at, size] : wishes) glowSpot(picture, at - Point{0, size}, size * 3, {0xff9a30, .8});
    motes(picture, 70, {0, 260}, {960, 600}, {0xffe09a, 0xff9ccc}, 4);
    finishPlace(picture, scene, 0x06291f);
    // The smaller elephant also moves left, from 150 to 92.
    const bool loading = scene == Scene::loading;  // during loading, the elephant stands left of the loading board
    wade(picture, greeter::templeElephant, Point{loading ? 92. : 150., 624}, loading ? .82 : 1.34, 0x1c1c48, {0xffe0a0, .7});
}

}  // namespace art
