/*
 * Draws a track and, over it, a fill whose length is the value's share of the room within the
 * padding. Changes only ask for a layout, and layOut() does the drawing.
 */
#include "engine/ui/ProgressBar.h"

ProgressBar::ProgressBar() : track(make<Image>()), fill(make<Image>()) {}

ProgressBar::Look& ProgressBar::look() {
    askLayOut();
    return look_;
}

void ProgressBar::value(double value) {
    value = std::clamp(value, 0., 1.);
    if (value == value_) return;
    value_ = value;
    askLayOut();
    changed();
}

Size ProgressBar::measure(Size) const { return look_.track.natural(); }

void ProgressBar::layOut() {
    const Size size = box();
    const Padding& p = look_.padding;
    applySkin(track, look_.track, {0, 0, size.width, size.height});
    // At 300 by 16 with a padding of 2, a value of 0.5 gives a fill of 296 * 0.5 = 148 by 12.
    const double length = std::max(0., size.width - p.across()) * value_;
    fill.visible(length > 0);
    if (length > 0) applySkin(fill, look_.fill, {p.left, p.top, length, std::max(0., size.height - p.down())});
}

void ProgressBar::usePlainLook() {
    if (look_.track) return;
    look_ = {.track = plainSkin(0x20262e, 6), .fill = plainSkin(0x4a9d5b, 4), .padding = Padding::all(2)};
    look_.track.size = {300, 16};
}
