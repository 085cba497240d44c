// Draws the roulette's cloth. Every bet that has a field gets it at the place that the game's record gives.
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/paint/Texts.h"
#include "media/tables/Felt.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/TiltedWheel.h"

namespace art::roulette {

namespace {

constexpr Area rim{10, 138, 940, 520};  // the cloth's rim; its lower end lies beneath the bar

// Holds a view of the id, not a copy, so a field must not outlive the text that the record's id
// refers to.
struct Field {
    std::string_view id;
    Area area;
};

// Lists the fields to draw, row by row in the record's order. A row without style.lights is
// skipped as a whole, since the loop tests it before the first place.
std::vector<Field> fieldsOf(const tables::TableSpec& spec) {
    std::vector<Field> fields;
    for (const tables::AreaRow& row : spec.areas)
        for (std::size_t place = 0; row.style.lights && place < row.ids.size(); ++place)
            fields.push_back({row.ids[place], areaOf(fieldOf(row, place))});
    return fields;
}

// Reads the number after the last underscore: "dozen_2" gives 2. An id without an underscore is
// read from its start, so "low" would make std::stoi throw; callers therefore deal with the worded
// bets first.
int numberIn(std::string_view id) { return std::stoi(std::string(id.substr(id.rfind('_') + 1))); }
bool isNumber(std::string_view id) { return id.starts_with("single_"); }

// ---------------------------------------------------------------- parts that are laid into the cloth

const Hue& hueOf(const Game& game, std::string_view id) {
    const Numbers& hues = game.look.numbers;
    if (id == "red") return hues.red;
    if (id == "black") return hues.black;
    if (!isNumber(id)) return hues.outside;
    return hues.of(colourOf(game.wheel, numberIn(id)));
}

// A cut stone on the fields for red and black, in the field's colour.
void lozenge(cairo_t* c, const Area& field, const Hue& hue) {
    const Point at = field.middle();
    const double wide = std::min(field.w * .3, 38.), high = field.h * .3;
    const Shape shape = facet({at - Point{wide, 0}, at - Point{0, high}, at + Point{wide, 0}, at + Point{0, high}});
    Figure stone(c, field);
    // The gold line is 5 wide and centred on the edge, so the gem that follows covers its inner
    // half and leaves a rim of 2.5.
    stone.add(matter::chased(metal::gold, 2), drawn(shape, white, 5));
    stone.add(matter::gem, shape, down(at.y - high, at.y + high, {{0, mix(hue.light, white, .3)}, {.5, mix(hue.light, hue.body, .5)}, {1, hue.body}}));
    stone.canvas.put(c);
}

// Enamel plates that shine in the lamplight.
void inlays(cairo_t* c, const Game& game, const std::vector<Field>& fields) {
    const Numbers& numbers = game.look.numbers;
    const bool printed = numbers.printed;
    Layer enamel(c, areaOf(tables::belowHeader));
    for (const Field& field : fields) {
        const Hue& hue = hueOf(game, field.id);
        // Leaves 3.5 units free at each side, so that the cords, which reach at most 1.6 into a
        // field, do not touch the enamel.
        const Area area = field.area.grown(-3.5);
        // Puts the light just above the plate. The middle of the lower edge is then 1.12 heights
        // away, and the radius is at least 1.15 heights, so unless a plate is very wide its tones
        // run from the lightest at the top almost to the darkest at the bottom.
        const Point lamp = area.middle() - Point{0, area.h * .62};
        const Tones tones{{0, mix(hue.light, hue.body, .25)}, {.5, hue.body}, {1, mix(hue.body, hue.deep, .75)}};
        painted(plate(area, printed ? 3 : 7), around(lamp, std::max(area.w * .6, area.h * 1.15), tones))(enamel);
    }
    if (printed) {
        weave(enamel);
        tint(enamel, [](cairo_t* c) {  // wear from chips and sleeves
            Layer worn(c);
            perPixel(worn, [](double x, double y) { return alpha(0x1c7c50, .1 * smooth(.58, .82, fractalNoise(x / 26, y / 22, 4, 6))); });
            worn.put(c);
        });
    } else {
        // The shadow goes straight onto the cloth while the enamel still waits in its own layer,
        // so it ends up beneath.
        shadow(c, enamel, {0, .6}, {0, 2}, 2.5);
        illuminate(enamel, matter::lacquer(4));
    }
    enamel.put(c);
    // Stones and engravings need a second pass after the enamel is put down, which would otherwise
    // cover them.
    for (const Field& field : fields) {
        if (field.id == "red" || field.id == "black") lozenge(c, field.area, hueOf(game, field.id));
        if (numbers.engraving && isNumber(field.id))
            clipped(plate(field.area.grown(-4), 6), [&](cairo_t* c) { numbers.engraving(c, field.area.grown(-4), numberIn(field.id)); })(c);
    }
}

// ---------------------------------------------------------------- parts that are printed on the cloth

// Lines of metal thread between the fields, thicker around the numbers.
void cords(cairo_t* c, const Game& game, const std::vector<Field>& fields) {
    // Neighbouring fields can share an edge. In one layer their lines merge before shadow and
    // light are worked out, so a shared edge is not shaded twice.
    Layer cord(c, {0, 70, 960, 570});
    for (const Field& field : fields) drawn(plate(field.area, 2), white, isNumber(field.id) ? 3.2 : 2.4)(cord);
    shadow(c, cord, {0, .5}, {0, 1.6}, 1.4);
    illuminate(cord, matter::cast(*game.look.metal));
    cord.put(c);
}

constexpr std::string_view to = "–";

// The text on a bet's field: figures instead of words wherever possible.
std::string inscription(const Game& game, std::string_view id, std::string_view language) {
    if (id == "even") return in({"EVEN", "双", "CHẴN", "GENAP", "คู่"}, language);
    if (id == "odd") return in({"ODD", "单", "LẺ", "GANJIL", "คี่"}, language);
    if (id == "red" || id == "black") return "";
    if (id.starts_with("column")) return "2:1";
    if (isNumber(id)) return std::to_string(numberIn(id));
    // The highest number, provided that the wheel has a single zero: 37 pockets give 36, so "low"
    // reads 1–18 and "high" 19–36.
    const int most = int(game.wheel.pockets.size()) - 1;
    const auto range = [](int first, int last) { return std::to_string(first).append(to) + std::to_string(last); };
    if (id == "low") return range(1, most / 2);
    if (id == "high") return range(most / 2 + 1, most);
    // The remaining ids count thirds of the numbers. With 36 numbers, "dozen_2" starts at 1 * 36 /
    // 3 + 1 = 13 and ends at 2 * 36 / 3 = 24.
    const int part = numberIn(id);
    return range((part - 1) * most / 3 + 1, part * most / 3);
}

const Ink ink{.fill = {{0, white}, {1, 0xf2e8d0}}, .line = {0x0a0a10, .55}, .lineWidth = 1, .shade = {0, .5}, .drop = 1.6};

void inscribeNumber(cairo_t* c, const Game& game, const Field& field, std::string_view language) {
    const std::string words = inscription(game, field.id, language);
    if (field.id == "single_0") {  // the text stands above the field's chips
        label(c, words, {typeface::heavy, 56}, {field.area.middle().x, field.area.y + field.area.h * .24}, ink);
        return;
    }
    const double size = std::clamp(std::min(field.area.w, field.area.h) * .6, 34., 50.), aside = game.look.numbers.aside;
    // Moving centred text aside costs that much room at both ends. A field 60 wide with an aside
    // of 8 leaves 60 - 12 - 16 = 32.
    const Font font = fitted(words, {typeface::heavy, size}, field.area.w - 12 - 2 * std::abs(aside));
    label(c, words, font, field.area.middle() + Point{aside, 0}, ink);
}

// Columns of chips grow upwards from the middle of a field. So the bet's name stands to the left of the chips, and the
// odds to the right or below.
void inscribeGroup(cairo_t* c, const Game& game, const Field& field, std::string_view language) {
    constexpr double chip = 50, edge = 4, margin = 9, largest = 28;
    const std::string words = inscription(game, field.id, language);
    if (words.empty()) return;
    const auto& [x, y, wide, high] = field.area;
    const Point middle = field.area.middle();
    const double side = (wide - chip) / 2, below = (high - chip) / 2;
    drawn(disc(middle, chip * .4), {0xffffff, .3}, 1.4)(c);
    if (field.id.starts_with("column")) {
        // A field 90 high leaves 20 below the chip. The size is then held at 18 and the text is
        // centred 12 above the lower edge.
        const double size = std::clamp(below - 2, 18., 22.);
        label(c, words, {typeface::heavy, size}, {middle.x, y + high - std::max(below, size + 6) / 2}, ink);
        return;
    }
    // A field 200 wide has a side of 75 and a room of 62: the name takes 9 to 71, the chip 75 to
    // 125 and the odds 129 to 191. Below a width of 166 the room falls under 45 and the narrow
    // layout applies.
    const double room = side - edge - margin;
    // Chips may cover the end of the name, since its first letters are enough to recognise it.
    const bool slender = room < 45;
    const auto print = [&](const std::string& text, double from, double width, double size) {
        const Font font = fitted(text, {typeface::heavy, size}, width);
        label(c, text, font, {from + width / 2, middle.y}, ink);
    };
    if (slender) {
        print(words, x + edge, wide * .58, 26);
        print("1:1", x + wide * .7, wide * .3 - edge, 18);
        return;
    }
    print(words, x + margin, room, largest);
    print(field.id.starts_with("dozen") || field.id.starts_with("line") ? "2:1" : "1:1", x + wide - margin - room, room, largest);
}

}  // namespace

void inscribe(cairo_t* c, const Game& game, std::string_view language) {
    for (const Field& field : fieldsOf(game.spec)) (isNumber(field.id) ? inscribeNumber : inscribeGroup)(c, game, field, language);
}

// The order matters: pictures go in before weave() to take on its texture, lamplight falls on the
// finished cloth before enamel and cords are laid on it, and the table's edge comes last to cover
// what reaches beneath it.
void drawCloth(cairo_t* c, const Game& game, std::string_view language) {
    const std::vector<Field> fields = fieldsOf(game.spec);
    Layer cloth(c, areaOf(tables::belowHeader));
    clothGround(cloth, game.look);
    if (game.look.clothPictures) game.look.clothPictures(cloth);
    weave(cloth);
    cloth.put(c);
    lamplight(c);
    inlays(c, game, fields);
    cords(c, game, fields);
    inscribe(c, game, language);
    tableEdge(c, game.look, rim, 20);
}

void emblems(cairo_t* c, const Game& game) {
    const Look& look = game.look;
    // Without a companion the small wheel is left out too.
    if (!look.companion) return;
    const Area zero = placeOf(game.spec, "single_0", tables::fieldOf), column = placeOf(game.spec, "column_1", tables::fieldOf);
    const double from = zero.x + zero.w, to = column.x, last = rim.x + rim.w;
    const Point who{from / 2 + 1, 494}, wheel{(to + last) / 2, 490};
    // Packs channels from 0 to 1 into 0xRRGGBB and cuts off fractions, so .5 gives 127.
    const auto rgb = [](Colour colour) { return std::uint32_t(colour.r * 255) << 16 | std::uint32_t(colour.g * 255) << 8 | std::uint32_t(colour.b * 255); };
    const Numbers& numbers = look.numbers;
    const TiltedWheelLook small{.pockets = 13, .metal = *look.metal, .rim = look.wood, .cone = look.wood, .red = rgb(numbers.red.body),
        .black = rgb(numbers.black.body),
        .zero = rgb(numbers.green.body)};
    Figure resting(c, Area{wheel.x - 54, 430, 108, 110});
    tiltedWheel(resting, small, wheel, std::min(45., (last - to) / 2 - 4), 9);
    resting.outline({0x0c0408, .9}, 1);
    place(c, resting.canvas, 4);
    Layer companion(c, Area{who.x - 64, 350, 128, 210});
    // The companion reaches 50 units to each side, so dividing by 50 fits it to the strip that
    // ends at `from`. With `from` at 100 the scale is 49 / 50 = .98. It stops at 58 / 50 = 1.16,
    // where the figure rises 130 above its middle and the layer has room for 144.
    placed(look.companion, who, std::min(58., from / 2 - 1) / 50)(companion);
    place(c, companion, 4);
}

}  // namespace art::roulette
