#include "tour/slots/Painting.h"

#include "engine/display/Renderer.h"

#include <algorithm>

Painting::Painting(const Node& node) { Renderer(canvas).draw(node, Stage::size, 1); }

bool Painting::covers(const Area& cell, const Texture& with) const {
    const Point middle{cell.x + cell.width / 2, cell.y + cell.height / 2};
    const auto vertices = canvas.vertices();
    for (std::size_t quad = 0; quad < vertices.size(); quad += 4) {
        const auto corners = vertices.subspan(quad, 4);
        const auto spans = [&](int axis, double at) {
            return std::ranges::any_of(corners, [&](const Vertex& v) { return v.corner[axis] < at; }) &&
                   std::ranges::any_of(corners, [&](const Vertex& v) { return v.corner[axis] > at; });
        };
        const auto holds = [&](const Sprite& piece) {
            return spans(2, (piece.u0 + piece.u1) / 2) && spans(3, (piece.v0 + piece.v1) / 2);
        };
        if (spans(0, middle.x) && spans(1, middle.y) && (!with || std::ranges::any_of(with.sprites(), holds)))
            return true;
    }
    return false;
}
