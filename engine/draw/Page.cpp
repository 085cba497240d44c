#include "engine/draw/Page.h"

#include "engine/shareOut.h"

#include <cstring>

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

// The mean of each field of 8 x 8 pixels; at the right and lower edge, of what there is.
static Pixels glimpseOf(const Pixels& all) {
    constexpr int step = Page::glimpseStep;
    Pixels small((all.width + step - 1) / step, (all.height + step - 1) / step);
    std::vector<std::uint32_t> sums(std::size_t(small.width) * 4);
    for (int y = 0; y < small.height; ++y) {
        std::ranges::fill(sums, 0);
        const int rows = std::min(step, all.height - y * step);
        for (int row = 0; row < rows; ++row) {
            const std::uint8_t* from = all.at(0, y * step + row);
            for (int x = 0; x < all.width; ++x, from += 4)
                for (int part = 0; part < 4; ++part) sums[std::size_t(x / step) * 4 + part] += from[part];
        }
        for (int x = 0; x < small.width; ++x)
            for (int part = 0, count = rows * std::min(step, all.width - x * step); part < 4; ++part)
                small.at(x, y)[part] = std::uint8_t(sums[std::size_t(x) * 4 + part] / std::uint32_t(count));
    }
    return small;
}

void Page::fill(Cores cores) {
    pixels = Pixels(width, height);
    const auto lay = [this](std::size_t i) {
        const Inlay& inlay = inlays[i];
        inlay.source(pixels, inlay.x, inlay.y);
        if (shared) repeatEdges(inlay.x, inlay.y, inlay.width, inlay.height);
    };
    if (cores == Cores::all)
        shareOut(inlays.size(), lay);
    else
        for (std::size_t i = 0; i < inlays.size(); ++i) lay(i);
    if (glimpse) return;
    Pixels small = glimpseOf(pixels);
    glimpse = std::make_shared<Page>(Page{small.width, small.height, {}, std::move(small)});
}
