// A tray with the chips from which the player chooses one. It waits beneath the bar, or beside the stage, and slides in
// when it is opened.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "records/tables/TableSpec.h"

class Button;

namespace tables {

// Adds a button that looks like a chip and shows its value.
Button& putChip(Node& into, const ChipShown&, Spot at, Name style = styles::CHIP_BUTTON);
void showChip(Button&, const ChipShown&);

class chip_tray : public Node {
public:
    chip_tray(const TraySpec&, const std::vector<Money>& stakes);

    Signal<const ChipShown&> picked;

    bool isOpen() const { return touchable(); }
    void openChipTray();
    void closeChipTray();

private:
    const TraySpec& spec;
};

}  // namespace tables
