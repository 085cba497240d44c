/*
 * Draws a button from one of two pairs of pictures and offers `allow`, which greys a control and
 * stops its touches. Touches set `lit`, `switchBtn` sets `shown`, and both end in `show`, which
 * chooses the picture from these two. When a finger lifts, the normal picture is back before
 * `tapped` fires.
 */
#include "client/widget/Buttons.h"

#include "engine/display/Stage.h"
#include "engine/text/Text.h"

#include <utility>

void allow(Node& control, bool on) {
    control.touchable(on);
    control.tone(on ? Tone{} : Tone{.saturation = -1, .brightness = -0.1f});
}

Buttons::Buttons(Pair first, Pair second)
    : pairs{std::move(first), std::move(second)}, picture(make<Image>(pairs[0].normal)) {
    touchAsOne(true);
}

void Buttons::label(std::string text) {
    label_ = std::move(text);
    if (textField) textField->text(label_);
}

void Buttons::switchBtn(int pair) {
    // Callers count the pairs from 1, the array from 0; another number changes nothing.
    if (pair != 1 && pair != 2) return;
    shown = pair - 1;
    show();
}

void Buttons::show() {
    const auto& [normal, pressed] = pairs[shown];
    picture.texture(lit && pressed ? pressed : normal);
}

void Buttons::mouseOver() {
    lit = true;
    show();
}

void Buttons::mouseOut() {
    lit = false;
    show();
}

void Buttons::defaultIcon(Texture texture) {
    auto& icon = make<Image>(std::move(texture));
    icon.at((picture.width() - icon.width()) / 2, (picture.height() - icon.height()) / 2);
}

void Buttons::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        if (touch.phase == Touch::began) mouseOver();
        if (touch.phase == Touch::ended || touch.phase == Touch::cancelled) mouseOut();
        if (touch.phase == Touch::ended && (endsAnywhere || bounds(stage()->root()).contains(touch.at))) tapped();
    }
}
