/*
 * Plays a list of clips inside the frame of a won cell. `over` takes the place of the frame's clip
 * and of any earlier show. `play` starts one clip and, when that completes, calls itself with the
 * rest of the list.
 */
#include "client/widget/slot/CellShow.h"

CellShow& CellShow::over(WinFrames& frames, slots::Cell cell) {
    Node& frame = *frames.replaceClip(cell, {}, 1);
    for (const auto& child : frame.children())
        if (dynamic_cast<CellShow*>(child.get())) {
            // The loop ends right after this, since disposing may change the list of children
            // being walked.
            child->dispose();
            break;
        }
    return frame.make<CellShow>();
}

CellShow& CellShow::play(std::span<const slots::CellClip> clips) {
    if (clips.empty()) return *this;
    const slots::CellClip& first = clips.front();
    Clip& clip = put(*this, ClipArt{first.clip, Media::Game, first.rate}, first.at, scope().clock());
    // A looping clip isn't followed by another, so later entries are ignored.
    if (first.end == slots::CellClip::loops) return *this;
    clip.loops(false);
    clip.complete.connect(scope(), [this, &clip, clips] {
        clip.visible(clips.front().end == slots::CellClip::stays);
        play(clips.subspan(1));
    });
    return *this;
}

std::vector<slots::Cell> wonCells(const Playfield& field, Name code) {
    std::vector<slots::Cell> cells = field.frames.markedCells();
    std::erase_if(cells, [&](slots::Cell cell) {
        return field.round.shown->at(cell) != code || field.frames.covers(cell.column);
    });
    return cells;
}
