/*
 * Checks that for each asset a pack lists there is a drawing function, a text, a sound or a font
 * file. The first test walks through all games, promotions and brands and builds for each the
 * edition under which its assets are looked up. The second test asks for names that nobody makes,
 * since the first would also pass if isMade said yes to everything.
 */
#include "media/packs/contents.h"

#include "media/packs/fonts.h"
#include "media/packs/galleries.h"
#include "media/sound/Sounds.h"
#include "records/catalogue.h"

#include <gtest/gtest.h>

namespace {

// Whether there is code that makes the asset. This code isn't run.
bool isMade(const Asset& asset, const Edition& edition) {
    switch (asset.kind) {
        case Asset::picture:
        case Asset::clip:
            return galleryOf(edition).find(asset.key);
        case Asset::sound:
            return !packOfSound(edition.game, asset.key).empty();
        case Asset::xml:
        case Asset::json:
            return galleryOf(edition).findText(asset.key);
        case Asset::font:
            // This depends on the machine: the typeface must be installed where the test runs.
            return exists(fontFile(asset.key));
    }
    return false;
}

void expectMade(const std::vector<Asset>& pack, const Edition& edition) {
    for (const Asset& asset : pack) EXPECT_TRUE(isMade(asset, edition)) << asset.key;
}

TEST(Packs, ContainOnlyAssetsThatCodeMakes) {
    for (const GameRecord& game : catalogue())
        for (const std::string& pack : game.packs) {
            SCOPED_TRACE(pack);
            expectMade(gamePack(pack), {"eng", "tolvane_my_kiosk", pack});
        }
    for (const BonusSkin* bonus : allBonuses) {
        SCOPED_TRACE(bonus->title);
        // The id lets packOfSound look for the promotion's sounds, while the pointer makes
        // galleryOf choose the promotion's gallery.
        expectMade(bonusPack(*bonus), {"eng", "pellory", std::string(bonus->id), bonus});
    }
    for (const Brand& brand : brands()) {
        SCOPED_TRACE(brand.id);
        const Edition edition{std::string(brand.lang), std::string(brand.id)};
        expectMade(shippedMedia(brand), edition);
        expectMade(lobbyPack(brand), edition);
    }
}

TEST(Packs, NoticeAssetsThatNoCodeMakes) {
    const Edition edition{"eng", "tolvane_my_kiosk"};
    EXPECT_FALSE(isMade({Asset::picture, "nobody_draws_this", {10, 10}}, edition));
    EXPECT_FALSE(isMade({Asset::clip, "nobody_draws_this_", {10, 10}}, edition));
    EXPECT_FALSE(isMade({Asset::sound, "nobody_plays_this"}, edition));
}

}  // namespace
