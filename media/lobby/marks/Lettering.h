// A word whose letters are separate shapes, so that a small picture (a "device") can replace a letter.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

struct Box {
    double left, top, right, bottom;

    double width() const { return right - left; }
    double height() const { return bottom - top; }
    // A point of the letter's box; `x` and `y` go from 0 to 1.
    Point at(double x, double y) const { return {left + x * width(), top + y * height()}; }
    Point middle() const { return at(.5, .5); }
    Shape fit(const Shape& shape) const;  // fits a shape that is drawn from 0 to 1 into the letter's box
};

class Word {
public:
    Word(const std::string& text, Font font, Point middle);

    std::vector<Box> boxes(char letter) const;
    Box box(char letter) const { return boxes(letter).front(); }
    Shape without(const std::string& letters) const;

private:
    std::string text;
    Font font;
    double baseline;
    std::vector<Box> places;
};

// Draws a letter, or a device in its place, as thick metal whose side shows below its face.
void gild(Figure& p, const Shape& shape, const Tones& face, Colour side);

}  // namespace art
