#include "media/parts/Buttons.h"

namespace art {

constexpr double shadowRoom = 10;

static Hue seen(const Hue& hue, State state) {
    if (state == State::off)
        return {saturated(hue.light, .12) * .62, saturated(hue.body, .12) * .75, saturated(hue.deep, .12) * .9};
    if (state == State::down) return {mix(hue.light, hue.body, .75), hue.body * .78, hue.deep * .85};
    return hue;
}

static const Tones& rimOf(const Button& look) { return look.state == State::off ? metal::steel : *look.metal; }

static void caption(cairo_t* c, const std::string& text, double size, Point at, const Hue& hue, State state) {
    Ink ink{.fill = {{0, white}, {.55, white}, {1, mix(hue.light, white, .35)}},
            .line = alpha(hue.deep * .45, .95),
            .lineWidth = size * .075,
            .shade = {0, .45},
            .drop = size * .08};
    if (state == State::off) ink.fill = {{0, 0xb8bccb}, {1, 0x868ca0}};
    label(c, text, {typeface::heavy, size, size * .03}, at, ink);
}

// ---------------------------------------------------------------- the usual button

static void metalRim(cairo_t* c, const Area& a, const Button& look, double width) {
    const bool down = look.state == State::down;
    Layer rim(c, a.grown(shadowRoom));
    painted(plate(a, look.corner), down ? 0xc8b8a8 : white)(rim);
    shadow(c, rim, {0x02020c, down ? .35 : .65}, {0, down ? .8 : 3}, down ? 1.5 : 3);
    lit(rim, {.relief = Relief::bevelled, .edge = width, .depth = 1.1, .soft = .25, .metal = &rimOf(look)});
    rim.put(c);
}

static void glassBody(cairo_t* c, const Area& a, double corner, const Hue& hue, State state) {
    const double bottom = a.y + a.h;
    const Tones glass{{0, mix(hue.body, hue.light, .55)},
                      {.45, hue.body},
                      {.52, hue.body * .86},
                      {.86, hue.deep},
                      {1, mix(hue.deep, hue.body, .75)}};
    Layer body(c, a);
    painted(plate(a, corner), down(a.y, bottom, glass))(body);
    // Light gathers at the bottom, as in a glass body.
    const Drawing gathered =
        painted(disc({0, 0}, 1),
                around({0, 0}, 1, {{0, alpha(hue.light, state == State::up ? .6 : .2)}, {1, alpha(hue.light, 0)}}));
    tint(body, placed(gathered, {a.x + a.w / 2, bottom}, a.w / 2, a.h / 2));
    const bool pressed = state == State::down;
    innerShadow(body, alpha(hue.deep * .35, .9), {0, pressed ? 3. : 0.}, pressed ? 3 : 1.6, 1.1);
    if (!pressed) innerShadow(body, alpha(mix(hue.light, white, .5), .85), {0, 1.1}, .6);
    body.put(c);
}

// Light on the upper part, its lower edge curved.
static void gloss(cairo_t* c, const Area& a, double corner, State state) {
    const double strength = state == State::up ? .5 : state == State::down ? .10 : .18;
    const Shape upper{[=](cairo_t* c) {
        cairo_move_to(c, a.x, a.y);
        cairo_line_to(c, a.x + a.w, a.y);
        cairo_line_to(c, a.x + a.w, a.y + a.h * .40);
        cairo_curve_to(c, a.x + a.w * .7, a.y + a.h * .52, a.x + a.w * .3, a.y + a.h * .52, a.x, a.y + a.h * .40);
        cairo_close_path(c);
    }};
    const Paint light = down(a.y, a.y + a.h / 2, Tones{{0, {0xffffff, strength}}, {1, {0xffffff, strength * .16}}});
    clipped(plate(a.grown(-1.5), corner - 1.5), painted(upper, light))(c);
}

void button(cairo_t* c, const Area& a, const Button& look) {
    const Hue hue = seen(look.hue, look.state);
    const double rim = std::clamp(a.h * .075, 2., 3.4), corner = std::max(1., look.corner - rim);
    metalRim(c, a, look, rim);
    glassBody(c, a.grown(-rim), corner, hue, look.state);
    gloss(c, a.grown(-rim), corner, look.state);
    drawn(plate(a.grown(.3), look.corner), {0x0a0414, .85}, 1)(c);

    cairo_save(c);
    cairo_translate(c, 0, look.state == State::down ? 1.2 : 0);
    if (look.sign) look.sign(c);
    caption(c, look.text, look.size, a.middle(), hue, look.state);
    cairo_restore(c);
}

// ---------------------------------------------------------------- the spin button

static void spinRing(cairo_t* c, Point at, double r, const Button& look, const Hue& hue) {
    const bool up = look.state == State::up;
    Layer rim(c, Area{at.x, at.y, 0, 0}.grown(r + 2)), groove = rim.blank(), inner = rim.blank();
    painted(disc(at, r), white)(rim);
    if (up) shadow(c, rim, alpha(hue.body, .75), {0, 0}, r * .13, 1.2);
    shadow(c, rim, {0x02020c, .8}, {0, 4}, 4);
    lit(rim, matter::forged(rimOf(look), r * .09));
    rim.put(c);

    painted(disc(at, r * .875), down(at.y - r, at.y + r, Tones{{0, 0x07040f}, {1, hue.deep * .7}}))(groove);
    innerShadow(groove, {0, .9}, {0, 2}, 2);
    groove.put(c);
    const int lights = 28;
    for (int i = 0; i < lights; i++) {
        const Point bulb = polar(at, i * 2 * pi / lights, r * .82);
        painted(disc(bulb, r * .068),
                around(bulb, r * .068, {{0, alpha(hue.light, up ? .8 : .1)}, {1, alpha(hue.light, 0)}}))(c);
        painted(disc(bulb, r * .026), mix(hue.light, white, up ? .8 : .1))(c);
    }
    painted(disc(at, r * .76), white)(inner);
    lit(inner, matter::forged(rimOf(look), r * .05));
    inner.put(c);
}

static void spinBody(cairo_t* c, Point at, double q, const Hue& hue, State state) {
    Layer body(c, Area{at.x, at.y, 0, 0}.grown(q + 1));
    const Tones glass{
        {0, mix(hue.body, hue.light, .5)}, {.42, hue.body}, {.75, hue.deep}, {1, mix(hue.deep, hue.body, .9)}};
    painted(disc(at, q), down(at.y - q, at.y + q, glass))(body);
    const Point foot{at.x, at.y + q * .95};
    tint(body, painted(oval(foot, q * .95, q * .8),
                       around(foot, q * .9,
                              {{0, alpha(hue.light, state == State::up ? .85 : .2)}, {1, alpha(hue.light, 0)}})));
    innerShadow(body, alpha(hue.deep * .3, .95), {0, 0}, q * .06, 1.3);
    innerShadow(body, alpha(mix(hue.light, white, .5), .8), {0, 1.2}, .8);
    body.put(c);
    if (state == State::down) painted(disc(at, q), around(at, q * .3, q, {{0, {0, 0}}, {1, {0, .45}}}))(c);
}

// Two arrows that chase each other around the text.
static void spinArrows(cairo_t* c, Point at, double q, const Hue& hue, State state) {
    const double way = q * .76, end = -.62;
    const Drawing arrow =
        all({[=](cairo_t* c) {
                 arc({0, 0}, way, -pi + .42, end)(c);
                 cairo_set_source_rgb(c, 1, 1, 1);
                 cairo_set_line_width(c, q * .13);
                 cairo_stroke(c);
             },
             painted(moved(turned(facet({{0, -q * .17}, {q * .27, 0}, {0, q * .17}}), {0, 0}, end + pi / 2),
                           polar({0, 0}, end, way)),
                     white)});
    Layer arrows(c, Area{at.x, at.y, 0, 0}.grown(q + 2));
    placed(arrow, at)(arrows);
    placed(arrow, at, -1)(arrows);
    shadow(c, arrows, alpha(hue.deep * .4, .9), {0, 1.4}, 1, 1.4);
    arrows.put(c, state == State::off ? .35 : .92);
}

void spinButton(cairo_t* c, Point at, double r, const Button& look) {
    const Hue hue = seen(look.hue, look.state);
    const double q = r * .70;
    spinRing(c, at, r, look, hue);
    spinBody(c, at, q, hue, look.state);
    spinArrows(c, at, q, hue, look.state);
    const double shine = look.state == State::up ? .55 : .12;
    painted(oval({at.x, at.y - q * .42}, q * .80, q * .52),
            down(at.y - q, at.y + q * .05, Tones{{0, {0xffffff, shine}}, {1, {0xffffff, .03}}}))(c);
    const Font font = fitted(look.text, {typeface::heavy, r * .44}, q * 1.16);
    caption(c, look.text, font.size, {at.x, at.y + (look.state == State::down ? 1 : 0)}, hue, look.state);
}

}  // namespace art
