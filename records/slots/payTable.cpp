#include "records/slots/payTable.h"

#include <cmath>

namespace slots {
namespace {

// For three, four and five equal symbols in a game of `usualKinds`. Where there are fewer, equal ones meet more often
// and pay less.
constexpr double dearest[] = {40, 200, 1000}, cheapest[] = {5, 15, 60}, usualKinds = 11;
constexpr int    scatters[] = {0, 1, 2, 10, 50};

// Players remember 120 better than 117.
int rounded(double amount) {
    const double unit = amount < 10 ? 1 : amount < 60 ? 5 : amount < 200 ? 10 : 50;
    return static_cast<int>(std::lround(amount / unit) * unit);
}

}  // namespace

int pays(const SlotSpec& spec, Text symbol, int count) {
    if (count < 1 || count > 5) return 0;
    if (symbol == scatter) return scatters[count - 1];
    if (count < 3) return 0;

    std::vector<Text> ranked;
    for (const auto& known : spec.symbols) {
        if (known.code != scatter && known.code != wild) ranked.push_back(known.code);
    }
    // A row of wilds alone is the best there is.
    if (symbol == wild) return 2 * pays(spec, ranked.front(), count);
    const auto found = std::ranges::find(ranked, symbol);
    if (found == ranked.end()) return 0;
    const double kinds = static_cast<double>(ranked.size());
    const double rank = static_cast<double>(found - ranked.begin()) / std::max(1.0, kinds - 1);
    const double amount = dearest[count - 3] * std::pow(cheapest[count - 3] / dearest[count - 3], rank);
    return rounded(amount * std::min(1.0, kinds / usualKinds));
}

}  // namespace slots
