#include "operator/slots/strips.h"

#include "operator/Random.h"
#include "records/slots/payTable.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace standin {
namespace {
constexpr double targetReturn = 0.945, tolerance = 0.01;
constexpr int scatters[] = {1, 1, 2, 1, 1};                     // on each strip
constexpr int pictures = 3, cards = 4;                          // of each kind on each strip, at first
constexpr int mostWilds = 15, fewestWilds = 5, mostAdded = 40;  // on all strips together

bool isSpecial(slots::Text code) { return code == slots::wild || code == slots::scatter; }

// The cheaper half of the symbols, as places in the record's list.
std::vector<int> cardsOf(const slots::SlotSpec& spec) {
    std::vector<int> plain;
    for (int i = 0; i < static_cast<int>(spec.symbols.size()); ++i) {
        if (!isSpecial(spec.symbols[i].code)) plain.push_back(i);
    }
    return {plain.begin() + static_cast<std::ptrdiff_t>(plain.size() / 2), plain.end()};
}

// Both are dealt out one strip after another, the added cards from the cheapest up.
SymbolCounts countsWith(const slots::SlotSpec& spec, int wilds, int added) {
    const auto kinds = cardsOf(spec);
    SymbolCounts counts;
    for (int column = 0; column < 5; ++column) {
        for (const auto& symbol : spec.symbols) {
            counts[column].push_back(symbol.code == slots::scatter ? scatters[column]
                                     : symbol.code == slots::wild  ? (wilds + 4 - column) / 5
                                                                   : pictures);
        }
        for (const int kind : kinds) counts[column][kind] = cards;
    }
    for (int i = 0; i < added; ++i) ++counts[i % 5][kinds[kinds.size() - 1 - i / 5 % kinds.size()]];
    return counts;
}

// Chances that a cell shows a symbol, column by column.
struct Odds {
    const slots::SlotSpec& spec;
    std::array<std::vector<double>, 5> cell;
    std::array<double, 5> wild{};
    std::array<double, 5> scatterSeen{};  // anywhere in the column's window

    Odds(const slots::SlotSpec& spec, const SymbolCounts& counts, const std::vector<int>& wildReels) : spec(spec) {
        for (int column = 0; column < 5; ++column) {
            const double length = std::accumulate(counts[column].begin(), counts[column].end(), 0);
            const bool covered = std::ranges::count(wildReels, column + 1) > 0;
            for (std::size_t i = 0; i < spec.symbols.size(); ++i) {
                const auto code = spec.symbols[i].code;
                const double share = covered ? code == slots::wild : counts[column][i] / length;
                cell[column].push_back(share);
                if (code == slots::wild) wild[column] = share;
                if (code == slots::scatter) scatterSeen[column] = 3 * share;
            }
        }
    }

    // What a line pays on average, as a multiple of its stake: first some wilds, then a symbol, then a run of both.
    double line() const {
        double sum = 0, lead = 1;
        for (int wilds = 0; wilds < 5; lead *= wild[wilds++]) {
            const int wildPays = slots::pays(spec, slots::wild, wilds);
            for (std::size_t i = 0; i < spec.symbols.size(); ++i) {
                const auto code = spec.symbols[i].code;
                if (code == slots::wild) continue;
                double run = lead * cell[wilds][i];
                if (code == slots::scatter) {
                    sum += run * wildPays;
                    continue;
                }
                for (int length = wilds + 1; length <= 5; ++length) {
                    const double goesOn = length < 5 ? cell[length][i] + wild[length] : 0;
                    sum += run * (1 - goesOn) * std::max(wildPays, slots::pays(spec, code, length));
                    run *= goesOn;
                }
            }
        }
        return sum + lead * slots::pays(spec, slots::wild, 5);
    }

    // The chance of each number of scatters.
    std::array<double, 6> scatters() const {
        std::array<double, 6> chances{1};
        for (const double seen : scatterSeen) {
            for (int n = 5; n > 0; --n) chances[n] = chances[n] * (1 - seen) + chances[n - 1] * seen;
            chances[0] *= 1 - seen;
        }
        return chances;
    }

    double scatterPays() const {
        double sum = 0;
        for (int n = 0; n < 6; ++n) sum += scatters()[n] * slots::pays(spec, slots::scatter, n);
        return sum;
    }

    double freeGames() const {
        const auto chances = scatters();
        return spec.free.award * (chances[3] + chances[4] + chances[5]);
    }
};
}  // namespace

double expectedReturn(const slots::SlotSpec& spec, const SymbolCounts& counts) {
    const Odds paid(spec, counts, {});
    const auto kinds = spec.free.wildReels.empty() ? std::vector<std::vector<int>>{{}} : spec.free.wildReels;
    double worth = 0, again = 0;  // of a free game: what it pays, and how many more it wins
    for (const auto& wildReels : kinds) {
        const Odds free(spec, counts, wildReels);
        worth += spec.free.multiplier * (free.line() + free.scatterPays()) / static_cast<double>(kinds.size());
        again += free.freeGames() / static_cast<double>(kinds.size());
    }
    return paid.line() + paid.scatterPays() + paid.freeGames() * worth / (1 - again);
}

SymbolCounts balancedCounts(const slots::SlotSpec& spec) {
    SymbolCounts best;
    double bestGap = 1e9;
    for (int wilds = mostWilds; wilds >= fewestWilds; --wilds) {
        for (int added = 0; added <= mostAdded; ++added) {
            auto counts = countsWith(spec, wilds, added);
            const double gap = std::abs(expectedReturn(spec, counts) - targetReturn);
            if (gap < bestGap) {
                bestGap = gap;
                best = std::move(counts);
            }
            if (bestGap < tolerance) return best;
        }
    }
    return best;
}

std::array<std::vector<int>, 5> shuffledStrips(const slots::SlotSpec& spec, const SymbolCounts& counts, unsigned seed) {
    for (const unsigned char c : spec.id) seed = seed * 31 + c;
    Random random(seed);
    const auto fits = [&](const std::vector<int>& strip) {
        for (std::size_t i = 0; i < strip.size(); ++i) {
            const int next = strip[(i + 1) % strip.size()], overNext = strip[(i + 2) % strip.size()];
            if (strip[i] == next || (strip[i] == overNext && isSpecial(spec.symbols[strip[i]].code))) return false;
        }
        return true;
    };
    std::array<std::vector<int>, 5> strips;
    for (int column = 0; column < 5; ++column) {
        auto& strip = strips[column];
        for (std::size_t symbol = 0; symbol < spec.symbols.size(); ++symbol) {
            strip.insert(strip.end(), counts[column][symbol], static_cast<int>(symbol));
        }
        do {
            for (std::size_t i = strip.size() - 1; i > 0; --i) std::swap(strip[i], strip[random.below(i + 1)]);
        } while (!fits(strip));
    }
    return strips;
}
}  // namespace standin
