/*
 * Models a leaping fish from soft masses. The tail and the back fin come first, then the body with
 * its patches, scales and face, and finally the fins on the near side. One `beat` moves the tail,
 * the barbels and several fins.
 */
#include "media/parts/Carps.h"

namespace art {

// Spreads long balls evenly around `angle`. The middle rays are up to 22% shorter, which notches
// the edge: five rays have 1, .84, .78, .84 and 1 times the length. At least two rays are needed,
// because `rays - 1` is a divisor.
void fin(Sculpture& sculpture, const Fin& fin) {
    Mass& leaf = sculpture.mass({.gloss = .5, .focus = 20, .fuzz = .4, .flesh = .4, .glow = .12}, fin.width * .4);
    for (int i = 0; i < fin.rays; i++) {
        const double a = fin.angle + fin.spread * (double(i) / (fin.rays - 1) - .5), reach = fin.length * (1 - .22 * std::sin(pi * i / (fin.rays - 1)));
        leaf.ball(fin.root + Vec{std::sin(a), -std::cos(a), 0} * (reach * .5), {fin.width, reach * .56, 2.2},
                  i % 2 ? fin.colour : mix(fin.colour, white, .45), a);
    }
}

void leapingCarp(Sculpture& sculpture, const Carp& carp) {
    const double beat = carp.beat;
    // The root moves by the same 3 units as the last ball of the body's chain, so the tail stays
    // attached.
    fin(sculpture, {{110 + beat * 3, 98, 0}, 2.75 + beat * .3, 37, 6, 6, 1.9, carp.fin});  // the tail
    fin(sculpture, {{88, 34, -4}, .75, 30, 6, 5, 1.1, carp.fin});                                 // on his back
    Mass& body = sculpture.mass(finish::scales, 5);
    body.chain({{{36, 46, 6}, 17}, {{54, 42, 6}, 24}, {{78, 50, 4}, 26}, {{98, 68, 0}, 19}, {{109, 86, 0}, 11}, {{113 + beat * 3, 102, 0}, 6}},
               carp.coat);
    body.blend(8).ball({27, 52, 10}, {13, 12, 13}, carp.coat);
    // Patches like poured lacquer: some flow into each other.
    for (const auto& [at, r] : {std::pair{Vec{58, 24, 14}, 15.}, {{72, 32, 18}, 13.}, {{64, 40, 26}, 8.}, {{98, 56, 14}, 13.}, {{92, 70, 18}, 9.},
                                {{104, 66, 12}, 9.}, {{34, 30, 14}, 14.}, {{112, 94, 8}, 9.}})
        body.dye(at, {r * 1.2, r * .85, 30}, carp.patch, .12, .5);
    body.pattern([coat = carp.coat](Vec at, Colour before) {  // scales, rows that follow his back
        // The head keeps its plain colour.
        if (at.x < 50) return before;
        // The grid is turned by 45 degrees, with 9 units to a row. Odd rows are shifted by half a
        // scale; `abs` keeps this right for negative rows, where `fmod` would give -1.
        const double x = (at.x + at.y) / 9, y = (at.y - at.x) / 9, row = std::floor(x), aside = y + (std::fmod(std::abs(row), 2) < .5 ? 0 : .5);
        // `rim` is the distance from a scale's round edge. The shade is .4 on the edge and fades
        // out .18 of a row away.
        const double across = 2 * (aside - std::floor(aside)) - 1, rim = x - row - std::sqrt(std::max(0., 1 - across * across));
        return mix(before, coat * .45, std::clamp(.4 - std::abs(rim) * 2.2, 0., .4));
    });
    const Joint face({34, 44, 14}, {.turn = -.5, .tilt = -.2});
    eye(sculpture, body, face, {.at = {4, -2, 14}, .radius = 9, .iris = 0xffb020, .lid = mix(carp.coat, carp.patch, .4), .gaze = {.1, .1},
                                .open = .9 * (1 - carp.closed), .lower = .8, .wide = 1, .size = .82}, 1);
    body.on({}).blend(1).hollow({15, 58, 16}, {7, 5.5, 9}, 0x801830, .5);
    body.blend(2).ring({17, 58, 17}, 6, 2.4, mix(carp.coat, 0xff7060, .45));
    // Two barbels. The beat moves their middle joint, while root and tip keep their places.
    for (const double lean : {0., 1.})
        sculpture.mass(finish::skin).chain({{{19 + lean * 7, 63, 18}, 1.8}, {{13 + lean * 9, 74 + beat * 2, 22}, 1.5},
                                            {{4 + lean * 14, 78 + lean * 5, 24}, .7}}, carp.patch);
    fin(sculpture, {{60, 62, 26}, 3.5 + beat * .3, 36, 6, 5, 1.0, carp.fin});                     // the near pectoral fin
    fin(sculpture, {{92, 84, 12}, 3.3 - beat * .2, 22, 4.5, 4, .9, carp.fin});
}

}  // namespace art
