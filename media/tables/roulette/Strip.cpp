// The strip with the latest numbers.
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

// The plate behind a number. The newest number has a larger plate.
Area tabletOf(const tables::StripSpec& spec, int slot) {
    // Slot 0 has a place of its own. The others start at spec.second, so slot 3 lies two pitches
    // further right. The room is added on both sides: a width of 40 becomes 52 for the newest
    // number and 36 for the others.
    const double x = slot == 0 ? spec.first.x : spec.second + spec.pitch * (slot - 1), room = slot == 0 ? 6 : -2;
    return {x - room, spec.first.y + 2, spec.first.width + 2 * room, spec.first.height - 6};
}

void strip(cairo_t* c, const TableLook& look, const tables::StripSpec& spec, Size size) {
    const Area whole{2, 1, size.w - 4, size.h - 5};
    panel(c, whole, 14, look.panelHue(), look.rim(2.6));
    const Tones fresh{0xfffbe8, 0xffe898, 0xffc83c}, aged{0xffffff, 0xf4f0e8, 0xd0ccd0};
    const auto tablet = [&](const Area& area, const Tones& porcelain) {
        Figure token(c, area.grown(4));
        token.add(matter::cast(metal::gold), plate(area, 10));
        // The porcelain is 3 smaller on each side than the gold below it, which leaves a gold rim.
        token.add(matter::porcelain, plate(area.grown(-3), 8), down(area.y, area.y + area.h, porcelain));
        place(c, token.canvas, 2);
    };
    for (int slot = 0; slot < spec.slots; slot++) tablet(tabletOf(spec, slot), slot ? aged : fresh);
}

void newest(cairo_t* c, const TableLook& look, const tables::StripSpec& spec) {
    // Takes its place from tabletOf(), as strip() does, so the frame fits over the first plate.
    const Area area = tabletOf(spec, 0);
    Layer frame(c, area.grown(6));
    drawn(plate(area, 8), white, 3.4)(frame);
    // The glow is made from the white outline and drawn on c before the frame is put there, so it
    // lies underneath the gold.
    shadow(c, frame, look.accent, {0, 0}, 4, 2);
    illuminate(frame, matter::cast(metal::gold));
    frame.put(c);
    painted(plate(area, 8), alpha(look.accent, .22))(c);
}

void addPocketRow(Gallery& gallery, const TableLook& look, const tables::PocketRowSpec& row) {
    gallery.add(row.background.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {1, 1, wanted.size.w - 2, wanted.size.h - 2}, 12, look.panelHue(), look.rim(2.6));
    });
    constexpr Hue hues[] = {{0x58d888, 0x119a48, 0x064a24}, {0xff7a78, 0xd41c34, 0x6a0818}, {0x6a6e88, 0x22222e, 0x08080e}};
    // The hues go to the panels by order: green, red, black. A row may have at most three panels,
    // or the index runs past the array.
    for (int colour = 0; const Art& art : row.panels)
        gallery.add(art.key, [&look, hue = hues[colour++]](cairo_t* c, const Wanted& wanted) {
            panel(c, {0, 1, wanted.size.w, wanted.size.h - 2}, 10, hue, look.rim(1.8));
        });
}

}  // namespace

void addStrip(Gallery& gallery, const Game& game) {
    const TableLook& look = game.look;
    // The history is one of two kinds, and a row of coloured panels needs no number plates. The
    // drawings below keep references to the look and the history, so both must outlive the
    // gallery.
    if (const auto* row = std::get_if<tables::PocketRowSpec>(&game.spec.history)) return addPocketRow(gallery, look, *row);
    const auto& history = std::get<tables::StripSpec>(game.spec.history);
    gallery.add(history.background.key,
                [&](cairo_t* c, const Wanted& wanted) { strip(c, look, history, wanted.size); });
    gallery.add(history.newest.key, [&](cairo_t* c, const Wanted&) { newest(c, look, history); });
}

}  // namespace art::roulette
