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

// One picture's rectangle in the node's own units, and the pixels of the page that fill it.
struct Sprite {
    float x0, y0, x1, y1;
    float u0, v0, u1, v1;
    Colour colour = 0xffffff;
    float alpha = 1;
};

// The one vertex format: place on the stage, pixel of the page, premultiplied colour, and what happens to the pixel.
struct Vertex {
    float x, y, u, v;
    std::uint32_t colour;  // red in the lowest byte
    struct Effect {
        std::uint8_t saturation = 128, brightness = 128;  // of 128: 0 is grey, black; 128 as it is
        std::uint8_t flat = 0;                            // 1: the picture's shape in plain white
        std::uint8_t plain = 0;                           // 1: no picture at all, just the colour
    } effect;
};

struct Batch {
    std::shared_ptr<Page> page;  // null: only plain colours
    int quads = 0;
};

class Canvas {
public:
    // ---- for nodes: in the units, with the transparency, tone and clip of the node that is being drawn
    void draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads);
    void fill(const Rect&, Colour, double alpha = 1);
    double pixelsPerUnit() const { return pixelsPerUnit_; }  // of the screen; texts are rasterised at it

    // ---- for who walks the tree
    // The part of the stage that may be drawn on: a box, and further edges where turned clips cut it.
    struct Area {
        float left, top, right, bottom;
        int firstEdge = 0, edges = 0;
        bool empty() const { return left >= right || top >= bottom; }
    };
    struct Look {
        Matrix place;
        float alpha = 1;
        Tone tone;
        Area area;
        const Halo* halo = nullptr;  // while the copies beneath a node are drawn
    };

    void begin(const Rect& stage, double pixelsPerUnit);
    const Look& look() const { return look_; }
    void look(const Look&);
    Area cut(const Area&, const Rect& clip, const Matrix& place);  // what a clip leaves of it

    // ---- for who shows it
    std::span<const Vertex> vertices() const { return {buffer.data(), std::size_t(used)}; }  // four a quad
    std::span<const Batch> batches() const { return batches_; }

private:
    struct Edge {
        float x, y, distance;  // inside: x * px + y * py >= distance
    };
    struct Corner {
        float x, y, u, v;
    };

    void turnTo(const std::shared_ptr<Page>&);
    void add(const Sprite&, Vertex::Effect);
    void addCut(const Corner (&corners)[4], std::uint32_t colour, Vertex::Effect);
    Vertex* room(int quads);

    std::vector<Vertex> buffer;
    int used = 0;
    std::vector<Batch> batches_;
    std::vector<Edge> edges;
    Look look_;
    Vertex::Effect effect;  // of the tone or halo
    double pixelsPerUnit_ = 1;
};
