#include "media/lobby/BrandLook.h"

#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

#include <algorithm>

namespace art {

const BrandLook& brandLook(std::string_view id) {
    static const std::vector<BrandLook> all{
        {"tolvane_my_kiosk", 0x4a2a9c, 0xf2b83a, 0x0c0628, festiveNight, jewelledStar(), typeface::history},
        {"tolvane_th_kiosk", 0x0f8a5c, 0xff8fb8, 0x06291f, lotusRiver, flameLeaves(), typeface::history},
        {"tolvane_id_kiosk", 0x9a5420, 0xf6e2b8, 0x2a1408, batikVolcano, rosette(), typeface::history},
        {"harnock", 0x5f6e78, 0xff7a24, 0x1a2229, beaconCliff, huntingHorn(), typeface::saloon},
        {"dravik", 0x261318, 0xe0182c, 0x0c0709, longships, serpents(), typeface::myth},
        {"morvath", 0x163522, 0x8dff4a, 0x070d09, ruinedAbbey, bat(), typeface::sweet},
        {"trennic", 0x0a62f0, 0xe8fbff, 0x04204f, lightTunnel, chevrons(), typeface::speed, hue::blue},
        {"zevevaza", 0xffd91a, 0xe6188c, 0x5a0a3c, carnival, zigzag(), typeface::sport},
        {"vavaridu", 0x14bfa6, 0xff4326, 0x06403c, waterfall, featherFan(), typeface::fairground},
        {"fenwise", 0x96a456, 0xc8642c, 0x2a3316, morningMarsh, bulrushes(), typeface::romance},
        {"ilvern", 0xdfe9f4, 0x6fb7ee, 0x24344f, snowPalace, snowflake(), typeface::myth, hue::green, metal::silver},
        {"pordane", 0x7a1238, 0xf0a890, 0x2a0614, operaFoyer, tassel(), typeface::poster},

        {"pellory", 0x58bff2, 0xe5283c, 0x173a6b, funfair, bulbRow(), typeface::fairground},
        {"pellory_my", 0xf0475a, 0x49b356, 0x4a0f24, hibiscusVeranda, hibiscusBloom(), typeface::fairground},
        {"ostrane", 0xf3cfdc, 0x58cfc6, 0x3b4a66, oysterRoom, pearlString(), typeface::history},
        {"thessel", 0xb79ae6, 0x5fa05a, 0x372a57, lilacHeath, thistleBud(), typeface::saloon},
        {"orlent", 0x2a2118, 0xf2c14e, 0x0b0908, decoBallroom, decoFan(), typeface::poster},
        {"marquent_vn", 0x33438f, 0xffa928, 0x10183f, lanternTown, tasselledLantern(), typeface::brush},
        {"zemmet_id", 0x9bd62e, 0xff5a3a, 0x23480f, riceTerraces, bambooJoints(), typeface::sweet},
        {"kavrel", 0x0b5566, 0x4ff2ff, 0x04161d, crystalCave, crystalCluster(), typeface::sport},
        {"brevane", 0xff3f9d, 0xffe0a8, 0x3a0b33, roofTerrace, satinKnot(), typeface::romance},

        {"mirrane", 0xf0dcb8, 0xb4738a, 0x4a3440, mirrorHall, bevelledLozenges(), typeface::poster, hue::blue},
        {"calvresh", 0xff8a1a, 0x4fc24a, 0x6e2a05, orangeGrove, citrusRosette(), typeface::sweet},
        {"selkirt", 0x6f9db3, 0xffe9b0, 0x1b3140, moonlitSkerries, knottedWaves(), typeface::romance},
        {"pallisk", 0xe6bd72, 0x18a7ae, 0x57300f, obeliskAvenue, lotusCapital(), typeface::myth},
        {"quendra", 0x0b6fa8, 0x35d98c, 0x05264a, peacockGarden, peacockEye(), typeface::history, hue::blue},

        {"tamrel", 0xc4161c, 0xfff1ae, 0x3a0608, palaceGate, lionHead(), typeface::saloon},
        {"lunvar_cn", 0x16224e, 0xf6ead0, 0x080d22, moonGate, cloudBand(), typeface::history},
        {"crestel", 0x4a6190, 0xf7b48c, 0x26324f, sunriseCrests, heraldicWings(), typeface::sport},
        {"vendrow", 0x343946, 0x4dffc3, 0x14161d, nightMarket, glowingTubes(), typeface::speed, hue::green, metal::silver},
    };
    const auto found = std::ranges::find(all, id, &BrandLook::id);
    return found == all.end() ? all.front() : *found;
}

static double brightness(Colour c) { return .3 * c.r + .6 * c.g + .1 * c.b; }
static bool vivid(Colour c) { return std::max({c.r, c.g, c.b}) - std::min({c.r, c.g, c.b}) > .32; }

// Bright yellow would turn them brown.
Colour BrandLook::tint() const { return brightness(ground) > .8 && vivid(ground) ? accent : ground; }

Hue BrandLook::glass() const {
    const Colour deep = panel, body = tint();
    const double share = lerp(.46, .18, brightness(body));  // white words must stand out on it
    return {mix(body, white, .45), mix(deep, body, share), mix(deep, body, share * .2)};
}

Hue BrandLook::ribbon() const {
    const Colour body = ground;
    return {mix(body, white, .5), mix(body, white, .06), body * .45};
}

Hue BrandLook::well() const {
    const Colour deep = panel;
    return {mix(ground, white, .5), mix(deep, ground, .08) * .95, deep * .45};
}

Hue BrandLook::button() const {
    // Warm colours grow redder in the shade; yellow would turn to olive.
    const auto shaded = [](Colour c, double by) {
        return Colour{c.r * by, c.g * by * (1 - .25 * std::max(0., c.r - c.b)), c.b * by};
    };
    const Colour bright = vivid(accent) || brightness(ground) > .85 ? accent : ground,
                 body = saturated(shaded(bright, std::min(1., .64 / brightness(bright))), 1.35);
    return {mix(bright, white, .35), body, shaded(body, .5)};
}

}  // namespace art
