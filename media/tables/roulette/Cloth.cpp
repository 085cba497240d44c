// The cloth: every bet that has a field of its own, where the game's record puts it.
#include "media/paint/Text.h"
#include "media/paint/Texts.h"
#include "media/tables/Felt.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

struct Field {
    std::string_view id;
    Area area;
};

std::vector<Field> fieldsOf(const tables::TableSpec& spec) {
    std::vector<Field> fields;
    for (const tables::AreaRow& row : spec.areas)
        for (std::size_t place = 0; row.style.lights && place < row.ids.size(); ++place)
            fields.push_back({row.ids[place], areaOf(fieldOf(row, place))});
    return fields;
}

int numberIn(std::string_view id) { return std::stoi(std::string(id.substr(id.rfind('_') + 1))); }
bool isNumber(std::string_view id) { return id.starts_with("single_"); }

// ---------------------------------------------------------------- woven in

void plateUnder(Layer& cloth, const Area& field, Colour colour) {
    const Area area = field.grown(-4);
    Layer patch(cloth, area.grown(3));
    painted(plate(area, 7),
            down(area.y, area.y + area.h, {{0, mix(colour, white, .06)}, {.5, colour}, {1, colour * .8}}))(patch);
    innerShadow(patch, {0, .6}, {0, 1.5}, 2.5);
    patch.put(cloth);
}

void lozenge(Layer& cloth, const Area& field, Colour colour) {
    const Point at = field.middle();
    const double wide = std::min(field.w * .34, 46.), high = field.h * .34;
    const Shape shape = facet({at - Point{wide, 0}, at - Point{0, high}, at + Point{wide, 0}, at + Point{0, high}});
    drawn(shape, 0xf6ecd0, 4.5)(cloth);
    painted(shape, down(at.y - high, at.y + high, {{0, mix(colour, white, .1)}, {1, colour * .8}}))(cloth);
}

void patch(Layer& cloth, const Game& game, const Field& field) {
    const Colour red = 0xc8203a, black = 0x1b1d28, green = 0x0f9148;
    if (field.id == "red" || field.id == "black") return lozenge(cloth, field.area, field.id == "red" ? red : black);
    if (!isNumber(field.id)) return;
    const auto colour = colourOf(game.wheel, numberIn(field.id));
    plateUnder(cloth, field.area,
               colour == tables::Colour::green ? green
               : colour == tables::Colour::red ? red
                                               : black);
}

// ---------------------------------------------------------------- printed upon it

// Cords of metal thread, heavier around the numbers.
void cords(cairo_t* c, const Game& game, const std::vector<Field>& fields) {
    Layer cord(c, {0, 70, 960, 570});
    for (const Field& field : fields) drawn(plate(field.area, 2), white, isNumber(field.id) ? 3.2 : 2.4)(cord);
    shadow(c, cord, {0, .5}, {0, 1.6}, 1.4);
    lit(cord, matter::cast(*game.look.metal));
    cord.put(c);
}

// Groups of numbers in figures wherever possible.
std::string inscription(const Game& game, std::string_view id, std::string_view language) {
    if (id == "even") return in({"EVEN", "双", "CHẴN", "GENAP", "คู่"}, language);
    if (id == "odd") return in({"ODD", "单", "LẺ", "GANJIL", "คี่"}, language);
    if (id == "red" || id == "black") return "";
    if (id.starts_with("column")) return "2:1";
    if (isNumber(id)) return std::to_string(numberIn(id));
    const int most = int(game.wheel.pockets.size()) - 1;
    const auto range = [](int first, int last) { return std::to_string(first) + "–" + std::to_string(last); };
    if (id == "low") return range(1, most / 2);
    if (id == "high") return range(most / 2 + 1, most);
    const int part = numberIn(id);
    return range((part - 1) * most / 3 + 1, part * most / 3);
}

void inscribe(cairo_t* c, const Game& game, const Field& field, std::string_view language) {
    const std::string words = inscription(game, field.id, language);
    const double room = std::min(field.area.w, field.area.h),
                 size = field.id == "single_0" ? 56 : isNumber(field.id) ? std::clamp(room * .6, 34., 50.) : 28;
    const Font font = fitted(words, {typeface::heavy, size}, field.area.w - 12);
    const Ink ink{
        .fill = {{0, white}, {1, 0xf2e8d0}}, .line = {0x0a0a10, .55}, .lineWidth = 1, .shade = {0, .5}, .drop = 1.6};
    label(c, words, font, field.area.middle(), ink);
}

// The game's own piece in the two corners that no bet takes; a shared table's clock and players stand there.
void emblems(Layer& cloth, const Game& game, const std::vector<Field>& fields) {
    if (game.spec.clock) return;
    for (const Field& field : fields) {
        if (field.id != "single_0" && field.id != "column_1") continue;
        const Point at{field.area.middle().x, 484};
        painted(disc(at, 30), alpha(game.look.shade, .55))(cloth);
        drawn(disc(at, 30), game.look.accent, 2.2)(cloth);
        placed([&](cairo_t* c) {
            Figure figure(c, Size{55, 55});
            game.look.marker(figure);
            place(c, figure.canvas, 1.4);
        }, at - Point{22, 23}, 44 / 55.)(cloth);
    }
}

}  // namespace

void drawCloth(cairo_t* c, const Game& game, std::string_view language) {
    const std::vector<Field> fields = fieldsOf(game.spec);
    Layer cloth(c, {0, 70, 960, 570});
    clothGround(cloth, game.look);
    for (const Field& field : fields) patch(cloth, game, field);
    emblems(cloth, game, fields);
    weave(cloth);
    cloth.put(c);
    cords(c, game, fields);
    for (const Field& field : fields) inscribe(c, game, field, language);
    lamplight(c);
}

}  // namespace art::roulette
