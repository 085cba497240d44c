/*
 * Walks the tree depth first, a node before its children, and hands each child a pen with the
 * transform, alpha and look gathered on the way. Plain nodes take a short path that passes the
 * parent's look on; nodes with `rare` properties make their own copy of it for their subtree.
 * Looks live on the stack of these calls, and pens only point to them.
 */
#include "engine/display/Renderer.h"

#include "engine/display/Node.h"

#include <cmath>
#include <numbers>

void Renderer::draw(const Node& root, Size stage, double pixelsPerUnit) {
    const Canvas::Look whole = canvas.begin(stage, pixelsPerUnit);
    draw(root, {Transform(Matrix()), 1, &whole});
}

// The place of a node that isn't skewed. `above * node.matrix()` would give the same result in three times as many
// steps.
Transform Renderer::transformOf(const Node& node, const Transform& above) {
    const Four sizes{node.scaleX_, node.scaleY_, node.rotation_.sine, node.rotation_.cosine};
    const Four at{node.x_, node.y_, node.pivotX_, node.pivotY_};
    const Four own = pick<0, 0, 1, 1>(sizes) * pick<3, 2, 2, 3>(sizes) * Four{1, 1, -1, 1};  // its matrix: a, b, c, d
    Transform transform;
    transform.across = above.across * pick<0, 0, 0, 0>(own) + above.down * pick<1, 1, 1, 1>(own);
    transform.down = above.across * pick<2, 2, 2, 2>(own) + above.down * pick<3, 3, 3, 3>(own);
    // The pivot is subtracted along the new axes, so it lands on the node's x and y however the
    // node is turned.
    transform.origin = above.origin + above.across * pick<0, 0, 0, 0>(at) + above.down * pick<1, 1, 1, 1>(at) -
                       transform.across * pick<2, 2, 2, 2>(at) - transform.down * pick<3, 3, 3, 3>(at);
    return transform;
}

inline void Renderer::drawWith(const Canvas::Pen& pen, const Node& node) {
    canvas.usePen(pen);
    node.draw(canvas);
    if (!node.children_.empty()) drawChildren(pen, node);
}

void Renderer::draw(const Node& node, const Canvas::Pen& above) {
    const float alpha = above.alpha * node.alpha_;
    if (!node.visible_ || alpha < 1 / 512.f) return;
    if (node.rare) return drawRare(node, above, alpha);
    drawWith({transformOf(node, above.transform), alpha, above.look}, node);
}

HOT void Renderer::drawChildren(const Canvas::Pen& pen, const Node& node) {
    for (const auto& child : node.children_) draw(*child, pen);
}

void Renderer::drawRare(const Node& node, const Canvas::Pen& above, float alpha) {
    const Transform transform(above.transform.matrix() * node.matrix());
    // A copy, so that tone and clip end with this subtree and don't reach the siblings.
    Canvas::Look look = *above.look;
    look.add(node.rare->tone);
    if (node.rare->clip) canvas.clip(look, *node.rare->clip, transform);
    if (look.empty()) return;
    // The halo draws this same node again with `look.halo` set; without that test it would never
    // end. It gets `above`, as each copy applies the node's own matrix anew.
    if (node.rare->halo.radius > 0 && !look.halo) drawHalo(node, above);
    drawWith({transform, alpha, &look}, node);
}

// Draws eight copies in one colour, shifted by the radius. They are half transparent, so that the outer edge, where few
// copies overlap, is soft.
void Renderer::drawHalo(const Node& node, const Canvas::Pen& above) {
    const Halo halo = node.halo();
    Canvas::Look flat = *above.look;
    flat.halo = &halo;
    flat.effect = {.flat = 1};
    Canvas::Pen pen{above.transform, above.alpha / 2, &flat};
    for (int i = 0; i < 8; ++i) {
        const double angle = i * std::numbers::pi / 4;
        const float x = float(halo.radius * std::cos(angle)), y = float(halo.radius * std::sin(angle));
        // The shift is in the parent's units: for a radius of 6, i = 1 gives 4.24 across and 4.24
        // down.
        pen.transform.origin = above.transform.origin + above.transform.across * x + above.transform.down * y;
        draw(node, pen);
    }
}
