// Packs as a download server has them, and what is shipped with a client: made when they are first asked for, then
// kept until the code that makes them changes. Threads, programs and checkouts may share a folder.
#pragma once

#include "records/Brand.h"

#include <filesystem>
#include <optional>
#include <string_view>

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder) : folder(std::move(folder)) {}

    // The application's folder, with media/default and all texts.
    std::filesystem::path shipped(const Brand&) const;

    // By its remote path. None: no such pack.
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
