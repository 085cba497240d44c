// The scenery of the win celebrations: flooded rice terraces at sunrise. Each of them reflects the sun.
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_balvessor/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_balvessor {

// Builds the picture from the sky forwards. Sky and sun share `winLight` as their centre, so the
// light moves with that one point; the tints and edge light of hill and cranes are set by hand to
// suit it.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x382868}, {.25, 0xb83c5c}, {.45, 0xff8c40}, {.62, 0xffd880}, {1, 0xffd880}}, {winLight, 0xffe098, 1},
        {.colour = 0xff7858, .amount = .4, .stretch = 6, .lowest = 340, .seed = 11});
    painted(disc(winLight, 128), around(winLight, 128, {{0, 0xfffff0}, {.9, 0xffe880}, {1, 0xffc050}}))(scene);
    ridge(scene, {.y = 370, .height = 60, .width = 200, .crest = 0xc85850, .foot = 0xffb870, .fade = 90, .roughness = .25, .seed = 9});
    mist(scene, 340, 420, 0xffe0a0, .6);
    const Drawing onItsHill = [](cairo_t* c) {
        Figure hill(c, winStage);
        hill.add(matter::stone, blob("-20,312 | 40,306 170,308 230,330 330,420 | -20,440 |"), 0x704050);
        // The generator starts anew inside the drawing, so each run of it plants the same trees.
        SeededRandom pines(6);
        for (int i = 0; i < 46; i++) {  // old trees hold the slope
            // This follows the hill's outline: 316 up to x = 180, then falling to 408 at x = 330.
            // Each tree stands 2.4 lower than its number before, so later trees overlap earlier
            // ones down the slope.
            const double x = pines.between(-10, 320), crest = 316 + smooth(180, 330, x) * 92;
            foliage(hill.canvas, pines, {x, crest + (i + 1) * 2.4}, pines.between(16, 30), pines.between(10, 17), 90, 4, 0x28303c, 0xa8b860, {480, 250});
        }
        whiteCastle(hill, {112, 312}, 1.75, 0xfff0e0, 0xffd060);
        hill.canvas.put(c);
    };
    // The sun behind the castle's hill lights its right side; the mist of the fields hides its foot.
    backlit(scene, onItsHill, along({40, 0}, {330, 0}, {{0, {0x50184c, .62}}, {.6, {0xa84058, .3}}, {1, {0xff9050, .4}}}), {0xffe8a0, .95}, {1.8, -1});
    // The glows come after the backlight, whose tint would otherwise dull them. Their rows are 44
    // apart, which is the castle's 25 units between storeys at size 1.75; they must follow if its
    // foot or size changes.
    for (const Point window : Line("88,268 112,268 136,268 100,224 124,224 112,180")) glowSpot(scene, window, 26, {0xff9838, .4});
    mist(scene, 350, 440, 0xffc890, .5);
    // Each field reflects the sky. The bank in front of the field is dark, with young rice on it.
    SeededRandom random(3);
    for (int step = 0; step < 8; step++) {
        // The fields start at 410 and end at 676, with gaps growing from 20 to 56. `near` runs
        // from 0 to 1 and enlarges all that belongs to a field.
        const double y = 410 + step * (17 + step * 3), near = step / 7.;
        // Bank and field come from the same maker with the same seed, so their contours agree. The
        // field lies 6 to 18 units lower, and that strip is what shows of the bank.
        const auto line = [&](double down, Colour crest, Colour foot, double fade) {
            return Ridge{.y = y + down, .height = 26 + near * 12, .width = 210 + near * 130, .crest = crest, .foot = foot, .fade = fade, .roughness = 0,
                         .seed = 20 + step};
        };
        const Ridge bank = line(0, 0x7c8c28, 0x2c2410, 14 + near * 10);
        ridge(scene, bank);
        // Blades are 2 to 5 units apart in the farthest field and 6 to 9 in the nearest. The
        // glitter draws on the same generator afterwards, so a further random value here changes
        // it too.
        for (double x = -4; x < 964; x += random.between(2, 5) + 4 * near) {
            // The root lies on the bank, just below its edge and above the field's. Drawing bank,
            // blades and field in this order keeps the water from covering the roots.
            const Point root{x, heightOf(bank, x) + 2 + 3 * near};
            const Point tip = root + dial(random.between(-.5, .5), random.between(5, 9) + 11 * near);
            painted(leaf(root, tip, .8 + near, random.between(-2, 2)), mix(0x5c7020, 0xf0d860, random.between(0, 1)))(scene);
        }
        ridge(scene, line(6 + near * 12, mix(0xffe890, 0xffa058, near), mix(0xe86040, 0x602868, near), 12 + near * 34));
    }
    glitter(scene, random, 480, 416, 640, 150, {0xfff4c0, .6}, 34);
    const Drawing cranes = [](cairo_t* c) {
        for (const Point at : Line("700,120 770,92 842,126 800,170")) drawn(moved(together({curve("-26,-6 -10,-12 0,0 | 10,-14 28,-9"),
                                                                                            curve("-9,8 0,0 14,-3")}), at), white, 4)(c);
    };
    backlit(scene, cranes, 0x481838, {0xffe8a0, .8}, {-1, 1});
    grade(scene, .12, 1.14, .08);
    scene.put(under);
}

// One spoke of the halo, drawn from the origin along x. Odd spokes are 46 long and even ones 64,
// so long and short alternate round the wheel of twelve.
static void earOfLight(cairo_t* c, int number) {
    const double far = number % 2 ? 46 : 64;
    const Line stalk{{8, 0}, {far * .5, -3}, {far * .8, -1}, {far, 6}};
    const Paint light = around({0, 0}, 66, {{0, {0xfff8c8, .4}}, {1, {0xffe070, .55}}});
    std::vector<Shape> grains{strand(stalk, 2, 1)};
    const Line places = placesAlong(stalk, 5);
    // Each place reads the next one for its direction, so the last place bears no grains. Writing
    // `i + 1 <` also keeps an empty list from wrapping below zero.
    for (std::size_t i = places.size() / 3; i + 1 < places.size(); i++)
        for (const double side : {-1., 1.}) grains.push_back(leaf(places[i], polar(places[i], angleOf(places[i], places[i + 1]) + side * .55, 9), 2.2));
    painted(together(grains), light)(c);
}

static void fallingEar(cairo_t* c) {
    // The area is centred on the origin, and the ear has to fit into its 48 units: the stalk runs
    // from -21 to 20.
    Figure ear(c, Area{-24, -24, 48, 48});
    riceEar(ear, {{-21, 7}, {-8, 0}, {8, -3}, {20, 3}}, 8.5);
    ear.outline({0x5c3808, .9}, 1);
    ear.canvas.put(c);
}

static void warBanner(Figure& board, const Area& field) {
    const double right = field.x + field.w, foot = field.y + field.h;
    for (const double x : {field.x - 14, right + 14}) {
        board.add(matter::lacquered, wire({{x, field.y - 8}, {x, foot + 20}}, 9), 0x881c14);
        board.add(matter::cast(metal::silver), leaf({x, field.y - 4}, {x, field.y - 31}, 7));
        board.add(matter::cast(metal::gold), plate(x - 8, field.y - 9, 16, 9, 3));
    }
    board.add(matter::lacquer(3), plate(field.grown(8), 3), darkerAtEdges(field, 0x2c3870), drawn(plate(field.grown(4), 2), 0xe0a838, 3.4));
    // The loops that tie the cloth to its posts: seven on each side, from 12 below the top to 12
    // above the foot. The field must be more than 24 high, since the step would otherwise not
    // advance.
    for (double y = field.y + 12; y < foot; y += (field.h - 24) / 6)
        for (const double x : {field.x - 12, right + 12}) board.add(matter::silk, plate(x - 10, y - 6, 20, 12, 4), 0xf04828);
}

// Five ears are tied where they lie closest, 1.6 apart, and spread to 8 apart at their tips. Odd
// and even sheaves point in opposite directions.
static void sheaf(Figure& heap, Point middle, int number) {
    const double turn = number % 2 ? 1 : -1;
    for (int i = -2; i <= 2; i++)
        riceEar(heap, {middle + Point{-turn * 30, i * 3.}, middle + Point{0, i * 1.6}, middle + Point{turn * 28, i * 6. - 5},
                       middle + Point{turn * 42, i * 8. + 3}}, 9);
    heap.add(matter::silk, oval(middle - Point{turn * 8, 0}, 5, 9), 0xe82818);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, earOfLight), .shower = tumbling(fallingEar), .board = boardOf(warBanner, 0x10081c),
            .jackpotOrnament = {ornament::fan(17, ornament::ear({0xf0ffa0, 0xa8c840, 0x4a7018})), signs::notched},
            .ground = heapOf(46, 58, sheaf)};
}

}  // namespace art::slot_balvessor
