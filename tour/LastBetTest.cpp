// Tests that a player who comes back to a slot goes on with the bet that he has played last.
#include "client/Enviroment.h"
#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/GuidePager.h"
#include "records/skins/BrandSkins.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

namespace {

using slots::Role;

struct Returner {
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};

    // Looks the bar up anew on each call, so no reference is kept while the player leaves the slot
    // and returns.
    ControlBar& bar() { return *world.find<ControlBar>(); }
    void open(std::string_view game) {
        ASSERT_TRUE(enterByTile(world, game));
        ASSERT_TRUE(world.runUntil([&] { return world.find<GuidePager>() != nullptr; }, 10));
        // Hides the guide that opens with the slot, before the test taps the bar.
        world.find<GuidePager>()->visible(false);
        world.run(1);
    }
    void tap(Role role) {
        EXPECT_TRUE(stage.tap(bar().button(role)));
        world.run(1);
    }
    // Returns what one spin costs. The server is told to let it lose, so the fall of the balance
    // is the bet alone: from 1000 to 972 would give 28.
    Money spin() {
        const Money before = world.balance("slot_velmoriad");
        world.server.follow({.action = "drawslot", .outcome = "lose"});
        tap(Role::spin);
        world.run(10);
        return before - world.balance("slot_velmoriad");
    }
};

TEST(LastBet, IsChosenWhenThePlayerComesBackToASlot) {
    Returner he;
    ASSERT_TRUE(he.world.enterLobby());
    he.open("slot_velmoriad");
    for (const Role less : {Role::betMinus, Role::betMinus, Role::lineMinus}) he.tap(less);
    // Read before the spin, so that the later comparison sets one bar that awaits a spin against
    // another.
    const std::vector<std::string> shown = textsIn(he.bar());
    const Money cost = he.spin();
    EXPECT_EQ(cost, 14 * 2);

    he.world.tapPicture(Enviroment::brand().skins->header->back.up.key);
    he.world.run(1);
    he.open("slot_velmoriad");
    // The texts must match before the second spin, and its cost then shows that the bet charged is
    // the one displayed.
    EXPECT_EQ(textsIn(he.bar()), shown);
    EXPECT_EQ(he.spin(), cost);
}

}  // namespace
