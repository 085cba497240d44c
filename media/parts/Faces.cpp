#include "media/parts/Faces.h"

#include "media/parts/Eyeballs.h"
#include "media/parts/Limbs.h"
#include "media/parts/Skulls.h"

namespace art {

Drawing dab(Point at, double halfWidth, double halfHeight, Colour colour, double turn) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, at.x, at.y);
        cairo_rotate(c, turn);
        cairo_scale(c, halfWidth, halfHeight);
        painted(disc({0, 0}, 1), around({0, 0}, 1,
                                        {{0, colour}, {.3, alpha(colour, colour.a * .8)}, {.65, alpha(colour, colour.a * .25)}, {1, alpha(colour, 0)}}))(c);
        cairo_restore(c);
    };
}

namespace {

// Everything in half widths of the face.
class Features {
public:
    Features(Sculpture& sculpture, const Face& face)
        : sculpture(sculpture), face(face), u(face.size), man(face.man ? 1 : 0), old(yearsOf(face)), joint(jointOf(face)),
          skin(sculpture.mass(skinFinish, 0)) {
        sculpture.lamp = portraitLamp;
        skull(skin, face);
    }

    void complexion();
    void nose();
    void mouth();
    void eyes();
    void brows();

private:
    Vec at(double x, double y, double z) const { return Vec{x, y, z} * u; }
    Mass& ball(double x, double y, double z, double rx, double ry, double rz, double tilt = 0) {
        return skin.ball(at(x, y, z), at(rx, ry, rz), face.skin, tilt);
    }
    Vec on(double x, double y, double out = 0) const { return skin.front({x * u, y * u}) + Vec{0, 0, out * u}; }
    bool laughs() const { return face.mood == Mood::laughing || face.mood == Mood::shouting; }
    void closedMouth(double y, double half, double rise, Colour lips, double full);

    Sculpture& sculpture;
    const Face& face;
    const double u, man, old;
    const Joint joint;
    Mass& skin;
};

void Features::complexion() {
    const double lines = std::max(old, .25 * man + .12 * (1 + birthmark(face, 19)));  // nobody here is a child
    const Colour warm = mix(face.skin, mix(face.blush, 0xe8603c, .45), .5), shade = mix(face.skin * .72, 0x8a2818, .25);
    if (man > 0)  // it grows again since this morning
        skin.dye(at(0, .98, .4), at(.95, .62, .9), alpha(mix(face.skin * .35, 0x30303c, .5), .36 + .22 * birthmark(face, 14)), .8);
    for (const double side : {-1., 1.}) {
        skin.dye(at(side * .6, .38, .72), at(.38, .26, .5), alpha(warm, man > 0 ? .35 : .6), 1.4);
        if (face.rouge > 0) skin.dye(at(side * .56, .06, .8), at(.44, .5, .5), alpha(face.blush, .8 * face.rouge), 1.1);
        for (int i = 0; i < 3; i++)  // beside the eyes, and from the nose to the mouth
            skin.dye(at(side * .83, -.06 + .1 * i, .5), at(.13, .014, .3), alpha(shade, .28 * lines), 1.4, side * (-.5 + .45 * i));
        skin.dye(at(side * .36, .53, .9), at(.03, .2, .4), alpha(shade, .6 * lines), 1, -side * .5);
        skin.dye(at(side * .43, .29, .9), at(.22, .025, .4), alpha(shade, .4 * lines), 1, side * .15);
    }
    for (int i = 0; i < 2 && old > 0; i++) skin.dye(at(0, -.72 - .14 * i, .8), at(.46, .014, .4), alpha(shade, .4 * old), 1);
}

void Features::nose() {
    struct Tip {
        double wide, far, low, bridge;
    };
    const Tip tip = [&]() -> Tip {
        switch (face.nose) {
            case Nose::born: return {1 + .3 * birthmark(face, 0), .17 + .05 * birthmark(face, 4), .05 * birthmark(face, 1), .02 + .05 * birthmark(face, 2)};
            case Nose::straight: return {.88, .17, .01, .03};
            case Nose::snub: return {.98, .18, -.07, -.05};
            case Nose::hooked: return {1, .24, .07, .1};
            case Nose::broad: return {1.5, .16, .02, -.01};
        }
        return {};
    }();
    const double wide = (.92 + .36 * man + .1 * old) * tip.wide, low = .36 + tip.low + .03 * old, far = on(0, low).z / u + tip.far + .05 * man;
    const Vec root = on(0, -.14, -.05), middle{0, (low - .22) * u, lerp(root.z, far * u, .56) + (tip.bridge - .02) * u};
    skin.blend(.14 * u).chain({{root, .07 * u}, {middle, (.07 + .015 * man) * u}, {at(0, low, far - .1), .105 * std::sqrt(wide) * u}}, face.skin);
    for (const double side : {-1., 1.}) {
        skin.blend(.07 * u);
        ball(side * .13 * wide, low + .055, far - .17, .075 * wide, .065, .1);
        skin.dye(at(side * .075 * wide, low + .125, far - .1), at(.036 * wide, .02, .12), alpha(mix(face.skin * .42, 0x601810, .5), .85), .9, side * .3);
    }
    skin.dye(at(0, low, far), at(.17, .15, .2), alpha(mix(face.skin, 0xf0603c, .4), .45 + .2 * old), 1.3);
}

void Features::closedMouth(double y, double half, double rise, Colour lips, double full) {
    Mass& lip = sculpture.mass({.gloss = man > 0 ? .1 : .4, .focus = 16, .flesh = .6, .glow = .08}, .012 * u).on(joint);
    const auto lay = [&](double sag, double thick, double out, bool bow, double reach, Colour colour) {
        std::vector<Mass::Bead> beads;
        for (const double share : {-1., -.6, -.2, 0., .2, .6, 1.}) {
            const double flat = 1 - share * share;
            if (!bow && std::abs(share) == .2) continue;
            const Point p{share * half * reach, y - rise * share * share - .05 * face.wry * share + sag * flat + (bow && share == 0 ? .014 : 0)};
            const double here = thick * (.1 + .9 * std::pow(flat, .7)) * (bow && share == 0 ? .86 : 1);
            beads.push_back({on(p.x, p.y, out * here), here * u});
        }
        lip.chain(beads, colour);
    };
    lay(-full * .7, full * .85, -.5, true, 1, lips);
    lay(full * .9, full * 1.1, -.5, false, .9, lips);
    lay(0, .016, full * 12, false, 1.08, mix(lips * .4, 0x501010, .3));
    for (const double side : {-1., 1.})  // where it ends in the cheek
        skin.dye(at(side * (half + .02), y - rise - .05 * face.wry * side, .8), at(.05, .05, .5), alpha(mix(face.skin * .6, 0x902818, .4), .5), 1.2);
}

void Features::mouth() {
    const bool stern = face.mood == Mood::scowling, open = laughs() || face.smile >= .6 || face.mood == Mood::sly;
    const double width = face.mouth * (1 + .08 * birthmark(face, 8)), half = (laughs() ? .44 : open ? .37 : .3 + .08 * face.smile) * width;
    const double deep = face.mood == Mood::shouting ? .4 : laughs() ? .32 : .17, y = .69 + .02 * birthmark(face, 9);
    const double rise = stern ? -.07 : open ? .13 : .03 + .1 * face.smile - .06 * std::max(0., face.frown);
    const Colour lips = man > 0 ? mix(face.skin * .8, 0xb04038, .3) : mix(face.lips, face.skin, .08 + .3 * old);
    const double full = (man > 0 ? open ? .024 : .034 : .05) * (1 + .2 * birthmark(face, 13)) * (1 - .3 * old);
    if (!open) return closedMouth(y, half, rise, lips, full);

    const auto line = [&](double share, double sag) {  // from corner to corner
        return Point{share * half, y - rise * share * share - .05 * face.wry * share + sag * (1 - share * share)};
    };
    const auto edge = [&](double share, double sag, bool sharp = false) {
        const Point p = line(share, sag);
        return Node(p.x * u, p.y * u, sharp);
    };
    const double front = on(0, y).z;
    const Shape gape = blob({edge(-1, 0, true), edge(-.5, .01), edge(0, .02), edge(.5, .01), edge(1, 0, true), edge(.74, deep * 1.05), edge(.3, deep), edge(-.3, deep), edge(-.74, deep * 1.05)});
    // Lips follow the edge of the gape, thin at its corners.
    Mass& lip = sculpture.mass({.gloss = man > 0 ? .1 : .4, .focus = 16, .flesh = .6, .glow = .08}, .01 * u).on(joint);
    std::vector<Mass::Bead> upper, lower;
    for (const double share : {-1., -.6, 0., .6, 1.}) {
        const double flat = 1 - share * share, thick = full * (.12 + .88 * std::pow(flat, .6));
        const Point above = line(share, -.012), below = line(share, deep * (1 + .1 * share * share) + .012);
        upper.push_back({on(above.x, above.y, -thick * .5), thick * .95 * u});
        lower.push_back({on(below.x, below.y, -thick * .6), thick * 1.15 * u});
    }
    lip.chain(upper, lips).chain(lower, lips);
    skin.blend(.015 * u).hollow(gape, front + u, front - .42 * u, 0x6a1420);
    // Teeth stand in a bow behind the lip.
    Mass& teeth = sculpture.mass({.gloss = .4, .focus = 40, .flesh = .3, .glow = .6}, 0).on(joint);
    const double bite = std::min(.15, deep * .8);
    teeth.plate(blob({edge(-.98, -.05), edge(0, -.06), edge(.98, -.05), edge(.84, bite * .9), edge(0, bite), edge(-.84, bite * .9)}), front - .17 * u, .1 * u, .03 * u, 0xfffaf0,
                {-.2 * u, 0});
    if (deep > .25)
        sculpture.mass({.gloss = .5, .focus = 30, .flesh = .5, .glow = .35}, 0).on(joint).ball({0, (y + deep * .96) * u, front - .42 * u}, at(half * .55, .11, .2), 0xe8606c);
    for (const double side : {-1., 1.})  // the cheek folds around a laugh
        skin.dye(at(side * (half + .06), y - rise * .7, .8), at(.035, .15, .5), alpha(mix(face.skin * .66, 0xa83820, .35), .5), 1.2, side * -.25);
}

void Features::eyes() {
    struct Cut {
        double wide, high, droop;
    };
    const Cut cut = [&]() -> Cut {
        switch (face.eyes) {
            case EyeCut::born: return {1 + .06 * birthmark(face, 11), 1 + .12 * birthmark(face, 10), .03 * man - .04 + .08 * birthmark(face, 12)};
            case EyeCut::almond: return {1.08, .92, -.08};
            case EyeCut::round: return {.98, 1.16, 0};
            case EyeCut::narrow: return {1.06, .74, -.05};
            case EyeCut::drooping: return {1.02, .88, .2};
        }
        return {};
    }();
    const bool glad = face.smile >= .6 || laughs(), stern = face.mood == Mood::scowling;
    const double size = std::cbrt(face.eyeSize) * (man > 0 ? .93 : 1.1) * (1 - .06 * old) * (1 + .07 * birthmark(face, 18)), apart = .42 + .03 * birthmark(face, 15);
    const Colour lid = man > 0 ? mix(face.skin, 0xa85038, .12) : mix(mix(face.skin, 0xa85038, .15), face.lidColour, .28);
    for (const double side : {-1., 1.}) {
        const bool shut = face.closed > .5 || (face.mood == Mood::sly && side * face.turn > 0);
        const Eyeball ball{.at = at(apart, .03, .72), .radius = .28 * size * u, .iris = face.iris, .lid = lid,
                           .gaze = {std::clamp(-face.turn * 1.3, -.8, .8) + face.gaze.x, face.gaze.y - face.nod * .5}, .open = shut ? -.42 : (stern ? .4 : .6 - .06 * man - .1 * old) * cut.high * (1 - face.closed),
                           .lower = shut ? .5 : (glad ? .46 : .55) * cut.high, .stern = (stern ? .28 : face.frown * .12) + (face.slant - cut.droop) * 1.2, .wide = cut.wide,
                           .size = .62, .lashes = mix(face.lashes, 0x2a1014, man > 0 ? .5 : .75), .wing = man > 0 ? 0 : .9 * face.wing};
        eye(sculpture, skin, joint, ball, side);
    }
}

void Features::brows() {
    const bool stern = face.mood == Mood::scowling;
    const double lift = .05 * face.brows + .02 * birthmark(face, 16) + (laughs() ? .07 : 0) - (stern ? .12 : 0), in = stern ? .13 : face.frown * .09 - .03;
    const double thick = (man > 0 ? .064 + .02 * birthmark(face, 17) : .042 + .014 * birthmark(face, 17)) * u;
    Finish hairs = finish::hair;
    hairs.gloss = .12, hairs.relief = .015 * u, hairs.width = .03 * u, hairs.length = .2 * u;
    Mass& both = sculpture.mass(hairs, 0).on(joint);
    skin.on(joint);
    for (const double side : {-1., 1.}) {
        const double high = -.4 - lift - (face.mood == Mood::sly && side * face.turn < 0 ? .08 : 0);
        const auto bead = [&](double x, double y, double share) { return Mass::Bead{on(side * x, y, -.4 * thick * share / u), thick * share}; };
        both.chain({bead(.17, high + in, .6), bead(.36, high - .05 * face.brows + in * .4, 1), bead(.62, high - .07 * face.brows, .72), bead(.78, high + .04, .2)},
                   mix(face.lashes, 0x6a4028, man > 0 ? .2 : .35));
    }
}

}  // namespace

Leaning::Leaning(Figure& figure, const Face& face, double angle) : canvas(figure.canvas) {
    cairo_get_matrix(canvas, &upright);
    cairo_matrix_t leaning = upright;
    const Point pivot = face.centre + Point{0, .35 * face.size};
    cairo_matrix_translate(&leaning, pivot.x, pivot.y);
    cairo_matrix_rotate(&leaning, angle);
    cairo_matrix_translate(&leaning, -pivot.x, -pivot.y);
    canvas.measure(leaning);
}

void face(Figure& figure, const Face& face) {
    Sculpture head;
    Features features(head, face);
    features.complexion();
    features.nose();
    features.mouth();
    features.eyes();
    features.brows();
    head.put(figure);
}

void neck(Figure& figure, const Face& face, double shoulderY, double width) {
    Sculpture sculpture;
    neck(sculpture.mass(finish::skin), face.centre + Point{0, .8 * face.size}, {face.centre.x, shoulderY}, width, face.skin);
    sculpture.put(figure);
}

}  // namespace art
