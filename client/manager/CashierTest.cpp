/*
 * Drives a `Cashier` through series of presses and server replies, and checks what the player sees
 * and how many bets he pays for. Each case gets a `OneButton` of its own, whose callbacks add
 * words to `seen`. An action sets the server's reply, presses the button and ticks the stage until
 * the cashier no longer waits. At the end the words and the number of request ids at the server
 * must match the case.
 */
#include "client/manager/Cashier.h"

#include "client/global.h"
#include "client/testing/ServerForTest.h"
#include "engine/display/Stage.h"
#include "engine/motion/Clock.h"

#include <gtest/gtest.h>

namespace {

const Json silence{{"status", "request_timeout"}}, garbled{{"user", "?"}}, won{{"user", {{"pointa", 150}}}},
    refused{{"status", "error"}}, forgotten{{"status", "error"}, {"error", "duplicate_entry"}};

// A game with a button that bets. `seen` says in words what the player gets to see; a number is his balance, which
// comes with each result.
struct OneButton {
    OneButton() {
        global.showError = [this](std::string_view) { see("message"); };
    }
    // Drops `showError`, whose closure points at this object, before the object is gone.
    ~OneButton() { global = {}; }

    void see(const std::string& what) { seen += (seen.empty() ? "" : " ") + what; }
    // An accepted reply without a balance, such as `garbled`, gives false, which tells the cashier
    // that it can't be read. A refusal needs no balance, so it counts as read.
    bool read(const Json& reply) {
        if (succeeded(reply) && !balanceIn(reply)) return false;
        see(succeeded(reply) ? std::to_string(global.credit) : "refused");
        return true;
    }

    void bet() { cashier.ask("slot", "draw", {{"bettotal", 10}}, screen); }
    void bet(const Json& reply) {
        server.answer("draw", reply);
        bet();
    }
    // The limit of 20 ticks keeps a request that never ends from hanging the test.
    void settle() {
        for (int tick = 0; tick < 20 && cashier.waits(); ++tick) stage.tick();
    }
    void play(const Json& reply) { bet(reply), settle(); }

    // The cashier comes last because it takes `scope` when it is built. It is also destroyed
    // first, while the scope, the server and the stage still exist.
    Stage stage;
    ServerForTest server;
    Scope scope;
    std::string seen;
    Cashier::Callbacks screen{.onSent = [this] { see("sent"); },
                              .onReply = [this](const Json& reply) { return read(reply); },
                              .onUnsure = [this] { see("unsure"); },
                              .onLost = [this](const Json&) { see("lost"); }};
    // The server takes a second to tell the balance, and then ends the open round.
    Cashier cashier =
        Cashier::ofGame(scope, [this](Scope& asking) { asking.clock().after(1, [this] { see("ended"); }); });
};

TEST(Cashier, LetsThePlayerPayOnceForWhatHeSees) {
    using G = OneButton&;
    // A press after an unsure end repeats the old request: in the first case four presses give
    // four times "sent", but one id. After a refusal the next press gets a new id, so two presses
    // count as 2.
    const struct {
        const char* name;
        void (*act)(G);
        const char* seen;
        std::size_t paid;  // how many bets the server takes
    } cases[] = {
        {"no reply, one that can't be read, again none, then the true one",
         [](G g) { g.play(silence), g.play(garbled), g.play(silence), g.play(won); },
         "sent message unsure sent message unsure sent message unsure sent 150", 1},
        {"pressed again while the request is under way", [](G g) { g.bet(won), g.bet(), g.settle(); }, "sent 150", 1},
        {"refused, so the next press is a new bet", [](G g) { g.play(refused), g.play(won); },
         "sent message refused sent 150", 2},
        {"the second reply that can't be read ends the round",
         [](G g) { g.play(garbled), g.play(garbled), g.stage.runFor(2), g.play(won); },
         "sent message unsure sent message lost ended sent 150", 2},
        {"but never the round of the next bet", [](G g) { g.play(garbled), g.play(garbled), g.play(won); },
         "sent message unsure sent message lost sent 150", 2},
        {"each bet has its own two replies", [](G g) { g.play(garbled), g.play(won), g.play(garbled), g.play(won); },
         "sent message unsure sent 150 sent message unsure sent 150", 2},
        {"the server no longer has its reply", [](G g) { g.play(silence), g.play(forgotten), g.play(won); },
         "sent message unsure sent message lost sent 150", 2},
        {"a hand of poker is asked for until its reply can be read",
         [](G g) { g.screen.onLost = {}, g.play(garbled), g.play(garbled), g.play(won); },
         "sent message unsure sent message unsure sent 150", 1},
        {"the player has learnt the result elsewhere", [](G g) { g.play(silence), g.cashier.forget(), g.play(won); },
         "sent message unsure sent 150", 2},
        {"he can't have learnt it while the request is under way",
         [](G g) { g.bet(won), g.cashier.forget(), g.settle(); }, "sent 150", 1},
        {"he leaves just before the reply is handled",
         [](G g) { g.bet(won), g.stage.ticker().awaitPendingWork(10), g.scope.close(); }, "sent", 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        OneButton game;
        c.act(game);
        // The round is ended one second after it is asked for, so two seconds are enough for
        // "ended" to show up. Where a case doesn't list it, this wait proves that it stays away.
        game.stage.runFor(2);
        EXPECT_EQ(game.seen, c.seen);
        EXPECT_EQ(game.server.requestIds("draw").size(), c.paid);
    }
}

}  // namespace
