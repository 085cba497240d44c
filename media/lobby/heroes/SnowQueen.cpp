#include "media/lobby/heroes/Poise.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Strides.h"

namespace art::greeter {

namespace frost {

constexpr Finish ice{.gloss = 1.1, .focus = 50, .fuzz = .3, .flesh = .7, .glow = .22};
constexpr Colour clear = 0x5ab8ff, deep = 0x2a70e8, ermine = 0xf4f8ff;

void crystal(Mass& mass, Point foot, Point tip, double half, double z, Colour colour) {
    const double way = angleOf(foot, tip) + pi / 2;
    const auto at = [&](double along, double across) { return polar(between(foot, tip, along), way, across * half); };
    mass.blend(0).plate(facet({at(0, -.7), at(.76, -1), at(1, -.1), at(.8, 1), at(0, .7)}), z, half * .9, half * .42, colour);
}

void throne(Figure& p) {
    Sculpture s;
    Mass& back = s.mass(ice, 0);
    for (const auto& [x, top, lean, half] : {std::tuple{104., -236., 34., 17.}, {78., -320., 28., 21.}, {42., -392., 14., 24.}})
        for (const double side : {-1., 1.}) crystal(back, {side * x * .8, -20}, {side * (x + lean * .5), top}, half, -60 + x * .2, half > 20 ? clear : deep);
    crystal(back, {0, -60}, {2, -436}, 30, -66, 0x9adcff);
    for (const double side : {-1., 1.}) {
        back.plate(plate(side * 102 - 20, -132, 40, 22, 6), 20, 100, 7, 0xb8ecff);
        back.plate(plate(side * 102 - 15, -116, 30, 116, 4), 14, 84, 8, deep);
        crystal(back, {side * 122, 2}, {side * 138, -66}, 13, 50, clear);
    }
    s.put(p);
}

// Ermine: white, with the black tips of tails.
void fur(Figure& p, const Line& seam, double radius) {
    Sculpture s;
    Mass& wool = s.mass(finish::wool, radius * .5);
    const Line way = placesAlong(seam, radius * .9);
    for (const Point at : way) wool.ball({at.x, at.y, 0}, radius, ermine);
    for (std::size_t i = 1; i < way.size(); i += 3) wool.dye({way[i].x, way[i].y + radius * .2, radius}, Vec{.16, .4, .6} * radius, 0x2c3660, .3);
    s.put(p);
}

void sceptre(Figure& p, Point foot, Point head) {
    Sculpture s;
    s.mass(finish::metal, 0).limb({foot.x, foot.y, 0}, 5, {head.x, head.y, 0}, 4, 0xd8ecff);
    Mass& star = s.mass(ice, 1).on(Joint({head.x, head.y, 6}));
    for (int i = 0; i < 6; i++) {
        const Point tip = dial(i * pi / 3, 33);
        star.limb({}, 5, {tip.x, tip.y, 0}, 3.4, 0xc8f4ff);
        for (const double aside : {-.36, .36}) {
            const Point twig = dial(i * pi / 3 + aside, 28);
            star.limb({tip.x * .52, tip.y * .52, 0}, 3.4, {twig.x, twig.y, 0}, 2.4, 0xc8f4ff);
        }
    }
    star.ball({0, 0, 4}, 9, deep);
    s.put(p);
    p.lamp(head, 46, {0x8af0ff, .5});
}

}  // namespace frost

// On her throne of ice, with the star that sends out the snow.
void snowQueen(Figure& p) {
    using namespace frost;
    constexpr Hue gown{0xc0d0ff, 0x3058e8, 0x141c8a}, hair{0xffffff, 0xd8e4f8, 0x7a8cc0};
    const Actor who{.face = {.centre = {-4, -294}, .size = 37, .skin = 0xffdcc8, .blush = 0xff8aa0, .lips = 0xc82a5a, .iris = 0x28b0f0, .lidColour = 0x6a8ae0, .eyeSize = .88,
                             .smile = .62, .skull = Skull::slender, .nose = Nose::straight, .chin = .08, .slant = .12, .turn = -.28, .nod = .02, .wing = 1.6},
                    .hair = {hair, Cut::waves, .3}, .tilt = -.1, .hips = {0, 3.9}, .build = 1.12};
    throne(p);
    body(p, who);
    Sculpture skirt;
    Mass& silk = bell(skirt, {.waist = {0, -136}, .girth = 34, .hem = 104, .silk = gown.body, .trim = ermine});
    for (const double side : {-1., 1.}) silk.blend(20).ball({side * 34, -92, 56}, {34, 30, 34}, gown.body);  // her knees
    for (int i = 0; i < 24; i++) silk.dye({(i % 6 - 2.5) * 32 + i / 6 % 2 * 16 - 8, -26. - i / 6 * 21, 80}, {3.4, 3.4, 70}, white, .3);
    skirt.put(p);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, .72, 1.04), gown.body);
    p.add(matter::cast(metal::seaSilver), strand({who.at(-1.04, .68), who.at(0, .78), who.at(1.04, .68)}, 10, 10));
    reach(p, who, {.side = 1, .hand = {2.6, 2.7}, .grasp = Grasp::closed, .sleeve = .86, .flare = 1.5, .cloth = gown, .cuff = ermine, .bones = .92});
    const Reach holds{.side = -1, .hand = {-2.9, 1.1}, .grasp = Grasp::closed, .sleeve = .86, .flare = 1.5, .cloth = gown, .cuff = ermine, .bones = .92};
    const Point grip = gripOf(who, holds);
    sceptre(p, grip + Point{4, 130}, grip + Point{-6, -122});
    reach(p, who, holds);
    fur(p, {who.at(-1.1, .16), who.at(-.66, .08), who.at(0, .26), who.at(.66, .08), who.at(1.1, .16)}, 15);
    p.add(matter::gem, oval(who.at(0, .28), 9, 12), 0x2a7aff);
    head(p, who, [&](cairo_t*) {
        const Point brow = onHead(who.face, 0, -1.02);
        Sculpture s;
        Mass& crown = s.mass(ice, 0).on(Joint({brow.x, brow.y, 0}, {.turn = who.face.turn}));
        for (int i = -3; i <= 3; i++) {
            const double way = i * .42, high = 52 - std::abs(i) * 9;
            crown.on(Joint({brow.x, brow.y, 0}, {.turn = who.face.turn}).at({std::sin(way) * 34, 0, std::cos(way) * 30}, {.turn = way}))
                .plate(facet({{-8, 6}, {-9, -high * .5}, {0, -high}, {9, -high * .5}, {8, 6}}), 0, 7, 3, i % 2 ? clear : Colour(0xd8f8ff));
        }
        s.put(p);
    });
}

}  // namespace art::greeter
