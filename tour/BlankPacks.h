// Packs of media for tests in which nobody looks or listens. Each pack has the same names as the real one, but every
// picture is a single pixel, and every sound is a moment of silence.
#pragma once

#include "records/Brand.h"

#include <filesystem>
#include <optional>
#include <string_view>

class BlankPacks {
public:
    explicit BlankPacks(std::filesystem::path folder) : folder(std::move(folder)) {}
    ~BlankPacks();

    // `PackStore` has functions of the same names, which return drawn packs.
    std::filesystem::path shipped(const Brand&) const;
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
