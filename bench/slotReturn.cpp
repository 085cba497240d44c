#include "bench/slotReturn.h"

#include "operator/slots/SlotMachine.h"

double slotReturn(const slots::SlotSpec& spec) {
    const standin::SlotMachine machine(spec);
    const standin::SlotBet bet{spec.lines.count, 10};
    standin::Random random(1);
    constexpr int draws = 1'000'000;
    Money won = 0;
    for (int i = 0; i < draws; ++i) {
        const auto draw = machine.draw(bet, random);
        won += draw.paid.amount + draw.freeAmount;
    }
    return 100. * static_cast<double>(won) / static_cast<double>(bet.total() * draws);
}
