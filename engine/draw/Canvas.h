// What a node draws on. Quads become vertices of one buffer; a batch ends only where the page changes.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/geometry.h"

#include <array>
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

class Canvas {
public:
    virtual ~Canvas() = default;

    // In the units, with the transparency, tone and clip of the node that is being drawn.
    virtual void draw(const std::shared_ptr<Page>& page, std::span<const Sprite> quads) = 0;
    virtual void fill(const Rect&, Colour, double alpha = 1) = 0;
    virtual double pixelsPerUnit() const = 0;  // of the screen; texts are rasterised at it
};
