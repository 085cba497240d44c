#include "media/parts/Eaves.h"

#include "media/paint/Noise.h"
#include "media/parts/Plants.h"

namespace art {

void tiledRoof(Figure& figure, Point eaves, double half, double height, Colour tiles) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(eaves + Point{x * half, -y * height}, sharp); };
    figure.add(matter::lacquer(2), blob({at(-.6, 1, true), at(.6, 1, true), at(.76, .5), at(1, .26, true), at(.8, 0), at(0, -.02),
                                         at(-.8, 0), at(-1, .26, true), at(-.76, .5)}),
               down(eaves.y - height, eaves.y, {{0, tiles * 1.4}, {1, tiles * .8}}), [&](cairo_t* c) {
                   for (double x = -.9; x < 1; x += 8 / half) drawn(curve({at(x * .68, 1), at(x * .8, .45), at(x, -.1)}), alpha(tiles * .35, .8), 1.6)(c);
               });
    figure.add(matter::lacquered, wire({at(-.68, 1.16), at(-.54, 1), at(.54, 1), at(.68, 1.16)}, height * .17), tiles * .8);
}

void paperLamp(Figure& figure, Point middle, double r, Colour paper, bool lit) {
    figure.add(matter::lacquer(1), plate(middle.x - r * .45, middle.y - r * 1.4, r * .9, r * 2.8, 1.5), 0x30181c);
    figure.add(matter::petal, oval(middle, r, r * 1.2), around(middle, r * 1.2, {{0, mix(paper, 0xfff4b0, lit ? .95 : .3)}, {1, paper}}),
               drawn(rungs({middle - Point{0, r * 1.2}, middle + Point{0, r * 1.2}}, r * 2, r * 2, 6, .12), alpha(paper * .5, .5), r * .06));
    if (lit) figure.halo(middle, r * 3, {{0, {0xffc060, .8}}, {1, {0xffa040, 0}}});
}

void bloomingBough(Figure& figure, const Line& bough, double thickness, double bloom, Colour petals) {
    figure.add(matter::wood, strand(bough, thickness, thickness * .3), 0x5a3028);
    Dice random(int(bough.front().x));
    for (const Point at : placesAlong(bough, bloom * .9))
        blossom(figure, at + Point{random.between(-1, 1), random.between(-1.3, 1.3)} * bloom, bloom * random.between(.7, 1.1), petals, 5, at.x);
}

}  // namespace art
