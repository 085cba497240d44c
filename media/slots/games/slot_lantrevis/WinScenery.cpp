// The scenery of the win celebrations: a whole rainbow, from the fiddler to the pot of gold.
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

// The picture is built from back to front on a 960 by 640 layer of its own, so that the grading
// near the end changes the finished landscape as one before it is put on the caller's context.
static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 340};
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x28509c}, {.3, 0x5098d8}, {.6, 0xc8f0f0}, {1, 0xfff4c0}}, {sun, 0xfff4b8, .9},
        {.colour = 0x8098c0, .amount = .5, .stretch = 3, .lowest = 360, .seed = 4});
    // The rainbow gets a separate layer because the blur and the fade must touch it alone and not
    // the sky that is already painted.
    Layer bow = scene.blank();
    rainbow({480, 484}, 434, 104)(bow);
    blur(bow, 3);
    // The mask keeps the bow at full strength down to y 368, which is 60 + .7 * 440, and thins it
    // to .3 at y 500, where the hills take over.
    fade(bow, filled(down(60, 500, {{0, white}, {.7, white}, {1, {0xffffff, .3}}})));
    bow.put(scene, .92);
    rays(scene, sun, 0xfff4c0, .35, 520);
    for (const auto& [y, high, crest, foot, seed] : {std::tuple{404., 34., 0x70c0a0u, 0x3c9078u, 2}, {446., 26., 0x68d050u, 0x289048u, 5},
        {516., 20., 0x98e848u, 0x107038u, 9}})
        ridge(scene, {.y = y, .height = high, .width = 230, .crest = crest, .foot = foot, .fade = 110, .roughness = 0, .seed = seed});
    clipped(plate(0, 540, 960, 100), turf({.horizon = 470, .bottom = 640, .light = 0xe8ff90, .shade = 0x0c5c30}))(scene);
    for (const double x : {98., 862.}) glowSpot(scene, {x, 420}, 150, {0xffe060, .9});
    grade(scene, .1, 1.12, .08);
    scene.put(under);
}

// The heart is turned a quarter and pushed out along x, so that callers can swing it around the
// origin like a leaf on its stalk. For far = 92 its size is 43.2 and the shift 47.8.
static Shape cloverHeart(double far) { return moved(turned(heart({0, 0}, far * .47), {0, 0}, pi / 2), {far * .52, 0}); }

static void lightLeaf(cairo_t* c, int) {
    painted(cloverHeart(92), along({4, 0}, {94, 0}, {{0, {0xf8ffc0, .6}}, {1, {0x88f070, .25}}}))(c);
    drawn(curve({{6, 0}, {70, 0}}), {0xffffff, .3}, 3)(c);
}

static void cloverLeaf(cairo_t* c) {
    for (int i = 0; i < 4; i++) {
        const Shape lobe = turned(cloverHeart(21), {0, 0}, i * pi / 2 + .3);
        painted(lobe, around({0, 0}, 21, {0x0c7030, 0x38c840, 0xa8f860}))(c);
        drawn(lobe, {0x064a1c, .5}, 1)(c);
    }
}

static void buckledCloth(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    const Area rim = field.grown(15);
    board.add(matter::forged(metal::gold, 5), plate(rim, 18));
    board.add(matter::cloth, plate(field.grown(7), 12), around(field.middle(), field.w * .6, {0x0c6434, 0x084424, 0x042414}));
    // The stitching has no line along the bottom, and the two sides stop 44 short of it, which
    // keeps them clear of the belt and its buckle.
    const Area hem = field.grown(-1);
    for (const Line& edge : {Line{{hem.x + 14, hem.y}, {hem.x + hem.w - 14, hem.y}}, Line{{hem.x, hem.y + 14}, {hem.x, hem.y + hem.h - 44}},
        Line{{hem.x + hem.w, hem.y + 14}, {hem.x + hem.w, hem.y + hem.h - 44}}}) {
        const Line stitches = placesAlong(edge, 15);
        // Points are joined in pairs, 0 with 1 and 2 with 3, which leaves a gap after each stitch.
        // Starting at 1 keeps i - 1 valid, and an odd last point is simply left over.
        for (std::size_t i = 1; i < stitches.size(); i += 2) board.mark(wire({stitches[i - 1], stitches[i]}, 2.4), {0xffd860, .75});
    }
    const double belt = field.y + field.h + 1;
    board.add(matter::hide, plate(rim.x - 3, belt - 15, rim.w + 6, 31, 6), 0x3c2420,
        drawn(together({curve({{rim.x, belt - 10}, {rim.x + rim.w, belt - 10}}), curve({{rim.x, belt + 11}, {rim.x + rim.w, belt + 11}})}), {0xffd060, .7},
        1.8));
    const Point middle{field.middle().x, belt};
    board.add(matter::forged(metal::gold, 4), plate(middle.x - 38, belt - 23, 76, 45, 9));
    board.mark(plate(middle.x - 27, belt - 13, 54, 25, 4), 0x2c1814);
    board.add(matter::cast(metal::gold), wire({{middle.x - 36, belt}, {middle.x + 22, belt}}, 7));
    for (const double x : {rim.x + 14, rim.x + rim.w - 14}) clover(board, {x, rim.y + 12}, 20, 4, pi / 4);
    board.outline({0x0c1c08, .95}, 1.4);
    place(c, board.canvas, 6);
}

// Size, leaf count and turn come from the number alone, so the same number gives the same clover.
// Number 5 gets size 27 and the count 4, number 6 gets size 21 and the count 3.
static void cloverMeadow(Figure& heap, Point at, int number) { clover(heap, at, 21 + number % 3 * 3, number % 5 ? 3 : 4, number * .8); }

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(4, lightLeaf), .shower = tumbling(cloverLeaf), .board = buckledCloth,
        .jackpotOrnament = {ornament::rainbow({white, 0xd0ffe0, 0x60b080}), signs::rounded},
        .ground = heapOf(32, 66, cloverMeadow)};
}

}  // namespace art::slot_lantrevis
