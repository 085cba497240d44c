// How a part of a control is drawn: a picture, sliced or whole, in a colour.
#pragma once

#include "engine/display/Image.h"

#include <initializer_list>

struct Skin {
    Texture picture;  // empty: draws nothing
    Slices slices = {};
    Colour colour = 0xffffff;  // multiplied into the picture
    Size size = {};            // for a control without a size of its own; 0: the picture's size

    explicit operator bool() const { return bool(picture); }
    Size natural() const { return size == Size{} ? picture.size() : size; }
};

// A skin of plain colour, with round corners if `radius` isn't 0. It needs no picture from a pack.
Skin plainSkin(Colour, double radius = 0);

// A sign made of one line, such as a tick or an arrow. Its points lie between 0 and 1.
Skin lineSkin(std::initializer_list<Point>, double size, Colour = 0xffffff);

void applySkin(Image&, const Skin&, const Rect& place);

struct Padding {
    double top = 0, right = 0, bottom = 0, left = 0;

    static Padding all(double p) { return {p, p, p, p}; }
    static Padding sides(double topAndBottom, double leftAndRight) {
        return {topAndBottom, leftAndRight, topAndBottom, leftAndRight};
    }
    double across() const { return left + right; }
    double down() const { return top + bottom; }
    bool operator==(const Padding&) const = default;
};
