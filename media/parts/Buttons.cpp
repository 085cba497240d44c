/*
 * Draws a button in layers: a metal rim with its shadow, a glass body, a reflection, a dark
 * contour, then the sign and the caption. The pressed state darkens the colours, weakens shadow
 * and reflection, and moves the writing down. A button with neither text nor sign is treated as
 * one that the client writes on, which changes its colours and its reflection.
 */
#include "media/parts/Buttons.h"

namespace art {

constexpr double shadowRoom = 10;

static Hue seen(const Hue& hue, bool pressed) {
    if (pressed) return {mix(hue.light, hue.body, .75), hue.body * .78, hue.deep * .85};
    return hue;
}

// The text may take the button's width less 26 units, so 13 stay free on either side.
static void caption(cairo_t* c, const std::string& text, double size, const Area& a, const Hue& hue) {
    const Ink ink{.fill = {{0, white}, {.55, white}, {1, mix(hue.light, white, .35)}},
                  .line = alpha(hue.deep * .45, .95),
                  .lineWidth = size * .075,
                  .shade = {0, .45},
                  .drop = size * .08};
    label(c, text, fitted(text, {typeface::heavy, size, size * .03}, a.w - 26), a.middle(), ink);
}

// The client writes on buttons without a caption: dark words on very bright buttons, white words on others. This
// function darkens the others enough for white words.
static Hue beneathWriting(const Hue& hue) {
    const auto light = [](double part) { return std::pow(part, 2.2); };
    // Approximate luminance: the channels are made linear with a power of 2.2 before they are
    // weighed.
    const double bright = .21 * light(hue.body.r) + .72 * light(hue.body.g) + .07 * light(hue.body.b);
    if (bright > .6) return hue;
    // Brings the luminance down to .33 at most. A body of .5 needs a factor of .66 in linear
    // light, which is .83 on the stored channels; hence the inverse power. Darker colours keep a
    // factor of 1.
    const double dim = std::pow(std::min(1., .33 / bright), 1 / 2.2);
    return {mix(hue.light, hue.body, .8) * dim, hue.body * dim, hue.deep * dim};
}

// ---------------------------------------------------------------- the usual button

static void metalRim(cairo_t* c, const Area& a, const Button& look, double width) {
    const bool down = look.pressed;
    // The layer is larger than the button, to give the shadow room. The shadow is cast first and
    // the lit rim put over it.
    Layer rim(c, a.grown(shadowRoom));
    painted(plate(a, look.corner), down ? 0xc8b8a8 : white)(rim);
    shadow(c, rim, {0x02020c, down ? .35 : .65}, {0, down ? .8 : 3}, down ? 1.5 : 3);
    illuminate(rim, {.relief = Relief::bevelled, .edge = width, .depth = 1.1, .soft = .25, .metal = look.metal});
    rim.put(c);
}

static void glassBody(cairo_t* c, const Area& a, double corner, const Hue& hue, bool pressed) {
    const double bottom = a.y + a.h;
    // The quick change between .45 and .52 looks like a horizon mirrored in the glass.
    const Tones glass{{0, mix(hue.body, hue.light, .55)},
                      {.45, hue.body},
                      {.52, hue.body * .86},
                      {.86, hue.deep},
                      {1, mix(hue.deep, hue.body, .75)}};
    Layer body(c, a);
    painted(plate(a, corner), down(a.y, bottom, glass))(body);
    // Light gathers at the bottom of the button, as in glass.
    const Drawing gathered = painted(
        disc({0, 0}, 1), around({0, 0}, 1, {{0, alpha(hue.light, pressed ? .2 : .6)}, {1, alpha(hue.light, 0)}}));
    tint(body, placed(gathered, {a.x + a.w / 2, bottom}, a.w / 2, a.h / 2));
    innerShadow(body, alpha(hue.deep * .35, .9), {0, pressed ? 3. : 0.}, pressed ? 3 : 1.6, 1.1);
    if (!pressed) innerShadow(body, alpha(mix(hue.light, white, .5), .85), {0, 1.1}, .6);
    body.put(c);
}

// A reflection on the upper part. Its lower edge is curved; `reach` is the height of both ends of that edge.
static void gloss(cairo_t* c, const Area& a, double corner, double strength, double reach) {
    // For a height of 40 and a reach of .4, the ends lie 16 below the top and the control points
    // 20.8, so the curve's lowest point is at 19.6. The gradient ends at 20, just beneath it.
    const double ends = a.y + a.h * reach, middle = ends + a.h * .3 * reach;
    const Shape upper{[=](cairo_t* c) {
        cairo_move_to(c, a.x, a.y);
        cairo_line_to(c, a.x + a.w, a.y);
        cairo_line_to(c, a.x + a.w, ends);
        cairo_curve_to(c, a.x + a.w * .7, middle, a.x + a.w * .3, middle, a.x, ends);
        cairo_close_path(c);
    }};
    const Paint light = down(a.y, a.y + a.h * reach * 1.25, Tones{{0, {0xffffff, strength}}, {1, {0xffffff, strength * .16}}});
    clipped(plate(a.grown(-1.5), corner - 1.5), painted(upper, light))(c);
}

void button(cairo_t* c, const Area& a, const Button& look) {
    const bool writtenOn = look.text.empty() && !look.sign;
    const Hue hue = seen(writtenOn ? beneathWriting(look.hue) : look.hue, look.pressed);
    // The inner corner is smaller by the rim's width, which keeps both curves parallel: a height
    // of 40 gives a rim of 3 and turns a corner of 14 into 11.
    const double rim = std::clamp(a.h * .075, 2., 3.4), corner = std::max(1., look.corner - rim);
    metalRim(c, a, look, rim);
    glassBody(c, a.grown(-rim), corner, hue, look.pressed);
    // The reflection ends above the client's words.
    gloss(c, a.grown(-rim), corner, look.pressed ? .1 : .5, writtenOn ? .18 : .4);
    drawn(plate(a.grown(.3), look.corner), {0x0a0414, .85}, 1)(c);

    cairo_save(c);
    // Moves sign and caption together with the pressed surface. The sign gets no other
    // transformation, so it must be laid out in the same coordinates as the button's area.
    cairo_translate(c, 0, look.pressed ? 1.2 : 0);
    if (look.sign) look.sign(c);
    caption(c, look.text, look.size, a, hue);
    cairo_restore(c);
}

}  // namespace art
