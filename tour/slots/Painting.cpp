/*
 * Draws a node once into a canvas of its own and answers from the vertices that come out, so later
 * changes to the node don't count.
 */
#include "tour/slots/Painting.h"

#include "engine/display/Renderer.h"

#include <algorithm>

Painting::Painting(const Node& node) { Renderer(canvas).draw(node, Stage::size, 1); }

// Pictures are darkened by a colour or by a tone.
bool Painting::inShade() const {
    return std::ranges::any_of(canvas.vertices(), [](const Vertex& corner) {
        const auto part = [&](int byte) { return corner.paint >> 8 * byte & 255; };
        constexpr int red = 0, alpha = 3, brightness = 5, usual = 128;
        // With usual brightness, a half transparent corner with red and alpha both 128 isn't dark,
        // but one with red 100 is.
        return part(red) < part(alpha) || part(brightness) < usual;
    });
}

bool Painting::covers(const Area& cell, const Texture& with) const {
    const Point middle{cell.x + cell.width / 2, cell.y + cell.height / 2};
    const auto vertices = canvas.vertices();
    // Four vertices make one quad, which spans a point if it has corners strictly on both sides of
    // it.
    for (std::size_t quad = 0; quad < vertices.size(); quad += 4) {
        const auto corners = vertices.subspan(quad, 4);
        const auto spans = [&](int axis, double at) {
            return std::ranges::any_of(corners, [&](const Vertex& v) { return v.corner[axis] < at; }) &&
                   std::ranges::any_of(corners, [&](const Vertex& v) { return v.corner[axis] > at; });
        };
        const auto holds = [&](const Sprite& piece) {
            // Axes 2 and 3 are the place within the texture.
            return spans(2, (piece.u0 + piece.u1) / 2) && spans(3, (piece.v0 + piece.v1) / 2);
        };
        if (spans(0, middle.x) && spans(1, middle.y) && (!with || std::ranges::any_of(with.sprites(), holds)))
            return true;
    }
    return false;
}
