// The background of the reels: a yard between a tea house and a pottery. In free games the moon shines on it.
#include "media/parts/Cats.h"
#include "media/parts/Dragons.h"
#include "media/parts/Eaves.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::cslot_tarquessel {

namespace {

// The colours of one hour. scene() picks a set and hands it to both houses; the flag night decides
// what has no colour here, such as the moon, the stars and the tint over the houses.
struct TimeOfDay {
    Tones sky;
    Colour light, far, near, wall, ground;
    bool night;
};

// The values are matched to the members by position, so a new member or a changed order in
// TimeOfDay must be followed in both sets.
const TimeOfDay morning{{{0, 0x2c6cc8}, {.4, 0x74b8f0}, {.75, 0xffe8c0}, {1, 0xffd898}}, 0xfff0c0, 0x5c8cc0, 0x245080, 0xd8a060, 0xc89c64, false};
const TimeOfDay byNight{{{0, 0x060c2c}, {.5, 0x14306c}, {1, 0x2c6c8c}}, 0x7cf0c8, 0x1c4478, 0x0a1c40, 0x503c60, 0x24405c, true};

// A jar of painted porcelain, on 60 x 60 units.
void feedJar(Figure& figure, Point foot, double size, Colour glaze) {
    // The jar is scaled about its foot, which therefore stays on the shelf at any size. The glaze
    // bands' widths are multiplied by size separately, since laid acts on shapes and not on
    // strokes.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::porcelain, laid(blob("-9,0 | 9,0 | 19,-18 17,-34 9,-41 | -9,-41 | -17,-34 -19,-18")), 0xf4f8ff,
               all({drawn(laid(curve("-20,-30 0,-27 20,-30")), glaze, 4 * size), drawn(laid(curve("-20,-10 0,-7 20,-10")), glaze, 3 * size),
                    painted(laid(disc({0, -19}, 5.4)), glaze)}));
    figure.add(matter::porcelain, laid(together({oval({0, -42}, 12, 4), disc({0, -47}, 3.6)})), glaze);
}

// Draws `host` behind a lit window, seen to the waist.
void atTheWindow(Figure& house, const Area& window, const std::function<void(Figure&)>& host) {
    // The pane's light goes first, the guest over it and the wooden frame last, so that the frame
    // hides the edge where the guest is cut off.
    house.mark(plate(window, 6), around(window.middle() - Point{0, window.h * .2}, window.h, {0xfff4c0, 0xffc060, 0xb85820}));
    glowSpot(house.canvas, window.middle(), window.h * .9, {0xffb048, .5});
    house.mark([&](cairo_t* c) {
        clipped(plate(window, 6), [&](cairo_t* c) {
            // The guest gets a figure of his own, so that the outline follows him and not the
            // window. He is drawn in the house's coordinates: the cat's middle, {67, 224}, lies in
            // a pane from x 22 to 114 and y 176 to 264, and her body is cut off below that.
            Figure inside(c, window);
            host(inside);
            inside.outline({0x301008, .9});
            inside.canvas.put(c);
            // The window frame's shadow lies on the host.
            drawn(plate(Area{window.x - 5, window.y - 5, window.w + 20, window.h + 20}, 8), {0x40140c, .22}, 26)(c);
            // The line runs 2 outside the pane at the left and top and is 12 wide, so it reaches 4
            // inwards there. At the right and bottom it lies 12 outside, and the clip removes it.
            // The shadow thus falls from the left and top.
            drawn(plate(Area{window.x - 2, window.y - 2, window.w + 14, window.h + 14}, 8), {0x40140c, .22}, 12)(c);
        })(c);
    });
    house.add(matter::wood, drawn(plate(window, 6), 0x7c3c1c, 7));
}

// The tea house's cat, with both paws on the sill.
void houseCat(Figure& figure) {
    const Tones ginger{0xffd890, 0xf09838, 0xa04c14};
    figure.add(matter::fur, blob("34,280 | 38,250 50,234 82,234 96,250 100,280 |"), down(230, 280, ginger));
    figure.add(matter::fur, oval({67, 262}, 15, 20), 0xfff4e0);
    laughingCat(figure, {.middle = {67, 224}, .size = 24, .coat = ginger, .leftEar = 0xe88830, .rightEar = 0xe88830,
                         .markings = [](Point middle, double size, cairo_t* c) {
        // The stripes are given in parts of the head's size, so they keep their place when the cat
        // is resized: at size 24 they begin 22.8 above the head's middle.
        for (const double x : {-.3, 0., .3}) drawn(curve({middle + Point{x, -.95} * size, middle + Point{x * .8, -.56} * size}), {0x9c4410, .8}, size * .12)(c);
    }});
    figure.add(matter::silk, wire("50,246 67,251 84,246", 5), 0xd82030);
    figure.add(matter::cast(metal::gold), disc({67, 253}, 5));
    // The paws come last, so that they lie over the chest.
    for (const double x : {44., 90.}) figure.add(matter::fur, oval({x, 260}, 10, 8), 0xfff0d8, drawn(together({curve({{x - 3, 260}, {x - 3, 267}}), curve({{x + 3, 260}, {x + 3, 267}})}), 0xc08050, 1.4));
}

// A cherry bough in a vase.
void vaseWithBough(Figure& figure) {
    // The boughs go in before the jar, whose body then hides their lower ends. The jar's foot at y
    // 276 is a little below the pane's edge at 272, so the vase seems to stand behind the sill.
    bloomingBough(figure, "888,240 884,222 894,206 912,200 926,202", 5, 8, 0xff90b8);
    bloomingBough(figure, "886,238 878,216 864,206 852,208", 4, 7, 0xff90b8);
    feedJar(figure, {886, 276}, 1, 0x2868d8);
}

// Each step is 17 higher than the last but 20 tall, so the overlap of 3 leaves no gap. The sign of
// side sets the way the stair climbs, and min finds the left edge for either sign: with foot.x 20
// and side -1, the first step spans -150 to 20.
void steps(Figure& yard, Point foot, double side, Colour stone) {
    for (int i = 0; i < 6; i++) {
        const double x = foot.x + side * i * 27, y = foot.y - i * 17;
        yard.add(matter::stone, plate(std::min(x, x + side * 170), y, 170, 20, 2), down(y, y + 20, {{0, mix(stone, white, .3)}, {.4, stone},
                                                                                                    {1, stone * .5}}));
    }
}

// The tea house: two storeys, tea on the counter, and lanterns along the stair.
void teaHouse(Figure& house, const TimeOfDay& hour) {
    const Colour wood = hour.night ? Colour(0x6c3438) : Colour(0xb05c2c);
    const auto wall = [&](double top, double right, double high) {
        house.add(matter::wood, plate(-20, top, right + 20, high), along({0, 0}, {right, 0}, {{0, wood * 1.1}, {1, wood * .6}}), [&](cairo_t* c) {
            for (double y = top; y < top + high; y += 15) drawn(curve({{-20, y}, {right, y + 2}}), {0x2c1008, .5}, 1.6)(c);
        });
    };
    // Builds the upper storey before the lower one. Each roof is added after its wall and given a
    // height 8 below the wall's top, 158 against 150 and 326 against 318.
    wall(150, 132, 150);
    atTheWindow(house, {22, 176, 92, 88}, houseCat);
    tiledRoof(house, {58, 158}, 102, 44, hour.night ? 0x1c7074 : 0x18a080);
    wall(318, 150, 260);
    house.mark(plate(10, 346, 124, 96, 6), around({72, 380}, 90, {0xffe8a0, 0xf09838, 0x803414}));
    glowSpot(house.canvas, {72, 390}, 100, {0xffb048, .5});
    // A teapot on the counter.
    house.add(matter::lacquered, moved(together({blob("-26,0 | -30,-16 -22,-32 0,-38 22,-32 30,-16 26,0 |"), strand("26,-14 40,-20 44,-34", 10, 6)}),
                                       {62, 430}), 0xe83c38);
    house.add(matter::cast(metal::gold), moved(together({wire("-22,-32 -20,-54 0,-62 20,-54 22,-32", 4), disc({0, -40}, 5), wire("-28,-12 0,-8 28,-12", 4)}),
                                               {62, 430}));
    for (const double x : {104., 122.}) house.add(matter::porcelain, moved(blob("-8,-13 | 8,-13 | 6,0 -6,0 |"), {x, 430}), 0xf4f8ff);
    // The counter's board starts at y 428 and comes after the teapot and cups, whose feet are at
    // 430, so it covers their lower edge and they stand firmly on it.
    house.add(matter::wood, plate(-10, 428, 156, 16, 4), wood * 1.4);
    house.add(matter::wood, plate(-10, 444, 150, 60), wood * .9);
    tiledRoof(house, {66, 326}, 112, 42, hour.night ? 0x1c7074 : 0x18a080);
    steps(house, {20, 556}, -1, hour.night ? 0x586890 : 0xc8b090);
    // The height picks the size: the two lanterns at y 300 get 10, the three lower ones 15.
    for (const Point at : Line("150,350 162,420 146,486 24,300 120,300")) paperLamp(house, at, at.y > 310 ? 15 : 10, 0xf0442c, true);
}

// The pottery, with jars on its shelves and a burning kiln.
void pottery(Figure& house, const TimeOfDay& hour) {
    const Colour clay = hour.night ? Colour(0x54405c) : Colour(0xd8a878), wood = hour.night ? Colour(0x5c3040) : Colour(0x8c4c28);
    house.add(matter::paper, plate(812, 170, 170, 400), along({812, 0}, {960, 0}, {{0, clay * .75}, {1, clay * 1.1}}), weathered({812, 170, 170, 400}, 18,
                                                                                                              3));
    atTheWindow(house, {836, 190, 100, 82}, vaseWithBough);
    constexpr Colour glazes[] = {0xd83838, 0x18a080};
    house.add(matter::wood, plate(818, 338, 150, 9, 2), wood * 1.4);
    // The index also picks the glaze, so the loop must not run past the list of glazes. The jars'
    // feet are at y 338, the top of the shelf.
    for (int i = 0; i < 2; i++) feedJar(house, {878. + i * 46, 338}, .9, glazes[i]);
    tiledRoof(house, {894, 180}, 104, 46, hour.night ? 0x7c2c3c : 0xd85838);
    // Lifts the kiln's shapes by 74. The glow, gradients and fire are not passed through it and
    // carry final positions: the mouth's floor at 552 lands on 478, where the bonfire burns.
    const auto up = [](const Shape& shape) { return moved(shape, {0, -74}); };
    glowSpot(house.canvas, {900, 430}, 120, {0xff8020, .7});
    house.add(matter::stone, up(blob("826,650 | 830,500 850,446 896,424 942,446 966,500 972,650 |")), around({880, 390}, 130, {0xe8a078, 0xa85838, 0x50241c}),
              brokenRock({820, 346, 160, 230}, 16, .7, 5));
    house.mark(up(blob("868,552 | 868,510 880,488 898,480 916,488 928,510 928,552 |")), around({898, 466}, 66, {0xffffc8, 0xffa020, 0xc83008}));
    bonfire(house, {898, 478}, 48, 64);
    // The arch follows the fire so that its stones frame the flames.
    house.add(matter::stone, drawn(up(curve("866,554 866,510 879,486 898,477 917,486 930,510 930,554")), 0x8c5440, 9));
}

}  // namespace

// Paints from back to front into a layer of its own: sky, hills, ground, houses, dragon, motes.
// Nothing reaches under until the last line, so the grading before it acts on the whole picture.
void scene(cairo_t* under, bool freeGames) {
    const TimeOfDay& hour = freeGames ? byNight : morning;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // The sky's glow and the moon share this point, so the moon sits in the middle of its own
    // light. By day there is a glow without a disc.
    const Point lamp = hour.night ? Point{806, 74} : Point{620, 150};
    sky(scene, hour.sky, {lamp, hour.light, .7},
        {.colour = hour.night ? Colour(0x2c5c7c) : Colour(0xffffff), .amount = .35, .lowest = 260});
    if (hour.night) {
        stars(scene, 110, 300);
        fullMoon(scene, lamp, 23);
    }
    // Three ridges, far to near, at y 250, 296 and 342. Their crests take 0, 1/3 and 2/3 of the
    // way from far to near, and the foot is .2 further on, which stays below 1. A different seed
    // gives each its own outline.
    for (int plane = 0; plane < 3; ++plane)
        ridge(scene, {.y = 250 + 46. * plane, .height = 44 - 8. * plane, .width = 130 + 40. * plane,
                      .crest = mix(hour.far, hour.near, plane / 3.), .foot = mix(hour.far, hour.near, plane / 3. + .2), .seed = 5 + plane});
    painted(plate(0, 400, sceneWidth, 170), down(400, 570, {{0, hour.ground}, {1, hour.ground * .5}}))(scene);
    // The paving recedes: the square of row puts the rows at y 412, 420, 444, 484 and 540 while
    // the slabs widen from 34 to 82. Nineteen slabs are enough for the narrowest row, which spans
    // 157 to 803, between the two houses.
    for (int row = 0; row < 5; ++row)
        for (int i = -9; i <= 9; ++i) {
            const double y = 412 + row * row * 8., width = 34 + 12 * row;
            // Odd rows shift by half a slab, and 4 units are left free as a joint. Using & 1
            // alternates the shade correctly for negative i too, where % 2 could give -1.
            painted(plate(480 + (i + row % 2 * .5) * width - width / 2 + 2, y, width - 4, 6 + 4 * row, 4),
                    alpha(hour.light, .1 + .03 * ((i + row) & 1)))(scene);
        }
    // Both houses share one figure, so the night tint and outline touch them and leave the sky and
    // ground alone. The tint comes before the outline, which keeps its own colour.
    Figure street(scene);
    teaHouse(street, hour);
    pottery(street, hour);
    if (hour.night) tint(street.canvas, filled({0x101848, .3}));
    street.outline({0x180c10, .7}, .9);
    place(scene, street.canvas, 4);
    // The yard's dragon looks over the reels' frame. In free games the dragon lies lower, since the bar of free games
    // covers the top of the yard.
    mirrored([&](cairo_t* c) {
        // The dragon is drawn at the left, within 320 units, and mirrored about the scene's
        // middle, so a point at x 118 lands at sceneWidth - 118.
        Figure dragon(c, Area{0, 0, 320, sceneHeight});
        skyDragon(dragon, {.hide = {0xc8ffd8, 0x28c890, 0x08705c}, .flame = 0xff7820, .tip = 0xffe070, .belly = 0xfff0b0},
                  freeGames ? "118,142 84,160 150,216 172,290 128,380 160,470 120,600" : "118,84 78,100 116,176 172,250 134,340 172,430 120,600", 40, .62);
        dragon.outline({0x04302c, .95}, 1.3);
        place(c, dragon.canvas, 6);
    }, sceneWidth / 2)(scene);
    // The motes float in front of houses and dragon, and take the hour's light as their second
    // colour.
    motes(scene, 60, {0, 80}, {960, 560}, {0xffe8a0, hour.light}, 3.6);
    grade(scene, .18, 1.2, .08);
    scene.put(under);
}

}  // namespace art::cslot_tarquessel
