// The background of the reels: an alchemist's laboratory under a glass dome. In free games, northern lights shine
// through the dome.
#include <array>

#include "media/paint/Noise.h"
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// The veil has a layer of its own, only 260 high, so the work for each pixel is limited to the
// sky.
static void northernLights(Layer& scene) {
    Layer veil(scene, {0, 0, sceneWidth, 260});
    perPixel(veil, [](double x, double y) {
        // `above` is the height over the wavy lower edge of the light, which swings between y 24
        // and y 100. The noise is stretched far more in y than in x, which makes upright streaks.
        const double above = 62 + 26 * std::sin(x / 95) + 12 * std::sin(x / 41) - y, streaks = .45 + noise(x / 7, y / 160, 3);
        // The light sets in sharply at the lower edge and fades slowly upwards, to about .37 of
        // its strength at a height of 52, while green turns to violet. The limit of 1 is needed
        // because the streaks can lift the product above it.
        return alpha(mix(0x48ff98, 0xe048f0, smooth(6, 64, above)), std::min(1., smooth(-14, 2, above) * std::exp(-std::max(0., above) / 52) * streaks));
    });
    veil.put(scene);
}

static void towerWall(Figure& figure, Colour stone) {
    // The ribs of the dome come before the wall. The wall's outline leaves an opening down to y
    // 116, and the feet of the ribs at y 130 vanish behind the stone.
    std::vector<Shape> ribs{wire("60,130 200,60 480,30 760,60 900,130", 5)};
    for (double x = -420; x <= 420; x += 120) ribs.push_back(wire({{480 + x, 130}, {480 + x * .9, 50}, {480 + x * .6, -20}}, 6));
    figure.add(matter::cast(metal::copper), together(ribs));
    SeededRandom random(3);
    // Each stone is 53 by 27 in a cell of 56 by 30, so the dark ground shows as joints 3 wide. Odd
    // rows begin half a stone to the left. The fixed seed gives the same shades in each painting.
    figure.add(matter::stone, blob("-10,-10 | 30,-10 | 50,70 130,116 | 830,116 | 910,70 930,-10 | 970,-10 | 970,580 | -10,580 |"), stone * .4, [&](cairo_t* c) {
        for (int row = 0; row < 20; row++)
            for (double x = row % 2 * -28; x < 960; x += 56) painted(plate(x + 1.5, row * 30 + 1.5, 53, 27, 4), stone * random.between(.7, 1.15))(c);
    });
}

// One of the things that stand between the bottles on the shelves.
static void oddment(Figure& shelf, Point foot, int kind) {
    // Shapes are drawn around a foot at the origin and moved here. Paints and lamps are not moved,
    // so they have to add `foot` themselves.
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    switch (kind) {
        case 0:  // a skull under glass
            shelf.add(matter::wax, placed(together({oval({0, -30}, 17, 16), plate(-10, -20, 20, 14, 5)})), 0xfff0d8);
            shelf.mark(placed(together({oval({-7, -29}, 5, 5.4), oval({7, -29}, 5, 5.4), facet("0,-23 3,-17 -3,-17")})), 0x38201c);
            shelf.mark(drawn(placed(together({curve("-5,-12 -5,-6"), curve("0,-12 0,-6"), curve("5,-12 5,-6")})), 0x38201c, 1.4));
            shelf.add({.relief = Relief::flat, .ambient = 1, .gloss = .9, .rim = 1}, placed(blob("-24,0 | -24,-38 -16,-58 0,-64 16,-58 24,-38 24,0 |")),
                      {0xb0fff0, .28});
            return shelf.add(matter::cast(metal::copper), placed(together({plate(-27, -5, 54, 7, 3), disc({0, -66}, 5)})));
        case 1:  // crystals that glow
            // Each crystal is turned about its own foot before it is moved sideways. The tall
            // upright one comes last and stands in front.
            for (const auto& [x, high, lean] : {std::tuple{-13., 36., -.3}, {14., 42., .26}, {0., 62., 0.}})
                shelf.add(matter::gem, placed(moved(turned(facet({{-8, 0}, {-9, -high * .7}, {0, -high}, {9, -high * .7}, {8, 0}}), {0, 0}, lean), {x, 0})),
                          down(foot.y - high, foot.y, {0xffffff, 0xe078ff, 0x6018b8}));
            return shelf.lamp(foot - Point{0, 30}, 46, {0xe080ff, .6});
        case 2:  // books, of which one leans on the others
            for (const auto& [x, high, colour] : {std::tuple{-26., 50., 0xb02838u}, {-13., 58., 0x2058a8u}, {1., 46., 0xd09020u}})
                shelf.add(matter::lacquer(2), placed(plate(x, -high, 12, high, 2)), colour,
                          drawn(placed(together({curve({{x, -high + 8}, {x + 12, -high + 8}}), curve({{x, -9}, {x + 12, -9}})})), 0xffe090, 2));
            return shelf.add(matter::lacquer(2), placed(turned(plate(15, -50, 12, 50, 2), {15, 0}, -.2)), 0x288848);
        case 3:  // a newt that sleeps around a candle
            candle(shelf, foot - Point{0, 4}, 40, 13);
            shelf.add(matter::wax, placed(strand("-4,-6 20,-8 22,-2 -2,0 -26,-2 -30,-12 -14,-14", 4, 14)), 0xff7020,
                      painted(placed(together({disc({-22, -4}, 3), disc({4, -3}, 3), disc({18, -6}, 2)})), 0xffe040));
            shelf.add(matter::wax, placed(oval({-13, -14}, 12, 8, .2)), 0xff7820);
            return shelf.mark(drawn(placed(curve("-14,-16 -10,-13 -6,-15")), 0x601008, 2));
        default:
            shelf.add(matter::stone, placed(blob("-22,-34 | 22,-34 | 16,-10 10,0 | -10,0 | -16,-10")), 0xc8c0b8);
            shelf.add(matter::stone, placed(strand("4,-30 22,-62", 9, 12)), 0xe0d8d0);
            return shelf.mark(placed(oval({0, -34}, 19, 5)), 0x58c040);
    }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x080828, 0x142060} : Tones{0x0c4060, 0x58c8a8, 0x58c8a8}, {{770, 26}, 0xd8ffd0, freeGames ? .1 : .6},
        {.colour = 0x88c8c0, .amount = freeGames ? 0 : .3, .lowest = 120});
    stars(scene, 140, 130);
    freeGames ? northernLights(scene) : fullMoon(scene, {770, 24}, 19);
    // The wall goes into the scene at once, while the shelves are gathered until all glows are
    // painted. The glows go straight into the scene and so lie behind the bottles.
    Figure wall(scene), shelves(scene);
    towerWall(wall, freeGames ? 0x286070 : 0x7464b0);
    wall.canvas.put(scene);
    const Colour brews[] = {0xff4890, 0x98ff38, 0x38c8ff, 0xffb020, 0xb058ff};
    int kind = 0;
    for (const double y : {84., 196., 300., 404., 498.})
        for (const double side : {-1., 1.}) {
            for (const double out : {456., 416., 378.}) {
                const Point foot{480 + side * out, y};
                // `kind` is counted before the top shelf is skipped, so the empty places there
                // also use up a colour. Moving the count would recolour the shelves below.
                const Colour brew = brews[++kind % 5];
                glowSpot(scene, foot - Point{0, 18}, 56, alpha(brew, .3));
                // The heights 84, 196, 300, 404 and 498 give the shelves 0 to 4. Each side has its
                // own list of oddments, in which 5 means a shelf with bottles only.
                const int shelf = int(y - 40) / 104, odd = side < 0 ? std::array{5, 0, 2, 1, 3}[std::size_t(shelf)] : std::array{1, 3, 5, 2,
                        4}[std::size_t(shelf)];
                // The top shelf keeps its glow and board but gets no bottles, because the two
                // lodgers stand there.
                if (y == 84) continue;
                // An oddment needs the room of two places, so the one at 416 stays empty beside it
                // and a single bottle follows at 378. With a 5, as on the right at y 300, there
                // are three bottles, and the large outer one smokes.
                if (out == 456 && odd < 5) oddment(shelves, {480 + side * 446, y}, odd);
                else if (out != 416 || odd == 5) phial(shelves, foot, out == 456 ? 74 : 42, brew, kind + kind / 3);
                if (out == 456 && odd == 5) greenSmoke(shelves, {foot - Point{0, 78}, foot + Point{8, -92}, foot + Point{-4, -106}}, 13);
            }
            shelves.add(matter::wood, plate(480 + side * 430 - 76, y, 152, 10, 2), 0x8a5428);
        }
    place(scene, shelves.canvas, 3);
    // The wall is darker farther away from the lamp at the left.
    filled(around({30, 210}, 1100, {{0, {0x180c20, 0}}, {.24, {0x100c20, .1}}, {1, {0x080818, .3}}}))(scene);
    for (const Point lamp : Line("24,196 936,300")) glowSpot(scene, lamp - Point{0, 40}, 190, {0xffa040, .42});
    motes(scene, 80, {0, 0}, {960, 500}, {0xc0ff3c, 0x78ffd8}, 3.4);
    // The lodgers are painted after the grading, so they keep their full colours against the toned
    // room.
    grade(scene, .18, 1.06, .08);
    // The mandrake stands to the left of the jackpots' meters, the salamander's flask to their right.
    for (const auto& [lodger, at, light] : {std::tuple{SymbolArt(mandrake), Point{66, 84}, 0xe080ff}, {SymbolArt(salamanderFlask), Point{894, 88}, 0xffa0e0}}) {
        glowSpot(scene, at - Point{0, 40}, 90, {std::uint32_t(light), .7});
        // The point (75, 130) of the symbol is its foot and lands on `at` after scaling by .6. For
        // the mandrake the corner is at 66 - 45 = 21 and 84 - 78 = 6.
        placed([&](cairo_t* c) { drawnSymbol(c, lodger).put(c); }, at - Point{75, 130} * .6, .6)(scene);
    }
    scene.put(under);
}

}  // namespace art::slot_mervalot
