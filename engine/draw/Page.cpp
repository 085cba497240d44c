#include "engine/draw/Page.h"

#include "engine/shareOut.h"

#include <cstring>
#include <deque>
#include <mutex>

// Also the long, low pictures of won lines, of which dozens are shown at once.
bool Page::isSharedBy(int width, int height) {
    return width <= widest - 2 * border && height <= highest - 2 * border && width * height <= 1024 * 1024;
}

void Page::put(const Pixels& picture, int x, int y) {
    for (int j = 0; j < picture.height; ++j)
        std::memcpy(pixels.at(x, y + j), picture.at(0, j), std::size_t(picture.width) * 4);
    repeatEdges(x, y, picture.width, picture.height);
}

void Page::repeatEdges(int x, int y, int width, int height) {
    for (int j = y; j < y + height; ++j) {
        std::memcpy(pixels.at(x - 1, j), pixels.at(x, j), 4);
        std::memcpy(pixels.at(x + width - 1, j) + 4, pixels.at(x + width - 1, j), 4);
    }
    const std::size_t row = std::size_t(width + 2 * border) * 4;
    std::memcpy(pixels.at(x - 1, y - 1), pixels.at(x - 1, y), row);
    std::memcpy(pixels.at(x - 1, y + height), pixels.at(x - 1, y + height - 1), row);
}

void Page::fill(Cores cores) {
    pixels = Pixels(width, height);
    const auto lay = [this](std::size_t i) {
        const Inlay& inlay = inlays[i];
        inlay.source(pixels, inlay.x, inlay.y);
        if (shared) repeatEdges(inlay.x, inlay.y, inlay.width, inlay.height);
    };
    if (cores == Cores::all) return shareOut(inlays.size(), lay);
    for (std::size_t i = 0; i < inlays.size(); ++i) lay(i);
}

namespace {
std::mutex fullPagesMutex;
std::deque<std::weak_ptr<Page>> waiting;
}  // namespace

void fullPages::add(const std::shared_ptr<Page>& page) {
    const std::lock_guard lock(fullPagesMutex);
    std::erase_if(waiting, [](const auto& one) { return one.expired(); });
    waiting.push_back(page);
}

std::shared_ptr<Page> fullPages::take() {
    const std::lock_guard lock(fullPagesMutex);
    std::shared_ptr<Page> next;
    while (!next && !waiting.empty()) {
        next = waiting.front().lock();
        waiting.pop_front();
    }
    return next;
}
