// The pictures of a lobby of stacked pages. The lobby's record names the pictures, so each brand may have other names
// for them.
#include "media/lobby/Bars.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/listGallery.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/lobby/stacked/Signs.h"
#include "media/lobby/tiles/Category.h"
#include "records/skins/PopUpSkin.h"
#include "records/skins/walletCoins.h"
#include "records/skins/WalletSkin.h"

#include <algorithm>

namespace art {

namespace {

// The title of a category is the title of the wallet that pays for its games. The page for transfers uses the same
// title.
Words titleOf(const WalletCategory& category, const Wanted& wanted) {
    // The titles come from the rules of pelloryWallet, not from the record of the lobby being
    // drawn.
    const auto wallets = pelloryWallet.rules.categories;
    // A category whose wallet isn't in these rules gets the words "comingsoon" for its title, so
    // the end of the list isn't read as a wallet.
    const auto wallet = std::ranges::find(wallets, category.wallet, &WalletKind::name);
    Words words = wordsOf(wallet == wallets.end() ? "comingsoon" : wallet->title, wanted.language);
    words.marked = true;  // centres the words by their visible part, since some letters reach below the line
    return words;
}

void addStackedBar(Gallery& gallery, const BrandLook& brand, const StackedSkin& lobby) {
    constexpr BrandPicture bars[] = {{"btmBar", lowerBar}, {"Top", upperBar}};
    addBrandPictures(gallery, brand, bars);
    // The purse, the arrow and the gleam on the coin all draw from a frame number that counts up
    // to glintFrames, with frame 0 at rest.
    addGlinting(gallery, lobby.bar.wallet, purse);
    addGlinting(gallery, lobby.bar.topUp, topUpArrow);
    gallery.addClip(coinLight.prefix, glintFrames,
                    [](cairo_t* c, const Wanted& wanted) { coinGleam(c, wanted.frame, wanted.size); });
    // The live button stands both in the bar and on the home page, under names of their own in the
    // record.
    for (const TouchPictures* live : {&lobby.bar.live, &lobby.home.live})
        addLiveButton(gallery, *live);
}

// The drawings run later, when a picture is wanted, and hold references to the brand and the
// lobby's record. Both must therefore live as long as the gallery draws from them.
void addHome(Gallery& gallery, const BrandLook& brand, const HomeSkin& home) {
    const JackpotPanel& jackpot = home.jackpot;
    gallery.add(jackpot.panel.picture.key, [&](cairo_t* c, const Wanted& wanted) {
        jackpotCabinet(c, brand, jackpot, wordsOf("lobbyjackpot", wanted.language), wanted.size);
    });
    gallery.addClip(jackpot.bulbs.prefix, bulbSteps,
                    [&](cairo_t* c, const Wanted& wanted) { cabinetBulbs(c, jackpot, wanted.frame, wanted.size); });
    // A category has two pictures: a medallion as its button and a title for its page. Both call
    // titleOf while drawing, so they follow the language that is wanted at that moment.
    for (const WalletCategory& kind : home.categories) {
        const Category& category = categoryOf(kind.wallet);
        gallery.add(kind.button.key, [&](cairo_t* c, const Wanted& wanted) {
            categoryMedallion(c, category, titleOf(kind, wanted), trimOf(brand), wanted.size);
        });
        gallery.add(kind.title.key, [&](cairo_t* c, const Wanted& wanted) {
            categoryTitle(c, category, titleOf(kind, wanted), brand.face, wanted.size);
        });
    }
    addBanners(gallery, brand);
}

void addGameList(Gallery& gallery, const BrandLook& brand, const GameListSkin& games) {
    gallery.add("girl", [](cairo_t* c, const Wanted& wanted) {  // the figure beside the list: a poodle
        fit(c, {265, 260}, wanted.size, heroDrawing(greeter::roofPoodle, {130, 254}, .58));
    });
    // Two names get the same plate. The drawing uses nothing but the brand, so it doesn't matter
    // that `key` is gone after the loop.
    for (const std::string_view key : {titlePlate.key, games.head.plate.picture.key})
        gallery.add(key, [&](cairo_t* c, const Wanted& wanted) { pointedPlate(c, brand, wanted.size); });
    addArrows(gallery, brand, games.list);
    gallery.add(games.stand.key, [&](cairo_t* c, const Wanted& wanted) { singleGameFrame(c, brand, wanted.size); });

    addGameItem(gallery, games.tile);
}

void addLiveRooms(Gallery& gallery, const BrandLook& brand, const LiveRoomSkin& live) {
    gallery.add(live.title.key, [&](cairo_t* c, const Wanted& wanted) {
        const Words words = wordsOf("title_live", wanted.language);
        // The words are centred with at least 15 free at either side and 7 above and below: in a
        // picture of 300 by 60 they may take 270 by 46.
        const Font font = fitted(words.text, words.in(brand.face, 40, 2), {wanted.size.w - 30, wanted.size.h - 14});
        metalLabel(c, words.text, font, words.place(font, {wanted.size.w / 2, wanted.size.h / 2}), {.lineWidth = 2.6});
    });
    addPlatforms(gallery, brand, live.rooms);
}

}  // namespace

void addStackedLobby(Gallery& gallery, const BrandLook& brand, const StackedSkin& lobby) {
    addStackedBar(gallery, brand, lobby);
    addHome(gallery, brand, lobby.home);
    addGameList(gallery, brand, lobby.games);
    // The table picker and the live rooms are optional in the record. A lobby without them gets
    // none of their pictures, and the record's pointer or optional value is read after the test.
    if (lobby.games.picker) addTablePicker(gallery, brand, *lobby.games.picker);
    if (lobby.live) addLiveRooms(gallery, brand, *lobby.live);
}

}  // namespace art
