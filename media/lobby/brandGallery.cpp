#include "media/lobby/brandGallery.h"

namespace art {

Gallery brandGallery(const BrandLook& brand) {
    Gallery gallery;
    addLogin(gallery, brand);
    addLobby(gallery, brand);
    addTiles(gallery, brand);
    addAwards(gallery);
    addWallets(gallery, brand);
    addPromotions(gallery);
    return gallery;
}

}  // namespace art
