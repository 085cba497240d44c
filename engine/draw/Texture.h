// A picture that can be drawn. Copies are handles to the same picture. Its page holds only the pieces where something
// is to be seen: it measures and stands as if it were whole.
#pragma once

#include "engine/draw/Pixels.h"
#include "engine/geometry.h"

#include <memory>
#include <optional>
#include <span>
#include <vector>

struct Page;  // one texture of the graphics driver

// A rectangle in the node's own units, and the pixels that fill it: the page's or, before it is cut, the picture's own.
struct Sprite {
    float x0, y0, x1, y1;
    float u0, v0, u1, v1;
    Colour colour = 0xffffff;
    float alpha = 1;
};

class Texture {
public:
    struct Piece {
        Rect part;    // of the picture, in its pixels
        Point place;  // on the page

        std::optional<Sprite> of(const Sprite& picture) const;  // none: it lies outside
    };

    Texture() = default;  // draws nothing, measures 0
    Texture(std::shared_ptr<Page>, std::vector<Piece>, Size pixels, double scale);

    explicit operator bool() const { return area != nullptr; }
    Size size() const { return area ? area->size : Size{}; }  // in units
    double scale() const { return area ? area->scale : 1; }   // pixels a unit
    Texture part(Rect units) const;                           // an entry of an atlas
    Sprite over(const Rect& box) const;                       // all of it, stretched and uncut

    // Only of a texture that isn't empty.
    const std::shared_ptr<Page>& page() const { return area->page; }
    std::span<const Piece> pieces() const { return area->pieces; }
    std::span<const Sprite> sprites() const { return area->sprites; }  // as it is, in the page's pixels

    bool operator==(const Texture&) const = default;

private:
    struct Area {
        std::shared_ptr<Page> page;
        std::vector<Piece> pieces;
        double scale;
        Size size;
        std::vector<Sprite> sprites;
    };
    std::shared_ptr<const Area> area;
};

Texture alone(Pixels, double scale = 1);  // on a page of its own, which keeps its pixels

// Packs pictures that come one by one, such as letters, into small shared pages, which keep their pixels. What is
// larger than those stays alone.
class Album {
public:
    Album();
    ~Album();
    Texture add(Pixels, double scale = 1);

private:
    struct State;
    std::unique_ptr<State> state;
};
