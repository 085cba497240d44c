// What the art needs to know of a brand.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct Brand {
    std::string id;
    uint32_t ground, accent, panel;
    const Hue& go = GREEN;        // the button that leads on

    Hue glass() const;            // panels and bars
    Hue ribbon() const;           // titles and plates
};

const std::vector<Brand>& tileLobbies();       // the compiled brand first
const Brand& brand(const std::string& id);

}  // namespace lobby
