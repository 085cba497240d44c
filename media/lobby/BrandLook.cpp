#include "media/lobby/BrandLook.h"

namespace art {

const std::vector<BrandLook>& tileLobbies() {
    static const std::vector<BrandLook> all{
        {"tolvane_my_kiosk", 0x4a2a9c, 0xf2b83a, 0x0c0628},
        {"tolvane_th_kiosk", 0x0f8a5c, 0xff8fb8, 0x06291f},
        {"tolvane_id_kiosk", 0x9a5420, 0xf6e2b8, 0x2a1408},
        {"harnock", 0x5f6e78, 0xff7a24, 0x1a2229},
        {"dravik", 0x261318, 0xe0182c, 0x0c0709},
        {"morvath", 0x163522, 0x8dff4a, 0x070d09},
        {"trennic", 0x0a62f0, 0xe8fbff, 0x04204f, hue::blue},
        {"zevevaza", 0xffd91a, 0xe6188c, 0x5a0a3c},
        {"vavaridu", 0x14bfa6, 0xff4326, 0x06403c},
        {"fenwise", 0x96a456, 0xc8642c, 0x2a3316},
        {"ilvern", 0xdfe9f4, 0x6fb7ee, 0x24344f},
        {"pordane", 0x7a1238, 0xf0a890, 0x2a0614},
    };
    return all;
}

const BrandLook& brandLook(const std::string& id) {
    for (const BrandLook& candidate : tileLobbies())
        if (candidate.id == id) return candidate;
    return tileLobbies().front();
}

Hue BrandLook::glass() const {
    Colour deep = panel, body = ground;
    return {mix(body, 0xffffff, .45), mix(deep, body, .42), mix(deep, body, .08)};
}

Hue BrandLook::ribbon() const {
    Colour body = ground;
    return {mix(body, 0xffffff, .5), mix(body, 0xffffff, .06), body * .45};
}

}  // namespace art
