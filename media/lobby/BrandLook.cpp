#include "media/lobby/BrandLook.h"

#include "media/paint/cachedDrawing.h"

#include <algorithm>

namespace art {

#define EACH(brand) namespace brand { BrandLook look(); }
#include "media/lobby/brands.list"
#undef EACH

const BrandLook& brandLook(std::string_view id) {
    static const std::vector<BrandLook> all{
#define EACH(brand) brand::look(),
#include "media/lobby/brands.list"
#undef EACH
    };
    const auto found = std::ranges::find(all, id, &BrandLook::id);
    return found == all.end() ? brandLook("tolvane_my_kiosk") : *found;
}

Drawing behindLogin(void (*place)(Layer&, Scene)) {
    return cachedDrawing([place](Layer& picture) { place(picture, Scene::login); });
}

static double brightness(Colour c) { return .3 * c.r + .6 * c.g + .1 * c.b; }
static bool vivid(Colour c) { return std::max({c.r, c.g, c.b}) - std::min({c.r, c.g, c.b}) > .32; }

// The background's colour. If that is as bright as yellow, the accent is used instead, since panels would turn brown.
Colour BrandLook::panelTint() const { return brightness(ground) > .8 && vivid(ground) ? accent : ground; }

// Makes a mixed colour more vivid, since mixing makes colours greyer. A colour that is already vivid stays as it is.
static Colour enriched(Colour c) {
    const double highest = std::max({c.r, c.g, c.b}), lowest = std::min({c.r, c.g, c.b});
    return saturated(c, 1 + .9 * lowest / highest);
}

Hue BrandLook::panelHue() const {
    if (panels) return *panels;
    const Colour deep = panel, body = panelTint();
    const double share = lerp(.46, .18, brightness(body));  // white words must stand out on the glass
    return {mix(body, white, .45), enriched(mix(deep, body, share)), enriched(mix(deep, body, share * .2))};
}

Hue BrandLook::ribbonHue() const {
    const Colour body = ground;
    return {mix(body, white, .5), mix(body, white, .06), body * .45};
}

Hue BrandLook::fieldHue() const {
    const Colour deep = panel;
    return {mix(ground, white, .5), mix(deep, ground, .08) * .95, deep * .45};
}

Hue BrandLook::buttonHue() const {
    // Warm colours grow redder in the shade; yellow would turn to olive.
    const auto shaded = [](Colour c, double by) {
        return Colour{c.r * by, c.g * by * (1 - .25 * std::max(0., c.r - c.b)), c.b * by};
    };
    const Colour bright = vivid(accent) || brightness(ground) > .85 ? accent : ground,
                 body = saturated(shaded(bright, std::min(1., .64 / brightness(bright))), 1.35);
    return {mix(bright, white, .35), body, shaded(body, .5)};
}

Colour BrandLook::secondColour() const { return host.hero ? host.colour.body : buttonHue().body; }

}  // namespace art
