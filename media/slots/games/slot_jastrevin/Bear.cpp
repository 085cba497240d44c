// The white bear, who dances on his floe and fills a reel.
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

static const Colour snow = 0xf8fbff, cream = 0xfff2dc;

// `at` is its middle, its head points to the joint's right.
static void salmon(Sculpture& sculpture, Vec at, double tilt) {
    // The parts of the fish hang on this joint, so tilt turns it as a whole, and the coordinates
    // below are the fish's own.
    const Joint fish(at, {.turn = -.2, .tilt = tilt});
    Mass& skin = sculpture.mass(finish::scales, 5).on(fish);
    skin.ball({0, 0, 0}, {38, 15, 12}, 0xff7058).ball({30, 1, 0}, {18, 11, 10}, 0xff9078).dye({4, 14, 0}, {46, 12, 30}, 0xfff0e0, .3).dye({0, -16, 0}, {44, 9, 30}, 0xd83858, .5);
    skin.blend(2).plate(blob("-30,0 | -46,-16 -58,-20 | -52,0 -58,20 | -46,16 |"), 0, 5, 2, 0xff5048).plate(blob("-8,-10 | 2,-27 12,-26 | 14,-10 |"), 0, 5, 2, 0xff5048);
    sculpture.mass(finish::wet, 0).on(fish).ball({34, -3, 9}, 3.6, 0x180810);
}

// Dancing and roaring share this body. The step shifts the weight between -1 and 1, laughs opens
// the mouth, and the caller sets elbows and paws as points in the figure's space. When fed is set,
// the salmon is added and the paws lean inwards.
static void bear(Figure& figure, double phase, double step, double laughs, const Vec& leftElbow, const Vec& left, const Vec& rightElbow, const Vec& right, bool fed) {
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 18);
    body.ball({75, 236, -10}, {60, 62, 46}, snow).ball({75, 158, -8}, {50, 56, 38}, snow).limb({75, 90, 0}, 36, {75, 132, -2}, 46, snow).dye({75, 236, 40}, {42, 52, 30}, cream, .5);
    for (const double side : {-1., 1.}) {
        // The maximum lets just one foot rise at a time: at step .5 the right one lifts 13 and the
        // left stays down. The knee takes .6 of the lift.
        const double up = 26 * std::max(0., side * step);
        body.chain({{{75 + side * 26, 270, 0}, 30}, {{75 + side * 34, 306 - up * .6, 10}, 26}, {{75 + side * 32, 338 - up, 8}, 22}}, snow).ball({75 + side * 34, 348 - up, 22}, {27, 15, 28}, snow);
        Mass& soles = sculpture.mass(finish::horn, 0);
        for (const double toe : {-14., 0., 14.}) soles.ball({75 + side * 34 + toe, 352 - up, 48 - std::abs(toe) * .3}, {4, 5, 6}, 0x384058);
    }
    // The slanted bands depend on position alone; between them the wool keeps the colour it had
    // before.
    const auto stripes = [](Vec p, Colour before) { return std::sin((p.x + p.y * .4) * .42) > .2 ? Colour(0xffffff) : before; };
    sculpture.mass(finish::wool, 4).chain({{{34, 112, 0}, 9}, {{50, 124, 28}, 11}, {{75, 129, 38}, 11}, {{100, 124, 28}, 11}, {{116, 112, 0}, 9}}, 0xf02038).pattern(stripes);
    sculpture.mass(finish::wool, 4).chain({{{96, 126, 36}, 8}, {{110, 140, 42}, 10}, {{116 + 6 * step, 164, 40}, 10}}, 0xf02038).pattern(stripes);
    // The line from paw to paw sets the tilt. With step at 1 the paws are at 234 and 222, and the
    // angle is atan2(-12, 66), about -.18.
    if (fed) salmon(sculpture, between(left, right, .5) + Vec{10, -31, -8}, std::atan2(right.y - left.y, right.x - left.x));
    Mass& claws = sculpture.mass(finish::horn, 0);
    for (const double side : {-1., 1.}) {
        const Vec& to = side < 0 ? left : right;
        const Vec way = unit(fed ? Vec{-.3 * side, -1, .1} : Vec{.1 * side, -1, .2}), across = unit(cross(way, {0, 0, 1}));
        paw(sculpture, {}, {.from = {75 + side * 41, 152, 0}, .elbow = side < 0 ? leftElbow : rightElbow, .to = to, .width = 34, .coat = snow, .foot = snow, .way = way});
        // The claws sit 17.1 and 5.7 to either side, measured at right angles to the paw's
        // direction, so they follow it however it points. The outer pair lies 2 further back,
        // which rounds the row.
        for (const double toe : {-1.5, -.5, .5, 1.5}) claws.ball(to + way * (27 - 2 * std::abs(toe)) + across * (toe * 11.4) + Vec{0, 0, 5}, {3.4, 4.6, 5}, 0x384058);
    }
    beastHead(sculpture, {.joint = Joint({75, 66, 12}, {.turn = .2, .nod = -.06 * laughs, .tilt = -.05 - .08 * step}), .size = 46, .coat = snow, .mask = 0xffffff, .nose = 0x20242c, .iris = 0x4a2c18, .muzzle = .32,
                          .broad = 1.15, .cheeks = 0, .ears = Ears::round, .ear = .9, .within = 0xf0a0b0, .eye = 1.1, .closed = moment(phase, .75, .3), .laugh = .4 + .7 * laughs});
    sculpture.put(figure);
}

// On his floe he dances with his salmon, and roars with laughter.
void whiteBear(Figure& figure, double phase) {
    // The cosine runs through two full waves while phase goes from 0 to 1, so the dance ends where
    // it began.
    const double step = std::cos(2 * fullTurn * phase);
    for (const auto& [corners, colour] : {std::pair{"-6,402 2,346 34,334 60,402", 0x58b8f0}, {"156,402 150,344 118,332 90,402", 0x3898e0},
                                          {"18,402 10,346 50,336 104,338 142,348 132,402", 0xa8e8ff}, {"56,402 50,352 88,342 104,402", 0xd8f8ff}})
        figure.add(matter::gem, facet(corners), colour);
    bear(figure, phase, step, pulse(phase), {8, 204, 18}, {40, 228 + 6 * step, 58}, {142, 204, 18}, {106, 228 - 6 * step, 58}, true);
}

void bearRoars(Figure& figure) {
    // A still picture in full laughter: step 0 keeps both feet down, and without the salmon the
    // raised paws lean outwards.
    zoomed(figure, {75, 100}, {96, 146}, 1, [](Figure& roaring) { bear(roaring, 0, 0, 1, {4, 160, 10}, {8, 104, 30}, {146, 160, 10}, {146, 98, 30}, false); });
}

}  // namespace art::slot_jastrevin
