#include "media/parts/Faces.h"

#include "media/parts/Eyeballs.h"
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

// What tells two people apart although nobody asked for it: between -1 and 1, and the same whenever they are drawn.
double birthmark(const Face& face, int feature) {
    const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
    return std::sin(person * (11 + 3 * feature) + feature);
}

struct Bones {
    double cheek, jaw, longer;  // what is added to their widths, and to the length of the face
};

Bones bonesOf(const Face& face) {
    switch (face.skull) {
        case Skull::born: return {.02 * birthmark(face, 5), .05 * birthmark(face, 6), .04 * birthmark(face, 7)};
        case Skull::round: return {.04, .07, -.04};
        case Skull::square: return {0, .12, 0};
        case Skull::slender: return {-.05, -.06, .1};
        case Skull::heart: return {.03, -.12, .03};
    }
    return {};
}

// Everything in half widths of the face.
class Features {
public:
    Features(Sculpture& sculpture, const Face& face)
        : sculpture(sculpture), face(face), u(face.size),
          joint(jointOf(face)), skin(sculpture.mass(finish::skin)), man(face.man ? 1 : 0) {
        skull(skin, face);
    }

    void blush();
    void nose();
    void mouth();
    void eyes();

private:
    Vec at(double x, double y, double z) const { return Vec{x, y, z} * u; }
    Mass& ball(double x, double y, double z, double rx, double ry, double rz, double tilt = 0) {
        return skin.ball(at(x, y, z), at(rx, ry, rz), face.skin, tilt);
    }
    Vec on(double x, double y, double out = 0) const { return skin.front({x * u, y * u}) + Vec{0, 0, out * u}; }

    Sculpture& sculpture;
    const Face& face;
    const double u;
    const Joint joint;
    Mass& skin;
    const double man;
};

void Features::blush() {
    for (const double side : {-1., 1.}) {
        skin.dye(at(side * .58, .42, .8), at(.34, .24, .5), alpha(mix(face.skin, face.blush, .7), man ? .3 : .55), 1.3);
        if (face.rouge > 0) skin.dye(at(side * .56, .06, .8), at(.44, .5, .5), alpha(face.blush, .8 * face.rouge), 1.1);
    }
}

void Features::nose() {
    struct Tip {
        double wide, far, low;
    };
    const Tip tip = [&]() -> Tip {
        switch (face.nose) {
            case Nose::born: return {1 + .18 * birthmark(face, 0), 1 + .12 * birthmark(face, 4), .03 * birthmark(face, 1)};
            case Nose::straight: return {.85, 1.1, .01};
            case Nose::snub: return {1, .92, -.06};
            case Nose::hooked: return {1, 1.3, .07};
            case Nose::broad: return {1.45, 1.05, .03};
        }
        return {};
    }();
    const double wide = (1 + .25 * man) * tip.wide, low = .36 + tip.low, far = 1.06 + .14 * tip.far + .05 * man;
    skin.blend(.16 * u).limb(at(0, -.16, .86), .075 * u, at(0, low - .02, far - .02), .1 * wide * u, face.skin);
    for (const double side : {-1., 1.}) {
        skin.blend(.08 * u);
        ball(side * .125 * wide, low + .05, far - .1, .09 * wide, .075, .11);
        skin.blend(.03 * u).hollow(at(side * .08 * wide, low + .12, far - .06), at(.042, .03, .08), mix(face.skin * .4, 0x601810, .4));
    }
    skin.dye(at(0, low, far), at(.16, .14, .2), alpha(face.blush, .3), 1.2);
}

void Features::mouth() {
    const bool laughs = face.mood == Mood::laughing || face.mood == Mood::shouting, stern = face.mood == Mood::scowling;
    const bool open = laughs || face.smile >= .6 || face.mood == Mood::sly;
    const double half = (laughs ? .42 : open ? .37 : .28) * face.mouth, deep = face.mood == Mood::shouting ? .42 : laughs ? .33 : .2;
    const double y = .7, rise = stern ? -.05 : open ? .1 : .05 * (.4 + face.smile);
    const auto line = [&](double share, double sag) {  // from corner to corner
        return Point{share * half, y - rise * share * share - .05 * face.wry * share + sag * (1 - share * share)};
    };
    const Colour lips = man ? mix(face.skin * .78, face.lips, .35) : face.lips;
    const double full = man ? .034 : .052;
    Mass& lip = sculpture.mass({.gloss = man ? .12 : .5, .focus = 22, .flesh = .5}, .02 * u);
    const auto lay = [&](double sag, double thick, double out, bool bow) {
        std::vector<Mass::Bead> beads;
        for (int i = -4; i <= 4; i++) {
            const double share = i / 4.;
            const Point p = line(share, sag);
            const double dip = bow && i == 0 ? .012 : 0;
            beads.push_back({on(p.x, p.y + dip, out * (1 - .6 * share * share)), thick * (1.12 - .85 * share * share - (bow && i == 0 ? .15 : 0)) * u});
        }
        lip.on(joint).chain(beads, lips);
    };
    if (!open) {
        lay(-.025, full * .85, -.01, true);
        lay(.05, full * 1.15, -.01, false);
        return;
    }
    const auto edge = [&](double share, double sag, bool sharp = false) {
        const Point p = line(share, sag);
        return Node(p.x * u, p.y * u, sharp);
    };
    const double front = on(0, y).z;
    lay(-.03, full * .85, -.01, true);
    lay(deep + .03, full * 1.1, -.03, false);
    const Shape gape = blob({edge(-1, 0, true), edge(-.5, 0), edge(0, 0), edge(.5, 0), edge(1, 0, true), edge(.7, deep), edge(.3, deep), edge(-.3, deep), edge(-.7, deep)});
    skin.blend(.02 * u).hollow(gape, front + u, front - .42 * u, 0x6a1020);
    // Teeth stand in a bow behind the lip.
    Mass& teeth = sculpture.mass({.gloss = .5, .focus = 60, .flesh = .3, .glow = .55}, 0).on(joint);
    teeth.plate(blob({edge(-.97, -.05), edge(0, -.06), edge(.97, -.05), edge(.8, std::min(.13, deep * .62)), edge(0, std::min(.15, deep * .72)), edge(-.8, std::min(.13, deep * .62))}),
                front - .2 * u, .12 * u, .04 * u, 0xfffaf0, {-.2 * u, 0});
    if (deep > .25) sculpture.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(joint).ball({0, (y + deep * .98) * u, front - .36 * u}, at(half * .6, .13, .2), 0xf06a7c);
}

void Features::eyes() {
    struct Cut {
        double wide, high, droop;
    };
    const Cut cut = [&]() -> Cut {
        switch (face.eyes) {
            case EyeCut::born: return {1 + .04 * birthmark(face, 11), 1 + .05 * birthmark(face, 10), .03 * birthmark(face, 12)};
            case EyeCut::almond: return {1.04, .92, -.08};
            case EyeCut::round: return {1, 1.1, 0};
            case EyeCut::narrow: return {1.05, .74, -.08};
            case EyeCut::drooping: return {1, .9, .14};
        }
        return {};
    }();
    const bool glad = face.smile >= .6 || face.mood == Mood::laughing, stern = face.mood == Mood::scowling;
    const double size = std::sqrt(face.eyeSize) * (man ? .92 : 1.04);
    for (const double side : {-1., 1.}) {
        const bool shut = face.closed > .5 || (face.mood == Mood::sly && side * face.turn > 0);
        const Eyeball ball{.at = at(.43, .02, .74), .radius = .25 * size * u, .iris = face.iris, .lid = man ? face.skin : mix(face.skin, face.lidColour, .45),
                           .gaze = {std::clamp(-face.turn * 1.3, -.8, .8) + face.gaze.x, face.gaze.y - face.nod * .5}, .open = shut ? -.42 : (stern ? .38 : .62) * cut.high * (1 - face.closed),
                           .lower = shut ? .5 : (glad ? .52 : .62) * cut.high, .stern = (stern ? .28 : face.frown * .12) + (cut.droop - face.slant) * 1.2, .wide = 1.02 * cut.wide,
                           .size = .6, .lashes = mix(face.lashes, 0x2a1014, .4), .wing = man ? 0 : .8 * face.wing};
        eye(sculpture, skin, joint, ball, side);
        const double high = -.42 - .05 * face.brows - (face.mood == Mood::shouting || face.mood == Mood::laughing ? .05 : 0) + (stern ? .1 : 0), in = stern ? .14 : face.frown * .1;
        const double thick = (man ? .05 : .03) * u;
        skin.on(joint);
        std::vector<Mass::Bead> brow{{on(side * .18, high + .04 + in), thick * .8}, {on(side * .42, high - .05 + in * .3), thick * 1.05}, {on(side * .64, high - .04), thick * .8}, {on(side * .8, high + .07), thick * .3}};
        Finish hairs = finish::hair;
        hairs.relief = .02 * u, hairs.width = .03 * u, hairs.length = .2 * u;
        sculpture.mass(hairs, 0).on(joint).chain(brow, mix(face.lashes, 0x5a3420, man ? .1 : .3));
    }
}

}  // namespace

Joint jointOf(const Face& face) { return {{face.centre.x, face.centre.y, 0}, {.turn = face.turn * 1.15, .nod = face.nod * .5 + .02}}; }

void skull(Mass& skin, const Face& face) {
    const Bones own = bonesOf(face);
    const double u = face.size, man = face.man ? 1 : 0, jaw = own.jaw + .5 * (face.jaw - 1), longer = own.longer + .4 * face.chin;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    const auto ball = [&](Vec place, Vec radii, double tilt = 0) { skin.ball(place, radii, face.skin, tilt); };
    skin.on(jointOf(face)).blend(.35 * u);
    ball(at(0, -.4, -.12), at(1, .92, 1.04));
    ball(at(0, .3 + longer / 2, .14), at(.82 + own.cheek + jaw * .5, .96 + longer / 2, .78));
    ball(at(0, 1.02 + longer, .44), at(.32 + jaw * .6 + .06 * man, .24, .3));
    for (const double side : {-1., 1.}) {
        if (man + jaw > .05) ball(at(side * (.56 + jaw * .6), .74 + longer * .7, .08), at(.24 + .04 * man, .3, .42));
        ball(at(side * (.5 + own.cheek), .34, .48), at(.36, .28, .34), side * .3);
    }
    skin.blend(.25 * u).limb(at(-.46, -.32, .74), (.1 + .05 * man) * u, at(.46, -.32, .74), (.1 + .05 * man) * u, face.skin);
    for (const double side : {-1., 1.}) skin.blend(.18 * u).hollow(at(side * .43, 0, 1.12), at(.3, .2, .26), face.skin);
}

Shape headShape(const Face& face) {
    const Bones own = bonesOf(face);
    const double cheek = .94 + own.cheek, jaw = (face.man ? .02 : -.12) + .12 * (face.jaw - 1) + own.jaw, chin = .16 * std::sin(face.turn),
                 low = .24 + own.longer + .4 * face.chin;
    const auto edge = [&](double x, double y) { return Node(face.centre + Point{x, y} * face.size); };
    return blob({edge(0, -1.3), edge(.64, -1.14), edge(1, -.6), edge(1.02, 0), edge(cheek, .38), edge(.76 + jaw, .78 + low / 2),
        edge(.35 + jaw + chin, 1.01 + low),
                 edge(chin, 1.06 + low), edge(-.35 - jaw + chin, 1.01 + low), edge(-.76 - jaw, .78 + low / 2), edge(-cheek, .38), edge(-1.02, 0), edge(-1, -.6),
                 edge(-.64, -1.14)});
}

Point onHead(const Face& face, double x, double y) {
    const double aside = std::sin(face.turn), depth = std::sqrt(std::max(0., 1.25 - x * x - y * y / 2.4));
    return face.centre + Point{x + aside * depth * (x * aside > 0 ? .4 : 1), y} * face.size;  // little is seen of the side that turns away
}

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
    features.blush();
    features.nose();
    features.mouth();
    features.eyes();
    head.put(figure);
}

void neck(Figure& figure, const Face& face, double shoulderY, double width) {
    const double x = face.centre.x, top = face.centre.y + face.size * .9;
    Shape shape = blob({{x - width * .5, top},
                        {x + width * .5, top},
                        {x + width * .5, lerp(top, shoulderY, .7)},
                        {x + width * .9, shoulderY + 4},
                        {x - width * .9, shoulderY + 4},
                        {x - width * .5, lerp(top, shoulderY, .7)}});
    figure.add(matter::skin, shape,
               down(top, shoulderY,
                    {{0, mix(face.skin, 0x8a3428, .6)}, {.5, mix(face.skin, 0xa84c38, .3)}, {1, mix(face.skin, 0xb86a5c, .1)}}));
}

}  // namespace art
