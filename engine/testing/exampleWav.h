// A sound file for tests.
#pragma once

#include <cstdint>
#include <string>

// Builds an 8-bit mono PCM file in a string, with one byte per sample and all samples alike.
inline std::string exampleWav(int milliseconds, std::uint32_t rate = 8000) {
    const auto number = [](std::size_t value, int bytes) {
        std::string text;
        // The lowest byte comes first, as RIFF demands: 8000 in two bytes is 0x40, 0x1f.
        for (int i = 0; i < bytes; ++i) text += char(value >> (8 * i));
        return text;
    };
    const std::string samples(std::size_t(milliseconds) * rate / 1000, '\x90');
    const std::string format = "WAVEfmt " + number(16, 4) + number(1, 2) + number(1, 2) + number(rate, 4) +
                               number(rate, 4) + number(1, 2) + number(8, 2) + "data" + number(samples.size(), 4);
    return "RIFF" + number(format.size() + samples.size(), 4) + format + samples;
}
