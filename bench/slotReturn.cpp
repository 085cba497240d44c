// How fast the stand-in draws, and how much of their bets players get back over a million draws. Jackpots, which the
// slot module adds, give back another 1.2 per cent.
#include "operator/slots/SlotMachine.h"

#include <benchmark/benchmark.h>

namespace {

void slotReturn(benchmark::State& state, const slots::SlotSpec* spec) {
    const standin::SlotMachine machine(*spec);
    const standin::SlotBet     bet{spec->lines.count, 10};
    standin::Random            random(1);
    Money                      staked = 0, won = 0, fromFreeGames = 0;
    for (auto _ : state) {
        const auto draw = machine.draw(bet, random);
        staked += bet.total();
        won += draw.paid.amount + draw.freeAmount;
        fromFreeGames += draw.freeAmount;
    }
    const auto percent = [&](Money part) { return 100.0 * static_cast<double>(part) / static_cast<double>(staked); };
    state.counters["return_percent"] = percent(won);
    state.counters["free_games_percent"] = percent(fromFreeGames);
    if (percent(won) < 92 || percent(won) > 97) state.SkipWithError("players get back too little or too much");
}

}  // namespace

int main(int count, char** words) {
    benchmark::Initialize(&count, words);
    for (const auto* spec : slots::all()) {
        benchmark::RegisterBenchmark(("slot_return/" + std::string(spec->id)).c_str(), slotReturn, spec)
            ->Iterations(1'000'000);
    }
    benchmark::RunSpecifiedBenchmarks();
}
