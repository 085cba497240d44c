// The cloth: every bet that has a field of its own, where the game's record puts it.
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/paint/Texts.h"
#include "media/tables/Felt.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette {

namespace {

constexpr Area rim{10, 138, 940, 520};  // of the cloth; its foot lies beneath the bar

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

// Sunken into the cloth, so that chips lie in it.
void well(Layer& cloth, const Area& field, const TableLook& look) {
    Layer ground(cloth, field.grown(2));
    painted(plate(field, 3), down(field.y, field.y + field.h, {{0, alpha(look.shade * .35, .62)}, {1, alpha(look.shade * .6, .3)}}))(ground);
    innerShadow(ground, {0, .6}, {0, 3}, 5);
    ground.put(cloth);
}

void lozenge(Layer& cloth, const Area& field, Colour colour) {
    const Point at = field.middle();
    const double wide = std::min(field.w * .34, 46.), high = field.h * .34;
    const Shape shape = facet({at - Point{wide, 0}, at - Point{0, high}, at + Point{wide, 0}, at + Point{0, high}});
    drawn(shape, 0xf6ecd0, 4.5)(cloth);
    painted(shape, down(at.y - high, at.y + high, {{0, mix(colour, white, .1)}, {1, colour * .8}}))(cloth);
}

void patch(Layer& cloth, const Game& game, const Field& field) {
    if (isNumber(field.id)) return;
    well(cloth, field.area, game.look);
    if (field.id == "red" || field.id == "black") lozenge(cloth, field.area, field.id == "red" ? 0xe01c38 : 0x1b1d28);
}

// ---------------------------------------------------------------- laid into it

// Enamel that the lamp above the table gleams on.
void inlays(cairo_t* c, const Game& game, const std::vector<Field>& fields) {
    const auto& [red, black, green, engraving, printed, aside] = game.look.numbers;
    Layer enamel(c, areaOf(tables::belowHeader));
    for (const Field& field : fields) {
        if (!isNumber(field.id)) continue;
        const auto colour = colourOf(game.wheel, numberIn(field.id));
        const Hue& hue = colour == tables::Colour::green ? green : colour == tables::Colour::red ? red : black;
        const Area area = field.area.grown(-3.5);
        const Point lamp = area.middle() - Point{0, area.h * .62};
        const Tones tones{{0, mix(hue.light, hue.body, .25)}, {.5, hue.body}, {1, mix(hue.body, hue.deep, .75)}};
        painted(plate(area, printed ? 3 : 7), around(lamp, std::max(area.w * .6, area.h * 1.15), tones))(enamel);
    }
    if (printed) {
        weave(enamel);
        tint(enamel, [](cairo_t* c) {  // worn by chips and sleeves
            Layer worn(c);
            perPixel(worn, [](double x, double y) { return alpha(0x1c7c50, .1 * smooth(.58, .82, fractalNoise(x / 26, y / 22, 4, 6))); });
            worn.put(c);
        });
    } else {
        shadow(c, enamel, {0, .6}, {0, 2}, 2.5);
        lit(enamel, matter::lacquer(4));
    }
    enamel.put(c);
    if (engraving)
        for (const Field& field : fields)
            if (isNumber(field.id)) clipped(plate(field.area.grown(-4), 6), [&](cairo_t* c) { engraving(c, field.area.grown(-4), numberIn(field.id)); })(c);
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
    const double aside = isNumber(field.id) && field.id != "single_0" ? game.look.numbers.aside : 0;
    const Font font = fitted(words, {typeface::heavy, size}, field.area.w - 12 - 2 * std::abs(aside));
    const Ink ink{
        .fill = {{0, white}, {1, 0xf2e8d0}}, .line = {0x0a0a10, .55}, .lineWidth = 1, .shade = {0, .5}, .drop = 1.6};
    label(c, words, font, field.area.middle() + Point{aside, 0}, ink);
}

// In the two corners that no bet takes.
void emblems(cairo_t* c, const Game& game) {
    const Look& look = game.look;
    if (!look.keepsake) return;
    const Area left = placeOf(game.spec, "single_0", tables::fieldOf), right = placeOf(game.spec, "column_1", tables::fieldOf);
    const double from = left.x + left.w, to = right.x, radius = std::min(45., (rim.x + rim.w - to) / 2 - 4);
    const Point wheel{(rim.x + from) / 2, 490}, thing{(to + rim.x + rim.w) / 2, 494};
    const auto rgb = [](Colour colour) { return std::uint32_t(colour.r * 255) << 16 | std::uint32_t(colour.g * 255) << 8 | std::uint32_t(colour.b * 255); };
    const Numbers& numbers = look.numbers;
    const WheelLook small{.pockets = 13, .metal = *look.metal, .rim = look.wood, .cone = look.wood, .red = rgb(numbers.red.body), .black = rgb(numbers.black.body),
        .zero = rgb(numbers.green.body)};
    Figure resting(c, Area{wheel.x - 54, 430, 108, 110});
    wheelAtRest(resting, small, wheel, radius, 9);
    resting.outline({0x0c0408, .9}, 1);
    place(c, resting.canvas, 4);
    Layer keepsake(c, Area{thing.x - 54, 430, 108, 110});
    placed(look.keepsake, thing, radius / 50)(keepsake);
    place(c, keepsake, 4);
}

}  // namespace

void drawCloth(cairo_t* c, const Game& game, std::string_view language) {
    const std::vector<Field> fields = fieldsOf(game.spec);
    Layer cloth(c, areaOf(tables::belowHeader));
    clothGround(cloth, game.look);
    if (game.look.figured) game.look.figured(cloth);
    for (const Field& field : fields) patch(cloth, game, field);
    weave(cloth);
    cloth.put(c);
    lamplight(c);
    inlays(c, game, fields);
    cords(c, game, fields);
    for (const Field& field : fields) inscribe(c, game, field, language);
    emblems(c, game);
    tableEdge(c, game.look, rim, 20);
}

}  // namespace art::roulette
