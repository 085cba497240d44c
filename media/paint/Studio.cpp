/*
 * Builds pictures from closures: a shape traces a path on a cairo context, a paint sets its
 * source, and both hold copies of their arguments, so they can be kept and combined. Filling and
 * stroking run the shape first and the paint second. A transformed shape has put the matrix back
 * by then, so moving or turning a shape leaves its gradient where it was. Picture passes such
 * drawings on to the part and flat of Figure; its finished draws the lamps and gives the layer
 * away, so it comes last.
 */
#include "media/paint/Studio.h"

#include <sstream>

namespace lobby {

using namespace art;

// ---------------------------------------------------------------- shapes

namespace {

// The spline of the toolkit, going on from the current point.
void follow(cairo_t* c, const Run& run) {
    auto at = [&](size_t i, int step) {
        int n = int(run.size()) - 1;
        return run[size_t(std::clamp(int(i) + step, 0, n))];
    };
    for (size_t i = 0; i + 1 < run.size(); i++) {
        P before = at(i, -1), from = at(i, 0), to = at(i, 1), after = at(i, 2);
        // The tangent at a point is parallel to the line between its neighbours, so that adjoining
        // curves meet smoothly. With x at 0, 6 and 12, the first curve reaches 6 with its handle
        // at 4, and the second leaves with its handle at 8. At either end, `at` repeats the end
        // point in place of the missing neighbour.
        P leave = from + (to + before * -1) * (1 / 6.), arrive = to + (from + after * -1) * (1 / 6.);
        cairo_curve_to(c, leave.x, leave.y, arrive.x, arrive.y, to.x, to.y);
    }
}

Stops stops(const Tones& tones) {
    Stops result;
    // Three tones land at 0, .5 and 1. A single tone lands at 0, where the max prevents a division
    // by zero.
    for (size_t i = 0; i < tones.size(); i++)
        result.push_back({double(i) / std::max<size_t>(1, tones.size() - 1), hex(tones[i])});
    return result;
}

}  // namespace

// Reads until something doesn't fit, so "10,20 30" gives one point. The comma is read but not
// compared.
Run::Run(const char* text) {
    std::istringstream in(text);
    P point;
    char comma;
    while (in >> point.x >> comma >> point.y) push_back(point);
}

// "0,0 | 5,1 10,0 | 5,9" has corners in its first and third point.
Shape outline(const std::string& points) {
    std::vector<Run> runs;
    std::istringstream in(points);
    for (std::string word; in >> word;) {
        if (word != "|") {
            Run point(word.c_str());
            if (runs.empty()) runs.push_back({});
            runs.back().push_back(point.front());
            continue;
        }
        // A corner ends one run and starts the next, so it is stored in both. A bar therefore
        // needs a point before it.
        P corner = runs.back().back();
        runs.push_back({corner});
    }
    if (runs.size() == 1) return blob(runs.front());
    // What came before the first corner is the end of the last run.
    Run start = runs.front();
    // In the example above, the runs are {0,0}, {0,0 5,1 10,0} and {10,0 5,9}. The first is taken
    // off and added to the last, which becomes {10,0 5,9 0,0} and so closes the outline at its
    // first corner.
    runs.erase(runs.begin());
    runs.back().insert(runs.back().end(), start.begin(), start.end());
    return cut(runs);
}

Shape blob(Run points) {
    return [=](cairo_t* c) { spline(c, points); };
}

Shape cut(std::vector<Run> runs) {
    return [=](cairo_t* c) {
        cairo_move_to(c, runs[0][0].x, runs[0][0].y);
        for (const Run& run : runs) {
            // Puts the current point where `follow` expects it. If the run starts where the one
            // before ended, as in `outline`, this line has no length; otherwise it bridges the gap
            // with a straight edge.
            cairo_line_to(c, run[0].x, run[0].y);
            follow(c, run);
        }
        cairo_close_path(c);
    };
}

Shape facet(Run corners) {
    return [=](cairo_t* c) { poly(c, corners); };
}

Shape disc(P centre, double radius) {
    return oval(centre, radius, radius);
}

Shape oval(P centre, double rx, double ry, double turn) {
    return [=](cairo_t* c) { ell(c, centre.x, centre.y, rx, ry, turn); };
}

Shape ring(P centre, double outer, double inner) {
    return [=](cairo_t* c) {
        // Without this, cairo would draw a line from the current point to the start of the arc.
        cairo_new_sub_path(c);
        cairo_arc(c, centre.x, centre.y, outer, 0, 2 * PI);
        cairo_close_path(c);
        cairo_new_sub_path(c);
        // Runs against the outer circle, so that the windings cancel out and cairo's default fill
        // rule leaves a hole.
        cairo_arc_negative(c, centre.x, centre.y, inner, 2 * PI, 0);
        cairo_close_path(c);
    };
}

Shape plate(double x, double y, double w, double h, double corner) {
    return [=](cairo_t* c) { rrect(c, x, y, w, h, corner); };
}

Shape limb(Run spine, double from, double to) {
    return [=](cairo_t* c) { taper(c, spine, from, to); };
}

Shape blade(P from, P to, double width, double bend) {
    return [=](cairo_t* c) { leaf(c, from, to, width, bend); };
}

Shape spark(P centre, int points, double outer, double inner, double turn) {
    return [=](cairo_t* c) { star(c, centre.x, centre.y, points, outer, inner, turn); };
}

// The discs are as wide as the wire and overlap its ends, so the pieces must go through `together`
// to stay filled there. The spine needs at least one point.
Shape wire(Run spine, double width) {
    return together({limb(spine, width, width), disc(spine.front(), width / 2), disc(spine.back(), width / 2)});
}

Shape line(Run points) {
    return [=](cairo_t* c) { spline(c, points, false); };
}

Shape lettering(std::string text, Font font, P middle) {
    return [=](cairo_t* c) { textPathMid(c, text, font, middle.x, middle.y); };
}

// The shape as corners, clockwise. Where a clockwise and an anticlockwise line overlap, a fill
// leaves a hole.
static std::vector<Run> clockwise(const Shape& shape) {
    // One context serves all calls, so two threads mustn't trace here at once.
    static cairo_t* scratch = cairo_create(cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr));
    cairo_new_path(scratch);
    // Curves become chords that stray by about .02 units at most, and they stay chords when
    // enlarged: at five pixels to the unit that is .1 pixel, cairo's usual tolerance.
    cairo_set_tolerance(scratch, .02);
    shape(scratch);
    cairo_path_t* path = cairo_copy_path_flat(scratch);
    std::vector<Run> lines;
    for (int i = 0; i < path->num_data; i += path->data[i].header.length) {
        const cairo_path_data_t* step = &path->data[i];
        if (step->header.type == CAIRO_PATH_MOVE_TO) lines.push_back({});
        // The point comes after its header; a closing step has none.
        if (step->header.type != CAIRO_PATH_CLOSE_PATH) lines.back().push_back({step[1].point.x, step[1].point.y});
    }
    cairo_path_destroy(path);
    // Cairo adds a move after each closed path, which leaves a line of a single point here.
    std::erase_if(lines, [](const Run& line) { return line.size() < 3; });
    double area = 0;
    const Run& outer = lines.front();
    for (size_t i = 0; i < outer.size(); i++) {
        P a = outer[i], b = outer[(i + 1) % outer.size()];
        // Adds up twice the signed area. As y points down, a positive sum means clockwise: the
        // square 0,0 1,0 1,1 0,1 gives 2.
        area += a.x * b.y - b.x * a.y;
    }
    // Only the first line is measured, so it must be the outer edge. All lines are reversed
    // together, so that a hole still runs against the edge around it, as in `ring`.
    if (area < 0)
        for (Run& line : lines) std::reverse(line.begin(), line.end());
    return lines;
}

// Traces the shapes once, right now, and keeps only their points.
Shape together(std::vector<Shape> shapes) {
    std::vector<Run> lines;
    for (const Shape& shape : shapes)
        for (Run& line : clockwise(shape)) lines.push_back(std::move(line));
    return [=](cairo_t* c) {
        for (const Run& line : lines) poly(c, line);
    };
}

// Cairo puts a point through the matrix when it joins the path, and the path isn't part of the
// saved state. Restoring the matrix therefore doesn't move what was traced.
static Shape transformed(const Draw& how, const Shape& shape) {
    return [=](cairo_t* c) {
        cairo_save(c);
        how(c);
        shape(c);
        cairo_restore(c);  // keeps the path
    };
}

Shape moved(P by, Shape shape) {
    return transformed([=](cairo_t* c) { cairo_translate(c, by.x, by.y); }, shape);
}

// The angle is in radians, clockwise when positive. The last translation acts on the points first:
// it brings the pivot to the origin, and the first one takes it back.
Shape turned(double angle, P about, Shape shape) {
    return transformed([=](cairo_t* c) {
        cairo_translate(c, about.x, about.y);
        cairo_rotate(c, angle);
        cairo_translate(c, -about.x, -about.y);
    }, shape);
}

// With the pivot at 10 and a factor of 2, an x of 12 becomes 2, then 4, then 14. No factor may be
// 0, as cairo rejects a matrix that it can't invert.
Shape scaled(double x, double y, P about, Shape shape) {
    return transformed([=](cairo_t* c) {
        cairo_translate(c, about.x, about.y);
        cairo_scale(c, x, y);
        cairo_translate(c, -about.x, -about.y);
    }, shape);
}

// Maps x to 2 * axis - x, so an axis of 75 takes 60 to 90. This also reverses the direction of the
// path, which matters where it overlaps another in the same fill.
Shape mirrored(double axis, Shape shape) {
    return transformed([=](cairo_t* c) {
        cairo_translate(c, 2 * axis, 0);
        cairo_scale(c, -1, 1);
    }, shape);
}

// ---------------------------------------------------------------- paints

Paint plain(C colour) {
    return [=](cairo_t* c) { src(c, colour); };
}

Paint plain(uint32_t colour, double alpha) {
    return plain(hex(colour, alpha));
}

Paint along(P from, P to, Tones tones) {
    return [=, colours = stops(tones)](cairo_t* c) { lin(c, from.x, from.y, to.x, to.y, colours); };
}

Paint down(double top, double bottom, Tones tones) {
    return down(top, bottom, stops(tones));
}

Paint down(double top, double bottom, Stops colours) {
    return [=](cairo_t* c) { lin(c, 0, top, 0, bottom, colours); };
}

Paint glazed(double top, double bottom, const Hue& hue) {
    return down(top, bottom, Stops{{0, mix(hue.mid, hue.hi, .5)}, {.5, hue.mid}, {1, hue.lo}});
}

Paint round(P centre, double radius, Tones tones) {
    return round(centre, radius, stops(tones));
}

Paint round(P centre, double radius, Stops colours) {
    return [=](cairo_t* c) { rad(c, centre.x, centre.y, 0, radius, colours); };
}

// Half of the alpha is left at .35 of the radius, where an even fall would leave .65. The light
// gathers in the centre and has a long, faint tail.
Paint fading(P centre, double radius, C colour) {
    return round(centre, radius, Stops{{0, colour}, {.35, al(colour, colour.a * .5)}, {1, al(colour, 0)}});
}

// Starts a new path so that nothing traced earlier is filled too. The paint remains the context's
// source afterwards, whereas `stroke` restores it together with the line settings.
void fill(cairo_t* c, const Shape& shape, const Paint& paint) {
    cairo_new_path(c);
    shape(c);
    paint(c);
    cairo_fill(c);
}

void stroke(cairo_t* c, const Shape& line, const Paint& paint, double width) {
    cairo_save(c);
    cairo_new_path(c);
    line(c);
    paint(c);
    cairo_set_line_width(c, width);
    cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND);
    cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
    cairo_stroke(c);
    cairo_restore(c);
}

// A cairo clip can only shrink, so this one stays within any that is already set, and restoring
// the state is what lifts it.
void clipped(cairo_t* c, const Shape& to, const Draw& draw) {
    cairo_save(c);
    cairo_new_path(c);
    to(c);
    cairo_clip(c);
    draw(c);
    cairo_restore(c);
}

void added(cairo_t* c, const Draw& light) {
    cairo_save(c);
    cairo_set_operator(c, CAIRO_OPERATOR_ADD);
    light(c);
    cairo_restore(c);
}

// ---------------------------------------------------------------- matter

namespace {

// Every metal takes the steps of the gold curve between its own three colours.
Stops curve(uint32_t shadow, uint32_t body, uint32_t light) {
    C dark = hex(shadow), middle = hex(body), bright = hex(light);
    return {{0, mul(dark, .5)},
            {.16, dark},
            {.34, mix(dark, middle, .6)},
            {.47, mix(middle, bright, .1)},
            {.56, mul(middle, .8)},
            {.66, mix(middle, bright, .12)},
            {.78, mix(middle, bright, .45)},
            {.90, mix(middle, bright, .88)},
            {1, hex(0xffffff)}};
}

}  // namespace

namespace metal {
const Stops& gold    = GOLD;
// These are filled while the program starts, so a static object in another source file can't count
// on them yet.
const Stops silver   = curve(0x1c2230, 0x98a4b8, 0xffffff);
const Stops steel    = curve(0x141a24, 0x66788e, 0xdcecff);
const Stops bronze   = curve(0x2a1408, 0xa8703a, 0xffdca8);
const Stops copper   = curve(0x34100a, 0xc8643a, 0xffd4b8);
const Stops roseGold = curve(0x4a1810, 0xd88a78, 0xffe9dc);
const Stops brass    = curve(0x2e2206, 0xb8983a, 0xfff2b0);
}  // namespace metal

namespace matter {

// Fields that aren't named keep the defaults of Mat. The named ones must stand in the order in
// which Mat declares them.
const Mat skin     {.depth = .45, .amb = .84, .dif = .46, .spec = .08, .shin = 8,  .rim = .35, .occ = .3, .soft = 1.2};
const Mat cloth    {.depth = .60, .amb = .72, .dif = .56, .spec = .08, .shin = 10, .rim = .5,  .bump = 1};
const Mat hide     {.depth = .75, .amb = .66, .dif = .62, .spec = .10, .shin = 10, .rim = .8,  .bump = .9};
const Mat wood     {.depth = .80, .amb = .64, .dif = .62, .spec = .18, .shin = 14, .rim = .5,  .bump = 1.6};
const Mat stone    {.body = Body::Bevel, .width = 5, .depth = .8, .amb = .62, .dif = .68, .spec = .1, .rim = .6, .bump = 1.8};
const Mat petal    {.depth = .55, .amb = .74, .dif = .56, .spec = .26, .shin = 12, .rim = .75, .occ = .35, .bump = 1};
const Mat enamel   {.depth = .50, .amb = .82, .dif = .50, .spec = .55, .shin = 18, .rim = .8};
const Mat gem      {.depth = .85, .amb = .80, .dif = .52, .spec = 1.0, .shin = 30, .rim = .9};
const Mat porcelain{.depth = .80, .amb = .80, .dif = .48, .spec = .80, .shin = 26, .rim = .5};
const Mat paper    {.body = Body::Bevel, .width = 1.5, .depth = .5, .amb = .80, .dif = .46, .spec = .05};
const Mat doll     {.depth = .80, .amb = .78, .dif = .55, .spec = .80, .shin = 24, .rim = .9};

Mat lacquer(double edge) {
    return {.body = Body::Bevel, .width = edge, .depth = .8, .amb = .72, .dif = .58, .spec = .55, .shin = 22, .rim = .7};
}

// Keeps a pointer to the stops, so they must outlive the material; a temporary won't do. The same
// goes for `forged` and `chased`.
Mat cast(const Stops& metal) {
    return {.body = Body::Puff, .depth = 1, .soft = .35, .metal = &metal};
}

Mat forged(const Stops& metal, double edge) {
    return {.body = Body::Bevel, .width = edge, .depth = 1, .soft = .3, .metal = &metal};
}

Mat chased(const Stops& metal, double edge) {
    return {.body = Body::Chisel, .width = edge, .depth = .9, .soft = .25, .metal = &metal};
}

}  // namespace matter

// ---------------------------------------------------------------- pictures

void Picture::add(const Mat& of, const Shape& shape, const Paint& paint, const Draw& detail) {
    part(of, [&](cairo_t* c) {
        fill(c, shape, paint);
        // `detail` is empty by default, and an empty function can't be called.
        if (detail) clipped(c, shape, detail);
    });
}

void Picture::add(const Mat& metal, const Shape& shape) {
    add(metal, shape, plain(0xffffff));
}

void Picture::twins(const Mat& of, const Shape& shape, const Paint& paint, const Draw& detail) {
    for (bool mirror : {false, true}) {
        part(of, [&](cairo_t* c) {
            // Mirrors the context rather than the shape, so that the paint and the detail are
            // mirrored too. An x of 10 lands at acc.w - 10.
            if (mirror) {
                cairo_translate(c, acc.w, 0);
                cairo_scale(c, -1, 1);
            }
            fill(c, shape, paint);
            if (detail) clipped(c, shape, detail);
        });
    }
}

void Picture::twins(const Mat& metal, const Shape& shape) {
    twins(metal, shape, plain(0xffffff));
}

void Picture::mark(const Shape& shape, const Paint& paint, double blur) {
    flat([&](cairo_t* c) { fill(c, shape, paint); }, blur);
}

// Runs `draw` twice, so it must paint the same both times; if it took numbers from a shared Dice,
// the halves would differ.
void Picture::twinMarks(const Draw& draw) {
    flat(draw);
    flat([&](cairo_t* c) {
        cairo_translate(c, acc.w, 0);
        cairo_scale(c, -1, 1);
        draw(c);
    });
}

void Picture::glow(P centre, double radius, C colour) {
    // The colour reaches zero alpha at the radius, so the disc shows no edge.
    flat([&](cairo_t* c) { fill(c, disc(centre, radius), fading(centre, radius, colour)); }, 0, CAIRO_OPERATOR_ADD, true);
}

void Picture::stamp(const Draw& draw) {
    Layer l(0, 0, acc.w, acc.h);
    draw(l.c);
    uint32_t* pixel = l.px();
    for (size_t i = 0; i < size_t(l.W) * l.H; i++) {
        uint32_t alpha = pixel[i] >> 24;
        if (alpha == 255) continue;
        // What is solid but for its soft edge stays; a shadow is never that dense.
        uint32_t kept = alpha < 215 ? 0 : (alpha - 215) * 255 / 40;
        // Alpha from 215 to 255 is stretched over 0 to 255: 235 keeps 20 * 255 / 40 = 127. The
        // colours are premultiplied, so they shrink by the same 127 / 235 as the alpha, and a
        // channel of 100 becomes 54. The max only matters for alpha 0, where `kept` is 0 anyway.
        uint32_t faded = 0;
        for (int shift = 0; shift < 32; shift += 8) faded |= ((pixel[i] >> shift & 255) * kept / std::max(1u, alpha)) << shift;
        pixel[i] = faded;
    }
    l.dirty();
    l.put(acc.c);
}

void Picture::lamp(P centre, double radius, C colour) {
    lamps.push_back({centre, radius, colour});
}

Layer Picture::finished(C line, double width) {
    outline(line, width);
    for (const Lamp& lamp : lamps) fill(acc.c, disc(lamp.centre, lamp.radius), fading(lamp.centre, lamp.radius, lamp.colour));
    // `acc` is a member, so it is moved only if told to. The picture has given up its layer after
    // this and can't be drawn on or finished again.
    return std::move(acc);
}

// ---------------------------------------------------------------- sizes

Layer atSize(Size made, Size wanted, const std::function<Layer()>& draw) {
    // Something made at 100 by 50 and wanted at 300 by 100 gets a zoom of 2, the smaller ratio,
    // and leaves 50 free on the left and right. K is shared, so it is changed only while `draw`
    // runs and is back before the result's own sheet is made.
    const double zoom = std::min(wanted.w / made.w, wanted.h / made.h), before = K;
    K = before * zoom;
    Layer picture = draw();
    K = before;
    // In the middle of the wanted size, on whole pixels.
    Layer result = sheet(wanted);
    // Copies pixel for pixel, without the scale; the scale is set again below for whoever draws on
    // the result next.
    cairo_identity_matrix(result.c);
    cairo_set_source_surface(result.c, picture.s, (result.W - picture.W) / 2, (result.H - picture.H) / 2);
    cairo_paint(result.c);
    cairo_scale(result.c, before, before);
    return result;
}

Layer sheet(Size size) {
    return Layer(0, 0, size.w, size.h);
}

void place(cairo_t* to, const Layer& picture, P at, double dropShadow) {
    // The shadow goes first, so that the picture covers it.
    if (dropShadow > 0) {
        cairo_save(to);
        cairo_translate(to, at.x, at.y);
        shadow(to, picture, hex(0x02020c, .65), 0, dropShadow, dropShadow);
        cairo_restore(to);
    }
    picture.put(to, 1, CAIRO_OPERATOR_OVER, at.x, at.y);
}

Font fitted(const std::string& text, Font font, double room) {
    double width = textWidth(text, font);
    if (width > room) {
        // The spacing must shrink with the letters, or the text would still be too wide. A width
        // of 200 in a room of 150 takes a size of 40 to 30 and a track of 2 to 1.5.
        font.size *= room / width;
        font.track *= room / width;
    }
    return font;
}

}  // namespace lobby
