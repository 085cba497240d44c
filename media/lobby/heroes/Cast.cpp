#include "media/lobby/heroes/Cast.h"

#include "media/parts/Ground.h"

namespace art {

Drawing starring(greeter::Hero& who, Point foot, double zoom, Colour line) {
    return placed([&who, zoom, line](cairo_t* c) {
        Figure one(c, Area{-230, -460, 460, 490});
        if (zoom < 0) one.light.x = -one.light.x, one.light.backX = -one.light.backX;
        who(one);
        one.outline(alpha(line, .95), 1.4);
        one.canvas.put(c);
    }, foot, zoom, std::abs(zoom));
}

void standInLight(Layer& thing, double side, Colour light, Colour shade, double rim) {
    innerShadow(thing, shade, Point{side * 11, -4} * rim, rim * 8);
    innerShadow(thing, light, Point{-side, .6} * rim, rim * .3, 1.3);
}

void enter(cairo_t* picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light, double side) {
    if (side == 0) side = foot.x < 480 ? 1 : -1;
    placed([&](cairo_t* c) {
        Figure p(c, Area{-230, -460, 460, 490});
        if (zoom < 0) p.light.x = -p.light.x, p.light.backX = -p.light.backX;
        who(p);
        p.outline(alpha(line, .95), 1.1);
        if (light.a > 0) standInLight(p.canvas, side, light, alpha(line, .42), 3 / std::abs(zoom));
        place(c, p.canvas, 6);
    }, foot, zoom, std::abs(zoom))(picture);
}

void enter(Layer& picture, Scene scene, const Cast& cast) {
    const bool waits = scene == Scene::loading, left = cast.lead.foot.x < 480;
    const auto on = [&](const Role& role, bool left, double smaller) {
        if (!role.who) return;
        const Point foot = waits ? Point{left ? 86. : 874., 632} : role.foot;
        const double zoom = !waits ? role.zoom : role.zoom < 0 ? -smaller : smaller;
        contactShade(foot, 78 * std::abs(zoom), 13 * std::abs(zoom), {0x060412, .6})(picture);
        enter(picture, *role.who, foot, zoom, cast.line, cast.light);
    };
    on(cast.second, !left, .62);
    on(cast.lead, left, .66);
}

}  // namespace art
