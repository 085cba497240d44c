// All pictures that are shipped with a brand's client or that are in the pack of its lobby.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Gallery.h"

struct BrandSkins;
struct StackedSkin;

namespace art {

Gallery brandGallery(const BrandLook& brand);

// The parts of a brand's gallery.
void addLogin(Gallery& gallery, const BrandLook& brand);  // login, waiting, pop-ups and controls
void addLobby(Gallery& gallery, const BrandLook& brand);  // lobby, settings, table chooser, the bar above a game
void addTiles(Gallery& gallery, const BrandLook& brand);  // categories and games
void addAwards(Gallery& gallery);                         // jackpots and prizes
void addCountdown(Gallery& gallery);
void addWallets(Gallery& gallery, const BrandLook& brand);
void addPromotions(Gallery& gallery);  // the promotions' icons
void addStackedLobby(Gallery& gallery, const BrandLook& brand, const StackedSkin& lobby);
// A lobby of tabs, and its login.
void addTabbedLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins);
// The additional pictures of a lobby that has pages with the player's personal data. The others are those of
// `addTabbedLobby`.
void addPersonalLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins);
void addRoomLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins);

// For pictures that depend only on the brand and their size.
struct BrandPicture {
    const char* name;
    void (*draw)(cairo_t* c, const BrandLook& brand, Size size);
};

template <std::size_t count>
void addBrandPictures(Gallery& gallery, const BrandLook& brand, const BrandPicture (&pieces)[count]) {
    for (const BrandPicture& piece : pieces)
        gallery.add(piece.name,
                    [&brand, draw = piece.draw](cairo_t* c, const Wanted& wanted) { draw(c, brand, wanted.size); });
}

}  // namespace art
