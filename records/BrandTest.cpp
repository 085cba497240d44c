/*
 * Checks the brands' records through the public lookups alone. The first test walks through all
 * records and holds each to the same rules; the others look up single brands by id and compare the
 * values that a wrong record or a wrong fallback would change.
 */
#include "records/Brand.h"

#include <gtest/gtest.h>

namespace {

TEST(Brands, HaveValidSettings) {
    for (const Brand& brand : brands()) {
        SCOPED_TRACE(brand.id);
        // Comparing addresses also finds two records with the same id, since the lookup can return
        // only one of them.
        EXPECT_EQ(&brandOf(brand.id), &brand);
        EXPECT_TRUE(brand.loginId.starts_with("login") && brand.lobbyId.starts_with("lobby_"));
        EXPECT_TRUE(brand.endpoints == 2 || brand.endpoints == 4 || brand.endpoints == 8);
    }
}

TEST(Brands, UnknownIdsGetTheDefaultBrand) {
    const Brand& brand = brandOf("varesk_vn_kiosk");
    EXPECT_EQ(brand.name, "pellory");
    EXPECT_EQ(brand.lobbyId, "lobby_pellory");
    EXPECT_TRUE(brand.cents);
    EXPECT_EQ(brand.agentCodeCount, 6);
}

TEST(Brands, NameTheirWindowAfterTheirLogo) {
    EXPECT_EQ(brandOf("tolvane_th_kiosk").title(), "Tolvane");
    EXPECT_EQ(brandOf("brevane").title(), "Brevane") << "not `name`";
}

TEST(Brands, HaveALoginSuffixForEachTier) {
    // The cases cover suffixes that are equal in both tiers, that exist in staging alone, and that
    // are empty in both.
    const struct {
        const char *id, *live, *staging;
    } cases[] = {
        {"trennic", "TRENNIC", "TRENNIC"},
        {"brevane", "ORLENTA", "ORLENTA"},
        {"tolvane_my_kiosk", "", "company"},
        {"ostrane", "", "company"},
        {"pallisk", "", ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.id);
        EXPECT_EQ(brandOf(c.id).loginSuffixAt("live"), c.live);
        EXPECT_EQ(brandOf(c.id).loginSuffixAt("staging"), c.staging);
        EXPECT_EQ(brandOf(c.id).loginSuffixAt("sandbox"), "");
    }
}

}  // namespace
