// Tests galdrift. There the player turns tiles to find a hero, who gives the next free games their rules.
#include "client/assets.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/TotalWin.h"
#include "records/slots/games/slot_galdrift.h"

#include <algorithm>

namespace {

class GaldriftTest : public SlotForTest {
protected:
    using Words = std::vector<std::string>;

    // Adds the tiles that the player turns after a spin, and the hero whom they show.
    static Json finds(Json spin, const Words& tiles, const std::string& hero) {
        return with(std::move(spin),
                    {{"bonus", 1},
                     {"bonusdata", {{"displaypick", tiles}, {"number_of_pick", tiles.size()}, {"bonusgame", hero}}}});
    }
    static Json thief(Money amount) {
        return finds(spin(amount), {"gessomir", "jorrelin", "gessomir", "gessomir"}, "");
    }

    // The player touches every tile and button that works. Returns how many were tiles.
    int playUntil(const std::function<bool()>& reached) {
        int tiles = 0;
        for (int tick = 0; !reached() && tick < 300 * ticksPerSecond; ++tick) {
            if (auto* total = firstIn<TotalWin>(*screen)) stage.tap(*total->button);
            auto* wall = firstIn<RevealStage>(*screen);
            for (PictureButton* button : buttonsIn(wall ? *wall : static_cast<Node&>(*screen)))
                if (!bar->holds(button) && !header->holds(button) && stage.tap(*button)) {
                    tiles += wall != nullptr;
                    break;
                }
            stage.tick();
        }
        return tiles;
    }
    bool idle() const { return screen->phase() == Phase::idle; }
};

TEST_F(GaldriftTest, HeroesFollowEachOtherUntilTheThiefIsFound) {
    open("slot_galdrift");
    const Json second = finds(spin(30, 1), {"marrovex", "brandeval", "marrovex", "marrovex"}, "marrovex");
    const Json first = finds(spin(40, 2, {spin(0), spin(0), second, thief(20), spin(1'000)}),
                             {"jorrelin", "jorrelin", "jorrelin"}, "jorrelin");
    play(draw(balance - 200 + 90, with(first, {{"freespintotalamount", 50}})));
    EXPECT_EQ(playUntil([this] { return firstIn<TotalWin>(*screen); }), 3 + 4 + 4);
    EXPECT_EQ(field().round.played, 4) << "all up to the thief, though three were announced";
    EXPECT_EQ(header->getCredit(), balance - 200);
    playUntil([this] { return idle(); });
    EXPECT_EQ(header->getCredit(), balance - 110);
}

// The player finds the giant first, or after another hero. In the second case the bar of free games is still open.
TEST_F(GaldriftTest, TheGiantStandsInHisColumnBeforeHisFirstGame) {
    const Words tiles{"ivrendal", "ivrendal", "ivrendal"};
    const Json after = finds(spin(40, 1, {finds(spin(30, 1), tiles, "ivrendal"), thief(20)}),
                             {"jorrelin", "jorrelin", "jorrelin"}, "jorrelin");
    for (const auto& [game, drawn] : {std::pair{1, finds(spin(40, 1, {thief(20)}), tiles, "ivrendal")}, {2, after}}) {
        SCOPED_TRACE(game);
        open("slot_galdrift");
        play(draw(balance, drawn));
        playUntil([this, game] { return field().round.played == game; });
        EXPECT_TRUE(field().frames.covers(slots::galdrift::giantColumn));
    }
}

TEST_F(GaldriftTest, TheLastReelHasAScatterSoundOnlyForTheThirdScatter) {
    const std::pair<std::vector<int>, const char*> cases[] = {{{1, 2, 5}, "slot_galdrift_scatter3"},
                                                              {{1, 2, 3, 5}, "slot_galdrift_StopSpin"},
                                                              {{1, 2, 3}, "slot_galdrift_StopSpin1"}};
    for (const auto& [columns, sound] : cases) {
        SCOPED_TRACE(sound);
        open("slot_galdrift");
        Json drawn = spin(0);
        for (int column = 1; column <= 5; ++column)
            drawn["reelsdisplay"][std::to_string(column)] =
                std::ranges::count(columns, column) > 0 ? Json{3, 4, 5} : Json{5, 6, 7};
        play(draw(balance, drawn));
        int rested = 0;
        field().reels.rests.connect(screen->scope(), [&](slots::Cell) { ++rested; });
        ASSERT_TRUE(until([&] { return rested == 4; }, 30));
        stage.runFor(0.5);
        assets.soundManager.stopAllSfx();
        EXPECT_TRUE(until([&] { return assets.soundManager.isSfxPlaying(sound); }, 10));
    }
}

// Fields that are missing or damaged are skipped, and the player can always go on.
TEST_F(GaldriftTest, SkipsFieldsThatCantBeRead) {
    const struct {
        const char* name;
        Json draw;
    } cases[] = {
        {"no tiles", finds(spin(40, 1, {thief(20)}), {}, "ivrendal")},
        {"an unknown hero", finds(spin(40, 1, {thief(20)}), {"nobody", "jorrelin"}, "nobody")},
        {"the thief at once", finds(spin(40), {"gessomir", "gessomir", "gessomir"}, "")},
        {"free games that nobody plays", spin(40, 1, {thief(20)})},
        {"fewer games than announced", finds(spin(40, 5, {spin(0)}), {"brandeval"}, "brandeval")},
        {"more tiles than there are", finds(spin(0, 1, {thief(0)}), Words(30, "marrovex"), "marrovex")},
        {"flags of another kind",
         finds(
             spin(40, 1,
                  {with(thief(20), {{"bonusdata",
                                     {{"wild_boolean", "yes"}, {"wildposition", {{"1", 5}, {"2", {1, 1, 1, 1}}}}}}})}),
             {"brandeval"}, "brandeval")},
    };
    open("slot_galdrift");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        play(draw(balance + 7, c.draw));
        playUntil([this] { return idle(); });
        ASSERT_TRUE(idle());
        EXPECT_TRUE(live(slots::Role::spin));
        EXPECT_EQ(header->getCredit(), balance + 7);
    }
}

}  // namespace
