/*
 * Moves a scene and writes its pictures and digits as quads of four vertices into one buffer,
 * sized once. `frame` hands a write pointer through `picture` and `quad`, which return the place
 * behind what they wrote, so at the end the pointer also gives the count. `turn` has to run before
 * each list of pictures is written, because both lists use the same arrays of sines and cosines.
 */
#include "bench/FastestDrawing.h"

#include "bench/Scene.h"

#include <cstdint>

namespace {

struct Vertex {
    float x, y;
    std::uint16_t u, v;
    std::uint32_t colour;
    std::int16_t clip[4];
};

constexpr std::int16_t everything[4] = {-9999, -9999, 9999, 9999};

Vertex* quad(Vertex* to, float x, float y, float cos, float sin, float halfWidth, float halfHeight, int u, int v,
             std::uint32_t colour, const std::int16_t* clip) {
    // Half the width and half the height as turned vectors; a corner is the centre plus or minus
    // both. At angle 0 they are (halfWidth, 0) and (0, halfHeight), and the corners go round the
    // quad, starting at the least x and y.
    const float ax = halfWidth * cos, ay = halfWidth * sin, bx = -halfHeight * sin, by = halfHeight * cos;
    const auto u0 = std::uint16_t(u), v0 = std::uint16_t(v);
    const auto u1 = std::uint16_t(u + int(2 * halfWidth)), v1 = std::uint16_t(v + int(2 * halfHeight));
    const std::int16_t k0 = clip[0], k1 = clip[1], k2 = clip[2], k3 = clip[3];
    to[0] = {x - ax - bx, y - ay - by, u0, v0, colour, {k0, k1, k2, k3}};
    to[1] = {x + ax - bx, y + ay - by, u1, v0, colour, {k0, k1, k2, k3}};
    to[2] = {x + ax + bx, y + ay + by, u1, v1, colour, {k0, k1, k2, k3}};
    to[3] = {x - ax + bx, y - ay + by, u0, v1, colour, {k0, k1, k2, k3}};
    return to + 4;
}

Vertex* picture(Vertex* to, const Scene::Picture& p, float cos, float sin, float x, float y, const std::int16_t* clip) {
    // The multiplication below copies this byte into all four channels: an alpha of 0.5 gives 127,
    // thus 0x7f7f7f7f. Above 1, the bytes would carry into each other.
    const auto alpha = std::uint32_t(p.alpha * 255);
    return quad(to, x + p.x, y + p.y, cos, sin, 32, 32, 4 + 72 * (p.number % 4), 4 + 72 * (p.number / 4),
                alpha * 0x01010101u, clip);
}

}  // namespace

struct FastestDrawing::State {
    explicit State(bool resting) : scene(resting) {
        // A text takes eight quads, so the busy scene needs (1400 + 600 + 40 * 8) * 4 = 9280
        // vertices. `frame` never grows the buffer: whatever else it is to draw must be counted
        // here too.
        buffer.resize((scene.free.size() + scene.clipped.size() + std::size_t(scene.texts) * 8) * 4);
    }

    // Separate simple loops, which the compiler turns into vector code.
    void turn(const std::vector<Scene::Picture>& pictures) {
        const int count = int(pictures.size());
        for (int i = 0; i < count; ++i) angle[i] = pictures[i].angle;
        for (int i = 0; i < count; ++i) cos[i] = std::cos(angle[i]);
        for (int i = 0; i < count; ++i) sin[i] = std::sin(angle[i]);
    }

    Scene scene;
    std::vector<Vertex> buffer;
    // These must hold the longer of the two lists, which has 1400 pictures in the busy scene.
    float angle[2000], cos[2000], sin[2000];
};

FastestDrawing::FastestDrawing(bool resting) : state(std::make_unique<State>(resting)) {}
// Stands here because `unique_ptr` can delete a `State` only where that type is complete.
FastestDrawing::~FastestDrawing() = default;

int FastestDrawing::frame() {
    State& s = *state;
    Scene& scene = s.scene;
    scene.step();
    Vertex* to = s.buffer.data();
    s.turn(scene.free);
    for (int i = 0; i < int(scene.free.size()); ++i)
        to = picture(to, scene.free[i], s.cos[i], s.sin[i], scene.worldX + Scene::groupX(i / 40),
                     scene.worldY + Scene::groupY(i / 40), everything);
    s.turn(scene.clipped);
    for (int k = 0; k < scene.clips; ++k) {
        const float x = scene.worldX + Scene::clipX(k), y = scene.worldY + Scene::clipY(k);
        std::int16_t clip[4] = {std::int16_t(std::lround(x)), std::int16_t(std::lround(y)), 0, 0};
        // Added after rounding, so that the rectangle stays exactly 130 x 400 wherever the world
        // moves.
        clip[2] = std::int16_t(clip[0] + 130), clip[3] = std::int16_t(clip[1] + 400);
        for (int i = k * scene.inClip; i < (k + 1) * scene.inClip; ++i)
            to = picture(to, scene.clipped[i], s.cos[i], s.sin[i], x, y, clip);
    }
    for (int t = 0; t < scene.texts; ++t) {
        char digits[9];
        scene.digits(t, digits);
        for (int i = 0; i < 8; ++i)
            to = quad(to, scene.worldX + Scene::textX(t) + float(14 * i + 7), scene.worldY + Scene::textY(t) + 14, 1, 0,
                      7, 14, 4 + 20 * (digits[i] - '0'), 300, ~0u, everything);
    }
    return int(to - s.buffer.data()) / 4;
}
