/*
 * Builds hair as a single mass and paints its strands on as a colour pattern. The building methods
 * work on that same mass in the order of the calls and return the object, so that they can be
 * chained. The last step is put, which lays the strand pattern over the mass and draws the whole
 * into a figure.
 */
#include "media/parts/Locks.h"

#include "media/parts/Skulls.h"

namespace art {

// The class declares whole before mass, and members are set up in that order, so mass can refer
// into it. The brighter the hair's body colour, the stronger its gloss: .04 for black, .24 for a
// full channel.
Locks::Locks(const Joint& joint, double unit, const Hue& hue)
    : unit(unit), hue(hue), mass(whole.mass({.gloss = .04 + .2 * std::max({hue.body.r, hue.body.g, hue.body.b}), .focus = 12, .fuzz = .15, .flesh = .3}, .07 * unit).on(joint)) {
    whole.lamp = portraitLamp;
    whole.lamp.sky = 0xc0bce0, whole.lamp.ground = 0xb8a0a8;
}

Locks::Locks(const Face& face, const Hue& hue) : Locks(jointOf(face), face.size, hue) { skull(whole.mass(finish::skin).unseen(), face); }

// A side of -1 flips x alone, so the same places serve for both sides of a head.
Locks& Locks::lock(const std::vector<Place>& places, double side) {
    std::vector<Mass::Bead> beads;
    for (const Place& p : places) beads.push_back({Vec{side * p.x, p.y, p.z} * unit, p.thick * unit});
    mass.chain(beads, hue.body);
    return *this;
}

Locks& Locks::ball(Vec at, Vec radii, double tilt) {
    mass.ball(at * unit, radii * unit, hue.body, tilt);
    return *this;
}

Locks& Locks::limb(Place from, Place to, double side) { return lock({from, to}, side); }

// Unlike its neighbours this takes lengths as they are, without the factor unit. A curl of 6 at z
// 0 starts the plate at -3.
Locks& Locks::plate(const Shape& shape, double thick, double z, double curl) {
    mass.plate(shape, z - curl / 2, thick, thick / 2, hue.body, {curl, 0});
    return *this;
}

Locks& Locks::hollow(Vec at, Vec radii) {
    mass.hollow(at * unit, radii * unit, hue.deep);
    return *this;
}

Locks& Locks::blend(double width) {
    mass.blend(width * unit);
    return *this;
}

void Locks::put(Figure& figure, const Flow& flow, double gleamAt) {
    // A strand's period is at least 2.4 of the picture's units: it is .1 of the hair's own at unit
    // 24, and stays at .055 from about 44 up.
    const double fine = 2 * pi / std::max(.055, 2.4 / unit);
    const double bright = .1 + .6 * std::max({hue.body.r, hue.body.g, hue.body.b});  // black hair shines little, or it would be grey
    // Unit, hue and flow are copied into the pattern, so it does not lean on this object's
    // members.
    mass.pattern([=, unit = unit, hue = hue](Vec place, Colour) {
        const Strand strand = flow(place * (1 / unit));
        const double id = strand.across * fine, sway = .4 * std::sin(strand.along * 2.3);
        const double broad = std::sin(id * .17 + 1.7 * std::sin(id * .071)), middle = std::sin(id * .43 + 1.9 * std::sin(id * .19) + sway),
                     thin = std::sin(id + 1.9 * std::sin(id * .37) + sway);
        // The three weights add up to 1, which keeps tone between -1 and 1. The waves also shift
        // the gleam a little, so that its edge is ragged from strand to strand.
        const double tone = .36 * broad + .34 * middle + .3 * thin, off = (strand.along - gleamAt - .05 * thin - .05 * middle) / .16;
        const Colour body = tone < 0 ? mix(hue.body, hue.deep, -tone * .75) : mix(hue.body, hue.light, tone * .6 * bright);
        return mix(body, hue.light, std::exp(-off * off) * (.5 + .5 * thin) * bright);
    });
    // The figure's contact setting is put back afterwards, so that whatever is drawn next keeps
    // its own.
    const auto contact = figure.contact;
    figure.contact.strength = .3;  // skin has its own shade beneath hair
    whole.put(figure);
    figure.contact = contact;
}

}  // namespace art
