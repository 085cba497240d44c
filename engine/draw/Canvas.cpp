#include "engine/draw/Canvas.h"

#include <bit>
#include <cmath>
#include <cstring>
#include <utility>

namespace {

// Two points at once, or one corner with its pixel: the few lines that run for every picture are written for the width
// of today's processors.
using Four = float __attribute__((vector_size(16)));
using Test = std::int32_t __attribute__((vector_size(16)));  // -1 where it holds

Four load(const float& first) {
    Four four;
    std::memcpy(&four, &first, sizeof four);
    return four;
}
Vertex* put(Vertex* to, Four corner, std::uint32_t colour, std::uint32_t effect) {
    std::memcpy(&to->x, &corner, sizeof corner);
    to->colour = colour, to->effect = effect;
    return to + 1;
}
template <int... place>
Four pick(Four from, Four second) {  // whose places are 4 to 7
    return __builtin_shufflevector(from, second, place...);
}
template <int... place>
Four pick(Four from) {
    return __builtin_shufflevector(from, from, place...);
}

Test swapped(Test test) { return __builtin_shufflevector(test, test, 2, 3, 0, 1); }
bool any(Test test) { return std::bit_cast<std::array<std::int64_t, 2>>(test | swapped(test))[0]; }

constexpr int mostCorners = 32;  // of a quad that several turned clips have cut

std::uint8_t toneByte(float part) { return std::uint8_t(std::clamp(part, 0.f, 1.99f) * 128 + .5f); }

// Red in the lowest byte, each colour multiplied by alpha.
std::uint32_t premultiplied(Colour colour, float alpha) {
    const auto a = std::uint32_t(int(alpha * 255 + .5f));
    if (colour == 0xffffff) return a * 0x01010101u;
    const auto part = [=](int shift) { return ((colour >> shift & 255) * a + 127) / 255; };
    return part(16) | part(8) << 8 | part(0) << 16 | a << 24;
}

}  // namespace

void Canvas::Look::add(Tone more) {
    if (halo) return;  // which is plain, however grey the node
    tone.saturation = (1 + tone.saturation) * (1 + more.saturation) - 1;
    tone.brightness += more.brightness;
    effect.saturation = toneByte(1 + tone.saturation);
    effect.brightness = toneByte(1 + tone.brightness);
}

Canvas::Look Canvas::begin(Size stage, double pixelsPerUnit) {
    next = buffer.data();
    batches_.clear();
    page = nullptr;
    edges.clear();
    pixelsPerUnit_ = pixelsPerUnit;
    Look whole{};
    whole.right = float(stage.width), whole.bottom = float(stage.height);
    return whole;
}

void Canvas::clip(Look& look, const Rect& clip, const Matrix& place) {
    const Point corners[] = {place * Point{clip.x, clip.y}, place * Point{clip.right(), clip.y},
                             place * Point{clip.right(), clip.bottom()}, place * Point{clip.x, clip.bottom()}};
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    look.left = std::max(look.left, float(left)), look.right = std::min(look.right, float(right));
    look.top = std::max(look.top, float(top)), look.bottom = std::min(look.bottom, float(bottom));
    look.clipped = true;

    const auto straight = [](Point a, Point b) { return std::abs(a.x - b.x) < .01 || std::abs(a.y - b.y) < .01; };
    if (look.empty() || (straight(corners[0], corners[1]) && straight(corners[1], corners[2]))) return;

    // A turned clip: its edges join those that hold already.
    const int before = std::exchange(look.firstEdge, int(edges.size()));
    for (int i = 0; i < look.edges; ++i) edges.push_back(Edge(edges[before + i]));
    const double inwards = place.a * place.d < place.b * place.c ? -1 : 1;  // the other way round when mirrored
    for (int i = 0; i < 4; ++i) {
        const Point a = corners[i], b = corners[(i + 1) % 4];
        const double x = inwards * (a.y - b.y), y = inwards * (b.x - a.x);
        edges.push_back({float(x), float(y), float(x * a.x + y * a.y)});
    }
    look.edges += 4;
}

void Canvas::draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
    if (page.get() != this->page) turnTo(page);
    add(quads, pen->look->effect);
}

void Canvas::drawSharp(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
    Pen sharp = *pen;
    Matrix& m = sharp.place;
    if (m.a != 1 || m.b != 0 || m.c != 0 || m.d != 1) return draw(page, quads);
    m.tx = float(std::round(m.tx * pixelsPerUnit_) / pixelsPerUnit_);
    m.ty = float(std::round(m.ty * pixelsPerUnit_) / pixelsPerUnit_);
    const Pen* usual = std::exchange(pen, &sharp);
    draw(page, quads);
    pen = usual;
}

void Canvas::fill(const Rect& r, Colour colour, double alpha) {
    if (batches_.empty()) turnTo(nullptr);
    const Sprite quad{float(r.x), float(r.y), float(r.right()), float(r.bottom()), 0, 0, 0, 0, colour, float(alpha)};
    Effect plain = pen->look->effect;
    plain.plain = 1;
    add({&quad, 1}, plain);
}

void Canvas::turnTo(const std::shared_ptr<Page>& to) {
    const int from = int(next - buffer.data()) / 4;
    // Plain colours need no page: they join whichever comes next. So does a batch of which nothing could be seen.
    const bool joins = !batches_.empty() && (!page || batches_.back().from == from);
    if (joins) batches_.back().page = to;
    else batches_.push_back({to, from});
    page = to.get();
}

void Canvas::grow(std::size_t vertices) {
    const std::size_t used = std::size_t(next - buffer.data());
    buffer.resize(2 * (used + vertices));
    next = buffer.data() + used, end = buffer.data() + buffer.size();
}

void Canvas::add(std::span<const Sprite> quads, Effect effect) {
    const std::size_t room = quads.size() * 2 * mostCorners;
    if (std::size_t(end - next) < room) grow(room);

    const Matrix& m = pen->place;
    const Look& look = *pen->look;
    const Four across{m.a, m.b, m.a, m.b}, down{m.c, m.d, m.c, m.d}, origin{m.tx, m.ty, m.tx, m.ty};
    const Four area = load(look.left), least = pick<0, 1, 0, 1>(area), most = pick<2, 3, 2, 3>(area);
    Vertex* to = next;
    for (const Sprite& s : quads) {
        const Four box = load(s.x0), pixels = load(s.u0);
        const Four top = pick<0, 0, 2, 2>(box) * across + (pick<1, 1, 1, 1>(box) * down + origin);
        const Four bottom = pick<2, 2, 0, 0>(box) * across + (pick<3, 3, 3, 3>(box) * down + origin);
        const Test topBefore = top < least, bottomBefore = bottom < least, topBeyond = top > most, bottomBeyond = bottom > most;
        const bool crossing = any(topBefore | bottomBefore | topBeyond | bottomBeyond);
        if (crossing) {  // nothing can be seen of it if all four corners lie on the same outer side
            const Test before = topBefore & bottomBefore, beyond = topBeyond & bottomBeyond;
            if (any((before & swapped(before)) | (beyond & swapped(beyond)))) continue;
        }
        const std::uint32_t colour = premultiplied(look.halo ? look.halo->colour : s.colour, pen->alpha * s.alpha);
        const auto bytes = std::bit_cast<std::uint32_t>(effect);
        put(to, pick<0, 1, 4, 5>(top, pixels), colour, bytes);
        put(to + 1, pick<2, 3, 6, 5>(top, pixels), colour, bytes);
        put(to + 2, pick<0, 1, 6, 7>(bottom, pixels), colour, bytes);
        put(to + 3, pick<2, 3, 4, 7>(bottom, pixels), colour, bytes);
        to = (crossing && look.clipped) || look.edges ? cut(to) : to + 4;
    }
    next = to;
}

// Cuts a quad against one edge after the other. What remains is drawn as a fan of quads in its place; returns their end.
Vertex* Canvas::cut(Vertex* quad) const {
    Four one[mostCorners], other[mostCorners];
    Four *from = one, *to = other;
    int count = 4;
    for (int i = 0; i < 4; ++i) one[i] = load(quad[i].x);

    // Without branches, since no processor could guess them: what isn't kept is overwritten.
    const auto cutAt = [&](const Edge& e) {
        const auto depth = [&](const Four& corner) { return e.x * corner[0] + e.y * corner[1] - e.distance; };
        int kept = 0;
        from[count] = from[0];
        float here = depth(from[0]);
        for (int i = 0; i < count; ++i) {
            const float there = depth(from[i + 1]);
            to[kept] = from[i];
            kept += here >= 0;
            to[kept] = from[i] + (from[i + 1] - from[i]) * (here / (here - there));
            kept += (here >= 0) != (there >= 0);
            here = there;
        }
        std::swap(from, to);
        count = kept;
    };
    const Look& look = *pen->look;
    const Four x{one[0][0], one[1][0], one[2][0], one[3][0]}, y{one[0][1], one[1][1], one[2][1], one[3][1]};
    if (any(x < look.left)) cutAt({1, 0, look.left});
    if (any(x > look.right)) cutAt({-1, 0, -look.right});
    if (any(y < look.top)) cutAt({0, 1, look.top});
    if (any(y > look.bottom)) cutAt({0, -1, -look.bottom});
    for (int i = 0; i < look.edges && count < mostCorners - 2; ++i) cutAt(edges[look.firstEdge + i]);

    const std::uint32_t colour = quad->colour, effect = quad->effect;
    for (int i = 1; i + 1 < count; i += 2)
        for (const int corner : {0, i, i + 1, i + 2 < count ? i + 2 : i + 1}) quad = put(quad, from[corner], colour, effect);
    return quad;
}
