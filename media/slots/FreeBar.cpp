/*
 * Paints the bar of free games, its golden words and its number boxes straight onto the given
 * cairo context, and measures where a counter's number box fits between the header or a meter and
 * the reels. The drawing functions take their colours from the look and keep no state. The
 * measured box is in the counter's own units, before any shrinking, so drawing code can subtract
 * its offset from the middle of the picture.
 */
#include "media/slots/FreeBar.h"

#include <algorithm>

#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/Meters.h"

namespace art {

Hue counterHue(const SlotLook& look, const Hue& hue) {
    // The gap between the strongest and the weakest channel: 0 for a grey, larger for a purer
    // colour.
    const auto strength = [](Colour colour) { return std::max({colour.r, colour.g, colour.b}) - std::min({colour.r, colour.g, colour.b}); };
    const Colour mixed = mix(hue.body, look.base, .62);
    const bool muddy = strength(mixed) < .5 * strength(look.base);  // opposite colours get muddy when they are mixed
    return {mix(hue.light, look.accent, .5), muddy ? mix(look.base, white, .14) : mixed, look.base * .25};
}

void freeGamesBar(cairo_t* c, const SlotLook& look, double width, double foot) {
    const Colour body = saturated(mix(look.ground(), look.accent, .1), 1.15);
    const double band = std::clamp(foot * .17, 9., 15.), zoom = band / (frameBand + 3), top = foot - band;
    const Area glass{-20, -20, width + 40, top + 22};
    painted(plate(glass), down(0, top, {{0, body * .4}, {.55, mix(body, white, .08) * 1.15}, {1, body * .6}}))(c);
    clipped(plate(glass), [&](cairo_t* c) {
        for (int i = 0; i < int(width / 52) + 1; i++)
            painted(look.pattern({26. + i * 52, i % 2 ? top * .3 : top * .74}, 24), alpha(mix(body, white, .7), .1))(c);
        for (const double at : {.22, .78}) glowSpot(c, {width * at, top * .55}, width * .2, alpha(mix(look.accent, white, .2), .3));
    })(c);
    // The band of the reels' frame also runs along the bar's lower edge.
    const double beyond = 60;
    // Lengths are divided by `zoom` because the drawing is scaled by it afterwards. The frame's
    // opening ends at `top`, and its other three sides fall outside the bar.
    placed([&](cairo_t* c) {
        reelFrame(c, {-beyond / zoom, -200 / zoom, (width + 2 * beyond) / zoom, (200 + top) / zoom}, look.frame, look.light);
    }, {0, 0}, zoom)(c);
}

void goldenName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room, std::string_view language) {
    metalLabel(c, text, fitted(text, signFace(look).at(size, 1, language), room), at, {.line = look.base * .1, .lineWidth = 2, .edge = size * .035});
}

void goldenRows(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point middle, double room, std::string_view language) {
    // Only the first blank splits the text. Without one, `substr(0, npos)` keeps it whole and
    // `apart` stays 0, which gives a single centred row.
    const auto blank = text.find(' ');
    const double apart = blank == text.npos ? 0 : size * .52;
    goldenName(c, look, text.substr(0, blank), size, middle - Point{0, apart}, room, language);
    if (apart > 0) goldenName(c, look, text.substr(blank + 1), size, middle + Point{0, apart}, room, language);
}

void goldenField(cairo_t* c, const SlotLook& look, const Area& at) {
    // The rim's corner grows by the same 3 as its area, so both outlines stay parallel.
    const double corner = std::min(16., at.h * .4);
    panel(c, at.grown(3), corner + 3, look.fieldHue(), look.rim(3));
    litWindow(c, at, corner, look);
}

bool isCaptioned(const slots::SlotSpec& game) {
    const slots::FreeCounterSpec::Sign& games = game.free.counter.games;
    return !games.plate.key.empty() && games.number.at.x < games.at.x;
}

CounterField counterField(const SlotGame& game) {
    const slots::FreeCounterSpec& counter = game.spec.free.counter;
    const bool retreats = counter.retreatsTo.x != 0;
    const double scale = retreats ? .5 : 1, highest = retreats ? 32 : 36, lowest = retreats ? 26 : 33, foot = game.reels().y + 2,
                 middle = retreats ? counter.retreatsTo.y : counter.games.number.at.y + counter.games.number.at.height / 2;
    double top = headerHeight;
    for (const slots::Meter& meter : game.spec.meters)
        if (aboveReels(game, meter)) top = plateOf(game, meter).whole.y + plateOf(game, meter).whole.h + 1;
    // Everything here is in screen units. For a retreating counter with `top` 60, `foot` 100 and
    // `middle` 100, `high` is 32 and `centre` 84; halving the scale then gives 32 above and a
    // height of 64.
    const double high = std::clamp(foot - top, lowest, highest),
                 // If the box were any higher up, the digits would be cut off.
                 centre = std::max(middle - 18, std::min(std::max(foot, top + high) - high / 2, middle - (retreats ? 8 : 0)));
    return {(middle - centre) / scale, high / scale};
}

}  // namespace art
