// The scenery of the win celebrations: a palace, lit for a feast.
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_elmaquin {

// Paints from the sky forward. Each dune is drawn after the palaces that stand behind it and
// buries their feet: the far ones stand at 486 behind a crest at 474, the near one at 566 behind a
// crest at 552.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {0x3420a0, 0xa848d8, 0xff88a8, 0xffd488}, {{480, 250}, 0xfff0b8, .8}, {.colour = 0xffb8e0, .amount = .4, .lowest = 440});
    stars(scene, 110, 200);
    const auto dunes = [&](double y, Colour crest, Colour foot, int seed) {
        ridge(scene, {.y = y, .height = 34, .width = 280, .crest = crest, .foot = foot, .fade = 120, .roughness = 0, .seed = seed});
    };
    dunes(420, 0xd868a8, 0x9040a0, 4);
    // The far palaces get a layer of their own, so that the tint colours them and not the sky
    // behind. Theirs is .4 against .14 for the near palace, which makes them look more distant.
    Layer far = scene.blank();
    // The negative scale mirrors the right palace, so the pair is symmetrical about the middle.
    for (const double x : {112., 848.}) standing(palace, {x, 486}, x < 480 ? 1.9 : -1.9)(far);
    tint(far, filled({0xc060c0, .4}));
    far.put(scene);
    dunes(474, 0xffa890, 0xc05890, 7);
    glowSpot(scene, {480, 300}, 400, {0xffd890, .7});
    Layer near = scene.blank();
    standing(palace, {480, 566}, 3.8)(near);
    tint(near, filled({0xe878c8, .14}));
    near.put(scene);
    // The lights go on after the near palace is in the scene, or it would cover them.
    for (const auto& [lit, reach] : {std::pair{Point{480, 480}, 120.}, {{349, 462}, 74.}, {{611, 462}, 74.}}) glowSpot(scene, lit, reach, {0xffa030, .9});
    dunes(552, 0xffd890, 0xd87868, 9);
    motes(scene, 110, {0, 30}, {960, 600}, {0xffe088, 0xffc0f0}, 5);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

static void arabesque(cairo_t* c) {
    const auto line = [&](double far, double turn, Colour colour) { drawn(star({0, 0}, 8, far, far * .72, turn), colour, 2.6)(c); };
    // The points of a star with eight points are pi / 4 apart, so a turn of pi / 8 puts those of
    // the second star between those of the first.
    for (const double far : {24., 40., 60.}) line(far, 0, {0xffe090, .5}), line(far, pi / 8, {0x90f0f0, .36});
    for (int i = 0; i < 16; i++) painted(star(dial(i * pi / 8, 50), 4, 4.6, 1.8), {0xfff4c8, .6})(c);
}

static void goldenStar(cairo_t* c) {
    painted(star({0, 0}, 8, 20, 13), around({-4, -5}, 22, {0xfff8c0, 0xffc830, 0xd07808}))(c);
    drawn(star({0, 0}, 8, 12, 8), 0xfff4b0, 2)(c);
}

// The frame behind the board, built outward in: fringe, cloth, border, stars, and then the dark
// field on which the content stands.
static void flyingCarpet(Figure& board, const Area& field) {
    // The fringe starts 12 outside the field, and the cloth reaches 13, so the cloth laid over it
    // hides the ends.
    const double left = field.x - 12, right = field.x + field.w + 12;
    for (double y = field.y - 6; y < field.y + field.h + 10; y += 8)
        for (const double side : {-1., 1.}) {
            const double edge = side < 0 ? left : right;
            board.add(matter::silk, wire({{edge, y}, {edge + side * 9, y + 1}, {edge + side * 17, y + 4}}, 4), 0xffc850);
        }
    board.add(matter::lacquer(2), plate(field.grown(13), 4), 0xb81c48);
    board.add(matter::lacquer(1.5), drawn(plate(field.grown(11), 3), 0xffc850, 3));
    int number = 0;
    // A radius of 6 at a distance of 5.5 keeps the stars between -.5 and 11.5, clear of the inner
    // plate, which ends at -1.
    for (const Point at : placesAlong(edgeOf(field.grown(5.5)), 19)) board.mark(star(at, 4, 6, 3.4), number++ % 2 ? 0x30d0d0 : 0xffd878);
    board.add(matter::lacquer(1.5), plate(field.grown(-1), 2), darkerAtEdges(field, 0x2c2078));
    for (const Point at : edgeOf(field.grown(10))) silkTassel(board, at, 24, 0x18a8b8);
}

// One cushion of the heap. The number, which must not be negative, picks the silk and the tilt, so
// a cushion looks the same each time it is drawn.
static void cushion(Figure& heap, Point middle, int number) {
    constexpr Hue silks[] = {{0xff80a0, 0xd81c50, 0x600c34}, {0x90f4e8, 0x14a0a8, 0x083c54}, {0xffe890, 0xf0a018, 0x8c3c08}, {0xc8a0ff, 0x6c30d0, 0x28106c}};
    const Hue& silk = silks[number % 4];
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .16 * std::sin(number * 2.)), middle); };
    // The gold knobs go in before the silk, which then covers their inner halves.
    for (const Point end : Line("-44,-18 44,-18 -42,22 42,22")) heap.add(matter::cast(metal::gold), laid(disc(end, 5.4)));
    heap.add(matter::silk, laid(blob("-44,-18 | 0,-27 44,-18 | 39,2 42,22 | 0,29 -42,22 | -39,2")), glazed(middle.y - 27, middle.y + 29, silk),
             drawn(laid(star({0, 1}, 8, 15, 11)), 0xffd870, 2.6));
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = arabesque, .shower = tumbling(goldenStar), .board = boardOf(flyingCarpet, 0x140830),
            .jackpotOrnament = {ornament::domes({hue::teal, hue::violet, hue::blue}, {0xfff0d0, 0xf0c890, 0xa06848}), signs::arched},
            .ground = heapOf(74, 50, cushion)};
}

}  // namespace art::slot_elmaquin
