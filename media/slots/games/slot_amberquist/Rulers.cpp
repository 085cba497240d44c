/*
 * Draws the two rulers of the reels, each as a picture that depends on `phase` alone. Parts are
 * added from back to front, so the order of the calls decides what covers what: robe, neck, head,
 * then ornaments. Hair and wreath come from two helpers that set one small shape after another
 * along a line. Both pictures close with `endBelow` and then `outline`, after the last part has
 * been added.
 */
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void laurel(Figure& figure, const Line& bough, double leafLength) {
    // Places lie half a leaf apart, so each pair of leaves overlaps the next. The loop runs from
    // the far end back, and the leaves nearer the start cover the roots of those beyond. A leaf
    // takes its direction from the step to the next place, turned by .5 radians to either side, so
    // a single place yields no leaves.
    const Line places = placesAlong(bough, leafLength * .5);
    for (std::size_t i = places.size() - 1; i > 0; i--)
        for (double side : {-.5, .5})
            figure.add(matter::cast(metal::gold),
                       leaf(places[i - 1], polar(places[i - 1], angleOf(places[i - 1], places[i]) + side, leafLength), leafLength * .22));
}

static void curls(Figure& figure, const Line& line, double size, Colour hair) {
    // Discs of radius `size` stand only 1.3 radii apart and merge into one mass. The arc's start
    // angle is the curl's own x, which turns each curl differently without random numbers; it
    // sweeps 4.4 radians, about seven tenths of a circle.
    for (Point at : placesAlong(line, size * 1.3))
        figure.add(matter::silk, disc(at, size), hair, drawn(arc(at, size * .5, at.x, at.x + 4.4), alpha(hair * .4, .8), 1.2));
}

void emperor(Figure& figure, double phase) {
    const Face him{.centre = {76, 62}, .size = 25, .skin = 0xf0b888, .iris = 0x7a4818, .closed = moment(phase, .5, .22),
                   .smile = .7 + .3 * pulse(phase), .man = true, .skull = Skull::square, .nose = Nose::hooked, .jaw = 1.14, .chin = .1, .turn = glance(.4,
                                                                                                              phase), .nod = -.14, .frown = .3, .wry = .6};
    figure.add(matter::cloth, blob("14,134 | 18,112 46,98 | 76,110 106,98 | 134,112 138,134 |"), down(98, 134, {0xf04038, 0x90081c}));
    neck(figure, him, 106, 27);
    figure.add(matter::cast(metal::gold), blob("44,99 | 76,116 108,99 | 116,112 104,134 | 48,134 | 36,112 |"), white,
               drawn(together({curve("76,116 76,134"), curve("48,116 76,128 104,116")}), {0x7c4808, .7}, 1.6));
    figure.add(matter::cloth, blob("6,134 | 12,108 40,94 | 58,100 104,122 | 130,120 | 132,134 |"), down(94, 134, {0xff5848, 0xb81024, 0x680414}),
               drawn(together({curve("22,110 60,112 112,128"), curve("18,122 54,122 92,132")}), {0x580410, .6}, 2.4));
    cabochon(figure, {42, 103}, 9, 9, 0xffa018, metal::gold);
    {
        // The name `head` is not used again, but the object's lifetime matters: the braces end it
        // before the shine and the outline are drawn.
        const LargeHead head(figure, him, 1.08, .3);
        for (double x : {50., 101.}) figure.add(matter::skin, oval({x, 66}, 4.6, 7.4), 0xe8a878);
        face(figure, him);
        trimmedBeard(figure, him, hairHue::brown);
        curls(figure, "51,54 51,38 61,27 76,23 91,27 101,38 101,54", 8.4, 0x6a3c1c);
        curls(figure, "58,40 67,35 85,35 94,40", 6.4, 0x7a4820);
        // Mirrors one bough about x = 76, the middle of the face. The tips end at 64 and 88, which
        // leaves the wreath open above the brow.
        for (double side : {-1., 1.}) laurel(figure, {{76 + side * 33, 58}, {76 + side * 32, 36}, {76 + side * 12, 22}}, 17);
    }
    // The gleam travels with `phase`: its centre is at x = 20 for 0, 75 for .5 and 130 for 1.
    figure.shine({20 + 110 * phase, 24}, 26, {0xfff8c0, .7 * pulse(phase)});
    endBelow(figure);
    figure.outline({0x2c0c08, .95});
}

void empress(Figure& figure, double phase) {
    const Face her{.centre = {75, 61}, .size = 26, .iris = 0x7a48d8, .lidColour = 0x7838c0, .eyeSize = .74,
                   .closed = moment(phase, .5, .22), .smile = .8 + .2 * pulse(phase), .jaw = .92, .chin = .12, .slant = .12, .brows = 1.4, .turn = glance(-.28, phase),
                   .wry = -.3, .wing = 1.7, .rouge = .6};
    figure.view({16, 3}, 118);
    // One value moves both the robe's lower corners and the earrings, so they sway together. The
    // earrings take .4 of it: 3 units at the hem are 1.2 at the ear.
    const double breeze = 3 * swing(phase, 2);
    figure.add(matter::silk, blob({{75, 8}, {108, 24}, {118, 70}, {134 + breeze, 128, corner}, {16 + breeze, 128, corner}, {32, 70},
                                   {42, 24}}), down(8, 128, {0xd8a0ff, 0x8a3ce8, 0x5018a8}),
               folds({75, 0}, 1, 140, 9, {0x300870, .4}, {0xf0d8ff, .3}));
    // Added before the neck and face, so these large curls stay behind them; the smaller row
    // inside the block below falls over the brow.
    curls(figure, "46,88 43,56 50,32 75,22 100,32 107,56 104,88", 9, 0x30182c);
    neck(figure, her, 104, 18);
    figure.add(matter::silk, blob("34,130 | 40,110 62,98 75,106 88,98 110,110 116,130 |"), 0xc890ff);
    figure.addPair(matter::silk, blob("30,130 | 34,110 48,103 | 58,120 76,126 | 76,130 |"), 0x9a48f0);
    beadString(figure, "60,102 66,111 75,114 84,111 90,102", 3.2, {0xffa018});
    {
        const LargeHead head(figure, her, 1.04, .2);
        face(figure, her);
        curls(figure, "51,50 57,37 75,31 93,37 99,50", 6.5, 0x3c2038);
        figure.add(matter::forged(metal::gold, 2.4), blob("46,38 | 52,20 64,15 75,4 | 86,15 98,20 104,38 | 75,27"));
        cabochon(figure, {75, 18}, 4.4, 6, 0xffa018, metal::gold);
    }
    for (double side : {-1., 1.}) {
        pearl(figure, {75 + side * 17, 24}, 3);
        cabochon(figure, {75 + side * 27 + breeze * .4, 83}, 3, 5, 0xffa018, metal::gold);
    }
    endBelow(figure);
    figure.outline({0x1c0834, .95});
}

}  // namespace art::slot_amberquist
