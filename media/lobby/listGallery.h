// The pictures that all lobbies with wallets need. The lobbies' records name the pictures, so each brand may have other
// names for them.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/tiles/Category.h"
#include "media/paint/Gallery.h"
#include "records/skins/TablePickerSkin.h"
#include "records/skins/WalletLobbySkin.h"

namespace art {

const Category& categoryOf(std::string_view wallet);  // returns the category of games to come if the wallet is unknown

// Adds a button, and its pressed picture if the record names one.
template <class Draw>
void addTouch(Gallery& gallery, const TouchPictures& button, Draw draw) {
    if (!button.up || button.themed.width > 0) return;
    gallery.add(button.up.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, false); });
    gallery.add(button.down, [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, true); });
}

void addGlinting(Gallery&, const TouchClip&, void (*draw)(cairo_t*, int frame, bool pressed, Size));
void addLiveButton(Gallery&, const TouchPictures&);
void addArrows(Gallery&, const BrandLook&, const PagedGrid&);
void addBanners(Gallery&, const BrandLook&);
void addGameItem(Gallery&, const GameItemSkin&);  // adds the pictures that lie on a game's tile
void addTablePicker(Gallery&, const BrandLook&, const TablePickerSkin&);
void addPlatforms(Gallery&, const BrandLook&, const PlatformsSkin&);

}  // namespace art
