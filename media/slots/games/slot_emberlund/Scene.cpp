// The background of the reels: roofs under an orange moon, among glowing maples.
#include "media/parts/Maple.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

// Draws a house with `high` as its measure: posts, windows and tiles are fractions of it, so a
// wider house gets more of them, not larger ones. The colours of roof and wall are derived from
// `tiles`.
void house(Figure& figure, double left, double right, double top, double high, Colour tiles) {
    const double eaves = top + high;
    // The wall starts 4 above the eaves, under the roof that is drawn later, so no gap shows
    // between them.
    const Area wall{left + 8, eaves - 4, right - left - 16, high * 2};
    figure.mark(painted(plate(wall), down(eaves, eaves + high * 1.4, {{0, tiles * .2}, {1, mix(tiles, 0xc86838, .3) * .6}}),
                        [&](cairo_t* c) {
                            for (double x = left + high * .3; x < right; x += high * 1.5) painted(plate(x, eaves, high * .09, high * 2),
                                    alpha(tiles * .12, .85))(c);
                            painted(plate(left, eaves + high * .86, right - left, high * .08), alpha(tiles * .12, .85))(c);
                        }));
    // Windows and posts have the same step of 1.5. A post covers .3 to .39 and a window .5 to 1.3,
    // so they do not meet. The limit keeps the last window at least .4 from the right end.
    for (double x = left + high * .5; x < right - high * 1.2; x += high * 1.5) {
        const Area window{x, eaves + high * .22, high * .8, high * .5};
        // The lattice is made of the outlines of two oversized plates. The sides of the first give
        // the two upright bars, and the top edge of the second the crossbar; their other edges lie
        // far outside the window.
        figure.mark(painted(plate(window), around(window.middle(), high * .6, {0xffd888, 0xd86820}),
                            drawn(together({plate(x + window.w / 3, 0, window.w / 3, 900), plate(0, window.middle().y, 2000, 900)}), 0x28100c, high * .035)));
    }
    figure.add(matter::stone, blob({{left + high * .4, top, corner}, {right - high * .4, top, corner},
                                    {right - high * .1, top + high * .55}, {right + high * .4, eaves - high * .3, corner},
                                    {right, eaves, corner}, {left, eaves, corner}, {left - high * .4, eaves - high * .3, corner},
                                    {left + high * .1, top + high * .55}}),
               down(top, eaves, {{0, mix(tiles, 0xff8040, .25)}, {1, tiles * .6}}), [&](cairo_t* c) {
                   // The lines lean outward by .04 of their distance from the middle: 100 units
                   // out, the foot is 4 farther than the top. They start and end beyond the roof,
                   // to fill its flared corners.
                   for (double x = left - high; x < right + high; x += high * .24)
                       drawn(curve({{x, top}, {x + (x - (left + right) / 2) * .04, eaves}}), alpha(tiles * .3, .8), high * .06)(c);
               });
    figure.add(matter::horn, wire({{left + high * .3, top}, {right - high * .3, top}}, high * .17), tiles * 1.2);
}

static void sleepingTown(Layer& scene, bool aglow) {
    constexpr Point moon{740, 70};
    // The lower edge of the sky, and the base from which ridge, houses and mist are measured.
    constexpr double horizon = 300;
    sky(scene, aglow ? Tones{0x300818, 0x901c1c, 0xff7828, 0xffb050} : Tones{0x100c28, 0x341c4c, 0x983c40, 0xe87038}, {moon, 0xff8030, .7},
        {.colour = 0x582c50, .amount = .35, .stretch = 6, .lowest = horizon});
    stars(scene, 120, horizon * .7);
    fullMoon(scene, moon, 78, 0xffc070, 0xf07830);
    ridge(scene, {.y = horizon - 30, .height = 50, .crest = 0x381c3c, .foot = 0x883c40, .seed = 5});
    Figure far(scene);
    // i * 7 % 3 * 14 gives 0, 14, 28, 0 and so on, so neighbours stand at different heights. The
    // houses are 104 wide and 128 apart.
    for (int i = 0; i < 8; i++) house(far, i * 128. - 20, i * 128. + 84, horizon + i * 7 % 3 * 14, 26, 0x483458);
    far.canvas.put(scene);
    mist(scene, horizon, horizon + 110, 0xc86048, .4);
}

void mapleBoughs(Layer& scene, bool aglow) {
    Figure boughs(scene);
    // The seed is fixed, so the leaves hang in the same places each time the scene is drawn.
    SeededRandom random(5);
    for (double side : {-1., 1.}) {
        boughs.add(matter::wood, strand({{480 + side * 490, 190}, {480 + side * 440, 80}, {480 + side * 300, 16}}, 18, 3), 0x28140c);
        for (int i = 0; i < (aglow ? 70 : 22); i++) {
            // The square of `out` lets leaves hang low at the sides and keeps them high toward the
            // middle. Halfway out, they reach at most 42 of the 170. None comes nearer to the
            // centre line than 300.
            const double out = random.between(0, 1), y = random.between(0, aglow ? 520 : 170) * out * out;
            boughs.mark(mapleLeaf({480 + side * (300 + 180 * out), y}, 11 + i % 9, i),
                        toneAt(aglow ? Tones{0xffe050, 0xff7018, 0xf02818} : Tones{0xc83818, 0x681018}, i % 7 / 6.));
        }
    }
    // Added instead of painted over, the shadow brightens what is behind it and becomes a glow. It
    // goes in before the boughs, so the leaves stay sharp on top.
    if (aglow) shadow(scene, boughs.canvas, {0xff8020, .9}, {0, 0}, 12, 1.3, CAIRO_OPERATOR_ADD);
    place(scene, boughs.canvas, 2);
}

// Paints the reel background in one of two moods. The houses, ninjas, cat and lanterns gather in
// `near`, which is placed after the boughs and so stands before the leaves.
void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sleepingTown(scene, freeGames);
    Figure near(scene);
    for (double left : {-90., 850.})
        for (int storey = 0; storey < 3; storey++) house(near, left + 24 - storey * 12, left + 176 + storey * 12, 220. + storey * 104, 52, 0x5c6898);
    house(near, 200, 760, 470, 70, 0x444c70);
    // Two ninjas on the roof over the reels, and a cat among the lanterns.
    const auto ninja = [&](auto& pose, const Hue& suit, Colour scarf, Point at, double size) {
        near.stamp(placed([&](cairo_t* c) {
            drawnSymbol(c, [&](Figure& runner, double) {
                pose(runner, suit, scarf, 0);
                runner.outline({0xff9050, .8});
            }).put(c);
        }, at, size, std::abs(size)));
    };
    if (!freeGames) {
        ninja(crouchingNinja, {0xa0b8ff, 0x3858c8, 0x10206c}, 0xffd040, {126, -12}, .54);
        ninja(throwingNinja, {0xffffff, 0xd0d4e8, 0x686c98}, 0x2868e8, {834, -12}, -.54);
    }
    // The cat is drawn at its own coordinates and then moved. Body, rim light and eyes all need
    // this offset.
    const Point cat{4, 104};
    near.add(matter::fur, moved(together({blob("906,222 | 902,196 908,178 920,174 932,180 940,200 940,222 |"), oval({916, 168}, 13, 11),
                                          facet("904,163 905,149 913,158"), facet("918,157 926,148 928,162"),
                                          strand("938,216 954,206 952,186 944,180", 7, 3)}), cat), 0x181420,
             drawn(moved(curve("903,196 908,178 905,162"), cat), {0xff9050, .8}, 2.4));
    for (const double x : {911., 921.}) near.mark(oval(Point{x, 168} + cat, 2.6, 3.2), 0xffe050);
    for (const Point at : Line("34,120 34,330 34,434 926,120 926,434")) {
        // The glow goes straight into the scene, while the lantern waits in `near`. So the light
        // ends up behind the houses and lanterns.
        glowSpot(scene, at, 60, {0xff8030, .7});
        near.add(matter::cloth, wire({at - Point{0, 34}, at}, 2), 0x28100c);
        near.add(matter::paper, oval(at, 15, 18), around(at, 19, {0xfffbd8, 0xffb850, 0xe84818}), drawn(rungs({at - Point{0, 18}, at + Point{0, 18}}, 32, 32,
                                                                                                              6), {0x901808, .5}, 1.2));
        near.add(matter::cast(metal::gold), together({plate(at.x - 7, at.y - 21, 14, 5, 2), plate(at.x - 7, at.y + 16, 14, 5, 2),
                                                      wire({at + Point{0, 20}, at + Point{0, 32}}, 3)}));
    }
    mapleBoughs(scene, freeGames);
    place(scene, near.canvas, 3);
    motes(scene, freeGames ? 150 : 50, {0, 20}, {960, 540}, {0xff8030, 0xffc860}, 3);
    grade(scene, .2, 1.2, .08);
    scene.put(under);
}

// Draws the left door. The moon is centred on the right edge, so half of it shows, and the
// mirrored door supplies the other half.
void paperDoor(cairo_t* c, Size size) {
    const Point seam{size.w, size.h / 2};
    filled(around(seam, size.w * 1.3, {0xfff0c8, 0xf0b868, 0xa85828}))(c);
    painted(disc(seam, 170), around(seam, 170, {0xff8028, 0xe03418}))(c);
    SeededRandom random(2);
    // The product i * 53 % 300 scatters the leaves from 20 to 319 across, and no two of the 24
    // share a place, as 53 and 300 have no common factor.
    for (int i = 0; i < 24; i++) painted(mapleLeaf({i * 53 % 300 + 20., random.between(20, size.h - 20)}, 14 + i % 12, i), {0xb82c14, .6})(c);
    Figure wood(c, size);
    std::vector<Shape> bars;
    for (double x = 96; x < size.w; x += 96) bars.push_back(plate(x - 4, 0, 8, size.h));
    for (double y = 95; y < size.h; y += 95) bars.push_back(plate(0, y - 4, size.w, 8));
    wood.add(matter::lacquer(2), together(bars), 0x582414);
    // The line is centred on the edge of the door, so 22 of its 44 units lie inside.
    wood.add(matter::lacquer(5), drawn(plate(0, 0, size.w, size.h), 0x38140c, 44));
    wood.add(matter::forged(metal::gold, 4), ring(seam - Point{52, 0}, 24, 15));
    place(c, wood.canvas, 3);
}

}  // namespace art::slot_emberlund
