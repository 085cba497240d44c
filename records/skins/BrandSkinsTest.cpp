#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "records/Brand.h"
#include "records/Screens.h"
#include "records/skins/pictures.h"

namespace {

bool within(const Area& inner, const Extent& outer) {
    return inner.x >= 0 && inner.y >= 0 && inner.x + inner.width <= outer.width &&
           inner.y + inner.height <= outer.height;
}

constexpr Extent stage{960, 640};

template <class Check>
void forEachTileBrand(Check check) {
    int count = 0;
    for (const Brand& brand : brands()) {
        if (!brand.skins || !brand.skins->tileLobby) continue;
        SCOPED_TRACE(brand.id);
        check(brand, *brand.skins);
        ++count;
    }
    EXPECT_EQ(count, 12);
}

TEST(BrandSkins, AreComplete) {
    forEachTileBrand([](const Brand&, const BrandSkins& s) {
        EXPECT_TRUE(s.theme && s.login && s.chooser && s.header && s.wait && s.settings && s.popUp);
        EXPECT_TRUE(s.tileLobby->fourD.empty() || kindOf(s.tileLobby->fourD) == ScreenKind::FourD);
    });
}

// The pack builder draws each key once, so two screens can't ask for different sizes of it.
TEST(BrandSkins, AskForEachPictureInOneSize) {
    forEachTileBrand([](const Brand&, const BrandSkins& skins) {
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

// The login stands before any pack is loaded.
TEST(BrandSkins, ShowTheLoginWithShippedMediaAlone) {
    forEachTileBrand([](const Brand&, const BrandSkins& skins) {
        const BrandPictures art = picturesOf({.login = skins.login, .wait = skins.wait});
        for (const Picture& p : art.pictures) EXPECT_EQ(p.pack, Media::Default) << p.key;
        for (const ClipArt& c : art.clips) EXPECT_EQ(c.pack, Media::Default) << c.prefix;
    });
}

TEST(BrandSkins, OfferTheBrandsOwnLanguage) {
    forEachTileBrand([](const Brand& brand, const BrandSkins& skins) {
        ASSERT_LT(std::size_t(brand.pickerRow), skins.login->rows.size());
        const Language& language = *skins.login->rows[brand.pickerRow].language;
        EXPECT_EQ(language.code, brand.lang);
        EXPECT_EQ(language.font, brand.font);
    });
}

// Its theme has the style, and needs no pack for it.
TEST(BrandSkins, KnowTheLoginButtonsStyle) {
    forEachTileBrand([](const Brand&, const BrandSkins& skins) {
        for (const ThemeSkin* theme = skins.theme; theme; theme = theme->base) {
            const auto style = std::ranges::find(theme->buttons, skins.login->buttonStyle, &ButtonStyle::name);
            if (style == theme->buttons.end()) continue;
            EXPECT_EQ(style->up.pack, Media::Default);
            return;
        }
        ADD_FAILURE() << skins.login->buttonStyle;
    });
}

TEST(BrandSkins, KeepTheirControlsOnTheStage) {
    forEachTileBrand([](const Brand&, const BrandSkins& s) {
        for (const Area& area : {s.login->boxAt, s.login->user, s.login->password, s.login->button, s.login->picker,
                                 s.tileLobby->list.at, s.tileLobby->strip, s.chooser->frame, s.chooser->list}) {
            EXPECT_TRUE(within(area, stage)) << area.x << " " << area.y;
        }
        for (const TouchPictures* button : {&s.tileLobby->settings, &s.tileLobby->back, &s.tileLobby->left,
                                            &s.tileLobby->right, &s.header->back, &s.header->info, &s.header->settings,
                                            &s.chooser->close}) {
            const Extent size = button->up.size;
            EXPECT_TRUE(within({button->at.x, button->at.y, size.width, size.height}, stage)) << button->up.key;
        }
        for (const TouchPictures* button : {&s.settings->close, &s.settings->changePassword, &s.settings->logOut}) {
            const Extent size = button->up.size;
            EXPECT_TRUE(within({button->at.x, button->at.y, size.width, size.height}, s.settings->inLobby));
        }
    });
}

}  // namespace
