// The meadow in spring, under the first snow, and with all four seasons side by side.
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

static void meadowTree(Layer& scene, Season season, Point foot, double size) {
    constexpr std::uint32_t crowns[][2] = {{0xe060a0, 0xffe0f0}, {0x14602c, 0x88d848}, {0xb02c0c, 0xffb830}, {0x90b0e0, 0xffffff}};
    Figure tree(scene, {foot.x - size, foot.y - size * 1.3, size * 2, size * 1.4});
    for (double lean : {-.5, .45, 0.}) tree.add(matter::wood, strand({foot, foot - Point{0, size * .4}, foot + dial(lean, size)}, size * .14, 3), 0x5a3820);
    for (double side : {-1., .15, 1.})
        tree.add(matter::wood, strand({foot - Point{0, size * .14}, foot - Point{-side * size * .05, size * .02}, foot + Point{side * size * .17, size * .03}},
                                       size * .1, 2), 0x5a3820);
    contactShade(foot + Point{0, size * .02}, size * .34, size * .05, {0x10241c, .7})(scene);
    tree.canvas.put(scene);
    Dice random(int(foot.x) + 5);
    const Hue ground = season == Season::winter ? Hue{0xffffff, 0xe4f0ff, 0xa8c0f0} : hueOf(season);
    for (int i = 0; i < 34; i++) {  // grass, or snow, that hides where the roots go
        const Point blade = foot + Point{random.between(-.2, .2) * size, random.between(.02, .055) * size};
        painted(leaf(blade, blade + Point{random.between(-.02, .02), -random.between(.03, .075)} * size, size * .009),
                mix(ground.deep, ground.light, random.between(.3, .75)))(scene);
    }
    const auto [dark, light] = crowns[int(season)];
    for (double lean : {-.45, .45, 0.})
        foliage(scene, random, foot + dial(lean, size * .88), size * .36, size * .27, season == Season::winter ? 110 : 520, size * .055, dark, light, {480, 0});
}

static void meadow(Layer& scene, Season season, double horizon) {
    const bool snow = season == Season::winter;
    const Hue ground = snow ? Hue{0xffffff, 0xd0e4fc, 0x88a8e0} : hueOf(season);
    sky(scene, snow ? Tones{0x28387c, 0x8090d0, 0xf8d0d0, 0xf8d0d0} : Tones{0x2878e0, 0x78c8ff, 0xf0fcff, 0xf0fcff},
        {{480, 60}, 0xfff4d0, .5}, {.colour = white, .amount = .45, .lowest = horizon});
    ridge(scene, {.y = horizon - 14, .height = 34, .width = 200, .crest = mix(ground.deep, 0x88b0e0, .6), .foot = 0xd0e8f8, .seed = 4});
    for (int i = 0; i < 3; i++)
        ridge(scene, {.y = horizon + 16 + i * (sceneHeight - horizon) / 3.4, .height = 18, .width = 300,
                      .crest = mix(ground.light, ground.body, .4), .foot = mix(ground.body, ground.deep, .45), .fade = 150, .roughness = 0, .seed = 7 + i});
    const Ground cover{.horizon = horizon + 4, .bottom = sceneHeight, .light = mix(ground.light, white, .3), .shade = ground.deep};
    clipped(plate(0, horizon + 26, sceneWidth, sceneHeight), snow ? sand(cover) : turf(cover))(scene);
    if (snow) return motes(scene, 340, {0, 0}, {sceneWidth, sceneHeight}, {white}, 4);
    grass(scene, {.blades = 900, .y = 580, .rise = 30, .shortest = 20, .longest = 60, .tip = ground.light, .foot = ground.deep});
    Figure strewn(scene);
    Dice random(3);
    for (int i = 0; i < 70; i++) {
        const double near = random.between(0, 1), x = random.between(0, sceneWidth);
        emblemOf(strewn, season, {x, lerp(horizon + 50, 560, near)}, 4 + 6 * near, random.between(-.6, .6));
    }
    place(scene, strewn.canvas, 1);
}

void scene(cairo_t* under, bool freeGames) {
    const Season season = freeGames ? Season::winter : Season::spring;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    meadow(scene, season, 300);
    for (double x : {24., 936.}) meadowTree(scene, season, {x, 400}, 290);
    grade(scene, .2, 1.05, .22);
    scene.put(under);
}

void yearsMeadow(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    for (int i = 0; i < 4; i++) {
        Layer quarter = scene.blank();
        meadow(quarter, Season(i), 210);
        meadowTree(quarter, Season(i), {120. + 240 * i, 246}, 128);
        if (i > 0) fade(quarter, filled(along({240. * i - 34, 0}, {240. * i + 34, 0}, {{0, {0xffffff, 0}}, {1, white}})));
        quarter.put(scene);
    }
    grade(scene, .2, 1.05, .28);
    scene.put(under);
}

}  // namespace art::slot_yennavor
