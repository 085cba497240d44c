// The figures that cheer beside the amount won: a singing wind-up bird, and a swan that lifts a wing.
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

// Feathers of porcelain, edged with gold, from the shortest to the longest.
static void quills(Figure& figure, Point root, double from, double to, int count, double shortest, double longest, const Tones& glaze) {
    // The fraction runs from 0 at the first feather to 1 at the last, so count must be at least 2;
    // with 1 it would be 0 divided by 0. The dot keeps the division from being done in whole
    // numbers. With 6 feathers from 74 to 118 the second is 82.8 long.
    for (int i = 0; i < count; i++) {
        const double angle = lerp(from, to, i / (count - 1.)), length = lerp(shortest, longest, i / (count - 1.));
        const Shape quill = leaf(root, root + dial(angle, length), length * .14, length * .05);
        figure.add(matter::porcelain, quill, along(root, root + dial(angle, length), glaze), drawn(quill, 0xffd2a8, 3));
    }
}

static void freeRobin(Figure& figure) {
    cage(figure, {88, 178}, 1.5, true);
    for (const Point at : Line("20,300 152,306")) blossom(figure, at, 15, 0xff90c0, 5, at.x);
    const Tones wing{0xe0ecff, 0x5890ff, 0x1c38b8};
    // The winding key goes on before the body, which covers the inner end of its stem. The arcs
    // below share a centre with the key's two rings and suggest that it turns.
    figure.add(matter::cast(metal::roseGold), together({wire("34,176 8,196", 7), ring({0, 186}, 14, 7), ring({14, 210}, 14, 7)}));
    for (const double reach : {24., 33.}) figure.mark(drawn(arc({8, 198}, reach, 1.2, 2.6), {0xfff0b0, .9}, 3));
    // These two fans are rooted behind the body and so come before it. The third, further down,
    // comes after it and lies across the breast as the near wing.
    quills(figure, {50, 170}, -1.1, .0, 6, 74, 118, wing);
    quills(figure, {64, 218}, -2.5, -2.0, 4, 60, 74, wing);
    figure.add(matter::porcelain, blob("92,88 122,98 136,132 132,180 104,218 66,218 42,188 44,146 58,108"),
               around({70, 120}, 120, {0xffffff, 0xf4f4ff, 0xa8b8e8}), [](cairo_t* c) {
        painted(blob("150,112 | 104,112 84,146 88,190 100,226 | 150,226 |"), around({112, 150}, 70, {0xffe078, 0xff8030, 0xe82c40}))(c);
        painted(blob("40,130 | 56,84 96,78 118,88 104,106 76,116 58,150 |"), 0x2050e0)(c);
        paintedFlower({112, 180}, 17, 0xfff8e0)(c);
    });
    quills(figure, {96, 176}, .95, .12, 5, 62, 104, wing);
    figure.add(matter::horn, blob("122,104 | 148,74 164,72 | 152,96 132,112 |"), along({122, 104}, {164, 72}, {0xf09830, 0xffe080}));
    figure.mark(facet("126,110 152,94 158,108 132,122"), 0x8c1028);
    figure.add(matter::horn, blob("122,116 | 142,118 160,108 | 148,130 124,130 |"), 0xf0a038);
    livelyEye(figure, {106, 108}, 13.5, 0x8c4820, 0x4878f0, {.3, -.2}, .08);
    // A note is built about {0, 0}, scaled there and then moved, so `at` is the middle of its head
    // at any size. The first entry names the pair type for the shorter ones, and its 1. makes the
    // size a double.
    for (const auto& [at, high] : {std::pair{Point{146, 40}, 1.}, {{118, 24}, .8}, {{26, 40}, .9}})
        figure.add(matter::lacquered, moved(scaled(together({oval({0, 0}, 9, 7, -.4), wire("8,-2 8,-30 20,-23", 4)}), {0, 0}, high, high), at), 0xfff0c0);
}

static void proudSwan(Figure& figure) {
    figure.view({14, 0}, 300);
    const Tones glaze{0xffffff, 0xfff0f6, 0xf0a8c8};
    // The long feathers go first and the shorter, pinker ones over them, so that the white tips
    // stay visible beyond.
    quills(figure, {66, 246}, -1.15, -.02, 8, 96, 196, glaze);
    quills(figure, {76, 256}, -1.0, .1, 6, 70, 136, {0xffffff, 0xffd8ea, 0xe880b0});
    // The neck starts at {110, 300}, well inside the breast, and is joined with it into one shape,
    // so no seam shows and one glaze runs over both. The three flowers marked on the neck follow
    // this line by hand and must move with it.
    const Line neck{{110, 300}, {150, 272}, {164, 232}, {132, 186}, {104, 146}, {116, 104}};
    const Shape breast = blob("24,262 60,226 120,222 172,246 186,290 160,340 | 30,340 |");
    figure.add(matter::porcelain, together({breast, strand(neck, 62, 25)}), around({80, 220}, 150, glaze), [](cairo_t* c) {
        for (const Point at : Line("48,268 82,256 118,254 150,268")) paintedFlower(at, 15, at.x < 100 ? 0xe83888 : 0x3858e0)(c);
        drawn(curve("30,290 90,276 174,288"), 0x48a060, 3)(c);
    });
    for (const Point at : Line("152,222 122,176 108,140")) figure.mark(paintedFlower(at, 9, 0x3858e0));
    figure.add(matter::lacquer(3), blob("136,84 | 160,84 174,96 | 158,102 138,100 |"), along({136, 80}, {174, 100}, {0xffc040, 0xf06010}));
    figure.mark(facet("138,101 162,103 152,114"), 0x8c1028);
    figure.add(matter::lacquer(2), blob("134,108 | 150,114 164,108 | 154,124 136,120 |"), 0xf88820);
    // The head follows the beak because it has to cover the beak's root. The crown comes later
    // still, its base at 71 to 72 just overlapping the head's top at about 70.
    figure.add(matter::porcelain, oval({120, 94}, 27, 24, -.15), around({112, 84}, 40, glaze));
    figure.add(matter::enamel, blob("132,78 | 142,82 140,104 | 134,106 |"), 0x282040);
    livelyEye(figure, {124, 88}, 10.5, 0x5038c0, 0xf8c8dc, {.3, 0}, .14);
    figure.add(matter::cast(metal::gold), facet("100,72 96,46 108,58 116,38 124,57 138,46 136,71"));
    figure.add(matter::gem, disc({117, 62}, 4.6), 0xf03078);
}

// Both birds are drawn facing right, and mirroring turns the swan to face the other way. The
// colours are the outlines that the nightingale and the swan bowl have as symbols; keep them
// matched.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(freeRobin, 0x101450);
    look.companion = mirrored(cheering(proudSwan, 0x38103c), 150);
}

}  // namespace art::slot_ovanthe
