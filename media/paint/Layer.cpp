/*
 * Holds pictures as premultiplied ARGB pixels in memory, with a matrix that says where their units
 * lie, and composes, shades and changes them. Drawings reach a layer through its own cairo
 * context, and `put` carries the result to another context by way of the inverse matrix. Shadows,
 * blurs and insets take the coverage or a channel into a plane of floats, change it there and turn
 * it back into pixels. Code that writes through `row` finishes with `changed`, before cairo uses
 * the surface again.
 */
#include "media/paint/Layer.h"

#include "media/paint/Shading.h"

#include <array>
#include <utility>

namespace art {

// The root of the determinant doesn't change when the context is turned or mirrored. Uneven scales
// are averaged: 2 across and 8 down give 4.
double scaleOf(cairo_t* c) {
    cairo_matrix_t m;
    cairo_get_matrix(c, &m);
    return std::sqrt(std::abs(m.xx * m.yy - m.xy * m.yx));
}

Area extentOf(cairo_t* c) {
    double left, top, right, bottom;
    cairo_clip_extents(c, &left, &top, &right, &bottom);
    return {left, top, right - left, bottom - top};
}

// ---------------------------------------------------------------- the sheet

constexpr double rounding = 1e-5;  // a rounding error of this size must not make a picture one pixel larger

// Finds the whole pixels that an area touches. All four corners are transformed, since after a
// turn any of them can be the outermost. A right edge at 20.000001 still ends at column 20, and an
// empty area gets one pixel.
static PixelBox pixelsOf(const cairo_matrix_t& m, const Area& area) {
    double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;
    for (Point corner : {Point{0, 0}, {area.w, 0}, {0, area.h}, {area.w, area.h}}) {
        double x = area.x + corner.x, y = area.y + corner.y;
        cairo_matrix_transform_point(&m, &x, &y);
        left = std::min(left, x), right = std::max(right, x);
        top = std::min(top, y), bottom = std::max(bottom, y);
    }
    const int column = int(std::floor(left + rounding)), row = int(std::floor(top + rounding));
    return {column, row, std::max(1, int(std::ceil(right - rounding)) - column),
            std::max(1, int(std::ceil(bottom - rounding)) - row)};
}

static cairo_matrix_t movedBy(cairo_matrix_t m, double x, double y) {
    m.x0 += x;
    m.y0 += y;
    return m;
}

static cairo_matrix_t matrixOf(cairo_t* c) {
    cairo_matrix_t m;
    cairo_get_matrix(c, &m);
    return m;
}

Layer::Layer(const cairo_matrix_t& matrix, int columns, int rows)
    : surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, columns, rows)), c(cairo_create(surface)) {
    cairo_set_antialias(c, CAIRO_ANTIALIAS_BEST);
    useUnits(matrix);
}

Layer::Layer(Area area, double scale)
    : Layer({scale, 0, 0, scale, -area.x * scale, -area.y * scale}, int(std::ceil(area.w * scale - rounding)),
            int(std::ceil(area.h * scale - rounding))) {}

Layer::Layer(cairo_t* under, Area area) : Layer(pixelsOf(matrixOf(under), area), under) {}

// Only the whole-pixel corner of the box is subtracted, so the layer's pixels lie exactly over
// pixels of `under`, and `put` can copy them without interpolation.
Layer::Layer(PixelBox box, cairo_t* under)
    : Layer(movedBy(matrixOf(under), -box.left, -box.top), box.columns, box.rows) {}

Layer::Layer(const Layer& other) : Layer(other.blank()) {
    for (int y = 0; y < rows(); y++) std::copy_n(other.row(y), columns(), row(y));
    changed();
}

// Leaves `other` without surface and context. The destructor allows for that, but drawing on it
// needs a new assignment first.
Layer::Layer(Layer&& other) noexcept
    : matrix(other.matrix),
      back(other.back),
      pixelsPerUnit(other.pixelsPerUnit),
      surface(std::exchange(other.surface, nullptr)),
      c(std::exchange(other.c, nullptr)) {}

Layer& Layer::operator=(Layer other) noexcept {
    std::swap(matrix, other.matrix);
    std::swap(back, other.back);
    std::swap(pixelsPerUnit, other.pixelsPerUnit);
    std::swap(surface, other.surface);
    std::swap(c, other.c);
    return *this;
}

Layer::~Layer() {
    if (c) cairo_destroy(c);
    if (surface) cairo_surface_destroy(surface);
}

Layer Layer::blank() const { return Layer(matrix, columns(), rows()); }

int Layer::columns() const { return cairo_image_surface_get_width(surface); }

int Layer::rows() const { return cairo_image_surface_get_height(surface); }

// Finishes pending drawing before the caller touches the pixels. `std::as_const` picks the other
// overload; without it the function would call itself for ever.
std::uint32_t* Layer::row(int y) {
    cairo_surface_flush(surface);
    return const_cast<std::uint32_t*>(std::as_const(*this).row(y));
}

// Doesn't call `cairo_surface_flush`: an image surface in memory is always up to date, and flushing costs time.
const std::uint32_t* Layer::row(int y) const {
    const unsigned char* bytes = cairo_image_surface_get_data(surface);
    return reinterpret_cast<const std::uint32_t*>(bytes + std::ptrdiff_t(y) * cairo_image_surface_get_stride(surface));
}

void Layer::changed() { cairo_surface_mark_dirty(surface); }

Point Layer::unitsAt(double column, double row) const {
    return {back.xx * column + back.xy * row + back.x0, back.yx * column + back.yy * row + back.y0};
}

// The conversions between pixels and planes go through `int`, since the processor can convert many of these at once.
Plane Layer::coverage() const {
    Plane result(columns(), rows());
    for (int y = 0; y < result.rows; y++) {
        const std::uint32_t* pixels = row(y);
        float* covered = result.row(y);
        for (int x = 0; x < result.columns; x++) covered[x] = float(int(pixels[x] >> 24)) / 255.f;
    }
    return result;
}

void Layer::put(cairo_t* to, double strength, cairo_operator_t how) const {
    cairo_matrix_t pixels, units = matrixOf(to);
    cairo_matrix_multiply(&pixels, &back, &units);  // from the pixels of this layer to the pixels of `to`
    auto near = [](double a, double b) { return std::abs(a - b) < 1e-3; };
    // True if each pixel of the layer falls on one pixel of `to`. An offset of 12.0004 is then set
    // to 12 and the pixels are copied as they are. A turn, another scale or an offset of 12.5
    // needs interpolation.
    const bool fits = near(pixels.xx, 1) && near(pixels.yy, 1) && near(pixels.xy, 0) && near(pixels.yx, 0) &&
                      near(pixels.x0, std::round(pixels.x0)) && near(pixels.y0, std::round(pixels.y0));
    if (fits) pixels = {1, 0, 0, 1, std::round(pixels.x0), std::round(pixels.y0)};

    cairo_save(to);
    cairo_set_matrix(to, &pixels);
    cairo_set_source_surface(to, surface, 0, 0);
    cairo_pattern_set_filter(cairo_get_source(to), fits ? CAIRO_FILTER_NEAREST : CAIRO_FILTER_BEST);
    cairo_set_operator(to, how);
    // Operators such as CAIRO_OPERATOR_DEST_IN also act where the source is empty. The clip keeps
    // them from erasing what lies around the layer.
    cairo_rectangle(to, 0, 0, columns(), rows());
    cairo_clip(to);
    cairo_paint_with_alpha(to, strength);
    cairo_restore(to);
}

void Layer::merge(const Layer& other, cairo_operator_t how) {
    cairo_save(c);
    cairo_identity_matrix(c);
    cairo_set_source_surface(c, other.surface, 0, 0);
    cairo_set_operator(c, how);
    cairo_paint(c);
    cairo_restore(c);
}

// Keeps the two matrices inverse to each other. The context is left alone, so after `shift`
// drawing on the layer still hits the same pixels.
void Layer::place(const cairo_matrix_t& unitsToPixels) {
    matrix = back = unitsToPixels;
    cairo_matrix_invert(&back);
}

// The matrix moves the opposite way: after a shift by 3 at scale 1, column 0 stands for unit 3
// instead of 0, so the picture lands further right.
void Layer::shift(int columns, int rows) { place(movedBy(matrix, -columns, -rows)); }

void Layer::useUnits(const cairo_matrix_t& unitsToPixels) {
    place(unitsToPixels);
    cairo_set_matrix(c, &matrix);
    pixelsPerUnit = scaleOf(c);
}

// Undoes the subtraction made at creation: a corner at column 5 made x0 smaller by 5. The context
// of `other` must still have the matrix it had then.
PixelBox Layer::boxOn(const Layer& other) const {
    const cairo_matrix_t there = matrixOf(other.c);
    return {int(std::lround(there.x0 - matrix.x0)), int(std::lround(there.y0 - matrix.y0)), columns(), rows()};
}

// ---------------------------------------------------------------- shadows

static std::uint32_t packed(Colour colour, double coverage) {
    // Premultiplies: full coverage with an alpha of .5 and a red of 1 gives 128 for both bytes.
    // Parts of the colour above 1 would spill into the neighbouring byte.
    const double alpha = std::clamp(coverage, 0., 1.) * colour.a;
    auto byte = [=](double value) { return std::uint32_t(alpha * value * 255 + .5); };
    return byte(1) << 24 | byte(colour.r) << 16 | byte(colour.g) << 8 | byte(colour.b);
}

Layer coloured(const Plane& coverage, const Layer& like, Colour colour, double gain) {
    // The plane may be larger than `like`, by the same margin on all sides, as rows use the margin
    // found from the columns. With 120 columns against 100 it is 10, and moving the matrix by it
    // keeps the middle in place.
    const int margin = (coverage.columns - like.columns()) / 2;
    Layer layer(movedBy(like.matrix, margin, margin), coverage.columns, coverage.rows);
    // Each of the 256 levels is computed once, not for every pixel. The gain comes before the
    // lookup: with 2, a coverage of .5 gives the full tone.
    std::array<std::uint32_t, 256> tones;
    for (std::size_t i = 0; i < tones.size(); i++) tones[i] = packed(colour, double(i) / 255);
    for (int y = 0; y < coverage.rows; y++) {
        const float* from = coverage.row(y);
        std::uint32_t* to = layer.row(y);
        for (int x = 0; x < coverage.columns; x++)
            to[x] = tones[std::size_t(int(std::clamp(from[x] * float(gain), 0.f, 1.f) * 255 + .5f))];
    }
    layer.changed();
    return layer;
}

void shadow(cairo_t* to, const Layer& of, Colour colour, Point offset, double radius, double gain,
            cairo_operator_t how) {
    // Leaves the blur room to spread beyond the shape: a radius of 2 units at scale 10 adds 61
    // pixels on each side.
    const int margin = int(std::ceil(radius * 3 * of.scale())) + 1;
    const Plane body = of.coverage();
    Plane cast(body.columns + 2 * margin, body.rows + 2 * margin);
    for (int y = 0; y < body.rows; y++) std::copy_n(body.row(y), body.columns, cast.row(y + margin) + margin);
    blur(cast, radius * of.scale());
    Layer layer = coloured(cast, of, colour, gain);
    // The shadow moves by whole pixels. This is exact enough for something soft, and avoids interpolation.
    layer.shift(int(std::lround(offset.x * of.scale())), int(std::lround(offset.y * of.scale())));
    layer.put(to, 1, how);
}

void innerShadow(Layer& layer, Colour colour, Point offset, double radius, double gain) {
    const Plane body = layer.coverage();
    Plane cast(body.columns, body.rows);
    const int right = int(std::lround(offset.x * layer.scale())), down = int(std::lround(offset.y * layer.scale()));
    for (int y = 0; y < cast.rows; y++)
        for (int x = 0; x < cast.columns; x++) {
            // Looking back by the offset moves the shape right and down. Places beyond the sheet
            // count as surroundings, so a shape that fills the sheet gets a shadow too.
            const int fromX = x - right, fromY = y - down;
            const bool within = fromX >= 0 && fromY >= 0 && fromX < cast.columns && fromY < cast.rows;
            cast.row(y)[x] = 1 - (within ? body.row(fromY)[fromX] : 0);
        }
    blur(cast, radius * layer.scale());
    layer.merge(coloured(cast, layer, colour, gain), CAIRO_OPERATOR_ATOP);
}

// ---------------------------------------------------------------- changes

static std::uint32_t channel(std::uint32_t pixel, int index) { return pixel >> (8 * index) & 255; }

void blur(Layer& layer, double radius) {
    if (radius <= 0) return;
    Plane plane(layer.columns(), layer.rows());
    for (int index = 0; index < 4; index++) {
        for (int y = 0; y < plane.rows; y++) {
            const std::uint32_t* from = layer.row(y);
            float* part = plane.row(y);
            for (int x = 0; x < plane.columns; x++) part[x] = float(int(channel(from[x], index)));
        }
        blur(plane, radius * layer.scale());
        // Only the byte just blurred is replaced, so the channels still to come are read
        // unblurred.
        const std::uint32_t others = ~(255u << (8 * index));
        for (int y = 0; y < plane.rows; y++) {
            std::uint32_t* to = layer.row(y);
            const float* part = plane.row(y);
            for (int x = 0; x < plane.columns; x++)
                to[x] = (to[x] & others) | std::uint32_t(int(std::clamp(part[x] + .5f, 0.f, 255.f))) << (8 * index);
        }
    }
    layer.changed();
}

// Draws in a group, so that the drawing itself may use any operator.
static void combine(Layer& layer, const Drawing& drawing, cairo_operator_t how) {
    cairo_save(layer);
    cairo_push_group(layer);
    drawing(layer);
    cairo_pop_group_to_source(layer);
    cairo_set_operator(layer, how);
    cairo_paint(layer);
    cairo_restore(layer);
}

void tint(Layer& layer, const Drawing& colours) { combine(layer, colours, CAIRO_OPERATOR_ATOP); }

void fade(Layer& layer, const Drawing& mask) { combine(layer, mask, CAIRO_OPERATOR_DEST_IN); }

static std::uint32_t pixelOf(Colour colour, bool add) {
    // When adding, alpha follows the brightest channel: (.5, .25, 0) with an alpha of 1 becomes
    // alpha 128, red 128 and green 64, but alpha 255 without `add`. The clamp below keeps each
    // channel within alpha, as premultiplied pixels require.
    const double alpha = std::clamp(add ? std::max({colour.r, colour.g, colour.b}) * colour.a : colour.a, 0., 1.);
    auto channel = [&](double value) { return std::uint32_t(std::clamp(value * colour.a, 0., alpha) * 255 + .5); };
    return std::uint32_t(alpha * 255 + .5) << 24 | channel(colour.r) << 16 | channel(colour.g) << 8 | channel(colour.b);
}

void perPixel(Layer& layer, const std::function<Colour(double, double)>& colour, bool add) {
    for (int row = 0; row < layer.rows(); row++) {
        std::uint32_t* pixels = layer.row(row);
        for (int column = 0, columns = layer.columns(); column < columns; column++) {
            const Point at = layer.unitsAt(column + .5, row + .5);
            pixels[column] = pixelOf(colour(at.x, at.y), add);
        }
    }
    layer.changed();
}

void grade(Layer& layer, double contrast, double saturation, double vignette) {
    std::uint32_t chance = 12345;
    for (int y = 0; y < layer.rows(); y++) {
        std::uint32_t* pixels = layer.row(y);
        const double down = (y + .5) / layer.rows() * 2 - 1;
        for (int x = 0; x < layer.columns(); x++) {
            const double across = (x + .5) / layer.columns() * 2 - 1;
            // The squared distance is near 0 in the middle, 1 at the middle of an edge and nearly
            // 2 in the corners.
            const double bright = 1 - vignette * smooth(.5, 2, across * across + down * down);
            const std::uint32_t before = pixels[x];
            const double grey = (.11 * channel(before, 0) + .59 * channel(before, 1) + .3 * channel(before, 2)) / 255;
            std::uint32_t after = before & 0xff000000;
            for (int index = 0; index < 3; index++) {
                const double curved = graded(channel(before, index) / 255., grey, saturation, contrast) * bright;
                // Relies on unsigned overflow wrapping round. The low bits of such a generator
                // repeat soon, so they are dropped. The dither stays within .45 either way, so a
                // value that is already whole doesn't change.
                chance = chance * 1664525 + 1013904223;
                // Hides steps in soft transitions of colour.
                const double dither = ((chance >> 8) / 16777216. - .5) * .9;
                after |= std::uint32_t(std::clamp(std::lround(curved * 255 + dither), 0l, 255l)) << (8 * index);
            }
            pixels[x] = after;
        }
    }
    layer.changed();
}

Layer inset(const Layer& layer, double by) {
    Plane inside = distanceInside(layer.coverage());
    // Distances are in pixels. With `by` 2 at scale 10, a distance of 19.5 gives 0, 20 gives .5
    // and 20.5 gives 1, so the new outline has a soft step one pixel wide.
    for (float& value : inside.values) value = std::clamp(value - float(by * layer.scale()) + .5f, 0.f, 1.f);
    blur(inside, .3 * layer.scale());
    return coloured(inside, layer, white);
}

}  // namespace art
