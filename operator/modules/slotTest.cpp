#include "operator/testing/CallerForTest.h"
#include "records/slots/SlotSpec.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct SlotTest : testing::TestWithParam<const slots::SlotSpec*> {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    Json table;

    void enter() {
        caller.logIn();
        table = caller.call("slot", "initslot",
                            {{"gameid", GetParam()->id}, {"tableid", 7}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
        ASSERT_EQ(table.at("status"), "ok");
    }
    void SetUp() override { enter(); }

    Json bet(int lines = 5, Money stake = 20) const {
        return {{"gameid", GetParam()->id}, {"betline", lines}, {"betstake", stake}, {"bettotal", lines * stake}};
    }
    Json draw(const std::string& outcome) {
        if (!outcome.empty()) server.play({.action = "drawslot", .outcome = outcome});
        return caller.call("slot", "drawslot", bet());
    }

    // The amount won, after checking that each won cell shows the symbol that it is said to show.
    Money check(const Json& spin, const char* set, bool wildReels) const {
        Money sum = 0;
        EXPECT_EQ(spin.at("paylinedata").size(), spin.at("totalwinpaylines"));
        for (const auto& win : spin.at("paylinedata")) {
            sum += win.at("paylineamt").get<Money>();
            for (int column = 0; column < 5 && !wildReels; ++column) {
                if (win.at("paylinepattern").at(column) == 0) continue;
                const auto key = std::to_string(column + 1);
                const int row = win.at("paylineposition").at(column);
                const int index = spin.at("reelsdisplay").at(key).at(row - 1);
                const auto& code = table.at("game").at("reels").at(set).at(key).at(index);
                EXPECT_TRUE(code == win.at("paylinesymbol") || code == slots::wild) << win;
            }
        }
        EXPECT_EQ(spin.at("winamount"), sum);
        return sum;
    }
};

TEST_P(SlotTest, PaysExactlyWhatItShows) {
    const char* outcomes[] = {"",          "lose", "win", "freegames", "retrigger", "win jackpot", "freegames jackpot",
                              "lose item", ""};
    Money balance = table.at("user").at("pointa");
    for (const std::string outcome : outcomes) {
        SCOPED_TRACE(outcome);
        const auto reply = draw(outcome);
        const auto& game = reply.at("game");
        const int awards = reply.at("jackpot").at("awards");
        const Money paid = check(game, "normal", false);

        Money free = 0;
        int games = game.at("freespin");
        for (const auto& entry : game.at("freespindata")) {
            free += check(entry, "freespin", !GetParam()->free.wildReels.empty());
            games += entry.at("freespin").get<int>();
        }
        EXPECT_EQ(game.at("freespindata").size(), games);
        EXPECT_EQ(game.at("freespintotalamount"), free);
        EXPECT_TRUE(games == 0 || game.at("paylinedata").back().at("paylinenumber") == 0) << "scatters won them";

        const Money jackpot = awards == 0 || awards == 20 ? 0 : reply.at("jackpot").at("amount").get<Money>();
        balance += paid + free + jackpot - 100;
        EXPECT_EQ(reply.at("user").at("pointa"), balance);

        if (outcome.empty()) continue;
        const auto wants = [&](const char* word) { return outcome.find(word) != outcome.npos; };
        EXPECT_EQ(games > 0, wants("freegames") || wants("retrigger"));
        EXPECT_EQ(games > game.at("freespin"), wants("retrigger"));
        EXPECT_EQ(jackpot > 0, wants("jackpot"));
        EXPECT_EQ(awards == 20, wants("item"));
        EXPECT_EQ(paid > 0 && games == 0, wants("win"));
    }
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_P(SlotTest, TakesOneBetHoweverOftenItIsSent) {
    const auto body = caller.body("slot", "drawslot", bet()).dump();
    const auto first = caller.post(body);
    EXPECT_EQ(caller.post(body), first);
    EXPECT_EQ(server.ledger().balance("player mira"), Json::parse(first).at("user").at("pointa"));
}

TEST_P(SlotTest, RefusesBetsThatNobodyCanPlace) {
    const struct {
        const char* name;
        Json patch;
        const char* error;
    } cases[] = {
        {"another game", {{"gameid", "slot_nowhere"}}, "unknow_gameid"},
        {"no line", {{"betline", 0}, {"bettotal", 0}}, "invalid_betstake"},
        {"too many lines", {{"betline", 99}, {"bettotal", 99 * 20}}, "invalid_betstake"},
        {"a stake that isn't offered", {{"betstake", 21}, {"bettotal", 105}}, "invalid_betstake"},
        {"a wrong total", {{"bettotal", 1}}, "invalid_betstake"},
    };
    for (const auto& c : cases) {
        auto fields = bet();
        fields.merge_patch(c.patch);
        const auto reply = caller.call("slot", "drawslot", fields);
        EXPECT_EQ(reply.value("error", ""), c.error) << c.name;
        EXPECT_EQ(reply.at("user").at("pointa"), startMoney) << c.name;
    }
    server.transact("mira", {"withdrawal", startMoney - 99});
    EXPECT_EQ(draw("").at("error"), "insufficient_fund");
}

TEST_P(SlotTest, LetsAWinBeStakedAgain) {
    const Json higher = 2, colour = "R";
    const auto& choice = GetParam()->doubleUp.panel == slots::Panel::higher ? higher : colour;
    const auto step = [&](const char* action, const Json& ids, const std::string& outcome = "") {
        Json fields = {{"gameid", GetParam()->id},
                       {"matchid", ids.at("matchid")},
                       {"bonusid", ids.at("bonusid")},
                       {"response", choice}};
        if (!outcome.empty()) server.play({.action = action, .outcome = outcome});
        return caller.call("bonus", action, fields);
    };
    const auto won = draw("win");
    const Money balance = won.at("user").at("pointa"), amount = won.at("game").at("winamount");

    const auto dealt = step("initbonus", won.at("game")), opened = step("initbonus", dealt.at("game"));
    EXPECT_EQ(opened.at("game").at("initial"), dealt.at("game").at("initial")) << "asking again deals no better card";
    EXPECT_EQ(opened.at("game").at("bettotal"), amount);
    EXPECT_EQ(opened.at("user").at("pointa"), balance - amount);
    const auto doubled = step("playbonus", opened.at("game"), "win");
    EXPECT_EQ(doubled.at("game").at("result").at("winamt"), 2 * amount);
    EXPECT_EQ(step("playbonus", opened.at("game")).at("error"), "invalid_action") << "a guess that was made already";
    EXPECT_EQ(step("collectmatch", doubled.at("game")).at("user").at("pointa"), balance + amount);
    EXPECT_EQ(step("collectmatch", doubled.at("game")).at("error"), "invalid_action") << "paid already";

    const auto again = draw("win");
    const auto lost = step("playbonus", step("initbonus", again.at("game")).at("game"), "lose");
    EXPECT_EQ(lost.at("game").at("result").at("winamt"), 0);
    EXPECT_EQ(lost.at("user").at("pointa"), balance + amount - 100);

    const auto left = draw("win");
    step("initbonus", left.at("game"));
    enter();
    EXPECT_EQ(table.at("user").at("pointa"), left.at("user").at("pointa")) << "who leaves keeps what he held";
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

INSTANTIATE_TEST_SUITE_P(Games, SlotTest, testing::ValuesIn(slots::all()),
                         [](const auto& info) { return std::string(info.param->id); });
}  // namespace
}  // namespace standin
