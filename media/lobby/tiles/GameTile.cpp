#include "media/lobby/tiles/GameTile.h"

#include "media/lobby/tiles/Board.h"
#include "media/paint/Text.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

constexpr double lowered = 9;  // how far the board is lowered, so that its hero looks out over the frame
const Board board{.size = {180, 180 - lowered}, .edge = 4, .corner = 17, .heart = {90, 54}};
const Size heroes{180, 130};  // the field that heroes are drawn on

// How large a tile shows its hero and title, and where.
struct Layout {
    double zoom, heart, title, largest;
    bool heaped = false;  // whether gold lies at the tile's foot
};
constexpr Layout withMeter{.9, 54, 126.5, 26, true}, whole{1.04, 66, 153, 28};

Drawing raysOn(const Board& on, const TileLook& look, double reach) {
    const Colour base = look.base;
    const Colour bright =
        saturated(mix(base, look.accent, .25) * 1.7, 1.35);  // near the base's hue: the accent alone would be grey
    return on.ground({{0, mix(base, bright, .6) * 1.2}, {.55, base * 1.2}, {1, base * .42}},
                     {.ray = alpha(bright, .5), .light = alpha(mix(mix(bright, look.accent, .45), white, .25), .95), .reach = reach});
}

void ground(cairo_t* c, const TileLook& look, const Layout& layout) {
    Layer layer(c, {0, 0, board.size.w, board.size.h});
    Board lit = board;
    lit.heart.y = layout.heart;
    raysOn(lit, look, 92)(layer);
    innerShadow(layer, {0x02020c, .8}, {0, 0}, 6, 1.1);
    place(c, layer, 2);
}

// Gold at the bottom of a tile. All tall tiles have it, and so have games with a jackpot, since a lobby may show the
// jackpot's meter in front of it.
void heap(cairo_t* c) {
    SeededRandom random(3);
    for (const double row : {0., 1., 2.})
        for (double x = 4 + row * 5; x < 180; x += 15) {
            const double rise = 7 * std::cos((x - 90) / 70);
            const CoinPose lying{random.between(.75, 1.2), pi / 2 + random.between(-.5, .5), random.between(0, 3)};
            starCoin(c, {x + random.between(-3, 3), 148 + row * 9 - rise + random.between(-1.5, 1.5)}, 10.5, lying);
        }
    glowSpot(c, {90, 142}, 56, {0xffd860, .3});
}

// Splits a title at the blank that is nearest to the middle.
std::pair<std::string, std::string> halves(const std::string& text) {
    std::size_t best = text.npos;
    for (std::size_t i = text.find(' '); i != text.npos; i = text.find(' ', i + 1)) {
        const auto off = [&](std::size_t at) { return std::abs(double(at) - text.size() / 2.); };
        if (best == text.npos || off(i) < off(best)) best = i;
    }
    return best == text.npos ? std::pair{text, std::string()} : std::pair{text.substr(0, best), text.substr(best + 1)};
}

Ink titleInk(const TileLook& look) {
    return {.fill = {{0, white}, {.45, 0xfffbe8}, {1, mix(look.accent, 0xffe69a, .8)}},
            .line = Colour(look.base) * .12,
            .lineWidth = 1.8,
            .shade = {0, .6},
            .drop = 1.6};
}

struct TitleLine {
    std::string text;
    Font font;
    double foot, breadth;  // the line's foot, and the share of its natural width to which it is squeezed
};

// A title that is too long is first squeezed a little, and then set in two lines or in smaller letters.
std::vector<TitleLine> titleLines(const TileLook& look, const Layout& layout) {
    constexpr double room = 149, least = .8, smallest = 25;
    const auto breadth = [](const std::string& text, const Font& font) { return std::min(1., room / widthOf(text, font)); };
    const Font font = look.face.at(layout.largest, .2), one = fitted(look.title, font, room / least);
    if (one.size >= smallest || look.title.find(' ') == look.title.npos) return {{look.title, one, layout.title, breadth(look.title, one)}};
    const auto [upper, lower] = halves(look.title);
    const std::string& longer = widthOf(upper, font) > widthOf(lower, font) ? upper : lower;
    const Font smaller = fitted(longer, look.face.at(layout.largest - 2, .2), room / least);
    // Thai letters can have two marks on top of each other.
    const Area above = inkOf(upper, smaller), below = inkOf(lower, smaller);
    const double apart = std::max(smaller.size * .9, above.y + above.h - below.y + 1.5), narrow = breadth(longer, smaller);
    return {{upper, smaller, layout.title - apart, narrow}, {lower, smaller, layout.title, narrow}};
}

// A tile's title, on a dark background, so that it stands out on any colour.
void title(cairo_t* c, const TileLook& look, const Layout& layout) {
    const std::vector<TitleLine> lines = titleLines(look, layout);
    const Colour foot = Colour(look.base) * .17;
    const double top = lines[0].foot + inkOf(lines[0].text, lines[0].font).y - lowered;
    placed(clipped(board.shape(5), painted(plate(0, top - 12, 180, 192 - top), down(top - 12, top + 12, {{0, alpha(foot, 0)}, {.6, alpha(foot, .62)}, {1, alpha(foot, .86)}}))),
           {0, lowered})(c);
    if (layout.heaped) placed(clipped(board.shape(5), heap), {0, lowered})(c);
    const Ink ink = titleInk(look);
    for (const TitleLine& line : lines) {
        const double half = widthOf(line.text, line.font) / 2 + 6;
        // Letters are squeezed together with the space between them.
        Layer natural({-half, -2 * line.font.size, 2 * half, 3 * line.font.size}, 2 * scaleOf(c));
        label(natural, line.text, line.font, {}, ink);
        // Makes thin strokes thicker.
        if (look.face.swell > 4) label(natural, line.text, line.font, {.8, 0}, {.fill = ink.fill, .shade = {0, 0}});
        placed([&](cairo_t* c) { natural.put(c); }, {90, line.foot}, line.breadth, 1)(c);
    }
}

Drawing hero(const TileLook& look) {
    return [&look](cairo_t* c) {
        Figure p(c, Area{0, -6, heroes.w, heroes.h + 6});  // room for ears that stick out above
        look.hero(p);
        p.outline(alpha(Colour(look.base) * .15, .95));
        place(c, p.canvas, 3);
    };
}

bool fills(const Layer& layer, Point at) {
    const Point corner = layer.unitsAt(0, 0);
    return layer.row(int((at.y - corner.y) * layer.scale()))[int((at.x - corner.x) * layer.scale())] >> 24 > 128;
}

}  // namespace

void gameTitle(cairo_t* c, const TileLook& look, Size size) {
    const Font font = fitted(look.title, look.face.at(58, 1), {size.w - 24, size.h - 22});
    label(c, look.title, font, centred(look.title, font, {size.w / 2, size.h / 2}),
          {.fill = {{0, white}, {.45, mix(look.accent, white, .55)}, {1, mix(look.accent, white, .15)}},
           .line = Colour(look.base) * .2,
           .lineWidth = 3.6,
           .drop = 3,
           .glow = {look.accent, .5},
           .glowRadius = 4});
}

void gameTile(cairo_t* c, const TileLook& look, bool paysJackpot, Size size) {
    const Layout& layout = paysJackpot ? withMeter : whole;
    fit(c, {180, 180}, size, [&](cairo_t* c) {
        const auto onBoard = [&](const Drawing& drawing) { placed(drawing, {0, lowered})(c); };
        onBoard([&](cairo_t* c) {
            ground(c, look, layout);
            board.frame(c, look.metal, 5);
        });
        Layer standing(c, {0, 0, 180, 180});
        placed(hero(look), {90 - heroes.w * layout.zoom / 2, 6}, layout.zoom)(standing);
        // A figure's head may reach over the frame. A figure that also fills the tile's corners is seen through the
        // frame, as through a window.
        const Shape inside = moved(board.shape(5), {0, lowered});
        const bool window = fills(standing, {18, 16}) || fills(standing, {162, 16});
        const bool wide = std::ranges::any_of(Line{"6,30 174,30 174,46"}, [&](Point at) { return fills(standing, at); });
        const double aside = wide ? 28 : 4;  // keeps the hero's sides behind the frame's sides
        clipped(window ? inside : together({plate(aside, -10, 180 - 2 * aside, 60), inside}), [&](cairo_t* c) { standing.put(c); })(c);
        title(c, look, layout);
    });
}

void bigGameTile(cairo_t* c, const TileLook& look, Size size) {
    const Board tall{.size = size, .edge = 4, .corner = 17, .heart = {size.w / 2, 126}};
    const Colour base = look.base;
    Layer scene(c, {0, 0, size.w, size.h});
    raysOn(tall, look, 130)(scene);
    motes(scene, 26, {0, 0}, {size.w, 200}, {white, look.accent}, 4);
    ridge(scene, {.y = 196, .height = 44, .width = 70, .crest = base * 1.1, .foot = base * .6, .seed = 3});
    ridge(scene, {.y = 226, .height = 26, .width = 50, .crest = base * .7, .foot = base * .3, .fade = 90, .seed = 8});
    // The figure stands in light of the game's accent colour.
    const Colour spot = mix(look.accent, white, .4);
    placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, alpha(spot, .7))), {size.w / 2, 214}, size.w * .5, 26)(scene);
    painted(plate(0, 0, size.w, 90), down(0, 90, {{0, alpha(base, .5)}, {1, alpha(base, 0)}}))(scene);
    constexpr double zoom = 1.36, foot = 228;
    Layer standing = scene.blank();
    placed(hero(look), {(size.w - heroes.w * zoom) / 2, foot - heroes.h * zoom}, zoom)(standing);
    // Some figures are cut off at the bottom of their picture. They fade out there.
    fade(standing, painted(plate(0, 0, size.w, size.h), down(foot - 28, foot, {{0, white}, {1, alpha(white, 0)}})));
    standing.put(scene);
    placed(heap, {size.w / 2 - 90, size.h - 174}, 1)(scene);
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
