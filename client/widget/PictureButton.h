// A button made of pictures. A tap must begin on the button. Where it may end depends on `mayEndOutside`.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <cstdint>
#include <string>

class Text;

// True makes a control usable; false makes it grey and untouchable.
void allow(Node& control, bool);
void grey(Node& control, bool);  // changes only the look

class PictureButton : public Node {
public:
    struct Pair {
        Texture normal, pressed;  // if `pressed` is empty, a pressed button shows `normal`
    };

    explicit PictureButton(Pair first, Pair second = {});

    Signal<> tapped;
    // True, as in games: a tap counts wherever the finger is lifted. False, as usual for `Button`: the finger must be
    // lifted over the button, so players can change their mind.
    bool mayEndOutside = true;

    Text* textField = nullptr;  // the node that shows the label; null: the label is stored but not shown

    const std::string& label() const { return label_; }
    void label(std::string);

    void switchBtn(int pair);  // shows the first or the second pair of pictures: 1 or 2
    bool pressed() const { return pressed_; }
    bool pressedWithin(double seconds) const;  // a finger that is still on it came down so recently
    void pressed(bool);                        // shows the button as pressed or not, whatever fingers do
    void enabled(bool on) { allow(*this, on); }

protected:
    void touched(std::span<const Touch>) override;

private:
    void show();

    Pair pairs[2];
    Image& picture;
    std::string label_;
    int shown = 0;
    bool pressed_ = false;
    std::int64_t pressedSince = 0;
};
