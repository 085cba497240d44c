/*
 * Reads and writes whole files in binary mode, and packs files into a zip archive. writeArchive
 * reads each file with contentOf and uses the content itself as the key by which it recognizes
 * duplicates. So all distinct contents stay in memory until the archive is closed.
 */
#include "media/packs/files.h"

#include <sys/stat.h>
#include <zip.h>
#include <algorithm>
#include <fstream>
#include <map>
#include <sstream>
#include <stdexcept>

namespace fs = std::filesystem;

// A file that can't be opened gives an empty string, like an empty file.
std::string contentOf(const fs::path& file) {
    std::ostringstream out;
    out << std::ifstream(file, std::ios::binary).rdbuf();
    return out.str();
}

void writeFile(const fs::path& file, std::string_view bytes) {
    // The flush brings out write errors while they can still be checked; the destructor would
    // swallow them.
    if (!std::ofstream(file, std::ios::binary).write(bytes.data(), std::streamsize(bytes.size())).flush())
        throw std::runtime_error("Can't write " + file.string());
}

void writeArchive(const fs::path& archive, const std::vector<fs::path>& files) {
    zip_t* zip = zip_open(archive.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    // The name of the first file with each content. Later files with the same content become links to that file.
    std::map<std::string, std::string> names;
    const auto add = [&](const fs::path& file) {
        const auto& [known, isNew] = names.try_emplace(contentOf(file), file.filename());
        // The data of a link is the name of its target, so a later file stores the first file's
        // name instead of its content.
        const std::string& bytes = isNew ? known->first : known->second;
        // libzip doesn't copy the buffer and reads it only in zip_close. The bytes therefore
        // belong to `names`, whose elements stay in place as it grows.
        zip_source_t* source = zip_source_buffer(zip, bytes.data(), bytes.size(), 0);
        const zip_int64_t place = zip_file_add(zip, file.filename().c_str(), source, ZIP_FL_ENC_UTF_8);
        // The archive takes over the source only if the call succeeds.
        if (place < 0) return zip_source_free(source), false;
        const auto entry = zip_uint64_t(place);
        const zip_uint32_t mode = isNew ? S_IFREG | 0644 : S_IFLNK | 0777;
        // The archive doesn't compress its files, since pictures and sounds are compressed already.
        return zip_file_set_external_attributes(zip, entry, 0, ZIP_OPSYS_UNIX, mode << 16) == 0 &&
               zip_set_file_compression(zip, entry, ZIP_CM_STORE, 0) == 0;
    };
    // A successful zip_close also frees the archive, so zip_discard is only for the failures.
    if (zip && std::ranges::all_of(files, add) && zip_close(zip) == 0) return;
    zip_discard(zip);
    throw std::runtime_error("Can't write " + archive.string());
}
