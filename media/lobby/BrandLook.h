// What the art needs to know of a brand.
#pragma once

#include "media/paint/Figure.h"

#include <string>
#include <string_view>

namespace art {

// A brand's background, drawn three times.
enum class Scene {
    login,    // the whole place, quiet in the middle
    loading,  // the same, the light behind the mark
    lobby,    // calm and dark, since tiles lie on it
};

struct BrandLook {
    std::string id;
    std::uint32_t ground, accent, panel;
    void (*place)(cairo_t*, Scene);  // 960 x 640
    const Hue& go = hue::green;      // the button that leads on

    Hue glass() const;   // panels and bars
    Hue ribbon() const;  // titles and plates
    Hue button() const;  // in the accent, dark enough for white words
};

const BrandLook& brandLook(std::string_view id);

}  // namespace art
