// Fields of numbers with one number for each pixel, such as a height or a distance.
#pragma once

#include <algorithm>
#include <cstddef>
#include <vector>

namespace art {

struct Plane {
    int columns = 0, rows = 0;
    std::vector<float> values;

    Plane() = default;
    Plane(int columns, int rows) : columns(columns), rows(rows), values(std::size_t(columns) * std::size_t(rows)) {}

    float* row(int y) { return values.data() + std::size_t(y) * std::size_t(columns); }
    const float* row(int y) const { return values.data() + std::size_t(y) * std::size_t(columns); }
    // Returns the nearest value if the place lies outside.
    float at(int x, int y) const { return row(std::clamp(y, 0, rows - 1))[std::clamp(x, 0, columns - 1)]; }
};

void blur(Plane& plane, double radius);

// How far each pixel lies inside the covered shape; negative outside.
Plane distanceInside(const Plane& coverage);

// The heights of a rounded body with this outline. A disc becomes half a ball.
Plane inflated(const Plane& coverage);

}  // namespace art
