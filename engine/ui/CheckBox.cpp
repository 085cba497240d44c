/*
 * Makes a toggle button look like a box to tick: its icon is a node with two images, a box and a
 * tick that shows only while selected. layOut() places these images before the button places the
 * icon and label.
 */
#include "engine/ui/CheckBox.h"

#include "engine/ui/Theme.h"

CheckBox::CheckBox(std::string label) : ToggleButton(std::move(label)) {
    auto mark = std::make_unique<Node>();
    box = &mark->make<Image>();
    tick = &mark->make<Image>();
    icon(std::move(mark));
}

CheckBox::Marks& CheckBox::marks() {
    askLayOut();
    return marks_;
}

void CheckBox::layOut() {
    const Size size = marks_.box.natural(), inner = marks_.tick.natural();
    applySkin(*box, marks_.box, {0, 0, size.width, size.height});
    // The tick is centred: 20 units in a box of 32 begin at 6.
    applySkin(*tick, marks_.tick,
              {(size.width - inner.width) / 2, (size.height - inner.height) / 2, inner.width, inner.height});
    tick->visible(selected());
    // This comes last, because the button measures the icon that has just been filled.
    ToggleButton::layOut();
}

void CheckBox::usePlainLook() {
    if (marks_.box) return;
    marks_ = {.box = plainSkin(0x20262e, 6), .tick = lineSkin({{0.2, 0.5}, {0.42, 0.74}, {0.8, 0.28}}, 28)};
    marks_.box.size = {32, 32};
    look().gap = metrics::smallGutter;
    look().labelColourDisabled = 0x8d939c;
    look().leastTouch = {metrics::grid, metrics::grid};
}
