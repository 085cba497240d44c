// The packs of a download server: drawn when they are first asked for, then kept until the drawings change.
#pragma once

#include <filesystem>
#include <map>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder);

    // By its remote path. None: no such pack. Callers of the same pack wait for one drawing.
    std::optional<std::filesystem::path> get(std::string_view remotePath);

private:
    const std::filesystem::path       folder;
    std::mutex                        mutex;
    std::map<std::string, std::mutex> drawing;
};
