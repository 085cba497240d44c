// A word whose letters can be had one by one, so that a device can take the place of one.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct Box {
    double left, top, right, bottom;

    double width() const { return right - left; }
    double height() const { return bottom - top; }
    P at(double x, double y) const { return {left + x * width(), top + y * height()}; }  // from 0 to 1
    P middle() const { return at(.5, .5); }
    Shape fit(const Shape& shape) const;   // one that is drawn from 0 to 1
};

class Word {
public:
    Word(const std::string& text, Font font, P middle);

    std::vector<Box> boxes(char letter) const;
    Box box(char letter) const { return boxes(letter).front(); }
    Shape without(const std::string& letters) const;

private:
    std::string text;
    Font font;
    double baseline;
    std::vector<Box> places;
};

// A letter, or what stands for one: its side below, its face on top.
void gild(Picture& p, const Shape& shape, const Stops& face, C side);

}  // namespace lobby
