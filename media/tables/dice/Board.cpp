/*
 * Draws a dice table's board: metal-rimmed fields, headings, odds and the faces of the dice.
 * drawTable() paints the scene on a layer of its own and then hands a Board to the look's board
 * function, unless the game's view is a FanTanSpec. Odds come from Game, which works them out from
 * the throws anew at each call and keeps nothing. Fields, text and creature pictures are tested
 * with inSight() first, so a drawing of a small part skips the costly rest.
 */
#include "media/tables/dice/DiceArt.h"

namespace art::dice {

// Works on its own copy of the odds and takes the commission off as a percentage: 200 hundredths
// at 5 become 190.
std::string paidText(rules::dice::Odds odds) {
    odds.hundredths = odds.hundredths * (100 - odds.commission) / 100;
    return odds.text();
}

std::vector<rules::dice::Odds> Game::oddsOf(std::string_view area) const {
    return rules::dice::oddsOf(area, rules::dice::allThrows(dice.pieces, int(dice.faces.size())));
}

bool Game::lightsWinners() const {
    // A flashing light stays only briefly, so it doesn't count.
    if (spec.winMark.light == tables::WinMark::flashing) return false;
    return std::ranges::any_of(spec.areas, [](const tables::AreaRow& row) { return row.style.lights || !row.light.art.key.empty(); });
}

// Whether an area lies on the picture. A lit field is cut out of a drawing of the whole board, whose other parts
// needn't be drawn.
static bool inSight(cairo_t* c, const Area& area) {
    // The margin of 4 matches the layer in Board::field(), which reaches 4 units beyond its area.
    const Area seen = extentOf(c).grown(4);
    return area.x < seen.x + seen.w && seen.x < area.x + area.w && area.y < seen.y + seen.h && seen.y < area.y + area.h;
}

Faces::Faces(cairo_t* c, const Look& look, double largest) : c(c), look(look), largest(largest) {}

void Faces::token(int face, Point middle, double size) const {
    placed([&](cairo_t* c) { look.token(c, face); }, middle - Point{size, size} * .5, size / 100)(c);
    if (!look.creatures.empty()) bare(face, middle - Point{0, size * .015}, size * .8);
}

void Faces::bare(int face, Point middle, double size) const {
    if (!inSight(c, Area{middle.x, middle.y, 0, 0}.grown(size / 2))) return;
    // Each creature is rendered once per Faces and kept by face number, at the resolution needed
    // for the largest size; a bigger stamp would be stretched. Faces count from 1, and the index
    // isn't checked, so a direct caller needs a look with creatures and a face among them.
    if (!creatures.contains(face)) creatures.emplace(face, creaturePicture(look.creatures[std::size_t(face - 1)], scaleOf(c) * largest / 100));
    stamp(c, creatures.at(face), middle, size);
}

void Faces::row(const std::vector<int>& faces, Point middle, double size, Point pitch) const {
    // Centres the row on middle: three faces with a pitch of 40 start 40 before it. An empty list
    // draws nothing, as the loop doesn't run.
    Point at = middle - pitch * (double(faces.size() - 1) / 2);
    for (const int face : faces) {
        if (look.creatures.empty()) {  // dice are turned a little, as they fell
            cairo_save(c);
            cairo_translate(c, at.x, at.y);
            // The tilt depends on place and face alone, so a redraw repeats it. Face 2 at (10, 20)
            // gives 140 % 7 - 3 = -3, or -.066 radians, nearly 4 degrees.
            cairo_rotate(c, (int(at.x * 7 + at.y * 3 + face * 5) % 7 - 3) * .022);
            token(face, {}, size);
            cairo_restore(c);
        } else {
            token(face, at, size);
        }
        at = at + pitch;
    }
}

Board::Board(cairo_t* c, const Game& game, std::string_view language)
    : c(c), game(game), language(language), faces(c, game.look, 150) {}

std::vector<std::string> Board::areas(std::string_view beginning) const {
    auto some = areasOf(game.spec);
    std::erase_if(some, [&](const std::string& area) { return !area.starts_with(beginning); });
    return some;
}

Area Board::field(std::string_view area) const {
    field(box(area));
    return box(area);
}

void Board::field(const Area& area, double corner, const Tones* tones, double rim) const {
    if (!inSight(c, area)) return;
    Layer ground(c, area.grown(4)), line = ground.blank(), glow = ground.blank();
    const Shape edge = plate(area, corner);
    painted(edge, down(area.y, area.y + area.h, tones ? *tones : game.look.field))(ground);
    const Point lamp{area.middle().x, area.y + area.h * .3};
    painted(edge, fading(lamp, std::max(area.w, area.h) * .62, {0xffffff, .17}))(ground);
    // Without lit winners the rim glows more strongly: at a rim of 3 the glow is 13 wide and added
    // at .62, otherwise 9 wide at .5.
    const bool golden = !game.lightsWinners();
    // Light from the golden rim on the field.
    drawn(edge, alpha(game.look.accent, .95), (golden ? 13 : 9) * rim / 3)(glow);
    blur(glow, 3.5);
    // The blur spills over the edge, so the glow is cut back to the field before it is added.
    fade(glow, painted(edge, white));
    glow.put(ground, golden ? .62 : .5, CAIRO_OPERATOR_ADD);
    innerShadow(ground, {0x000000, .62}, {0, 3}, 4);
    ground.put(c);
    drawn(plate(area.grown(-1.2), corner), white, rim)(line);
    shadow(c, line, {0x000000, .7}, {0, 1.2}, 1.4);
    illuminate(line, matter::cast(*game.look.metal));
    line.put(c);
}

void Board::heading(const std::string& words, Point at, double size, double room) const {
    if (!inSight(c, {at.x - room / 2, at.y - size, room, 2 * size})) return;
    const Look& look = game.look;
    label(c, words, fitted(words, look.face.at(size, .5, language), room), at,
          {.fill = {{0, white}, {.35, mix(look.accent, white, .6)}, {1, look.accent}}, .line = alpha(look.shade * .3, .9),
           .lineWidth = size * .05, .drop = size * .05});
}

void Board::print(const std::string& words, Point at, double size, double room) const {
    if (!inSight(c, {at.x - room / 2, at.y - size, room, 2 * size})) return;
    label(c, words, fitted(words, {typeface::heavy, size}, room), at,
          {.fill = {{0, white}, {1, 0xf6ecd4}}, .line = alpha(game.look.shade * .3, .85), .lineWidth = size * .07, .drop = 1});
}

void Board::odds(std::string_view area, Point at, double size, double room) const {
    print(paidText(game.oddsOf(area).front()), at, size, room);
}

// Reads the odds of single_1 alone and strings all its entries together, while odds() and
// caption() take just the first.
void Board::singleOdds(const Texts& name, Point at, double size, double room) const {
    std::string words = say(name);
    for (const auto& odds : game.oddsOf("single_1")) words += "   " + odds.text();
    print(words, at, size, room);
}

void Board::caption(const Texts& name, std::string_view area, Point at, double size, double room) const {
    print(say(name) + "  " + game.oddsOf(area).front().text(), at, size, room);
}

void drawTable(cairo_t* c, const Game& game, std::string_view language) {
    Layer scene(c, areaOf(tables::belowHeader));
    game.look.scene(scene);
    scene.put(c);
    if (!std::holds_alternative<tables::FanTanSpec>(game.dice.view)) game.look.board(Board(c, game, language));
}

}  // namespace art::dice
