/*
 * Checks that a pop-up has a frame even without the lobby's pack, and that a container never
 * collects several waiting icons.
 */
#include "client/widget/popUp.h"

#include "client/assets.h"
#include "client/testing/ClientForTest.h"
#include "engine/display/Clip.h"

#include <gtest/gtest.h>

TEST(PopUp, HasAFrameBeforeTheLobbysPackIsThere) {
    ClientForTest player("trennic");
    EXPECT_EQ(popUpFrame().key, "Setting/settingBg");
    // Takes the brand's own frame away, which forces the fallback.
    assets.lobbyAssetsManager.purge();
    EXPECT_EQ(popUpFrame().key, "popupBg");
    EXPECT_TRUE(assets.assetsManager.has("popupBg"));
}

TEST(PopUp, ShowsOneWaitingIconInEachContainerInFrontOfAllElse) {
    ClientForTest player("tolvane_my_kiosk");
    Node& box = player.stage.root().make<Node>();
    createLoadingMc(box, Spot{10, 20});
    // Added after the icon, so it covers it until the next call raises the icon.
    box.make<Quad>(100, 100);
    createLoadingMc(box, Spot{30, 40});
    const auto icons = all<Clip>(box);
    ASSERT_EQ(icons.size(), 1u);
    EXPECT_EQ(box.children().back().get(), icons[0]);
    EXPECT_EQ(icons[0]->x(), 30);

    removeLoadingMC(box);
    // Removing an icon that is already gone must do nothing.
    removeLoadingMC(box);
    EXPECT_TRUE(all<Clip>(box).empty());
}
