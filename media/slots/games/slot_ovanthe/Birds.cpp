/*
 * Draws birds in glazed porcelain with gilt fittings, as symbols that move with a phase. A symbol
 * is built from back to front, so that later parts hide the roots of earlier ones, and the outline
 * is drawn after its last part. Parts that move together go through one small function, which
 * turns or shifts a shape before it is added. The wind-up bird is drawn apart from its perch and
 * leaves the outline to its caller. The painted flower is a drawing that can decorate a part or be
 * marked on the figure by itself.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

// Returns the drawing without painting anything. The dot and six petals, 60 degrees apart, are
// joined into one shape and filled in one go. At radius 12 the dot reaches 1.92 and the petals run
// from 2.88 to 12, so a thin ring of glaze shows between them, as between brush strokes.
Drawing paintedFlower(Point centre, double radius, Colour colour) {
    std::vector<Shape> strokes{disc(centre, radius * .16)};
    for (int i = 0; i < 6; i++) strokes.push_back(leaf(centre + dial(i * pi / 3, radius * .24), centre + dial(i * pi / 3, radius), radius * .24));
    return painted(together(strokes), colour);
}

void windUpBird(Figure& figure, Point breast, double size, double phase) {
    // Shapes are written relative to the breast and pass through here, but paints do not: their
    // points are worked out by hand as breast plus offset times size. Move a shape and its paint
    // together, or the colours slide across the bird.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), breast); };
    const Paint glaze = down(breast.y - 50 * size, breast.y + 30 * size, {0xffffff, 0xe8ecff});
    // The key seems to turn because its width shrinks and grows: full at phase 0 and .5, a quarter
    // at .25 and .75. It stops at a quarter so that the key is never squeezed to nothing.
    const double song = 3 * pulse(phase, 4), wound = .25 + .75 * std::abs(std::cos(phase * fullTurn));
    // The rings are squeezed about x = 14, the line of the stem, before the whole key is tilted
    // about the point where it enters the back. At a quarter width their centres move from 5 and
    // 23 to 11.75 and 16.25.
    figure.add(matter::cast(metal::roseGold),
               laid(turned(together({wire("14,-12 14,-36", 4.4),
                                     scaled(together({ring({5, -42}, 9, 4), ring({23, -42}, 9, 4)}), {14, 0}, wound, 1)}), {14, -12}, .3)));
    for (int i = 0; i < 4; i++)
        figure.add(matter::porcelain, laid(leaf({26, 6}, polar({26, 6}, -.85 + i * .24 - .1 * swing(phase, 2), 50. - i * 2), 7)),
                   along(breast + Point{30, 0} * size, breast + Point{72, -14} * size, {0xffffff, 0x5890ff, 0x2040c8}));
    // Song moves the tips of the beak apart by equal amounts: at 0 they are 17 apart, at 3 they
    // are 23. Legs and beak come before the body, which covers their roots.
    figure.add(matter::cast(metal::roseGold),
               laid(together({wire("-6,22 -8,38", 3), wire("6,22 6,38", 3), facet({{-42, -36}, {-60, -41 - song}, {-42, -28}}),
                              facet({{-42, -29}, {-57, -24 + song}, {-40, -23}})})));
    figure.add(matter::porcelain, laid(blob("-28,-48 -12,-42 -4,-22 18,-12 38,2 24,20 -2,28 -26,18 -38,-4 -42,-22 -42,-40")), glaze, [&](cairo_t* c) {
        painted(laid(blob("-50,-30 -20,-30 6,-4 8,40 -50,40")), around(breast + Point{-30, -6} * size, 44 * size, {0xffd060, 0xff7838, 0xf03c50}))(c);
        painted(laid(blob("-44,-42 -28,-54 -6,-40 -8,-30 -24,-40")), 0x2050e0)(c);
        paintedFlower(breast + Point{-16, 12} * size, 12 * size, 0xfff8e0)(c);
    });
    // Counts down so that the shortest feather, 34 long, goes on first and the longest, 52, ends
    // on top.
    for (int i = 3; i >= 0; i--) {
        const Shape quill = laid(leaf({-12, -10}, polar({-12, -10}, .1 + i * .17 - .35 * pulse(phase, 2), 52. - i * 6), 8, -2));
        figure.add(matter::porcelain, quill,
                   along(breast - Point{12, 0} * size, breast + Point{38, 0} * size, {0xd8e4ff, 0x4880f8, 0x1830b0}), drawn(quill, 0xffd2c0, 2 * size));
    }
    roundEye(figure, {.centre = breast + Point{-30, -33} * size, .radius = 4.2 * size, .bright = 0x905028, .dark = 0x180808, .lid = white,
                      .closed = moment(phase, .5, .2)});
}

void nightingale(Figure& figure, double phase) {
    figure.add(matter::cast(metal::roseGold), wire("26,104 70,100 124,104", 5));
    for (const Point at : Line("28,98 120,96")) blossom(figure, at, 10, 0xff90c0, 5, at.x);
    // The bird's feet end 38 below its breast, so 62 puts them at y = 100, the height of the perch
    // at its middle. Another size or place needs the perch moved too.
    windUpBird(figure, {72, 62}, 1, phase);
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 118});
    figure.outline({0x101450, .95});
}

void parrotTeapot(Figure& figure, double phase) {
    // The parts all tip about a point on top of the foot, so the pot leans as one piece.
    const auto tipped = [&](const Shape& shape) { return turned(shape, {70, 118}, -.16 * pulse(phase)); };
    const Colour plumes[] = {0x2888f8, 0xffd030, 0xf03838};
    // The dots in 108. and its fellows keep the sums doubles, since braces refuse a computed int
    // where a double is wanted.
    for (int i = 0; i < 3; i++)
        figure.add(matter::porcelain, tipped(strand({{104, 108. - i * 4}, {136. - i * 5, 92}, {134. - i * 5, 62. + i * 3},
                                                     {106, 64. + i * 4}}, 8, 6)), plumes[i]);
    figure.add(matter::porcelain, tipped(strand("44,104 26,92 20,72 9,64", 22, 8)), 0x48d060);
    figure.add(matter::cast(metal::roseGold), tipped(together({plate(50, 118, 52, 9, 4), oval({9, 63}, 6, 3, -.7)})));
    // The feathers cover a larger field than the oval that clips them, so no edge is left bare.
    // The colour runs from 64 to 120, just the oval's height, 92 less and plus 28.
    figure.add(matter::porcelain, tipped(oval({76, 88}, 41, 34)), down(54, 122, {0xa8f868, 0x28b848, 0x087840}),
               clipped(tipped(oval({52, 92}, 22, 28)),
                       plumage({26, 60}, {80, 124}, 9, 7, [](Point at) { return mix(0xfff060, 0xffa020, smooth(64, 120, at.y)); })));
    for (int i = 2; i >= 0; i--) figure.add(matter::porcelain, tipped(leaf({68, 74}, {112. - i * 7, 92. + i * 10}, 9, -3)), plumes[2 - i]);
    // The lid, which is the parrot's head, is lifted first and tipped afterwards, so it rises
    // along the pot's own axis even while the pot leans.
    const auto lid = [&](const Shape& shape) { return tipped(moved(shape, {0, -4 * pulse(phase, 3)})); };
    figure.add(matter::cast(metal::roseGold), tipped(plate(52, 52, 46, 8, 4)));
    for (int i = 0; i < 3; i++) figure.add(matter::porcelain, lid(leaf({78, 24}, polar({78, 24}, -1.2 + i * .45, 23), 5, 2)), 0xffd030);
    figure.add(matter::porcelain, lid(blob("55,55 | 53,32 72,16 92,28 95,55 |")), down(16, 56, {0xff7858, 0xe01828}),
               painted(lid(oval({66, 34}, 10, 11)), white));
    figure.add(matter::horn, lid(blob("58,42 | 48,46 52,53 60,50")), 0x383048);
    figure.add(matter::horn, lid(blob("58,26 | 44,28 38,42 44,53 | 48,43 59,42 |")), 0xffe0a0);
    figure.mark(lid(disc({67, 33}, 4.2)), 0x180808);
    figure.mark(lid(disc({65.6, 31.6}, 1.4)), white);
    figure.outline({0x082420, .95});
}

void swanBowl(Figure& figure, double phase) {
    const double nod = 4 * pulse(phase, 2);
    const Paint glaze = down(14, 124, {0xffffff, 0xffe0ec, 0xf8a8c8});
    figure.add(matter::cast(metal::roseGold), blob("46,128 | 60,114 | 96,114 | 110,128 |"));
    // The dark inside comes first, then the fruit, then the front of the bowl, which hides the
    // lower fruit and makes it seem to lie within. The two at y = 70 are red, the three behind
    // them purple.
    figure.add(matter::porcelain, oval({84, 72}, 44, 12), 0xc87898);
    for (const Point at : Line("66,64 104,62 84,56 76,70 96,70")) figure.add(matter::lacquered, disc(at, 10), at.y > 66 ? 0xe81848 : 0x8838d0);
    greenLeaf(figure, {86, 50}, {102, 36}, 5);
    figure.add(matter::porcelain, blob("26,84 40,74 | 80,82 120,72 142,52 | 136,90 112,114 76,120 40,110"), glaze);
    figure.add(matter::lacquer(1.5), moved(facet("24,20 6,36 27,30"), {0, nod}), 0xff8818);
    // The nod reaches just the last two points of the neck, so it bends while its foot stays
    // joined to the bowl. Head, beak and eye take the same shift, or they would come apart.
    figure.add(matter::porcelain, together({strand({{40, 100}, {30, 78}, {48, 46}, {50, 20 + nod}, {34, 18 + nod}}, 26, 11),
                                            oval({31, 22 + nod}, 10, 8, -.5)}), glaze);
    figure.mark(moved(together({disc({31, 20}, 2), wire("22,22 26,29", 2.6)}), {0, nod}), 0x181030);
    figure.add(matter::cast(metal::roseGold), wire("31,56 49,64", 4));
    for (int i = 0; i < 5; i++) {
        const Shape quill = leaf({56, 100}, polar({56, 100}, -.55 + i * .17 - .1 * pulse(phase, 2), 74. - i * 6), 8, 4);
        figure.add(matter::porcelain, quill, glaze, drawn(quill, 0xe09070, 2.2));
    }
    figure.mark(paintedFlower({64, 99}, 10, 0xe83888));
    figure.outline({0x38103c, .95});
}

void hummingbirdCup(Figure& figure, double phase) {
    figure.add(matter::porcelain, oval({66, 118}, 56, 11), 0x78e8d8, drawn(oval({66, 118}, 56, 11), 0xf0b090, 5));
    figure.add(matter::cast(metal::roseGold), strand("32,76 14,72 10,90 38,104", 6, 5));
    figure.add(matter::porcelain, blob("26,68 | 106,68 | 98,100 80,118 | 52,118 | 34,100"), down(68, 118, {0xb8fff0, 0x28c0c0}),
               all({paintedFlower({66, 96}, 15, white), paintedFlower({40, 88}, 8, white), paintedFlower({92, 88}, 8, white)}));
    figure.add(matter::glass, oval({66, 68}, 40, 9), 0xd87820, drawn(oval({66, 68}, 40, 9), 0xffd8c0, 6));
    blossom(figure, {54, 62}, 15, 0xff5898);
    // Moves the bird and leaves the cup still. The beak ends at y = 55 inside the blossom, whose
    // size leaves room for the small rise and fall.
    const auto hover = [&](const Shape& shape) { return moved(shape, {0, 3 * swing(phase, 2)}); };
    for (int i = 0; i < 3; i++) figure.add(matter::porcelain, hover(leaf({120, 52}, {132. + i * 5, 84. - i * 6}, 4.4)), 0x7838e0);
    for (int i = 0; i < 4; i++)
        figure.add(matter::porcelain, hover(leaf({106, 38}, polar({106, 38}, -1.35 + i * .26 + .3 * swing(phase, 4), 36. + i), 6)),
                   down(2, 40, {0xe0b0ff, 0x7838e0}));
    figure.add(matter::cast(metal::roseGold), hover(strand("84,34 58,55", 4, 1.4)));
    figure.add(matter::porcelain, hover(blob("90,21 100,26 114,36 126,60 | 106,56 90,44 81,32")),
               along({84, 20}, {120, 60}, {0x88ff70, 0x10a868}), painted(hover(oval({90, 44}, 9, 8)), 0xff2868));
    figure.mark(hover(disc({89, 30}, 2.6)), 0x100818);
    figure.mark(hover(disc({88.2, 29.2}, .9)), white);
    figure.outline({0x082838, .95});
}

}  // namespace art::slot_ovanthe
