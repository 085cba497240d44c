// The pictures of a lobby of stacked pages. Its record names them, so that each brand may have names of its own.
#include "media/lobby/Badges.h"
#include "media/lobby/Bars.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/lobby/stacked/Hostess.h"
#include "media/lobby/stacked/Signs.h"
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/Cards.h"
#include "records/Packs.h"
#include "records/skins/PopUpSkin.h"
#include "records/skins/walletCoins.h"
#include "records/skins/WalletSkin.h"

#include <algorithm>

namespace art {

namespace {

const Category& categoryOf(std::string_view wallet) {
    constexpr std::pair<std::string_view, std::string_view> keys[] = {
        {"singleplayer_games", "slot"}, {"online_casino", "casino"}, {"multiplayer_p2p", "p2p"},
        {"online_games", "online"},     {"number_games", "number"}};
    for (const auto& [name, key] : keys)
        if (name == wallet) return *std::ranges::find(categories(), key, &Category::key);
    return categoryToCome();
}

// As the wallet that pays its games is called where money is moved.
Words titleOf(const WalletCategory& category, const Wanted& wanted) {
    const auto wallets = pelloryWallet.rules.categories;
    const auto wallet = std::ranges::find(wallets, category.wallet, &WalletKind::name);
    Words words = wordsOf(wallet == wallets.end() ? "comingsoon" : wallet->title, wanted.language);
    words.marked = true;  // small letters reach below the line
    return words;
}

// A button and the pressed twin that its record names.
template <class Draw>
void addTouch(Gallery& gallery, const TouchPictures& button, Draw draw) {
    if (!button.up || button.themed.width > 0) return;
    gallery.add(button.up.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, false); });
    gallery.add(button.down, [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, true); });
}

void addGlinting(Gallery& gallery, const TouchClip& button, void (*draw)(cairo_t*, int frame, bool pressed, Size)) {
    gallery.addClip(button.clip.prefix, glintFrames,
                    [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted.frame, false, wanted.size); });
    gallery.add(button.down.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, 0, true, wanted.size); });
}

void addArrows(Gallery& gallery, const BrandLook& brand, const PagedGrid& grid) {
    const bool sideways = grid.turns == PagedGrid::sideways;
    for (const auto& [arrow, turn] : {std::pair{&grid.next, 0.}, {&grid.previous, pi}})
        addTouch(gallery, *arrow, [&brand, turn = turn + (sideways ? 0 : pi / 2)](cairo_t* c, const Wanted& wanted, bool pressed) {
            pageArrow(c, brand, pressed, wanted.size, turn);
        });
}

void addStackedBar(Gallery& gallery, const BrandLook& brand, const StackedSkin& lobby) {
    constexpr Piece bars[] = {{"btmBar", lowerBar}, {"Top", upperBar}};
    addPieces(gallery, brand, bars);
    addGlinting(gallery, lobby.bar.wallet, purse);
    addGlinting(gallery, lobby.bar.topUp, topUpArrow);
    gallery.addClip(coinLight.prefix, glintFrames,
                    [](cairo_t* c, const Wanted& wanted) { coinGleam(c, wanted.frame, wanted.size); });
    for (const TouchPictures* live : {&lobby.bar.live, &lobby.home.live})
        addTouch(gallery, *live, [](cairo_t* c, const Wanted& wanted, bool pressed) {
            liveLens(c, wordsOf("live", wanted.language), pressed, wanted.size);
        });
}

void addHome(Gallery& gallery, const BrandLook& brand, const HomeSkin& home) {
    const JackpotPanel& jackpot = home.jackpot;
    gallery.add(jackpot.panel.picture.key, [&](cairo_t* c, const Wanted& wanted) {
        jackpotCabinet(c, brand, jackpot, wordsOf("lobbyjackpot", wanted.language), wanted.size);
    });
    gallery.addClip(jackpot.bulbs.prefix, bulbSteps,
                    [&](cairo_t* c, const Wanted& wanted) { cabinetBulbs(c, jackpot, wanted.frame, wanted.size); });
    for (const WalletCategory& kind : home.categories) {
        const Category& category = categoryOf(kind.wallet);
        gallery.add(kind.button.key, [&](cairo_t* c, const Wanted& wanted) {
            categoryMedallion(c, category, titleOf(kind, wanted), brand.metal, wanted.size);
        });
        gallery.add(kind.title.key, [&](cairo_t* c, const Wanted& wanted) {
            categoryTitle(c, category, titleOf(kind, wanted), brand.face, wanted.size);
        });
    }
    for (int n = 0; const char* wallet : {"singleplayer_games", "online_casino", "online_games"}) {
        const std::string_view name = banners[n++];
        gallery.add(name, [&brand, name, wallet](cairo_t* c, const Wanted& wanted) {
            categoryPoster(c, categoryOf(wallet), wordsOf(name, wanted.language), brand.face, wanted.size);
        });
    }
}

void addGameList(Gallery& gallery, const BrandLook& brand, const GameListSkin& games) {
    gallery.add("girl", [&](cairo_t* c, const Wanted& wanted) { hostess(c, brand, wanted.size); });
    for (const std::string_view key : {titlePlate.key, games.head.plate.picture.key})
        gallery.add(key, [&](cairo_t* c, const Wanted& wanted) { titleRibbon(c, brand, wanted.size); });
    addArrows(gallery, brand, games.list);

    const GameItemSkin& tile = games.tile;
    gallery.add(tile.unknown.key, [](cairo_t* c, const Wanted& wanted) {
        cardBack(c, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .62);
    });
    gallery.add(tile.isNew.key, [](cairo_t* c, const Wanted& wanted) {
        scallopedSeal(c, wordsOf("new", wanted.language), hue::red, false, wanted.size);
    });
    gallery.add(tile.isHot.key, [](cairo_t* c, const Wanted& wanted) {
        scallopedSeal(c, wordsOf("hot", wanted.language), hue::amber, true, wanted.size);
    });
    gallery.add(tile.jackpot.key, [](cairo_t* c, const Wanted& wanted) { jackpotPlate(c, wanted.size); });
    gallery.add(tile.players.key, [](cairo_t* c, const Wanted& wanted) { playersPill(c, wanted.size); });
}

void addTablePicker(Gallery& gallery, const BrandLook& brand, const TablePickerSkin& picker) {
    for (const auto& [frame, tab] : {std::pair{&picker.general, 0}, {&picker.privately, 1}})
        gallery.add(frame->key, [&, tab = tab](cairo_t* c, const Wanted& wanted) {
            tabbedFrame(c, brand, picker, tab, wanted.size);
        });
    addTouch(gallery, {picker.reconnect, picker.reconnectDown.key}, [&](cairo_t* c, const Wanted& wanted, bool pressed) {
        bareButton(c, brand, hue::green, pressed, 14, wanted.size);
    });
    gallery.add(picker.headCell.key, [&](cairo_t* c, const Wanted& wanted) { listHead(c, brand, wanted.size); });
    gallery.add(picker.cell.key, [&](cairo_t* c, const Wanted& wanted) { textField(c, brand, false, 9, wanted.size); });
    gallery.add(picker.chosen.key, [&](cairo_t* c, const Wanted& wanted) { listMark(c, brand, wanted.size); });
    gallery.add(picker.playersIcon.key, [](cairo_t* c, const Wanted& wanted) { playerFigure(c, hue::green, wanted.size); });
    for (const GameLook& game : gameLooks())
        gallery.add(std::string(picker.titleFolder) + game.id,
                    [&brand, &game](cairo_t* c, const Wanted& wanted) {
            titleRibbon(c, brand, wanted.size);
            placed([&](cairo_t* c) { gameTitle(c, game, {wanted.size.w - 84, wanted.size.h - 12}); }, {42, 4})(c);
        });
}

// The halls have the names under which the stand-in keeps their wallets.
void addLiveRooms(Gallery& gallery, const BrandLook& brand, const LiveRoomSkin& live) {
    addArrows(gallery, brand, live.rooms.list);
    gallery.add(live.title.key, [&](cairo_t* c, const Wanted& wanted) {
        const Words words = wordsOf("title_live", wanted.language);
        const Font font = fitted(words.text, words.in(brand.face, 40, 2), {wanted.size.w - 30, wanted.size.h - 14});
        castLabel(c, words.text, font, words.place(font, {wanted.size.w / 2, wanted.size.h / 2}), {.lineWidth = 2.6});
    });
    static constexpr std::pair<const char*, const Hue*> halls[] = {
        {"Amberhall", &hue::amber}, {"Lumivar", &hue::blue}, {"Serenth", &hue::red},   {"Tessabay", &hue::teal},
        {"Wyncrest", &hue::violet}, {"Oravelle", &hue::pink}, {"Fennhollow", &hue::green}};
    for (std::size_t i = 0; i < live.rooms.icons.size(); ++i)
        gallery.add(live.rooms.icons[i].key, [&brand, &hall = halls[i % std::size(halls)]](cairo_t* c, const Wanted& wanted) {
            stageCurtain(c, hall.first, *hall.second, brand.face, wanted.size);
        });
}

}  // namespace

void addStackedLobby(Gallery& gallery, const BrandLook& brand, const StackedSkin& lobby) {
    addStackedBar(gallery, brand, lobby);
    addHome(gallery, brand, lobby.home);
    addGameList(gallery, brand, lobby.games);
    if (lobby.games.picker) addTablePicker(gallery, brand, *lobby.games.picker);
    if (lobby.live) addLiveRooms(gallery, brand, *lobby.live);
}

}  // namespace art
