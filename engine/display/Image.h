// `Image` shows a picture: whole, sliced so that only its middle stretches, or cropped. `Quad` is a plain rectangle.
#pragma once

#include "engine/display/Node.h"

// How a picture grows: as a whole, or only in the part `middle`, between edges that keep their size. The part is given
// in the picture's units.
struct Slices {
    enum Kind { none, across, down, both } kind = none;
    Rect middle;

    static Slices three(double from, double length) { return {across, {from, 0, length, 0}}; }
    static Slices threeDown(double from, double length) { return {down, {0, from, 0, length}}; }
    static Slices nine(Rect middle) { return {both, middle}; }
};

// How much is cut off at each edge. The rest keeps its place and size. Cut parts take no touches.
struct Crop {
    double left = 0, top = 0, right = 0, bottom = 0;
};

class Image : public Node {
public:
    explicit Image(Texture = {}, Slices = {});

    const Texture& texture() const { return texture_; }
    void texture(Texture texture) { texture_ = std::move(texture); }  // keeps place and scale
    void slices(Slices);
    void crop(Crop);
    void colour(Colour);  // multiplied into the picture

    // Setting the size of a sliced picture stretches its middle; its corners shrink only where they wouldn't fit.
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    struct Shape {  // exists only for sliced, cropped or coloured pictures
        Slices slices;
        Crop crop;
        Size box;  // the size that was set for a sliced picture; 0 x 0: none, so the texture's size counts
        Colour colour = 0xffffff;
    };
    Shape& needShape();
    bool sliced() const { return shape && shape->slices.kind != Slices::none; }
    Size grown() const;  // the size before cropping
    void drawShaped(Canvas&) const;

    Texture texture_;
    std::unique_ptr<Shape> shape;
};

class Quad : public Node {
public:
    Quad(double width, double height, Colour colour = 0xffffff);

    void colour(Colour);
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    Size box;
    Colour colour_;
};
