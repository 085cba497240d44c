// Things on and around the cloth: chips, the rail at the lower edge, lights and buttons.
#include "media/paint/Noise.h"
#include "media/paint/Words.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/PrizeHall.h"
#include "media/tables/SharedTables.h"
#include "records/Cards.h"

#include <map>

namespace art {

namespace {

constexpr Colour goldShine = 0xffb81c, goldEdge = 0xffe27a;

// The golden rim around a column of chips that has won. The client stretches the picture in its middle.
void wonRim(cairo_t* c, Size size) {
    const Shape column = plate(Area{0, 0, size.w, size.h}.grown(-6), size.w / 2 - 6);
    Layer glow(c);
    drawn(column, goldShine, 7)(glow);
    blur(glow, 3);
    glow.put(c);
    painted(column, goldEdge)(c);
}

void wonPlate(cairo_t* c, Size size) {
    const Area area = Area{0, 0, size.w, size.h}.grown(-1);
    painted(plate(area, 6), down(0, size.h, {0xfff6c0, 0xffd34a, 0xf2a81c}))(c);
    drawn(plate(area.grown(-1.6), 5), {0xffffff, .7}, 1.2)(c);
    drawn(plate(area, 6), 0x6a3404, 1.6)(c);
}

}  // namespace

// A spark on polished metal.
static void glint(cairo_t* c, Point at, double size) {
    added(painted(disc(at, size * .8), fading(at, size * .8, {0xfff0c0, .8})))(c);
    painted(together({leaf(at - Point{size, 0}, at + Point{size, 0}, size * .13), leaf(at - Point{0, size}, at + Point{0, size}, size * .13)}), white)(c);
}

// A golden light on the rim of a field that has won. The field keeps its own colour. The light shines beyond the rim if
// the picture has room.
void goldLight(cairo_t* c, const Area& field, double corner) {
    const Shape edge = plate(field, corner);
    Layer glow(c), well = glow.blank(), frame = glow.blank();
    if (extentOf(c).x < field.x - 2) {  // without this room, the light would fill the corners outside a round rim
        drawn(edge, goldShine, 11)(glow);
        blur(glow, 4);
        glow.put(c);
    }
    const double reach = std::min({9., field.w * .08, field.h * .1});
    drawn(edge, 0xffe89a, reach * 2)(well);
    blur(well, reach * .45);
    fade(well, painted(edge, white));
    well.put(c, .8);
    drawn(plate(field.grown(-2.6), corner - 1), white, 5.4)(frame);
    shadow(c, frame, {0x2a1000, .8}, {0, 1}, 2);
    illuminate(frame, matter::cast(metal::gold));
    frame.put(c);
    drawn(plate(field.grown(-2.4), corner - 1), {0xfffdf0, .95}, 2.8)(c);
    const double size = std::min({13., field.w * .2, field.h * .24}), in = corner * .3 + 2;
    glint(c, {field.x + in, field.y + in}, size);
    glint(c, {field.x + field.w - in, field.y + field.h - in}, size * .75);
}

void addChips(Gallery& gallery) {
    static const std::map<std::string_view, Colour> colours{
        {"chip_yellow", 0xf4c21a}, {"chip_green", 0x1c9a44}, {"chip_orange", 0xf07a14},
        {"chip_purple", 0x7c2fd4}, {"chip_grey", 0x8a90a4},  {"chip_black", 0x20222e},
        {"chip_sky", 0x2f9fe8},    {"chip_red", 0xe0243c},   {"chip_blue", 0x1f4fd0}};
    for (const tables::Chip& chip : tables::chips)
        gallery.add(chip.art.key, [colour = colours.at(chip.art.key)](cairo_t* c, const Wanted& wanted) {
            // In a stack each chip covers the one below except for its edge.
            blankChip(c, {wanted.size.w / 2, wanted.size.h * .455}, wanted.size.w * .445, colour, .15);
        });
    gallery.add(tables::wonRim.key, [](cairo_t* c, const Wanted& wanted) { wonRim(c, wanted.size); });
    gallery.add(tables::wonHalo.key, [](cairo_t* c, const Wanted& wanted) {
        const Shape field = plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-tables::haloReach), 8);
        Layer halo(c);
        drawn(field, goldShine, 22)(halo);
        blur(halo, 9);
        drawn(field, {0xffe890, .9}, 8)(halo);
        blur(halo, 3);
        cairo_set_operator(halo, CAIRO_OPERATOR_DEST_OUT);
        painted(field, {0xffffff, .6})(halo);  // a faint light on the cloth around chips
        halo.put(c);
    });
    gallery.add(tables::wonPlate.key, [](cairo_t* c, const Wanted& wanted) { wonPlate(c, wanted.size); });
}

void addCards(Gallery& gallery, const Hue& back) {
    gallery.add(backcover.key, [back](cairo_t* c, const Wanted& wanted) { dealtBack(c, wanted.size.w, back); });
    for (const auto& name : allCards())
        gallery.add(name, [face = cardNamed(name)](cairo_t* c, const Wanted& wanted) { dealtCard(c, wanted.size.w, face); });
}

namespace {

// ---------------------------------------------------------------- the rail

void rail(cairo_t* c, const TableLook& look, Size size) {
    const Area plank{0, 5, size.w, size.h - 5};
    Layer layer(c, plank), line(c, Area{0, 0, size.w, size.h});
    look.rail(layer);
    tint(layer,
         filled(down(plank.y, size.h, {{0, {0xffe0b0, .35}}, {.12, {0xffe0b0, 0}}, {.7, {0, 0}}, {1, {0, .5}}})));
    shadow(c, layer, {0, .7}, {0, -2}, 3);
    layer.put(c);
    painted(plate(0, plank.y - 1, size.w, 3.4), white)(line);
    illuminate(line, matter::cast(*look.metal));
    line.put(c);
}

// ---------------------------------------------------------------- the buttons of the bar

std::string wordOn(const tables::TableButton& button, const tables::TableSpec& spec, std::string_view language) {
    if (button.act == tables::ButtonAct::clear) return wordsOf("clear", language).text;
    if (button.act == tables::ButtonAct::rebet) return wordsOf("rebet", language).text;
    if (button.act == tables::ButtonAct::doubled) return in({"DOUBLE", "加倍", "GẤP ĐÔI", "GANDAKAN", "สองเท่า"}, language);
    if (spec.clock) return wordsOf("confirm", language).text;
    if (button.picture.key == "btnStart") return in({"START", "开始", "BẮT ĐẦU", "MULAI", "เริ่ม"}, language);
    return in({"DEAL", "开", "MỞ", "BUKA", "เปิด"}, language);  // most languages say "open" here, not "deal cards"
}

// The largest size at which the longest word fits its button. All buttons use this size.
double sizeOfWords(const tables::TableSpec& spec, std::string_view language) {
    double size = 28;
    for (const tables::TableButton& button : spec.bar.buttons) {
        if (button.picture.key.empty()) continue;
        size = fitted(wordOn(button, spec, language), {typeface::heavy, size, .8}, button.picture.width - 30.).size;
    }
    return size;
}

void addBarButtons(Gallery& gallery, const TableGame& game) {
    static const std::map<tables::ButtonAct, Hue> hues{
        {tables::ButtonAct::clear, act::clear}, {tables::ButtonAct::rebet, act::again}, {tables::ButtonAct::doubled, act::twice}, {tables::ButtonAct::commit, act::start}};
    for (const tables::TableButton& wanted : game.spec.bar.buttons)
        gallery.addButton(wanted.picture.key, [&wanted, game](cairo_t* c, const Wanted& picture, bool pressed) {
            button(c, {2, 1, picture.size.w - 4, picture.size.h - 6},
                   {.hue = hues.at(wanted.act), .pressed = pressed, .metal = game.look.metal, .corner = 18,
                    .text = wordOn(wanted, game.spec, picture.language), .size = sizeOfWords(game.spec, picture.language)});
        });
}

// ---------------------------------------------------------------- the buttons of the rules

void guideButton(cairo_t* c, const TableLook& look, const Hue& hue, const Drawing& arrow, bool pressed, Size size) {
    const Area area{4, 3, size.w - 8, size.h - 11};
    const Drawing sign = [&](cairo_t* c) { art::sign(c, arrow, area.middle(), area.h * .30); };
    button(c, area,
           {.hue = hue,
            .pressed = pressed,
            .metal = look.metal,
            .corner = 18,
            .sign = sign});
}

}  // namespace

static Props propsOf(const tables::WheelSpec&) { return wheelProps; }
static Props propsOf(const tables::CardSpec&) { return cardProps; }
static Props propsOf(const tables::DiceSpec&) { return diceProps; }

void addCommonPictures(Gallery& gallery, const TableGame& game) {
    const TableLook& look = game.look;
    addChips(gallery);
    addPrizeHall(gallery, look.cloth, std::visit([](const auto& family) { return propsOf(family); }, game.spec.show));
    gallery.add(tables::border.key, [&](cairo_t* c, const Wanted& wanted) { rail(c, look, wanted.size); });
    gallery.add(tables::areaLight.key, [](cairo_t* c, const Wanted& wanted) {
        goldLight(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-tables::areaGlow), 6);
    });
    gallery.add(game.spec.bar.inlay.picture.key, [&look](cairo_t* c, const Wanted& wanted) {
        const Area plank{0, 0, wanted.size.w, wanted.size.h};
        Layer layer(c, plank);
        look.rail(layer);
        tint(layer, filled(down(0, plank.h, {{0, {0x000000, .55}}, {.14, {0x000000, .12}}, {.6, {0x000000, .2}}, {1, {0x000000, .6}}})));
        layer.put(c);
    });
    addGuideButtons(gallery, game.spec.guide, look);
    addBarButtons(gallery, game);
    if (game.spec.clock) addNotices(gallery, *game.spec.clock, look);
}

void addGuideButtons(Gallery& gallery, const tables::GuideSpec& guide, const TableLook& look) {
    for (const auto& [spec, arrow] : {std::pair{&guide.previous, glyph::chevron},
                                      {&guide.back, glyph::goBack},
                                      {&guide.next, mirrored(glyph::chevron, 0)}})
        for (const bool pressed : {false, true})
            gallery.add(pressed ? spec->down : spec->up.key,
                        [&look, arrow = arrow, pressed, back = spec == &guide.back](cairo_t* c, const Wanted& wanted) {
                            guideButton(c, look, back ? act::stop : hue::blue, arrow, pressed, wanted.size);
                        });
}

}  // namespace art
