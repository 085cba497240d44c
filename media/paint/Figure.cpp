/*
 * Builds a picture from parts on a canvas, and keeps beside it a form that takes in their relief
 * and matter. A drawing goes through alone(), which gives it a small layer of its own; add()
 * computes its relief and lights it, and lay() puts it on the canvas and into the form. Parts go
 * from back to front, as each covers what is there already. outline() then lights the form as a
 * whole, draws the contour and adds the lamps collected so far.
 */
#include "media/paint/Figure.h"

namespace art {

Figure::Figure(cairo_t* under, Area area) : canvas(under, area), form(canvas.columns(), canvas.rows()) {
    cairo_get_matrix(canvas, &units);
}

// Makes `corner` the top left of the canvas and `width` its full width: with a canvas 200 units
// wide, a `width` of 50 zooms by 4. The height follows from the same zoom. Cairo applies the last
// change to a point first, so points are moved by `corner`, then scaled, then moved to the
// canvas's own corner.
void Figure::view(Point corner, double width) {
    const Area whole = extentOf(canvas);
    const double zoom = whole.w / width;
    cairo_matrix_t moved = units;
    cairo_matrix_translate(&moved, whole.x, whole.y);
    cairo_matrix_scale(&moved, zoom, zoom);
    cairo_matrix_translate(&moved, -corner.x, -corner.y);
    canvas.useUnits(moved);
}

// The drawing is recorded first, to find out how large it is.
Layer Figure::alone(const Drawing& drawing, double margin) const {
    const cairo_rectangle_t whole{0, 0, double(canvas.columns()), double(canvas.rows())};
    cairo_surface_t* record = cairo_recording_surface_create(CAIRO_CONTENT_COLOR_ALPHA, &whole);
    cairo_t* c = cairo_create(record);
    cairo_set_antialias(c, CAIRO_ANTIALIAS_BEST);
    cairo_matrix_t now;
    cairo_get_matrix(canvas, &now);
    cairo_set_matrix(c, &now);
    drawing(c);
    cairo_destroy(c);
    double x, y, w, h;
    cairo_recording_surface_ink_extents(record, &x, &y, &w, &h);

    // Computing the relief needs some pixels around the drawing.
    const int room = int(std::ceil(margin * canvas.scale())) + 3;
    const int left = std::clamp(int(std::floor(x)) - room, 0, canvas.columns() - 1);
    const int top = std::clamp(int(std::floor(y)) - room, 0, canvas.rows() - 1);
    const int right = std::clamp(int(std::ceil(x + w)) + room, left + 1, canvas.columns());
    const int bottom = std::clamp(int(std::ceil(y + h)) + room, top + 1, canvas.rows());
    Layer layer({left, top, right - left, bottom - top}, canvas);
    cairo_save(layer);
    // The record is already in canvas pixels, so the layer's units must not apply to it again.
    // Shifting by the box's corner puts it in place, and the restore brings the units back for the
    // caller.
    cairo_identity_matrix(layer);
    cairo_set_source_surface(layer, record, -left, -top);
    cairo_paint(layer);
    cairo_restore(layer);
    cairo_surface_destroy(record);
    return layer;
}

// ---------------------------------------------------------------- parts

void Figure::add(const Matter& of, const Drawing& drawing) {
    Layer part = alone(drawing);
    const Plane heights = reliefOf(part, of);
    illuminateRelief(part, heights, of, light);
    lay(part, heights, of);
}

void Figure::add(const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details) {
    add(of, painted(shape, paint, details));
}

void Figure::addPair(const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details) {
    const Drawing part = painted(shape, paint, details);
    add(of, part);
    add(of, mirrored(part, axis()));
}

// For a part that is already coloured: it gets a cushion of half height as its relief but, unlike
// in add(), isn't lit here.
void Figure::lay(const Layer& part, const Matter& of) {
    Plane cushion = inflated(part.coverage());
    for (float& height : cushion.values) height *= .5f;
    lay(part, cushion, of);
}

void Figure::lay(const Layer& part, const Plane& relief, const Matter& of) {
    // Must come before the part is put down, so that the darkening falls on what lies beneath and
    // not on the part itself.
    darkenAround(part);
    part.put(canvas);
    form.lay(part, part.boxOn(canvas), relief, of);
}

void Figure::lay(const Figure& group) {
    darkenAround(group.canvas);
    group.canvas.put(canvas);
    form.lay(group.form, group.canvas.coverage(), group.canvas.boxOn(canvas));
}

void Figure::darkenAround(const Layer& part) {
    if (contact.strength > 0) form.darken(canvas, part, contact.offset, contact.blur, contact.strength);
}

void Figure::smudge(const Drawing& drawing, double radius) {
    // Leaves three radii of room, so that the blur can run out before the layer ends.
    Layer layer = alone(drawing, radius * 3);
    blur(layer, radius);
    layer.put(canvas);
    form.hide(layer, layer.boxOn(canvas));
}

void Figure::markPair(const Drawing& drawing) {
    mark(drawing);
    mark(mirrored(drawing, axis()));
}

// Lays a drawing without its soft shadows, and without computing a relief for it.
void Figure::stamp(const Drawing& drawing) {
    Layer layer = alone(drawing);
    for (int y = 0; y < layer.rows(); y++) {
        std::uint32_t* pixels = layer.row(y);
        for (int x = 0; x < layer.columns(); x++) {
            const std::uint32_t before = pixels[x], covered = before >> 24;
            if (covered == 255 || covered == 0) continue;
            // Pixels with an alpha of at least 215 belong to the drawing itself or to its soft edge, and are kept.
            // Shadows are never that dense.
            const std::uint32_t kept = covered < 215 ? 0 : (covered - 215) * 255 / 40;
            // All four channels shrink by the same factor, since cairo stores colours multiplied
            // by alpha. An alpha of 235 becomes 20 * 255 / 40 = 127, and one of 215 becomes 0, so
            // the edge fades without a step.
            pixels[x] = 0;
            for (int shift = 0; shift < 32; shift += 8)
                pixels[x] |= ((before >> shift & 255) * kept / covered) << shift;
        }
    }
    // The pixels were written directly and not through cairo, so this belongs between the writing
    // and the next drawing.
    layer.changed();
    layer.put(canvas);
    form.lay(layer, layer.boxOn(canvas), Plane(layer.columns(), layer.rows()), {});
}

// ---------------------------------------------------------------- light

void Figure::shine(const Drawing& drawing, double radius) {
    Layer layer = alone(drawing, radius * 3);
    blur(layer, radius);
    // Keeps the light only where the canvas is already painted, so parts that are to shine must be
    // added before. Adding the light then brightens them without covering them.
    canvas.put(layer, 1, CAIRO_OPERATOR_DEST_IN);
    layer.put(canvas, 1, CAIRO_OPERATOR_ADD);
}

void Figure::shine(Point centre, double radius, Colour colour) {
    shine(painted(disc(centre, radius), fading(centre, radius, colour)));
}

// Only noted here; the lamp is drawn by the next outline().
void Figure::lamp(Point centre, double radius, Colour colour) { lamps.push_back({centre, radius, colour}); }

void Figure::halo(Point centre, double radius, const Tones& tones) {
    Layer glow = canvas.blank();
    painted(disc(centre, radius), around(centre, radius, tones))(glow);
    // The glow fades out before the canvas ends, since its edge would show as a straight line.
    const Area whole = extentOf(glow);
    for (double length : {whole.w, whole.h}) {
        // The fading takes 16 units at each end. For a length of 320, `end` is .05: the glow is
        // gone at the edge, at .3 after 8 units and full after 16.
        const double end = 16 / length;
        const Tones ends{{0, {0, 0}},      {end * .5, {0, .3}},     {end, black},
                         {1 - end, black}, {1 - end * .5, {0, .3}}, {1, {0, 0}}};
        const Point across = length == whole.w ? Point{length, 0} : Point{0, length};
        fade(glow, filled(along({whole.x, whole.y}, Point{whole.x, whole.y} + across, ends)));
    }
    // Goes behind everything that is on the canvas already, so a halo may be added after the
    // parts.
    glow.put(canvas, 1, CAIRO_OPERATOR_DEST_OVER);
}

void Figure::outline(Colour colour, double width) {
    form.light(canvas, light);
    // Parts that are added from now on lie on a figure that is already lit.
    form = Form(canvas.columns(), canvas.rows());
    contour(canvas, colour, width, light);
    // Lamps come after the lighting and the contour, so neither changes their glow. The list is
    // then emptied, or a second outline() would draw them again.
    for (const Lamp& lamp : lamps)
        painted(disc(lamp.centre, lamp.radius), fading(lamp.centre, lamp.radius, lamp.colour))(canvas);
    lamps.clear();
}

// Keeps the proportions and centres the drawing: 100 by 50 in a space of 200 by 200 is zoomed by 2
// and moved down by 50.
void fit(cairo_t* c, Size made, Size wanted, const Drawing& draw) {
    const double zoom = std::min(wanted.w / made.w, wanted.h / made.h);
    placed(draw, {(wanted.w - made.w * zoom) / 2, (wanted.h - made.h * zoom) / 2}, zoom)(c);
}

// The shadow is drawn first, so that it lies under the picture; a `drop` of 0 or less leaves it
// out.
void place(cairo_t* c, const Layer& picture, double drop) {
    if (drop > 0) shadow(c, picture, {0x02020c, .65}, {0, drop}, drop);
    picture.put(c);
}

}  // namespace art
