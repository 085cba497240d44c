/*
 * Gathers what gives the slot its look. The function dress stores colours, shapes and the symbols'
 * drawing functions in a SlotLook and draws nothing itself; tendril and leafFrame are handed over
 * as functions too, to be run when their pictures are wanted.
 */
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

static void tendril(Figure& figure, const Foot& foot) {
    // Odd ranks curl at the right end and even ones at the left; start is then the opposite end,
    // since left + right - end leaves the other one.
    const double side = foot.rank % 2 ? 1 : -1, end = side > 0 ? foot.right : foot.left, start = foot.left + foot.right - end;
    Line vine{{start, foot.y - 4}, {(start + end) / 2, foot.y + 2}};
    // The curl winds inwards from a radius of 14 to about 2.6 at the last angle, 8.8. An angle
    // beyond 10.8 would make the radius negative.
    for (double angle = 0; angle < 9; angle += .8)
        vine.push_back(Point{end - side * 4, foot.y - 16} + dial(side * (pi - angle + .3 * swing(foot.phase, 2)), 14 - angle * 1.3));
    figure.add(matter::leaf, strand(vine, 4.4, 2), 0xa8f060);
    for (const double angle : {.3, 1.2}) greenLeaf(figure, vine.front(), vine.front() + dial(side * angle, 24), 6.4, hothouse);
    blossom(figure, vine.front(), 8, 0xffb4e6);
}

// A frame of leaves, which covers a little of the reels' edges.
static void leafFrame(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    SeededRandom random(8);
    Figure vine(c, wanted.size);
    for (const double side : {-1., 1.}) {
        const double x = width / 2 + side * (width / 2 - 13);
        const Line path = placesAlong({{x, height - 24}, {x, height / 2}, {x, 24}}, 15);
        vine.add(matter::leaf, wire(path, 3), 0x388830);
        for (std::size_t i = 0; i + 1 < path.size(); i++)
            greenLeaf(vine, path[i], polar(path[i], angleOf(path[i], path[i + 1]) + (i % 2 ? .5 : -.5), random.between(20, 26)), 6.4, hothouse);
        // Blossoms stand at 3, 9, 15 and so on, which leave 3 and 1 in turn when divided by 4, so
        // the colours alternate.
        for (std::size_t i = 3; i < path.size(); i += 6) blossom(vine, path[i], 9, i % 4 == 1 ? 0xfff4f8 : 0xff88c8);
    }
    place(c, vine.canvas, 2);
}

void dress(SlotLook& look) {
    look.base = 0x104824;
    look.reels = 0x14704c;
    look.symbols = {{"S1", chrysalis}, {"W1", gardener}, {"A", glasswing}, {"B", wateringCan}, {"C", passionFlower}, {"D", ladybird}, {"E", snail}};
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::leaded(metal::copper);
    // The foot has to be set after ranks, whose assignment replaces the whole value.
    look.ranks.foot = tendril;
    look.winner = cheering(gardenerCheers, 0x28180c);
    look.companion = cheering(ladybirdCheers, 0x1c1438);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xf0fff0, 0xb8d8c0};
    look.frame.relief = [](double length, int) { return together({wire({{0, -6}, {length, 6}}, 1.8), wire({{0, 6}, {length, -6}}, 1.8)}); };
    look.pattern = [](Point centre, double size) { return leaf(centre + Point{-.6, .7} * size, centre + Point{.6, -.7} * size, size * .4); };
    look.lineBox = [](Point middle, double w, double h) { return leaf(middle - Point{w * .44, -4}, middle + Point{w * .44, -4}, h * .72); };
    look.more = [](Gallery& gallery, const SlotGame&) { gallery.add("leavesBg", leafFrame); };
}

}  // namespace art::slot_wendrasil
