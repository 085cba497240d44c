/*
 * Lists the files of a folder, a zip archive or a single file, and hands out their bytes on
 * demand. OpenPack::open makes the list, drops hidden files, sorts the rest and lastly takes the
 * scale from pack.json. A PackReader then finds a listed file by its path in a folder, or by its
 * entry number in an archive, which it opens for itself. Entry numbers hold for the archive as it
 * was listed, so it must not be rewritten while the pack is in use.
 */
#include "engine/assets/Pack.h"

#include "engine/assets/decode.h"
#include "engine/assets/limits.h"
#include "engine/log.h"

#include <sys/stat.h>
#include <zip.h>
#include <algorithm>
#include <cctype>
#include <fstream>

namespace fs = std::filesystem;

// zip_discard closes without writing anything back, and unlike zip_close it can't fail.
void CloseArchive::operator()(zip* archive) const { zip_discard(archive); }

namespace {

// Whether a path leads out of its pack. That would do no harm, since files are read in place, but only an attacker
// writes such a path.
bool leadsAway(const fs::path& path) {
    // Where a backslash is no separator, "..\a" is a single part of the path and the search for
    // ".." would miss it. So a backslash is refused wherever it stands.
    return path.is_absolute() || std::ranges::find(path, "..") != path.end() ||
           path.string().find('\\') != std::string::npos;
}

// A dot hides a file if it begins some part of the path: ".git/a" and "a/.b" match, "a.b/c"
// doesn't.
bool hidden(const std::string& path) { return path.starts_with('.') || path.find("/.") != std::string::npos; }

void listFolder(OpenPack& pack) {
    std::error_code failed;
    // By default the iterator doesn't enter linked folders. increment() sets `failed` anew, so an
    // entry whose kind can't be told is merely skipped, while a failed step ends the walk.
    for (fs::recursive_directory_iterator i(pack.place, failed), end; !failed && i != end; i.increment(failed))
        // A link could lead out of the folder.
        if (i->is_regular_file(failed) && !i->is_symlink(failed))
            pack.files.push_back(
                {i->path().lexically_relative(pack.place).generic_string(), std::int64_t(pack.files.size())});
}

// An archive holds equal files once: one of them is stored, and the others are links to it.
std::int64_t targetOf(zip_t* archive, std::int64_t entry) {
    zip_uint8_t system = 0;
    zip_uint32_t attributes = 0;
    // The upper 16 bits hold the Unix file mode. If the call fails, `system` stays 0, which isn't
    // Unix, and the entry counts as an ordinary file.
    zip_file_get_external_attributes(archive, zip_uint64_t(entry), 0, &system, &attributes);
    if (system != ZIP_OPSYS_UNIX || !S_ISLNK(attributes >> 16)) return entry;
    // One byte is kept back when reading, so the name ends with a zero even if the link's text is
    // longer.
    char name[256] = "";
    if (zip_file_t* const link = zip_fopen_index(archive, zip_uint64_t(entry), 0)) {
        zip_fread(link, name, sizeof name - 1);
        zip_fclose(link);
    }
    // The link's text is looked up as a full name from the archive's root, and one link is
    // followed, not a chain. If no entry has that name, the link stands for itself.
    const std::int64_t target = zip_name_locate(archive, name, 0);
    return target < 0 ? entry : target;
}

bool listArchive(OpenPack& pack) {
    pack.archive = true;
    const Archive opened(zip_open(pack.place.c_str(), ZIP_RDONLY, nullptr));
    zip_t* archive = opened.get();
    const std::int64_t count = archive ? zip_get_num_entries(archive, 0) : 0;
    if (!archive || count > limits::packFiles) return false;
    std::uint64_t bytes = 0;
    for (std::int64_t i = 0; i < count; ++i) {
        zip_stat_t entry;
        const char* const name = zip_get_name(archive, i, 0);
        const std::int64_t target = targetOf(archive, i);
        if (!name || zip_stat_index(archive, target, 0, &entry) != 0) continue;
        const std::string path = name;
        if (path.ends_with('/')) continue;
        // A refused file marks the pack as incomplete but doesn't make it fail.
        pack.lacksFiles |= leadsAway(path) || entry.size > limits::fileBytes;
        if (leadsAway(path))
            logLine(pack.place.string() + ": refused " + path + ", which leads out of the archive");
        else if (entry.size > limits::fileBytes)
            logLine(pack.place.string() + ": refused " + path + ", which is too large");
        else {
            // A link counts with its target's full size: three paths to one file of 50 MiB make
            // 150 MiB, which exceeds the 128 MiB allowed.
            bytes += entry.size;
            pack.files.push_back({path, target});
        }
    }
    return bytes <= limits::packBytes;
}

// Reads `pack.json`, and removes it from the list of files.
void readDescription(OpenPack& pack) {
    // The whole path must match, so a pack.json in a subfolder stays an ordinary file.
    const auto found = std::ranges::find(pack.files, "pack.json", &OpenPack::File::path);
    if (found == pack.files.end()) return;
    const auto text = PackReader().read(pack, *found);
    const Content read = text ? decode(*text, pack.place.string() + "/pack.json") : Content{};
    // This invalidates `found`, so it has to come after the reading. The file leaves the list even
    // if its contents are unusable.
    pack.files.erase(found);
    const auto* description = std::get_if<nlohmann::json>(&read);
    if (!description || !description->is_object()) return;
    const auto scale = description->find("scale");
    // A scale of 100 becomes 8 and one of 0 becomes 0.25. Without a number here, the scale stays
    // 1.
    if (scale != description->end() && scale->is_number()) pack.scale = std::clamp(scale->get<double>(), 0.25, 8.0);
}

// Sorts "line_2" before "line_10". So pictures that are shown one after another lie together on their pages.
bool stepwise(const std::string& a, const std::string& b) {
    // Takes the run of digits at `at` and moves `at` behind it. Where no digit stands, it returns
    // an empty text and moves nothing.
    const auto number = [](const std::string& text, std::size_t& at) {
        std::size_t digits = 0;
        while (at + digits < text.size() && std::isdigit(static_cast<unsigned char>(text[at + digits]))) ++digits;
        const std::string found = text.substr(at, digits);
        at += digits;
        return found;
    };
    for (std::size_t i = 0, j = 0; i < a.size() && j < b.size();) {
        const std::string left = number(a, i), right = number(b, j);
        // Fewer digits count as the smaller number, so "2" comes before "10" without a conversion
        // that could overflow. Leading zeros count as digits. An empty run is the shortest, so
        // other characters sort before digits.
        if (left.size() != right.size()) return left.size() < right.size();
        if (left != right) return left < right;
        if (left.empty() && a[i] != b[j]) return a[i] < b[j];
        if (left.empty()) ++i, ++j;
    }
    // One path is the beginning of the other here, or both are equal.
    return a.size() < b.size();
}

}  // namespace

std::shared_ptr<const OpenPack> OpenPack::open(const fs::path& place) {
    std::error_code failed;
    auto pack = std::make_shared<OpenPack>();
    pack->place = place;
    if (fs::is_directory(place, failed)) {
        listFolder(*pack);
    } else if (!fs::is_regular_file(place, failed)) {
        return nullptr;
    } else if (place.extension() != ".zip") {
        // The folder becomes the place, so that place / path leads to the file again. Returning
        // early skips the steps below: a lone file is listed even if it is hidden or named
        // pack.json.
        pack->place = place.parent_path();
        pack->files.push_back({place.filename().string()});
        return pack;
    } else if (!listArchive(*pack)) {
        logLine(place.string() + " is damaged or too large");
        return nullptr;
    }
    std::erase_if(pack->files, [](const File& f) { return hidden(f.path); });
    // Each file carries its entry number along, so its place in the list doesn't matter to
    // PackReader.
    std::ranges::sort(pack->files, stepwise, &File::path);
    readDescription(*pack);
    return pack;
}

std::optional<std::string> PackReader::read(const OpenPack& pack, const OpenPack::File& file) {
    auto bytes = pack.archive ? fromArchive(pack, file) : fromFolder(pack, file);
    if (!bytes) logLine((pack.place / file.path).string() + " can't be read");
    return bytes;
}

std::optional<std::string> PackReader::fromArchive(const OpenPack& pack, const OpenPack::File& file) {
    // After a failed opening `archive` is null, so the next call tries again even for the same
    // place.
    if (!archive || place != pack.place) archive.reset(zip_open(pack.place.c_str(), ZIP_RDONLY, nullptr));
    place = pack.place;
    zip_stat_t entry;
    if (!archive || zip_stat_index(archive.get(), file.entry, 0, &entry) != 0 || entry.size > limits::fileBytes)
        return std::nullopt;
    const std::unique_ptr<zip_file_t, decltype(&zip_fclose)> opened(zip_fopen_index(archive.get(), file.entry, 0),
                                                                    zip_fclose);
    std::string bytes(entry.size, '\0');
    // Reading to the end also checks the file's checksum in the archive.
    char beyond;
    // The second reading must return 0: a 1 would mean more data than the archive states, and -1
    // an error.
    if (!opened || zip_fread(opened.get(), bytes.data(), bytes.size()) != static_cast<std::int64_t>(bytes.size()) ||
        zip_fread(opened.get(), &beyond, 1) != 0)
        return std::nullopt;
    return bytes;
}

std::optional<std::string> PackReader::fromFolder(const OpenPack& pack, const OpenPack::File& file) {
    std::error_code failed;
    const auto size = fs::file_size(pack.place / file.path, failed);
    if (failed || size > limits::fileBytes) return std::nullopt;
    std::string bytes(size, '\0');
    // This fails if the file has become shorter since its size was taken. If it has grown, the
    // rest is left out.
    if (!std::ifstream(pack.place / file.path, std::ios::binary).read(bytes.data(), static_cast<std::streamsize>(size)))
        return std::nullopt;
    return bytes;
}
