// A button with a skin for each state, a label and an icon. It is tapped when a touch begins and ends on it.
#pragma once

#include "engine/text/Text.h"
#include "engine/ui/Control.h"
#include "engine/ui/TextSize.h"

#include <memory>
#include <optional>

class Button : public Control {
public:
    enum class Side { left, right, top, bottom };

    struct Look {
        // A button can be in several of these states at once. It shows the last one in this list that applies and has a
        // skin.
        Skin up, hover, down, selected, disabled, selectedDisabled;
        TextStyle label = {.across = Align::centre, .down = Align::centre};
        std::optional<Colour> labelColourPressed, labelColourDisabled, labelColourSelected;
        Align alignAcross = Align::centre, alignDown = Align::centre;  // for label and icon together
        Side icon = Side::left;
        Padding padding;
        double gap = 0;
        bool spread = false;     // icon and label stand at opposite ends, at least `gap` apart
        double labelOffset = 0;  // to the right
        Size leastTouch;         // a small button reacts to touches within this size
        double pressedScale = 1, hoveredScale = 1;
        // If true, a tap counts wherever the finger is lifted. Otherwise players can slide off the button to change
        // their mind.
        bool mayEndOutside = false;
    };

    explicit Button(std::string label = {});

    Signal<> tapped;

    const Look& look() const { return look_; }
    Look& look();  // for changing the look: the change is visible after the next layout
    const std::string& label() const { return label_; }
    void label(std::string);
    void icon(Texture);
    void icon(std::unique_ptr<Node>);  // null removes the icon
    Node* icon() const { return icon_; }

    bool selected() const { return selected_; }
    virtual void selected(bool);
    bool pressed() const { return pressed_; }

protected:
    const std::type_info& kind() const override { return typeid(Button); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    Size leastTouch() const override { return look_.leastTouch; }
    void touched(std::span<const Touch>) override;
    void hovered(bool) override;
    virtual void tap() { tapped(); }

private:
    Look look_;
    std::string label_;
    const Skin& skinNow() const;
    Colour labelColour() const;
    Size labelIn(double width) const;  // the label's size, wrapped to this width if its style says so
    double labelRoom(double width) const;
    Size joined(Size label, Size icon) const;
    void press(bool);

    Node& body;  // holds all visible parts, so that they can grow together while pressed
    Image& skin;
    Text& text;
    Node* icon_ = nullptr;
    int finger = -1;
    TextSize labelSize;
    bool selected_ = false, pressed_ = false, hovered_ = false;
};

// A button that a tap selects, and the next tap deselects.
class ToggleButton : public Button {
public:
    using Button::Button;
    using Button::selected;

    Signal<bool> changed;  // after a tap or selected(), if the state has changed
    void selected(bool) override;

protected:
    const std::type_info& kind() const override { return typeid(ToggleButton); }
    void tap() override;
};
