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
        const Shape column = plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-10), wanted.size.w / 2 - 10);
        drawn(column, {0x04060c, .3}, 3.6)(c);  // numbers stay readable below it
        drawn(column, {0xf4fbff, .6}, 1.8)(c);
    });
    addWheel(gallery, game);
    addStrip(gallery, game);
    addRules(gallery, game);
    return gallery;
}

}  // namespace art
