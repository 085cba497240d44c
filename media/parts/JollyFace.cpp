#include "media/parts/JollyFace.h"

#include "media/parts/Mouths.h"

namespace art {

void jollyFace(Figure& figure, const JollyFace& face) {
    const double u = face.size;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(face.middle + Point{x, y} * u, sharp); };
    for (const double side : {-1., 1.}) {
        figure.smudge(oval(at(side * .86, .26), u * .22, u * .15), alpha(face.blush, .75), u * .07);
        const double lift = .1 * face.laughs;
        figure.mark(drawn(curve({at(side * .2, -.68 - lift), at(side * .46, -.8 - lift), at(side * .72, -.64 - lift)}), {0x301410, .8}, u * .08));
        if (face.closed > .5) {
            figure.mark(drawn(curve({at(side * .2, -.2), at(side * .45, -.34), at(side * .7, -.2)}), 0x301410, u * .1));
            continue;
        }
        const Shape ball = oval(at(side * .45, -.26), u * .29, u * .36);
        figure.add(matter::porcelain, ball, white);
        figure.mark(drawn(ball, 0x301410, u * .06));
        const Point iris = at(side * .45 - .05, -.2);
        figure.mark(disc(iris, u * .2), 0x241018);
        figure.mark(disc(iris - Point{u * .07, u * .09}, u * .075), white);
        figure.mark(disc(iris + Point{u * .07, u * .09}, u * .035), {0xffffff, .7});
    }
    const double open = .3 + .22 * face.laughs;
    const Shape mouth = blob({at(-.46, .22, true), at(0, .32), at(.46, .22, true), at(.3, .3 + open), at(0, .36 + open), at(-.3, .3 + open)});
    figure.mark(painted(mouth, 0x7c1420, all({painted(oval(at(0, .42 + open), u * .24, u * .16), 0xff7080),
                                              painted(moved(mouth, {0, -u * (open - .1)}), 0xfffaf2)})));  // the upper teeth
    figure.mark(drawn(mouth, 0x501010, u * .05));
}

void jollyFace(Sculpture& sculpture, Mass& body, const Joint& joint, const JollyFace& face, Colour lid) {
    const double u = face.size, deep = body.on(joint).front(face.middle + Point{u * .45, -u * .26}).z;
    for (const double side : {-1., 1.}) body.dye({face.middle.x + side * u * .92, face.middle.y + u * .24, deep}, {u * .3, u * .24, u * .8},
                                                 face.blush, .8);
    eyes(sculpture, body, joint.at({face.middle.x, face.middle.y, 0}), {.at = {u * .46, -u * .28, deep - u * .22}, .radius = u * .4, .iris = 0x7a4a18,
                                                                        .lid = lid, .open = .86 - 1.3 * face.closed, .lower = .74, .wide = 1.04,
                                                                                .size = .78});
    laughingMouth(sculpture, body, joint, face.middle + Point{0, u * .3}, u * .5, .8 + .4 * face.laughs);
}

}  // namespace art
