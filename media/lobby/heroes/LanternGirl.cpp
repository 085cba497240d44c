/*
 * Paints a girl who poles a boat, in layers from back to front: loose hair, the blown back of the
 * dress, legs, body, the front of the dress, arms and pole, then the boat and at last her head
 * with its hat. The two halves of the dress must stay on either side of the legs in this order.
 * Body parts, hands and pole are worked out from `who`, but the dress's hem, the lotus and the
 * boat hold fixed points that don't follow her.
 */
#include "media/parts/Strides.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// Standing, she pushes her boat along by its pole; the evening wind has her dress.
void lanternGirl(Figure& p) {
    constexpr Hue silk{0xffa8c8, 0xf04a8a, 0x7a1450}, trousers{0xffffff, 0xf4ecff, 0xa894c8}, straw{0xfff4c0, 0xf0c460, 0xa0641c}, shoes{0xffd880, 0xc87828, 0x5a2810};
    Actor who{.face = {.centre = {-34, -322}, .size = 23, .skin = 0xffcca4, .lips = 0xe02c50, .iris = 0x4a2c18, .eyeSize = .84, .smile = .8,
                       .skull = Skull::slender, .nose = Nose::straight, .chin = .14, .slant = .08, .turn = .3, .nod = .02},
              .hair = {hairHue::black, Cut::bun, -.2}, .tilt = -.06, .hips = {.5, 5}, .shoulders = .2, .belly = .5, .build = 1.2};
    const Point crown = who.face.centre, hip = who.at(0, 1);
    // The middle strand comes last and lies on top. The strands fan out in the wind: their y
    // differs by 7.2 in all at the head and by 33.6 at the tips.
    for (const double off : {-12., 12., 0.})
        tail(p, {crown + Point{-8, -4 + off * .3}, crown + Point{-36, 12 + off}, crown + Point{-52, 48 + off * .8}, crown + Point{-92, 62 + off * 1.4}}, 30, 3, hairHue::black);
    // The back of her dress.
    const auto blossoms = [](const Line& places) {
        // The painter keeps its own copy of the places, since the list that a caller writes in
        // braces is gone after the statement. Five discs at steps of 1.257, a fifth of a turn,
        // make one flower.
        return [places](cairo_t* c) {
            for (const Point at : places)
                for (int i = 0; i < 5; ++i) painted(disc(at + dial(i * 1.257, 5), 4), {0xffe0a0, .9})(c);
        };
    };
    p.add(matter::silk, blob({{who.at(-.9, .8), corner}, {-64, -172}, {-104, -140}, {-146, -146, corner}, {-140, -108}, {-150, -76, corner}, {-104, -80}, {-58, -98}, {-10, -120},
                              {who.at(.5, 1), corner}}), across(hip - Point{130, 30}, hip, silk),
          blossoms({{-84, -112}, {-120, -124}, {-122, -94}}));
    stride(p, who, {.side = -1, .ankle = {-1.2, 11.4}, .toes = .1, .bow = 1, .width = 1.9}, trousers, shoes);
    stride(p, who, {.side = 1, .ankle = {3.2, 11.1}, .toes = .1, .bow = 1, .width = 1.9}, trousers, shoes);
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.05, {{46, -130}, {60, -84}, {38, -62, corner}, {2, -76}, {-26, -70, corner}, {-34, -120}}),
          across(who.at(-1, 0), {50, -100}, silk), all({folds(who.at(.2, .1), .8, 230, 9, alpha(silk.deep, .5), alpha(silk.light, .4)),
                  blossoms({{-34, -230}, {20, -110}, {-8, -140}, {30, -84}, {-4, -94}})}));
    // Her pole stands on the ground of the river.
    const Reach low{.side = -1, .hand = {3.3, 2.5}, .grasp = Grasp::closed, .sleeve = .9, .flare = .9, .cloth = silk, .cuff = 0xffd890, .bones = 1.16},
        high{.side = 1, .hand = {4, -.6}, .grasp = Grasp::closed, .sleeve = .9, .flare = .9, .cloth = silk, .cuff = 0xffd890, .bones = 1.1};
    // Both grips are computed before anything is drawn, because the pole's line is laid through
    // them.
    const Point above = gripOf(who, high), below = gripOf(who, low);
    const double way = angleOf(below, above);
    // This pass of the upper arm lies beneath the pole; the closed hands are painted over it
    // afterwards. Its `bones` has to equal that of `high`, or the two passes won't coincide.
    reach(p, who, {.side = 1, .hand = high.hand, .grasp = Grasp::none, .sleeve = .9, .flare = .9, .cloth = silk, .bones = 1.1});
    // The pole runs on 92 past the upper hand and 214 past the lower one, so it stays in both
    // fists when a pose changes.
    p.add(matter::wood, wire({polar(above, way, 92), polar(below, way + pi, 214)}, 8), 0xd8a050);
    reach(p, who, high);
    reach(p, who, low);
    // Her boat, with a lotus that burns for good luck.
    const Point candleAt{82, -52};
    p.lamp(candleAt - Point{0, 24}, 80, {0xffb04a, .5});
    // Petals go in pairs from the flattest to the steepest, so the inner ones overlap the outer.
    // This `way` hides the pole's angle of the same name.
    for (const double way : {-1.5, 1.5, -1., 1., -.5, .5})
        p.add(matter::petal, leaf(candleAt + Point{0, 14}, candleAt + Point{0, 14} + dial(way, 36), 10), along(candleAt + Point{0, 14},
                candleAt + Point{0, 14} + dial(way, 36), {0xffe8a0, 0xff6a9a}));
    candle(p, candleAt + Point{0, 4}, 18, 10);
    p.add(matter::wood, blob("-150,-54 | -104,-36 -30,-24 50,-26 124,-54 | 104,0 60,18 -70,20 -118,4 |"), across({-120, -40}, {100, 20},
            {0xf0a868, 0x9a4c24, 0x3a160c}), [](cairo_t* c) {
        for (const double y : {-10., 4.}) drawn(curve({{-140, y - 22}, {-30, y}, {118, y - 20}}), {0x2a0c08, .6}, 2.4)(c);
    });
    // The rim repeats the hull's upper edge, up to 2 units higher and wider, so a change to one
    // needs the same change to the other.
    p.add(matter::wood, strand({{-152, -56}, {-104, -37}, {-30, -24}, {50, -26}, {126, -56}}, 9, 9), 0xd89050);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        // The hat is set by plain offsets from `crown`, so it follows the centre of the face but
        // not its turn or nod; the blossom goes through onHead(), which gets the whole face.
        p.add(matter::cloth, blob({{crown + Point{-66, -2}, corner}, crown + Point{-30, -44}, {crown + Point{-4, -76}, corner}, crown + Point{32, -46}, {crown + Point{60, -12}, corner},
                                   crown + Point{0, -24}}), across(crown + Point{-40, -60}, crown + Point{40, -10}, straw), [&](cairo_t* c) {
            for (double t = .2; t < 1; t += .16)
                drawn(curve({between(crown + Point{-4, -76}, crown + Point{-66, -2}, t), between(crown + Point{-4, -76}, crown + Point{0, -24}, t), between(crown + Point{-4, -76},
                        crown + Point{60, -12}, t)}), {0x8a5418, .5}, 1.4)(c);
        });
        blossom(p, at(-.95, -.5), 10, 0xffffff);
    });
}

}  // namespace art::greeter
