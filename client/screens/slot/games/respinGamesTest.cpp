// Tests ivrendal, whose respins can come within paid spins and free games, and marrovex, whose free games wait for the
// player's choice.
#include "client/global.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/games/slot_marrovex_FreeChoise.h"
#include "client/widget/slot/games/slot_marrovex_WildMovieList.h"
#include "client/widget/slot/TotalWin.h"
#include "engine/ui/Alert.h"

namespace {

// Checks when wins reach the bar and the header in two games whose respins or chosen free games
// arrive in a server reply and are then played one after another. The helpers build such replies,
// and the tests let the stage run to a certain phase and compare the amounts shown there. In the
// choice tests the games come from a second request, "chooseslot", so its answer has to be set
// before the card is touched. Expected balances are sums made from the bet and the wins, which
// shows whether a win is missed, counted twice or shown too early.
class RespinGamesTest : public SlotForTest {
protected:
    using Amounts = std::vector<Money>;
    static constexpr Money afterBet = balance - 50 * 10;

    // A spin in ivrendal's format: the field for the win has another name.
    static Json inItsFormat(Json spin, Json more = Json::object()) {
        // The amount has to be copied before the old field is erased. `more` is merged last, so it
        // can add the respins to the finished spin.
        spin["winnormal"] = spin["winamount"];
        spin.erase("winamount");
        return with(std::move(spin), more);
    }
    // The count and the total follow from the list: {300, 0} gives two respins and a total of 300.
    // A respin that wins nothing still has its own entry.
    static Json respins(const Amounts& won, const char* set = "respin2") {
        Json list;
        Money total = 0;
        for (const Money amount : won) list.push_back(inItsFormat(spin(amount), {{"reelset", set}})), total += amount;
        return {{"respin", won.size()}, {"respindata", list}, {"respintotalamount", total}};
    }

    // Marrovex, when the spin has won 50 and a choice.
    static constexpr Money triggered = balance - 25 * 10 + 50;
    void winChoice() {
        open("slot_marrovex");
        play(draw(triggered, with(spin(50), {{"bonus", "freegame"}})));
    }
    // The total is the plain sum 100 + 0. The multiplier of 4 is already contained in the 100 and
    // must not be applied again.
    static Json chosenGames() {
        return {{"bonus", "dessavell"},
                {"freespin", 2},
                {"freespindata", {with(spin(100), {{"bonusdata", {{"multiplier", 4}}}}), spin(0)}},
                {"freespintotalamount", 100}};
    }
    void choosePilot() {
        const auto card = [this]() -> PictureButton* {
            auto* choice = firstIn<slot_marrovex_FreeChoise>(*screen);
            return choice ? firstIn<PictureButton>(*choice) : nullptr;
        };
        // After a refusal the card may exist but lie under the alert, so being there isn't enough.
        // The assertion leaves only this helper, not the test that calls it.
        ASSERT_TRUE(until([&] { return card() && stage.reachable(*card()); }, 20));
        tap(*card());
    }
};

TEST_F(RespinGamesTest, IvrendalCountsEachWinOnce) {
    const Json free = inItsFormat(spin(100)), freeWithRespins = inItsFormat(spin(100), respins({200, 0}));
    // Each entry in `credits` stands for one total that was shown. With respins of 300 and a free
    // game of 100, the first total ends at 60 + 300 = 360 and the second at 360 + 100 = 460. With
    // respins inside the first of two free games there is a single total: 60 + 100 + 200 + 100 =
    // 460. The jackpot case gives 60 + 300 + 500 = 860.
    const struct {
        const char* name;
        Json spin;
        Amounts credits;  // the header's balance when each total disappears
        Money jackpot = 0;
    } cases[] = {
        {"respins join the spin that won them", inItsFormat(spin(60), respins({300, 0})), {afterBet + 360}},
        {"respins need no win", inItsFormat(spin(0), respins({0, 0})), {afterBet}},
        {"free games have a total of their own",
         inItsFormat(spin(60, 1, {free}), respins({300, 0})),
         {afterBet + 360, afterBet + 460}},
        {"respins within free games join their total",
         inItsFormat(spin(60, 2, {freeWithRespins, free})),
         {afterBet + 460}},
        {"respins of the last free game are paid, but not shown",
         inItsFormat(spin(60, 1, {freeWithRespins})),
         {afterBet + 360}},
        {"a jackpot comes first", inItsFormat(spin(60), respins({300})), {afterBet + 860}, 500},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        open("slot_ivrendal");
        play(draw(c.credits.back(), c.spin, c.jackpot > 0 ? cashAward : 0, c.jackpot));
        Amounts credits;
        const auto totals = [this] { return firstIn<TotalWin>(*screen) != nullptr; };
        // Waits in turn for a total to appear and to disappear, and notes the balance after it has
        // gone. The loop ends when nothing changes within the time limit, by which time the game
        // must be idle.
        for (bool seen = false; until([&] { return totals() != seen; }, 60); seen = !seen)
            if (seen) credits.push_back(header->getCredit());
        EXPECT_EQ(credits, c.credits);
        EXPECT_EQ(screen->phase(), Phase::idle);
        EXPECT_EQ(header->getCredit(), c.credits.back());
        EXPECT_EQ(bar->shownWin(), shownMoney(0));
    }
}

TEST_F(RespinGamesTest, IvrendalCoversHisReelsUntilTheNextSpin) {
    for (const auto& [set, columns] :
         {std::pair{"respin2", std::vector{3}}, {"respin1", {2, 3, 4}}, {"freespin", {}}}) {
        SCOPED_TRACE(set);
        const auto covered = [this] {
            std::vector<int> all;
            for (int column = 1; column <= 5; ++column)
                if (field().frames.covers(column)) all.push_back(column);
            return all;
        };
        open("slot_ivrendal");
        play(draw(balance, inItsFormat(spin(60), respins({300}, set))));
        playToIdle();
        // The covers have to outlast the respins and the return to idle; only the next draw takes
        // them away.
        EXPECT_EQ(covered(), columns);
        play(draw(balance, inItsFormat(spin(0))));
        EXPECT_EQ(covered(), std::vector<int>{});
    }
}

TEST_F(RespinGamesTest, IvrendalReportsRespinsThatCantBeRead) {
    open("slot_ivrendal");
    // The respin has a reel set but no win or reels. The reply promises 60 more, yet the header
    // has to stay at the balance after the bet.
    play(draw(afterBet + 60, inItsFormat(spin(60), {{"respin", 1}, {"respindata", {{{"reelset", "respin2"}}}}})));
    EXPECT_NE(firstIn<Alert>(stage.root()), nullptr);
    EXPECT_EQ(header->getCredit(), afterBet);
    confirm();
    EXPECT_TRUE(live(slots::Role::spin));
}

TEST_F(RespinGamesTest, MarrovexLetsThePlayerChangeTheStakeWhileLinesAreShown) {
    constexpr Money afterWin = balance - 25 * 10 + 60;
    open("slot_marrovex");
    Json drawn = spin(60);
    // A second line is needed for the lines to be shown in turn. The win itself stays at 60, and
    // the count has to match the longer list.
    drawn["paylinedata"].push_back(drawn["paylinedata"][0]);
    drawn["totalwinpaylines"] = 2;
    play(draw(afterWin, drawn));
    ASSERT_TRUE(until([this] { return screen->phase() == Phase::showingLines; }));
    EXPECT_FALSE(live(slots::Role::betPlus));
    stage.runFor(1.1);
    EXPECT_TRUE(live(slots::Role::betPlus));
    EXPECT_EQ(bar->shownWin(), shownMoney(60)) << "it isn't counted yet";
    stage.runFor(3);
    EXPECT_EQ(header->getCredit(), afterWin);
}

TEST_F(RespinGamesTest, MarrovexSetsWildsForOneRespin) {
    constexpr Money won = balance - 25 * 10 + 160;
    open("slot_marrovex");
    const auto& wildCovers = *firstIn<slot_marrovex_WildMovieList>(*screen);
    // Adds up three yes-or-no answers. The cells match the positions 3, 7 and 12 in the data,
    // counted from 0 along rows of five: 7 is 5 + 2, so it lies in column 3 of row 2.
    const auto wilds = [&] { return wildCovers.has({4, 1}) + wildCovers.has({3, 2}) + wildCovers.has({3, 3}); };
    for (int round = 1; round <= 2; ++round) {
        SCOPED_TRACE(round);
        play(draw(won, with(spin(60), {{"bonus", "respin"},
                                       {"freespin", 1},
                                       {"bonusdata", {3, 7, 12}},
                                       {"freespindata", {with(spin(100), {{"reelset", "respin"}})}}})));
        ASSERT_TRUE(until([this] { return screen->phase() == Phase::busy; }));
        EXPECT_EQ(bar->shownWin(), shownMoney(0)) << "its lines have their turn before it is counted";
        ASSERT_TRUE(until([this] { return field().round.showsFollowUp(); }));
        EXPECT_EQ(bar->shownWin(), shownMoney(60));
        // 160 is the 60 of the spin and the 100 of the respin. The reply's balance contains both,
        // so showing it now would give the respin's result away.
        EXPECT_EQ(header->getCredit(), won - 160) << "it hides what the respin wins";
        EXPECT_EQ(wilds(), 3);
        playToIdle();
        EXPECT_EQ(header->getCredit(), won);
    }
    // The respin comes with the draw that won it, so two rounds make only two requests.
    EXPECT_EQ(draws(), 2);
    EXPECT_EQ(wilds(), 3) << "they stay until the next spin";
    play(draw(balance, spin(0)));
    EXPECT_EQ(wilds(), 0);
}

TEST_F(RespinGamesTest, MarrovexPlaysWhatTheServerRepliesToAChoice) {
    const Json played{{"user", {{"pointa", triggered + 100}}}, {"game", chosenGames()}},
        refused{{"status", "error"}, {"error", "service_unavailable"}},
        broken{{"user", {{"pointa", triggered + 100}}},
               {"game", with(chosenGames(), {{"freespindata", {{{"winamount", 5}}}}})}},
        gone{{"status", "error"}, {"error", "invalid_action"}, {"user", {{"pointa", triggered + 70}}}};
    const struct {
        const char* name;
        std::vector<Json> answers;
        // The balance comes from the last reply even if no game is shown, which is why `played`
        // can be 0 beside a credit of 100 more.
        Money credit;
        int played;
    } cases[] = {
        {"the games of a pilot", {played}, triggered + 100, 2},
        {"a refusal leaves the choice", {refused, played}, triggered + 100, 2},
        {"a reply that can't be read leaves the choice, too", {broken, played}, triggered + 100, 2},
        {"after a second such reply the games are played without the player", {broken, broken}, triggered + 100, 0},
        {"the games have been played without the player already", {gone}, triggered + 70, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        winChoice();
        for (const Json& answer : c.answers) {
            server.answer("chooseslot", answer);
            choosePilot();
            // An answer other than `played` has to raise an alert. After a refusal or a first
            // unreadable reply, confirming it must bring the card back for the next answer in the
            // list.
            ASSERT_TRUE(until([&] { return firstIn<Alert>(stage.root()) || answer == played; }, 20));
            confirm();
        }
        ASSERT_TRUE(until([this] { return screen->phase() == Phase::idle; }));
        EXPECT_EQ(header->getCredit(), c.credit);
        EXPECT_EQ(field().round.played, c.played);
    }
}

// Until the end of these games, no later balance would show it.
TEST_F(RespinGamesTest, MarrovexShowsATopUpThatComesWithTheChosenGames) {
    winChoice();
    server.answer("chooseslot", {{"user", {{"pointa", triggered + 100 + 5'000}}}, {"game", chosenGames()}});
    choosePilot();
    ASSERT_TRUE(until([this] { return field().round.inFree; }, 20));
    // Only the top-up may show at this point. The 50 of the spin and the 100 of the chosen games
    // are still held back, and the end of the games adds them.
    EXPECT_EQ(header->getCredit(), triggered - 50 + 5'000);
    playToIdle();
    EXPECT_EQ(header->getCredit(), triggered + 100 + 5'000);
}

}  // namespace
