/*
 * Paints the spinning top, the sweet shop and the dumplings on sticks. Shapes are laid out at a
 * fixed place and go through a small local function that tilts or moves them, so a whole object
 * shifts together. shopFront() is the shared part: it takes its place, curtain colour and light
 * from the caller and adds no outline, which woodenShop() does for itself. The symbols call
 * outline() after their parts are in.
 */
#include "media/parts/Eaves.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

void spinningTop(Figure& figure, double phase) {
    // Every part of the top has to pass through this, also inside the drawings, or it would stay
    // upright while the rest tilts about the tip. The speed lines and the nameplate are left out
    // on purpose and keep still.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 106}, .16 + .14 * swing(phase, 2)); };
    figure.mark(drawn(together({curve("14,74 18,92 44,102"), curve("138,84 128,98 104,104")}), 0xfff0a0, 3.4));
    figure.add(matter::lacquered, placed(blob("20,48 | 130,48 | 116,72 88,92 75,108 | 62,92 34,72")), 0xf8d8a0,
               all({drawn(placed(curve("20,56 75,74 130,56")), 0xe82030, 9), drawn(placed(curve("40,76 75,87 110,76")), 0x2060d0, 6)}));
    figure.add(matter::lacquer(3), placed(oval({75, 46}, 56, 20)), 0xe82030, [&](cairo_t* c) {
        // Rings go from large to small, since each is a full oval that covers the middle of the
        // one before.
        for (const auto& [r, colour] : {std::pair{48., 0xfff4d8}, {40., 0x28a850}, {30., 0xffd028}, {19., 0x8030c0}})
            painted(placed(oval({75, 46}, r, r * .36)), colour)(c);
        // The eight dots sit pi / 4 apart and move on by three places while phase goes from 0 to
        // 1. A whole number of places makes the last picture equal the first, so the loop has no
        // jump.
        for (int i = 0; i < 8; i++)
            painted(placed(oval({75 + 44 * std::cos((i + 3 * phase) * pi / 4), 46 + 15.8 * std::sin((i + 3 * phase) * pi / 4)}, 4, 2)), 0xe82030)(c);
    });
    figure.add(matter::lacquered, placed(wire("75,45 75,11", 10)), 0xf0c078);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x300c10, .95});
    figure.halo({75, 60}, 72, {{0, {0xffe0f0, .9}}, {1, {0xffa0d0, 0}}});
}

// Foot is the middle of the shop's base, and heights above it are negative. The shop is built from
// the upper floor down, so that the lower roof lies over the top of the curtains. Lit changes the
// panes, the glow in the doorway and the lamps.
void shopFront(Figure& figure, Point foot, Colour curtain, double phase, bool lit) {
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    const Colour pane = lit ? 0xffd060 : 0xfff0c8;
    figure.add(matter::wood, placed(plate(-40, -102, 80, 36)), 0xfff4e0,
               all({painted(placed(plate(-26, -92, 52, 18)), pane),
                    drawn(placed(together({plate(-26, -92, 52, 18), rungs("-26,-83 26,-83", 18, 18, 5, 0)})), 0x703818, 1.8)}));
    tiledRoof(figure, foot + Point{0, -96}, 58, 22, 0x506088);
    figure.add(matter::wood, placed(plate(-52, -58, 104, 58)), 0xb06830,
               all({painted(placed(plate(-26, -54, 52, 54)), down(foot.y - 54, foot.y, {{0, 0x502010}, {1, pane}})),
                    drawn(placed(together({rungs("-50,-28 -28,-28", 48, 48, 4, 0), rungs("28,-28 50,-28", 48, 48, 4, 0)})), 0x50240c, 1.8)}));
    for (const double x : {-17., 0., 17.})
        figure.add(matter::cloth, placed(turned(plate(x - 8, -54, 16, 30), {x, -54}, .16 * swing(phase, 2))), curtain,
                   painted(placed(star({x, -36}, 5, 5, 3)), white));
    tiledRoof(figure, foot + Point{0, -52}, 70, 18, 0x506088);
    for (const double side : {-1., 1.}) paperLamp(figure, foot + Point{side * 56 + 2 * swing(phase), -36}, 9, 0xf03030, lit);
}

void woodenShop(Figure& figure, double phase) {
    figure.add(matter::stone, plate(16, 123, 118, 8, 3), 0xb8b0b8);
    shopFront(figure, {75, 125}, 0xe84888, phase, false);
    figure.outline({0x1c1018, .95});
}

void dumplingStick(Figure& figure, double phase) {
    figure.add(matter::porcelain, oval({75, 106}, 68, 22), 0x283050, drawn(oval({75, 106}, 60, 17), 0xf0c860, 1.6));
    for (const double nearer : {0., 1.}) {
        const Point end = Point{10, 100} + Point{34, 24} * nearer;
        const double heading = -.82 + .12 * nearer - .14 * moment(phase, .3 + .4 * nearer, .6);
        figure.add(matter::wood, wire({end, polar(end, heading, 126)}, 4), 0xf8d898);
        // The dumplings are 28 apart but 35 wide, so each overlaps the one before by 7. The
        // stick's 126 leaves a tip of 8.5 beyond the last, which ends at 117.5.
        for (const auto& [far, colour] : {std::pair{44., 0x98d850}, {72., 0xfffaf0}, {100., 0xff88b0}})
            figure.add(matter::wax, disc(polar(end, heading, far), 17.5), colour);
    }
    blossom(figure, {118, 104}, 13, 0xff90b8, 5, .4 * swing(phase));
    figure.outline({0x281420, .95});
}

}  // namespace art::slot_norvessa
