#include "tour/slots/SlotJudge.h"

#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/slot/TotalWin.h"
#include "operator/kit.h"

#include <algorithm>
#include <set>

namespace {

bool showsAmount(const Node& node, Money amount) {
    if (const auto* text = dynamic_cast<const Text*>(&node)) return amountIn(text->text()) == amount;
    return std::ranges::any_of(node.children(), [&](const auto& child) { return showsAmount(*child, amount); });
}

// Without the bar of free games, which may still be leaving.
std::size_t thingsOn(const Slot& slot) {
    return std::size_t(std::ranges::count_if(
        slot.children(), [](const auto& child) { return !dynamic_cast<const FreeView*>(child.get()); }));
}

Money cashOf(const Json& reply) {
    const int kind = reply.at("jackpot").at("awards");
    return kind == 0 || kind == standin::itemAward ? 0 : reply.at("jackpot").at("amount").get<Money>();
}

}  // namespace

Money amountIn(std::string_view text) {
    Money amount = 0;
    for (const char figure : text)
        if (figure >= '0' && figure <= '9') amount = amount * 10 + (figure - '0');
    return amount;
}

SlotJudge::SlotJudge(Visit& visit, const Slot& slot, const Json& table, Json reply, Money paid, std::string round)
    : visit(visit),
      slot(slot),
      field(slot.playfield()),
      table(table),
      drawn(std::move(reply)),
      paid(paid),
      round(std::move(round)),
      atRest(thingsOn(slot)) {
    Money before = 0;
    const auto add = [&](const Json& told) {
        results.push_back({told, before + told.at("winamount").get<Money>()});
        const Json& bonus = told.at("bonusamt");
        before = results.back().sum + (bonus.is_array() ? bonus.at(0) : bonus).get<Money>();
    };
    add(drawn.at("game"));
    for (const Json& game : drawn.at("game").at("freespindata")) add(game);
}

int SlotJudge::indexOfShown() const {
    const Round& now = field.round;
    if (slot.phase() == Phase::drawing || slot.phase() == Phase::landing) return -1;
    if (now.shown == &now.draw) return now.inFree ? 0 : now.played;  // the last free game stays on the reels
    for (int game = 0; game < std::ssize(now.draw.freeGames); ++game)
        if (now.shown == &now.draw.freeGames[std::size_t(game)]) return game + 1;
    return -1;
}

void SlotJudge::watch() {
    watchOverlays();
    shown = indexOfShown();
    if (shown < 0) return;
    must(shown < std::ssize(results), "it plays more free games than were drawn");
    Result& result = results[std::size_t(shown)];
    if (!std::exchange(result.landed, true)) judgeWindow(result.told);
    result.framed = result.framed || (!result.told.at("paylinedata").empty() && framesFit(result.told));
    const Money written = amountIn(field.bar.shownWin());
    result.amount = result.amount || written == result.told.at("winamount") || written == result.sum;
    result.staged = result.staged || (field.round.bonusOwed && thingsOn(slot) > atRest);
    if (result.told.at("paylinedata").empty() && shown == 0 && results.size() == 1 && result.told.at("bonus") == 0)
        must(field.frames.framed().empty(), "cells are framed that haven't won");
}

void SlotJudge::judgeWindow(const Json& told) const {
    const slots::Grid& grid = field.spec.grid;
    const auto window = field.reels.window();
    for (int column = 1; column <= grid.columns; ++column) {
        if (field.frames.covers(column)) continue;
        const std::string key = std::to_string(column);
        for (std::size_t row = 0; row < std::size_t(grid.rows); ++row) {
            const Json& code = grid.window == slots::Window::indexes
                                   ? table.at("game")
                                         .at("reels")
                                         .at(told.at("reelset"))
                                         .at(key)
                                         .at(told.at("reelsdisplay").at(key).at(row).get<std::size_t>())
                                   : told.at("reels").at(key).at(row + (grid.window == slots::Window::paddedCodes));
            const std::string& seen = window[std::size_t(column - 1)][row];
            must(code == seen, "column " + key + " shows " + seen + " where " + code.dump() + " was drawn");
        }
    }
}

// Every won cell, and no other but for a wild that fills its column.
bool SlotJudge::framesFit(const Json& told) const {
    std::set<slots::Cell> won;
    for (const Json& win : told.at("paylinedata"))
        for (std::size_t column = 0; column < win.at("paylinepattern").size(); ++column)
            if (win.at("paylinepattern")[column] == 1) won.insert({int(column) + 1, win.at("paylineposition")[column]});
    const auto framed = field.frames.framed();
    return std::ranges::includes(framed, won) && std::ranges::all_of(framed, [&](slots::Cell cell) {
               return won.contains(cell) ||
                      std::ranges::count(framed, cell.column, &slots::Cell::column) == field.spec.grid.rows;
           });
}

void SlotJudge::watchOverlays() {
    for (const auto& child : slot.children()) {
        if (dynamic_cast<const jackpotprizeAnimation*>(child.get())) prize = true;
        if (dynamic_cast<const jackpotAnimation*>(child.get())) jackpot = jackpot || showsAmount(*child, cashOf(drawn));
        if (dynamic_cast<const TotalWin*>(child.get())) total = total || showsAmount(*child, paid - cashOf(drawn));
    }
}

void SlotJudge::verdict() const {
    for (const Result& result : results) {
        const std::string which =
            &result == &results.front() ? "the paid spin" : "free game " + std::to_string(&result - results.data());
        must(result.landed, which + " isn't shown");
        must(result.framed || result.told.at("paylinedata").empty(),
             "the frames of " + which + " aren't its won cells");
        must(result.amount, "the win of " + which + " isn't written");
        must(result.staged || result.told.at("bonus") == 0 ||
                 std::ranges::count(field.spec.steps, slots::Step::bonus) == 0,
             "the bonus of " + which + " doesn't open");
    }
    must(jackpot == (cashOf(drawn) > 0), "the jackpot isn't shown as it was drawn");
    must(prize == (drawn.at("jackpot").at("awards") == standin::itemAward), "the prize isn't shown as it was drawn");
    must(total || results.size() == 1, "the total isn't shown");
}
