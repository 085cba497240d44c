#include "client/widget/casino/chip_tray.h"

#include "client/global.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/motion/Clock.h"
#include "engine/ui/Button.h"

#include <algorithm>
#include "records/skins/styles.h"

namespace tables {

namespace {

constexpr double first = 250, pitch = 80, down = 600;
constexpr Area backdrop{0, 595, 960, 150};

}  // namespace

::Button& putChip(Node& into, const ChipShown& chip, Spot at, Text style) {
    auto& button = into.make<::Button>();
    button.styleName(std::string(style));
    button.validate();
    showChip(button, chip);
    button.at(at.x, at.y);
    return button;
}

// Long values get smaller figures.
void showChip(::Button& button, const ChipShown& chip) {
    constexpr double figures = 13, room = 38;
    TextStyle& label = button.look().label;
    label.size = figures;
    button.label(shownMoney(chip.value));
    label.size *= std::min(1., room / std::max(1., TextSize().of(button.label(), label).width));
    button.look().up = skinOf({chip.picture, Media::Game});
}

chip_tray::chip_tray(const TraySpec& spec, const std::vector<Money>& stakes) : spec(spec) {
    touchable(false);
    auto& ground = make<Quad>(backdrop.width, backdrop.height, 0x000000);
    ground.at(backdrop.x, backdrop.y);
    ground.alpha(spec.shade);

    double x = first;
    for (int count = 0; const ChipShown& chip : trayChips(stakes)) {
        putChip(*this, chip, {x, down}, spec.style).tapped.connect(scope(), [this, chip] {
            click();
            picked(chip);
            closeChipTray();
        });
        x += ++count == 6 ? spec.lastPitch : pitch;
    }
}

void chip_tray::openChipTray() {
    touchable(true);
    slide(-spec.rise, 0.5);
}

void chip_tray::closeChipTray() {
    if (!open()) return;
    touchable(false);
    slide(0, 1.5);
}

void chip_tray::slide(double to, double seconds) { scope().motion().tween(*this, seconds, {{Property::y, to}}); }

}  // namespace tables
