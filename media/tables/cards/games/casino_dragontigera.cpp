// A brush painting on rice paper: bamboo, two beasts, one red seal.
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_dragontigera {

namespace {

constexpr Colour paper = 0xece0c4, soot = 0x16141c, vermilion = 0xc22a1e;
constexpr Hue wetInk{0x5a5c6c, 0x282834, 0x101018};

// One stroke, pressed so wide at even distances along its way. The brush runs dry, and its hairs part.
Drawing brush(const Line& way, std::vector<double> widths, double dry = .35, Colour ink = soot) {
    const Shape hairs{[=](cairo_t* c) {
        const Line places = placesAlong(way, 1.5);
        const int bristles = int(std::ranges::max(widths) * 1.2) + 2, steps = int(places.size()) - 1;
        for (int hair = 0; hair < bristles; hair++) {
            const double aside = (hair + .5) / bristles - .5;
            bool down = false;
            for (int i = 0; i < steps; i++) {
                const double t = double(i) / steps, knot = t * double(widths.size() - 1);
                const double width = lerp(widths[std::size_t(knot)], widths[std::size_t(knot) + 1], knot - std::floor(knot));
                const Point here = places[std::size_t(i)];
                const Point at = polar(here, angleOf(here, places[std::size_t(i + 1)]) + pi / 2, aside * width);
                const bool wet = noise(i / 22., hair * 1.7, int(way[0].x)) > dry * (t + std::abs(aside));
                if (wet) (down ? cairo_line_to : cairo_move_to)(c, at.x, at.y);
                down = wet;
            }
        }
    }};
    return drawn(hairs, ink, 1.25);
}

Drawing dab(const Line& way, double width, Colour ink = soot) { return brush(way, {width * .6, width, width * .6, 0}, .15, ink); }

// Wet paper lets the ink run a little.
Drawing bleeding(Drawing strokes) {
    return [=](cairo_t* c) {
        Layer layer(c);
        strokes(layer);
        shadow(c, layer, alpha(soot, .3), {}, 2);
        layer.put(c);
    };
}

// A beast in ink on the bare paper; only its eye is red. On 210 x 210.
Drawing inked(void (*bust)(cairo_t*), Point eye) {
    const Drawing glance = all({painted(disc(eye, 5), alpha(vermilion, .8)), painted(disc(eye, 1.8), soot)});
    const Drawing ink = toned(bust, {{0, soot}, {.34, soot}, {.46, 0x4a4650}, {.58, 0xa89c88}, {.72, 0xe0d2b4}, {1, 0xfffaea}});
    return bleeding(placed(all({ink, glance}), {8, 6}));
}

Drawing inkDragon() { return inked(dragonBust, {121, 68}); }
Drawing inkTiger() { return placed(inked(tigerBust, {131, 68}), {210, 0}, -1, 1); }

void bamboo(cairo_t* c, Point foot, double lean, Colour ink, int seed) {
    Dice dice(seed);
    for (Point at = foot; at.y > 40;) {
        const Point joint = at + Point{lean, -58};
        brush({at, joint + Point{0, 4}}, {13, 9, 9, 13}, .45, ink)(c);
        dab({joint + Point{-9, 1}, joint + Point{0, 3}, joint + Point{10, 0}}, 3, ink)(c);
        const Point twig = joint + Point{dice.between(-34, 34), -10};
        dab({joint, twig}, 2, ink)(c);
        for (int i = 0; i < 4; i++) painted(leaf(twig, polar(twig, .3 + i * .75 + dice.between(-.2, .2), dice.between(30, 48)), 4.2, 2), ink)(c);
        at = joint;
    }
}

void seal(cairo_t* c, Point at, double size) {
    painted(plate(at.x - size * .3, at.y - size / 2, size * .6, size, 3), vermilion)(c);
    for (const auto& [sign, y] : {std::pair{"龍", -.23}, {"虎", .23}}) {
        const Font font{"Noto Serif CJK SC Bold", size * .42};
        painted(lettering(sign, font, centred(sign, font, at + Point{0, y * size})), paper)(c);
    }
}

void ragged(cairo_t* c, const Area& area, double corner, const Hue& hue, double rough) {
    Layer blot(c, area.grown(2));
    const Point middle = area.middle();
    perPixel(blot, [&](double x, double y) {
        const double dx = std::abs(x - middle.x) - area.w / 2 + corner, dy = std::abs(y - middle.y) - area.h / 2 + corner;
        const double inside = corner - std::hypot(std::max(dx, 0.), std::max(dy, 0.)) - std::min(std::max(dx, dy), 0.);
        const double depth = inside - rough * 2 * fractalNoise(x / 26, y / 5, 4, 7) + rough * .5;
        const Colour pool = mix(hue.body, hue.light, smooth(.4, .85, fractalNoise(x / 90, y / 34, 4, 2)) * .7);
        return alpha(mix(hue.deep, pool, smooth(0, rough * 3, depth)), smooth(-.6, .6, depth) * .97);
    });
    blot.put(c);
}

// A wash of wet ink, darker where it has dried at its edge.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) { ragged(c, area, corner, hue, std::min(7., area.h * .05)); }

void scene(Layer& stage) {
    perPixel(stage, [](double x, double y) {
        const double fibres = noise(x / 9, y / 1.1, 3) + noise(x / 1.1, y / 9, 4);
        return mix(paper, 0xb89c68, fractalNoise(x / 160, y / 160, 4, 1) * .2 + fibres * .05 + std::pow(std::abs(x - 480) / 480, 4) * .25);
    });
    ridge(stage, {.y = 190, .height = 90, .width = 110, .crest = alpha(soot, .13), .foot = alpha(soot, 0), .fade = 90, .roughness = .4, .seed = 6});
    ridge(stage, {.y = 280, .height = 60, .width = 150, .crest = alpha(soot, .2), .foot = alpha(soot, 0), .fade = 70, .roughness = .4, .seed = 2});
    bleeding([](cairo_t* c) {
        bamboo(c, {84, 350}, 3, 0x9a9888, 2);
        bamboo(c, {34, 350}, 5, soot, 5);
        bamboo(c, {905, 350}, 6, 0x9a9888, 8);
    })(stage);
    seal(stage, {856, 118}, 62);
}

// Both beasts on a round fan of paper.
void hero(Figure& figure) {
    figure.mark(oval({90, 66}, 88, 62), around({80, 50}, 100, {0xfff8e4, 0xe6d8b8}));
    figure.mark(clipped(oval({90, 66}, 86, 60), all({placed(inkDragon(), {-11, 10}, .5), placed(inkTiger(), {86, 10}, .5)})));
    figure.mark([](cairo_t* c) { seal(c, {90, 108}, 28); });
}

}  // namespace

GameLook tile() { return {"casino_dragontigera", "Ink-Brush Dragon Tiger", 0xc8a878, 0xc22a1e, metal::seaSilver, hero, typeface::brush,
                          "水墨龙虎", "Rồng Hổ Thủy Mặc", {}, "เสือมังกร พู่กันจีน"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), 0x8a8478, 0x484048, 0xf04a30),
            .back = {0xe0503c, vermilion, 0x6c120c}, .ground = wetInk,
            .sides = {{0xf06a48, vermilion, 0x6c120c}, {0xf0b050, 0xc07818, 0x6c3c08}}, .tie = {0x78b878, 0x347848, 0x163c24},
            .scene = scene, .surface = surface,
            .emblems = {{"dragon", inkDragon()}, {"tiger", inkTiger()}}};
}

}  // namespace art::casino_dragontigera
