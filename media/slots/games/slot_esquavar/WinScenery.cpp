// The scenery of the win celebrations: a stairway between two fires, with an open door at its top.
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_esquavar/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_esquavar {

static void pyramid(Figure& ruin) {
    ruin.add(matter::stone, facet("352,304 372,196 588,196 608,304"), down(190, 304, {0xa8b890, 0xd8a058}), ashlar({340, 190, 280, 120}, 30, 2));
    ruin.add(matter::stone, plate(356, 186, 248, 18, 3), 0xb8b890);
    ruin.mark(facet("436,304 446,222 514,222 524,304"), around(winLight - Point{0, 60}, 90, {0xffffd8, 0xffd060, 0xf07820}));
    for (int step = 0; step < 7; step++) {
        // A step is 54 high but the next begins 52 lower, so they overlap by 2 and no seam opens.
        // Each reaches 84 further to either side than the last; the seventh, with half 676, spans
        // -196 to 1156.
        const double top = 302 + step * 52, half = 172 + step * 84;
        const Area riser{480 - half, top, 2 * half, 54};
        // All steps are shaded round winLight and not each round itself, so the stone darkens with
        // its distance from the door as if lit by it.
        ruin.add(matter::stone, facet({{480 - half + 14, top}, {480 + half - 14, top}, {480 + half, top + 54}, {480 - half, top + 54}}),
                 around(winLight, 560,
                 {{0, 0xf0b060}, {.4, 0x7c8c60}, {1, 0x2c5048}}), ashlar(riser, 38, step));
        ruin.add(matter::stone, plate(480 - half + 6, top - 5, 2 * half - 12, 12, 2),
                 around(winLight, 560, {{0, 0xffd890}, {.5, 0x90a078}, {1, 0x3c6858}}));
    }
    // Each step is wider and darker than the one above it.
    for (int tread = 0; tread < 22; tread++) {
        // Treads spread as they come nearer: the first gap is 9.36, the last 23.76, while half
        // grows from 52 to 186.4. Dividing by 22. and not 22 keeps nearness a fraction, from 0 to
        // .95.
        const double y = 300 + tread * (9 + tread * .36), half = 52 + tread * 6.4, nearness = tread / 22.;
        ruin.add(matter::lacquer(1.5), plate(480 - half, y, 2 * half, 12 + nearness * 8, 1),
                 down(y, y + 12 + nearness * 8, {{0, mix(0xffe8a0, 0xb89058, nearness)}, {1, mix(0xa86028, 0x402c24, nearness)}}));
    }
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {0x1c5c98, 0x38b0a8, 0xf8e0a0, 0x4ca060}, {winLight - Point{0, 70}, 0xffc060, .8}, {.colour = 0xfff0d0, .amount = .3, .lowest = 260});
    SeededRandom random(3);
    // The sine sets the trees at uneven heights between 300 and 360, the same ones each time.
    for (double x = -20; x < 1000; x += 70) foliage(scene, random, {x, 330 + 30 * std::sin(x)}, 84, 64, 240, 12, 0x0c5038, 0x68c860, {480, 200});
    Figure ruin(scene);
    pyramid(ruin);
    ruin.canvas.put(scene);
    glowSpot(scene, winLight - Point{0, 60}, 360, {0xffb040, .7});
    // The fires are a second figure, begun when the door's glow is already on the scene, so that
    // the glow falls on the stairs and not on them.
    Figure fires(scene);
    for (const double x : {96., 864.}) {
        fires.add(matter::stone, facet({{x - 48, 252}, {x + 48, 252}, {x + 66, 640}, {x - 66, 640}}), down(252, 640, {0xc89058, 0x3c4c40}),
                  ashlar({x - 66, 252, 132, 390}, 44, int(x)));
        fires.add(matter::stone, plate(x - 64, 232, 128, 26, 4), 0xc8a868);
        bonfire(fires, {x, 236}, 92, 142);
    }
    place(scene, fires.canvas, 8);
    // Each fire throws its light over what has been placed so far; the boughs that follow stay
    // dark in front of it.
    for (const double x : {96., 864.}) glowSpot(scene, {x, 180}, 300, {0xff8028, .75});
    // The first entry names std::pair, which lets the compiler deduce the type of the bare ones
    // after it.
    for (const auto& [x, y] : {std::pair{230., 20.}, {730., 16.}, {20., 40.}, {940., 40.}}) foliage(scene, random, {x, y - 14}, 130, 54, 260, 17, 0x02140c,
                                                                                                    0x1c5c34, {480, 300});
    motes(scene, 130, {0, 40}, {960, 600}, {0xffb040, 0xd8ff60}, 5);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void calendarStone(cairo_t* c, int number) {
    // Half the angle of one of the 16 wedges that wheelOf sets round the middle, so the 16 there
    // and here must agree. The factors below 1 leave gaps between neighbours.
    const double half = pi / 16;
    const auto at = [](double angle, double away) { return polar({0, 0}, angle, away); };
    const Colour light{0xffe8a0, .5};
    // Rays reach out to 66 and 54 in turn; this closes neatly only because the number of wedges is
    // even.
    painted(facet({at(-half * .8, 43), at(half * .8, 43), at(0, number % 2 ? 54 : 66)}), light)(c);
    painted(facet({at(-half * .74, 30), at(half * .74, 30), at(half * .8, 39), at(-half * .8, 39)}), {0xa8f0c8, .46})(c);
    painted(facet({at(-half * .5, 19), at(half * .5, 19), at(half * .6, 26), at(-half * .6, 26)}), light)(c);
}

static void jungleLeaf(cairo_t* c) {
    const Shape cuts = together({leaf({-3, -3}, {-11, -13}, 1.8), leaf({5, -2}, {0, -13}, 1.7), leaf({-3, 4}, {-10, 14}, 1.8), leaf({6, 2}, {2, 12}, 1.6)});
    painted(blob("-20,0 | -17,-10 -4,-13 10,-8 21,0 | 10,8 -4,13 -17,10"), along({-12, -12}, {12, 12}, {0xb8f068, 0x38a038, 0x0c5028}))(c);
    // The slits are dark paint on top of the leaf, not holes in it.
    painted(cuts, 0x0c3c20)(c);
    drawn(curve("-20,0 0,1 19,0"), 0xe0ffa0, 1.7)(c);
}

static void carvedSlab(Figure& board, const Area& field) {
    board.add(matter::stone, plate(field.grown(21), 5), down(field.y - 21, field.y + field.h + 21, {0xd0d0a8, 0x8c9878}), ashlar(field.grown(21), 60, 3));
    std::vector<Shape> glyphs, eyes;
    int number = 0;
    for (const Point at : placesAlong(edgeOf(field.grown(12)), 27)) {
        glyphs.push_back(number % 2 ? plate(at.x - 8.4, at.y - 6.4, 16.8, 12.8, 3) : star(at, 4, 11, 7, pi / 4));
        // number goes up only here, so a glyph and its eye see the same value: a plate gets a bar,
        // a star a disc.
        eyes.push_back(number++ % 2 ? plate(at.x - 4, at.y - 2, 8, 4, 1) : disc(at, 3));
    }
    board.add(matter::stone, together(glyphs), 0xd8d8b0);
    board.mark(together(eyes), {0x30482c, .85});
    board.add(matter::lacquer(3), plate(field.grown(2), 3), darkerAtEdges(field, 0x14543c));
    for (const Point at : edgeOf(field.grown(11))) cabochon(board, at, 11, 11, 0x28e0a0, metal::gold);
}

static void leavesAndVines(cairo_t* c) {
    Figure jungle(c, Area{-20, -50, 460, 150});
    for (const auto& [x, high] : {std::pair{290., 44.}, {232., 66.}, {156., 82.}, {76., 96.}, {0., 104.}})
        for (int i = -3; i <= 3; i++) {
            // A clump fans out to 1.26 radians on either side, with its outer leaves up to 15%
            // shorter. Clumps are drawn from the lowest, 44, to the tallest, 104.
            const Point root{x + i * 3, 98}, tip = root + dial(i * .42, high * (1 - .05 * std::abs(i)));
            greenLeaf(jungle, root, tip, high * .17, i % 2 ? LeafColours{0x0c4c2c, 0x78d848} : LeafColours{0x083c34, 0x38b070}, i * 5);
        }
    for (const auto& [x, y, size] : {std::tuple{46., 62., 23.}, {196., 76., 18.}, {284., 84., 13.}}) hibiscusFlower(jungle, {x, y}, size, x);
    jungle.outline({0x04180c, .9}, 1.1);
    place(c, jungle.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, calendarStone), .shower = tumbling(jungleLeaf), .board = boardOf(carvedSlab, 0x0c180c),
            .jackpotOrnament = {ornament::fan(19, ornament::plume({hue::green, hue::red, hue::blue})), signs::pointed},
            .ground = leavesAndVines};
}

}  // namespace art::slot_esquavar
