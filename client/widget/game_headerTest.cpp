/*
 * Checks the header and the settings pop-up in whole clients of several brands, by what is shown,
 * heard or stored after ticks of the stage. Globals such as `gameInfo` outlast a client, so the
 * tests that depend on them reset them.
 */
#include "client/widget/game_header.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/gameSetting.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextInput.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

namespace {

TEST(game_header, GivesTheNoticeAllRoomThatThePlayerCountLeaves) {
    // `hides` tells whether the brand conceals a negative count, as its skin's
    // `hidesNegativePlayers` says.
    for (const auto& [name, hides] : {std::pair{"pellory", true}, {"tolvane_my_kiosk", true}, {"brevane", false}}) {
        SCOPED_TRACE(name);
        ClientForTest brand(name);
        const HeaderSkin& skin = *Enviroment::brand().skins->header;
        gameInfo = {};
        auto& header = brand.nav.make<game_header>(skin);
        const Marquee& notice = *all<Marquee>(header).at(0);
        // The header adds the count after all its other texts, so it's the last one found.
        const Text& players = *all<Text>(header).back();
        EXPECT_FALSE(players.visible()) << "nobody has counted them yet";
        const auto leftWith = [&](int count) {
            header.setOnlineUserInfo(count, 0);
            // The right edge must stay where it is; the notice may grow or shrink at its left
            // alone.
            EXPECT_EQ(notice.x() + notice.clipRect()->width, skin.notice.window.x + skin.notice.window.width);
            return notice.x();
        };
        EXPECT_GT(leftWith(123456), players.x() + players.textBounds().right());
        EXPECT_LT(leftWith(0), leftWith(123456));
        // When the count is hidden, the notice begins at 297 + 15 = 312, where the box of players
        // would have been.
        EXPECT_EQ(leftWith(-1) == 297 + 15, hides);
        EXPECT_EQ(players.visible(), !hides);
    }
}

TEST(game_header, FollowsEveryBalanceAndGivesAwayNoResult) {
    ClientForTest brand("pellory");
    auto& header = brand.nav.make<game_header>(*Enviroment::brand().skins->header);
    bool asks = false;
    header.undecided = [&] { return asks; };
    // The rows build on each other, so their order matters. In each one the server's balance
    // arrives first, then the game acts, and a tick lets the header catch up. For instance, the
    // reply in the fifth row removes the laid 100 and hides 300: 1700 - 300 = 1400, so the sum
    // shown doesn't move and betrays nothing. Later, 690 - 40 = 650 rises to 680 when 30 of the 40
    // are counted. The refused stake of 700 still reveals the last 10, since `take` clears the
    // hidden win before it compares.
    const struct {
        const char* name;
        Money balance;
        std::function<void()> act;
        Money shown;
    } steps[] = {
        {"the player lays a chip on the table", 1'000, [&] { header.lay(100); }, 900},
        {"he tops up", 1'500, [] {}, 1'400},
        {"the game asks for the result", 1'500, [&] { asks = true; }, 1'400},
        {"a poll includes it", 1'700, [] {}, 1'400},
        {"the reply comes: he has won 300", 1'700, [&] { asks = false, header.hide(300); }, 1'400},
        {"he tops up before he has seen it", 1'900, [] {}, 1'600},
        {"he moves out even some of the win", 200, [] {}, 200},
        {"the rest of it is counted", 200, [&] { header.adder()(150); }, 200},
        {"he stakes 50 on the next draw", 200, [&] { header.take(50), asks = true; }, 150},
        {"he has won 40, and topped up meanwhile", 690, [&] { asks = false, header.hide(40); }, 650},
        {"a part of it is counted", 690, [&] { header.adder()(30); }, 680},
        {"he stakes 700, which he hasn't", 690, [&] { EXPECT_FALSE(header.take(700)); }, 690},
    };
    for (const auto& [name, balance, act, shown] : steps) {
        SCOPED_TRACE(name);
        global.credit.update({balance});
        act();
        brand.stage.tick();
        EXPECT_EQ(header.getCredit(), shown);
    }
}

TEST(game_header, ActsWhereverTheFingerIsLiftedAndLeavesWithAClick) {
    for (const char* name : {"pellory", "calvresh", "ilvern"}) {
        SCOPED_TRACE(name);
        ClientForTest brand(name);
        const HeaderSkin& skin = *Enviroment::brand().skins->header;
        brand.nav.make<game_header>(skin);
        int guides = 0;
        gameInfo.guideDisplay = [&] { ++guides; };
        const auto slideOff = [&](const TouchPictures& button) {
            brand.stage.runFor(1);
            // The press lands just inside the button's corner, and the finger is lifted at y =
            // 500, far below the bar. The button must act all the same.
            brand.stage.press({button.at.x + .5, button.at.y + .5});
            brand.stage.tick();
            brand.stage.move({480, 500});
            brand.stage.tick();
            brand.stage.release();
            brand.stage.tick();
        };
        slideOff(skin.info);
        EXPECT_EQ(guides, 1);
        slideOff(skin.back);
        EXPECT_EQ(brand.opened.gameID, Enviroment::brand().lobbyId);
        EXPECT_TRUE(assets.soundManager.isSfxPlaying("btn_click"));
        // `guideDisplay` refers to this round's `guides` and mustn't outlive it.
        gameInfo = {};
    }
}

TEST(gameSetting, ShowsTheControlsThatTheRecordHas) {
    const struct {
        const char* brand;
        bool fromLobby;
        double height, volume;  // `volume`: the volume of the music, after its slider was moved to 0.37
        std::size_t buttons, fields;
    } cases[] = {{"ostrane", true, 404, 0.37, 1, 0},
                 {"pellory", true, 404, 0.4, 1, 0},
                 {"zemmet_id", true, 540, 0.37, 4, 1},
                 {"zemmet_id", false, 300, 0.37, 0, 0}};
    // A slider may round to its step, which is why one brand turns 0.37 into 0.4. The brand that
    // appears twice shows what the lobby adds: four buttons and a text field, which are absent in
    // a game.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        ClientForTest brand(c.brand);
        const BrandSkins& skins = *Enviroment::brand().skins;
        assets.soundManager.setSoundVolume(SoundKind::bg, 0.83);
        gameSetting::open(brand.nav, c.fromLobby ? skins.stackedLobby->settingsPopUp : skins.header->settingsPopUp,
                          c.fromLobby);
        brand.stage.tick();
        gameSetting& settings = *all<gameSetting>(brand.stage.root()).at(0);
        EXPECT_EQ(settings.height(), c.height);
        EXPECT_EQ(all<Button>(settings).size(), c.buttons);
        EXPECT_EQ(all<TextInput>(settings).size(), c.fields);
        EXPECT_EQ(assets.soundManager.volume(SoundKind::bg), 0.83) << "opening changes nothing";
        // The first slider is that of the music, because `build` places its row before that of the
        // effects.
        all<Slider>(settings).at(0)->value(0.37);
        EXPECT_NEAR(assets.soundManager.volume(SoundKind::bg), c.volume, 1e-9);
    }
}

}  // namespace
