// The scenery of the win celebrations: the large round window of the greenhouse, with the sun behind it.
#include "media/paint/Noise.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

// Window, rays and foliage are all given this one point, so moving it here keeps their light in
// agreement.
constexpr Point sunBehind{480, 336};

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    stainedWindow(scene, sunBehind);
    rays(scene, sunBehind, 0xfffbd0, .5, 620);
    SeededRandom random(12);
    Figure palms(scene);  // dark palms in front of the light
    // The right-hand palms stand 30 lower than the left, so the two sides are not a plain mirror.
    // Roots lie 24 or 30 units beyond the picture's edge; the test for 120 picks out the last palm
    // by its y, so the two numbers must change together.
    for (const double side : {-1., 1.})
        for (const auto& [y, turn, length] : {std::tuple{330., .35, 250.}, {360., .95, 270.}, {300., -.1, 210.}, {420., 1.5, 230.}, {120., 1.9, 150.}})
            palmFrond(palms, {480 + side * (504 + (y == 120 ? 0 : 6)), y + 30 * (side > 0)}, -side * turn, length, {0x06382c, 0x3c9840});
    innerShadow(palms.canvas, {0xf0ffa0, .8}, {0, 1}, 1.4, 1.2);
    place(scene, palms.canvas, 5);
    ridge(scene, {.y = 560, .height = 18, .crest = 0x2c8848, .foot = 0x062c24, .fade = 80, .seed = 5});
    for (int i = 0; i < 24; i++) foliage(scene, random, {i * 42., 570 + random.between(-14, 20)}, 50, 30, 90, 10, 0x06382c, 0x70c850, sunBehind);
    motes(scene, 80, {60, 80}, {900, 560}, {0xfffbc0, white}, 5);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

static void rosettePetal(cairo_t* c, int number) {
    // The halo has twelve petals, an even number, so the two colours alternate all the way round.
    const Colour glass = number % 2 ? 0xffa8d8 : 0xfff0a0;
    for (const Shape& pane : {leaf({16, 0}, {74, 0}, 15), leaf({70, 0}, {97, 0}, 7)}) {
        painted(pane, alpha(glass, .26))(c);
        drawn(pane, {0xffffff, .5}, 2)(c);
    }
}

static void tameButterfly(Figure& figure, double phase) {
    // The wings are fully open at phase 0, .5 and 1 and narrow to .25 halfway between, never quite
    // shut. The colour changes at .5, when they are open.
    butterfly(figure, {24, 24}, .34, .3 * swing(phase), .25 + .75 * std::abs(std::cos(fullTurn * phase)), phase < .5 ? 0xff6830 : 0xf048a0);
    figure.outline({0x280c38, .9}, 1);
}

// The board for the amount won: a dark green pane, framed by pieces of coloured glass between copper.
static void leadedBoard(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const Area box = at.grown(19);
    board.add(matter::forged(metal::copper, 4), plate(box.grown(2), 9));
    const Colour glass[] = {0x28b858, 0xffc828, 0xf05898, 0x28a8d8, 0xa0e048, 0xff8830, 0x8868e8};
    SeededRandom random(6);
    int number = 0;
    const auto piece = [&](const Line& corners) {
        // Steps of 3 through seven colours give 0, 3, 6, 2, 5, 1, 4, so all are used before one
        // returns, and pieces drawn one after the other differ. The gradient runs from corner 0 to
        // corner 2, so corners must be given in order round the piece.
        const Colour colour = glass[number++ * 3 % 7];
        board.add(matter::gem, facet(corners), along(corners[0], corners[2], {{0, mix(colour, white, .45)}, {.5, colour}, {1, colour * .7}}));
    };
    constexpr double band = 17;
    for (const double y : {box.y + 2, box.y + box.h - band - 2})
        for (double x = box.x + 3, slant = 0; x < box.x + box.w - 14;) {
            // A pane's right slant is handed on as the next one's left slant, so their edges run
            // parallel, 2 units apart, with copper showing between. Once a pane ends within 14 of
            // the box's edge, its slant is 0 and the loop stops.
            const double end = std::min(box.x + box.w - 3, x + random.between(26, 52)), next = end > box.x + box.w - 14 ? 0 : random.between(-8, 8);
            piece({{x + slant + 1, y}, {end + next - 1, y}, {end - next - 1, y + band}, {x - slant + 1, y + band}});
            x = end, slant = next;
        }
    for (const double x : {box.x + 2, box.x + box.w - band - 2})
        for (double y = box.y + band + 5, slant = 0; y < box.y + box.h - band - 18;) {
            const double end = std::min(box.y + box.h - band - 5, y + random.between(26, 46)),
                         next = end > box.y + box.h - band - 18 ? 0 : random.between(-7, 7);
            piece({{x, y + slant + 1}, {x + band, y - slant + 1}, {x + band, end - next - 1}, {x, end + next - 1}});
            y = end, slant = next;
        }
    // The pieces reach inwards just to the edge of at, so this plate, 1 larger, covers their inner
    // ends. The dark pane on it is 3 smaller, which leaves a copper rim of 4.
    board.add(matter::forged(metal::copper, 2), plate(at.grown(1), 4));
    board.mark(plate(at.grown(-3), 3), around(at.middle(), at.w * .6, {0x105038, 0x08301f, 0x041810}));
    board.outline({0x04180c, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void fernsInBloom(cairo_t* c) {
    Figure bed(c, Area{-20, -60, 480, 160});
    SeededRandom random(8);
    bed.add(matter::leaf, blob("-30,50 | 80,54 200,68 320,84 410,94 | 410,120 -30,120 |"), down(44, 96, {0x2c8840, 0x06382c}));
    const Colour blooms[] = {0xff78c0, 0xffd838, 0xfff4f8, 0xff7040, 0xb888ff};
    for (int i = 0; i < 13; i++) {
        // Going from right to left, the fronds grow from about 26 to 74 high, and the tall ones
        // lie over the short.
        const double x = 370 - i * 31, high = 74 - x * .13;
        palmFrond(bed, {x, 98}, random.between(-1, 1), high, i % 2 ? hothouse : LeafColours{0x0c5c38, 0xc0f070});
        if (i % 2) blossom(bed, {x + 12, 96 - high * .45}, 15 + 5 * (i % 3), blooms[i % 5], 5 + i % 2, i);
    }
    for (int i = 0; i < 9; i++) blossom(bed, {i * 38. - 4, 84 - i % 2 * 8.}, 13, blooms[i * 2 % 5], 6, i);
    bed.outline({0x04200c, .9}, 1.2);
    place(c, bed.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, rosettePetal), .shower = tameButterfly, .board = leadedBoard,
            .jackpotOrnament = {ornament::fan(17, ornament::broadLeaf({{0xc0ffb0, 0x28b068, 0x085038}})), signs::arched},
            .ground = fernsInBloom};
}

}  // namespace art::slot_wendrasil
