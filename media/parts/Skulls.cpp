/*
 * Turns the few numbers of a face into a head. `bonesOf` gathers what the kind of skull, the jaw
 * and the chin add, and the modelled `skull`, the flat `headShape` and `jawOf` read from it, so
 * that they stay in step. `turnOf` likewise serves both the joint and `onHead`, so that points
 * placed on the head follow its turn.
 */
#include "media/parts/Skulls.h"

namespace art {

namespace {

struct Bones {  // what is added, in half widths of the face
    double cheek, jaw, chin, longer;
};

// A square skull on a man with `jaw` 1.2 and `chin` 0 gets a jaw of .15 + .1 + .06 = .31, a chin
// of .2 and a `longer` of .1.
Bones bonesOf(const Face& face) {
    const Bones own = [&]() -> Bones {
        switch (face.skull) {
            // Has no fixed build: each `birthmark` lies between -1 and 1, so `longer` ends up
            // between -.07 and .11.
            case Skull::born: return {.06 * birthmark(face, 5), .12 * birthmark(face, 6), .08 * birthmark(face, 3), .02 + .09 * birthmark(face, 7)};
            case Skull::round: return {.07, .08, .04, -.07};
            case Skull::square: return {0, .15, .12, .02};
            case Skull::slender: return {-.07, -.05, .02, .13};
            case Skull::heart: return {.05, -.08, -.03, .03};
        }
        // A kind without a case adds nothing.
        return {};
    }();
    const double man = face.man ? 1 : 0;
    return {own.cheek, own.jaw + .5 * (face.jaw - 1) + .06 * man, own.chin + .08 * man, own.longer + .4 * face.chin + .08 * man};
}

}  // namespace

// Uses no random numbers, so a face keeps its features. A new colour for iris, lips, lashes or
// skin can therefore change the bones too. Each feature multiplies the sum by another factor, so
// that one feature does not simply follow another.
double birthmark(const Face& face, int feature) {
    const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
    return std::sin(person * (11 + 3 * feature) + feature);
}

// The weakest channel decides, so that brightly coloured lashes do not count as grey: .2 gives 0,
// .325 gives .5, and .45 or more gives 1.
double yearsOf(const Face& face) {
    const double light = std::min({face.lashes.r, face.lashes.g, face.lashes.b});
    return std::clamp((light - .2) / .25, 0., 1.);
}

static double turnOf(const Face& face) { return face.turn * 1.15; }

Joint jointOf(const Face& face) { return {{face.centre.x, face.centre.y, 0}, {.turn = turnOf(face), .nod = face.nod * .5 + .02}}; }

Jaw jawOf(const Face& face) {
    const Bones own = bonesOf(face);
    return {{.46 + own.jaw * .8, .66 + own.longer * .7, .1}, {.06 + own.chin * .8, 1.03 + own.longer, .5}};
}

void skull(Mass& skin, const Face& face) {
    const Bones own = bonesOf(face);
    const Jaw jaw = jawOf(face);
    const double u = face.size, man = face.man ? 1 : 0, low = own.longer;
    // Places and radii are written in half widths of the face and scaled here, because the joint
    // counts in units.
    const auto ball = [&](Vec place, Vec radii, double tilt = 0) { skin.ball(place * u, radii * u, face.skin, tilt); };
    skin.on(jointOf(face)).blend(.3 * u);
    ball({0, -.42, -.12}, {1, .94, 1.04});
    ball({0, .24 + low / 2, .16}, {.8 + own.cheek + own.jaw * .4, .96 + low / 2, .74});
    ball({0, .7 + low * .4, .56}, {.4, .26, .3});  // behind the lips
    for (const double side : {-1., 1.}) {
        // `Jaw` holds the right side only; flipping x gives the left one.
        const auto there = [&](Vec place) { return Vec{side * place.x, place.y, place.z} * u; };
        skin.limb(there(jaw.corner), .27 * u, there(jaw.chin), .2 * u, face.skin);
        ball({side * (.5 + own.cheek), .3, .5}, {.33, .24, .33}, side * .35);
    }
    // A bar of bone across the brow, just above the hollows for the eyes.
    if (man > 0) skin.blend(.2 * u).limb(Vec{-.44, -.3, .72} * u, .13 * u, Vec{.44, -.3, .72} * u, .13 * u, face.skin);
    for (const double side : {-1., 1.}) skin.blend(.2 * u).hollow(Vec{side * .42, .02, 1.14} * u, Vec{.28, .19, .24} * u, face.skin);
}

// Runs from the crown down the right side, around the chin and up the left. A turn of the face
// shifts only the chin's three points sideways; the rest of the outline stays.
Shape headShape(const Face& face) {
    const Bones own = bonesOf(face);
    const double cheek = .94 + own.cheek, jaw = own.jaw - .1, chin = .16 * std::sin(face.turn), low = .2 + own.longer;
    const auto edge = [&](double x, double y) { return Node(face.centre + Point{x, y} * face.size); };
    return blob({edge(0, -1.34), edge(.64, -1.16), edge(1, -.6), edge(1.02, 0), edge(cheek, .38), edge(.76 + jaw, .78 + low / 2),
                 edge(.3 + own.chin + chin, 1.01 + low), edge(chin, 1.05 + low), edge(-.3 - own.chin + chin, 1.01 + low),
                 edge(-.76 - jaw, .78 + low / 2), edge(-cheek, .38), edge(-1.02, 0), edge(-1, -.6), edge(-.64, -1.16)});
}

// Treats the head as a rounded body that is `deep` at this place. The middle moves furthest: a
// `face.turn` of .4 shifts it by sin(.46), about .44 of `size`. At the outline `deep` is 0 and the
// point stays; the clamp gives points further out the same treatment instead of a root of a
// negative number.
Point onHead(const Face& face, double x, double y) {
    const double turn = turnOf(face), deep = std::sqrt(std::max(0., 1 - x * x - y * y / 2.4));
    return face.centre + Point{x + deep * (std::sin(turn) - x * (1 - std::cos(turn))), y} * face.size;
}

}  // namespace art
