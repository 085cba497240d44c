/*
 * Tests the fishing table through the requests of one client, against a real ledger and with time
 * that moves only when a test says so. A request goes straight into the table, and what the table
 * sends comes back through the `Services` callbacks, which keep the last table, the fish and Ann's
 * ended shots. The tests then compare deposits, balances and ended shots with what must have been
 * booked. The outcome of a hit is set by the test, so that wins and losses can be forced.
 */
#include "operator/multiplayer/FishingTable.h"

#include <gtest/gtest.h>

namespace standin::multiplayer {
namespace {
using namespace std::chrono_literals;

constexpr ConnectionId annsConnection = 1;
constexpr Money annsPurse = 5'000, shotStake = 10;

// Ann is alone at a table, and has bought in with the lowest or the highest allowed amount.
struct Water {
    explicit Water(std::uint64_t seed = 1, const char* amount = "minbuy")
        : table({*::multiplayer::find("fishing_castrevel2_multiplayer"), 1, shotStake, seed, services}) {
        // The order matters: she needs money before she buys in, and the offer that her purchase
        // names is known only from the message that `join` brings.
        ledger.move("house", "ann", annsPurse, "topup");
        table.join(annsConnection, {"ann", "Ann", "ann"}, now);
        table.request(annsConnection, "buy", {{"offer", shown["buy"]["offer"]}, {"amount", shown["buy"][amount]}}, now);
    }

    void run(Clock::Time time) {
        for (const Clock::Time end = now + time; now < end;) table.advance(now += 50ms);
    }
    void shoot(int shot, int power = 1) {
        table.request(annsConnection, "shoot", {{"shot", shot}, {"angle", -1.5}, {"power", power}}, now);
    }
    void hit(int shot, int fish) { table.request(annsConnection, "hit", {{"shot", shot}, {"fish", fish}}, now); }
    Money deposit() const { return table.depositOf("ann"); }

    Ledger ledger;
    Json shown;  // the table in the last message
    std::map<int, Json> fish;
    std::vector<Json> ended;  // Ann's shots that have ended
    int sentToOthers = 0;
    std::string outcome = "lose";
    // Declared before `table`, which is built from it, since members are initialised in the order
    // of declaration.
    const Services services{ledger,
                            [this](ConnectionId connection, std::string_view, const Json& data) {
                                if (connection != annsConnection) return void(++sentToOthers);
                                shown = data.at("table");
                                // Fish are never removed here, so the map also holds those that
                                // have swum away or died, and its size counts all fish seen so
                                // far.
                                for (const Json& one : data.value("fish", Json::array())) fish[one.at("id")] = one;
                                for (const Json& one : data.value("ended", Json::array()))
                                    if (one.at("seatindex") == shown.at("seatindex")) ended.push_back(one);
                            },
                            [](ConnectionId) {}, [this](std::string_view) { return outcome; }};
    Clock::Time now{};
    FishingTable table;
};

TEST(FishingTable, ReturnsTheSameShareForEveryKindOfFish) {
    Random random(1);
    for (const auto& kind : ::rules::fishing::kinds()) {
        // A win pays m times the cost, so a share of 0.96 needs a chance of 0.96 / m. With 20,000
        // * m shots each kind wins about 19,200 times, which makes the tolerance fit rare and
        // common prizes alike.
        const int shots = 20'000 * kind.multiple;
        Money prizes = 0;
        for (int shot = 0; shot < shots; ++shot) prizes += prizeOf(kind, shotStake, random);
        EXPECT_NEAR(double(prizes) / double(shots * shotStake), 0.96, 0.025) << kind.name;
    }
}

TEST(FishingTable, BooksAShotOnceAndOnlyIfItHits) {
    Water water;
    water.run(5s);
    const int fish = water.fish.begin()->first;
    const Money start = water.deposit();
    water.shoot(1, 3);
    EXPECT_EQ(water.deposit(), start);
    water.hit(1, fish);
    water.hit(1, fish);
    EXPECT_EQ(water.deposit(), start - 3 * shotStake);

    water.outcome = "win";
    water.shoot(2, 2);
    water.hit(2, fish);
    const Money multiple = ::rules::fishing::kinds()[water.fish[fish]["kind"].get<std::size_t>()].multiple;
    // The second shot costs 2 stakes and pays 2 * multiple, and the first has cost 3. With a
    // multiple of 5 that is 10 - 2 - 3 = 5 stakes above the start.
    const Money rich = start + (2 * multiple - 2 - 3) * shotStake;
    EXPECT_EQ(water.deposit(), rich);

    water.shoot(3), water.hit(3, fish);  // the fish is dead already
    water.shoot(4), water.hit(4, 9999);
    water.hit(5, water.fish.rbegin()->first);  // this shot was never fired
    // Still in the water when she leaves, so its 10 stakes must come back.
    water.shoot(6, 10);
    water.table.leave(annsConnection, water.now);
    EXPECT_EQ(water.ledger.balance("ann"), annsPurse - start + rich);
}

TEST(FishingTable, RefusesTooManyAndTooDearShots) {
    struct Case {
        const char* name;
        std::vector<int> powers;
        Clock::Time between;
        std::size_t refused;
        const char* buys = "minbuy";
    };
    // A shot exactly one second old no longer counts: at one every 200 ms, the sixth comes 1,000
    // ms after the first. The last case needs the higher deposit, because 20 shots in the water
    // would use up the lowest one, 20 stakes.
    const Case cases[] = {
        {"five in a second", {1, 1, 1, 1, 1}, 0ms, 0},
        {"the sixth in a second", {1, 1, 1, 1, 1, 1}, 150ms, 1},
        {"one every fifth of a second", std::vector<int>(12, 1), 200ms, 0},
        {"more than the deposit of twenty stakes", {10, 10, 1}, 0ms, 1},
        {"powers that no cannon has", {0, 11, -5}, 0ms, 3},
        {"more at once than a cannon may have in the water", std::vector<int>(22, 1), 250ms, 2, "maxbuy"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        Water water(1, c.buys);
        for (int shot = 0; const int power : c.powers) water.shoot(++shot, power), water.run(c.between);
        water.run(1s);
        EXPECT_EQ(water.ended.size(), c.refused);
    }
}

TEST(FishingTable, ReportsARefusedShotOnlyToItsPlayer) {
    Water water;
    water.table.join(annsConnection + 1, {"bob", "Bob", "bob"}, water.now);
    water.run(1s);
    water.sentToOthers = 0;
    for (int shot = 1; shot <= 1000; ++shot) water.shoot(shot, 11);
    EXPECT_EQ(water.ended.size(), 1000u);
    EXPECT_EQ(water.sentToOthers, 0);
}

TEST(FishingTable, OffersToBuyInOnlyOnceTheLastShotHasMissed) {
    Water water;
    water.run(5s);
    const int fish = water.fish.begin()->first;
    // Together these shots hold all 20 stakes. After the first has lost, the second could still
    // win, so it is too early to ask for more money.
    water.shoot(1, 10), water.shoot(2, 10);
    water.hit(1, fish);
    water.run(1s);
    EXPECT_FALSE(water.shown.contains("buy"));
    water.hit(2, fish);
    EXPECT_TRUE(water.shown.contains("buy"));
    water.run(31s);
    EXPECT_TRUE(water.table.deserted());
}

TEST(FishingTable, KeepsTheSeaFullAndTheBooksRight) {
    for (std::uint64_t seed = 1; seed <= 4; ++seed) {
        Water water(seed);
        water.run(10min);
        EXPECT_GT(water.fish.size(), 300u);
        EXPECT_EQ(water.deposit(), 20 * shotStake);
        water.table.leave(annsConnection, water.now);
        int hits = 0;
        for (const auto& [account, entries] : water.ledger.accounts()) {
            for (const auto& entry : entries) {
                // Ann never shoots here, so these are the robots' shots.
                hits += account.starts_with("seat") && entry.reason == "shot";
                EXPECT_TRUE(account == "house" || entry.balance >= 0) << account;
            }
            EXPECT_TRUE(!account.starts_with("seat") || water.ledger.balance(account) == 0) << account;
        }
        EXPECT_GT(hits, 500) << "the robots don't hit";
    }
}
}  // namespace
}  // namespace standin::multiplayer
