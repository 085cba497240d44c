/*
 * Draws the past rounds into two panes and lets a finger move them. show turns the server's lists
 * into winners, has the functions in `rules` assign them to cells, and redraws both layers from
 * nothing. touched follows one finger: a tap opens or closes the board, and a drag moves the layer
 * of the pane in which it began. The two parts meet in Pane::overflow, which drawGrid sets and
 * touched uses as the limit for scrolling.
 */
#include "client/widget/casino/cards/RoadBoard.h"

#include "client/widget/put.h"
#include "engine/display/fingertip.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr double roadCell = 32, firstRowY = 12, gridLine = 2, closedX = 920;

// The window stays in place and clips; the node inside it, which is returned, is the layer that
// scrolls.
Node& putPane(Node& board, const RoadPane& pane) {
    const auto [x, y, width, height] = pane.window;
    Node& window = board.make<Node>();
    window.touchable(false);
    window.at(x, y);
    window.clipRect(Rect{0, 0, width, height});
    return window.make<Node>();
}

// Returns the node itself, so that the constructor can add the board's picture within the
// initialiser of `beads`, before either pane exists.
Node& putBoard(Node& on, const Art& board) {
    put(on, Placed{pictureOf(board)}).touchable(true);
    return on;
}

bool isIn(const std::vector<std::string>& names, Name name) { return std::ranges::count(names, name) > 0; }

// For example, column 2 and row 1 give {64, 44}: 32 * 2 across, and 12 + 32 down.
Spot cornerOf(const rules::RoadCell& cell) { return {roadCell * cell.column, firstRowY + roadCell * cell.row}; }

void putOnCell(Node& layer, const rules::RoadCell& cell, std::string_view words, int size, std::uint32_t colour,
               bool outlined = false) {
    const auto [x, y] = cornerOf(cell);
    const Area box{x - 1, y - 1, roadCell, roadCell};
    const Caption caption{
        .at = box, .size = {size}, .colour = colour, .side = Side::Centre, .font = "chineseFont", .outlined = outlined};
    put(layer, caption, words);
}

}  // namespace

RoadBoard::RoadBoard(const RoadSpec& spec)
    : spec(spec),
      beads{spec.beads, putPane(putBoard(*this, spec.board), spec.beads)},
      big{spec.big, putPane(*this, spec.big)} {
    at(closedX, belowHeader.y);
    putCounters();
}

void RoadBoard::putCounters() {
    for (double x = 55; const RoadCounter& counter : spec.counters) {
        // A label of length 1 is centred in a box 40 wide; a longer one starts at the left and
        // ends 8 before its number.
        const bool letter = counter.label.size() == 1;
        Caption caption{.at = {x, 208, letter ? 40 : counter.number - 8, 40},
                        .size = {32},
                        .colour = counter.colour,
                        .side = letter ? Side::Centre : Side::Left,
                        .font = "chineseFont"};
        shrinkToBox(put(*this, caption, counter.label));
        caption.at = {x + counter.number, caption.at.y, 100, 40};
        caption.colour = 0x000000;
        caption.side = Side::Left;
        // The texts are stored in the order of spec.counters, and `show` fills them by index, so
        // past.counts needs the same order and at least as many entries.
        counts.push_back(&put(*this, caption, ""));
        x += 145;
    }
}

// ---- the roads

void RoadBoard::show(const PastRounds& past) {
    // The list is read from its end, so its last round takes the first cell of the bead road.
    const std::vector<std::vector<std::string>> rounds(past.rounds.rbegin(), past.rounds.rend());
    std::vector<std::string> winners;
    for (const auto& names : rounds) {
        // A round's names can include pairs besides the winner, so the winner is the first sign in
        // spec.winners that is among them.
        const auto sign = std::ranges::find_if(spec.winners, [&](const RoadSign& s) { return isIn(names, s.name); });
        if (sign != spec.winners.end()) winners.emplace_back(sign->name);
    }
    // If a winner is unknown, the road stays empty, since a gap would mislead players.
    if (winners.size() < rounds.size()) winners.clear();

    // A running drag remembers a layer position that drawGrid is about to replace, so it ends
    // here. The finger has no effect until it touches the board anew.
    drag.reset();
    drawBeads(rules::beadRoad(winners, {spec.rows, spec.beads.columns}), rounds);
    drawBigRoad(rules::bigRoad(winners, {spec.rows, spec.big.columns}));
    for (std::size_t i = 0; i < counts.size(); ++i) counts[i]->text(std::to_string(past.counts[i]));
}

void RoadBoard::drawGrid(Pane& pane, const rules::Road& road) {
    const auto line = [&](double width, double height) -> Node& {
        constexpr ::Colour grey = 0xc3c3c3;
        constexpr double faint = 0.14;
        Node& drawn = pane.layer.make<Quad>(width, height, grey);
        drawn.alpha(spec.onFelt ? faint : 1);
        return drawn;
    };
    pane.overflow = road.excessColumns;
    pane.layer.clear();
    // Scrolls to the part that the road asks for; with scrolledOut = 3 the layer starts at -96.
    pane.layer.x(-roadCell * road.scrolledOut);
    const int columns = pane.spec.columns + road.excessColumns;
    // Lines are drawn only between cells, so counting starts at 1. Each fills the last 2 units of
    // the cell before it: the first runs from y = 42 to 44.
    for (int row = 1; row < spec.rows; ++row)
        line(roadCell * columns, gridLine).at(0, firstRowY + roadCell * row - gridLine);
    for (int column = 1; column < columns; ++column)
        line(gridLine, roadCell * spec.rows).at(roadCell * column - gridLine, firstRowY);
}

// Needs a winner from spec.winners, as there is no check for a missing one. `show` ensures this by
// taking the names from that list.
const RoadSign& RoadBoard::signOf(const rules::RoadCell& cell) const {
    return *std::ranges::find(spec.winners, cell.winner, &RoadSign::name);
}

void RoadBoard::drawBeads(const rules::Road& road, std::span<const std::vector<std::string>> rounds) {
    drawGrid(beads, road);
    // Cell and round share an index, since the bead road has a cell for each round in the same
    // order. If `show` has cleared the winners, the loop doesn't run.
    for (std::size_t round = 0; round < road.cells.size(); ++round) {
        const auto [x, y] = cornerOf(road.cells[round]);
        put(beads.layer, Placed{pictureOf(signOf(road.cells[round]).bead), {x, y}});
        for (const RoadSign& pair : spec.pairs)
            if (isIn(rounds[round], pair.name))
                put(beads.layer, Placed{pictureOf(pair.bead), {x + pair.by.x, y + pair.by.y}});
    }
    // The letters are added after all beads, since a letter between two beads would cost two draw calls.
    for (const auto& cell : road.cells)
        if (const Name letter = signOf(cell).letter; !letter.empty())
            putOnCell(beads.layer, cell, letter, 20, 0xffffff);
}

void RoadBoard::drawBigRoad(const rules::Road& road) {
    drawGrid(big, road);
    for (const auto& cell : road.cells) {
        if (const Art& ring = signOf(cell).ring; !ring.key.empty())
            put(big.layer, Placed{pictureOf(ring), cornerOf(cell)});
        if (cell.ties > 0) put(big.layer, Placed{pictureOf(spec.tieMark), cornerOf(cell)});
    }
    // A single tie shows just the mark, and the number is added from two ties on. The numbers
    // follow all pictures for the same reason as the letters in drawBeads.
    for (const auto& cell : road.cells)
        if (cell.ties > 1)
            putOnCell(big.layer, cell, std::to_string(cell.ties), spec.onFelt ? 17 : 14,
                      spec.onFelt ? 0xffffff : 0x000000, spec.onFelt);
}

// ---- opening and dragging

void RoadBoard::open() { slide(true, 0, 1.5); }

void RoadBoard::close() { slide(false, closedX, 0.75); }

void RoadBoard::slide(bool in, double x, double seconds) {
    // The exchange stores the new state and compares the old one, so opening an open board starts
    // no second tween. The state changes as the slide begins, so a tap halfway turns the board
    // back.
    if (std::exchange(historyOpened, in) != in) scope().clock().tween(*this, seconds, {{Property::x, x}});
}

RoadBoard::Drag RoadBoard::beginDrag(const Touch& touch) {
    for (Pane* pane : {&beads, &big}) {
        const auto [x, y, width, height] = pane->spec.window;
        if (Rect{x, y, width, height}.contains(toOwn(touch.begin))) return {touch.id, pane, pane->layer.x()};
    }
    return {touch.id, nullptr, 0};
}

void RoadBoard::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // The first finger owns the drag until it is lifted; touches by other fingers are skipped.
        if (touch.phase == Touch::began && !drag) drag = beginDrag(touch);
        if (touch.phase == Touch::began || !drag || drag->finger != touch.id) continue;
        if (touch.phase == Touch::moved) {
            const double aside = touch.at.x - touch.begin.x, down = touch.at.y - touch.begin.y;
            // Once set, this stays true, so a finger that returns to where it began doesn't count
            // as a tap.
            drag->moved = drag->moved || std::hypot(aside, down) > tapSlip;
            // The position is the layer's x at the start plus the whole distance so far. With an
            // overflow of 3 columns it is kept between -96 and 0.
            if (Pane* pane = drag->pane; pane && drag->moved)
                pane->layer.x(std::clamp(drag->from + aside, -roadCell * pane->overflow, 0.));
            continue;
        }
        // Only a touch that ended properly counts as a tap. Any other phase that gets here just
        // ends the drag.
        if (touch.phase == Touch::ended && !drag->moved) historyOpened ? close() : open();
        drag.reset();
    }
}

}  // namespace tables
