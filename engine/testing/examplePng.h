// A picture file for tests.
#pragma once

#include <png.h>
#include <cstdint>
#include <string>
#include <vector>

// Makes a one-colour RGBA picture and writes it as a PNG into a string, sized first for the worst
// case and then cut to the bytes written.
inline std::string examplePng(unsigned width, unsigned height, std::uint8_t alpha = 255) {
    std::vector<std::uint8_t> pixels(std::size_t(width) * height * 4, 200);
    // The alpha value is the last byte of each four.
    for (std::size_t i = 3; i < pixels.size(); i += 4) pixels[i] = alpha;
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = width, image.height = height, image.format = PNG_FORMAT_RGBA;
    std::string file(PNG_IMAGE_PNG_SIZE_MAX(image), '\0');
    png_alloc_size_t size = file.size();
    png_image_write_to_memory(&image, file.data(), &size, 0, pixels.data(), 0, nullptr);
    file.resize(size);
    return file;
}
