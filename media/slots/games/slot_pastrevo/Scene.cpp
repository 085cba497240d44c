// The backgrounds: dunes at noon, in free games an oasis by night, and in the bonus a thief's hideout.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

// Paints the two backgrounds of the game from back to front, so whatever comes later covers what
// is there already. Both public functions collect their picture in a Layer of the scene's size and
// put it on the caller's context only in their last line. The first has one flag for day or night,
// which picks the tones and decides whether stars, water and lanterns appear. The bonus picture
// lays rock and sand first, then calls the cave helper, and adds light, shadows and motes on top.
void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const bool night = freeGames;
    sky(scene, night ? Tones{0x080c38, 0x242878, 0x6c48a0, 0x6c48a0} : Tones{0x1890e0, 0x98e4f0, 0xfff4c8, 0xfff4c8},
        {{270, 30}, night ? 0x98a8ffu : 0xfffce0u, night ? .4 : .9},
        {.colour = white, .amount = night ? 0 : .12, .lowest = 140});
    if (night) stars(scene, 260, 220);
    // The ridges come forward from y 170 to 455 in steps of 95 while their height grows from 34 to
    // 52. Dividing by 3. keeps the mix in floating point, so it runs from exactly 0 to exactly 1.
    for (int i = 0; i < 4; i++)
        ridge(scene, {.y = 170. + i * 95, .height = 34. + i * 6, .width = 260,
                      .crest = night ? mix(0x7870c0, 0x504898, i / 3.) : mix(0xffe4a0, 0xffc060, i / 3.),
                      .foot = night ? 0x241c58u : 0xc87028u, .fade = 120, .roughness = 0, .seed = 3 + i});
    if (night) painted(oval({480, 470}, 560, 70), down(400, 540, {0x48c8d8, 0x103878}))(scene);
    Figure palms(scene);
    datePalm(palms, {8, 480}, {50, 120}, 104);
    datePalm(palms, {950, 490}, {912, 100}, 112);
    datePalm(palms, {905, 500}, {944, 300}, 70);
    // The palms still stand on a canvas of their own here, so the tint darkens them and leaves the
    // sky and dunes as they are.
    if (night) tint(palms.canvas, filled({0x141060, .45}));
    place(scene, palms.canvas, 2);
    Figure lamps(scene);
    // By day the list is empty and the loop does nothing. The glows go straight to the scene but
    // the lanterns to their own figure, which is put afterwards, so no glow lies over a lantern.
    for (const Point hook : night ? Line("24,200 936,170 22,330") : Line{}) {
        glowSpot(scene, hook + Point{0, 26}, 60, {0xffb040, .6});
        lantern(lamps, hook, 14);
    }
    lamps.canvas.put(scene);
    // Grading comes before the camel and the guide, who therefore keep their own colours.
    grade(scene, .15, 1.06, .08);
    placed(cheering(laughingCamel, 0x34180c), {-13, 368}, .37)(scene);
    Figure traveller(scene);
    pasted(traveller, {300, 480}, {899, 390}, .6, rejoicingGuide);
    place(scene, traveller.canvas, 3);
    scene.put(under);
}

// A cave full of gold that shines out through its open door.
static void treasureCave(Layer& scene) {
    // The same outline serves twice: 0 gives the opening and 26 the outer edge of the stone, whose
    // top rises from y 84 to 58. The feet stay at y 342 for both.
    const auto arch = [](double out) {
        return blob({{390 - out, 342, corner}, {382 - out, 230}, {404 - out, 140 - out}, {480, 84 - out}, {556 + out, 140 - out}, {578 + out, 230},
                     {570 + out, 342, corner}});
    };
    glowSpot(scene, {480, 220}, 330, {0xffa838, .8});
    Figure front(scene);
    front.add(matter::stone, arch(26), around({480, 220}, 200, {{0, 0xffe8a0}, {.6, 0xe08c48}, {1, 0x7c3c38}}), [](cairo_t* c) {
        for (int i = -9; i <= 9; i++) drawn(curve({{480, 250}, Point{480, 250} + dial(i * .2, 260)}), {0x481828, .6}, 3)(c);
    });
    place(scene, front.canvas, 4);
    clipped(arch(0), [](cairo_t* c) {
        filled(around({480, 210}, 190, {{0, 0xfffce0}, {.35, 0xffe070}, {.7, 0xf09028}, {1, 0x9c3c18}}))(c);
        // The thief stands in gold up to his chest.
        placed([](cairo_t* c) { drawnSymbol(c, thief, .12).put(c); }, {402, 128}, 1.05)(c);
        SeededRandom random(5);
        // The upper rows come first, so the lower coins overlap them as in a real heap.
        for (int row = 7; row >= 0; row--)
            for (double x = 384; x < 580; x += 17) {
                // The crest is 76 in the middle and about 104 at x 384, which leaves a hollow for
                // the thief. Row 7 reaches 74 to 80, so only near the middle can its coins be
                // dropped. A dropped coin draws fewer random numbers, so a change to the crest
                // also rearranges the coins after it.
                const double crest = 30 * std::pow(std::abs(x - 480) / 100, 1.4) + 76, up = row * 11 + random.between(-3, 3);
                if (up < crest) starCoin(c, {x + random.between(-5, 5), 334 - up}, 12,
                                         {random.between(.3, 1.2), pi / 2 + random.between(-.5, .5), random.between(0, 3)});
            }
    })(scene);
    SeededRandom random(8);
    double y = 332;
    for (const double half : {104., 122., 112., 84., 44.}) {  // some coins have rolled out
        for (double x = 480 - half; x <= 480 + half; x += 16)
            starCoin(scene, {x + random.between(-5, 5), y + random.between(-3, 3)}, 12, {random.between(.3, 1.2), pi / 2 + random.between(-.5, .5), random.between(0, 3)});
        y += 8;
    }
}

void bonusScene(cairo_t* under) {
    // Declarators are initialised from left to right, so the scene exists before the other two
    // layers are made from it.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight}), rock = scene.blank(), beam = scene.blank();
    filled(around({480, 220}, 640, {{0, 0xffb060}, {.24, 0xd86848}, {.55, 0x8c3c70}, {1, 0x402068}}))(rock);
    carve(rock, {.width = 58, .ledge = 66, .light = 0xff9c70, .shade = 0x180828, .strength = .24});
    rock.put(scene);
    painted(blob("-20,344 | 240,334 480,338 720,334 980,344 | 980,590 | -20,590 |"),
            around({480, 350}, 560, {{0, 0xffe098}, {.3, 0xf0a058}, {.7, 0xb06058}, {1, 0x703860}}),
            sand({.horizon = 318, .bottom = sceneHeight, .light = 0xffd890, .shade = 0x38102c}))(scene);
    treasureCave(scene);
    // Light from the cave falls on the sand.
    painted(facet("394,340 566,340 900,600 60,600"), down(338, 580, {{0, {0xffe898, .75}}, {1, {0xffa040, .05}}}))(beam);
    blur(beam, 12);
    // Screening can only lighten, so the beam brightens the sand without hiding its grain.
    beam.put(scene, 1, CAIRO_OPERATOR_SCREEN);
    // The shadow of each camel points away from the cave's door.
    for (const Point camel : Line("130,364 330,326 630,326 830,364 250,520 480,504 710,520"))
        contactShade(camel + Point{(camel.x - 480) * .03, 6}, 92, 15, {0x200820, .8})(scene);
    motes(scene, 80, {250, 60}, {710, 420}, {0xffe890, 0xffb040}, 4, 3);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

}  // namespace art::slot_pastrevo
