/*
 * Draws people and animals with raised arms, paws or wings, together with laughing mouths and
 * lively eyes. `cheering` wraps such a figure in a drawing with its own light and outline. For
 * people, `cheerer` sets the order of the layers: `reaching` bends an arm towards a wanted place,
 * `raisedArm` dresses it, and `trunk` stands between the far and the near arm. Most places on a
 * body are given in units of the face or the beast and turned into canvas units late. The last two
 * functions draw a part at another size with the light of the figure around it.
 */
#include "media/parts/Cheering.h"

#include "media/paint/Clay.h"
#include "media/parts/Sleeves.h"
#include "media/parts/Wings.h"

namespace art {

// `who` is moved into the drawing, which may run long after this call. The light is set before
// `who` draws, so that parts made by `zoomed` and `pasted` can copy it.
Drawing cheering(std::function<void(Figure&)> who, Colour line) {
    return [who = std::move(who), line](cairo_t* c) {
        Figure figure(c, Area{-20, 0, 340, 340});
        figure.light.rim = 0xffdc88;
        figure.light.backX = .8;
        who(figure);
        // The quotient corrects for a figure canvas whose scale differs from that of `c`.
        figure.outline(alpha(line, .95), 1.5 * scaleOf(c) / scaleOf(figure.canvas));
        figure.view();
        figure.canvas.put(c);
    };
}

// ---------------------------------------------------------------- people

namespace {

// Turns a place in units of the face's size, measured from the face's middle, into canvas units.
Point placeOn(const Cheerer& who, Point place) { return who.face.centre + place * who.face.size; }
double armWidth(const Cheerer& who) { return who.face.size * (who.face.man ? .88 : .68); }
double handLength(const RaisedArm& arm) { return arm.width * (arm.palm == Palm::open ? 2 : 1.6); }

// Elbow and wrist are in units of the face. The shoulder's distance from the middle follows
// `broad` and is larger for a man.
RaisedArm armOf(const Cheerer& who, double side, Point elbow, Point wrist, Palm palm) {
    const Point shoulder{side * (who.face.man ? 1.5 : 1.24) * who.broad, 2.02};
    return {{placeOn(who, shoulder), placeOn(who, elbow), placeOn(who, wrist)}, armWidth(who), who.cloth, who.face.skin, who.cuff, palm, who.sleeve,
            who.weave};
}

// Returns a raised arm whose hand lies where `who` wants it, and whose elbow points away from the body.
RaisedArm reaching(const Cheerer& who, double side) {
    // Upper arm and forearm are equally long, so the elbow stands above the middle of the line
    // from shoulder to hand. With a size of 40 a bone is 82 long; for a hand 100 away, the elbow
    // stands sqrt(82 * 82 - 50 * 50) = 65 aside.
    const double u = who.face.size, bone = u * 2.05;
    // Unlike the joints given to `armOf`, the wanted places are already in canvas units.
    const Point hand = side < 0 ? who.left : who.right;
    RaisedArm arm = armOf(who, side, {}, {}, who.palm);
    // These are references, so the assignments below replace the provisional elbow and wrist in
    // `arm`.
    auto& [shoulder, elbow, wrist] = arm.joints;
    // The limit of .98 keeps the root below positive and the arm slightly bent, however far away
    // the hand is.
    const double angle = angleOf(shoulder, hand), half = std::min(distance(shoulder, hand) / 2, bone * .98);
    elbow = polar(polar(shoulder, angle, half), angle + side * pi / 2, std::sqrt(bone * bone - half * half));
    // A forearm never grows beyond one bone. If the hand is 200 away with bones of 82, the wrist
    // stops about 39 units short of it.
    wrist = polar(elbow, angleOf(elbow, hand), std::min(bone, distance(elbow, hand)));
    return arm;
}

// A fold in cloth: a soft shade with light along one edge.
Drawing crease(Point from, Point to, double width, const Hue& cloth) {
    // The light lies on the side opposite to `across`: to the right of a fold that runs downwards.
    // Swapping `from` and `to` swaps the sides.
    const Point middle = between(from, to, .5), across = polar({0, 0}, angleOf(from, to) + pi / 2, width * .7);
    const double half = distance(from, to) / 2, turn = angleOf(from, to);
    return all({dab(middle, half, width, alpha(mix(cloth.deep, cloth.deep * .6, .5), .75), turn),
                dab(middle - across, half * .9, width * .6, alpha(cloth.light, .55), turn)});
}

}  // namespace

// Draws the neck first and the clothed body over it, down to `foot`, which is in canvas units
// while the rest is in units of the face. `details` are painted on the cloth after the folds.
void trunk(Figure& figure, const Cheerer& who, double foot, const Drawing& details) {
    const double b = who.broad * (who.face.man ? 1.1 : .94), waist = who.face.man ? 1.08 : .84, hip = who.face.man ? 1.16 : 1.2;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(placeOn(who, {x, y}), sharp); };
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
                   // The folds start near the armpits and run inwards and down. Each lower one is
                   // narrower.
                   for (const double side : {-1., 1.})  // raised arms pull the cloth up
                       for (int fold = 0; fold < 3; fold++)
                           crease(at(side * 1.35 * b, 2.2 + fold * .5), at(side * (.3 + .1 * fold), 3.1 + fold * .8), u * (.14 - .02 * fold), cloth)(c);
                   if (details) details(c);
               });
}

void raisedArm(Figure& figure, const RaisedArm& arm) {
    const auto& [shoulder, elbow, wrist] = arm.joints;
    // The hand continues the line of the forearm. The side on which the elbow lies decides which
    // way round the hand is drawn.
    const Hand hand{wrist, angleOf(elbow, wrist), handLength(arm), arm.skin, elbow.x < shoulder.x ? 1. : -1., .24};
    const Drawing none = [](cairo_t*) {};
    dressedArm(figure, {arm.joints, arm.width, arm.skin, arm.palm == Palm::none ? none : arm.palm == Palm::open ? openHand(hand) : fist(hand),
                        sleeveOf(arm.joints, arm.cloth), arm.sleeve, arm.cuff, 1, arm.weave});
}

void raisedArm(Figure& figure, const Cheerer& who, double side, Point elbow, Point wrist, Palm palm) {
    raisedArm(figure, armOf(who, side, elbow, wrist, palm));
}

// The place to put something held: .66 of the arm's width beyond the wrist. An arm 35 wide grips
// about 23 units further on.
Point gripOf(const RaisedArm& arm) {
    return polar(arm.joints.wrist, angleOf(arm.joints.elbow, arm.joints.wrist), arm.width * .66);
}

// The side given here doesn't matter, because the grip depends on elbow, wrist and width, not on
// the shoulder.
Point gripOf(const Cheerer& who, Point elbow, Point wrist) { return gripOf(armOf(who, 1, elbow, wrist, Palm::clenched)); }

void cheerer(Figure& figure, const Cheerer& who) {
    // The arm that the face turns away from is drawn behind the trunk, the other before it. A face
    // without a turn has its right arm behind.
    const double far = who.face.turn > 0 ? -1 : 1;
    if (!who.head) hairBehind(figure, who.face, who.hair);
    raisedArm(figure, reaching(who, far));
    // 340 is the lower edge of the area that `cheering` sets up.
    trunk(figure, who, 340, who.dress);
    raisedArm(figure, reaching(who, -far));
    // A head of its own replaces the hair, ears and face, which is why the hair behind was left
    // out above.
    if (who.head) return who.head(figure);
    if (who.hair.cut == Haircut::cropped) ears(figure, who.face);
    face(figure, who.face);
    hairBefore(figure, who.face, who.hair);
}

// ---------------------------------------------------------------- beasts

void beastTrunk(Figure& figure, const Beast& beast, double foot) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(beast.neck + Point{x, y} * beast.size, sharp); };
    const double x = beast.neck.x, wide = beast.size * 1.3;
    Clay(figure).mass(blob({at(0, -.3), at(.7, -.2), at(1.2, .3), at(1.16, 1), at(1.3, 1.9), {x + wide, foot, corner}, {x - wide, foot, corner},
                            at(-1.3, 1.9),
                            at(-1.16, 1), at(-1.2, .3), at(-.7, -.2)}), .5)
        .finish(matter::fur, all({filled(beast.coat), beast.markings ? beast.markings : Drawing([](cairo_t*) {}),
                                  dab(at(0, 1.5), beast.size * 1.1, beast.size * 1.9, beast.belly), dab(at(0, 1.3), beast.size * .8, beast.size * 1.5,
                                                                                                        beast.belly)}));
}

// Arm and paw form one mass of clay, so that no seam shows between them. The pads lie on top,
// after the fur is finished.
void raisedPaw(Figure& figure, const Joints& joints, double width, const Paint& coat, Colour pads, const Drawing& markings) {
    const auto& [shoulder, elbow, wrist] = joints;
    const double angle = angleOf(elbow, wrist);
    const Point paw = polar(wrist, angle, width * .25);
    std::vector<Shape> toes{disc(paw, width * .6)}, soles{oval(polar(paw, angle, -width * .1), width * .3, width * .24, angle + pi / 2)};
    // Four toes fan out at about 18 and 54 degrees to both sides of the forearm's direction, each
    // with a small pad.
    for (const double toe : {-.95, -.32, .32, .95}) {
        toes.push_back(disc(polar(paw, angle + toe, width * .5), width * .3));
        soles.push_back(disc(polar(paw, angle + toe, width * .5), width * .14));
    }
    const Shape foot = together(std::move(toes));
    Clay(figure).mass(together({disc(shoulder, width * .6), strand({shoulder, between(shoulder, elbow, .5), elbow}, width * 1.2, width),
                                disc(elbow, width * .5),
                                strand({elbow, wrist}, width, width * .84), foot}), .8)
        .finish(matter::fur, all({filled(coat), markings ? markings : Drawing([](cairo_t*) {}), painted(foot, coat)}));
    figure.mark(together(std::move(soles)), pads);
}

// Takes elbow and wrist in units of the beast's size from its neck, and works out the shoulder for
// the given side.
void raisedPaw(Figure& figure, const Beast& beast, double side, Point elbow, Point wrist) {
    const auto at = [&](Point place) { return beast.neck + place * beast.size; };
    raisedPaw(figure, {at({side * .95, .42}), at(elbow), at(wrist)}, beast.size * .7, beast.coat, beast.pads, beast.markings);
}

// Lays three rows of 8, 7 and 6 feathers, the longest first, so that shorter rows cover their
// roots. `side` is -1 or 1 and mirrors the angles.
void raisedWing(Figure& figure, Point shoulder, double side, double length, const std::array<Hue, 3>& rows, double spread) {
    constexpr double shares[] = {1, .7, .44};
    for (std::size_t row = 0; row < rows.size(); row++) {
        const int count = 8 - int(row);
        // Counts down so that the most upright feather lies on top. In the first row, with a
        // spread of 1, the angles run from 1.06 to .06 and the lengths from .7 of the full length
        // to all of it.
        for (int i = count - 1; i >= 0; i--) {
            const double angle = side * (.06 + .07 * double(row) + spread * i / (count - 1.)),
                reach = length * shares[row] * (1 - .3 * std::pow(i / (count - 1.), 2));
            feather(figure, {polar(shoulder, angle - pi / 2, length * .06), shoulder + dial(angle, reach), length * (.098 - .012 * double(row)),
                             i % 2 ? rows[row].deep : mix(rows[row].deep, rows[row].body, .4), i % 2 ? rows[row].body : rows[row].light,
                             side * -length * .035});
        }
    }
}

void laughingMouth(Figure& figure, Point middle, double half, double open, double turn) {
    // Scaling and turning work around 0, 0, so the move to `middle` has to come last.
    const auto put = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, half, half), {0, 0}, turn), middle); };
    // The depth of the mouth in units of its half width: .35 closed, 1.1 wide open.
    const double low = .35 + .75 * open;
    const Shape mouth = put(blob({{-1, -.2, corner}, {-.5, .02}, {0, .08}, {.5, .02}, {1, -.2, corner}, {.74, low * .62}, {.34, low * .96}, {0, low},
                                  {-.34, low * .96}, {-.74, low * .62}}));
    figure.mark(painted(mouth, 0x6c0c1c, all({painted(put(oval({0, low * .98}, .5, .36 * open + .1)), 0xff6c80),
                                              painted(put(blob({{-.9, -.3}, {0, -.1}, {.9, -.3}, {.7, .16}, {0, .26}, {-.7, .16}})), 0xfffaf2)})));
    figure.mark(drawn(mouth, 0x44101a, half * .07));
}

// Iris, lights and lid are clipped to the eyeball. `look` is a share of the radius; beyond .32 the
// iris, which has a radius of .68, begins to be cut by the sides.
void livelyEye(Figure& figure, Point middle, double radius, Colour iris, Colour lid, Point look, double lowered) {
    const Shape ball = oval(middle, radius, radius * 1.1);
    figure.add(matter::porcelain, ball, white);
    const Point at = middle + look * radius;
    figure.mark(clipped(ball, all({painted(disc(at, radius * .68),
                                           around(at + Point{0, radius * .3}, radius * .8, {{0, mix(iris, white, .55)}, {.5, iris}, {1, iris * .4}})),
                                   painted(disc(at, radius * .36), 0x140810), painted(disc(at - Point{radius * .24, radius * .3}, radius * .2), white),
                                   painted(disc(at + Point{radius * .22, radius * .26}, radius * .1), {0xffffff, .8}),
                                   painted(plate(middle.x - radius * 1.1, middle.y - radius * 1.3, radius * 2.2, radius * (.2 + 2.2 * lowered)), lid),
                                   drawn(curve({{middle.x - radius, middle.y - radius * (1.08 - 2.2 * lowered)},
                                                {middle.x + radius, middle.y - radius * (1.08 - 2.2 * lowered)}}),
                                         lid * .45, radius * .1)})));
    figure.mark(drawn(ball, lid * .35, radius * .1));
}

// ---------------------------------------------------------------- parts that are laid out at another size

void zoomed(Figure& figure, Point of, Point to, double zoom, const std::function<void(Figure&)>& draw, double turn) {
    cairo_t* c = figure.canvas;
    cairo_save(c);
    cairo_translate(c, to.x, to.y);
    cairo_rotate(c, turn);
    cairo_scale(c, zoom, zoom);
    cairo_translate(c, -of.x, -of.y);
    // The figure is drawn in an area of its own, in which the figure's middle line is that of a symbol.
    Figure own(c, Area{-150, -150, 450, 640});
    own.light = figure.light;
    draw(own);
    figure.lay(own);
    cairo_restore(c);
}

void pasted(Figure& figure, Size sheet, Point middle, double zoom, const std::function<void(Figure&)>& draw, double turn) {
    figure.stamp([&](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, middle.x, middle.y);
        cairo_rotate(c, turn);
        // A negative zoom mirrors the picture from left to right. The height takes the absolute
        // value, so it stays upright.
        cairo_scale(c, zoom, std::abs(zoom));
        cairo_translate(c, -sheet.w / 2, -sheet.h / 2);
        // Draws the figure upright and in its final size. Only the finished picture is turned.
        Figure part(Layer({0, 0, sheet.w, sheet.h}, std::abs(zoom) * figure.canvas.scale()), Area{0, 0, sheet.w, sheet.h});
        part.light = figure.light;
        draw(part);
        part.view();
        part.canvas.put(c);
        cairo_restore(c);
    });
}

}  // namespace art
