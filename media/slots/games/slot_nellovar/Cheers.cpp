/*
 * Paints a crowing cock and a laughing cow from flat shapes with shaded fills, and hands both to a
 * slot's look as its winner and companion. Depth comes only from the order of the calls: what is
 * added later covers what came before, so far wings and legs come first and near ones last. The
 * figures keep no state and take no phase. Both are drawn in their own coordinates, and
 * setCheeringFigures wraps them and turns the cow round.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

void crowingCock(Figure& figure) {
    const Colour plumes[] = {0x0c6c5c, 0x1898a0, 0xe85818, 0xf8b020};
    // Angle and length grow together, from -2.5 and 66 for the first feather to -1.3 and 84 for
    // the last.
    for (int i = 0; i < 7; i++)  // his tail sweeps over the gold
        feather(figure, {{70, 262}, Point{70, 262} + dial(-2.5 + i * .2, 66. + i * 3), 13, plumes[i % 2], mix(plumes[i % 2], white, .35), 14});
    // Draws a fan of long feathers and then a row of short ones over their roots. Each row runs
    // from the outermost feather inwards, so the one nearest upright ends on top. The root is
    // shared by all of them, and side mirrors both the angle and the bend.
    const auto wing = [&](Point root, double side, double far) {
        for (int row = 0; row < 2; row++)
            for (int i = 6; i >= 0; i--) {
                // With far 1.04 the long row shrinks from 133 units at i 0 to 85 at i 6, while the
                // angle opens from -.06 to .84.
                const double angle = side * (-.06 + i * .15), reach = (row ? 74 : 128) * far - i * 8.;
                feather(figure, {root, root + dial(angle, reach), row ? 10. : 12., row ? 0xc03808 : 0x8c1c10, row ? 0xffc838 : 0xff7820, side * 5});
            }
    };
    // This wing comes before the body and is partly hidden by it; the other one follows after and
    // lies in front.
    wing({46, 212}, -1, 1.04);
    figure.add(matter::feather, blob("66,116 102,112 124,160 136,214 124,270 92,300 58,284 44,240 48,180"),
               along({50, 120}, {130, 280}, {0xffd040, 0xf07018, 0xa82410}),
               plumage({30, 110}, {140, 300}, 15, 13, [](Point at) { return mix(0xffc838, 0xc03010, smooth(130, 290, at.y)); }));
    wing({132, 214}, 1, .88);
    // The cape spreads .945 to either side of straight down and covers the roots of both the near
    // wing and the neck.
    for (int i = 0; i < 8; i++)
        feather(figure, {{84, 116}, Point{84, 116} + dial(pi + (i - 3.5) * .27, 72), 10, 0xffe070, i % 2 ? 0xffb020u : 0xff8c18u, (i - 3.5) * 2});
    // The cock throws his head back and crows.
    figure.add(matter::wax, blob("50,72 | 40,50 50,42 54,22 66,34 78,12 88,32 104,20 106,42 | 102,62"), 0xf02030);
    // Upper beak, throat, tongue and lower beak are added before the head, whose oval reaches to
    // about x 118 and so hides their roots at 108.
    figure.add(matter::horn, blob("108,62 | 128,38 148,28 | 142,50 124,74 |"), along({108, 60}, {148, 30}, {0xf09010, 0xffe060}));
    figure.mark(blob("112,72 | 142,50 150,74 | 124,88 |"), 0x8c1020);
    figure.add(matter::wax, leaf({118, 80}, {142, 66}, 5), 0xff7088);
    figure.add(matter::horn, blob("108,82 | 128,86 152,76 | 138,98 112,98 |"), 0xf8a018);
    figure.add(matter::feather, oval({84, 76}, 34, 32, -.3), around({74, 64}, 48, {0xffe890, 0xffb828, 0xe87010}));
    figure.add(matter::wax, together({oval({108, 112}, 9, 18, -.1), oval({94, 114}, 8, 16, .1)}), 0xf02030);
    livelyEye(figure, {94, 68}, 12, 0xd86810, 0xffc040, {.25, -.25}, .06);
}

void gladCow(Figure& figure) {
    // Body, legs and head share this one gradient, fixed in the figure's coordinates, so the light
    // falls on them as on a single animal.
    const Paint hide = around({60, 90}, 190, {0xffffff, 0xfff4ec, 0xd8b4b0});
    const Colour patch = 0x40303c;
    // The bones run from shoulder to hoof and must hold at least two points, since the patch sits
    // on the second and the hoof on the last. The empty Drawing gives both branches of the choice
    // one type.
    const auto leg = [&](const Line& bones, bool dark) {
        figure.add(matter::hide, strand(bones, 36, 25), hide, dark ? painted(disc(bones[1], 24), patch) : Drawing([](cairo_t*) {}));
        figure.add(matter::horn, together({oval(bones.back() + Point{-6, -6}, 9, 13, -.15), oval(bones.back() + Point{7, -6}, 9, 13, .15)}), 0x584048);
    };
    // The cow's bunch of flowers.
    for (const auto& [at, size] : {std::pair{Point{10, 92}, 17.}, {{40, 100}, 15.}, {{24, 70}, 19.}}) {
        // The stalks meet at (24, 128), where the hoof added next covers their ends.
        figure.mark(drawn(curve({{24, 128}, at}), 0x389030, 4));
        blossom(figure, at, size, white, 8);
    }
    leg({{46, 226}, {14, 196}, {22, 134}}, false);
    figure.add(matter::hide, blob("50,190 118,190 146,250 148,340 | 20,340 | 24,250"), hide,
               painted(together({oval({128, 260}, 30, 38), oval({32, 320}, 24, 30)}), patch));
    // Ears and horns are laid out from the middle line x 84: an x of 32 means 52 on one side and
    // 116 on the other.
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y) { return Point{84 + side * x, y}; };
        figure.add(matter::hide, leaf(at(32, 84), at(74, 72), 15, side * 9), side < 0 ? patch : Colour(0xfff0ec),
                   painted(leaf(at(40, 84), at(68, 75), 7, side * 6), 0xff9cac));
        figure.add(matter::horn, strand({at(22, 62), at(42, 50), at(42, 26)}, 15, 4), along(at(22, 62), at(42, 26), {0xc89858, 0xfff4d8}));
    }
    figure.add(matter::hide, blob("84,42 116,52 126,82 116,114 120,150 84,172 48,150 52,114 42,82 52,52"), hide,
               painted(together({blob("34,40 | 68,40 74,72 66,106 46,116 32,90"), oval({120, 56}, 14, 20, .3)}), patch));
    for (const double lean : {-1., 0., 1.}) figure.add(matter::fur, leaf({84, 38}, {84 + lean * 22, 64 - std::abs(lean) * 7}, 9, lean * 4), 0xf0a048);
    // This eye lies within the dark patch, so it gets a darker surround than the other.
    livelyEye(figure, {62, 88}, 14, 0x8c4820, 0x604858, {.25, 0}, .1);
    livelyEye(figure, {106, 88}, 14, 0x8c4820, 0xf0d0cc, {.25, 0}, .1);
    figure.add(matter::wax, oval({84, 142}, 50, 32), around({74, 124}, 62, {0xffe0e0, 0xffa8b4, 0xe87890}));
    for (const double side : {-1., 1.}) figure.mark(oval({84 + side * 20, 128}, 6, 8, side * .3), 0x8c2c48);
    laughingMouth(figure, {84, 146}, 28, .75);
    // The highlight repeats the collar's curve; change both together.
    figure.add(matter::hide, wire("38,186 84,206 130,186", 17), 0xe02030, drawn(curve("38,186 84,206 130,186"), 0xff8068, 3));
    // The clapper sits at x 88, off the bell's middle at 84, as if just struck. The leg added last
    // ends at x 116, beside the rim at 104.
    figure.add(matter::cast(metal::gold), blob("64,252 | 70,222 76,210 92,210 98,222 104,252 | 84,258"));
    figure.add(matter::cast(metal::gold), disc({88, 258}, 8));
    leg({{130, 222}, {158, 264}, {116, 262}}, true);  // this leg rings the cow's bell
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(crowingCock);
    // The mirror stands at 150, half of the 300 units, so x becomes 300 - x and the flowers change
    // from the left edge to the right.
    look.companion = mirrored(cheering(gladCow), 150);
}

}  // namespace art::slot_nellovar
