/*
 * Gathers the look of the whole game into a SlotLook: symbols, cheering figures, scenes, covers
 * and frame. dress mostly hands over functions that are called later with a figure and a time, so
 * little is drawn while it runs. The covers are made here: burrow builds the mound and the hole,
 * puts the hare with his outfit into it, and then sets tufts in front.
 */
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Maple.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// Each season's hare has a thing of its own: a flower, a straw hat, a leaf, or only a scarf.
static void outfit(Figure& figure, Season season) {
    // Winter has no branch because haresHead already draws the scarf. The points are those of the
    // unscaled hare, so the outfit must be drawn together with him, and after him.
    if (season == Season::spring) {
        figure.add(matter::leaf, wire("80,92 96,96 110,90", 2.4), 0x48a038);
        blossom(figure, {112, 88}, 11, 0xff78b8);
    } else if (season == Season::summer) {
        figure.add(matter::cloth, oval({75, 51}, 33, 7), down(44, 58, {0xfff0b0, 0xd89c38}));
        figure.add(matter::cloth, blob("57,50 | 60,34 75,30 90,34 93,50 | 75,54"), 0xf8d880, painted(plate(50, 43, 50, 6), 0xe83848));
    } else if (season == Season::autumn) {
        figure.add(matter::leaf, mapleLeaf({88, 44}, 22, .6), around({88, 44}, 23, {0xffd030, 0xff7818, 0xe02c10}));
    }
}

// A hare in his burrow. While `up` goes from 0 to 1, he comes out.
static void burrow(Figure& figure, Season season, double phase, double up) {
    // The winter hue of hueOf is blue, so snow gets a white one of its own, which the drifts and
    // the outline use as well.
    const Hue turf = season == Season::winter ? Hue{white, 0xe0f0ff, 0x88a8e0} : hueOf(season);
    figure.add(season == Season::winter ? matter::wax : matter::fur, blob("4,124 | 18,90 48,66 102,66 132,90 146,124 | 75,131"),
               down(66, 131, {{0, turf.light}, {.35, turf.body}, {1, turf.deep}}));
    figure.add(matter::hide, oval({75, 92}, 50, 20), down(72, 112, {0x5c3418, 0xb07840}), spots(40, {25, 72}, {125, 112}, 1, 2.4, {0x281408, .4}));
    figure.mark(oval({75, 93}, 42, 15), 0x180c08);
    const Drawing animal = [&](cairo_t* c) { drawnSymbol(c, [=](Figure& it, double t) {
        hare(it, season, t);
        outfit(it, season);
    }, phase).put(c); };
    // The clip ends at y 108, the lower edge of the dark hole (93 + 15), so whatever of the hare
    // lies deeper stays hidden. At scale .9 he is 135 wide, and 7.5 centres him in 150. His top
    // edge rises from y 25 to 5 as `up` grows.
    figure.stamp(clipped(plate(0, -30, 150, 138), placed(animal, {7.5, lerp(25, 5, up)}, .9)));
    // Tufts of grass or, in winter, drifts of snow before the hole.
    SeededRandom random(int(season) + 2);
    // The seed depends on the season alone, so the tufts stay the same from frame to frame instead
    // of flickering. Another random draw inside the loop would change the tufts that follow. The
    // back row comes first, and both rows sit 9 units higher at their ends to follow the mound.
    for (const bool front : {false, true})
        for (int i = 0; i <= 16; i++) {
            const double across = i / 8. - 1, high = random.between(13, 24) * (season == Season::winter ? .6 : 1);
            const Point root{75 + across * 60, (front ? 127 : 117) - 9 * across * across};
            figure.add(season == Season::winter ? matter::wax : matter::leaf,
                       leaf(root + Point{0, 5}, root + Point{random.between(-9, 9), -high}, season == Season::winter ? 9 : 5),
                       down(root.y - high, root.y + 6, {{0, mix(turf.light, white, front ? .3 : 0)}, {.6, turf.body}, {1, turf.deep}}));
        }
    for (double x : {22., 128.}) emblemOf(figure, season, {x, 104}, 14, (x - 75) * .01);
    figure.outline(alpha(turf.deep * .5, .8));
}

void dress(SlotLook& look) {
    look.cloth = 0x2c7c38;
    look.symbols = {{"S1", sundial}, {"W1", wildHare(Season::spring)}, {"W2", wildHare(Season::summer)}, {"W3", wildHare(Season::autumn)},
                    {"W4", wildHare(Season::winter)},
                    {"A", kingfisher}, {"B", pumpkin}, {"C", sledge}, {"D", cherries}, {"E", kite}};
    look.reelMaterial = reelMaterial::wool;
    look.ranks = letters::knitted();
    look.winner = cheering(summerHare, 0x28140c);
    look.companion = cheering(winterHare, 0x141c40);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    // Each season gives a pair: the hare waiting in his hole, and the hare coming out, who is
    // fully up when t reaches .6. The lambdas copy i, because they outlive the loop.
    for (int i = 0; i < 4; i++)
        look.covers.push_back({[i](Figure& figure, double phase) { burrow(figure, Season(i), phase, 0); },
                               [i](Figure& figure, double t) { burrow(figure, Season(i), t, smooth(0, .6, t)); }});
    // Designated initialisers must keep the order in which the members are declared. The relief
    // leaves slant up and down by turns, from the parity of index.
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x58c040, 0xd8b020, 0xc8401c},
                  .glow = 0xffa03a,
                  .repeat = 18,
                  .relief = [](double length, int index) { return leaf({1, index % 2 ? 4. : -4.}, {length - 1, index % 2 ? -4. : 4.}, 4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place,
                               Point inward) { emblemOf(figure, inward.x > 0 ? Season::spring : Season::autumn, place, 21, inward.x * -.5); },
                  .crest = [](Figure& figure, Point centre) { blossom(figure, centre, 28, 0xff90c8); }};
    look.pattern = [](Point centre, double size) { return leaf(centre + Point{-size * .6, size * .5}, centre + Point{size * .6, -size * .5}, size * .36); };
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w / 2, h / 2); };
}

}  // namespace art::slot_yennavor
