/*
 * Draws pictures and plain rectangles in a node's own units. An image without slices, crop or
 * colour takes a short way and draws the texture's sprites directly. Otherwise each axis is
 * divided into up to three stretches, these are cut to the visible part, and every pair of a
 * column and a row becomes one sprite. A sliced image keeps its size in its shape, while others
 * are sized through the node's scale.
 */
#include "engine/display/Image.h"

#include <array>

Image::Image(Texture texture, Slices slices) : texture_(std::move(texture)) {
    if (slices.kind != Slices::none) this->slices(slices);
}

Image::Shape& Image::needShape() {
    if (!shape) shape = std::make_unique<Shape>();
    return *shape;
}

void Image::slices(Slices slices) { needShape().slices = slices; }
void Image::crop(Crop crop) { needShape().crop = crop; }
void Image::colour(Colour colour) { needShape().colour = colour; }

// Both slicing and the first size come through here: until a size is set, a sliced picture has
// that of its texture.
Size Image::grown() const { return sliced() && shape->box != Size{} ? shape->box : texture_.size(); }

double Image::width() const { return sliced() ? grown().width : Node::width(); }
double Image::height() const { return sliced() ? grown().height : Node::height(); }

void Image::width(double width) {
    if (!sliced()) return Node::width(width);
    // Takes the other side from `grown`, so setting only the width doesn't leave a height of 0.
    shape->box = {width, grown().height};
}

void Image::height(double height) {
    if (!sliced()) return Node::height(height);
    shape->box = {grown().width, height};
}

Rect Image::contents() const {
    const Size size = grown();
    if (!shape) return {0, 0, size.width, size.height};
    const Crop& crop = shape->crop;
    // The corner moves in by the crop while the rest stays in place. Crops larger than the picture
    // give an empty rectangle, not a negative one.
    return {crop.left, crop.top, std::max(0., size.width - crop.left - crop.right),
            std::max(0., size.height - crop.top - crop.bottom)};
}

void Image::draw(Canvas& canvas) const {
    if (!texture_) return;
    if (shape) return drawShaped(canvas);
    canvas.draw(texture_.page(), texture_.sprites());
}

namespace {

// A stretch of the picture along one axis: from where to where it lies in the node, and in the picture. All four
// numbers are in units.
struct Stretch {
    double from, to, pictureFrom, pictureTo;

    // Shortens the stretch to the given range and moves the picture's ends in proportion. If 30 to
    // 170 shows 30 to 70 of the picture and the range starts at 65, the picture starts at 40.
    // Returns false if nothing is left.
    bool cut(double start, double end) {
        const double pixels = (pictureTo - pictureFrom) / (to - from);
        // The picture's end has to be moved first, since it is computed from the old `from`; the
        // same goes for `to`.
        if (from < start) pictureFrom += (start - from) * pixels, from = start;
        if (to > end) pictureTo -= (to - end) * pixels, to = end;
        return from < to;
    }
};

// How a picture fills its box along one axis. The edges keep their size while the middle stretches. If there is no room
// for the edges, both shrink by the same factor.
struct Axis {
    // `middle` is where the stretching part begins in the picture, and `length` is how long it is
    // there.
    Axis(double picture, double box, double middle, double length, bool sliced) {
        if (!sliced) {
            stretches[count++] = {0, box, 0, picture};
            return;
        }
        // Take a picture of 100 with its middle from 30 to 70. In a box of 200 the borders lie at
        // 30 and 170. In a box of 30, `fit` is .5, both edges shrink to 15, and the middle
        // vanishes.
        const double behind = picture - middle - length, fit = std::min(1., box / std::max(middle + behind, 1e-9));
        const double at[] = {0, middle * fit, box - behind * fit, box}, pixel[] = {0, middle, middle + length, picture};
        // Leaves out empty stretches, by whose length `cut` would otherwise divide.
        for (int i = 0; i < 3; ++i)
            if (at[i] < at[i + 1]) stretches[count++] = {at[i], at[i + 1], pixel[i], pixel[i + 1]};
    }

    void cut(double start, double end) {
        int kept = 0;
        // Closes gaps in place; `kept` never overtakes `i`, so no stretch is overwritten before it
        // is read.
        for (int i = 0; i < count; ++i)
            if (stretches[i].cut(start, end)) stretches[kept++] = stretches[i];
        count = kept;
    }

    std::array<Stretch, 3> stretches;
    int count = 0;
};

}  // namespace

void Image::drawShaped(Canvas& canvas) const {
    const Size size = texture_.size(), to = grown();
    const Rect shown = contents(), middle = shape->slices.middle;
    // The kinds work as bits: across is 1, down is 2, and both is 3, so it passes either test.
    Axis across(size.width, to.width, middle.x, middle.width, shape->slices.kind & Slices::across);
    Axis down(size.height, to.height, middle.y, middle.height, shape->slices.kind & Slices::down);
    across.cut(shown.x, shown.right());
    down.cut(shown.y, shown.bottom());

    const double scale = texture_.scale();
    for (int j = 0; j < down.count; ++j) {
        const Stretch& y = down.stretches[j];
        for (int i = 0; i < across.count; ++i) {
            const Stretch& x = across.stretches[i];
            // Places in the node stay in units, but places in the texture are wanted in pixels.
            const auto pixel = [&](double at) { return float(at * scale); };
            canvas.draw(texture_, {float(x.from), float(y.from), float(x.to), float(y.to), pixel(x.pictureFrom),
                                   pixel(y.pictureFrom), pixel(x.pictureTo), pixel(y.pictureTo), shape->colour});
        }
    }
}

Quad::Quad(double width, double height, Colour colour) : box{width, height}, colour_(colour) {}

void Quad::colour(Colour colour) { colour_ = colour; }
double Quad::width() const { return box.width; }
double Quad::height() const { return box.height; }
void Quad::width(double width) { box.width = width; }
void Quad::height(double height) { box.height = height; }
Rect Quad::contents() const { return {0, 0, box.width, box.height}; }
void Quad::draw(Canvas& canvas) const { canvas.fill(contents(), colour_); }
