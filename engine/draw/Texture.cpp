#include "engine/draw/Texture.h"

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"

Texture::Texture(std::shared_ptr<Page> page, Rect pixels, double scale) {
    const Size size{pixels.width / scale, pixels.height / scale};
    const Sprite whole{0,
                       0,
                       float(size.width),
                       float(size.height),
                       float(pixels.x),
                       float(pixels.y),
                       float(pixels.right()),
                       float(pixels.bottom())};
    area = std::make_shared<Area>(Area{std::move(page), pixels, scale, size, whole});
}

Texture Texture::part(Rect units) const {
    if (!area) return {};
    const double scale = area->scale;
    const Rect& all = area->pixels;
    return {area->page,
            {all.x + units.x * scale, all.y + units.y * scale, units.width * scale, units.height * scale},
            scale};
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
