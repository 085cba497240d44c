#include "media/packs/drawings.h"

#include "media/lobby/Catalogue.h"

#include <algorithm>

bool drawPicture(cairo_t* c, std::string_view key, Extent size, std::string_view) {
    const auto work = std::ranges::find(art::lobbyCatalogue(), key, &art::Artwork::name);
    if (work == art::lobbyCatalogue().end()) return false;
    work->draw(c, {size.width, size.height});
    return true;
}

int framesOf(std::string_view prefix) {
    return int(std::ranges::count_if(art::lobbyCatalogue(), [&](const art::Artwork& work) {
        return work.name.starts_with(prefix) && work.name.find_first_not_of("0123456789", prefix.size()) == work.name.npos;
    }));
}

bool drawFrame(cairo_t* c, std::string_view prefix, int frame, Extent size, std::string_view language) {
    const std::string number = std::to_string(frame + 1);
    return drawPicture(c, std::string(prefix) + (number.size() < 2 ? "0" : "") + number, size, language);
}
