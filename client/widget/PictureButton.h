// A button made of pictures. It is tapped when a touch that began on it ends, wherever that is.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <string>

class Text;

// Lets a control be used, or makes it grey and untouchable.
void allow(Node& control, bool);

class PictureButton : public Node {
public:
    struct Pair {
        Texture normal, pressed;  // without a `pressed` picture, `normal` stays while a finger is on it
    };

    explicit PictureButton(Pair first, Pair second = {});

    Signal<> tapped;
    // In games, a touch counts wherever it ends. False, the default of `Button`: it must end on the button, so that
    // players can change their mind.
    bool endsAnywhere = true;

    Text* textField = nullptr;  // a child that shows the label; null: the label is kept, but not shown

    const std::string& label() const { return label_; }
    void label(std::string);

    void switchBtn(int pair);  // shows the first or the second pair of pictures: 1 or 2
    bool pressed() const { return pressed_; }
    void pressed(bool);  // shows the button as pressed or not, whatever fingers do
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
};
