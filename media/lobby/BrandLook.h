// What the art needs to know of a brand.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct BrandLook {
    std::string id;
    uint32_t ground, accent, panel;
    const Hue& go = hue::green;  // the button that leads on

    Hue glass() const;   // panels and bars
    Hue ribbon() const;  // titles and plates
};

const std::vector<BrandLook>& tileLobbies();  // the compiled brand first
const BrandLook& brandLook(const std::string& id);

}  // namespace art
