/*
 * Draws one bet as a stack of chips with its amount beneath, and runs the timed moves that take it
 * off the table. moveTo rebuilds the stack, while `shown` carries the amount over to the new one.
 * A win is a chain of delayed steps ending in giveBack, which reports the money through
 * `context.paid` after the chips' flight.
 */
#include "client/widget/banker/BetChips.h"

#include "client/widget/casino/Fountain.h"
#include "client/widget/casino/sounds.h"
#include "engine/display/Stage.h"

#include <algorithm>

namespace banker {

namespace {

// `amountWidth`: no wider, since the amount of another bet may stand beside this one.
constexpr double winBeside = 50, amountWidth = 92;
constexpr Name slidingSound = "move_chip_long";

}  // namespace

BetChips::BetChips(const BetContext& context, Spot corner)
    : context(context),
      home(corner),
      chips(make<Node>()),
      label(make<Node>()),
      amountBox(label.make<tables::AmountBox>()),
      wonBox(label.make<tables::AmountBox>(tables::AmountBox::textOnGold, tables::wonPlate)) {
    touchable(false);
    label.scale(context.spec.amountScale);
    reset();
}

void BetChips::show(Money amount) {
    shown = amount;
    stack->show(amount);
    showAmount(amount, *stack, amountBox);
}

void BetChips::moveTo(Spot corner) {
    chips.clear();
    stack = &chips.make<tables::ChipStack>(context.spec.chipStyle, context.chipValues, corner);
    if (shown > 0) show(shown);
}

// `shown` must be zero before moveTo, or the old amount would be drawn again at home. The
// constructor relies on this call for its first stack.
void BetChips::reset() {
    shown = 0;
    hideAmounts();
    moveTo(home);
}

void BetChips::hideAmounts() {
    for (tables::AmountBox* box : {&amountBox, &wonBox}) box->visible(false);
}

// Shows the amount beneath the chips. The label has a scale of its own, so its pivot must be the amount's middle.
void BetChips::showAmount(Money amount, const tables::ChipStack& under, tables::AmountBox& box) {
    const Spot by = context.spec.chipStyle.stake, chip = under.middle();
    // The limit keeps the lower half of the amount on the stage when the chips lie near the bottom
    // edge.
    const Spot middle{chip.x + by.x, std::min(chip.y + by.y, Stage::size.height - tables::AmountBox::size.height / 2)};
    label.pivot(middle.x, middle.y);
    label.at(middle.x, middle.y);
    hideAmounts();
    const double half = context.spec.chipStyle.size / 2;
    // Won chips lie 50 to the left of the bet. For them the area runs from 12 left of their middle
    // to 50 + half right of it, which is the right edge of the bet's own chips.
    const Area below = &box == &wonBox && shown > 0 ? Area{chip.x - 12, 0, 12 + winBeside + half, 0}
                                                    : Area{chip.x - half, 0, 2 * half, 0};
    box.show(amount, middle, below, amountWidth);
}

void BetChips::leaveFor(Spot point) {
    hideAmounts();
    stack->flyTo(point);
    tables::playSound(slidingSound);
}

double BetChips::lose() {
    leaveFor(context.spec.chipStyle.offTable);
    return leaveSeconds;
}

double BetChips::giveBack() {
    leaveFor(context.spec.chipStyle.winBox);
    // The amount is copied now, since `shown` may have changed when the timer fires, for instance
    // through reset.
    scope().clock().after(context.spec.chipStyle.flight, [this, amount = shown] { context.paid(amount); });
    return leaveSeconds;
}

double BetChips::win(Money returned) {
    constexpr double joins = 1.4, joined = 1.7, leaves = winSeconds - leaveSeconds;
    const tables::ChipStyle& style = context.spec.chipStyle;
    // With a bet of 100 and 250 returned, 150 flies in. If less comes back than was bet, this is
    // 0.
    const Money won = std::max<Money>(0, returned - shown);
    // A bonus is paid where no bet lies, so its chips needn't lie beside others.
    const double aside = shown > 0 ? winBeside : 0;
    auto& beside = chips.make<tables::ChipStack>(style, context.chipValues,
                                                 Spot{stack->anchor.x - aside, stack->anchor.y}, tables::Whose::won);
    beside.show(won);
    beside.flyIn(style.offTable);
    tables::playSound(slidingSound);
    const Area over{stack->anchor.x, stack->anchor.y - beside.rise(), style.size, style.size + beside.rise()};
    auto& joy = make<tables::Fountain>(Area{over.x - aside, over.y, aside + over.width, over.height});
    joy.visible(false);
    // The fountain was added last and would cover the chips and the amount. Raising them in this
    // order leaves the amount on top.
    for (Node* above : {&chips, &label}) above->raise();

    // The amount of the win replaces that of the bet: side by side, one would cover the other.
    Clock& clock = scope().clock();
    clock.after(style.flightIn, [this, won, &beside, &joy] {
        joy.visible(true);
        showAmount(won, beside, wonBox);
    });
    clock.after(joins, [this, over, &beside, &joy, &clock] {
        hideAmounts();
        clock.tween(beside, joined - joins, {{Property::x, over.x}});
        joy.moveTo(over, joined - joins);
    });
    // From here `shown` is the full sum, which giveBack will report, so this step must come before
    // `leaves` at 2.2 seconds.
    clock.after(joined, [this, returned, &beside] {
        beside.dispose();
        show(returned);
    });
    clock.after(leaves, [this, &joy] {
        joy.dispose();
        giveBack();
    });
    return winSeconds;
}

}  // namespace banker
