// The free room of a page: from each step of a skyline to the next, everything down to `y` is taken.
#pragma once

#include <optional>
#include <vector>

class Skyline {
public:
    struct Step {
        int x, y;
    };

    Skyline(int width, int height) : width(width), height(height) {}  // of the page

    // Where the picture fits, within its border, with the lowest lower edge.
    std::optional<Step> add(int pictureWidth, int pictureHeight);

private:
    int topOver(std::size_t i, int across) const;
    void raise(std::size_t first, int right, int y);

    int width, height;
    std::vector<Step> steps{{0, 0}};
};
