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
void put(Vertex& to, Four corner, std::uint64_t paint) {
    std::memcpy(&to.x, &corner, sizeof corner);
    to.paint = paint;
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
std::uint64_t folded(Test test) { return std::bit_cast<std::array<std::uint64_t, 2>>(test | swapped(test))[0]; }
bool any(Test test) { return folded(test); }
int bits(Test test) {  // of its four places together
    const std::uint64_t two = folded(test);
    return int(two | two >> 32);
}

constexpr int mostPieces = 64;  // that clips leave of one quad

std::uint8_t toneByte(float part) { return std::uint8_t(std::clamp(part, 0.f, 1.99f) * 128 + .5f); }

// Red in the lowest byte, each colour multiplied by alpha.
std::uint32_t premultiplied(Colour colour, float alpha) {
    const auto a = std::uint32_t(int(alpha * 255 + .5f));
    if (colour == 0xffffff) return a * 0x01010101u;
    const auto part = [=](int shift) { return ((colour >> shift & 255) * a + 127) / 255; };
    return part(16) | part(8) << 8 | part(0) << 16 | a << 24;
}

// What an edge leaves of a quad, by which corners lie inside: up to two quads, whose corners are either the quad's own
// (0, 2, 4, 6) or where the edge crosses the side behind one (1, 3, 5, 7). Of nothing, a quad without extent.
struct Remains {
    int quads = 1;
    std::uint8_t corners[8] = {};
};

constexpr std::array<Remains, 16> remains = [] {
    std::array<Remains, 16> all;
    for (int inside = 1; inside < 16; ++inside) {
        int count = 0, corner[8] = {};
        for (int i = 0; i < 4; ++i) {
            const bool here = inside >> i & 1, next = inside >> (i + 1) % 4 & 1;
            if (here) corner[count++] = 2 * i;
            if (here != next) corner[count++] = 2 * i + 1;
        }
        all[inside].quads = count > 4 ? 2 : 1;
        for (int i = 0; const int at : {0, 1, 2, 3, 0, 3, 4, 5})
            all[inside].corners[i++] = std::uint8_t(corner[std::min(at, count - 1)]);
    }
    return all;
}();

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
    add({&quad, 1}, std::bit_cast<std::uint32_t>(Effect{0, 0, 0, 1}));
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

void Canvas::add(std::span<const Sprite> quads, std::uint32_t effect) {
    const std::size_t room = quads.size() * 4 * mostPieces;
    if (std::size_t(end - next) < room) grow(room);

    const Matrix& m = pen->place;
    const Look& look = *pen->look;
    effect |= std::bit_cast<std::uint32_t>(look.effect);
    const Four across{m.a, m.b, m.a, m.b}, down{m.c, m.d, m.c, m.d}, origin{m.tx, m.ty, m.tx, m.ty};
    const Four area = load(look.left), least = pick<0, 1, 0, 1>(area), most = pick<2, 3, 2, 3>(area);
    Vertex* to = next;
    for (const Sprite& s : quads) {
        const Four box = load(s.x0), pixels = load(s.u0);
        const Four top = pick<0, 0, 2, 2>(box) * across + (pick<1, 1, 1, 1>(box) * down + origin);
        const Four bottom = pick<2, 2, 0, 0>(box) * across + (pick<3, 3, 3, 3>(box) * down + origin);
        // Nothing can be seen of it if all four corners lie beyond the same side.
        const Test topBefore = top < least, topBeyond = top > most, bottomBefore = bottom < least, bottomBeyond = bottom > most;
        const Test before = topBefore & bottomBefore, beyond = topBeyond & bottomBeyond;
        if (any((before & swapped(before)) | (beyond & swapped(beyond)))) continue;
        const std::uint32_t colour = premultiplied(look.halo ? look.halo->colour : s.colour, pen->alpha * s.alpha);
        const int crossed = look.clipped ? bits(((topBefore | bottomBefore) & Test{1, 2, 1, 2}) |
                                                ((topBeyond | bottomBeyond) & Test{4, 8, 4, 8})) : 0;
        Vertex whole[4], *quad = crossed || look.edges ? whole : to;
        const std::uint64_t paint = colour | std::uint64_t(effect) << 32;
        put(quad[0], pick<0, 1, 4, 5>(top, pixels), paint);
        put(quad[1], pick<2, 3, 6, 5>(top, pixels), paint);
        put(quad[2], pick<0, 1, 6, 7>(bottom, pixels), paint);
        put(quad[3], pick<2, 3, 4, 7>(bottom, pixels), paint);
        to = quad == to ? to + 4 : cut(whole, crossed, to);
    }
    next = to;
}

namespace {

// Cuts a quad at an edge. What is left of it goes to `piece`, and to `more` if it takes two; returns the end of that.
Vertex* cutQuad(const Vertex* quad, const Canvas::Edge& e, Vertex* piece, Vertex* more) {
    const Four a = load(quad[0].x), b = load(quad[1].x), c = load(quad[2].x), d = load(quad[3].x);
    const Four ab = pick<0, 1, 4, 5>(a, b), cd = pick<0, 1, 4, 5>(c, d);
    const Four depth = e.x * pick<0, 2, 4, 6>(ab, cd) + e.y * pick<1, 3, 5, 7>(ab, cd) - e.distance;
    const Four part = depth / (depth - pick<1, 2, 3, 0>(depth));
    const Four corners[] = {a, a + (b - a) * part[0], b, b + (c - b) * part[1],
                            c, c + (d - c) * part[2], d, d + (a - d) * part[3]};
    const std::uint64_t paint = quad->paint;
    // Both are always written, and the second only sometimes kept, since no processor could guess when.
    const Remains& rest = remains[bits((depth >= 0) & Test{1, 2, 4, 8})];
    for (int i = 0; i < 4; ++i) put(more[i], corners[rest.corners[i + 4]], paint);
    for (int i = 0; i < 4; ++i) put(piece[i], corners[rest.corners[i]], paint);
    return more + 4 * (rest.quads - 1);
}

}  // namespace

// Cuts a quad at one edge after the other, and so the pieces that remain. Returns their end.
Vertex* Canvas::cut(const Vertex* quad, int crossed, Vertex* const to) const {
    Vertex* end = to;
    const auto cutAt = [&](const Edge& e) {
        if (end == to) return void(end = cutQuad(quad, e, to, to + 4));
        for (Vertex *piece = to, *uncut = end; piece < uncut; piece += 4) end = cutQuad(piece, e, piece, end);
    };
    const Look& look = *pen->look;
    if (crossed & 1) cutAt({1, 0, look.left});
    if (crossed & 2) cutAt({0, 1, look.top});
    if (crossed & 4) cutAt({-1, 0, -look.right});
    if (crossed & 8) cutAt({0, -1, -look.bottom});
    for (int i = 0; i < look.edges && end - to < 2 * mostPieces; ++i) cutAt(edges[look.firstEdge + i]);
    return end;
}
