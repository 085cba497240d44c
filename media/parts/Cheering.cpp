#include "media/parts/Cheering.h"

#include "media/paint/Clay.h"
#include "media/parts/Wings.h"

namespace art {

namespace {

Point placeOn(const Cheerer& who, Point place) { return who.face.centre + place * who.face.size; }
double armWidth(const Cheerer& who) { return who.face.size * (who.face.man ? .92 : .72); }
Point shoulder(const Cheerer& who, double side) { return placeOn(who, {side * (who.face.man ? 1.5 : 1.24) * who.broad, 2.02}); }
double handLength(const Cheerer& who) { return armWidth(who) * (who.face.man ? 1.35 : 1.45); }

}  // namespace

// A fold in cloth: a soft shade with light along its edge.
static Drawing crease(Point from, Point to, double width, const Hue& cloth) {
    const Point middle = between(from, to, .5), across = polar({0, 0}, angleOf(from, to) + pi / 2, width * .7);
    const double half = distance(from, to) / 2, turn = angleOf(from, to);
    return all({dab(middle, half, width, alpha(mix(cloth.deep, cloth.deep * .6, .5), .75), turn),
                dab(middle - across, half * .9, width * .6, alpha(cloth.light, .55), turn)});
}

void trunk(Figure& figure, const Cheerer& who, double foot, const Drawing& details) {
    const double b = who.broad * (who.face.man ? 1.1 : .94), waist = who.face.man ? 1.08 : .84, hip = who.face.man ? 1.16 : 1.2;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(placeOn(who, {x, y}), sharp); };
    const double u = who.face.size, x = who.face.centre.x;
    neck(figure, who.face, at(0, 1.9).y, u * (who.face.man ? 1.02 : .74));
    const Hue& cloth = who.cloth;
    figure.add(who.weave,
               blob({at(-.5, 1.56, true), at(-1.02 * b, 1.62), at(-1.5 * b, 1.66), at(-1.58 * b, 2.2), at(-1.36 * b, 3), at(-waist * b, 4.2),
                     at(-hip * b, 5.3),
                     {x - hip * b * u * 1.06, foot, corner}, {x + hip * b * u * 1.06, foot, corner}, at(hip * b, 5.3), at(waist * b, 4.2),
                     at(1.36 * b, 3), at(1.58 * b, 2.2), at(1.5 * b, 1.66), at(1.02 * b, 1.62), at(.5, 1.56, true), at(0, 2.05)}),
               along(at(-1.4 * b, 1.6), at(1.3 * b, 4.6), {{0, mix(cloth.body, cloth.light, .7)}, {.45, cloth.body}, {1, cloth.deep}}),
               [&](cairo_t* c) {
                   for (const double side : {-1., 1.})  // raised arms pull the cloth up
                       for (int fold = 0; fold < 3; fold++)
                           crease(at(side * 1.35 * b, 2.2 + fold * .5), at(side * (.3 + .1 * fold), 3.1 + fold * .8), u * (.14 - .02 * fold), cloth)(c);
                   if (details) details(c);
               });
}

Point gripOf(const Cheerer& who, Point elbow, Point wrist) {
    return polar(placeOn(who, wrist), angleOf(elbow, wrist), handLength(who) * .5);
}

void raisedArm(Figure& figure, const Cheerer& who, double side, Point elbow, Point wrist, Palm palm) {
    const double thick = armWidth(who), way = angleOf(elbow, wrist);
    const Bend bones{shoulder(who, side), placeOn(who, elbow), placeOn(who, wrist)};
    const Hand hand{bones.wrist, way, handLength(who), who.face.skin, -side, .2};
    figure.add(matter::skin, all({arm(bones, thick, who.face.skin), palm == Palm::none   ? Drawing([](cairo_t*) {})
                                                                    : palm == Palm::open ? openHand(hand)
                                                                                         : fist(hand)}));
    if (who.sleeve <= 0) return;
    const Hue& cloth = who.cloth;
    const bool full = who.sleeve > .5;
    const Point end = full ? between(bones.elbow, bones.wrist, (who.sleeve - .5) * 2) : between(bones.shoulder, bones.elbow, who.sleeve * 2);
    const double last = full ? angleOf(bones.elbow, end) : angleOf(bones.shoulder, end), wide = thick * (full ? .96 : 1.3);
    const Point out = polar({0, 0}, angleOf(bones.shoulder, bones.elbow) - side * pi / 2, thick);  // away from the body
    const Shape covered = full ? together({disc(bones.shoulder, thick * .72), strand({bones.shoulder, between(bones.shoulder, bones.elbow, .5) - out * .06,
                                                                                      bones.elbow}, thick * 1.46, thick * 1.1),
                                           disc(bones.elbow, thick * .55), strand({bones.elbow, between(bones.elbow, end, .4) + out * .08, end}, thick * 1.14,
                                                                                  wide)})
                               : together({disc(bones.shoulder, thick * .72), strand({bones.shoulder, end}, thick * 1.46, wide)});
    figure.add(who.weave, covered,
               along(bones.shoulder - Point{thick, thick}, bones.shoulder + Point{thick, 0},
                     {{0, mix(cloth.body, cloth.light, .7)}, {.5, cloth.body}, {1, mix(cloth.body, cloth.deep, .6)}}),
               [&](cairo_t* c) {
                   const Point inside = bones.elbow - out * .5;
                   if (!full) return;
                   for (const double fan : {-.8, -.2, .5})  // from the elbow's bend over the arm
                       crease(inside, inside + out * .9 + polar({0, 0}, angleOf(bones.shoulder, bones.elbow), thick * fan), thick * .13, cloth)(c);
                   crease(between(end, bones.elbow, .1) - out * .4, between(end, bones.elbow, .35) + out * .2, thick * .1, cloth)(c);
               });
    figure.add(who.weave, strand({polar(end, last + pi / 2, wide * .5), polar(end, last, thick * .08), polar(end, last - pi / 2, wide * .5)}, thick * .28,
                                 thick * .28), who.cuff);
}

void beastTrunk(Figure& figure, const Beast& beast, double foot) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(beast.neck + Point{x, y} * beast.size, sharp); };
    const double x = beast.neck.x, wide = beast.size * 1.3;
    Clay(figure).mass(blob({at(0, -.3), at(.7, -.2), at(1.2, .3), at(1.16, 1), at(1.3, 1.9), {x + wide, foot, corner}, {x - wide, foot, corner},
                            at(-1.3, 1.9),
                            at(-1.16, 1), at(-1.2, .3), at(-.7, -.2)}), .5)
        .finish(beast.hide, all({filled(beast.coat), beast.markings ? beast.markings : Drawing([](cairo_t*) {}),
                                 dab(at(0, 1.5), beast.size * 1.1, beast.size * 1.9, beast.belly), dab(at(0, 1.3), beast.size * .8, beast.size * 1.5,
                                                                                                       beast.belly)}));
}

void raisedPaw(Figure& figure, const Beast& beast, double side, Point elbow, Point wrist) {
    const double u = beast.size, way = angleOf(elbow, wrist);
    const Point a = beast.neck + Point{side * .95, .42} * u, b = beast.neck + elbow * u, c = beast.neck + wrist * u, paw = polar(c, way, u * .26);
    Clay(figure).mass(together({disc(a, u * .42), strand({a, between(a, b, .5), b}, u * .84, u * .7), disc(b, u * .35), strand({b, c}, u * .7, u * .56),
                                disc(paw, u * .43)}), .8)
        .finish(beast.hide, all({filled(beast.coat), beast.markings ? beast.markings : Drawing([](cairo_t*) {})}));
    for (const double toe : {-.9, -.3, .3, .9})
        figure.add(beast.hide, disc(polar(paw, way + toe, u * .42), u * .15), beast.coat);
    figure.add(matter::wax, oval(paw, u * .2, u * .17, way + pi / 2), beast.pads);
    for (const double toe : {-.9, -.3, .3, .9}) figure.add(matter::wax, disc(polar(paw, way + toe, u * .42), u * .075), beast.pads);
}

void raisedWing(Figure& figure, Point shoulder, double side, double length, const std::array<Hue, 3>& rows, double spread) {
    constexpr double shares[] = {1, .7, .44};
    for (std::size_t row = 0; row < rows.size(); row++) {
        const int count = 8 - int(row);
        for (int i = count - 1; i >= 0; i--) {
            const double angle = side * (.06 + .07 * double(row) + spread * i / (count - 1.)),
                reach = length * shares[row] * (1 - .3 * std::pow(i / (count - 1.), 2));
            feather(figure, {polar(shoulder, angle - pi / 2, length * .06), shoulder + dial(angle, reach), length * (.098 - .012 * double(row)),
                             i % 2 ? rows[row].deep : mix(rows[row].deep, rows[row].body, .4), i % 2 ? rows[row].body : rows[row].light,
                                 side * -length * .035});
        }
    }
}

void pasted(Figure& figure, Size sheet, Point middle, double zoom, const std::function<void(Figure&)>& draw, double turn) {
    figure.stamp([&](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, middle.x, middle.y);
        cairo_rotate(c, turn);
        cairo_scale(c, zoom, std::abs(zoom));
        cairo_translate(c, -sheet.w / 2, -sheet.h / 2);
        // Drawn upright and large enough: pixels don't lie askew in a sheet.
        Figure part(Layer({0, 0, sheet.w, sheet.h}, std::abs(zoom) * figure.canvas.scale()), Area{0, 0, sheet.w, sheet.h});
        part.light = figure.light;
        draw(part);
        part.view();
        part.canvas.put(c);
        cairo_restore(c);
    });
}

Drawing cheering(std::function<void(Figure&)> who, Colour outline) {
    return [=](cairo_t* c) {
        Figure figure(c, Area{-20, 0, 340, 340});
        who(figure);
        figure.outline(outline, 2);
        figure.canvas.put(c);
    };
}

}  // namespace art
