/*
 * Fills in how one slot looks: its colours, the painters behind its symbol keys, the cheering
 * figures, the scenes, the frame and the covers that hide prizes. dress is the entry point and
 * mostly stores functions, to be run later with a phase or with a progress from 0 to 1. jar draws
 * a cover in both its states, and inlaid wraps the paint of an existing letter style.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

// A jar that hides a prize. Closed, its lid rattles; when it opens, light bursts out of its neck, gold runs over the
// rim, and a scarab takes wing.
static void jar(Figure& figure, Colour glaze, double rattle, double open) {
    const Matter gold = matter::cast(metal::gold);
    // The lid ends beside the jar's foot, where no prize covers it.
    const Point fallen{42 * open, 82 * open * open - 30 * open * (1 - open)};
    // The lid is moved first and then turned about its own moved rim, so it tumbles as it falls.
    // The path starts upwards: at open .2 the shift is {8.4, -1.5}, at .5 it is {21, 13} and at 1
    // it is {42, 82}.
    const auto lid = [&](const Shape& shape) { return turned(moved(shape, fallen), Point{75, 36} + fallen, .07 * rattle + 1.9 * open); };
    if (open > 0) {
        for (int i = 0; i < 7; i++) figure.add(matter::forged(metal::gold, 2), oval({57. + i * 6, 44 - open * (16 - std::abs(i - 3) * 4)}, 9, 6, i));
        // The scarab keeps its size of .3 until open passes .6 and then shrinks. It is dropped
        // just before zero, a scale that cairo cannot invert.
        const double flown = .3 * (1 - smooth(.6, 1, open));
        if (flown > .01)
            figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, [](Figure& figure, double) { wingedScarab(figure, .25); }).put(c); },
                                Point{75 - 75 * flown, 30 - 20 * open - 67 * flown}, flown));
    }
    figure.addPair(gold, wire("46,54 28,56 28,76 40,84", 5));
    figure.add(matter::porcelain, blob("54,42 | 96,42 | 112,64 108,98 92,127 | 58,127 | 42,98 38,64"),
               down(42, 127, {{0, mix(glaze, white, .4)}, {1, glaze * .7}}),
               all({drawn(curve("36,66 75,73 114,66"), 0xffd060, 9), drawn(curve("44,112 75,117 106,112"), 0xffd060, 4)}));
    lotus(figure, {75, 106}, 25, 0xff78a8);
    figure.add(gold, plate(49, 38, 52, 9, 4));
    if (open > 0) {
        int number = 0;
        // Pieces travel in a straight line from the neck to their places as open grows. Numbers 3
        // and 8 are beads, the first red and the second blue; the others are coins.
        for (const Point at : Line("44,50 38,62 48,70 106,48 112,60 104,72 28,120 40,127 54,125 98,126 112,122 122,128")) {
            const Point now = between({75, 40}, at, open);
            number % 5 == 3 ? bead(figure, now, 5.4, number % 2 ? 0xf02848 : 0x28c0f0) : figure.add(matter::forged(metal::gold, 2), oval(now, 9, 6, number));
            number++;
        }
        figure.shine({75, 60}, 60, {0xffd860, .5 * open});
    }
    figure.add(gold, lid(blob("52,38 | 58,24 75,19 92,24 98,38 |")));
    figure.add(matter::gem, lid(oval({75, 15}, 8, 9)), glaze);
    figure.outline({0x1c1004, .95});
    figure.smudge(facet({{56, 34}, {94, 34}, {94 + 34 * open, -30}, {56 - 34 * open, -30}}), {0xffe070, .6 * open}, 5);
}

// Letters of sandstone in a rim of gold, with a band of lapis and turquoise across them.
static RankLook inlaid(RankLook stone) {
    stone.rim = {3.4, {matter::forged(metal::gold, 3)}};
    // The lambda must hold its own copy of the old paint, because this assignment replaces it.
    stone.face.paint = [cut = stone.face.paint](const RankLetter& letter) {
        // For ink that starts at y 20 and is 100 high, the band runs from 80 to 93.
        const double y = letter.ink.y + letter.ink.h * .6;
        return all({cut(letter), painted(plate(0, y, 160, 13), 0x2450d8), painted(plate(0, y + 4, 160, 5), 0x30e0d0),
                    drawn(together({curve({{0, y}, {160, y}}), curve({{0, y + 13}, {160, y + 13}})}), 0xffd060, 2)});
    };
    return stone;
}

void dress(SlotLook& look) {
    look.reels = 0x1c6cb0;
    look.base = 0x14406a;
    look.symbols = {{"S1", scatterScarab}, {"W1", riverQueen}, {"A", catStatue}, {"B", reedBoat}, {"C", crocodile}, {"D", lotusColumn}, {"E", oilLamp}};
    look.reelMaterial = reelMaterial::silk;
    look.ranks = inlaid(letters::enamelled(metal::gold));
    look.winner = cheering(queenCheers, 0x140c1c);
    look.companion = cheering(crocodileCheers, 0x140c1c);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    // glaze is captured by value because the painters outlive the loop. The first of each pair
    // rattles with the phase while closed; the second opens the jar without a rattle.
    for (const Colour glaze : {0x2860e0, 0x18b8a8, 0xe04830})
        look.covers.push_back({[glaze](Figure& figure, double phase) { jar(figure, glaze, swing(phase, 2), 0); },
                               [glaze](Figure& figure, double t) { jar(figure, glaze, 0, smooth(0, 1, t)); }});
    look.frame.enamel = {0x20b8b8, 0x1850b8, 0x102c78};
    look.frame.repeat = 18;
    look.frame.relief = [](double length, int) { return facet({{1, 6}, {length / 2, -6}, {length - 1, 6}}); };
    look.frame.corner = [](Figure& figure, Point place, Point) { lotus(figure, place + Point{0, 12}, 28, 0xff68a8); };
    look.frame.crest = [](Figure& figure, Point centre) { cabochon(figure, centre, 22, 15, 0xe83828, metal::gold); };
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .6, size * .16); };
    // A box 100 wide measures 84 along its top and 100 along its foot.
    look.lineBox = [](Point middle, double w, double h) {
        return moved(facet({{-w * .42, -h / 2}, {w * .42, -h / 2}, {w / 2, h / 2}, {-w / 2, h / 2}}), middle);
    };
}

}  // namespace art::slot_istrevan
