/*
 * Estimates by simulation how much of the bets a slot pays back, and searches for payback numbers
 * that bring this share near the middle of the limits. findPayback changes a copy of the record
 * and calls returnOf for each attempt. That builds a new machine and plays it once per stake
 * level, through returnOn.
 */
#include "operator/slots/payback.h"

#include "operator/slots/SlotMachine.h"

#include <algorithm>
#include <cmath>

namespace standin {
namespace {
constexpr double aim = (leastReturn + mostReturn) / 2;

double returnOn(const SlotMachine& machine, const SlotBet& bet, int draws) {
    // The fixed seed gives the same figure for the same record and number of draws, so attempts
    // can be compared.
    Random random(1);
    Money won = 0;
    const auto choices = machine.choices();
    for (int i = 0; i < draws; ++i) {
        const SlotDraw draw = machine.draw(bet, random);
        won += draw.amount();
        if (draw.paid.waitsForChoice) won += machine.playChoice(random.oneOf(choices), bet, random).amount();
    }
    return 100. * static_cast<double>(won) / static_cast<double>(bet.total() * draws);
}
}  // namespace

double returnOf(const slots::SlotSpec& spec, int draws) {
    const auto machine = makeMachine(spec);
    std::vector<double> returns;
    for (int level = 0; const int stakes : machine->levelStakes())
        returns.push_back(returnOn(*machine, {stakes, 10, ++level}, draws));
    if (returns.empty()) return returnOn(*machine, {spec.lines.count, 10}, draws);
    // The projection ranks by distance, but the return itself comes back: of 93 and 97, the result
    // is 97, as 2.5 is more than 1.5.
    return std::ranges::max(returns, {}, [](double share) { return std::abs(share - aim); });
}

// The return to players grows with the record's percentage, but in steps, since prizes are rounded. If no percentage
// comes near enough, more symbols of low value are added to the strips (`added`).
std::optional<slots::Payback> findPayback(const slots::SlotSpec& record, int draws) {
    constexpr double near = 1;
    constexpr int lowest = 15, highest = 2000;
    slots::SlotSpec spec = record;
    // A step of one whole row of columns gives each strip one more cheap symbol per round.
    for (int added = record.payback.added; added <= record.payback.added + 60; added += spec.grid.columns) {
        const auto returnAt = [&](int percent) {
            spec.payback = {percent, added};
            return returnOf(spec, draws);
        };
        int before = spec.payback.payoutPercent;
        // The first slope takes the return as proportional to the percentage. If 100 returns 90,
        // the slope is 0.9, and the missing 4.5 lead to 105.
        double returnBefore = returnAt(before), slope = returnBefore / before;
        for (int step = 0; step < 3 && std::abs(returnBefore - aim) > near && slope > 0; ++step) {
            const int percent =
                std::clamp(before + static_cast<int>(std::lround((aim - returnBefore) / slope)), lowest, highest);
            // Measuring the same percentage again would change nothing, and the slope below would
            // divide by zero.
            if (percent == before) break;
            const double now = returnAt(percent);
            if (step == 0) slope = (now - returnBefore) / (percent - before);
            before = percent, returnBefore = now;
        }
        if (std::abs(returnBefore - aim) <= near) return spec.payback;
    }
    return {};
}
}  // namespace standin
