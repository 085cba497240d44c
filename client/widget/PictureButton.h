// A button made of pictures. It is tapped when a touch that began on it ends, wherever that is.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <string>

class Text;

// Whether a control can be used: grey and untouchable when not.
void allow(Node& control, bool);

class PictureButton : public Node {
public:
    struct Pair {
        Texture normal, pressed;  // without a pressed one the normal stays
    };

    explicit PictureButton(Pair first, Pair second = {});

    Signal<> tapped;
    bool endsAnywhere = true;  // otherwise the touch must end on it, too

    Text* textField = nullptr;  // a child that shows the label; without one the label is only its screen's note

    const std::string& label() const { return label_; }
    void label(std::string);

    void switchBtn(int pair);  // 1 or 2
    bool pressed() const { return pressed_; }
    void pressed(bool);  // shows it pressed or not, whatever fingers do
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
