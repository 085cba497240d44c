#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Skerries.h"
#include "media/lobby/places/places.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Scenery.h"

namespace art {

namespace skerries {

constexpr Point moon{812, 138};
constexpr double horizon = 340;

}  // namespace skerries

void northernLights(Layer& picture, double foot, double ends) {
    Layer veil = picture.blank();
    perPixel(veil, [=](double x, double y) {
        const double above = foot + 46 * std::sin(x / 130) - x * .1 + 30 * noise(x / 70, 1) - y;
        const double strength = smooth(-14, 8, above) * std::exp(-std::max(0., above) / 90) * (.45 + .55 * noise(x / 9, y / 260, 4));
        return alpha(mix(mix(0x6affb0, 0x4ab8ff, smooth(0, 70, above)), 0xff7ae0, smooth(60, 170, above)), std::min(1., 1.1 * strength) * smooth(ends, ends - 280, x));
    });
    veil.put(picture);
}

namespace skerries {

// A rock that the ice has worn smooth.
void rock(Layer& picture, Point middle, double half, double height, int seed, double haze) {
    Line outline{{middle.x - half, middle.y, corner}};
    for (double across = -.85; across < .9; across += .17)
        outline.push_back({middle.x + across * half, middle.y - height * std::pow(1 - across * across, .45) * (.8 + .3 * noise(across * 3 + 9, seed))});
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

}  // namespace skerries

void moonlitSkerries(Layer& picture, Scene scene) {
    using skerries::horizon, skerries::moon, skerries::rock;
    sky(picture, {{0, 0x141858}, {.28, 0x2450a0}, {.5, 0x6ac8d8}, {1, 0x6f9db3}}, {moon, 0xffe9b0, .5},
        {.colour = 0xa8c4d8, .amount = .22, .stretch = 6, .lowest = 320, .seed = 6});
    stars(picture, 170, 280);
    northernLights(picture, 190, 800);
    fullMoon(picture, moon, 56, 0xfff6d8, 0xe0cc9a);
    ridge(picture, {.y = horizon - 6, .height = 46, .width = 130, .crest = 0x3a5a98, .foot = 0x7ab0c8, .roughness = .35, .seed = 12});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0x7ad0d0, .near = 0x124a78, .lamp = moon, .light = 0xffe9b0});
    for (int i = 0; i < 26; ++i)  // the northern lights' reflection on the water
        placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {i % 3 ? 0x4affa0u : 0x4ac8ffu, .3}))), {i * 27. - 20, 400. + i * 53 % 170}, 13 + i % 4 * 5,
               70)(picture);
    rock(picture, {250, 368}, 90, 20, 2, .7);
    rock(picture, {610, 374}, 70, 16, 5, .65);
    rock(picture, {70, 400}, 110, 34, 7, .45);
    if (scene != Scene::login) rock(picture, {900, 412}, 90, 28, 3, .4);
    mist(picture, 330, 430, 0xc8e0ec, .35);

    const auto seal = [&](greeter::DrawHero& who, Point foot, double zoom) { putHero(picture, who, foot, zoom, 0x122c60, {0x8affd0, .6}); };
    if (scene == Scene::loading) {  // during loading, rocks and animals must lie below the loading board
        rock(picture, {90, 634}, 190, 96, 4, 0);
        seal(greeter::whale, {300, 474}, -.74);
    } else {
        seal(greeter::whale, {830, 410}, .78);
    }
    rock(picture, {846, 634}, 232, 84, 9, 0);
    motes(picture, 40, {0, 300}, {960, 620}, {0xffe9b0, 0xc8f0ff}, 3);
    finishPlace(picture, scene, 0x1b3140);
    seal(greeter::clappingSeal, {852, 598}, .7);
    if (scene == Scene::loading) {
        seal(greeter::jugglingSeal, {480, 628}, .6);
        return seal(greeter::dozingPup, {126, 584}, -1.3);
    }
    rock(picture, {686, 652}, 104, 34, 6, 0);
    placed([](cairo_t* c) { promo::goldChest(c, promo::chestFrames - 1); }, {640, 563}, .34)(picture);
    seal(greeter::jugglingSeal, {101, 590}, .8);
    rock(picture, {270, 650}, 90, 30, 4, 0);
    seal(greeter::dozingPup, {268, 630}, .86);
}

}  // namespace art
