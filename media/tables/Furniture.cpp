// What lies on and around the cloth: chips, the strip of results, the rail at the lower edge, lights and buttons.
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/tables/Chips.h"
#include "media/tables/TableArt.h"

#include <map>

namespace art {

void addChips(Gallery& gallery, const TableGame&) {
    static const std::map<std::string_view, Colour> colours{
        {"chip_yellow", 0xf4c21a}, {"chip_green", 0x1c9a44}, {"chip_orange", 0xf07a14},
        {"chip_purple", 0x7c2fd4}, {"chip_grey", 0x8a90a4},  {"chip_black", 0x20222e},
        {"chip_sky", 0x2f9fe8},    {"chip_red", 0xe0243c},   {"chip_blue", 0x1f4fd0}};
    // The colour is looked up while the gallery is filled, so a chip in `tables::chips` whose key
    // has no entry in `colours` makes `at` throw here and not later, when the chip is painted.
    for (const tables::Chip& chip : tables::chips)
        gallery.add(chip.art.key, [colour = colours.at(chip.art.key)](cairo_t* c, const Wanted& wanted) {
            // In a stack each chip hides the one below but for its edge.
            blankChip(c, {wanted.size.w / 2, wanted.size.h * .455}, wanted.size.w * .43, colour, .17);
        });
}

namespace {

// ---------------------------------------------------------------- the rail

void rail(cairo_t* c, const TableLook& look, Size size) {
    // The plank starts 5 units down, which leaves room above it for its shadow, thrown upwards by
    // 2, and for the metal strip, which covers 4 to 7.4 and so hides the plank's upper edge.
    const Area plank{0, 5, size.w, size.h - 5};
    Layer layer(c, plank), line(c, Area{0, 0, size.w, size.h});
    look.rail(layer);
    tint(layer,
         filled(down(plank.y, size.h, {{0, {0xffe0b0, .35}}, {.12, {0xffe0b0, 0}}, {.7, {0, 0}}, {1, {0, .5}}})));
    shadow(c, layer, {0, .7}, {0, -2}, 3);
    layer.put(c);
    painted(plate(0, plank.y - 1, size.w, 3.4), white)(line);
    lit(line, matter::cast(*look.metal));
    line.put(c);
}

// ---------------------------------------------------------------- the latest results

// Behind a number; the newest has more room.
Area tabletOf(const tables::StripSpec& spec, int slot) {
    // The newest result has a place of its own, and the others follow at an even pitch from
    // `second`: slot 3 starts from second + 2 * pitch. The room then widens slot 0 by 6 on both
    // sides and narrows the others by 2.
    const double x = slot == 0 ? spec.first.x : spec.second + spec.pitch * (slot - 1), room = slot == 0 ? 6 : -2;
    return {x - room, spec.first.y + 2, spec.first.width + 2 * room, spec.first.height - 6};
}

void strip(cairo_t* c, const TableLook& look, const tables::StripSpec& spec, Size size) {
    const Area whole{2, 1, size.w - 4, size.h - 5};
    panel(c, whole, 14, look.glass(), look.rim(2.6));
    const Tones ivory{0xfffdf4, 0xf4ecd8, 0xd8ccb0};
    const auto tablet = [&](const Area& area) {
        Layer layer(c, area.grown(2));
        painted(plate(area, 8), down(area.y, area.y + area.h, ivory))(layer);
        innerShadow(layer, {0x3a2408, .55}, {0, 1.6}, 2.2);
        layer.put(c);
    };
    for (int slot = 0; slot < spec.slots; slot++) tablet(tabletOf(spec, slot));
}

// Takes its area from `tabletOf` as `strip` does, so the frame keeps fitting the tablet when the
// spec changes. The wash at the end is mostly transparent, so what lies beneath shows through.
void newest(cairo_t* c, const TableLook& look, const tables::StripSpec& spec) {
    const Area area = tabletOf(spec, 0);
    Layer frame(c, area.grown(6));
    drawn(plate(area, 8), white, 3.4)(frame);
    shadow(c, frame, look.accent, {0, 0}, 4, 2);
    lit(frame, matter::cast(metal::gold));
    frame.put(c);
    painted(plate(area, 8), alpha(look.accent, .22))(c);
}

// ---------------------------------------------------------------- what wins

void areaLight(cairo_t* c, const TableLook& look, Size size) {
    // The outline is 3 wide and centred on this edge, so it reaches 1.5 outwards. Drawn in by 3,
    // the area keeps it inside the picture.
    const Area area = Area{0, 0, size.w, size.h}.grown(-3);
    Layer light(c, Area{0, 0, size.w, size.h});
    painted(plate(area, 6), alpha(look.accent, .42))(light);
    innerShadow(light, look.accent, {0, 0}, 6, 2);
    light.put(c);
    drawn(plate(area, 6), mix(look.accent, white, .6), 3)(c);
}

// ---------------------------------------------------------------- the buttons of the rules

void guideButton(cairo_t* c, const TableLook& look, const Drawing& arrow, bool pressed, Size size) {
    const Area area{4, 3, size.w - 8, size.h - 11};
    const Drawing sign = [&](cairo_t* c) { art::sign(c, arrow, area.middle(), area.h * .30); };
    // A button more than twice as wide as high is green: 200 x 80 is, while 160 x 80, exactly
    // twice, is blue.
    button(c, area,
           {.hue = size.w > size.h * 2 ? hue::green : hue::blue,
            .pressed = pressed,
            .metal = look.metal,
            .corner = 18,
            .sign = sign});
}

}  // namespace

void addRail(Gallery& gallery, const TableGame& game) {
    // The painters below refer to `game.look` and to the spec without a copy, so `game` must live
    // as long as the gallery may call them.
    const TableLook& look = game.look;
    // A game whose history isn't a `StripSpec` makes `std::get` throw, so this function fits
    // tables with a strip and, because of the marker below, with a wheel.
    const auto& history = std::get<tables::StripSpec>(game.spec.history);
    gallery.add(tables::border.key, [&](cairo_t* c, const Wanted& wanted) { rail(c, look, wanted.size); });
    gallery.add(history.background.key,
                [&](cairo_t* c, const Wanted& wanted) { strip(c, look, history, wanted.size); });
    gallery.add(history.newest.key, [&](cairo_t* c, const Wanted&) { newest(c, look, history); });
    gallery.add(tables::areaLight.key, [&](cairo_t* c, const Wanted& wanted) { areaLight(c, look, wanted.size); });

    const tables::GuideSpec& guide = game.spec.guide;
    // The list lives no longer than the loop, so the arrow is copied into the painter. The arrow
    // for the next page is the chevron of the previous one, mirrored at 0.
    for (const auto& [spec, arrow] : {std::pair{&guide.previous, glyph::chevron},
                                      {&guide.back, glyph::goBack},
                                      {&guide.next, mirrored(glyph::chevron, 0)}})
        gallery.addButton(
            spec->up.key,
            [&look, arrow = arrow](cairo_t* c, const Wanted& wanted, bool pressed) {
                guideButton(c, look, arrow, pressed, wanted.size);
            },
            "_clicked");

    gallery.add(std::get<tables::WheelSpec>(game.spec.stage).marker.key, [&](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        look.marker(figure);
        place(c, figure.canvas, 2);
    });
}

}  // namespace art
