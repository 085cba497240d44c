#include "media/packs/drawings.h"

#include "media/lobby/Catalogue.h"

#include <algorithm>
#include <mutex>

namespace {

// The toolkit's scale is shared by all.
std::mutex drawing;

bool isKnown(std::string_view key) { return std::ranges::count(lobby::catalogue(), key, &lobby::Entry::key) > 0; }

}  // namespace

bool drawPicture(cairo_t* c, std::string_view key, Extent size, std::string_view) {
    if (!isKnown(key)) return false;
    const std::lock_guard lock(drawing);
    lobby::picture(std::string(key), {size.width, size.height}).put(c);
    return true;
}

int framesOf(std::string_view prefix) {
    return int(std::ranges::count_if(lobby::catalogue(), [&](const auto& entry) {
        return entry.key.starts_with(prefix) && entry.key.find_first_not_of("0123456789", prefix.size()) == entry.key.npos;
    }));
}

bool drawFrame(cairo_t* c, std::string_view prefix, int frame, Extent size, std::string_view language) {
    const std::string number = std::to_string(frame + 1);
    return drawPicture(c, std::string(prefix) + (number.size() < 2 ? "0" : "") + number, size, language);
}
