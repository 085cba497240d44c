#include "media/paint/Clay.h"

namespace art {

Clay::Clay(Figure& figure)
    : figure(figure),
      body(figure.canvas.columns(), figure.canvas.rows()),
      relief(figure.canvas.columns(), figure.canvas.rows()) {}

// Calls `change` for each pixel of the part, with the pixel's place on the whole figure.
template <class Change>
static void eachPixel(const Plane& part, const PixelBox& place, const Change& change) {
    for (int y = 0; y < part.rows; y++)
        for (int x = 0; x < part.columns; x++) change(part.row(y)[x], place.left + x, place.top + y);
}

// The larger of two heights. If both are nearly equal, the step between them is rounded, except at the rim of a part.
static float blendedMaximum(float a, float b, float widest) {
    const float rounding = std::min(widest, 2 * std::min(a, b));
    if (rounding <= 0) return std::max(a, b);
    const float closeness = std::max(0.f, 1 - std::abs(a - b) / rounding);
    return std::max(a, b) + closeness * closeness * rounding / 4;
}

Clay& Clay::mass(const Shape& shape, double roundness) {
    const Layer part = figure.alone(painted(shape, white));
    const PixelBox place = part.boxOn(figure.canvas);
    const Plane mask = part.coverage();
    const float rounding = float(8 * part.scale());
    eachPixel(inflated(mask), place, [&](float height, int x, int y) {
        relief.row(y)[x] = blendedMaximum(relief.row(y)[x], height * float(roundness), rounding);
    });
    eachPixel(mask, place, [&](float covered, int x, int y) { body.row(y)[x] = std::max(body.row(y)[x], covered); });
    return *this;
}

Clay& Clay::swell(const Shape& shape, double height) {
    const Layer part = figure.alone(painted(shape, white), 2.4);
    Plane dome = inflated(part.coverage());
    const float top = *std::max_element(dome.values.begin(), dome.values.end());
    if (top <= 0) return *this;
    // Squared, so that the dome has no step at its rim.
    for (float& value : dome.values) value = value * value / (top * top);
    blur(dome, .8 * part.scale());
    const float units = float(height * part.scale());
    eachPixel(dome, part.boxOn(figure.canvas), [&](float value, int x, int y) { relief.row(y)[x] += value * units; });
    return *this;
}

Clay& Clay::crease(const Drawing& strokes, double depth, double softness) {
    const Layer part = figure.alone(strokes, softness * 3);
    Plane furrow = part.coverage();
    blur(furrow, softness * part.scale());
    const float units = float(depth * part.scale());
    eachPixel(furrow, part.boxOn(figure.canvas), [&](float value, int x, int y) { relief.row(y)[x] -= value * units; });
    return *this;
}

void Clay::finish(const Matter& matter, const Drawing& colours) {
    Layer layer = coloured(body, figure.canvas, white);
    tint(layer, colours);
    illuminateRelief(layer, relief, matter, figure.light);
    figure.lay(layer, relief, matter);
}

}  // namespace art
