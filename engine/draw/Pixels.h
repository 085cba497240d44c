// A picture in memory: four bytes a pixel (red, green, blue, alpha), colours already multiplied by alpha.
#pragma once

#include "engine/heap.h"

#include <cstddef>
#include <cstdint>
#include <vector>

struct Pixels {
    int width = 0, height = 0;
    std::vector<std::uint8_t> bytes;

    Pixels() = default;
    Pixels(int width, int height) : width(width), height(height) {
        const std::size_t size = std::size_t(width) * height * 4;
        bytes.reserve(size);
        heap::expectUse(bytes.data(), size);
        bytes.resize(size);
    }
    bool empty() const { return bytes.empty(); }
    std::uint8_t* at(int x, int y) { return &bytes[(std::size_t(y) * width + x) * 4]; }
    const std::uint8_t* at(int x, int y) const { return &bytes[(std::size_t(y) * width + x) * 4]; }
};
