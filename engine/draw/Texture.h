// A picture that can be drawn: a part of a shared page. Copies are handles to the same picture.
#pragma once

#include "engine/draw/Pixels.h"
#include "engine/geometry.h"

#include <memory>

struct Page;  // one texture of the graphics driver; keeps its pixels, to refill it after a lost context

class Texture {
public:
    Texture() = default;  // draws nothing, measures 0
    Texture(std::shared_ptr<Page> page, Rect pixels, double scale) : page_(std::move(page)), pixels_(pixels), scale_(scale) {}

    explicit operator bool() const { return page_ != nullptr; }
    Size size() const { return {pixels_.width / scale_, pixels_.height / scale_}; }  // in units
    const std::shared_ptr<Page>& page() const { return page_; }
    Rect pixels() const { return pixels_; }  // on the page
    double scale() const { return scale_; }  // pixels a unit
    Texture part(Rect units) const;          // an entry of an atlas
    bool operator==(const Texture&) const = default;

private:
    std::shared_ptr<Page> page_;
    Rect pixels_;
    double scale_ = 1;
};

// Packs pictures up to 1024 x 1024 into shared pages of 2048 x 2048; a larger one gets a page of its own.
// Whoever loads a pack uses one album for it, so that pictures shown together lie together.
class Album {
public:
    Album();
    ~Album();
    Texture add(const Pixels&, double scale = 1);

private:
    struct State;
    std::unique_ptr<State> state;
};
