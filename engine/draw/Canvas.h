// What a node draws on. Quads become vertices of one buffer; a batch ends only where the page changes.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/Four.h"
#include "engine/geometry.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <span>
#include <vector>

// The look of disabled controls, grey cells and dimmed cards. Nested ones multiply the saturation and add the
// brightness.
struct Tone {
    float saturation = 0;  // -1 is grey
    float brightness = 0;  // -1 is black
    bool operator==(const Tone&) const = default;
};

struct Halo {
    Colour colour = 0xffffff;
    double radius = 0;  // 0: none
};

// What happens to a picture's pixels on their way to the screen.
struct Effect {
    std::uint8_t saturation = 128, brightness = 128;  // 128: unchanged; 0: grey, or black
    std::uint8_t flat = 0;                            // 1: the picture's shape in plain white
    std::uint8_t plain = 0;                           // 1: no picture at all, just the colour
};

// Colours are premultiplied, so a quad without alpha adds its light and covers nothing: it needs no batch of its own.
enum class Blend { cover, add };

// A corner of a quad, as the shaders get it.
struct Vertex {
    using Corner = float __attribute__((vector_size(16), aligned(8)));
    Corner corner;        // x and y on the stage, then the pixel on the page
    std::uint64_t paint;  // four bytes of colour, multiplied by alpha, red first; then the effect
};

struct Batch {
    std::shared_ptr<Page> page;  // null: only plain colours
    int from = 0;                // its first quad; the next batch begins where it ends
};

// A matrix with every column twice, to move two points at once: (x, y, x, y).
struct Place {
    Four across, down, origin;

    Place() = default;
    explicit Place(const Matrix& m)
        : across{m.a, m.b, m.a, m.b}, down{m.c, m.d, m.c, m.d}, origin{m.tx, m.ty, m.tx, m.ty} {}
    Matrix matrix() const { return {across[0], across[1], down[0], down[1], origin[0], origin[1]}; }
};

class Canvas {
public:
    // ---- for nodes: in the units, with the transparency, tone and clip of the node that is being drawn
    void draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
        for (const Sprite& quad : quads) add(quad, page, 0);
    }
    void draw(const Texture&, const Sprite&);                               // in the picture's own pixels
    void draw(const Texture&, const Sprite&, const Matrix& toNode, Blend);  // at a place of its own
    // For letters: moved onto whole pixels of the screen, unless the node is turned or scaled.
    void drawSharp(const std::shared_ptr<Page>& page, std::span<const Sprite> quads);
    void fill(const Rect&, Colour, double alpha = 1);
    // What `drawing` draws fades out within `reach` units of the clip's left and right sides.
    void fadingAtSides(double reach, const std::function<void()>& drawing);
    double pixelsPerUnit() const { return pixelsPerUnit_; }  // of the screen; texts are rasterised at it

    // ---- for who walks the tree
    // What children mostly share with their parent.
    struct Look {
        // The part that may be drawn on: a box, as left, top, -right, -bottom, so that larger always means further
        // inside; and further edges where turned clips cut it.
        Four sides;
        int firstEdge = 0, edges = 0;
        bool clipped = false;  // false: the whole stage, where the driver cuts

        Tone tone;
        Effect effect;
        const Halo* halo = nullptr;  // while the copies beneath a node are drawn

        void add(Tone);
        bool empty() const { return sides[0] + sides[2] >= 0 || sides[1] + sides[3] >= 0; }
    };
    struct Pen {  // how a node is drawn
        Place place;
        float alpha;
        const Look* look;
    };

    Look begin(Size stage, double pixelsPerUnit);
    void take(const Pen& pen) { this->pen = &pen; }
    void clip(Look&, const Rect&, const Place&);

    // ---- for who shows it
    std::span<const Vertex> vertices() const { return std::span(buffer).first(next - buffer.data()); }  // four a quad
    std::span<const Batch> batches() const { return batches_; }

    struct Edge {              // of a clip
        float x, y, distance;  // inside: x * px + y * py >= distance
    };

private:
    void turnTo(const std::shared_ptr<Page>&);
    void add(const Sprite&, const std::shared_ptr<Page>&, std::uint32_t effect);
    void cut(int crossed);
    void grow();

    std::vector<Vertex> buffer;
    Vertex *next = nullptr, *end = nullptr;  // where the next quad goes, and where the buffer ends
    std::vector<Batch> batches_;
    const Page* page = nullptr;  // of the last batch
    std::vector<Edge> edges;
    const Pen* pen = nullptr;
    double pixelsPerUnit_ = 1;
};
