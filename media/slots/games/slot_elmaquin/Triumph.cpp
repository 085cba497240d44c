// The genie is free: over the sleeping town curls more smoke than any lamp could hold.
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"
#include "media/slots/TriumphParts.h"

namespace art::slot_elmaquin {

// It swells as it climbs, and rolls itself up at the end.
static void greatCurl(Layer& scene) {
    const Line way = placesAlong("480,700 300,590 110,470 56,320 110,160 260,84 430,100 590,140 720,70 860,60 930,170 880,290 780,270 790,180 850,170", 13);
    // Half the width at each place: 18 at the start, about 80 some .57 of the way along, and close
    // to 18 again at the end. The exponent 1.25 moves the thickest part beyond the middle.
    std::vector<double> halves;  // of its width
    for (std::size_t i = 0; i < way.size(); i++) halves.push_back(18 + 62 * std::sin(pi * std::pow(double(i) / double(way.size()), 1.25)));
    const auto billows = [](double x, double y) { return fractalNoise(x / 104, y / 88, 5, 6); };
    // Every pixel is compared with the whole path, so half the scale saves three quarters of that
    // work.
    Layer smoke(triumphStage, scene.scale() / 2);
    perPixel(smoke, [&](double x, double y) {
        const Point here{x, y};
        Point middle;
        // Distance from the path, counted in local half widths. Starting at 1.6 makes anything
        // farther out transparent; there the noise would have to exceed 1.49 to show smoke at all.
        double off = 1.6, half = 1;
        for (std::size_t i = 0; i + 1 < way.size(); i++) {
            const Point from = here - way[i], piece = way[i + 1] - way[i];
            // The nearest place on this piece, held between its ends. Two equal neighbours in the
            // path would divide by zero here.
            const double share = std::clamp((from.x * piece.x + from.y * piece.y) / (piece.x * piece.x + piece.y * piece.y), 0., 1.);
            const Point at = way[i] + piece * share;
            const double thick = lerp(halves[i], halves[i + 1], share);
            // Compares relative distances, so where the curl crosses itself the thicker part can
            // win: 40 away from a half width of 80 is .5 and beats 20 away from one of 25, which
            // is .8.
            if (const double away = distance(at, here) / thick; away < off) off = away, half = thick, middle = at;
        }
        if (off >= 1.6) return Colour{0, 0, 0, 0};
        // At the edge, where off is 1, noise of .45 gives exactly 0; more noise pushes the smoke
        // outwards and less eats into it, which frays the outline.
        const double thick = billows(x, y), body = smooth(0, .5, 1 - off * off + 1.5 * (thick - .45));
        const double up = (middle.y - y + (middle.x - x) * .6) / half;  // its upper side is lit
        // Subtracting the noise a little up and to the left gives relief: a billow brightens where
        // it is denser than its neighbour on that side.
        const double light = std::clamp(.42 + .32 * up + 2.6 * (thick - billows(x - 12, y - 16)), 0., 1.);
        // Warmth from the lamp is full within 56 units of the light and gone at 616.
        const double lamp = std::clamp(1.1 - std::hypot(x - triumphLight.x, y - triumphLight.y) / 560, 0., 1.);
        return alpha(mix(mix(0x40108c, 0x84206c, lamp), mix(0xe8a0ff, 0xffc898, lamp), light), .96 * body);
    });
    smoke.put(scene);
}

static void smokeOverTheRoofs(cairo_t* under) {
    Layer scene(under, triumphStage);
    likeBehindReels(scene, [](Layer& roofs) { town(roofs, true); });
    // Deepens the town towards the bottom before the glow and the smoke are added, so neither is
    // dimmed by it.
    filled(down(0, 640, {{0, {0x2c1070, 0}}, {.5, {0x401880, .1}}, {1, {0x200848, .5}}}))(scene);
    glowSpot(scene, triumphLight, 460, {0xffa040, .75});
    greatCurl(scene);
    motes(scene, 110, {0, 30}, {960, 600}, {0xffd070, 0xe0a0ff}, 5);
    grade(scene, .14, 1.14, .16);
    scene.put(under);
}

static void arabesque(cairo_t* c) {
    const auto line = [&](double far, double turn, Colour colour) { drawn(star({0, 0}, 8, far, far * .72, turn), colour, 2.6)(c); };
    // A turn of pi / 8 is half the spacing of eight points, so the second star fills the gaps of
    // the first.
    for (const double far : {24., 40., 60.}) line(far, 0, {0xffe090, .5}), line(far, pi / 8, {0x90f0f0, .36});
    for (int i = 0; i < 16; i++) painted(star(dial(i * pi / 8, 50), 4, 4.6, 1.8), {0xfff4c8, .6})(c);
}

static void starAnise(cairo_t* c) {
    for (int i = 0; i < 8; i++) {
        const double way = i * pi / 4;
        painted(leaf({0, 0}, polar({0, 0}, way, i % 2 ? 17 : 20), 5), around({0, 0}, 20, {0x6c2c10, 0xc87030, 0x8c4418}))(c);
        painted(oval(polar({0, 0}, way, 11), 3.4, 2, way), 0xffd090)(c);
    }
}

static void flyingCarpet(Figure& board, const Area& field) {
    // The fringe starts 12 outside the field, and the board drawn next extends 13, so it hides the
    // roots of the threads.
    const double left = field.x - 12, right = field.x + field.w + 12;
    for (double y = field.y - 6; y < field.y + field.h + 10; y += 8)
        for (const double side : {-1., 1.}) {
            const double edge = side < 0 ? left : right;
            board.add(matter::silk, wire({{edge, y}, {edge + side * 9, y + 1}, {edge + side * 17, y + 4}}, 4), 0xffc850);
        }
    board.add(matter::lacquer(2), plate(field.grown(13), 4), 0xb81c48);
    board.add(matter::lacquer(1.5), drawn(plate(field.grown(11), 3), 0xffc850, 3));
    int number = 0;
    for (const Point at : placesAlong(edgeOf(field.grown(5.5)), 19)) board.mark(star(at, 4, 6, 3.4), number++ % 2 ? 0x30d0d0 : 0xffd878);
    // The border stars reach half a unit into the field; starting 1 inside it, this panel leaves
    // their tips uncovered.
    board.add(matter::lacquer(1.5), plate(field.grown(-1), 2), calm(field, 0x2c2078));
    for (const Point at : edgeOf(field.grown(10))) silkTassel(board, at, 24, 0x18a8b8);
}

static void cushion(Figure& heap, Point middle, int number) {
    constexpr Hue silks[] = {{0xff80a0, 0xd81c50, 0x600c34}, {0x90f4e8, 0x14a0a8, 0x083c54}, {0xffe890, 0xf0a018, 0x8c3c08}, {0xc8a0ff, 0x6c30d0, 0x28106c}};
    const Hue& silk = silks[number % 4];
    // The tilt swings between -.16 and .16 with the number, so cushions in a heap lie unevenly yet
    // the same at each drawing.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .16 * std::sin(number * 2.)), middle); };
    // The golden knobs precede the silk, which covers their inner halves.
    for (const Point end : Line("-44,-18 44,-18 -42,22 42,22")) heap.add(matter::cast(metal::gold), laid(disc(end, 5.4)));
    heap.add(matter::silk, laid(blob("-44,-18 | 0,-27 44,-18 | 39,2 42,22 | 0,29 -42,22 | -39,2")), glazed(middle.y - 27, middle.y + 29, silk),
             drawn(laid(star({0, 1}, 8, 15, 11)), 0xffd870, 2.6));
}

Triumph triumph() {
    return {.place = smokeOverTheRoofs, .halo = arabesque, .shower = tumbling(starAnise), .board = boardOf(flyingCarpet, 0x140830),
            .ground = heapOf(74, 50, cushion)};
}

}  // namespace art::slot_elmaquin
