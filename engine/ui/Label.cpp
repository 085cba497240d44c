/*
 * Keeps a background and a text as children, measures them together with the padding, and forgets
 * the measured text size whenever text or look may change.
 */
#include "engine/ui/Label.h"

Label::Label(std::string text) : background(make<Image>()), words(make<Text>(text)) {}

// The size is forgotten before the caller writes, so call this again for each change instead of
// keeping the reference.
Label::Look& Label::look() {
    size.forget();
    askLayOut();
    return look_;
}

const std::string& Label::text() const { return words.text(); }

void Label::text(std::string_view text) {
    words.text(text);
    size.forget();
    askLayOut();
}

Size Label::measure(Size given) const {
    const bool wraps = look_.text.wrap && given.width >= 0;
    const double room = std::max(0., given.width - look_.padding.across());
    const Size text = wraps ? size.within(room, words.text(), look_.text) : size.of(words.text(), look_.text);
    // The larger side wins: a text of 80 with padding of 20 on a background of 120 gives 120.
    const Size natural = look_.background.natural();
    return {std::max(natural.width, text.width + look_.padding.across()),
            std::max(natural.height, text.height + look_.padding.down())};
}

void Label::layOut() {
    const Size all = box();
    const Padding& p = look_.padding;
    applySkin(background, look_.background, {0, 0, all.width, all.height});
    words.style(look_.text);
    words.box(Text::Box::fixed, {std::max(0., all.width - p.across()), std::max(0., all.height - p.down())});
    words.at(p.left, p.top);
}
