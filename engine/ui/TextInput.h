// A field to type in, with keyboard, mouse or finger.
#pragma once

#include "engine/text/Text.h"
#include "engine/ui/Control.h"

#include <memory>

class TextInput : public Control {
public:
    struct Look {
        Skin up, focused, disabled;  // missing: up
        TextStyle text, prompt;      // of one line, in the middle of the field's height
        Colour caret = 0xffffff, selection = 0x4a78b8;
        Texture icon, iconFocused;  // at the left; missing: icon
        double iconGap = 0;
        Padding padding;
        Size leastTouch;
    };

    explicit TextInput(std::string prompt = {});
    ~TextInput() override;

    Signal<> changed;  // by the player
    Signal<> entered;  // the return key
    Signal<bool> focusChanged;

    const Look& look() const;
    Look& look();
    const std::string& text() const;
    void text(std::string_view);  // what isn't allowed is left out
    void prompt(std::string);
    bool masked() const;
    void masked(bool);             // shows dots and gives nothing to the clipboard
    void allowed(std::string);     // characters and ranges, as in "0-9a-zA-Z@._-"; empty: all
    void longest(int characters);  // 0: no limit

    void focus();                   // ends when the field is hidden or another place is touched
    void select(int from, int to);  // in characters as people count them
    void selectAll();

    static constexpr Size natural{264, 60};  // without a skin

protected:
    const std::type_info& kind() const override { return typeid(TextInput); }
    void resetLook() override { look() = {}; }
    void plain() override;
    Size measure(Size given) const override;
    void layOut() override;
    Size leastTouch() const override;
    void touched(std::span<const Touch>) override;
    void pressed(const KeyPress&) override;
    void focused(bool) override;

private:
    void chooseAt(int place);
    void showCaret();
    void goOn(int direction);  // to the next field

    struct State;
    std::unique_ptr<State> state;
};
