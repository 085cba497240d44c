#include "engine/display/Renderer.h"

#include "engine/display/Node.h"

#include <cmath>
#include <numbers>

void Renderer::draw(const Node& root) { draw(root, canvas.look()); }

void Renderer::draw(const Node& node, const Canvas::Look& above) {
    if (!node.visible_) return;
    Canvas::Look look = above;
    look.alpha *= node.alpha_;
    if (look.alpha < 1 / 512.f) return;
    look.place = above.place * node.matrix();

    if (node.rare) {
        const Tone tone = node.tone();
        look.tone.saturation = (1 + above.tone.saturation) * (1 + tone.saturation) - 1;
        look.tone.brightness = above.tone.brightness + tone.brightness;
        if (const auto& clip = node.clipRect()) {
            look.area = canvas.cut(above.area, *clip, look.place);
            if (look.area.empty()) return;
        }
        const Halo halo = node.halo();
        if (halo.radius > 0 && !above.halo) drawHalo(node, above, halo);
    }

    canvas.look(look);
    node.draw(canvas);
    for (const auto& child : node.children_) draw(*child, look);
}

void Renderer::drawHalo(const Node& node, const Canvas::Look& above, const Halo& halo) {
    Canvas::Look shifted = above;
    shifted.halo = &halo;
    for (int i = 0; i < 8; ++i) {
        const double angle = i * std::numbers::pi / 4;
        const Point by{halo.radius * std::cos(angle), halo.radius * std::sin(angle)};
        const Point to = above.place * by;
        shifted.place.tx = float(to.x), shifted.place.ty = float(to.y);
        draw(node, shifted);
    }
}
