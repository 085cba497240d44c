/*
 * Turns a function that draws a hero into a finished picture of it, with outline, mirroring and
 * light, and places such pictures in a scene. Each hero is first drawn on a canvas of its own,
 * because the outline and the light are made from the complete figure. `putCast` picks places by
 * scene and goes through `putHero`, as does `wade`, which reuses one drawn hero for both body and
 * reflection.
 */
#include "media/lobby/heroes/Cast.h"

#include "media/parts/Ground.h"

namespace art {

// The Drawing keeps a reference to `who`, so the hero's function must outlive it.
Drawing heroDrawing(greeter::DrawHero& who, Point foot, double zoom, Colour line) {
    return placed([&who, zoom, line](cairo_t* c) {
        Figure one(c, Area{-230, -460, 460, 490});
        // A negative zoom mirrors the finished hero, shading included. Turning the light's x round
        // first makes it fall from the same side as on unmirrored heroes.
        if (zoom < 0) one.light.x = -one.light.x, one.light.backX = -one.light.backX;
        who(one);
        one.outline(alpha(line, .95), 1.4);
        one.canvas.put(c);
    }, foot, zoom, std::abs(zoom));
}

void putHero(Layer& picture, greeter::DrawHero& who, Point foot, double zoom, Colour line, Colour light) {
    placed([&](cairo_t* c) {
        Figure p(c, Area{-230, -460, 460, 490});
        if (zoom < 0) p.light.x = -p.light.x, p.light.backX = -p.light.backX;
        who(p);
        p.outline(alpha(line, .95), 1.1);
        shadow(c, p.canvas, light, {0, 0}, 7);
        place(c, p.canvas, 6);
    }, foot, zoom, std::abs(zoom))(picture);
}

void wade(Layer& picture, greeter::DrawHero& who, Point foot, double zoom, Colour line, Colour light) {
    const double size = std::abs(zoom), surface = foot.y - 16 * size;
    Layer dry = picture.blank(), image = picture.blank();
    putHero(dry, who, foot, zoom, line, light);
    // Height y maps to 1.5 * surface - .5 * y: the waterline stays in place, and a head 200 above
    // it lands 100 below, upside down at half height.
    clipped(plate(0, surface, 960, 640 - surface), placed([&](cairo_t* c) { dry.put(c); }, {0, 1.5 * surface}, 1, -.5))(image);
    blur(image, 1.6);
    image.put(picture, .42);
    // Only the part above the waterline is drawn upright; otherwise the feet would cover the
    // reflection.
    clipped(plate(0, 0, 960, surface), [&](cairo_t* c) { dry.put(c); })(picture);
    for (const auto& [reach, strength] : {std::pair{84., .6}, {112., .36}, {146., .2}})
        drawn(oval({foot.x, surface}, reach * size, reach * size * .13), {0xffffff, strength}, 2 * size)(picture);
}

void putCast(Layer& picture, Scene scene, const Cast& cast) {
    const auto on = [&](const Role& role, Point foot, double zoom) {
        if (!role.who) return;
        contactShade(foot, 78 * std::abs(zoom), 13 * std::abs(zoom), {0x060412, .6})(picture);
        putHero(picture, *role.who, foot, zoom, cast.line, cast.light);
    };
    const Role &lead = cast.lead, &second = cast.second;
    // The lead's side at the login, not the sign of its zoom, decides whether it is mirrored in
    // the lobby.
    const bool left = lead.foot.x < 480;
    if (scene == Scene::login) {
        if (second.foot.x > 0) on(second, second.foot, second.zoom);
        on(lead, lead.foot, lead.zoom);
    } else if (scene == Scene::loading) {
        const auto beside = [](bool leftward) { return Point{leftward ? 86. : 874., 632}; };
        if (second.foot.x > 0) on(second, beside(!left), second.zoom < 0 ? -.62 : .62);
        on(lead, beside(left), .66);
    } else if (scene == Scene::home) {  // the leading figure stands at the right, and looks at the round buttons
        on(second, {62, 545}, .5);
        on(lead, {898, 545}, left ? -.54 : .54);
    } else {  // the figures take two places in the second row of tiles
        on(second, {372, 478}, .4);
        on(lead, {567, 478}, left ? -.4 : .4);
    }
}

}  // namespace art
