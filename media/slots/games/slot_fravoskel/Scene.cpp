// The main street in the late sun and, in free games, by the light of its windows.
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// A false front with its porch, 130 units wide at size 1.
static void storefront(Figure& town, Point foot, double size, Colour paint, bool night) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    town.add(matter::paper, put(facet("-65,0 -65,-230 -40,-230 -40,-252 0,-270 40,-252 40,-230 65,-230 65,0")), paint * (night ? .36 : 1), [&](cairo_t* c) {
        plaster({foot.x - 66 * size, foot.y - 272 * size, 132 * size, 272 * size}, 9 * size, int(foot.x))(c);
        for (double y = -264; y < 0; y += 12) drawn(put(curve({{-66, y}, {66, y}})), {0x200c04, .3}, 1.2)(c);
    });
    const Colour trim = night ? 0x6a5040 : 0xfff0d0, wood = night ? 0x30180c : 0x7a4420;
    for (const Point at : Line("-34,-196 34,-196 -40,-92 40,-92")) {
        town.add(matter::paper, put(plate(at.x - 18, at.y, 36, 54, 2)), trim);
        for (const Point pane : Line("-14,4 1,4 -14,28 1,28")) town.mark(put(plate(at.x + pane.x, at.y + pane.y, 13, 22)), night ? 0xffc850 : 0xffd870);
        town.lamp(foot + Point{at.x, at.y + 26} * size, 46 * size, {0xffa030, night ? .4 : .25});
    }
    town.add(matter::wood, put(together({plate(-70, -120, 7, 120), plate(63, -120, 7, 120), plate(-76, -8, 152, 12), plate(-70, -236, 140, 8)})), wood);
    // Light falls out through the swing doors.
    town.mark(put(plate(-16, -92, 32, 92)), around(foot - Point{0, 50 * size}, 60 * size, {0xfff4b0, 0xffb040, 0xa04810}));
    for (const double side : {-1., 1.}) town.add(matter::wood, put(blob({{side, -70, corner}, {side * 9, -76}, {side * 17, -70, corner}, {side * 17, -22,
                                                                                                              corner}, {side, -22, corner}})), wood * 1.4);
    town.add(matter::cloth, put(facet("-66,-134 66,-134 78,-106 -78,-106")), trim, [&](cairo_t* c) {
        for (double x = -72; x < 80; x += 26) painted(put(plate(x, -136, 13, 32)), night ? 0x481414 : 0xc83020)(c);
    });
}

void saguaro(Figure& town, Point foot, double size, Colour green) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    town.add(matter::leaf, put(together({wire("0,0 0,-110", 20), wire("0,-40 -24,-46 -29,-82", 14), wire("0,-56 23,-62 27,-94", 13)})), green,
             drawn(put(together({curve("-4,0 -4,-112"), curve("4,0 4,-112")})), alpha(green * .5, .6), 1.4));
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Lamp light{{740, night ? 34. : 96.}, night ? 0x90a8e8u : 0xffe090u, .9};
    sky(scene, night ? Tones{0x080c30, 0x282868, 0x783858, 0x783858} : Tones{0x2868c8, 0xf0a878, 0xffd070, 0xffc060}, light,
        {.colour = night ? 0x303060u : 0xffffffu, .amount = .3, .lowest = 240});
    if (night) stars(scene, 160, 260);
    night ? fullMoon(scene, light.at, 24) : glowSpot(scene, light.at, 110, 0xfff0b0);
    Layer mesas = scene.blank();
    for (const Point top : Line("170,44 330,150 640,170 850,66"))
        painted(moved(facet("-130,300 -74,70 -60,8 -44,0 38,0 50,14 60,66 140,300"), top),
                down(top.y, 340, night ? Tones{0x402848, 0x281830} : Tones{0xe07040, 0xf0b078}))(mesas);
    carve(mesas, {.width = 22, .ledge = 40, .light = night ? 0x705878u : 0xffc088u, .shade = night ? 0x140c20u : 0x8a3020u});
    mesas.put(scene);
    ridge(scene, {.y = 320, .height = 6, .width = 300, .crest = night ? 0x503040u : 0xf8cc88u, .foot = night ? 0x24141cu : 0xc88040u,
                  .fade = 250, .roughness = 0});
    clipped(plate(0, 324, sceneWidth, 250),
            sand({.horizon = 312, .bottom = sceneHeight, .light = night ? 0xa08898u : 0xfff0c0u, .shade = night ? 0x0c0814u : 0x8a4418u}))(scene);
    Figure town(scene);
    for (const double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        storefront(town, at(210, 360), .6, side < 0 ? 0xe8c058 : 0x68a878, night);
        storefront(town, at(320, 400), .95, side < 0 ? 0x5898b8 : 0xd8a068, night);
        storefront(town, at(412, 450), 1.4, side < 0 ? 0xc85838 : 0x48a0a0, night);
        town.add(matter::wood, together({wire({at(396, 470), at(396, 16)}, 8), wire({at(370, 32), at(422, 32)}, 6)}), night ? 0x24140c : 0x6a3c1c);
        for (const double out : {374., 418.}) town.add(matter::glass, oval(at(out, 24), 4, 6), 0x58e0c8);
        saguaro(town, at(470, 520), 1.1, night ? 0x1c4030 : 0x48a848);
    }
    town.outline({0x200c04, .5}, .8);
    place(scene, town.canvas, 3);
    for (const double x : {62., 106.}) drawn(curve({{x, 24}, {480, 40 + x * .2}, {960 - x, 24}}), {0x201008, .8}, 1.4)(scene);
    for (const Point at : Line("150,33 236,41 706,43 800,34 870,28")) {  // the news runs along them
        glowSpot(scene, at, 22, {0x70d8ff, .8});
        painted(star(at, 4, 9, 2), white)(scene);
    }
    grade(scene, .15, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_fravoskel
