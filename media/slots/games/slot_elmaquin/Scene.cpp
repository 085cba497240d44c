// The backgrounds: a bazaar in the evening, its roofs by night in free games, and a stall with lamps for the bonus.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Masonry.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_elmaquin {

// A pointed window; `sill` is the middle of its lower edge.
static Shape archedWindow(Point sill, double size) {
    // In units of size the window is .84 wide and 1.5 high, so a size of 10 gives 8.4 by 15.
    return moved(scaled(blob("-.42,0 | -.42,-.8 -.3,-1.15 0,-1.5 | .3,-1.15 .42,-.8 .42,0 |"), {0, 0}, size, size), sill);
}

// A row of flat roofs, domes and towers; behind some of the windows there is light.
static void roofs(Layer& scene, double y, double size, Colour wall, Colour dome, Colour window, int seed) {
    // A fixed seed gives the same town at every drawing. Each draw moves the sequence on, so
    // adding, dropping or reordering one changes the houses that come after it.
    SeededRandom random(seed);
    Figure town(scene);
    int number = seed;
    // Steps vary from 1.5 to 2.1 sizes while a house is 2 wide, so most neighbours overlap and a
    // few leave a gap: at size 30, steps of 45 to 63 against a width of 60.
    for (double x = -10; x < 990; x += size * random.between(1.5, 2.1), number++) {
        // The running number, which starts at the seed, shapes the skyline: of every four
        // buildings, remainder 0 is a tower, 1 and 2 are domed houses and 3 has a flat roof.
        const bool tower = number % 4 == 0;
        const double half = size * (tower ? .3 : 1), top = y - size * (tower ? 1.7 : random.between(0, .6));
        const Area front{x - half, top, 2 * half, std::min(size * 7, sceneHeight - top)};
        const Colour own = wall * random.between(.85, 1.15);
        // The wall continues to the bottom of the scene, so no sky shows beneath a row, whatever
        // is drawn in front of it.
        town.add(matter::paper, plate(front.x, top, front.w, sceneHeight - top),
                 along({front.x, 0}, {front.x + front.w, 0}, {{0, mix(own, white, .14)}, {.5, own}, {1, own * .62}}), [&](cairo_t* c) {
            weathered(front, size * .2, number)(c);
            // Rows start one size below the top and follow at 1.3 sizes, which makes five: 1, 2.3,
            // 3.6, 4.9 and 6.2 all lie below the limit of 7.
            for (double row = top + size; row < top + size * 7; row += size * 1.3)
                for (const double across : tower ? std::vector{0.} : std::vector{-.55, 0., .55}) {
                    const Point sill{x + across * size, row};
                    const bool lit = random.between(0, 1) < .45;
                    // The glow goes down before the frame and the pane, so it shows only around
                    // the window.
                    if (lit) glowSpot(c, sill - Point{0, size * .15}, size * .5, alpha(window, .4));
                    // A slightly larger and lower arch in a lighter wall colour, which the pane
                    // then covers except for a rim.
                    painted(archedWindow(sill + Point{0, size * .03}, size * .32), mix(own, white, .4))(c);
                    painted(archedWindow(sill, size * .26), lit ? window : wall * .35)(c);
                }
        });
        town.add(matter::paper, plate(front.x - size * .06, top - size * .05, front.w + size * .12, size * .14), mix(own, white, .25));
        if (number % 4 != 3)
            town.add(matter::porcelain, onionDome({x, top + 1}, tower ? size * .46 : size * .74), number % 2 ? dome : mix(dome, 0xffc040, .8) * dome.b);
    }
    town.canvas.put(scene);
}

static void lantern(Layer& scene, Point at, double size, Colour glass) {
    // Goes straight onto the scene because it reaches 3.4 sizes, while the figure below is only 2
    // sizes wide to either side.
    glowSpot(scene, at, size * 3.4, alpha(glass, .55));
    Figure figure(scene, Area{at.x - 2 * size, 0, 4 * size, at.y + 3 * size});
    // The cord starts at y 0, so a lantern hangs from the top edge of the scene wherever it is
    // placed.
    figure.mark(plate(at.x - .8, 0, 1.6, at.y), 0x4c2c10);
    const Shape body = moved(scaled(facet("-.6,-.8 .6,-.8 1,0 .5,1 -.5,1 -1,0"), {0, 0}, size, size), at);
    figure.add(matter::glass, body, around(at, size * 1.1, {{0, 0xfffbe0}, {.5, glass}, {1, glass * .6}}),
               drawn(together({body, scaled(body, at, .4, 1)}), 0x6c3c0c, 1.8));
    figure.add(matter::cast(metal::gold),
               together({onionDome(at - Point{0, size * .76}, size * .62), leaf(at + Point{0, size * .9}, at + Point{0, size * 1.7}, size * .4)}));
    figure.canvas.put(scene);
}

// Each stripe is 30 wide, so 5 of them span a stall of 150 and 32 the full 960. The scallop hangs
// 12 below drop.
static void awning(Figure& figure, double left, double top, int stripes, double drop, Colour colour) {
    for (int i = 0; i < stripes; i++) {
        const double x = left + i * 30;
        figure.add(matter::cloth, blob({{x, top, corner}, {x + 30, top, corner}, {x + 30, top + drop, corner}, {x + 15, top + drop + 12},
                                        {x, top + drop, corner}}), i % 2 ? 0xfff0d0 : colour);
    }
}

// A rug that hangs from `hook`, the middle of its upper edge.
static void rug(Figure& figure, Point hook, Colour colour) {
    const Area cloth{hook.x - 34, hook.y, 68, 116};
    figure.add(matter::cloth, plate(cloth), colour, [&](cairo_t* c) {
        drawn(plate(cloth.grown(-6)), 0xffc860, 3)(c);
        // Gives three lozenges, at 26, 58 and 90 below the hook; the next, at 122, would miss the
        // cloth, which is 116 long.
        for (double y = cloth.y + 26; y < cloth.y + cloth.h - 12; y += 32) {
            const Point middle{hook.x, y};
            painted(facet({middle - Point{0, 15}, middle + Point{20, 0}, middle + Point{0, 15}, middle - Point{20, 0}}), 0xffe8b8)(c);
            painted(star(middle, 4, 11, 4), colour * .6)(c);
        }
    });
}

static void spiceSacks(Figure& figure, Point foot, int first) {
    constexpr std::uint32_t spices[] = {0xffa010, 0xd82818, 0xf0d020, 0x68a030};
    for (int i = 0; i < 3; i++) {
        // The first sack stands 34 higher and is drawn first, so the two in front overlap it.
        const Point at = foot + Point{i == 0 ? 0. : i == 1 ? -30. : 30., i == 0 ? -34. : 0.};
        // The heap of spice precedes its sack, whose rim hides the heap's lower edge. The colours
        // rotate with first: 2 gives entries 2, 3 and 0.
        figure.add(matter::fur, moved(blob("-26,-38 | -10,-56 0,-66 10,-56 26,-38 |"), at), spices[(first + i) % 4]);
        figure.add(matter::cloth, moved(together({blob("-27,-36 | 27,-36 | 31,-10 22,4 -22,4 -31,-10"), wire("-27,-36 0,-33 27,-36", 9)}), at), 0xc89858);
    }
}

void town(Layer& scene, bool night) {
    sky(scene, night ? Tones{0x080830, 0x241870, 0x6030a0} : Tones{0x2848b8, 0xe888a0, 0xffc060, 0xffc060}, {{660, 60}, night ? 0x98a8ffu : 0xffe0a0u, .7},
        {.colour = night ? 0x5848a8u : 0xffd0b0u, .amount = .3, .lowest = 220});
    if (night) stars(scene, 220, 300), fullMoon(scene, {672, 44}, 30);
    // By night the near roofs sink by the full 70 and the far ones by a quarter, 17.5, which opens
    // more sky and keeps the far row higher up.
    const double sink = night ? 70 : 0;
    roofs(scene, 100 + sink / 4, 30, night ? 0x20185c : 0xe8a088, night ? 0x3c58b0 : 0x68b8d0, night ? 0xffc860 : 0x985868, 1);
    roofs(scene, 220 + sink, 48, night ? 0x5c3c94 : 0xe8b070, night ? 0x2878a8 : 0x18b0c8, night ? 0xffb840 : 0x6c3848, 4);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    town(scene, freeGames);
    if (freeGames) {
        mist(scene, 380, 570, 0xa078f0, .7);
        motes(scene, 80, {0, 0}, {960, 500}, {0xffc860, 0xd898ff}, 4);
    } else {
        Figure stalls(scene);
        for (const double left : {-10., 820.}) {
            stalls.add(matter::wood, plate(left, 300, 150, 200), down(300, 500, {0x30142c, 0x6c3428}));
            rug(stalls, {left < 0 ? 42. : 918., 320}, left < 0 ? 0x1878a8 : 0xb02850);
            awning(stalls, left, 270, 5, 46, left < 0 ? 0xd82848 : 0x1898b0);
            spiceSacks(stalls, {left < 0 ? 40. : 920., 488}, left < 0 ? 0 : 2);
        }
        // A lamp for sale on either side.
        for (const double x : {32., 928.}) {
            stalls.add(matter::wood, plate(x - 40, 262, 80, 9, 2), 0xd89050);
            // The negative scale mirrors the right lamp, so the two face opposite ways.
            pasted(stalls, {150, 134}, {x, 239}, x < 480 ? .38 : -.38, [](Figure& lamp) { oilLamp(lamp, metal::gold, 0x18c8d8); });
        }
        place(scene, stalls.canvas, 3);
    }
    for (const Point at : Line("22,150 938,150 62,176 898,176 278,46")) lantern(scene, at, 15, at.y > 200 ? 0x38e0d0 : 0xffa030);
    // Grades backdrop, stalls and lanterns together. The two cheering figures are placed
    // afterwards and so keep their own colours.
    grade(scene, .15, 1.2, .08);
    placed(cheering(freedGenie, 0x1c0840), {-35, 289}, .62)(scene);
    placed(cheering(delightedPrincess, 0x1c0840), {802, 255}, .72)(scene);
    scene.put(under);
}

// The stall of the bonus: each lamp has an arch of its own, lit from behind, and a shelf on which its shadow falls.
void bonusScene(cairo_t* under) {
    // Seven lamps share four lights in the order of the arches: the upper row takes 0, 1, 2 and
    // the lower 3, 0, 1, 2.
    constexpr Colour lights[] = {0xffb840, 0x40d8f0, 0xff6c50, 0xff78c8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    town(scene, true);
    Figure stall(scene);
    stall.add(matter::lacquer(6), plate(88, 0, 784, 580), down(0, 570, {0x7c2c58, 0x4c1444, 0x280c30}), [](cairo_t* c) {
        // Thirteen columns by ten rows, 60 apart; the integer division i / 13 picks the row.
        for (int i = 0; i < 130; i++) drawn(star({120. + i % 13 * 60, 30. + i / 13 * 60}, 8, 26, 19), {0xffb860, .2}, 1.6)(c);
    });
    int number = 0;
    for (const Point foot : Line("280,284 480,284 680,284 180,488 380,488 580,488 780,488")) {
        const Colour light = lights[number++ % 4];
        // The lower row has four arches between the posts, the upper one three.
        const double narrow = foot.y > 400 ? .76 : 1;
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(foot + Point{x * narrow, y}, sharp); };
        const Shape arch = blob({at(-84, 0, true), at(-84, -72), at(-92, -104), at(-58, -140), at(0, -178, true), at(58, -140), at(92, -104), at(84, -72),
                                 at(84, 0, true)});
        stall.add(matter::forged(metal::gold, 4), drawn(arch, white, 11));
        // Covers the inner half of the golden stroke, so about 5.5 of its 11 remain visible as a
        // rim.
        stall.mark(arch, around(foot - Point{0, 56}, 128, {{0, mix(light, white, .75)}, {.3, light}, {.72, mix(light, 0x501050, .6)}, {1, 0x300c3c}}));
    }
    // Rugs and brass between the arches.
    for (const auto& [x, colour] : {std::pair{136., 0x1878a8}, {824., 0xb02850}}) {
        rug(stall, {x, 96}, colour);
        stall.add(matter::cast(metal::gold), wire({{x - 38, 96}, {x + 38, 96}}, 6));
    }
    for (const double x : {78., 858.}) stall.add(matter::wood, plate(x, 0, 26, 570), along({x, 0}, {x + 26, 0}, {0xd88440, 0x7c3c18}));
    // Shelves follow the arches to cover their feet: the upper one spans y 270 to 286, and its
    // arches end at 284.
    for (const auto& [y, half] : {std::pair{278., 330.}, {482., 412.}}) {
        stall.add(matter::lacquer(2), facet({{480 - half + 16, y - 8}, {480 + half - 16, y - 8}, {480 + half, y + 8}, {480 - half, y + 8}}), 0xf0b060);
        stall.add(matter::lacquer(4), plate(480 - half, y + 7, 2 * half, 15, 4), down(y + 7, y + 22, {0xc87830, 0x6c3010}));
        for (double x = 480 - half + 20; x < 480 + half; x += 40) stall.add(matter::cast(metal::gold), star({x, y + 14.5}, 4, 7, 3.4));
    }
    awning(stall, 0, -10, 32, 36, 0xf09818);
    spiceSacks(stall, {46, 570}, 0);
    spiceSacks(stall, {914, 570}, 1);
    place(scene, stall.canvas, 5);
    // Darkens the stall towards its corners, where only the lamps give light. Each lamp lights its own shelf.
    filled(around({480, 300}, 640, {{0, {0x180420, 0}}, {.5, {0x180420, .04}}, {1, {0x200838, .42}}}))(scene);
    // Starts the colours afresh. This list has to keep the order of the arches above, or a lamp
    // would glow in a colour other than its arch.
    number = 0;
    for (const Point foot : Line("280,280 480,280 680,280 180,484 380,484 580,484 780,484")) {
        glowSpot(scene, foot - Point{0, 60}, 190, alpha(lights[number++ % 4], .34));
        contactShade(foot, 62, 9, {0x28081c, .8})(scene);
    }
    for (const Point at : Line("44,250 916,250")) lantern(scene, at, 21, 0x38e0d0);
    grade(scene, .15, 1.14, .1);
    scene.put(under);
}

}  // namespace art::slot_elmaquin
