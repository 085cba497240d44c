#include "client/widget/casino/BottomBar.h"

#include "client/global.h"
#include "client/theme/theme.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/put.h"
#include "engine/ui/Button.h"

namespace tables {

namespace {

constexpr double barY = 560, barHeight = 65;
constexpr Area totalBox{8, barY, 180, barHeight}, winField{196, barY, 160, barHeight},
    buttonRow{486, barY, 466, barHeight};
constexpr double gap = 8, hop = 10, largestAmount = 35;

// A caption above its amount.
::Text& putAmount(Node& into, Text caption, const Area& box) {
    put(into, amountFrame, box);
    const Area above{box.x + gap, box.y + 5, box.width - 2 * gap, 22}, below{above.x, box.y + 26, above.width, 36};
    shrinkToBox(put(into, {.key = caption, .at = above, .size = fontSize(23), .side = Side::Centre}));
    return put(into, {.at = below, .side = Side::Centre, .font = "chineseFont"}, "");
}

void show(::Text& amount, Money money) {
    TextStyle style = amount.style();
    style.size = largestAmount;
    amount.style(style);
    amount.text(shownMoney(money));
    shrinkToBox(amount);
}

}  // namespace

BottomBar::BottomBar(const TableSpec& spec, Money firstStake)
    : totalBetTxt(putAmount(*this, "totalbets", totalBox)),
      winTxt(putAmount(*this, "win", winField)),
      chipTimer(scope(), Period{1000}, 0, [this] { chipMove(); }) {
    const double width = (buttonRow.width + gap) / double(spec.buttons.size()) - gap;
    double x = buttonRow.x;
    for (const auto& [act, label, style] : spec.buttons) {
        auto& button = make<::Button>(langTranslate(label));
        button.styleName(std::string(style));
        buttonFontSizeUpdate(button, 0xffffff, 3);
        button.size(width, barHeight);
        button.at(x, barY);
        button.tapped.connect(scope(), [this, act] { tapped(act); });
        buttons[act] = &button;
        x += width + gap;
    }
    display_chip = &putChip(*this, {chips.front().art.key, firstStake}, spec.chipButton);
    display_chip->tapped.connect(scope(), [this] { chipTapped(); });
    chipTimer.start();
    total(0);
    win(0);
}

void BottomBar::total(Money staked) { show(totalBetTxt, staked); }
void BottomBar::win(Money won) { show(winTxt, won); }

void BottomBar::changeChip(const ChipShown& chip) {
    display_chip->look().up = skinOf({chip.picture, Media::Game});
    display_chip->label(shownMoney(chip.value));
}

void BottomBar::enable(Do act, bool on) {
    if (const auto button = buttons.find(act); button != buttons.end()) allow(*button->second, on);
}

void BottomBar::enableChip(bool on) { allow(*display_chip, on); }

void BottomBar::chipMove() {
    if (!display_chip->touchable()) return;
    display_chip->y(barY - hop);
    scope().motion().tween(*display_chip, 0.2, {{Property::y, barY}});
}

}  // namespace tables
