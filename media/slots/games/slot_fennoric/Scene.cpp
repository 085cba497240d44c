// The background of the reels: a stage among reeds at dusk and, in free games, at midnight.
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Paints the backdrop from far to near on a layer of its own: sky, light, ridge, water, marsh,
// bulbs, and the band at dusk. The flag picks the palette and whether stars and moon or the sun
// and the musicians appear. The finished layer goes onto the caller's canvas with the last call,
// after the colours of the whole picture have been graded.
void scene(cairo_t* under, bool midnight) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Sky, disc and the light on the water all read their position from here, so the reflection
    // stays below its source.
    const SunOrMoon light = midnight ? SunOrMoon{{800, 40}, 0x90d0ff, .6} : SunOrMoon{{160, 80}, 0xffc070};
    sky(scene, midnight ? Tones{0x081038, 0x143868, 0x186060, 0x186060} : Tones{0x702880, 0xf87878, 0xffc070, 0xffc070}, light,
        {.colour = midnight ? 0x204878u : 0xa83880u, .amount = .4, .stretch = 5, .lowest = 240});
    if (midnight) stars(scene, 140, 240);
    midnight ? fullMoon(scene, light.at, 28) : painted(disc(light.at, 38), 0xfff0b8)(scene);
    ridge(scene, {.y = 210, .height = 30, .width = 70, .crest = midnight ? 0x0c2838u : 0x6a3060u, .foot = midnight ? 0x0c2030u : 0x402850u, .roughness = .7});
    sea(scene, {.horizon = 270, .bottom = sceneHeight, .far = midnight ? 0x144858u : 0xc86878u, .near = midnight ? 0x062028u : 0x185858u,
                .lamp = light.at, .light = light.halo});
    Figure marsh(scene);
    // A fixed seed gives the same marsh at each drawing; an extra call to random would shift the
    // reeds that follow.
    SeededRandom random(5);
    for (const double side : {-1., 1.}) {
        // Measures outwards from the middle, x 480, so both sides share one set of numbers: 446
        // becomes 34 and 926.
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        // Tips go from y 4 down to 268, so shorter reeds stand in front of taller ones.
        for (int i = 0; i < 13; i++) bulrush(marsh, at(random.between(420, 490), 470), at(random.between(370, 490), 4 + i * 22), 12);
        for (const Point pad : {at(446, 440), at(420, 474), at(300, 500), at(140, 530)}) {
            marsh.add(matter::leaf, lilyPad(pad, 54, 17), 0x48a840);
            blossom(marsh, pad + Point{side * 12, -10}, 18, 0xffb0d8, 9);
        }
    }
    marsh.outline({0x0c1810, .6});
    // The night tint is laid on the marsh alone, and so has to come before the marsh joins the
    // scene.
    if (midnight) tint(marsh.canvas, filled({0x082040, .3}));
    place(scene, marsh.canvas, 3);
    Figure lights(scene);
    for (const char* cable : {"-10,4 110,36 260,8", "970,4 850,36 700,8"}) bulbString(lights, cable, 36, 7, {0xe8ff70, 0xff90c8, 0xffc850});
    lights.canvas.put(scene);
    if (!midnight) {  // the musicians stand on the reels, on both sides of the name
        Figure band(scene);
        // A fixed phase of .25 holds the players in one pose. bullfrog is chosen because it has no
        // name plate.
        for (const auto& [player, x, size] : {std::tuple{&bullfrog, 152., .6}, {&singingHeron, 808., .6}})
            pasted(band, {150, 134}, {x, 84 - 64 * size}, size, [&](Figure& figure) { player(figure, .25); });
        band.outline({0x0c2810, .9}, 1.1);
        place(scene, band.canvas, 3);
    }
    motes(scene, midnight ? 320 : 50, {0, 0}, {960, 520}, {0xe0ff60, 0xfff8a0}, 5);
    grade(scene, .16, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_fennoric
