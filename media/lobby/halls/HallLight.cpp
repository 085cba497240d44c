/*
 * Lays light and shade over a picture that is already painted, so the place of each call among the
 * painting steps decides what it affects. Soft effects are prepared on a layer of their own and
 * then put back, which keeps the blur off the rest of the picture.
 */
#include "media/lobby/halls/HallLight.h"

#include "media/lobby/heroes/Cast.h"
#include "media/parts/Scenery.h"

namespace art::hall {

Drawing dimmed(Drawing filter) {
    return [filter = std::move(filter)](cairo_t* c) {
        // The save and restore keep the multiply operator from staying on the context and tinting
        // whatever is drawn next.
        cairo_save(c);
        cairo_set_operator(c, CAIRO_OPERATOR_MULTIPLY);
        filter(c);
        cairo_restore(c);
    };
}

void beam(Layer& picture, Point lamp, double width, Point end, double endWidth, Colour light, double soft) {
    const double angle = angleOf(lamp, end) + pi / 2;
    Layer cone = picture.blank();
    painted(facet({polar(lamp, angle, width / 2), polar(end, angle, endWidth / 2), polar(end, angle, -endWidth / 2), polar(lamp, angle, -width / 2)}),
            along(lamp, end, {{0, light}, {.4, alpha(light, light.a * .6)}, {1, alpha(light, 0)}}))(cone);
    blur(cone, soft);
    cone.put(picture, 1, CAIRO_OPERATOR_ADD);
}

void blurWater(Layer& picture, double horizon, double soft, Colour deep) {
    Layer still = picture;
    blur(still, soft);
    // The clip lets the blurred layer back in only below the horizon, so the shore and sky above
    // stay sharp.
    const Shape water = plate(0, horizon, 960, 640 - horizon);
    clipped(water, [&](cairo_t* c) {
        still.put(c);
        painted(water, down(horizon, 640, {{0, alpha(deep, 0)}, {.3, alpha(deep, .3)}, {1, alpha(deep, .55)}}))(c);
    })(picture);
}

void shadeEdges(Layer& picture, Colour dark, double strength, Point middle) {
    placed(filled(around({0, 0}, 1, {{0, alpha(dark, 0)}, {.5, alpha(dark, .04 * strength)}, {.78, alpha(dark, .2 * strength)}, {1, alpha(dark,
            .5 * strength)}})),
           middle, 640, 430)(picture);
}

void jackpotLight(Layer& picture, Colour dark, double strength) {
    // The edges go dark first, so that the added light of the beam is not dimmed by them.
    shadeEdges(picture, dark, strength);
    beam(picture, {480, 130}, 420, {480, 600}, 900, {0xffc878, .3 * strength}, 26);
}

void lowHost(Layer& picture, greeter::DrawHero& who, double zoom, Colour line, Colour light) {
    const Point foot{904, 556};
    glowSpot(picture, foot - Point{0, 60}, 120, alpha(light, .3));
    putHero(picture, who, foot, zoom, line, light);
}

}  // namespace art::hall
