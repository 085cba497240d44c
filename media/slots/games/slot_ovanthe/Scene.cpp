// A conservatory in blue and white; at sunset, in free games, its cages stand open.
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ovanthe {

static void vase(Figure& figure, Point foot) {
    for (int i = -3; i <= 3; i++)
        sprig(figure, {foot - Point{0, 100}, foot + Point{i * 8., -160}, foot + Point{i * 19., -215. + std::abs(i) * 14}}, 17, summerGreen);
    for (const Point at : Line("-24,-170 16,-196 30,-150 -4,-140")) blossom(figure, foot + at, 14, 0xffa8d0, 5, at.x);
    figure.add(matter::porcelain, moved(blob("-22,-116 | 22,-116 | 16,-100 40,-70 36,-30 20,0 | -20,0 | -36,-30 -40,-70 -16,-100"), foot), white,
               all({paintedFlower(foot - Point{0, 56}, 23), drawn(moved(together({curve("-40,-92 40,-92"), curve("-40,-14 40,-14")}), foot), cobalt, 7)}));
}

void scene(cairo_t* under, bool sunset) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, sunset ? Tones{0x583098, 0xf86890, 0xffc868} : Tones{0x68a8f8, 0xc8e8ff, 0xffffff},
        {{480, sunset ? 110. : 20.}, sunset ? 0xffd080u : 0xffffffu, .7},
        {.colour = sunset ? 0xffb0a0u : 0xffffffu, .amount = .4, .lowest = 300});
    Dice random(5);
    for (double x = 0; x < 1000; x += 70)
        foliage(scene, random, {x, 330}, 70, 90, 260, 8, sunset ? 0x482858 : 0x307868, sunset ? 0xd87878 : 0xa8e0a8, {480, 0});
    Figure house(scene);
    std::vector<Shape> ribs{wire("-10,150 970,150", 6)};
    for (double x = -80; x < 1000; x += 160) {
        ribs.push_back(wire({{x, 420}, {x, 110}, {x + 24, 34}, {x + 80, 8}, {x + 136, 34}, {x + 160, 110}, {x + 160, 420}}, 9));
        for (const double to : {18., 80., 142.}) ribs.push_back(wire({{x + 80, 150}, {x + to, to == 80 ? 8. : 46.}}, 3));
    }
    house.add(matter::porcelain, together(ribs), white);
    for (double y = 390; y < 570; y += 48)
        for (double x = -12; x < 960; x += 48)
            house.mark(painted(plate(x, y, 48, 48), 0xf0f4ff, all({paintedFlower({x + 24, y + 24}, 17), drawn(plate(x, y, 48, 48), cobalt, 2.4)})));
    for (const double x : {30., 930.}) vase(house, {x, 500});
    for (const double x : {46., 914.}) {
        chain(house, {{x, -4}, {x, 14}}, 6, metal::gold);
        cage(house, {x, 10}, .66, sunset);
    }
    if (sunset) {
        tint(house.canvas, filled({0xd85878, .3}));
        for (const Point at : Line("24,150 936,170 300,40 660,36 20,220 940,240")) windUpBird(house, at, .3, .25);
    }
    place(scene, house.canvas, 2);
    motes(scene, 50, {0, 0}, {960, 480}, {0xffd2ea, 0xffffff}, 3);
    grade(scene, .12, 1.05, .22);
    scene.put(under);
}

}  // namespace art::slot_ovanthe
