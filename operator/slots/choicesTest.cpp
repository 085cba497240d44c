// In Marrovex, the player chooses the pilot of the free games.
#include "operator/slots/SlotMachine.h"
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace standin {
namespace {

// All pilots must pay the same on average, so that no choice is a mistake.
TEST(ChoicesTest, ReturnTheSameForEveryPilot) {
    constexpr int choices = 20'000;
    const SlotMachine& machine = *machineOf("slot_marrovex");
    const SlotBet bet{25, 10};
    std::vector<double> returns;
    for (const Name choice : machine.choices()) {
        // Each pilot starts from the same seed, so a run gives the same returns every time.
        Random random(3);
        Money won = 0;
        for (int i = 0; i < choices; ++i) won += machine.playChoice(choice, bet, random).amount();
        returns.push_back(double(won) / double(choices * bet.total()));
    }
    const auto [least, most] = std::ranges::minmax(returns);
    // The best pilot may return up to 8 percent more than the worst: 0.97 against 0.90 passes,
    // 0.98 against 0.90 fails.
    EXPECT_LT(most / least, 1.08);
}

// A player may leave a choice open. The next call, whether it opens the game again or draws, must
// then play the free games and credit them. Each round uses a new server, so the two cases don't
// mix.
TEST(ChoicesTest, AreMadeForPlayersWhoLeave) {
    const Json bet{{"gameid", "slot_marrovex"}, {"betline", 25}, {"betstake", 10}, {"bettotal", 250}};
    const Json init{{"gameid", "slot_marrovex"}, {"tableid", 7}, {"ptype", "pointa"}, {"ptmultiplier", 1}};
    for (const char* next : {"initslot", "drawslot"}) {
        SCOPED_TRACE(next);
        Operator server{{.clock = Clock::Turned::byHand}};
        Caller caller{server};
        caller.logIn();
        server.follow({.action = "drawslot", .outcome = "choice"});
        const Json drawn = caller.call("slot", "drawslot", bet);
        const Money before = drawn.at("user").at("pointa");
        server.follow({.action = "drawslot", .outcome = "lose"});
        const bool draws = next == std::string("drawslot");
        const Json reply = caller.call("slot", next, draws ? bet : init);
        // The second draw is told to lose, so a balance above `before` less its stake can come
        // only from the free games. `draws` counts as 1 or 0: `initslot` costs nothing.
        EXPECT_GT(reply.at("user").at("pointa"), before - 250 * draws);
        const Json late = caller.call(
            "slot", "chooseslot",
            {{"gameid", "slot_marrovex"}, {"matchid", drawn.at("game").at("matchid")}, {"choice", "brastel"}});
        // The choice has been made by now, so a late one must be refused and must not pay a second
        // time.
        EXPECT_EQ(late.at("error"), "invalid_action");
        EXPECT_EQ(late.at("user").at("pointa"), reply.at("user").at("pointa"));
    }
}

}  // namespace
}  // namespace standin
