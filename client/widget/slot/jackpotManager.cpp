/*
 * Builds a node with an optional plate and a text for each meter, and keeps the amount it shows in
 * its MeterView. Amounts at the opening are set directly; polled ones go through countTo(), which
 * continues from the amount shown at that moment.
 */
#include "client/widget/slot/jackpotManager.h"

#include "client/countUp.h"
#include "client/global.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace {

constexpr int countTicks = 90;

}  // namespace

jackpotManager::jackpotManager(const std::vector<slots::Meter>& specs, Node& into) {
    for (const slots::Meter& spec : specs) {
        auto& node = into.make<Node>();
        if (!spec.plate.key.empty()) putArt(node, spec.plate, spec.plateAt);
        const Caption caption{
            .at = spec.at, .size = {spec.fontSize}, .colour = 0xebebeb, .side = Side::Centre, .font = "bonusFont"};
        // Each meter counts in a scope of its own, so renewing one doesn't disturb the others.
        meters.push_back({spec, &node, caption, &put(node, caption), std::make_unique<Scope>(into.scope())});
    }
}

void jackpotManager::setJackpotAmt(std::span<const Money> amounts) {
    // The amounts are matched to the meters by position, so there must be at least as many of them
    // as meters.
    for (std::size_t i = 0; i < meters.size(); ++i) show(meters[i], amounts[i]);
}

void jackpotManager::setGrandJackpot(std::optional<Money> amount) {
    for (MeterView& meter : meters)
        if (meter.spec.polled() && amount) countTo(meter, *amount);
}

void jackpotManager::hideAbove(double edge) {
    for (const MeterView& meter : meters) meter.node->visible(meter.node->bounds().y >= edge);
}

void jackpotManager::fadeIn(double seconds) {
    for (const MeterView& meter : meters) {
        meter.node->alpha(0);
        meter.node->scope().clock().tween(*meter.node, seconds, {{Property::alpha, 1}});
    }
}

void jackpotManager::show(MeterView& meter, Money amount) {
    meter.amount = amount;
    showFitted(*meter.text, meter.caption, shownMoney(amount));
}

void jackpotManager::countTo(MeterView& meter, Money amount) {
    // Renewing the scope ends a count that still runs; otherwise two counts would write to the
    // same meter.
    meter.counting->renew();
    const Money from = meter.amount;
    if (amount <= from) return show(meter, amount);
    // From 1000 to 1900 the step is 900 / 90 = 10. A rise of less than 90 would give a step of 0,
    // so it is at least 1. The callback refers to the MeterView, so `meters` must not grow after
    // the constructor.
    const Money step = std::max<Money>(1, (amount - from) / countTicks);
    countUp(*meter.counting, amount - from, step, [this, &meter, from](Money moved) { show(meter, from + moved); }, {});
}
