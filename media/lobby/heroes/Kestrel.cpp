/*
 * Draws a kestrel that brakes in the air, with tail and wings behind, then the body, the legs and
 * the face. The wing and tail are fans of single feathers, computed from a few points and angles.
 * Directions go through dial, where 0 points up and positive angles turn to the right. The skull
 * is part of the body's clay in landingKestrel, and head only adds the stripe, beak and eye to it.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace raptor {

constexpr Hue rust{0xffd8a0, 0xd87434, 0x5a2414}, breast{0xffffff, 0xffe4b8, 0xb87840}, cap{0xc0d0f4, 0x6a80b8, 0x28345c}, horn{0xfff4a0, 0xffb818, 0x9a5408};

// A wing. Long feathers fan out from the wrist and hang from the arm, and smaller ones cover their roots.
struct Wing {
    Point shoulder, wrist;
    double out, back;  // the directions of the first quill and of the last
    double length;
};

void wing(Figure& p, const Wing& of) {
    // The sign follows the way the fan opens, so that the two wings curve as mirror images: .35 to
    // 2.05 gives 3, and -.3 to -2.0 gives -3.
    const double hand = of.length * .085, bend = of.out < of.back ? 3 : -3;
    for (int i = 7; i >= 0; --i) {  // long feathers of the arm
        // i goes from the shoulder, 7, to the wrist, 0, so feathers nearer the wrist lie on top.
        // Their length grows from .565 to .74 of the wing's, which is 61 to 80 for a length of
        // 108.
        const Point root = between(of.wrist, of.shoulder, i / 7.);
        feather(p, {root, root + dial(of.back + (of.out - of.back) * .1 * (1 - i / 7.), of.length * (.74 - i * .025)), hand * 1.15, rust.deep, i % 2 ? 0xa85428u : 0xc86c34u, bend});
    }
    for (int i = 8; i >= 0; --i) {  // long feathers of the hand
        // The reach is greatest at t .25, the third quill, and falls to .72 of the length at the
        // last one, which gives the wing its rounded point.
        const double t = i / 8., reach = of.length * (1 - .5 * (t - .25) * (t - .25));
        feather(p, {of.wrist, of.wrist + dial(lerp(of.out, of.back, t), reach), hand, 0x1c1218, mix(0x4a3430, rust.deep, t), bend});
    }
    // The longer row is laid first, so the shorter one covers its roots.
    for (const double row : {.46, .26})
        for (int i = 10; i >= 0; --i) {
            const double t = i / 10.;
            // The first three roots stay at the wrist and the rest move up the arm. The angle
            // reaches back by i 4, so these feathers first fan round the wrist and then hang side
            // by side from the arm.
            const Point root = between(of.wrist, of.shoulder, std::max(0., t * 1.3 - .3));
            const double angle = lerp(of.out, of.back, std::min(1., t * 2.6));
            feather(p, {root, root + dial(angle, of.length * row), hand * 1.1, row > .4 ? rust.deep : rust.body, i % 2 ? rust.body : mix(rust.body, rust.light, .5), bend});
        }
    // The arm goes on last, because it has to cover the roots of the rows along it.
    p.add(matter::feather, strand({of.shoulder, between(of.shoulder, of.wrist, .5), of.wrist}, of.length * .26, of.length * .1), lit(of.shoulder, of.length * .6, rust),
          plumage(between(of.shoulder, of.wrist, .5) - Point{of.length, of.length} * .6, between(of.shoulder, of.wrist, .5) + Point{of.length, of.length} * .6,
                  of.length * .08, of.length * .07, [](Point) { return rust.body; }));
}

// A kestrel's head. It looks to the left, or to the right if `zoom` is below 0.
void head(Figure& p, Point at, double zoom) {
    const double size = std::abs(zoom);
    // Only x takes the sign of zoom, so a negative value mirrors the head without turning it over:
    // at zoom -.5, (-12, -5) becomes (6, -2.5).
    const auto on = [&](double x, double y) { return at + Point{x * zoom, y * size}; };
    p.mark(leaf(on(-12, 2), on(-17, 30), 5.5 * size), 0x28304c);  // the stripe beneath its eye
    p.add(matter::horn, blob({{on(-24, -9), corner}, on(-40, -9), on(-54, 4), {on(-53, 22), corner}, on(-43, 12), {on(-24, 12), corner}}),
          along(on(-24, 0), on(-52, 14), {0xffd030, 0xffc020, 0x7a88a8, 0x1c2438}));
    p.mark(drawn(curve({on(-26, 8), on(-36, 9), on(-45, 13)}), 0x5a3408, 1.8 * size));
    // zoom / size is 1 or -1 and mirrors gaze and lean along with the face, so zoom must not be 0.
    merryEye(p, {.at = on(-12, -5), .size = 10.5 * size, .iris = 0x9a5a14, .lid = cap.deep, .gaze = {-.2 * zoom / size, .1}, .hooded = .3, .lean = -.35 * zoom / size});
}

Drawing speckled(Point from, int rows, int columns, double size) {
    // The values are captured by copy because the drawing runs after this call has returned.
    return [=](cairo_t* c) {
        for (int row = 0; row < rows; ++row)
            for (int i = 0; i < columns; ++i) {
                // Odd rows are shifted by 7, half the step of 14, so the specks stand between
                // those of the row above.
                const Point at = from + Point{i * 14. + row % 2 * 7, row * 12.} * size;
                painted(leaf(at, at + Point{2, 10} * size, 2.8 * size), {0x5a2c18, .8})(c);
            }
    };
}

void tail(Figure& p, Point root, double angle, double length, double spread) {
    for (int i = -3; i <= 3; ++i) {
        // Outer feathers are shorter by 4 per cent a step: at length 96 the middle one has 96 and
        // the outermost about 84.5.
        const Point tip = root + dial(angle + i * spread, length - std::abs(i) * length * .04);
        p.add(matter::feather, leaf(root, tip, length * .12), along(root, tip, {{0, 0x6a80b8}, {.7, 0xc8d4f0}, {.77, 0x1c2030}, {.92, 0x1c2030}, {.95, white}}));
    }
}

}  // namespace raptor

// The kestrel brakes to land to the left, talons first. The breast lies at 0,-200, and the wings span 350.
void landingKestrel(Figure& p) {
    using namespace raptor;
    // Tail and wings come before the body, which covers their roots.
    tail(p, {34, -172}, 2.3, 96, .15);
    wing(p, {{32, -226}, {92, -290}, .35, 2.05, 108});
    wing(p, {{-22, -230}, {-84, -300}, -.3, -2.0, 104});
    // Skull, cap colours and the face drawn at the end are all placed from this point, so it can
    // be moved as one.
    const Point face{-40, -262};
    Clay(p).mass(blob("-46,-240 -8,-258 38,-238 52,-196 34,-154 0,-142 -36,-176"), .8).mass(oval(face, 33, 29, .2), .9).mass(strand({face, {-10, -226}}, 54, 60), .8)
        .finish(matter::feather, all({filled(lit({-6, -210}, 74, breast)), speckled({-34, -226}, 7, 7, 1), dab(face + Point{4, -12}, 42, 24, cap.body, .15),
                                      dab(face + Point{-2, -20}, 26, 10, cap.light, .15), dab({30, -236}, 20, 26, alpha(rust.body, .9), -.6)}));
    // foxFalconer sets these feet on the glove with a fixed offset, so moving them here calls for
    // a change there.
    for (const auto& [hip, foot] : {std::pair{Point{-14, -160}, Point{-66, -122}}, {{12, -154}, {-32, -100}}}) {
        p.add(matter::feather, strand({hip, between(hip, foot, .6)}, 38, 17), lit(hip, 34, breast));
        // The shank starts at .5 of the way while the feathers reach .6, and this overlap keeps
        // the leg from showing a gap.
        p.add(matter::horn, strand({between(hip, foot, .5), foot}, 11, 9), horn.body);
        for (const double angle : {-1.9, -2.4, -2.9, -1.3}) {
            const Point toe = foot + dial(angle, 21);
            p.add(matter::horn, strand({foot, toe}, 10, 8), lit(foot, 16, horn));
            // The claw bends away from its toe by .7 and starts where the toe ends, so it stays
            // attached at whatever angle the toe has.
            p.add(matter::horn, strand({toe, toe + dial(angle + .7, 15)}, 8, 1.4), 0x1c1820);
        }
    }
    head(p, face, .95);
}

}  // namespace art::greeter
