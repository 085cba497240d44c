// Draws pay lines in ten colours, the boxes with their numbers, and the frames of won cells.
#include "media/paint/Text.h"
#include "media/parts/Motion.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Machine.h"
#include "records/slots/celebration.h"

namespace art {

constexpr double thickness = 12;  // height that a line's picture leaves for the line's own width
constexpr double halfLine = 2.2;  // the least distance from a line's middle to its picture's upper edge

Colour lineHue(int line) {
    constexpr std::uint32_t hues[] = {0xf0324a, 0xff7a1a, 0xf4b81a, 0x7ac81e, 0x1fb85a,
                                      0x14b0b0, 0x2a8af4, 0x4a5af8, 0x9a44f0, 0xe83ca8};
    return hues[(line - 1) % 10];
}

// A line runs through the middle of its cells, and at its ends to the boxes with its number.
Shape lineShape(const slots::SlotSpec& spec, int line) {
    const auto rows = shapeOf(spec, line);
    const slots::LineSpec& lines = spec.lines;
    const ::Area place = slots::linePlace(spec, line);
    auto middleOf = [&](int row) { return spec.reel.at.y + (row - 1) * spec.reel.pitch.y + spec.reel.cell.height / 2; };
    const double shift = slots::lineShift(spec, line);
    auto node = [&](double x, double y, bool bends = true) {
        return LinePoint(x - place.x, std::clamp(y + shift - place.y, halfLine, place.height - thickness / 2), bends);
    };
    auto end = [&](std::size_t side, double x, int row) {
        if (side >= lines.boxes.size()) return node(x, middleOf(row));
        const std::vector<int>& boxes = lines.boxes[side];
        const auto box = std::find(boxes.begin(), boxes.end(), line);
        if (box == boxes.end()) return node(x, middleOf(row));
        // If the picture ends before the boxes, the line still aims at them.
        const double reach = lines.boxX[side] + (side == 0 ? lines.boxSize.width + thickness / 2 : -thickness / 2);
        return node(side == 0 ? std::min(x, reach) : std::max(x, reach),
                    lines.boxTop(side, box - boxes.begin()) + lines.boxSize.height / 2 - shift);
    };
    Line path{end(0, place.x + thickness / 2, rows[0])};
    for (int column = 0; column < spec.grid.columns; column++)
        path.push_back(node(spec.reel.at.x + column * spec.reel.pitch.x + spec.reel.cell.width / 2,
                            middleOf(rows[std::size_t(column)])));
    path.push_back(end(1, place.x + place.width - thickness / 2, rows.back()));
    return curve(path);
}

namespace {

// Fades a line where it crosses symbols, as if it passed behind them, so that their words and faces stay in sight.
void fadeAtSymbols(Layer& path, const slots::SlotSpec& spec, int line) {
    constexpr double hides = .84;
    const slots::ReelSpec& reel = spec.reel;
    const ::Area place = slots::linePlace(spec, line);
    Layer symbols = path.blank();
    for (int column = 0; const int row : shapeOf(spec, line)) {
        const Point middle{reel.at.x + column++ * reel.pitch.x + reel.cell.width / 2 - place.x,
                           reel.at.y + (row - 1) * reel.pitch.y + reel.cell.height / 2 - place.y};
        placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0, hides}}, {.8, {0, hides}}, {1, {0, 0}}})), middle,
               reel.cell.width * .42, reel.cell.height * .45)(symbols);
    }
    path.merge(symbols, CAIRO_OPERATOR_DEST_OUT);
}

void payLine(cairo_t* under, const SlotGame& game, int line) {
    Layer c(under);
    const Colour hue = lineHue(line);
    const Shape path = lineShape(game.spec, line);
    // The line is a bright beam with a glow around it. It is thinner in a game with many lines, which may be shown
    // together.
    const double width = std::min(5.4, 10.2 / std::pow(game.spec.lines.count, .35));
    Layer glow = c.blank();
    drawn(path, mix(hue, white, .2), width * 1.2)(glow);
    blur(glow, width * .4);
    glow.put(c, .6);
    drawn(path, alpha(hue * .2, .8), width * 1.2)(c);
    drawn(path, mix(hue, white, .12), width)(c);
    drawn(path, mix(hue, white, .85), width * .46)(c);
    fadeAtSymbols(c, game.spec, line);
    c.put(under);
}

enum class BoxLight { on, off, bright };

// A line's box looks like a part of the frame, in the game's own glass and metal. Only a won line's box shows its
// colour in full, behind a dark number.
void lineBox(cairo_t* c, const SlotLook& look, int line, BoxLight lamp, Size size) {
    const Colour hue = lineHue(line);
    const bool bright = lamp == BoxLight::bright, off = lamp == BoxLight::off;
    const Point middle{size.w / 2, size.h / 2};
    Figure box(c, size);
    Layer rim = box.canvas.blank();
    painted(look.lineBox(middle, size.w - 3, size.h - 4), white)(rim);
    shadow(c, rim, {0x02020c, .7}, {0, 1.2}, 1.4);
    if (bright) shadow(c, rim, mix(hue, white, .5), {0, 0}, 1.6, 1.8);
    Layer edge = inset(rim, 1.5), body = inset(rim, bright ? 1.5 : 2.9);
    illuminate(rim, matter::forged(*look.metal, 2));
    rim.put(c, off ? .55 : .9);
    const Colour calm = saturated(hue, .75) * .8, glass = look.base * .34;
    tint(edge, filled(off ? mix(glass, calm, .25) : calm));
    edge.put(c);
    tint(body, filled(down(1, size.h - 2, bright ? Tones{{0, mix(hue, white, .85)}, {.45, mix(hue, white, .5)}, {1, hue}}
                                                 : Tones{{0, mix(glass, white, .16)}, {.5, glass}, {1, glass * .5}})));
    innerShadow(body, alpha(bright ? hue * .2 : glass * .2, .8), {0, 0}, 1.4);
    body.put(c);
    const Colour ink = bright ? hue * .16 : off ? mix(glass, white, .38) : mix(hue, white, .72);
    const std::string number = std::to_string(line);
    label(c, number, fitted(number, {typeface::heavy, std::min(20., size.h * .66)}, size.w - 7), middle,
          {.fill = {{0, mix(ink, white, lamp == BoxLight::on ? .5 : 0)}, {1, ink}}, .line = bright ? mix(hue, white, .5) : glass * .2,
           .lineWidth = 1.4, .drop = bright ? 0 : .8});
}

constexpr int runningLights = 6;

// A frame with lights that run around it.
void winFrame(cairo_t* c, const SlotLook& look, Colour hue, const Wanted& wanted) {
    const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-4);
    const Shape edge = plate(area, 11);
    Layer band(c, {0, 0, wanted.size.w, wanted.size.h}), metal = band.blank();
    drawn(edge, hue, 5.4)(band);
    shadow(c, band, mix(hue, white, .3), {0, 0}, 2.2, 1.3);
    illuminate(band, matter::enamel);
    band.put(c);
    drawn(plate(area.grown(2.2), 13), white, 1.8)(metal);
    drawn(plate(area.grown(-2.4), 9), white, 1.3)(metal);
    illuminate(metal, matter::cast(*look.metal));
    metal.put(c);

    const Line around{{area.x + 11, area.y},
                      {area.x + area.w - 11, area.y},
                      {area.x + area.w, area.y + 11},
                      {area.x + area.w, area.y + area.h - 11},
                      {area.x + area.w - 11, area.y + area.h},
                      {area.x + 11, area.y + area.h},
                      {area.x, area.y + area.h - 11},
                      {area.x, area.y + 11},
                      {area.x + 11, area.y}};
    const Line places = placesAlong(around, 15);
    for (std::size_t i = 0; i + 1 < places.size(); i++) {
        const double phase = double(i) / 3 - double(wanted.frame) / runningLights;
        const double bright = pulse(phase - std::floor(phase));
        added(painted(disc(places[i], 7), fading(places[i], 7, alpha(white, .8 * bright))))(c);
        painted(disc(places[i], 1.8), alpha(white, .45 + .55 * bright))(c);
    }
}

}  // namespace

static void lineBoard(cairo_t* c, const SlotLook& look, Size size) {
    const Hue glass = look.fieldHue();
    panel(c, {4, 4, size.w - 8, size.h - 9}, 8, {glass.light, glass.body, glass.deep}, look.rim(2.6));
}

// The board that names a won line: the game's coloured glass, with a lit box for a number at the right.
static void winBoard(cairo_t* c, const SlotLook& look, Size size) {
    constexpr double corner = 9, figures = 106;
    const Area whole{slots::winBoardRim - .5, slots::winBoardRim - .5, size.w - 2 * slots::winBoardRim + 1, size.h - 2 * slots::winBoardRim + 1};
    panel(c, whole, corner, {mix(look.panelHue().light, look.accent, .4), saturated(look.base, 1.2) * .72, look.base * .3}, look.rim(2.6));
    goldenField(c, look, {whole.x + whole.w - figures - 3.5, whole.y + 3.5, figures, whole.h - 7});
}

void addLines(Gallery& gallery, const SlotGame& game) {
    gallery.add(slots::lineBoard.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { lineBoard(c, look, wanted.size); });
    gallery.add(slots::winBoard.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { winBoard(c, look, wanted.size); });
    const slots::LineSpec& lines = game.spec.lines;
    const slots::LineBoxFrames& frames = lines.frames;
    const int dark = frames.unplayed == slots::LineBoxFrames::hidden ? frames.between : frames.unplayed;
    const int looks = 1 + std::max({frames.played, frames.unplayed, frames.won, frames.between, frames.unplayedInFree, frames.beside});
    for (int line = 1; line <= lines.count; line++) {
        gallery.add(numbered(lines.picture, line), [game, line](cairo_t* c, const Wanted&) { payLine(c, game, line); });
        gallery.addClip(numbered(lines.box, line), looks, [game, line, frames, dark](cairo_t* c, const Wanted& wanted) {
            const BoxLight lamp = wanted.frame == frames.played ? BoxLight::on
                                  : wanted.frame == dark        ? BoxLight::off
                                                                : BoxLight::bright;
            lineBox(c, game.look, line, lamp, wanted.size);
        });
        const std::string frame = game.spec.winFrame.lineOf(line);
        // A frame that all lines share has the game's own colour.
        const Colour hue = frame == game.spec.winFrame.line ? game.look.accent : lineHue(line);
        gallery.addClip(frame, runningLights, [game, hue](cairo_t* c, const Wanted& wanted) { winFrame(c, game.look, hue, wanted); });
    }
}

}  // namespace art
