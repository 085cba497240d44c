/*
 * Plays rounds of blackjack and domino in a World and checks the table's pace, its buttons, stray
 * taps, and replies that come late, damaged or not at all. Each test builds an AtBanker, which
 * logs in, opens the game and closes the rules, so it begins with an open table. It then orders
 * the server's replies, presses buttons through `player`, and compares what the table shows with
 * the ledger. A reply has to be ordered before the press that asks for it. Amounts are in
 * hundredths, so the usual chip of 5.00 is 500.
 */
#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/banker/DiscardPile.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "tour/banker/plays.h"

#include <gtest/gtest.h>

#include <atomic>

namespace {

using banker::ButtonAct;
using Acts = std::vector<ButtonAct>;

// The order of the members matters: the world refers to the stage and the player to the world, and
// they are destroyed in reverse.
struct AtBanker {
    Stage stage;
    World world;
    BankerPlayer player;

    explicit AtBanker(std::string_view game, std::function<void(Json&)> editInit = {},
                      std::string_view brand = "tolvane_my_kiosk")
        : world(stage, brand, World::Media::blank), player(world, game) {
        world.enterLobby();
        // The game sends its init request while it opens, so that reply must be edited before
        // enter.
        if (editInit) edit(player.spec.init, editInit);
        player.enter();
        player.startPlaying();
    }

    // Changes just the reply on its way to the client; `times` says how many replies to this
    // action are changed.
    void edit(std::string_view action, std::function<void(Json&)> change, int times = 1) {
        world.server.follow({.action = std::string(action), .times = times, .edit = std::move(change)});
    }
    // The client's requests in these seconds are lost. The client has to send them again, and they reach the server
    // after a poll that was sent later.
    void overtakeByPoll(double seconds) {
        // All addresses give way to a single one that leads nowhere, and the real ones are put
        // back after the wait.
        const auto endpoints = std::exchange(global.apiPath, {global.apiPath.front() + "/nothing"});
        world.run(seconds);
        global.apiPath = endpoints;
        // Sends the poll at once, before the client repeats what was lost; the two seconds below
        // leave time for both.
        lobbyInfo.askNow();
        world.run(2);
    }
    void dismiss() {
        // Forty seconds are enough even for a reply that is delayed by 31. If no message comes,
        // ASSERT leaves just this method, and the test goes on as failed.
        ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 40));
        world.run(0.5);
        world.tap("OK");
        world.run(0.5);
    }
    double secondsUntil(ButtonAct act) {  // seconds since the last press
        const auto start = stage.ticker().now();
        player.await(act);
        // The 0.1 is the time that press lets pass after its tap, before `start` is read.
        return 0.1 + double(stage.ticker().now() - start) / ticksPerSecond;
    }
    // Puts one chip on each box. The pieces go to the boxes first, then to the banker, then to the
    // draws: from "5S 6H 9D 9C TD" the player holds 5S and 6H, the banker 9D and 9C, and TD is
    // drawn next.
    void dealOn(const std::string& pieces, const std::vector<std::string>& boxes = {"2"}) {
        for (const std::string& box : boxes) player.place(box);
        player.deal(pieces);
    }
};

TEST(BankerTable, KeepsItsPace) {
    // `seconds` is the time from the last press until `next` is offered, written as the sum of the
    // steps that the player sees. The insurance case, for example, adds up to 7.13.
    const struct {
        const char *name, *game, *pieces;
        std::vector<std::string> boxes;
        Acts pressed;
        ButtonAct next;
        double seconds;
    } cases[] = {
        {"a second for each box and the banker",
         "casino_blackjack",
         "TS 9S 8S 7S 6S 5S",
         {"1", "3"},
         {},
         ButtonAct::hit,
         3},
        {"a split", "casino_blackjack", "8S 8D 9H 9D 2S 3S", {"2"}, {ButtonAct::split}, ButtonAct::hit, 1},
        {"a third card, then a lost hand",
         "casino_blackjack",
         "TS 2S 9H 5D 5S",
         {"2"},
         {ButtonAct::stand},
         ButtonAct::newGame,
         1.8 + 1.3},
        {"won insurance, a lost hand, the count",
         "casino_blackjack",
         "TS 9S AH KD",
         {"2"},
         {ButtonAct::insure, ButtonAct::stand},
         ButtonAct::newGame,
         1.3 + 3.5 + 1.3 + 0.5 + 0.33 + 0.2},
        {"a second to sweep each hand",
         "casino_blackjack",
         "TS 2S 9H 9D",
         {"2"},
         {ButtonAct::stand, ButtonAct::rebet},
         ButtonAct::deal,
         2},
        {"three tiles for the box and the banker", "casino_domino", "", {"2"}, {}, ButtonAct::call, 3},
        {"a fold, then the banker's tiles",
         "casino_domino",
         "",
         {"2"},
         {ButtonAct::fold},
         ButtonAct::newGame,
         1.3 + 1.8},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        AtBanker at(c.game);
        at.dealOn(c.pieces, c.boxes);
        // Each press waits for its own button, so the time is measured from the last one, or from
        // DEAL if the list is empty.
        for (const ButtonAct act : c.pressed) at.player.press(act);
        // Allows from 0.01 seconds too early to 0.15 too late: a pause of 3 seconds may last from
        // 2.99 to 3.15. The room is on the late side because requests and ticks take time as well.
        EXPECT_NEAR(at.secondsUntil(c.next), c.seconds + 0.07, 0.08);
    }
}

TEST(BankerTable, OnlyButtonsWithSomethingToDoLookAlive) {
    const struct {
        const char *game, *pieces;
        ButtonAct last;
    } games[] = {{"casino_blackjack", "TS 2S 9H 9D", ButtonAct::stand}, {"casino_domino", "", ButtonAct::fold}};
    // Both rounds are lost, by 12 against 18 or by a fold, so no winnings lie on the table when
    // the buttons are compared.
    for (const auto& [game, pieces, last] : games) {
        SCOPED_TRACE(game);
        AtBanker at(game);
        auto& player = at.player;
        const auto expect = [&](const char* when, const char* staked, const Acts& alive) {
            // The list runs from right to left, so {deal, clear} also says that DEAL is to the
            // right of CLEAR. Grey buttons don't appear in it.
            EXPECT_EQ(player.offered(), alive) << when;
            EXPECT_EQ(player.totalBets(), staked) << when;
        };
        const auto playRound = [&, pieces = pieces, last = last] {
            at.dealOn(pieces);
            player.press(last);
            player.await(ButtonAct::newGame);
        };
        expect("on the first visit", "0.00", {});
        player.place("2");
        expect("a chip", "5.00", {ButtonAct::deal, ButtonAct::clear});
        player.press(ButtonAct::clear);
        expect("CLEAR", "0.00", {});
        playRound();
        // The stake of the finished round still counts in the total until NEW GAME or REBET clears
        // the table.
        expect("a round", "5.00", {ButtonAct::rebet, ButtonAct::newGame});
        player.press(ButtonAct::newGame);
        player.awaitBets();
        expect("NEW GAME", "0.00", {});
        playRound();
        player.press(ButtonAct::rebet);
        // awaitBets accepts a table with chips too, so it serves after REBET as it does after NEW
        // GAME.
        player.awaitBets();
        expect("REBET", "5.00", {ButtonAct::deal, ButtonAct::clear});
    }
}

// Once the chips of REBET lie on the table, DEAL takes REBET's place; and after DEAL, the first decision takes the
// place of DEAL.
TEST(BankerTable, DealsForRepeatedTapsOnRebetButDecidesNothingUnseen) {
    // `decision` is the action that a stray tap on the first decision button would send.
    const struct {
        const char *game, *pieces;
        ButtonAct last;
        const char* decision;
    } cases[] = {{"casino_blackjack", "TS 2S 9H 9D", ButtonAct::stand, "playerhit"},
                 {"casino_domino", "", ButtonAct::fold, "playercall"}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        AtBanker at(c.game);
        at.dealOn(c.pieces);
        at.player.press(c.last);
        at.player.await(ButtonAct::rebet);
        at.world.run(0.8);
        // Ordered by itself because the second deal is started by a tap on the screen and not by
        // player.deal.
        at.world.server.follow({.action = std::string(at.player.spec.deal), .outcome = c.pieces});
        const Money before = at.player.balance();
        // Kept as a point, since other buttons take this place while the taps go on.
        const Point place = middleOf(at.world.find<banker::BankerBar>()->button(ButtonAct::rebet));
        while (!at.player.offers(ButtonAct::deal)) at.world.tapOn(place, 1, 0.45);
        at.world.tapOn(place, 4, 0.45);
        // Exactly one chip has been paid for: the extra taps have neither dealt twice nor added a
        // stake, which would make the difference 1000 or more.
        EXPECT_EQ(at.player.balance(), before - 500);
        while (at.player.offered().empty()) at.world.tapOn(place, 1, 0.45);
        at.world.tapOn(place, 1, 0.45);
        // No reply means that no such request has reached the server, so the tap on the new button
        // has decided nothing.
        EXPECT_TRUE(at.world.server.lastReply(c.decision).is_null());
    }
}

// The buttons of the next hand appear at once, where the finger still is.
TEST(BankerTable, IgnoresASecondTapWhenTheNextHandBegins) {
    // `act` ends the first hand, and `beneath` is the button of the second hand that then lies
    // under the finger.
    const struct {
        const char *game, *pieces;
        Acts before;
        ButtonAct act, beneath;
    } cases[] = {
        {"casino_blackjack", "TS 9S 8S 7S 6S 5S", {}, ButtonAct::stand, ButtonAct::stand},
        {"casino_domino",
         "0_5 0_3 1_1 0_4 2_2 0_2 5_6 6_6 4_6 4_5 1_2",
         {ButtonAct::call},
         ButtonAct::ready,
         ButtonAct::call},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        AtBanker at(c.game);
        // Two boxes are needed, or no other hand would follow the first.
        at.dealOn(c.pieces, {"1", "3"});
        for (const ButtonAct act : c.before) at.player.press(act);
        at.player.press(c.act);
        at.player.await(c.beneath);
        // The button is already offered but doesn't take a finger yet. After 0.4 seconds it must,
        // or the player would be kept waiting.
        EXPECT_FALSE(at.player.reaches(c.beneath));
        at.world.run(0.4);
        EXPECT_TRUE(at.player.reaches(c.beneath));
    }
}

// He taps on until he is heard, and must see his new total before he can draw on to it.
TEST(Blackjack, DrawsOneCardForRepeatedTapsOnHit) {
    AtBanker at("casino_blackjack");
    // The hand starts with 11 and the next cards are 2C, 2D and 2H, so it can't go over 21 and HIT
    // comes back after each draw.
    at.dealOn("2S 9H 3S 9D 2C 2D 2H");
    at.player.await(ButtonAct::hit);
    at.world.run(1);
    const Point place = middleOf(at.world.find<banker::BankerBar>()->button(ButtonAct::hit));
    // The first tap draws and HIT goes away; the others fall on its place until it is offered
    // again.
    do at.world.tapOn(place, 1, 0.45);
    while (!at.player.offers(ButtonAct::hit));
    at.world.tapOn(place, 1, 0.1);
    // This tap came too soon after the button's return, so it must not have drawn: HIT would be
    // gone while the next card is on its way.
    EXPECT_TRUE(at.player.offers(ButtonAct::hit));
    at.world.run(0.75);
    // Now the new total has been visible long enough, and the same tap draws again.
    at.world.tapOn(place, 1, 0.1);
    EXPECT_FALSE(at.player.offers(ButtonAct::hit));
}

// Afterwards the table shows neither the chips nor the win.
TEST(BankerTable, SettlesNothingBeneathTheRules) {
    AtBanker at("casino_blackjack");
    // Wins with 20 against 18, so there is something to settle.
    at.dealOn("TS TH 9D 9C");
    // The draw comes a second late, so that the rules already cover the table when it arrives.
    at.world.server.follow({.action = "drawblackjack", .delay = standin::Clock::Time(1'000)});
    at.player.press(ButtonAct::stand);
    gameInfo.guideDisplay();
    at.world.run(20);
    // The same call that opened the rules closes them again.
    gameInfo.guideDisplay();
    // After twenty seconds beneath the rules the stake still lies there untouched, so the settling
    // has waited for the player.
    EXPECT_EQ(at.player.lyingOn("2"), 500);
    at.player.await(ButtonAct::newGame);
    EXPECT_EQ(at.player.shown(), at.player.balance());
}

// The button that closes the rules lies over the one that buys an insurance.
TEST(Blackjack, SellsNoInsuranceForASecondTapOnTheRules) {
    AtBanker at("casino_blackjack");
    // The banker's ace makes the table offer an insurance.
    at.dealOn("8S 8D AH 7H");
    at.player.await(ButtonAct::insure);
    gameInfo.guideDisplay();
    at.world.run(0.1);
    const Texture back = assets.gameAssetsManager.texture(at.player.spec.guide.back.up.key);
    // The first tap closes the rules, and the second falls on the same point 0.2 seconds later.
    at.world.tapTwice(middleOf(*at.world.find([&](Node& node) {
        const auto* picture = dynamic_cast<Image*>(&node);
        return picture && picture->texture() == back;
    })));
    // A bought insurance would no longer be on offer.
    EXPECT_TRUE(at.player.reaches(ButtonAct::insure));
}

// INSURANCE and SPLIT lie on either side of the middle box's bet.
TEST(Blackjack, BuysNothingForATapOnTheBet) {
    AtBanker at("casino_blackjack");
    at.dealOn("8S 8D AH 7H");
    at.player.await(ButtonAct::insure);
    const Money before = at.player.balance();
    // The first two points lie on the bet and cost nothing. The last one hits INSURANCE, for half
    // the stake of 500, and shows that the others missed it narrowly; it has to come last because
    // it does buy.
    for (const auto& [x, paid] : {std::pair{465, 0}, {500, 0}, {430, 250}}) {
        at.world.run(1);
        at.world.tapOn({double(x), 590}, 1, 0.1);
        EXPECT_EQ(at.player.balance(), before - paid) << x;
    }
}

TEST(BankerTable, AcceptsRepliesWithoutFinishedHands) {
    AtBanker at("casino_domino");
    at.dealOn("", {"1", "2"});
    at.player.press(ButtonAct::fold);
    at.player.await(ButtonAct::fold);
    // Ordered between the two folds, so it changes the reply to the second one. That reply then
    // lacks the first box altogether and has an empty list of actions for the second.
    at.edit("playerfold", [](Json& reply) {
        Json& result = reply["game"]["result"];
        result.erase("player1");
        result["player2"] = {{"playeraction", Json::array()}};
    });
    at.player.press(ButtonAct::fold);
    at.player.await(ButtonAct::newGame);
    EXPECT_FALSE(at.world.sees("OK"));
}

TEST(BankerTable, RepeatsAFailedRequestInsteadOfActingTwice) {
    // Either the reply comes after 31 seconds, when the client has given up, or it holds a card
    // that doesn't exist. In both cases the server has already carried out the action.
    const struct {
        const char* name;
        standin::Script trouble;
    } cases[] = {
        {"too late", {.delay = standin::Clock::Time(31'000)}},
        {"unreadable", {.edit = [](Json& reply) { reply["game"]["result"]["playercard"]["2"][0] = "1X"; }}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        AtBanker at("casino_blackjack");
        auto& player = at.player;
        const Money before = player.balance();
        player.place("2");
        for (const auto& [act, action] :
             {std::pair{ButtonAct::deal, "dealblackjack"}, {ButtonAct::doubleDown, "playerdouble"}}) {
            // Each step needs its own copy, which is completed with the action and the cards.
            standin::Script script = c.trouble;
            script.action = action;
            script.outcome = "5S 6H 9D 9C TD";
            at.world.server.follow(script);
            player.press(act);
            at.dismiss();
            // Nothing but the failed action may be offered, since another one could contradict
            // what the server has already done.
            EXPECT_EQ(player.offered(), Acts{act});
            EXPECT_TRUE(player.mayLeave());
            player.press(act);
        }
        player.await(ButtonAct::newGame);
        // A single TD shows that the repeated request hasn't drawn a second card.
        EXPECT_EQ(player.pieces("2"), "5S 6H TD");
        // 11 and a ten make 21 against 18. The doubled stake of 1000 wins 1000, and a deal or
        // double counted twice would give another sum.
        EXPECT_EQ(player.shown(), before + 1000);
        EXPECT_EQ(player.balance(), before + 1000);
    }
}

TEST(BankerTable, TakesNewBetsAfterRepliesThatCantBeRead) {
    constexpr auto unreadable = R"({"status":"ok"})", forgotten = R"({"status":"error","error":"duplicate_entry"})";
    // `second` is the answer to the repeated request; it is as unreadable as the first unless a
    // case names another.
    const struct {
        const char *game, *pieces, *action;
        ButtonAct act, last;
        const char* second = unreadable;
    } cases[] = {
        {"casino_blackjack", "5S 6H 9D 9C", "dealblackjack", ButtonAct::deal, ButtonAct::stand},
        {"casino_blackjack", "5S 6H 9D 9C", "playerhit", ButtonAct::hit, ButtonAct::stand},
        {"casino_blackjack", "5S 6H 9D 9C", "playerstand", ButtonAct::stand, ButtonAct::stand, forgotten},
        {"casino_blackjack", "5S 6H 9D 9C", "drawblackjack", ButtonAct::stand, ButtonAct::stand},
        {"casino_domino", "", "dealdomino", ButtonAct::deal, ButtonAct::fold},
        {"casino_domino", "", "playerfold", ButtonAct::fold, ButtonAct::fold},
        {"casino_domino", "", "drawdomino", ButtonAct::fold, ButtonAct::fold},
    };
    for (const auto& [game, pieces, action, act, last, second] : cases) {
        SCOPED_TRACE(std::string(game) + " " + action);
        AtBanker at(game);
        auto& player = at.player;
        // If the deal itself is to fail, just the chip is placed here, and the loop below presses
        // DEAL.
        act == ButtonAct::deal ? player.place("2") : at.dealOn(pieces);
        // The two answers are used up in turn, by the request and by its repetition.
        for (const char* answer : {unreadable, second}) at.world.server.follow({.action = action, .body = answer});
        for (int asked = 0; asked < 2; ++asked) {
            // The client itself repeats the request for a draw, so no button is offered for that.
            if (asked == 0 || player.offers(act)) player.press(act);
            at.dismiss();
        }
        // After the second failure the table must give the round up and open for bets instead of
        // asking for ever.
        player.awaitBets();
        EXPECT_TRUE(at.world.runUntil([&] { return player.shown() == player.balance(); }, 10));
        // A whole round without trouble shows that nothing of the broken one is left behind.
        at.dealOn(pieces);
        for (const ButtonAct next : {last, ButtonAct::newGame}) player.press(next);
        player.awaitBets();
        EXPECT_EQ(player.shown(), player.balance());
    }
}

// The client asks for the balance with an "init" request, which would end an open round. Here the connection breaks
// again and again until the next hand is dealt.
TEST(BankerTable, KeepsAHandThatIsDealtBeforeTheBalanceIsKnown) {
    AtBanker at("casino_blackjack");
    lobbyInfo.needUpdateLobby = false;  // the lobby's polls would use up the broken connections
    auto& server = at.world.server;
    server.follow({.action = "dealblackjack", .outcome = "5S 6H 9D 9C"});  // a hand that loses
    at.player.place("2");
    // The first deal and its repetition both get an unreadable reply. After the second, the next
    // four requests are cut off as well.
    for (const int broken : {0, 4}) {
        at.edit("dealblackjack", [&server, broken](Json& reply) {
            reply = {{"status", "ok"}};
            // Ordered from within the reply, so the broken connections hit what the client sends
            // after this deal and not the deal itself.
            if (broken > 0) server.follow({.times = broken, .drop = standin::Drop::unread});
        });
        at.player.press(ButtonAct::deal);
        at.dismiss();
    }
    at.player.awaitBets();
    at.dealOn("5S 6H 9D 9C 2S");
    at.player.await(ButtonAct::hit);
    EXPECT_EQ(at.player.shown(), at.player.balance());
    // Gives a late init request time to go out, which would end the hand on the server.
    at.world.run(10);
    at.player.press(ButtonAct::hit);
    at.player.await(ButtonAct::hit);
    // The hand could still draw its third card, so no such request has come between.
    EXPECT_EQ(at.player.pieces("2"), "5S 6H 2S");
}

// A win is paid by the "init" request that ends a hand whose deal can never be read, or by a draw that was refused at
// first.
TEST(BankerTable, ShowsAWinThoughAnOlderBalanceArrivesLater) {
    // In both cases the win is booked by a request that was lost at first and reaches the server
    // after the poll. The poll's older balance must not replace the newer one.
    for (const bool dealt : {false, true}) {
        SCOPED_TRACE(dealt ? "a draw" : "an init");
        AtBanker at("casino_blackjack");
        if (dealt) {
            at.dealOn("TS TH 9D 9C");
            // The refusal makes the client ask for the draw again, and overtakeByPoll delays that
            // second attempt.
            at.world.server.follow({.action = "drawblackjack", .status = "error", .error = "unexpected_error"});
            at.player.press(ButtonAct::stand);
            at.overtakeByPoll(2.1);
        } else {
            at.world.server.follow({.action = "dealblackjack", .outcome = "TS TH 9D 9C"});
            // Spoils the replies to the deal and to its repetition, so the client has to fall back
            // on init.
            at.edit(
                "dealblackjack",
                [](Json& reply) {
                    reply = {{"status", "ok"}};
                },
                2);
            at.player.place("2");
            at.player.press(ButtonAct::deal);
            at.dismiss();
            // player.press would let time pass while the addresses are still good. With a bare tap
            // and one tick the deal goes out, but the init request that follows it is lost.
            at.stage.tap(at.world.find<banker::BankerBar>()->button(ButtonAct::deal));
            at.stage.tick();
            at.overtakeByPoll(0.1);
        }
        EXPECT_EQ(global.credit, at.player.balance());
    }
}

TEST(BankerTable, ShowsTheServersBalanceAfterADamagedDraw) {
    // `message` says whether the client reports the damage, so that the test knows if there is an
    // OK to tap.
    const struct {
        const char* name;
        std::function<void(Json&)> edit;
        bool message;
    } cases[] = {
        {"a win that no hand returns", [](Json& reply) { reply["game"]["result"]["result"]["2"] = "void"; }, false},
        {"no hole card", [](Json& reply) { reply["game"]["result"]["bankercard"] = {"9D"}; }, true},
        {"no balance", [](Json& reply) { reply.erase("user"); }, true},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        AtBanker at("casino_blackjack");
        const Money before = at.player.balance();
        // The edit spoils what the client reads, but not the ledger, where 20 against 18 has
        // already won 500. The header must reach that sum in all three cases.
        at.edit("drawblackjack", c.edit);
        at.dealOn("TS TH 9D 9C");
        at.player.press(ButtonAct::stand);
        if (c.message) at.dismiss();
        at.player.await(ButtonAct::newGame);
        EXPECT_FALSE(at.world.sees("OK"));
        EXPECT_EQ(at.player.shown(), before + 500);
    }
}

TEST(BankerTable, TakesTheFirstChipForAStakeThatTheTrayLacks) {
    // The server names a default stake of 1000.00. The tray has no such chip, so its first one,
    // worth 1.00, is used.
    AtBanker at("casino_domino", [](Json& reply) { reply["game"]["dfstake"] = 100'000; });
    at.player.place("1");
    EXPECT_EQ(at.player.totalBets(), "1.00");
}

TEST(BankerTable, FollowsTheLobbysPollsWheneverThePlayerDecides) {
    AtBanker at("casino_blackjack");
    at.world.server.transact("mira", {"topup", 7'000});
    // Twenty seconds are long enough for a poll to bring the new balance.
    at.world.run(20);
    EXPECT_EQ(at.player.shown(), at.player.balance());
    at.dismiss();
    at.player.place("2");
    at.world.server.transact("mira", {"topup", 7'000});
    at.world.run(20);
    // The chip is already taken off the balance in the header, but the server isn't asked for it
    // before DEAL.
    EXPECT_EQ(at.player.shown(), at.player.balance() - 500);
    at.dismiss();
    at.player.press(ButtonAct::clear);
    EXPECT_EQ(at.player.shown(), at.player.balance());
    at.player.place("2");

    at.player.deal("TS 2S 9H 9D");  // a hand that loses
    at.player.await(ButtonAct::stand);
    at.world.server.transact("mira", {"topup", 7'000});
    at.world.run(20);
    // During a hand the stake has been paid on the server too, so both sums are equal again.
    EXPECT_EQ(at.player.shown(), at.player.balance());
    at.dismiss();
    at.player.press(ButtonAct::stand);
    at.player.await(ButtonAct::newGame);
    EXPECT_EQ(at.player.shown(), at.player.balance());
    at.world.server.transact("mira", {"topup", 7'000});
    at.world.run(20);
    EXPECT_EQ(at.player.shown(), at.player.balance());
}

// The server calls nobody out of a hand. But a player may have dealt one before the call reaches him.
TEST(BankerTable, StaysOpenWhenACallToATreasureBoxComesDuringTheDeal) {
    using namespace std::chrono_literals;
    for (const auto late : {0ms, 300ms}) {  // the call reaches the player before his tiles do, or after
        SCOPED_TRACE(late.count());
        // Declared before the world, whose server keeps a reference to it. It is atomic because
        // the server may set it on another thread than the one that waits for it.
        std::atomic<bool> called = false;
        AtBanker at("casino_domino", {}, "pellory");
        at.player.place("2");
        at.world.server.improvise([&called, late](const standin::Call& call) {
            // exchange gives back the old value, so the first such request gets the call to the
            // treasure box and later ones a plain reply. Other actions don't touch the flag.
            if (call.action != "mgamemeta" || called.exchange(true)) return standin::Script{};
            return standin::Script{.outcome = "treasurebox", .delay = late};
        });
        ASSERT_TRUE(at.world.runUntil([&] { return called.load(); }, 20));
        // Pressed as soon as the server has been asked, so the deal and the call are under way
        // together.
        at.player.press(ButtonAct::deal);
        at.world.run(5);
        EXPECT_EQ(at.world.screen(), "casino_domino");
        at.world.server.improvise({});
    }
}

TEST(BankerTable, ShowsNoItemWithoutAWin) {
    AtBanker at("casino_domino");
    // Ordered before the fold because the draw follows it without another press.
    at.world.server.follow({.action = "drawdomino", .outcome = "item"});
    at.dealOn("");
    at.player.press(ButtonAct::fold);
    at.player.await(ButtonAct::newGame);
    EXPECT_FALSE(at.world.find<jackpotprizeAnimation>());
}

TEST(Blackjack, OffersWhatTheServerAllowsAndThePlayerCanPay) {
    AtBanker at("casino_blackjack");
    auto& player = at.player;
    // Each booking brings a message that would cover the table, so it is dismissed at once.
    const auto move = [&](const char* type, Money amount) {
        at.world.server.transact("mira", {type, amount});
        at.dismiss();
    };
    // Leaves 1200. After the stake of 500 there are 700, enough for a split or a double for 500 or
    // an insurance for 250.
    move("withdrawal", player.balance() - 1'200);
    at.dealOn("8S 8D AH 7H 8C 8H");
    player.await(ButtonAct::hit);
    EXPECT_EQ(player.offered(),
              (Acts{ButtonAct::hit, ButtonAct::stand, ButtonAct::doubleDown, ButtonAct::split, ButtonAct::insure}));

    // The hand gets another 8 after the split, and this reply even allows it to be split again, so
    // the client itself has to withhold the button.
    at.edit("playersplit", [](Json& reply) { reply["game"]["result"]["playeraction"]["2"]["playersplit"] = 1; });
    player.press(ButtonAct::split);
    player.await(ButtonAct::hit);
    EXPECT_EQ(player.offered(), (Acts{ButtonAct::hit, ButtonAct::stand, ButtonAct::doubleDown}))
        << "there is no box for a second split";
    // The split has left 200, too little for a double of 500: a message comes and the total stays
    // at 10.00.
    player.press(ButtonAct::doubleDown);
    EXPECT_EQ(player.totalBets(), "10.00");
    at.dismiss();

    // 200 and 400 make 600, which pays for the double and leaves the 100 checked below.
    move("topup", 400);
    player.press(ButtonAct::doubleDown);
    player.await(ButtonAct::hit);
    EXPECT_EQ(player.totalBets(), "15.00");
    EXPECT_EQ(player.shown(), 100);
}

TEST(Blackjack, ClearsTheDiscardsAfterAHundredCards) {
    AtBanker at("casino_blackjack");
    // Found once and used in all rounds, so the table has to keep the same pile from round to
    // round.
    const auto& pile = *at.world.find<banker::DiscardPile>();
    for (std::size_t round = 1; round <= 26; ++round) {
        at.dealOn("TS 2S 9H 9D");
        at.player.press(ButtonAct::stand);
        at.player.press(ButtonAct::newGame);
        at.player.awaitBets();
        at.world.run(0.1);
        // Each round leaves four cards, since the banker stands on 18. The pile holds 100 after 25
        // rounds and must be empty after the next.
        ASSERT_EQ(pile.children().size(), round <= 25 ? 4 * round : 0);
    }
}

TEST(Domino, ReservesMoneyForItsCalls) {
    // The second chip alone would cost just 500 of the 2499 left. It is still refused, because the
    // money for the calls of both boxes has to remain.
    AtBanker at("casino_domino", [](Json& reply) { reply["user"]["pointa"] = 2'999; });
    at.player.place("1");
    at.player.place("3");
    EXPECT_EQ(at.player.totalBets(), "5.00");
}

TEST(Domino, AnnouncesNoBonusForTwoNines) {
    // A pair counts the last digit of its dots. In the first case 3_6 and the fourth tile, 5_5,
    // make 19, so both pairs are nines; in the second 2_6 and 5_5 make 18, and the pairs are 9 and
    // 8.
    for (const auto& [tiles, banner] :
         {std::pair{"4_5 0_0 3_6 2_6 4_6 4_4 1_1 5_5", ""}, {"4_5 0_0 2_6 3_6 4_6 4_4 1_1 5_5", "bonus_big"}}) {
        SCOPED_TRACE(tiles);
        AtBanker at("casino_domino");
        // The server's reply names the bonus in both cases, so the client must decide by the tiles
        // whether to show it.
        at.edit("playercall", [](Json& reply) { reply["game"]["result"]["player2"]["bonuswin"] = "big"; });
        at.dealOn(tiles);
        at.player.press(ButtonAct::call);
        at.player.await(ButtonAct::ready);
        EXPECT_EQ(at.player.pictures("2", {"bonus_big"}), banner);
    }
}

TEST(Domino, FoldsNotForAFingerThatGoesOnToATile) {
    AtBanker at("casino_domino");
    at.dealOn("", {"1"});
    at.player.await(ButtonAct::fold);
    const Point fold = middleOf(at.world.find<banker::BankerBar>()->button(ButtonAct::fold));
    at.stage.press(fold);
    at.world.run(0.1);
    // Slides off the button, up to where the tiles lie, before the finger is lifted.
    at.stage.move({fold.x + 25, fold.y - 90});
    at.world.run(0.1);
    at.stage.release();
    at.world.run(1);
    // FOLD is still on offer, so pressing without letting go on the button has sent nothing.
    EXPECT_TRUE(at.player.offers(ButtonAct::fold));
}

TEST(Domino, SendsTheTilesAsTheyLayWhenTheButtonWasPressed) {
    AtBanker at("casino_domino");
    auto& player = at.player;
    at.dealOn("4_5 0_0 0_1 2_6 4_6 4_4 1_1 5_5");
    player.press(ButtonAct::call);
    player.await(ButtonAct::ready);
    // While the first finger holds the tile halfway, a second one taps the button. The tile is
    // dropped on place 3 after that.
    player.drag("2", 0, 3, [&] {
        at.stage.press({800.5, 570.5}, 1);
        at.stage.release(1);
        at.world.run(0.1);
    });
    player.await(ButtonAct::newGame);
    // The order from before the drag counts: 4_5 0_0 makes 9, and 0_1 5_5 makes 11, which counts
    // as 1. With the first tile moved to the end, the hand wouldn't win.
    EXPECT_EQ(player.pieces("2"), "4_5 0_0 0_1 5_5");
    EXPECT_EQ(player.pictures("2", {"box_win", "box_lose"}), "box_win");
}

}  // namespace
