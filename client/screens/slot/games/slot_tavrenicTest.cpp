// Tests the storm of tavrenic: its rolls, and the fevers that follow.
#include "records/slots/games/slot_tavrenic.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/games/slot_tavrenic_bonusReelPanel.h"
#include "client/widget/slot/TotalWin.h"

#include <algorithm>

namespace {

// The helpers build the server's reply as JSON, from a single roll up to a whole draw, and
// sumsUntilIdle() watches the screen play it. The constructor opens the slot; tests with several
// cases open it again for each, so that no case starts in the middle of another's round.
class StormTest : public SlotForTest {
protected:
    StormTest() { open("slot_tavrenic"); }

    static Json roll(std::vector<std::string> reels, const Json& result) {
        return {
            {"bonus_imagedata", {"B5", "B4", "B3", "B2", "B1", "A1", "A3"}}, {"bonusreels", reels}, {"result", result}};
    }
    // Three equal reels go with an amount; blank() pairs three different reels with an amount of
    // 0.
    static Json money(Money won) { return roll({"B1", "B1", "B1"}, {{"winamt", won}, {"payrow", 2}}); }
    static Json blank() { return roll({"B1", "B2", "B3"}, {{"winamt", 0}}); }

    using Passes = std::vector<std::vector<Json>>;

    // Returns a draw with a storm. Weather symbols lie in the top row, from the left. Each pass has a roll for each of
    // these symbols.
    static Json storm(Money lines, Money amount, const Passes& passes) {
        Json game = spin(lines), types = Json::array(), pattern = Json::array();
        // The first pass sets how many weather symbols there are, so at(0) throws if there is no
        // pass. Three rolls give S1, S2 and S3 in the top cells of columns 1 to 3.
        for (std::size_t column = 1; column <= passes.at(0).size(); ++column) {
            const std::string sign = "S" + std::to_string(column);
            types.push_back(sign);
            pattern.push_back({1, 0, 0});
            game["reels"][std::to_string(column)][0] = sign;
        }
        // The storm's own line is added behind the lines that spin() has made. The total below is
        // read after this, so it includes the storm.
        game["paylinedata"].push_back({{"paylinenumber", 0}, {"paylinepattern", pattern}});
        return with(game, {{"totalwinpaylines", game["paylinedata"].size()},
                           {"bonus", 1},
                           {"bonusamt", amount},
                           {"bonusdata", {{"bonusgame_type", types}, {"bonusgame_data", passes}}}});
    }

    // Returns the amounts at which the win field stands still for half a second.
    std::vector<std::string> sumsUntilIdle() {
        std::vector<std::string> sums;
        std::string last;
        // The loop gives up after 36000 ticks, ten minutes of play, so a screen that never gets
        // idle can't hang the test.
        for (int still = 0, ticks = 0; screen->phase() != Phase::idle && ticks < 60 * 600; ++ticks) {
            still = bar->shownWin() == last ? still + 1 : 0;
            last = bar->shownWin();
            // `still` passes 30 once for each standstill, so a long one is noted once. The
            // comparison with the last sum keeps an amount from being listed twice in a row.
            if (still == 30 && (sums.empty() || sums.back() != last)) sums.push_back(last);
            stage.runTicks(1);
        }
        return sums;
    }
};

TEST_F(StormTest, AddsUpItsRollsAndCountsTheSumAtTheEnd) {
    const Json changes = roll({"B5", "B1", "B5"}, {{"winamt", 300}, {"wildchg", "B1"}});
    // This roll names a symbol for a fever, but storm() adds no list of fever awards. Only the
    // roll after it brings money.
    const Json symbol = roll({"A3", "A3", "A3"}, {{"winamt", 0}, {"allsame", 1}, {"winunit", "A3"}, {"payrow", 6}});
    // One reel instead of three: the roll can't be shown. Its 50 are part of the 90 paid, yet the
    // win field stops at the 40 of the other roll.
    const Json odd = roll({"B1"}, {{"winamt", 50}});
    const struct {
        const char* name;
        Money lines, amount;
        Passes passes;
        std::vector<Money> sums;
    } cases[] = {
        {"each roll joins the sum", 0, 400, {{money(150), blank(), money(250)}}, {0, 150, 400}},
        {"the win of the lines is counted before that of the storm", 200, 150, {{money(150)}}, {0, 200, 0, 150}},
        {"wilds turn into the symbol that they stand for", 0, 300, {{changes}}, {0, 300}},
        {"a symbol without its fever", 0, 100, {{symbol, money(100)}}, {0, 100}},
        {"the signs roll twice", 0, 90, {{money(40), blank()}, {blank(), money(50)}}, {0, 40, 90}},
        {"a roll that can't be shown: what is paid is counted", 0, 90, {{odd, money(40)}}, {0, 40}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        open("slot_tavrenic");
        // The stake of 90 leaves the balance first. In the first case that makes balance - 90 + 0
        // + 400, which is balance + 310.
        const Money after = balance - 90 + c.lines + c.amount;
        play(draw(after, storm(c.lines, c.amount, c.passes)));
        std::vector<std::string> expected;
        for (const Money sum : c.sums) expected.push_back(shownMoney(sum));
        std::vector<std::string> sums = sumsUntilIdle();
        // Standstills after the expected ones are cut off, such as a field that is back at zero.
        // Too few sums still fail, since the lists then differ in length.
        if (sums.size() > expected.size()) sums.resize(expected.size());
        EXPECT_EQ(sums, expected);
        EXPECT_EQ(header->getCredit(), after);
        EXPECT_EQ(bar->shownWin(), shownMoney(0));
    }
}

TEST_F(StormTest, WinsNothingWhileThePlayerReadsTheRules) {
    play(draw(balance + 310, storm(0, 400, {{money(150), money(250)}})));
    ASSERT_TRUE(until([this] { return bar->shownWin() == shownMoney(150); }, 60));
    // The same call opens the guide and, further down, closes it, so the two calls belong
    // together. In between the second roll of 250 must not be counted.
    gameInfo.guideDisplay();
    stage.runFor(30);
    EXPECT_EQ(bar->shownWin(), shownMoney(150));
    gameInfo.guideDisplay();
    EXPECT_TRUE(until([this] { return bar->shownWin() == shownMoney(400); }, 30));
    playToIdle();
    EXPECT_EQ(header->getCredit(), balance + 310);
}

TEST_F(StormTest, AFeverKeepsItsSymbolUntilItIsPaid) {
    Json first, second, game = storm(0, 700, {{money(100)}});
    for (int column = 1; column <= 5; ++column) {
        // C lies in the top and bottom rows of columns 1 and 2 only, which makes the four cells
        // held at first. The second result fills all fifteen.
        first["reels"][std::to_string(column)] = column < 3 ? Json{"C", "A", "C"} : Json{"A", "B", "D"};
        second["reels"][std::to_string(column)] = {"C", "C", "C"};
    }
    const Json line{{"paylinenumber", 1}};
    const Json data{{"bonussymbol", "C"},
                    {"results", Json::array({first, second})},
                    {"totalwinpaylines", 1},
                    {"paylinedata", Json::array({line})}};
    // The fever's 600 and the roll's 100 make up the 700 given to storm(). The award and its
    // symbol stand at the same place in two lists.
    game["bonusdata"]["allsameaward"].push_back({{"winamt", 600}, {"bonusdata", data}});
    game["bonusdata"]["allsameaward_symbol"].push_back("C");
    play(draw(balance + 610, game));

    const auto held = [&] {
        int cells = 0;
        // The number of a cell runs down each column in turn: cell 7 is column 3, row 2.
        for (int cell = 0; cell < 15; ++cell) cells += field().reels.holds({cell / 3 + 1, cell % 3 + 1});
        return cells;
    };
    ASSERT_TRUE(until([&] { return field().round.showsFollowUp(); }, 120));
    EXPECT_EQ(held(), 4);
    EXPECT_EQ(bar->shownWin(), shownMoney(100));
    // The address of the shown result serves as a mark: once it differs, the fever's second result
    // has taken over.
    const slots::DrawResult* spin = field().round.shown;
    double seconds = 0;
    // The comma adds a sixtieth of a second at each check before the comparison, so `seconds`
    // measures the wait.
    ASSERT_TRUE(until([&] { return seconds += 1. / 60, field().round.shown != spin; }, 60));
    // Eleven landings have ten gaps of three seconds between them, so the whole must take more
    // than 32 seconds.
    EXPECT_GT(seconds, 2 + 10 * 3) << "eleven cells turn, and land three seconds apart";
    EXPECT_EQ(held(), 15);
    ASSERT_TRUE(until([&] { return firstIn<TotalWin>(*screen); }, 30));
    EXPECT_TRUE(std::ranges::count(textsIn(*screen), shownMoney(600)) > 0);
    // The total is on view, but nothing is paid yet: the credit still lacks the stake. Only when
    // the total has gone do the win field reach 700 and the cells come free.
    EXPECT_EQ(header->getCredit(), balance - 90);
    ASSERT_TRUE(until([&] { return !firstIn<TotalWin>(*screen); }, 30));
    EXPECT_EQ(bar->shownWin(), shownMoney(700));
    EXPECT_EQ(held(), 0);
    playToIdle();
    EXPECT_EQ(header->getCredit(), balance + 610);
}

TEST_F(StormTest, TheMusicStartsAgainWhenADoubledWinIsCounted) {
    constexpr Money after = balance - 90;
    // The credit in these replies leaves out the 200, since that win is at stake. Only the reply
    // to collectmatch adds the tripled 600.
    const Json user{{"pointa", after}}, ids{{"matchid", "match"}, {"bonusid", "1"}};
    const auto music = [] { return assets.soundManager.isBgSndPlaying(slots::tavrenic::music); };
    play(draw(after + 200, spin(200)));
    playToIdle();
    EXPECT_TRUE(music());
    // All three replies must be ready before the first tap, which sets off the requests.
    server.answer("initbonus", {{"user", user}, {"game", with(ids, {{"id", "game"}, {"bettotal", 200}})}});
    const Json tripled{{"result", {{"multiplier", 3}, {"winamt", 600}}}};
    server.answer("playbonus", {{"user", user}, {"game", with(ids, tripled)}});
    server.answer("collectmatch", {{"user", {{"pointa", after + 600}}}});
    // The result is ignored on purpose, as the tap in the next line fails the test if the button
    // isn't reachable.
    until([this] { return stage.reachable(bar->gambleButton()); }, 0.5);
    EXPECT_TRUE(tap(bar->gambleButton()));
    auto* panel = firstIn<DoubleUpPanel>(*screen);
    ASSERT_TRUE(panel);
    const auto stops = [&] {
        // any_of ends at the first button that takes the tap, so just one choice is made.
        return std::ranges::any_of(buttonsIn(*panel), [&](auto* each) { return stage.tap(*each); });
    };
    ASSERT_TRUE(until(stops, 10));
    ASSERT_TRUE(until([&] { return stage.tap(panel->takeButton()); }, 10));
    // A credit above `after` shows that the counting has begun. The music must be silent at this
    // moment and play again once the screen is idle.
    ASSERT_TRUE(until([&] { return header->getCredit() > after; }, 5));
    EXPECT_FALSE(music());
    playToIdle();
    EXPECT_EQ(header->getCredit(), after + 600);
    EXPECT_TRUE(music());
}

// The win field is already empty then. He may leave with what he holds.
TEST_F(StormTest, OnlyStartsTheNextRoundAgainWhenTheServerHasRefusedIt) {
    play(draw(balance, spin(200)));
    playToIdle();
    // One reply is enough for the first round. The request for the second finds none and is
    // refused.
    server.answer("playbonus", {{"game", {{"result", {{"multiplier", 3}, {"winamt", 600}}}}}});
    DoubleUpPanel* panel = stakeWin(200);
    ASSERT_TRUE(panel);
    PictureButton &stop = panel->choice(0), &again = panel->choice(1);
    ASSERT_TRUE(until([&] { return stage.tap(stop); }, 10));
    ASSERT_TRUE(until([&] { return stage.reachable(panel->takeButton()); }, 10));
    // He can't leave while a won round waits for his decision. After the refusal he can, and he
    // may start the round again, but the button to take the win is out of reach.
    EXPECT_FALSE(header->canLeave());
    EXPECT_TRUE(tap(again));  // refused, since this test has prepared no second reply
    confirm();
    EXPECT_TRUE(stage.reachable(again) && header->canLeave());
    EXPECT_FALSE(stage.reachable(panel->takeButton()));
}

TEST_F(StormTest, AlwaysEnds) {
    // Each pass of the loop damages a fresh copy, so just one field is wrong at a time. The credit
    // must still come to balance - 90 + 500.
    const Json sound = storm(0, 500, {{money(500)}});
    for (const char* missing : {"bonusgame_type", "bonusgame_data", "bonusdata", "paylinedata"}) {
        SCOPED_TRACE(missing);
        Json game = sound;
        (game.contains(missing) ? game : game["bonusdata"])[missing] = "none";
        open("slot_tavrenic");
        play(draw(balance + 410, game));
        EXPECT_LT(playToIdle(), 40);
        EXPECT_EQ(header->getCredit(), balance + 410);
    }
}

}  // namespace
