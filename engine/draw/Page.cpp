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
    const std::size_t row = std::size_t(picture.width) * 4;
    for (int j = -border; j < picture.height + border; ++j) {
        const std::uint8_t* from = picture.at(0, std::clamp(j, 0, picture.height - 1));
        std::uint8_t* to = pixels.at(x, y + j);
        std::memcpy(to, from, row);
        std::memcpy(to - 4, from, 4);
        std::memcpy(to + row, from + row - 4, 4);
    }
}

void Page::fill(Cores cores) {
    if (inlays.front().x == 0) {  // all its own
        pixels = inlays.front().source();
        if (pixels.empty()) pixels = Pixels(width, height);
        return;
    }
    pixels = Pixels(width, height);
    const auto lay = [this](std::size_t i) {
        if (const Pixels picture = inlays[i].source(); !picture.empty()) put(picture, inlays[i].x, inlays[i].y);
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
