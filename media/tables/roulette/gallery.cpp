#include "media/tables/roulette/RouletteArt.h"

namespace art {

Gallery tableGallery(const tables::TableSpec& spec, const tables::WheelSpec& wheel, std::size_t table) {
    Gallery gallery;
    const roulette::Look* look = lookAt(table, roulette::lookOf(spec.id));
    if (!look) return gallery;
    const roulette::Game game{spec, wheel, *look};
    addFurniture(gallery, {spec, *look});
    addBelowHeader(gallery, spec.background.key,
                   [game](cairo_t* c, std::string_view language) {
                       drawCloth(c, game, language);
                       emblems(c, game);
                   });
    for (const tables::AreaRow& row : spec.areas)
        gallery.add(row.dark.art.key, [](cairo_t* c, const Wanted&) { filled(0x020208)(c); });
    gallery.add(spec.chipStyle.othersRim.key, [](cairo_t* c, const Wanted& wanted) {
        // A counter with somebody's head and shoulders, at the foot of faint chips: numbers stay readable above it.
        const Point at{wanted.size.w - 17, wanted.size.h - 17};
        Layer counter(c);
        painted(disc(at, 13), white)(counter);
        painted(disc(at, 10.6), 0x6a3cc0)(counter);
        clipped(disc(at, 10.6), painted(together({disc(at - Point{0, 3}, 4), oval(at + Point{0, 8}, 7.4, 6)}), white))(counter);
        place(c, counter, 2);
    });
    addWheel(gallery, game);
    addStrip(gallery, game);
    addRules(gallery, game);
    return gallery;
}

}  // namespace art
