// What a node draws on. Quads become vertices of one buffer; a batch ends only where the page changes.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/geometry.h"

#include <cstdint>
#include <memory>
#include <span>
#include <vector>

// The look of disabled controls, grey cells and dimmed cards. Nested ones multiply the saturation and add the brightness.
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
    std::uint8_t saturation = 128, brightness = 128;  // of 128: 0 is grey, black
    std::uint8_t flat = 0;                            // 1: the picture's shape in plain white
    std::uint8_t plain = 0;                           // 1: no picture at all, just the colour
};

// The one vertex format.
struct Vertex {
    float x, y;           // on the stage
    float u, v;           // on the page, in pixels
    std::uint64_t paint;  // four bytes of colour, multiplied by alpha, red first; then the effect
};

struct Batch {
    std::shared_ptr<Page> page;  // null: only plain colours
    int from = 0;                // its first quad; the next batch begins where it ends
};

class Canvas {
public:
    // ---- for nodes: in the units, with the transparency, tone and clip of the node that is being drawn
    void draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) {
        if (page.get() != this->page) turnTo(page);
        add(quads, 0);
    }
    // For letters: moved onto whole pixels of the screen, unless the node is turned or scaled.
    void drawSharp(const std::shared_ptr<Page>& page, std::span<const Sprite> quads);
    void fill(const Rect&, Colour, double alpha = 1);
    double pixelsPerUnit() const { return pixelsPerUnit_; }  // of the screen; texts are rasterised at it

    // ---- for who walks the tree
    // What children mostly share with their parent.
    struct Look {
        // What may be drawn on: a box, and further edges where turned clips cut it.
        float left, top, right, bottom;
        int firstEdge = 0, edges = 0;
        bool clipped = false;  // false: the whole stage, where the driver cuts

        Tone tone;
        Effect effect;
        const Halo* halo = nullptr;  // while the copies beneath a node are drawn

        void add(Tone);
        bool empty() const { return left >= right || top >= bottom; }
    };
    struct Pen {  // how a node is drawn
        Matrix place;
        float alpha;
        const Look* look;
    };

    Look begin(Size stage, double pixelsPerUnit);
    void take(const Pen& pen) { this->pen = &pen; }
    void clip(Look&, const Rect&, const Matrix& place);

    // ---- for who shows it
    std::span<const Vertex> vertices() const { return {buffer.data(), std::size_t(next - buffer.data())}; }  // four a quad
    std::span<const Batch> batches() const { return batches_; }

    struct Edge {  // of a clip
        float x, y, distance;  // inside: x * px + y * py >= distance
    };

private:
    void turnTo(const std::shared_ptr<Page>&);
    void add(std::span<const Sprite>, std::uint32_t effect);
    Vertex* cut(const Vertex* quad, int crossed, Vertex* to) const;
    void grow(std::size_t vertices);

    std::vector<Vertex> buffer;
    Vertex *next = nullptr, *end = nullptr;  // where the next quad goes, and where the buffer ends
    std::vector<Batch> batches_;
    const Page* page = nullptr;  // of the last batch
    std::vector<Edge> edges;
    const Pen* pen = nullptr;
    double pixelsPerUnit_ = 1;
};
