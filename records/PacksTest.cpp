/*
 * Checks the paths and versions of packs against literal values, since the files on the server
 * must have exactly these names. The tests use real records, so releasing a new version of a pack
 * listed here means changing the expected value, too.
 */
#include "records/Languages.h"
#include "records/Packs.h"

#include <gtest/gtest.h>

namespace {

TEST(Packs, HaveThePathsOfTheDownloadServer) {
    // The cases cover every kind of pack. "market_luckwheel" takes a version that differs from the
    // English one, and "slot_quorravin" has none, so its remote name ends right after the id.
    const struct {
        PackKind    kind;
        const char *id, *language, *local, *remote;
        Media       media;
    } cases[] = {
        {PackKind::Lobby, "lobby", "vi", "media/ios/vi/lobby.zip", "harnock/ios/vi/lobby/lobby5001002.zip",
         Media::Lobby},
        {PackKind::Singleplayer, "slot_velmoriad", "th", "media/ios/th/singleplayer/slot_velmoriad.zip",
         "games/ios/th/singleplayer/slot_velmoriad5001001.zip", Media::Game},
        {PackKind::Multiplayer, "p2p_13cards_multiplayer", "id", "media/ios/id/multiplayer/p2p_13cards_multiplayer.zip",
         "games/ios/id/multiplayer/p2p_13cards_multiplayer5001014.zip", Media::Game},
        {PackKind::FourD, "4d", "eng", "media/ios/eng/4d/4d.zip", "harnock/ios/eng/4d/4d5001003.zip", Media::FourD},
        {PackKind::Bonus, "market_luckwheel", "id", "media/ios/id/bonus/market_luckwheel.zip",
         "harnock/ios/id/bonus/market_luckwheel3001002.zip", Media::Bonus},
        {PackKind::Singleplayer, "slot_quorravin", "eng", "media/ios/eng/singleplayer/slot_quorravin.zip",
         "games/ios/eng/singleplayer/slot_quorravin.zip", Media::Game},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.id);
        // The brand appears only in the remote paths of the lobby, 4D and bonus packs; those of
        // games begin with "games" whatever brand is passed.
        const Pack pack = packFor(c.kind, c.id, "harnock", "ios", c.language);
        EXPECT_EQ(pack.local, c.local);
        EXPECT_EQ(pack.remote, c.remote);
        EXPECT_EQ(pack.media, c.media);
    }
}

TEST(Packs, AreUsedAlternatelyBySharedTables) {
    // Even indexes use the first pack and odd ones the second, so table 4 gets "1" and table 7
    // gets "2".
    EXPECT_EQ(sharedTablePack("casino_sedie_syncres", 4), "casino_sedie_syncres1");
    EXPECT_EQ(sharedTablePack("casino_sedie_syncres", 7), "casino_sedie_syncres2");
}

TEST(Packs, HaveAVersionInEveryLanguage) {
    // The versions stand in the order of `languages`, with Chinese always equal to English. The
    // two baccarat packs belong to one game and differ because its record sets `second`.
    const struct {
        const char *pack, *versions[5];
    } cases[] = {
        {"lobby", {"5001002", "5001002", "5001002", "5001002", "5001002"}},
        {"bonus_select", {"3001003", "3001003", "3001003", "3001003", "3001003"}},
        {"market_luckywheelqev", {"4001007", "4001007", "4001007", "4001007", "4001007"}},
        {"slot_jurrevain", {"5001009", "5001009", "3001001", "5001011", "5001009"}},
        {"casino_baccarat_syncres1", {"5001002", "5001002", "5001002", "5001002", "5001002"}},
        {"casino_baccarat_syncres2", {"5001001", "5001001", "5001001", "5001001", "5001001"}},
        {"fishing_castrevel2_multiplayer", {"3001004", "3001004", "3001004", "3001006", "5001001"}},
    };
    for (const auto& c : cases) {
        for (int i = 0; i < 5; ++i) EXPECT_EQ(packVersion(languages[i].code, c.pack), c.versions[i]) << c.pack;
    }
    // The lobby has versions, so the empty result comes from the unknown language alone.
    EXPECT_EQ(packVersion("fr", "lobby"), "");
}

}  // namespace
