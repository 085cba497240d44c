// Nodes draw on a canvas. It collects quads as vertices in one buffer; a new batch begins only where the page changes.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/Four.h"
#include "engine/geometry.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <span>
#include <vector>

// Makes disabled controls, grey cells and dimmed cards greyer or darker. If a parent and its child have a tone, their
// saturations are multiplied and their brightnesses added.
struct Tone {
    float saturation = 0;  // -1 is grey
    float brightness = 0;  // -1 is black
    bool operator==(const Tone&) const = default;
};

struct Halo {
    Colour colour = 0xffffff;
    double radius = 0;  // 0: none
};

// How the shader changes a picture's pixels.
struct Effect {
    std::uint8_t saturation = 128, brightness = 128;  // 128: unchanged; 0: grey, or black
    std::uint8_t flat = 0;                            // 1: the picture's shape in plain white
    std::uint8_t plain = 0;                           // 1: no picture, only the colour
};

// Whether a picture covers what lies beneath it, or adds its light. `add` needs no batch of its own: colours are
// premultiplied, so a quad without alpha only adds light.
enum class Blend { cover, add };

// A corner of a quad, as the shaders get it.
struct Vertex {
    using Corner = float __attribute__((vector_size(16), aligned(8)));
    Corner corner;        // x and y on the stage, then x and y on the page, in pixels
    std::uint64_t paint;  // four bytes of colour, multiplied by alpha, red first; then the four bytes of `Effect`
};

struct Batch {
    std::shared_ptr<Page> page;  // null: only plain colours
    int from = 0;                // its first quad; the next batch begins where it ends
};

// A matrix that transforms two points (x, y, x, y) at once, so each of its columns stands here twice.
struct Transform {
    Four across, down, origin;

    Transform() = default;
    explicit Transform(const Matrix& m)
        : across{m.a, m.b, m.a, m.b}, down{m.c, m.d, m.c, m.d}, origin{m.tx, m.ty, m.tx, m.ty} {}
    Matrix matrix() const { return {across[0], across[1], down[0], down[1], origin[0], origin[1]}; }
};

class Canvas {
public:
    // ---- for nodes: in the units, with the transparency, tone and clip of the node that is being drawn
    void draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
        for (const Sprite& quad : quads) add(quad, page, 0);
    }
    void draw(const Texture&, const Sprite&);  // u and v of the sprite are the picture's own pixels
    // The picture is moved by a matrix of its own.
    void draw(const Texture&, const Sprite&, const Matrix& toNode, Blend);
    // For letters: moves the quads onto whole pixels of the screen, unless the node is turned or scaled.
    void drawSharp(const std::shared_ptr<Page>& page, std::span<const Sprite> quads);
    void fill(const Rect&, Colour, double alpha = 1);
    // Everything that `drawing` draws fades out within `reach` units of the clip's left and right sides.
    void fadingAtSides(double reach, const std::function<void()>& drawing);
    // Pixels of the screen for a unit. Letters are painted at this resolution.
    double pixelsPerUnit() const { return pixelsPerUnit_; }

    // ---- for the renderer
    // Properties that most children share with their parent.
    struct Look {
        // The clip's box: left, top, -right, -bottom. With these signs, the box that two clips share has the larger
        // number for each side. Turned clips add edges.
        Four sides;
        int firstEdge = 0, edges = 0;
        bool clipped = false;  // false: only the edge of the stage cuts, which the driver does

        Tone tone;
        Effect effect;
        const Halo* halo = nullptr;  // set while the halo beneath a node is drawn

        void add(Tone);
        bool empty() const { return sides[0] + sides[2] >= 0 || sides[1] + sides[3] >= 0; }
    };
    struct Pen {  // how a node is drawn
        Transform transform;
        float alpha;
        const Look* look;
    };

    Look begin(Size stage, double pixelsPerUnit);
    void usePen(const Pen& pen) { this->pen = &pen; }
    void clip(Look&, const Rect&, const Transform&);

    // ---- for the graphics driver
    std::span<const Vertex> vertices() const { return std::span(buffer).first(next - buffer.data()); }  // four a quad
    std::span<const Batch> batches() const { return batches_; }

    struct Edge {              // an edge of a clip
        float x, y, distance;  // a point (px, py) is inside if x * px + y * py >= distance
    };

private:
    void turnTo(const std::shared_ptr<Page>&);
    void add(const Sprite&, const std::shared_ptr<Page>&, std::uint32_t effect);
    void cut(int crossed);
    void grow();

    std::vector<Vertex> buffer;
    Vertex *next = nullptr, *end = nullptr;  // where the next quad goes, and where the buffer ends
    std::vector<Batch> batches_;
    const Page* page = nullptr;  // the page of the last batch
    std::vector<Edge> edges;
    const Pen* pen = nullptr;
    double pixelsPerUnit_ = 1;
};
