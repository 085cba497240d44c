#include "media/packs/drawings.h"

#include "media/lobby/Catalogue.h"

art::Drawing drawingOf(std::string_view key, Extent size, const Edition& edition) {
    if (!edition.game.empty()) return {};
    const auto& pictures = art::lobbyCatalogue().pictures;
    const auto  found = pictures.find(key);
    if (found == pictures.end()) return {};
    return [&draw = found->second, order = art::Order{art::brandLook(edition.brand), edition.language, {size.width, size.height}}](
               cairo_t* c) { draw(c, order); };
}

std::vector<art::Drawing> framesOf(std::string_view prefix, Extent size, const Edition& edition) {
    if (!edition.game.empty()) return {};
    const auto& clips = art::lobbyCatalogue().clips;
    const auto  found = clips.find(prefix);
    if (found == clips.end()) return {};
    std::vector<art::Drawing> frames;
    for (int frame = 0; frame < found->second.frames; ++frame)
        frames.push_back([&clip = found->second, frame, order = art::Order{art::brandLook(edition.brand), edition.language, {size.width, size.height}}](
                             cairo_t* c) { clip.draw(c, order, frame); });
    return frames;
}
