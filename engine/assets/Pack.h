// The files of a pack, read in place: a folder with all below it, a zip archive, or a single file.
#pragma once

#include <filesystem>
#include <memory>
#include <optional>
#include <string>
#include <vector>

struct zip;
struct CloseArchive {
    void operator()(zip*) const;
};
using Archive = std::unique_ptr<zip, CloseArchive>;

struct OpenPack {
    struct File {
        std::string path;        // within the pack
        std::int64_t entry = 0;  // of the archive; equal files may share one
    };

    static std::shared_ptr<const OpenPack> open(const std::filesystem::path&);  // null: missing or unreadable

    std::filesystem::path place;
    bool archive = false;
    bool lacksFiles = false;  // some were refused
    std::vector<File> files;  // by path, so that pictures of a kind lie together
    double scale = 1;         // pixels a unit, as the pack's own pack.json tells: {"scale": 2}
};

// Reads files of packs, one after the other. Each thread has its own.
class PackReader {
public:
    std::optional<std::string> read(const OpenPack&, const OpenPack::File&);  // none: the log says why

private:
    std::optional<std::string> fromArchive(const OpenPack&, const OpenPack::File&);
    std::optional<std::string> fromFolder(const OpenPack&, const OpenPack::File&);

    Archive archive;  // the last one, kept open
    std::filesystem::path place;
};
