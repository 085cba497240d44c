// A picture that can be drawn: a part of a page. Copies are handles to the same picture. Its clear borders may be
// missing there: it measures and stands as if it had them.
#pragma once

#include "engine/draw/Pixels.h"
#include "engine/geometry.h"

#include <memory>

struct Page;  // one texture of the graphics driver

// One picture's rectangle in the node's own units, and the pixels of the page that fill it.
struct Sprite {
    float x0, y0, x1, y1;
    float u0, v0, u1, v1;
    Colour colour = 0xffffff;
    float alpha = 1;
};

class Texture {
public:
    Texture() = default;  // draws nothing, measures 0
    Texture(std::shared_ptr<Page> page, Rect pixels, double scale);

    explicit operator bool() const { return area != nullptr; }
    Size size() const { return area ? area->size : Size{}; }      // in units
    Rect pixels() const { return area ? area->pixels : Rect{}; }  // on the page, with borders that may not be there
    double scale() const { return area ? area->scale : 1; }       // pixels a unit
    Texture part(Rect units) const;                               // an entry of an atlas
    Texture within(Rect pixels) const;                            // with clear borders, seen from its corner

    // How it is drawn as it is; only of a texture that isn't empty.
    const std::shared_ptr<Page>& page() const { return area->page; }
    const Sprite& whole() const { return area->whole; }
    Sprite over(const Rect& box) const;  // stretched
    Sprite present(Sprite part) const;   // without what the page lacks

    bool operator==(const Texture&) const = default;

private:
    struct Area {
        std::shared_ptr<Page> page;
        Rect pixels, present;
        double scale;
        Size size;
        Sprite whole;
    };
    Texture(std::shared_ptr<Page> page, Rect pixels, Rect present, double scale);

    std::shared_ptr<const Area> area;
};

Texture alone(Pixels, double scale = 1);  // on a page of its own, which keeps its pixels

// Packs pictures of up to a million pixels into shared pages; a larger one stays alone. It is for pictures that come
// one by one, such as letters; its pages keep their pixels.
class Album {
public:
    Album();
    ~Album();
    Texture add(Pixels, double scale = 1);

private:
    struct State;
    std::unique_ptr<State> state;
};
