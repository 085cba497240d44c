// The free room of a shared page: from each step of a skyline to the next, everything down to `y` is taken.
#pragma once

#include <optional>
#include <vector>

class Skyline {
public:
    struct Step {
        int x, y;
    };

    // Where the picture fits, within its border, with the lowest lower edge.
    std::optional<Step> add(int width, int height);

private:
    int topOver(std::size_t i, int width) const;
    void raise(std::size_t first, int right, int y);

    std::vector<Step> steps{{0, 0}};
};
