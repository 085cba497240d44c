// Packs as a download server has them, and what is shipped with a client: drawn when they are first asked for, then
// kept until the drawings change.
#pragma once

#include "records/Brand.h"

#include <filesystem>
#include <map>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder);

    // The application's folder, with media/default and all texts.
    std::filesystem::path shipped(const Brand&);

    // By its remote path. None: no such pack. Callers of the same pack wait for one drawing.
    std::optional<std::filesystem::path> get(std::string_view remotePath);

private:
    std::mutex& mutexOf(const std::string& name);

    const std::filesystem::path folder, sounds;
    std::mutex mutex;
    std::map<std::string, std::mutex> drawing;
};
