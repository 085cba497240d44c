#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"

namespace art::greeter {

namespace gamelan {

constexpr Colour gold = 0xffac14, bronze = 0xf0902c, lacquer = 0xc0202c;

// Three gongs in a carved stand.
void gongs(Figure& p) {
    Sculpture s;
    s.mass(finish::lacquer, 1).plate(plate(-124, -74, 248, 66, 8), 0, 50, 5, lacquer);
    Mass& trim = s.mass(gilded, 1);
    for (const double y : {-80., -12.}) trim.plate(plate(-130, y, 260, 12, 5), 2, 62, 5, gold);
    for (const double side : {-1., 1.}) trim.chain({{{side * 122, -12, 10}, 11}, {{side * 124, -74, 10}, 11}, {{side * 140, -100, 10}, 9}, {{side * 126, -116, 10}, 7}, {{side * 118, -102, 10}, 5}}, gold);
    for (const double x : {-78., 0., 78.}) {
        const double r = x == 0 ? 42 : 34;
        Mass& gong = s.mass(gilded, 2).ball({x, -42, 26}, {r, r, 14}, bronze).ring({x, -42, 30}, r * .94, r * .1, gold);
        gong.blend(4).ball({x, -42, 40}, r * .34, 0xffc84a);
        gong.dye({x, -42, 40}, {r * .66, r * .66, 30}, 0xffb040, .1);
    }
    s.put(p);
}

void mallet(Figure& p, Point grip) {
    Sculpture s;
    s.mass(finish::wood, 0).limb({grip.x - 8, grip.y + 34, 0}, 5, {grip.x + 14, grip.y - 66, 0}, 5, 0x9a4a1c);
    s.mass(finish::wool, 0).ball({grip.x + 17, grip.y - 78, 0}, {22, 20, 20}, 0xf02860);
    s.mass(gilded, 0).ball({grip.x + 12, grip.y - 58, 0}, {9, 6, 9}, gold);
    s.put(p);
}

// Of gold leaf, with points like flames, and jasmine at its side.
void headdress(Figure& p, const Actor& who) {
    const Point brow = onHead(who.face, 0, -.74);
    const double u = who.u();
    const Joint joint({brow.x, brow.y, 0}, {.turn = who.face.turn});
    Sculpture s;
    Mass& leaf = s.mass(gilded, 1);
    Mass& gems = s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0);
    for (int i = -3; i <= 3; i++) {
        const double way = i * .44, high = u * (1.36 - std::abs(i) * .22);
        leaf.on(joint.at(Vec{std::sin(way) * 1.1, 0, std::cos(way) * 1.1} * u, {.turn = way}))
            .plate(blob({{-u * .3, u * .08, corner}, {-u * .32, -high * .4}, {0, -high, corner}, {u * .32, -high * .4}, {u * .3, u * .08, corner}}), 0, u * .12, u * .05, gold);
        gems.on(joint.at(Vec{std::sin(way) * 1.1, 0, std::cos(way) * 1.1} * u, {.turn = way})).ball(Vec{0, -.34, .08} * u, Vec{.1, .16, .08} * u, i % 2 ? 0x14c8a0 : 0xff2a4a);
    }
    s.put(p);
    const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
    for (int i = 0; i < 6; ++i) p.add(matter::petal, disc(at(1.12 + i % 2 * .06, -.3 + i * .3), 7), 0xfffaf0);
    blossom(p, at(1.12, -.46), 14, 0xff5a7a);
    bead(p, at(-1.06, .72), 8, gold);
}

}  // namespace gamelan

// She plays the gongs of the court.
void courtDancer(Figure& p) {
    using namespace gamelan;
    constexpr Hue velvet{0x7af0d0, 0x0a9a84, 0x03403c}, sash{0xffa0c0, 0xe02060, 0x6a0830};
    const Actor who{.face = {.centre = {-4, -270}, .size = 44, .skin = 0xd89860, .blush = 0xe05a48, .lips = 0xd01c30, .iris = 0x4a2410, .lidColour = 0xc8782c, .eyeSize = .9, .smile = .75,
                             .skull = Skull::slender, .chin = .06, .turn = -.26, .wing = 2},
                    .hair = {hairHue::black, Cut::bun, 0}, .tilt = -.1, .hips = {0, 4.1}, .build = 1.12};
    body(p, who);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, 1, 1.05), velvet.body, [&](cairo_t* c) {
        for (int row = 0; row < 8; ++row)
            for (const double x : {-.75, -.25, .25, .75}) painted(star(who.at(x + row % 2 * .25, .14 + row * .11), 4, 7, 2.2), {0xffe890, .9})(c);
    });
    ribbon(p, {who.at(-.9, .12), who.at(-.1, .4), who.at(.9, .76)}, 24, sash.body);
    p.add(matter::cast(metal::gold), strand({who.at(-.5, -.02), who.at(0, .13), who.at(.5, -.02)}, 12, 12));
    reach(p, who, {.side = 1, .hand = {1.4, 2.5}, .grasp = Grasp::open, .sleeve = .86, .cloth = velvet, .cuff = gold, .bones = .94});
    head(p, who, [&](cairo_t*) { headdress(p, who); });
    const Reach strikes{.side = -1, .hand = {-2.3, 1.1}, .grasp = Grasp::closed, .sleeve = .86, .cloth = velvet, .cuff = gold, .bones = .94};
    mallet(p, gripOf(who, strikes));
    reach(p, who, strikes);
    gongs(p);
}

}  // namespace art::greeter
