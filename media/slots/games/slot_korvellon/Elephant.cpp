#include "media/parts/Coins.h"
#include "media/parts/ElephantHead.h"
#include "media/parts/HeavyBody.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

// White, with a silken cloth on his brow.
static void festiveHead(Sculpture& sculpture, ElephantHead elephant) {
    const double u = elephant.size;
    elephant.hide = 0xf4ecff, elephant.within = 0xff90b8;
    Mass& head = elephantHead(sculpture, elephant);
    head.pattern([u](Vec p, Colour before) {
        const double inside = 1 - std::abs(p.x) / (.52 * u) - std::max(0., p.y / u + .62) / .74;
        return p.z < 0 || inside < 0 ? before : inside < .17 ? Colour(0xffc030) : Colour(0x10b878);
    });
    sculpture.mass(finish::metal, 1).on(elephant.joint).plate(star({0, -.52 * u}, 8, .24 * u, .15 * u), head.front({0, -.52 * u}).z + .02 * u, .1 * u, .04 * u, 0xffd048);
    sculpture.mass(finish::lacquer, 0).on(elephant.joint).ball(head.front({0, -.52 * u}) + Vec{0, 0, .08 * u}, .11 * u, 0xf01848);
}

static void garland(Figure& figure, const Line& line, double size) {
    int number = 0;
    for (const Point at : placesAlong(line, size * 1.36)) orchid(figure, at, size, 1, number++ % 2 ? 0xc838e8 : 0xff58a8);
}

void whiteElephant(Figure& figure, double phase) {
    const double up = .5 * pulse(phase);
    Sculpture sculpture;
    sculpture.mass(finish::hide, 10).ball({75, 124, -24}, {42, 34, 26}, 0xe8dcf8);
    festiveHead(sculpture, {.joint = Joint({74, 54, 0}, {.turn = -.2, .nod = -.02, .tilt = .05 - .04 * swing(phase)}), .size = 32,
                            .trunk = {{-.02, 1, 1}, {-.1, 1.5, 1.1}, {-.5, 1.72, 1.2}, {-1, 1.56 - up * .6, 1.3}, {-1.24, 1.16 - up, 1.34}, {-1.04, .86 - up, 1.4}},
                            .flap = .7 * pulse(phase, 2), .closed = moment(phase, .5, .25)});
    sculpture.put(figure);
    garland(figure, "32,100 46,118 75,124 104,118 118,100", 12);
    figure.outline({0x241440, .95});
}

// A garland round his neck, and gold out of his trunk.
void elephantSprays(Figure& figure) {
    for (int i = 0; i < 6; i++)  // in one arc out of its trunk
        starCoin(figure.canvas, Point{92, 66} + Point{50 * std::cos(i * .5), -44 * std::sin(i * .5)}, 7 + i * .9, {.5 + i * .37, i * 1.1, i * .9});
    Sculpture sculpture;
    heavyBody(sculpture, {.neck = {92, 204, -20}, .hide = 0xf0e6ff, .belly = 0xffd8ec, .left = {-70, -14, 60}, .right = {74, 2, 74}});
    festiveHead(sculpture, {.joint = Joint({90, 146, 20}, {.turn = .16, .nod = -.08, .tilt = -.06}), .size = 40,
                            .trunk = {{.16, .86, 1.3}, {.54, .9, 1.7}, {.96, .4, 1.8}, {1.04, -.4, 1.7}, {.94, -1, 1.6}, {1.1, -1.6, 1.5}}, .flap = .5});
    sculpture.put(figure);
    garland(figure, "46,206 58,236 92,250 126,236 138,206", 15);
}

}  // namespace art::slot_korvellon
