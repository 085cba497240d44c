#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace heath {

void castle(Layer& picture, Point foot, double size) {
    Figure p(picture, Area{foot.x - size, foot.y - size * 1.7, size * 2, size * 2});
    const auto tower = [&](double x, double wide, double high, bool roofed) {
        const double left = foot.x + (x - wide / 2) * size, top = foot.y - high * size;
        p.add(matter::stone, plate(left, top, wide * size, high * size), along({left, 0}, {left + wide * size, 0}, {{0, 0xffe090}, {.3, 0xe89a48}, {.36,
                0x5a3c58}, {1, 0x2c2044}}));
        if (roofed)
            p.add(matter::stone, facet({{left - 2, top + 1}, {left + wide * size / 2, top - .34 * size}, {left + wide * size + 2, top + 1}}), 0x7a4a8a);
        else
            for (int i = 0; i < 3; ++i) p.add(matter::stone, plate(left + i * wide * size * .38, top - 5, wide * size * .24, 7), 0xf0c890);
    };
    tower(0, 1.3, .5, false);
    tower(-.55, .36, .86, true);
    tower(.6, .34, .74, false);
    tower(.12, .4, 1.16, true);
    for (const auto& [x, y] : {std::pair{-.56, .56}, {.1, .8}, {.12, .3}}) p.mark(plate(foot.x + x * size, foot.y - y * size, 4, 8, 2), 0xffd060);
    p.outline({0x1c1430, .9}, 1);
    p.canvas.put(picture);
}

// Bells in bloom, bright where the sun falls on them.
void heather(Layer& picture, double top, Point lit, double reach) {
    Dice dice(17);
    for (int i = 0; i < 5200; ++i) {
        const double t = std::pow(dice.between(0, 1), .7), y = lerp(top, 600, t), x = dice.between(-10, 970), away = std::hypot((x - lit.x) / reach,
                (y - lit.y) / 90);
        const Colour bloom = mix(mix(0xff8af0, 0xd050f0, dice.between(0, 1)), mix(0x4a2480, 0x281850, dice.between(0, 1)), smooth(.3, 1.2, away));
        painted(oval({x, y}, 1.4 + 4 * t, 1 + 2.4 * t, dice.between(-.6, .6)), alpha(bloom, .85))(picture);
    }
}

// The rain has just gone.
void rainbow(Layer& picture) {
    constexpr std::uint32_t bands[] = {0xff5a6a, 0xffa03a, 0xffe84a, 0x5ae07a, 0x4ab0ff, 0xa86aff};
    Layer bow = picture.blank();
    for (int i = 0; const std::uint32_t colour : bands) drawn(arc({480, 470}, 436 - i++ * 11., pi, 2 * pi), {colour, .62}, 12)(bow);
    blur(bow, 3);
    bow.put(picture);
}

}  // namespace heath

void rainbowHeath(Layer& picture, Scene scene) {
    using namespace heath;
    if (beforeLobby(scene)) return lilacHeath(picture, scene);
    const Point keep{62, 433};
    sky(picture, {{0, 0x1c3c9a}, {.24, 0x3a7ae8}, {.5, 0x9ac8ff}, {.66, 0xffe0c8}, {1, 0x2a2040}}, {{480, 420}, 0xfff0c8, .5},
        {.colour = white, .amount = .42, .stretch = 3, .lowest = 380, .seed = 23});
    rainbow(picture);
    ridge(picture, {.y = 372, .height = 70, .width = 190, .crest = 0x6a8ad8, .foot = 0xa8a0e0, .fade = 100, .roughness = .35, .seed = 4});
    ridge(picture, {.y = 426, .height = 34, .width = 240, .crest = 0x4a9a6a, .foot = 0x7a5ab0, .fade = 60, .seed = 9});
    painted(plate(0, 428, 960, 220), down(428, 580, {{0, 0xc060e8}, {.4, 0x7a34b0}, {1, 0x2a1458}}))(picture);
    heather(picture, 430, keep + Point{330, 56}, 300);
    shadedEdges(picture, 0x0c0a24, .3);
    painted(plate(0, 0, 960, 84), down(0, 84, {{0, {0x0c1e60, .96}}, {.4, {0x0c1e60, .86}}, {1, {0x0c1e60, 0}}}))(picture);  // the news run there
    castle(picture, keep, 66);
    Dice dice(5);  // it stands among the bells
    for (int i = 0; i < 420; ++i)
        painted(oval(keep + Point{dice.between(-66, 66), dice.between(-5, 7)}, 3.6, 2.4, dice.between(-.6, .6)),
                mix(0xe070f0, 0x6a2ca0, dice.between(0, 1)))(picture);
    glowSpot(picture, keep - Point{0, 35}, 110, {0xffb850, .4});
    grade(picture, .12, 1.4, 0);
    const bool listed = scene == Scene::lobby;  // then below an arrow
    enter(picture, greeter::highlandCow, {listed ? 905. : 892., listed ? 534. : 530.}, listed ? .33 : .42, 0x1c1020, {0xffc860, .9});
}

}  // namespace art::hall
