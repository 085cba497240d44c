/*
 * Covers columns of the reels with wild clips, which are children of the nodes that
 * `field.frames.cover` returns. `cover` compares the wanted columns with the covered ones and, if
 * they differ, takes all covers away and builds them again with the entrance of the spec. Wilds
 * made of single cells come from `addCell`, which enters their clips in `clips`; a tall wild from
 * `grow` has no entry there, so `gameStarts` and `showWon` don't pause or play it.
 */
#include "client/widget/slot/reels/WildReels.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <cmath>
#include <ranges>

namespace {

constexpr double entranceSeconds = 0.5;

// Adds an empty node over an area of the stage. The node scales around its middle.
Node& nodeOver(Node& into, const Area& at) {
    auto& node = into.make<Node>();
    node.pivot(at.width / 2, at.height / 2);
    // The position is that of the pivot: an area at x 100 with width 80 puts the node at 140.
    node.at(at.x + at.width / 2, at.y + at.height / 2);
    return node;
}

// Lets a wild unfold in its place, so that it never reaches beyond its reel.
void unfold(Node& node) {
    node.scaleY(0);
    node.scope().clock().tween(node, entranceSeconds, {{Property::scaleY, 1}});
}

// Starts a clip somewhere in its middle, so that neighbours don't move in step.
void startAt(Clip& clip, double passed) { clip.frame(int(std::fmod(passed, 1) * clip.frames())); }

}  // namespace

void WildReels::cover(const std::vector<int>& columns, Done done) {
    const auto asWanted = [&](int column) {
        return field.frames.covers(column) == (std::ranges::count(columns, column) > 0);
    };
    // Columns that are covered already stay untouched, so their clips go on and no entrance is
    // repeated.
    if (std::ranges::all_of(std::views::iota(1, field.spec.grid.columns + 1), asWanted)) return done();
    field.frames.uncover();
    // The pointers belong to the covers that have just been taken away.
    clips.clear();

    std::vector<Node*> over;
    for (const int column : columns) {
        over.push_back(&field.frames.cover(column, spec.turn));
        if (spec.entrance == slots::WildReelsSpec::grows) grow(*over.back(), column);
        if (spec.entrance == slots::WildReelsSpec::fansOut) fanOut(*over.back(), column);
    }
    // `layRow` needs at least one column, as its timer runs in the scope of the first one.
    spec.entrance == slots::WildReelsSpec::rowByRow && !over.empty() ? layRow(over, columns, 1, std::move(done))
                                                                     : done();
}

void WildReels::grow(Node& over, int column) {
    const Area at = field.reels.column(column);
    Node& tall = nodeOver(over, at);
    const slots::FrameSpec& look = field.spec.winFrame;
    // Without a cell picture of its own, the wild uses the tall win frame of the game.
    const ClipArt own = spec.cell.key.empty() ? ClipArt{look.tall, Media::Game, slots::tallRate}
                                              : ClipArt{spec.cell.key, Media::Game, spec.rate};
    const auto play = [&tall, at](const ClipArt& clip) -> Clip& {
        return put(tall, clip, {0, 0, at.width, at.height}, tall.scope().clock());
    };
    // Captures copies, because it may run after `grow` has returned, when the opening clip is
    // complete.
    const auto playOwn = [play, own, passed = spec.ahead * column] { startAt(play(own), passed); };
    unfold(tall);
    if (spec.opening.empty()) return playOwn();

    Clip& opening = play({spec.opening, Media::Game, spec.openingRate});
    opening.loops(false);
    opening.complete.connect(opening.scope(), [&opening, playOwn] {
        // The lasting clip starts before the opening goes, so that the column isn't bare in
        // between.
        playOwn();
        opening.dispose();
    });
}

void WildReels::coverAlso(int column) {
    if (field.frames.covers(column)) return;
    // Empties the win frames of the column first, or their symbols would show through the wild.
    for (int row = 1; row <= field.spec.grid.rows; ++row) field.frames.replaceClip({column, row}, {}, 1);
    grow(field.frames.cover(column, spec.turn), column);
}

// Lays one row in all columns, then calls itself for the next. `over[i]` must be the cover of
// `columns[i]`. With 3 rows and a `rowAfter` of 0.2, `done` is called after 0.4 seconds.
void WildReels::layRow(const std::vector<Node*>& over, const std::vector<int>& columns, int row, Done done) {
    for (std::size_t i = 0; i < columns.size(); ++i) unfold(addCell(*over[i], {columns[i], row}));
    if (row == field.spec.grid.rows) return done();
    over.front()->scope().clock().after(spec.rowAfter, [=, this] { layRow(over, columns, row + 1, done); });
}

void WildReels::fanOut(Node& over, int column) {
    // Finds the lowest row with a wild, or row 1 if there is none higher up or lower down.
    int from = field.spec.grid.rows;
    while (from > 1 && field.round.shown->at({column, from}) != slots::wild) --from;
    for (int row = 1; row <= field.spec.grid.rows; ++row) {
        field.frames.replaceClip({column, row}, {},
                                 1);  // hides the won symbol, which would be visible through the wild
        Node& cell = addCell(over, {column, row});
        clips[{column, row}]->play();  // the clips play until the first free game starts
        const double own = cell.y();
        // Each cell starts where the found wild is: with `from` 3 and a pitch of 100, the cell of
        // row 1 starts 200 lower and moves up.
        cell.y(own + (from - row) * field.spec.reel.pitch.y);
        cell.scope().clock().tween(cell, entranceSeconds, {{Property::y, own}});
    }
}

Node& WildReels::addCell(Node& over, slots::Cell cell) {
    const AssetManager& pack = assets.gameAssetsManager;
    const Area at = field.reels.cell(cell);
    Node& node = nodeOver(over, at);
    if (!spec.back.key.empty()) putArt(node, spec.back, {});
    const Name name = spec.cell.key;
    auto& clip = node.make<Clip>(name.ends_with('_') ? pack.frames(name) : std::vector{pack.texture(name)}, spec.rate);
    clip.size(at.width, at.height);
    // Only the fraction counts: with `ahead` 0.25, column 2 and row 3 give 1.25, which is frame 5
    // of 20.
    startAt(clip, spec.ahead * (cell.column + cell.row));
    node.scope().clock().add(clip);
    if (spec.rests) clip.pause();
    clips[cell] = &clip;
    return node;
}

void WildReels::gameStarts() {
    cover(spec.of(field.round.played));
    if (!spec.rests) return;
    // `cover` may have kept the old cells, whose clips still play since the last win.
    for (const auto& [cell, clip] : clips) clip->pause();
}

void WildReels::showWon() {
    // A cell that is part of several wins is simply told to play again.
    for (const slots::Win& win : field.round.shown->wins)
        for (const slots::Cell cell : win.cells)
            if (field.frames.covers(cell.column) && clips.contains(cell)) clips[cell]->play();
}
