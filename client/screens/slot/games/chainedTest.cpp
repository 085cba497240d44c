// Tests `ChainedSlot` with its games yarrowen, zorvandel and pastrevo.
#include "client/assets.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/freeGameContainer.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/TotalWin.h"

namespace {

class Chained : public SlotForTest {
protected:
    static Json coded(Json spin) {
        spin["reelsdisplay"] = spin["reels"];
        return spin;
    }

    // The player presses every button that a bonus stage or a total offers. Returns how many were pressed on stages.
    int playUntil(const std::function<bool()>& reached) {
        int picks = 0;
        for (int tick = 0; !reached() && tick < 60 * ticksPerSecond; ++tick) {
            if (auto* shown = firstIn<RevealStage>(*screen))
                picks += std::ranges::any_of(buttonsIn(*shown), [&](PictureButton* each) { return stage.tap(*each); });
            else if (auto* total = firstIn<TotalWin>(*screen))
                stage.tap(*total->button);
            stage.tick();
        }
        return picks;
    }

    bool idle() const { return screen->phase() == Phase::idle; }
};

TEST_F(Chained, ShowsEachWonLineAsLongAsItsRecordSays) {
    const struct {
        const char* game;
        double toFirst, first, later;
    } cases[] = {{"slot_yarrowen", 0.8, 0.6, 1}, {"slot_pastrevo", 1.2, 0.6, 2}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        open(c.game);
        std::vector<double> at;
        Scope listening(stage.scope());
        field().wins.shownCellsChanged.connect(listening, [&](const auto& cells) {
            if (!cells.empty()) at.push_back(double(Ticker::current().now()) / ticksPerSecond);
        });
        play(draw(balance, coded(spin(40))));
        ASSERT_TRUE(until([&] { return at.size() == 4; }, 20));
        EXPECT_NEAR(at[1] - at[0], c.toFirst, 0.04);
        EXPECT_NEAR(at[2] - at[1], c.first, 0.04);
        EXPECT_NEAR(at[3] - at[2], c.later, 0.04);
        EXPECT_TRUE(idle());
    }
}

TEST_F(Chained, EnablesSpinAMomentAfterTheWinIsShown) {
    for (const auto& [game, heard] : {std::pair{"slot_yarrowen", 0.2}, {"slot_pastrevo", 0.6}}) {
        SCOPED_TRACE(game);
        open(game);
        play(draw(balance, coded(spin(40))));
        ASSERT_TRUE(until([this] { return screen->phase() == Phase::busy; }, 20));
        const auto landed = Ticker::current().now();
        ASSERT_TRUE(until([this] { return live(slots::Role::spin); }, 5));
        EXPECT_NEAR(double(Ticker::current().now() - landed) / ticksPerSecond, heard, 0.04);
    }
}

TEST_F(Chained, PlaysTheUsualMusicAgainWhenTheFreeGamesBarHasGone) {
    for (const auto& [game, own, ofFreeGames] :
         {std::tuple{"slot_yarrowen", "slot_yarrowen_bgm", "slot_yarrowen_free_bgm"},
          {"slot_pastrevo", "slot_pastrevo_environment_bgm", "slot_pastrevo_freespin_bgm"}}) {
        SCOPED_TRACE(game);
        open(game);
        play(draw(balance, coded(spin(40, 1, {coded(spin(0))}))));
        bool early = false;
        ASSERT_TRUE(until([&] {
            tapWaitingButtons();
            early |= firstIn<freeGameContainer>(*screen) && assets.soundManager.isBgSndPlaying(own);
            return idle();
        }));
        EXPECT_FALSE(early);
        EXPECT_TRUE(assets.soundManager.isBgSndPlaying(own));
        EXPECT_FALSE(assets.soundManager.isBgSndPlaying(ofFreeGames));
    }
}

TEST_F(Chained, KeepsShowingTheLinesWhenThePlayerCantPayTheNextSpin) {
    open("slot_pastrevo");
    play(draw(40, spin(40)));
    playToIdle();
    tap(slots::Role::spin);
    confirm();
    int shown = 0;
    Scope listening(stage.scope());
    field().wins.shownCellsChanged.connect(listening, [&](const auto& cells) { shown += cells.size() == 3; });
    stage.runTicks(4 * ticksPerSecond);
    EXPECT_EQ(shown, 2);
    EXPECT_EQ(header->getCredit(), 40);
}

TEST_F(Chained, ZorvandelOffersASecondBoxOnlyForAKnownRank) {
    for (const auto& [rank, picks] : {std::pair{Json(0), 1}, {1, 2}, {5, 2}, {6, 1}, {Json(), 1}}) {
        SCOPED_TRACE(rank.dump());
        open("slot_zorvandel");
        const Json bonus{{"bonus", 1}, {"bonusamt", 1'000}, {"bonusdata", {{"freespin", 1}, {"2nd_rank", rank}}}};
        play(draw(balance + 840, with(coded(spin(40, 1, {coded(spin(0))})), bonus)));
        EXPECT_EQ(playUntil([this] { return idle(); }), picks);
        EXPECT_EQ(header->getCredit(), balance + 840);
    }
}

TEST_F(Chained, ZorvandelReturnsToAutomaticPlayUnlessAJackpotEndedIt) {
    for (const auto& [award, goesOn] : {std::pair{cashAward, false}, {0, true}}) {
        SCOPED_TRACE(award);
        open("slot_zorvandel");
        const int before = draws();
        play(draw(balance, with(coded(spin(40, 1, {coded(spin(0))})), {{"bonus", 1}}), award, 100));
        ASSERT_TRUE(tap(slots::Role::automatic));
        playUntil([&] { return idle() || draws() > before + 1; });
        EXPECT_EQ(draws() - before, goesOn ? 2 : 1);
    }
}

TEST_F(Chained, PastrevoSkipsABonusThatComesWithFreeGames) {
    open("slot_pastrevo");
    play(draw(balance + 340, with(spin(40, 1, {spin(0)}), {{"bonus", 1}, {"bonusamt", 500}})));
    EXPECT_EQ(playUntil([this] { return idle(); }), 0);
    EXPECT_EQ(field().round.played, 1);
    EXPECT_EQ(header->getCredit(), balance + 340);
}

}  // namespace
