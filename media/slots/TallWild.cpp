/*
 * Turns a bare figure into wild symbols, three cells or one cell high, and into clips for a
 * gallery. `standing` and `upperThird` return closures that paint only when called with a figure
 * and a phase. The clips derive that phase from the wanted frame and draw the art with 3 rows.
 */
#include "media/slots/TallWild.h"

#include "media/paint/cachedDrawing.h"
#include "media/parts/Faces.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"

namespace art {

// `draw` is copied, but `metal` is held by reference and must outlive the returned art.
SymbolArt standing(const SymbolArt& draw, const Tones& metal, Colour outline, double sway) {
    return [=, &metal](Figure& figure, double phase) {
        Figure upright(figure.canvas);
        upright.light = figure.light;
        draw(upright, phase);
        upright.view();
        {
            // Leans the finished picture; at a sway of .035 its top, 372 units above the feet,
            // moves by about 13. The block ends the lean before the name plate is drawn, so the
            // plate stays level.
            const Leaning body(figure, {.centre = {75, 372}, .size = 0}, sway * swing(phase));
            upright.canvas.put(figure.canvas);
        }
        // The mask ends at y = -20 + 406 = 386, the middle of the name plate. Applied after the
        // plate, it would cut off the plate's lower half.
        fade(figure.canvas, painted(plate(-20, -20, 190, 406), white));  // nothing shows beneath the name plate
        nameplate(figure, "WILD", wildGreen, metal, {75, 386});
        figure.outline(outline);
    };
}

SymbolArt upperThird(const SymbolArt& draw, const Tones& metal, Colour outline) {
    return [=, &metal](Figure& figure, double phase) {
        bust(figure, [&](Figure& tall) { draw(tall, phase); });
        nameplate(figure, "WILD", wildGreen, metal, {75, 119});
        figure.outline(outline);
    };
}

// The scenery behind a tall wild: the left part of the game's scene, which the reels don't cover.
static void world(Layer& scenery, const SlotLook& look) {
    placed([&](cairo_t* c) { look.scene(c, false); }, {0, 0}, extentOf(scenery).h / sceneHeight)(scenery);
    blur(scenery, 1.2);
}

void addTallWild(Gallery& gallery, const SlotLook& look, std::string_view clip, const SymbolArt& art) {
    if (!art) return;
    const Drawing behind = cachedDrawing([&look](Layer& scenery) { world(scenery, look); });
    gallery.addClip(clip, winFrames, [&look, art, behind](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        const double phase = double(wanted.frame) / winFrames;
        const Point heart{w / 2, h * .3};
        behind(c);
        added(filled(around(heart, h * .5, {{0, alpha(mix(look.accent, white, .5), .6)}, {.5, alpha(look.accent, .24)}, {1, alpha(look.accent, 0)}})))(c);
        // Twelve points look the same again after pi / 6, so the clip starts over without a jump.
        added(painted(star(heart, 12, h * 1.6, 22, phase * pi / 6), {0xffffff, .1}))(c);
        filled(down(h * .6, h, {{0, alpha(look.base * .3, 0)}, {1, alpha(look.base * .3, .7)}}))(c);
        Figure edge(c, wanted.size);
        edge.add(matter::cast(metal::gold), drawn(plate(2, 2, w - 4, h - 4, 3), white, 4));
        edge.canvas.put(c);
        placed([&](cairo_t* c) { symbolAt(c, art, phase, {w + 8, h - 8}, 3); }, {-4, 4})(c);
    });
}

void addWalkingWind(Gallery& gallery, std::string_view clip, int frames, const SymbolArt& wind) {
    gallery.addClip(clip, frames, [=](cairo_t* c, const Wanted& wanted) {
        fit(c, {symbolWidth, 3 * symbolHeight}, wanted.size, [&](cairo_t* c) { drawnSymbol(c, wind, double(wanted.frame) / frames, 3).put(c); });
    });
}

void fillTile(Figure& tile, const SymbolArt& figure, double height) {
    // The upper `height` units become 128 high, and the figure's middle at x = 75 lands on 90.
    const double zoom = 128 / height;
    tile.stamp(placed([&](cairo_t* c) { drawnSymbol(c, figure, 0, 3).put(c); }, {90 - 75 * zoom, 4}, zoom));
}

}  // namespace art
