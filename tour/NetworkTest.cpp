// Tests how the client treats endpoints that hang and a server that fails.
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "engine/motion/Random.h"
#include "tour/World.h"

#include <gtest/gtest.h>
#include <atomic>

namespace {

struct NetworkTest : testing::Test {
    std::atomic<int> arrived = 0;
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    int answered = 0;

    NetworkTest() {
        world.runUntil([&] { return world.screen() == "login_tolvane"; }, 10);
    }

    void call(int timeoutMs = 0) {
        apiManager2(stage.scope())
            .callAPI(
                "lobby", "mlobby", [this](const Json&) { ++answered; }, {}, timeoutMs);
    }
    void failAll() {
        world.server.improvise([this](const standin::Call&) {
            ++arrived;
            return standin::Script{.drop = standin::Drop::unanswered};
        });
    }
};

TEST_F(NetworkTest, StaysWithTheEndpointThatWorks) {
    global.apiPath = {world.server.address() + "/nothing", global.apiPath[0]};
    for (int requests = 0; requests < 2; ++requests) call();
    world.run(0.1);
    EXPECT_EQ(answered, 2);
    EXPECT_EQ(global.serverNum, 2u);
}

TEST_F(NetworkTest, ChangesTheEndpointAfterAShortTimeout) {
    world.server.follow({.delay = std::chrono::minutes(1)});
    call(5000);
    world.run(6);
    EXPECT_EQ(answered, 1);
    EXPECT_EQ(global.serverNum, 2u);
}

TEST_F(NetworkTest, RepeatsARequestMoreAndMoreSlowly) {
    failAll();
    call();
    world.run(31);
    EXPECT_EQ(answered, 1);
    const int repeated = arrived - int(global.apiPath.size());  // the first request to each endpoint repeats no other
    EXPECT_GE(repeated, 5);
    EXPECT_LE(repeated, 10);
}

TEST_F(NetworkTest, LetsNoPollsPileUp) {
    world.login("mira", "mira888");
    world.run(10);
    ASSERT_EQ(world.screen(), "lobby_tolvane");
    seedRandom(1);  // the pauses between tries are random
    failAll();
    world.run(60);
    EXPECT_LE(arrived, 13 * (int(global.apiPath.size()) + 4))
        << "three pauses fit between two polls, and about one follows";
}

// The server reports a transaction only once, in a reply that here comes after the next polls: it takes long, or is
// lost while the network is away.
TEST_F(NetworkTest, TellsWhatHasReturnedFromATableThoughThePollFails) {
    world.login("mira", "mira888");
    world.run(10);
    ASSERT_EQ(world.screen(), "lobby_tolvane");
    const auto tells = [&](Money amount) {
        return world.runUntil([&] { return world.sees(world.newsOf("refund", amount)); }, 40);
    };
    world.server.transact("mira", {.type = "refund", .amount = 4321});
    world.server.follow({.module = "lobby", .delay = std::chrono::seconds(12)});
    EXPECT_TRUE(tells(4321));
    EXPECT_TRUE(world.tap("OK"));

    world.server.transact("mira", {.type = "refund", .amount = 1234});
    failAll();
    ASSERT_TRUE(world.runUntil([&] { return arrived > 0; }, 10));
    world.run(12);
    world.server.improvise({});
    EXPECT_TRUE(tells(1234));
}

// Calls of one tick that weren't sent in turn could reach the server in any order: a poll before or after a bet. Then
// each run would show other balances.
TEST_F(NetworkTest, SendsTheRequestsOfOneTickInOrder) {
    std::vector<int> sent, come;
    world.server.improvise([&](const standin::Call& call) {
        come.push_back(call.fields.value("number", -1));
        return standin::Script{};
    });
    for (int number = 0; number < 20; ++number) {
        sent.push_back(number);
        apiManager2(stage.scope()).callAPI("lobby", "mlobby", {}, {{"number", number}});
    }
    world.run(0.1);
    EXPECT_EQ(come, sent);
}

}  // namespace
