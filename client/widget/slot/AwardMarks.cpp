/*
 * Lays marks over cells and keeps a map from cell to mark, so that a second request for a cell
 * finds the first mark. The map points to child nodes that this node owns, so both must be emptied
 * together. `payFromPanel` works without marks: the panel's signal starts the count, and the end
 * of the count starts the wait before the panel leaves.
 */
#include "client/widget/slot/AwardMarks.h"

#include "client/widget/slot/parts.h"
#include "client/widget/slot/TotalWin.h"

#include <algorithm>

AwardMarks::AwardMarks(const Playfield& field, const Art& plate) : field(field), plate(plate) { touchable(false); }

Node& AwardMarks::mark(slots::Cell cell, std::string_view code) {
    if (const auto old = marked.find(cell); old != marked.end()) {
        old->second.symbol->frame(0);
        return *old->second.node;
    }
    const Area at = field.reels.cell(cell);
    auto& node = make<Node>();
    node.at(at.x, at.y);
    if (!plate.key.empty()) putArt(node, plate, {});
    // The code must belong to one of the game's symbols.
    const auto symbol = std::ranges::find(field.spec.symbols, code, &slots::Symbol::code);
    const ClipArt clip{symbol->clip, Media::Game, symbol->rate};
    marked[cell] = {&node, &put(node, clip, {0, 0, at.width, at.height}, scope().clock())};
    return node;
}

Node* AwardMarks::markOf(slots::Cell cell) const {
    const auto found = marked.find(cell);
    return found == marked.end() ? nullptr : found->second.node;
}

void AwardMarks::sweep() {
    marked.clear();
    clear();
}

// The callbacks keep a reference to `spec`, so it must outlive the whole payment.
void payFromPanel(const Playfield& field, const slots::TotalWinSpec& spec, Money amount, Money step, Done done) {
    auto& panel = field.screen.make<TotalWin>(spec, TotalWin::Amounts{amount, 0, 0});
    panel.y(playArea.y);
    const auto counted = [field, &spec, &panel, done = std::move(done)] {
        field.round.clock.after(spec.stays, [&panel, done] { panel.leave(done); });
    };
    panel.goesOn.connect(field.round.scope, [field, &panel, amount, step, counted] {
        field.moneyCounter.pay(
            amount, step, [&panel](Money remaining) { panel.minusTotalWinAmt(remaining); }, counted);
    });
}
