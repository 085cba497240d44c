// Tests the features of sarvenith, balvessor, ovanthe, delvarosk, nistrell, lamberosk and wystravel.
#include "client/assets.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/FreeCounter.h"
#include "client/widget/slot/reels/ReelPick.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/TotalWin.h"
#include "engine/sound/Mixer.h"

namespace {

class GameFeaturesTest : public SlotForTest {
protected:
    using Texts = std::vector<std::string>;
    using Cells = std::vector<slots::Cell>;

    // Indexes into the strips of paid spins (`Paid`) and of free games (`Free`). Each puts the named symbol into the
    // top row, with no other special symbol in sight.
    enum Paid { plain = 5, lord = 0, scatter = 4, wild = 11 };
    enum Free { freePlain = 8, freeLord = 2, freeScatter = 4, freeWild = 7 };

    static Json on(const std::vector<int>& tops, Json spin) {
        for (int column = 0; const int top : tops)
            spin["reelsdisplay"][std::to_string(++column)] = {top, top + 1, top + 2};
        return spin;
    }
    // Three scatters in the top row win the free games.
    static Json trigger(std::vector<Json> games, const Json& more = Json::object()) {
        const int count = int(games.size());
        return draw(balance,
                    on({scatter, scatter, scatter, plain, plain}, with(spin(40, count, std::move(games)), more)));
    }

    double secondsUntil(const std::function<bool()>& reached) {
        int ticks = 0;
        for (; !reached() && ticks < 60 * ticksPerSecond; ++ticks) stage.tick();
        return double(ticks) / ticksPerSecond;
    }
    void untilShown(int game) {
        ASSERT_TRUE(until(
            [&] {
                return game == 0 ? screen->phase() > Phase::landing
                                 : field().round.shown == &field().round.draw.freeGames[std::size_t(game - 1)];
            },
            60));
    }
    static bool sounds(const char* name) { return assets.soundManager.isSfxPlaying(name); }
};

TEST_F(GameFeaturesTest, TheLastReelTurnsAsLongAsItsGameSays) {
    const struct {
        const char *name, *game;
        std::vector<int> tops;
        double delay;
    } cases[] = {
        {"nothing delays the reels", "slot_balvessor", {plain, plain, plain, plain, plain}, 2},
        {"two lords delay the other reels once", "slot_balvessor", {lord, lord, plain, plain, plain}, 5},
        {"two lords and a wild delay each further reel", "slot_balvessor", {lord, lord, wild, plain, plain}, 11},
        {"a lord and a wild delay each further reel", "slot_balvessor", {lord, wild, plain, plain, plain}, 11},
        {"a second wild ends the delays", "slot_balvessor", {lord, wild, wild, plain, plain}, 5},
        {"two lords far apart delay nothing", "slot_balvessor", {lord, plain, plain, lord, plain}, 2},
        {"two signs delay each further reel", "slot_wystravel", {scatter, scatter, plain, plain, plain}, 11},
        {"a third sign ends the delays", "slot_wystravel", {scatter, scatter, scatter, plain, plain}, 5},
        {"a third volcano doesn't end the delays", "slot_sarvenith", {scatter, scatter, scatter, plain, plain}, 11},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        open(c.game);
        play(draw(balance, on(c.tops, spin(0))));
        EXPECT_NEAR(playToIdle(), c.delay + 2.5, 0.15);
    }
}

TEST_F(GameFeaturesTest, OnlyRespinsHoldTheMiddleReel) {
    for (const Json& data : {Json{{"gametype", "respin"}}, Json{{"gametype", "freespin"}}, Json()}) {
        SCOPED_TRACE(data.dump());
        const bool respin = data.dump().find("respin") != std::string::npos;
        open("slot_balvessor");
        play(trigger({on({freePlain, freePlain, freePlain, freePlain, freePlain}, spin(30))}, {{"bonusdata", data}}));
        untilShown(1);
        EXPECT_EQ(field().frames.covers(3), respin);
        EXPECT_EQ(sounds("slot_balvessor_wildWin"), respin) << "the line crosses the middle reel";
        playToIdle();
        EXPECT_FALSE(field().frames.covers(3));
    }
}

TEST_F(GameFeaturesTest, TheTriggerOfBalvessorNeedsAWildBeforeTheLastReel) {
    for (const auto& [tops, heard] :
         {std::pair{std::vector<int>{lord, lord, plain, wild, plain}, "slot_balvessor_scatterTrigger"},
          {{lord, lord, plain, plain, wild}, "slot_balvessor_scatterWin"}}) {
        open("slot_balvessor");
        play(draw(balance, on(tops, spin(30))));
        untilShown(0);
        EXPECT_TRUE(sounds(heard)) << heard;
    }
}

TEST_F(GameFeaturesTest, TheCounterAlternatesBetweenItsCaptions) {
    const struct {
        const char* game;
        Json more;
        int ticks;
        Texts other;
    } cases[] = {{"slot_sarvenith", Json::object(), 24, {}},
                 {"slot_ovanthe", Json::object(), 12, {}},
                 {"slot_balvessor", {{"multiplier", 5}}, 24, {"5"}}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        open(c.game);
        play(trigger({with(spin(30), c.more), spin(0)}));
        ASSERT_TRUE(until([&] { return field().round.played == 1; }));
        stage.runTicks(ticksPerSecond + 5);
        const auto reads = [&](const Texts& texts) {
            return [&, texts] { return textsIn(*firstIn<FreeCounter>(*screen)) == texts; };
        };
        ASSERT_TRUE(until(reads({"1"}), 1) && until(reads(c.other), 1));
        EXPECT_NEAR(secondsUntil(reads({"1"})) * ticksPerSecond, c.ticks, 0.5);
    }
}

TEST_F(GameFeaturesTest, WonWildsShowTheMultiplierOfFreeGamesOnly) {
    open("slot_nistrell");
    const Json times{{"bonusdata", {{"multiplier", 3}}}};
    play(trigger({on({freeWild, freePlain, freeWild, freePlain, freeWild}, with(spin(30), times))}, times));
    untilShown(0);
    EXPECT_EQ(textsIn(field().frames), Texts{});
    untilShown(1);
    EXPECT_EQ(textsIn(field().frames), (Texts{"x3", "x3"})) << "the last wild hasn't won";
}

TEST_F(GameFeaturesTest, DelvaroskShowsFurtherFreeGamesAndPausesForScatters) {
    open("slot_delvarosk");
    const std::vector<int> none(5, freePlain);
    play(draw(balance, spin(40, 2,
                            {on({freePlain, freeScatter, freePlain, freePlain, freePlain}, spin(0)),
                             on(none, spin(30, 5)), on(none, spin(0))})));
    untilShown(1);
    EXPECT_EQ(field().frames.markedCells(), (Cells{{2, 1}}));
    EXPECT_NEAR(secondsUntil([&] { return field().round.played == 2; }), 3, 0.05);
    untilShown(2);
    EXPECT_EQ(textsIn(*firstIn<FreeCounter>(*screen)), Texts{"5"});
    ASSERT_TRUE(until([&] { return !field().round.inFree; }));
    EXPECT_GT(secondsUntil([&] { return firstIn<TotalWin>(*screen); }), 3) << "the net comes first";
}

TEST_F(GameFeaturesTest, FreeGamesFollowWhateverThePlayerCanPick) {
    const auto eggs = [](int picks, const Json& list) {
        return Json{{"bonus", 1}, {"bonusdata", {{"freespin", 1}, {"number_of_pick", picks}, {"display_pick", list}}}};
    };
    const auto signs = [](const char* kind, const Json& list = {}) {
        return Json{{"bonus", kind}, {"bonusdata", {{"display_pick", list}}}};
    };
    const struct {
        const char *name, *game;
        Json more;
        int onReels, inStage;
    } cases[] = {
        {"two of three eggs", "slot_lamberosk", eggs(2, {"2", "5", "10"}), 2, 0},
        {"more picks than eggs", "slot_lamberosk", eggs(5, {"2", "2", "2", "2", "2"}), 3, 0},
        {"a short list, with a value that no egg holds", "slot_lamberosk", eggs(3, {"7"}), 1, 0},
        {"games without a bonus", "slot_lamberosk", Json::object(), 0, 0},
        {"one sign", "slot_wystravel", signs("gr_free"), 1, 0},
        {"a rock for each symbol of the game", "slot_wystravel", signs("sil_free", {"B", "Z", "C"}), 1, 2},
        {"a lucky strike without symbols", "slot_wystravel", signs("sil_free"), 1, 0},
        {"an unknown kind", "slot_wystravel", signs("other"), 0, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        open(c.game);
        play(trigger({spin(0)}, c.more));
        int onReels = 0, inStage = 0;
        const auto touchIn = [&](Node* node, int& touches) {
            for (PictureButton* button : node ? buttonsIn(*node) : std::vector<PictureButton*>{})
                if (stage.tap(*button)) return void(++touches);
        };
        EXPECT_TRUE(until(
            [&] {
                touchIn(firstIn<ReelPick>(*screen), onReels);
                touchIn(firstIn<RevealStage>(*screen), inStage);
                return field().round.inFree;
            },
            60));
        EXPECT_EQ(onReels, c.onReels);
        EXPECT_EQ(inStage, c.inStage + (c.inStage > 0)) << "with its last button";
    }
}

TEST_F(GameFeaturesTest, OnlyGrazersAreEaten) {
    open("slot_lamberosk");
    const Json hunt{{"bonus", 1}, {"bonusdata", {{"change_position", {0, 1, 7, 14, 15, -1}}}}};
    // The first four of these cells show B, J, A and C. Only J isn't eaten.
    play(trigger({on({0, freePlain, 1, freePlain, 3}, with(spin(0), hunt)), spin(0)}));
    untilShown(1);
    EXPECT_EQ(field().frames.markedCells(), (Cells{{1, 1}, {3, 2}, {5, 3}}));
    EXPECT_NEAR(secondsUntil([&] { return field().round.played == 2; }), 1, 0.05);
}

// The roar that follows a meal is endless. The roar of a won wild has the same name.
TEST_F(GameFeaturesTest, LamberoskStopsRoaring) {
    constexpr const char* roar = "slot_lamberosk_lamberoskRoar";
    open("slot_lamberosk");
    const Json hunt{{"bonus", 1}, {"bonusdata", {{"change_position", {7}}}}};
    play(trigger({on({freeWild, freePlain, 1, freePlain, 3}, with(spin(50), hunt))}));
    ASSERT_TRUE(until([&] { return sounds(roar); }));
    playToIdle();
    std::vector<float> out(4096);
    Mixer::ofDevice().mix(out);
    for (const auto& channel : Mixer::ofDevice().playing()) EXPECT_NE(channel->pcm->name, roar);
}

}  // namespace
