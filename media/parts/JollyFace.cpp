/*
 * Paints a cartoon face in fractions of `size`, from blush and brows through eyes to mouth, so
 * that it fits a thing of another size without new numbers.
 */
#include "media/parts/JollyFace.h"

namespace art {

void jollyFace(Figure& figure, const JollyFace& face) {
    const double u = face.size;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(face.middle + Point{x, y} * u, sharp); };
    for (const double side : {-1., 1.}) {
        figure.smudge(oval(at(side * .86, .26), u * .22, u * .15), alpha(face.blush, .75), u * .07);
        const double lift = .1 * face.laughs;
        figure.mark(drawn(curve({at(side * .2, -.68 - lift), at(side * .46, -.8 - lift), at(side * .72, -.64 - lift)}), {0x301410, .8}, u * .08));
        // Eyes have no half-closed state: above .5 an arc replaces the whole eyeball.
        if (face.closed > .5) {
            figure.mark(drawn(curve({at(side * .2, -.2), at(side * .45, -.34), at(side * .7, -.2)}), 0x301410, u * .1));
            continue;
        }
        const Shape ball = oval(at(side * .45, -.26), u * .29, u * .36);
        figure.add(matter::porcelain, ball, white);
        figure.mark(drawn(ball, 0x301410, u * .06));
        // The .05 isn't multiplied by `side`, so both eyes look the same way instead of squinting.
        const Point iris = at(side * .45 - .05, -.2);
        figure.mark(disc(iris, u * .2), 0x241018);
        figure.mark(disc(iris - Point{u * .07, u * .09}, u * .075), white);
        figure.mark(disc(iris + Point{u * .07, u * .09}, u * .035), {0xffffff, .7});
    }
    const double open = .3 + .22 * face.laughs;
    const Shape mouth = blob({at(-.46, .22, true), at(0, .32), at(.46, .22, true), at(.3, .3 + open), at(0, .36 + open), at(-.3, .3 + open)});
    // The teeth are the overlap of the mouth and its raised copy. In the middle they reach from
    // .32 to .46, however wide the mouth opens.
    figure.mark(painted(mouth, 0x7c1420, all({painted(oval(at(0, .42 + open), u * .24, u * .16), 0xff7080),
                                              painted(moved(mouth, {0, -u * (open - .1)}), 0xfffaf2)})));  // the upper teeth
    figure.mark(drawn(mouth, 0x501010, u * .05));
}

}  // namespace art
