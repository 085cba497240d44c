#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/pictures.h"

namespace {

bool within(const Area& inner, const Extent& outer) {
    return inner.x >= 0 && inner.y >= 0 && inner.x + inner.width <= outer.width &&
           inner.y + inner.height <= outer.height;
}

constexpr Extent stage{960, 640};

template <class Check>
void forEachBrand(Check check) {
    for (const Brand& brand : brands()) {
        ASSERT_TRUE(brand.skins) << brand.id;
        SCOPED_TRACE(brand.id);
        check(brand, *brand.skins);
    }
}

TEST(BrandSkins, AreComplete) {
    forEachBrand([](const Brand&, const BrandSkins& s) {
        EXPECT_TRUE(s.theme && s.login && s.header && s.wait && s.popUp);
        EXPECT_EQ(bool(s.settings) + bool(s.settingsPage) + bool(s.profileSettings), 1);
        if (s.roomLobby) return;
        EXPECT_TRUE(s.chooser);
        if (const TabbedSkin* lobby = s.tabbedLobby) {
            EXPECT_TRUE(lobby->picker && (lobby->nav.ofWallets ? bool(s.wallet) : s.liveWallet || !lobby->nav.liveTabWorks));
            return;
        }
        ASSERT_NE(!s.tileLobby, !s.stackedLobby);
        const std::string_view fourD = s.tileLobby ? s.tileLobby->fourD : s.stackedLobby->games.fourD;
        EXPECT_TRUE(fourD.empty() || findGame(fourD)) << fourD;
        if (s.stackedLobby && !s.stackedLobby->personalBar) { EXPECT_TRUE(s.wallet && bool(s.liveWallet) == s.stackedLobby->live.has_value()); }
    });
}

// The pack builder draws each picture only once, so all screens must name the same size for it.
TEST(BrandSkins, AskForEachPictureInOneSize) {
    forEachBrand([](const Brand&, const BrandSkins& skins) {
        const BrandPictures art = picturesOf(skins);
        std::set<std::pair<Media, std::string_view>> keys;
        for (const Picture& p : art.pictures) {
            EXPECT_TRUE(keys.emplace(p.pack, p.key).second) << p.key;
            EXPECT_TRUE(p.size.width > 0 && p.size.height > 0) << p.key;
            EXPECT_TRUE(within(p.slice, p.size)) << p.key;
        }
        for (const ClipArt& c : art.clips) {
            EXPECT_TRUE(keys.emplace(c.pack, c.prefix).second) << c.prefix;
            EXPECT_TRUE(c.size.width > 0 && c.size.height > 0) << c.prefix;
        }
    });
}

// The login is shown before any pack has been loaded.
TEST(BrandSkins, ShowTheLoginWithShippedMediaAlone) {
    forEachBrand([](const Brand&, const BrandSkins& skins) {
        const BrandPictures art = picturesOf({.login = skins.login, .wait = skins.wait});
        for (const Picture& p : art.pictures) EXPECT_EQ(p.pack, Media::Default) << p.key;
        for (const ClipArt& c : art.clips) EXPECT_EQ(c.pack, Media::Default) << c.prefix;
    });
}

TEST(BrandSkins, OfferTheBrandsOwnLanguage) {
    forEachBrand([](const Brand& brand, const BrandSkins& skins) {
        if (skins.login->rows.empty()) return;
        ASSERT_LT(std::size_t(brand.pickerRow), skins.login->rows.size());
        const Language& language = *skins.login->rows[brand.pickerRow].language;
        EXPECT_EQ(language.code, brand.lang);
        EXPECT_EQ(language.font, brand.font);
    });
}

// The brand's theme must have the login button's style, and this style's pictures must need no pack.
TEST(BrandSkins, KnowTheLoginButtonsStyle) {
    forEachBrand([](const Brand&, const BrandSkins& skins) {
        for (const ThemeSkin* theme = skins.theme; theme; theme = theme->base) {
            const auto style = std::ranges::find(theme->buttons, skins.login->buttonStyle, &ButtonStyle::name);
            if (style == theme->buttons.end()) continue;
            EXPECT_EQ(style->up.pack, Media::Default);
            return;
        }
        ADD_FAILURE() << skins.login->buttonStyle;
    });
}

Area areaOf(const TouchPictures& button) {
    const Extent size = button.themed.width > 0 ? button.themed : button.up.size;
    return {button.at.x, button.at.y, size.width, size.height};
}

std::vector<Area> controlsOf(const TileLobbySkin& l) {
    return {l.list.at, l.strip, areaOf(l.settings), areaOf(l.back), areaOf(l.list.previous), areaOf(l.list.next)};
}

std::vector<Area> controlsOf(const StackedSkin& l) {
    const PagedGrid& list = l.games.list;
    return {list.at, areaOf(l.bar.settings), areaOf(l.games.head.back), areaOf(list.previous), areaOf(list.next)};
}

std::vector<Area> controlsOf(const RoomLobbySkin& l) {
    std::vector areas{areaOf(l.home.settings), areaOf(l.join.page.back), l.join.list};
    for (const auto& [games, at, gap] : l.home.columns) {
        const auto [width, height] = games.front().button.size;
        areas.push_back({at.x, at.y, width, double(games.size()) * (height + gap) - gap});
    }
    return areas;
}

std::vector<Area> controlsOf(const TabbedSkin& l) {
    std::vector areas{l.user.coinAt, areaOf(l.settings), areaOf(l.live), areaOf(l.sound)};
    for (const PagedGrid* grid : {&l.list, &l.rooms.list})
        areas.insert(areas.end(), {grid->at, areaOf(grid->previous), areaOf(grid->next)});
    for (const Tab& tab : l.nav.tabs) areas.push_back(tab.at);
    return areas;
}

TEST(BrandSkins, KeepTheirControlsOnTheStage) {
    forEachBrand([](const Brand&, const BrandSkins& s) {
        std::vector<Area> areas = s.tileLobby ? controlsOf(*s.tileLobby) : s.roomLobby ? controlsOf(*s.roomLobby)
                                  : s.tabbedLobby ? controlsOf(*s.tabbedLobby) : controlsOf(*s.stackedLobby);
        areas.insert(areas.end(), {s.login->user, s.login->password, s.login->button, s.login->picker,
                                   areaOf(s.header->back),
                                   areaOf(s.header->info), areaOf(s.header->settings)});
        if (s.chooser) areas.insert(areas.end(), {s.chooser->frame, s.chooser->list, areaOf(s.chooser->close)});
        // Without a language picker, the box may be a banner that hangs beyond the edge.
        if (!s.login->rows.empty()) areas.push_back(s.login->boxAt);
        for (const Area& area : areas) EXPECT_TRUE(within(area, stage)) << area.x << " " << area.y;

        for (const SettingsSkin* settings : {s.settings, s.stackedLobby ? s.stackedLobby->settingsPopUp : nullptr}) {
            if (!settings) continue;
            // In lobbies with tabs the close button may lie on the window's corner.
            EXPECT_TRUE(s.tabbedLobby || within(areaOf(settings->close), settings->sizeInLobby));
            for (const TouchPictures* button : {&settings->changePassword, &settings->logOut})
                EXPECT_TRUE(within(areaOf(*button), settings->sizeInLobby));
        }
    });
}

}  // namespace
