#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace terraces {

constexpr Point sun{480, 318};

// Each a still mirror behind its green rim.
void steps(Layer& picture) {
    Dice dice(4);
    for (int i = 0; i < 6; ++i) {
        const double depth = std::pow(i / 5., 1.3), top = 352 + 188 * depth, rim = 5 + 15 * depth;
        Line edge;
        for (double x = -30; x <= 990; x += 30) edge.push_back({x,
                top + (10 + 26 * depth) * std::sin(x / (190 + 120 * depth) + i * 1.9) + 8 * depth * std::sin(x / 60 + i)});
        const auto below = [&](double by) {
            Line area;
            for (const Node& node : edge) area.push_back(node + Point{0, by});
            area.push_back({990, 700, corner});
            area.push_back({-30, 700, corner});
            return blob(area);
        };
        painted(below(-rim), down(top - rim, top + rim * 2, {0x8ad850, 0x2c7a34, 0x0c3420}))(picture);
        Line crest;  // where the sun catches the rim
        for (const Node& node : edge) crest.push_back(node - Point{0, rim - 1});
        drawn(curve(crest), along({0, 0}, {960, 0}, {{0, 0x3a7a3c}, {.5, 0xf8ff9a}, {1, 0x3a7a3c}}), 1.5 + 2 * depth)(picture);
        painted(below(rim * .4), down(top, top + 70 + 50 * depth, {{0, 0xffec9c}, {.26, 0xffb078}, {.6, 0xc878b0}, {1, 0x3c58b4}}))(picture);
        glitter(picture, dice, sun.x, top + rim * .6, top + 26 + 30 * depth, 60 + 90 * depth, {0xfffbe0, .9}, 12);
    }
}

void bamboo(Layer& picture) {
    for (const auto& [x, wide] : {std::pair{8., 17.}, {34., 12.}, {952., 18.}, {926., 12.}}) {
        painted(plate(x - wide / 2, 0, wide, 560), along({x - wide / 2, 0}, {x + wide / 2, 0}, {0x3c7a34, 0x1c4a24, 0x08200f}))(picture);
        for (double y = 40 + wide; y < 560; y += 74) painted(plate(x - wide / 2 - 1.5, y, wide + 3, 5, 2), 0x0a2412)(picture);
        const double side = x < 480 ? 1 : -1;
        for (int i = 0; i < 7; ++i) {
            const Point root{x, 70. + i * 46};
            painted(leaf(root, root + Point{side * (34 + i % 3 * 9), 16. + i % 2 * 12}, 6, 4), i % 2 ? 0x2a6a30 : 0x14401c)(picture);
        }
    }
}

}  // namespace terraces

void mirrorTerraces(Layer& picture, Scene scene) {
    using namespace terraces;
    if (beforeLobby(scene)) return riceTerraces(picture, scene);
    sky(picture, {{0, 0x2c58b8}, {.26, 0x80a8e8}, {.44, 0xffc8a0}, {.54, 0xffe8b0}, {1, 0x6a98c0}}, {sun, 0xffd080, .8}, {.colour = 0xf0a8b0, .amount = .3,
            .stretch = 5, .lowest = 330, .seed = 6});
    painted(disc(sun, 46), 0xfffbe0)(picture);
    ridge(picture, {.y = 330, .height = 60, .width = 230, .crest = 0x6a70a8, .foot = 0xc890a8, .fade = 70, .roughness = .2, .seed = 12});
    steps(picture);
    dimmed(placed(filled(around({0, 0}, 1, {{0, 0xffffff}, {.4, 0xf0d8e8}, {1, 0xa8b8f0}})), {480, 420}, 560, 420))(picture);
    glowSpot(picture, sun, 340, {0xffb040, .6});
    shadedEdges(picture, 0x0a2040, .3);
    bamboo(picture);
    enter(picture, greeter::waterBuffalo, {46, 548}, .44, 0x1c1424, {0xffe0a0, .9});
    if (scene == Scene::lobby) return lowHost(picture, greeter::kiteRunner, -.35, 0x1c1424, {0xffe0a0, .9});
    enter(picture, greeter::kiteRunner, {884, 550}, -.5, 0x1c1424, {0xffe0a0, .9});
}

}  // namespace art::hall
