#include "client/widget/slot/WinFrames.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace {

constexpr double popScale = 1.12, popSeconds = 0.3, coverSeconds = 0.5;

}  // namespace

WinFrames::WinFrames(const slots::SlotSpec& spec, const ReelBoard& reels)
    : spec(spec),
      reels(reels),
      clock(scope(), this),
      coverClock(scope(), this),
      coverLayer(make<Node>()),
      layer(make<Node>()) {
    touchable(false);
}

// An empty node over the cell or column, which grows from its middle.
Node& WinFrames::place(slots::Cell cell, Node& into) {
    const Area at = cell.row > 0 ? reels.cell(cell) : reels.column(cell.column);
    auto& node = into.make<Node>();
    node.pivot(at.width / 2, at.height / 2);
    node.at(at.x + at.width / 2, at.y + at.height / 2);
    return node;
}

// ---- frames

WinFrames::Frame* WinFrames::at(slots::Cell cell) {
    const auto found = std::ranges::find_if(frames, [&](const Frame& frame) {
        return frame.cell.column == cell.column && (frame.cell.row == cell.row || frame.cell.row == 0);
    });
    return found == frames.end() ? nullptr : &*found;
}

WinFrames::Frame& WinFrames::add(slots::Cell cell, const slots::Symbol* kind, bool inFree) {
    const auto& look = spec.winFrame;
    const Area size = cell.row > 0 ? reels.cell(cell) : reels.column(cell.column);
    Node& node = place(cell, layer);

    auto& symbol = node.make<Clip>(std::vector<Texture>{});
    if (!covers(cell.column)) {
        node.add(std::make_unique<Quad>(size.width, size.height, inFree ? look.freeBack : look.back), &symbol);
        symbol.frames(assets.gameAssetsManager.frames(kind ? kind->clip : look.tall));
        symbol.rate(kind ? kind->rate : look.tallRate);
        symbol.size(size.width, size.height);
    }
    auto& line = node.make<Clip>(std::vector<Texture>{}, look.lineRate);
    line.at(look.lineX, 0);
    clock.add(symbol);
    clock.add(line);
    node.scale(popScale);
    clock.tween(node, popSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    return frames.emplace_back(Frame{cell, kind, &node, &symbol, &line});
}

void WinFrames::colour(Frame& frame, int line) {
    frame.line->frames(line > 0 ? assets.gameAssetsManager.frames(spec.winFrame.lineOf(line)) : std::vector<Texture>{});
    const Area size = frame.cell.row > 0 ? reels.cell(frame.cell) : reels.column(frame.cell.column);
    frame.line->size(size.width - 2 * spec.winFrame.lineX, size.height);
}

void WinFrames::show(const slots::Win& win, const std::vector<slots::Column>& window, bool inFree) {
    for (const slots::Cell cell : win.cells) {
        Frame* frame = at(cell);
        if (!frame) {
            const auto& code = window[std::size_t(cell.column - 1)].at(cell.row);
            const auto kind = std::ranges::find(spec.symbols, code, &slots::Symbol::code);
            if (kind == spec.symbols.end()) continue;
            frame = &add(cell, &*kind, inFree);
        }
        if (win.line > 0) colour(*frame, win.line);
    }
}

void WinFrames::showTall(int column, bool inFree) {
    if (!at({column, 0})) add({column, 0}, nullptr, inFree);
}

void WinFrames::turnTo(const slots::Win& win) {
    for (Frame& frame : frames) {
        const auto isIts = [&](slots::Cell cell) { return at(cell) == &frame; };
        const bool tall = frame.cell.row == 0;
        const bool ofLine = tall || std::ranges::any_of(win.cells, isIts);
        frame.node->visible(ofLine || frame.kind->showing == slots::stays);
        colour(frame, ofLine ? win.line : 0);
        if (ofLine) frame.node->raise();
        if (ofLine && !tall && frame.kind->showing == slots::restarts) frame.symbol->frame(0);
    }
}

void WinFrames::sweep() {
    frames.clear();
    layer.clear();
    clock.purge();
}

// ---- covers

void WinFrames::cover(slots::Cell cell) {
    if (!covers(cell.column)) covered.push_back(cell.column);
    const Area size = cell.row > 0 ? reels.cell(cell) : reels.column(cell.column);
    Node& node = place(cell, coverLayer);
    if (cell.row > 0)
        put(node, {spec.free.cover.key, Media::Game}, {0, 0, size.width, size.height});
    else
        put(node, ClipArt{spec.winFrame.tall, Media::Game, spec.winFrame.tallRate}, {0, 0, size.width, size.height},
            coverClock);
    node.scaleY(0);
    coverClock.tween(node, coverSeconds, {{Property::scaleY, 1}}, {.ease = backOut});
}

bool WinFrames::covers(int column) const { return std::ranges::count(covered, column) > 0; }

void WinFrames::uncover() {
    covered.clear();
    coverLayer.clear();
    coverClock.purge();
}
