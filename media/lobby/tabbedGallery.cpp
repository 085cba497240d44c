// The pictures of a lobby of tabs, and of the login that belongs to it.
#include "media/lobby/Bars.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/listGallery.h"
#include "media/lobby/marks/WordMark.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/lobby/stacked/Signs.h"
#include "media/lobby/tabbed/Tabs.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>

namespace art {

namespace {

// Names of pictures in this lobby, and the names that other brands have for the same pictures.
constexpr std::pair<const char*, const char*> otherNames[] = {
    {"login_bg", "loginBg"},
    {"bgLogin", "loginBg"},
    {"loading_bg", "loadingBG"},
    {"bgLoading", "loadingBG"},
    {"en", "login/EN"},
    {"cn", "login/CN"},
    {"vn", "login/VN"},
    {"in", "login/ID"},
    {"thai", "login/TH"},
    {"LoginPage/TH", "login/TH"},
    {"loginBoard", "loginBox"},
    {"board", "login/loginBoard"},
    {"loadingBox", "loadingBarBg"},
    {"loadingBar2", "loadingBarBg"},
    {"loading", "loadingBar"},
    {"close_Icon", "closeBtn"},
    {"Setting/close", "closeBtn"},
    {"Setting/close_down", "closeBtn_down"},
    {"btnSetting", "btn_setting"},
    {"btnSetting_down", "btn_setting_down"},
    {"btn/settingIcon", "btn_setting"},
    {"btn/settingIcon_down", "btn_setting_down"},
    {"icons/infoIcon", "btn_help"},
    {"icons/infoIcon_down", "btn_help_down"},
    {"header", "gameHeaderBg"},
    {"headerBg", "gameHeaderBg"},
    {"Header/bgHeader", "gameHeaderBg"},
    {"TopHeader/topBar", "gameHeaderBg"},
    {"nav/bar", "btmBg"},
    {"bottomLine", "btmBg"},
    {"menuLine", "line"},
    {"coinAmtBox", "coinBar"},
    {"coinFrame", "coinBar"},
    {"Header/coinBoard", "topheader/coinFrame"},
    {"TopHeader/coinFrame", "topheader/coinFrame"},
    {"anounceBar", "anouceBar"},
    {"anouncementBox", "anouceBar"},
    {"Header/headerUserIcon", "icons/UserIcon"},
    {"Header/headerMoreIcon", "icons/InfoIcon"},
    {"Header/headerSettingIcon", "icons/settingIcon"},
};

// `as` must already be in the gallery, because the result of find is used at once. So the order of
// calls matters wherever a picture borrows another's drawing.
void addSame(Gallery& gallery, std::string_view name, std::string_view as) { gallery.add(name, gallery.find(as)->draw); }

void sunkenFooter(cairo_t* c, const BrandLook& brand, Size size) {
    constexpr double free = 29;  // room for the jackpots of the lowest tiles
    // The bar is moved down by 29 and made 29 shorter, so it still ends at the picture's lower
    // edge: in a picture 100 high it spans 29 to 100. The brand's footer, if it has one, gets the
    // full size.
    placed([&](cairo_t* c) { tableBar(c, brand, {size.w, size.h - free}); }, {0, free})(c);
    if (brand.footer) brand.footer(c, size);
}

void logoGlow(cairo_t* c, const BrandLook& brand, Size size) {
    // A disc of radius 1 is stretched to an ellipse that touches all four edges: for 200 by 80 the
    // radii are 100 and 40.
    placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {brand.ground, .6})), {size.w / 2, size.h / 2}, size.w / 2, size.h / 2)(c);
}

// Darkens the lobby's background. The login has the same background, but in the lobby tiles and words lie on it.
void lobbyShade(cairo_t* c, const BrandLook& brand, Size size) {
    const Colour dark = Colour(brand.panel) * .45;
    // Darkest at the top and bottom, where the shade is .5 and .4. Between 18% and 80% of the
    // height it stays at .2, so the background remains visible behind the tiles.
    filled(down(0, size.h, {{0, alpha(dark, .5)}, {.18, alpha(dark, .2)}, {.8, alpha(dark, .2)}, {1, alpha(dark, .4)}}))(c);
}

// These pictures need just the brand and a size. Whatever depends on the language or on the
// lobby's record is added by the functions below.
constexpr BrandPicture tabbedPieces[] = {{"btmBar", sunkenFooter},     {"logoBg", logoGlow},           {"shade", lobbyShade},
                                         {"menuBar", menuBand},        {"menuLight", menuLight},       {"bannerFrame", bannerFrame},
                                         {"announceIcon", megaphone},  {"anouncementIcon", megaphone}, {"titleBg", pointedPlate},
                                         {"titleUnderline", titleLine}};

void addWalletTabs(Gallery& gallery, const BrandLook& brand, const NavBarSkin& nav, const WalletRules& rules) {
    // A tab has two pictures, at rest and selected, which one drawing serves through its
    // `selected` flag.
    for (const Tab& tab : nav.tabs)
        addTouch(gallery, {tab.up, tab.selected.key}, [&](cairo_t* c, const Wanted& wanted, bool selected) {
            // The words "wallet" lend their lettering for the language; the text itself is
            // replaced by the wallet's title.
            Words words = wordsOf("wallet", wanted.language);
            // A tab's list must be the name of a wallet in the rules, since the found entry is
            // read without a test for the end.
            words.text = std::ranges::find(rules.categories, tab.list, &WalletKind::name)->titleIn(wanted.language);
            // Cuts the spaces at the end. In "Slots  " the last other letter is at 4, so
            // everything from 5 goes. A title of nothing but spaces gives npos + 1 = 0 and becomes
            // empty.
            words.text.erase(words.text.find_last_not_of(' ') + 1);
            menuTab(c, brand, categoryOf(tab.list), words, selected, wanted.size);
        });
}

void typeTab(cairo_t* c, const BrandLook& brand, std::string_view list, const Wanted& wanted, bool selected) {
    const bool home = list == "feature";
    // Two lists go by another key among the categories: "feature" is "hot" and "arcade" is
    // "online". Other lists must be the key of a category themselves, since the entry found is
    // read directly.
    const std::string_view key = home ? "hot" : list == "arcade" ? "online" : list;
    const Category& category = *std::ranges::find(categories(), key, &Category::key);
    // The home tab borrows the hue and motif of "hot" but has words of its own, "title_home".
    footTab(c, brand, category.hue, wordsOf("title_" + std::string(home ? "home" : key), wanted.language), selected, wanted.size);
    const double middle = wanted.size.w / 2;
    // Both motifs are centred by taking off half their width, 32 of 64 and 35 of 70. The home
    // motif starts 4 lower.
    home ? homeMotif(c, category, {middle - 32, 4}, {64, 66}) : categoryMotif(c, category, {middle - 35, 0}, {70, 73}, 2);
}

// The tab of the live rooms. In some brands this tab can't be touched (`opens` is false); then it is only a base for
// the brand's logo.
void liveTab(cairo_t* c, const BrandLook& brand, bool opens, const Wanted& wanted, bool selected) {
    Words words = wordsOf("title_live", wanted.language);
    // Without text, footTab draws the plate alone.
    if (!opens) words.text.clear();
    footTab(c, brand, opens ? hue::red : brand.ribbonHue(), words, selected, wanted.size);
    // The lens is 74 wide and moved left by 37 to stand in the middle. It is drawn unpressed in
    // both states, as the plate beneath already shows the selection.
    if (opens)
        placed([&](cairo_t* c) { liveLens(c, wordsOf("live", wanted.language), false, {74, 74}); }, {wanted.size.w / 2 - 37, 0})(c);
}

void addTypeTabs(Gallery& gallery, const BrandLook& brand, const NavBarSkin& nav) {
    for (const Tab& tab : nav.tabs)
        addTouch(gallery, {tab.up, tab.selected.key}, [&](cairo_t* c, const Wanted& wanted, bool selected) {
            // A tab with an empty list is the tab of the live rooms; the others stand for a type
            // of game.
            tab.list.empty() ? liveTab(c, brand, nav.liveTabWorks, wanted, selected) : typeTab(c, brand, tab.list, wanted, selected);
        });
    gallery.addClip(nav.flash.prefix, flashFrames,
                    [](cairo_t* c, const Wanted& wanted) { tabFlash(c, wanted.frame, wanted.size); });
}

void addJackpotSign(Gallery& gallery, const BrandLook& brand, const JackpotSign& look) {
    const auto sign = [&](cairo_t* c, const Wanted& wanted) {
        jackpotSign(c, brand, look, wordsOf("lobbyjackpot", wanted.language));
    };
    gallery.add(look.sign.picture.key, sign);
    // `sign` is a local variable and must be captured by value, whereas `look` belongs to the
    // record and may be held by reference.
    gallery.addClip(look.lights.prefix, bulbSteps, [&look, sign](cairo_t* c, const Wanted& wanted) {
        // Without a picture for the sign, the frames of the lights carry the whole sign beneath
        // the lit bulbs. Otherwise a frame holds the lit bulbs alone and lies over the sign's
        // picture.
        if (!look.sign.picture) sign(c, wanted);
        signBulbs(c, look, wanted.frame);
    });
}

}  // namespace

// Adds to a gallery that already holds the shared pictures, because several steps borrow drawings
// from it. The record must have a tabbed lobby, a login and a table picker, which are read without
// a test.
void addTabbedLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins) {
    const TabbedSkin& lobby = *skins.tabbedLobby;
    // None of the second names is also a first name, so the order within the table doesn't matter.
    // This loop must run before the header is extended below, since it is what puts "headerBg" in
    // the gallery.
    for (const auto& [name, as] : otherNames) addSame(gallery, name, as);
    // If the lobby and the login share one background, that picture stays as it is. A lobby with a
    // background of its own gets the drawing of "bg2" under that name.
    if (lobby.background.key != skins.login->background.key) addSame(gallery, lobby.background.key, "bg2");
    gallery.addClip("logo", shimmerFrames, gallery.find("logo_")->draw);
    addBrandPictures(gallery, brand, tabbedPieces);
    if (!lobby.logo)  // without a logo of its own, the lobby has the name in its header
        gallery.add("headerBg", [&brand, bar = gallery.find("headerBg")->draw](cairo_t* c, const Wanted& wanted) {
            // `bar` is the header's former drawing. It was fetched before this one took over the
            // name, so the call doesn't lead back to itself.
            bar(c, wanted);
            // The place is so narrow that the letters need nearly all of it. So nothing is drawn behind them, and they
            // are stretched upwards.
            BrandLook plain = brand;
            // Changes a copy, so the brand's other pictures keep their word mark as it is.
            plain.mark.behind = nullptr, plain.mark.narrower = 38;
            // The mark is laid out at 188 by 67 and stretched to 1.6 times its height, so it fills
            // 711 to 899 across and about 8 to 115 down.
            placed([&](cairo_t* c) { wordMark(c, plain, {188, 67}, 0); }, {711, 8}, 1, 1.6)(c);
        });

    // The wallet's record is read in the first case alone; tabs for types of games don't need it.
    lobby.nav.ofWallets ? addWalletTabs(gallery, brand, lobby.nav, skins.wallet->rules) : addTypeTabs(gallery, brand, lobby.nav);
    addJackpotSign(gallery, brand, lobby.jackpot);
    addLiveButton(gallery, lobby.live);
    addGlinting(gallery, lobby.topUp, topUpArrow);
    addTouch(gallery, lobby.sound, [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        roundButton(c, brand, glyph::sound, hue::blue, pressed, wanted.size);
    });
    addBanners(gallery, brand);
    // Stands after addBanners because "banner1" must be in the gallery by now.
    addSame(gallery, "adsBanner", "banner1");

    addArrows(gallery, brand, lobby.list);
    addGameItem(gallery, lobby.tile);
    addPlatforms(gallery, brand, lobby.rooms);
    addTablePicker(gallery, brand, *lobby.picker);
}

}  // namespace art
