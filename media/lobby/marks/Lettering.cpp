/*
 * Turns a text into one box per letter, so that devices can find a letter, fit a shape into its
 * box, or draw the word with some letters left out. The constructor centres the ink of the whole
 * text and measures all boxes; the other methods only read them. Letters are handled byte by byte,
 * so the text must consist of one-byte characters.
 */
#include "media/lobby/marks/Lettering.h"

namespace art {

Shape Box::fit(const Shape& shape) const { return moved(scaled(shape, {0, 0}, width(), height()), {left, top}); }

Word::Word(const std::string& text, Font font, Point middle) : text(text), font(font) {
    const Area whole = inkOf(text, font);
    baseline = middle.y + inkOf("H", font).h / 2;
    const double start = middle.x - whole.w / 2 - whole.x;
    for (size_t i = 0; i < text.size(); i++) {
        // A letter's place is measured from the text up to and including that letter, which takes kerning into account.
        const Area until = inkOf(text.substr(0, i + 1), font), alone = inkOf(text.substr(i, 1), font);
        const double right = start + until.x + until.w;
        places.push_back({right - alone.w, baseline + alone.y, right, baseline + alone.y + alone.h});
    }
}

std::vector<Box> Word::boxes(char letter) const {
    std::vector<Box> found;
    for (size_t i = 0; i < text.size(); i++)
        if (text[i] == letter) found.push_back(places[i]);
    return found;
}

Shape Word::without(const std::string& letters) const {
    // The members are copied into the shape, which therefore stays valid after the word is gone.
    return {[text = text, font = font, places = places, baseline = baseline, letters](cairo_t* c) {
        for (size_t i = 0; i < text.size(); i++)
            if (letters.find(text[i]) == std::string::npos)
                onBaseLine(text.substr(i, 1), font, {places[i].left, baseline}, 0)(c);
    }};
}

void gild(Figure& p, const Shape& shape, const Tones& face, Colour side) {
    // Ten copies, from 5 down to .5, go from the deepest up, so each covers the one below; the mix
    // with black falls from .5 to .05, and the side gets lighter towards the face.
    for (double depth = 5; depth > 0; depth -= .5) p.mark(moved(shape, {0, depth}), mix(side, black, depth * .1));
    p.add(matter::forged(face, 4.2), shape, down(60, 124, {0xffffff, 0xffffff, 0xffe4b0}));
}

}  // namespace art
