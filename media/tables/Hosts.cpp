/*
 * Paints animals as card dealers. `animalDealer` packs an `AnimalHost` into a painter that works
 * from back to front: trunk and clothes, cut off at the table, then head and forelegs, whose order
 * and pose depend on the luck. `furryFace` and `hostsEyes` are pieces from which a host's `head`
 * function can build its face, and `fanOfCards` makes a value for `holds`.
 */
#include "media/tables/Hosts.h"

#include "media/parts/Cheering.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

struct Foreleg {
    Point shoulder, elbow, wrist;
};

void foreleg(Figure& figure, const AnimalHost& who, const Foreleg& arm) {
    const auto& [shoulder, elbow, wrist] = arm;
    const double angle = angleOf(elbow, wrist);
    // The paw's middle lies 7 units beyond the wrist in the forearm's direction, so it turns with
    // the arm. Paw, sleeve and cuff are added in that order: the sleeve covers the paw's back end,
    // and the cuff covers the seam.
    const Point paw = polar(wrist, angle, 7);
    figure.add(matter::fur, oval(paw, 12.5, 10.5, angle), around(paw - Point{4, 5}, 18, who.paws));
    for (const double toe : {-4., 0., 4.})
        figure.mark(drawn(curve({polar(polar(paw, angle, 11), angle + pi / 2, toe), polar(polar(paw, angle, 5), angle + pi / 2, toe)}), alpha(who.paws.back().colour * .5, .7), 1.3));
    figure.add(matter::cloth, together({disc(shoulder, 11), strand({shoulder, elbow, wrist}, 21, 16)}), along(shoulder - Point{12, 12}, elbow + Point{12, 12}, {{0, who.cloth.light}, {.45, who.cloth.body}, {1, who.cloth.deep}}));
    figure.add(matter::cloth, wire({polar(wrist, angle + pi / 2, 8), polar(wrist, angle - pi / 2, 8)}, 5.5), who.cuff);
}

}  // namespace

std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back) {
    return [=](Figure& figure, Point grip) {
        figure.stamp([=](cairo_t* c) {
            for (const double turn : {-.5, -.1, .3}) cardBack(c, grip + dial(turn, 20), 26, back, turn);
        });
    };
}

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who) {
    return [who](cairo_t* c, Luck luck) {
        Figure host(c);
        Layer body(host.canvas);
        Figure trunk(body);
        const Shape shoulders = blob("50,116 | 52,94 66,82 90,76 130,76 154,82 168,94 | 170,116 |");
        trunk.add(matter::cloth, shoulders, along({60, 76}, {160, 116}, {{0, who.cloth.light}, {.45, who.cloth.body}, {1, who.cloth.deep}}));
        who.dress(trunk);
        trunk.canvas.put(body);
        // The shoulders run down to 116, so the trunk is cut at `hostsRim`, 100. This happens
        // after the clothes are in `body`, to cut them too, and before the forelegs are added,
        // since resting paws lie below that height.
        fade(body, painted(plate(0, 0, 220, hostsRim, 0), white));
        host.lay(body);
        const bool glad = luck == Luck::glad, holds = luck == Luck::calm && who.holds;
        // Raised arms are added before the head and so lie behind it. For the right side the
        // points are {150, 88}, {184, 82} and {188, 48}.
        if (glad) for (const double side : {-1., 1.}) foreleg(host, who, {{110 + side * 40, 88}, {110 + side * 74, 82}, {110 + side * 78, 48}});
        who.head(host, luck);
        if (!glad) {
            foreleg(host, who, {{74, 91}, {56, 111}, {84, 115}});
            // The thing is added between the two forelegs, so the right paw closes over it. A host
            // that is sorry puts both paws on the table even if it has something to hold.
            if (holds) who.holds(host, {176, 66});
            foreleg(host, who, holds ? Foreleg{{146, 91}, {174, 103}, {177, 78}} : Foreleg{{146, 91}, {164, 111}, {136, 115}});
        }
        host.outline({0x1c0a14, .9}, 1.3);
        place(c, host.canvas, 2);
    };
}

void hostsEyes(Figure& figure, Point middle, double apart, double radius, Colour iris, Colour lid, Luck luck) {
    const Colour line = lid * .3;
    for (const double side : {-1., 1.}) {
        const Point at = middle + Point{side * apart, 0};
        if (luck == Luck::glad) {
            figure.mark(drawn(curve({at + Point{-radius, radius * .3}, at - Point{0, radius * .7}, at + Point{radius, radius * .3}}), line, radius * .34));
            continue;
        }
        const bool sorry = luck == Luck::sorry;
        livelyEye(figure, at, radius, iris, lid, sorry ? Point{0, .45} : Point{.2, .1}, sorry ? .36 : .03);
        // Heights in eye radii, negative upwards. If sorry, the brow's inner end is at 1.75 above
        // the eye's middle and its outer end at 1.2, so it slopes down away from the nose; `side`
        // mirrors it for the other eye.
        const double inner = sorry ? -1.75 : -1.6, outer = sorry ? -1.2 : -1.35;
        figure.mark(drawn(curve({at + Point{-side * .7, inner} * radius, at + Point{side * .2, -1.7} * radius, at + Point{side, outer} * radius}), line, radius * .22));
    }
}

void furryFace(Figure& figure, const Muzzle& face, Luck luck) {
    const double u = face.size;
    // The face is laid out in units of half its width, with y downwards: at size 30, at(1.06, .24)
    // is 31.8 to the right of the middle and 7.2 below it.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(face.middle + Point{x, y} * u, sharp); };
    figure.add(matter::fur, blob({at(0, -.92), at(.62, -.8), at(.98, -.28), at(1.06, .24, true), at(1.16, .42, true), at(1.02, .46, true), at(1.04, .62, true), at(.6, .82),
                                  at(0, .9), at(-.6, .82), at(-1.04, .62, true), at(-1.02, .46, true), at(-1.16, .42, true), at(-1.06, .24, true), at(-.98, -.28), at(-.62, -.8)}),
        around(at(-.3, -.5), u * 1.7, face.coat), face.markings);
    figure.add(matter::fur, together({oval(at(-.2, .42), u * .32, u * .25), oval(at(.2, .42), u * .32, u * .25)}), 0xfffaf4);
    for (const double side : {-1., 1.}) figure.smudge(oval(at(side * .76, .26), u * .17, u * .11), {0xff6070, .5}, u * .05);
    hostsEyes(figure, at(0, -.1), u * .44, u * .25, face.iris, mix(toneAt(face.coat, .6), 0xa06050, .3), luck);
    if (luck == Luck::sorry) figure.mark(drawn(curve({at(-.2, .66), at(0, .56), at(.2, .66)}), 0x60202c, u * .06));
    else laughingMouth(figure, at(0, .5), u * .32, luck == Luck::glad ? .8 : .35);
    figure.add(matter::wax, blob({at(-.13, .2, true), at(0, .16), at(.13, .2, true), at(0, .35)}), face.nose);
}

}  // namespace art
