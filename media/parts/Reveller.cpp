/*
 * Draws a cheering figure from back to front: hair behind the head, one arm, neck, trunk, the
 * other arm, then the head. Sizes derive from the face's size, and `onTrunk` turns shares of the
 * trunk into places, so the whole body follows when the face moves or grows. `guest` wraps such a
 * figure as a drawing with its own canvas, and `zoomed` fits foreign units into an existing
 * figure.
 */
#include "media/parts/Reveller.h"

#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Limbs.h"

namespace art {

namespace {

// Half the trunk's width at the shoulders, and the unit of x in `onTrunk`: 68.8 for a man's face
// of size 40.
double breadth(const Face& face) { return face.size * (face.man ? 1.72 : 1.42); }

// The joint that lies outside the way from shoulder to hand, both bones of that length.
Point elbow(Point shoulder, Point hand, double bone, double side) {
    // Shoulder, elbow and hand form a triangle with two equal sides. With bones of 50 and a hand
    // 60 away, the elbow stands 40 off the middle of the way. The limit of 1.96 bones keeps the
    // root above zero, so an arm at full stretch still bends slightly.
    const double way = std::min(distance(shoulder, hand), bone * 1.96), out = std::sqrt(bone * bone - way * way / 4);
    const double angle = angleOf(shoulder, hand);
    return polar(polar(shoulder, angle, way / 2), angle + side * pi / 2, out);
}

void raisedArm(Figure& figure, const Reveller& who, double side) {
    const double u = who.face.size, width = u * (who.face.man ? .74 : .56), bone = u * 2.05;
    const Point shoulder = onTrunk(who, 0, .1) + Point{side * (breadth(who.face) - width * .4), 0}, wanted = side < 0 ? who.left : who.right;
    // A hand out of reach is not stretched for: the wrist stops one bone from the elbow, in the
    // direction of the wanted place.
    const Point joint = elbow(shoulder, wanted, bone, side), wrist = polar(joint, angleOf(joint, wanted), std::min(bone, distance(joint, wanted)));
    const double way = angleOf(joint, wrist);
    const double wide = width * (who.sleeve > 0 ? 1.12 : 1);
    if (who.sleeve <= 0) {
        figure.add(matter::skin, arm({shoulder, joint, wrist}, wide, who.face.skin));
    } else {
        const double cuff = wide * who.sleeve;
        figure.add(matter::skin, arm({shoulder, joint, wrist}, width * .9, who.face.skin));
        // The sleeve ends a little before the wrist, so some of the thinner bare arm beneath shows
        // between hem and hand.
        const Point end = polar(wrist, way, -u * .16);
        const Line hem{polar(end, way + pi / 2, cuff * .5), polar(end, way, cuff * .1), polar(end, way - pi / 2, cuff * .5)};
        figure.add(matter::cloth, together({disc(shoulder, wide * .5), strand({shoulder, between(shoulder, joint, .5), joint}, wide, wide * .88),
                disc(joint, wide * .44),
                                            strand({joint, between(joint, end, .5), end}, wide * .88, cuff)}),
                   along(shoulder + Point{0, -u * .4}, joint + Point{0, u}, {{0, mix(who.coat.body, who.coat.light, .6)}, {.5, who.coat.body},
                           {1, who.coat.deep}}),
                   all({drawn(curve({polar(joint, way + pi * .8, wide * .5), joint, polar(joint, way - pi * .4, wide * .4)}), alpha(who.coat.deep, .5),
                           u * .05),
                        drawn(curve({polar(joint, way + pi * .6, wide * .5), polar(joint, way, wide * .2)}), alpha(who.coat.deep, .4), u * .04),
                        drawn(curve(hem), who.trim, u * .26)}));
    }
    if (who.hand > 0)
        figure.add(matter::skin, openHand({polar(wrist, way, -u * .1), way, u * 1.2 * who.hand, who.face.skin, side, .24}));
}

}  // namespace

Point onTrunk(const Reveller& who, double x, double y) {
    const double u = who.face.size;
    // Sway grows with y, so the neck stays in place while the hips move. For a face of size 40, y
    // = 1 lies 212.8 below the face's centre.
    return who.face.centre + Point{x * breadth(who.face) + who.sway * u * y, (1.72 + y * 3.6) * u};
}

void reveller(Figure& figure, const Reveller& who) {
    const Face& face = who.face;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(onTrunk(who, x, y), sharp); };
    const double u = face.size, waist = face.man ? .76 : .64, hip = face.man ? .84 : .96;
    if (!who.head) hairBehind(figure, face, who.hair);
    // The arm drawn here is partly covered by the trunk, the one drawn after the trunk lies over
    // it. The sign of the face's turn picks which is which; without a turn the right arm goes
    // first.
    raisedArm(figure, who, face.turn > 0 ? -1 : 1);
    neck(figure, face, at(0, .02).y, u * (face.man ? 1 : .72));
    // Solves `onTrunk` for y, so that the hem lands on `foot`: size 40, centre at 100 and foot at
    // 340 give 1.19. The outline expects more than 1, since its hips lie at 1.
    const double hem = (who.foot - face.centre.y - 1.72 * u) / (3.6 * u);
    figure.add(matter::cloth, blob({at(-hip * 1.06, hem, true), at(-hip, 1), at(-waist, .62), at(-.86, .3), at(-1, .1), at(-.72, -.04), at(-.34, -.1, true),
                                    at(0, .06), at(.34, -.1, true), at(.72, -.04), at(1, .1), at(.86, .3), at(waist, .62), at(hip, 1),
                                            at(hip * 1.06, hem, true)}),
               along(at(-1, 0), at(1, .6), {{0, mix(who.coat.body, who.coat.light, .8)}, {.4, who.coat.body}, {1, who.coat.deep}}),
               all({folds(at(.1, -.5), .9, u * 6, 9, alpha(who.coat.deep, .3), alpha(who.coat.light, .2)),
                    who.dress ? who.dress : drawn(curve({at(-.36, -.1), at(0, .08), at(.36, -.1)}), who.trim, u * .2)}));
    raisedArm(figure, who, face.turn > 0 ? 1 : -1);
    // A head of its own replaces hair, ears and face, but arms, neck and trunk are drawn all the
    // same.
    if (who.head) return who.head(figure);
    if (who.hair.cut == Cut::cropped) ears(figure, face);
    // The qualifier is needed because the local `face` hides the function of that name.
    art::face(figure, face);
    hairBefore(figure, face, who.hair);
}

Drawing guest(std::function<void(Figure&)> who) {
    return [who = std::move(who)](cairo_t* c) {
        Figure figure(c, Size{300, 340});
        who(figure);
        figure.canvas.put(c);
    };
}

void zoomed(Figure& figure, Point of, Point to, double zoom, const std::function<void(Figure&)>& draw, double turn) {
    cairo_t* c = figure.canvas;
    cairo_save(c);
    // Cairo applies the last call first: `of` moves to the origin, then comes the scale, the turn
    // and the shift to `to`. With `of` (150, 170), `to` (60, 80), zoom .5 and no turn, (170, 170)
    // lands on (70, 80).
    cairo_translate(c, to.x, to.y);
    cairo_rotate(c, turn);
    cairo_scale(c, zoom, zoom);
    cairo_translate(c, -of.x, -of.y);
    Figure own(c, Area{-150, -150, 450, 640});  // a symbol's middle line is its own
    draw(own);
    // This must come before the restore, while the canvas still shares the changed units.
    figure.lay(own.canvas);
    cairo_restore(c);
}

}  // namespace art
