// Toggle buttons of which exactly one is selected, at first the first one.
#pragma once

#include "engine/ui/Button.h"

#include <vector>

class ToggleGroup {
public:
    explicit ToggleGroup(Scope& owner) : scope(owner) {}

    Signal<> changed;  // sent after a tap or select(), if another button was selected before

    void add(ToggleButton&);  // the button must live as long as the owner's scope
    int selected() const { return selected_; }
    void select(int index);
    void clear();  // deselects all buttons without sending `changed`; `selected` is then -1

private:
    Scope scope;
    std::vector<ToggleButton*> buttons;
    int selected_ = 0;
};
