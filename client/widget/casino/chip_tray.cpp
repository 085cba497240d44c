/*
 * Builds the chip buttons and the tray that offers them. A tap on a chip emits `picked` and then
 * closes the tray. Whether the tray is touchable also serves as its open state, so the constructor
 * leaves it closed.
 */
#include "client/widget/casino/chip_tray.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "engine/motion/Clock.h"
#include "engine/ui/Button.h"

namespace tables {

Button& putChip(Node& into, const ChipShown& chip, Spot at, Name style) {
    auto& button = into.make<Button>();
    button.addStyleName(std::string(style));
    button.validate();
    button.look().mayEndOutside = true;
    showChip(button, chip);
    button.at(at.x, at.y);
    return button;
}

// Shows this chip on the button. Long values get smaller figures.
void showChip(Button& button, const ChipShown& chip) {
    constexpr double figures = 17, room = 45;
    TextStyle& label = button.look().label;
    // Starts again from the full size, since an earlier call may have shrunk this button's label
    // for a longer value.
    label.size = figures;
    button.label(shownMoney(chip.value));
    shrinkToWidth(label, button.label(), room);
    button.look().up = skinOf({chip.picture, Media::Game});
}

chip_tray::chip_tray(const TraySpec& spec, const std::vector<Money>& stakes) : spec(spec) {
    touchable(false);
    at(spec.closed.x, spec.closed.y);
    auto& ground = make<Quad>(spec.band.width, spec.band.height, 0x000000);
    ground.at(spec.band.x, spec.band.y);
    ground.alpha(spec.shade);

    Spot place = spec.first;
    for (int count = 0; const ChipShown& chip : trayChips(stakes)) {
        putChip(*this, chip, place, spec.style).tapped.connect(scope(), [this, chip] {
            clickSound();
            picked(chip);
            closeChipTray();
        });
        // Stops after spec.most chips. The count is at least 1 here, so a value of 0 sets no
        // limit.
        if (++count == spec.most) break;
        place = {place.x + (count == 6 ? spec.lastPitch : spec.step.x), place.y + spec.step.y};
    }
}

void chip_tray::openChipTray() {
    touchable(true);
    slideIn({0, -spec.rise}, 0.5);
}

void chip_tray::closeChipTray() {
    if (!isOpen()) return;
    // Set before the slide, so that a chip can't be picked during the 1.5 seconds in which the
    // tray moves out.
    touchable(false);
    scope().clock().tween(*this, 1.5, {{Property::x, spec.closed.x}, {Property::y, spec.closed.y}});
}

}  // namespace tables
