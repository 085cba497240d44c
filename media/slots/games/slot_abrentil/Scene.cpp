// Green water at the harbour wall and, in free games, the wreck on the sea floor.
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static void harbourWall(Layer& scene) {
    Figure wall(scene);
    Dice random(4);
    for (double side : {-1., 1.})
        for (int row = 0; row < 12; row++)
            for (int stone = 0; stone < 2; stone++) {
                const double out = 440 - row * 4 - stone * 84 + (row % 2) * 30;
                wall.add(matter::stone, plate(480 + side * out - 41, row * 48. - 4, 82, 46, 7), mix(0x5c9880, 0x28584c, random.between(0, .6) + row * .03));
            }
    place(scene, wall.canvas, 4);
}

static void farOff(Layer& scene, const SymbolArt& thing, Point at, double size, Colour haze) {
    placed([&](cairo_t* c) {
        Layer picture = drawnSymbol(c, thing);
        tint(picture, filled(haze));
        picture.put(c);
    }, at - Point{75, 67} * size, size)(scene);
}

void scene(cairo_t* under, bool deep) {
    const Lamp light{{480, -40}, deep ? 0x48c8e8u : 0xe0ffb0u, .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, deep ? Tones{0x0c5070, 0x062c4c, 0x03142c} : Tones{0x58d0a0, 0x1c8c74, 0x0a4440}, light, {});
    rays(scene, light.at, light.halo, .5, 720);
    ridge(scene, {.y = 500, .height = 18, .crest = deep ? 0x28587cu : 0x88b878u, .foot = deep ? 0x08203cu : 0x285c48u});
    if (deep) {
        farOff(scene, wreck, {130, 330}, 3.4, {0x083858, .55});
        farOff(scene, submarine, {880, 130}, 1.1, {0x083858, .3});
    } else {
        harbourWall(scene);
        farOff(scene, submarine, {480, 300}, 2.4, {0x1c8c74, .5});
    }
    Figure life(scene);
    for (int i = 0; i < 8; i++) kelp(life, {i % 2 ? 950. - i * 9 : 8. + i * 9, 560}, 400. - i * 34, 0x08482c, deep ? 0x28b898 : 0x88d848, i);
    coral(life, {46, 520}, 110, 0xff7058, 3);
    seaFan(life, {920, 520}, 120, 0xff9a5c, 5);
    for (Point at : Line("22,30 46,66 30,110 930,44 908,88 938,130 84,20 872,22")) bubble(life, at, 5 + std::fmod(at.y, 7));
    place(scene, life.canvas, 2);
    motes(scene, 70, {0, 0}, {960, 520}, {deep ? 0x78e8ffu : 0xf0ffc8u}, 3);
    grade(scene, .2, 1.08, .34);
    scene.put(under);
}

}  // namespace art::slot_abrentil
