// How a part of a control is drawn: a picture, sliced or whole, in a colour. Themes hand them out by value.
#pragma once

#include "engine/display/Image.h"

struct Skin {
    Texture picture;          // none: nothing is drawn
    Slices slices;
    Colour colour = 0xffffff;  // multiplied into the picture
    Size size = {};            // what a control without a size of its own takes; at first the picture's

    explicit operator bool() const { return bool(picture); }
    Size natural() const { return size == Size{} ? picture.size() : size; }
};

// Skins without a picture of a pack: plain colour, with round corners if wanted.
Skin plainSkin(Colour, double radius = 0);

struct Padding {
    double top = 0, right = 0, bottom = 0, left = 0;

    static Padding all(double p) { return {p, p, p, p}; }
    double across() const { return left + right; }
    double down() const { return top + bottom; }
    bool operator==(const Padding&) const = default;
};
