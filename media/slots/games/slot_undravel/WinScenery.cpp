// The scenery of the win celebrations: the teahouse by night. All its windows are lit, and the lake mirrors them.
#include "media/parts/Eaves.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

// Windows, sky and glow share this centre, so the paper of the three storeys fades as if one light
// stood in the house.
constexpr Point feast{480, 336};

// The storey is centred on x 480; half and eaves are distances to one side. The bottom storey,
// with a half of 350, spans x 130 to 830.
static void litStorey(Figure& house, double top, double high, double half, double eaves) {
    house.add(matter::paper, plate(480 - half, top, half * 2, high), around(feast, 420, {0xfffce0, 0xffd468, 0xf08828}), [&](cairo_t* c) {
        for (double x = 480 - half; x <= 480 + half; x += 26) painted(plate(x - 1.6, top, 3.2, high), 0x5c1c14)(c);
        painted(plate(480 - half, top + high * .6, half * 2, 3), 0x5c1c14)(c);
    });
    for (double x = -half; x <= half; x += half / 2) house.add(matter::lacquered, plate(480 + x - 6, top, 12, high), 0xc83020);
    house.add(matter::lacquer(2), plate(480 - half - 18, top + high - 12, half * 2 + 36, 10), 0xd8402c);
    tiledRoof(house, {480, top}, eaves, high * .92, 0x2c5c70);
    for (const double side : {-1., 1.}) paperLamp(house, {480 + side * eaves * .9, top + 20}, 14, 0xff3c28, true);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x14103c}, {.3, 0x4c2468}, {.6, 0xd06070}, {1, 0xffb070}}, {feast, 0xffb868, .9},
        {.colour = 0x8c4878, .amount = .3, .stretch = 4, .lowest = 330, .seed = 3});
    stars(scene, 90, 220);
    ridge(scene, {.y = 330, .height = 90, .width = 150, .crest = 0x382458, .foot = 0xc87080, .fade = 150, .roughness = .3, .seed = 4});
    mist(scene, 330, 480, 0xffc8a0, .6);
    Figure house(scene);
    // Built from the bottom up, so a storey covers the ridge of the roof below. The middle one
    // ends at 266 + 76 = 342, and the lower roof, 84 * .92 = 77 high, more than fills the 54 down
    // to 396.
    litStorey(house, 396, 84, 350, 440);
    litStorey(house, 266, 76, 240, 334);
    litStorey(house, 146, 66, 140, 214);
    place(scene, house.canvas);
    glowSpot(scene, feast, 420, {0xff9838, .5});
    // Mirrors what has been painted by now, so the house and its glow must come before it and the
    // boughs after it. The water line, 488, lies just under the foot of the house at 480, and the
    // mist that follows veils the seam.
    reflect(scene, 488, .85, 8);
    filled(down(480, 640, {{0, {0x182048, 0}}, {1, {0x0c1438, .7}}}))(scene);
    mist(scene, 470, 540, 0xffd8b8, .5);
    for (const double side : {-1., 1.}) {
        // Each bough has a figure of its own: in a shared one, the second tint would darken the
        // first bough twice.
        Figure boughs(scene);
        bloomingBough(boughs, {{480 + side * 500, 250}, {480 + side * 440, 160}, {480 + side * 370, 118}, {480 + side * 290, 66 - side * 18}}, 15, 15,
                      0xf04070);
        tint(boughs.canvas, filled({0x30104c, .3}));
        place(scene, boughs.canvas, 4);
    }
    grade(scene, .14, 1.08, .08);
    scene.put(under);
}

// A piece of the halo: part of an umbrella as seen from above, with oiled paper over bamboo ribs.
static void umbrellaPiece(cairo_t* c, int number) {
    // Half of a twelfth of a turn, to match the 12 pieces of the wheel; change one with the other.
    // An even count also keeps the two colours alternating where the last piece meets the first.
    const double half = pi / 12;
    const auto at = [&](double turn, double far) { return LinePoint(polar({0, 0}, turn, far), corner); };
    for (const auto& [from, to, strength] : {std::tuple{7., 44., .1}, {50., 74., .12}, {78., 95., .26}})
        painted(facet({at(-half, from), at(-half, to), at(0, to * (number % 2 ? 1.02 : .98)), at(half, to), at(half, from)}),
                {number % 2 ? 0xff7088u : 0xffe8c8u, strength})(c);
    // A piece draws the rib at one side and its neighbour supplies the other, so no rib is drawn
    // twice.
    drawn(curve({at(half, 6), at(half, 98)}), {0xfff4d8, .5}, 1.6)(c);
}

static void camelliaFlower(cairo_t* c) {
    for (const double reach : {21., 15.})
        for (int i = 0; i < 6; i++) {
            // The reach also serves as an angle: 21 and 15 differ by 6 radians, or 5.73 steps of a
            // sixth of a turn, so the inner petals don't lie right over the outer ones.
            const Point tip = dial(i * fullTurn / 6 + reach, reach);
            painted(disc(tip * .56, reach * .5), around(tip * .2, reach, {0xa0103c, 0xf83860, 0xffa0b0}))(c);
            drawn(disc(tip * .56, reach * .5), {0x7c0828, .4}, 1)(c);
        }
    painted(disc({0, 0}, 6), around({0, 0}, 6, {0xfff8b0, 0xffb820}))(c);
}

// The board for the amount won: a folding screen with five leaves of dark silk. A bough in bloom crosses the outer
// leaves.
static void foldingScreen(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const Area box = at.grown(19);
    constexpr int leaves = 5;
    const double wide = box.w / leaves;
    for (int i = 0; i < leaves; i++) {
        // The slant changes sign from leaf to leaf, so the right edge of one and the left edge of
        // the next meet at the same height and the screen zigzags. The gradients flip likewise:
        // dark meets dark at one fold, light meets light at the next.
        const double x = box.x + i * wide, slant = i % 2 ? 5 : -5;
        const auto fold = [&](double in) {
            return facet({{x + in, box.y + in - slant}, {x + wide - in, box.y + in + slant}, {x + wide - in, box.y + box.h - in - slant},
                          {x + in, box.y + box.h - in + slant}});
        };
        board.add(matter::lacquer(4), fold(0), along({x, 0}, {x + wide, 0}, i % 2 ? Tones{0x7c1c18, 0xd84c30} : Tones{0xd84c30, 0x7c1c18}));
        board.mark(fold(11), along({x, 0}, {x + wide, 0}, i % 2 ? Tones{0x041c14, 0x0c3c2c} : Tones{0x0c3c2c, 0x041c14}));
        board.mark(drawn(fold(13), {0xffc860, .7}, 1.6));
    }
    for (const double side : {-1., 1.}) {
        const double x = at.middle().x + side * (box.w / 2 - 16);
        const Line bough{{x, box.y + box.h - 18}, {x - side * 12, box.y + box.h * .6}, {x - side * 4, box.y + box.h * .3}, {x - side * 22, box.y + 18}};
        board.add(matter::cast(metal::gold), strand(bough, 6, 2));
        for (const Point flower : placesAlong(bough, 26)) blossom(board, flower + Point{6 * std::sin(flower.y), 0}, 8, 0xff6080);
    }
    board.outline({0x180408, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void teaAndCamellias(Figure& heap, Point at, int number) {
    // Pieces 2, 7, 12 and so on are cups of tea. The others are a rose over a leaf, which is 40
    // long against the flower's 29, so the leaf's tip shows.
    if (number % 5 == 2) {
        heap.add(matter::porcelain, moved(blob("-30,-20 | 30,-20 | 26,8 12,22 | -12,22 | -26,8"), at), down(at.y - 20, at.y + 22, {0xffffff, 0xc8e8d8}),
                 drawn(curve({at + Point{-30, 2}, at + Point{0, 8}, at + Point{30, 2}}), 0x28806c, 4));
        heap.add(matter::porcelain, oval(at - Point{0, 20}, 30, 9), white, painted(oval(at - Point{0, 19}, 25, 6.4), 0xb87820));
        return;
    }
    greenLeaf(heap, at, at + dial(number * 1.9, 40), 14, {0x0c4428, 0x58b058});
    rose(heap, at, 29, number % 3 ? 0xf02c58 : 0xffd0d8, number);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, umbrellaPiece), .shower = tumbling(camelliaFlower), .board = foldingScreen,
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xffd0c0, 0xe05848, 0x701c28}, {0xfffaf0, 0xf0d8b0, 0xa88060}}, matter::silk, 0xffd860)), signs::rounded},
            .ground = heapOf(58, 74, teaAndCamellias)};
}

}  // namespace art::slot_undravel
