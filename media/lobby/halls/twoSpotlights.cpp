#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace club {

constexpr double floorAt = 520;

// Gold lines that the light hardly reaches.
void room(Layer& picture) {
    filled(around({480, 300}, 620, {0x2c2014, 0x140d08, 0x060403}))(picture);
    for (int row = 0; row < 14; ++row)
        for (double x = row % 2 * 44; x < 1000; x += 88)
            for (const double reach : {42., 30., 18.}) drawn(arc({x, row * 40. + 20}, reach, pi, 2 * pi), {0xf2c14e, .1}, 1.3)(picture);
    for (const double side : {-1., 1.})
        for (const double off : {238., 250., 258.}) drawn(curve({{480 + side * off, 90}, {480 + side * off, floorAt}}), {0xf2c14e, .3},
                off == 250 ? 3 : 1.2)(picture);
    painted(plate(0, floorAt, 960, 130), down(floorAt, 640, {0x2a1c10, 0x080504}))(picture);
    drawn(curve({{0, floorAt}, {960, floorAt}}), {0xf2c14e, .4}, 2)(picture);
}

void spot(Layer& picture, Point lamp, Point foot, double half) {
    for (const double share : {1., .62}) beam(picture, lamp, 26 * share, foot + Point{0, 90}, half * 2.1 * share, {0xfff0d0, .62}, 5);
    placed(painted(disc({0, 0}, half), around({0, 0}, half, {{0, {0xfff8e0, .95}}, {.8, {0xffe8b0, .8}}, {1, {0xffd890, 0}}})), foot, 1, .2)(picture);
}

}  // namespace club

void twoSpotlights(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return decoBallroom(picture, scene);
    club::room(picture);
    shadedEdges(picture, 0x030202, 1);
    club::spot(picture, {-20, 96}, {74, 560}, 82);
    club::spot(picture, {980, 96}, {888, 560}, 82);
    motes(picture, 44, {0, 130}, {180, 540}, {0xffe8b0, white}, 3, 4);
    motes(picture, 44, {780, 130}, {960, 540}, {0xffe8b0, white}, 3, 9);
    const double size = scene == Scene::lobby ? .78 : 1;  // below a list's arrows
    enter(picture, greeter::saxophonist, {64, 566}, -.58 * size, 0x0c0806, {0xffd880, .8});
    enter(picture, greeter::jazzLady, {900, 572}, -.5 * size, 0x0c0806, {0xffd880, .8});
}

}  // namespace art::hall
