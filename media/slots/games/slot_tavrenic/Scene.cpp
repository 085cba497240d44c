// The background of the reels: rice terraces, with a storm over the distant mountains. In free games the storm lies
// above the terraces.
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// A storm over the mountains: clouds with bright edges, lightning, and a slanting shower at the right.
static void thunderFront(Layer& scene) {
    for (const auto& [x, y, wide, seed] : {std::tuple{-20., 60., 190., 3}, {110., 26., 150., 7}, {230., 12., 120., 11}, {960., 30., 220., 5},
            {820., 10., 150., 9}}) {
        // Each cloud is laid twice with the same seed. The warm copy goes first, 9 to the right
        // and 12 up, and the blue one then covers it except for a glowing rim at the upper right.
        // In the other order the rim would lie over the cloud.
        vapour(scene, {.middle = {x + 9, y - 12}, .halfWidth = wide, .halfHeight = wide * .5, .lit = 0xffc860, .shaded = 0xd07030, .strength = .95,
                       .seed = seed});
        vapour(scene, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .5, .lit = 0x98b0e0, .shaded = 0x3c4c88, .strength = 1, .seed = seed});
    }
    SeededRandom random(8);
    // The curtain of rain has its own layer, because the blur must soften it without touching the
    // clouds. The streaks are drawn after the blur and stay sharp.
    Layer shower = scene.blank();
    painted(facet("800,60 990,60 940,240 700,240"), down(50, 240, {{0, {0x18243c, .8}}, {1, {0x485c78, .2}}}))(shower);
    blur(shower, 16);
    for (int i = 0; i < 260; i++) {
        const Point at{random.between(720, 990), random.between(40, 220)};
        drawn(curve({at, at + Point{-12, 34}}), {0xc0d8f0, random.between(.15, .5)}, 1.2)(shower);
    }
    shower.put(scene);
    const Line bolt{{70, 62, corner}, {56, 100, corner}, {68, 106, corner}, {44, 150, corner}, {58, 154, corner}, {38, 204, corner}};
    drawn(curve(bolt), {0xa0b8ff, .5}, 8)(scene);
    drawn(curve(bolt), 0xfffff0, 2.6)(scene);
    glowSpot(scene, {56, 110}, 110, {0x98a8ff, .5});
}

void sky(cairo_t* under, bool storm) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    art::sky(scene, storm ? Tones{0x06080e, 0x1c2634, 0x3c4a58, 0x3c4a58} : Tones{0x1c3868, 0x5888a8, 0xffd890, 0xffe8b8},
             {{480, 120}, storm ? 0xfff04c : 0xfff0c0, storm ? .2 : .8},
             {.colour = storm ? Colour(0x101620) : Colour(0xffe8c0), .amount = storm ? .8 : .25, .lowest = 190, .seed = 5});
    // The distant front is for the calm sky only; the stormy sky has dark cloud of amount .8
    // instead.
    if (!storm) thunderFront(scene);
    scene.put(under);
}

// A rice terrace: a bank of grass, and behind it water that mirrors the sky, with rows of seedlings.
static void terrace(Layer& scene, double y, double height, Colour grass, Colour water, int seed) {
    ridge(scene, {.y = y, .height = height, .width = 260, .crest = grass, .foot = grass * .42, .fade = 64, .roughness = .05, .seed = seed});
    // Grows as a terrace comes closer: valley() passes y from 165 to 455, which gives .05 to .95,
    // and so strips of water from 15.6 to 27.4 high.
    const double near = (y - 150) / 320, wide = 15 + 13 * near;
    // The shore must follow the crest of the ridge drawn above, so height, width, roughness and
    // seed repeat its values and only y is 10 lower. Change both together, or the water parts from
    // its bank. The colours stay empty, as this Ridge serves only for heightOf.
    const Ridge bank{.y = y + 10, .height = height, .width = 260, .crest = {}, .foot = {}, .fade = 0, .roughness = .05, .seed = seed};
    Line shore, lip;
    for (double x = -20; x <= 980; x += 20) {
        shore.push_back({x, heightOf(bank, x)});
        lip.push_back({x, heightOf(bank, x) + wide});
    }
    Line pool = shore;
    // Backwards, so that the outline runs out along the shore and home along the lip; in forward
    // order it would cross itself.
    pool.insert(pool.end(), lip.rbegin(), lip.rend());
    painted(blob(pool), along({0, 0}, {960, 0}, {{0, mix(water, white, .35)}, {.12, water}, {.3, water * .8}, {.7, water * .8}, {.86, water},
                                                 {1, mix(water, white, .5)}}))(scene);
    drawn(curve(shore), alpha(grass * .35, .75), 3)(scene);  // the reflection of the bank behind the water
    SeededRandom random(seed);
    const int rows = 2 + int(near * 2);
    for (int row = 0; row < rows; row++)
        for (double x = random.between(-6, 0); x < 966; x += 20 + 9 * near) {
            // The fraction of the strip stays below 1, which keeps the plants behind the lip: with
            // 2 rows it is .375 and .79, with 3 rows .26, .56 and .85.
            const Point foot{x, heightOf(bank, x) + wide * (row + .9) / (rows + .4)};
            const double high = 3 + 4 * near;
            drawn(together({curve({foot, foot + Point{-2.4, -high}}), curve({foot, foot + Point{.4, -high * 1.2}}),
                            curve({foot, foot + Point{3, -high * .9}})}),
                  mix(grass * .8, 0xc8f060, random.between(.1, .5)), 1.2 + near * .5)(scene);
        }
    // The lip goes last and covers the front edge of the water. The paler stroke is narrower and 2
    // higher, so that a dark edge remains below it.
    drawn(curve(lip), grass * .5, 8 + 4 * near)(scene);
    drawn(moved(curve(lip), {0, -2}), mix(grass, 0xe0ff80, .5), 4.4 + 2 * near)(scene);
}

// `foot` is the middle of the base and `size` is half the width of the roof, so 26 gives a hut 52
// wide and 34 high. The walls reach up to .6 and the eaves come down to .5, so no gap shows
// between them.
static void hut(Figure& figure, Point foot, double size) {
    const auto at = [&](double x, double y, bool sharp = true) { return LinePoint(foot + Point{x, y} * size, sharp); };
    figure.add(matter::wood, facet({at(-.6, 0), at(-.6, -.6), at(.6, -.6), at(.6, 0)}), 0x9c6438,
               painted(plate(foot.x - size * .14, foot.y - size * .44, size * .28, size * .44), 0xffd870));
    figure.add(matter::fur, blob({at(-1, -.5), at(-.5, -1, false), at(0, -1.3), at(.5, -1, false), at(1, -.5), at(0, -.42, false)}),
               down(foot.y - size * 1.3, foot.y - size * .4, {0xf0d080, 0x986020}));
}

// The platform on which a drummer stands.
static void stand(Figure& figure, double left, double right) {
    constexpr double top = 414;
    for (const double x : {left + 14, right - 14}) figure.add(matter::wood, plate(x - 6, top + 8, 12, 170, 2), 0x7c4a24);
    figure.add(matter::cloth, blob({{left + 2, top + 10, corner}, {right - 2, top + 10, corner}, {right - 6, top + 36, corner},
        {(left + right) / 2, top + 48}, {left + 6, top + 36, corner}}), 0xc02c38,
        drawn(curve({{left + 6, top + 33}, {(left + right) / 2, top + 44}, {right - 6, top + 33}}), 0xffd060, 2.4));
    figure.add(matter::wood, plate(left, top, right - left, 14, 4), 0xc08848, drawn(curve({{left, top + 8}, {right, top + 8}}), {0x5c3010, .6}, 1.4));
}

void valley(cairo_t* under, bool storm) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Colour water = storm ? 0x5c7ca8 : 0x78c4f0, dim = storm ? Colour(0x283440) : Colour(0xffffff);
    // In a storm a colour is mixed with the slate of `dim`; in calm weather it passes unchanged.
    // The water does not go through here, as it has a tone for either case.
    const auto lit = [&](Colour colour) { return storm ? mix(colour, dim, .55) : colour; };
    ridge(scene, {.y = 118, .height = 66, .width = 110, .crest = lit(0x4c6488), .foot = lit(0xe8c898), .fade = 90, .roughness = .5, .seed = 3});
    mist(scene, 110, 176, lit(0xffe8c0), .6);
    ridge(scene, {.y = 150, .height = 40, .width = 150, .crest = lit(0x3c7868), .foot = lit(0xc8d8a0), .fade = 80, .roughness = .4, .seed = 8});
    mist(scene, 140, 200, lit(0xfff0d0), .4);
    const Colour greens[] = {0xa4d058, 0x80c040, 0x5ca838, 0x449434, 0x347c30, 0x28642c};
    // From far to near, so that each terrace covers the lower part of the one before. The bound of
    // 6 must match the number of greens. The seeds differ to give each bank its own outline.
    for (int i = 0; i < 6; i++) terrace(scene, 165 + i * 58, 17 + i * 3, lit(greens[i]), water, 4 + i * 3);
    Figure huts(scene);
    hut(huts, {64, 206}, 26);
    hut(huts, {904, 232}, 30);
    stand(huts, -12, 112);
    stand(huts, 862, 972);
    place(scene, huts.canvas, 3);
    scene.put(under);
}

void scene(cairo_t* under, bool storm) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, storm);
    valley(scene, storm);
    // The grading must work on sky and valley together, so both are gathered on one layer first.
    grade(scene, .14, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_tavrenic
