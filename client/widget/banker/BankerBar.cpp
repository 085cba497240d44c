/*
 * Builds the bar of a banker table from its BankerSpec and passes taps on as signals, without any
 * rules of the game. The constructor makes all buttons of the spec once and hides them. Later the
 * table picks some with show(), which also places them, and locks or frees them with enable().
 * Both amounts go through Field::show(), which fits them into the room beside their names.
 */
#include "client/widget/banker/BankerBar.h"

#include "client/global.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/put.h"
#include "engine/ui/Button.h"

#include <algorithm>

namespace banker {

// Members are set up in the order of their declaration, and putField() reads `spec`, so `spec`
// must stay declared before the fields.
BankerBar::BankerBar(const BankerSpec& spec)
    : spec(spec),
      totalField(putField("bets", 560)),
      winField(putField("win", 602)),
      chosenChip(tables::putChip(*this, {tables::chips.front().art.key, 0}, spec.chip)) {
    chosenChip.tapped.connect(scope(), [this] { chipTapped(); });
    for (const BankerButton& control : spec.buttons) {
        const std::string down = control.picture.pressed();
        PictureButton& button = put(*this, TouchPictures{tables::pictureOf(control.picture), down, spec.firstButton});
        button.tapped.connect(scope(), [this, act = control.act] { tapped(act); });
        buttons[control.act] = &button;
        // Dominoes lie just above the buttons. A player who drags one by its lower edge may touch a button first.
        button.mayEndOutside = !std::holds_alternative<DominoSpec>(spec.game);
        if (control.touched.empty()) continue;
        // If the spec names parts to touch, the picture itself no longer takes touches. Invisible
        // rectangles inside the button take them instead.
        button.children().front()->touchable(false);
        for (const Area& part : control.touched) {
            auto& area = button.make<Quad>(part.width, part.height);
            area.at(part.x, part.y);
            area.alpha(0);
        }
    }
    show({});
    total(0);
    win(0);
}

// Adds a field with its name and an amount. The amount begins where the name ends, since the name is long in some
// languages.
BankerBar::Field BankerBar::putField(Name key, double y) {
    constexpr double right = 205;
    put(*this, Placed{tables::pictureOf(frame), {15, y}});
    Text& name = put(*this, {.key = key, .at = {24, y, 96, 36}, .size = spec.captions});
    shrinkToBox(name);
    // The amount begins at 90 or further right. If the name's text ends 80 into its box at x 24,
    // it begins at 24 + 80 + 6 = 110 and has 95 left up to 205.
    const double left = std::max(90., name.x() + name.textBounds().right() + 6);
    const Caption amount{.at = {left, y, right - left, 36}, .size = {25}, .side = Side::Right, .font = "chineseFont"};
    return {amount, put(*this, amount)};
}

void BankerBar::Field::show(Money amount) const { showFitted(text, caption, shownMoney(amount)); }

// The first act gets the rightmost place. With a first x of 600 and a pitch of 150, three buttons
// stand at 600, 450 and 300. Each act must be in the spec, or the lookup in button() throws.
void BankerBar::show(const std::vector<ButtonAct>& acts) {
    for (const auto& [act, button] : buttons) button->visible(std::ranges::count(acts, act) > 0);
    for (double x = spec.firstButton.x; const ButtonAct act : acts) {
        button(act).x(x);
        x -= spec.buttonPitch;
    }
}

// Hidden buttons are switched too, so one that show() brings up later is in the same state as the
// rest.
void BankerBar::enable(bool on) {
    for (const auto& [act, button] : buttons) button->enabled(on);
}

void BankerBar::changeChip(const tables::ChipShown& chip) { tables::showChip(chosenChip, chip); }
void BankerBar::enableChip(bool on) { allow(chosenChip, on); }

}  // namespace banker
