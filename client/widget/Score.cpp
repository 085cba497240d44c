/*
 * Writes text as a row of pictures, one for each character, and rebuilds the row for each new
 * value.
 */
#include "client/widget/Score.h"

#include "client/global.h"
#include "client/widget/put.h"

#include <algorithm>

void Score::value(Money amount) { setStrValue(shownMoney(amount)); }

void Score::setStrValue(std::string text) {
    clear();
    figures = std::move(text);
    double left = 0;
    for (const char figure : figures) {
        const bool point = figure == '.';
        const std::string key = std::string(digits.prefix).append(point ? "dot" : std::string(1, figure));
        // A point takes half a digit's width: with digits 20 wide and a gap of 2, "1.5" has its
        // pictures at 0, 22 and 34.
        const double wide = point ? digits.size.width / 2 : digits.size.width;
        put(*this, Picture{key, digits.pack}, {left, 0, wide, digits.size.height});
        left += wide + digits.gap;
    }
}

void Score::centreAt(Spot middle, double widest) {
    // Back to full size first, so that an earlier shrinking doesn't distort the measurement. A
    // width of 400 with `widest` 300 gives 0.75; a narrower text stays at 1.
    scale(1);
    centrePivot();
    scale(std::min(1., widest / std::max(1., width())));
    at(middle.x, middle.y);
}
