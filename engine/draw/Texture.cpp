/*
 * Builds textures as handles to a constant `Area`, which has the page, the pieces and their ready
 * sprites. `stretchedTo` spans the whole picture, and `Piece::of` cuts that sprite down to one
 * piece and moves u and v from the picture to the page. `onOwnPage` and `Album` put pixels on
 * pages that keep them; `part` makes a new texture on the same page without copying pixels.
 */
#include "engine/draw/Texture.h"

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"

Texture::Texture(std::shared_ptr<Page> page, std::vector<Piece> pieces, Size pixels, double scale) {
    const auto made = std::make_shared<Area>(
        Area{std::move(page), std::move(pieces), scale, {pixels.width / scale, pixels.height / scale}, {}});
    // Must be set before `stretchedTo`, which reads size and scale through `area`. The sprites are
    // then added through `made`, since `area` allows no changes.
    area = made;
    const Sprite whole = stretchedTo({0, 0, made->size.width, made->size.height});
    for (const Piece& piece : made->pieces)
        if (const auto sprite = piece.of(whole)) made->sprites.push_back(*sprite);
}

Texture Texture::part(Rect units) const {
    if (!area) return {};
    const double scale = area->scale;
    const Rect wanted{units.x * scale, units.y * scale, units.width * scale, units.height * scale};
    std::vector<Piece> within;
    for (const auto& [part, place] : area->pieces) {
        // At scale 2, units 10 to 30 are pixels 20 to 60. A piece from 0 to 50 that lies at 1 on
        // the page is cut to 20 to 50: it becomes 0 to 30 of the new picture and lies at 21.
        // Pieces outside get no positive size and are left out.
        const double x = std::max(part.x, wanted.x), y = std::max(part.y, wanted.y);
        const Rect common{x - wanted.x, y - wanted.y, std::min(part.right(), wanted.right()) - x,
                          std::min(part.bottom(), wanted.bottom()) - y};
        if (!common.empty()) within.push_back({common, {place.x + x - part.x, place.y + y - part.y}});
    }
    return {area->page, std::move(within), {wanted.width, wanted.height}, scale};
}

Sprite Texture::stretchedTo(const Rect& box) const {
    return {float(box.x),
            float(box.y),
            float(box.right()),
            float(box.bottom()),
            0,
            0,
            float(size().width * scale()),
            float(size().height * scale())};
}

std::optional<Sprite> Texture::Piece::of(const Sprite& picture) const {
    const auto cut = [](float& from, float& to, float& pixelFrom, float& pixelTo, double first, double last) {
        if (pixelFrom >= first && pixelTo <= last) return true;
        if (pixelFrom >= last || pixelTo <= first) return false;
        // Neighbouring pieces calculate their common edge in the same way, so that there is no gap between them.
        const auto placeOf = [start = from, pixelStart = pixelFrom, step = (to - from) / (pixelTo - pixelFrom)](
                                 double pixel) { return start + (float(pixel) - pixelStart) * step; };
        // If pixels 0 to 50 fill 0 to 100, a piece that begins at pixel 10 begins at 20. `placeOf`
        // has copies of the first values, so this cut doesn't shift the next one.
        if (pixelFrom < first) from = placeOf(first), pixelFrom = float(first);
        if (pixelTo > last) to = placeOf(last), pixelTo = float(last);
        return true;
    };
    Sprite sprite = picture;
    if (!cut(sprite.x0, sprite.x1, sprite.u0, sprite.u1, part.x, part.right()) ||
        !cut(sprite.y0, sprite.y1, sprite.v0, sprite.v1, part.y, part.bottom()))
        return std::nullopt;
    // A piece that begins at pixel 10 of the picture and lies at 41 on the page adds 31 to u.
    const auto x = float(place.x - part.x), y = float(place.y - part.y);
    sprite.u0 += x, sprite.u1 += x, sprite.v0 += y, sprite.v1 += y;
    return sprite;
}

namespace {
Texture whole(std::shared_ptr<Page> page, Point place, const Pixels& picture, double scale) {
    const Size size{double(picture.width), double(picture.height)};
    return {std::move(page), {{{0, 0, size.width, size.height}, place}}, size, scale};
}
}  // namespace

Texture onOwnPage(Pixels picture, double scale) {
    if (picture.empty()) return {};
    const auto page = std::make_shared<Page>(Page{picture.width, picture.height, {}, std::move(picture)});
    return whole(page, {0, 0}, page->pixels, scale);
}

struct Album::State {
    // A driver allocates the whole page at once. A larger page would delay a frame.
    static constexpr int side = 1024;

    std::shared_ptr<Page> page;
    Skyline skyline{side, side};

    void turnPage() {
        // Textures made earlier share ownership of the old page, so it lives on as long as they
        // need it.
        page = std::make_shared<Page>(Page{side, side});
        // The height stays 0 until `grow` adds rows. Memory for the whole page is reserved now, so
        // that adding rows doesn't have to move the pixels.
        page->pixels.width = page->width;
        page->pixels.bytes.reserve(std::size_t(page->bytes()));
        skyline = {side, side};
    }

    // Many albums hold only a few pictures, so a page gets further rows only when it needs them. The pictures keep
    // their places.
    void grow(int rows) {
        if (rows <= page->pixels.height) return;
        page->pixels.height = rows;
        // The width doesn't change, so existing rows stay where they are, and the new ones are
        // zero: transparent.
        page->pixels.bytes.resize(std::size_t(page->width) * rows * 4);
    }
};

Album::Album() : state(std::make_unique<State>()) {}
Album::~Album() = default;

Texture Album::add(Pixels picture, double scale) {
    if (picture.empty()) return {};
    const int width = picture.width, height = picture.height;
    // With a border on both sides, at most 1022 pixels fit. Whatever passes this check finds a
    // place on an empty page, so `room` is set after `turnPage`.
    if (std::max(width, height) + 2 * Page::border > State::side) return onOwnPage(std::move(picture), scale);

    auto room = state->page ? state->skyline.add(width, height) : std::nullopt;
    if (!room) {
        state->turnPage();
        room = state->skyline.add(width, height);
    }
    // The rows have to exist before `put` writes to them. The first picture, 20 high, lies at y =
    // 1, so the page grows to 22 rows and rows 0 to 22 are marked, both borders included.
    state->grow(room->y + height + Page::border);
    state->page->put(picture, room->x, room->y);
    state->page->markChanged(room->y - Page::border, room->y + height + Page::border);
    return whole(state->page, {double(room->x), double(room->y)}, picture, scale);
}
