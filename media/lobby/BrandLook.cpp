#include "media/lobby/BrandLook.h"

#include "media/lobby/places/places.h"

#include <algorithm>
#include <vector>

namespace art {

const BrandLook& brandLook(std::string_view id) {
    static const std::vector<BrandLook> all{
        {"tolvane_my_kiosk", 0x4a2a9c, 0xf2b83a, 0x0c0628, festiveNight},
        {"tolvane_th_kiosk", 0x0f8a5c, 0xff8fb8, 0x06291f, festiveNight},
        {"tolvane_id_kiosk", 0x9a5420, 0xf6e2b8, 0x2a1408, festiveNight},
        {"harnock", 0x5f6e78, 0xff7a24, 0x1a2229, festiveNight},
        {"dravik", 0x261318, 0xe0182c, 0x0c0709, festiveNight},
        {"morvath", 0x163522, 0x8dff4a, 0x070d09, festiveNight},
        {"trennic", 0x0a62f0, 0xe8fbff, 0x04204f, festiveNight, hue::blue},
        {"zevevaza", 0xffd91a, 0xe6188c, 0x5a0a3c, festiveNight},
        {"vavaridu", 0x14bfa6, 0xff4326, 0x06403c, festiveNight},
        {"fenwise", 0x96a456, 0xc8642c, 0x2a3316, festiveNight},
        {"ilvern", 0xdfe9f4, 0x6fb7ee, 0x24344f, festiveNight},
        {"pordane", 0x7a1238, 0xf0a890, 0x2a0614, festiveNight},
    };
    const auto found = std::ranges::find(all, id, &BrandLook::id);
    return found == all.end() ? all.front() : *found;
}

Hue BrandLook::glass() const {
    const Colour deep = panel, body = ground;
    return {mix(body, white, .45), mix(deep, body, .42), mix(deep, body, .08)};
}

Hue BrandLook::ribbon() const {
    const Colour body = ground;
    return {mix(body, white, .5), mix(body, white, .06), body * .45};
}

Hue BrandLook::button() const {
    const Colour bright = accent;
    const double brightness = .3 * bright.r + .6 * bright.g + .1 * bright.b;
    const Colour body = saturated(bright, 1.3) * std::min(1., .56 / brightness);
    return {mix(bright, white, .35), body, saturated(body * .46, 1.2)};
}

}  // namespace art
