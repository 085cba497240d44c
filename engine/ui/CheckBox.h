// A toggle button that looks like a box to tick, with its label beside it.
#pragma once

#include "engine/ui/Button.h"

class CheckBox : public ToggleButton {
public:
    using ToggleButton::ToggleButton;

protected:
    const std::type_info& kind() const override { return typeid(CheckBox); }
    void plain() override;
};
