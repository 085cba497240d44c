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
        std::string path;        // relative to the pack
        std::int64_t entry = 0;  // the number of the file's contents in the pack; equal files may share it
    };

    static std::shared_ptr<const OpenPack> open(const std::filesystem::path&);  // null: missing or unreadable

    std::filesystem::path place;
    bool archive = false;
    bool lacksFiles = false;  // some files were refused
    std::vector<File> files;  // sorted by path, so that related pictures lie together
    double scale = 1;         // pixels a unit, from the pack's own pack.json: {"scale": 2}
};

// Reads files of packs, one after the other. Each thread has its own.
class PackReader {
public:
    // Returns nothing if reading fails, and logs why.
    std::optional<std::string> read(const OpenPack&, const OpenPack::File&);

private:
    std::optional<std::string> fromArchive(const OpenPack&, const OpenPack::File&);
    std::optional<std::string> fromFolder(const OpenPack&, const OpenPack::File&);

    Archive archive;  // the archive that was read last, kept open
    std::filesystem::path place;
};
