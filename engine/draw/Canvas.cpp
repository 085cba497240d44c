#include "engine/draw/Canvas.h"

#include <bit>
#include <cmath>
#include <utility>

namespace {

using Test = std::int32_t __attribute__((vector_size(16)));  // four answers: -1 for yes, 0 for no

Test swapped(Test test) { return __builtin_shufflevector(test, test, 2, 3, 0, 1); }
std::uint64_t folded(Test test) { return std::bit_cast<std::array<std::uint64_t, 2>>(test | swapped(test))[0]; }
bool any(Test test) { return folded(test); }
int bits(Test test) {  // the bits of all four places in one number
    const std::uint64_t two = folded(test);
    return int(two | two >> 32);
}

constexpr int room = 4 * 64;  // in vertices, for the pieces into which clips cut one quad

std::uint8_t toneByte(float part) { return std::uint8_t(std::clamp(part, 0.f, 1.99f) * 128 + .5f); }

// A colour with red in the lowest byte, and each part multiplied by alpha.
std::uint32_t premultiplied(Colour colour, float alpha) {
    const auto a = std::uint32_t(int(alpha * 255 + .5f));
    if (colour == 0xffffff) return a * 0x01010101u;
    const auto part = [=](int shift) { return ((colour >> shift & 255) * a + 127) / 255; };
    return part(16) | part(8) << 8 | part(0) << 16 | a << 24;
}

// The rest of a quad after an edge has cut it: up to two quads. `corners` holds numbers of points:
// 2i is corner i of the old quad, and 2i + 1 the point where the edge crosses the side from corner i to the next. If
// nothing is left, the quad has no area.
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
    if (halo) return;  // a halo keeps its plain colour, however grey the node is
    tone.saturation = (1 + tone.saturation) * (1 + more.saturation) - 1;
    tone.brightness += more.brightness;
    effect.saturation = toneByte(1 + tone.saturation);
    effect.brightness = toneByte(1 + tone.brightness);
}

Canvas::Look Canvas::begin(Size stage, double pixelsPerUnit) {
    next = buffer.data();
    batches_.assign(1, {});
    page = nullptr;
    edges.clear();
    pixelsPerUnit_ = pixelsPerUnit;
    Look whole{};
    whole.sides = Four{0, 0, -float(stage.width), -float(stage.height)};
    return whole;
}

void Canvas::clip(Look& look, const Rect& clip, const Transform& at) {
    const Matrix place = at.matrix();
    const Point corners[] = {place * Point{clip.x, clip.y}, place * Point{clip.right(), clip.y},
                             place * Point{clip.right(), clip.bottom()}, place * Point{clip.x, clip.bottom()}};
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    look.sides = larger(look.sides, Four{float(left), float(top), -float(right), -float(bottom)});
    look.clipped = true;

    const auto straight = [](Point a, Point b) { return std::abs(a.x - b.x) < .01 || std::abs(a.y - b.y) < .01; };
    if (look.empty() || (straight(corners[0], corners[1]) && straight(corners[1], corners[2]))) return;

    // The edges of a turned clip are added to those of the clips around it.
    const int before = std::exchange(look.firstEdge, int(edges.size()));
    for (int i = 0; i < look.edges; ++i) edges.push_back(Edge(edges[before + i]));
    // A mirrored clip has its corners the other way round.
    const double inwards = place.a * place.d < place.b * place.c ? -1 : 1;
    for (int i = 0; i < 4; ++i) {
        const Point a = corners[i], b = corners[(i + 1) % 4];
        const double x = inwards * (a.y - b.y), y = inwards * (b.x - a.x);
        edges.push_back({float(x), float(y), float(x * a.x + y * a.y)});
    }
    look.edges += 4;
}

void Canvas::drawSharp(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
    Pen sharp = *pen;
    const auto& [across, down, origin] = pen->transform;
    if (across[0] != 1 || across[1] != 0 || down[0] != 0 || down[1] != 1) return draw(page, quads);
    const auto whole = [&](float at) { return float(std::round(at * pixelsPerUnit_) / pixelsPerUnit_); };
    const float x = whole(origin[0]), y = whole(origin[1]);
    sharp.transform.origin = Four{x, y, x, y};
    const Pen* usual = std::exchange(pen, &sharp);
    draw(page, quads);
    pen = usual;
}

void Canvas::draw(const Texture& texture, const Sprite& picture) {
    for (const Texture::Piece& piece : texture.pieces())
        if (const auto sprite = piece.of(picture)) add(*sprite, texture.page(), 0);
}

void Canvas::draw(const Texture& texture, const Sprite& picture, const Matrix& toNode, Blend blend) {
    const Pen moved{Transform(pen->transform.matrix() * toNode), pen->alpha, pen->look};
    const Pen* usual = std::exchange(pen, &moved);
    const auto first = next - buffer.data();
    draw(texture, picture);
    pen = usual;
    if (blend == Blend::add)
        for (Vertex* vertex = buffer.data() + first; vertex < next; ++vertex) vertex->paint &= ~0xff000000ull;
}

void Canvas::fill(const Rect& r, Colour colour, double alpha) {
    const Sprite quad{float(r.x), float(r.y), float(r.right()), float(r.bottom()), 0, 0, 0, 0, colour, float(alpha)};
    add(quad, nullptr, std::bit_cast<std::uint32_t>(Effect{0, 0, 0, 1}));
}

void Canvas::fadingAtSides(double reach, const std::function<void()>& drawing) {
    const auto first = next - buffer.data();
    drawing();
    const float left = pen->look->sides[0], right = -pen->look->sides[2];
    for (Vertex* vertex = buffer.data() + first; vertex < next; ++vertex) {
        const float x = vertex->corner[0];
        const auto share = std::uint64_t(255 * std::clamp(std::min(x - left, right - x) / float(reach), 0.f, 1.f));
        std::uint64_t faded = vertex->paint & ~0xffffffffull;
        for (int shift = 0; shift < 32; shift += 8) faded |= (vertex->paint >> shift & 255) * share / 255 << shift;
        vertex->paint = faded;
    }
}

// Begins a new batch if the page changes. Plain colours need no page, so they are drawn together with the pictures
// before them, or else with those that follow.
void Canvas::turnTo(const std::shared_ptr<Page>& to) {
    if (!to) return;
    if (!page)
        batches_.back().page = to;
    else
        batches_.push_back({to, int(next - buffer.data()) / 4});
    page = to.get();
}

void Canvas::grow() {
    const std::size_t used = std::size_t(next - buffer.data());
    buffer.resize(2 * used + 16 * room);
    next = buffer.data() + used, end = buffer.data() + buffer.size() - room;
}

HOT void Canvas::add(const Sprite& s, const std::shared_ptr<Page>& page, std::uint32_t effect) {
    if (next >= end) grow();
    const auto [across, down, origin] = pen->transform;
    const Four box{s.x0, s.y0, s.x1, s.y1}, pixels{s.u0, s.v0, s.u1, s.v1};
    const Four top = pick<0, 0, 2, 2>(box) * across + (pick<1, 1, 1, 1>(box) * down + origin);
    const Four bottom = pick<2, 2, 0, 0>(box) * across + (pick<3, 3, 3, 3>(box) * down + origin);

    // A quad that lies wholly beyond a side of the clip can't be seen.
    const Look& look = *pen->look;
    const Four low = smaller(top, bottom), high = larger(top, bottom);
    const Four first = smaller(low, pick<2, 3, 0, 1>(low)), last = larger(high, pick<2, 3, 0, 1>(high));
    if (any(pick<0, 1, 4, 5>(last, -first) < look.sides)) return;
    if (page.get() != this->page) turnTo(page);

    const std::uint32_t colour = premultiplied(look.halo ? look.halo->colour : s.colour, pen->alpha * s.alpha);
    const std::uint64_t paint = colour | std::uint64_t(effect | std::bit_cast<std::uint32_t>(look.effect)) << 32;
    next[0] = {pick<0, 1, 4, 5>(top, pixels), paint};
    next[1] = {pick<2, 3, 6, 5>(top, pixels), paint};
    next[2] = {pick<0, 1, 6, 7>(bottom, pixels), paint};
    next[3] = {pick<2, 3, 4, 7>(bottom, pixels), paint};
    if (look.clipped)
        cut(bits((pick<0, 1, 4, 5>(first, -last) < look.sides) & Test{1, 2, 4, 8}));
    else
        next += 4;
}

namespace {

// Cuts quads at an edge. If a quad falls into two, the second is appended behind all quads. Returns the new end. The
// function is inlined into each call, so that the compiler can leave out most of the arithmetic for a constant edge.
__attribute__((always_inline)) inline Vertex* cutQuads(Vertex* quads, Vertex* const uncut, const Canvas::Edge& e) {
    Vertex* end = uncut;
    for (Vertex* quad = quads; quad < uncut; quad += 4) {
        const Four a = quad[0].corner, b = quad[1].corner, c = quad[2].corner, d = quad[3].corner;
        const Four ab = pick<0, 1, 4, 5>(a, b), cd = pick<0, 1, 4, 5>(c, d);
        const Four depth = e.x * pick<0, 2, 4, 6>(ab, cd) + e.y * pick<1, 3, 5, 7>(ab, cd) - e.distance;
        const Four part = depth / (depth - pick<1, 2, 3, 0>(depth));
        const Four corners[] = {a, a + (b - a) * part[0], b, b + (c - b) * part[1],
                                c, c + (d - c) * part[2], d, d + (a - d) * part[3]};
        const std::uint64_t paint = quad->paint;
        const Remains& rest = remains[bits((depth >= 0) & Test{1, 2, 4, 8})];
        for (int i = 0; i < 4; ++i) quad[i] = {corners[rest.corners[i]], paint};
        for (int i = 4; i < 4 * rest.quads; ++i) *end++ = {corners[rest.corners[i]], paint};
    }
    return end;
}

}  // namespace

// Cuts the quad that was written last: at the sides of the clip that it crosses, then at the clip's further edges.
HOT void Canvas::cut(int crossed) {
    Vertex *const pieces = next, *end = next + 4;
    const Look& look = *pen->look;
    if (crossed & 1) end = cutQuads(pieces, end, {1, 0, look.sides[0]});
    if (crossed & 2) end = cutQuads(pieces, end, {0, 1, look.sides[1]});
    if (crossed & 4) end = cutQuads(pieces, end, {-1, 0, look.sides[2]});
    if (crossed & 8) end = cutQuads(pieces, end, {0, -1, look.sides[3]});
    // Each edge may double the number of pieces, so this stops when there might be no room.
    for (int i = 0; i < look.edges && end - pieces <= room / 2; ++i)
        end = cutQuads(pieces, end, edges[look.firstEdge + i]);
    next = end;
}
