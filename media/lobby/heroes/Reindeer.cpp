/*
 * Models a reindeer in a sleigh between two presents, all in one sculpture that is put on the
 * figure at the end. The trunk, paws and sleigh share the sculpture's own coordinates, with the
 * ground near y = 0 and z towards the viewer. The head is built around its joint in units of its
 * size, so it can be turned or scaled as a whole.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"

namespace art::greeter {

namespace yule {

constexpr Colour coat = 0xb8682c, cream = 0xffe8cc, hoof = 0x4a2818, red = 0xe01c34, gold = 0xffac14, antler = 0xf4d8a8;

void sleigh(Sculpture& s) {
    // The side is 100 deep around z = 50, so its near face is at z = 100; the star and the gold
    // trim are placed against that.
    s.mass(finish::lacquer, 2).plate(blob("-126,-118 | -88,-116 -66,-62 20,-54 66,-72 92,-112 | 132,-104 124,-52 92,-18 | -98,-18 |"), 50, 100, 16, red);
    // The first chain follows the upper edge of the red outline above, so reshape both together.
    // The second is the runner, and two struts join it to the body.
    s.mass(gilded, 0).chain({{{-128, -120, 96}, 7}, {{-92, -114, 98}, 7}, {{-66, -62, 100}, 7}, {{20, -54, 100}, 7}, {{66, -72, 100}, 7}, {{94, -112, 98}, 7}, {{122, -118, 96}, 8}, {{128, -98, 96}, 6}}, gold)
        .chain({{{-124, -2, 96}, 6}, {{60, -2, 96}, 6}, {{118, -10, 96}, 6}, {{146, -42, 96}, 6}, {{128, -62, 96}, 6}}, gold)
        .limb({-70, -20, 92}, 5, {-74, -4, 94}, 5, gold).limb({64, -20, 92}, 5, {70, -4, 94}, 5, gold)
        .plate(star({0, -34}, 5, 18, 8), 101, 8, 3, gold);
}

void head(Sculpture& s, const Joint& at, double u) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& fur = beastHead(s, {.joint = at, .size = u, .coat = coat, .mask = cream, .nose = red, .iris = 0x6a3814, .muzzle = .56, .broad = 1.2, .cheeks = 0, .ears = Ears::none, .eye = 1.42, .gaze = {.05, 0},
                              .closed = -.12, .laugh = .9, .jaw = .08});
    // A mass of its own lets the nose glow without the fur doing so.
    s.mass({.gloss = 1.2, .focus = 60, .flesh = .6, .glow = .4}, 0).on(at).ball(on(0, .2, 1.46), on(.32, .28, .26), 0xff2420);
    Mass& horns = s.mass(finish::horn, .08 * u).on(at);
    for (const double side : {-1., 1.}) {
        // The head is made with no ears, so they are added to its fur here, with a blend that lets
        // them grow out of it.
        fur.on(at).blend(.1 * u).ball(on(side * 1.14, -.42, -.04), on(.5, .2, .13), coat, side * -.3).dye(on(side * 1.16, -.4, .14), on(.34, .11, .16), 0xf0a088, .3, side * -.3);
        horns.chain({{on(side * .36, -.76, 0), .15 * u}, {on(side * .74, -1.3, -.06), .13 * u}, {on(side * 1.2, -1.6, 0), .11 * u}, {on(side * 1.24, -2.2, .04), .05 * u}}, antler);
        // The side tines start inside the main beam, near its second and third balls, so no gap
        // shows where they branch off.
        horns.limb(on(side * .72, -1.28, -.04), .1 * u, on(side * .44, -1.72, .12), .045 * u, antler).limb(on(side * 1.14, -1.56, 0), .1 * u, on(side * 1.62, -1.84, .04), .045 * u, antler);
    }
}

}  // namespace yule

// Others may pull: it rides among the presents.
void reindeer(Figure& p) {
    using namespace yule;
    Sculpture s;
    gift(s, Joint({-66, -124, 20}, {.turn = .2, .tilt = -.1}), {62, 78}, 0x1c8ae8, 0xffffff);
    gift(s, Joint({74, -96, 30}, {.turn = -.2, .tilt = .12}), {50, 60}, 0x20b04c, 0xffd040);
    s.mass(finish::fur, 18).ball({4, -90, 20}, {54, 66, 42}, coat).ball({4, -134, 20}, {44, 42, 36}, coat).dye({4, -110, 62}, {28, 50, 30}, cream, .3);
    const Paw greets{.from = {40, -140, 30}, .elbow = {86, -136, 44}, .to = {100, -186, 60}, .width = 30, .coat = coat, .foot = hoof, .way = {.1, -1, .1}};
    paw(s, {}, greets);
    // This paw rests on the sleigh's edge: its z of 104 is just past the near face.
    paw(s, {}, {.from = {-32, -138, 30}, .elbow = {-62, -100, 70}, .to = {-34, -66, 104}, .width = 30, .coat = coat, .foot = hoof, .way = {.1, 1, .3}});
    sleigh(s);
    Mass& scarf = s.mass(finish::wool, 4).on(Joint({4, -156, 22}, {.nod = pi / 2 - .2})).ring({}, 38, 13, 0x18a858);
    // Leaves the tilted joint of the ring, so the hanging end is placed in the sculpture's own
    // coordinates. It starts at the front of the ring, whose radius of 38 around z = 22 reaches
    // about 60.
    scarf.on({}).chain({{{22, -150, 64}, 11}, {{30, -126, 70}, 12}, {{26, -102, 72}, 11}}, 0x18a858);
    head(s, Joint({0, -200, 44}, {.turn = .24, .nod = .04, .tilt = .07}), 46);
    s.put(p);
}

}  // namespace art::greeter
