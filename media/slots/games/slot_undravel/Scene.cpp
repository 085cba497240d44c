// The background of the reels: a canal under willows. In free games, under plum blossom at dusk.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eaves.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

// The random numbers are seeded with x cut to a whole number, so a willow keeps its shape from one
// drawing to the next, while willows at different places differ.
static void willow(Layer& scene, double x) {
    SeededRandom random{int(x)};
    for (int twig = 0; twig < 26; twig++) {
        // The distance from the middle is taken off the length, which rounds the crown at its
        // sides. A twig 100 aside with a draw of 150 hangs 50 long; with a draw of 90 the length
        // is -10 and the loop over its leaves never starts.
        const double from = x + random.between(-110, 110), length = random.between(90, 280) - std::abs(from - x);
        for (double y = 0; y < length; y += 7) {
            // The square of y bends the twig to the right as it falls: 3 at y 100, 12 at y 200. A
            // leaf hangs 16 down and the next begins 7 lower, so they overlap.
            const Point at{from + y * y * .0003, y};
            painted(leaf(at, at + Point{random.between(-8, 8), 16}, 2.2), mix(0x2c8038, 0xd0f070, random.between(0, 1)))(scene);
        }
    }
}

void moonGarden(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, {0x04281c, 0x0c5840, 0x187858, 0x062c20}, {{96, 150}, 0xb8ffd8, .5}, {.colour = 0x48a080, .amount = .25, .lowest = 400});
    fullMoon(scene, {96, 150}, 74, 0xfffce0, 0xc8e0b8);
    for (const double x : {10., 190.}) willow(scene, x);
    ridge(scene, {.y = 470, .height = 12, .crest = 0x0c5038, .foot = 0x042018, .fade = 100});
    SeededRandom random(5);
    for (int i = 0; i < 46; i++) {
        const Point at{random.between(0, 190), random.between(20, 540)};
        painted(turned(leaf(at, at + Point{random.between(8, 15), 2}, 4), at, random.between(0, 6)), i % 3 ? 0xff90b4 : 0xffe0ec)(scene);
    }
    scene.put(under);
}

// The teahouse, whose roof reaches over the reels.
static void teahouse(Figure& figure, bool dusk) {
    const Area room{-6, 96, 92, 330};
    figure.add(matter::paper, plate(room), around({24, 230}, 190, dusk ? Tones{0xfffbd0, 0xffc860, 0xf08030} : Tones{0xfffdf0, 0xffe8a8, 0xf0b868}));
    std::vector<Shape> lattice;
    // Uprights stand at x -4, 25, 54 and 83, bars at every 55 from y 96 to 426. The last of each
    // lies behind the lacquered frame, which is added later.
    for (double x = -4; x < 90; x += 29) lattice.push_back(plate(x, room.y, 2.6, room.h));
    for (double y = room.y; y < 430; y += 55) lattice.push_back(plate(room.x, y, room.w, 2.6));
    figure.add(matter::wood, together(lattice), 0x8c3c20);
    figure.add(matter::lacquered, together({plate(82, 60, 15, 390), plate(-10, 84, 110, 14), plate(-10, 420, 110, 16)}), 0xb82c20);
    figure.add(matter::stone, plate(-10, 436, 110, 22), 0x98a098, drawn(rungs("-10,447 100,447", 22, 22, 5, 0), 0x485050, 1.4));
    for (const double x : {64., 884.}) paperLamp(figure, {x, 112}, 12, 0xe82828, true);
    tiledRoof(figure, {480, 66}, 540, 74, dusk ? 0x405078 : 0x3c7c78);
    figure.add(matter::cast(metal::gold), wire("-40,60 110,67 480,68 850,67 1000,60", 4.4));
}

static void lanternBoat(Figure& figure, Point at) {
    const auto laid = [&](const char* line) { return moved(blob(line), at); };
    // The paint runs in picture coordinates, so its range has to move with the boat just as the
    // shape does.
    figure.add(matter::wood, laid("-48,0 | -20,10 20,10 48,-4 | 38,20 | 0,27 -34,20 |"), down(at.y, at.y + 28, {0xc87838, 0x582810}));
    for (const double x : {-22., 22.}) figure.add(matter::wood, plate(at.x + x - 2, at.y - 46, 4, 56), 0x7c3c1c);
    figure.add(matter::fur, laid("-36,-40 | -20,-58 20,-58 36,-40 | 0,-46"), 0xc89848);
    paperLamp(figure, at + Point{0, -28}, 10, 0xff5028, true);
}

// Painted from back to front on one layer. Three figures are filled apart and placed in the order
// quay, house, pair, so the teahouse lies over the boat's figure and the two friends over both.
void scene(cairo_t* under, bool dusk) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, dusk ? Tones{0x301868, 0xd8487c, 0xffa850} : Tones{0x38a8d0, 0xa8e4e0, 0xffe8b8}, {{600, 40}, 0xffe0b0, .6}, {.colour = white, .amount = .3});
    ridge(scene, {.y = 70, .height = 36, .crest = dusk ? 0x784880u : 0x88b8b0u, .foot = dusk ? 0xf09888u : 0xe8f0d8u, .fade = 200});
    // At .66 the ridge lies at y 235, at .3 at y 303, and the nearer row is painted second to
    // cover the foot of the farther one. The seed follows from the distance too, 26 and 12, so the
    // outlines differ.
    for (const double far : {.66, .3})  // two rows of hills, the farther one in more haze
        ridge(scene, {.y = 360 - far * 190, .height = 40 + far * 30, .width = 170 + far * 90,
                      .crest = mix(dusk ? 0x3c1c68 : 0x2c8458, dusk ? 0xc04880 : 0x88c4a0, far), .foot = dusk ? 0xf07058u : 0xc0e0b0u,
                      .fade = 130, .roughness = .15, .seed = int(far * 40)});
    mist(scene, 300, 420, dusk ? 0xff9878 : 0xf4f8e8, dusk ? .35 : .3);
    sea(scene, {390, 570, dusk ? 0xc06878u : 0x58c8b8u, dusk ? 0x281848u : 0x0c5c5cu, {920, 40}, 0xffe8c0});
    Figure house(scene);
    teahouse(house, dusk);
    // The tint affects what the house holds by now. The post and the lantern join the same figure
    // later and so keep their full colours at dusk.
    if (dusk) tint(house.canvas, down(0, 500, {{0, {0x381860, .3}}, {.5, {0x782858, .12}}, {1, {0x281048, .4}}}));
    Figure quay(scene);
    lanternBoat(quay, {930, 424});
    if (dusk)
        for (const Line& bough : {Line("-10,200 30,110 110,40 330,6"), Line("970,210 930,110 850,40 630,6")}) bloomingBough(quay, bough, 14, 12, 0xf83870);
    place(scene, quay.canvas, 3);
    // Drawn after the boat, so the twigs hang in front of it, and before the house is placed, so
    // the post stands in front of the twigs.
    if (!dusk) willow(scene, 930);
    // The post of a landing stage on the right shore, with a lantern.
    house.add(matter::lacquered, plate(938, 40, 16, 540), 0xb82c20);
    house.add(matter::cast(metal::gold), together({plate(934, 92, 24, 8, 2), wire("944,100 916,104 912,116", 5)}));
    paperLamp(house, {912, 146}, 24, 0xe82c20, true);
    silkTassel(house, {912, 180}, 30, 0xffb428);
    place(scene, house.canvas, 5);
    // The canal reflects the light of the rooms and the boat.
    SeededRandom random(7);
    // The glow comes after the house and the boat to spill over their edges. Its third point is
    // close to the boat's lamp, which hangs at {930, 424 - 28}, or {930, 396}.
    for (const Point lamp : Line("26,190 26,320 932,392")) glowSpot(scene, lamp, dusk ? 150 : 110, {0xff9838, dusk ? .7 : .45});
    for (const double x : {28., 930.}) glitter(scene, random, x, 446, 566, 46, 0xffc060, 90);
    Figure pair(scene);  // the matchmaker and the singer, beside the reels
    for (const double x : {-10., 846.}) pair.add(matter::wood, plate(x, 468, 124, 30, 3), 0xa86838,
                                                 drawn(rungs({{x, 483}, {x + 124, 483}}, 30, 30, 6, 0), {0x401c08, .7}, 2));
    pasted(pair, {300, 440}, {21, 361}, .74, matchmakerCheers);
    pasted(pair, {300, 440}, {950, 361}, .74, singerCheers);
    place(scene, pair.canvas, 4);
    // Grading comes last because it works on the finished picture; things added after it would
    // keep their ungraded colours.
    grade(scene, .12, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_undravel
