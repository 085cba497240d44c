#include "media/parts/Beards.h"

#include "media/parts/Locks.h"
#include "media/parts/Skulls.h"

namespace art {

namespace {

void onLip(Locks& hair, double thick, double long_) {
    for (const double side : {-1., 1.})
        hair.lock({{.03, .52, 1, thick * .8}, {.3, .54, .95, thick}, {.3 + .3 * long_, .6 + .06 * (1 - long_), .95 - .3 * long_, thick * .6}, {.4 + .46 * long_, .66 - .2 * long_, .92 - .36 * long_, .015}}, side);
}

Strand sideways(Vec p) { return {p.y + .25 * p.x * p.x, std::abs(p.x)}; }
Flow downwards(double tip) {
    return [=](Vec p) { return Strand{p.x / (1.1 - .7 * std::clamp((p.y - .5) / tip, 0., 1.)), p.y}; };
}

// From ear to ear below the mouth.
Locks& alongJaw(Locks& hair, const Face& face, double thick) {
    const Jaw jaw = jawOf(face);
    const Vec chin = jaw.chin;
    hair.blend(.2);
    for (const double side : {-1., 1.}) {
        const Locks::Place corner{jaw.corner.x + .24, jaw.corner.y + .02, jaw.corner.z + .16, thick + .04};
        hair.limb({.96, -.1, .1, thick * .6}, corner, side).limb(corner, {chin.x, chin.y + .06, chin.z + .12, thick * 1.5}, side);
    }
    return hair;
}

}  // namespace

void moustache(Figure& figure, const Face& face, const Hue& hair) {
    Locks locks(jointOf(face), face.size, hair);
    onLip(locks, .12, 1);
    locks.put(figure, sideways, .35);
}

void beard(Figure& figure, const Face& face, const Hue& hair, double length) {
    Locks locks(face, hair);
    const Vec chin = jawOf(face).chin;
    alongJaw(locks, face, .24).lock({{0, chin.y, chin.z, .42}, {0, chin.y + .1 + length * .55, chin.z, .4}, {0, chin.y + .12 + length, chin.z - .05, .08}}).blend(.04).hollow({0, .76, 1.1}, {.4, .2, .5});
    locks.put(figure, downwards(1 + length), .9);
    moustache(figure, face, hair);
}

void trimmedMoustache(Figure& figure, const Face& face, const Hue& hair) {
    Locks locks(jointOf(face), face.size, hair);
    onLip(locks, .075, .4);
    locks.put(figure, sideways, .35);
}

void trimmedBeard(Figure& figure, const Face& face, const Hue& hair) {
    Locks locks(face, hair);
    alongJaw(locks, face, .14).blend(.04).hollow({0, .74, 1.1}, {.42, .21, .5});
    locks.put(figure, downwards(2), .9);
    trimmedMoustache(figure, face, hair);
}

}  // namespace art
