// A picture that can be drawn. Copies are handles to the same picture. The page may hold only those pieces of the
// picture that aren't transparent. They are drawn where they lie in the whole picture, and `size` is that of the whole.
#pragma once

#include "engine/draw/Pixels.h"
#include "engine/geometry.h"

#include <memory>
#include <optional>
#include <span>
#include <vector>

struct Page;  // one texture of the graphics driver

// A rectangle x, y in the units of the node, and the pixels u, v that fill it: pixels of the page or, before the
// picture is cut into pieces, of the picture.
struct Sprite {
    float x0, y0, x1, y1;
    float u0, v0, u1, v1;
    Colour colour = 0xffffff;
    float alpha = 1;
};

class Texture {
public:
    struct Piece {
        Rect part;    // a part of the picture, in its pixels
        Point place;  // where the piece lies on the page

        std::optional<Sprite> of(const Sprite& picture) const;  // nothing if the piece lies outside `picture`
    };

    Texture() = default;  // an empty texture: draws nothing, and its size is 0
    Texture(std::shared_ptr<Page>, std::vector<Piece>, Size pixels, double scale);

    explicit operator bool() const { return area != nullptr; }
    Size size() const { return area ? area->size : Size{}; }  // in units
    double scale() const { return area ? area->scale : 1; }   // pixels a unit
    Texture part(Rect units) const;                           // an entry of an atlas
    // The whole picture, stretched to `box`. u and v are the picture's own pixels.
    Sprite stretchedTo(const Rect& box) const;

    // These three must not be called for an empty texture.
    const std::shared_ptr<Page>& page() const { return area->page; }
    std::span<const Piece> pieces() const { return area->pieces; }
    // The pieces, unstretched. u and v are pixels of the page.
    std::span<const Sprite> sprites() const { return area->sprites; }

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

Texture onOwnPage(Pixels, double scale = 1);  // puts the picture on a page of its own, which keeps its pixels

// Places pictures that come one by one, such as letters, on small shared pages, which keep their pixels. A larger
// picture gets a page of its own.
class Album {
public:
    Album();
    ~Album();
    Texture add(Pixels, double scale = 1);

private:
    struct State;
    std::unique_ptr<State> state;
};
