// The scenery of the win celebrations: birds of every colour rise through a dome of glass.
#include <array>

#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

// A flying bird, seen from below. `turn`: the direction in which its head points, 0 for upwards.
static void soaringBird(Figure& sky, Point at, double size, double turn, double beat, const Hue& plumes) {
    // The bird is drawn about 0,0 at a size of roughly one unit, then scaled, turned and moved. A
    // wing reaches about 1.76, so at size 20 and full beat it is some 35 units long.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    sky.add(matter::feather, placed(facet("-.12,.2 .12,.2 .34,.95 .1,.84 0,.98 -.1,.84 -.34,.95")), plumes.deep);
    for (const double side : {-1., 1.}) {
        // A negative `side` mirrors the wing, and a `beat` below 1 draws it in towards the body:
        // at .8 the tip comes from 1.76 to about 1.41.
        const auto wing = [&](const Shape& shape) { return placed(scaled(shape, {0, 0}, side * beat, 1)); };
        // Runs from the tip inwards, so each inner quill overlaps its outer neighbour. The sine
        // bends the rear edge: it adds nothing at either end and .3 in the middle, where the tip
        // lies at .96,.27.
        for (int i = 8; i >= 0; i--) {  // its quills, the longest at the tip
            const double out = i / 8.;
            const Point root{lerp(.1, .96, out), lerp(-.06, -.5, out)}, tip{lerp(.16, 1.76, out), lerp(.36, -.42, out) + .3 * std::sin(pi * out)};
            const Shape quill = wing(leaf(root, tip, .12, .03));
            sky.add(matter::feather, quill, i % 2 ? plumes.body : mix(plumes.body, plumes.deep, .45), drawn(quill, {0xffffff, .55}, size * .022));
        }
        // The coverts hide the roots of the quills. Their gradient runs across the sky from upper
        // left to lower right and ignores the bird's turn, so all birds are lit from one side.
        sky.add(matter::feather, wing(blob("0,-.26 | .4,-.64 1,-.74 | 1.3,-.6 | .98,-.4 .56,-.14 .24,.08 0,.14 |")),
                along(at - Point{size, size}, at + Point{size, size}, {{0, mix(plumes.light, white, .4)}, {.5, plumes.light}, {1, plumes.body}}),
                drawn(wing(together({curve(".3,-.2 .7,-.5 1.1,-.6"), curve(".2,-.04 .56,-.28 .9,-.44")})), {0xffffff, .7}, size * .035));
    }
    // The body comes after both wings to cover the place where they join.
    sky.add(matter::feather, placed(together({oval({0, -.06}, .17, .42), disc({0, -.5}, .14)})), plumes.body, painted(placed(oval({0, -.2}, .1, .24)), 0xfff4e0));
    sky.mark(placed(facet("-.05,-.62 .05,-.62 0,-.76")), 0xffa838);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    filled(around(winLight, 600, {{0, 0xfffdf0}, {.2, 0xffeec0}, {.42, 0x8cc8f8}, {.72, 0x3060d0}, {1, 0x101c70}}))(scene);
    rays(scene, winLight, 0xfff0c0, .5, 520);
    Figure dome(scene);
    std::vector<Shape> ribs;
    // Sixteen ribs at steps of an eighth of pi close the circle. The half step keeps them off the
    // vertical and the horizontal through the light. They start at 96, hidden within the innermost
    // ring, which spans 93 to 103.
    for (int i = 0; i < 16; i++) {
        const double angle = (i + .5) * pi / 8;
        ribs.push_back(strand({winLight + dial(angle, 96), winLight + dial(angle, 330), winLight + dial(angle, 640)}, 5, 20));
    }
    for (const auto& [far, wide] : {std::pair{98., 10.}, {214., 6.}, {346., 10.}, {500., 15.}}) ribs.push_back(ring(winLight, far + wide / 2,
            far - wide / 2));
    dome.add(matter::porcelain, together(std::move(ribs)), around(winLight, 560, {{0, white}, {.6, 0xe0e8ff}, {1, 0x8090d0}}));
    place(scene, dome.canvas, 2);
    SeededRandom random(3);
    for (const auto& [x, y, wide] : {std::tuple{-10., 400., 130.}, {970., 400., 130.}, {-20., 250., 70.}, {980., 240., 70.}})
        foliage(scene, random, {x, y}, wide, 110, 380, 12, 0x0c2458, 0x4c80c8, winLight);
    Figure flock(scene);
    // Birds left of the middle have a negative turn and those to the right a positive one, so the
    // flock spreads outwards. The colour follows from x: 838 leaves 3 when divided by 5, which is
    // teal. Moving a bird can therefore recolour it, and x must not be negative, as it is cast to
    // an unsigned number.
    for (const auto& [x, y, size, turn, beat] :
         {std::tuple{330., 128., 20., -.5, .9}, {640., 120., 22., .6, .8}, {404., 96., 13., -.3, 1.}, {560., 90., 14., .3, .9}, {246., 200., 30., -.9, .8},
          {716., 176., 32., .9, 1.}, {216., 64., 30., -.9, 1.}, {838., 330., 34., 1.4, .9}, {126., 330., 36., -1.5, .85}, {872., 74., 46., 1., 1.},
          {84., 82., 48., -1., .94}})
        soaringBird(flock, {x, y}, size, turn, beat, std::array{hue::blue, hue::red, hue::amber, hue::teal, hue::pink}[std::size_t(x) % 5]);
    // Outlined once, after the last bird, so that the line goes around the flock as a whole.
    flock.outline({0x2848a8, .7}, 1);
    place(scene, flock.canvas, 4);
    grade(scene, .08, 1.08, .08);
    scene.put(under);
}

// Even numbers give a long, broad leaf with veins, odd ones a short, narrow one without. The paint
// fades to almost nothing at 98, just beyond the long leaf's tip at 97.
static void paintedLeaf(cairo_t* c, int number) {
    const double far = number % 2 ? 72 : 97;
    painted(leaf(dial(0, 12), dial(0, far), number % 2 ? 8 : 17), around({0, 0}, 98, {{0, {0xffffff, .43}}, {.5, {0xe8f0ff, .29}}, {1, {0xa8c8ff, .05}}}))(c);
    if (number % 2 == 0) drawn(together({curve({dial(0, 20), dial(0, 84)}), curve({dial(-.12, 62), dial(0, 50), dial(.12, 62)})}), {0x2040c8, .17}, 2)(c);
}

// The board for the amount won: porcelain, painted in blue around a plain blue pane.
static void paintedPlate(Figure& board, const Area& field) {
    board.add(matter::porcelain, plate(field.grown(21), 30), white);
    board.add(matter::lacquer(5), plate(field.grown(1), 14), darkerAtEdges(field, 0x2c48b8));
    board.mark(drawn(plate(field.grown(18.5), 28), cobalt, 2.4));
    board.mark(drawn(plate(field.grown(3), 16), 0xe0a050, 3));
    // The rim is 21 wide, so flowers placed 10.5 outside the field run along its middle.
    const auto bloom = [&](Point at, int number) {
        board.mark(paintedFlower(at, number % 2 ? 5. : 7.4));
    };
    int number = 0;
    // The count rises once per pair, so flowers facing each other have the same size while
    // neighbours alternate between 5 and 7.4. A field 200 wide gets eight pairs, from 14 to 189.
    // The count runs on into the sides.
    for (double x = field.x + 14; x < field.x + field.w - 8; x += 25) bloom({x, field.y - 10.5}, ++number), bloom({x, field.y + field.h + 10.5}, number);
    for (double y = field.y + 16; y < field.y + field.h - 8; y += 25) bloom({field.x - 10.5, y}, ++number), bloom({field.x + field.w + 10.5, y}, number);
}

static void porcelainFlower(Figure& heap, Point middle, int number) {
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, number * .9), middle); };
    // Numbers 3, 7, 11 and so on become a leaf instead of a flower. Returning the call from a void
    // function compiles only as long as `add` returns nothing.
    if (number % 4 == 3) return heap.add(matter::porcelain, placed(leaf({-26, 0}, {26, 4}, 12, 4)), 0xd8ecff, drawn(placed(curve("-22,0 0,3 20,3")), cobalt, 2));
    std::vector<Shape> petals;
    // Six petal centres at distance 15 also lie 15 apart, so discs of radius 11.5 overlap by 8 and
    // leave no gaps between neighbours.
    for (int i = 0; i < 6; i++) petals.push_back(placed(disc(dial(i * pi / 3, 15), 11.5)));
    heap.add(matter::porcelain, together(std::move(petals)), number % 3 ? 0xffffff : 0xffe0ec, [&](cairo_t* c) {
        for (int i = 0; i < 6; i++) drawn(placed(curve({dial(i * pi / 3, 6), dial(i * pi / 3, 20)})), cobalt, 2.4)(c);
    });
    // A radius of 6.4 covers the inner ends of the blue lines, which begin at 6.
    heap.add(matter::cast(metal::gold), disc(middle, 6.4));
}

// Hands over the drawing functions above, wrapped by the helper for each role: wheel, board and
// heap.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, paintedLeaf), .shower = tumbling(flatFeather(0x2848c0, 0x90c0ff)), .board = boardOf(paintedPlate),
            .jackpotOrnament = {ornament::fan(19, ornament::plume({{white, 0xe0e8ff, 0x90a0d0}})), signs::arched},
            .ground = heapOf(42, 84, porcelainFlower)};
}

}  // namespace art::slot_ovanthe
