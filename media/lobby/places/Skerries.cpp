#include "media/lobby/places/places.h"
#include "media/paint/Clay.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"

namespace art {

namespace skerries {

constexpr Point moon{812, 138};
constexpr double horizon = 340;

void northernLights(Layer& picture) {
    Layer veil = picture.blank();
    perPixel(veil, [](double x, double y) {
        const double above = 190 + 46 * std::sin(x / 130) - x * .1 + 30 * noise(x / 70, 1) - y;
        const double strength = smooth(-14, 8, above) * std::exp(-std::max(0., above) / 90) * (.45 + .55 * noise(x / 9, y / 260, 4));
        return alpha(mix(mix(0x6affb0, 0x4ab8ff, smooth(0, 70, above)), 0xff7ae0, smooth(60, 170, above)), std::min(1., 1.1 * strength) * smooth(800, 520, x));
    });
    veil.put(picture);
}

// Worn smooth by the ice.
void rock(Layer& picture, Point middle, double half, double height, int seed, double haze) {
    Line outline{{middle.x - half, middle.y, corner}};
    for (double way = -.85; way < .9; way += .17)
        outline.push_back({middle.x + way * half, middle.y - height * std::pow(1 - way * way, .45) * (.8 + .3 * noise(way * 3 + 9, seed))});
    outline.insert(outline.end(), {{middle.x + half, middle.y, corner}, {middle.x, middle.y + height * .16}});
    painted(oval(middle + Point{0, height * .25}, half * 1.02, height * .34), {0x06121c, .5})(picture);
    for (const double wide : {1.04, 1.14})
        drawn(oval(middle + Point{0, height * .05}, half * wide, height * .22 * wide * wide), {0xe0f4ff, .9 - wide * .55}, half * .009)(picture);
    Layer stone = picture.blank();
    painted(blob(outline), down(middle.y - height, middle.y, {{0, mix(0x6a8496, 0x5a849c, haze)}, {1, mix(0x14222e, 0x3a607a, haze)}}))(stone);
    carve(stone, {.width = half * .3, .ledge = height * .4, .light = 0xc8dce8, .shade = 0x0a141e, .strength = .4 * (1 - haze), .seed = seed});
    innerShadow(stone, {0xffe9b0, .6 * (1 - haze)}, {-1.5, 2.5}, 1.5);
    stone.put(picture);
}

// It lies on its belly, 200 units long, and looks at the player.
void seal(cairo_t* c, Colour back, Colour belly) {
    Figure p(c, {-130, -130, 260, 150});
    const Matter wet{.depth = .8, .ambient = .66, .gloss = .4, .focus = 14, .rim = .9};
    p.add(wet, blob("-84,-24 | -102,-52 -118,-58 | -112,-40 -104,-30 | -122,-26 | -104,-12 -84,-12"), back);
    Clay(p)
        .mass(blob("-92,-24 -50,-46 0,-58 30,-78 66,-76 80,-40 62,-4 0,3 -56,-4"))
        .mass(oval({54, -84}, 31, 27))
        .swell(oval({58, -74}, 15, 10), 5)
        .crease(drawn(curve("30,-58 52,-52 74,-56"), white, 1.6), 1.4)
        .finish(wet, all({filled(along({-10, -80}, {30, 10}, {{0, back}, {1, belly}})), painted(disc({58, -72}, 22), fading({58, -72}, 22, belly)),
                          spots(60, {-90, -60}, {30, -10}, 1, 3, alpha(back * .5, .6))}));
    p.add(wet, blob("22,-30 36,-26 36,-8 46,4 | 22,6 12,-8"), back);
    for (const double x : {44., 70.}) {
        p.add(matter::glass, oval({x, -89}, 7, 8), 0x0a0c14);
        p.mark(disc({x + 2, -92.4}, 2.6), white);
        p.mark(disc({x - 2, -86}, 1.2), 0x8ac8ff);
    }
    p.add(matter::wax, blob("52,-81 58,-82 64,-81 | 58,-74 |"), 0x1c1c28);
    p.mark(drawn(curve("49,-70 54,-68 58,-73 | 62,-68 67,-70"), 0x1c1c28, 1.2));
    for (const double x : {38., 78.}) p.smudge(oval({x, -74}, 6, 3.6), {0xff8a8a, .6}, 1.6);
    p.smudge(oval({40, -102}, 11, 5, -.4), {0xffffff, .85}, 1.4);  // wet
    p.smudge(oval({-10, -52}, 30, 5, -.28), {0xffffff, .5}, 2.2);
    for (const double side : {-1., 1.})
        for (const double fall : {-4., 2., 8.})
            p.mark(drawn(curve({{58 + side * 9, -73}, {58 + side * 21, -74 + fall * .4}, {58 + side * 33, -72 + fall}}), {0xffffff, .8}, .7));
    place(c, p.canvas, 4);
}

}  // namespace skerries

void moonlitSkerries(Layer& picture, Scene scene) {
    using skerries::horizon, skerries::moon, skerries::rock;
    sky(picture, {{0, 0x141858}, {.28, 0x2450a0}, {.5, 0x6ac8d8}, {1, 0x6f9db3}}, {moon, 0xffe9b0, .5},
        {.colour = 0xa8c4d8, .amount = .22, .stretch = 6, .lowest = 320, .seed = 6});
    stars(picture, 170, 280);
    skerries::northernLights(picture);
    fullMoon(picture, moon, 56, 0xfff6d8, 0xe0cc9a);
    ridge(picture, {.y = horizon - 6, .height = 46, .width = 130, .crest = 0x3a5a98, .foot = 0x7ab0c8, .roughness = .35, .seed = 12});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0x7ad0d0, .near = 0x124a78, .lamp = moon, .light = 0xffe9b0});
    rock(picture, {250, 368}, 90, 20, 2, .7);
    rock(picture, {610, 374}, 70, 16, 5, .65);
    rock(picture, {70, 400}, 110, 34, 7, .45);
    rock(picture, {900, 412}, 90, 28, 3, .4);
    placed([](cairo_t* c) { skerries::seal(c, 0x4a647c, 0x8aa4b8); }, {84, 372}, .32)(picture);
    mist(picture, 330, 430, 0xc8e0ec, .35);

    rock(picture, {96, 560}, 190, 92, 4, 0);
    rock(picture, {870, 580}, 170, 74, 9, 0);
    if (scene != Scene::lobby) {  // tiles would hide their faces
        placed([](cairo_t* c) { skerries::seal(c, 0x4a6a90, 0xe8f0f4); }, {118, 492}, 1.08)(picture);
        placed([](cairo_t* c) { skerries::seal(c, 0xb87850, 0xffe8cc); }, {872, 524}, -.94, .94)(picture);
        placed([](cairo_t* c) { skerries::seal(c, 0xf0f0f4, 0xffffff); }, {790, 574}, .56)(picture);
    }
    motes(picture, 40, {0, 300}, {960, 620}, {0xffe9b0, 0xc8f0ff}, 3);
    settle(picture, scene, 0x1b3140);
}

}  // namespace art
