/*
 * Turns the place of a finger into a value, and the value into the places of track and thumb.
 * touched() follows one finger at a time and passes its place to value(), which limits and rounds
 * it, tells the listeners and asks for a layout. Both directions use thumbRange(), so that the
 * thumb stays under the finger. Changes from elsewhere leave their time in `stepped`, and a touch
 * near an end soon afterwards is then ignored.
 */
#include "engine/ui/Slider.h"

#include "engine/display/fingertip.h"
#include "engine/motion/Ticker.h"
#include "engine/ui/Theme.h"

#include <cmath>

Slider::Slider(double minimum, double maximum, double step)
    : before(make<Image>()),
      after(make<Image>()),
      thumb(make<Image>()),
      minimum_(minimum),
      maximum_(maximum),
      step_(step),
      value_(minimum) {
    for (Image* part : {&before, &after, &thumb}) part->touchable(false);
}

Slider::Look& Slider::look() {
    askLayOut();
    return look_;
}

void Slider::value(double value) {
    value = std::clamp(value, minimum_, maximum_);
    // From 0 to 240 in steps of 100, 170 becomes 200, while 240 skips the rounding that would pull
    // it back to 200. From 0 to 280, 260 rounds to 300 and is cut to 280.
    if (step_ > 0 && value < maximum_)
        value = std::min(maximum_, minimum_ + std::round((value - minimum_) / step_) * step_);
    if (value == value_) return;
    value_ = value;
    // touched() clears this after its own calls, so the time stays only for changes from
    // elsewhere.
    stepped = Ticker::current().now();
    askLayOut();
    changed();
}

void Slider::range(double minimum, double maximum, double step) {
    minimum_ = minimum, maximum_ = std::max(minimum, maximum), step_ = step;
    askLayOut();
    // Fits the old value into the new range and steps; `changed` is sent only if that alters it.
    value(value_);
}

Size Slider::measure(Size) const {
    const Size track = look_.before.natural(), knob = look_.thumb.natural();
    return {track.width, std::max(track.height, knob.height)};
}

// The range in which the middle of the thumb moves.
Slider::ThumbRange Slider::thumbRange() const {
    // A thumb 30 wide without overhang, on a slider 300 wide, moves its middle from 15 over a
    // length of 270. The length is at least 1 because touched() divides by it.
    const double half = look_.thumb.natural().width / 2 - look_.overhang;
    return {half, std::max(1., box().width - 2 * half)};
}

void Slider::layOut() {
    const Size size = box();
    const double thickness = look_.thickness > 0 ? look_.thickness : size.height;
    const double top = (size.height - thickness) / 2;
    const double share = maximum_ > minimum_ ? (value_ - minimum_) / (maximum_ - minimum_) : 0;
    // Without a thumb, the whole track is `before`.
    const double middle = look_.thumb ? thumbRange().from + thumbRange().length * share : size.width;
    applySkin(before, look_.before, {0, top, std::max(0., middle), thickness});
    applySkin(after, look_.after, {middle, top, std::max(0., size.width - middle), thickness});

    const bool pressed = finger >= 0;
    // Both skins are drawn at the size of `thumb`, so a press changes the size only by
    // `pressedScale`.
    const Skin& skin = pressed && look_.thumbDown ? look_.thumbDown : look_.thumb;
    const Size knob = look_.thumb.natural();
    const double scale = pressed ? look_.pressedScale : 1;
    applySkin(thumb, skin,
              {middle - knob.width * scale / 2, (size.height - knob.height * scale) / 2, knob.width * scale,
               knob.height * scale});
}

// The least width concerns the thumb alone, and touched() applies it there.
Size Slider::leastTouch() const { return {0, look_.leastTouch.height}; }

// A player who taps the button beside the slider several times may miss it once. The thumb mustn't jump to that end
// then, which would choose the whole balance.
bool Slider::missesButton(double at) const {
    constexpr double pause = 0.5;  // between two taps in a row, in seconds
    return stepped && Ticker::current().now() - *stepped < ticksOf(pause) && std::min(at, box().width - at) < fingertip;
}

void Slider::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        const double at = toOwn(touch.at).x;
        if (touch.phase == Touch::began && finger < 0) {
            const double middle =
                thumbRange().from + thumbRange().length * (value_ - minimum_) / std::max(1e-9, maximum_ - minimum_);
            const double reach = std::max(look_.thumb.natural().width, look_.leastTouch.width) / 2;
            const bool onThumb = std::abs(at - middle) <= reach;
            // The finger isn't taken, so its later moves are ignored too, until it touches anew.
            if (!onThumb && missesButton(at)) continue;
            finger = touch.id;
            grip = onThumb ? at - middle : 0;  // if the finger is beside the thumb, the thumb jumps under it
            askLayOut();
        }
        if (touch.id != finger) continue;
        if (touch.phase == Touch::ended || touch.phase == Touch::cancelled) {
            finger = -1;
            askLayOut();
        } else {
            // This runs for the first touch as well, so a tap on the track sets the value at once.
            // With a range of 0 to 100 and the thumb range 15 to 285, a finger at 150 gives 50.
            value(minimum_ + (at - grip - thumbRange().from) / thumbRange().length * (maximum_ - minimum_));
            stepped.reset();
        }
    }
}

void Slider::usePlainLook() {
    // A thumb means that a look has been chosen already, which must not be overwritten.
    if (look_.thumb) return;
    look_.before = plainSkin(0x3d6ea8, 4);
    look_.after = plainSkin(0x20262e, 4);
    look_.before.size = {300, 8};
    look_.thickness = 8;
    look_.thumb = plainSkin(0xe8edf3, 15);
    look_.thumbDown = plainSkin(0xffffff, 15);
    look_.thumb.size = {30, 30};
    look_.leastTouch = {metrics::control, metrics::control};
}
