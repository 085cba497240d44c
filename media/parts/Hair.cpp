#include "media/parts/Hair.h"

#include "media/paint/Noise.h"

namespace art {

void tresses(Figure& figure, const Shape& outline, const Hue& hair, const std::vector<Line>& flow, double width) {
    Matter strands = matter::silk;
    strands.gloss = .16;
    strands.bump = .5;
    strands.flesh = .7;
    const auto contact = figure.contact;
    figure.contact.strength = .3;  // skin has its own shade beneath hair, warmer than this
    figure.add(strands, outline, hair.body, [&](cairo_t* c) {
        Dice dice(3);
        for (std::size_t side = 0; side + 1 < flow.size(); side++)
            for (double way = 0; way < 1; way += .045) {
                Line strand;
                for (std::size_t i = 0; i < flow[side].size(); i++) strand.push_back(between(flow[side][i], flow[side + 1][i], way + dice.between(-.03, .03)));
                const Point root = strand.front(), tip = strand.back();
                const double thick = width * dice.between(.6, 1.7), gleam = dice.between(.1, .75), at = dice.between(.24, .36);
                drawn(curve(strand), alpha(hair.deep, dice.between(.1, .6)), thick)(c);
                drawn(moved(curve(strand), {width * .6, 0}),
                      along(root, tip, {{0, alpha(hair.light, 0)}, {at, alpha(hair.light, gleam)}, {at + .22, alpha(hair.light, gleam * .2)}, {1, alpha(hair.light, gleam * .35)}}),
                      thick * .7)(c);
            }
    });
    figure.contact = contact;
}

namespace {

// In units of half a face width, like the face itself.
struct Head {
    const Face& face;
    double side = 1;
    Node operator()(double x, double y, bool sharp = false) const { return {face.centre + Point{side * x, y} * face.size, sharp}; }
};

void falling(Figure& figure, const Face& face, const Hair& hair, double length, double spread) {
    const Head at{face};
    tresses(figure,
            blob({at(0, -1.5), at(.85, -1.3), at(1.24, -.5), at(1.22, .4), at(spread, length * .7), at(spread * .9, length, true), at(.3, length * .93), at(-.3, length * .93),
                  at(-spread * .9, length, true), at(-spread, length * .7), at(-1.22, .4), at(-1.24, -.5), at(-.85, -1.3)}),
            hair.hue,
            {{at(-.3, -1.5), at(-1.24, -.3), at(-1.16, .6), at(-spread, length * .75), at(-spread * .8, length)},
             {at(0, -1.5), at(-.6, -.3), at(-.6, .6), at(-.5, length * .75), at(-.4, length)},
             {at(0, -1.5), at(.6, -.3), at(.6, .6), at(.5, length * .75), at(.4, length)},
             {at(.3, -1.5), at(1.24, -.3), at(1.16, .6), at(spread, length * .75), at(spread * .8, length)}},
            face.size * .045);
}

// From the parting over the temple, and as far down beside the cheek as `tip`.
void sweep(Figure& figure, const Face& face, const Hair& hair, double side, double tip) {
    const Head at{face, side};
    const double part = side * hair.parting * .7;
    tresses(figure,
            blob({at(part, -1.5, true), at(.66, -1.42), at(1.14, -.8), at(1.2, -.05), at(1.1 + tip * .06, tip, true), at(.98, tip * .3 - .05), at(.9, -.42), at(.52, -.84), at(part, -1.1, true)}),
            hair.hue,
            {{at(part, -1.52), at(.72, -1.4), at(1.2, -.6), at(1.12, tip)}, {at(part, -1.08), at(.5, -.86), at(.92, -.36), at(1.08, tip)}}, face.size * .045);
}

void cropped(Figure& figure, const Face& face, const Hair& hair) {
    const Head at{face, hair.parting < 0 ? 1. : -1.};
    tresses(figure,
            blob({at(-1.02, .06, true), at(-1.1, -.6), at(-.86, -1.22), at(-.3, -1.56), at(.44, -1.56), at(1, -1.16), at(1.1, -.5), at(1.01, .06, true), at(.94, -.34), at(.8, -.66, true), at(.3, -.94),
                  at(-.28, -.92), at(-.62, -.84, true), at(-.88, -.6), at(-.93, -.3)}),
            hair.hue,
            {{at(-.62, -.86), at(-.8, -1.02), at(-1, -.7), at(-1.04, -.1)}, {at(-.6, -.9), at(-.5, -1.5), at(.5, -1.62), at(1.08, -.7)}, {at(-.56, -.86), at(-.1, -1.1), at(.5, -1), at(.98, -.1)}},
            face.size * .045);
}

}  // namespace

void hairBehind(Figure& figure, const Face& face, const Hair& hair) {
    const Head at{face};
    switch (hair.cut) {
        case Cut::cropped: return;
        case Cut::bob: return falling(figure, face, hair, 1.35, 1.2);
        case Cut::waves: return falling(figure, face, hair, 2.7, 1.45);
        case Cut::bun:
            tresses(figure, oval(at(0, -1.6), face.size * .62, face.size * .5), hair.hue,
                    {{at(-.6, -1.5), at(-.4, -2.05), at(.3, -2.05), at(.6, -1.6)}, {at(-.6, -1.4), at(-.2, -1.6), at(.2, -1.6), at(.6, -1.4)}}, face.size * .045);
            return falling(figure, face, hair, .7, 1);
    }
}

void hairBefore(Figure& figure, const Face& face, const Hair& hair) {
    if (hair.cut == Cut::cropped) return cropped(figure, face, hair);
    for (const double side : {-1., 1.}) sweep(figure, face, hair, side, hair.cut == Cut::bun ? .12 : hair.cut == Cut::bob ? 1 : 1.25);
}

}  // namespace art
