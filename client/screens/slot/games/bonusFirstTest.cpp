// Tests mornavelle, gorsaline, yennavor and emberlund, whose bonus comes before their free games.
#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/TotalWin.h"

namespace {

// Shared by tests that mostly play whole draws and then check credit, totals and texts. The two
// tests of win sounds build a `Round` by hand instead and open no game.
class BonusFirstTest : public SlotForTest {
protected:
    using Words = std::vector<std::string>;

    // Adds bonus 1 to a spin. The multiplier is fixed at 2, so the results of a pick stage start
    // from x2. Without `list` and `picks` the data holds an empty list and a count of 0.
    static Json staged(Json spin, Money amount, const Words& list = {}, int picks = 0) {
        const Json data{{"display_pick", list}, {"number_of_pick", picks}, {"multiplier", 2}};
        return with(std::move(spin), {{"bonus", 1}, {"bonusamt", amount}, {"bonusdata", data}});
    }

    // Touches everything that can be touched in a bonus stage, until the stage is gone.
    void playStage() {
        // A stage that never comes has to fail here, since the loop below would simply not run.
        // The failure leaves this function only, not the test that called it.
        ASSERT_TRUE(until([&] { return firstIn<RevealStage>(*screen); }, 30));
        // The stage and its buttons are looked up again after each tick, because a tap can change
        // or remove them.
        while (auto* shown = firstIn<RevealStage>(*screen)) {
            for (PictureButton* button : buttonsIn(*shown))
                if (stage.tap(*button)) break;
            stage.runTicks(1);
        }
    }
};

// Each result is the number of free games and the multiplier. The draw starts them at 1 and x2,
// and prizes add to that: `freespin_3` and `betx_2` give 1 + 3 = 4 and 2 + 2 = x4. An `exit_ninja`
// adds nothing.
TEST_F(BonusFirstTest, ThePlayerPicksAsManyNinjasAsTheServerSays) {
    struct {
        const char* name;
        Words first;  // the first prizes; the others are one free game each
        // `last` is sent as the number of picks and counts uncovered prizes, while `touches`
        // counts taps. With a magic ninja first, one tap uncovers prizes 1 to 4 and the next the
        // fifth, so 5 picks take 2 touches.
        int last, touches;
        Words result;
    } const cases[] = {
        {"the last pick still counts", {"freespin_3", "betx_2"}, 2, 2, {"4", "x4"}},
        {"an evil ninja before the last pick ends nothing",
         {"exit_ninja", "freespin_5", "exit_ninja"},
         3,
         3,
         {"6", "x2"}},
        {"a magic ninja uncovers three more",
         {"magic_ninja", "freespin_2", "betx_1", "freespin_3", "exit_ninja"},
         5,
         2,
         {"6", "x3"}},
        {"a magic ninja among these three uncovers no more",
         {"magic_ninja", "magic_ninja", "betx_1", "exit_ninja", "betx_4"},
         5,
         2,
         {"1", "x7"}},
        {"a prize of the kind \"magic\" without a ninja is none",
         {"magic_3", "freespin_2", "betx_9"},
         2,
         2,
         {"3", "x2"}},
        {"more picks than ninjas end with the last ninja", {}, 25, 20, {"21", "x2"}},
    };
    open("slot_emberlund");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Words list = c.first;
        // Fills the list up to 20 prizes. In the last case all of them are won before the 25 picks
        // are used up: 1 + 20 = 21 games.
        list.resize(20, "freespin_1");
        play(draw(balance - 40, staged(spin(20, 1, {spin(30)}), 0, list, c.last)));
        ASSERT_TRUE(until([&] { return firstIn<RevealStage>(*screen); }, 30));
        RevealStage& roofs = *firstIn<RevealStage>(*screen);
        const auto ninjas = buttonsIn(roofs);
        stage.runFor(6.1);
        EXPECT_FALSE(stage.reachable(*ninjas.back())) << "before the start panel is confirmed";
        ASSERT_TRUE(tap(*buttonsIn(roofs).back()));
        stage.runFor(1.6);

        int touches = 0;
        ASSERT_TRUE(until([&] {
            // `any_of` stops at the first ninja that takes the tap, so each check adds at most one
            // touch. A button beyond the number of ninjas tells that the picking is over.
            touches += std::ranges::any_of(ninjas, [&](PictureButton* ninja) { return stage.tap(*ninja); });
            return buttonsIn(roofs).size() > ninjas.size();
        }));
        EXPECT_EQ(touches, c.touches);
        const Words texts = textsIn(roofs);
        EXPECT_EQ(Words(texts.end() - 2, texts.end()), c.result);
        stage.runFor(1.1);
        playToIdle();
        EXPECT_EQ(header->getCredit(), balance - 40);
    }
}

// The rules are made visible while the stage lies over them. The first press must therefore bring
// them within reach and only the second take them away; a press that merely switched their
// visibility would do the reverse.
TEST_F(BonusFirstTest, TheFirstPressShowsRulesThatTheStageHasCovered) {
    open("slot_mornavelle");
    Node& rules = *firstIn<GuidePager>(*screen);
    play(draw(balance, staged(spin(20), 50, {"x1"}, 1)));
    ASSERT_TRUE(until([&] { return firstIn<RevealStage>(*screen); }, 30));
    rules.visible(true);
    for (const bool shown : {true, false}) {
        gameInfo.guideDisplay();
        stage.runTicks(2);
        EXPECT_EQ(stage.reachable(rules), shown);
    }
}

// Between the last won line and the stage there is a pause, in which the player may open the rules.
TEST_F(BonusFirstTest, NoStageOpensOverTheRules) {
    // Tries the pause at 0.2, 0.6, 1.0 seconds and so on, with the game opened afresh each time.
    for (const char* game : {"slot_gorsaline", "slot_emberlund", "slot_istrevan"})
        for (double opened = 0.2;; opened += 0.4) {
            SCOPED_TRACE(game + std::string(" after ") + std::to_string(opened));
            open(game);
            const auto staging = [this] { return firstIn<RevealStage>(*screen) != nullptr; };
            play(draw(balance, staged(spin(20, 1, {spin(0)}), 50, {"x1"}, 1)));
            ASSERT_TRUE(until([this] { return screen->phase() == Phase::busy; }, 30));
            // The stage has come within the wait, so the pause has no later moment to try.
            if (until(staging, opened)) break;
            gameInfo.guideDisplay();
            // Open rules must hold the stage back for the whole 10 seconds; once they are closed
            // it has to come.
            EXPECT_FALSE(until(staging, 10));
            gameInfo.guideDisplay();
            EXPECT_TRUE(until(staging, 10));
        }
}

TEST_F(BonusFirstTest, TheBonusIsPlayedBeforeAJackpotUnlessFreeGamesFollow) {
    open("slot_mornavelle");
    play(draw(balance - 90 + 340 + 5'000, staged(spin(40), 300), cashAward, 5'000));
    playStage();
    // Without free games the jackpot is still unpaid when the stage is gone. The bar then counts
    // 40 + 300 = 340, and the credit ends at -90 + 340 + 5,000 = 5,250 above the old balance.
    EXPECT_EQ(header->getCredit(), balance - 90);
    stage.runFor(0.9);
    EXPECT_EQ(bar->shownWin(), shownMoney(340));
    EXPECT_EQ(header->getCredit(), balance - 90);
    playToIdle();
    EXPECT_EQ(header->getCredit(), balance + 5'250);

    // With a free game the jackpot is in the credit by the time the stage is gone. The total takes
    // in 40 + 300 + 30 = 370, but not the jackpot.
    play(draw(balance - 90 + 370 + 5'000, staged(spin(40, 1, {spin(30)}), 300), cashAward, 5'000));
    playStage();
    EXPECT_EQ(header->getCredit(), balance - 90 + 5'000);
    ASSERT_TRUE(until([&] { return firstIn<TotalWin>(*screen); }));
    EXPECT_EQ(textsIn(*firstIn<TotalWin>(*screen)), Words{shownMoney(370)});
}

TEST_F(BonusFirstTest, AWonMaskOpensOnceAndThenShowsTheSymbolOfItsFirstLine) {
    // Static, so that this changed copy outlives the test body, as the fixture's screen does.
    static slots::SlotSpec court = *slots::find("slot_mornavelle");
    court.grid.window = slots::WindowFormat::codes;  // the usual strips hold no mask
    // Puts `W2` in the first cell of the first column and gives each line the same pattern. The
    // lines differ only in their symbol, so the order of `symbols` decides which one the mask has
    // to show.
    const auto masked = [](const Words& symbols) {
        Json game = spin(40), line = game["paylinedata"][0], lines;
        game["reels"]["1"][0] = "W2";
        line["paylinepattern"] = {1, 0, 0, 0, 0};
        for (const std::string& symbol : symbols) lines.push_back(with(line, {{"paylinesymbol", symbol}}));
        return draw(balance, with(game, {{"paylinedata", lines}, {"totalwinpaylines", lines.size()}}));
    };
    // Names the symbol by its picture: the texture now on the clip is looked up among the frames
    // of each symbol's own clip.
    const auto shown = [this]() -> std::string {
        const Clip& face = *firstIn<Clip>(field().frames);
        if (!face.visible()) return "nothing";
        for (const slots::Symbol& symbol : court.symbols)
            if (std::ranges::count(assets.gameAssetsManager.frames(symbol.clip), face.texture()) > 0)
                return std::string(symbol.code);
        return "unknown";
    };
    struct {
        Words lines;
        const char* then;
    } const cases[] = {{{"C"}, "C"}, {{"G", "A"}, "G"}, {{"W1"}, "nothing"}, {{"B1"}, "nothing"}, {{"Z"}, "nothing"}};
    open(court);
    for (const auto& c : cases) {
        SCOPED_TRACE(c.lines.front());
        play(masked(c.lines));
        ASSERT_TRUE(until([&] { return firstIn<Clip>(field().frames); }, 10));
        // The mask must still be there after 1.4 seconds and be replaced after 1.6. The check 5
        // seconds later makes sure that the change lasts.
        stage.runFor(1.4);
        EXPECT_EQ(shown(), "W2");
        stage.runFor(0.2);
        EXPECT_EQ(shown(), c.then);
        stage.runFor(5);
        EXPECT_EQ(shown(), c.then);
    }
}

TEST_F(BonusFirstTest, AStageWithABrokenListStillLeadsToTheServersBalance) {
    // In turn: no data, a text where a list belongs, more picks than prizes, nothing but magic
    // ninjas, and entries that aren't texts with a negative count.
    const Json broken[] = {nullptr,
                           {{"display_pick", "freespin_2"}, {"number_of_pick", "many"}},
                           {{"display_pick", {"magic_ninja"}}, {"number_of_pick", 9}},
                           {{"display_pick", Words(20, "magic_ninja")}, {"number_of_pick", 20}},
                           {{"display_pick", std::vector<Json>(20, {{"a", 1}})}, {"number_of_pick", -3}}};
    for (const char* game : {"slot_mornavelle", "slot_gorsaline", "slot_yennavor", "slot_emberlund"}) {
        open(game);
        for (const Json& data : broken)
            for (const int games : {0, 1}) {
                SCOPED_TRACE(game + data.dump() + std::to_string(games));
                play(draw(balance + 7, with(spin(20, games, {spin(30)}), {{"bonus", 1}, {"bonusdata", data}})));
                // Broken data may cost prizes, but it must neither stall the game nor change the
                // final credit, which the draw sets to 7 above the balance.
                ASSERT_LT(playToIdle(), 120);
                EXPECT_EQ(header->getCredit(), balance + 7);
            }
    }
}

TEST_F(BonusFirstTest, TheTotalIncludesABonusAmountOnlyInGamesThatPayOne) {
    struct {
        const char* game;
        int stages;
        // What the total shows beside the spin's own 20. The first game counts the bonuses of both
        // draws, 300 + 30 + 70 = 400, which makes 420 in all; the others leave them out and show
        // 30 and 50.
        Money feature;
    } const cases[] = {{"slot_gorsaline", 2, 300 + 30 + 70}, {"slot_yennavor", 1, 30}, {"slot_emberlund", 1, 30}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        open(c.game);
        const Json game = staged(spin(20, 1, {staged(spin(30), 70)}), 300);
        // The total sent for the free games has to agree with this: 30 + 70 = 100 where the bonus
        // inside the free game pays, otherwise 30.
        play(draw(balance, with(game, {{"freespintotalamount", c.stages == 2 ? 100 : 30}})));
        for (int i = 0; i < c.stages; ++i) playStage();
        ASSERT_TRUE(until([&] { return firstIn<TotalWin>(*screen); }, 60)) << "one more stage waits";
        EXPECT_EQ(textsIn(*firstIn<TotalWin>(*screen)),
                  (Words{shownMoney(20), shownMoney(c.feature), shownMoney(20 + c.feature)}));
    }
}

// Gives the first entry of `winSounds` that fits, so the order of that list matters. At least one
// entry must fit, because the result is read without a check.
std::string soundOfWin(const char* game, const Round& round) {
    const slots::SlotSpec& spec = *slots::find(game);
    const SlotCues cues(spec);
    const auto fits = [&](const slots::WinSound& sound) { return cues.fits(sound, round, [](int) { return false; }); };
    return std::string(std::ranges::find_if(spec.winSounds, fits)->sound);
}

TEST_F(BonusFirstTest, SomeWinSoundsNeedAnExactCount) {
    struct {
        const char* symbol;
        int cells;
        const char* sound;
    } const cases[] = {
        {"B1", 2, "ninjaWin"}, {"B1", 3, "win1"}, {"A", 3, "dartWin"}, {"A", 4, "win1"}, {"B", 3, "tongqianwin"}};
    for (const auto& c : cases) {
        Round round(stage.scope(), {});
        // All five columns show the symbol, so only the cells of the win tell the counts apart.
        // One cell more than the exact count gives `win1`, as with three `B1` or four `A`.
        round.draw.window.assign(5, {std::make_shared<const Words>(Words{c.symbol, "C", "D"})});
        slots::Win& win = round.draw.wins.emplace_back(slots::Win{.line = 2, .symbol = c.symbol});
        for (int column = 1; column <= c.cells; ++column) win.cells.push_back({column, 1});
        EXPECT_EQ(soundOfWin("slot_emberlund", round), std::string("slot_emberlund_") + c.sound) << c.symbol << c.cells;
    }
}

// Both rounds have the same window, with `S1` in the first row of every column. Only `bonus`
// differs, so it alone decides between the two sounds.
TEST_F(BonusFirstTest, ThreeScattersWithoutABonusSoundLikeTwo) {
    for (const auto& [bonus, sound] : {std::pair{"1", "scatterTrigger"}, {"", "scatterWin"}}) {
        Round round(stage.scope(), {});
        round.draw.window.assign(5, {std::make_shared<const Words>(Words{"S1", "C", "D"})});
        round.draw.bonus = bonus;
        EXPECT_EQ(soundOfWin("slot_gorsaline", round), std::string("slot_gorsaline_") + sound);
    }
}

TEST_F(BonusFirstTest, TheTotalsButtonGoesGreyWhereTheGameWantsIt) {
    struct {
        const char* game;
        bool grey;
    } const cases[] = {
        {"slot_mornavelle", true}, {"slot_emberlund", true}, {"slot_gorsaline", false}, {"slot_yennavor", false}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        open(c.game);
        play(draw(balance, staged(spin(20, 1, {spin(30)}), 0)));
        playStage();
        ASSERT_TRUE(until([&] { return firstIn<TotalWin>(*screen); }, 60));
        PictureButton& button = *firstIn<TotalWin>(*screen)->button;
        EXPECT_EQ(button.tone(), Tone{});
        // The button exists before it can be touched, and the result of the tap isn't checked, so
        // the test waits until it is within reach.
        ASSERT_TRUE(until([&] { return stage.reachable(button); }, 5));
        tap(button);
        // After the tap the button is out of reach in all four games, but its tone changes only in
        // those marked `grey`.
        EXPECT_EQ(button.tone() != Tone{}, c.grey);
        EXPECT_FALSE(stage.reachable(button));
    }
}

}  // namespace
