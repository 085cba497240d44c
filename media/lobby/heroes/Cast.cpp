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

void enter(Layer& picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light) {
    placed([&](cairo_t* c) {
        Figure p(c, Area{-230, -460, 460, 490});
        if (zoom < 0) p.light.x = -p.light.x, p.light.backX = -p.light.backX;
        who(p);
        p.outline(alpha(line, .95), 1.1);
        shadow(c, p.canvas, light, {0, 0}, 7);
        place(c, p.canvas, 6);
    }, foot, zoom, std::abs(zoom))(picture);
}

void enter(Layer& picture, Scene scene, const Cast& cast) {
    const auto on = [&](const Role& role, Point foot, double zoom) {
        if (!role.who) return;
        contactShade(foot, 78 * std::abs(zoom), 13 * std::abs(zoom), {0x060412, .6})(picture);
        enter(picture, *role.who, foot, zoom, cast.line, cast.light);
    };
    const Role &lead = cast.lead, &second = cast.second;
    const bool left = lead.foot.x < 480;
    if (scene == Scene::login) {
        if (second.foot.x > 0) on(second, second.foot, second.zoom);
        on(lead, lead.foot, lead.zoom);
    } else if (scene == Scene::loading) {
        const auto beside = [](bool left) { return Point{left ? 86. : 874., 632}; };
        if (second.foot.x > 0) on(second, beside(!left), second.zoom < 0 ? -.62 : .62);
        on(lead, beside(left), .66);
    } else if (scene == Scene::home) {  // the lead at the right, looking at the medals
        on(second, {62, 545}, .5);
        on(lead, {898, 545}, left ? -.54 : .54);
    } else {  // on two of the places in the second row of tiles
        on(second, {372, 478}, .4);
        on(lead, {567, 478}, left ? -.4 : .4);
    }
}

}  // namespace art
