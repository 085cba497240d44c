/*
 * Collects a brand's pictures, first the common ones, then those of the special lobbies its skins
 * ask for.
 */
#include "media/lobby/brandGallery.h"

#include "records/skins/BrandSkins.h"

namespace art {

// The functions that addBrandPictures stores refer to the brand, so it must outlive the gallery.
Gallery brandGallery(const BrandLook& brand) {
    Gallery gallery;
    addLogin(gallery, brand);
    addLobby(gallery, brand);
    addTiles(gallery, brand);
    addAwards(gallery);
    addCountdown(gallery);
    addWallets(gallery, brand);
    addPromotions(gallery);
    // A brand without skins gets the common pictures alone.
    if (const BrandSkins* skins = skinsOf(brand.id)) {
        if (skins->stackedLobby) addStackedLobby(gallery, brand, *skins->stackedLobby);
        if (skins->settingsPage) addPersonalLobby(gallery, brand, *skins);
        if (skins->roomLobby) addRoomLobby(gallery, brand, *skins);
        if (skins->tabbedLobby) addTabbedLobby(gallery, brand, *skins);
    }
    return gallery;
}

}  // namespace art
