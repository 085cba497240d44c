#include "media/lobby/marks/Lettering.h"

namespace lobby {

using namespace art;

Shape Box::fit(const Shape& shape) const {
    return moved({left, top}, scaled(width(), height(), {0, 0}, shape));
}

Word::Word(const std::string& text, Font font, P middle) : text(text), font(font) {
    Ext whole = textBox(text, font);
    baseline = middle.y + textBox("H", font).h / 2;
    double start = middle.x - whole.w / 2 - whole.x;
    for (size_t i = 0; i < text.size(); i++) {
        // Measured with all that stands before it, so that kerning counts.
        Ext until = textBox(text.substr(0, i + 1), font), alone = textBox(text.substr(i, 1), font);
        double right = start + until.x + until.w;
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
    return [=, this](cairo_t* c) {
        for (size_t i = 0; i < text.size(); i++)
            if (letters.find(text[i]) == std::string::npos) textPath(c, text.substr(i, 1), font, places[i].left, baseline, 0);
    };
}

void gild(Picture& p, const Shape& shape, const Stops& face, C side) {
    for (double depth = 5; depth > 0; depth -= .5) p.mark(moved({0, depth}, shape), plain(mix(side, hex(0x000000), depth * .1)));
    p.add(matter::forged(face, 4.2), shape, down(p.acc.h * .35, p.acc.h * .73, {0xffffff, 0xffffff, 0xffe4b0}));
}

}  // namespace lobby
