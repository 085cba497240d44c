#include "records/slots/payTable.h"

#include <cmath>

namespace slots {
namespace {

// The payouts of the most and the least valuable symbol, for three, four and five in a row, before the record's
// percentage.
constexpr double dearest[] = {40, 200, 1000}, cheapest[] = {5, 15, 60};
constexpr int    scatters[] = {0, 1, 2, 10, 50};

// Rounds a payout, since players remember 120 better than 117.
int rounded(double amount) {
    const double unit = amount < 20 ? 1 : amount < 100 ? 5 : amount < 300 ? 10 : 50;
    return static_cast<int>(std::lround(amount / unit) * unit);
}

}  // namespace

bool isWild(Name code) { return code.size() == 2 && code[0] == 'W'; }

Name scatterOf(const SlotSpec& spec) { return isWild(spec.scatterCode) ? scatter : spec.scatterCode; }

bool liesAnywhere(const SlotSpec& spec, Name code) {
    return code == scatterOf(spec) || (code.size() == 2 && (code[0] == 'S' || code[0] == 'B'));
}

std::vector<Name> plainSymbols(const SlotSpec& spec) {
    std::vector<Name> plain;
    for (const auto& symbol : spec.symbols) {
        if (!isWild(symbol.code) && !liesAnywhere(spec, symbol.code)) plain.push_back(symbol.code);
    }
    return plain;
}

int pays(const SlotSpec& spec, Name symbol, int count) {
    if (count < 1 || count > std::min(5, spec.grid.columns)) return 0;
    if (symbol == scatterOf(spec)) return scatters[count - 1];
    if (count < 3) return 0;

    const std::vector<Name> ranked = plainSymbols(spec);
    // A row that consists only of wilds pays more than any other.
    if (isWild(symbol)) return 2 * pays(spec, ranked.front(), count);
    const auto found = std::ranges::find(ranked, symbol);
    if (found == ranked.end()) return 0;
    const double rank = static_cast<double>(found - ranked.begin()) / std::max<double>(1, std::ssize(ranked) - 1);
    const double amount = dearest[count - 3] * std::pow(cheapest[count - 3] / dearest[count - 3], rank);
    return std::max(1, rounded(amount * spec.payback.payoutPercent / 100));
}

}  // namespace slots
