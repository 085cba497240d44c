#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Shells.h"
#include "media/lobby/places/places.h"
#include "media/parts/Cloth.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

void litShell(Layer& picture, Scene scene) {
    constexpr Point pearlAt{480, 424};
    if (beforeLobby(scene)) return oysterRoom(picture, scene);
    filled(down(0, 640, {0x3ac0e0, 0x1c74c0, 0x10347c}))(picture);
    rays(picture, {300, -80}, 0x5ac8ff, .5, 420, 12);
    pearlyValve(picture, {{480, 560}, 452, 446, 15, {0xe888c0, 0xc060b8, 0x8a48c0, 0x5c48c8, 0xb858c0, 0xe888c0}});
    shadedEdges(picture, 0x0c0a3c, .5, {480, 400});
    glowSpot(picture, pearlAt, 250, {0xffd8f0, .5});
    Figure bed(picture, {200, 300, 560, 300});
    bed.add(matter::silk, blob("250,560 | 280,512 380,486 480,496 580,486 680,512 710,560 | 600,590 480,596 360,590"), down(486, 590, {0x9af4ec, 0x2a9cb4, 0x0c3c74}),
            folds({480, 420}, 2.2, 260, 17, {0x0c3c74, .3}, {0xd0fff8, .18}));
    largePearl(bed, pearlAt, 88);
    for (const auto& [x, y, size] : {std::tuple{364., 500., 20.}, {398., 516., 13.}, {592., 504., 17.}, {568., 520., 11.}}) largePearl(bed, {x, y}, size);
    place(picture, bed.canvas, 5);
    motes(picture, 26, {20, 120}, {940, 520}, {0xb8f0ff}, 5);
    Figure reef(picture, {-60, 340, 1080, 300});
    coral(reef, {34, 566}, 150, 0xff5a7a, 4);
    seaFan(reef, {94, 566}, 96, 0xffa03c, 7);
    anemone(reef, {330, 560}, 26, 0xffd04a);
    anemone(reef, {628, 560}, 26, 0xff8ac8);
    for (const auto& [x, y, size] : {std::tuple{24., 300., 9.}, {46., 262., 6.}, {118., 214., 7.}, {852., 170., 10.}, {936., 250., 8.}, {918., 214., 5.}})
        bubble(reef, {x, y}, size);
    place(picture, reef.canvas, 4);
    if (scene == Scene::lobby) return lowHost(picture, greeter::pearlTurtle, -.35, 0x10103c, {0xffb0e0, .9});
    enter(picture, greeter::pearlTurtle, {892, 536}, -.46, 0x10103c, {0xffb0e0, 1});
}

}  // namespace art::hall
