// Media for tests in which nobody looks or listens: each pack holds the names that the real one does, every picture a
// single pixel and every sound a moment of silence.
#pragma once

#include "records/Brand.h"

#include <filesystem>
#include <optional>
#include <string_view>

class BlankPacks {
public:
    explicit BlankPacks(std::filesystem::path folder) : folder(std::move(folder)) {}
    ~BlankPacks();

    // These give blank packs where the functions of `PackStore` with the same names give drawn ones.
    std::filesystem::path shipped(const Brand&) const;
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
