#include "engine/draw/PagePlan.h"

Texture PagePlan::add(int width, int height, double scale, Page::Source source) {
    if (!Page::isSharedBy(width, height)) {
        pages.push_back(std::make_shared<Page>(Page{width, height, {{0, 0, width, height, std::move(source)}}}));
        return {pages.back(), {0, 0, double(width), double(height)}, scale};
    }
    auto room = shared ? skyline.add(width, height) : std::nullopt;
    if (!room) {
        shared = pages.emplace_back(std::make_shared<Page>());
        skyline = {};
        room = skyline.add(width, height);
    }
    shared->width = std::max(shared->width, room->x + width + Page::border);
    shared->height = std::max(shared->height, room->y + height + Page::border);
    shared->inlays.push_back({room->x, room->y, width, height, std::move(source)});
    return {shared, {double(room->x), double(room->y), double(width), double(height)}, scale};
}
