#include "engine/draw/Canvas.h"

#include <cmath>

namespace {

constexpr int mostCorners = 32;  // of a quad that several turned clips have cut

std::uint8_t toneByte(float part) { return std::uint8_t(std::lround(std::clamp(part, 0.f, 1.99f) * 128)); }

// Red in the lowest byte, each colour multiplied by alpha.
std::uint32_t premultiplied(Colour colour, float alpha) {
    const std::uint32_t a = std::uint32_t(alpha * 255 + .5f);
    if (colour == 0xffffff) return a * 0x01010101u;
    const auto part = [=](int shift) { return ((colour >> shift & 255) * a + 127) / 255; };
    return part(16) | part(8) << 8 | part(0) << 16 | a << 24;
}

}  // namespace

void Canvas::begin(const Rect& stage, double pixelsPerUnit) {
    used = 0;
    batches_.clear();
    edges.clear();
    pixelsPerUnit_ = pixelsPerUnit;
    Look whole;
    whole.area = {float(stage.x), float(stage.y), float(stage.right()), float(stage.bottom())};
    look(whole);
}

void Canvas::look(const Look& look) {
    look_ = look;
    effect = {};
    if (look.halo)
        effect.flat = 1;
    else
        effect.saturation = toneByte(1 + look.tone.saturation), effect.brightness = toneByte(1 + look.tone.brightness);
}

Canvas::Area Canvas::cut(const Area& area, const Rect& clip, const Matrix& place) {
    const Point corners[] = {place * Point{clip.x, clip.y}, place * Point{clip.right(), clip.y},
                             place * Point{clip.right(), clip.bottom()}, place * Point{clip.x, clip.bottom()}};
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    Area rest = area;
    rest.left = std::max(rest.left, float(left)), rest.right = std::min(rest.right, float(right));
    rest.top = std::max(rest.top, float(top)), rest.bottom = std::min(rest.bottom, float(bottom));

    const auto along = [](Point a, Point b) { return std::abs(a.x - b.x) < .01 || std::abs(a.y - b.y) < .01; };
    if (rest.empty() || (along(corners[0], corners[1]) && along(corners[1], corners[2]))) return rest;

    // A turned clip: its edges join those that hold already.
    rest.firstEdge = int(edges.size());
    for (int i = 0; i < area.edges; ++i) edges.push_back(Edge(edges[area.firstEdge + i]));
    const bool mirrored = place.a * place.d < place.b * place.c;
    for (int i = 0; i < 4; ++i) {
        const Point a = corners[i], b = corners[(i + 1) % 4];
        const double sign = mirrored ? -1 : 1, x = sign * (a.y - b.y), y = sign * (b.x - a.x);
        edges.push_back({float(x), float(y), float(x * a.x + y * a.y)});
    }
    rest.edges = area.edges + 4;
    return rest;
}

void Canvas::draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
    if (!page || quads.empty()) return;
    turnTo(page);
    for (const Sprite& quad : quads) add(quad, effect);
}

void Canvas::fill(const Rect& r, Colour colour, double alpha) {
    if (batches_.empty()) turnTo(nullptr);
    Vertex::Effect plain = effect;
    plain.plain = 1;
    add({float(r.x), float(r.y), float(r.right()), float(r.bottom()), 0, 0, 0, 0, colour, float(alpha)}, plain);
}

void Canvas::turnTo(const std::shared_ptr<Page>& page) {
    if (!batches_.empty() && batches_.back().page == page) return;
    // Plain colours need no page and join whichever comes next.
    if (!batches_.empty() && !batches_.back().page)
        batches_.back().page = page;
    else
        batches_.push_back({page});
}

void Canvas::add(const Sprite& s, Vertex::Effect effect) {
    const Matrix& m = look_.place;
    const float ax0 = m.a * s.x0 + m.tx, ax1 = m.a * s.x1 + m.tx, cy0 = m.c * s.y0, cy1 = m.c * s.y1;
    const float bx0 = m.b * s.x0 + m.ty, bx1 = m.b * s.x1 + m.ty, dy0 = m.d * s.y0, dy1 = m.d * s.y1;
    const Corner corners[4] = {{ax0 + cy0, bx0 + dy0, s.u0, s.v0},
                               {ax1 + cy0, bx1 + dy0, s.u1, s.v0},
                               {ax1 + cy1, bx1 + dy1, s.u1, s.v1},
                               {ax0 + cy1, bx0 + dy1, s.u0, s.v1}};
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    const Area& area = look_.area;
    if (right <= area.left || left >= area.right || bottom <= area.top || top >= area.bottom) return;

    const Colour colour = look_.halo ? look_.halo->colour : s.colour;
    const std::uint32_t premultiplied_ = premultiplied(colour, look_.alpha * s.alpha);
    if (area.edges || left < area.left || right > area.right || top < area.top || bottom > area.bottom)
        return addCut(corners, premultiplied_, effect);
    Vertex* to = room(1);
    for (const Corner& c : corners) *to++ = {c.x, c.y, c.u, c.v, premultiplied_, effect};
}

// Cuts the quad's corners against one edge after the other; what remains is drawn as a fan of quads.
void Canvas::addCut(const Corner (&quad)[4], std::uint32_t colour, Vertex::Effect effect) {
    Corner one[mostCorners], other[mostCorners];
    std::copy(quad, quad + 4, one);
    Corner *from = one, *to = other;
    int count = 4;
    const auto cutAt = [&](const Edge& e) {
        int kept = 0;
        for (int i = 0; i < count; ++i) {
            const Corner &a = from[i], &b = from[i + 1 < count ? i + 1 : 0];
            const float inA = e.x * a.x + e.y * a.y - e.distance, inB = e.x * b.x + e.y * b.y - e.distance;
            if (inA >= 0) to[kept++] = a;
            if ((inA >= 0) == (inB >= 0)) continue;
            const float t = inA / (inA - inB);
            to[kept++] = {a.x + t * (b.x - a.x), a.y + t * (b.y - a.y), a.u + t * (b.u - a.u), a.v + t * (b.v - a.v)};
        }
        std::swap(from, to);
        count = kept;
    };
    const Area& area = look_.area;
    for (const Edge& e : {Edge{1, 0, area.left}, {-1, 0, -area.right}, {0, 1, area.top}, {0, -1, -area.bottom}}) cutAt(e);
    for (int i = 0; i < area.edges && count < mostCorners - 1; ++i) cutAt(edges[area.firstEdge + i]);
    if (count < 3) return;

    Vertex* out = room((count - 1) / 2);
    const auto put = [&](const Corner& c) { *out++ = {c.x, c.y, c.u, c.v, colour, effect}; };
    for (int i = 1; i + 1 < count; i += 2) {
        put(from[0]), put(from[i]), put(from[i + 1]);
        put(from[i + 2 < count ? i + 2 : i + 1]);
    }
}

Vertex* Canvas::room(int quads) {
    if (buffer.size() < std::size_t(used + 4 * quads)) buffer.resize(std::max<std::size_t>(4096, buffer.size() * 2));
    Vertex* to = &buffer[used];
    used += 4 * quads;
    batches_.back().quads += quads;
    return to;
}
