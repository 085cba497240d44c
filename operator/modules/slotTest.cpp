/*
 * Plays each slot game against an in-process Operator and compares the money in its replies with
 * the wins it lists. SlotTest logs a player in, opens the game and derives a valid bet from the
 * game's spec; the tests then order outcomes, draw, and add up the reply with amountOf. Expected
 * balances are carried from one request to the next, so the order of the calls in a test matters.
 * Most sums are checked against the player's balance in the reply, and several tests end by
 * checking that the ledger as a whole still sums to zero.
 */
#include "operator/slots/wire.h"
#include "operator/testing/CallerForTest.h"
#include "records/slots/payTable.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// The parameter is the spec of one game. The fields are initialised in the order of their
// declaration and build on each other: `module` needs `spec`, `lines` needs `chosen` and `levels`,
// and `total` needs `lines`. Moving one above what it reads would use an uninitialised value.
struct SlotTest : testing::TestWithParam<const slots::SlotSpec*> {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    const slots::SlotSpec& spec = *GetParam();
    const std::string module{spec.module}, drawAction = "draw" + module;
    const std::vector<int> levels = machineOf(spec.id)->levelStakes();
    const char* const choiceField = levels.empty() ? "betline" : "betrow";
    // Games with levels are bet on by level, so `chosen` is the fifth level and `lines` becomes
    // what that level costs. Without levels, `chosen` is the number of lines itself: 5 where the
    // player may add lines, otherwise all lines of the spec. With 5 lines, `total` is 5 * 20 =
    // 100.
    const int chosen = has(spec, slots::Role::linePlus) || !levels.empty() ? 5 : spec.lines.count;
    const int lines = levels.empty() ? chosen : levels[chosen - 1];
    const Money total = lines * 20;
    Json table;

    // A failed ASSERT leaves only this function. From SetUp that also keeps the test body from
    // running, but a test that calls enter() itself goes on with whatever `table` then holds.
    void enter() {
        caller.logIn();
        table = caller.call(module, "init" + module,
                            {{"gameid", GetParam()->id}, {"tableid", 7}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
        ASSERT_EQ(table.at("status"), "ok");
    }
    void SetUp() override { enter(); }

    Json bet() const { return {{"gameid", spec.id}, {choiceField, chosen}, {"betstake", 20}, {"bettotal", total}}; }
    // An empty outcome places no order, so the draw is left to the server.
    Json draw(const std::string& outcome) {
        if (!outcome.empty()) server.follow({.action = drawAction, .outcome = outcome});
        return caller.call(module, drawAction, bet());
    }

    // Whether each cell of a win shows the winning symbol or a wild. `set` is the name of the strips for this spin.
    bool shows(const Json& spin, const std::string& set) const {
        // Columns and rows count from 1, hence the `- 1` wherever they index an array. A spin
        // without wins passes, as there is no cell to contradict it.
        for (const auto& win : spin.at("paylinedata")) {
            for (const auto& [column, row] : cellsIn(win, spec)) {
                // A wild reel is reported in two ways: here as a list of column numbers, and in
                // "bonusdata" as one flag per column. Column 3 is wild if the list contains 3 or
                // if flags[2] is 1. Such a column fits any symbol, so its cells need no look at
                // the strips.
                const Json covered = spin.value("wild_reel", Json::array());
                if (std::count(covered.begin(), covered.end(), column) > 0) continue;
                const Json flags = spin.at("bonusdata").value("wild_reel", Json());
                if (flags.is_array() && flags.at(column - 1) == 1) continue;
                const auto key = std::to_string(column);
                // In the `indexes` format the window holds positions on the strips, so the symbol
                // must be looked up in the strips that the init reply in `table` delivered.
                // Otherwise the window yields the code directly.
                const std::string code = spec.grid.window == slots::WindowFormat::indexes
                                             ? stripsIn(table.at("game"), set)
                                                   .at(key)
                                                   .at(spin.at("reelsdisplay").at(key).at(row - 1).get<int>())
                                                   .get<std::string>()
                                             : codeIn(spin, spec, {column, row});
                if (win.at("paylinesymbol") != code && !slots::isWild(code)) return false;
            }
        }
        return true;
    }

    // Everything that a spin pays, including respins.
    Money amountOf(const Json& spin) const {
        Money sum = 0;
        for (const auto& win : spin.at("paylinedata")) sum += win.at("paylineamt").get<Money>();
        EXPECT_EQ(spin.at("paylinedata").size(), spin.at("totalwinpaylines"));
        const Json& bonus = spin.at("bonusamt");
        // "bonusamt" is either a number or an array whose first element is the amount. With 300 on
        // the lines and a bonus of 200, "winamount" must be 500 if the machine counts the bonus in
        // the win and 300 if not, but 500 is returned either way.
        const Money all = sum + (bonus.is_array() ? bonus.at(0) : bonus).get<Money>();
        EXPECT_EQ(spin.at("winamount"), machineOf(spec.id)->bonusInWin() ? all : sum);
        Money respins = 0;
        // Respins have the form of a spin, so the recursion puts each of them through the same
        // checks.
        for (const Json& respin : spin.value("respindata", Json::array())) respins += amountOf(respin);
        EXPECT_EQ(spin.value("respintotalamount", Money{0}), respins);
        return all + respins;
    }

    Money chooseTwice(const Json& drawn, Money balance);
};

// Chooses free games twice, which must pay only once, and returns the win.
Money SlotTest::chooseTwice(const Json& drawn, Money balance) {
    const auto choices = machineOf(spec.id)->choices();
    const auto choose = [&](Name choice) {
        return caller.call(module, "choose" + module,
                           {{"gameid", spec.id}, {"matchid", drawn.at("matchid")}, {"choice", choice}});
    };
    // The refused choice must leave the round open, because the next one has to succeed.
    EXPECT_EQ(choose("nobody").at("error"), "invalid_params");
    const Json first = choose(choices.front()), again = choose(choices.back());
    Money paid = 0;
    for (const Json& entry : first.at("game").at("freespindata")) paid += amountOf(entry);
    EXPECT_EQ(first.at("game").at("freespintotalamount"), paid);
    EXPECT_EQ(first.at("user").at("pointa"), balance + paid);
    // The whole replies are compared, including the balance, so a second payment would show here.
    EXPECT_EQ(again, first) << "another choice plays no other games";
    return paid;
}

TEST_P(SlotTest, PaysExactlyWhatItShows) {
    // The empty outcome stands for an unscripted draw. All outcomes are played in one session, so
    // `balance` has to include everything that earlier ones paid.
    std::vector<std::string> outcomes{"", "lose item"};
    for (const Name word : machineOf(spec.id)->outcomes()) {
        outcomes.emplace_back(word);
        if (spec.cash) outcomes.push_back(std::string(word) + " jackpot");
    }
    Money balance = table.at("user").at("pointa");
    for (const std::string& outcome : outcomes) {
        SCOPED_TRACE(outcome);
        const auto reply = draw(outcome);
        ASSERT_EQ(reply.at("status"), "ok");
        const auto& game = reply.at("game");
        const int awards = reply.at("jackpot").at("awards");
        // The spaces around both texts make only whole words match: "lose item" wants "lose" and
        // "item", but not "los".
        const auto wants = [&](const std::string& word) {
            return (" " + outcome + " ").find(" " + word + " ") != outcome.npos;
        };
        const Money paid = amountOf(game);
        // Only "win" is checked, since a game's own outcomes may change the window before it pays.
        if (wants("win")) { EXPECT_TRUE(shows(game, levels.empty() ? "normal" : "normal5")) << game; }

        Money free = 0;
        // Free games can win further ones. If the draw wins 10 and one of them adds 5, the reply
        // must list 15 entries.
        int games = game.at("freespin");
        for (const auto& entry : game.at("freespindata")) {
            free += amountOf(entry);
            games += entry.at("freespin").get<int>();
            // Only with exactly two sets of strips is it clear that the second one belongs to the
            // free games.
            if (!wants("freegames") || spec.grid.sets.size() != 2) continue;
            EXPECT_TRUE(shows(entry, std::string(spec.grid.sets[1]))) << entry;
        }
        EXPECT_EQ(game.at("freespindata").size(), games);
        EXPECT_EQ(game.at("freespintotalamount"), free);
        EXPECT_TRUE(games == 0 || !game.at("paylinedata").empty()) << "free games come with the cells that won them";

        // An award of 20 is the item, as the check of "item" below shows, and brings no money.
        const Money jackpot = awards == 0 || awards == 20 ? 0 : reply.at("jackpot").at("amount").get<Money>();
        balance += paid + free + jackpot - total;
        EXPECT_EQ(reply.at("user").at("pointa"), balance);

        // This has to follow the balance check above, since these free games are paid only after
        // the choice. Their win is added for the sake of the next outcome.
        if (wants("choice")) balance += chooseTwice(game, balance);
        if (outcome.empty()) continue;
        EXPECT_EQ(jackpot > 0, wants("jackpot"));
        EXPECT_EQ(awards == 20, wants("item"));
        const int first = game.at("freespin");
        // Each entry is what must hold if the outcome contains the word. Nothing is claimed the
        // other way round, and words without an entry, such as "choice", get only the money
        // checks.
        const std::pair<const char*, bool> meanings[] = {{"lose", paid == 0 && games == 0},
                                                         {"win", paid > 0 && games == 0},
                                                         {"freegames", games > 0 && games == first},
                                                         {"retrigger", games > first},
                                                         {"bonus", game.at("bonus") != 0}};
        for (const auto& [word, holds] : meanings) EXPECT_TRUE(holds || !wants(word)) << word;
    }
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_P(SlotTest, NamesTheLastBetToAPlayerWhoComesBack) {
    // Returns copies, so `usual` survives when enter() replaces `table`.
    const auto named = [this] { return std::pair(table.at("game").at("dfstake"), table.at("game").at("dfpayline")); };
    const auto usual = named();
    Json unpaid = bet();
    // Only the total is wrong. Line and stake stay valid, so they would be remembered if the
    // server stored them before refusing.
    unpaid["bettotal"] = 1;
    caller.call(module, drawAction, unpaid);
    enter();
    EXPECT_EQ(named(), usual) << "a refused bet isn't remembered";
    draw("lose");
    enter();
    // With levels the choice is sent as "betrow", and "dfpayline" is expected to keep its usual
    // value.
    EXPECT_EQ(named(), std::pair(Json(20), levels.empty() ? Json(chosen) : usual.second));
}

TEST_P(SlotTest, TakesARepeatedBetOnce) {
    // The body is built once, so that both posts carry exactly the same text.
    const auto body = caller.body(module, drawAction, bet()).dump();
    const auto first = caller.post(body);
    EXPECT_EQ(caller.post(body), first);
    // Equal replies alone wouldn't reveal a second stake, so the ledger itself is compared.
    EXPECT_EQ(server.ledger().balance("player mira"), Json::parse(first).at("user").at("pointa"));
}

TEST_P(SlotTest, RefusesInvalidBets) {
    // The totals are adjusted to the changed field, for example 99 * 20 for 99 lines. That way the
    // total can't be the reason for the refusal, except in the last case.
    const struct {
        const char* name;
        Json patch;
        const char* error;
    } cases[] = {
        {"another game", {{"gameid", "slot_nowhere"}}, "unknow_gameid"},
        {"no line", {{choiceField, 0}, {"bettotal", 0}}, "invalid_betstake"},
        {"too many lines", {{choiceField, 99}, {"bettotal", 99 * 20}}, "invalid_betstake"},
        {"a stake that isn't offered", {{"betstake", 21}, {"bettotal", lines * 21}}, "invalid_betstake"},
        {"a wrong total", {{"bettotal", 1}}, "invalid_betstake"},
    };
    for (const auto& c : cases) {
        auto fields = bet();
        fields.merge_patch(c.patch);
        const auto reply = caller.call(module, drawAction, fields);
        EXPECT_EQ(reply.value("error", ""), c.error) << c.name;
        EXPECT_EQ(reply.at("user").at("pointa"), startMoney) << c.name;
    }
    EXPECT_EQ(draw("no-such-outcome").at("error"), "invalid_params");
    // Leaves total - 1, one unit less than the bet costs: with a total of 100, a balance of 99.
    server.transact("mira", {"withdrawal", startMoney - total + 1});
    EXPECT_EQ(draw("").at("error"), "insufficient_fund");
}

TEST_P(SlotTest, LetsThePlayerStakeAWinAgain) {
    if (!spec.doubleUp) {
        Json ids = draw("win").at("game");
        const Json fields = {{"gameid", spec.id}, {"matchid", ids.at("matchid")}, {"bonusid", ids.at("bonusid")}};
        EXPECT_EQ(caller.call("bonus", "initbonus", fields).at("status"), "error") << "the game has no double-up";
        return;
    }
    const slots::GuessPanelSpec* guesses = spec.doubleUp.choices();
    const slots::MultiplierPanelSpec* multiplier = spec.doubleUp.multiplier();
    // A multiplier panel has nothing to guess and gets null. A guess panel gets the first response
    // it offers, and any other double-up the number 2.
    const Json choice = multiplier ? Json() : guesses ? Json(guesses->choices.front().response) : Json(2);
    const auto step = [&](const char* action, const Json& ids, const std::string& outcome = "") {
        Json fields = {{"gameid", GetParam()->id},
                       {"matchid", ids.at("matchid")},
                       {"bonusid", ids.at("bonusid")},
                       {"response", choice}};
        if (!outcome.empty()) server.follow({.action = action, .outcome = outcome});
        return caller.call("bonus", action, fields);
    };
    const auto won = draw("win");
    // `balance` already contains the win. Opening the double-up takes it back as the stake: with
    // 10,400 after a win of 400, opening leaves 10,000, and collecting the doubled 800 gives
    // 10,800.
    const Money balance = won.at("user").at("pointa"), amount = won.at("game").at("winamount");

    const auto dealt = step("initbonus", won.at("game")), opened = step("initbonus", dealt.at("game"));
    EXPECT_EQ(opened.at("game").value("initial", Json()), dealt.at("game").value("initial", Json()))
        << "asking again deals no better card";
    EXPECT_EQ(opened.at("game").at("bettotal"), amount);
    // The double-up was opened twice above, but the stake may be taken only once.
    EXPECT_EQ(opened.at("user").at("pointa"), balance - amount);
    const auto doubled = step("playbonus", opened.at("game"), "win");
    const Json& result = doubled.at("game").at("result");
    const Money worth = amount * (multiplier ? result.at("multiplier").get<Money>() : 2);
    EXPECT_EQ(result.at("winamt"), worth);
    if (!multiplier) {
        EXPECT_EQ(step("playbonus", opened.at("game")).at("error"), "invalid_action")
            << "a guess that was made already";
    }
    EXPECT_EQ(step("collectmatch", doubled.at("game")).at("user").at("pointa"), balance - amount + worth);
    EXPECT_EQ(step("collectmatch", doubled.at("game")).at("error"), "invalid_action") << "paid already";

    const auto again = draw("win");
    const auto lost = step("playbonus", step("initbonus", again.at("game")).at("game"), "lose");
    EXPECT_EQ(lost.at("game").at("result").at("winamt"), 0);
    // The second win was credited and then staked and lost, so it cancels out. What remains
    // missing is the price of that draw.
    EXPECT_EQ(lost.at("user").at("pointa"), balance - amount + worth - total);

    const auto left = draw("win");
    step("initbonus", left.at("game"));
    enter();
    EXPECT_EQ(table.at("user").at("pointa"), left.at("user").at("pointa")) << "who leaves keeps what he held";
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

// The id becomes part of the test's name, so ids must be unique and consist of letters, digits and
// underscores, as GoogleTest demands.
INSTANTIATE_TEST_SUITE_P(Games, SlotTest, testing::ValuesIn(slots::all()),
                         [](const auto& game) { return std::string(game.param->id); });
}  // namespace
}  // namespace standin
