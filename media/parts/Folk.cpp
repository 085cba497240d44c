/*
 * Builds flat body parts whose offsets are scaled by a face size, an eye radius or a given length,
 * so that they grow with the figure. Shapes go on from back to front, because later ones cover
 * earlier ones; halfLength depends on this when it stacks hair, neck, shirt, ears and face.
 * Mirrored parts come from loops over a `side` of -1 and 1, where -1 is the left of the picture.
 */
#include "media/parts/Folk.h"

#include "media/parts/Motion.h"

namespace art {

void eyePair(Figure& figure, const Eye& eye, double apart) {
    for (const double side : {-1., 1.}) {
        Eye one = eye;
        one.centre.x += side * apart / 2;
        roundEye(figure, one);
    }
}

void slantedEyes(Figure& figure, const Eye& eye, double apart, double slant) {
    const double r = eye.radius;
    for (const double side : {-1., 1.}) {
        Eye one = eye;
        one.centre.x += side * apart / 2;
        // The first point is the inner corner and the second the outer one, on both sides. With
        // radius 10 and slant .5 the inner corner lies 14 inwards and 5 lower, the outer 16
        // outwards and 5 higher.
        eyeIn(figure, one, almond(one.centre + Point{-side * r * 1.4, r * slant}, one.centre + Point{side * r * 1.6, -r * slant}, r, r * .9));
    }
}

// `fall` counts .3 at the root, .6 in the middle and fully at the tip, so the three whiskers of a
// side fan out.
void whiskers(Figure& figure, Point nose, double length, Colour colour) {
    for (const double side : {-1., 1.})
        for (const double fall : {-.08, .08, .24})
            figure.mark(strand({nose + Point{side * .3, .14 + fall * .3} * length, nose + Point{side * .66, .06 + fall * .6} * length,
                                nose + Point{side, .12 + fall} * length}, 1.3, .5), colour);
}

void ears(Figure& figure, const Face& face) {
    for (const double side : {-1., 1.}) {
        // At a turn of .5 the right ear is skipped and the left one drawn; a head that looks
        // straight ahead shows both.
        if (side * face.turn > .28) continue;  // the head hides this ear
        const Point middle = face.centre + Point{side - .22 * side * std::max(0., side * face.turn), .15} * face.size;
        figure.add(matter::skin, oval(middle, face.size * .18, face.size * .28, side * .12), mix(face.skin, face.blush, .2),
                   drawn(arc(middle + Point{side * .02, -.02} * face.size, face.size * .1, side < 0 ? 1.6 : -2.2, side < 0 ? 5.4 : 1.5),
                         alpha(face.skin * .55, .55), face.size * .045));
    }
}

void partedHair(Figure& figure, const Face& face, const Hue& hair, double parting) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(face, x, y), sharp); };
    // Both halves use the same two points at `parting`, so they meet without a gap even when the
    // parting is off centre.
    for (const double side : {-1., 1.})
        tresses(figure,
                blob({at(parting * .6, -1.5, true), at(side * .72, -1.36), at(side * 1.14, -.62), at(side * 1.04, .22, true),
                      at(side * .86, -.36), at(side * .4 + parting * .3, -.7), at(parting * .6, -1.02, true)}),
                hair,
                {{at(parting * .6, -1.52), at(side * .74, -1.36), at(side * 1.16, -.6), at(side * 1.04, .2)},
                 {at(parting * .6, -1), at(side * .4 + parting * .3, -.72), at(side * .86, -.34), at(side, .2)}},
                face.size * .045);
}

void halfLength(Figure& figure, const Face& face, const Hair& hair, double foot, const Hue& shirt) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(face.centre + Point{x, y} * face.size, sharp); };
    const double broad = face.man ? 2.1 : 1.8, x = face.centre.x, end = broad * face.size;
    hairBehind(figure, face, hair);
    neck(figure, face, at(0, 1.75).y, face.size * (face.man ? 1 : .8));
    // `foot` is a height in the picture, not a share of the face. It must lie below the shoulders,
    // 2.5 face sizes under the centre, or the outline folds over itself.
    figure.add(matter::cloth, blob({{x - end, foot, corner}, at(-broad * .96, 2.5), at(-broad * .72, 1.95), at(-.55, 1.6, true), at(0, 2.1),
                                    at(.55, 1.6, true), at(broad * .72, 1.95), at(broad * .96, 2.5), {x + end, foot, corner}}),
               down(at(0, 1.5).y, foot, {{0, mix(shirt.body, shirt.light, .5)}, {.4, shirt.body}, {1, shirt.deep}}),
               drawn(curve({at(-.6, 1.55), at(0, 2.12), at(.6, 1.55)}), shirt.light, face.size * .16));
    if (hair.cut == Haircut::cropped) ears(figure, face);
    art::face(figure, face);
    hairBefore(figure, face, hair);
}

void robe(Figure& figure, const Face& look, double foot, const Tones& cloth, Colour collar) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(look.centre + Point{x, y} * look.size, sharp); };
    const double x = look.centre.x, half = look.size * 1.9;
    neck(figure, look, at(0, 1.65).y, look.size * .74);
    // The second collar line runs on past the middle to the lower left, which makes one side of
    // the robe lie over the other.
    figure.add(matter::silk, blob({{x - half, foot, corner}, at(-1.55, 2), at(-.55, 1.45, true), at(0, 2.05, true), at(.55, 1.45, true),
                                   at(1.55, 2), {x + half, foot, corner}}), down(at(0, 1.4).y, foot, cloth),
               drawn(together({curve({at(-.6, 1.4), at(0, 2.2)}), curve({at(.6, 1.4), at(0, 2.2), at(-.7, 3.2)})}), collar, look.size * .24));
}

void steam(Figure& figure, Point foot, double height, double phase) {
    Line path;
    // The sway grows from .05 of the height at the foot to .15 at the top. Each point lags .27
    // behind the one below, so the wave climbs as `phase` grows.
    for (int i = 0; i < 6; i++) path.push_back(foot + Point{height * (.05 + .02 * i) * swing(phase - i * .27), -height * i / 5});
    const auto wisp = [&](Colour colour, double thick) {
        // Both ends fade to nothing, so the wisp has no hard edge at the cup or at the top.
        return painted(strand(path, height * thick, height * thick * .6),
                       down(foot.y - height, foot.y, {{0, alpha(colour, 0)}, {.4, colour}, {.8, colour}, {1, alpha(colour, 0)}}));
    };
    // A dark copy, which makes the steam visible on bright ground.
    figure.smudge(placed(wisp({0x34406c, .5}, .24), {1, 1.5}), height * .07);
    figure.smudge(wisp({0xf0f6ff, .8}, .22), height * .06);
    figure.smudge(wisp({0xffffff, .9}, .1), height * .025);
}

}  // namespace art
