/*
 * Draws a button from one of two pairs of pictures and turns touches into taps. Every change of
 * the pressed state goes through `pressed`, which notes when a press began and redraws with
 * `show`.
 */
#include "client/widget/PictureButton.h"

#include "engine/display/Stage.h"
#include "engine/motion/Ticker.h"
#include "engine/text/Text.h"

#include <utility>

void allow(Node& control, bool on) {
    control.touchable(on);
    grey(control, !on);
}

void grey(Node& control, bool on) { control.tone(on ? Tone{.saturation = -1, .brightness = -0.1f} : Tone{}); }

PictureButton::PictureButton(Pair first, Pair second)
    : pairs{std::move(first), std::move(second)}, picture(make<Image>(pairs[0].normal)) {
    touchAsOne(true);
}

void PictureButton::label(std::string text) {
    label_ = std::move(text);
    if (textField) textField->text(label_);
}

void PictureButton::switchBtn(int pair) {
    if (pair != 1 && pair != 2) return;
    shown = pair - 1;
    show();
}

void PictureButton::show() {
    const auto& [normal, pressed] = pairs[shown];
    picture.texture(pressed_ && pressed ? pressed : normal);
}

bool PictureButton::pressedWithin(double seconds) const {
    return pressed_ && Ticker::current().now() - pressedSince < ticksOf(seconds);
}

void PictureButton::pressed(bool on) {
    // Only the step from released to pressed sets the time, so a finger that moves on the button
    // doesn't restart it.
    if (on && !pressed_) pressedSince = Ticker::current().now();
    pressed_ = on;
    show();
}

void PictureButton::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        const bool counts = mayEndOutside || bounds(stage()->root()).contains(touch.at);
        // If the tap must end on the button, a finger that slides off releases it, and one that
        // slides back presses it anew. The state is updated before `tapped` fires, so handlers
        // find the button released.
        pressed(counts && (touch.phase == Touch::began || touch.phase == Touch::moved));
        if (touch.phase == Touch::ended && counts) tapped();
    }
}
