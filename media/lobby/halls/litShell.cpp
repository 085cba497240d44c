#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace shell {

constexpr Point hinge{480, 660}, pearlAt{480, 336};

void valve(Layer& picture) {
    constexpr int ribs = 15;
    constexpr double step = .152;
    const auto reach = [](double way) { return 586 - 120 * way * way; };
    Layer inside = picture.blank();
    for (int i = -ribs / 2; i <= ribs / 2; ++i) {
        const double way = i * step;
        const Point tip = hinge + dial(way, reach(way)), left = hinge + dial(way - step / 2, reach(way) - 14), right = hinge + dial(way + step / 2,
                reach(way) - 14);
        const Shape rib = blob({{hinge, corner}, {left, corner}, between(left, tip, .5) + dial(way, 12), tip + dial(way, 8), between(right, tip,
                .5) + dial(way, 12), {right, corner}});
        painted(rib, around(pearlAt, 430, {{0, 0xffffff}, {.3, 0xffe0ec}, {.56, 0xf09acc}, {.8, 0xa05ac0}, {1, 0x4a2c8a}}))(inside);
        drawn(curve({between(hinge, left, .2), left}), {0x4a1c7a, .5}, 5)(inside);
        drawn(curve({between(hinge, tip, .2), tip}), {0xffffff, .4}, 9)(inside);
    }
    innerShadow(inside, {0xffe0f8, .9}, {0, 0}, 7);
    shadow(picture, inside, {0xff8ad8, .6}, {0, 0}, 22);
    inside.put(picture);
}

}  // namespace shell

void litShell(Layer& picture, Scene scene) {
    using namespace shell;
    if (beforeLobby(scene)) return oysterRoom(picture, scene);
    filled(down(0, 640, {0x3ac0e0, 0x1c74c0, 0x10347c}))(picture);
    rays(picture, {300, -80}, 0x5ac8ff, .5, 420, 12);
    valve(picture);
    shadedEdges(picture, 0x040a2c, .4, {480, 360});
    glowSpot(picture, pearlAt, 330, {0xfff0f8, .6});
    painted(disc(pearlAt, 150), around(pearlAt - Point{40, 60}, 230, {0xffffff, 0xfff4fa, 0xffd0e8, 0xd8a0d8}))(picture);
    motes(picture, 26, {20, 120}, {940, 520}, {0xb8f0ff}, 5);
    Figure reef(picture, {-60, 340, 1080, 300});
    coral(reef, {34, 566}, 150, 0xff5a7a, 4);
    seaFan(reef, {94, 566}, 96, 0xffa03c, 7);
    anemone(reef, {330, 560}, 26, 0xffd04a);
    anemone(reef, {628, 560}, 26, 0xff8ac8);
    for (const auto& [x, y, size] : {std::tuple{24., 300., 9.}, {46., 262., 6.}, {118., 214., 7.}, {852., 170., 10.}, {936., 250., 8.}, {918., 214., 5.}})
        bubble(reef, {x, y}, size);
    place(picture, reef.canvas, 4);
    if (scene == Scene::lobby) return lowHost(picture, greeter::mermaid, -.38, 0x10103c, {0xffb0e0, .9});
    enter(picture, greeter::mermaid, {868, 550}, -.62, 0x10103c, {0xffb0e0, 1});
}

}  // namespace art::hall
