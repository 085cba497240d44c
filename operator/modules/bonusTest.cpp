/*
 * Plays the double-up through requests and checks when the stake comes back, what each guess pays
 * and whether the chances fit the pay. `Doubler` wins at a slot and stakes that win at once; its
 * `step` takes the ids from the latest reply, since a reply can bring a new `bonusid`. To test
 * amounts, a win is ordered from the server; to test chances, the server draws freely and the wins
 * are compared with those of a fair game.
 */
#include "operator/testing/CallerForTest.h"
#include "records/slots/SlotSpec.h"

#include <gtest/gtest.h>
#include <algorithm>

namespace standin {
namespace {
// A player who has won at a slot and can stake the win again.
struct Doubler {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    const std::string game;
    Json latest;
    // Taken before `initbonus` moves the win to the house, so the balance is back at this value
    // once an unplayed stake is returned.
    Money balanceAfterWin = 0;

    explicit Doubler(std::string id) : game(std::move(id)) {
        caller.logIn();
        win();
    }

    void win() {
        server.follow({.action = "drawslot", .outcome = "win"});
        const int lines = slots::find(game)->lines.count;  // some games need bets on all lines
        latest = caller.call("slot", "drawslot",
                             {{"gameid", game}, {"betline", lines}, {"betstake", 20}, {"bettotal", 20 * lines}});
        balanceAfterWin = balance();
        step("initbonus");
    }

    // Without an argument the response is sent as null, which is what a double-up with nothing to
    // guess accepts.
    Json step(const char* action, const Json& response = {}) {
        const Json& ids = latest.at("game");
        const Json reply = caller.call(
            "bonus", action,
            {{"gameid", game}, {"matchid", ids.at("matchid")}, {"bonusid", ids.at("bonusid")}, {"response", response}});
        // A refusal has no `game`, so the ids of the last good reply stay in use after it.
        if (reply.contains("game")) latest = reply;
        return reply;
    }
    void start(const char* module, const char* action, const char* id) {
        caller.call(module, action, {{"gameid", id}, {"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    Money balance() const { return server.ledger().balance("player mira"); }
};

TEST(DoubleUp, PaysTheWinWhenThePlayerLeaves) {
    const struct {
        const char* name;
        void (*then)(Doubler&);
        bool paid;
    } cases[] = {
        {"he logs in again", [](Doubler& he) { he.caller.logIn(); }, true},
        {"he opens another slot", [](Doubler& he) { he.start("slot", "initslot", "slot_lissoma"); }, true},
        {"he sits down at a table", [](Doubler& he) { he.start("roulette", "initroulette", "roulette_36"); }, true},
        {"the lobby polls beneath the game", [](Doubler& he) { he.start("lobby", "mlobby", ""); }, false},
        {"he asks for a new deal", [](Doubler& he) { he.step("initbonus"); }, false},
    };
    for (const auto& c : cases) {
        Doubler he("slot_velmoriad");
        c.then(he);
        // No guess was made, so collecting returns exactly the staked win. While the double-up is
        // open, that amount is missing from the balance, and a repeated `initbonus` doesn't take
        // it again.
        EXPECT_EQ(he.balance() == he.balanceAfterWin, c.paid) << c.name;
    }
}

TEST(DoubleUp, PaysEachListedChoiceAndRefusesOthers) {
    // The suits that win for each response. "X" has none, so the check of the suit would fail if a
    // table did list it.
    const std::map<std::string, std::string> rightSuits{{"R", "HD"}, {"B", "SC"}, {"H", "H"}, {"S", "S"}, {"X", ""}};
    for (const slots::SlotSpec* spec : slots::all()) {
        const auto* table = spec->doubleUp.guess();
        // A guess of a side is answered with a `value` instead of a `card`.
        if (!table || table->guessesSide()) continue;
        Doubler he{std::string(spec->id)};
        for (const auto& [response, suits] : rightSuits) {
            SCOPED_TRACE(he.game + " " + response);
            const auto choice = std::ranges::find(table->choices, response, &slots::GuessPanelSpec::Choice::response);
            if (choice == table->choices.end()) {
                EXPECT_EQ(he.step("playbonus", response).at("error"), "invalid_params");
                continue;
            }
            // What the previous response won is still held, so the stake grows from one response
            // to the next and has to be read anew.
            const Money held = he.step("initbonus").at("game").at("bettotal");
            he.server.follow({.action = "playbonus", .outcome = "win"});
            const Json result = he.step("playbonus", response).at("game").at("result");
            EXPECT_EQ(result.at("winamt"), held * choice->factor);
            EXPECT_NE(suits.find(result.at("card").get<std::string>()[1]), suits.npos);
        }
    }
}

TEST(DoubleUp, CoinTossesAreFairAndEndAfterSixWins) {
    constexpr int factors[] = {2, 4, 6, 8, 10, 12}, tries = 400;
    Doubler he("slot_palvorin");
    Money held = he.latest.at("game").at("bettotal");
    for (const int factor : factors) {
        // Changes sides with each toss: 2, 6 and 10 give "T", while 4, 8 and 12 give "H".
        const char* side = factor % 4 ? "T" : "H";
        he.server.follow({.action = "playbonus", .outcome = "win"});
        const Json game = he.step("playbonus", side).at("game");
        EXPECT_EQ(game.at("result").at("winamt"), held *= factor);
        EXPECT_EQ(game.at("result").at("value"), side);
        EXPECT_EQ(game.at("lastresult").at(0), side);
    }
    // Six guesses have been won, multiplying the first stake by 2 * 4 * 6 * 8 * 10 * 12 = 46080.
    EXPECT_EQ(he.step("playbonus", "T").at("error"), "maxbet_exceeded");

    int won = 0;  // how many second tosses, which pay four times the stake, are won
    for (int i = 0; i < tries; ++i) {
        he.win();
        // The first toss must be won, or there would be no second one to count.
        he.server.follow({.action = "playbonus", .outcome = "win"});
        he.step("playbonus", "T");
        const Json result = he.step("playbonus", "H").at("game").at("result");
        EXPECT_EQ(result.at("value") == "H", result.at("winamt") > 0);
        won += result.at("winamt") > 0;
    }
    // One in four of 400 is 100. The standard deviation is about 8.7, so 25 allows for nearly
    // three of them.
    EXPECT_NEAR(won, tries / 4, 25);
}

TEST(DoubleUp, ASidesChanceFitsItsPay) {
    constexpr int tries = 200;
    for (const auto& [side, factor] : {std::pair{"B", 2}, {"T", 8}}) {
        Doubler he("slot_brennark");
        int won = 0;
        // A new win before each guess keeps the stake from multiplying over the tries.
        for (int i = 0; i < tries; ++i, he.win()) {
            const Money held = he.latest.at("game").at("bettotal");
            const Json result = he.step("playbonus", side).at("game").at("result");
            ASSERT_EQ(result.at("winamt"), result.at("value") == side ? factor * held : 0);
            won += result.at("value") == side;
        }
        // Of 200 guesses, about 100 are right for "B" and 25 for "T".
        EXPECT_NEAR(won, tries / factor, 20) << side;
    }
}

TEST(DoubleUp, DrawsAFairMultiplierWithoutAGuess) {
    constexpr int tries = 600;
    Doubler he("slot_tavrenic");
    EXPECT_EQ(he.step("playbonus", "R").at("error"), "invalid_params");
    int won = 0;
    for (int i = 0; i < tries; ++i, he.win()) {
        const Json ids = he.latest.at("game");
        const Json game = he.step("playbonus").at("game");
        const int multiplier = game.at("result").at("multiplier");
        ASSERT_TRUE(multiplier == 0 || (multiplier >= 2 && multiplier <= 5));
        ASSERT_EQ(game.at("result").at("winamt"), ids.at("bettotal").get<Money>() * multiplier);
        ASSERT_EQ(game.at("bonusid"), ids.at("bonusid"));
        won += multiplier;
    }
    // A prize of 5 won once in 5 draws averages 1, and so does a prize of 2 won once in 2. The
    // mean is therefore 1, whichever prizes are drawn.
    EXPECT_NEAR(double(won) / tries, 1, 0.25);
}

TEST(DoubleUp, LadderCardsFitTheGuessesAtFairChances) {
    const auto rankOf = [](const Json& card) {
        return std::string_view("23456789TJQKA").find(card.get<std::string>()[0]);
    };
    Doubler he("slot_rasventh");
    int second = 0, secondWon = 0;  // how many second guesses there are, and are won
    for (int i = 0; i < 400; ++i, he.win()) {
        Json open = he.latest.at("game").at("card");
        Money held = he.latest.at("game").at("bettotal");
        for (int step = 0; held > 0 && step < 5; ++step) {
            const bool higher = (i + step) % 2;
            // Ordering the first win lets each of the 400 rounds reach the second guess, the one
            // whose chance is measured.
            if (step == 0) he.server.follow({.action = "playbonus", .outcome = "win"});
            const Json result = he.step("playbonus", higher ? "H" : "L").at("game").at("result");
            const Json dealt = result.at("fight_card").at(step);
            const bool right = higher ? rankOf(dealt) > rankOf(open) : rankOf(dealt) < rankOf(open);
            ASSERT_EQ(result.at("card").at(step), open);
            // The guesses pay 2, 4, 6, 8 and 10 times the stake. A wrong one sets `held` to 0,
            // which ends the round.
            ASSERT_EQ(result.at("winamt"), held *= right ? 2 * (step + 1) : 0);
            // As long as another guess is allowed, the upper row ends with the card to compare
            // next.
            open = result.at("card").back();
            if (step == 1) ++second, secondWon += right;
        }
    }
    EXPECT_NEAR(secondWon, second / 4, 25);
}
}  // namespace
}  // namespace standin
