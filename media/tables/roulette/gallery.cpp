/*
 * Collects the drawings of one roulette table in a gallery, under the keys from its spec and
 * wheel; a table without a look gets an empty gallery.
 */
#include "media/paint/cachedDrawing.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art {

Gallery tableGallery(const tables::TableSpec& spec, const tables::WheelSpec& wheel, std::size_t table) {
    Gallery gallery;
    const roulette::Look* look = lookAt(table, roulette::lookOf(spec.id));
    if (!look) return gallery;
    roulette::Game game{spec, wheel, *look};
    // The lambda copies game while its cloth is still unset, so the cached drawing doesn't contain
    // itself. The calls below copy game with the cloth, so they must come after this line.
    game.cloth = cachedDrawing([game](cairo_t* c, std::string_view language) { drawCloth(c, game, language); });
    addCommonPictures(gallery, {spec, *look});
    addBelowHeader(gallery, spec.background.key,
                   [game](cairo_t* c, std::string_view language) {
                       game.cloth(c, language);
                       emblems(c, game);
                   });
    for (const tables::AreaRow& row : spec.areas)
        gallery.add(row.dark.art.key, [](cairo_t* c, const Wanted&) { filled(0x020208)(c); });
    addBelowHeader(gallery, spec.inscriptions.key, [game](cairo_t* c, std::string_view language) { inscribe(c, game, language); });
    addWheel(gallery, game);
    addStrip(gallery, game);
    addRules(gallery, game);
    return gallery;
}

}  // namespace art
