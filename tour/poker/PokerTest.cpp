/*
 * Plays hands of the two poker games against a scripted server and checks what early, late,
 * repeated or displaced taps do, and which balance the player is shown. Each test builds its own
 * AtPoker, which enters the game, and usually fixes the cards with deal() before press() and
 * await() lead it from button to button. Tests about the finger tap a fixed point through the
 * world instead, because the timing of the tap is what they judge. Between the steps run() and
 * runUntil() let the game's time pass.
 */
#include "client/widget/jackpotAnimation.h"
#include "client/widget/messages.h"
#include "tour/poker/PokerPlayer.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

namespace {

using poker::ButtonAct;

struct AtPoker {
    explicit AtPoker(const std::string& game)
        : world(stage, brandListing(game), World::Media::blank), player(world, game) {
        world.enterLobby();
        player.enter();
    }
    // The point is fixed when it is asked for. A test that keeps it goes on tapping there after
    // another button has taken the place.
    Point place(ButtonAct act) { return middleOf(player.bar().button(act)); }

    // The order matters: world is built from stage, and player from world.
    Stage stage;
    World world;
    PokerPlayer player;
};

// Five cards are dealt first, and later ones replace those not held, so both halves of the second
// string have to be worthless. With seven cards only the first seven count, and they hold no pair
// either.
constexpr const char *straight = "5S 6H 7D 8C 9S KH 2D", *nothing = "2S 4H 7D 9C JS KH 3D 5C 8H TD";

// The buttons of a hand share two places, and change at once.
TEST(Poker, IgnoresASecondTapWhenTheButtonChanges) {
    const struct {
        const char* name;
        const char *game, *cards;
        std::vector<ButtonAct> before;
        // The first tap is meant for act. Then beneath has to be on offer, which it wouldn't be if
        // the second tap had reached it.
        ButtonAct act, beneath;
    } cases[] = {
        {"NEXT, then the next DEAL", "poker_tangkas", nothing, {ButtonAct::draw}, ButtonAct::next, ButtonAct::deal},
        {"the same", "poker_bellorvan", nothing, {ButtonAct::draw}, ButtonAct::next, ButtonAct::deal},
        {"DOUBLE, then SMALL",
         "poker_tangkas",
         straight,
         {ButtonAct::deal, ButtonAct::draw},
         ButtonAct::doubleUp,
         ButtonAct::small},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        AtPoker at(c.game);
        at.player.deal(c.cards);
        for (const ButtonAct act : c.before) at.player.press(act);
        at.player.await(c.act);
        at.world.tapTwice(at.place(c.act));
        at.world.run(0.5);
        EXPECT_FALSE(at.player.offers(c.act));
        EXPECT_TRUE(at.player.offers(c.beneath));
    }
}

TEST(Poker, HearsAButtonWhereverTheFingerIsLifted) {
    AtPoker at("poker_tangkas");
    const Point deal = at.place(ButtonAct::deal);
    at.stage.press(deal);
    at.world.run(0.05);
    // The finger leaves the button before it is lifted, so the tap has to count for the place
    // where it began.
    at.stage.move({deal.x, deal.y - 100});
    at.world.run(0.05);
    at.stage.release();
    EXPECT_TRUE(at.world.runUntil([&] { return at.player.offers(ButtonAct::draw); }, 5));
}

TEST(Poker, DealsNoHandForRepeatedTapsOnNext) {
    for (const double pause : {0.3, 0.5, 0.7}) {
        SCOPED_TRACE(pause);
        AtPoker at("poker_bellorvan");
        at.player.deal(nothing);
        at.player.press(ButtonAct::draw);
        at.player.await(ButtonAct::next);
        const Point finger = at.place(ButtonAct::next);
        // Taps three times with a pause of 0.3, twice with 0.5 and once with 0.7.
        for (double time = 0; time < 0.7; time += pause) at.world.tapOn(finger, 1, pause);
        EXPECT_TRUE(at.player.offers(ButtonAct::deal));
    }
}

TEST(Poker, PaysNoBonusBeneathAMessage) {
    AtPoker at("poker_tangkas");
    at.player.deal("AS AH AD KC KS 2D 3C");
    at.player.press(ButtonAct::draw);
    // The message is put up before the bonus can begin. Twenty seconds would be enough to pay it
    // out of sight, so it must still be to come once OK is tapped.
    showMessage("", "");
    at.world.run(20);
    EXPECT_TRUE(at.world.tap("OK"));
    EXPECT_TRUE(at.world.runUntil([&] { return at.world.find<jackpotAnimation>(); }, 5));
}

// A hand waits for the player as long as he likes, and meanwhile he may want to leave, or to read rules.
TEST(Poker, ShowsWhichButtonsOfTheHeaderDoNothing) {
    AtPoker at("poker_bellorvan");
    // The tone belongs to the icon's parent, not to the icon itself. A saturation below zero means
    // grey.
    const auto grey = [&](const char* key) {
        return at.world.shows(key, [](const Node& icon) { return icon.parent()->tone().saturation < 0; });
    };
    EXPECT_TRUE(grey("btn_help"));
    EXPECT_FALSE(grey("btn_back"));
    at.player.deal(nothing);
    at.player.await(ButtonAct::draw);
    EXPECT_TRUE(grey("btn_back"));
    at.player.press(ButtonAct::draw);
    at.player.await(ButtonAct::next);
    EXPECT_FALSE(grey("btn_back"));
}

// DEAL takes NEXT's place, and stays grey while it would ignore the player's finger.
TEST(Poker, HearsTheFirstTapAfterDealHasLit) {
    for (const char* game : {"poker_bellorvan", "poker_tangkas"}) {
        SCOPED_TRACE(game);
        AtPoker at(game);
        at.player.deal(nothing);
        at.player.press(ButtonAct::draw);
        at.player.await(ButtonAct::next);
        at.world.run(1);
        // No pause follows this tap, so that the 0.35 seconds below count from the moment DEAL
        // lights up.
        at.world.tapOn(at.place(ButtonAct::next), 1, 0);
        at.player.await(ButtonAct::deal);
        at.world.run(0.35);
        at.world.tapOn(at.place(ButtonAct::deal), 1, 0.1);
        EXPECT_FALSE(at.player.offers(ButtonAct::deal));
    }
}

// DRAW appears where DEAL was, and ignores a finger that has stayed there.
TEST(Poker, DrawsAtOnceAfterATapOnACard) {
    // Without a card the finger has stayed where it tapped DEAL, so the tap on DRAW is ignored and
    // DRAW remains on offer. Touching a card in between takes the finger away, and then the same
    // tap draws.
    for (const bool card : {false, true}) {
        SCOPED_TRACE(card);
        AtPoker at("poker_bellorvan");
        at.world.tapOn(at.place(ButtonAct::deal), 1, 1);
        if (card) at.player.touchCard(1);
        at.player.await(ButtonAct::draw);
        at.world.tapOn(at.place(ButtonAct::draw), 1, 0.1);
        EXPECT_EQ(at.player.offers(ButtonAct::draw), !card);
    }
}

// The header still hides that win.
TEST(Poker, ShowsWhatIsLeftToAPlayerWhoHasMovedOutEvenSomeOfHisWin) {
    AtPoker at("poker_tangkas");
    at.player.deal(straight);
    at.player.await(ButtonAct::draw);
    at.player.press(ButtonAct::draw);
    at.player.await(ButtonAct::doubleUp);
    // balance() already holds the win. With a hidden win of 200, a header that merely subtracted
    // it would now show 10 - 200 = -190.
    at.world.server.transact("mira", {"withdrawal", at.player.balance() - 10, at.world.walletOf("poker_tangkas")});
    ASSERT_TRUE(at.world.runUntil([&] { return at.world.sees("OK"); }, 20));
    EXPECT_EQ(at.player.shown(), 10);
}

// He has topped up because he lacked the money for another deal. The balance also holds a win that isn't counted yet.
TEST(Poker, ShowsATopUpWheneverThePlayerDecides) {
    AtPoker at("poker_tangkas");
    // The parameter is the part of the balance that the header leaves out at that moment: the win
    // while DOUBLE is on offer, otherwise nothing.
    const auto topUp = [&](Money uncounted) {
        at.world.server.transact("mira", {"topup", 5000, at.world.walletOf("poker_tangkas")});
        ASSERT_TRUE(at.world.runUntil([&] { return at.world.sees("OK"); }, 20));
        at.world.run(0.5);
        EXPECT_TRUE(at.world.tap("OK"));
        EXPECT_EQ(at.player.shown(), at.player.balance() - uncounted);
    };
    at.player.deal(straight);
    at.player.await(ButtonAct::draw);
    topUp(0);
    at.player.press(ButtonAct::draw);
    at.player.await(ButtonAct::doubleUp);
    topUp(amountIn(at.player.win()));
    at.player.press(ButtonAct::doubleUp);
    at.player.await(ButtonAct::big);
    // The win is staked by now and no longer part of the balance, so the header has nothing to
    // leave out.
    topUp(0);
}

// No picture announces it: the player sees it only in his balance, and not before he has seen his cards.
TEST(Poker, HidesAJackpotInMoneyUntilTheHandIsOver) {
    AtPoker at("poker_tangkas");
    at.player.deal(straight);
    at.player.await(ButtonAct::draw);
    const Money before = at.player.shown();
    at.world.server.follow(
        {.action = "drawtangkas", .edit = [](Json& reply) {
             // Moves the whole win into the jackpot: the exchange leaves a hand that has won 0,
             // which therefore ends with NEXT instead of DOUBLE.
             reply["jackpot"] = {{"awards", 1}, {"amount", std::exchange(reply["game"]["result"]["winamt"], 0)}};
         }});
    at.player.press(ButtonAct::draw);
    // Looks at the header every tenth of a second, since a jackpot shown only for a moment would
    // already give it away.
    for (; !at.player.offers(ButtonAct::next); at.world.run(0.1)) ASSERT_EQ(at.player.shown(), before);
    at.player.press(ButtonAct::next);
    at.player.await(ButtonAct::deal);
    EXPECT_GT(at.player.shown(), before);
    EXPECT_EQ(at.player.shown(), at.player.balance());
}

// He touches the ace that he wants to hold, just as the server's suggestion holds it.
TEST(Poker, HoldsASuggestedCardThatThePlayerTouchesBeforeHeHasSeenTheSuggestion) {
    AtPoker at("poker_bellorvan");
    at.player.deal("AS AD 3H 7C 9S");
    // One digit for each card, 1 for a held one: the server suggests keeping both aces.
    ASSERT_TRUE(at.world.runUntil([&] { return at.player.marked() == "11000"; }, 10));
    at.world.run(0.1);
    at.player.touchCard(0);
    EXPECT_EQ(at.player.marked(), "11000");
    // By now the player can have seen the suggestion, so a touch means what it says and releases
    // the second ace.
    at.world.run(0.3);
    at.player.touchCard(1);
    EXPECT_EQ(at.player.marked(), "10000");
}

// DOUBLE appears in DRAW's place while the player waits for his cards.
TEST(Poker, StakesNoWinForATapMeantForDraw) {
    AtPoker at("poker_tangkas");
    const Point finger = at.place(ButtonAct::draw);
    const auto tap = [&](double seconds) {
        at.world.run(seconds);
        at.world.tapOn(finger, 1, 0.1);
    };
    at.player.deal(straight);
    at.player.press(ButtonAct::deal);
    at.player.await(ButtonAct::draw);
    tap(0);
    at.player.await(ButtonAct::doubleUp);
    // These taps follow one another too quickly to be meant for DOUBLE. Only the one after a rest
    // of 0.8 seconds stakes the win.
    for (int taps = 0; taps < 3; ++taps) tap(0.1);
    EXPECT_TRUE(at.player.offers(ButtonAct::doubleUp));
    tap(0.8);
    EXPECT_FALSE(at.player.offers(ButtonAct::doubleUp));
}

// BACK works only after a failed request.
TEST(Poker, ShowsThePlayerInTheLobbyWhatHeHeldWhenHeLeftADoubleUp) {
    for (const auto& [failing, pressed] :
         {std::pair{"initbonus", ButtonAct::doubleUp}, {"playbonus", ButtonAct::big}}) {
        SCOPED_TRACE(failing);
        AtPoker at("poker_tangkas");
        at.player.deal(straight);
        at.player.press(ButtonAct::draw);
        at.player.await(ButtonAct::doubleUp);
        // Both amounts are read before DOUBLE is pressed, because the balance loses the win while
        // it is staked.
        const Money withWin = at.player.balance(), win = amountIn(at.player.win());
        at.world.server.follow({.action = failing, .outcome = "win", .delay = std::chrono::seconds(35)});
        at.player.press(ButtonAct::doubleUp);
        if (pressed != ButtonAct::doubleUp) at.player.press(pressed);
        ASSERT_TRUE(at.world.runUntil([&] { return at.world.sees("OK"); }, 35));
        at.world.run(0.5);
        EXPECT_TRUE(at.world.tap("OK"));
        EXPECT_TRUE(at.world.tapPicture("btn_back"));
        at.world.run(1);
        EXPECT_EQ(at.world.screen(), "lobby_tolvane");
        // A failed start of the double-up leaves the win as it was. A failed BIG has been won on
        // the server all the same: with a win of 200 the lobby shows 200 more than withWin.
        EXPECT_EQ(at.world.balanceShown(), at.world.written(withWin + (pressed == ButtonAct::big ? win : 0)));
    }
}

}  // namespace
