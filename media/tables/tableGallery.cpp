/*
 * Makes the gallery of a table game by passing it through five functions, which add their parts in
 * turn.
 */
#include "media/tables/TableArt.h"

namespace art {

Gallery tableGallery(const tables::TableSpec& spec, const TableLook& look) {
    const TableGame game{spec, look};
    Gallery gallery;
    addCloth(gallery, game);
    addWheel(gallery, game);
    addChips(gallery, game);
    addRail(gallery, game);
    addRules(gallery, game);
    return gallery;
}

}  // namespace art
