// The strip of the latest numbers.
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

// Behind a number; the newest has more room.
Area tabletOf(const tables::StripSpec& spec, int slot) {
    const double x = slot == 0 ? spec.first.x : spec.second + spec.pitch * (slot - 1), room = slot == 0 ? 6 : -2;
    return {x - room, spec.first.y + 2, spec.first.width + 2 * room, spec.first.height - 6};
}

void strip(cairo_t* c, const TableLook& look, const tables::StripSpec& spec, Size size) {
    const Area whole{2, 1, size.w - 4, size.h - 5};
    panel(c, whole, 14, look.glass(), look.rim(2.6));
    const Tones ivory{0xfffdf4, 0xf4ecd8, 0xd8ccb0};
    const auto tablet = [&](const Area& area) {
        Layer layer(c, area.grown(2));
        painted(plate(area, 8), down(area.y, area.y + area.h, ivory))(layer);
        innerShadow(layer, {0x3a2408, .55}, {0, 1.6}, 2.2);
        layer.put(c);
    };
    for (int slot = 0; slot < spec.slots; slot++) tablet(tabletOf(spec, slot));
}

void newest(cairo_t* c, const TableLook& look, const tables::StripSpec& spec) {
    const Area area = tabletOf(spec, 0);
    Layer frame(c, area.grown(6));
    drawn(plate(area, 8), white, 3.4)(frame);
    shadow(c, frame, look.accent, {0, 0}, 4, 2);
    lit(frame, matter::cast(metal::gold));
    frame.put(c);
    painted(plate(area, 8), alpha(look.accent, .22))(c);
}

}  // namespace

void addStrip(Gallery& gallery, const Game& game) {
    const TableLook& look = game.look;
    const auto& history = std::get<tables::StripSpec>(game.spec.history);
    gallery.add(history.background.key,
                [&](cairo_t* c, const Wanted& wanted) { strip(c, look, history, wanted.size); });
    gallery.add(history.newest.key, [&](cairo_t* c, const Wanted&) { newest(c, look, history); });
}

}  // namespace art::roulette
