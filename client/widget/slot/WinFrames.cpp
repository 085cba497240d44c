#include "client/widget/slot/WinFrames.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "client/widget/slot/parts.h"
#include "records/skins/awards.h"

#include <algorithm>
#include <set>

namespace {

constexpr double popScale = 1.12, popSeconds = 0.3;

// Returns the number of the line whose colour a frame gets; 0: no colour. A scatter that only flashes needs some colour
// to be seen, and gets that of line 3.
int colourLineOf(const slots::Win& win, const slots::Symbol* kind) {
    return win.line > 0 ? win.line : kind && kind->showing == slots::flashes ? 3 : 0;
}

}  // namespace

WinFrames::WinFrames(const slots::SlotSpec& spec, ReelBoard& reels)
    : spec(spec),
      reels(reels),
      clock(scope(), [this] { return !stage(); }),
      coverLayer(make<Node>()),
      layer(make<Node>()),
      lights(make<Node>()) {
    touchable(false);
}

// Adds an empty node over the cell or the column. The node scales around its middle.
Node& WinFrames::addNode(slots::Cell cell) {
    const Area at = cell.row > 0 ? reels.cell(cell) : reels.column(cell.column);
    auto& node = layer.make<Node>();
    node.pivot(at.width / 2, at.height / 2);
    node.at(at.x + at.width / 2, at.y + at.height / 2);
    return node;
}

// ---- frames

WinFrames::Frame* WinFrames::findFrame(slots::Cell cell) {
    const auto found = std::ranges::find_if(frames, [&](const Frame& frame) {
        return frame.cell.column == cell.column && (frame.cell.row == cell.row || frame.cell.row == 0);
    });
    return found == frames.end() ? nullptr : &*found;
}

void WinFrames::addBack(Node& into, slots::Cell cell, const Area& size, bool inFree) {
    const auto& look = spec.winFrame;
    const Art& plate = inFree ? look.freePlate : look.plate;
    if (!plate.key.empty())
        putArt(into, {numbered(plate.key, 10 * cell.column + cell.row), plate.width, plate.height}, {});
    else if (look.lit)
        put(into, {slots::wonCell, Media::Game}, {0, 0, size.width, size.height});
}

WinFrames::Frame& WinFrames::add(slots::Cell cell, const slots::Symbol* kind, bool inFree) {
    const auto& look = spec.winFrame;
    const AssetManager& pack = assets.gameAssetsManager;
    const Area size = cell.row > 0 ? reels.cell(cell) : reels.column(cell.column);
    Node& node = addNode(cell);

    const bool seen = !covers(cell.column);
    if (seen) addBack(node, cell, size, inFree);
    const bool bare = seen && node.children().empty();
    auto& symbol = node.make<Clip>(std::vector<Texture>{}, kind ? kind->rate : slots::tallRate);
    if (seen) {
        const double rise = kind ? kind->rise : 0;
        const bool still = kind && kind->clip.empty();
        symbol.frames(still ? std::vector{pack.texture(kind->picture)} : pack.frames(kind ? kind->clip : look.tall));
        symbol.size(size.width, size.height + rise);
        symbol.y(-rise);
    }
    frameAdded(node);
    auto& line = node.make<Clip>(std::vector<Texture>{}, look.lineRate);
    clock.add(symbol);
    clock.add(line);
    node.scale(popScale);
    clock.tween(node, popSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    return frames.emplace_back(Frame{cell, kind, &node, &symbol, &line, bare});
}

void WinFrames::colour(Frame& frame, int line) {
    if (!spec.winFrame.outlined) return;
    frame.line->frames(line > 0 ? assets.gameAssetsManager.frames(spec.winFrame.lineOf(line)) : std::vector<Texture>{});
    const Area column = reels.column(frame.cell.column), own = frame.cell.row > 0 ? reels.cell(frame.cell) : column;
    const Area& framed = covers(frame.cell.column) ? column : own;
    const Area around = spec.winFrame.lineAround({framed.width, framed.height});
    // The frame's picture is stretched around a whole column, but its corners and edges keep their size.
    constexpr double edge = 24;
    frame.line->slices(Slices::threeDown(edge, spec.winFrame.lineAround(spec.reel.cell).height - 2 * edge));
    frame.line->size(around.width, around.height);
    frame.line->at(framed.x - own.x + around.x, framed.y - own.y + around.y);
}

void WinFrames::show(const slots::Win& win, const slots::DrawResult& of, bool inFree) {
    for (const slots::Cell cell : win.cells) {
        Frame* frame = findFrame(cell);
        if (!frame) {
            const auto kind = std::ranges::find(spec.symbols, of.at(cell), &slots::Symbol::code);
            if (kind == spec.symbols.end() || kind->showing == slots::blinks ||
                (inFree && kind->code == slots::scatter && !spec.winFrame.scatterInFree) ||
                (inFree && of.bonus.empty() && !spec.winFrame.inPlainFree)) {
                frameless.push_back(cell);
                continue;
            }
            frame = &add(cell, &*kind, inFree);
        }
        if (const int colourLine = colourLineOf(win, frame->kind); colourLine > 0) colour(*frame, colourLine);
    }
    light(markedCells());
    stopBlinking();
}

void WinFrames::light(std::span<const slots::Cell> cells) {
    lights.clear();
    std::vector<slots::Cell> bare;
    std::set<int> coveredColumns;
    for (const slots::Cell cell : cells) {
        const Frame* frame = findFrame(cell);
        if (!covers(cell.column) && (!frame || (frame->bare && frame->cell.row > 0))) bare.push_back(cell);
        const bool framed = frame && (frame->cell.row == 0 || frame->line->frames() > 0);
        if (!framed && !covers(cell.column)) put(lights, wonFrame, reels.cell(cell));
        if (!framed && covers(cell.column)) coveredColumns.insert(cell.column);
    }
    if (!spec.winFrame.outlined)
        for (const int column : coveredColumns) put(lights, wonFrame, reels.column(column));
    reels.light(bare);
}

void WinFrames::showTall(int column, bool inFree) {
    if (!findFrame({column, 0})) add({column, 0}, nullptr, inFree);
}

Node& WinFrames::replace(slots::Cell cell, const slots::Symbol& kind) {
    if (const Frame* old = findFrame(cell)) {
        old->node->dispose();
        frames.erase(frames.begin() + (old - frames.data()));
    }
    const Frame& frame = add(cell, &kind, true);
    if (frame.bare) reels.hide(cell, true);
    return *frame.node;
}

Node* WinFrames::replaceClip(slots::Cell cell, Name clip, double rate) {
    Frame* frame = findFrame(cell);
    if (!frame) return nullptr;
    frame->symbol->visible(!clip.empty());
    if (!clip.empty()) frame->symbol->frames(assets.gameAssetsManager.frames(clip));
    frame->symbol->rate(rate);
    return frame->node;
}

Node* WinFrames::frameOf(slots::Cell cell) { return findFrame(cell) ? findFrame(cell)->node : nullptr; }

void WinFrames::showOnly(const slots::Win& win, bool lit) {
    for (Frame& frame : frames) {
        const auto isIts = [&](slots::Cell cell) { return findFrame(cell) == &frame; };
        const bool tall = frame.cell.row == 0;
        const bool ofLine = tall || std::ranges::any_of(win.cells, isIts);
        const bool dark =
            !tall && (frame.kind->showing == slots::glimpsed || (!lit && frame.kind->showing == slots::flashes));
        frame.node->visible((ofLine && !dark) || frame.kind->showing == slots::stays);
        colour(frame, ofLine ? colourLineOf(win, frame.kind) : 0);
        if (ofLine) frame.node->raise();
        if (ofLine && !tall && frame.kind->showing == slots::restarts) frame.symbol->frame(0);
    }
    light(win.cells);
    lit ? stopBlinking() : flareOnReels(win.cells);
}

void WinFrames::clearColours() {
    for (Frame& frame : frames) colour(frame, 0);
}

void WinFrames::stopBlinking() { flareOnReels({}); }

void WinFrames::flareOnReels(std::span<const slots::Cell> bright) {
    for (int column = 1; column <= spec.grid.columns; ++column)
        for (int row = 1; row <= spec.grid.rows; ++row) {
            const slots::Cell cell{column, row};
            const Frame* frame = findFrame(cell);
            const bool replaced = frame && frame->bare && frame->node->visible();
            const bool blinks = !covers(column) && !(frame && frame->kind && frame->kind->showing == slots::flashes);
            reels.hide(cell, replaced);
            reels.flare(cell, blinks && std::ranges::count(bright, cell) > 0);
        }
}

void WinFrames::sweep() {
    frames.clear();
    frameless.clear();
    layer.clear();
    lights.clear();
    reels.light({});
    clock.purge();
    stopBlinking();
}

std::vector<slots::Cell> WinFrames::markedCells() const {
    std::set<slots::Cell> cells(frameless.begin(), frameless.end());
    for (const Frame& frame : frames)
        for (int row = 1; row <= spec.grid.rows; ++row)
            if (frame.cell.row == row || frame.cell.row == 0) cells.insert({frame.cell.column, row});
    return {cells.begin(), cells.end()};
}

// ---- covers

Node& WinFrames::cover(int column, bool turns) {
    covered[column] = turns;
    return coverLayer.make<Node>();
}

void WinFrames::uncover() {
    covered.clear();
    coverLayer.clear();
}
