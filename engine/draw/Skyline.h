// Finds free places on a page, which is filled from the top. A step is a part of the page's width that is full from the
// top down to `y`. It reaches from its `x` to the next step.
#pragma once

#include <optional>
#include <vector>

class Skyline {
public:
    struct Step {
        int x, y;
    };

    Skyline(int width, int height) : width(width), height(height) {}  // the size of the page

    // Reserves a place for a picture and its border: the one where the picture's lower edge is nearest to the top.
    std::optional<Step> add(int pictureWidth, int pictureHeight);

private:
    int topOver(std::size_t i, int across) const;
    void raise(std::size_t first, int right, int y);

    int width, height;
    std::vector<Step> steps{{0, 0}};
};
