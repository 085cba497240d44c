/*
 * Packs rectangles by trying each step as the left edge, taking the highest place that fits and
 * raising the skyline there.
 */
#include "engine/draw/Skyline.h"

#include "engine/draw/Page.h"

std::optional<Skyline::Step> Skyline::add(int pictureWidth, int pictureHeight) {
    const int across = pictureWidth + 2 * Page::border, down = pictureHeight + 2 * Page::border;
    std::size_t best = steps.size();
    int y = height;
    for (std::size_t i = 0; i < steps.size() && steps[i].x + across <= width; ++i) {
        const int top = topOver(i, across);
        // With `<`, the leftmost of equally high places wins.
        if (top + down <= height && top < y) best = i, y = top;
    }
    if (best == steps.size()) return {};
    const int x = steps[best].x;
    raise(best, x + across, y + down);
    return Step{x + Page::border, y + Page::border};
}

// A picture over several steps must lie below the fullest of them, so the largest `y` counts.
int Skyline::topOver(std::size_t i, int across) const {
    const int right = steps[i].x + across;
    int top = 0;
    for (; i < steps.size() && steps[i].x < right; ++i) top = std::max(top, steps[i].y);
    return top;
}

// On an empty page 100 wide, a picture of 10 x 20 takes 12 x 22 with its border: the step {0, 0}
// becomes {0, 22} and {12, 0}.
void Skyline::raise(std::size_t first, int right, int y) {
    std::size_t last = first;
    while (last + 1 < steps.size() && steps[last + 1].x < right) ++last;
    const int behind = steps[last].y, end = last + 1 < steps.size() ? steps[last + 1].x : width;
    steps[first].y = y;
    steps.erase(steps.begin() + first + 1, steps.begin() + last + 1);
    if (right < end) steps.insert(steps.begin() + first + 1, {right, behind});
}
