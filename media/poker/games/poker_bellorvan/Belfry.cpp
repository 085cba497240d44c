// A bell loft above the roofs of a town at evening.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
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

// ---------------------------------------------------------------- the town

void roofs(Layer& stage, double eaves, double size, Colour wall, Colour tiles, int seed) {
    Dice dice(seed);
    for (double x = -20; x < 980;) {
        const double width = size * dice.between(.8, 1.4), top = eaves + size * dice.between(-.3, .3);
        const bool tower = dice.between(0, 1) < .16;
        const double w = tower ? size * .5 : width, y = tower ? top - size * .8 : top, ridgeY = y - size * (tower ? 1 : .5);
        painted(plate(x, y, w + 1, 640 - y), wall * dice.between(.85, 1.1))(stage);
        if (!tower) painted(plate(x + w * .68, ridgeY + size * .04, size * .11, size * .4), wall)(stage);
        painted(facet({{x - 3, y + 1}, {x + w / 2, ridgeY}, {x + w + 3, y + 1}}), along({x, y}, {x + w, y}, {{0, tiles * 1.25}, {1, tiles * .7}}))(stage);
        for (double across = x + size * .17; across < x + w - size * .2; across += size * .3)
            for (const double below : {.16, .5})
                if (dice.between(0, 1) < .5) painted(plate(across, y + size * below, size * .11, size * .18, 1), 0xffcc60)(stage);
        x += w;
    }
}

void evening(Layer& stage) {
    sky(stage, {{0, 0x2c2060}, {.3, 0x7c3c78}, {.5, 0xe8684c}, {.64, 0xffc868}, {1, 0xffc868}}, {{480, 370}, 0xffe0a0}, {0xffb088, .35});
    ridge(stage, {.y = 372, .height = 22, .crest = 0xb05868, .foot = 0xd88068});
    roofs(stage, 410, 34, 0x8c4858, 0xa84c48, 3);
    mist(stage, 390, 470, 0xffb070, .35);
    roofs(stage, 468, 54, 0x502838, 0x8c3428, 7);
    roofs(stage, 540, 80, 0x2c1420, 0x64241c, 12);
}

// ---------------------------------------------------------------- the loft

void oak(Figure& figure, const Area& area, Colour colour, int seed) {
    figure.add(matter::lacquer(2.5), plate(area, 3), colour, [=](cairo_t* c) {
        Dice dice(seed);
        const bool upright = area.h > area.w;
        const double length = upright ? area.h : area.w, breadth = upright ? area.w : area.h;
        for (double across = 1; across < breadth; across += dice.between(1.5, 4.5)) {
            Line grain;
            for (double run = -20; run < length + 60; run += 40) {
                const double side = across + 7 * (noise(run / 110, across / 14, seed) - .5);
                grain.push_back(upright ? Point{area.x + side, area.y + run} : Point{area.x + run, area.y + side});
            }
            drawn(curve(grain), alpha(soot, dice.between(.06, .24)), dice.between(.5, 1.3))(c);
        }
    });
}

void payBoards(Figure& loft, const poker::PayTableSpec& table) {
    for (const double x : {230., 730.}) chain(loft, {{x, 250}, {x, 280}}, 9, metal::iron);
    oak(loft, {132, 78, 696, 188}, 0x9a5a28, 1);
    int seed = 10;
    for (const ::Area& row : table.rows) oak(loft, areaOf(row).grown(-.5), 0x4a2410, ++seed);
    for (const ::Area& figure : {table.figures->total, table.figures->win}) {
        oak(loft, areaOf(figure), 0x30160a, ++seed);
        loft.add(matter::cast(metal::brass), drawn(plate(areaOf(figure), 4), white, 2.6));
    }
    for (const double x : {235., 725.}) {
        loft.add(matter::cast(metal::brass),
                 together({wire({{x - 74, 107}, {x - 40, 102}, {x - 16, 109}}, 3), wire({{x + 74, 107}, {x + 40, 102}, {x + 16, 109}}, 3)}));
        loft.add(matter::forged(metal::brass, 1.6), suitShape(x < 480 ? Suit::spade : Suit::heart, {x, 106}, 24));
    }
    for (const Point at : Line{"142,88 818,88 142,256 818,256"}) rivet(loft, at, 4.2, metal::iron);
}

void scene(cairo_t* c, const poker::PokerSpec& spec) {
    Layer stage(c);
    evening(stage);
    Figure loft(stage);
    for (const double x : {-6., 944.}) oak(loft, {x, 60, 22, 520}, 0x5c3016, 2);
    oak(loft, {-10, 60, 980, 34}, 0x5c3016, 3);
    oak(loft, {-10, 532, 980, 120}, 0x4a2410, 4);
    for (const double x : {74., 886.}) loft.add(matter::cloth, wire({{x, 90}, {x, 124}}, 6), 0xc8a060);
    payBoards(loft, spec.payTable);
    shadow(stage, loft.canvas, {0x100408, .6}, {0, 4}, 6);
    loft.canvas.put(stage);
    Layer bells = stage.blank();
    bellAt({74, 120}, 1.08, .1)(bells);
    bellAt({886, 120}, 1.08, -.1)(bells);
    place(stage, bells, 3);
    filled(around({480, 320}, 640, {{0, {0x000000, 0}}, {.65, {0x000000, 0}}, {1, {0x100408, .4}}}))(stage);
    stage.put(c);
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
    gallery.add(poker::holdMark.key, holdRibbon);
    gallery.add(poker::pickMark.key, [](cairo_t* c, const Wanted&) {
        panel(c, {2, 2, 52, 52}, 26, hue::green, {&metal::gold, 2.6});
        bellAt({28, 10}, .35, .15, metal::gold)(c);
    });
}

}  // namespace art::poker_bellorvan
