// A text that takes its look from the theme, and may have a background. Where neither is needed, use a Text.
#pragma once

#include "engine/ui/Control.h"
#include "engine/ui/TextSize.h"

class Label : public Control {
public:
    struct Look {
        TextStyle text;
        Skin background;
        Padding padding;
    };

    explicit Label(std::string text = {});

    const Look& look() const { return look_; }
    Look& look();
    const std::string& text() const;
    void text(std::string_view);

protected:
    const std::type_info& kind() const override { return typeid(Label); }
    void resetLook() override { look() = {}; }
    Size measure(Size given) const override;
    void layOut() override;

private:
    Look look_;
    Image& background;
    Text& words;
    TextSize size;
};
