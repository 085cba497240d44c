/*
 * Gives the game its look by filling a `SlotLook`: colours, the drawing functions for the symbols,
 * the letters, the win scenes and the frame. `dress` draws nothing itself; it stores functions,
 * and those for the frame's scroll, corner and crest are the helpers above it. These share one
 * pair of leaf colours, so the greenery around the reels matches. The helpers work from the places
 * and lengths they are given and keep no state between calls.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_velmoriad {

static constexpr LeafColours moonlit{0x07444a, 0x7cf8b8};

// A scroll with one leaf in each of its bends.
static Shape scroll(double length, int index) {
    // The bend changes sides with the index, so scrolls in a row swing up and down in turn. Only
    // lengths along the scroll stretch with `length`; its height stays fixed.
    const double side = index & 1 ? 1 : -1;
    return together({strand({{0, 0}, {length * .3, side * 4}, {length * .7, side * 4}, {length, 0}}, 1.8, 1.8),
                     leaf({length * .12, side * 1.2}, {length * .78, -side * 3.9}, 2.5)});
}

static void flowerCorner(Figure& figure, Point place, Point inward) {
    struct Spray {
        double angle, length, halfWidth;  // `angle` counts from the diagonal
    };
    // Five sprays on two sides make ten leaves. With `inward` = {1, 1} the diagonal is .785, so
    // the longest pair, .79 to either side, runs almost exactly along the two edges of the frame.
    // An angle of 2.75 points nearly backwards.
    for (const Spray& spray : {Spray{.79, 50, 9}, {1.25, 34, 8.5}, {.42, 34, 9}, {2, 25, 8}, {2.75, 23, 8}})
        for (double side : {-1., 1.}) {
            const double angle = angleOf({0, 0}, inward) + side * spray.angle;
            greenLeaf(figure, polar(place, angle, 5), polar(place, angle, spray.length), spray.halfWidth, moonlit);
        }
    // The petals reach 19 from the centre and cover the leaves' starting points at 5; the bead
    // then covers the petals' inner ends.
    for (int i = 0; i < 6; i++)
        petal(figure, place, i * pi / 3 + .3,
              {.from = 2,
               .to = 19,
               .halfWidth = 8,
               .tones = {{0, 0x2a3af0}, {.55, 0x5fb8ff}, {1, white}},
               .fullest = .65});
    bead(figure, place, 5, 0xffc83a);
}

// A jewel in the shape of a moon, above the reels.
static void moonCrest(Figure& figure, Point centre) {
    // The leaves start within 16 of the centre, so the gold disc of radius 27 hides where they
    // begin.
    for (double side : {-1., 1.}) {
        greenLeaf(figure, centre + Point{side * 10, 8}, centre + Point{side * 76, 14}, 9, moonlit, side * 4);
        greenLeaf(figure, centre + Point{side * 10, 0}, centre + Point{side * 60, -6}, 9, moonlit, side * -3);
        greenLeaf(figure, centre + Point{side * 10, 12}, centre + Point{side * 50, 27}, 9, moonlit, side * 4);
    }
    figure.add(matter::forged(metal::gold, 5), disc(centre, 27));
    // Enamel of radius 21 on gold of radius 27 leaves a rim 6 wide. The gradient's centre lies 8
    // lower, which puts the brightest blue below the middle.
    figure.add(matter::enamel, disc(centre, 21),
               around(centre + Point{0, 8}, 27, {{0, 0x3f9cff}, {.6, 0x1a3ac0}, {1, 0x0a1060}}));
    // Glow and pearl must use the same crescent: the pearl covers the glow's core and leaves the
    // halo.
    figure.shine(painted(crescent(centre, 15, -2.6, .34), {0xbff4ff, .9}), 3);
    figure.add(matter::pearl, crescent(centre, 15, -2.6, .34),
               down(centre.y - 15, centre.y + 15, {0xffffff, 0xbfe8ff}));
    figure.mark(star(centre + Point{7, -2}, 4, 6.5, 1.9), white);
}

void dress(SlotLook& look) {
    look.cloth = 0x16608a;
    look.symbols = {{"icon_scatter", portal}, {"icon_velmoriad", spirit},    {"icon_owl", owl},
                    {"icon_fox", fox},        {"icon_butterfly", butterfly}, {"icon_bluef", blueFlower},
                    {"icon_redf", redFlower}};
    look.reelMaterial = reelMaterial::night;
    look.ranks = letters::jade(metal::silver);
    // The foot must be set after `ranks`, because that assignment replaces the whole object.
    look.ranks.foot = vineAndBloom;
    look.winner = cheering(swoopingOwl, 0x120a2a);
    look.companion = cheering(foxCheers, 0x1c0a1c);
    look.winScenery = winScenery();
    look.scene = scene;
    // The frame holds a pointer to the metal, not a copy, so it has to point to an object that
    // outlives the look.
    look.frame = {.metal = &metal::gold,
                  .enamel = {{0, 0x2f9a9a}, {.3, 0x1a5a80}, {.7, 0x2a3a8a}, {1, 0x4a2a8a}},
                  .glow = 0x5fd8ff,
                  .repeat = 17,
                  .relief = scroll,
                  .inlay = {},
                  .corner = flowerCorner,
                  .crest = moonCrest};
    // Eight leaves around the centre, long and short in turn: with `size` 10 they end at 10 and
    // 6.5. All start at 1.6, which leaves the middle open.
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> leaves;
        for (int i = 0; i < 8; i++)
            leaves.push_back(leaf(polar(centre, i * pi / 4, size * .16),
                                  polar(centre, i * pi / 4, size * (i & 1 ? .65 : 1)), size * (i & 1 ? .13 : .2)));
        return together(leaves);
    };
    // `plate` takes a corner, hence the half width and half height taken off the middle.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 7); };
}

}  // namespace art::slot_velmoriad
