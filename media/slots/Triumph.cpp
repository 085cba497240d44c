/*
 * Paints cheering figures out of shapes whose measures follow a face, an arm's width or an eye's
 * radius, so they keep their proportions at any size. `winner` prepares a lit figure, lets a
 * callback fill it, then outlines the whole and puts it on the canvas; `companion` mirrors that
 * result. The body parts add to the figure they are given in painting order, so what comes later
 * covers what came before.
 */
#include "media/slots/Triumph.h"

namespace art {

// Only the width of `units` sets the zoom; its height is not read. A width of 150 gives zoom 2 and
// an area 340 / 2 = 170 high. Dividing the outline by the zoom keeps it 1.2 wide in the final
// picture.
Drawing winner(std::function<void(Figure&)> draw, Colour line, const Area& units) {
    const double zoom = triumphSize.w / units.w;
    return placed([=, draw = std::move(draw)](cairo_t* c) {
        Figure figure(c, Area{units.x, units.y, units.w, triumphSize.h / zoom});
        figure.light.rim = 0xffdc88;
        figure.light.backX = .8;
        draw(figure);
        figure.outline(alpha(line, .85), 1.2 / zoom);
        figure.canvas.put(c);
    }, Point{-units.x, -units.y} * zoom, zoom);
}

// Mirrors the finished picture about x = 150, so the light changes sides with it.
Drawing companion(std::function<void(Figure&)> draw, Colour line, const Area& units) {
    return mirrored(winner(std::move(draw), line, units), triumphSize.w / 2);
}

Tones shades(const Hue& hue) { return {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}; }

// Cairo applies the last transformation first: the symbol's middle moves to 0, 0, is scaled and
// turned there, and then goes to `middle`. In another order the symbol would swing about its
// corner.
void stampSymbol(Figure& figure, const SymbolArt& art, Point middle, double zoom, double turn) {
    figure.stamp([=](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, middle.x, middle.y);
        cairo_rotate(c, turn);
        cairo_scale(c, zoom, zoom);
        cairo_translate(c, -symbolWidth / 2, -symbolHeight / 2);
        drawnSymbol(c, art).put(c);
        cairo_restore(c);
    });
}

// Runs `draw` at once, under a changed matrix, so `draw` must paint on this same figure. With
// pivot (50, 60), `at` (150, 100), zoom 2 and no turn, the point (60, 60) lands on (170, 100). A
// zoom of 0 is not allowed, as cairo rejects a matrix that it can't invert.
void enlarged(Figure& figure, Point pivot, Point at, double zoom, double turn, const std::function<void()>& draw) {
    cairo_save(figure.canvas);
    cairo_translate(figure.canvas, at.x, at.y);
    cairo_rotate(figure.canvas, turn);
    cairo_scale(figure.canvas, zoom, zoom);
    cairo_translate(figure.canvas, -pivot.x, -pivot.y);
    draw();
    cairo_restore(figure.canvas);
}

// `at` counts in face sizes from the middle of the face. `lean` moves only the waist and the foot,
// while the shoulders stay under the head. The neck is drawn first so that the cloth covers its
// lower end.
void trunk(Figure& figure, const Face& face, const Hue& coat, double foot, double lean, const Drawing& details) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(face.centre + Point{x, y} * face.size, sharp); };
    const double broad = face.man ? 1.75 : 1.5, hip = face.centre.x + lean;
    neck(figure, face, at(0, 1.8).y, face.size * (face.man ? 1 : .8));
    // The waist lies 62% of the way from collar to foot: with the collar at 164 and the foot at
    // 340, at about 273.
    const double waist = lerp(at(0, 1.6).y, foot, .62);
    // The nodes run once around the body, from the collar down the right side and up the left;
    // another order would make the outline cross itself.
    const Shape body = blob({at(-.5, 1.6, true), at(0, 2.05), at(.5, 1.6, true), at(broad, 1.95), at(broad * .93, 2.8), {hip + face.size * broad * .72, waist},
                             {hip + face.size * broad * 1.05, foot, corner}, {hip - face.size * broad * 1.05, foot, corner},
                             {hip - face.size * broad * .72, waist}, at(-broad * .93, 2.8), at(-broad, 1.95)});
    const double left = at(-broad, 0).x, right = at(broad, 0).x;
    // Arms that are thrown up draw the cloth after them.
    figure.add(matter::cloth, body, along({left, 0}, {right, 0}, {{0, mix(coat.light, coat.body, .25)}, {.45, coat.body}, {1, coat.deep}}), [&](cairo_t* c) {
        if (details) details(c);
        // The folds come after `details` and so lie over them. On each side the middle one is
        // light and the other two are deep.
        for (const double side : {-1., 1.})
            for (int i = 0; i < 3; i++)
                drawn(curve({at(side * broad, 2. + i * .16), at(side * (.75 - i * .1), 2.7 + i * .35), {hip + side * face.size * (.3 + i * .2), waist + i * 10}}),
                      alpha(i % 2 ? coat.light : coat.deep, i % 2 ? .3 : .4), face.size * .07)(c);
    });
}

static double handLength(const Raised& arm) { return arm.width * (arm.holds ? 1.3 : 1.55); }

// Uses the same hand length as `raisedArm`, so the point stays within the fist. A holding arm 40
// wide has a hand 52 long, and its grip is about 22 beyond the wrist.
Point grip(const Raised& arm) {
    const auto& [shoulder, elbow, wrist] = arm.bend;
    return polar(wrist, angleOf(elbow, wrist), handLength(arm) * .42);
}

void raisedArm(Figure& figure, const Raised& arm) {
    const auto& [shoulder, elbow, wrist] = arm.bend;
    const double way = angleOf(elbow, wrist), width = arm.width;
    const Hand hand{wrist, way, handLength(arm), arm.skin, arm.thumb, .34};
    figure.add(matter::skin, arm.holds ? fist(hand) : openHand(hand));
    const Point cuff = polar(wrist, way, -width * .12), inner = polar(elbow, (angleOf(elbow, shoulder) + way) / 2, width * .3);
    // The discs fill the shoulder and the elbow, where the strands meet at an angle. Joining all
    // four into one shape lets the sleeve be shaded as one piece. It covers the hand's root, as
    // the hand was added before.
    figure.add(matter::cloth, together({disc(shoulder, width * .6), strand({shoulder, between(shoulder, elbow, .5), elbow}, width * 1.2, width * 1.02),
                                        disc(elbow, width * .5), strand({elbow, cuff}, width, width * .84)}),
               along({std::min(shoulder.x, elbow.x) - width / 2, 0}, {std::max(shoulder.x, elbow.x) + width / 2, width * .6},
                     {{0, arm.sleeve.light}, {.45, arm.sleeve.body}, {1, mix(arm.sleeve.body, arm.sleeve.deep, .7)}}),
               all({drawn(curve({polar(elbow, way + pi / 2, width * .5), elbow, inner}), alpha(arm.sleeve.deep, .5), width * .08),
                    drawn(curve({polar(elbow, way, width * .55), polar(inner, way, width * .2)}), alpha(arm.sleeve.deep, .4), width * .07)}));
    // Half the cuff's length: .88 of the width in all, a little more than the .84 at the sleeve's
    // end.
    const Point across = polar({0, 0}, way + pi / 2, width * .44);
    figure.add(matter::cloth, wire({cuff - across, cuff + across}, width * .3), arm.cuff);
}

// The shapes are laid out with a half width of 1 around 0, 0. `put` must scale and turn them
// before it moves them, or the turn would carry them away from `middle`. `open` lowers the chin
// from .35 to 1.1 half widths, so a `half` of 20 and an `open` of 1 reach 22 units down.
void laughingMouth(Figure& figure, Point middle, double half, double open, double turn) {
    const auto put = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, half, half), {0, 0}, turn), middle); };
    const double low = .35 + .75 * open;
    const Shape mouth = put(blob({{-1, -.2, corner}, {-.5, .02}, {0, .08}, {.5, .02}, {1, -.2, corner}, {.74, low * .62}, {.34, low * .96}, {0, low},
                                  {-.34, low * .96}, {-.74, low * .62}}));
    figure.mark(painted(mouth, 0x6c0c1c, all({painted(put(oval({0, low * .98}, .5, .36 * open + .1)), 0xff6c80),
                                              painted(put(blob({{-.9, -.3}, {0, -.1}, {.9, -.3}, {.7, .16}, {0, .26}, {-.7, .16}})), 0xfffaf2)})));
    figure.mark(drawn(mouth, 0x44101a, half * .07));
}

void livelyEye(Figure& figure, Point middle, double radius, Colour iris, Colour lid, Point look, double lowered) {
    const Shape ball = oval(middle, radius, radius * 1.1);
    figure.add(matter::porcelain, ball, white);
    const Point at = middle + look * radius;
    // `look` counts in radii, and the clip cuts off what leaves the ball. The lid's lower edge is
    // at -1.1 + 2.2 * `lowered` radii from the middle: 0 leaves the eye open, 1 closes it. The lid
    // comes after iris and highlights in order to cover them.
    figure.mark(clipped(ball, all({painted(disc(at, radius * .68), around(at + Point{0, radius * .3}, radius * .8, {{0, mix(iris, white, .55)}, {.5, iris}, {1, iris * .4}})),
                                   painted(disc(at, radius * .36), 0x140810), painted(disc(at - Point{radius * .24, radius * .3}, radius * .2), white),
                                   painted(disc(at + Point{radius * .22, radius * .26}, radius * .1), {0xffffff, .8}),
                                   painted(plate(middle.x - radius * 1.1, middle.y - radius * 1.3, radius * 2.2, radius * (.2 + 2.2 * lowered)), lid),
                                   drawn(curve({{middle.x - radius, middle.y - radius * (1.08 - 2.2 * lowered)}, {middle.x + radius, middle.y - radius * (1.08 - 2.2 * lowered)}}),
                                         lid * .45, radius * .1)})));
    figure.mark(drawn(ball, lid * .35, radius * .1));
}

}  // namespace art
