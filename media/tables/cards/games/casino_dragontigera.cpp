// An ink painting on rice paper: bamboo, dragon and tiger, and one red seal.
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/GreatEye.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_dragontigera {

namespace {

constexpr Colour paper = 0xece0c4, soot = 0x16141c, vermilion = 0xc22a1e;
constexpr Hue wetInk{0xfff8e4, 0xe6d8b8, 0xa89468};
constexpr Hue dragonsRed{0xf06a48, vermilion, 0x6c120c}, tigersGold{0xf0b050, 0xc07818, 0x6c3c08}, tiesGreen{0x78b878, 0x347848, 0x163c24};

// One stroke of a brush. `widths` are its widths at even distances along the path. The brush runs dry, which leaves
// gaps in the stroke.
Drawing brush(const Line& path, std::vector<double> widths, double dry = .35, Colour ink = soot) {
    // The stroke consists of thin parallel lines, one for each bristle, which keep their relative
    // place across the path while the width changes. `widths` needs at least two entries; a path
    // that yields fewer than two places leaves no mark.
    const Shape hairs{[=](cairo_t* c) {
        const Line places = placesAlong(path, 1.5);
        // There are enough bristles to close the stroke at its widest: a width of 19 gives 24 of
        // them, about .8 apart, and each line is 1.25 thick.
        const int bristles = int(std::ranges::max(widths) * 1.2) + 2, steps = int(places.size()) - 1;
        for (int hair = 0; hair < bristles; hair++) {
            const double aside = (hair + .5) / bristles - .5;
            bool down = false;
            for (int i = 0; i < steps; i++) {
                // `t` stays below 1, so the entry after `knot` always exists. For the widths 2,
                // 15, 19, 1 the middle of the path gives 1.5, and the width there is 17.
                const double t = double(i) / steps, knot = t * double(widths.size() - 1);
                const double width = lerp(widths[std::size_t(knot)], widths[std::size_t(knot) + 1], knot - std::floor(knot));
                const Point here = places[std::size_t(i)];
                const Point at = polar(here, angleOf(here, places[std::size_t(i + 1)]) + pi / 2, aside * width);
                // The limit rises along the path and towards the sides. With a dryness of .35 it
                // is 0 at the start's centre and nearly .53 at the end's edge, so gaps gather
                // there. The path's first x selects the noise, so strokes that start elsewhere
                // break up differently.
                const bool wet = noise(i / 22., hair * 1.7, int(path[0].x)) > dry * (t + std::abs(aside));
                // After a gap the line has to start anew with a move; drawing on from the last wet
                // place would close the gap.
                if (wet) (down ? cairo_line_to : cairo_move_to)(c, at.x, at.y);
                down = wet;
            }
        }
    }};
    return drawn(hairs, ink, 1.25);
}

// The touch is widest a third of the way along and ends in a point. Its low dryness keeps such
// small marks nearly solid.
Drawing dab(const Line& path, double width, Colour ink = soot) { return brush(path, {width * .6, width, width * .6, 0}, .15, ink); }

// Blurs the ink slightly, as on wet paper.
Drawing bleeding(Drawing strokes) {
    return [=](cairo_t* c) {
        // All strokes are collected first, so they bleed as one body of ink and no stroke blurs
        // over its neighbour.
        Layer layer(c);
        strokes(layer);
        shadow(c, layer, alpha(soot, .3), {}, 2);
        layer.put(c);
    };
}

// A beast in ink on bare paper, on 210 x 210 units. Only its eye is red.
Drawing inked(Drawing bust, Point eye, Luck luck = Luck::calm) {
    // The eye is given in the bust's own coordinates and shifted together with it. It is added
    // after the toning, which would otherwise turn the red into ink. A beast that lost has only a
    // dark stroke, 16 wide, for a closed eye.
    const Drawing glance = luck == Luck::sorry ? painted(strand({eye - Point{8, 0}, eye + Point{8, 3}}, 2, 4), soot)
                                               : all({painted(disc(eye, luck == Luck::glad ? 6.4 : 5), vermilion), painted(disc(eye, 1.8), soot)});
    const double dark = luck == Luck::sorry ? .62 : 1;  // not too dark after a loss, so that the face stays visible
    // The steps crowd between .42 and .6, so most shades become either solid ink or bare paper.
    // After a loss the limits shrink to about .26 and .37, which turns more of the face into
    // paper.
    const Drawing ink = toned(bust, {{0, soot}, {.42 * dark, soot}, {.47 * dark, 0x3c3840}, {.53 * dark, 0x9c9080}, {.6 * dark, 0xe4d8bc}, {1, 0xfffcf0}});
    return bleeding(placed(all({ink, glance}), {8, 6}));
}

// A splash of ink. A dragon that wins spits it, and a beast that loses is stained with it.
Drawing splash(Point at, double size, Colour ink) {
    return [=](cairo_t* c) {
        // The fixed seed gives each splash the same form; only place, size and ink differ.
        SeededRandom chance(4);
        std::vector<Shape> drops{disc(at, size * .5)};
        for (int i = 0; i < 26; i++) {
            const double angle = chance.between(0, 2 * pi), reach = size * chance.between(.5, 1.5);
            drops.push_back(strand({at, polar(at, angle, reach)}, size * .3, 1));
            drops.push_back(disc(polar(at, angle, reach * 1.1), size * chance.between(.03, .12)));
        }
        // The drops are painted as one shape, so translucent ink doesn't darken where they
        // overlap.
        painted(together(drops), ink)(c);
    };
}

// Rough strokes at the end of the neck.
void lastStrokes(cairo_t* c, Luck luck) {
    const Colour ink = luck == Luck::sorry ? Colour(0x8a8478) : soot;
    brush({"4,180 44,194 96,198 170,184"}, {2, 15, 19, 1}, .5, ink)(c);
    brush({"26,200 70,205 120,203 150,196"}, {1, 8, 7, 1}, .7, ink)(c);
}

void inkDragon(cairo_t* c, Luck luck) {
    // The hair comes before the bust, whose pale paper then covers the roots of the strokes.
    for (const char* hair : {"70,92 40,70 18,64 2,40", "66,104 34,96 14,104 -2,92", "70,118 40,124 22,140 2,138", "84,70 62,44 48,38 40,14"})
        brush(hair, {3, 13, 8, 1}, .5, luck == Luck::sorry ? Colour(0x8a8478) : soot)(c);
    // Head and eye get the same luck, so that the eye is placed for the pose that is drawn.
    inked(dragonIn(luck), onBeast(luck, {121, 68}), luck)(c);
    lastStrokes(c, luck);
    if (luck == Luck::glad) splash({184, 118}, 22, soot)(c);
    if (luck == Luck::sorry) splash({176, 112}, 13, {0x16141c, .9})(c);
}

void inkTiger(cairo_t* c, Luck luck) {
    // Everything inside is drawn facing right and mirrored as a whole. The stain at x = 176
    // therefore ends up at 210 - 176 = 34.
    placed([=](cairo_t* c) {
        for (const char* hair : {"60,60 36,44 20,48 4,34", "56,90 30,84 12,92 -2,84", "56,120 28,124 12,138 -2,136"})
            brush(hair, {4, 14, 9, 1}, .6, luck == Luck::sorry ? Colour(0x8a8478) : soot)(c);
        inked(tigerIn(luck), onBeast(luck, {131, 68}), luck)(c);
        lastStrokes(c, luck);
        if (luck == Luck::sorry) splash({176, 112}, 13, {0x16141c, .9})(c);
    }, {210, 0}, -1, 1)(c);
}

void bamboo(cairo_t* c, Point foot, double lean, Colour ink, int seed) {
    SeededRandom random(seed);
    // Each turn climbs 58 until the height is 40 or less. A foot at 350 gives six segments and a
    // top at 2, shifted sideways by six times `lean`.
    for (Point at = foot; at.y > 40;) {
        const Point joint = at + Point{lean, -58};
        // The segment stops 4 short of the joint, and the dab across it fills the gap. The stroke
        // is thickest at both ends, where the knots are.
        brush({at, joint + Point{0, 4}}, {13, 9, 9, 13}, .45, ink)(c);
        dab({joint + Point{-9, 1}, joint + Point{0, 3}, joint + Point{10, 0}}, 3, ink)(c);
        const Point twig = joint + Point{random.between(-34, 34), -10};
        dab({joint, twig}, 2, ink)(c);
        // The angles lie between .1 and 2.75, inside half a turn, so the leaves hang down and
        // never point up.
        for (int i = 0; i < 4; i++) painted(leaf(twig, polar(twig, .3 + i * .75 + random.between(-.2, .2), random.between(30, 48)), 4.2, 2), ink)(c);
        at = joint;
    }
}

void seal(cairo_t* c, Point at, double size) {
    painted(plate(at.x - size * .3, at.y - size / 2, size * .6, size, 3), vermilion)(c);
    // The signs stand .46 of the size apart and are .42 high, which leaves a narrow space between
    // them.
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
        // This is the distance to the rounded edge, positive within. In the middle of a field of
        // 200 by 100 with corners of 12 it is 12 - 0 + 38 = 50, half the height.
        const double inside = corner - std::hypot(std::max(dx, 0.), std::max(dy, 0.)) - std::min(std::max(dx, dy), 0.);
        // Noise moves the edge in and out. At .25 it stays in place, lower values push it
        // outwards, and higher ones eat into the field.
        const double depth = inside - rough * 2 * fractalNoise(x / 26, y / 5, 4, 7) + rough * .5;
        const Colour pool = mix(hue.body, hue.light, smooth(.4, .85, fractalNoise(x / 90, y / 34, 4, 2)) * .7);
        // The ink is darkest at the edge and reaches its inner colour at a depth of three times
        // `rough`. The alpha rises within 1.2 units, which keeps the torn edge smooth.
        return alpha(mix(hue.deep, pool, smooth(0, rough * 3, depth)), smooth(-.6, .6, depth) * .97);
    });
    blot.put(c);
}

// A field: a wash of ink with a darker edge.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) { ragged(c, area, corner, hue, std::min(7., area.h * .05)); }

// A waterfall between cliffs, and a person on a bridge.
void waterfall(cairo_t* c) {
    const auto cliff = [&](const Line& edge, Colour ink) { brush(edge, {6, 26, 34, 22, 4}, .55, ink)(c); };
    cliff({"196,86 206,140 190,190 204,250"}, 0xb0a68e);
    cliff({"252,80 246,130 262,180 250,240"}, 0xa89e88);
    for (int i = 0; i < 9; i++) brush({{214. + i * 3.6, 92}, {212. + i * 4, 170}, {210. + i * 4.6, 250}}, {1, 2, 1.4, 2, 0}, .5, {0x5c5850, .6})(c);
    dab({"176,232 212,214 250,214 284,232"}, 5, 0x4a443c)(c);
    // The posts start lower the farther they are from x = 230, by .3 for each unit, and so follow
    // the arch of the bridge.
    for (const double x : {190., 212., 234., 256., 274.}) dab({{x, 214 + std::abs(x - 230) * .3}, {x, 222 + std::abs(x - 230) * .3}}, 1.6, 0x4a443c)(c);
    dab({"228,213 229,204 228,199"}, 5, soot)(c);
    painted(leaf({221, 199}, {236, 199}, 3), soot)(c);
}

// The rail: a pool of dried black ink.
void inkWash(Layer& plank) {
    // The power keeps the pool dark: noise of .5 gives only about .22 of the pale tone, so just
    // the peaks stand out.
    perPixel(plank, [](double x, double y) { return mix(0x14121a, 0x5c5650, std::pow(fractalNoise(x / 120, y / 26, 5, 3), 2.2)); });
}

void scene(Layer& stage) {
    perPixel(stage, [](double x, double y) {
        // One noise is stretched sideways and the other upwards, so the fibres cross. The last
        // term below ages the paper at its sides: it adds .25 at the border but less than .02
        // halfway to the middle.
        const double fibres = noise(x / 9, y / 1.1, 3) + noise(x / 1.1, y / 9, 4);
        return mix(paper, 0xb89c68, fractalNoise(x / 160, y / 160, 4, 1) * .2 + fibres * .05 + std::pow(std::abs(x - 480) / 480, 4) * .25);
    });
    const Point sun{480, 150};
    painted(disc(sun, 62), around(sun, 62, {{0, {0xd8402c, .95}}, {.8, {0xc22a1e, .9}}, {1, {0xc22a1e, .6}}}))(stage);
    ridge(stage, {.y = 150, .height = 110, .width = 90, .crest = alpha(soot, .2), .foot = alpha(soot, 0), .fade = 110, .roughness = .4, .seed = 6});
    ridge(stage, {.y = 270, .height = 70, .width = 150, .crest = alpha(soot, .34), .foot = alpha(soot, 0), .fade = 70, .roughness = .4, .seed = 2});
    // Waterfall, beasts and bamboo share one bleeding layer, and their order is from far to near.
    // The mist follows in the paper's colour, so it seems to leave their lower parts unpainted.
    bleeding([](cairo_t* c) {
        waterfall(c);
        // The dragon's body is one long stroke, partly hidden by clouds. The tiger's body has dry strokes.
        brush({"-20,150 60,96 130,150 190,260 280,282 350,236"}, {30, 54, 40, 12, 46, 34}, .62)(c);
        // The scales are arcs in the paper's colour, as if left free by the brush, so they must
        // follow the body's stroke.
        for (const Point scale : placesAlong("20,116 66,112 110,140 144,186", 12)) drawn(arc(scale, 7, .2, 2.6), alpha(paper, .8), 1.4)(c);
        for (const char* spine : {"40,92 34,74 20,62", "84,96 92,76 88,58", "124,122 142,106 146,88"}) dab(spine, 9)(c);
        // A dryness of .85 breaks this stroke up far more than the dragon's .62, and the gaps look
        // like fur.
        brush({"600,232 680,196 770,216 836,290"}, {10, 36, 30, 8}, .85, 0x6a645c)(c);
        for (const char* stripe : {"664,190 676,222 668,250", "704,186 718,222 708,254", "744,194 756,226 748,258", "782,210 792,238 784,264"}) dab(stripe,
            12)(c);
        brush({"826,272 874,262 888,222 862,196"}, {10, 13, 9, 13}, .5)(c);
        bamboo(c, {62, 350}, 3, 0x8a8878, 2);
        bamboo(c, {22, 350}, 5, soot, 5);
        bamboo(c, {934, 350}, -3, 0x55524a, 8);
    })(stage);
    mist(stage, 236, 330, paper, .8);
    seal(stage, {880, 124}, 52);
}

// An eye between scales or stripes of ink. Only the iris and the wash around it have colour.
void inkEye(cairo_t* c, Point at, double half, bool dragon) {
    const Colour own = (dragon ? dragonsRed : tigersGold).body;
    // A round wash of radius 1 is stretched to the eye's shape, gradient included. For a half
    // width of 70 it measures 105 by 66.5 from the middle.
    placed(painted(disc({}, 1), around({}, 1, {{0, alpha(own, .8)}, {.6, alpha(own, .4)}, {1, alpha(own, 0)}})), at, half * 1.5, half * .95)(c);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            const double angle = (dragon ? -.62 : -.5) + i * .4, from = half * 1.06;
            // The roots lie just outside the eye, while the tips share one distance of 1.62 half
            // widths, so the strokes fan out to a common line.
            const Point root = at + Point{side * std::cos(angle) * from, std::sin(angle) * from * .8},
                tip = at + Point{side * half * 1.62, std::sin(angle) * half * 1.1};
            // The dragon's strokes are bent upwards in the middle like the edges of scales; the
            // tiger's stay straight as stripes.
            brush({root, between(root, tip, .5) - Point{0, dragon ? half * .1 : 0}, tip}, {1, half * .22, half * .1, 1}, .3)(c);
        }
    // The eye comes last and covers whatever of the strokes reaches into it.
    greatEye(c, at, half, dragon ? Tones{0xffe8a0, 0xf0603c, 0xb81c14, 0x4c0804} : Tones{0xfffbc0, 0xf8c030, 0xc87410, 0x4c2404}, dragon, 0x5c564e);
}

void eyes(cairo_t* c, std::string_view bet, Size size) {
    const Point middle{size.w / 2, size.h / 2 + 18};
    // Any name but "tie" and "dragon" gets the tiger's eye.
    if (bet != "tie") return inkEye(c, middle, 70, bet == "dragon");
    // At a half width of 37 the strokes reach about 60 from each eye. The eyes stand 58 from the
    // middle, so their strokes just meet there.
    inkEye(c, middle - Point{58, 0}, 37, true);
    inkEye(c, middle + Point{58, 0}, 37, false);
}

// The tile's picture: dragon and tiger on a round paper fan.
void hero(Figure& figure) {
    figure.mark(oval({90, 56}, 80, 48), around({80, 40}, 100, {0xfff8e4, 0xe6d8b8}));
    // The clip is 2 smaller than the fan on each side, which leaves a rim of bare paper. At .42 a
    // beast of 210 is about 88 wide, so the two fit side by side.
    figure.mark(clipped(oval({90, 56}, 78, 46), all({placed([](cairo_t* c) { inkDragon(c, Luck::calm); }, {2, 6}, .42),
        placed([](cairo_t* c) { inkTiger(c, Luck::calm); }, {90, 6}, .42)})));
}

// The light on a winner's field: sun through mist.
void winnersLight(cairo_t* c, Size size) { fallingLight(c, size, {0xfff4c8, .95}, {0xffa050, .45}, 14); }

}  // namespace

TileLook tile() { return {"casino_dragontigera", "Ink-Brush Dragon Tiger", 0xc8a878, 0xc22a1e, metal::seaSilver, hero, typeface::myth,
                          "水墨龙虎", "Rồng Hổ Thủy Mặc", {}, "เสือมังกร พู่กันจีน"}; }

CardLook look() {
    // The sides are listed dragon first, like the onlookers, so each beast stands by its own
    // colour.
    return {.table = tableLookOf(tile(), inkWash, 0x8a8478, 0x484048, 0xf04a30),
            .back = {0xe0503c, vermilion, 0x6c120c}, .ground = wetInk,
            .sides = {dragonsRed, tigersGold}, .tie = tiesGreen,
            .scene = scene, .surface = surface,
            .onlookers = {{"dragon", inkDragon}, {"tiger", inkTiger}}, .beam = winnersLight, .blazon = eyes};
}

}  // namespace art::casino_dragontigera
