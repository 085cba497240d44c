/*
 * Fills one catalogue from its four parts on first use and shares it afterwards.
 */
#include "media/lobby/Catalogue.h"

namespace art {

const Catalogue& lobbyCatalogue() {
    static const Catalogue all = [] {
        Catalogue made;
        addLogin(made);
        addLobby(made);
        addTiles(made);
        addAwards(made);
        return made;
    }();
    return all;
}

}  // namespace art
