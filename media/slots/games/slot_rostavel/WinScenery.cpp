// The scenery of the win celebrations: a lit carousel by night at the end of a pier. The sea mirrors its lamps.
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

constexpr double quay = 462;  // the upper edge of the sea

// Lamps are gathered in a layer of their own while the ride is built, and their light is added to
// the finished ride later.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage), lamps = scene.blank();
    sky(scene, {{0, 0x0c0838}, {.4, 0x382088}, {.7, 0xd04898}, {1, 0x40186c}}, {winLight, 0xff98c0, .8}, {});
    stars(scene, 160, 260);
    // Spaces lamps along a path and goes through the given colours in turn, starting again with
    // the first in each call. It paints into lamps and not into scene. The list must not be empty,
    // since its size is the divisor.
    const auto lit = [&](const Line& path, double spacing, double size, std::initializer_list<std::uint32_t> colours) {
        int number = 0;
        for (const Point at : placesAlong(path, spacing)) painted(disc(at, size), mix(colours.begin()[number++ % int(colours.size())], white, .35))(lamps);
    };
    constexpr Point peak{480, 78};
    constexpr double half = 372, eaves = 206;
    Figure ride(scene);
    ride.add(matter::paper, plate(480 - half * .86, eaves, half * 1.72, quay - eaves),
             around(winLight, 340, {{0, 0xfffbe0}, {.5, 0xffc070}, {1, 0xc83878}}));
    // The inner horses are smaller and stand higher than the outer ones, which puts them further
    // back on the platform.
    for (const auto& [x, y, zoom] : {std::tuple{250., 424., .86}, {366., 404., .7}, {594., 404., .7}, {710., 424., .86}}) {
        ride.add(matter::cast(metal::gold), plate(x - 3.4, eaves, 6.8, quay - eaves, 2));
        ride.stamp(standing(leapingHorse, {x, y}, zoom));
    }
    for (const double x : {176., 784.}) ride.add(matter::cast(metal::gold), plate(x - 8, eaves, 16, quay - eaves, 4));
    for (int i = 0; i < 14; i++) {  // the roof's stripes, which get narrower towards both sides
        // Equal steps of angle around a round roof, seen from the side. The outermost stripe is
        // about 9 wide and one beside the middle about 83.
        const auto at = [&](int seam) { return -std::cos(seam * pi / 14); };
        const double left = 480 + half * at(i), right = 480 + half * at(i + 1);
        // At .46 of the way out the edge is already .58 of the way down, so the roof curves
        // inwards like a tent. Neighbouring stripes use the same seam points and therefore meet
        // exactly.
        ride.add(matter::cloth, blob({{peak, corner}, {lerp(480, left, .46), lerp(peak.y, eaves, .58)}, {left, eaves, corner},
                                      {(left + right) / 2, eaves + 9}, {right, eaves, corner},
                                      {lerp(480, right, .46), lerp(peak.y, eaves, .58)}}), i % 2 ? 0xfff4f8 : 0xf02878);
        // Lights only the left seam of a stripe, because the right one belongs to the next stripe
        // and would be lit twice.
        lit({peak, {lerp(480, left, .46), lerp(peak.y, eaves, .58)}, {left, eaves}}, 17, 2.8, {0xffe070});
    }
    for (int i = 0; i < 13; i++) {  // boards around the edge of the roof
        // The inset of 4 at both ends leaves 736 for 13 boards, about 56.6 each.
        const double x = 480 - half + 4 + i * (2 * half - 8) / 13, wide = (2 * half - 8) / 13;
        ride.add(matter::lacquer(4), plate(x, eaves, wide, 36, 12), i % 2 ? 0x18b0d0 : 0x7030c8);
        ride.add(matter::cast(metal::gold), star({x + wide / 2, eaves + 17}, 5, 11, 5));
    }
    lit({{480 - half, eaves - 2}, {480 + half, eaves - 2}}, 19, 4, {0xffe070, 0x58e8ff});
    lit({{480 - half + 6, eaves + 38}, {480 + half - 6, eaves + 38}}, 19, 3.4, {0xffffc0, 0xff70b0});
    ride.add(matter::lacquer(5), plate(480 - half, quay - 30, half * 2, 28, 6), 0xd82870);
    lit({{480 - half, quay - 16}, {480 + half, quay - 16}}, 22, 4, {0xffe070, 0x58e8ff, 0xff70b0});
    ride.add(matter::wood, plate(-10, quay - 4, 980, 12), 0x8c5078);
    place(scene, ride.canvas, 2);
    for (const double x : {30., 930.}) {  // lamps along the pier
        lit({{x, 300}, {x, quay - 20}}, 24, 3.4, {0xffd070});
        lit({{x, 250}, {480 + (x - 480) * .77, eaves + 4}}, 20, 3.4, {0xff80c0, 0xffe070, 0x70f0ff});
    }
    // This has to follow the placing of the ride, which would cover the lamps, and precede the
    // reflection, so that the water shows their light too.
    shineOut(scene, lamps, 3.4);
    // Dark water is laid down first and the mirror image added from the same edge, quay + 8. The
    // two values must agree.
    painted(plate(-10, quay + 8, 980, 200), 0x180c48)(scene);
    reflect(scene, quay + 8, .9, 6);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: a stripe of the carousel's roof as seen from above, with lamps along its seam.
static void roofStripe(cairo_t* c, int number) {
    // Half of a sixteenth of a turn, which matches the 16 stripes asked for in winScenery, so they
    // close the circle without gaps. The colours alternate, which needs an even number of stripes.
    const double half = pi / 16;
    painted(facet({dial(0, 6), dial(-half, 94), dial(0, 98), dial(half, 94)}), around({0, 0}, 98,
            {{0, {0xfffce0, .35}}, {.6, number % 2 ? Colour(0xffffff, .23) : Colour(0xff60a8, .23)}, {1, {0xff90c8, .05}}}))(c);
    // Only the seam at +half gets lamps; the other one is lit by the neighbouring stripe.
    for (const double far : {40., 66., 90.}) painted(disc(dial(half, far), 2.6), {0xfff0a0, .35})(c);
}

static void puffed(Figure& heap, Point middle, double size, int number) {
    std::vector<Shape> lobes;
    // number turns the heap and shifts the sizes, so kernels differ without a random source. For
    // number 0 the factors are .44, .59, .54, .49 and .44.
    for (int i = 0; i < 5; i++) lobes.push_back(disc(middle + dial(number + i * 1.3, size * .52), size * (.44 + (i * 3 + number) % 4 * .05)));
    heap.add(matter::wax, together(std::move(lobes)), around(middle, size, {{0, 0xffd060}, {.35, 0xfff0b8}, {1, 0xfffdf4}}));
}

static void popcornShower(Figure& figure, double phase) {
    figure.view({0, 0}, 48);
    const double turn = phase * 2 * pi;
    std::vector<Shape> lobes;
    // The step 1.257 is a fifth of a turn. The furthest lobe reaches 9 + 10 = 19 from the centre
    // at 24, so the kernel stays inside its 48 units at any angle. It makes one whole turn per
    // phase and so ends as it began.
    for (int i = 0; i < 5; i++) lobes.push_back(disc(Point{24, 24} + dial(turn + i * 1.257, 9), 8 + i % 3));
    figure.add(matter::wax, together(std::move(lobes)), around({24, 24}, 18, {{0, 0xffc850}, {.4, 0xfff0b8}, {1, 0xfffdf4}}));
}

static void roundingBoard(Figure& board, const Area& field) {
    board.add(matter::lacquer(7), plate(field.grown(20), 28), along({field.x, field.y}, {field.x + field.w, field.y + field.h},
                                                                    {0xff70b0, 0xd02478, 0x78105c}));
    board.add(matter::lacquer(5), plate(field.grown(2), 16), darkerAtEdges(field, 0x44208c));
    board.add(matter::cast(metal::gold), drawn(plate(field.grown(2.4), 16), white, 4));
    // Growing by 11 puts the bulbs midway between the inner panel, grown by 2, and the outer edge,
    // grown by 20.
    const Area row = field.grown(11);
    Line path = edgeOf(row);
    int number = 0;
    constexpr std::uint32_t colours[] = {0xffe070, 0x58e8ff, 0xffffff};
    for (const Point at : placesAlong(path, 27)) bulb(board, at, 5.4, colours[number++ % 3]);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, roofStripe), .shower = popcornShower, .board = boardOf(roundingBoard),
            .jackpotOrnament = {ornament::theatre({0xff9ad0, 0xe0388e, 0x8a1470}, {0xfff0a0, 0x8af0ff}), signs::rounded},
            .ground = heapOf(30, 84, [](Figure& heap, Point middle, int number) { puffed(heap, middle, 20, number); })};
}

}  // namespace art::slot_rostavel
