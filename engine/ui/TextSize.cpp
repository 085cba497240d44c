/*
 * Measures a text on one line and, only if that is wider than the room, once more with wrapping.
 * Neither kept size is checked against text or style, so forget() must follow a change of either.
 */
#include "engine/ui/TextSize.h"

Size TextSize::of(const std::string& text, const TextStyle& style) const {
    if (whole.width >= 0) return whole;
    if (text.empty()) return whole = {};
    const Text measured(text, style);
    return whole = {measured.width(), measured.height()};
}

Size TextSize::within(double width, const std::string& text, const TextStyle& style) const {
    if (of(text, style).width <= width) return whole;
    if (wrapped.width >= 0 && width == room) return wrapped;
    room = width;
    TextStyle wrapping = style;
    wrapping.wrap = true;
    Text measured(text, wrapping);
    measured.box(Text::Box::growsDown, {width, 0});
    return wrapped = {width, measured.height()};
}
