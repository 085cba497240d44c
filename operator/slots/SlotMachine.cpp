#include "operator/slots/SlotMachine.h"

#include "operator/slots/strips.h"
#include "records/slots/payLines.h"
#include "records/slots/payTable.h"

#include <algorithm>

namespace standin {
namespace {
constexpr std::size_t mostFreeGames = 150;

int placeOf(const slots::SlotSpec& spec, slots::Text code) {
    return static_cast<int>(std::ranges::find(spec.symbols, code, &slots::Symbol::code) - spec.symbols.begin());
}
}  // namespace

SlotMachine::SlotMachine(const slots::SlotSpec& spec)
    : spec_(spec), wild_(placeOf(spec, slots::wild)), scatter_(placeOf(spec, slots::scatter)) {
    for (const auto& symbol : spec.symbols) {
        auto& pays = pays_.emplace_back();
        for (int count = 0; count < 6; ++count) pays[count] = slots::pays(spec, symbol.code, count);
    }
    const auto counts = balancedCounts(spec);
    strips_ = shuffledStrips(spec, counts, 1);
    freeStrips_ = shuffledStrips(spec, counts, 2);
}

SlotDraw SlotMachine::draw(const SlotBet& bet, Random& random) const {
    SlotDraw draw{spin(strips_, {}, bet, random)};
    const auto& wildReels = spec_.free.wildReels;
    std::size_t won = draw.paid.freeGames;
    while (draw.free.size() < won) {
        const auto game = draw.free.size();
        auto free =
            spin(freeStrips_, wildReels.empty() ? std::vector<int>{} : wildReels[game % wildReels.size()], bet, random);
        for (auto& win : free.wins) win.amount *= spec_.free.multiplier;
        free.amount *= spec_.free.multiplier;
        if (won >= mostFreeGames) free.freeGames = 0;
        won += free.freeGames;
        draw.freeAmount += free.amount;
        draw.free.push_back(std::move(free));
    }
    return draw;
}

SlotSpin SlotMachine::spin(const Strips& strips, const std::vector<int>& wildReels, const SlotBet& bet,
                           Random& random) const {
    SlotSpin spin;
    std::array<std::array<int, 3>, 5> window;
    for (int column = 0; column < 5; ++column) {
        const auto& strip = strips[column];
        spin.top[column] = random.below(static_cast<int>(strip.size()));
        for (int row = 0; row < 3; ++row) window[column][row] = strip[(spin.top[column] + row) % strip.size()];
    }
    for (const int column : wildReels) window[column - 1].fill(wild_);

    const auto add = [&](SlotWin win, Money stake) {
        win.amount *= stake;
        spin.amount += win.amount;
        if (win.amount > 0) spin.wins.push_back(win);
    };
    for (int line = 1; line <= bet.lines; ++line) add(lineWin(line, window), bet.stake);
    const auto scatters = scatterWin(window);
    add(scatters, bet.total());
    if (std::ranges::count(scatters.won, 1) >= 3) spin.freeGames = spec_.free.award;
    return spin;
}

SlotWin SlotMachine::lineWin(int line, const std::array<std::array<int, 3>, 5>& window) const {
    SlotWin win{line, slots::payLines[line - 1], {}, 0, wild_};
    std::array<int, 5> symbols;
    for (int column = 0; column < 5; ++column) symbols[column] = window[column][win.rows[column] - 1];

    const auto wilds = std::ranges::find_if(symbols, [&](int symbol) { return symbol != wild_; }) - symbols.begin();
    auto length = wilds;
    win.amount = pays_[wild_][wilds];
    if (wilds < 5 && symbols[wilds] != scatter_) {
        const int symbol = symbols[wilds];
        const auto end = std::find_if(symbols.begin() + wilds, symbols.end(),
                                      [&](int other) { return other != symbol && other != wild_; });
        if (const Money more = pays_[symbol][end - symbols.begin()]; more > win.amount) {
            win.amount = more;
            win.symbol = symbol;
            length = end - symbols.begin();
        }
    }
    std::fill_n(win.won.begin(), length, 1);
    return win;
}

SlotWin SlotMachine::scatterWin(const std::array<std::array<int, 3>, 5>& window) const {
    SlotWin win{0, {1, 1, 1, 1, 1}, {}, 0, scatter_};
    for (int column = 0; column < 5; ++column) {
        const auto found = std::ranges::find(window[column], scatter_);
        if (found == window[column].end()) continue;
        win.rows[column] = static_cast<int>(found - window[column].begin()) + 1;
        win.won[column] = 1;
    }
    win.amount = pays_[scatter_][std::ranges::count(win.won, 1)];
    return win;
}
}  // namespace standin
