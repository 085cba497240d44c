// The scenery of the win celebrations: a pavilion over a lily pond at dusk, lit from within.
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

// The water itself starts 12 lower, at 442, just under the pavilion's columns, which end at 440.
// The pavilion and bridge have their own fixed heights, so a change here must be carried over to
// them.
constexpr double pondLine = 430;

static void litPavilion(Figure& hall) {
    // The glow is centred on winLight, as is the light in the sky of festiveScene, so both seem to
    // have one source.
    hall.mark(plate(196, 170, 568, 262), around(winLight, 330, {{0, 0xfffbe0}, {.45, 0xffd070}, {1, 0xe05838}}));
    // Twelve doors fill the wall from 196 to 764. The thirteenth would start at 763.6, which the
    // limit of 760 keeps out.
    for (double x = 196; x < 760; x += 47.3)  // latticed doors
        hall.mark(drawn(together({plate(x, 196, 47.3, 236), curve({{x, 226}, {x + 47.3, 226}}), curve({{x + 23.6, 196}, {x + 23.6, 226}})}),
                        {0x8c2c28, .6}, 3));
    for (const double x : {186., 340., 604., 758.}) hall.add(matter::lacquered, plate(x, 160, 17, 280, 3), 0xc02838);
    hall.add(matter::lacquer(3), plate(166, 178, 628, 16, 3), 0x1c7468);
    tiledRoof(hall, {480, 176}, 400, 92, 0x285870);
    // A bridge leads to the pavilion from both shores.
    hall.add(matter::stone, plate(-10, 428, 980, 16, 3), 0xc0a0b8);
    hall.add(matter::lacquered, together({plate(-10, 396, 980, 6, 3), plate(-10, 412, 980, 5, 2)}), 0xd03038);
    for (double x = 26; x < 960; x += 75.6) {
        hall.add(matter::lacquered, plate(x - 4, 390, 8, 42, 2), 0xb02430);
        hall.add(matter::cast(metal::gold), disc({x, 389}, 5));
    }
}

// The order matters around the pond: hills, pavilion and lamps must be on the scene before it is
// reflected, and the leaves come after that, so that they float on the reflection. The grading
// goes last to tint everything alike.
void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x241858}, {.3, 0x88407c}, {.6, 0xffa070}, {1, 0xffa070}}, {winLight, 0xffd8a0, .9},
        {.colour = 0xff88a0, .amount = .4, .stretch = 4, .lowest = 320});
    stars(scene, 60, 140);
    ridge(scene, {.y = 380, .height = 70, .width = 190, .crest = 0x9c5480, .foot = 0x70386c, .roughness = .1});
    ridge(scene, {.y = 416, .height = 26, .width = 120, .crest = 0x3c2858, .foot = 0x2c1c4c, .seed = 4});
    Figure hall(scene);
    litPavilion(hall);
    place(scene, hall.canvas, 2);
    for (const double x : {112., 848.}) {
        Figure lamp(scene);
        lantern(lamp, {x, 150}, 34, 25, 0);
        // With cord 34 and radius 25 the lamp's centre is at y = 209, close to the glow. The lamp
        // waits on its own canvas until the glow is down, or the glow would cover it.
        glowSpot(scene, {x, 206}, 130, {0xff8838, .75});
        lamp.canvas.put(scene);
    }
    painted(plate(-10, pondLine + 12, 980, 220), 0x30204c)(scene);
    reflect(scene, pondLine + 12, .8, 5);
    Figure pond(scene);
    SeededRandom random(7);
    for (int i = 0; i < 26; i++) {  // leaves on the pond, larger where they are nearer
        // The root crowds the leaves towards the viewer: about three in four lie in the nearer
        // half. A draw of .25 gives near = .5, so y = 539 and a half-width of 36. The lower bound
        // .02 keeps near above .14, clear of the far edge.
        const double near = std::sqrt(random.between(.02, 1)), x = random.between(-20, 980), y = pondLine + 24 + near * 170, wide = 14 + 44 * near;
        pond.add(matter::leaf, oval({x, y}, wide, wide * .26), mix(0x287060, 0x68a868, near));
        if (i % 3 == 0) blossom(pond, {x, y - wide * .3}, wide * .36, 0xffb0d0, 7, x);
    }
    pond.canvas.put(scene);
    motes(scene, 90, {20, 90}, {940, 600}, {0xffe890, 0xffffff}, 5, 3);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: a leaf of a rosette like the one in the sound hole of a lute.
static void rosetteLeaf(cairo_t* c, int number) {
    // The low opacities, fading from .35 to .03 at the rim, let the scenery show through the halo.
    const Tones light{{0, {0xfffbe0, .35}}, {.5, {0xffc890, .24}}, {1, {0xff80b0, .03}}};
    if (number % 2) return painted(together({leaf(dial(0, 12), dial(0, 58), 9), disc(dial(0, 68), 6)}), around({0, 0}, 98, light))(c);
    painted(leaf(dial(0, 10), dial(0, 98), 16), around({0, 0}, 98, light))(c);
    drawn(arc({0, 0}, 80, -pi / 2 - .3, -pi / 2 + .3), {0xfff0d0, .13}, 4)(c);
}

// One curve is drawn twice, the dark and wider one 2 lower, so that it shows as a shaded lower
// edge. The thin highlight follows just the first bends.
static void silkRibbon(cairo_t* c) {
    drawn(curve("-19,6 -10,-8 0,5 10,-7 19,4"), 0xa01850, 8)(c);
    drawn(curve("-19,4 -10,-10 0,3 10,-9 19,2"), 0xff5890, 5)(c);
    drawn(curve("-17,2 -10,-11 -4,-4"), 0xffd0e0, 1.6)(c);
}

// The board for the amount won: the lid of a gift box, with a ribbon tied at both sides.
static void giftLid(Figure& board, const Area& field) {
    // The inner plate leaves a rim 15 wide, and the ribbons lie along it: each runs from 16
    // outside the field to 2 inside, so little is lost to the amount.
    board.add(matter::lacquer(8), plate(field.grown(18), 16), darkerAtEdges(field, 0xa83068));
    board.add(matter::lacquer(4), plate(field.grown(3), 8), darkerAtEdges(field, 0x701c50));
    for (const double x : {field.x - 7, field.x + field.w + 7})
        board.add(matter::silk, plate(x - 9, field.y - 18, 18, field.h + 36, 2), along({x - 9, 0}, {x + 9, 0}, {0xfff0a0, 0xf0b030, 0xb06810}));
    for (const double y : {field.y - 11, field.y + field.h + 11}) board.add(matter::cast(metal::gold), plate(field.x + 6, y - 2, field.w - 12, 4, 2));
    for (const double side : {-1., 1.}) bow(board, {field.middle().x + side * (field.w / 2 + 3), field.y - 2}, 26, 0xffc840);
}

static void gift(Figure& heap, Point middle, int number) {
    // The steps 2 and 1 through five colours change paper and ribbon at different rates, and width
    // and height follow remainders of 3 and 2, so a gift recurs after 30. Number 7 gets papers[4],
    // ribbons[2], half = 31 and high = 52. The number must not be negative, as it picks from the
    // arrays.
    constexpr std::uint32_t papers[] = {0xe83870, 0x28a8d0, 0x8848d8, 0x30b070, 0xf08030}, ribbons[] = {0xffe070, 0xffffff, 0xffb0d0, 0xffe070, 0xffffff};
    const Colour paper = papers[number * 2 % 5], silk = ribbons[number % 5];
    const double half = 27 + number % 3 * 4, high = 40 + number % 2 * 12;
    heap.add(matter::lacquer(4), plate(middle.x - half, middle.y - high / 2, half * 2, high + 20, 3), paper,
             painted(plate(middle.x - 5, middle.y - high, 10, high * 2.4), silk));
    heap.add(matter::lacquer(3), plate(middle.x - half - 4, middle.y - high / 2 - 5, half * 2 + 8, 14, 3), mix(paper, white, .25),
             painted(plate(middle.x - 5, middle.y - high, 10, high), silk));
    bow(heap, middle - Point{0, high / 2 + 8}, 15, silk);
}

WinScenery winScenery() {
    // The halo's count has to stay even, or two leaves of the same kind would meet where the wheel
    // closes.
    return {.scene = festiveScene, .halo = wheelOf(16, rosetteLeaf), .shower = tumbling(silkRibbon), .board = boardOf(giftLid),
            .jackpotOrnament = {ornament::eaves(0x2c9c8c, 0xffc040), signs::pointed},
            .ground = heapOf(58, 76, gift)};
}

}  // namespace art::slot_ostrevik
