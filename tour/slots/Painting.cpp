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
        const Rect from = with.pixels();
        const bool itsPixels = !with || (spans(2, from.x + from.width / 2) && spans(3, from.y + from.height / 2));
        if (spans(0, middle.x) && spans(1, middle.y) && itsPixels) return true;
    }
    return false;
}
