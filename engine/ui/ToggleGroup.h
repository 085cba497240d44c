// Toggle buttons of which exactly one is selected: at first the first.
#pragma once

#include "engine/ui/Button.h"

#include <vector>

class ToggleGroup {
public:
    explicit ToggleGroup(Scope& owner) : scope(owner) {}

    Signal<> changed;  // by a tap or by select(), if another button was selected before

    void add(ToggleButton&);  // it must live as long as the owner's scope
    int selected() const { return selected_; }
    void select(int index);
    void clear();  // none, silently, until the next is chosen; `selected` is -1

private:
    Scope scope;
    std::vector<ToggleButton*> buttons;
    int selected_ = 0;
};
