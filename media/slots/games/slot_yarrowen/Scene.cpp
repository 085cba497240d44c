// The background of the reels: a pond in the rain. In free games, the rain has stopped, and there is a rainbow.
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_yarrowen {

// Height at which land meets water. Sea, reflection, rings and lilies follow it, but bridge ends,
// tea house and bamboo have fixed coordinates and would need moving by hand.
constexpr double shore = 215;

static void rainbow(Layer& scene) {
    Layer bow = scene.blank();
    double radius = 520;
    for (const Colour colour : {0xff4040, 0xffa030, 0xfff050, 0x50e070, 0x40a8ff, 0x9860f0}) drawn(disc({480, 530}, radius -= 11), colour, 12)(bow);
    blur(bow, 4);
    bow.put(scene, .7);
}

static void water(Layer& scene, bool clear) {
    // The fixed seed gives the same pond at each drawing. Rings and lilies share one sequence, and
    // the number of rings depends on `clear`, so the lilies lie elsewhere in the clear scene.
    SeededRandom random(5);
    for (int i = 0; i < (clear ? 14 : 70); i++) {
        const Point at{random.between(0, sceneWidth), random.between(shore + 14, sceneHeight)};
        // Rings grow towards the viewer: at y = 229 they are about 5 and 9 in radius, at y = 450
        // they are 18 and 33. The outer ring is the fainter one.
        for (const double ring : {.06, .11}) drawn(oval(at, (at.y - 150) * ring, (at.y - 150) * ring * .28), {0xe0fff8, .5 - ring * 2.6}, 1.2)(scene);
    }
    Figure lilies(scene);
    for (int i = 0; i < 26; i++) {
        const Point at{random.between(0, sceneWidth), random.between(shore + 50, sceneHeight)};
        const double size = (at.y - 120) * .085;
        // The dark wedge from the middle to the right edge looks like the notch of a lily pad.
        lilies.add(matter::leaf, oval(at, size, size * .36), mix(0x2c8c40, 0x88c850, random.between(0, 1)),
                   painted(facet({at, at + Point{size, 2}, at + Point{size, 9}}), 0x14483c));
        if (i % 4 == 0) blossom(lilies, at - Point{4, 6}, size * .42, 0xffa8c8, 8);
    }
    place(scene, lilies.canvas, 2);
}

static void banks(Layer& scene) {
    SeededRandom random(3);
    // Begins left of the picture so that no bare strip shows there. int(x) % 3 is 0 for 42, 228,
    // 414 and so on, which makes every third bush pink.
    for (double x = -20; x < 1000; x += 62)
        foliage(scene, random, {x, shore - random.between(8, 30)}, 52, 32, 170, 7, 0x14483c, int(x) % 3 ? 0x68b068 : 0xe890b8, {300, 0});
    Figure built(scene);
    // Nine posts follow a parabola, with y = 175 in the middle of the bridge and 215 at both ends.
    // The step of 27.5 is exact in binary, so the loop does reach 590.
    for (double x = 370; x <= 590; x += 27.5) {
        const double y = shore - 40 + std::pow((x - 480) / 110, 2) * 40;
        built.add(matter::lacquer(1.5), plate(x - 2.5, y - 27, 5, 30), 0xd83c28);
    }
    built.add(matter::lacquer(2), together({wire("366,219 480,177 594,219", 11), wire("366,192 480,151 594,192", 5)}), 0xe8482c);
    built.add(matter::paper, plate(820, 120, 150, 100), 0xffe4a0, [](cairo_t* c) {
        for (double x = 820; x < 970; x += 22) painted(plate(x, 120, 2.4, 100), 0x5c3418)(c);
        for (double y = 140; y < 220; y += 24) painted(plate(820, y, 150, 2), 0x5c3418)(c);
    });
    built.add(matter::wood, together({plate(796, 210, 180, 12), plate(812, 116, 10, 104)}), 0x6c3c20);
    built.add(matter::stone, blob("770,112 | 826,92 870,48 | 970,48 | 970,128 | 800,128"), 0x3c5060, [](cairo_t* c) {
        for (double x = 780; x < 1010; x += 13) drawn(curve({{x + 60, 48}, {x, 128}}), {0x101c28, .6}, 2)(c);
    });
    place(scene, built.canvas, 2);
}

// Called after the reflection has been made, so nothing here is mirrored in the pond. The first
// two posts carry the floor of the tea house that `banks` has drawn.
static void nearBank(Layer& scene) {
    SeededRandom random(3);
    Figure built(scene);
    for (const double x : {812., 930.}) built.add(matter::wood, plate(x, 220, 10, 50), 0x6c3c20);
    for (const double x : {14., 44., 70.}) {
        // The stems get thinner to the right, from 12 at x = 14 to 8 at x = 70.
        built.add(matter::lacquered, wire({{x, 420}, {x + 8, -10}}, 13 - x / 14), 0x68a838, drawn(rungs({{x, 420}, {x + 8, -10}}, 14, 14, 7), 0x244c14, 2));
        for (int i = 0; i < 7; i++) {
            const Point from{x + 6, random.between(0, 190)};
            greenLeaf(built, from, polar(from, random.between(-.3, 1.1), 56), 5);
        }
    }
    for (const Point at : Line("32,150 26,262")) {  // lanterns before the bamboo
        built.mark(drawn(curve({at + Point{4, -90}, at - Point{0, 30}}), 0x3c1810, 2));
        paperLamp(built, at, 23, 0xf02c20, true);
    }
    for (int i = 0; i < 16; i++) greenLeaf(built, {900. + i * 4, 580}, {860. + i * 9, random.between(380, 460)}, 5);
    for (const Point at : Line("884,420 936,390")) blossom(built, at, 15, 0x8c50f0, 3);
    place(scene, built.canvas, 2);
}

// Paints from far to near, and the order matters: the ridge hides the foot of the rainbow, and the
// banks must be there before `reflect` mirrors them. The local layer hides the name of this
// function inside its body.
void scene(cairo_t* under, bool clear) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, clear ? Tones{0x2c90e8, 0x98e0f8, 0xfff4d0, 0xfff4d0} : Tones{0x387898, 0x94ccc8, 0xf4e4b8, 0xf4e4b8}, {{260, 40}, 0xfff0c0, clear ? .8 : .5},
        {.colour = clear ? 0xffffffu : 0x6c98a8u, .amount = clear ? .3 : .5, .lowest = 200});
    if (clear) rainbow(scene);
    ridge(scene, {.y = 140, .height = 46, .crest = clear ? 0x58a098u : 0x4c9488u, .foot = 0xb0d4c4});
    mist(scene, 90, 200, 0xfff0d8, clear ? .2 : .45);
    sea(scene, {.horizon = shore, .bottom = sceneHeight, .far = clear ? 0xa8ece0u : 0x90d8c0u, .near = clear ? 0x0c5868u : 0x0c5460u,
                .lamp = {260, 40}, .light = 0xfff8e0, .strength = clear ? .8 : .6});
    banks(scene);
    reflect(scene, shore, clear ? .5 : .6, 6);
    mist(scene, 180, 260, 0xe8fff0, clear ? .15 : .25);
    nearBank(scene);
    water(scene, clear);
    // Only the first light, at y = 168, is above 200 and gets the wide, strong glow. The lamp at
    // exactly 200 counts with the weaker ones.
    if (!clear)  // the tea house is lit, and shines on the pond
        for (const Point at : Line("906,168 900,300 30,200")) glowSpot(scene, at, at.y < 200 ? 140 : 120, {0xffa038, at.y < 200 ? .7 : .5});
    SeededRandom random(9);
    if (!clear) {
        glitter(scene, random, 922, 226, 520, 62, 0xffb850, 150);
        glitter(scene, random, 28, 330, 540, 34, 0xff7040, 90);
    }
    for (int i = 0; i < (clear ? 0 : 420); i++) {
        const Point at{random.between(0, 1000), random.between(-20, sceneHeight)};
        // The streaks slant by a fifth of their height: one that is 40 high drifts 8 to the left.
        drawn(curve({at, at + Point{-.2, 1} * random.between(16, 40)}), {0xe8faff, random.between(.12, .4)}, 1)(scene);
    }
    // Comes last so that rain and lights are graded along with the rest.
    grade(scene, .15, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_yarrowen
