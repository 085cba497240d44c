// A toggle button that looks like a box to tick, with its label beside it.
#pragma once

#include "engine/ui/Button.h"

class CheckBox : public ToggleButton {
public:
    struct Marks {
        Skin box, tick;
    };

    explicit CheckBox(std::string label = {});

    Marks& marks();

protected:
    const std::type_info& kind() const override { return typeid(CheckBox); }
    void resetLook() override { ToggleButton::resetLook(), marks() = {}; }
    void usePlainLook() override;
    void layOut() override;

private:
    Marks marks_;
    Image *box = nullptr, *tick = nullptr;
};
