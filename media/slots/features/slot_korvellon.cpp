/*
 * Paints the orchid clip that opens mystery symbols and a separate won-symbol ground for each cell
 * of the grid. The description pairs the shared mystery rules with a callback that registers these
 * pictures in the gallery under their keys. The drawing functions share no state, so a picture
 * depends only on its frame, size and cell.
 */
#include "records/slots/games/slot_korvellon.h"

#include "media/slots/MysterySymbol.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::features::slot_korvellon {

static void openingOrchid(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // Runs from 1/mysteryFrames at frame 0 to 1 at the last frame, so the clip starts with a
    // slightly open flower and ends with the full one.
    const double open = (wanted.frame + 1.) / mysteryFrames;
    const Point heart{width / 2, height / 2};
    painted(plate(0, 0, width, height, 4), around(heart, width / 2, {{0, {0x8a2c9c, open}}, {1, {0x1c0630, open}}}))(c);
    Figure figure(c, wanted.size);
    for (double side : {-1., 1.})
        for (double y : {-70., 70.}) art::slot_korvellon::orchid(figure, heart + Point{side * 186, y}, 14 + 44 * open, open, 0xff58b0);
    art::slot_korvellon::orchid(figure, heart, 24 + 110 * open, open);
    figure.canvas.put(c);
}

// Gold bursts from behind a won symbol and carries petals with it.
static void wonGround(cairo_t* c, Size size, int cell) {
    const Point heart{size.w / 2, size.h / 2};
    clipped(plate(5, 5, size.w - 10, size.h - 10, 11), [&](cairo_t* c) {
        filled(around(heart, size.w * .72, {{0, 0xffe8f8}, {.32, 0xd060e8}, {1, 0x44108c}}))(c);
        painted(star(heart, 14, size.w, size.w * .16, cell * .4), {0xffd860, .6})(c);
        Figure petals(c, size);
        for (int i = 0; i < 9; ++i) {
            // Steps of 2.4 radians, close to the golden angle, scatter the nine petals without
            // lining them up. Adding the cell turns the whole ring, so neighbouring cells look
            // different.
            const double angle = i * 2.4 + cell;
            const Point root = heart + dial(angle, size.w * (.34 + .1 * (i % 3)));
            petals.add(matter::petal, leaf(root, polar(root, angle * 1.7, 17), 5.4, 2), i % 2 ? 0xff58b0 : 0xc838e8);
        }
        petals.canvas.put(c);
    })(c);
}

static void addFreePlates(Gallery& gallery, const SlotGame& game) {
    const slots::SlotSpec& spec = game.spec;
    for (int column = 0; column < spec.grid.columns; ++column)
        for (int row = 0; row < spec.grid.rows; ++row) {
            // The tens count columns and the units count rows, both from 1: column index 2 with
            // row index 1 gives 20 + 1 + 11 = 32. The numbers stay distinct for up to ten rows.
            const int cell = 10 * column + row + 11;
            gallery.add(numbered(spec.winFrame.freePlate.key, cell), [cell](cairo_t* c, const Wanted& wanted) { wonGround(c, wanted.size, cell); });
        }
}

SlotFeatures describe() {
    return {.rules = mysteryRules(), .pictures = [](Gallery& gallery, const SlotGame& game) {
                addMystery(gallery, game, slots::korvellon::mystery, "txt_10FreeGames", "slot_korvellon_freegameTxt2");
                gallery.addClip("orchid_", mysteryFrames, openingOrchid);
                addFreePlates(gallery, game);
            }};
}

}  // namespace art::features::slot_korvellon
