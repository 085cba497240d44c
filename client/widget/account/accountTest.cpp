/*
 * Tests the account pop-ups by tapping through them as a player would, under the skins of several
 * brands. AccountTest sets up a client with an empty lobby, opens a pop-up and waits until it has
 * dropped in. The tests then look at what the taps leave behind: volumes, stored values, requests
 * to the test server, and nodes on the stage.
 */
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/account/MoneyBar.h"
#include "client/widget/account/PersonalCenter.h"
#include "client/widget/account/PwdReset.h"
#include "client/widget/game_header.h"
#include "client/widget/gameSetting.h"
#include "engine/storage/Store.h"
#include "engine/ui/List.h"
#include "engine/ui/PopUps.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

namespace {

struct AccountTest : ClientForTest {
    explicit AccountTest(std::string_view brand) : ClientForTest(brand) {
        nav.add(std::string(Enviroment::brand().lobbyId), std::make_unique<Node>());
        // Refusals are part of these tests, and their messages should not get in the way.
        global.showError = [](std::string_view) {};
    }

    // Taps 20 right of and below a corner given in the pop-up's own measures, so the touch lands
    // inside the control. `origin` has to be the pop-up's place on the stage.
    void tapAt(Spot at, double thenSeconds = 0.1) {
        stage.press({origin.x + at.x + 20, origin.y + at.y + 20});
        stage.tick();
        stage.release();
        stage.runFor(thenSeconds);
    }
    void openSettings(bool fromLobby) {
        gameSetting::open(nav, nullptr, fromLobby);
        // The pop-up waits 0.1 seconds and slides for 0.5, so after 0.7 it rests and its place can
        // be read.
        stage.runFor(0.7);
        const Node& popUp = *all<DroppingPopUp>(stage.root()).at(0);
        origin = {popUp.x(), popUp.y()};
    }
    const PersonalCenterSkin& openCentre() {
        const PersonalCenterSkin& skin = skins.stackedLobby->personalBar->centre;
        // The second call comes while the first pop-up is still hidden, and must open nothing.
        for (int taps = 0; taps < 2; ++taps) DroppingPopUp::open<PersonalCenter>(nav, skin);
        stage.runFor(0.7);
        return skin;
    }

    const BrandSkins& skins = *Enviroment::brand().skins;
    Spot origin;
};

TEST(SoundSwitch, ComesBackAtFullVolume) {
    AccountTest test("tamrel");
    assets.soundManager.setSoundVolume(SoundKind::bg, 0.5);
    assets.soundManager.setSoundVolume(SoundKind::sfx, 0);
    test.openSettings(false);
    const auto volumes = [] {
        return std::pair(assets.soundManager.volume(SoundKind::bg), assets.soundManager.volume(SoundKind::sfx));
    };
    test.tapAt(test.skins.settingsPage->music.at);
    EXPECT_EQ(volumes(), std::pair(0., 0.));
    test.tapAt(test.skins.settingsPage->music.at);
    EXPECT_EQ(volumes(), std::pair(1., 0.));
    test.tapAt(test.skins.settingsPage->effects.at);
    EXPECT_EQ(volumes(), std::pair(1., 1.));
}

// The stored password tells whether the player was logged out. In the last case no lobby opened
// the settings, so the tap lands where the button would be and must change nothing.
TEST(Settings, LogOutOnlyFromTheLobbyAndForgetTheNameIfTheBrandWantsThat) {
    const struct {
        const char* brand;
        bool fromLobby, keepsName;
    } cases[] = {{"tamrel", true, false}, {"lunvar_cn", true, true}, {"crestel", true, true}, {"crestel", false, true}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        AccountTest test(c.brand);
        Store& store = Store::named("localData");
        store.set("username", "mira");
        secrets::set("password", "digest");
        test.openSettings(c.fromLobby);
        // A brand has either a settings page or the window with the profile, and the button is
        // taken from the one it has.
        test.tapAt((test.skins.settingsPage ? test.skins.settingsPage->logOut : test.skins.profileSettings->logOut).at);
        EXPECT_EQ(secrets::get("password").has_value(), !c.fromLobby);
        EXPECT_EQ(store.text("username").has_value(), c.keepsName);
    }
}

TEST(Settings, AreTurnedWhenTheDeviceIsHeldUpright) {
    AccountTest test("tamrel");
    PopUps::of(test.stage).upright = true;
    test.openSettings(false);
    const SettingsPageSkin& skin = *test.skins.settingsPage;
    const Node& page = *all<DroppingPopUp>(test.stage.root()).at(0);
    const Point corner = page.toStage({0, 0}),
                opposite = page.toStage({skin.page.background.size.width, skin.page.background.size.height});
    EXPECT_NEAR(corner.y, Stage::size.height, 1);
    EXPECT_NEAR(opposite.y, 0, 1);
    // A centred page has its two edges equally far from the middle, so their x add up to the
    // stage's width. Rounding down moves each edge by less than 1, and the sum by less than 2.
    EXPECT_NEAR(corner.x + opposite.x, Stage::size.width, 2);
    EXPECT_LT(corner.x, opposite.x);
}

// Of a credit of 700 the header hides 500, so the bar must show 200. Once nothing is hidden, a
// single tick has to bring it to 700.
TEST(Settings, ShowNoWinThatTheGameStillHoldsBack) {
    AccountTest test("tamrel");
    global.credit.update({700, global.credit.nextNumber()});
    auto& header = test.nav.make<game_header>(*test.skins.header);
    header.hide(500);
    test.openSettings(false);
    const Text& shown = *all<Text>(*all<MoneyBar>(test.stage.root()).at(0)).at(0);
    EXPECT_EQ(shown.text(), shownMoney(200));
    header.hide(0);
    test.stage.tick();
    EXPECT_EQ(shown.text(), shownMoney(700));
}

TEST(PersonalCenter, SendsAnAvatarAgainOnlyIfTheServerHasRefusedIt) {
    AccountTest test("tamrel");
    global.avatarid = 2;
    test.openCentre();
    const auto lists = all<List<int>>(test.stage.root());
    ASSERT_EQ(lists.size(), 1u) << "a second tap opens no second centre";

    // The first request is refused and the second accepted.
    test.server.answer("avatar", {{"status", "error"}});
    test.server.answer("avatar", Json::object());
    // Portrait 2 is already selected, so the first tap sends nothing. The first tap on 8 is
    // refused, which clears the selection, so the next tap on 8 sends again and is accepted. The
    // last tap finds 8 selected and sends nothing, which leaves two requests.
    for (const auto& [number, stored] : {std::pair{2, 2}, {8, 2}, {8, 8}, {8, 8}}) {
        EXPECT_TRUE(test.stage.tap(*lists[0]->row(number - 1)));
        test.stage.runTicks(5);
        EXPECT_EQ(global.avatarid, stored);
    }
    std::vector<int> sent;
    for (const Json& request : test.server.requests("avatar")) sent.push_back(request.at("avatarid"));
    EXPECT_EQ(sent, (std::vector{8, 8}));
}

// The second tap comes 0.1 seconds after the first, while the password page is still sliding in.
// After one more second only the personal page may be left on the stage.
TEST(PersonalCenter, EndsOnThePageOfTheLastTab) {
    AccountTest test("lunvar_cn");
    const PersonalCenterSkin& skin = test.openCentre();
    test.tapAt(skin.password.at);
    test.tapAt(skin.personal.at, 1);
    EXPECT_TRUE(all<PwdReset>(test.stage.root()).empty());
    EXPECT_EQ(all<List<int>>(test.stage.root()).size(), 1u);
}

}  // namespace
