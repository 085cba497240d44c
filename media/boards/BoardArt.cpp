/*
 * Paints what the board games have in common: chip edges, boxes, plates, rows of the rules,
 * sketches and particles. The `add` functions put drawings into a gallery under a key, and a
 * drawing learns its size from `Wanted` when it is run. Sketches go through `putSketch`, which
 * scales them from the field they were made on and gives them the same outline and shadow.
 */
#include "media/boards/BoardArt.h"

#include "media/paint/Words.h"
#include "records/boards/chipEdge.h"

namespace art {

namespace {
constexpr Colour sketchLine{0x160a1e, .92};

void chipEdge(cairo_t* c, const Wanted& wanted) {
    const Point middle = middleOf(wanted);
    // The ring reaches 2 units into the hole and is drawn as one thick stroke. For a picture 100
    // wide with a hole of .6, inner is 28 and outer 45: a stroke of 17 at radius 36.5.
    const double inner = wanted.size.w * boards::chipEdgeHole / 2 - 2, outer = middle.x - 5, width = outer - inner;
    Layer edge(c);
    drawn(disc(middle, (inner + outer) / 2), 0xffc414, width)(edge);
    // Ten pale marks, 36 degrees apart and about 15 degrees wide.
    for (int i = 0; i < 10; ++i) {
        const double angle = i * pi / 5;
        painted(facet({polar(middle, angle - .13, inner), polar(middle, angle - .13, outer), polar(middle, angle + .13, outer),
                       polar(middle, angle + .13, inner)}), 0xfffaf0)(edge);
    }
    illuminate(edge, matter::lacquer(3));
    // A shadow without offset in a light colour acts as a glow around the edge.
    shadow(c, edge, {0xfff0a0, .9}, {0, 0}, 3, 1.6);
    edge.put(c);
    for (const double rim : {inner, outer}) drawn(disc(middle, rim), 0x2a1004, 1.8)(c);
}

}  // namespace

void addCommonBoardPictures(Gallery& gallery, const boards::BoardSpec& spec, const TableLook& look) {
    gallery.add(boards::chipEdge.key, chipEdge);
    gallery.add(boards::boxLight.key, [&look](cairo_t* c, const Wanted& wanted) {
        // The 8 units left free on each side give the glow room.
        const Area edge = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-8);
        Layer line(c);
        // The line has its own layer, so that the glow follows the line and not the filled plate.
        drawn(plate(edge, 13), mix(look.accent, white, .75), 4)(line);
        painted(plate(edge, 13), {0xffffff, .14})(c);
        shadow(c, line, look.accent, {0, 0}, 3.5, 3);
        line.put(c);
    });
    gallery.add(boards::othersStake.key, [](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 1, wanted.size.w - 4, wanted.size.h - 4}, 11, {0x9cd8ff, 0x1c5ca0, 0x0c2c5c}, {.width = 1.6});
        // The rear figure is drawn first, 8 to the right and darker, and the front one overlaps
        // it.
        for (const double back : {8., 0.}) {  // a sign of two people, left of the amount
            const Point head{12 + back, 8};
            painted(together({disc(head, 4), plate(head.x - 6, head.y + 4.6, 12, 8, 4)}), back > 0 ? 0x8cc4f0 : 0xffffff)(c);
        }
    });
    gallery.add(spec.row.frame.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {1, 1, wanted.size.w - 2, wanted.size.h - 3}, 10, look.panelHue(), look.rim(2), .94);
    });
    addGuideButtons(gallery, spec.guide, look);
}

void boxGround(cairo_t* c, const boards::Box& box, const TableLook& look, const Hue& hue) {
    const Area area{1.5, 1, box.at.width - 3, box.at.height - 3};
    // The body's green part sets the share: with green 0 it is .9, with green 1 it is .54. The
    // lower stop takes .5 less, so it stays above zero at .04.
    const double bright = .9 - .36 * hue.body.g;  // green hues are darkened most, so that yellow odds can be read
    panel(c, area, 12, {hue.light, mix(hue.deep, hue.body, bright), mix(hue.deep, hue.body, bright - .5)}, look.rim(3));
    painted(plate(area.x + 5, area.y + 5, area.w - 10, area.h * .4, 8), down(area.y, area.y + area.h * .45, {{0, {0xffffff, .26}}, {1, {0xffffff, .04}}}))(c);
    field(c, areaOf(box.stake), 8, {hue.light, hue.deep * .45, hue.deep * .2});
}

void addMeterPlate(Gallery& gallery, const boards::MeterSpec& meter, const TableLook& look) {
    gallery.add(meter.plate.picture.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 12, wanted.size.w - 4, wanted.size.h - 14}, 14, {0xff9a84, 0xa01828, 0x4a0616}, look.rim(3));
        field(c, {8, 38, wanted.size.w - 16, 35}, 9);
        const Words words = wordsOf("lobbyjackpot", wanted.language);
        const Font font = fitted(words.text, words.in(look.face, 27, 1), Size{wanted.size.w - 30, 30});
        metalLabel(c, words.text, font, words.place(font, {wanted.size.w / 2, 19}), {.edge = 1.4});
    });
}

void titlePlaque(cairo_t* c, const TableLook& look, const Hue& hue, const std::string& name, std::string_view language, const Area& area) {
    fit(c, {340, 90}, {area.w, area.h}, [&](cairo_t* c) {
        // Turns the area's corner into units of the 340 wide design: at a width of 170, x 10
        // becomes 20. Both offsets use the width's scale, which suits areas in the proportions of
        // 340 to 90, such as 238 x 63.
        cairo_translate(c, area.x * 340 / area.w, area.y * 340 / area.w);
        Figure plaque(c, Size{340, 90});
        const Shape outline = facet("3,44 26,10 314,10 337,44 314,78 26,78");
        plaque.add(matter::forged(*look.metal, 4), outline);
        // The lacquer is a smaller copy of the outline, which leaves the metal visible as a rim.
        plaque.add(matter::lacquer(4), scaled(outline, {170, 44}, .955, .83), down(14, 74, {{0, hue.body}, {.5, hue.deep}, {1, hue.deep * .7}}));
        place(c, plaque.canvas, 3);
        const Font font = fitted(name, look.face.at(42, 1, language), Size{272, 48});
        metalLabel(c, name, font, centred(name, font, {170, 44}), {.line = hue.deep * .25, .edge = 1.6});
    });
}

double rulesRow(std::size_t row, std::size_t rows) {
    // Rows are spread evenly around 339, at most 98 apart. Three rows stand at 241, 339 and 437;
    // five are 77.5 apart, from 184 to 494. A single row divides by zero, but the minimum is then
    // 98 and the row lands on 339.
    const double between = double(rows) - 1;
    return 339 + std::min(98., 310 / between) * (double(row) - between / 2);
}

void specialRounds(const RulesPage& page, std::size_t rounds, const std::function<const Texts&(std::size_t, const Area&)>& drawPlaque) {
    constexpr double size = 22, room = 590;
    for (std::size_t i = 0; i < rounds; ++i) {
        const double y = rulesRow(i, rounds);
        const Texts& words = drawPlaque(i, {60, y - 31, 238, 63});
        // Counts the lines that the text will take, so the typeface, size and width must match the
        // call of `page.text` below. Each line beyond the first raises the start by 16, which
        // keeps the text centred on its plaque.
        const auto lines = wrapped(in(words, page.language, boards::ClockSpec::jackpotTimes), {typeface::text, size}, room).size();
        page.text(words, {314, y - double(lines - 1) * 16}, room, size, 0, boards::ClockSpec::jackpotTimes);
    }
}

void rowLabel(cairo_t* c, const std::string& name, Size size) {
    constexpr double large = 21;
    const Size room{size.w - 14, size.h - 5};
    Font font = fitted(name, {typeface::heavy, large}, room);
    // Below 18.9 the name would be hard to read, so a narrower typeface is fitted instead.
    if (font.size < .9 * large) font = fitted(name, {"Noto Sans ExtraCondensed Black", large}, room);
    label(c, name, font, centred(name, font, {size.w / 2, size.h / 2}), {.fill = {0xfffbe0, 0xffd75e}, .line = 0x100818, .lineWidth = 1.4});
}

void putSketch(cairo_t* c, const Sketch& sketch, Point middle, double size, double turn, Size made) {
    cairo_save(c);
    cairo_translate(c, middle.x, middle.y);
    cairo_rotate(c, turn);
    // The width alone sets the scale: a sketch made 300 x 340 and drawn 250 wide becomes about 283
    // high.
    cairo_scale(c, size / made.w, size / made.w);
    // Cairo applies the last transform first: the field's middle moves to the origin, and is then
    // scaled, turned and set at `middle`.
    cairo_translate(c, -made.w / 2, -made.h / 2);
    // The 8 extra units keep the outline from being cut off at the field's edge.
    Figure figure(c, Area{0, 0, made.w, made.h}.grown(8));
    sketch(figure);
    figure.outline(sketchLine, 1.4);
    place(c, figure.canvas, 2);
    cairo_restore(c);
}

void addSketch(Gallery& gallery, std::string_view name, Sketch sketch) {
    gallery.add(name, [sketch = std::move(sketch)](cairo_t* c, const Wanted& wanted) {
        putSketch(c, sketch, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w, 0, wanted.size);
    });
}

void addSpray(Gallery& gallery, std::string_view name, std::string_view attributes, Drawing one) {
    // The emitter's text and the particle's picture share one name.
    gallery.addText(name, "<emitter " + std::string(attributes) + "/>\n");
    gallery.add(name, [one = std::move(one)](cairo_t* c, const Wanted&) { one(c); });
}

namespace particle {
const Drawing puff = [](cairo_t* c) { painted(disc({16, 16}, 15), fading({16, 16}, 15, white))(c); };
const Drawing spark = [](cairo_t* c) {
    painted(disc({16, 16}, 10), fading({16, 16}, 10, white))(c);
    painted(star({16, 16}, 4, 15, 2.6), white)(c);
};
const Drawing streak = [](cairo_t* c) { painted(leaf({1, 16}, {31, 16}, 2.6), white)(c); };
}  // namespace particle

}  // namespace art
