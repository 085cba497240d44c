/*
 * Paints hair as strands that run between guiding lines. All hair goes through `tresses`; the
 * other functions work out an outline and its flow lines for a bun, a tail, loose hair or a
 * haircut. A haircut comes in two parts, `hairBehind` for what hangs or sits at the back and
 * `hairBefore` for what frames the face, so the face has to be drawn between them. Both take their
 * measures from the same Face, which keeps the parts aligned.
 */
#include "media/parts/Hair.h"

#include "media/paint/Noise.h"

namespace art {

// Fills the outline, then lays strands into each gap between neighbouring flow lines. With fewer
// than two lines only the fill is drawn. Each line needs a point, since root and tip are read from
// the ends.
void tresses(Figure& figure, const Shape& outline, const Hue& hair, const std::vector<Line>& flow, double width) {
    Matter strands = matter::silk;
    strands.gloss = .16;
    strands.bump = .5;
    strands.flesh = .7;
    // The contact shade is a setting of the figure that later layers use too, so it is kept here
    // and put back at the end.
    const auto contact = figure.contact;
    figure.contact.strength = .3;  // weak, since `face` paints its own, warmer shade beneath the hair
    figure.add(strands, outline, hair.body, [&](cairo_t* c) {
        // The fixed seed gives the same strands at each drawing.
        SeededRandom random(3);
        // Each gap gets 23 strands, at shares from 0 to .99 in steps of .045.
        for (std::size_t side = 0; side + 1 < flow.size(); side++)
            for (double share = 0; share < 1; share += .045) {
                Line strand;
                // Every point strays by up to .03 of the gap on its own, so strands waver and
                // cross a little.
                for (std::size_t i = 0; i < flow[side].size(); i++) strand.push_back(between(flow[side][i], flow[side + 1][i], share + random.between(-.03, .03)));
                const Point root = strand.front(), tip = strand.back();
                // `at` is where the sheen peaks along the strand. It stays at or below .36, so the
                // next stop, .22 further, comes no later than .58 and the stops keep their order.
                const double thick = width * random.between(.6, 1.7), gleam = random.between(.1, .75), at = random.between(.24, .36);
                drawn(curve(strand), alpha(hair.deep, random.between(.1, .6)), thick)(c);
                // The light stroke is thinner and moved sideways over the dark one, which leaves a
                // dark edge that sets the strand apart. It is transparent at the root.
                drawn(moved(curve(strand), {width * .6, 0}),
                      along(root, tip, {{0, alpha(hair.light, 0)}, {at, alpha(hair.light, gleam)},
                                        {at + .22, alpha(hair.light, gleam * .2)}, {1, alpha(hair.light, gleam * .35)}}),
                      thick * .7)(c);
            }
    });
    figure.contact = contact;
}

void hairBun(Figure& figure, Point centre, double halfWidth, double halfHeight, const Hue& hair) {
    const auto at = [&](double x, double y) { return LinePoint(centre + Point{x * halfWidth, y * halfHeight}); };
    // The flow lines bend around the middle, from the left and upper rim inwards and on to the
    // lower right, so the strands look wound.
    tresses(figure, oval(centre, halfWidth, halfHeight), hair,
            {{at(-.9, .7), at(-1, -.2), at(-.2, -1), at(.7, -.7), at(1, 0)},
             {at(-.5, .8), at(-.6, 0), at(-.1, -.45), at(.4, -.3), at(.6, .2)},
             {at(.1, .9), at(-.15, .35), at(.05, 0), at(.2, .1), at(.2, .3)},
             {at(.9, .5), at(.7, .7), at(.4, .8), at(.3, .6), at(.2, .35)}},
            halfHeight * .075);
}

void hairTail(Figure& figure, const Line& spine, double widthAtRoot, double widthAtTip, const Hue& hair) {
    std::vector<Line> flow(3);
    for (std::size_t i = 0; i < spine.size(); i++) {
        // The direction comes from both neighbours; at either end the point itself stands in for
        // the missing one. The spine needs at least two points, as the width below divides by its
        // size less one.
        const double across = angleOf(spine[i > 0 ? i - 1 : 0], spine[std::min(i + 1, spine.size() - 1)]) + pi / 2;
        // For widths 20 and 4 and five points, the middle point gets 12 / 2 = 6.
        const double half = lerp(widthAtRoot, widthAtTip, double(i) / double(spine.size() - 1)) / 2;
        // Sides 0, 1 and 2 become -1, 0 and 1: one edge, the spine and the other edge.
        for (std::size_t side = 0; side < flow.size(); side++) flow[side].push_back(polar(spine[i], across, half * (double(side) - 1)));
    }
    tresses(figure, strand(spine, widthAtRoot, widthAtTip), hair, flow, widthAtRoot * .05);
}

void looseHair(Figure& figure, const Shape& outline, const Area& within, const Hue& hair) {
    const auto at = [&](double x, double y) { return LinePoint(within.x + x * within.w, within.y + y * within.h); };
    // The lines start close together at the top middle and part to both sides, which forms the
    // parting.
    tresses(figure, outline, hair, {{at(.46, 0), at(.12, .16), at(0, .55), at(.02, 1)}, {at(.49, .02), at(.3, .2), at(.26, .6), at(.3, 1)},
                                    {at(.51, .02), at(.7, .2), at(.74, .6), at(.7, 1)}, {at(.54, 0), at(.88, .16), at(1, .55), at(.98, 1)}},
            within.w * .014);
}

namespace {

// Points of the head, in half widths of the face.
struct Head {
    // Held by reference, so a Head must not outlive its Face.
    const Face& face;
    // -1 mirrors x, so one set of points serves both halves of the face.
    double side = 1;
    LinePoint operator()(double x, double y, bool sharp = false) const { return {onHead(face, side * x, y), sharp}; }
};

void falling(Figure& figure, const Face& face, const Hair& hair, double length, double spread, double wave) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(face.centre + Point{x, y} * face.size, sharp); };
    Line outline{at(0, -1.5), at(.85, -1.3), at(1.24, -.5)};
    std::vector<Line> flow{{at(-.3, -1.5), at(-1.24, -.5)}, {at(0, -1.5), at(-.6, -.5)}, {at(0, -1.5), at(.6, -.5)}, {at(.3, -1.5), at(1.24, -.5)}};
    // The outline of both sides swings out and in, and ends in single locks.
    std::vector<Point> side;
    // Odd steps swing inwards, even ones outwards. For waves (length 2.7, spread 1.4, wave .08)
    // the first point is 1.16, .3 and the second 1.36, .9.
    for (int i = 1; i <= 5; i++) side.push_back({lerp(1.2, spread, i / 5.) + wave * (i % 2 ? -1 : 1), lerp(-.3, length, i / 5.)});
    for (const Point& p : side) {
        // The last point is recognised by its address, so `p` must stay a reference. It is made
        // sharp to end in a lock.
        outline.push_back(at(p.x, p.y, &p == &side.back()));
        // The factors are -1, -1/3, 1/3 and 1. Each flow line gets one point per step, which keeps
        // their counts equal.
        for (int i = 0; i < 4; i++) flow[std::size_t(i)].push_back(at(p.x * (i * 2 / 3. - 1), p.y));
    }
    // The lower edge runs from right to left. Even points are sharp tips, odd ones lie higher as
    // gaps between locks. Short hair gets shallower gaps: a length of 1.35 scales .14 down to
    // about .09.
    for (int i = 1; i < 10; i++) outline.push_back(at(lerp(spread, -spread, i / 10.), length + (i % 2 ? -.14 : .03) * std::min(1., length / 2), i % 2 == 0));
    // Climbs the left side in reverse order, so that the outline goes round once without crossing
    // itself.
    for (auto p = side.rbegin(); p != side.rend(); ++p) outline.push_back(at(-p->x, p->y, p == side.rbegin()));
    outline.push_back(at(-1.24, -.5));
    outline.push_back(at(-.85, -1.3));
    tresses(figure, blob(outline), hair.hue, flow, face.size * .045);
}

// Hair that runs from the parting over the temple, and down beside the cheek to `tip`.
void sweep(Figure& figure, const Face& face, const Hair& hair, double side, double tip) {
    const Head at{face, side};
    // `Head` multiplies x by `side` again, so both halves meet at the same place: a parting of -.3
    // gives -.21 on the face for either side. Each outline starts .14 beyond it, so they overlap
    // and no skin shows there.
    const double part = side * hair.parting * .7;
    tresses(figure,
            blob({at(part - .14, -1.46, true), at(.3, -1.52), at(.7, -1.4), at(1.14, -.8), at(1.2, -.05), at(1.1 + tip * .06, tip, true),
                  at(.98, tip * .3 - .05), at(.9, -.42), at(.52, -.84), at(part, -1.1, true)}),
            hair.hue,
            {{at(part, -1.52), at(.72, -1.4), at(1.2, -.6), at(1.12, tip)}, {at(part, -1.08), at(.5, -.86), at(.92, -.36), at(1.08, tip)}}, face.size * .045);
}

void cropped(Figure& figure, const Face& face, const Hair& hair) {
    // Only the sign of `parting` counts here: the shape is drawn with its parting at -.62 and
    // mirrored for 0 and above.
    const Head at{face, hair.parting < 0 ? 1. : -1.};
    tresses(figure,
            blob({at(-1.02, .06, true), at(-1.1, -.6), at(-.86, -1.22), at(-.3, -1.56), at(.44, -1.56), at(1, -1.16), at(1.1, -.5),
                  at(1.01, .06, true), at(.94, -.34), at(.8, -.66, true), at(.3, -.94),
                  at(-.28, -.92), at(-.62, -.84, true), at(-.88, -.6), at(-.93, -.3)}),
            hair.hue,
            {{at(-.62, -.86), at(-.8, -1.02), at(-1, -.7), at(-1.04, -.1)}, {at(-.6, -.9), at(-.5, -1.5), at(.5, -1.62), at(1.08, -.7)},
             {at(-.56, -.86), at(-.1, -1.1), at(.5, -1), at(.98, -.1)}},
            face.size * .045);
}

}  // namespace

void hairBehind(Figure& figure, const Face& face, const Hair& hair) {
    switch (hair.cut) {
        case Haircut::cropped: return;
        case Haircut::bob: return falling(figure, face, hair, 1.35, 1.2, .02);
        case Haircut::waves: return falling(figure, face, hair, 2.7, 1.4, .08);
        // The bun shifts against the turn of the face, as it sits at the back of the head.
        case Haircut::bun: return hairBun(figure, face.centre + Point{-face.turn, -1.6} * face.size, face.size * .66, face.size * .54, hair.hue);
    }
}

void hairBefore(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Haircut::cropped) return cropped(figure, face, hair);
    // The front locks end at .12 for a bun, 1 for a bob and 1.25 for waves. The last two stop
    // above the hair behind, at 1.35 and 2.7, which shows below them.
    for (const double side : {-1., 1.}) sweep(figure, face, hair, side, hair.cut == Haircut::bun ? .12 : hair.cut == Haircut::bob ? 1 : 1.25);
}

}  // namespace art
