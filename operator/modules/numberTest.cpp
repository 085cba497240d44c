/*
 * Plays the 4D lottery through requests to a whole server and judges it mostly by the player's
 * balance. The fixture logs a player in, fills requests with defaults and turns the clock by hand,
 * so that closes and draws come when a test wants them. The tests cover the return of each kind of
 * stake, the refusal of a slip as a whole, and refunds before and after the close.
 */
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct NumberTest : testing::Test {
    NumberTest() { caller.logIn(); }

    static Json line(const std::string& number, Json more = Json::object()) {
        Json all{{"number", number}, {"B", 100}, {"providers", {"clover"}}, {"dates", {"2027-01-06"}}};
        // Replaces whole keys, so a test can override the stake, the providers or the dates.
        all.update(more);
        return all;
    }
    Json call(std::string_view action, Json fields) const {
        fields.update({{"gameid", "number_4d"}, {"ptype", "pointa"}, {"panel", "app"}});
        return caller.call("number", action, fields);
    }
    Json bet(const Json& lines, int package = 1) const {
        return call("placebet",
                    {{"betstakes", lines}, {"package", package}, {"betmethod", 4}, {"dfselect", Json::object()}});
    }
    Money balance() const { return server.ledger().balance("player mira"); }
    void pass(std::chrono::seconds time) {
        server.clock().advance(time);
        // Turning the clock pays nothing by itself; the request gives the server the occasion to
        // settle.
        call("init4d", Json::object());
    }

    // Declared before `caller`, which is built from it.
    Operator server{{.brand = "trennic", .clock = Clock::Turned::byHand}};
    Caller caller{server};
};

TEST_F(NumberTest, PaysByItsPrizeTable) {
    const struct {
        const char *date, *kind;
        int package;
        Money back;
    } cases[] = {{"2027-01-06", "B", 1, 6'400},
                 {"2027-01-09", "S", 1, 6'500},
                 {"2027-01-10", "SA", 1, 6'000},
                 {"2027-01-13", "B", 2, 6'400},
                 {"2027-01-16", "S", 2, 6'500}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.date);
        const Money before = balance();
        Json lines;
        // Covers each of the 10'000 numbers once at a stake of 1. Sorted digits name each group of
        // permutations once, and `permute` adds the other orders, so 715 lines are enough. The
        // return is then the same whatever is drawn.
        for (int value = 10'000; value < 20'000; ++value) {
            const std::string number = std::to_string(value).substr(1);
            if (!std::ranges::is_sorted(number)) continue;
            lines.push_back(line(number, {{"B", 0}, {"permute", true}, {"dates", {c.date}}}));
            lines.back()[c.kind] = 1;
            // A slip takes at most 20 lines; "9999" is the last sorted number and sends the
            // remaining 15.
            if (lines.size() == 20 || number == "9999") bet(std::exchange(lines, {}), c.package);
        }
        EXPECT_EQ(before - balance(), 10'000);
        while (before - balance() == 10'000 && server.clock().now() < std::chrono::days(12))
            pass(std::chrono::hours(9));
        // Another request after the payment would also reveal a second payment for the same bets.
        pass(std::chrono::minutes(1));
        EXPECT_EQ(balance() - before + 10'000, c.back);
    }
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_F(NumberTest, RefusesAWholeSlipForOneFaultyLine) {
    const std::pair<Json, const char*> cases[] = {
        {line("123"), "invalid_number"},
        {line("12a4"), "invalid_number"},
        {line("1234", {{"B", 0}}), "invalid_amount"},
        {line("1234", {{"S", -100}}), "invalid_amount"},
        {line("1234", {{"B", 100'001}}), "over_limit"},
        {line("1234", {{"providers", {"crown"}}, {"dates", {"2027-01-09"}}}), "no_provider"},
        {line("1234", {{"dates", {"2027-01-08"}}}), "no_lottery"},
        {line("1234", {{"dates", {"2027-01-03"}}}), "too_late"},
        {line("1234", {{"dates", Json::array({"2027-01-09", "2027-01-09"})}}), "no_date"},
        {line("1234", {{"B", 100'000}, {"permute", true}}), "insufficient_fund"}};
    for (const auto& [faulty, fault] : cases) {
        // The valid first line must leave no trace when the second is refused.
        EXPECT_EQ(bet(Json::array({line("0042"), faulty}))["validate"], fault) << faulty;
        EXPECT_EQ(balance(), startMoney);
    }
}

TEST_F(NumberTest, RefundsOwnBetsOnceAndOnlyBeforeTheClose) {
    const Json ticket =
        bet(Json::array({line("0001"), line("0002"), line("0003", {{"dates", {"2027-01-09"}}})}))["ticketid"];
    const auto refund = [&](Json which) {
        const Money before = balance();
        call("cancelbet", std::move(which));
        return balance() - before;
    };
    EXPECT_EQ(refund({{"bettingid", {1}}}), 100);
    EXPECT_EQ(refund({{"bettingid", {1}}}), 0);
    caller.logIn("linh");
    EXPECT_EQ(call("cancelbet", {{"ticketid", ticket}})["status"], "error");
    caller.logIn();
    // Passes the 19:00 close of January 6 but not that of January 9.
    pass(std::chrono::hours(7) + std::chrono::seconds(1));
    // Bet 2 is closed, so bet 3 isn't refunded either. The ticket number then refunds bet 3 alone.
    EXPECT_EQ(refund({{"bettingid", {2, 3}}}), 0);
    EXPECT_EQ(refund({{"ticketid", ticket}}), 100);
}
}  // namespace
}  // namespace standin
