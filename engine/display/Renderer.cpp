#include "engine/display/Renderer.h"

#include "engine/display/Node.h"

#include <cmath>
#include <numbers>

void Renderer::draw(const Node& root, Size stage, double pixelsPerUnit) {
    const Canvas::Look whole = canvas.begin(stage, pixelsPerUnit);
    draw(root, {{}, 1, &whole});
}

void Renderer::draw(const Node& node, const Canvas::Pen& above) {
    const float alpha = above.alpha * node.alpha_;
    if (!node.visible_ || alpha < 1 / 512.f) return;
    if (node.rare) return drawRare(node, above, alpha);
    drawWith({above.place * node.matrix(), alpha, above.look}, node);
}

void Renderer::drawWith(const Canvas::Pen& pen, const Node& node) {
    canvas.take(pen);
    node.draw(canvas);
    for (const auto& child : node.children_) draw(*child, pen);
}

void Renderer::drawRare(const Node& node, const Canvas::Pen& above, float alpha) {
    const Matrix place = above.place * node.matrix();
    Canvas::Look look = *above.look;
    look.add(node.rare->tone);
    if (node.rare->clip) canvas.clip(look, *node.rare->clip, place);
    if (look.empty()) return;
    if (node.rare->halo.radius > 0 && !look.halo) drawHalo(node, above);
    drawWith({place, alpha, &look}, node);
}

// Eight copies in one colour, shifted by the radius; half transparent, so that the rim where few of them meet is soft.
void Renderer::drawHalo(const Node& node, const Canvas::Pen& above) {
    const Halo halo = node.halo();
    Canvas::Look flat = *above.look;
    flat.halo = &halo;
    flat.effect = {.flat = 1};
    Canvas::Pen pen{above.place, above.alpha / 2, &flat};
    for (int i = 0; i < 8; ++i) {
        const double angle = i * std::numbers::pi / 4;
        const Point to = above.place * Point{halo.radius * std::cos(angle), halo.radius * std::sin(angle)};
        pen.place.tx = float(to.x), pen.place.ty = float(to.y);
        draw(node, pen);
    }
}
