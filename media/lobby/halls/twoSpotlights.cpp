/*
 * Paints a club room with an emerald curtain and a spotlit musician at either side. The function
 * club::room ends with the reflection in the floor, so curtains and musicians have no part in it.
 * The light is painted before the musicians, who therefore stand in front of their beams. Beside a
 * list they are smaller and further out, and a third light falls on the middle. Scenes before the
 * lobby get another picture.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Deco.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace club {

constexpr double floorAt = 520;

// A room panelled in brown and gold, with a rising sun inlaid in the wall.
void room(Layer& picture) {
    filled(around({480, 360}, 660, {0xc47c28, 0x743c14, 0x2a120a}))(picture);
    // Wedges .07 wide lie .14 apart, so rays and gaps are equal, and 11 to each side fill nearly
    // the half circle above the floor.
    for (int i = -11; i <= 11; ++i) {
        const Point heart{480, floorAt};
        painted(facet({heart, heart + dial(i * .14 - .035, 900), heart + dial(i * .14 + .035, 900)}), fading(heart, 820, {0xffd880, .3}))(picture);
    }
    for (int row = 0; row < 14; ++row)
        for (double x = row % 2 * 44; x < 1000; x += 88)
            for (const double reach : {42., 30., 18.}) drawn(arc({x, row * 40. + 20}, reach, pi, 2 * pi), {0xffd870, .2}, 1.3)(picture);
    Figure wall(picture, {0, 0, 960, 640});
    // Shifts the portal so that its own floor line falls on floorAt. The empty call afterwards
    // ends the shift.
    wall.view({0, deco::floorLine - floorAt}, 960);
    deco::portal(wall);
    wall.view();
    tint(wall.canvas, filled({0xb46c28, .52}));  // darker and blurred, so that tiles stand out from it
    blur(wall.canvas, .9);
    wall.canvas.put(picture, .7);
    painted(plate(0, floorAt, 960, 130), down(floorAt, 640, {0xa8682a, 0x2a1408}))(picture);
    drawn(curve({{0, floorAt}, {960, floorAt}}), {0xffe08a, .8}, 2.4)(picture);
    reflect(picture, floorAt, .55, 0);
}

// A curtain of emerald velvet behind a musician, held by a golden cord. `side` is 1 or -1, towards the room's middle.
void curtain(Layer& picture, double edge, double side) {
    // The parameter is the fold's distance from the edge at the top. The cloth is gathered at y
    // 330: the outermost fold, 150 at the top, hangs at 93 there and at 120 at the hem.
    const auto fold = [&](double in) {
        return Line{{edge + side * in, 60, corner}, {edge + side * in * .95, 190}, {edge + side * in * .62, 330}, {edge + side * in * .74, 440},
                    {edge + side * in * .8, 540, corner}};
    };
    Line cloth{{edge - side * 20, 60, corner}};
    for (const LinePoint& at : fold(150)) cloth.push_back(at);
    cloth.push_back({edge - side * 20, 540, corner});
    Figure p(picture, {0, 60, 960, 500});
    p.add(matter::silk, blob(cloth), along({edge, 0}, {edge + side * 150, 0}, {0x06564c, 0x0e8e70, 0x1cb888}), [&](cairo_t* c) {
        // The last fold starts at 141 and its highlight at 149, still within the cloth's 150.
        for (double in = 8; in < 150; in += 19) {
            drawn(curve(fold(in)), {0x02302c, .55}, 8)(c);
            drawn(curve(fold(in + 8)), {0xa8ffd8, .32}, 3)(c);
        }
    });
    p.add(matter::cast(metal::gold), strand(fold(150), 7, 7));
    p.add(matter::cast(metal::gold), strand({{edge - side * 10, 318}, {edge + side * 50, 336}, {edge + side * 98, 326}}, 10, 10));
    p.outline({0x04201c, .9}, 1.1);
    shadow(picture, p.canvas, {0x1c0804, .6}, {side * 6, 4}, 9);
    place(picture, p.canvas, 4);
}

void spot(Layer& picture, Point lamp, Point foot, double half) {
    for (const double share : {1., .62}) beam(picture, lamp, 26 * share, foot + Point{0, 90}, half * 2.1 * share, {0xfff0d0, .3}, 5);
    placed(painted(disc({0, 0}, half), around({0, 0}, half, {{0, {0xfff8e0, .95}}, {.8, {0xffe8b0, .8}}, {1, {0xffd890, 0}}})), foot, 1, .2)(picture);
}

}  // namespace club

void twoSpotlights(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return decoBallroom(picture, scene);
    club::room(picture);
    shadeEdges(picture, 0x1c0804, .6);
    club::curtain(picture, 0, 1);
    club::curtain(picture, 960, -1);
    const bool listed = scene == Scene::lobby;  // if true, the musicians stand beside the tiles of a list
    if (listed) club::spot(picture, {480, 40}, {480, 584}, 130);
    // The musicians' places below must change together with these: each figure stands within 4 of
    // the middle of its light.
    club::spot(picture, {-20, 96}, {listed ? 54. : 72., 578}, 62);
    club::spot(picture, {980, 96}, {listed ? 908. : 896., 578}, 58);
    motes(picture, 44, {0, 130}, {180, 540}, {0xffe8b0, white}, 3, 4);
    motes(picture, 44, {780, 130}, {960, 540}, {0xffe8b0, white}, 3, 9);
    putHero(picture, greeter::flamingo, {listed ? 58. : 76., 582}, listed ? .38 : .49, 0x0c0806, {0xffd880, .8});
    putHero(picture, greeter::bulldog, {listed ? 908. : 896., 582}, listed ? .42 : .5, 0x0c0806, {0xffd880, .8});
}

}  // namespace art::hall
