// The background of the reels: the jousting ground by day. The white knight's free games are played in the rose garden,
// the black knight's by torchlight.
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Flames.h"
#include "media/slots/games/slot_dervanth/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_dervanth {

void pavilion(Figure& figure, Point foot, double size, Colour stripe) {
    // The tent is laid out with its foot at the origin and its height in negative y, then scaled
    // and moved, so `foot` stays on the ground at any size.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Drawing roofStripes = [&](cairo_t* c) {
        // The stripes meet 2 above the roof's peak and end 6 below its eaves, so no bare strip is
        // left at either end.
        for (double x = -60; x < 60; x += 30) painted(laid(facet({{0, -172}, {x, -90}, {x + 15, -90}})), stripe)(c);
    };
    figure.add(matter::cloth, laid(facet("-52,-96 52,-96 58,0 -58,0")), 0xfff8ec, [&](cairo_t* c) {
        for (double x = -56; x < 56; x += 28) painted(laid(plate(x, -96, 14, 98)), stripe)(c);
        painted(laid(blob("0,-76 | 8,-30 22,0 | -22,0 | -8,-30")), stripe * .25)(c);
    });
    figure.add(matter::cloth, laid(blob("0,-170 | 22,-126 60,-96 | -60,-96 | -22,-126")), 0xfff8ec, roofStripes);
    // The scallops reach from -103 to -85 and go on after walls and roof, which hides the seam at
    // -96. At steps of 15 their width of 16 leaves no gap.
    std::vector<Shape> valance;
    for (double x = -52; x < 60; x += 15) valance.push_back(oval({x, -94}, 8, 9));
    figure.add(matter::cloth, laid(together(valance)), 0xffd048);
    figure.add(matter::cloth, laid(together({wire("0,-168 0,-196", 2.4), facet("0,-196 34,-191 22,-186 34,-180 0,-178")})), stripe);
}

static void farCastle(Layer& scene, Colour wall, Colour roof, Colour window) {
    Figure castle(scene);
    // Merlons 13 wide at steps of 22 leave gaps of 9. They end at y 96, 2 below the top of the
    // wall painted next, so no line of sky shows between.
    for (double x = 0; x < 960; x += 22) castle.mark(plate(x, 84, 13, 12), wall * .9);
    castle.add(matter::stone, plate(-10, 94, 980, 200), down(94, 294, {{0, wall * .9}, {1, wall * .6}}), ashlar({-10, 94, 980, 200}, 34));
    for (const Point top : Line("36,62 306,52 654,52 924,62 480,40")) {
        castle.add(matter::stone, plate(top.x - 20, top.y, 40, 240),
                   along({top.x - 20, 0}, {top.x + 20, 0}, {{0, wall * 1.1}, {1, wall * .7}}), ashlar({top.x - 20, top.y, 40, 240}, 20, int(top.x)));
        castle.add(matter::lacquer(3), facet({top + Point{-26, 2}, top + Point{0, -46}, top + Point{26, 2}}), roof);
        for (const double y : {14., 60.}) castle.mark(plate(top.x - 4, top.y + y, 8, 17, 4), window);
    }
    castle.canvas.put(scene);
}

static void bunting(Figure& figure, const Line& line, const std::vector<Colour>& colours) {
    figure.mark(drawn(curve(line), 0x40301c, 1.4));
    // Flags 20 wide at places 26 apart leave gaps of about 6. The colours repeat in turn, and the
    // remainder needs `colours` to hold at least one.
    std::size_t number = 0;
    for (const Point at : placesAlong(line, 26))
        figure.add(matter::cloth, facet({at + Point{-10, 0}, at + Point{10, 0}, at + Point{0, 22}}), colours[number++ % colours.size()]);
}

// Day and night share their shapes and differ in colours; torches, their glow and the motes are
// added by night only. The picture gathers in `scene`, and `under` receives it once, after the
// final grading.
static void joustingGround(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x140828, 0x5c1830, 0xa03820} : Tones{0x2c7ce8, 0x98d4ff, 0xe8f4ff}, {{200, 30}, night ? 0xff7030u : 0xfff8d8u, .6},
        {.colour = night ? 0x301020u : 0xffffffu, .amount = .4, .lowest = 200});
    farCastle(scene, night ? 0x54384c : 0xd8d0c8, night ? 0x481424 : 0x3868c8, night ? 0xffb840 : 0x384068);
    ridge(scene, {.y = 270, .height = 10, .width = 300, .crest = night ? 0x3c3418u : 0x88d048u, .foot = night ? 0x14140cu : 0x287828u,
                  .fade = 260, .roughness = 0});
    // The turf is cut off above y 282, which keeps the crest of the ridge at 270 in view.
    clipped(plate(0, 282, sceneWidth, 300),
            turf({.horizon = 262, .bottom = sceneHeight, .light = night ? 0x9a6830u : 0xd8ff88u, .shade = night ? 0x0c0808u : 0x145828u}))(scene);
    Figure camp(scene);
    const Colour left = night ? 0x281c28 : 0x2868e0, right = 0xd82038;
    // The right side mirrors the left about x 480: a foot at 70 gives one at 890. The small, far
    // pair comes first so that the near pair can overlap it.
    for (const auto& [foot, size] : {std::pair{Point{70, 310}, .9}, {{66, 520}, 1.3}}) {
        pavilion(camp, foot, size, left);
        pavilion(camp, {960 - foot.x, foot.y}, size, right);
    }
    for (const double x : {26., 934.}) {
        camp.add(matter::wood, wire({{x, 560}, {x, 84}}, 7), 0x9c6830);
        const Colour cloth = x < 480 ? left : right;
        const Shape flag = moved(blob("-25,0 | 25,0 | 27,110 | 25,214 | 0,190 -25,214 | -27,110 |"), {x, 96});
        camp.add(matter::silk, flag, along({x - 26, 0}, {x + 26, 0}, {{0, mix(cloth, white, .3)}, {.5, cloth}, {1, cloth * .6}}), drawn(flag, 0xffd048, 6));
        swan(camp, {x < 480 ? 27. : 932., 200}, .66, .4);
        camp.add(matter::cast(metal::gold), together({wire({{x - 28, 96}, {x + 28, 96}}, 6), leaf({x, 88}, {x, 62}, 6)}));
    }
    for (const Line& line : {Line("-10,50 150,74 306,58"), Line("654,58 810,74 970,50")}) bunting(camp, line, {left, 0xfff8ec, right, 0xffd048});
    // Only the camp is darkened here. The torches follow later in a figure of their own and keep
    // their full brightness.
    if (night) tint(camp.canvas, filled({0x38101c, .45}));
    place(scene, camp.canvas, 3);
    if (night) {
        Figure torches(scene);
        for (const Point at : Line("26,210 934,210 26,400 934,400 310,70 650,70")) {
            // The glow goes straight to the scene while the torches wait in their figure until the
            // loop ends, so no glow washes over a flame.
            glowSpot(scene, at - Point{0, 16}, 110, {0xff8028, .6});
            torches.add(matter::cast(metal::iron),
                        together({wire({at, at + Point{0, 90}}, 5), facet({at + Point{-12, -2}, at + Point{12, -2}, at + Point{0, 22}})}));
            flame(torches, at, 46, at.x > 480 ? .5 : -.4);
        }
        torches.canvas.put(scene);
        motes(scene, 90, {0, 0}, {960, 480}, {0xff9030, 0xffd060}, 3);
    }
    grade(scene, .15, 1.2, .08);
    scene.put(under);
}

static void garden(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, {0x8c78e0, 0xffb8c8, 0xffe8c0}, {{480, 90}, 0xfff0c8, .8}, {.colour = 0xffe8f0, .amount = .35, .lowest = 200});
    farCastle(scene, 0xf4d8d8, 0x7868d0, 0x6c5090);
    ridge(scene, {.y = 280, .height = 8, .width = 300, .crest = 0xa8d878, .foot = 0x3c8850, .fade = 280, .roughness = 0});
    clipped(plate(0, 290, sceneWidth, 290), turf({.horizon = 270, .bottom = sceneHeight, .light = 0xf0ffa8, .shade = 0x1c6848}))(scene);
    mist(scene, 220, 330, 0xffe8e8, .5);
    // A fixed seed gives the same garden at every painting. One draw more or less shifts all the
    // later ones and so changes the bushes that follow.
    SeededRandom random(6);
    Figure roses(scene);
    // Leaves go straight to the scene and roses into a figure placed after the loop, so later
    // bushes cannot bury earlier roses.
    for (const Point at : placesAlong("20,560 24,300 40,130 150,92 330,100 480,104 630,100 810,92 920,130 936,300 940,560", 44)) {
        // Leaves that are dark inside, and light where the evening falls on them.
        foliage(scene, random, at + Point{0, 8}, 66, 46, 170, 11, 0x041c14, 0x145834, {480, 0});
        foliage(scene, random, at, 54, 32, 130, 9, 0x0c4428, 0x78d060, {480, 0});
        for (const double size : {7., 12., 19.})
            rose(roses, at + Point{random.between(-36, 36), random.between(-28, 22)}, size, size == 12 ? 0xfff0f0 : size < 12 ? 0xff90b0 : 0xf02858,
                 random.between(0, 6));
    }
    place(scene, roses.canvas, 2);
    motes(scene, 70, {0, 0}, {960, 480}, {0xffe0f0, 0xfff0b0}, 4);
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

// The flag chooses between garden and daylight only; the torchlit ground has its own function
// below.
void scene(cairo_t* c, bool roseGarden) { roseGarden ? garden(c) : joustingGround(c, false); }

void joustingGroundByTorchlight(cairo_t* c) { joustingGround(c, true); }

}  // namespace art::slot_dervanth
