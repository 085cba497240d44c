/*
 * Draws white button signs by handing each drawing to one helper, which sets up a field from -1 to
 * 1 on a layer of its own, adds a shadow and puts the result on the caller's canvas. Numbers in
 * the drawings are therefore fractions of `size`, stroke widths included. The gear alone skips
 * this path and is drawn as a ready icon.
 */
#include "media/lobby/Glyphs.h"

namespace lobby {

using namespace art;

namespace {

// `draw` works on a field from -1 to 1.
void sign(cairo_t* c, P middle, double size, const Draw& draw) {
    // The layer reaches 1.5 times `size` each way, so parts beyond the field still fit, such as
    // the key's shaft, which ends at -.22 + 1.28 = 1.06.
    Layer l(middle.x - 1.5 * size, middle.y - 1.5 * size, 3 * size, 3 * size);
    cairo_translate(l.c, middle.x, middle.y);
    cairo_scale(l.c, size, size);
    draw(l.c);
    shadow(c, l, hex(0x000008, .6), 0, size * .09, size * .05);
    l.put(c);
}

}  // namespace

void backGlyph(cairo_t* c, P middle, double size) {
    sign(c, middle, size, [](cairo_t* c) {
        stroke(c, [](cairo_t* c) {
            cairo_move_to(c, -.3, -.34);
            cairo_line_to(c, .28, -.34);
            // The half circle starts at .18 - .52 = -.34, level with the line before it, and ends
            // at .18 + .52 = .70, level with the line after it.
            cairo_arc(c, .28, .18, .52, -PI / 2, PI / 2);
            cairo_line_to(c, -.34, .70);
        }, plain(0xffffff), .28);
        fill(c, facet("-.98,-.34 -.22,-.9 -.22,.22"), plain(0xffffff));
    });
}

void keyGlyph(cairo_t* c, P middle, double size) {
    sign(c, middle, size, [](cairo_t* c) {
        cairo_rotate(c, -.62);
        stroke(c, disc({-.56, 0}, .34), plain(0xffffff), .24);
        fill(c, plate(-.22, -.12, 1.28, .24, .06), plain(0xffffff));
        fill(c, plate(.58, .06, .18, .36, .04), plain(0xffffff));
        fill(c, plate(.86, .06, .18, .28, .04), plain(0xffffff));
    });
}

void doorGlyph(cairo_t* c, P middle, double size) {
    sign(c, middle, size, [](cairo_t* c) {
        stroke(c, line(".1,-.86 .78,-.86"), plain(0xffffff), .17);
        stroke(c, line(".78,-.86 .78,.78"), plain(0xffffff), .17);
        stroke(c, line(".78,.78 .1,.78"), plain(0xffffff), .17);
        fill(c, facet("-.02,-1 .46,-.74 .46,.92 -.02,.92"), plain(0xffffff));
        fill(c, disc({.34, .06}, .07), plain(0x8a1020));
        fill(c, plate(-.98, -.12, .66, .24, .04), plain(0xffffff));   // the way out
        fill(c, facet("-.52,-.44 -.1,0 -.52,.44"), plain(0xffffff));
    });
}

void gearGlyph(cairo_t* c, P middle, double size) {
    icon(c, Ico::Gear, middle.x, middle.y, size);
}

void crossGlyph(cairo_t* c, P middle, double size) {
    sign(c, middle, size, [](cairo_t* c) {
        for (double turn : {PI / 4, -PI / 4}) fill(c, turned(turn, {0, 0}, plate(-1, -.22, 2, .44, .2)), plain(0xffffff));
    });
}

}  // namespace lobby
