#include "records/Brand.h"
#include "tour/poker/PokerPlayer.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

namespace {

using poker::Do;

// The buttons of a hand share two places, and change at once.
TEST(Poker, StakesNothingForASecondTapThatMeantTheButtonBefore) {
    constexpr const char *straight = "5S 6H 7D 8C 9S KH 2D", *nothing = "2S 4H 7D 9C JS KH 3D 5C 8H TD";
    const struct {
        const char* name;
        const char *game, *cards;
        std::vector<Do> before;
        Do act, beneath;
    } cases[] = {
        {"NEXT, then the next DEAL", "poker_tangkas", nothing, {Do::draw}, Do::next, Do::deal},
        {"the same", "poker_bellorvan", nothing, {Do::draw}, Do::next, Do::deal},
        {"DOUBLE, then SMALL", "poker_tangkas", straight, {Do::deal, Do::draw}, Do::doubleUp, Do::small},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        const std::string brand(brandListing(c.game));
        World world(stage, brand, World::Media::blank);
        PokerPlayer player(world, c.game);
        world.login("mira", "mira888");
        world.runUntil([&] { return world.screen() == brandOf(brand).lobbyId; }, 30);
        world.run(0.5);
        player.enter();
        player.deal(c.cards);
        for (const Do act : c.before) player.press(act);
        player.await(c.act);
        world.tapTwice(middleOf(world.find<poker::PokerBar>()->button(c.act)));
        EXPECT_FALSE(player.offers(c.act));
        EXPECT_TRUE(player.offers(c.beneath));
    }
}

}  // namespace
