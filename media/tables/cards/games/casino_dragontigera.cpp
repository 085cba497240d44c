// A brush painting on rice paper: bamboo, two beasts, one red seal.
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_dragontigera {

namespace {

constexpr Colour paper = 0xece0c4, soot = 0x16141c, vermilion = 0xc22a1e;
constexpr Hue wetInk{0xfff8e4, 0xe6d8b8, 0xa89468};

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
Drawing inked(Drawing bust, Point eye, Luck luck, bool tiger = false) {
    const Drawing glance = luck == Luck::sorry ? painted(strand({eye - Point{8, 0}, eye + Point{8, 3}}, 2, 4), soot)
                                               : all({painted(disc(eye, luck == Luck::glad ? 6.4 : 5), vermilion), painted(disc(eye, 1.8), soot)});
    const double dark = luck == Luck::sorry ? .62 : 1;  // in the shade it would lose its face
    const Drawing ears = tiger ? painted(together({oval(onBeast(luck, {72, 46}), 8, 11, -.4), oval(onBeast(luck, {102, 34}), 7, 10, -.4)}),
        0x5c564e) : Drawing([](cairo_t*) {});
    const Drawing ink = toned(bust, {{0, soot}, {.42 * dark, soot}, {.47 * dark, 0x3c3840}, {.53 * dark, 0x9c9080}, {.6 * dark, 0xe4d8bc}, {1, 0xfffcf0}});
    return bleeding(placed(all({ink, ears, glance}), {4, 2}, 1.04));
}

// The winner leaves a splash on the other.
Drawing splash(Point at, double size, Colour ink) {
    return [=](cairo_t* c) {
        Dice chance(4);
        std::vector<Shape> drops{disc(at, size * .5)};
        for (int i = 0; i < 26; i++) {
            const double angle = chance.between(0, 2 * pi), reach = size * chance.between(.5, 1.5);
            drops.push_back(strand({at, polar(at, angle, reach)}, size * .3, 1));
            drops.push_back(disc(polar(at, angle, reach * 1.1), size * chance.between(.03, .12)));
        }
        painted(together(drops), ink)(c);
    };
}

void inkDragon(cairo_t* c, Luck luck) {
    for (const char* hair : {"70,92 40,70 18,64 2,40", "66,104 34,96 14,104 -2,92", "70,118 40,124 22,140 2,138", "84,70 62,44 48,38 40,14"})
        brush(hair, {3, 13, 8, 1}, .5, luck == Luck::sorry ? Colour(0x8a8478) : soot)(c);
    inked(dragonIn(luck), onBeast(luck, {121, 68}), luck)(c);
    if (luck == Luck::glad) splash({184, 118}, 22, soot)(c);
    if (luck == Luck::sorry) splash({176, 112}, 13, {0x16141c, .9})(c);
}

void inkTiger(cairo_t* c, Luck luck) {
    placed([=](cairo_t* c) {
        for (const char* hair : {"60,60 36,44 20,48 4,34", "56,90 30,84 12,92 -2,84", "56,120 28,124 12,138 -2,136"})
            brush(hair, {4, 14, 9, 1}, .6, luck == Luck::sorry ? Colour(0x8a8478) : soot)(c);
        inked(tigerIn(luck), onBeast(luck, {131, 68}), luck, true)(c);
        if (luck == Luck::sorry) splash({176, 112}, 13, {0x16141c, .9})(c);
    }, {210, 0}, -1, 1)(c);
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
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    if (area.h > 100 && hue.body.r > .8) return painted(plate(area, corner), {0x6a4c28, .07})(c);  // strokes lie on the bare sheet
    ragged(c, area, corner, hue, std::min(7., area.h * .05));
}

// Black ink that has pooled and dried.
void inkWash(Layer& plank) {
    perPixel(plank, [](double x, double y) { return mix(0x14121a, 0x5c5650, std::pow(fractalNoise(x / 120, y / 26, 5, 3), 2.2)); });
}

// One round stroke, again and again towards its middle; the brush runs dry.
void brushedSun(Layer& stage, Point sun, double radius) {
    Layer ink = stage.blank();
    perPixel(ink, [=](double x, double y) {
        const double far = std::hypot(x - sun.x, y - sun.y) + 5 * (fractalNoise(x / 30, y / 30, 3, 8) - .5);
        if (far > radius) return Colour(0, 0, 0, 0);
        const double way = std::fmod(std::atan2(y - sun.y, x - sun.x) + 3 * pi, 2 * pi) / (2 * pi);
        const double bristle = noise(far / 2.1, way * 7, 4) * .7 + noise(far / 7, way * 11, 9) * .5;
        const double dry = way * way * .78 + (far > radius - 9 ? .12 : 0);
        return alpha(mix(0xd8301c, 0xa81410, fractalNoise(x / 60, y / 60, 3, 2)), .96 * smooth(dry - .12, dry + .1, bristle));
    });
    ink.put(stage);
}

void scene(Layer& stage) {
    perPixel(stage, [](double x, double y) {
        const double fibres = noise(x / 9, y / 1.1, 3) + noise(x / 1.1, y / 9, 4);
        return mix(paper, 0xb89c68, fractalNoise(x / 160, y / 160, 4, 1) * .16 + fibres * .05 + std::pow(std::abs(x - 480) / 480, 4) * .2);
    });
    brushedSun(stage, {480, 236}, 165);
    seal(stage, {905, 126}, 52);
}

// A broad stroke in each side's colour, its ends dry.
void stroke(cairo_t* c, std::string_view bet, Size size) {
    const Colour ink = bet == "dragon" ? Colour(0xb8180c) : bet == "tiger" ? Colour(0xb86c0c) : Colour(0x1c6438);
    Layer wash(c);
    perPixel(wash, [=](double x, double y) {
        const double bent = y - 8 * std::sin(x / 90) - size.h * .5, half = size.h * .47 + 3 * fractalNoise(x / 12, 1, 3, 5);
        if (std::abs(bent) > half) return Colour(0, 0, 0, 0);
        const double bristle = noise(x / 70, bent / 2.2, 3) * .75 + noise(x / 30, bent / 6, 6) * .35;
        const double end = std::max(1 - x / 26, (x - size.w * .7) / (size.w * .3)), dry = std::max(0., end) * .95 + std::pow(std::abs(bent) / half, 8) * .5;
        return alpha(mix(ink, ink * .62, fractalNoise(x / 50, y / 18, 4, 2)), smooth(dry - .1, dry + .1, bristle + .06));
    });
    wash.put(c);
}

// Both beasts on a round fan of paper.
void hero(Figure& figure) {
    figure.mark(oval({90, 66}, 88, 62), around({80, 50}, 100, {0xfff8e4, 0xe6d8b8}));
    figure.mark(clipped(oval({90, 66}, 86, 60), all({placed([](cairo_t* c) { inkDragon(c, Luck::calm); }, {-11, 10}, .5),
        placed([](cairo_t* c) { inkTiger(c, Luck::calm); }, {86, 10}, .5)})));
    figure.mark([](cairo_t* c) { seal(c, {90, 108}, 28); });
}

// The sun pours into the winning stroke.
void winnersLight(cairo_t* c, Size size) {
    Layer wash(c);
    perPixel(wash, [=](double x, double y) {
        const double far = y / size.h, half = lerp(14, size.w * .3, far * far), aside = (x - size.w / 2 - 6 * std::sin(y / 40)) / half;
        if (std::abs(aside) > 1) return Colour(0, 0, 0, 0);
        const double bristle = noise(aside * 16, y / 90, 4) * .75 + noise(aside * 40, y / 60, 8) * .35;
        return alpha(mix(0xe0341c, 0xa81410, fractalNoise(x / 50, y / 50, 3, 2)), smooth(far * .5 - .1, far * .5 + .12, bristle));
    });
    wash.put(c);
}

}  // namespace

GameLook tile() { return {"casino_dragontigera", "Ink-Brush Dragon Tiger", 0xc8a878, 0xc22a1e, metal::seaSilver, hero, typeface::brush,
                          "水墨龙虎", "Rồng Hổ Thủy Mặc", {}, "เสือมังกร พู่กันจีน"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), [](Layer& plank) { inkWash(plank); }, 0x8a8478, 0x484048, 0xf04a30),
            .back = {0xe0503c, vermilion, 0x6c120c}, .ground = wetInk,
            .sides = {{0xf06a48, vermilion, 0x6c120c}, {0xf0b050, 0xc07818, 0x6c3c08}}, .tie = {0x78b878, 0x347848, 0x163c24},
            .scene = scene, .surface = surface,
            .onlookers = {{"dragon", inkDragon}, {"tiger", inkTiger}}, .beam = winnersLight, .blazon = stroke};
}

}  // namespace art::casino_dragontigera
