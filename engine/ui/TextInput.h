// A field to type in, with keyboard, mouse or finger.
#pragma once

#include "engine/text/Text.h"
#include "engine/ui/Control.h"

#include <memory>

class TextInput : public Control {
public:
    struct Look {
        Skin up, focused, disabled;  // if `focused` or `disabled` is missing, `up` is used
        TextStyle text, prompt;      // one line, in the middle of the field's height
        Colour caret = 0xffffff, selection = 0x4a78b8;
        Texture icon, iconFocused;  // at the left; without `iconFocused`, `icon` is used
        double iconGap = 0;
        Padding padding;
        Size leastTouch;
    };

    explicit TextInput(std::string prompt = {});
    ~TextInput() override;

    Signal<> changed;  // sent when the player has changed the text
    Signal<> entered;  // sent when the player presses the return key
    Signal<bool> focusChanged;

    const Look& look() const;
    Look& look();
    const std::string& text() const;
    void text(std::string_view);  // leaves out characters that aren't allowed
    void prompt(std::string);
    bool masked() const;
    void masked(bool);             // shows dots, and copies nothing to the clipboard
    void allowed(std::string);     // characters and ranges, such as "0-9a-zA-Z@._-"; empty: all
    void longest(int characters);  // 0: no limit
    void typedAnew(bool);          // what is typed after a tap, or after the focus came, replaces the text

    void focus();                   // the focus ends when the field is hidden or another place is touched
    void select(int from, int to);  // counted in characters as people see them
    void selectAll();

    static constexpr Size natural{264, 60};  // the size without a skin

protected:
    const std::type_info& kind() const override { return typeid(TextInput); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    Size leastTouch() const override;
    void touched(std::span<const Touch>) override;
    void pressed(const KeyPress&) override;
    void focused(bool) override;

private:
    void chooseAt(int place);
    void showCaret();
    void moveFocus(int direction);  // moves the focus to the next or the previous field

    struct State;
    std::unique_ptr<State> state;
};
