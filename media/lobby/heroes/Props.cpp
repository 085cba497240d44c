/*
 * Models things to wear, hold and sit in as pieces on joints. Most functions add masses of their
 * own to a sculpture, while the coin and the stripes work on a mass that the caller owns. Larger
 * things use smaller ones: a sitting beast gets two soles, a sleeve goes over a paw, and a gift
 * wears a bow tie. Nothing reaches the figure until the sculpture is put there, as `put` does at
 * the end, with a zoom.
 */
#include "media/lobby/heroes/Props.h"

namespace art {

namespace {

constexpr Colour bright = 0xffac14, deep = 0xec800a;

}  // namespace

void goldCoin(Mass& gold, const Joint& at, double radius) {
    gold.on(at).blend(0).plate(disc({0, 0}, radius * .9), 0, radius * .16, radius * .03, deep);
    // The joint set above still holds here, but the blend is new. Both stay set on the caller's
    // mass afterwards, so set them again before adding other pieces to it.
    gold.blend(radius * .06).ring({}, radius * .9, radius * .12, bright);
    gold.plate(star({0, 0}, 5, radius * .62, radius * .28), radius * .1, radius * .12, radius * .05, 0xffd850);
}

void crown(Sculpture& sculpture, const Joint& at, double radius, double high) {
    constexpr Colour jewels[]{0xff2a5a, 0x14c8e0, 0x2ac85a};
    Mass& metal = sculpture.mass(gilded, radius * .06);
    Mass& gems = sculpture.mass({.gloss = 1.2, .focus = 60, .flesh = .6, .glow = .35}, 0);
    const auto place = [&](int i, double out) { return Vec{std::sin(i * pi / 4), 0, std::cos(i * pi / 4)} * (radius * out); };
    for (int i = 0; i < 8; i++) {
        const Joint side = at.at(place(i, 1), {.turn = i * pi / 4});
        // Eight plates stand around the head. Half a side of an octagon around the radius is
        // tan(pi / 8) = .414 of it, so .42 just makes neighbours meet.
        const double half = radius * .42;
        metal.on(side).plate(blob({{-half, 0, corner}, {-half, -high * .42, corner}, {0, -high, corner}, {half, -high * .42, corner}, {half, 0, corner}}), 0, radius * .1,
                             radius * .04, bright);
        metal.ball({0, -high * 1.04, 0}, radius * .11, bright);
        // Eight points share three colours in turn; the last gets the second colour and the first
        // the first, so no two neighbours match.
        gems.on(side).ball({0, -high * .4, radius * .05}, {radius * .12, radius * .15, radius * .08}, jewels[i % 3]);
    }
    metal.on(at.at({}, {.nod = pi / 2})).ring({}, radius * 1.04, radius * .09, bright);
}

void stripe(Mass& fur, const Stripes& of) {
    // The pattern copies `of`, so it doesn't depend on the caller's stripes living on.
    fur.pattern([=](Vec place, Colour before) {
        const Vec way = of.to - of.from, off = place - of.from;
        // How far along the limb the place is, from 0 to 1. `from` and `to` must differ, or this
        // divides by zero.
        const double share = dot(off, way) / dot(way, way);
        const Vec beside = off - way * share;
        // The distance from the limb's middle line, 1 at its edge. Depth is left out, so the
        // stripes run as seen from the front.
        const double aside = std::hypot(beside.x, beside.y) / (of.width / 2);
        if (share < 0 || share > 1 || aside > 1.3) return before;
        const double wave = share * of.count - std::floor(share * of.count) - .5;
        // A stripe's half thickness grows from nothing near the middle line to .3 of a period at
        // the edge, so it ends in a point. With a count of 5, share .5 gives a wave of 0, which at
        // the edge is full colour. The .2 bends the stripes along the limb as they run inwards.
        return mix(before, of.colour, smooth(0, .06, .3 * smooth(.1, 1, aside) - std::abs(wave + .2 * (1 - aside))));
    });
}

static void sole(Sculpture& s, const Joint& at, const Sitting& beast) {
    Mass& fur = s.mass(beast.fur, 8).on(at).ball({}, {34, 36, 20}, beast.foot);
    Mass& pads = s.mass(finish::hide, 3).on(at).ball({0, 6, 14}, {18, 15, 10}, beast.pad);
    for (int toe = -1; toe <= 2; toe++) {
        // Four toes stand at -25.5, -8.5, 8.5 and 25.5, the outer ones 5 lower, in an arc.
        const Vec end{(toe - .5) * 17, -32 + std::abs(toe - .5) * 5, 6};
        fur.ball(end, 12, beast.foot);
        pads.ball(end + Vec{0, 0, 8}, {6.5, 7.5, 6}, beast.pad);
    }
}

Mass& sitting(Sculpture& s, const Sitting& beast) {
    const double wide = beast.stout;
    Mass& fur = s.mass(beast.fur, 24).ball({0, -98, 0}, {74 * wide, 80, 62}, beast.coat).ball({0, -160, 0}, {58 * wide, 50, 46}, beast.coat);
    for (const double side : {-1., 1.}) {
        fur.ball({side * 62, -48, 20}, {44, 46, 50}, beast.coat);
        sole(s, Joint({side * 78, -34, 74}, {.turn = side * .25, .nod = -.1, .tilt = side * .24}), beast);
    }
    // `fur` is still used here after `sole` has added masses, so the sculpture must keep such
    // references valid.
    return fur.dye({0, -104, 64}, {48 * wide, 74, 50}, beast.belly, .2);
}

void sleeve(Sculpture& sculpture, const Paw& arm, const Finish& weave, Colour cloth, Colour cuff) {
    paw(sculpture, {}, arm);
    const double r = arm.width * .62;
    // The sleeve ends at .62 of the forearm; the cuff starts 2 before that and is wider, so it
    // hides the seam.
    const Vec end = between(arm.elbow, arm.to, .62), way = unit(arm.to - arm.elbow);
    sculpture.mass(weave, 2).chain({{arm.from, r * 1.15}, {between(arm.from, arm.elbow, .55), r * 1.06}, {arm.elbow, r}, {end, r * 1.04}}, cloth);
    sculpture.mass(weave, 2).limb(end - way * 2, r * 1.16, end + way * (r * .36), r * 1.2, cuff);
}

Paw fist(Vec from, Vec elbow, Vec to, double width, Colour coat) {
    // The paw faces back against the arm's sideways reach, and a little towards the viewer.
    return {.from = from, .elbow = elbow, .to = to, .width = width, .coat = coat, .foot = coat, .way = {from.x < to.x ? -1. : 1., 0, .4}};
}

void topHat(Sculpture& sculpture, const Joint& brim, double radius, Colour silk, Colour band) {
    const double r = radius;
    sculpture.mass(finish::silk, r * .08).on(brim)
        .turnery(blob({{0, -r * 1.45, corner}, {r * .98, -r * 1.5}, {r * 1.04, -r * 1.4}, {r * .84, -r * .7}, {r * .88, 0, corner}, {0, 0, corner}}), {}, silk)
        .turnery(blob({{0, -r * .05, corner}, {r * 1.1, -r * .05}, {r * 1.5, -r * .2}, {r * 1.52, -r * .1}, {r * 1.1, r * .1}, {0, r * .1, corner}}), {}, silk);
    // The band's radius of .9 to .93 is more than the crown's .84 to .88 there, so it shows
    // outside the silk.
    sculpture.mass(finish::silk, 1).on(brim).turnery(blob({{0, -r * .4, corner}, {r * .9, -r * .4, corner}, {r * .93, -r * .08, corner}, {0, -r * .08, corner}}), {}, band);
}

void paddyHat(Sculpture& sculpture, const Joint& brim, double radius) {
    const double r = radius;
    sculpture.mass(finish::wood, 0).on(brim).turnery(blob({{0, -r * .73, corner}, {r * .2, -r * .61}, {r, -r * .04}, {r * 1.02, r * .02}, {r * .96, r * .04, corner}, {0, -r * .22, corner}}), {}, 0xf4b84c)
        .pattern([r](Vec p, Colour before) {
            // Dark rings come 11.5 to a radius, and the rays 28 to a turn. The 14 must stay whole,
            // or a seam shows where atan2 jumps from pi to -pi.
            const double ring = std::abs(std::fmod(std::hypot(p.x, p.z) / r * 11.5 + 100, 1) - .5), ray = std::abs(std::sin(std::atan2(p.x, p.z) * 14));
            return mix(before, 0xa0601c, .5 * smooth(.36, .5, ring) + .2 * smooth(.3, 0, ray));
        });
}

void bowTie(Sculpture& sculpture, const Joint& at, double half, Colour silk) {
    Mass& bow = sculpture.mass(finish::silk, half * .1).on(at);
    for (const double side : {-1., 1.})
        bow.plate(blob({{0, -half * .14}, {side * half * .6, -half * .46}, {side * half, -half * .36}, {side * half * .9, 0}, {side * half, half * .36}, {side * half * .6, half * .46}, {0, half * .14}}),
                  0, half * .34, half * .16, silk);
    bow.ball({0, 0, half * .1}, {half * .2, half * .24, half * .22}, mix(silk, white, .15));
}

void gift(Sculpture& sculpture, const Joint& middle, Size size, Colour paper, Colour band) {
    const auto [w, h] = size;
    const double deep = w * .56;
    sculpture.mass(finish::lacquer, 1).on(middle).plate(plate(-w / 2, -h / 2, w, h), 0, deep, 4, paper);
    // The ribbon is 5 deeper than the box and reaches 2 past its edges, so it lies outside the
    // paper instead of in the same surface.
    sculpture.mass(finish::silk, 1).on(middle).plate(together({plate(-w * .1, -h / 2 - 2, w * .2, h + 4), plate(-w / 2 - 2, -h * .1, w + 4, h * .2)}), 0, deep + 5, 3, band);
    bowTie(sculpture, middle.at({0, -h / 2 - w * .08, 2}), w * .42, band);
}

void put(Figure& figure, const Sculpture& sculpture, double zoom) {
    cairo_save(figure.canvas);
    // Scales about the canvas's origin, so what stands at y = 0 stays on the ground. The save and
    // restore keep the zoom from what is drawn next.
    cairo_scale(figure.canvas, zoom, zoom);
    sculpture.put(figure);
    cairo_restore(figure.canvas);
}

}  // namespace art
