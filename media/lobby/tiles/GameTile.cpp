#include "media/lobby/tiles/GameTile.h"

#include "media/lobby/tiles/Board.h"
#include "media/paint/Text.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

constexpr double lowered = 9;  // so that its hero looks out over the frame
const Board board{.size = {180, 180 - lowered}, .edge = 4, .corner = 17, .heart = {90, 54}};
const Size heroes{180, 130};  // the field that they are drawn on

Drawing raysOn(const Board& on, const GameLook& look, double reach) {
    const Colour base = look.base;
    const Colour bright =
        saturated(mix(base, look.accent, .25) * 1.7, 1.35);  // in the base's hue: the accent alone turns it grey
    return on.ground({{0, mix(base, bright, .6) * 1.2}, {.55, base * 1.2}, {1, base * .42}},
                     {.ray = alpha(bright, .5), .light = alpha(mix(mix(bright, look.accent, .45), white, .25), .95), .reach = reach});
}

void ground(cairo_t* c, const GameLook& look) {
    const Colour foot = Colour(look.base) * .2;
    Layer layer(c, {0, 0, board.size.w, board.size.h});
    raysOn(board, look, 92)(layer);
    // Dark below, so that the title stands out on any colour.
    clipped(board.shape(1),
            painted(plate(0, 78, 180, 96), down(84, 124, {{0, alpha(foot, 0)}, {1, alpha(foot, .8)}})))(layer);
    innerShadow(layer, {0x02020c, .8}, {0, 0}, 6, 1.1);
    place(c, layer, 2);
}

// The jackpot meter covers it when a game has one.
void flourish(cairo_t* c, const Tones& metal) {
    Figure p(c, Size{180, 180});
    p.twins(matter::cast(metal), strand("80,157 50,157", 2.4, .6));
    p.add(matter::chased(metal, 3), facet("90,151 96,157 90,163 84,157"));
    place(c, p.canvas, 1);
}

// At the blank that is nearest to the middle.
std::pair<std::string, std::string> halves(const std::string& text) {
    std::size_t best = text.npos;
    for (std::size_t i = text.find(' '); i != text.npos; i = text.find(' ', i + 1)) {
        const auto off = [&](std::size_t at) { return std::abs(double(at) - text.size() / 2.); };
        if (best == text.npos || off(i) < off(best)) best = i;
    }
    return best == text.npos ? std::pair{text, std::string()} : std::pair{text.substr(0, best), text.substr(best + 1)};
}

Ink titleInk(const GameLook& look) {
    return {.fill = {{0, white}, {.45, 0xfffbe8}, {1, mix(look.accent, 0xffe08a, .5)}},
                  .line = Colour(look.base) * .12,
                  .lineWidth = 1.8,
                  .shade = {0, .6},
                  .drop = 1.6};
}

void title(cairo_t* c, const GameLook& look) {
    constexpr double room = 156, smallest = 21;
    const Ink ink = titleInk(look);
    const Font font = fitted(look.title, look.face.at(26, .2), room);
    if (font.size >= smallest || look.title.find(' ') == look.title.npos) return label(c, look.title, font, {90, 129}, ink);

    const auto [upper, lower] = halves(look.title);
    const Font smaller = fitted(upper.size() > lower.size() ? upper : lower, look.face.at(24, .2), room);
    label(c, upper, smaller, {90, 129 - smaller.size * .9}, ink);
    label(c, lower, smaller, {90, 129}, ink);
}

Drawing hero(const GameLook& look) {
    return [&look](cairo_t* c) {
        Figure p(c, heroes);
        look.hero(p);
        p.outline(alpha(Colour(look.base) * .15, .95));
        place(c, p.canvas, 3);
    };
}

}  // namespace

void gameTitle(cairo_t* c, const GameLook& look, Size size) {
    const Font font = fitted(look.title, look.face.at(58, 1), {size.w - 24, size.h - 22});
    label(c, look.title, font, centred(look.title, font, {size.w / 2, size.h / 2}),
          {.fill = {{0, white}, {.45, mix(look.accent, white, .55)}, {1, mix(look.accent, white, .15)}},
           .line = Colour(look.base) * .2,
           .lineWidth = 3.6,
           .drop = 3,
           .glow = {look.accent, .5},
           .glowRadius = 4});
}

void gameTile(cairo_t* c, const GameLook& look, Size size) {
    constexpr double zoom = .84;  // heads stay clear of what lies on the upper corners
    fit(c, {180, 180}, size, [&](cairo_t* c) {
        placed([&](cairo_t* c) {
            ground(c, look);
            board.frame(c, look.metal, 5);
        }, {0, lowered})(c);
        placed(hero(look), {90 - heroes.w * zoom / 2, 6}, zoom)(c);
        flourish(c, look.metal);
        title(c, look);
    });
}

void bigGameTile(cairo_t* c, const GameLook& look, Size size) {
    const Board tall{.size = size, .edge = 4, .corner = 17, .heart = {size.w / 2, 126}};
    const Colour base = look.base;
    Layer scene(c, {0, 0, size.w, size.h});
    raysOn(tall, look, 130)(scene);
    motes(scene, 26, {0, 0}, {size.w, 200}, {white, look.accent}, 4);
    ridge(scene, {.y = 196, .height = 44, .width = 70, .crest = base * .6, .foot = base * .3, .seed = 3});
    ridge(scene, {.y = 226, .height = 26, .width = 50, .crest = base * .3, .foot = base * .1, .fade = 50, .seed = 8});
    // Its hero stands in the game's own light.
    painted(oval({size.w / 2, 214}, size.w * .44, 20), fading({size.w / 2, 214}, size.w * .44, alpha(mix(look.accent, white, .4), .7)))(scene);
    painted(plate(0, 0, size.w, 90), alpha(base, .35))(scene);
    constexpr double zoom = 1.36;
    placed(hero(look), {(size.w - heroes.w * zoom) / 2, 228 - heroes.h * zoom}, zoom)(scene);
    fade(scene, painted(tall.shape(1), white));
    innerShadow(scene, {0x02020c, .8}, {0, 0}, 6, 1.1);
    place(c, scene, 2);
    tall.frame(c, look.metal, 4);

    const auto [upper, lower] = halves(look.title);
    const Font font = fitted(lower, fitted(upper, look.face.at(30, .2), size.w - 24), size.w - 24);
    label(c, upper, font, {size.w / 2, lower.empty() ? 276. : 260}, titleInk(look));
    if (!lower.empty()) label(c, lower, font, {size.w / 2, 291}, titleInk(look));
}

}  // namespace art
