/*
 * Paints interface plates in layers, so that shadows and light work on a finished shape before it
 * is put on the canvas. A meter is a panel with a sunken field and a name on top, and takes all
 * its measures from its height.
 */
#include "media/parts/Panels.h"

namespace art {

// Must cover the panel's shadow, which falls 3 down with a blur of 4, or the layer would cut it
// off.
constexpr double panelShadowRoom = 10;

// Under the even-odd rule the inner plate cuts a hole in the outer one, which leaves the ring.
static Shape rimOf(const Area& a, double corner, double width) {
    return {[=](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        plate(a, corner)(c);
        plate(a.grown(-width), std::max(1., corner - width))(c);
    }};
}

void panel(cairo_t* c, const Area& a, double corner, const Hue& hue, const Rim& rim, double opacity) {
    const double bottom = a.y + a.h;
    Layer body(c, a.grown(panelShadowRoom)), metal = body.blank();
    const Tones glass{{0, alpha(mix(hue.body, hue.light, .22), opacity)},
                      {.12, alpha(hue.body, opacity)},
                      {1, alpha(hue.deep, opacity)}};
    // Ends under the middle of the rim, so no gap can show between the two.
    painted(plate(a.grown(-rim.width / 2), corner - rim.width / 2), down(a.y, bottom, glass))(body);
    shadow(c, body, {0x02020c, .6}, {0, 3}, 4);
    innerShadow(body, {0x02020c, .75}, {0, 2.5}, 4);
    innerShadow(body, alpha(hue.light, .35), {0, -1.2}, 1.2);
    body.put(c);

    // White only gives the rim its shape; the metal's colour comes from the lighting.
    painted(rimOf(a, corner, rim.width), white)(metal);
    illuminate(metal, matter::cast(*rim.metal));
    metal.put(c);
    drawn(plate(a.grown(-rim.width - .4), corner - rim.width), {0x05040f, .7}, .9)(c);
    drawn(plate(a.grown(.3), corner), {0x0a0414, .8}, .9)(c);
}

void field(cairo_t* c, const Area& a, double corner, const Hue& fieldHue) {
    const double bottom = a.y + a.h;
    Layer body(c, a.grown(1));
    painted(plate(a, corner), down(a.y, bottom, Tones{{0, fieldHue.deep}, {1, fieldHue.body}}))(body);
    innerShadow(body, {0x000004, .9}, {0, 2}, 2.4, 1.2);
    body.put(c);
    const Tones edge{
        {0, {0x02020a, .9}}, {.5, alpha(mix(fieldHue.body, fieldHue.light, .2), .7)}, {1, alpha(fieldHue.light, .75)}};
    drawn(plate(a.grown(-.5), corner), down(a.y, bottom, edge), 1)(c);
}

static Font nameFont(const Area& a) { return {typeface::heavy, a.h * .40, .4}; }

// A meter 40 high adds 26 to the width of its name. `meter` places the field by this same sum, so
// callers can rely on it.
double meterNameWidth(const Area& a, const std::string& name) { return widthOf(name, nameFont(a)) + a.h * .65; }

void meter(cairo_t* c, const Area& a, const std::string& name, const Hue& hue, const Rim& rim, const Hue& fieldHue) {
    const double start = meterNameWidth(a, name);
    // Takes only the metal from `rim`; the width is fixed at 2.2, to which the insets of the field
    // are fitted.
    panel(c, a, a.h / 2, {hue.light, hue.body * .8, hue.deep * .8}, {rim.metal, 2.2});
    field(c, {a.x + start, a.y + 4.2, a.w - start - 4.8, a.h - 8.4}, a.h * .4, fieldHue);
    label(c, name, nameFont(a), {a.x + start / 2 + 2, a.y + a.h / 2},
          {.fill = {{0, white}, {1, hue.light}}, .line = hue.deep * .4, .lineWidth = 1.1, .drop = 1});
}

}  // namespace art
