/*
 * Builds the bar from a `BarSpec` and keeps its amounts, buttons and chosen chip up to date. The
 * constructor puts all parts in place and then sets them to a state without bets. Touches go out
 * through `tapped` and `chipTapped`; the bar itself decides nothing about bets. Buttons are found
 * by their `ButtonAct`, and a table may lack some of them, so most functions accept a missing one.
 */
#include "client/widget/casino/BottomBar.h"

#include "client/global.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/put.h"
#include "client/widget/theme.h"
#include "engine/ui/Button.h"

namespace tables {

namespace {

constexpr double barGap = 8, chipHop = 10;

// Puts the frame and the caption, and returns the still empty text that `showAmount` fills later.
Text& putAmount(Node& into, const AmountField& field) {
    const Area& box = field.box;
    put(into, field.frame, box);
    if (field.caption.empty()) {  // the frame has a picture at its left instead of a caption
        // The picture takes a square as wide as the box is high. In a box of 200 x 40, the text
        // starts 48 from the left and is 140 wide, which leaves 12 at the right.
        const Area beside{box.x + box.height + barGap, box.y, box.width - box.height - 2.5 * barGap, box.height};
        return put(into, {.at = beside, .colour = field.colour, .side = Side::Right, .font = "chineseFont"}, "");
    }
    const Area above{box.x + barGap, box.y + 5, box.width - 2 * barGap, 22};
    shrinkToBox(put(into, {.key = field.caption,
                           .at = above,
                           .size = fontSize(23),
                           .colour = field.captionColour,
                           .side = Side::Centre}));
    return put(into,
               {.at = {above.x, box.y + 26, above.width, 36},
                .colour = field.colour,
                .side = Side::Centre,
                .font = "chineseFont"},
               "");
}

void showAmount(Text& amount, const AmountField& field, Money money) {
    // Goes back to the full size before shrinking. Otherwise a short amount would stay as small as
    // a long one before it.
    TextStyle style = amount.style();
    style.size = field.size;
    amount.style(style);
    amount.text(shownMoney(money));
    shrinkToBox(amount);
}

}  // namespace

BottomBar::BottomBar(const BarSpec& spec, Money firstStake)
    : spec(spec), chipTimer(scope(), Period{1000}, 0, [this] { hopChip(); }) {
    // Takes all touches, so that none reaches the chip tray, which waits beneath the bar.
    put(*this, spec.ground).touchable(true);
    if (spec.inlay.picture) put(*this, spec.inlay);
    totalBetTxt = &putAmount(*this, spec.total);
    winTxt = &putAmount(*this, spec.win);
    Area place = spec.row;
    // Divides the row evenly, with gaps only between the buttons: 3 buttons in 400 get (400 + 8) /
    // 3 - 8 = 128 each, and 3 * 128 + 2 * 8 is 400 again.
    place.width = (spec.row.width + barGap) / double(spec.buttons.size()) - barGap;
    for (const TableButton& button : spec.buttons) {
        // A button with a box of its own goes there, but its share of the row stays free, since
        // `place` moves on for each button.
        buttons[button.act] = &putButton(button, button.box.width > 0 ? button.box : place);
        light(button.act, false);
        place.x += place.width + barGap;
    }
    // This picture is provisional; `changeChip` replaces it with the chip that is really chosen.
    chosenChip = &putChip(*this, {chips.front().art.key, firstStake}, {spec.chip.x, spec.chip.y + spec.chipSunk});
    chosenChip->tapped.connect(scope(), [this] { chipTapped(); });
    chipTimer.start();
    // These calls use the buttons and texts made above, so they must stay at the end.
    showStaked(false);
    total(0);
    win(0);
}

// Makes a button from pictures if the table has one for it, or else a labelled one in the given
// style. Both report the same act through `tapped`.
Node& BottomBar::putButton(const TableButton& wanted, const Area& place) {
    const auto report = [this, act = wanted.act] { tapped(act); };
    if (!wanted.picture.key.empty()) {
        const std::string down = std::string(wanted.picture.key) + "_down";
        auto& button = put(*this, TouchPictures{pictureOf(wanted.picture), down, {place.x, place.y}});
        button.tapped.connect(scope(), report);
        return button;
    }
    auto& button = make<Button>(langTranslate(wanted.label));
    button.addStyleName(std::string(wanted.style));
    button.look().mayEndOutside = true;
    if (spec.largeLabels) buttonFontSizeUpdate(button, 0xffffff, 3);
    button.size(place.width, place.height);
    button.at(place.x, place.y);
    button.tapped.connect(scope(), report);
    return button;
}

void BottomBar::total(Money staked) { showAmount(*totalBetTxt, spec.total, staked); }
void BottomBar::win(Money won) { showAmount(*winTxt, spec.win, won); }

void BottomBar::showStaked(bool any) {
    light(ButtonAct::commit, any);
    // On a bar without NEXT, CLEAR stays as it is. A bar with NEXT must have CLEAR too, because
    // the last line doesn't check for it.
    if (!button(ButtonAct::next)) return;
    button(ButtonAct::next)->visible(!any);
    button(ButtonAct::clear)->visible(any);
}

void BottomBar::light(ButtonAct act, bool on) {
    const auto wanted = std::ranges::find(spec.buttons, act, &TableButton::act);
    if (wanted == spec.buttons.end() || !wanted->on) return;
    // The cast requires that a button with an `on` picture was made as a `Button`.
    auto& lit = static_cast<Button&>(*button(act));
    lit.validate();
    lit.look().up = lit.look().down = skinOf(on ? wanted->on : wanted->off);
    lit.look().pressedScale = 0.96;
}

void BottomBar::changeChip(const ChipShown& chip) { showChip(*chosenChip, chip); }

Node* BottomBar::button(ButtonAct act) const {
    const auto found = buttons.find(act);
    return found == buttons.end() ? nullptr : found->second;
}

void BottomBar::enable(ButtonAct act, bool on) {
    // A missing button is skipped, so `Betting::enable` can name acts that this table doesn't
    // have.
    if (Node* found = button(act)) allow(*found, on);
}

void BottomBar::enableChip(bool on) { allow(*chosenChip, on); }

void BottomBar::hopChip() {
    // The timer runs on while the chip is disabled; only the hop is left out.
    if (!chosenChip->touchable()) return;
    chosenChip->y(spec.chip.y - chipHop);
    // The chip jumps up by 10 at once and sinks back in 0.2 seconds, well before the next hop.
    scope().clock().tween(*chosenChip, 0.2, {{Property::y, spec.chip.y}});
}

}  // namespace tables
