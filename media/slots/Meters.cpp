/*
 * Works in two stages: `plateOf` turns a meter's record into a `MeterPlate` in stage coordinates,
 * and `meterPlate` paints whatever geometry it receives. The role decides the name, the hue and
 * the metal in one place, so the plate and the glow behind it agree in colour. The layout depends
 * on whether the plate is a picture of its own or part of the background, and on whether the meter
 * is the grand one centred over the reels. Digit widths are estimated from the font size and the
 * role, because the client writes the amounts later. `litWindow` also serves without a meter, in a
 * look's colours.
 */
#include "media/slots/Meters.h"

#include <algorithm>
#include <cmath>

#include "media/parts/Gems.h"

namespace art {

static constexpr double meterRim = 7;  // width of the rim beside a value

// At a height of 50 the limit is 31, so a font of 30 counts as small and one of 32 doesn't. The
// answer also changes the plate's width and height and the estimated width of its digits.
bool smallInItsPlace(const slots::Meter& meter) { return meter.fontSize < .62 * meter.at.height; }

// A role without a case of its own is shown as MINOR in blue.
MeterLook meterLook(slots::Role role) {
    switch (role) {
        case slots::Role::grand:
            return {"GRAND", hue::red};
        case slots::Role::major:
            return {"MAJOR", hue::violet};
        case slots::Role::mini:
            return {"MINI", hue::green};
        default:
            return {"MINOR", hue::blue};
    }
}

// ---------------------------------------------------------------- parts of a plate

// Enamel with rays cut into it. A broad band of light lies on its upper half.
static void enamel(cairo_t* c, const Area& a, double corner, const Hue& hue, Point heart) {
    // The star is painted at unit size and stretched afterwards, so its fading ends exactly at its
    // tips. The oval's middle lies above the plate, and its lower edge reaches .3 of the height,
    // where the band's gradient ends too: 12 units down on a plate 40 high.
    const Drawing rays = placed(painted(star({0, 0}, 36, 1, .3), fading({0, 0}, 1, alpha(hue.light, .4))), heart, a.w * .6, a.w * .3),
                  band = painted(oval({a.middle().x, a.y - a.h * .1}, a.w * .62, a.h * .4), down(a.y, a.y + a.h * .3, {{0, {0xffffff, .42}}, {1, {0xffffff, .06}}}));
    painted(plate(a, corner), down(a.y, a.y + a.h, {{0, hue.body}, {.3, mix(hue.body, hue.deep, .3)}, {.75, mix(hue.body, hue.deep, .75)}, {1, hue.body}}),
            all({rays, band}))(c);
}

// Painted on a layer of its own, so that the inner shadow follows the window's outline and not
// what already lies on `c`. The reflection comes after that shadow, because glass lies in front of
// the recess.
void litWindow(cairo_t* c, const Area& a, double corner, const Hue& hue) {
    Layer window(c, a.grown(1));
    const Drawing lamp = placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(mix(hue.body, hue.light, .1), .8))), {a.middle().x, a.y + a.h}, a.w * .56, a.h * .95);
    painted(plate(a, corner), down(a.y, a.y + a.h, {{0, hue.deep * .3}, {1, hue.deep * .85}}), lamp)(window);
    innerShadow(window, {0x000004, .9}, {0, 2.4}, 2.4, 1.2);
    const double high = a.h * .38;
    // The strip is much lower than the window, so its corner is limited to half its own height:
    // 3.8 at most for a window 20 high.
    painted(plate(a.x + 2.5, a.y + 1.6, a.w - 5, high, std::min(corner - 1, high / 2)), down(a.y, a.y + high, {{0, {0xffffff, .36}}, {1, {0xffffff, .04}}}))(window);
    window.put(c);
}

void litWindow(cairo_t* c, const Area& area, double corner, const SlotLook& look) {
    litWindow(c, area, corner, {look.accent, saturated(look.base, 1.2) * .8, look.base * .3});
}

// The points are in units of `half` around `middle`, with y downwards. The pearls come after the
// gold and sit just above the three tips, so a change to the outline must move them too.
static void crownlet(Figure& figure, Point middle, double half) {
    const auto at = [&](double x, double y) { return LinePoint(middle + Point{x, y} * half, corner); };
    figure.add(matter::forged(metal::gold, half * .2),
               blob({at(-.8, .75), at(-1, -.45), at(-.45, .05), at(0, -.85), at(.45, .05), at(1, -.45), at(.8, .75)}));
    for (const double x : {-1., 0., 1.}) pearl(figure, at(x, x == 0 ? -.9 : -.5), half * .2);
}

// The gold setting reaches 1.3 times as far as the gem and is added first, which leaves a rim of
// .3 `half` visible around it.
static void stone(Figure& figure, Point middle, double half, const Hue& hue) {
    figure.add(matter::cast(metal::gold), facet({middle - Point{half * 1.3, 0}, middle - Point{0, half * 1.3}, middle + Point{half * 1.3, 0}, middle + Point{0, half * 1.3}}));
    cutGem(figure, {middle - Point{half, 0}, middle - Point{0, half}, middle + Point{half, 0}, middle + Point{0, half}}, mix(hue.body, hue.light, .5));
}

// The white plate is only the outline from which the glow is cast. Its layer is never put on `c`,
// so the caller still has to draw the plate itself, after this call.
void meterGlow(cairo_t* c, const Area& whole, slots::Role role) {
    const Hue hue = meterLook(role).hue;
    Layer ground(c, whole.grown(20));
    painted(plate(whole, 16), white)(ground);
    shadow(c, ground, alpha(mix(hue.body, hue.light, .75), .9), {0, 0}, 7, 1.6);
}

void meterPlate(cairo_t* c, const MeterPlate& place, slots::Role role, const SlotLook& look) {
    const auto [name, hue] = meterLook(role);
    const Area& whole = place.whole;
    // The limit of half the height keeps the ends of a slim plate round: at a height of 28 the
    // corner is 14, not 16.
    const double corner = std::min(16., whole.h / 2), end = place.field.x + place.field.w;
    constexpr double rim = 3.4;
    const Tones& metal = role == slots::Role::grand ? metal::gold : *look.metal;

    Layer ground(c, whole.grown(12));
    painted(plate(whole, corner), hue.deep)(ground);
    shadow(c, ground, {0x02020c, .6}, {0, 2.5}, 3);
    Figure body(c, whole.grown(12));
    body.contact.strength = 0;
    // The metal covers the whole plate and the enamel is inset by `rim`, so the border is simply
    // the metal left uncovered. The window's frame works the same way, 1.2 units wide.
    body.add(matter::cast(metal), plate(whole, corner));
    body.mark([&](cairo_t* c) {
        const Area inner = whole.grown(-rim);
        enamel(c, inner, corner - rim, hue, place.name);
        drawn(plate(inner, corner - rim), {0x0a0414, .75}, 1)(c);
    });
    const double round = std::min(corner - rim, place.field.h / 2);
    body.add(matter::cast(metal), plate(place.field.grown(1.2), round + 1));
    body.mark([&](cairo_t* c) { litWindow(c, place.field, round, hue); });

    const Font font = fitted(name, {typeface::heavy, 18, 1.5}, place.nameRoom);
    const double wide = widthOf(name, font), free = whole.x + whole.w - end;
    const auto jewel = [&](Point at, double half) {
        role == slots::Role::grand ? crownlet(body, at, half) : stone(body, at, half * .7, hue);
    };
    // `overTitle` leaves a wing on the right as wide as the one for the name, and that wing takes
    // one large jewel. The other layouts end close to the window, so their jewels flank the name
    // if more than 18 units are left on each side. With a `nameRoom` of 160 and a name 60 wide,
    // `beside` is 50 and the jewels stand 46 units from the name's middle.
    if (free >= whole.h) jewel({end + free / 2 - 2, place.name.y}, 11);  // a jewel opposite the name
    else if (const double beside = (place.nameRoom - wide) / 2; beside > 18)
        for (const double side : {-1, 1}) jewel(place.name + Point{side * (wide / 2 + std::min(16., beside * .5)), 0}, 7);
    body.canvas.put(c);
    drawn(plate(whole.grown(.3), corner), {0x0a0414, .8}, .9)(c);
    const Colour foot = role == slots::Role::grand ? 0xffcf4a : mix(hue.light, white, .4);
    label(c, name, font, place.name, {.fill = {{.3, white}, {1, foot}}, .line = hue.deep * .4, .lineWidth = 1.6, .drop = .8});
}

// ---------------------------------------------------------------- the place of a plate

// The plate of a value that is small in its place is narrower than that place.
static Area valuePlace(const slots::Meter& meter) {
    // A font of 20 in a place of 200 x 40 is small: the plate becomes 132 wide and moves 34 units
    // to the right, so it stays centred on the digits.
    const ::Area& at = meter.at;
    const double wide = smallInItsPlace(meter) ? std::min(at.width, meter.fontSize * 6.6) : at.width;
    return {at.x + (at.width - wide) / 2, at.y, wide, at.height - 6};
}

// The width of the largest amounts.
static double widthOfDigits(const slots::Meter& meter) {
    // Allows ten characters for the grand jackpot and eight for the others, with a larger share of
    // the font size for the broader typeface of small digits. A grand amount at size 40 in the
    // usual typeface takes 180 units.
    return (meter.role == slots::Role::grand ? 10 : 8) * meter.fontSize * (smallInItsPlace(meter) ? .55 : .45);
}

// The plate of a meter that has its name beside the digits. The plate is hardly higher than the digits, which leaves
// room for the game's title.
static Area slim(const slots::Meter& meter, double x, double width) {
    const double high = meter.fontSize * (smallInItsPlace(meter) ? .86 : .66) + 11;
    return {x, meter.at.y + (meter.at.height - high) / 2 - .06 * meter.fontSize, width, high};
}

// Splits the plate into two equal wings with the window between them. A plate 400 wide with digits
// of 180 gets wings of 106, a window of 188 and 97 units for the name. The plate must be clearly
// wider than the digits, or no room for the name remains.
static MeterPlate overTitle(const slots::Meter& meter, const Area& whole) {
    const double wing = (whole.w - widthOfDigits(meter)) / 2 - 4;
    return {whole, {whole.x + wing, whole.y + 3, whole.w - 2 * wing, whole.h - 6}, {whole.x + wing / 2 + 1, whole.middle().y}, wing - 9};
}

// Compares only the horizontal middles, which must be less than 60 units apart.
bool aboveReels(const SlotGame& game, const slots::Meter& meter) {
    return meter.role == slots::Role::grand && std::abs(meter.at.x + meter.at.width / 2 - game.reels().middle().x) < 60;
}

// The plate of a meter that is a picture of its own. The name stands above the value or at its left.
static MeterPlate ownPlate(const SlotGame& game, const slots::Meter& meter) {
    // `left` is the margin between the picture's edge and the digits. Doubling it below makes the
    // grand plate symmetrical about its digits.
    const double left = meter.at.x - meter.plateAt.x;
    if (meter.at.y - meter.plateAt.y > 20) {
        const Area place = valuePlace(meter);
        if (aboveReels(game, meter)) return overTitle(meter, slim(meter, meter.plateAt.x + 2, 2 * left + meter.at.width - 4));
        // The plate ends close beneath the digits, so that it covers nothing else there.
        const Area value{place.x, meter.at.y + 2, place.w, place.h - 4};
        return {{value.x - meterRim, value.y - 25, value.w + 2 * meterRim, value.h + 28}, value, {value.middle().x, value.y - 11}, value.w};
    }
    const Area whole = slim(meter, meter.plateAt.x + 2, left + meter.at.width - 4);
    // Moves the window towards the digits by up to 12 units if they leave space in their place,
    // which gives the name more room. If they fill the place, the lower limit of 0 keeps the
    // window from growing into the name.
    const double start = left + std::clamp((meter.at.width - widthOfDigits(meter)) / 2 - 4, 0., 12.);
    return {whole, {meter.plateAt.x + start, whole.y + 3, whole.w - start - 1, whole.h - 6}, {meter.plateAt.x + start / 2 + 2, whole.middle().y}, start - 11};
}

// The plate of a meter that is painted on the background. The name stands above the value if there is room, else
// beneath it.
static MeterPlate paintedPlate(const SlotGame& game, const slots::Meter& meter) {
    constexpr double nameHigh = 17, rim = 4, air = 7;
    const Area place = valuePlace(meter);
    if (aboveReels(game, meter)) return overTitle(meter, slim(meter, meter.at.x, meter.at.width));
    const double high = meter.fontSize * 1.04, top = meter.at.y + (meter.at.height - high) / 2;
    const Area value{place.x + rim, top, place.w - 2 * rim, high};
    const Point middle = value.middle();
    // The name goes above only if more than 17 units remain below the header. With a font of 30 in
    // a place 40 high, a place at y = 110 leaves 33.4, limited to 21, so the name stands above. At
    // y = 90 only 13.4 remain, and it moves beneath.
    if (const double above = std::min(21., top - rim - headerHeight - air); above > nameHigh)
        return {{place.x, top - above - rim, place.w, high + above + 2 * rim}, {value.x, top - 1, value.w, high}, {middle.x, top - above / 2 - 2}, value.w};
    return {{place.x, top - rim, place.w, high + nameHigh + 2 * rim}, value, {middle.x, top + high + nameHigh / 2}, value.w};
}

MeterPlate plateOf(const SlotGame& game, const slots::Meter& meter) {
    // An empty key means that the record has no separate picture for the plate, so it is part of
    // the background.
    return meter.plate.key.empty() ? paintedPlate(game, meter) : ownPlate(game, meter);
}

}  // namespace art
