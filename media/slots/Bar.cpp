// Draws the bar under the reels: selectors, amounts, and the buttons for AUTO, SPIN, STOP, COLLECT and the double-up.
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"

namespace art {

namespace {

// ---------------------------------------------------------------- readouts

struct Readout {
    Texts name;
    const ::Caption* value;  // where the client writes the value
};

void drawName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room) {
    label(c, text, fitted(text, {typeface::text, size, .6}, room), at,
          {.fill = {{0, white}, {1, mix(look.panelHue().light, white, .5)}}, .shade = {0, .6}, .drop = 1});
}

// The top and the bottom of the digits that the client writes.
std::pair<double, double> digitsTopAndBottom(const ::Caption& value) {
    const double middle = value.at.y + value.at.height / 2, half = .37 * value.size.points;
    return {middle - half, middle + half};
}

// The top of the box around a value. It lies only a little above the digits, which leaves room for the value's name.
double topOver(const ::Caption& value) {
    return std::max({value.at.y, 15., std::min(value.at.y + 6, digitsTopAndBottom(value).first - 4)});
}

// The bottom of the box around a value: level with the boxes beside it, or lower if the digits would touch the rim.
double footUnder(const ::Caption& value, Size size) {
    return std::clamp(digitsTopAndBottom(value).second + 5, size.h - 6, size.h - 3.5);
}

void readoutPanel(cairo_t* c, const SlotLook& look, Size size, double foot) {
    panel(c, {1.5, 1.5, size.w - 3, std::min(foot + 4, size.h - 2.5)}, 12, look.panelHue(), look.rim(2.2));
}

// Draws the box for one value, with the value's name above the box or at its left.
void singleReadout(cairo_t* c, const SlotLook& look, const Readout& readout, const Wanted& wanted) {
    const Size size = wanted.size;
    if (const double left = readout.value->at.x; left > size.w / 3) {  // the name stands beside the value
        panel(c, {1, 1, size.w - 2, size.h - 2}, 10, look.panelHue(), look.rim(2));
        field(c, {left, 4, size.w - left - 4, size.h - 8}, 7, look.fieldHue());
        return drawName(c, look, in(readout.name, wanted.language), 18, {left / 2 + 2, size.h / 2}, left - 10);
    }
    const double top = topOver(*readout.value);
    const double foot = footUnder(*readout.value, size);
    readoutPanel(c, look, size, foot);
    field(c, {7, top, size.w - 14, foot - top}, 7, look.fieldHue());
    drawName(c, look, in(readout.name, wanted.language), std::min(17.5, top * .88), {size.w / 2, (top + 5) / 2},
             size.w - 20);
}

// Draws one box for two values, with their names at its left. The values share the box because the digits of a large
// win grow beyond their row.
void doubleReadout(cairo_t* c, const SlotLook& look, const Readout& upper, const Readout& lower, const Wanted& wanted) {
    const Size size = wanted.size;
    constexpr double forNames = 47;  // for the names; only the largest amounts reach into this room
    const double left = std::max(upper.value->at.x, forNames), bottom = footUnder(*lower.value, size);
    const auto [head, foot] = digitsTopAndBottom(*upper.value);
    const double middle = (foot + digitsTopAndBottom(*lower.value).first) / 2;
    readoutPanel(c, look, size, bottom);
    const double top = std::clamp(head - 4, 4., 7.);
    field(c, {left, top, size.w - left - 5, bottom - top}, 8, look.fieldHue());
    painted(plate(left + 8, middle - .5, size.w - left - 21, 1), alpha(look.panelHue().light, .28))(c);
    drawName(c, look, in(upper.name, wanted.language), 18, {(left + 4) / 2, (top + middle) / 2}, left - 12);
    drawName(c, look, in(lower.name, wanted.language), 18, {(left + 4) / 2, (middle + bottom) / 2}, left - 12);
}

// ---------------------------------------------------------------- buttons

void step(cairo_t* c, const SlotLook& look, bool more, bool pressed, Size size) {
    const double wide = size.w - 5, high = std::min(size.h - 9, wide * 1.25);
    const Area area{2.5, (size.h - 5 - high) / 2, wide, high};
    const double reach = std::min(wide * .24, high * .36);
    const Drawing glyph = [&](cairo_t* c) { sign(c, more ? glyph::plus : glyph::minus, area.middle(), reach); };
    button(c, area, {.hue = hue::blue, .pressed = pressed, .metal = look.metal, .corner = 12, .sign = glyph});
}

// The large button for SPIN, STOP or COLLECT: rounded glass in a ring of lights.
void bigButton(cairo_t* c, const SlotLook& look, const Texts& name, const Hue& hue, bool pressed,
               const Wanted& wanted) {
    const Area whole{4, 3, wanted.size.w - 8, wanted.size.h - 11}, inside = whole.grown(-8);
    const Matter rim = matter::forged(*look.metal, 4);
    Figure ring(c, {0, 0, wanted.size.w, wanted.size.h});
    ring.add(rim, plate(whole, whole.h / 2));
    ring.mark(plate(whole.grown(-3.6), whole.h / 2),
              down(whole.y, whole.y + whole.h, {{0, 0x07040f}, {1, hue.deep * .7}}));
    if (!pressed) shadow(c, ring.canvas, alpha(hue.body, .8), {0, 0}, 2.4, 1.2);
    place(c, ring.canvas, 2);
    const Area lamps = whole.grown(-5.7);
    const double r = lamps.h / 2;
    Line path;
    for (int i = 0; i <= 8; i++) path.push_back(polar({lamps.x + lamps.w - r, lamps.y + r}, -pi / 2 + i * pi / 8, r));
    for (int i = 0; i <= 8; i++) path.push_back(polar({lamps.x + r, lamps.y + r}, pi / 2 + i * pi / 8, r));
    path.push_back(path.front());
    for (const LinePoint& bulb : placesAlong(path, 10.5)) {
        added(painted(disc(bulb, 4), fading(bulb, 4, alpha(hue.light, pressed ? .2 : .9))))(c);
        painted(disc(bulb, 1.4), mix(hue.light, white, pressed ? .1 : .8))(c);
    }
    button(c, inside,
           {.hue = hue,
            .pressed = pressed,
            .metal = look.metal,
            .corner = inside.h / 2,
            .text = in(name, wanted.language),
            .size = std::max(inside.h * .56, 20.)});
}

}  // namespace

void addWordedButton(Gallery& gallery, const SlotLook& look, std::string_view name, const Texts& text, const Hue& hue,
                     std::string_view pressedEnding) {
    gallery.addButton(name, [&look, text, hue](cairo_t* c, const Wanted& wanted, bool pressed) {
        const Area area{3, 4, wanted.size.w - 6, wanted.size.h - 12};
        button(c, area,
               {.hue = hue,
                .pressed = pressed,
                .metal = look.metal,
                .corner = area.h * .28,
                .text = in(text, wanted.language),
                .size = area.h * .42});
    }, pressedEnding);
}

void addBar(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    const slots::BarSpec& bar = game.spec.bar;
    auto stepper = [&](std::string_view name, bool more) {
        gallery.addButton(name, [&look, more](cairo_t* c, const Wanted& wanted, bool pressed) {
            step(c, look, more, pressed, wanted.size);
        });
    };
    auto value = [&](std::string_view name, const Readout& readout) {
        gallery.add(name, [&look, readout](cairo_t* c, const Wanted& wanted) { singleReadout(c, look, readout, wanted); });
    };
    auto large = [&](std::string_view name, const Texts& text, const Hue& hue) {
        gallery.addButton(name, [&look, text, hue](cairo_t* c, const Wanted& wanted, bool pressed) {
            bigButton(c, look, text, hue, pressed, wanted);
        });
    };
    for (const slots::Element& element : game.spec.scene) {
        const std::string_view name = element.art.key;
        switch (element.role) {
            case slots::Role::lineMinus:
            case slots::Role::betMinus:
                stepper(name, false);
                break;
            case slots::Role::linePlus:
            case slots::Role::betPlus:
                stepper(name, true);
                break;
            case slots::Role::lineCount:
                value(name, {words::lines, &bar.lines});
                break;
            case slots::Role::bet:
                value(name, {words::lineBet, &bar.bet});
                break;
            case slots::Role::win:
                gallery.add(name, [&look, &bar](cairo_t* c, const Wanted& wanted) {
                    doubleReadout(c, look, {words::totalBet, &bar.total}, {words::win, &bar.win}, wanted);
                });
                break;
            case slots::Role::automatic:
                addWordedButton(gallery, look, name, words::automatic, act::automatic);
                break;
            case slots::Role::spin:
                large(name, words::spin, act::start);
                break;
            default:
                break;
        }
    }
    addWordedButton(gallery, look, game.spec.gambleButton.key, words::gamble, act::twice);
    large(game.spec.stopButton.key, words::stop, act::stop);
    large(game.spec.collectButton.key, words::collect, act::collect);

    const auto rename = [&](const Art& art) {
        if (art.ending.empty()) return;  // the button looks the same when pressed
        if (const auto* pressed = gallery.find(std::string(art.key) + "_down")) gallery.add(art.pressed(), pressed->draw);
    };
    for (const slots::Element& element : game.spec.scene) rename(element.art);
    for (const Art& art : {game.spec.gambleButton, game.spec.stopButton, game.spec.collectButton}) rename(art);
}

}  // namespace art
