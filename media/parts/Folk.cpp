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
        eyeIn(figure, one, almond(one.centre + Point{-side * r * 1.4, r * slant}, one.centre + Point{side * r * 1.6, -r * slant}, r, r * .9));
    }
}

void whiskers(Figure& figure, Point nose, double length, Colour colour) {
    for (const double side : {-1., 1.})
        for (const double fall : {-.08, .08, .24})
            figure.mark(strand({nose + Point{side * .3, .14 + fall * .3} * length, nose + Point{side * .66, .06 + fall * .6} * length,
                                nose + Point{side, .12 + fall} * length}, 1.3, .5), colour);
}

void ears(Figure& figure, const Face& face) {
    for (const double side : {-1., 1.})
        figure.add(matter::skin, oval(face.centre + Point{side, .15} * face.size, face.size * .17, face.size * .28), mix(face.skin, face.blush, .2));
}

void partedHair(Figure& figure, const Face& face, const Hue& hair, double parting) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(face.centre + Point{x, y} * face.size, sharp); };
    const Point crown = at(parting * .6, -1.1);
    for (const double side : {-1., 1.})
        figure.add(matter::silk,
                   blob({at(parting * .6, -1.5, true), at(side * .72, -1.36), at(side * 1.14, -.62), at(side * 1.04, .22, true),
                         at(side * .86, -.36), at(side * .4 + parting * .3, -.7), at(parting * .6, -1.02, true)}),
                   down(at(0, -1.5).y, at(0, .2).y, {{0, hair.body}, {.3, hair.light}, {.5, hair.body}, {1, hair.deep}}), [&](cairo_t* c) {
                       for (double far = .1; far < .6; far += .12)
                           drawn(curve({crown + Point{0, -far * .6 * face.size}, at(side * (.5 + far * .5), -.72 - far), at(side * (.9 + far * .4), -.1)}),
                                 alpha(hair.deep, .55), face.size * .03)(c);
                   });
}

void robe(Figure& figure, const Face& look, double foot, const Tones& cloth, Colour collar) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(look.centre + Point{x, y} * look.size, sharp); };
    const double x = look.centre.x, half = look.size * 1.9;
    neck(figure, look, at(0, 1.65).y, look.size * .74);
    figure.add(matter::silk, blob({{x - half, foot, corner}, at(-1.55, 2), at(-.55, 1.45, true), at(0, 2.05, true), at(.55, 1.45, true), at(1.55, 2), {x + half, foot, corner}}), down(at(0, 1.4).y, foot, cloth),
               drawn(together({curve({at(-.6, 1.4), at(0, 2.2)}), curve({at(.6, 1.4), at(0, 2.2), at(-.7, 3.2)})}), collar, look.size * .24));
}

void hand(Figure& figure, Point wrist, double angle, double length, Colour skin) {
    const Point palm = polar(wrist, angle, length * .36);
    std::vector<Shape> parts{oval(palm, length * .4, length * .3, angle), wire({palm, polar(palm, angle - 1.1, length * .5)}, length * .18)};
    for (const double spread : {-.36, -.12, .12, .36})
        parts.push_back(wire({polar(palm, angle + spread * 2, length * .2), polar(palm, angle + spread, length * .64)}, length * .15));
    figure.add(matter::skin, together(parts), skin);
}

void steam(Figure& figure, Point foot, double height, double phase) {
    Line way;
    for (int i = 0; i < 5; i++) way.push_back(foot + Point{height * .1 * swing(phase - i * .3), -height * i / 4});
    figure.mark(strand(way, height * .15, 1), down(foot.y - height, foot.y, {0xffffff, 0xd8e4f0}));
}

}  // namespace art
