#include "engine/draw/Texture.h"

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"

Texture::Texture(std::shared_ptr<Page> page, Rect pixels, double scale)
    : Texture(std::move(page), pixels, pixels, scale) {}

Texture::Texture(std::shared_ptr<Page> page, Rect pixels, Rect present, double scale) {
    const Size size{pixels.width / scale, pixels.height / scale};
    const auto made = std::make_shared<Area>(Area{std::move(page), pixels, present, scale, size, {}});
    area = made;
    made->whole = over({0, 0, size.width, size.height});
}

Texture Texture::part(Rect units) const {
    if (!area) return {};
    const double scale = area->scale;
    const Rect& all = area->pixels;
    return {area->page,
            {all.x + units.x * scale, all.y + units.y * scale, units.width * scale, units.height * scale},
            area->present,
            scale};
}

Texture Texture::within(Rect pixels) const {
    if (!area) return {};
    pixels.x += area->pixels.x, pixels.y += area->pixels.y;
    return {area->page, pixels, area->present, area->scale};
}

Sprite Texture::over(const Rect& box) const {
    const Rect& all = area->pixels;
    return present({float(box.x), float(box.y), float(box.right()), float(box.bottom()), float(all.x), float(all.y),
                    float(all.right()), float(all.bottom())});
}

Sprite Texture::present(Sprite part) const {
    const auto cut = [](float& from, float& to, float& pixelFrom, float& pixelTo, double first, double last) {
        if (pixelFrom >= first && pixelTo <= last) return;
        const float pixels = pixelTo - pixelFrom, step = (to - from) / std::max(pixels, 1e-3f);
        const float before = std::clamp(float(first) - pixelFrom, 0.f, pixels);
        const float behind = std::clamp(pixelTo - float(last), 0.f, pixels - before);
        from += before * step, pixelFrom += before;
        to -= behind * step, pixelTo -= behind;
    };
    const Rect& there = area->present;
    cut(part.x0, part.x1, part.u0, part.u1, there.x, there.right());
    cut(part.y0, part.y1, part.v0, part.v1, there.y, there.bottom());
    return part;
}

Texture alone(Pixels picture, double scale) {
    if (picture.empty()) return {};
    const int width = picture.width, height = picture.height;
    return {std::make_shared<Page>(Page{width, height, {}, std::move(picture)}),
            {0, 0, double(width), double(height)},
            scale};
}

struct Album::State {
    std::shared_ptr<Page> page;
    Skyline skyline;

    void turnPage() {
        page = std::make_shared<Page>(Page{Page::widest, Page::highest});
        page->pixels.width = page->width;
        page->pixels.bytes.reserve(std::size_t(page->bytes()));
        skyline = {};
    }

    // Many albums hold only a few pictures, so rows come as they are needed, and nothing moves for them.
    void grow(int rows) {
        if (rows <= page->pixels.height) return;
        page->pixels.height = rows;
        page->pixels.bytes.resize(std::size_t(page->width) * rows * 4);
    }
};

Album::Album() : state(std::make_unique<State>()) {}
Album::~Album() = default;

Texture Album::add(Pixels picture, double scale) {
    if (picture.empty()) return {};
    const int width = picture.width, height = picture.height;
    if (!Page::isSharedBy(width, height)) return alone(std::move(picture), scale);

    auto room = state->page ? state->skyline.add(width, height) : std::nullopt;
    if (!room) {
        state->turnPage();
        room = state->skyline.add(width, height);
    }
    state->grow(room->y + height + Page::border);
    state->page->put(picture, room->x, room->y);
    state->page->changed(room->y - Page::border, room->y + height + Page::border);
    return {state->page, {double(room->x), double(room->y), double(width), double(height)}, scale};
}
