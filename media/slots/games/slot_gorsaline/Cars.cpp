/*
 * Paints racing cars in a picture about 150 units wide, each from back to front. carFromSide and
 * carFromFront hold cars that move with phase; blueRacer and goldenRacer put a backdrop behind
 * them and an outline round the result. roadster and muscleCar take no phase, so they stand still,
 * and they leave the outline to their caller. A Hue gives the light, middle and deep shade of the
 * lacquer.
 */
#include "media/paint/Text.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// The result is called after this function has returned, so it keeps copies of area and square.
// square must be above zero, or the loops would never end.
Drawing chequers(Area area, double square) {
    return [=](cairo_t* c) {
        // Only the dark squares are painted, and odd rows start one square later. An area of 72 by
        // 60 with squares of 9 has seven rows of four; the last row reaches 63, so the caller's
        // shape has to cut it.
        for (int row = 0; row * square < area.h; row++)
            for (double x = row % 2 * square; x < area.w; x += 2 * square) painted(plate(area.x + x, area.y + row * square, square, square), 0x14141c)(c);
    };
}

static void racingWheel(Figure& figure, Point hub, double turn) {
    figure.add(matter::hide, disc(hub, 17), 0x30303c);
    figure.mark(drawn(disc(hub, 12), neonPink, 2));
    figure.add(matter::forged(metal::chrome, 1.5), star(hub, 5, 11, 3.6, turn));
    figure.mark(disc(hub, 2.4), 0x14141c);
}

void carFromSide(Figure& figure, const Hue& paint, double phase) {
    // Turns the body about a point at the rear wheel. Negative angles lift the nose, by .1 at rest
    // and up to .05 more for a pulse of 1.
    const auto placed = [&](const Shape& shape) { return turned(shape, {36, 100}, -.1 - .05 * pulse(phase, 2)); };
    const Paint lacquer = down(48, 102, {{0, paint.light}, {.45, paint.body}, {1, paint.deep}});
    figure.add(matter::lacquer(2), placed(facet("12,78 8,60 22,60 30,76")), paint.deep);
    figure.add(matter::lacquer(3), placed(blob("0,54 | 10,50 40,55 | 40,62 | 2,63 |")), paint.light);
    figure.add(matter::lacquer(7), placed(blob("7,98 | 5,74 | 34,68 56,55 80,54 104,70 130,76 147,90 | 146,100 |")), lacquer,
               painted(placed(together({facet("5,80 140,84 144,88 5,85")})), white));
    figure.add(matter::glass, placed(blob("46,70 | 60,59 79,58 98,73 |")), down(52, 72, {0x68e8ff, 0x101c48}));
    figure.add(matter::enamel, placed(disc({75, 86}, 10)), white, painted(placed(lettering("7", {typeface::heavy, 16}, {75, 86})), 0x14141c));
    figure.add(matter::glass, placed(facet("128,78 141,85 130,84")), 0xfff8b0);
    // The arches are 2.5 larger than the tyres, which leaves a dark gap around each wheel.
    figure.mark(placed(together({disc({36, 97}, 19.5), disc({114, 97}, 19.5)})), 0x0c0c18);
    // The front hub repeats the angle used in placed, with .025 more for its height, and 78 is the
    // distance between the wheels. The two formulas must change together, or the wheel leaves its
    // arch. The rims have five spokes, so 3/5 of a turn ends on a position that looks like the
    // first and the loop has no jump.
    for (Point hub : {Point{36, 98}, polar({36, 100}, -.125 - .05 * pulse(phase, 2), 78)}) racingWheel(figure, hub, phase * 2 * pi * 3 / 5);
}

void blueRacer(Figure& figure, double phase) {
    figure.add(matter::enamel, disc({75, 60}, 54), down(6, 100, {0xffe860, 0xff6a68, 0xc81cb8}), [&](cairo_t* c) {
        // The bars sink and grow thicker from 0 at the top. When phase reaches 1, each has the
        // place and height that the next one had at 0: the first goes from 30 with height 0 to 41
        // with height 1. The movement therefore repeats without a seam.
        for (double y = 30; y < 120; y += 11) painted(plate(0, y + 11 * phase, 150, (y + 11 * phase - 30) / 11), 0x40106a)(c);
    });
    figure.add(matter::glass, together({strand("8,121 146,112", 1, 7), strand("34,129 124,123", 1, 4)}), neonBlue);
    carFromSide(figure, {0x8ae0ff, 0x1c78f8, 0x0c2ca0}, phase);
    figure.outline({0x080c30, .95});
}

void carFromFront(Figure& figure, const Hue& paint, double phase) {
    // Lifts the body by up to 2 units for a pulse of 1. The tyres do not pass through it and stay
    // on the road.
    const auto placed = [&](const Shape& shape) { return moved(shape, {0, -2 * pulse(phase, 4)}); };
    const Paint lacquer = down(44, 120, {{0, paint.light}, {.5, paint.body}, {1, paint.deep}});
    figure.addPair(matter::hide, plate(13, 92, 26, 35, 7), 0x2c2c38);
    figure.addPair(matter::lacquered, placed(oval({26, 67}, 8, 4.6)), paint.body);
    figure.add(matter::lacquer(5), placed(blob("32,76 | 48,48 75,44 102,48 118,76 |")), lacquer);
    figure.add(matter::glass, placed(blob("40,73 | 52,53 75,50 98,53 110,73 |")), down(50, 73, {0x101c48, 0x48b8e8}),
               painted(placed(facet("60,48 72,48 58,76 46,76")), {0xffffff, .3}));
    figure.add(matter::lacquer(11), placed(blob("10,114 | 8,90 22,73 50,72 75,74 100,72 128,73 142,90 140,114 |")), lacquer,
               painted(placed(together({facet("68,70 73,70 72,102 63,102"), facet("77,70 82,70 87,102 78,102")})), 0x181420));
    figure.mark(placed(together({facet("48,101 102,101 110,114 40,114"), facet("15,102 38,104 33,112 16,112"),
                                 facet("135,102 112,104 117,112 134,112")})), 0x100c18);
    figure.add(matter::forged(metal::chrome, 2), placed(plate(8, 113, 134, 6, 3)));
    figure.addPair(matter::glass, placed(blob("17,83 | 36,86 50,95 | 32,96 19,92")), 0xe8fcff);
    // The glow widens with a quicker or slower beat than the body's, since it takes its own pulse;
    // at a pulse of 0 its radius is 15.
    for (double x : {31., 119.}) figure.lamp({x, 90}, 15 + 10 * pulse(phase, 3), {0xb0f0ff, .7});
}

void roadster(Figure& figure, const Hue& paint) {
    const Paint lacquer = down(40, 120, {{0, paint.light}, {.5, paint.body}, {1, paint.deep}});
    figure.addPair(matter::hide, plate(24, 94, 22, 33, 8), 0x2c2c38);
    figure.add(matter::glass, blob("42,66 | 46,46 75,40 104,46 108,66 |"), down(40, 66, {0xd8f8ff, 0x58b8e8}));
    // The stroke itself serves as the shape, which makes a chrome frame 4 wide along the edge of
    // the glass.
    figure.add(matter::cast(metal::chrome), drawn(curve("41,68 | 46,46 75,40 104,46 109,68"), white, 4));
    figure.add(matter::lacquered, blob("75,60 106,64 128,82 130,104 112,116 75,119 38,116 20,104 22,82 44,64"), lacquer,
               painted(blob("66,58 84,58 88,92 62,92"), {0xffffff, .85}));
    figure.add(matter::cast(metal::chrome), blob("52,99 | 75,103 98,99 | 92,112 58,112"));
    // A smaller dark shape on the chrome leaves a bright lip around the grille.
    figure.mark(blob("55,101 | 75,105 95,101 | 90,109 60,109"), 0x181420);
    for (const double x : {36., 114.}) {
        figure.add(matter::cast(metal::chrome), disc({x, 86}, 14));
        // The bright spot is moved to the upper left in both lamps rather than mirrored, so the
        // light seems to come from one side.
        figure.add(matter::glass, disc({x, 86}, 11), around({x - 3, 83}, 13, {0xffffff, 0xfff4b0}));
        figure.lamp({x, 86}, 20, {0xfff0b0, .8});
    }
}

void muscleCar(Figure& figure, const Hue& paint) {
    const Paint lacquer = down(40, 122, {{0, paint.light}, {.5, paint.body}, {1, paint.deep}});
    figure.addPair(matter::hide, plate(8, 94, 32, 34, 6), 0x2c2c38);
    figure.add(matter::lacquer(4), blob("30,72 | 42,44 56,40 94,40 108,44 120,72 |"), lacquer);
    figure.add(matter::glass, facet("39,68 49,48 101,48 111,68"), down(48, 70, {0x182858, 0x68c8f0}));
    // The two stripes run down to 120, past the body's lower edge at 116, so that they do not end
    // above it.
    figure.add(matter::lacquer(9), blob("6,80 | 10,70 40,66 110,66 140,70 144,80 | 147,116 | 3,116 |"), lacquer,
               painted(together({plate(36, 60, 13, 60), plate(101, 60, 13, 60)}), white));
    figure.add(matter::lacquer(3), blob("53,56 | 97,56 | 93,84 | 57,84 |"), down(54, 84, {0xf0f4ff, 0x8890b0}));
    figure.add(matter::lacquer(2), plate(48, 46, 54, 15, 4), 0x30344c);
    for (const double x : {59., 75., 91.}) figure.mark(disc({x, 53.5}, 5), 0xf03828);
    figure.mark(plate(12, 88, 126, 18, 4), 0x100c18);
    figure.add(matter::lacquer(3), plate(2, 107, 146, 11, 4), 0xe0e6f8);
    // The lamps lie in pairs 34 and 53 from the middle at 75, level with the centre of the dark
    // grille.
    for (const double x : {22., 41., 109., 128.}) {
        figure.add(matter::glass, disc({x, 97}, 8.4), around({x - 2, 95}, 10, {0xffffff, 0xfff0a8}));
        figure.lamp({x, 97}, 14, {0xfff0b0, .7});
    }
}

void goldenRacer(Figure& figure, double phase) {
    for (double side : {-1., 1.}) {
        const auto placed = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape); };
        // Multiplying by side sends the two flags in opposite directions: one rises while the
        // other falls. The corners at the pole take no wave and stay attached.
        const double wave = 3 * swing(phase, 2) * side;
        // placed mirrors only the outline, so the chequers need a mirroring of their own to land
        // on the right-hand flag.
        figure.add(matter::silk, placed(blob({{48, 6, corner}, {30, 8 + wave}, {6, 20 - wave, corner}, {20, 52 - wave, corner},
                                              {42, 40 + wave}, {62, 38, corner}})), white,
                   side < 0 ? chequers({3, 0, 72, 60}, 9) : mirrored(chequers({3, 0, 72, 60}, 9)));
        figure.add(matter::cast(metal::chrome), placed(wire("47,4 72,60", 3.6)));
    }
    // The car follows the flags, so that it covers the lower ends of their poles.
    carFromFront(figure, {0xfff4a0, 0xffbc1c, 0xc86408}, phase);
    figure.outline({0x281404, .95});
}

}  // namespace art::slot_gorsaline
