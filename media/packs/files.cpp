#include "media/packs/files.h"

#include <zip.h>
#include <algorithm>
#include <fstream>
#include <sstream>
#include <stdexcept>

namespace fs = std::filesystem;

std::string contentOf(const fs::path& file) {
    std::ostringstream out;
    out << std::ifstream(file, std::ios::binary).rdbuf();
    return out.str();
}

void writeFile(const fs::path& file, std::string_view bytes) {
    if (!std::ofstream(file, std::ios::binary).write(bytes.data(), std::streamsize(bytes.size())).flush())
        throw std::runtime_error("Can't write " + file.string());
}

void writeArchive(const fs::path& archive, const std::vector<fs::path>& files) {
    zip_t* zip = zip_open(archive.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    const auto add = [&](const fs::path& file) {
        zip_source_t* source = zip_source_file(zip, file.c_str(), 0, -1);
        const zip_int64_t place = zip_file_add(zip, file.filename().c_str(), source, ZIP_FL_ENC_UTF_8);
        if (place < 0) zip_source_free(source);
        // Pictures and sounds are packed already.
        return place >= 0 && zip_set_file_compression(zip, zip_uint64_t(place), ZIP_CM_STORE, 0) == 0;
    };
    if (zip && std::ranges::all_of(files, add) && zip_close(zip) == 0) return;
    zip_discard(zip);
    throw std::runtime_error("Can't write " + archive.string());
}
