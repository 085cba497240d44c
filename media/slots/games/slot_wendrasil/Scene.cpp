// The background of the reels: a greenhouse at noon. In free games, lanterns hang among its leaves.
#include <algorithm>

#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

// The rib only guides the blades and is not drawn. Its tip lies exactly length from the root, bent
// .35 further to the side it leans to. Blades shrink along the way: for a length of 130 they go
// from about 45 near the root to 18 near the tip. Joined in one shape, they share one gradient
// from root to tip.
void palmFrond(Figure& figure, Point root, double angle, double length, const LeafColours& colours) {
    const double droop = angle > 0 ? 1 : -1;
    const Line rib{root, root + dial(angle, length * .55), root + dial(angle + droop * .35, length)};
    std::vector<Shape> blades;
    for (const Point at : placesAlong(rib, 11))
        for (const double side : {-1., 1.})
            blades.push_back(leaf(at, at + dial(angle + droop * .3 + side * .9, length * .3 * (1.15 - distance(at, root) / length * .7)), 4.4));
    figure.add(matter::leaf, together(blades), along(root, rib.back(), {{0, colours.dark}, {1, colours.light}}));
}

// The large round window at the end of the greenhouse: rings of coloured panes around the sun.
void stainedWindow(Layer& scene, Point sun, double zoom) {
    filled(around(sun, 600, {{0, 0xfffff0}, {.2, 0xfff0a0}, {.5, 0x90d880}, {.8, 0x38a888}, {1, 0x0c6058}}))(scene);
    // Six radii bound five rings, since each ring also reads the next radius. The zoom scales
    // these alone; the glow behind and the sun's disc keep their size.
    const double radii[] = {76 * zoom, 150 * zoom, 236 * zoom, 334 * zoom, 446 * zoom, 580 * zoom};
    const Colour stained[] = {0x68d870, 0xffd840, 0xff90c0, 0x88e058, 0x48c8d0, 0xa888ff};
    SeededRandom random(12);
    std::vector<Shape> lead;
    for (int number = 0; number < 5; number++) {
        const int panes = number < 2 ? 16 : 32;
        for (int i = 0; i < panes; i++) {
            const double from = (i - .5) * 2 * pi / panes, to = (i + .5) * 2 * pi / panes;
            const auto at = [&](double angle, double far) { return LinePoint(polar(sun, angle, far), corner); };
            const Shape pane = facet({at(from, radii[number]), at(from, radii[number + 1]), at(to, radii[number + 1]), at(to, radii[number])});
            // Odd rings are stained and even ones pale. In ring 1 the index runs 0, 2, 4 and in
            // ring 3 it runs 0, 4, 2, so both use the same three colours in opposite order.
            const Colour glass = number % 2 ? stained[std::size_t(i * (number + 1)) % 6] : mix(0xd8fff0, 0x58c8a0, number / 5.);
            painted(pane, alpha(glass * random.between(.82, 1), number == 3 ? .86 : number % 2 ? .62 : .34))(scene);
            lead.push_back(wire({at(from, radii[number]), at(from, radii[number + 1])}, 4.4));
        }
        lead.push_back(ring(sun, radii[number] + 4, radii[number] - 3));
    }
    Figure iron(scene);
    iron.add(matter::enamel, together(lead), 0x2c5c50);
    place(scene, iron.canvas, 2);
    painted(disc(sun, 240), fading(sun, 240, {0xfffce0, .95}))(scene);
}

static void glassLantern(Layer& scene, Point middle) {
    glowSpot(scene, middle, 96, {0xffb050, .7});
    // The canvas reaches 70 units from the middle on each side, enough for the top of the hanging
    // wire at 60; a longer wire needs a larger area.
    Figure lantern(scene, Area{middle.x, middle.y, 0, 0}.grown(70));
    lantern.mark(moved(facet("-14,-16 14,-16 10,18 -10,18"), middle), around(middle, 22, {0xffffff, 0xffe080, 0xff9830}));
    lantern.add(matter::cast(metal::copper),
                moved(together({facet("0,-30 18,-15 -18,-15"), plate(-12, 17, 24, 4), wire("0,-28 0,-60", 2), wire("-14,-16 -10,18", 2),
                                wire("14,-16 10,18", 2)}), middle));
    lantern.canvas.put(scene);
}

void scene(cairo_t* under, bool freeGames) {
    constexpr Point sun{480, 210};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stainedWindow(scene, sun, 1.16);  // with the window's brightest ring beside the reels
    if (!freeGames) added(filled({0xffe070, .26}))(scene);
    if (freeGames) filled(around(sun, 560, {{0, {0x40308c, .5}}, {1, {0x0c0c48, .74}}}))(scene);
    Figure plants(scene);  // dark plants in front of the light
    for (const double side : {-1., 1.}) {
        // Roots lie at x -16 and 976, just outside the picture. Multiplying by -side turns a
        // positive angle inwards on both sides, so 1.9 hangs down into the view and -.1 leans
        // slightly out.
        for (const auto& [y, turn, length] : {std::tuple{90., 1.9, 130.}, {560., .2, 190.}, {570., .62, 170.}, {570., -.1, 130.}})
            palmFrond(plants, {480 + side * 496, y}, -side * turn, length, {0x06382c, 0x48a840});
        for (const auto& [x, y, colour] : {std::tuple{30., 520., 0xff78c0u}, {66., 548., 0xfff4f8u}, {10., 552., 0xffd838u}})
            blossom(plants, {480 + side * (480 - x), y}, 20, colour, 6, x);
    }
    innerShadow(plants.canvas, {0xf0ffa0, .7}, {0, 1}, 1.3, 1.2);
    // In free games the plants are darkened on their own canvas after their light rim is drawn, so
    // the rim dims too and the window behind is left as it is.
    if (freeGames) tint(plants.canvas, filled({0x100c38, .35}));
    place(scene, plants.canvas, 4);
    Figure climbers(scene);
    constexpr std::uint32_t blooms[] = {0xff3890, 0xffc020, 0xf03040, 0xff7828, 0x9848f0};
    for (const double side : {-1., 1.}) {  // a climbing plant with flowers, up to the roof
        const auto x = [&](double fromEdge) { return 480 + side * (480 - fromEdge); };
        const Line stem{{x(34), 570}, {x(10), 470}, {x(38), 370}, {x(12), 270}, {x(36), 170}, {x(14), 60}};
        climbers.add(matter::leaf, strand(stem, 8, 4), 0x48a040);
        // The right side starts its count at 2, so its leaves and roses do not mirror the left.
        // Its first rose is at the second place, with colour 2, where the left begins at the first
        // place with colour 0.
        int number = side > 0 ? 2 : 0;
        for (const Point at : placesAlong(stem, 21)) {
            const double out = number % 2 ? 1 : -1;
            greenLeaf(climbers, at, at + Point{out * 27, -8. - number % 3 * 6}, 9, hothouse, out * 3);
            if (number % 3 == 0) rose(climbers, at + Point{out * -8, 2}, 16, blooms[std::size_t(number / 3 + (side > 0)) % 5], number);
            number++;
        }
    }
    pasted(climbers, {150, 134}, {26, 420}, .4, [](Figure& guest) { ladybird(guest, 0); }, .4);
    pasted(climbers, {150, 134}, {934, 420}, .42, [](Figure& guest) { snail(guest, 0); }, -.3);
    butterfly(climbers, {931, 236}, .4, -.4, .95, 0xf048a0);
    if (freeGames) tint(climbers.canvas, filled({0x100c38, .3}));
    place(scene, climbers.canvas, 4);
    // Lanterns come after both tints, so they stay bright among the darkened leaves.
    if (freeGames) for (const Point at : Line("50,48 910,48 22,400 938,400")) glassLantern(scene, at);
    motes(scene, 60, {0, 0}, {960, 500}, {0xfff8b0, 0xffb4e6}, freeGames ? 4 : 2.4);
    grade(scene, .16, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_wendrasil
