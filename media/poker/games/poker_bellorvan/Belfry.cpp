// One gigantic bell in the dusk: the pay table is engraved in it, and the cards stand before its lip.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"
#include "media/poker/PokerArt.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/Props.h"

namespace art::poker_bellorvan {

namespace {

constexpr Hue ribbonRed{0xd8482c, 0x9c2014, 0x4c0c08};
constexpr Colour candle = 0xffdc90, soot = 0x1e0c04;

// ---------------------------------------------------------------- bells

void bell(Figure& figure, const Tones& metal) {  // 100 x 110
    const Matter cast = matter::cast(metal);
    figure.add(cast, ring({50, 12}, 10, 4.5));
    figure.mark(oval({50, 91}, 44, 9), 0x2a1204);
    figure.add(cast, together({wire("50,80 53,97", 5), disc({53.5, 100}, 8)}));
    figure.add(cast, blob("50,17 68,22 75,38 78,60 85,77 96,89 | 75,86 50,85 25,86 4,89 | 15,77 22,60 25,38 32,22"));
    for (const char* band : {"25.5,37 50,33.5 74.5,37", "18.5,71 50,66.5 81.5,71"}) figure.add(cast, wire(band, 3));
    figure.add(cast, wire("5,89 25,85 50,84 75,85 95,89", 6));
    figure.add(matter::forged(metal, 1.4), suitShape(Suit::spade, {50, 51}, 19));
    figure.shine({36, 36}, 26, {0xfff4d0, .45});
}

// Hanging from that place.
Drawing bellAt(Point hook, double zoom, double swing, const Tones& metal = metal::bronze) {
    return [=, &metal](cairo_t* c) {
        Layer flat(Area{0, 0, 100, 110}, 2 * zoom * scaleOf(c));
        figureOf({100, 110}, [&](Figure& figure) { bell(figure, metal); }, soot)(flat);
        cairo_save(c);
        cairo_translate(c, hook.x, hook.y);
        cairo_rotate(c, swing);
        cairo_scale(c, zoom, zoom);
        cairo_translate(c, -50, -5);
        flat.put(c);
        cairo_restore(c);
    };
}

// ---------------------------------------------------------------- the great bell

constexpr double lipAt = 548;

// Half its width, from the crown down to the lip.
double widthAt(double y) {
    constexpr double shoulder = 104;
    if (y < shoulder) return 334 * std::sqrt(1 - std::pow((shoulder - y) / 56, 2));
    return 334 + 142 * std::pow((std::min(y, lipAt) - shoulder) / (lipAt - shoulder), 3.2);
}

Shape body(double from, double to, double inset = 0) {
    Line edge;
    for (double y = from; y < to; y += 8) edge.push_back({480 - widthAt(y) + inset, y});
    edge.push_back({480 - widthAt(to) + inset, to, corner});
    edge.push_back({480 + widthAt(to) - inset, to, corner});
    for (double y = to - 8; y > from; y -= 8) edge.push_back({480 + widthAt(y) - inset, y});
    edge.push_back({480 + widthAt(from) - inset, from, corner});
    edge.push_back({480 - widthAt(from) + inset, from, corner});
    return facet(edge);
}

// It curves away at both sides; what it mirrors has been worn soft by weather.
void cast(Layer& stage) {
    Layer bronze(stage);
    perPixel(bronze, [](double x, double y) {
        const double across = (x - 480) / widthAt(y), worn = .05 * (fractalNoise(x / 90, y / 60, 4, 3) - .5);
        const double light = .42 * std::exp(-std::pow((across + .58) / .2, 2)) + .2 * std::exp(-std::pow((across - .66) / .1,
            2)) + .3 * std::sqrt(std::max(0., 1 - across * across)) + worn;
        return toneAt({{0, 0x1c0a06}, {.25, 0x6a3810}, {.5, 0xc08028}, {.74, 0xffdc8c}, {1, 0xfffbe0}}, std::clamp(light + .08, 0., 1.));
    });
    fade(bronze, painted(body(60, lipAt + 20), white));
    shadow(stage, bronze, {0x0c0408, .8}, {0, 0}, 12, 1.4);
    bronze.put(stage);
    const auto ringed = [&](double y, double width) {  // bands that were cast with it
        const double half = widthAt(y);
        const Line band{{480 - half, y - 4}, {480 - half * .5, y + 4}, {480, y + 7}, {480 + half * .5, y + 4}, {480 + half, y - 4}};
        drawn(moved(curve(band), {0, width * .5}), {0x180a06, .7}, width)(stage);
        drawn(curve(band), along({480 - half, 0}, {480 + half, 0}, {{0, 0x5c3014}, {.2, 0xffe0a0}, {.45, 0x9a6028}, {.84, 0xe8b060}, {1, 0x3a1c0c}}),
            width)(stage);
    };
    ringed(78, 7), ringed(lipAt - 46, 6), ringed(lipAt - 8, 17);
}

void dusk(Layer& stage) {
    filled(down(60, 600, {0x1c0c34, 0x5c2458, 0xc8503c, 0xf09a48}))(stage);
    filled(fading({480, 590}, 520, {0xffc060, .4}))(stage);
}

// Each line of it is a plate that was cut into the bronze.
void engrave(Layer& stage, const poker::PayTableSpec& table) {
    const auto cut = [&](const Area& area, double dark) {
        painted(plate(area.grown(-.5), 5), {0x140805, dark})(stage);
        drawn(curve({{area.x + 3, area.y + 1}, {area.x + area.w - 3, area.y + 1}}), {0x000000, .7}, 2)(stage);
        drawn(curve({{area.x + 3, area.y + area.h - 1}, {area.x + area.w - 3, area.y + area.h - 1}}), {0xffd890, .6}, 1.4)(stage);
    };
    for (const ::Area& row : table.rows) cut(areaOf(row), .8);
    for (const ::Area& figure : {table.figures->total, table.figures->win}) {
        cut(areaOf(figure), .9);
        drawn(plate(areaOf(figure), 5), 0xe8b060, 2)(stage);
    }
    Figure suits(stage);
    for (const double x : {235., 725.}) suits.add(matter::forged(metal::gold, 1.6), suitShape(x < 480 ? Suit::spade : Suit::heart, {x, 106}, 26));
    place(stage, suits.canvas, 1);
}

// Old Bastien, whose nose knows every cellar of the town, holds the rope in both hands.
void ringer(Figure& figure) {
    const Face look{.centre = {70, 262}, .size = 25, .skin = 0xf0b088, .iris = 0x3a6a9c, .lashes = 0x7a6860, .eyeSize = 1.15, .smile = .9, .man = true,
        .jaw = 1.25, .turn = .32, .frown = -.4, .wry = .4};
    halfLength(figure, look, {{white, 0xdcd8d8, 0x8c8890}, Cut::cropped}, 326, {0x8ac0a8, 0x2c6a5c, 0x103830});
    figure.add(matter::skin, disc(onHead(look, .06, .26), 7), 0xf05a48);
    for (const double tuft : {-1., 1.}) figure.add(matter::fur, strand({onHead(look, 0, .54), onHead(look, tuft * .5, .56), onHead(look, tuft * .94, .36)}, 6,
        1.4), white);
    figure.add(matter::cloth, blob({{onHead(look, -1.1, -.5), corner}, onHead(look, -.8, -1.24), onHead(look, .1, -1.5), {onHead(look, 1.5, -1.7), corner},
        onHead(look, .9, -.9), {onHead(look, 1.04, -.5), corner}, onHead(look, 0, -.72)}), 0xa83428);
    figure.add(matter::wax, disc(onHead(look, 1.5, -1.7), 5), white);
    figure.add(matter::cloth, wire({{108, 196}, {108, 330}}, 5), 0xe8c890);
    holdingArm(figure, {102, 306}, {134, 316}, {108, 268}, 18, look.skin, {0x2c6a5c});
    holdingArm(figure, {40, 306}, {70, 330}, {108, 294}, 18, look.skin, {0x3c8070});
}

// She reads every hand, and says nothing.
void owl(Figure& figure) {
    const Point at{888, 262};
    const auto laid = [at](const Shape& shape) { return moved(shape, at); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    figure.add(matter::wood, plate(836, 300, 110, 12, 4), 0x6a3c1c);
    figure.add(matter::feather, laid(blob("-30,-14 | -26,-36 0,-40 26,-36 30,-14 | 32,18 22,38 0,42 -22,38 -32,18")),
        down(at.y - 40, at.y + 42, {0xd8a468, 0x8a5428, 0x4a2410}), plumage(at - Point{34, 0}, at + Point{34, 44}, 10, 8,
        [](Point p) { return mix(0xb87a40, 0xffe4b0, noise(p.x / 5, p.y / 5)); }));
    figure.add(matter::feather, both(facet("10,-34 32,-52 29,-24")), 0x8a5428);
    figure.add(matter::feather, both(leaf({26, -6}, {30, 36}, 9)), 0x7a4420);
    figure.add(matter::feather, both(disc({13, -14}, 16)), 0xfff0d0);
    figure.add(matter::porcelain, both(disc({13, -14}, 10)), 0xffc830, painted(both(disc({11, -13}, 5.6)), 0x180c08));
    figure.mark(both(disc({9, -16}, 1.8)), white);
    figure.add(matter::cast(metal::gold), both(ring({13, -14}, 14.5, 12)));
    figure.mark(drawn(laid(curve("-2,-15 2,-15")), 0xffd45c, 2.6));
    figure.add(matter::horn, laid(facet("-5,-6 5,-6 0,7")), 0xf09020);
    figure.add(matter::horn, both(together({wire("6,40 4,47", 4), wire("12,40 13,47", 4)})), 0xf09020);
}

void scene(cairo_t* c, const poker::PokerSpec& spec) {
    Layer stage(c);
    dusk(stage);
    cast(stage);
    engrave(stage, spec.payTable);
    Figure folk(stage, Area{0, 60, 960, 290});
    folk.add(matter::cloth, wire({{108, 50}, {108, 210}}, 5), 0xe8c890);
    ringer(folk), owl(folk);
    folk.outline({0x200c08, .9}, 1.3);
    place(stage, folk.canvas, 4);
    filled(around({480, 300}, 300, 640, {{0, {0x0c0408, 0}}, {1, {0x0c0408, .6}}}))(stage);
    stage.put(c);
}

// He has struck it: it glows from the lip upwards, and three rings of sound leave it. Drawn at half its size.
void struck(cairo_t* c, const Wanted&) {
    cairo_scale(c, .5, .5);
    cairo_translate(c, 0, -70);
    Layer glow(c);
    painted(body(60, lipAt + 20), down(250, lipAt, {{0, {0xffb040, 0}}, {.5, {0xffa030, .3}}, {1, {0xffe090, .7}}}))(glow);
    for (const double size : {1.04, 1.12, 1.2})
        drawn(oval({480, lipAt - 20}, 474 * size, 92 * size), {0xffe8a8, .95 - (size - 1) * 3}, 7)(glow);
    blur(glow, 3);
    glow.put(c);
}

void holdRibbon(cairo_t* c, const Wanted& wanted) {
    panel(c, {22, 12, wanted.size.w - 26, 31}, 9, ribbonRed, {&metal::gold, 2.4});
    const Words words = wordsOf("hold", wanted.language);
    const Font font = fitted(words.text, {words.heavy, 22}, Size{76, 22});
    label(c, words.text, font, centred(words.text, font, {91, 27.5}), {});
    bellAt({29, 6}, .4, .18, metal::gold)(c);
}

// Five cards swing from the bell's rope.
void hero(Figure& figure) {
    figure.stamp(bellAt({90, 8}, .84, -.12));
    figure.add(matter::cloth, wire("12,72 48,92 90,98 132,92 168,72", 4), 0xe8c080);
    for (int i = 0; const int rank : {10, jack, queen, king, ace}) {
        const double side = i++ - 2;
        figure.stamp([=](cairo_t* c) { card(c, {90 + side * 33, 112 - side * side * 4.6}, 31, {rank, Suit::heart}, -side * .2); });
    }
    figure.halo({90, 66}, 68, {{0, {0xfff4c8, .9}}, {.55, alpha(candle, .45)}, {1, alpha(candle, 0)}});
}

}  // namespace

GameLook tile() { return {"poker_bellorvan", "Belfry Draw", 0x8a4522, 0xffdc90, metal::gold, hero, typeface::history, "钟楼扑克"}; }

PokerLook look() { return {ribbonRed, candle, placed(bellAt({0, -37}, .7, 0, metal::gold), {0, 0}, 1 / 38.)}; }

void addOwn(Gallery& gallery, const poker::PokerSpec& spec) {
    addBelowHeader(gallery, spec.background.key, [&spec](cairo_t* c, std::string_view) { scene(c, spec); });
    gallery.add(spec.triumph.key, struck);
    gallery.add(poker::holdMark.key, holdRibbon);
    gallery.add(poker::pickMark.key, [](cairo_t* c, const Wanted&) {
        panel(c, {2, 2, 52, 52}, 26, hue::green, {&metal::gold, 2.6});
        bellAt({28, 10}, .35, .15, metal::gold)(c);
    });
}

}  // namespace art::poker_bellorvan
