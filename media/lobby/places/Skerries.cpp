#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Faces.h"
#include "media/parts/Scenery.h"

namespace art {

namespace skerries {

constexpr Point glow{420, 200};
constexpr double horizon = 340;

void northernLights(Layer& picture) {
    Layer veil = picture.blank();
    perPixel(veil, [](double x, double y) {
        const double above = 190 + 46 * std::sin(x / 130) - x * .1 + 30 * noise(x / 70, 1) - y;
        const double strength = smooth(-14, 8, above) * std::exp(-std::max(0., above) / 90) * (.45 + .55 * noise(x / 9, y / 260, 4));
        return alpha(mix(mix(0x6affb0, 0x4ab8ff, smooth(0, 70, above)), 0xff7ae0, smooth(60, 170, above)), std::min(1., 1.1 * strength) * smooth(1000, 700, x));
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

// A seal comes up at arm's length; the northern lights stand in its eyes.
void nosy(Layer& picture, Point face) {
    constexpr Matter wet{.depth = .8, .ambient = .66, .gloss = .6, .focus = 14, .rim = 1};
    constexpr Hue coat{0xffffff, 0xb8c8dc, 0x3c4c78};
    const auto at = [&](double x, double y) { return Node(face + Point{x, y}); };
    Layer whole = picture.blank();
    Figure p(whole, extentOf(whole));
    Clay(p).mass(oval(at(0, 104), 92, 76), .8).finish(wet, filled(lit(at(-10, 70), 120, coat)));
    for (const double side : {-1., 1.})
        p.add(wet, blob({at(side * 66, 62), at(side * 88, 34), at(side * 104, 38), at(side * 101, 64), at(side * 78, 92)}), lit(at(side * 92, 48), 44, coat));
    Clay(p).mass(oval(face, 90, 76), .8).mass(oval(at(-26, 28), 37, 29), .9).mass(oval(at(26, 28), 37, 29), .9)
        .finish(wet, all({filled(lit(face - Point{10, 10}, 120, coat)), dab(at(0, 34), 70, 36, {0xffffff, .9})}));
    for (const double side : {-1., 1.}) {
        const Point eye = at(side * 44, -12);
        p.smudge(oval(at(side * 66, 22), 13, 9), {0xff8a9a, .55}, 4);
        p.mark(painted(disc(eye, 24), around(eye - Point{0, 6}, 30, {0x0a0814, 0x14101c, 0x3a2c3c}), [&](cairo_t* c) {
            drawn(curve({eye + Point{-17, 9}, eye + Point{-6, 15}, eye + Point{6, 13}, eye + Point{17, 7}}), {0x5affb0, .5}, 2.2)(c);
        }));
        p.mark(disc(eye + Point{-8, -10}, 7.4), white);
        p.mark(disc(eye + Point{8, -2}, 3), {0xffffff, .8});
        for (const double fall : {-12., 6., 24.}) {
            const Point root = at(side * 32, 28), tip = at(side * 84, 26 + fall * .7);
            p.mark(drawn(curve({root, between(root, tip, .5) - Point{0, 4}, tip}), {0x5a6890, .7}, 1.8));
        }
        for (const auto& [x, y] : {std::pair{20., 24.}, {31., 32.}, {20., 38.}}) p.mark(disc(at(side * x, y), 2), 0x3c4c68);
    }
    p.add(matter::wax, blob({at(-17, 2), at(0, -2), at(17, 2), at(9, 15), at(0, 19), at(-9, 15)}), lit(at(-4, 4), 20, {0x9a9ab8, 0x2a2438, 0x08060c}));
    p.mark(drawn(together({curve({at(0, 19), at(-4, 34), at(-20, 42), at(-36, 34)}), curve({at(0, 19), at(4, 34), at(20, 42), at(36, 34)})}), 0x1c1c34, 3.4));
    p.outline({0x081430, .8}, 1.2);
    standInLight(p.canvas, -1, {0x8affc0, .95}, {0x0a1848, .6}, 4);
    p.canvas.put(whole);
    const double water = face.y + 92;
    fade(whole, painted(plate(0, 0, 960, 640), down(water - 8, water + 34, {{0, white}, {1, {0xffffff, 0}}})));
    shadow(picture, whole, {0x04102c, .7}, {0, 6}, 12);
    whole.put(picture);
    for (int i = 0; i < 7; ++i)  // its rings run under the form
        drawn(oval({face.x, water + 14. + i * 3}, 116 + i * i * 8. + i * 18, 12 + i * 7.), {i % 2 ? 0x6affb8u : 0xd8f4ffu, .75 - i * .09},
                3.4 - i * .3)(picture);
}

}  // namespace skerries

void moonlitSkerries(Layer& picture, Scene scene) {
    using skerries::glow, skerries::horizon, skerries::rock;
    sky(picture, {{0, 0x050a2c}, {.28, 0x0c2460}, {.5, 0x1c6a80}, {1, 0x0c2c50}}, {glow, 0x5affb0, .3},
        {.colour = 0x3c6a98, .amount = .15, .stretch = 6, .lowest = 320, .seed = 6});
    stars(picture, 190, 300);
    skerries::northernLights(picture);
    ridge(picture, {.y = horizon - 6, .height = 46, .width = 130, .crest = 0x14285c, .foot = 0x1c4a70, .roughness = .35, .seed = 12});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0x1c6a80, .near = 0x051838, .lamp = {260, 250}, .light = 0x6affb0, .strength = .9});
    rock(picture, {70, 400}, 110, 34, 7, .45);
    mist(picture, 330, 400, 0x6ac0b8, .25);
    rock(picture, {60, 566}, 190, 84, 4, 0);
    motes(picture, 40, {0, 300}, {960, 620}, {0x8affd0, 0xc8f0ff}, 3);
    settle(picture, scene, 0x0c1c34);
    skerries::nosy(picture, {850, 478});
}

}  // namespace art
