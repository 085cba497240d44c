/*
 * Fills pages with pictures and shrinks them to thumbnails. Pictures are copied in singly, or the
 * whole page is painted from its inlays when the driver needs it. Around a picture on a shared
 * page the outermost pixels are repeated, since linear filtering would otherwise blend in what
 * lies beside it.
 */
#include "engine/draw/Page.h"

#include "engine/runInParallel.h"

#include <cstring>

// Limits the area rather than the width, so that long, low pictures such as winning lines can share a page: dozens of
// them are shown at once.
bool Page::fitsOnSharedPage(int width, int height) {
    return width <= widest - 2 * border && height <= highest - 2 * border && width * height <= 1024 * 1024;
}

void Page::put(const Pixels& picture, int x, int y) {
    for (int j = 0; j < picture.height; ++j)
        std::memcpy(pixels.at(x, y + j), picture.at(0, j), std::size_t(picture.width) * 4);
    repeatEdges(pixels, x, y, picture.width, picture.height);
}

// Writes one pixel beyond the picture on each side, so these must lie within `on`.
void Page::repeatEdges(Pixels& on, int x, int y, int width, int height) {
    for (int j = y; j < y + height; ++j) {
        std::memcpy(on.at(x - 1, j), on.at(x, j), 4);
        std::memcpy(on.at(x + width - 1, j) + 4, on.at(x + width - 1, j), 4);
    }
    // The rows come last: they copy the side pixels set above and so fill the corners, too.
    const std::size_t row = std::size_t(width + 2 * border) * 4;
    std::memcpy(on.at(x - 1, y - 1), on.at(x - 1, y), row);
    std::memcpy(on.at(x - 1, y + height), on.at(x - 1, y + height - 1), row);
}

Pixels Page::painted(Cores cores) const {
    Pixels all(width, height);
    // May run for several inlays at once, so their areas, borders included, mustn't overlap.
    const auto lay = [&](std::size_t i) {
        const Inlay& inlay = inlays[i];
        inlay.source(all, inlay.x, inlay.y);
        if (shared) repeatEdges(all, inlay.x, inlay.y, inlay.width, inlay.height);
    };
    if (cores == Cores::all)
        runInParallel(inlays.size(), lay);
    else
        for (std::size_t i = 0; i < inlays.size(); ++i) lay(i);
    return all;
}

Pixels Page::thumbnailOf(const Pixels& all) {
    // Rounds up, so that a partial square at the right or bottom gets its pixel: at a step of 4, a
    // width of 10 would give 3. So `count` is never 0.
    Pixels small((all.width + thumbnailStep - 1) / thumbnailStep, (all.height + thumbnailStep - 1) / thumbnailStep);
    for (int y = 0; y < small.height; ++y)
        for (int x = 0; x < small.width; ++x) {
            const int right = std::min(all.width, (x + 1) * thumbnailStep),
                      bottom = std::min(all.height, (y + 1) * thumbnailStep);
            int count = 0, sums[4] = {};
            for (int v = y * thumbnailStep; v < bottom; v += 2)  // every other pixel in both directions is enough
                for (int u = x * thumbnailStep; u < right; u += 2, ++count)
                    for (int part = 0; part < 4; ++part) sums[part] += all.at(u, v)[part];
            for (int part = 0; part < 4; ++part) small.at(x, y)[part] = std::uint8_t(sums[part] / count);
        }
    return small;
}
