// Compares the wins of ovanthe, lamberosk and wystravel with the rules that the games' guides show to players.
#include "operator/slots/SlotMachine.h"
#include "records/slots/payTable.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct FreeLine {
    const SlotSpin &paid, &game;
    std::vector<Name> shown;  // the symbols that the reels show in the cells of the line's win
    Name symbol;
    Money times;  // the line's win is this many times the amount in the pay table

    bool has(Name code) const { return std::ranges::count(shown, code) > 0; }
};

void forFreeLines(Name id, Name outcome, const std::function<void(const FreeLine&)>& judge) {
    const SlotMachine& machine = *machineOf(id);
    const auto& symbols = machine.spec.symbols;
    Random random(5);
    for (int round = 0; round < 10; ++round) {
        const SlotDraw draw = machine.draw({machine.spec.lines.count, 1}, random, outcome).value();
        for (const SlotSpin& game : draw.free)
            for (const SlotWin& win : game.wins) {
                if (win.line == 0) continue;
                FreeLine line{draw.paid, game, {}, symbols[win.symbol].code, 0};
                for (int column = 0; win.won[column]; ++column)
                    line.shown.push_back(symbols[game.landed[column][win.rows[column] - 1]].code);
                line.times = win.amount / slots::pays(machine.spec, line.symbol, int(line.shown.size()));
                judge(line);
            }
    }
}

TEST(SlotAddOns, OnlyLinesWithAKeyAreMultiplied) {
    forFreeLines("slot_ovanthe", "multiplier", [](const FreeLine& line) {
        EXPECT_EQ(line.times, line.has("W2") ? line.game.own.at("bonusdata").at("multiplier").get<Money>() : 1);
    });
}

TEST(SlotAddOns, TheEggsAddUpToTheFreeGames) {
    forFreeLines("slot_lamberosk", "eggs", [](const FreeLine& line) {
        int games = 0;
        for (const Json& egg : line.paid.own.at("bonusdata").at("display_pick"))
            games += std::stoi(egg.get<std::string>());
        EXPECT_EQ(games, line.paid.freeGames);
        EXPECT_EQ(line.times, line.paid.next.multiplier);
    });
}

TEST(SlotAddOns, FoundSymbolsStandForOthers) {
    int stoodIn = 0;
    forFreeLines("slot_wystravel", "sil_free", [&](const FreeLine& line) {
        const Json& found = line.paid.own.at("bonusdata").at("display_pick");
        for (const Name code : line.shown) {
            if (code == line.symbol || code == slots::wild) continue;
            EXPECT_EQ(std::count(found.begin(), found.end(), std::string(code)), 1) << code;
            ++stoodIn;
        }
    });
    EXPECT_GT(stoodIn, 0);
}
}  // namespace
}  // namespace standin
