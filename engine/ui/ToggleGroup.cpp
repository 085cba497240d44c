#include "engine/ui/ToggleGroup.h"

void ToggleGroup::add(ToggleButton& button) {
    const int index = int(buttons.size());
    buttons.push_back(&button);
    button.selected(index == selected_);
    // A tap on the selected button deselects it, so it must be selected again here.
    button.tapped.connect(scope, [this, index] { select(index); });
}

void ToggleGroup::select(int index) {
    if (index < 0 || index >= int(buttons.size())) return;
    for (int i = 0; i < int(buttons.size()); ++i) buttons[std::size_t(i)]->selected(i == index);
    if (std::exchange(selected_, index) != index) changed();
}

void ToggleGroup::clear() {
    for (ToggleButton* button : buttons) button->selected(false);
    selected_ = -1;
}
