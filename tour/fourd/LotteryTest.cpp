/*
 * Tests the betting page of the 4D lottery through what a player does: labels are tapped, keys are
 * pressed, and the page is asked what it holds or shows afterwards. The fixture leads from the
 * lobby to the betting page before each test. A test that needs an unusual reply scripts it with
 * world.server.follow() before the tap that sends the request. Time passes only through the world,
 * so delays of seconds or hours cost no waiting.
 */
#include "client/screens/fourd/BetHistoryWindow.h"
#include "client/screens/fourd/BetPage.h"
#include "client/screens/fourd/controls.h"
#include "client/screens/fourd/DrawChooser.h"
#include "engine/device/Device.h"
#include "tour/reading.h"
#include "tour/tiles.h"
#include "tour/World.h"

#include <gtest/gtest.h>
#include <regex>

namespace {

class Lottery : public testing::Test {
protected:
    // If a fatal assertion fails in here, GoogleTest skips the body of the test, so tests can rely
    // on standing on the betting page.
    void SetUp() override {
        ASSERT_TRUE(world.enterLobby());
        enterBetting();
    }

    void enterBetting() {
        ASSERT_TRUE(enterByTile(world, "number_4d"));
        world.run(5);
        press(fourd::translate("betting"));
    }

    // Has to be called on the betting page: the first "back" leads to the lottery's home page, the
    // second to the lobby. The script must precede enterBetting(), which causes the request for
    // the start data.
    void enterAgain(std::function<void(standin::Json&)> editStart) {
        press(fourd::translate("back"));
        press(fourd::translate("back"));
        world.server.follow({.action = "init4d", .edit = std::move(editStart)});
        enterBetting();
    }

    // A failed ASSERT ends this helper, but not the test that called it. The second that follows
    // lets replies arrive and pages change.
    void press(const std::string& label) {
        ASSERT_TRUE(world.tap(label)) << label;
        world.run(1);
    }

    // Sets the texts directly, without focus or keys. The next draw is pressed only if no date is
    // chosen, because a test may come back to a page that still has one.
    void writeBet() {
        const auto& line = world.find<fourd::BetPage>()->lines().front();
        line.number->text("1234");
        line.stakes.front()->text("5");
        if (dates().empty()) press(fourd::translate("nextdraw"));
    }

    // The keys go to the stage and not to a certain field, so they land wherever the focus is. The
    // tests of typing depend on this.
    void type(const std::string& keys) {  // "\n" is the return key
        for (const char key : keys) {
            stage.pressKey(key == '\n' ? KeyPress{.key = Key::enter} : KeyPress{.text = {key}});
            world.run(0.2);
        }
    }

    std::vector<std::string> dates() const { return world.find<fourd::DrawChooser>()->dates(); }

    // Must be declared before `world`, which is constructed with it and destroyed first.
    Stage stage;
    World world{stage, "pellory", World::Media::blank};
};

// The player has left his bets to the next draw. He touches its date once this draw has closed.
TEST_F(Lottery, OffersTheDrawAfterOneThatHasClosed) {
    press(fourd::translate("nextdraw"));
    const auto closed = dates();
    ASSERT_EQ(closed.size(), 1u);
    // Noon plus eight hours is 20:00, an hour after betting on this draw has ended.
    world.stall(8 * 60 * 60);
    press(closed.front());
    // Had the touch merely taken the closed date away, no date would be left. The choice must have
    // moved on to a later draw.
    EXPECT_EQ(dates().size(), 1u);
    EXPECT_NE(dates(), closed);
}

TEST_F(Lottery, BetsOnlyOnTheDateThatThePlayerChoosesInsteadOfTheNextDraw) {
    press(fourd::translate("nextdraw"));
    const auto next = dates();
    const std::string other = "2027-01-09";
    ASSERT_EQ(next.size(), 1u);
    ASSERT_NE(next.front(), other);
    // The first date touched after "next draw" replaces it, and a further one is added: from
    // {next} to {other}, then to both.
    press(other);
    EXPECT_EQ(dates(), std::vector{other});
    press(next.front());
    EXPECT_EQ(dates().size(), 2u);
}

// By their texts, "2027-1-10" would come first.
TEST_F(Lottery, BetsOnTheNextDrawAlsoIfDaysHaveOneDigit) {
    enterAgain([](standin::Json& reply) {
        // Takes the zero out of each "-0" in the whole reply: 2027-01-06 becomes 2027-1-6, but
        // 2027-01-10 becomes 2027-1-10.
        reply = standin::Json::parse(std::regex_replace(reply.dump(), std::regex("-0"), "-"));
    });
    press(fourd::translate("nextdraw"));
    EXPECT_EQ(dates(), std::vector<std::string>{"2027-1-6"});
}

TEST_F(Lottery, BetsOnThePackageOfTheLastBetIfTheServerListsNone) {
    enterAgain([](standin::Json& reply) {
        // Without the list, the last bet's selection is the only place in the edited reply that
        // names package 2 as chosen.
        reply["initial"].erase("packages");
        reply["initial"]["dfselect"] = {{"dfpackage", 2}};
    });
    EXPECT_EQ(world.find<fourd::DrawChooser>()->package(), 2);
}

TEST_F(Lottery, TellsWhyAProviderTakesAChosenDateAway) {
    const std::string date = "2027-01-08", provider = "Clover 4D";
    // At the start both providers are chosen. This tap switches Clover 4D off, which makes a date
    // available on which it has no draw. The second tap switches it on again, and the date has to
    // go.
    press(provider);
    press(date);
    ASSERT_EQ(dates(), std::vector{date});
    press(provider);
    EXPECT_TRUE(dates().empty());
    EXPECT_TRUE(world.sees(date + "," + provider + " " + fourd::translate("no_lottery")));
}

TEST_F(Lottery, ReplacesWhatAPlayerHasTypedEarlier) {
    const auto& line = world.find<fourd::BetPage>()->lines().front();
    for (const std::string number : {"1234", "5678"}) {
        EXPECT_TRUE(stage.tap(*line.number));
        // The return key takes the focus from the number to the stake. In the second turn both
        // fields are already filled, and the new keys must replace the old text instead of
        // following it.
        type(number + "\n0,5");
        EXPECT_EQ(line.number->text(), number);
        EXPECT_EQ(line.stakes.front()->text(), "0,5");
    }
    // Moves the focus away from the stake. In the loop below the first tap then brings it back,
    // while the second finds it already there.
    EXPECT_TRUE(stage.tap(*line.number));
    // He changes his mind about the stake while the focus is still there, too.
    for (const std::string stake : {"2", "10"}) {
        EXPECT_TRUE(stage.tap(*line.stakes.front()));
        type(stake);
        EXPECT_EQ(line.stakes.front()->text(), stake);
    }
}

// He presses a digit twice, and the return key after each entry. The digit may neither get into a stake nor make him
// bet on another number.
TEST_F(Lottery, TakesAListThatIsTypedWithoutLooking) {
    const auto& lines = world.find<fourd::BetPage>()->lines();
    press(fourd::translate("nextdraw"));
    EXPECT_TRUE(stage.tap(*lines[0].number));
    type("1234\n5\n56678\n7\n");
    for (const auto& [line, number, stake] : {std::tuple{0u, "1234", "5"}, {1u, "56678", "7"}}) {
        EXPECT_EQ(lines[line].number->text(), number);
        EXPECT_EQ(lines[line].stakes.front()->text(), stake);
    }
    press(fourd::translate("placebet"));
    EXPECT_TRUE(world.sees(fourd::translate("line") + " 2: " + fourd::translate("invalid_number")));
}

// He means 1.5. If the mark that he has typed by mistake were left out, he would stake 15.
TEST_F(Lottery, TakesNoStakeThatIsNoAmount) {
    writeBet();
    TextInput& stake = *world.find<fourd::BetPage>()->lines().front().stakes.front();
    stake.text("");
    EXPECT_TRUE(stage.tap(stake));
    type("1;5");
    press(fourd::translate("placebet"));
    EXPECT_TRUE(world.sees(fourd::translate("line") + " 1: " + fourd::translate("invalid_amount")));
}

// He comes back to the message that he has too little.
TEST_F(Lottery, ShowsATopUpToAPlayerWhoComesBackFromTheBrowser) {
    writeBet();
    world.server.follow({.action = "placebet", .status = "error", .error = "insufficient_fund"});
    press(fourd::translate("placebet"));
    ASSERT_TRUE(world.sees("OK"));
    // 100'000 are 1000.00. The refused bet has cost nothing, so the balance of 2000.00 must rise
    // to 3000.00 on the screen.
    world.server.transact("mira", {"topup", 100'000, world.walletOf(world.screen())});
    device::activated();
    EXPECT_TRUE(world.runUntil([&] { return world.sees("3000.00"); }, 2));
}

// The bet may be refused later, which nobody hears then, or may have been placed already.
TEST_F(Lottery, WarnsAPlayerWhoLeavesBeforeHeKnowsWhetherHisBetWasPlaced) {
    // In the first case the reply takes nine seconds, and the three taps up to the warning take
    // about three. In the second it arrives at once, but says nothing about the ticket.
    const standin::Script cases[] = {{.action = "placebet", .delay = std::chrono::seconds(9)},
                                     {.action = "placebet", .body = R"({"status":"ok"})"}};
    for (const auto& script : cases) {
        writeBet();
        const std::string warning = fourd::translate("nottold");
        world.server.follow(script);
        press(fourd::translate("placebet"));
        // Only the reply that can't be read brings up a message, which would cover the page.
        if (script.body) press("OK");
        press(fourd::translate("back"));
        // The first "back" leads to the lottery's own home page, where the player can still learn
        // the outcome. The warning belongs to the second, which leaves the lottery.
        EXPECT_FALSE(world.sees(warning));
        press(fourd::translate("back"));
        EXPECT_TRUE(world.sees(warning));
        press("OK");
        enterBetting();
    }
}

// While a page is on its way, the button is switched off.
TEST_F(Lottery, TurnsAPageOfTheBetsWithEachTap) {
    press(fourd::translate("back"));
    world.server.follow(
        {.action = "betrecord", .times = 9, .edit = [](standin::Json& reply) { reply["game"]["totalpages"] = 9; }});
    press(fourd::translate("bethistory"));
    // Four taps lead from page 1 to page 5. The place is worked out once, so a tap reaches the
    // button whatever state it is in.
    world.tapOn(middleOf(*labelled(world, ">")), 4, 0.4);
    world.run(1);
    EXPECT_TRUE(world.sees("5 / 9"));
}

// Otherwise he would place it again.
TEST_F(Lottery, ShowsNoListFromBeforeABetWhoseResultIsLost) {
    // Opening the list now gives the client an empty one to remember. Without this the test
    // couldn't tell an old list from a new one.
    press(fourd::translate("back"));
    press(fourd::translate("bethistory"));
    EXPECT_TRUE(world.sees(fourd::translate("norecords")));
    EXPECT_TRUE(world.tapPicture(fourd::style::close.up.key));
    press(fourd::translate("betting"));
    writeBet();
    // Two replies are spoilt, because the client gives up and opens the list of bets only after
    // the second. That list is delayed by nine seconds, the time in which the old one might be
    // shown.
    world.server.follow({.action = "placebet", .times = 2, .body = R"({"status":"ok"})"});
    world.server.follow({.action = "betrecord", .times = 9, .delay = std::chrono::seconds(9)});
    for (const std::string& label : {fourd::translate("placebet"), std::string("OK"), fourd::translate("placebet")})
        press(label);
    while (world.tap("OK")) world.run(1);
    ASSERT_TRUE(world.find<fourd::BetHistoryWindow>());
    EXPECT_FALSE(world.sees(fourd::translate("norecords")));
    EXPECT_TRUE(world.runUntil([&] { return world.sees("1234"); }, 20));
}

}  // namespace
