#include "media/paint/Clay.h"

namespace art {

Clay::Clay(const Figure& figure)
    : x(figure.acc.x), y(figure.acc.y), width(figure.acc.w), height(figure.acc.h), scale(figure.acc.k), body(figure.acc.W, figure.acc.H),
      relief(figure.acc.W, figure.acc.H) {}

Plane Clay::maskOf(const Draw& drawing) const {
    Layer layer(x, y, width, height, scale);
    drawing(layer.c);
    return layer.alpha();
}

// The larger of two heights, rounded where they are nearly the same; no rounding at the rim of either.
static float blendedMaximum(float a, float b, float widest) {
    float rounding = std::min(widest, 2 * std::min(a, b));
    if (rounding <= 0) return std::max(a, b);
    float closeness = std::max(0.f, 1 - std::abs(a - b) / rounding);
    return std::max(a, b) + closeness * closeness * rounding / 4;
}

Clay& Clay::mass(const Shape& shape, double roundness) {
    Plane mask = maskOf(painted(shape, plain(hex(0xffffff))));
    Plane dome = inflate(mask);
    const float rounding = float(8 * scale);
    for (size_t i = 0; i < relief.v.size(); i++) {
        float raised = dome.v[i] * float(roundness);
        relief.v[i] = blendedMaximum(relief.v[i], raised, rounding);
        body.v[i] = std::max(body.v[i], mask.v[i]);
    }
    return *this;
}

Clay& Clay::swell(const Shape& shape, double dome) {
    Plane bump = inflate(maskOf(painted(shape, plain(hex(0xffffff)))));
    float top = *std::max_element(bump.v.begin(), bump.v.end());
    if (top <= 0) return *this;
    for (float& value : bump.v) value = value * value / (top * top);  // squared: no step at the rim
    gauss(bump, .8 * scale);
    for (size_t i = 0; i < relief.v.size(); i++) relief.v[i] += bump.v[i] * float(dome * scale);
    return *this;
}

Clay& Clay::crease(const Draw& strokes, double depth, double softness) {
    Plane mask = maskOf(strokes);
    gauss(mask, softness * scale);
    for (size_t i = 0; i < relief.v.size(); i++) relief.v[i] -= mask.v[i] * float(depth * scale);
    return *this;
}

void Clay::finish(Figure& figure, const Mat& matter, const Draw& colours) {
    Layer layer = tinted(body, figure.acc, hex(0xffffff));
    // A group, so that the colours may use any operator of their own.
    cairo_push_group(layer.c);
    colours(layer.c);
    cairo_pop_group_to_source(layer.c);
    cairo_set_operator(layer.c, CAIRO_OPERATOR_ATOP);
    cairo_paint(layer.c);
    litOver(layer, relief, matter, figure.li);
    figure.lay(layer);
}

}  // namespace art
